/** Jake, the lion: his costume in its pieces, and the whole of it as it hangs in the shop. */
import { ellipse, flip, type Point, radians, smooth, symmetric, taper } from '../kit/curves.ts';
import { HAIR, lock, strand } from '../kit/hair.ts';
import { faceFront, nose, plate } from '../kit/heads.ts';
import { type Cloth, group, type Ink, part, place } from '../kit/ink.ts';
import { SKIN } from '../kit/skin.ts';
import { even, shape } from '../kit/solid.ts';
import { armFront, bent, fringe, hoodEye, hoodRing, ringPath, strands, suit, torsoFront, torsoIn } from './costumes.ts';

/**
 * Light, base and shade run through the fills of the hood, limbs and paws, while deep is kept for
 * edges and creases. Other pieces rely on that order from pale to dark.
 */
export const FUR: Cloth = { light: '#ffe49a', base: '#fbc354', shade: '#eb9d2c', deep: '#b0660f' };
const BELLY: Cloth = { light: '#fffaf0', base: '#fff0d2', shade: '#f9dca8', deep: '#cf9750' };
const MANE: Cloth = { light: '#ff9f55', base: '#ea6a2a', shade: '#c64a17', deep: '#822a08' };
/**
 * The mane's own tones moved one step darker: its light is MANE's base and its base is MANE's
 * shade, so the back ring reads as the shadowed part of the same hair.
 */
const DARK_MANE: Cloth = { light: MANE.base, base: MANE.shade, shade: '#a93c10', deep: MANE.deep };
const PAD = '#f08f62';

interface Tuft {
  /** Degrees from straight up, and how far from the middle of the head it grows. */
  turn: number;
  /**
   * Measured from (0, -74), the point that tuft turns about.
   */
  from: number;
  long: number;
  wide: number;
}

/**
 * Builds one flame upright in units, with its root near the origin and its tip at y -1, then
 * scales it. The transform reads from right to left: the flame first moves up by `from`, then
 * turns about (0, -74), so turn 90 with from 90 roots it at (90, -74).
 */
function tuft(ink: Ink, tones: Cloth, { turn, from, long, wide }: Tuft): string {
  // The flame leans to one side. Past 180 degrees, on the left of the head, it is mirrored so that
  // both halves of the ring lean alike.
  const side = turn > 180 ? -1 : 1;
  const sized = (points: readonly Point[]): Point[] => points.map(([x, y]) => [x * wide * side, y * long]);
  const root = sized([[-.52, .14], [0, .24], [.52, .14]]);
  const flame = sized([[.66, -.3], [.56, -.64], [.4, -.92], [.2, -1], [-.06, -.86], [-.42, -.6], [-.64, -.26]]);
  return group(
    ink.soft(
      smooth([...root, ...flame]),
      {
        fill: ink.linear(0, 6, 0, -long, [tones.shade, tones.base, tones.light]),
        edge: { colour: tones.deep, width: wide * .2, blur: wide * .085, opacity: .42 },
      },
      strand(sized([[-.3, -.06], [-.2, -.42], [.12, -.78]]), wide * .08, tones.light, .5) +
        strand(sized([[.16, -.02], [.24, -.36], [.3, -.7]]), wide * .06, tones.deep, .22),
    ),
    `${place(0, -74, turn)} translate(0 ${-from})`,
  );
}

/**
 * One step is 360 / 19, about 18.95 degrees. Because the count is odd, a ring that starts at 0 has
 * no tuft straight down, while one shifted by half a step does.
 */
const TUFTS = 19;

