/** Everybody who draws: one line a family. A module names its own pictures when it loads. */
export const families: readonly (() => Promise<unknown>)[] = [
];
