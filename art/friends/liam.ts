/** Liam, the hunter, in his pieces. Limbs hang from their own origin and are drawn for the picture's left. */
import { ellipse, flip, lens, type Point, smooth, symmetric, taper } from '../kit/curves.ts';
import { HAIR, lock, strand } from '../kit/hair.ts';
import { ear, faceFront, nose, plate } from '../kit/heads.ts';
import { type Cloth, group, type Ink, place } from '../kit/ink.ts';
import { box, star } from '../kit/outlines.ts';
import { BRIGHT, PAINT } from '../kit/paints.ts';
import { SKIN } from '../kit/skin.ts';
import { cast, dot, even, shape, solid } from '../kit/solid.ts';
import { limb } from '../pimsy/limbs.ts';
import { fringe, strands, suit, trouser } from './costumes.ts';

/**
 * The two tones have to follow the spread, or those of SKIN.fair would win. Exported so that hands
 * and mouths drawn elsewhere match his face.
 */
export const COMPLEXION = { ...SKIN.fair, base: '#ffdcc8', shade: '#f7b89c' };
const FELT: Cloth = { light: '#d9b47c', base: '#b98a50', shade: '#946635', deep: '#5e3b18' };
const VEST: Cloth = { light: '#8fbf6a', base: '#5f9444', shade: '#41722f', deep: '#26491c' };
const SHIRT: Cloth = { light: '#fffaf0', base: '#fbeed6', shade: '#e9d2ac', deep: '#b8965f' };
const SHORTS: Cloth = { light: '#b98a5e', base: '#8f6540', shade: '#6c4829', deep: '#432a14' };
const LEATHER: Cloth = { light: '#a8694a', base: '#7c4630', shade: '#5a2f1f', deep: '#341810' };
const SCARF: Cloth = { light: '#ff8a5c', base: '#f2603f', shade: '#d83c32', deep: '#9c2a1e' };
const LACE = '#ffe6b8';

/** Matt cloth, without the light edge of a solid thing. */
const sewn = (ink: Ink, outline: string, cloth: Cloth, inner = ''): string =>
  solid(ink, outline, cloth, { sheen: 0, edgeFactor: .7 }, inner);

function hat(ink: Ink): string {
  // The hat has its own height; `head` lifts it by 21. The crown runs down to -104, well behind
  // the brim, so that no gap shows between them.
  const crown = symmetric([[0, -188], [26, -196], [54, -190], [72, -166], [80, -130], [80, -108], [0, -104]]);
  const brim = symmetric([[0, -117], [40, -120], [82, -128], [118, -131], [132, -116], [112, -98], [64, -89], [0, -85]]);
  const dent = taper([[-22, -193], [-10, -176], [0, -170], [10, -176], [22, -193]], lens(6), 18);
  // It ends at the crown's sides. Its colours run from dark through light to dark across the hat,
  // which makes the flat band look wound round it.
  const band = taper([[-80, -133], [-44, -125], [0, -122], [44, -125], [80, -133]], () => 19, 26);
  const feather = ink.soft(
    smooth([[64, -122], [66, -146], [78, -170], [98, -186, 'c'], [102, -162], [94, -138], [80, -120]]),
    {
      fill: ink.linear(66, -120, 98, -186, ['#ffb14a', '#ff7a3d', '#e2483c']),
      edge: { colour: SCARF.deep, width: 5, blur: 2, opacity: .5 },
    },
    strand([[70, -124], [80, -150], [96, -180]], 2, '#fff1d0', .8),
  );
  const piping = strand([[-120, -114], [-64, -97], [0, -93], [64, -97], [120, -114]], 2, FELT.light, .8);
  // Crown, feather, brim: the feather's foot is tucked between the two, and the brim hides where
  // it starts.
  return ink.soft(
    crown,
    {
      fill: ink.linear(0, -196, 0, -100, [FELT.light, FELT.base, FELT.shade]),
      edge: { colour: FELT.deep, width: 11, blur: 4.4, opacity: .5 },
    },
    ink.glow(-22, -172, 34, 16, '#fff0d2', .45) + shape(dent, FELT.deep, .35, ink.blur(1.6)) +
      shape(band, ink.linear(-80, 0, 80, 0, [VEST.shade, VEST.base, VEST.light, VEST.base, VEST.shade])),
  ) + feather +
    ink.soft(brim, {
      fill: ink.linear(0, -130, 0, -84, [FELT.light, FELT.base, FELT.shade]),
      edge: { colour: FELT.deep, width: 7, blur: 3, opacity: .5 },
    }, piping);
}

