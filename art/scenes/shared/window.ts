/** A window onto the garden, and curtains for it. */
import { ellipse, type Point, smooth } from '../../kit/curves.ts';
import { type Box, type Cloth, group, type Ink, place, tonesOf, whole } from '../../kit/ink.ts';
import { box, rounded } from '../../kit/outlines.ts';
import { PAINT } from '../../kit/paints.ts';
import { cast, outline, rect, shape, solid, stroke } from '../../kit/solid.ts';

interface Casement {
  frame: Box;
  /** The radius of its upper corners. */
  arch: number;
  /**
   * Sun and tree share the frame's coordinates and are not relative to it. The garden ties its
   * clouds and hills to the frame, so moving a window means moving these two points as well.
   */
  sun: Point;
  tree: Point;
}

/**
 * Drawn around 0, 0, so that it can be scaled and then put in place by that point.
 */
const CLOUD = smooth([[-20, 6], [-16, -3], [-7, -4], [0, -12], [10, -8], [14, -2], [21, 1], [20, 7], [0, 9]]);

function garden(ink: Ink, { frame: [x, y, width, height], sun: [sunX, sunY], tree: [treeX, treeY] }: Casement): string {
  const sill = y + height;
  // The first two numbers are shares of the frame: .78 across a frame that starts at 100 and is
  // 200 wide puts the cloud's middle at 256.
  const cloud = (across: number, down: number, size: number) =>
    group(shape(CLOUD, '#fff', .9), place(x + width * across, y + height * down, 0, size));
  // A hill runs 20 beyond the frame on both sides and 9 below the sill, which keeps its rounded
  // ends and blurred rim out of the opening.
  const hill = (high: number, colour: string) => {
    const [left, right, top] = [x - 20, x + width + 20, sill - high];
    const ridge: Point[] = [[left, top], [x + width * .25, top - 16], [x + width * .6, top], [right, top - 18]];
    return shape(smooth([...ridge, [right, sill + 9], [left, sill + 9]]), colour);
  };
  const tree = rect(treeX - 3, treeY, 6, 44, '#b98a63') + shape(ellipse(treeX, treeY, 20, 22), '#93d19b') +
    shape(ellipse(treeX - 6, treeY - 7, 12), '#c0e8ae');
  // Painted from far to near. The front hill comes after the tree, so it hides the foot of the
  // trunk where that reaches below the ridge.
  const distance = cloud(.78, .25, .9) + cloud(.2, .16, .55) + hill(40, '#c4eab4') + tree + hill(20, '#8ed098');
  return rect(x, y, width, height, ink.linear(0, y, 0, sill, ['#8fd0ff', '#cdeaff', '#fff1e0'])) +
    ink.glow(sunX, sunY, 70, 70, '#fff8ea', 1) + ink.glow(sunX, sunY, 26, 26, '#ffffff', 1) +
    ink.blurred(distance, 1.5);
}

/** Window onto a garden in the morning sun. */
export function casement(ink: Ink, window: Casement): string {
  const [x, y, width, height] = window.frame;
  const sill = y + height;
  // One outline serves three times: the frame at 0, the shade along its inner rim at 6, the garden
  // at 10. The radius shrinks with the inset to keep the arches parallel, but not below 4: an arch
  // of 40 gives 40, 34 and 30, one of 12 gives 12, 6 and 4.
  const opening = (inset: number) => {
    const [left, right, top, radius] = [x + inset, x + width - inset, y + inset, Math.max(4, window.arch - inset)];
    return rounded([[left, sill - inset], [left, top, radius], [right, top, radius], [right, sill - inset]], 6);
  };
  // The bars reach 6 beyond the frame while the garden's opening lies 10 within it, so their ends
  // stay out of sight.
  const bars = [box(x + width / 2 - 4, y - 6, 8, height + 12, 1), box(x - 6, y + height * .49, width + 12, 8, 1)]
    .map((bar) => solid(ink, bar, PAINT.cream, { edgeWidth: 3 }));
  // The order is the depth: shadow, frame, the view with its bars, and the ledge last, because it
  // covers the frame's lower edge.
  return whole(
    'window',
    cast(ink, opening(0), { dy: 5, blur: 8, opacity: .18 }),
    solid(ink, opening(0), PAINT.cream, { edgeWidth: 8 }),
    ink.inside(
      opening(10),
      garden(ink, window) + outline(opening(6), '#c08f7a', 12, { opacity: .42, filter: ink.blur(3) }) + bars.join(''),
    ),
    cast(ink, box(x - 8, sill + 2, width + 16, 8, 4), { dx: 0, dy: 4, blur: 4, opacity: .2 }),
    solid(ink, box(x - 10, sill - 6, width + 20, 15, 6), PAINT.cream, { edgeWidth: 5 }),
  );
}

