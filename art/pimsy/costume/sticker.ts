/** The butterfly sticker: on the shelf, on her cheeks, and under its backing. */
import { ellipse, smooth } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { faint, group, type Ink, place } from '../../kit/ink.ts';
import { BRIGHT } from '../../kit/paints.ts';
import { dot, even, shape, solid } from '../../kit/solid.ts';
import { featherEye } from './feathers.ts';

/** The left half, 137 by 133, with the body on its right edge. */
const wing = (ink: Ink): string =>
  solid(
    ink,
    smooth([[134, 66, 'c'], [104, 16], [56, 3], [14, 18], [8, 50], [40, 74], [24, 98], [40, 126], [82, 124], [116, 98]], true, .34),
    BRIGHT.violet,
    { edgeWidth: 13 },
  ) +
  shape(smooth([[118, 60], [92, 26], [54, 16], [26, 30], [30, 52], [70, 66]]), ink.linear(20, 20, 120, 60, ['#8ff0ff', '#3f82f5'])) +
  shape(smooth([[110, 80], [70, 82], [42, 98], [54, 114], [82, 110]]), ink.linear(40, 80, 110, 110, ['#ffb6d8', '#ff6aa8'])) +
  featherEye(ink, 58, 40, -66, 1.1) + dot(66, 98, 7, '#ffe27a') +
  even([[133, 34], [127, 16], [116, 6]], 3.6, BRIGHT.gold.shade) + dot(116, 6, 4.6, BRIGHT.gold.base) +
  solid(ink, ellipse(135, 76, 11, 36), BRIGHT.gold) + solid(ink, ellipse(135, 36, 11), BRIGHT.gold);

/** About its middle. */
export const butterfly = (ink: Ink): string => [1, -1].map((side) => group(wing(ink), place(-134 * side, -66, 0, side, 1))).join('');

/** Waxed paper through which the butterfly shimmers, with a corner turned up to take it by. */
function backing(ink: Ink): string {
  const paper = smooth([[-32, -13], [-24, -20], [0, -20.6], [18, -20, 'c'], [33, -6, 'c'], [32, 13], [24, 20], [-24, 20], [-32, 13]]);
  return group(shape(paper, '#b9627f', .4, ink.blur(.8)), place(0, 1.2)) +
    solid(ink, paper, { light: '#ffffff', base: '#ffffff', shade: '#f1e9ff', deep: '#9d90c4' }, { edgeWidth: 4 }) +
    faint(group(butterfly(ink), place(0, 0, 0, .2, .25)), .3) +
    shape(smooth([[18, -20, 'c'], [21, -9], [33, -6, 'c']]), '#ff86b8');
}

/** Both pictures stand upright, so what is in them lies on its side. */
single({
  sfgs: wing,
  _327: (ink) => group(butterfly(ink), place(43, 64, -90, .49, .62)),
  Bitmap21: (ink) => group(backing(ink), place(23.5, 35, -90)),
});
