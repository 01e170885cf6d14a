/** Jas's eyes and mouths. Layla has the same lids and lips. */
import { define, picture } from '../../../library/define.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { eyes, type Face, irisAndBrowClips, joyful, lidClips } from '../friends/eyes.ts';
import { type Mouths, mouthsOf } from '../friends/talk.ts';

/**
 * Lids, iris, brow and all her eye clips are built from this one description. The blink starts on
 * frame 4, is shut from 7, opens again from 11 and is over by 13 of the 50 frames. HALF_CLOSED and
 * CLOSED below repeat the 4 and the 7, and must move with them.
 */
export const JAS_FACE: Face = {
  view: 'turned',
  opening: { wide: 22.6, up: 22.6, down: 20.4 },
  lids: [['Symbol35', '_394'], ['Symbol36', '_395'], ['Symbol37', '_396']],
  iris: ['Symbol39', '_409_'],
  brow: ['Symbol40', '_408_'],
  socket: '_390',
  frames: 50,
  rhythm: { 0: 'open', 4: 'half', 7: 'closed', 11: 'half', 13: 'open' },
};

/**
 * `satisfies` checks the mouth names but keeps the picture names as exact keys.
 */
export const JAS_MOUTHS = { _402_: 'smile', _397_: 'warm', _384: 'laugh', _396_: 'sob', _415: 'wonder' } satisfies Mouths;
const lips = mouthsOf(JAS_MOUTHS);

/** Frames of her eyes. */
export const [HALF_CLOSED, CLOSED] = [4, 7];
/**
 * A still of `jaseye01` at frame 7. The same constant goes to `joyful` when that clip is made.
 */
export const LAUGHING_EYES = { of: 'jaseye01', frame: CLOSED } as const;

/** Frames of `j_lip_diloge`. */
export const LIPS = { small: 0, wide: 5 } as const;

// The spans of `j_lip_diloge` neither overlap nor leave a gap, so each of the 21 frames has one
// mouth; frames 0 and 5, which LIPS names, each begin a span. `j_lip_sad` reads frame 4 of
// `girllips_1`, the one frame that is filled there, so both numbers belong together.
define({
  ...lidClips(JAS_FACE),
  ...irisAndBrowClips(JAS_FACE),
  jaseye01: eyes(JAS_FACE, joyful(JAS_FACE.frames, [CLOSED, 21])),
  jaseye01_left: eyes(JAS_FACE, { look: [-1, 1] }),
  jaseye01_LOOKST: eyes(JAS_FACE, { look: [-2, 5] }),
  jaseye01_lookpimsy: eyes(JAS_FACE, { look: [-4.6, 0] }),
  jaseye01copy: eyes(JAS_FACE, { brows: 'sad', look: [-4, 1.4] }),
  jaseye01_tence: eyes(JAS_FACE, { brows: 'tense' }),
  jaseye01_sobbing: eyes(JAS_FACE, { brows: 'tense', tears: true }),

  j_lip: { parts: [lips('_402_')] },
  /** Talks by itself, if it is let run. */
  j_lip_diloge: {
    frames: 21,
    parts: [{ ...lips('_397_'), on: [[0, 4], [10, 14], [20, 20]] }, { ...lips('_384'), on: [[5, 9], [15, 19]] }],
  },
  girllips_1: poseSheet(8, { 4: lips('_396_') }),
  j_lip_sad: picture('girllips_1', { frame: 4, scale: 1.15 }),
  j_lip_sadcopy: poseSheet(2, { 0: { of: 'j_lip_sad' }, 1: lips('_415') }),
});
