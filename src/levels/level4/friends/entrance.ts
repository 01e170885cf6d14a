/** A friend comes onto the stage in little hops, over a shadow that stays on the floor. */
import type { Key, Span } from '../../../kit/definition.ts';
import type { Drawn } from '../../../library/define.ts';

export interface Entrance {
  /** How far aside the way begins, and its first and last frame. */
  from: number;
  during: Span;
  hops?: number;
  height?: number;
  /** How much lower it begins: the last hop goes up onto something. */
  below?: number;
  /** Up to 1: slower toward the end. */
  ease?: number;
}

/** Figure and shadow are given where they arrive. */
export function hoppingIn(
  figure: Drawn,
  shadow: Drawn,
  { from, during: [first, last], hops = 3, height = 22, ease = 0, below = 0 }: Entrance,
): Drawn[] {
  return ([[figure, height], [shadow, 0]] as const).map(([part, high]): Drawn => {
    const { x = 0, y = 0 } = part;
    const glide: Record<number, Key> = {};
    for (let frame = Math.max(1, first); frame <= last; frame++) {
      const done = (frame - first) / (last - first);
      const floor = y + below * Math.min(1, hops * (1 - done));
      glide[frame] = { x: x + from * (1 - done) * (1 - ease * done), y: floor - high * Math.abs(Math.sin(Math.PI * hops * done)) };
    }
    return { ...part, x: x + from, y: y + below, glide };
  });
}
