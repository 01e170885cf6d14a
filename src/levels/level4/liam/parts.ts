/** What Liam is put together from. */
import type { Box } from '../../../../art/kit/ink.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { boxed, type Boxes, fitted } from '../../../library/fitted.ts';
import { within } from '../../../library/places.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { eyes, type Face, type Gaze, irisAndBrowClips, lidClips } from '../friends/eyes.ts';
import { type Mouths, mouthsOf } from '../friends/talk.ts';
import { CLAWS, PAW } from '../jake/parts.ts';

/**
 * Left, top, width and height, measured from the joint: this one reaches from -13 to 40 downwards.
 * Two forearm pictures share it, so one can replace the other in the middle of a clip.
 */
const FOREARM: Box = [-13, -13, 26, 53];
const FIST: Box = [-13, -7, 27, 27];
const LEG: Box = [-24, -24, 48, 122];
/**
 * Both fallen legs use it, and the rig hangs them from the hips by the origin of this box.
 */
const STRETCHED_LEG: Box = [-38, -24, 62, 127];

/**
 * The check by satisfies keeps the exact names as keys, and rig.ts builds on that: its unclipped
 * bones accept no picture that is not listed here.
 */
export const LIAM_BOXES = {
  _473: [-135, -220, 270, 247],
  _475: [-51, 11, 102, 150],
  _476: [-17, -16, 34, 66],
  _477: FOREARM,
  _478: [-13, -7, 29, 33],
  _479: [-12, -2, 24, 24],
  _480: [-35, -6, 67, 74],
  _481: LEG,
  _482: LEG,
  _483: [-33, -4, 66, 113],
  _485: [-16, -6, 32, 12],
  _487: FIST,
  _488: [-14, 6, 13, 21],
  _489: FOREARM,
  _492: [-366, -194, 415, 370],
  _495: FIST,
  _497: [-70, -26, 96, 80],
  _498: [-26, -26, 96, 80],
  _499: [-24, -24, 48, 74],
  _500: [-15, -15, 30, 55],
  _501: [-22, -21, 44, 46],
  Bitmap34: [-24, -29, 48, 113],
  // His shadows on the floor, in the measure of the clips of his bodies: asleep, and after his fall.
  Bitmap35: [-72, 116, 172, 46],
  Bitmap36: [-112, 124, 110, 34],
  Bitmap37: [-76, 116, 160, 42],
  FGDHFHFH: STRETCHED_LEG,
  TYYHT: STRETCHED_LEG,
} satisfies Boxes;

/**
 * The order here does not set the frames. Those are given in the sheet Mc_boy1lip and must agree
 * with LIPS in rig.ts: _490, for instance, lies on frame 8, which is LIPS.round.
 */
export const LIAM_MOUTHS = {
  _474: 'smile',
  _493: 'warm',
  _494: 'yawn',
  _496: 'laugh',
  _484: 'sob',
  _503: 'cry',
  _490: 'wonder',
  _486: 'calm',
} satisfies Mouths;

/**
 * One blink in 50 frames: half shut at 4, closed from 6 to 8, half open at 9 and open from 11 on.
 * The nap takes frame 6 of Boy_eyen as its shut eyes, so that frame has to stay closed.
 */
export const LIAM_FACE: Face = {
  view: 'front',
  opening: { wide: 21, up: 20, down: 19.5 },
  lids: [['Symbol57', '_361'], ['Symbol58', '_362'], ['Symbol59', '_363']],
  iris: ['Symbol60', '_365'],
  brow: ['Symbol61', '_367'],
  socket: '_366png',
  fold: ['_364', 'below'],
  frames: 50,
  rhythm: { 0: 'open', 4: 'half', 6: 'closed', 9: 'half', 11: 'open' },
};

/**
 * Gives a picture as a part to be placed among others, which is how the rig, the nap and the
 * waking use it.
 */
export const { shown } = boxed(LIAM_BOXES);
/**
 * Gives a whole clip that holds a single picture, as the definitions below need it.
 */
const { only } = boxed(LIAM_BOXES);
const lips = mouthsOf(LIAM_MOUTHS);

/**
 * The eyes go to -6 by frame 27, rest there until 39 and are back in the middle at 42; then they
 * do the same to the other side, from 56 to 74. The stops at 3 soften the way.
 */
