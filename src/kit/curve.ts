/** Movement along a quadratic curve at even speed. */
import type { Point } from './matrix.ts';

const STEPS = 64;

/** Where a share of the way leads, and how many degrees the curve has turned by then. */
export function curve(from: Point, via: Point, to: Point): (share: number) => Point & { turned: number } {
  const at = (t: number, axis: 'x' | 'y'): number => (1 - t) ** 2 * from[axis] + 2 * t * (1 - t) * via[axis] + t * t * to[axis];
  const slope = (t: number, axis: 'x' | 'y'): number => (1 - t) * (via[axis] - from[axis]) + t * (to[axis] - via[axis]);
  const ways = [0];
  for (let i = 0; i < STEPS; i++) {
    const [t, next] = [i / STEPS, (i + 1) / STEPS];
    ways.push(ways[i]! + Math.hypot(at(next, 'x') - at(t, 'x'), at(next, 'y') - at(t, 'y')));
  }
  return (share) => {
    const way = share * ways[STEPS]!;
    const i = Math.max(1, ways.findIndex((one) => one >= way));
    const t = (i - (ways[i]! - way) / (ways[i]! - ways[i - 1]! || 1)) / STEPS;
    const [x0, y0, x, y] = [slope(0, 'x'), slope(0, 'y'), slope(t, 'x'), slope(t, 'y')];
    return { x: at(t, 'x'), y: at(t, 'y'), turned: (Math.atan2(x0 * y - y0 * x, x0 * x + y0 * y) * 180) / Math.PI };
  };
}