/** A ring of tufts, the lowest at the back. They grow longer under the chin. */
function ruff(ink: Ink, tones: Cloth, { turn: first, from, long, wide }: Tuft): string {
  // 1 at the top of the head, 0 at the sides and -1 under the chin.
  const height = (turn: number): number => Math.cos(radians(turn));
  // Sorted from the lowest up, since what comes later in an SVG covers what came before: each tuft
  // overlaps those below it.
  return Array.from({ length: TUFTS }, (_, i) => first + (i * 360) / TUFTS).sort((one, other) => height(one) - height(other)).map(
    (turn) => {
      // Stays 0 over the whole upper half and grows to 1 straight down. In the front ring the chin
      // tuft therefore gets from 88, long about 59.7 and wide about 35.8, against 84, 39 and 32 at
      // the top.
      const low = Math.max(0, -height(turn));
      return tuft(ink, tones, { turn, from: from + low * 4, long: long * (1 + low * .53), wide: wide * (1 + low * .12) });
    },
  ).join('');
}

/** Three tufts at the top of the head. Turned about its middle, they fill the mane all round. */
export const crest = (ink: Ink): string =>
  [-19, 19].map((turn) => tuft(ink, DARK_MANE, { turn, from: 90, long: 46, wide: 33 })).join('') +
  tuft(ink, MANE, { turn: 0, from: 90, long: 46, wide: 33 });

/**
 * Drawn once, for the picture's left. On the right the horizontal scale is negative, which mirrors
 * it, and its turn changes sign with it.
 */
const ear = (ink: Ink, side: number): string =>
  part(
    side < 0 ? 'hood-ear-left' : 'hood-ear-right',
    ink.soft(
      smooth([[-22, 12], [-27, -10], [-16, -26], [4, -27], [20, -12], [20, 12]]),
      { fill: ink.oval(-4, -8, 26, 28, [FUR.light, FUR.base, FUR.shade]), edge: { colour: FUR.deep, width: 7, blur: 2.8, opacity: .5 } },
    ) +
      ink.soft(
        smooth([[-12, 10], [-15, -6], [-7, -15], [4, -15], [12, -5], [11, 10]]),
        { fill: ink.linear(0, -15, 0, 10, ['#ffd0a8', '#f29a64']), edge: { colour: '#b35a22', width: 5, blur: 2, opacity: .45 } },
      ),
    place(side * 70, -164, side * 30, -side * 1.05, 1.05),
  );

/**
 * Half an outline: it begins and ends on the middle line at x 0, and the points between stay to
 * the right of it.
 */
const HOOD: Point[] = [[0, -184], [44, -177], [80, -152], [99, -116], [104, -74], [101, -32], [86, 4], [54, 27], [0, 35]];

/**
 * The strokes of the lion's mouth start at (0, -136), the lowest point of its nose, so the two
 * have to move together.
 */
const hood = (ink: Ink): string =>
  part(
    'hood',
    ink.soft(
      ringPath(HOOD, hoodRing),
      { fill: ink.linear(0, -186, 0, 30, [FUR.light, FUR.base, FUR.shade]), edge: { colour: FUR.deep, width: 8, blur: 3.4, opacity: .5 } },
      ink.glow(-24, -164, 46, 15, '#fff6d6', .6),
    ) +
      ink.soft(
        symmetric([[0, -152], [10, -151], [13, -145], [6, -138], [0, -136]]),
        { fill: ink.linear(0, -152, 0, -136, ['#9b5a3c', '#5a2c1a']), edge: { colour: '#35170b', width: 3.4, blur: 1.3, opacity: .5 } },
        ink.glow(-2, -148, 7, 2.6, '#fff', .7),
      ) +
      [-1, 1].map((side) => hoodEye(side * 32, -153, .86, -side) + even(flip([[0, -136], [5, -131.6], [12, -134]], side), 2.2, '#7a3f22'))
        .join(''),
  );

/**
 * The first row climbs over the top from left to right; the other two come back along the jagged
 * lower edge. The points marked 'c' are its corners, and `as const` keeps that mark a literal in a
 * tuple.
 */
