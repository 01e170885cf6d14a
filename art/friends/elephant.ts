/** The elephant costume, which Akito wears and Pimsy tries on. */
import { ellipse, lens, type Point, smooth, symmetric, taper } from '../kit/curves.ts';
import { type Cloth, group, type Ink, part, place } from '../kit/ink.ts';
import { shape } from '../kit/solid.ts';
import { armFront, hoodEye, hoodRing, ringPath, torsoFront, torsoIn, trouser } from './costumes.ts';

/**
 * The creases take their colour from here even where they lie on the trunk, so a new deep tone
 * shows there too.
 */
export const GREY: Cloth = { light: '#dbe7f8', base: '#b0c5e4', shade: '#8aa5cf', deep: '#54709f' };
/** Darker than the suit, so that it is seen before it. */
export const TRUNK: Cloth = { light: '#b3c8ec', base: '#90aadb', shade: '#718dc5', deep: '#4f68a0' };
const LINING: Cloth = { light: '#ffe1e6', base: '#ffc1cd', shade: '#f09db1', deep: '#c96c86' };

/** A crease across the plush, which sags in its middle. */
export const crease = (y: number, half: number, sag: number, thick = 2.1): string =>
  shape(taper([[-half, y], [0, y + sag], [half, y]], lens(thick), 14), GREY.deep, .45);

/** The opening at the end of the trunk, about its origin. */
export const nostril = (ink: Ink): string =>
  ink.soft(ellipse(0, 0, 12.4, 7), {
    fill: ink.linear(0, -7, 0, 7.6, [GREY.light, GREY.base]),
    edge: { colour: GREY.deep, width: 3, blur: 1.2, opacity: .45 },
  }) +
  ink.soft(ellipse(0, -.6, 7.8, 3.8), {
    fill: ink.linear(0, -4.4, 0, 3.6, [LINING.shade, LINING.base]),
    edge: { colour: LINING.deep, width: 2.6, blur: 1, opacity: .5 },
  });

/** In one piece, hanging from under the chin: along these points, to where its opening lies. */
export function elephantTrunk(ink: Ink, along: readonly Point[], opening: string): string {
  const outline = taper(along, (share) => 44 - 23 * share, 44);
  // The half width shrinks from 22 at y 42 to 15.2 at y 89, as the trunk does. The creases are
  // centred on x 0 and do not follow the given points, so the trunk has to hang almost straight
  // down to about y 90.
  const creases = [42, 54, 66, 78, 89].map((y, i) => crease(y, 22 - i * 1.7, 4.6)).join('');
  const fill = ink.linear(-22, 0, 24, 0, [TRUNK.shade, TRUNK.base, TRUNK.light, TRUNK.base, TRUNK.shade]);
  // The blurred shadow comes first and lies 4 lower, so that it shows below the trunk; the nostril
  // comes last and covers the tip.
  return `<path d="${outline}" fill="#34507e" opacity=".3" transform="translate(0 4)" filter="${ink.blur(3.4)}"/>` +
    ink.soft(outline, { fill, edge: { colour: TRUNK.deep, width: 9, blur: 3.6, opacity: .5 } }, creases) + group(nostril(ink), opening);
}

/**
 * Drawn for the picture's left, in the coordinates of the head; the hood mirrors it for the right.
 */
function ear(ink: Ink): string {
  const outline = smooth([
    [-84, -128],
    [-106, -152],
    [-134, -150],
    [-152, -122],
    [-153, -84],
    [-140, -48],
    [-118, -24],
    [-100, -22],
    [-90, -40],
  ]);
  const lining = smooth([[-92, -118], [-110, -136], [-130, -132], [-141, -110], [-140, -80], [-129, -54], [-113, -38], [-100, -44]]);
  return ink.soft(outline, {
    fill: ink.oval(-120, -100, 48, 76, [GREY.light, GREY.base, GREY.shade]),
    edge: { colour: GREY.deep, width: 9, blur: 3.8, opacity: .5 },
  }) +
    ink.soft(lining, {
      fill: ink.oval(-118, -96, 34, 58, [LINING.light, LINING.base, LINING.shade]),
      edge: { colour: LINING.deep, width: 8, blur: 3.4, opacity: .4 },
    });
}

export function elephantHood(ink: Ink): string {
  // The right half, from top to bottom. With hoodRing as the opening, 75 of plush remain above the
  // face (-193 to -118) and 16.5 under the chin (21.5 to 38).
  const outside: Point[] = [[0, -193], [48, -184], [86, -157], [106, -119], [112, -76], [109, -34], [93, 2], [60, 28], [0, 38]];
  const look = {
    fill: ink.linear(0, -192, 0, 30, [GREY.light, GREY.base, GREY.shade]),
    edge: { colour: GREY.deep, width: 9, blur: 3.8, opacity: .5 },
  };
  // In one pass the eye and the blush lie on opposite sides: side 1 puts the eye at x -36 and the
  // blush at 58. Both passes together complete the two pairs.
  const face = [1, -1].map((side) => hoodEye(-36 * side, -149, 1, side) + ink.glow(58 * side, -138, 11, 7, '#ff9db0', .6)).join('') +
    crease(-139, 13, 3.5) + crease(-132, 10, 3);
  // The ears come before the hood, whose edge covers their inner ends.
  return part('hood-ear-left', ear(ink)) + part('hood-ear-right', ear(ink), 'scale(-1 1)') +
    part('hood', ink.soft(ringPath(outside, hoodRing), look, ink.glow(-24, -164, 50, 18, '#fff', .55)) + face);
}

export function elephantSuit(ink: Ink): string {
  const belly = symmetric([[0, 70], [22, 74], [33, 100], [31, 134], [16, 150], [0, 153]]);
  const look = { fill: ink.linear(0, 70, 0, 152, ['#f3f8ff', '#dfeaf9']), edge: { colour: GREY.deep, width: 5, blur: 3, opacity: .25 } };
  // The shared torso is widened by 12 percent, from 52 to 58.24 at its widest; the belly has its
  // own points and does not grow with it.
  return torsoIn(ink, GREY, symmetric(torsoFront.map(([x, y]): Point => [x * 1.12, y])), ink.soft(belly, look));
}

/**
 * Given the ink alone it hangs from the origin, as the separate picture of a leg needs it;
 * elephantLegs passes the places on the body.
 */
export const elephantLeg = (ink: Ink, at: Point = [0, 0], turn = 0): string =>
  trouser(ink, GREY, 'leg', { at, turn, long: 64, widths: [21, 17.5] });

export const elephantLegs = (ink: Ink): string => elephantLeg(ink, [-21, 126], 1) + elephantLeg(ink, [21, 126], -1);

/** The whole costume, with what is seen in its hood. */
export function elephant(ink: Ink, inHood: string): string {
  const sleeves = [armFront(ink, GREY, -1, [40, 28]), armFront(ink, GREY, 1, [44, 34])].map(({ upper, fore }) => upper + fore).join('');
  // The last points turn upward, so the tip curls. The opening is centred at y 98, 5 above the
  // last point, so that it covers the cut end.
  const trunk = elephantTrunk(ink, [[0, 20], [0, 50], [-2, 80], [1, 105], [14, 120], [30, 117], [37, 103]], place(37.4, 98));
  // The suit covers the upper ends of legs and sleeves. The trunk starts at y 20, under the hood's
  // lower rim, which reaches 38 and hides the join. The face goes in before the hood for the same
  // reason. The head tilts about (0, 26), at the neck.
  return elephantLegs(ink) + sleeves + elephantSuit(ink) + trunk + group(inHood + elephantHood(ink), 'rotate(-2 0 26)');
}
