/** Pimsy's bathrobe from the front, in its pieces: she wears them, and later they hang on the rack. */
import { ellipse, flip, type Point, scallop, smooth, symmetric } from '../kit/curves.ts';
import { single } from '../kit/cut.ts';
import { type Cloth, group, type Ink, place, withMirrorImage } from '../kit/ink.ts';
import { box, heart, rounded } from '../kit/outlines.ts';
import { cast, dot, shape, solid, stroke } from '../kit/solid.ts';

export const TERRY: Cloth = { light: '#ffffff', base: '#fff3f6', shade: '#ffdce6', deep: '#d9809e' };
export const TRIM: Cloth = { light: '#ffdbe5', base: '#ffb3c9', shade: '#f78fb0', deep: '#c4557e' };

/** Terry cloth: soft, with little loops all over. `folds` lie on it. */
export function terry(ink: Ink, outline: string, rim: number, folds = ''): string {
  const loops = Array.from({ length: 15 * 22 }, (_, index) => {
    const row = Math.floor(index / 15);
    return dot((index % 15) * 12 - 78 + (row % 2) * 6 + Math.sin(index * 7) * 2, row * 11 + Math.cos(index * 5) * 2, 1.5, TRIM.shade);
  });
  return solid(ink, outline, TERRY, { edgeWidth: rim, edgeOpacity: .6 }, `<g opacity=".3">${loops.join('')}</g>${folds}`);
}

/** It casts a little shade on the cloth beneath it. */
export const trim = (ink: Ink, outline: string): string =>
  cast(ink, outline, { dx: 0, dy: 2.4, blur: 1.6, opacity: .4, colour: TRIM.deep }) + solid(ink, outline, TRIM, { edgeWidth: 5 });

/** Open at the neck, so that she shows there, or the hanger. */
const BODY = symmetric([[0, 44, 'c'], [24, 4, 'c'], [42, 12], [51, 34], [50, 76], [51, 122], [62, 170], [73, 220], [42, 229], [0, 231]]);
/** The round collar on the picture's right, which crosses over to the left. */
const COLLAR: readonly Point[] = [
  [22, 2],
  [36, 6],
  [43, 24],
  [34, 54],
  [10, 88],
  [-10, 118, 'c'],
  [-20, 114, 'c'],
  [-8, 76],
  [4, 46],
  [15, 22],
];

function bathrobe(ink: Ink): string {
  const folds = [-1, 1].map((side) => stroke(ink, flip([[26, 130], [36, 180], [46, 230]], side), 8, TERRY.deep, { blur: 2.4 })).join('') +
    stroke(ink, [[-14, 124], [-16, 178], [-20, 236]], 5, TERRY.deep, { opacity: .8, blur: 1 });
  const pocket = trim(ink, rounded([[-16, -14, 3], [16, -14, 3], [15, 17, 12], [-15, 17, 12]])) + shape(heart(0, 1, 8), '#fff', .95);
  const end = trim(ink, rounded([[-5, 0], [5, 0], [9, 50], [-7, 50]], 5));
  const loop = smooth([[0, 0], [12, -12], [25, -11], [26, 4], [14, 8]]);
  return group(
    terry(ink, BODY, 16, folds) + trim(ink, smooth(flip(COLLAR))) + trim(ink, smooth(COLLAR)) + group(pocket, place(30, 176, -8)) +
      trim(ink, box(-53, 112, 106, 16, 7)) + group(end, place(-16, 122, 16)) + group(end, place(-10, 122, -6)) +
      group(withMirrorImage(trim(ink, loop)) + trim(ink, ellipse(0, 0, 7.5, 8)), place(-13, 120)),
    place(78.5, 0),
  );
}

const upperSleeve = (ink: Ink): string =>
  terry(ink, smooth([[34, 4], [52, 14], [58, 50], [58, 84], [34, 104], [10, 84], [10, 50], [16, 14]]), 9);
/** It melts into the upper sleeve. */
const lowerSleeve = (ink: Ink): string =>
  ink.faded([2, 26], terry(ink, smooth([[24, -8], [43, 6], [46, 50], [44, 86, 'c'], [5, 86, 'c'], [3, 50], [6, 6]]), 8));
const cuff = (ink: Ink): string => solid(ink, box(2, 5, 39, 30, 11), TRIM);

const frill = (ink: Ink): string =>
  solid(
    ink,
    smooth([[20, 6, 'c'], [121, 6, 'c'], ...scallop(138, 3, 7, (x) => 64 - (x - 70.5) ** 2 / 480, 9)]),
    TRIM,
    { edgeWidth: 7 },
    [22, 42, 61, 80, 99, 119].map((x) => stroke(ink, [[x * .8 + 14, 20], [x * .92 + 5.6, 44], [x, 66]], 4, TRIM.deep, { blur: 1 })).join(
      '',
    ),
  );

single({ _278: bathrobe, _279: upperSleeve, _280: lowerSleeve, _281: cuff, _282: frill });