/**
 * The picture's right side, from the top outward, down to the point by the ear and back up to the
 * forehead. `head` mirrors it for the left.
 */
const TEMPLE: Point[] = [[80, -126], [100, -94], [103, -60], [97, -38], [93, -30, 'c'], [90, -48], [86, -66], [79, -86, 'c']];
/**
 * The fringe from right to left, purposely uneven; each 'c' is a sharp corner where one lock meets
 * the next. `as const` keeps the entries as tuples, as Point needs.
 */
const LOCKS: Point[] = [
  ...[[70, -91], [58, -103, 'c'], [44, -98], [28, -99], [18, -104, 'c'], [4, -93], [-14, -92, 'c']] as const,
  ...[[-20, -104, 'c'], [-40, -98], [-56, -97], [-64, -103, 'c'], [-72, -93]] as const,
];
/**
 * For one cheek; mirrored, they make ten.
 */
const FRECKLES: Point[] = [[62, -22], [55, -17], [68, -15], [59, -10], [7, -30]];

/** Without eyes and mouth. The hat is pushed back, so that his brows show. */
export function head(ink: Ink): string {
  // One closed outline: right temple, fringe, then the left temple. The mirrored points have to be
  // reversed, since they would otherwise start at the far end and the outline would cross itself.
  const hair = smooth([...TEMPLE, ...LOCKS, ...flip(TEMPLE).reverse()]);
  // Each point becomes a short gleam that sags by 2: [-46, -103] gives [-55, -105], [-46, -103],
  // [-37, -105].
  const shine = [[-46, -103], [-4, -101], [38, -103], [-92, -70], [92, -70]]
    .map(([x, y]): Point[] => [[x - 9, y - 2], [x, y], [x + 9, y - 2]]);
  const freckles = [...FRECKLES, ...flip(FRECKLES)].map(([x, y]) => shape(ellipse(x, y, 1.8), '#d98355', .6)).join('');
  // From back to front: the hair behind the head, ears, face, nose, fringe, the hat's shadow, the
  // hat. The shadow is kept inside the hair so that none falls on the skin. Its ellipse ends at
  // -104 and is moved down by 3, while the lifted brim ends at -106, so a thin strip of it shows.
  return lock(ink, HAIR.ginger, symmetric([[0, -150], [80, -130], [103, -90], [106, -56], [99, -34], [84, -30], [0, -60]]), {
    edgeWidth: 10,
    edgeBlur: 4,
  }) +
    ear(ink, COMPLEXION, 'ear-left', { x: -95, y: -44, side: 1 }) + ear(ink, COMPLEXION, 'ear-right', { x: 95, y: -44, side: -1 }) +
    plate(ink, COMPLEXION, symmetric(faceFront), hair, { inner: freckles }) + nose(ink, COMPLEXION, 0, -21) +
    fringe(ink, HAIR.ginger, hair, [-120, -30], '', strands(shine, 3.4, HAIR.ginger.gloss, .6)) +
    ink.inside(hair, cast(ink, ellipse(0, -128, 120, 24), { dx: 0, dy: 3, blur: 3, opacity: .5, colour: FELT.deep })) +
    group(hat(ink), place(0, -21));
}

/**
 * The half on the picture's right. Its front edge stays clear of the middle, by 20 at the chest
 * and 11 lower down, which leaves the shirt and its buttons in view.
 */
const VEST_HALF: Point[] = [
  [13, 27, 'c'],
  [24, 27],
  [36, 33],
  [42, 50],
  [45, 84],
  [48, 118],
  [44, 130],
  [28, 133],
  [13, 131],
  [11, 100],
  [20, 46],
];

