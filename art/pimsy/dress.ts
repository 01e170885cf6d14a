/** Pimsy's everyday dress: one pattern, cut for the front and for the side. */
import { bow } from '../kit/bow.ts';
import { flip, type Point, scallop, smooth, symmetric } from '../kit/curves.ts';
import { strand } from '../kit/hair.ts';
import { faint, group, type Ink, place, whole } from '../kit/ink.ts';
import { cast, dot, shape } from '../kit/solid.ts';

const PINK = { light: '#ffb6d5', base: '#ff86b8', shade: '#f2569a', deep: '#c92f78' };
const TRIM = '#e68fb6';

/** The pocket is the face of her bunny. */
function bunnyPatch(ink: Ink) {
  const ears = [-1, 1]
    .map((side) =>
      group(
        ink.soft(
          smooth([[0, 2], [-4.4, -6], [-3.6, -15], [0, -18], [3.6, -15], [4.4, -6]]),
          { fill: ink.linear(0, -18, 0, 2, ['#fff', '#fff']), edge: { colour: '#d98fb4', width: 3, blur: 1.2, opacity: .5 } },
        ) +
          shape(smooth([[0, -3], [-1.8, -8], [0, -14], [1.8, -8]]), '#ff9fc6'),
        place(side * 5, -7, side * 12),
      )
    )
    .join('');
  // The ears come first, so that the head covers their roots: an ear begins at about y -5, well
  // below the top of the head at -11.
  return (
    ears +
    ink.soft(
      symmetric([[0, -11], [9, -9], [14, 0], [10, 9], [0, 11.5]]),
      { fill: '#fff', edge: { colour: '#d98fb4', width: 4, blur: 1.6, opacity: .5 } },
    ) +
    `<ellipse cx="-4.8" cy="-.5" rx="1.6" ry="2.1" fill="#5a2f3e"/><ellipse cx="4.8" cy="-.5" rx="1.6" ry="2.1" fill="#5a2f3e"/><ellipse cx="0" cy="2.6" rx="1.8" ry="1.3" fill="#ff7fb0"/><circle cx="-8.4" cy="3.6" r="2" fill="#ffb3d0"/><circle cx="8.4" cy="3.6" r="2" fill="#ffb3d0"/>`
  );
}
interface Pattern {
  /** Where the folds come together, and how much the hems curve about it. */
  middle: number;
  /**
   * The hems rise by the square of the distance from `middle` divided by this, so a larger number
   * gives a flatter hem. It must not be 0.
   */
  round: number;
  /** The hem from its right end to its left one; the sides of the petticoat and of the skirt go on from there. */
  petticoat: { hem: readonly [right: number, left: number]; sides: readonly Point[]; folds: readonly number[] };
  skirt: {
    hem: readonly [right: number, left: number];
    sides: readonly Point[];
    /**
     * Offsets from `middle` at which the folds end, not places in the picture: -52 with a middle
     * of -13 ends at x -65. The petticoat's folds count the same way, but `dots` are plain points.
     */
    dark: readonly number[];
    light: readonly number[];
    dots: readonly Point[];
  };
  /**
   * A finished path, since it is needed twice: for the bodice itself and for the shadow that it
   * throws on the skirt.
   */
  bodice: string;
  pocket: string;
  /** The frills of the sleeves: their place, side and size; those drawn last lie over the collar. */
  sleeves: readonly Sleeve[];
  over?: readonly Sleeve[];
  collar: readonly (readonly Point[])[];
  bow: readonly [x: number, turn: number];
}
type Sleeve = readonly [x: number, side: 1 | -1, size: number];

/**
 * The frill is drawn about 0,0 and reaches further right (23) than left (-15). A side of -1
 * mirrors it, so the wide part points outward on either arm: placed at x -34, it reaches to -57.
 */
