/** What Jake is put together from. Hood, suit and sleeves are those that Pimsy tries on in the shop. */
import type { Box } from '../../../../art/kit/ink.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { boxed, type Boxes, fitted, hinged } from '../../../library/fitted.ts';
import type { Spot } from '../../../library/geometry.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { eyes, type Face, irisAndBrowClips, joyful, lidClips } from '../friends/eyes.ts';
import { type Mouths, mouthsOf } from '../friends/talk.ts';

/** The middle of the thrown loop, from his paw: where Liam's boot lies. */
export const LOOP: Spot = [159, 469];

export const JAKE_BOXES = {
  _433: [-92, -124, 184, 150],
  _434: [-18, -8, 36, 35],
  _435: [26, 58, 112, 108],
  _436: [-24, -24, 48, 84],
  _437: [-23, -18, 44, 85],
  _438: [-58, -216, 120, 68],
  _442: [-19, -8, 40, 33],
  _444: [-10, -10, LOOP[0] + 90, LOOP[1] + 46],
  _446: [-23, -8, 46, 48],
  _471: [-16, -6, 32, 12],
  _502: [-20, -8, 28, 57],
} satisfies Boxes;
export const ROAR_BOX: Box = [-20, -12, 40, 29];
export const JAKE_MOUTHS = { _439: 'calm', _445: 'laugh', _441: 'sob' } satisfies Mouths;

export const JAKE_FACE: Face = {
  view: 'front',
  opening: { wide: 21.5, up: 21, down: 19.5 },
  lids: [['Symbol48', '_88_'], ['Symbol49', '_256_'], ['Symbol50', '_257_']],
  iris: ['Symbol47', '_258_'],
  brow: ['Symbol46', '_273__'],
  socket: '_290_',
  fold: ['_440', 'above'],
  frames: 45,
  rhythm: { 0: 'open', 6: 'half', 9: 'closed', 12: 'open' },
};

const { shown } = boxed(JAKE_BOXES);
const lips = mouthsOf(JAKE_MOUTHS);

export const PAW = shown('_434');
export const CLAWS = shown('_446');
const FIST = shown('_442');

const UPPER_ARM = { parts: [fitted('_107', [-16, -17, 32.5, 70])] };
const FOREARM = fitted('_108', [-15, -10.5, 30, 53]);
const THIGH = { parts: [shown('_436')] };
const SHIN = { parts: [shown('_437')] };

/** The same three tufts, turned about the middle of the head. */
const tufts = (turn: number): Drawn => ({ ...hinged(shown('_438'), [0, -74]), turn });

define({
  ...lidClips(JAKE_FACE),
  ...irisAndBrowClips(JAKE_FACE),
  /** The brow of a roaring lion. */
  Symbol56: { parts: [shown('_471')] },
  gr_new_boy_normal: eyes(JAKE_FACE),
  gr_new_boy_aye: eyes(JAKE_FACE, {
    frames: 86,
    glance: { 28: [-3, 0], 31: [-6, 0], 48: [-3, 0], 51: [0, 0], 64: [3, 0], 67: [6, 0], 81: [3, 0], 84: [0, 0] },
  }),
  gr_new_boythink: eyes(JAKE_FACE, { brows: 'raised', look: [-4.5, -5] }),
  gr_new_boyseejas: eyes(JAKE_FACE, { look: [-5.5, 0] }),
  jakesWorriedEyes: eyes(JAKE_FACE, { brows: 'sad', look: [-5.5, 0] }),
  jakesBoldEyes: eyes(JAKE_FACE, { brows: 'angry', look: [-5.5, 0] }),
  gr_new_boyseeakito: eyes(JAKE_FACE, { look: [5.5, 3.5] }),
  jakesMerryEyes: eyes(JAKE_FACE, joyful(66, [24, 44])),
  gr_new_boy_tence: eyes(JAKE_FACE, { frames: 40, brows: 'tense' }),
  gr_new_boy_ayesobbing: eyes(JAKE_FACE, { brows: 'tense', tears: true }),
  gr_new_boy_ayecopy: eyes(JAKE_FACE, { frames: 51, brows: 'angry', brow: 'Symbol56' }),
  gr_new_boy_lips: poseSheet(5, { 0: lips('_439'), 1: lips('_445'), 2: lips('_441'), 4: fitted('_472', ROAR_BOX) }),

  gr_new_boy_head: { parts: [fitted('_97', [-129, -195.6, 262, 291.8]), shown('_433')] },
  /** The back of the mane. */
  gr_new_boy_naa: { parts: [-108, 108, -57, 57, 0].map(tufts) },
  gr_new_boy_body: { parts: [fitted('_106', [-57.5, 22, 115, 140.7])] },
  /** The seat of the costume: all that shows of it is the tail. */
  gr_new_boy_pant_01: { parts: [shown('_435')] },
  gr_new_boy_arm: UPPER_ARM,
  gr_new_boy_arm1: UPPER_ARM,
  gr_new_boy_hand1: poseSheet(3, { 0: FOREARM }),
  gr_new_boy_hand2: poseSheet(2, { 0: FOREARM }),
  gr_new_boy_plam2: poseSheet(6, {
    0: PAW,
    1: { ...PAW, x: -PAW.x!, mirror: true },
    2: [FIST, fitted('_443', [-46, 2, 92, 96])],
    3: CLAWS,
    4: FIST,
    5: [FIST, { ...shown('_502'), y: 2 }],
  }),
  gr_new_boy_tha_1: THIGH,
  gr_new_boy_tha_2: THIGH,
  gr_new_boy_leg: SHIN,
  gr_new_boy_leg1: SHIN,
  /** The thrown rope, hanging from its origin. */
  rope4: { parts: [shown('_444')] },
  /** His shadow, about its middle. */
  Symbol220: { parts: [fitted('_32', [-42, -11, 84, 24])] },
});
