/** The peacock dress with its sleeves and tulle, leggings and shoes, drawn on the standing figure. */
import { ellipse, limbPath, type Point, scallop, smooth, symmetric } from '../../kit/curves.ts';
import { strand } from '../../kit/hair.ts';
import { group, type Ink, part, place } from '../../kit/ink.ts';
import { foot } from '../../kit/limbs.ts';
import { BRIGHT } from '../../kit/paints.ts';
import { even, shape, solid, stroke } from '../../kit/solid.ts';
import { skin } from '../plain.ts';
import { featherEye } from './feathers.ts';

/**
 * Turns short lists of points into closed outlines and paints each as a string of SVG, with fills,
 * soft edges and blurs taken from ink. Strings are joined in paint order, so whatever comes later
 * lies on top. Neck, dress, skirt and leg wrap their pieces in part under a name, by which a
 * caller can pick one piece out of a whole figure. The neck, dress and skirt use the figure's own
 * coordinates, with y growing downwards, while thigh, shin and shoe are drawn round their own 0,0
 * and then placed.
 */
const EDGE = '#1b1a66';

/** Neck and shoulders, above the neckline. */
export const neck = (ink: Ink): string =>
  part(
    'neck',
    ink.soft(
      symmetric([[0, 8], [13, 10], [14, 22], [17, 28], [25, 32], [21, 41], [0, 46]]),
      { fill: ink.linear(0, 20, 0, 33, [skin.deep, skin.shade, skin.base]), edge: { colour: skin.deep, width: 4, blur: 1.6, opacity: .4 } },
    ),
  );

export function dress(ink: Ink): string {
  // Half of the dress, from the middle of the neckline round to the middle of the hem: it starts
  // and ends on x 0, and symmetric adds the other half.
  const outline = symmetric([
    [0, 43],
    [13, 39.5],
    [22, 28, 'c'],
    [31, 31],
    [33.5, 46],
    [33.5, 74],
    [37, 108],
    [41.5, 136],
    [42.5, 158],
    [28, 165],
    [0, 166.5],
  ]);
  // Each fold fans out on its way down: the one for x 30 passes through 27, 31.5 and 40.5. It ends
  // at y 172, below the hem's lowest point at 166.5, so that no fold stops short of the hem.
  const folds = [-30, -12, 12, 30].map((x) => strand([[x * .9, 56], [x * 1.05, 110], [x * 1.35, 172]], 8, '#1f1c7c', .35)).join('');
  return part(
    'dress',
    ink.soft(
      outline,
      {
        fill: ink.linear(0, 26, 0, 176, ['#9a5cf0', '#6b45d8', '#3a46c8', '#27309a']),
        edge: { colour: EDGE, width: 11, blur: 4.5, opacity: .55 },
      },
      ink.blurred(folds, 1.6) + ink.glow(-10, 60, 22, 26, '#c9a4ff', .4) +
        even([[-23, 28], [-13.5, 40.5], [0, 44], [13.5, 40.5], [23, 28]], 3.4, '#58d6ff', { opacity: .9, steps: 20 }),
    ),
  );
}

/**
 * Distances from the middle of the skirt at the hem, 16 apart, before a layer multiplies them by
 * its spread.
 */
const FOLDS = [-80, -64, -48, -32, -16, 0, 16, 32, 48, 64, 80];

interface Tulle {
  fill: string;
  /**
   * Applies to the fill alone; folds and rim keep their own opacity.
   */
  opacity: number;
  /**
   * The heights between which the folds run. The gradient in fill has its own, so a layer that
   * moves needs both changed.
   */
  from: number;
  to: number;
  /** How far its folds fan out, and their colour. */
  spread: number;
  fold: string;
}

