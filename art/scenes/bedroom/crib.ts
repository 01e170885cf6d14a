/** The crib. Pimsy lies aslant in it, her head at the upper right. */
import { ellipse, type Point, radians, smooth, taper } from '../../kit/curves.ts';
import { type At, cut } from '../../kit/cut.ts';
import { type Cloth, faint, group, type Ink, place, whole } from '../../kit/ink.ts';
import { heart } from '../../kit/outlines.ts';
import { PAINT } from '../../kit/paints.ts';
import { cast, dot, even, pool, shape, solid, stroke } from '../../kit/solid.ts';
import { plumpStar } from './toys.ts';

/**
 * Builds the crib in a frame of its own, measured across and along the child, which lie turns by
 * LEAN onto the stage. The oval from ring gives the drape, rim, mattress and hollow their
 * outlines, so they stay parallel when the lean or the middle changes. The crib function stacks
 * the pieces from back to front and keeps the bedding inside the hollow. The cuts at the end place
 * the crib and its shadow with one shared pose.
 */
const LEAN = 34;
const DRAPE: Cloth = { light: '#d9edff', base: '#b4d6f6', shade: '#8ab6e6', deep: '#3f6ca6' };
const RIM: Cloth = { light: '#ffdce8', base: '#ffb9d0', shade: '#f893b6', deep: '#c4557e' };
const SHEET: Cloth = { light: '#bfe0ff', base: '#a9d3fb', shade: '#8fbff2', deep: '#4f7fc0' };
const QUILT: Cloth = { light: '#d9c6ff', base: '#bfa3f5', shade: '#a283e6', deep: '#6a4aae' };
/** The colour of shadows on the sheet. */
const SHADE = '#3a5f8f';

/** From the crib's middle: across the child, and along her toward her feet. */
function lie(across: number, along: number): [x: number, y: number] {
  // A turn about (668, 362), with y running downward. Negative values of along lead to the head:
  // lie(0, -50), the pillow's middle, comes to about (696, 320.5), up and to the right.
  const [cos, sin] = [Math.cos(radians(LEAN)), Math.sin(radians(LEAN))];
  return [668 + across * cos - along * sin, 362 + across * sin + along * cos];
}

/** A full oval, so far inside the crib's outer rim, and shifted on the stage. */
function ring(inset: number, [dx, dy]: Point = [0, 0], { toHead = 106 - inset, toFeet = 114 - inset } = {}): Point[] {
  // An exponent below 1 pushes the oval outward between its axes: at 45 degrees a share of .707
  // becomes about .766. The sign is taken off first and put back, because a fractional power of a
  // negative number is NaN.
  const full = (share: number) => Math.sign(share) * Math.abs(share) ** (2 / 2.6);
  return Array.from({ length: 28 }, (_, i) => {
    const [cos, sin] = [Math.cos(i / 28 * Math.PI * 2), Math.sin(i / 28 * Math.PI * 2)];
    // A negative sine is the head half, which may have another length than the foot half. ring(0)
    // reaches 89 to either side, 106 to the head and 114 to the feet.
    const [x, y] = lie(full(cos) * (89 - inset), full(sin) * (sin < 0 ? toHead : toFeet));
    return [x + dx, y + dy];
  });
}
const closed = (points: readonly Point[]): string => smooth(points, true, .34);