function sleeve(ink: Ink, [x, side, size]: Sleeve): string {
  const frill = smooth([
    [-14, 0],
    [-2, -6],
    [11, -3],
    [20, 7],
    [23, 19],
    [16, 22],
    [12, 28],
    [6, 25],
    [1, 30],
    [-5, 26],
    [-11, 29],
    [-15, 20],
  ]);
  const folds = [[0, 0, 10, 26], [-5, 1, -2, 28], [5, 0, 16, 20], [-10, 4, -10, 26]] as const;
  return group(
    ink.soft(
      frill,
      { fill: ink.linear(0, -6, 0, 30, ['#fff', '#ffe3ef']), edge: { colour: TRIM, width: 6, blur: 2.2, opacity: .55 } },
      ink.blurred(
        folds.map(([x0, y0, x1, y1]) => strand([[x0, y0], [(x0 + x1) / 2, (y0 + y1) / 2], [x1, y1]], 2.6, '#e07fab', .6)).join(''),
        .5,
      ),
    ),
    place(x, 32, 0, side * size, size),
  );
}

interface Folds {
  top: number;
  bottom: number;
  /** How close together they begin, as a share of how far apart they end. */
  narrow: number;
  wide: number;
  colour: string;
  opacity: number;
}

function folds(ink: Ink, middle: number, ends: readonly number[], { top, bottom, narrow, wide, colour, opacity }: Folds): string {
  // The middle point lies a little outside the straight line, so the folds swell as they fall.
  // With `narrow` .5 an end at 60 begins at 30 and passes 47.25, where the plain average is 45. An
  // end at 0 stays upright.
  const line = (x: number): Point[] => [
    [middle + x * narrow, top],
    [middle + x * (narrow + 1) * .525, (top + bottom) / 2],
    [middle + x, bottom],
  ];
  return ink.blurred(ends.map((x) => strand(line(x), wide, colour, opacity)).join(''), 1.5);
}

/** The skirt, and the petticoat that looks out below it. */
function skirts(ink: Ink, { middle, round, petticoat, skirt, bodice }: Pattern): string {
  // Fixes the height at the middle and gives `scallop` a function of x. For the front petticoat,
  // 186 at the middle becomes about 175.2 at x 75, since 75 squared over 520 is 10.8.
  const edge = (y: number) => (x: number) => y - (x - middle) ** 2 / round;
  // One closed outline: the hem runs right to left, and `sides` climbs from the left end over the
  // top and down to the right. A list in the other order would make the outline cross itself.
  const tier = smooth([...scallop(...petticoat.hem, 7, edge(186), 6.5), ...petticoat.sides]);
  const bell = smooth([...scallop(...skirt.hem, 6, edge(163), 6), ...skirt.sides]);
  const white = {
    fill: ink.linear(0, 150, 0, 192, ['#ffd9e9', '#fff', '#fff3f8']),
    edge: { colour: TRIM, width: 6, blur: 2.4, opacity: .55 },
  };
  const pink = {
    fill: ink.linear(0, 60, 0, 168, [PINK.base, PINK.base, PINK.shade]),
    edge: { colour: PINK.deep, width: 11, blur: 4.5, opacity: .5 },
  };
  const onPetticoat =
    folds(ink, middle, petticoat.folds, { top: 150, bottom: 190, narrow: .92, wide: 5, colour: '#eaa3c4', opacity: .55 }) +
    cast(ink, bell, { dx: 0, dy: 4, blur: 2.4, opacity: .5, colour: '#cf5f94' });
  // The same curve as the hem but 5 higher, 158 against 163. The `false` leaves it open; closed,
  // it would also draw a line across the skirt from end to end.
  const stitches = smooth(scallop(...skirt.hem, 6, edge(158), 6), false);
  const onSkirt = folds(ink, middle, skirt.dark, { top: 70, bottom: 168, narrow: .5, wide: 9, colour: PINK.deep, opacity: .42 }) +
    folds(ink, middle, skirt.light, { top: 78, bottom: 158, narrow: .5, wide: 8, colour: PINK.light, opacity: .55 }) +
    skirt.dots.map(([x, y]) => faint(dot(x, y, 3, '#fff'), .82)).join('') +
    `<path d="${stitches}" fill="none" stroke="#fff" stroke-width="2.2" opacity=".75"/>` +
    cast(ink, bodice, { dx: 0, dy: 5, blur: 3, opacity: .55, colour: PINK.deep });
  return ink.soft(tier, white, onPetticoat) + ink.soft(bell, pink, onSkirt);
}

