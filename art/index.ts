/** Everybody who draws: one line a family. A module names its own pictures when it loads. */
export const families: readonly (() => Promise<unknown>)[] = [
  () => import('./mother/face.ts'),
  () => import('./mother/side.ts'),
  () => import('./mother/front.ts'),
  () => import('./pimsy/front.ts'),
  () => import('./pimsy/side.ts'),
  () => import('./pimsy/tears.ts'),
  () => import('./pimsy/costume/pictures.ts'),
  () => import('./pimsy/costume/lipstick.ts'),
  () => import('./scenes/home.ts'),
  () => import('./scenes/shop/room.ts'),
  () => import('./scenes/shop/goods.ts'),
  () => import('./scenes/shop/jewels.ts'),
  () => import('./scenes/title.ts'),
  () => import('./scenes/interface.ts'),
  () => import('./screens/index.ts'),
];