const BANGS = smooth([
  ...[[-83, -54, 'c'], [-90, -70], [-88, -104], [-40, -140], [40, -140], [88, -104], [90, -70], [83, -54, 'c']] as const,
  ...[[78, -78], [68, -96, 'c'], [56, -98], [40, -106], [30, -113, 'c'], [22, -102], [2, -91], [-12, -90, 'c'], [-10, -98, 'c']] as const,
  ...[[-26, -97], [-44, -97], [-52, -102, 'c'], [-64, -93], [-77, -75]] as const,
]);

/** Face and fringe, without eyes and mouth. */
export function face(ink: Ink): string {
  // The lines start close together and fan out. Each ends a unit or two below a corner of the
  // lower edge, such as (68, -94) under (68, -96), so moving a corner means moving its parting.
  const partings: Point[][] = [
    [[30, -134], [49, -114], [68, -94]],
    [[24, -134], [5, -114], [-10, -97]],
    [[10, -134], [-21, -114], [-52, -100]],
  ];
  const shine = [[2, -109, 16, -103], [46, -113, 60, -103], [-22, -109, -40, -102]].map(bent);
  return plate(ink, SKIN.tan, symmetric(faceFront), BANGS) + nose(ink, SKIN.tan, 0, -21) +
    fringe(ink, HAIR.brown, BANGS, [-130, -50], strands(partings, 3.2, HAIR.brown.deep, .6), strands(shine, 3.6, HAIR.brown.gloss, .6));
}

/**
 * The shared torso is widened by 8 percent, so x 50 becomes 54, while heights stay as they are.
 */
const torso = (ink: Ink): string =>
  torsoIn(
    ink,
    FUR,
    symmetric(torsoFront.map(([x, y]): Point => [x * 1.08, y])),
    ink.soft(
      symmetric([[0, 60], [22, 66], [34, 96], [32, 132], [17, 150], [0, 153]]),
      {
        fill: ink.linear(0, 60, 0, 152, [BELLY.light, BELLY.base, BELLY.shade]),
        edge: { colour: BELLY.deep, width: 6, blur: 3, opacity: .35 },
      },
    ),
  );

/**
 * The tuft begins at (110, 114), over the tail's last stretch, and so hides its blunt end. Its
 * mane colours are renamed to fit the tones of hair, with light serving as gloss too.
 */
export const tail = (ink: Ink): string =>
  ink.soft(
    taper([[35, 142], [75, 156], [107, 142], [118, 108]], (along) => 13 - 4 * along, 24),
    { fill: ink.linear(35, 142, 118, 102, [FUR.shade, FUR.base]), edge: { colour: FUR.deep, width: 5, blur: 2, opacity: .5 } },
  ) +
  lock(
    ink,
    { gloss: MANE.light, light: MANE.light, base: MANE.base, dark: MANE.shade, deep: MANE.deep },
    [[110, 114], [104, 96], [110, 78], [123, 62, 'c'], [132, 82], [134, 100], [126, 114]],
    { edgeOpacity: .4 },
  );

/**
 * The fill is centred near the origin, so an outline passed in here has to be drawn around its own
 * wrist or ankle.
 */
const plush = (ink: Ink, outline: string, inner: string): string =>
  ink.soft(outline, {
    fill: ink.oval(-2, 6, 22, 22, [FUR.light, FUR.base, FUR.shade]),
    edge: { colour: FUR.deep, width: 5.4, blur: 2.2, opacity: .5 },
  }, inner);

/** The creases between its three toes, from one height to another. */
const toes = (apart: number, from: number, to: number): string =>
  strands([-apart, apart].map((x): Point[] => [[x, from], [x * 1.05, (from + to) / 2], [x * 1.1, to]]), 2.3, FUR.deep, .65);

/** A mitten, hanging from the wrist. */
export const paw = (ink: Ink): string =>
  plush(ink, symmetric([[0, -6], [10, -3], [15, 8], [14.6, 17], [8, 24], [0, 25]]), toes(4.8, 14, 25));