function sewn(ink: Ink, pattern: Pattern): string {
  const { bodice, pocket, sleeves, over = [], collar, bow: [x, turn] } = pattern;
  const pink = { fill: ink.linear(0, 26, 0, 74, [PINK.light, PINK.base]), edge: { colour: PINK.deep, width: 7, blur: 3, opacity: .5 } };
  const white = { fill: ink.linear(0, 28, 0, 52, ['#fff', '#fff0f6']), edge: { colour: TRIM, width: 5, blur: 2, opacity: .5 } };
  // The order is the layering. The bodice covers the top of the skirt, the collar lies over
  // `sleeves`, the bow over the collar, and `over` on top of them all.
  return whole(
    'dress',
    skirts(ink, pattern),
    group(bunnyPatch(ink), pocket),
    ink.soft(bodice, pink),
    ...sleeves.map((one) => sleeve(ink, one)),
    ...collar.map((flap) => ink.soft(smooth(flap), white)),
    bow(ink, 'dress-bow', { x, y: 70, turn, size: .6 }),
    ...over.map((one) => sleeve(ink, one)),
  );
}

/**
 * The right half, beginning with a corner on the middle line; `flip` makes the left one, which
 * meets it there.
 */
const FLAP: readonly Point[] = [[0, 34, 'c'], [12, 30], [24, 26], [31, 32], [29, 44], [18, 52], [6, 48]];

export const frontDress = (ink: Ink): string => sewn(ink, {
  middle: 0,
  round: 520,
  petticoat: { hem: [75, -75], sides: [[-71, 166], [-60, 140], [0, 134], [60, 140], [71, 166]], folds: [-64, -43, -21, 0, 21, 43, 64] },
  skirt: {
    hem: [72, -72],
    sides: [[-69, 140], [-58, 108], [-45, 82], [-36, 62], [0, 60], [36, 62], [45, 82], [58, 108], [69, 140]],
    dark: [-60, -36, -12, 12, 36, 60],
    light: [-48, -24, 0, 24, 48],
    dots: [[-24, 88], [-2, 98], [24, 92], [43, 112], [18, 118], [-4, 128], [34, 138], [8, 148], [62, 146], [-62, 148], [-14, 150]],
  },
  bodice: symmetric([[0, 30], [18, 25], [34, 32], [38, 48], [39, 66], [20, 73], [0, 74]]),
  pocket: place(-33, 124, 6, 1.08),
  sleeves: [[-34, -1, 1], [34, 1, 1]],
  collar: [flip(FLAP), FLAP],
  bow: [0, 0],
});

/**
 * The hem runs from 47 to -71.5, yet both ends rise by about 6, because they are nearly equally
 * far from the middle at -13. The smaller sleeve, at .82, goes under the collar and the full one
 * over it, which makes one arm look nearer.
 */
export const sideDress = (ink: Ink): string => sewn(ink, {
  middle: -13,
  round: 560,
  petticoat: { hem: [49, -72], sides: [[-71, 166], [-63, 140], [0, 134], [40, 140], [47, 166]], folds: [-55, -37, -19, -1, 17, 35, 53] },
  skirt: {
    hem: [47, -71.5],
    sides: [[-71, 140], [-64, 108], [-52, 80], [-40, 62], [-6, 60], [29, 62], [33, 82], [39, 108], [45, 140]],
    dark: [-52, -33, -13, 8, 29, 50],
    light: [-42, -22, -2, 18, 40],
    dots: [[-36, 84], [-16, 96], [8, 90], [-2, 120], [18, 144], [-14, 144], [32, 128], [36, 150], [-66, 148], [-32, 150]],
  },
  bodice: smooth([[-12, 26], [4, 24], [22, 30], [31, 42], [31, 66], [12, 73], [-18, 74], [-40, 67], [-40, 48], [-33, 32], [-22, 26]]),
  pocket: 'translate(-47 121) rotate(5) skewY(4) scale(.86 1.04)',
  sleeves: [[-32, -1, .82]],
  over: [[19, 1, 1]],
  collar: [
    [[-16, 35, 'c'], [-23, 30], [-33, 27], [-39, 33], [-38, 44], [-30, 50], [-20, 47]],
    [[-16, 35, 'c'], [-4, 31], [12, 26], [22, 30], [21, 43], [8, 52], [-8, 49]],
  ],
  bow: [-17, 2],
});