interface Drapes {
  /** The ends of the rod. */
  left: number;
  right: number;
  top: number;
  foot: number;
  /** How far from the middle each begins. */
  gap: number;
  cloth: Cloth;
  tie: Cloth;
}

/**
 * The side is -1 for the left curtain and 1 for the right. Both come from the same shares, so a
 * change to one shows mirrored in the other.
 */
function drape(ink: Ink, side: number, { left, right, top, foot, gap, cloth, tie }: Drapes): string {
  // Each curtain ends 8 short of the rod's end. With a rod from 100 to 300 and a gap of 20 the
  // width is 72, and the right curtain hangs from 220 to 292.
  const width = (right - left) / 2 - 8 - gap;
  /** From its inner edge, 0, to its outer edge, 1, and so many points further. */
  const across = (share: number, further = 0) => (left + right) / 2 + side * (gap + width * share + further);
  const down = (share: number) => top + (foot - top) * share;
  // The inner edge swings outward to .54 just below the tie and falls back to .36 at the foot.
  const innerEdge: Point[] = [[across(0), down(.24)], [across(.34), down(.5)], [across(.54), down(.65)], [across(.44), down(.86)]];
  // Listed from foot to top, since the outline goes round in one direction.
  const outerEdge: Point[] = [[across(1, 3), foot, 'c'], [across(1, 2), down(.65)], [across(1, 4), down(.28)]];
  const path = smooth([[across(1), top, 'c'], [across(0), top, 'c'], ...innerEdge, [across(.36), foot, 'c'], ...outerEdge], true, .3);
  // Each pair is a fold's share at the top and at the foot. The folds start spread out and end
  // crowded toward the outer edge, dark and light in turn.
  const folds = [[.2, .5], [.42, .66], [.64, .8], [.86, .95]].map(([above, below], i) => {
    const line: Point[] = [[across(above), top + 2], [across((above + below) / 2, 3), down(.45)], [across(below), foot - 2]];
    return i % 2 ? stroke(ink, line, 6, '#fff', { opacity: .6, blur: 2 }) : stroke(ink, line, 8, cloth.deep, { opacity: .28, blur: 2 });
  });
  // The band sits close to where the cloth is narrowest. It begins at .46, a little inside the
  // cloth's edge there, and so seems to go round it.
  const waist = down(.63);
  const band = rounded([[across(.46), waist + 3], [across(1, 4), waist - 2], [across(1, 4), waist + 9], [across(.46, 4), waist + 14]], 4);
  const look = {
    fill: ink.linear(across(0), 0, across(1), 0, tonesOf(cloth)),
    edge: { colour: cloth.deep, width: 9, blur: 4, opacity: .32 },
  };
  return ink.soft(path, look, folds.join('')) + solid(ink, band, tie, { edgeWidth: 3 });
}

/** A pair of curtains on a rod, tied back. */
export function drapes(ink: Ink, pair: Drapes): string {
  const { left, right, top } = pair;
  // Rod and knobs come first, so the cloth, which starts at the rod's middle, hangs in front of
  // them.
  return whole(
    'curtains',
    solid(ink, box(left, top - 5, right - left, 8, 4), PAINT.honey, { edgeWidth: 4 }),
    ...[left, right].map((x) => solid(ink, ellipse(x, top - 1, 7), PAINT.honey)),
    drape(ink, -1, pair),
    drape(ink, 1, pair),
  );
}
