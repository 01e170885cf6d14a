/** What the friends take to the stage of their play, and the weather on it. */
import { single } from '../kit/cut.ts';
import { type Cloth, ellipse, group, type Ink, place, smooth, taper } from '../kit/ink.ts';
import { box, BRIGHT, dot, even, PAINT, pool, rounded, shape, solid } from '../kit/solid.ts';
import { quill } from '../pimsy/costume/feathers.ts';
import { button } from '../pimsy/costume/jewels.ts';
import { chair } from './craft.ts';

const FUR: Cloth = { hi: '#ffe0ac', a: '#f6b968', b: '#df8e3c', d: '#9c5417' };
const CREAM: Cloth = { hi: '#fffdf6', a: '#fff0d8', b: '#f7d9ae', d: '#c98f52' };
const eye = (x: number, y: number, r: number): string => dot(x, y, r, '#2c1c26') + dot(x - r * .32, y - r * .36, r * .36, '#fff');

/** Layla's kangaroo, with its little one. */
function kangaroo(ink: Ink): string {
  const ear = (side: number) =>
    group(
      solid(ink, smooth([[0, 8], [-8, -6], [-6, -24], [0, -31], [6, -24], [8, -6]]), FUR) +
        shape(smooth([[0, 2], [-4, -8], [-3, -19], [0, -24], [3, -19], [4, -8]]), '#ffb3a0'),
      place(30 + side * 10, 31, side * 14),
    );
  const foot = (side: number) =>
    solid(
      ink,
      smooth([
        [30 + side * 6, 134],
        [30 + side * 20, 134],
        [30 + side * 27, 146],
        [30 + side * 22, 153],
        [30 + side * 3, 153],
        [30 + side * 2, 142],
      ]),
      FUR,
    );
  const little = solid(ink, ellipse(24, 94, 4, 9), FUR) + solid(ink, ellipse(36, 94, 4, 9), FUR) +
    solid(ink, ellipse(30, 103, 10, 9), FUR) + eye(26, 101, 1.9) + eye(34, 101, 1.9);
  return solid(ink, taper([[42, 122], [54, 134], [58, 146]], (t) => 12 - 8 * t, 16), FUR) + ear(-1) + ear(1) +
    solid(ink, smooth([[20, 62], [40, 62], [50, 92], [53, 124], [44, 143], [16, 143], [7, 124], [10, 92]]), FUR) +
    shape(smooth([[22, 72], [38, 72], [43, 100], [40, 130], [20, 130], [17, 100]]), ink.linear(0, 70, 0, 130, [CREAM.hi, CREAM.b])) +
    foot(-1) + foot(1) + little +
    solid(ink, rounded([[14, 106], [46, 106], [43, 129, 10], [17, 129, 10]], 5), FUR) +
    even([[14, 107], [30, 110], [46, 107]], 2.4, '#fff0d8') +
    [-1, 1].map((side) => solid(ink, taper([[30 + side * 15, 74], [30 + side * 21, 86], [30 + side * 15, 96]], () => 9, 14), FUR)).join(
      '',
    ) +
    solid(ink, smooth([[30, 24], [46, 31], [51, 47], [44, 62], [30, 68], [16, 62], [9, 47], [14, 31]]), FUR) +
    shape(ellipse(30, 57, 12, 9), CREAM.a) +
    eye(20, 46, 4) + eye(40, 46, 4) + shape(ellipse(30, 52.5, 4.4, 3.2), '#5a2c1a') + even([[25, 59], [30, 62], [35, 59]], 1.8, '#8a4326') +
    dot(13.6, 54, 3.4, '#ff9d86') + dot(46.4, 54, 3.4, '#ff9d86');
}

/** Thin and far apart: who stands behind the rain must still be reached. */
const rain = (ink: Ink): string => {
  const fill = ink.linear(0, 0, 0, 1, [[0, '#eaf8ff', .2], [1, '#9fdcff', .95]]);
  return Array.from({ length: 96 }, (_, i) => {
    const x = ((i * 79) % 862) + (i % 3) * 7;
    const y = Math.floor(i / 11) * 104 + (i * 47) % 96;
    const long = 30 + (i * 13) % 22;
    return `<path d="${
      taper([[0, 0], [0, .5], [0, 1]], (t) => .6 + t * 1.8, 6)
    }" fill="${fill}" transform="translate(${x} ${y}) rotate(9) scale(1.5 ${long})"/>`;
  }).join('');
};

const glue = (ink: Ink): string =>
  solid(
    ink,
    smooth([[2, 16], [8, 6], [24, 2], [40, 4], [56, 9], [60, 17], [48, 26], [28, 28], [10, 25]]),
    { hi: '#ffffff', a: '#fdfcff', b: '#e3def3', d: '#a99cc6' },
    { ew: 5 },
  );

/** Pimsy's place at the work table: her whole chair, for the bit that shows above the table tells a child nothing. */
function workPlace(ink: Ink): string {
  const leg = (x: number, top: number, foot: number) => solid(ink, box(x, top, 9, foot - top, 4), PAINT.oak, { side: true });
  return pool(ink, 92, 110, 58, 9, .34) + chair(ink, 55, 8, 75, 84) + leg(65, 70, 106) + leg(111.4, 70, 106) +
    leg(55, 78, 116) + leg(121, 78, 116) + solid(ink, rounded([[61, 64], [124, 64], [137, 85], [48, 85]], 8), BRIGHT.pink, { ew: 6 });
}

single({
  _398_: [kangaroo, [-1, -1, 63, 158]],
  Bitmap46: rain,
  Bitmap48: glue,
  Bitmap8: [glue, [0, 0, 62, 30]],
  Bitmap20: workPlace,
  // No clip shows these three.
  _189: [quill, [-15, 0, 41, 178]],
  _181_1: [button, [-4.8, -4.8, 9.6, 9.6], [28, 28]],
  Bitmap10: [button, [-4.8, -4.8, 9.6, 9.6], [28, 28]],
});