function vest(ink: Ink, side: number): string {
  // `side` is 1 for the picture's right and -1 for its left; every x here has to go through it, by
  // `flip` or by multiplying.
  const flap = (y: number): string => even(flip([[18, y], [28, y + 3], [39, y]], side), 3.4, VEST.shade);
  const pocket = sewn(ink, smooth(flip([[18, 92], [38, 92], [40, 112], [30, 116], [18, 113]], side)), VEST);
  // The star takes the place of the upper flap, so only the left side has two flaps.
  return sewn(ink, smooth(flip(VEST_HALF, side)), VEST) + pocket + flap(94) + dot(28 * side, 99, 2.2, BRIGHT.gold.base) +
    (side > 0 ? solid(ink, star(27, 72, 8, { inner: .5, round: .36, tip: 'c' }), BRIGHT.gold) : flap(68));
}

/** In its place, from the neck to the seat of his shorts. */
export function torso(ink: Ink): string {
  const shirt = symmetric([[0, 22], [16, 22], [33, 32], [41, 52], [43, 84], [44, 112], [40, 128], [0, 132]]);
  // Overlaps the lower edges of shirt and vest and has to come after both. Buckle and inner plate
  // are centred by hand: -7.5 + 15 = 7.5.
  const belt = sewn(ink, symmetric([[0, 129], [45, 124], [46, 134], [0, 139]]), LEATHER) +
    solid(ink, box(-7.5, 126.6, 15, 12.6, 3.2), BRIGHT.gold) + shape(box(-3.8, 130, 7.6, 5.8, 1.6), LEATHER.shade);
  const scarf = sewn(ink, symmetric([[0, 14], [20, 16], [28, 33], [12, 46], [0, 49]]), SCARF) +
    sewn(ink, smooth([[-4, 44], [4, 44], [11, 61], [2, 65, 'c'], [-8, 62]]), SCARF);
  const seat = sewn(ink, symmetric([[0, 122], [42, 122], [42, 140], [22, 153], [0, 158]]), SHORTS);
  // The seat comes first and melts away between 146 and 160, so that it runs into the thighs,
  // which are pieces of their own. The buttons lie between the scarf's end at 65 and the belt.
  return `<g mask="${ink.melt(0, 160, 0, 146)}">${seat}</g>` +
    sewn(ink, shirt, SHIRT, [74, 91, 108].map((y) => dot(0, y, 2.4, FELT.base)).join('')) + vest(ink, -1) + vest(ink, 1) + belt + scarf;
}

/**
 * The sleeve covers the first 22 of 37, the rest is bare. The arm ends 10.8 wide, just as the
 * forearm begins.
 */
export const upperArm = (ink: Ink): string =>
  limb(ink, 'arm', [0, 0], [0, 37], [11.6, 12, 10.8], COMPLEXION) +
  trouser(ink, SHIRT, 'sleeve', { long: 22, widths: [13.4, 14.6] });

export const forearm = (ink: Ink): string => limb(ink, 'forearm', [0, 0], [0, 30], [10.8, 11, 8.2], COMPLEXION);

/**
 * 44 long, though `legIn` hangs the shin at 40: those 4 cover the shin's upper end.
 */
export const thigh = (ink: Ink): string => trouser(ink, SHORTS, 'thigh', { long: 44, widths: [22, 20] });

/** From inside the trouser leg into the sock. */
export const shin = (ink: Ink): string => limb(ink, 'shin', [0, 0], [0, 26], [13.4, 13.4, 12], COMPLEXION);

/**
 * A sleeve laid on its side: turned by -90, it runs from x = -10 to 10 at a height of -14, as a
 * rolled cuff above the boot.
 */
const sock = (ink: Ink): string => suit(ink, SHIRT, 'sock', { at: [-10, -14], turn: -90, long: 20, widths: [4.4, 4.6, 4.4] });

