/** The pictures of Jake and Liam, and of what they carry. */
import { JAKE_BOXES, JAKE_FACE, JAKE_MOUTHS, LOOP, ROAR_BOX } from '../../src/levels/level4/jake/parts.ts';
import { LIAM_BOXES, LIAM_FACE, LIAM_MOUTHS } from '../../src/levels/level4/liam/parts.ts';
import { ellipse, flip, limbPath, smooth, symmetric, taper } from '../kit/curves.ts';
import { single } from '../kit/cut.ts';
import { IRIS } from '../kit/eyes.ts';
import { type Box, type Ink, mirrored } from '../kit/ink.ts';
import { thumb } from '../kit/limbs.ts';
import { SKIN } from '../kit/skin.ts';
import { pool, shape } from '../kit/solid.ts';
import { type HandPose, posedHand } from '../pimsy/limbs.ts';
import { drawIrisAndBrow, drawLids, drawMouths, drawParts } from './faces.ts';
import { coil, cork, gatheredNet, lasso, noose, openNet, popgun, ropeEnd, shot } from './hunt.ts';
import * as jake from './jake.ts';
import * as liam from './liam.ts';

/** Thickest by the nose. */
const heavyBrow = (colour: string) => (): string =>
  shape(taper([[-13, 1.6], [0, -1.2], [12, .4]], (along) => 2.4 + 3.8 * along, 16), colour);

/** Wide open, with two blunt milk teeth. */
function roar(ink: Ink): string {
  const throat = symmetric([[0, -9], [12, -9.6], [18, -3], [15, 8], [8, 13.6], [0, 15]]);
  // Both teeth start at -11, above the edge of the throat, and meet in the middle.
  const teeth = [-1, 1].map((side) =>
    shape(smooth(flip([[0, -11], [15, -11], [13.6, -5], [11, -2.4], [8, -4.8, 'c'], [0, -4.6, 'c']], side)), '#fff')
  );
  // Teeth and tongue are larger than the opening and are cut to it: the tongue would reach 19.4,
  // but the throat ends at 15. Without `inside` they would stick out over the face.
  return shape(throat, ink.linear(0, -9, 0, 15, ['#7d1b33', '#b92d47'])) +
    ink.inside(throat, teeth.join('') + shape(ellipse(0, 12.4, 10.6, 7), ink.linear(0, 5, 0, 18, ['#ff9aa0', '#f0656f'])));
}

/**
 * Used for the face and again for the single brow below, so that the two match.
 */
const JAKE_BROW = '#4c2817';
drawLids(JAKE_FACE, { colour: '#2e1a12', count: 0, thick: 4.4 }, .18);
drawIrisAndBrow(JAKE_FACE, { iris: IRIS.green, brow: JAKE_BROW }, 4.4);
drawMouths(JAKE_MOUTHS, SKIN.tan);
single({ _472: [roar, ROAR_BOX], _443: coil });
drawParts(JAKE_BOXES, {
  _433: jake.face,
  _434: jake.paw,
  _435: jake.tail,
  _436: jake.thigh,
  _437: jake.shin,
  _438: jake.crest,
  _442: jake.fist,
  // Needs no ink; its shape comes from LOOP alone, which is shared with the level.
  _444: () => lasso(LOOP),
  _446: jake.claws,
  _471: heavyBrow(JAKE_BROW),
  _502: ropeEnd,
});

/**
 * Fixes the pose first and returns a drawer that needs only the ink, as `drawParts` takes them.
 */
const hand = (pose: HandPose) => (ink: Ink): string => posedHand(ink, pose, liam.COMPLEXION);

/**
 * Turns a box given by corner and size into centre and half sizes, so that the pool fills its box:
 * [10, 20, 60, 12] gives the centre 40, 26 and the radii 30 and 6.
 */
const shadow = ([x, y, wide, high]: Box) => (ink: Ink): string =>
  pool(ink, x + wide / 2, y + high / 2, wide / 2, high / 2, { opacity: .5, colour: '#6b4468' });

const LIAM_BROW = '#a3440f';
drawLids(LIAM_FACE, { colour: '#4a2417', count: 0, thick: 4.4 }, .08);
drawIrisAndBrow(LIAM_FACE, { iris: IRIS.hazel, brow: LIAM_BROW }, 4.4);
drawMouths(LIAM_MOUTHS, liam.COMPLEXION);
drawParts(LIAM_BOXES, {
  _473: liam.head,
  _475: liam.torso,
  _476: liam.upperArm,
  _477: liam.forearm,
  _478: hand('relaxed'),
  _479: cork,
  _480: popgun,
  _481: liam.standingLeg,
  _482: liam.standingLeg,
  _483: gatheredNet,
  _485: heavyBrow(LIAM_BROW),
  _487: hand('fist'),
  // A thumb by itself, in the same skin as the fists, so that it can lie over something held.
  _488: (ink) => thumb(ink, liam.COMPLEXION, limbPath(11, [3.2, 3.3, 2.9], 1), 'translate(-6.4 11) rotate(8)'),
  _489: liam.forearm,
  _492: openNet,
  _495: hand('fist'),
  _497: liam.sittingLeg,
  // The other leg is the same drawing turned over, so a change to `sittingLeg` shows in both.
  _498: (ink) => mirrored(liam.sittingLeg(ink)),
  _499: liam.thigh,
  _500: liam.shin,
  _501: liam.boot,
  Bitmap34: shot,
  Bitmap35: shadow(LIAM_BOXES.Bitmap35),
  Bitmap36: shadow(LIAM_BOXES.Bitmap36),
  Bitmap37: shadow(LIAM_BOXES.Bitmap37),
  // The same leg as the next one, with the noose passed as what lies round the ankle.
  FGDHFHFH: (ink) => liam.stretchedLeg(ink, noose()),
  TYYHT: liam.stretchedLeg,
});