/** One sheer layer of the skirt. */
function tulle(ink: Ink, path: string, { fill, opacity, from, to, spread, fold }: Tulle): string {
  // With spread 1, from 122 and to 182, the fold for 80 starts at x 40, passes 64 at y 152 and
  // ends at 80: narrow at the waist, wide at the hem.
  const folds = FOLDS.map((x) => x * spread).map((x) => strand([[x * .5, from], [x * .8, (from + to) / 2], [x, to]], 5, fold, .5));
  const rim = `<path d="${path}" fill="none" stroke="#fff" stroke-width="2.4" opacity=".55"/>`;
  return shape(path, fill, opacity) + ink.inside(path, ink.blurred(folds.join(''), 1.3) + rim);
}

/** Three layers of tulle, without the sash and the feather eyes at the hem. */
export function skirt(ink: Ink): string {
  // Lifts the hem towards the sides, 0 in the middle and about -18.4 at x 88, so a layer with
  // bottom 178 ends at about 159.6 there.
  const hang = (x: number): number => (-x * x) / 420;
  const layer = (wide: number, bows: number, dip: number, bottom: number): string => {
    const edge = bottom + hang(wide);
    // Height of the side above its end at the hem, measured from y 115. The side points are shares
    // of it, so a shorter layer keeps the same curve.
    const high = edge - 115;
    const side: Point[] = [
      [wide * 1.015, edge - high * .2],
      [wide * .97, 115 + high * .52],
      [wide * .8, 115 + high * .24],
      [wide * .6, 115 + high * .05],
    ];
    // Runs along the hem from right to left, up the left side, across the waist and down the
    // right. The last scallop point gives way to the exact corner. The mirrored side must be read
    // before side.reverse(), which turns the array round in place; after it the left side would
    // run from top to bottom.
    return smooth([
      ...scallop(wide, -wide, bows, (x) => bottom + hang(x), dip).slice(0, -1),
      [-wide, edge],
      ...side.map(([x, y]): Point => [-x, y]),
      [-38, 116, 'c'],
      [0, 119, 'c'],
      [38, 116, 'c'],
      ...side.reverse(),
    ]);
  };

  // Back to front: the longest and widest layer is opaque, and the two above it are shorter and
  // sheer, so that each lower hem stays in sight.
  return part(
    'skirt',
    tulle(ink, layer(88, 9, 6.5, 178), {
      fill: ink.linear(0, 118, 0, 182, ['#3f6af0', '#5a3fd6']),
      opacity: 1,
      from: 122,
      to: 182,
      spread: 1,
      fold: '#2b2fa8',
    }) +
      tulle(ink, layer(85, 8, 6.5, 167), {
        fill: ink.linear(0, 114, 0, 172, ['#3fa4ff', '#3f7df2']),
        opacity: .72,
        from: 118,
        to: 172,
        spread: .95,
        fold: '#1f56c0',
      }) +
      tulle(ink, layer(78, 7, 6, 158), {
        fill: ink.linear(0, 112, 0, 158, ['#7fdcff', '#58b4ff']),
        opacity: .68,
        from: 116,
        to: 158,
        spread: .82,
        fold: '#2a86d8',
      }),
  );
}

/** A puffed sleeve, its shoulder at 0,0, hanging straight down. */
export const sleeve = (ink: Ink): string =>
  ink.soft(
    smooth([[-12, -8], [0, -14], [12, -8], [15.5, 4], [14.5, 14], [7, 17], [0, 15.6], [-7, 17], [-14.5, 14], [-15.5, 4]]),
    { fill: ink.linear(0, -14, 0, 18, ['#b48aff', '#7d52e6']), edge: { colour: '#3f1f9e', width: 7, blur: 2.6, opacity: .5 } },
    even([[-15.5, 12.4], [-7, 15], [0, 13.6], [7, 15], [15.5, 12.4]], 2.8, '#58d6ff', { opacity: .95, steps: 20 }),
  );

/**
 * Dark at both edges and lightest past the middle, which makes the leg look round. Thigh and shin
 * share it so that their colours meet at the knee.
 */