/** From the front, about the ankle. */
export function boot(ink: Ink): string {
  const outline = symmetric([[0, -14], [12.5, -16], [14, -4], [16, 7], [19, 14], [15, 21], [0, 22.6]]);
  const look = {
    fill: ink.oval(-1, -2, 20, 26, [LEATHER.light, LEATHER.base, LEATHER.shade]),
    edge: { colour: LEATHER.deep, width: 6, blur: 2.4, opacity: .5 },
  };
  const laces = [-4, 1.6, 7].map((y) => even([[-5, y], [0, y + 1.4], [5, y]], 1.9, LACE)).join('');
  // The sock comes last, so that its roll covers the boot's upper edge.
  return ink.soft(outline, look, even([[-19, 18], [0, 21], [19, 18]], 4.6, LEATHER.deep)) + laces + sock(ink);
}

/** With its toe to the left, and seen a little from below. */
function liftedBoot(ink: Ink): string {
  const upper = smooth([[-12.5, -15], [13, -15], [15, 2], [16, 17], [-8, 20], [-34, 17], [-33, 5], [-22, 0], [-14, -4]]);
  const laces = [[-13, -6], [-17, -1], [-22, 2]].map(([x, y]) => even([[x, y], [x + 3, y + 2], [x + 5, y + 4.6]], 1.9, LACE)).join('');
  // The bar under the heel, at x = 5, is thicker than the three under the toe.
  const tread = [-24, -16, -8, 5].map((x) => even([[x, 15], [x - .6, 20], [x, 25]], x > 0 ? 3 : 1.8, PAINT.oak.deep, { opacity: .6 })).join(
    '',
  );
  const sole = smooth([[-36, 20], [-27, 12], [-8, 12.6], [10, 13], [17, 20], [10, 27], [-8, 27.4], [-27, 28]]);
  // The sole starts above the lower edge of the upper and has to be drawn over it.
  return sewn(ink, upper, LEATHER) + laces + sewn(ink, sole, PAINT.oak, tread) + sock(ink);
}

/** From the hip towards us, with the sole of the boot up. */
export function sittingLeg(ink: Ink): string {
  const sole = symmetric([[0, -28], [14, -23], [18, -8], [14, 8], [14, 20], [9, 27], [0, 28]]);
  const tread = [-17, -9, -1].map((y) => even([[-10, y + 1], [0, y - 1], [10, y + 1]], 2.6, PAINT.oak.deep, { opacity: .5 })).join('') +
    shape(symmetric([[0, 11], [10, 11, 'c'], [10, 19], [0, 24]]), PAINT.oak.deep, .4);
  // The leather is the sole's own shape, enlarged and shifted, so that it peeps out on one side
  // only. On the right it reaches 18 * 1.14 + 4 = 24.5, past the sole's 18; on the left just
  // -16.5, and stays hidden.
  const underside = group(sewn(ink, sole, LEATHER), place(4, -3, 0, 1.14, 1.06)) + sewn(ink, sole, PAINT.oak, tread);
  // Drawn from the hip towards us: each piece lies further left and covers the end of the one
  // before.
  return sewn(ink, smooth([[24, -14], [-14, -18], [-36, -2], [-34, 30], [-12, 34], [8, 27], [24, 25]]), SHORTS) +
    group(sewn(ink, ellipse(0, 0, 13, 17), SHIRT), place(-26, 17, -18)) + group(underside, place(-44, 19, -18));
}

/** Hip to sole. `round` lies about the ankle. */
const legIn = (ink: Ink, shoe: string, round = ''): string =>
  group(shin(ink), place(0, 40)) + group(shoe + round, place(0, 73)) + thigh(ink);
/**
 * The shin, hung at 40 and 26 long, ends at 66. The boot is set at 73 and begins 16 higher, at 57,
 * so it hides that end.
 */
export const standingLeg = (ink: Ink): string => legIn(ink, boot(ink));
/**
 * What is given as `round` is drawn over the boot, in the ankle's coordinates; left out, it falls
 * back to an empty string.
 */
export const stretchedLeg = (ink: Ink, round?: string): string => legIn(ink, liftedBoot(ink), round);
