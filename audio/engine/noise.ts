import { type Random } from './random.ts';
import { type Signal, silence } from './signal.ts';

/** Hiss: the same strength at all frequencies. */
export const white = (seconds: number, chance: Random): Signal => silence(seconds).map(() => chance() * 2 - 1);

/** Softer, like rain or air: 3 dB less per octave (three summed one-pole filters). */
export function pink(seconds: number, chance: Random): Signal {
  let low = 0;
  let mid = 0;
  let high = 0;
  return silence(seconds).map(() => {
    const w = chance() * 2 - 1;
    low = 0.99765 * low + w * 0.099046;
    mid = 0.963 * mid + w * 0.2965164;
    high = 0.57 * high + w * 1.0526913;
    return (low + mid + high + w * 0.1848) * 0.2;
  });
}
