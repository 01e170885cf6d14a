/** Seeded, so that every build gives the same bytes. */
export type Random = () => number;

export function random(seed: number): Random {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let t = state;
    t = Math.imul(t ^ (t >>> 15), t | 1);
    t ^= t + Math.imul(t ^ (t >>> 7), t | 61);
    // The last shift makes the number unsigned, and dividing by 2 ** 32 keeps it below 1, which
    // oneOf needs to stay inside its list.
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

export const between = (chance: Random, low: number, high: number) => low + (high - low) * chance();

export const oneOf = <T>(chance: Random, list: ArrayLike<T>): T => list[Math.floor(chance() * list.length)];
