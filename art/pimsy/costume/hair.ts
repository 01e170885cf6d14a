/** Pimsy's long combed hair, in the pieces that the comb stretches: cap, fringe and loose strands. */
import { flip, type Point, smooth, taper } from '../../kit/curves.ts';
import { gloss, lock, strand } from '../../kit/hair.ts';
import { faceFront, nose, plate } from '../../kit/heads.ts';
import type { Ink } from '../../kit/ink.ts';
import { SKIN } from '../../kit/skin.ts';
import { hair } from '../plain.ts';

const CAP: readonly Point[] = [
  [0, -186],
  [42, -177],
  [79, -151],
  [99, -118],
  [105, -84],
  [104, -52],
  [100, -24, 'c'],
  [92, -48],
  [87, -68],
  [77, -86],
  [62, -97],
  [44, -108, 'c'],
  [32, -99],
  [14, -98],
  [2, -105, 'c'],
  [-12, -96],
  [-30, -96],
  [-42, -105, 'c'],
  [-62, -96],
  [-77, -86],
  [-87, -68],
  [-92, -48],
  [-100, -24, 'c'],
  [-104, -52],
  [-105, -84],
  [-99, -118],
  [-79, -151],
  [-42, -177],
];

/** The face without eyes and mouth, in the shade of the hair. */
export const face = (ink: Ink): string =>
  plate(ink, SKIN.peach, smooth([...faceFront, ...flip(faceFront).reverse().slice(1, -1)]), smooth(CAP)) + nose(ink, SKIN.peach, 0, -21);

/** Dark lines from the crown to the tips of the fringe. */
const partings = (ink: Ink, tips: readonly Point[]): string =>
  ink.blurred(tips.map(([x, y]) => strand([[x * .1, -186], [x * .66, -148], [x, y + 3]], 4.2, hair.dark, .65)).join(''), .7);

/** The hair that lies on the head. */
export function cap(ink: Ink): string {
  const outline = smooth(CAP);
  return lock(ink, hair, outline, { top: -184, bottom: -40, edgeWidth: 8, edgeBlur: 3, edgeOpacity: .5 }) +
    ink.inside(
      outline,
      ink.glow(-34, -150, 56, 28, hair.gloss, .34) + ink.glow(40, -150, 50, 28, hair.gloss, .3) +
        partings(ink, [[-88, -80], [-42, -103], [2, -103], [44, -106], [88, -80]]) + shine(),
    );
}

/** Single hairs between the partings, light and dark in turn. */
const hairs = (): string =>
  [-76, -66, -56, -31, -21, -10, 12, 23, 33, 56, 66, 76].map((x, index) =>
    strand([[x * .3, -174], [x * .74, -142], [x, -98 + (x / 24) ** 2]], 1.7, index % 2 ? hair.gloss : hair.dark, .4)
  ).join('');

const shine = (): string =>
  hairs() + gloss(
    [0, -190],
    [
      [-66, -149, 26, .8],
      [-62, -139, 32],
      [-57, -130, 22, .7],
      [-37, -150, 24, .7],
      [-26, -152, 32],
      [-13, -153, 26, .8],
      [13, -153, 30],
      [25, -152, 24, .7],
      [36, -150, 32],
      [57, -130, 22, .7],
      [62, -139, 32],
      [66, -149, 26, .8],
    ],
    hair.gloss,
    5,
  );

/** The middle of the fringe, over the cap; it melts into it above, where it leaves the head. */
export function fringe(ink: Ink): string {
  const outline = smooth([
    [0, -180],
    [17, -166],
    [34, -134],
    [45, -106, 'c'],
    [32, -97],
    [15, -95.5],
    [2, -103, 'c'],
    [-12, -94],
    [-30, -94.5],
    [-43, -104, 'c'],
    [-33, -134],
    [-17, -166],
  ]);
  return ink.faded(
    [-168, -136],
    lock(ink, hair, outline, { top: -184, bottom: -40, edgeWidth: 6, edgeBlur: 2.4, edgeOpacity: .5 }) +
      ink.inside(outline, partings(ink, [[-42, -103], [2, -103], [44, -106]]) + shine()),
  );
}

/** A loose strand that hangs from 0,0: how long and wide it is, and how it bends on its way. */
interface Strand {
  long: number;
  wide: number;
  bend: number;
  tip: number;
}

export const STRANDS = {
  _307: { long: 149, wide: 14.5, bend: 3.4, tip: -5 },
  _311: { long: 147, wide: 17, bend: 5, tip: -4 },
  _308: { long: 119, wide: 12.5, bend: 1, tip: -5 },
  _309: { long: 143, wide: 14, bend: 2, tip: -4.5 },
  _310: { long: 154, wide: 14, bend: 3.4, tip: -5 },
  _312_: { long: 106, wide: 13.5, bend: 2, tip: -5.5 },
  _313_: { long: 141, wide: 13, bend: 1.2, tip: -5 },
  _314_: { long: 138, wide: 15, bend: 5, tip: -6 },
  _316_: { long: 109, wide: 12, bend: .5, tip: -5.5 },
  _315_: { long: 156, wide: 14, bend: 4, tip: -5 },
} as const satisfies Record<string, Strand>;

export function looseStrand(ink: Ink, { long, wide, bend, tip }: Strand): string {
  const line: Point[] = [[0, 0], [bend * .7, long * .3], [bend * .8, long * .66], [tip, long]];
  const outline = taper(
    line,
    (along) =>
      wide * (.6 + .4 * Math.sin(Math.PI * Math.min(1, .12 + along * .7))) *
      (along > .7 ? Math.sqrt(Math.max(.004, 1 - ((along - .7) / .3) ** 1.7)) : 1),
    30,
  );
  const streaks = [-.22, .2].map((side, i) =>
    strand(line.map(([x, y], nth) => [x + side * wide * (nth === 3 ? .2 : 1), 8 + y * .9]), i ? 1.8 : 2.6, i ? hair.dark : hair.gloss, .5)
  ).join('');
  return ink.faded(
    [0, 13],
    ink.soft(outline, {
      fill: ink.linear(0, -6, 0, long, [hair.light, hair.base, hair.base, hair.dark]),
      edge: { colour: hair.deep, width: 4.4, blur: 1.7, opacity: .55, drop: -1 },
    }, streaks),
  );
}
