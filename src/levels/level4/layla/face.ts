/** Layla's eyes and mouths. Lids and lips are the same as Jas's. */
import { define, picture } from '../../../library/define.ts';
import { eyes, type Face, irisAndBrowClips, joyful } from '../friends/eyes.ts';
import { mouthsOf } from '../friends/talk.ts';
import { JAS_FACE, JAS_MOUTHS } from '../jas/face.ts';

/**
 * The spread has to come first, so that her own iris, brow and frame count replace those of Jas.
 * Whatever else JAS_FACE holds is shared, and a change there alters Layla too.
 */
export const LAYLA_FACE: Face = { ...JAS_FACE, iris: ['Symbol34', '_382'], brow: ['Symbol33', '_392'], frames: 43 };
const lips = mouthsOf(JAS_MOUTHS);

/**
 * One constant for the frame given to joyful and the frame that LAUGHING_EYES holds, so the two
 * cannot drift apart.
 */
const SQUEEZED = 20;
export const LAUGHING_EYES = { of: 'laylasMerryEyes', frame: SQUEEZED } as const;

// The spans of jmouth_talk meet without gap or overlap: 0-7, 8-11, 12-15, 16-22.
define({
  ...irisAndBrowClips(LAYLA_FACE),
  laylaeye: eyes(LAYLA_FACE),
  laylasMerryEyes: eyes(LAYLA_FACE, joyful(57, [SQUEEZED, 36])),
  laylaeyeright: eyes(LAYLA_FACE, { look: [-4, -3] }),
  laylaeyelookpimsy: eyes(LAYLA_FACE, { look: [-4.6, -1] }),
  laylaeyecopy: eyes(LAYLA_FACE, { brows: 'raised', look: [-3, 4] }),
  laylaeyecopy2: eyes(LAYLA_FACE, { brows: 'sad', look: [-3.6, 0] }),
  laylaeye_tence: eyes(LAYLA_FACE, { brows: 'tense' }),
  laylaeye_sobbing: eyes(LAYLA_FACE, { brows: 'tense', tears: true }),

  jmouth: { parts: [lips('_384')] },
  jmouth_sad: picture('girllips_1', { frame: 4, scale: 1.55 }),
  jmouth_talk: { frames: 23, parts: [{ ...lips('_384'), on: [[0, 7], [12, 15]] }, { ...lips('_397_'), on: [[8, 11], [16, 22]] }] },
});