/** The outermost of the points, in order: the line that a cloth takes round them. */
function hull(points: readonly Point[]): Point[] {
  // The cross product of the two steps. It must be above zero, so points on a straight line and
  // duplicates are dropped as well.
  const turnsRight = ([x0, y0]: Point, [x1, y1]: Point, [x2, y2]: Point) => (x1 - x0) * (y2 - y0) - (y1 - y0) * (x2 - x0) > 0;
  const half = (inOrder: readonly Point[]) => {
    const kept: Point[] = [];
    for (const point of inOrder) {
      // A new point can undo several earlier corners, hence a loop and not a single test.
      while (kept.length > 1 && !turnsRight(kept.at(-2)!, kept.at(-1)!, point)) kept.pop();
      kept.push(point);
    }
    // The last point of one half is the first of the other, so it is left out here to appear once.
    return kept.slice(0, -1);
  };
  // Sorted in a copy, so the caller's points keep their order. Equal x falls back to y, which the
  // sweep needs for a definite order.
  const leftToRight = [...points].sort(([x0, y0], [x1, y1]) => x0 - x1 || y0 - y1);
  // The first half has to be worked out before reverse runs, since reverse turns the same array
  // round in place.
  return [...half(leftToRight), ...half(leftToRight.reverse())];
}

/** So many points at equal steps round a closed line. */
function evenly(line: readonly Point[], count: number): Point[] {
  // Cuts each side into steps of about a quarter unit, so a side 5 long gives 20 points. A side
  // leaves out its end, which the next side supplies, and the remainder joins the last point back
  // to the first.
  const fine = line.flatMap(([x, y], index) => {
    const [nextX, nextY] = line[(index + 1) % line.length];
    const steps = Math.round(Math.hypot(nextX - x, nextY - y) * 4);
    return Array.from({ length: steps }, (_, step): Point => [x + (nextX - x) * step / steps, y + (nextY - y) * step / steps]);
  });
  // Picks by share of the whole length, so the spacing does not depend on how far apart the line's
  // own points were. The line must have some length, or there is nothing to pick from.
  return Array.from({ length: count }, (_, index) => fine[Math.floor(index * fine.length / count)]);
}

function runner(ink: Ink, [x, y]: Point, half: number): string {
  // The ends stand 16 above the given point and the middle 8 below it, which makes the curve of a
  // rocker.
  const bow: Point[] = [[x - half, y - 16], [x - half / 2, y + 2], [x, y + 8], [x + half / 2, y + 2], [x + half, y - 16]];
  return solid(ink, taper(bow, () => 13, 26), PAINT.oak, { edgeWidth: 5 });
}

/** The cloth below the rim, in soft folds. */
function drape(ink: Ink): string {
  const top = ring(0);
  const foot = ring(13, [-3, 58], { toHead: 92, toFeet: 102 });
  // Both rings have 28 points in the same order, so point i at the top belongs to point i at the
  // foot. Dark and light folds alternate.
  const folds = top.map(([x, y], i) => {
    const [footX, footY] = foot[i];
    const line: Point[] = [[x, y], [(x + footX) / 2, (y + footY) / 2], [footX, footY]];
    return i % 2 ? stroke(ink, line, 8, '#fff', { opacity: .45, blur: 2.4 }) : stroke(ink, line, 8, '#3f72b0', { opacity: .3, blur: 2.4 });
  });
  // The hull wraps both rings in one outline, with no notch where the upper oval meets the lower
  // one.
  return solid(ink, smooth(hull([...top, ...foot]), true, .3), DRAPE, { edgeWidth: 16 }, folds.join(''));
}

/** Padded, with a frill round it and pearls on it. */
const rim = (ink: Ink): string =>
  whole(
    'rim',
    cast(ink, closed(ring(0)), { dx: 0, dy: 12, opacity: .34 }),
    ...evenly(ring(3, [0, 3]), 44).map(([x, y]) => solid(ink, ellipse(x, y, 8.4), PAINT.white, { edgeWidth: 3.4 })),
    solid(ink, closed(ring(3)), RIM, { edgeWidth: 8 }),
    ...evenly(ring(9.5), 36).map(([x, y]) => dot(x, y, 2, '#fff')),
  );

