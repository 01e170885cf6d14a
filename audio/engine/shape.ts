export type Point<Value = number> = readonly [time: number, value: Value];

/** Values at their times, in order. */
export type Points<Value = number> = readonly Point<Value>[];

/** The same drawn in short: { 0: 350, 0.25: 1900, 0.4: 800 } */
type Sketch<Value = number> = Record<number, Value>;

/** Spreads a sketch whose times run from 0 to 1 over so many seconds. */
export const over = <Value>(seconds: number, sketch: Sketch<Value>): Points<Value> =>
  Object.entries(sketch)
    .map(([time, value]) => [Number(time) * seconds, value] as const)
    .sort(([a], [b]) => a - b); // objects put whole numbers first

type Shape = Points | Sketch;
const pointsOf = (shape: Shape): Points => (Array.isArray(shape) ? (shape as Points) : over(1, shape as Sketch));

/** A line through points, level before the first and after the last. */
export const line = (shape: Shape) => follow(pointsOf(shape), (from, to, part) => from + (to - from) * part);

/** The same for pitches and frequencies, which the ear hears by ratio. */
export const glide = (shape: Shape) => follow(pointsOf(shape), (from, to, part) => from * Math.pow(to / from, part));

function follow(points: Points, between: (from: number, to: number, part: number) => number) {
  let next = 1;
  return (time: number) => {
    if (time <= points[0][0]) return points[0][1];
    // Time mostly runs forward, so the last segment is the best guess.
    if (next > 1 && time < points[next - 1]?.[0]) next = 1;
    while (next < points.length && time >= points[next][0]) next++;
    if (next >= points.length) return points[points.length - 1][1];
    const [start, from] = points[next - 1];
    const [end, to] = points[next];
    return between(from, to, (time - start) / (end - start));
  };
}

export const clamp = (value: number, low = 0, high = 1) => Math.min(high, Math.max(low, value));

/** An S-shaped rise from 0 to 1. */
export function ease(part: number): number {
  const x = clamp(part);
  return x * x * (3 - 2 * x);
}

/** Swings between -1 and 1, so many times a second. */
export const wave = (hertz: number, time: number) => Math.sin(2 * Math.PI * hertz * time);

/** A hill over the given length: 0 at both ends, 1 in the middle. */
export const hill = (seconds: number, steepness = 1) => (time: number) => Math.pow(Math.sin(Math.PI * clamp(time / seconds)), steepness);

/** A strike: a short attack, then a fall to about a third every `decay` seconds. */
export const strike = (decay: number, attack = 0.001) => (time: number) =>
  Math.min(1, time / attack) * Math.exp(-Math.max(0, time - attack) / decay);
