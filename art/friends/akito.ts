/** Akito, the elephant. */
import { AKITO_FACE, AKITO_MOUTHS } from '../../src/levels/level4/akito/face.ts';
import { AKITO_BOXES, RING } from '../../src/levels/level4/akito/rig.ts';
import { type Point, smooth, symmetric } from '../kit/curves.ts';
import { IRIS } from '../kit/eyes.ts';
import { HAIR } from '../kit/hair.ts';
import { faceFront, nose, plate } from '../kit/heads.ts';
import { group, type Ink, place } from '../kit/ink.ts';
import { SKIN } from '../kit/skin.ts';
import { even } from '../kit/solid.ts';
import { limb, posedHand } from '../pimsy/limbs.ts';
import { fringe, hoodRing, link, strands } from './costumes.ts';
import { crease, elephantLeg, elephantSuit, nostril, TRUNK } from './elephant.ts';
import { drawIrisAndBrow, drawLids, drawMouths, drawParts } from './faces.ts';

/**
 * Skin and hair are chosen once here, so that the face, shin, hands and mouths match where their
 * separate pictures meet.
 */
const skin = SKIN.gold;
const hair = HAIR.black;

/** What is seen through the hood, and a little more. */
const inHood = (ink: Ink, inner: string): string => ink.inside(symmetric(hoodRing.map(([x, y]) => [x * 1.05, y * 1.03 + 1.4])), inner);

/**
 * Runs over the top of the head and back along the lower edge. Its upper part reaches y -136,
 * while inHood puts the top of the opening at -118 * 1.03 + 1.4 = -120.1, so the clip decides
 * where the hair ends above. The face uses this outline too: a change here alters both _432 and
 * _418.
 */
const BANGS = smooth([
  [-90, -66],
  [-88, -100],
  [-40, -136],
  [40, -136],
  [88, -100],
  [90, -66],
  [84, -46, 'c'],
  [78, -70],
  [70, -88],
  [60, -98, 'c'],
  [44, -94],
  [26, -95],
  [16, -102, 'c'],
  [4, -93],
  [-14, -93],
  [-26, -101, 'c'],
  [-40, -94],
  [-54, -94],
  [-62, -99, 'c'],
  [-72, -86],
  [-79, -68],
  [-84, -46, 'c'],
]);

function bangs(ink: Ink): string {
  // Each line ends 3 below a notch in the lower edge of BANGS and has to move with it: [60, -97]
  // gives (48, -134), (56.4, -114), (60, -94). What passes the outline is cut off by fringe.
  const partings = [[60, -97], [16, -100], [-26, -99], [-62, -98]].map(([x, y]): Point[] => [[x * .8, -134], [x * .94, -114], [x, y + 3]]);
  const shine = [[-44, -103], [-5, -104], [38, -103]].map(([x, y]): Point[] => [[x - 11, y - 2.6], [x, y], [x + 11, y - 2.4]]);
  return inHood(ink, fringe(ink, hair, BANGS, [-130, -50], strands(partings, 3.2, hair.deep, .7), strands(shine, 3.6, hair.gloss, .55)));
}

/**
 * The plate is moved down by 2 before the clip; the nose stays where it is.
 */
const face = (ink: Ink): string =>
  inHood(
    ink,
    group(plate(ink, skin, symmetric(faceFront), BANGS, { blushes: [[-60, -16], [60, -16]] }), place(0, 2)) + nose(ink, skin, 0, -24),
  );

/**
 * The crease ends 3 short of the ring's upper half width on either side.
 */
const ring = (ink: Ink): string => link(ink, TRUNK, RING.long, [RING.half, RING.half * RING.shrinks]) + crease(8, RING.half - 3, 4, 2.6);

const band = (points: readonly Point[], thick: number, paint: string): string => even(points, thick, paint, { steps: 16 });

function shin(ink: Ink): string {
  const sock = smooth([[-11, 13], [0, 15], [11, 13], [12, 26], [0, 32], [-12, 26]]);
  // The limb goes down to y 20, while the sock starts at about 13 and is drawn later, so it hides
  // the end of the leg.
  return limb(ink, 'shin', [0, 0], [0, 20], [12, 12, 11], skin) +
    ink.soft(
      sock,
      { fill: '#fff', edge: { colour: '#9fb0cf', width: 5, blur: 2, opacity: .5 } },
      band([[-12, 17], [0, 19], [12, 17]], 2.2, '#6fa8ee'),
    );
}

/** A red sneaker, its ankle at the origin. */
function shoe(ink: Ink): string {
  const outline = smooth([[-11, -7], [0, -5], [11, -7], [14, 3], [17, 12], [14, 19], [0, 21], [-14, 19.5], [-18, 12], [-14, 3]]);
  // At a thickness of 5.4 the band covers about y 12.3 to 21.9, which is why its gradient runs
  // from 12 to 22.
  const sole = band([[-16.5, 15.5], [-8, 18.6], [0, 19.2], [8, 18.4], [16, 15]], 5.4, ink.linear(0, 12, 0, 22, ['#ffffff', '#dfe4f0']));
  const laces = [2.4, 6.8].map((y) => band([[-5, y], [0, y + 1.2], [5, y]], 2, '#fff')).join('');
  const dots = `<circle cx="-12" cy="9" r="2.3" fill="#ffd257"/><circle cx="12" cy="8.6" r="2.3" fill="#3fc0f0"/>`;
  const look = {
    fill: ink.oval(-1, 1, 20, 20, ['#ff9b7a', '#f2603f', '#cf3d24']),
    edge: { colour: '#8e2412', width: 5, blur: 2, opacity: .5 },
  };
  return ink.soft(outline, look) + sole + laces + dots;
}

drawParts(AKITO_BOXES, {
  _432: face,
  _418: bangs,
  _417: elephantSuit,
  _416: ring,
  // The nostril's half axes of 12.4 by 7 grow to 24.8 by 12.6, and the half turn brings its light
  // edge to the bottom.
  _426: (ink) => ring(ink) + group(nostril(ink), place(0, 28, 180, 2, 1.8)),
  _420: elephantLeg,
  _421: shin,
  _422: shoe,
  _419: (ink) => posedHand(ink, 'relaxed', skin),
  _429: (ink) => posedHand(ink, 'flat', skin),
  _428: (ink) => posedHand(ink, 'flat', skin),
  _427: (ink) => posedHand(ink, 'open', skin),
  _431: (ink) => posedHand(ink, 'fist', skin),
});
// A count of 0 leaves out the lashes, and the lid line is 4 thick instead of the default 5.4.
drawLids(AKITO_FACE, { colour: '#1f1418', count: 0, thick: 4 });
drawIrisAndBrow(AKITO_FACE, { iris: IRIS.dark, brow: '#2c2230' }, 4.4);
drawMouths(AKITO_MOUTHS, skin);