/** Closed, with the thumb laid across. */
export const fist = (ink: Ink): string =>
  plush(ink, symmetric([[0, -6], [11, -3], [16, 7], [15, 17], [8, 22], [0, 22.6]]), toes(5.2, 12, 23)) +
  plush(ink, taper([[13, 2], [9, 8], [1, 10]], (along) => 11 - 2 * along, 10), '');

/** Spread for the roar: pink pads and little felt claws. */
export function claws(ink: Ink): string {
  // The claw comes first and the toe covers its root: the claw reaches y 28 and the toe stops at
  // 22, which leaves the point showing.
  const toe = (turn: number): string =>
    group(
      shape(smooth([[-3, 18], [3, 18], [0, 28, 'c']]), '#fffaf0') +
        ink.soft(symmetric([[0, 2], [6, 6], [7, 15], [0, 22]]), {
          fill: FUR.base,
          edge: { colour: FUR.deep, width: 2.6, blur: 1.2, opacity: .5, drop: 0 },
        }) +
        shape(ellipse(0, 15.5, 3.2, 3.8), PAD),
      place(0, 10, turn),
    );
  // The outer toes are painted before the middle one, and the palm last, over the roots of all
  // three.
  return [-42, 42, 0].map(toe).join('') +
    plush(ink, symmetric([[0, -6], [10, -3], [15, 8], [11, 17], [0, 21]]), shape(symmetric([[0, 4], [7, 3.6], [8, 9], [0, 15.6]]), PAD));
}

/**
 * It ends 16.6 wide where the shin starts at 16.4, which keeps the knee even.
 */
export const thigh = (ink: Ink): string => suit(ink, FUR, 'thigh', { long: 40, widths: [21, 20, 16.6] });

/** From the knee down, for the picture's left. */
export const shin = (ink: Ink): string =>
  suit(ink, FUR, 'shin', { long: 40, widths: [16.4, 15.4, 14, 13.4], melt: true }) +
  group(plush(ink, symmetric([[0, -10], [12, -8], [16, 3], [19, 12], [15, 20], [0, 22]]), toes(6, 11, 23)), place(-1.5, 42, 6));

/** The costume with nobody in it; `lining` shows in the hood. */
export function lion(ink: Ink, lining = ''): string {
  // Both legs are drawn at the picture's left, and the right one is flipped by scale(-1 1). The
  // shin starts at 164, two units above the thigh's end at 166, so no gap opens at the knee.
  const leg = (side: number): string =>
    part(side < 0 ? 'leg-left' : 'leg-right', group(thigh(ink), place(-21, 126)) + group(shin(ink), place(-22, 164)), `scale(${-side} 1)`);
  const arm = (side: number, [upperTurn, lowerTurn]: Point): string => {
    const { upper, fore, wrist: [x, y] } = armFront(ink, FUR, side, [upperTurn, lowerTurn], 32);
    // Raised three units to overlap the end of the sleeve. The sign swings each paw outward with
    // its forearm: 28 on the left, -40 on the right.
    return upper + fore + group(paw(ink), place(x, y - 3, -side * lowerTurn));
  };
  // The front ring is shorter, sits closer in and is turned by half a step, so its tufts fall
  // between the dark ones, whose tips show beyond.
  const mane = ruff(ink, DARK_MANE, { turn: 0, from: 92, long: 46, wide: 33 }) +
    ruff(ink, MANE, { turn: 180 / TUFTS, from: 84, long: 39, wide: 32 });
  // Painted from back to front: the torso covers the tops of the limbs, and the lining goes in
  // just before the hood, so that it shows only through the opening.
  return tail(ink) + leg(-1) + leg(1) + arm(-1, [40, 28]) + arm(1, [46, 40]) + torso(ink) +
    part('head', part('mane', mane) + ear(ink, -1) + ear(ink, 1) + lining + hood(ink), 'rotate(2 0 26)');
}
