/** A line through [time, value] points, level before the first and after the last. */
export type Points = readonly (readonly [time: number, value: number])[];

export function line(points: Points): (time: number) => number {
  return follow(points, (from, to, part) => from + (to - from) * part);
}

/** The same for pitches and frequencies, which the ear hears by ratio. */
export function glide(points: Points): (time: number) => number {
  return follow(points, (from, to, part) => from * Math.pow(to / from, part));
}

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

/** A hill over the given length: 0 at both ends, 1 in the middle. */
export const hill = (seconds: number, steepness = 1) => (time: number) =>
  Math.pow(Math.sin(Math.PI * clamp(time / seconds)), steepness);

/** A strike: a short attack, then a fall to about a third every `decay` seconds. */
export const strike = (decay: number, attack = 0.001) => (time: number) =>
  Math.min(1, time / attack) * Math.exp(-Math.max(0, time - attack) / decay);