function mattress(ink: Ink): string {
  const stars = [-3, -2, -1, 0, 1, 2, 3, 4].flatMap((row) =>
    [-2, -1, 0, 1, 2].map((column) => {
      // Odd rows move half a column. The remainder of a negative odd row is -1, so row -3 moves by
      // -15 and row 1 by 15, and both still fall between the columns of the even rows.
      const [x, y] = lie(column * 30 + (row % 2) * 15, row * 26 + 24);
      return group(shape(plumpStar(5), '#fff'), place(x, y + 10, column * 20 + row * 13));
    })
  );
  // The same oval as the hollow, 20 lower, so a strip of the hollow's shaded wall stays visible
  // above the sheet.
  return solid(ink, closed(ring(16, [0, 20])), SHEET, { edgeWidth: 16 }, faint(stars.join(''), .75));
}

function pillow(ink: Ink): string {
  const path = smooth([[-60, -30], [0, -36], [60, -30], [66, 6], [63, 44], [0, 46], [-63, 44], [-66, 6]], true, .3);
  return group(
    cast(ink, path, { dx: 0, dy: 5, blur: 4, opacity: .26, colour: SHADE }) + solid(ink, path, PAINT.white, { edgeWidth: 11 }),
    place(...lie(0, -50), LEAN),
  );
}

/** Turned down at the foot end. */
function quilt(ink: Ink): string {
  const fold = [lie(-72, 36), lie(-36, 30), lie(0, 34), lie(36, 30), lie(72, 36)];
  const corners = [...fold, lie(80, 120), lie(-80, 120)];
  const path = smooth(corners.map(([x, y], i): Point => [x, y, i === 0 || i >= fold.length - 1 ? 'c' : undefined]), true, .3);
  // Two sets of parallel lines, slanting opposite ways at 45 degrees to the child, make the
  // diamonds.
  const seams = [-96, -64, -32, 0, 32, 64, 96].flatMap((across) =>
    [-1, 1].map((slant) =>
      even([lie(across - slant * 8, 30), lie(across + slant * 36, 74), lie(across + slant * 80, 118)], 1.2, '#fff', { opacity: .4 })
    )
  );
  // The hearts sit on crossings of the seams: at 54 along, the seams started from 0 and 32 meet at
  // 16 across. Change the two sets of numbers together.
  const hearts = [[-48, 54], [-16, 54], [16, 54], [48, 54], [-32, 70], [0, 70], [32, 70], [64, 70]]
    .map(([across, along]) => group(shape(heart(0, 0, 4.2), '#fff3cf'), place(...lie(across, along), LEAN)));
  return cast(ink, path, { dx: 0, dy: -3, blur: 4, colour: SHADE }) +
    solid(ink, path, QUILT, { edgeWidth: 10 }, [...seams, ...hearts].join('')) +
    even(fold, 13, '#fffdf6') + even(fold.map(([x, y]) => [x - 3, y + 5]), 2.4, '#f3b9a6', { opacity: .7 });
}

export function crib(ink: Ink): string {
  // One path serves as the painted hollow and as the edge that holds the bedding. It is painted
  // after the rim, because the rim is a filled oval and would cover it.
  const hollow = closed(ring(16));
  return whole(
    'crib',
    runner(ink, [632, 508], 78),
    runner(ink, [716, 470], 56),
    drape(ink),
    rim(ink),
    ink.soft(hollow, {
      fill: ink.linear(720, 270, 690, 360, ['#7fb2e2', '#a5cdf0']),
      edge: { colour: DRAPE.deep, width: 12, blur: 5, opacity: .4, drop: 4 },
    }),
    ink.inside(hollow, mattress(ink) + pillow(ink) + quilt(ink)),
  );
}

export const cribShadow = (ink: Ink): string => pool(ink, 664, 500, 160, 36, { opacity: .42 });

/** As its clip stands in the room. */
const CRIB: At = { x: 648.2, y: 367.5, scale: .494, turn: 11.2 };

cut(crib, { _336: { at: [CRIB, { x: -4.5, y: 67.9 }, { scale: 1.339, centred: true }], size: [465, 510] } });
cut((ink) => pool(ink, 656, 500, 112, 34, { opacity: .42 }), { Bitmap22: { at: [CRIB, { x: -181.8, y: 120.2 }] } });