const legging = (ink: Ink): string => ink.linear(-15, 0, 15, 0, ['#2a2a94', '#5a56d8', '#7b74f2', '#4a46c4', '#2a2a94']);

/** The leg on the picture's left, in its parts. */
export const leg = (ink: Ink): string =>
  part(
    'thigh',
    ink.soft(limbPath(38, [17, 17, 15]), { fill: legging(ink), edge: { colour: EDGE, width: 7, blur: 2.6, opacity: .5, drop: -1 } }),
    place(-20, 128, 2),
  ) +
  foot(ink, skin, 'foot', { x: -22.5, y: 202, turn: 8, size: .93 }) +
  part('shin', shin(ink), place(-21.5, 166, 1)) +
  part('shoe', shoe(ink), place(-23, 204, 7, 1.03));

/** The legging ends in a trim above the ankle. */
function shin(ink: Ink): string {
  // The thigh is placed at y 128 and is 38 long, so it ends at 166, where the shin has its 0. The
  // points above 0 round off the knee over the thigh's end.
  const outline = smooth([
    [0, -14],
    [10, -10],
    [14.5, 0],
    [14, 12],
    [12.4, 24],
    [12, 34.5],
    [6, 37.4],
    [0, 38],
    [-6, 37.4],
    [-12, 34.5],
    [-12.4, 24],
    [-14, 12],
    [-14.5, 0],
    [-10, -10],
  ]);
  return ink.soft(
    outline,
    { fill: legging(ink), edge: { colour: EDGE, width: 7, blur: 2.6, opacity: .5, drop: -1 } },
    even([[-13, 33], [-6, 35.6], [0, 36.2], [6, 35.6], [13, 33]], 3, '#58d6ff', { opacity: .95, steps: 16 }),
  );
}

const shoe = (ink: Ink): string =>
  ink.soft(
    smooth([[-11, -5], [0, -3], [11, -5], [15, 5], [17, 14], [12, 20.5], [0, 22], [-13, 20.5], [-18, 14], [-15, 5]]),
    { fill: ink.oval(-2, 2, 20, 22, ['#b78bff', '#7a4be0', '#5029b4']), edge: { colour: '#32157e', width: 6, blur: 2.4, opacity: .55 } },
    even([[-18, 17], [0, 20], [17, 17]], 4, '#ffd257', { opacity: .95, steps: 14 }),
  ) + group(featherEye(ink, 0, 0), place(0, 10, 0, .58));

/** Off her foot, toe to the right, 75 by 67: only from the side can a shoe be told from a hat. */
export function shoeFromTheSide(ink: Ink): string {
  const upper = smooth([
    [6, 15, 'c'],
    [20, 20],
    [33, 14, 'c'],
    [40, 26],
    [56, 31],
    [69, 39],
    [71, 53, 'c'],
    [40, 55],
    [5, 53, 'c'],
    [3, 36],
  ]);
  // Begins at y 51, above the lower edge of the upper, which covers the seam. The last points drop
  // to y 62 to form the heel.
  const sole = smooth([[4, 51, 'c'], [72, 51, 'c'], [70, 57], [44, 58], [25, 55, 'c'], [23, 62, 'c'], [6, 62, 'c']]);
  // The dark opening comes first: the upper hides its near part and leaves the rest as the inside
  // of the shoe.
  return shape(ellipse(19.5, 15, 13.5, 5.4), '#32157e') + solid(ink, sole, BRIGHT.gold, { edgeWidth: 2 }) +
    ink.soft(
      upper,
      { fill: ink.oval(34, 28, 44, 32, ['#b78bff', '#7a4be0', '#5029b4']), edge: { colour: '#32157e', width: 7, blur: 2.6, opacity: .55 } },
      even([[5, 16], [20, 21], [34, 15]], 5, '#58d6ff') +
        stroke(ink, [[10, 28], [9, 37], [11, 46]], 3.4, '#fff', { opacity: .5, blur: .8 }),
    ) + featherEye(ink, 53, 36, 32, .82);
}
