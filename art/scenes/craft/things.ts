/** What Pimsy asks for between her jobs: the play's script, her ball and her milk. And the telephone's ringing. */
import { ellipse, type Point, smooth, taper } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { type Cloth, type Ink, part, whole } from '../../kit/ink.ts';
import { box, heart, rounded, star } from '../../kit/outlines.ts';
import { BRIGHT, PAINT } from '../../kit/paints.ts';
import { even, outline, shape, solid } from '../../kit/solid.ts';
import { featherEye } from '../../pimsy/costume/feathers.ts';

const COVER: Cloth = { light: '#ffe27d', base: '#ffc43d', shade: '#f79a2a', deep: '#a85a0c' };
const PAPER: Cloth = { light: '#fff', base: '#fffdf8', shade: '#ece4f8', deep: '#8f7cc0' };

/** It lies open, for shut it could be any box: a picture on one page and the lines on the other. */
function script(ink: Ink) {
  const SPINE = 43;
  // `side` is -1 or 1 and mirrors the page about the spine: its outer corner, 38, becomes 5 or 81.
  // `lower` shifts the whole sheet down, for a second sheet under the first.
  const page = (side: number, lower: number): string => {
    const out = (x: number, y: number): Point => [SPINE + side * x, y + lower];
    const corner = (x: number, y: number): Point => [SPINE + side * x, y + lower, 'c'];
    const sheet = smooth([corner(0, 6), out(14, 1), corner(33, 3), corner(38, 36), out(16, 34), corner(0, 39)]);
    return solid(ink, sheet, PAPER, { edgeWidth: 3, edgeOpacity: .6, sheen: 0 });
  };
  // The right ends follow y, so lower lines are a little longer: the first ends at 70.8 and the
  // last at 73.8.
  const lines = [11, 17, 23, 29].map((y) => even([[49, y + 1], [59, y - 1.6], [69 + y / 6, y - 1]], 2.2, '#8f7cc0')).join('');
  // The sheets moved down by 3 are painted before the upper ones, so only their lower edges show,
  // as the thickness of the book. The print and the feather come last, on top of the paper.
  return part(
    'script',
    solid(ink, rounded([[6, 7], [80, 7], [85, 45], [1, 45]], 4), COVER, { edgeWidth: 4 }) + solid(ink, box(38, 38, 10, 8, 3), BRIGHT.red) +
      page(-1, 3) + page(1, 3) + page(-1, 0) + page(1, 0) + lines + featherEye(ink, 25, 19, 0, .85),
  );
}

/** Seen from its covers, with the pages fanning out above them. */
const openScript = (ink: Ink): string => {
  // Each half is built outwards from the spine at 80, with `side` as the mirror.
  const half = (side: number): string => {
    const page = (reach: number, top: number): string =>
      solid(
        ink,
        smooth([
          [80, 30, 'c'],
          [80 + side * reach * .4, top + 5],
          [80 + side * reach, top, 'c'],
          [80 + side * reach, 60, 'c'],
          [80, 60, 'c'],
        ]),
        { ...PAINT.lilac, deep: '#6a4aae' },
        { edgeWidth: 4, edgeOpacity: 1, sheen: 0 },
      );
    // Every next page reaches further out and starts lower, so that the ones behind it still show
    // above. The cover comes last and hides the lower part of all three.
    return page(50, 1) + page(62, 7) + page(71, 14) +
      solid(ink, rounded([[80, 34], [80 + side * 78, 22], [80 + side * 76, 120], [80, 132]], 6), COVER, { edgeWidth: 9 });
  };
  // The red spine covers the join of the two halves. The star and the feather each stand 41 from
  // it, in the middle of their covers.
  return half(-1) + half(1) + solid(ink, box(72, 31, 16, 102, 6), BRIGHT.red) + shape(star(121, 76, 24), '#fff') +
    featherEye(ink, 39, 76, 0, 1.9);
};

function ball(ink: Ink) {
  const round = ellipse(763, 435, 23);
  // Both bands follow the same line, 10 and 4 wide, so the white one stays in the middle of the
  // yellow. They run past the ball, which spans 740 to 786, and therefore belong inside its shape.
  // The gradient's centre lies up and to the left of the ball's, beneath the highlight.
  return whole(
    'ball',
    solid(
      ink,
      round,
      { light: '#ff9d8a', base: '#ff5f5a', shade: '#df3350', deep: '#86163a' },
      { edgeWidth: 11, fill: ink.radial(754, 424, 40, ['#ffb19c', '#ff625c', '#d92f4e']) },
      shape(taper([[738, 426], [763, 437], [789, 424]], () => 10, 18), '#ffe27d') +
        shape(taper([[738, 426], [763, 437], [789, 424]], () => 4, 18), '#fff'),
    ),
    shape(ellipse(754, 422, 6, 4), '#fff', .8, ink.blur(1)),
  );
}

/** A baby's bottle, told by its large teat, its collar and its measuring marks. */
const bottle = (ink: Ink): string => {
  const glass = rounded([[2, 34, 9], [39, 34, 9], [39, 98, 9], [2, 98, 9]], 4);
  // The third value of each stop is its opacity: dense at both edges and thin between, so that the
  // glass looks round and what is behind it stays visible.
  const clear = ink.linear(2, 0, 39, 0, [[0, '#6aa8f2', .7], [.22, '#bfe0ff', .2], [.78, '#bfe0ff', .16], [1, '#5a94e6', .7]]);
  const teat = smooth([[8, 28, 'c'], [10, 19], [16, 13], [15, 5], [20.5, 1], [26, 5], [25, 13], [31, 19], [33, 28, 'c']]);
  // Even marks start at 30 and odd ones at 33, and all end at 37: long and short in turn.
  const marks = [52, 61, 70, 79, 88].map((y, i) => even([[i % 2 ? 33 : 30, y], [37, y]], 1.8, BRIGHT.violet.base)).join('');
  // The collar is last, because it hides the foot of the teat at 28 and the top of the glass at
  // 34.
  return ink.soft(glass, { fill: clear, edge: { colour: '#2f66c8', width: 4, blur: 1, opacity: .8 } }) +
    even([[7, 48], [6.6, 68], [7, 88]], 2.6, '#fff', { opacity: .8 }) +
    marks + shape(heart(18.5, 70, 8), BRIGHT.pink.base) +
    solid(ink, teat, { ...COVER, base: '#ffab3d', shade: '#f07f22' }, { edgeWidth: 4 }) +
    solid(ink, box(3, 25, 35, 14, 5), BRIGHT.violet);
};

/**
 * The pale ellipse spans 3 to 46, exactly the body's width, and so reads as the surface of the
 * milk.
 */
const milk = (ink: Ink): string =>
  solid(ink, rounded([[3, 5, 3], [46, 5, 3], [46, 56, 10], [3, 56, 10]], 3), {
    light: '#fffdf2',
    base: '#fff5d8',
    shade: '#fde4b4',
    deep: '#d9a86c',
  }) +
  shape(ellipse(24.5, 6, 21.5, 4.6), '#fff');

/**
 * The white ring is twice as wide as the pink one on the same circle, which leaves 3.5 of white on
 * either side of it.
 */
const ringing = (ink: Ink): string =>
  outline(ellipse(67.5, 67.5, 58), '#fff', 14, { opacity: .8, filter: ink.blur(1.5) }) + outline(ellipse(67.5, 67.5, 58), '#ff5c8a', 7);

single({
  _264: script,
  _243: openScript,
  _249: [ball, [739, 411, 48, 48.5]],
  _241: bottle,
  _242: milk,
  sdfgedg: ringing,
});