const ROVING: Gaze = {
  frames: 90,
  glance: { 24: [-3, 0], 27: [-6, 0], 39: [-3, 0], 42: [0, 0], 56: [3, 0], 59: [6, 0], 71: [3, 0], 74: [0, 0] },
};
/**
 * The rhythm has no 'open', so he squints between blinks. The SLY of rig.ts is another thing, a
 * look made from the clip that uses this gaze.
 */
const SLY: Gaze = { brows: 'angry', brow: 'Symbol62', rhythm: { 0: 'half', 6: 'closed', 9: 'half' } };
/**
 * The lids stay closed from frame 6 to 19, against three frames in his usual blink.
 */
const DROWSY: Gaze = { brows: 'raised', look: [0, 2], rhythm: { 0: 'half', 6: 'closed', 20: 'half' } };

/** A toy, and larger than life. */
export const GUN_SIZE = 1.3;
/** From his wrist, so that the fist closes round the grip. */
export const GUN_AT = { x: -8, y: -4 };
/**
 * The rig reckons the muzzle from the same GUN_AT and GUN_SIZE, so gun and cork move together.
 * With the hand's size of 1.12 the muzzle lies at about -27.9, 85.1 from the wrist.
 */
const GUN_HAND: readonly Drawn[] = [shown('_487'), within({ ...GUN_AT, scale: GUN_SIZE }, shown('_480'))];

// The frame numbers in the sheets are relied on elsewhere: LIPS, LEFT_HAND and RIGHT_HAND in
// rig.ts name them, so a picture moved here needs its number moved there. The gaps, such as 5 and
// 7 among the mouths, have no name in those lists. Several clips show one picture, like the three
// upper arms from _476.
define({
  ...lidClips(LIAM_FACE),
  ...irisAndBrowClips(LIAM_FACE),
  /** The brow of a hunter at work. */
  Symbol62: only('_485'),
  Boy_eyen: eyes(LIAM_FACE),
  Boy_eyencopy2: eyes(LIAM_FACE, DROWSY),
  Boy_eyencopy: eyes(LIAM_FACE, { ...SLY, look: [-5.5, 1.5] }),
  Boy_eyenthink: eyes(LIAM_FACE, { brows: 'raised', look: [-4.5, -7.5] }),
  Boy_eyetw: eyes(LIAM_FACE, { ...ROVING, brows: 'tense' }),
  Boy_eyeso: eyes(LIAM_FACE, { brows: 'tense', tears: true }),
  Boy_eyelookherethere: eyes(LIAM_FACE, { ...ROVING, brows: 'raised', brow: 'Symbol62', rhythm: { 0: 'open', 18: 'closed', 21: 'open' } }),
  liamsMerryEyes: eyes(LIAM_FACE, { merry: true, brows: 'raised', frames: 1, rhythm: { 0: 'closed' } }),
  Mc_boy1lip: poseSheet(10, {
    0: lips('_474'),
    1: lips('_493'),
    2: lips('_494'),
    3: lips('_496'),
    4: lips('_484'),
    6: lips('_503'),
    8: lips('_490'),
    9: lips('_486'),
  }),

  Boy_facecopy: only('_473'),
  Boy_body: only('_475'),
  Boy_arm1copy: only('_476'),
  Boy_arm1copy2: only('_476'),
  Boy_armlcopy: only('_476'),
  Boy_hand: only('_477'),
  Boy_handl: only('_477'),
  Boy_handcopy: only('_489'),
  Japni_pam: poseSheet(5, { 0: shown('_478'), 3: shown('_495') }),
  /** Liam's other hand, and Jake's other paw. */
  gr_new_boy_plam1: poseSheet(7, {
    0: GUN_HAND,
    2: shown('_478'),
    3: [shown('_488'), ...GUN_HAND],
    4: PAW,
    5: CLAWS,
    6: fitted('_111', [-12, -5, 22, 34]),
  }),

  boylegl: only('_481'),
  boylegr: only('_482'),
  /** The leg that the rope has caught: thigh, shin and boot. */
  l1: only('_499'),
  l2: only('_500'),
  l3: only('_501'),

  /** Gathered, and thrown open. */
  net: only('_483'),
  netb: only('_492'),
  /** The cork in flight. */
  Symbol64: only('Bitmap34'),
  /** Pimsy's shadow as she is dragged away. */
  HSH: { parts: [fitted('_32', [-30, -10, 60, 20])] },
});
