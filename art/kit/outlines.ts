/** Ready paths: rounded corners, boxes, stars, hearts and hems. */
import { type Point, short, smooth } from './curves.ts';

/** A corner; the third number is a radius of its own. */
export type Corner = readonly [x: number, y: number, radius?: number];

/**
 * Each corner becomes one curve, from a point on the edge behind it to a point on the edge ahead;
 * the L of the next corner draws the straight piece between, and Z closes the last one.
 */
export function rounded(corners: readonly Corner[], radius = 8): string {
  const count = corners.length;
  // How far each handle lies from the curve's end towards the corner. About .55 would give a
  // quarter circle at a right angle, so this is slightly fuller.
  const bend = .6;
  return corners.map(([x, y, own = radius], i) => {
    // The remainder joins the last corner to the first. Where two corners coincide the distance is
    // 0, and the 1 in its place avoids dividing by it.
    const neighbours = [corners[(i + count - 1) % count], corners[(i + 1) % count]]
      .map(([otherX, otherY]) => ({ dx: otherX - x, dy: otherY - y, away: Math.hypot(otherX - x, otherY - y) || 1 }));
    // No more than half of either edge is used, so the curves of two neighbours can meet but not
    // overlap: edges of 10 and 30 with radius 8 give 5.
    const cutOff = Math.min(own, ...neighbours.map(({ away }) => away / 2));
    // With the corner at (0, 0), a neighbour at (20, 0) and a cut of 8, the end is (8, 0) and the
    // handle (3.2, 0).
    const [from, to] = neighbours.map(({ dx, dy, away }) => {
      const [endX, endY] = [x + dx / away * cutOff, y + dy / away * cutOff];
      return { end: `${short(endX)} ${short(endY)}`, handle: `${short(endX + (x - endX) * bend)} ${short(endY + (y - endY) * bend)}` };
    });
    return `${i ? 'L' : 'M'}${from.end}C${from.handle} ${to.handle} ${to.end}`;
  }).join('') + 'Z';
}

/** Its corners may have a radius each. */
export function box(
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number | readonly [upperLeft: number, upperRight: number, lowerRight: number, lowerLeft: number] = 8,
): string {
  const [upperLeft, upperRight, lowerRight, lowerLeft] = typeof radius === 'number' ? [radius, radius, radius, radius] : radius;
  return rounded([[x, y, upperLeft], [x + width, y, upperRight], [x + width, y + height, lowerRight], [x, y + height, lowerLeft]]);
}

interface StarLook {
  inner?: number;
  points?: number;
  round?: number;
  tip?: 'c';
}

/** `tip` 'c' makes its points sharp. */
export function star(x: number, y: number, radius: number, { inner = .52, points = 5, round = .28, tip }: StarLook = {}): string {
  return smooth(
    Array.from({ length: points * 2 }, (_, i): Point => {
      // Counted clockwise from straight up, so the first tip is at the top. Even steps are tips,
      // odd ones the notches between; five points make ten steps of 36 degrees.
      const angle = i * Math.PI / points;
      const reach = i % 2 ? radius * inner : radius;
      return [x + Math.sin(angle) * reach, y - Math.cos(angle) * reach, i % 2 ? undefined : tip];
    }),
    true,
    round,
  );
}

export const heart = (x: number, y: number, radius: number): string =>
  smooth(
    [
      [x, y - radius * .45, 'c'],
      [x + radius * .5, y - radius * .92],
      [x + radius, y - radius * .42],
      [x + radius * .72, y + radius * .28],
      [x, y + radius * .95, 'c'],
      [x - radius * .72, y + radius * .28],
      [x - radius, y - radius * .42],
      [x - radius * .5, y - radius * .92],
    ],
    true,
    .38,
  );

/** The points of a scalloped edge along a line that runs from 0 to 1: lobes that hang down by `dip`. */
export function hem(at: (along: number) => Point, count: number, dip: number): Point[] {
  const corner = (along: number): Point => {
    const [x, y] = at(along);
    return [x, y, 'c'];
  };
  // Each lobe gives its starting corner and five hanging points; the next lobe's corner ends it,
  // so only the last needs one added. Three lobes make 19 points.
  const points = Array.from({ length: count }, (_, i) => [
    corner(i / count),
    ...[[.12, .52], [.3, .93], [.5, 1.04], [.7, .93], [.88, .52]].map(([along, hang]): Point => {
      const [x, y] = at((i + along) / count);
      return [x, y + dip * hang];
    }),
  ]);
  return [...points.flat(), corner(1)];
}

/** How far a path of M, L, C and A reaches. */
export function extent(path: string): [left: number, top: number, right: number, bottom: number] {
  const across: number[] = [];
  const down: number[] = [];
  // Only capital commands are read, so coordinates must be absolute. Handles of curves count as
  // points: the box may be larger than the curve, but not smaller.
  for (const [, command, rest] of path.matchAll(/([MLCA])([^MLCAZ]*)/g)) {
    const numbers = (rest.match(/-?[\d.]+/g) ?? []).map(Number);
    if (command === 'A') {
      // Right for an ellipse whose arcs end at its far left and right, where y is the height of
      // its centre.
      const [, ry, , , , x, y] = numbers;
      across.push(x);
      down.push(y - ry, y + ry);
    } else numbers.forEach((value, i) => (i % 2 ? down : across).push(value));
  }
  return [Math.min(...across), Math.min(...down), Math.max(...across), Math.max(...down)];
}
