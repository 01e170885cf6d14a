/** Whatever can be tapped or read on the screens is glossy like sweets. */
import type { Cloth } from '../kit/ink.ts';

/**
 * `satisfies` checks that a sweet has the tones of a Cloth, yet keeps the exact keys, so a
 * misspelt colour fails to compile. The full-screen button in small.ts writes out the blue tones
 * itself; a change here does not reach it.
 */
export const SWEET = {
  green: { light: '#b9f56a', base: '#5fd13c', shade: '#2ea62f', deep: '#137022' },
  orange: { light: '#ffd76a', base: '#ffa02c', shade: '#f2741a', deep: '#a8430a' },
  blue: { light: '#8fdcff', base: '#35a8ff', shade: '#1c78e8', deep: '#0d469e' },
  yellow: { light: '#fff08a', base: '#ffcf2e', shade: '#f5a80f', deep: '#a8640a' },
  pink: { light: '#ffb6d8', base: '#ff6aa8', shade: '#ea3f86', deep: '#9c1c55' },
  teal: { light: '#9ff5e2', base: '#2fd3bf', shade: '#12a3a3', deep: '#0a6169' },
  plum: { light: '#dcd2ef', base: '#b3a3d6', shade: '#8f7cba', deep: '#5a4884' },
  violet: { light: '#d9bcff', base: '#a274ff', shade: '#7a48e6', deep: '#47229e' },
} satisfies Record<string, Cloth>;
