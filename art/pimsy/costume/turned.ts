/** Pimsy's costume turned to the picture's left, for her dance. */
import { type Point, smooth } from '../../kit/curves.ts';
import { gloss, lock, strand } from '../../kit/hair.ts';
import { group, type Ink } from '../../kit/ink.ts';
import { skinPiece } from '../../kit/limbs.ts';
import { even } from '../../kit/solid.ts';
import { hair, skin } from '../plain.ts';
import { band } from './band.ts';

/** From the crown down her back, round her face, and up the far side. */
const LOOSE_HAIR = smooth([
  [-20, -184.5],
  [18, -187],
  [62, -176],
  [96, -144],
  [109, -100],
  [114, -46],
  [115, 2],
  [110, 24],
  [104, 40, 'c'],
  [98, 30],
  [91, 45, 'c'],
  [86, 32],
  [77, 43, 'c'],
  [69, 29],
  [61, 34, 'c'],
  [64, 14],
  [67, -8],
  [66, -38],
  [62, -64],
  [56, -88],
  [46, -104, 'c'],
  [33, -95],
  [14, -94],
  [0, -102, 'c'],
  [-14, -94],
  [-34, -96],
  [-48, -104, 'c'],
  [-60, -97],
  [-76, -96],
  [-85, -90, 'c'],
  [-87, -62],
  [-87, -30],
  [-83, -8],
  [-81, 12],
  [-84, 33, 'c'],
  [-90, 24],
  [-94, 35, 'c'],
  [-97, 16],
  [-99, -16],
  [-97, -60],
  [-93, -104],
  [-79, -150],
  [-53, -175],
]);

/** All her loose hair, in one mass from the crown to the shoulders; the face shows through it. */
export function looseHair(ink: Ink): string {
  const crown: Point = [-20, -189];
  const partings = [[-85, -90], [-48, -104], [0, -102], [46, -104]]
    .map(([x, y]) => strand([crown, [(x + 20) * .62 - 20, -150], [x, y + 3]], 4.4, hair.dark, .65)).join('') +
    strand([[-14, -186], [44, -170], [62, -110], [70, -40]], 4.6, hair.dark, .6);
  const falling = [[60, 72, 66], [70, 82, 78], [80, 94, 86], [88, 103, 98], [76, 89, 90]]
    .map(([above, halfway, below], i) =>
      strand([[above - 6, -120], [halfway, -40], [below, 44]], i % 2 ? 3 : 2.4, i % 2 ? hair.gloss : hair.deep, .45)
    ).join('') +
    strand([[-90, -96], [-97, -30], [-91, 24]], 2.4, hair.gloss, .5) + strand([[-86, -80], [-94, -30], [-86, 20]], 2, hair.deep, .45);
  return lock(ink, hair, LOOSE_HAIR, { top: -184, bottom: 50, edgeWidth: 8, edgeBlur: 3, edgeOpacity: .55 }) +
    ink.inside(
      LOOSE_HAIR,
      ink.glow(34, -150, 56, 30, hair.gloss, .36) + ink.glow(-58, -146, 26, 24, hair.gloss, .25) +
        `<g filter="${ink.blur(.7)}">${partings}${falling}</g>` +
        gloss(
          crown,
          [
            [-70, -143, 22, .8],
            [-60, -148, 30],
            [-49, -151, 22, .7],
            [-6, -152, 28],
            [5, -149, 22, .7],
            [16, -147, 32],
            [52, -151, 32],
            [57, -142, 24, .7],
            [62, -132, 30],
          ],
          hair.gloss,
          5.2,
        ),
    );
}

/** The band as it sits on the turned head. */
export const sideBand = (ink: Ink): string => group(band(ink, -16), 'translate(6 0) rotate(5 0 -90) scale(.9 1)');

/** As slim as the dress from the front, with its middle toward where she looks. */
export function gown(ink: Ink): string {
  const outline = smooth([
    [-14, 29],
    [4, 30],
    [18, 26],
    [30, 31],
    [35, 48],
    [38, 76],
    [40, 108],
    [42, 138],
    [40, 160],
    [20, 166],
    [-8, 167],
    [-34, 164],
    [-44, 156],
    [-45, 136],
    [-42, 108],
    [-38, 76],
    [-37, 50],
    [-33, 32],
    [-24, 26],
  ]);
  const folds = [-32, -16, 6, 26].map((x) => strand([[x * .9 - 3, 56], [x * 1.05 - 3, 110], [x * 1.35 - 3, 172]], 8, '#1f1c7c', .35)).join(
    '',
  );
  return ink.soft(
    outline,
    {
      fill: ink.linear(0, 26, 0, 176, ['#9a5cf0', '#6b45d8', '#3a46c8', '#27309a']),
      edge: { colour: '#1b1a66', width: 11, blur: 4.5, opacity: .55 },
    },
    ink.blurred(folds, 1.6) + ink.glow(-16, 60, 20, 26, '#c9a4ff', .4) +
      even([[-34, 30], [-20, 32], [0, 33], [16, 31], [30, 30]], 3, '#58d6ff', { opacity: .9, steps: 20 }),
  );
}

/** The upper arm nearer to us, hanging from 0,0. It lies over the forearm, and melts into it at the elbow. */
export const nearArm = (ink: Ink): string => ink.faded([42, 30], skinPiece(ink, skin, 'upper', { long: 36, widths: [11, 11.6, 10.8] }));
