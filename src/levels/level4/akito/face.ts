/** Akito's eyes and mouths. */
import { define } from '../../../library/define.ts';
import { repeated } from '../../../library/keys.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { eyes, type Face, irisAndBrowClips, joyful, lidClips } from '../friends/eyes.ts';
import { type Mouths, mouthsOf } from '../friends/talk.ts';

/**
 * Derives Akito's eye clips from a single description of his face, and gathers his mouths on one
 * sheet. The variants differ only in the options given to `eyes`, such as brows, gaze, tears or
 * length. `LIPS` gives the sheet's frames their names, and the rig and the bodies choose a mouth
 * by them.
 */
const BLINK = { 4: 'half', 6: 'closed', 9: 'open' } as const;
/**
 * One blink for each delay, merged into a fresh object that starts with open eyes; on a shared
 * frame the later delay wins.
 */
const blinking = (...delays: number[]): Face['rhythm'] => Object.assign({ 0: 'open' }, ...delays.map((by) => repeated(1, 0, BLINK, by)));

export const AKITO_FACE: Face = {
  view: 'front',
  opening: { wide: 20.6, up: 20.4, down: 18.4 },
  lids: [['Symbol41', '_13_'], ['Symbol42', '_14_'], ['Symbol43', '_15_']],
  iris: ['Symbol44', '_365_1'],
  brow: ['Symbol45', '_16_'],
  frames: 42,
  rhythm: blinking(0),
};

export const AKITO_MOUTHS = { _423: 'calm', _425: 'laugh', _424: 'sob', _430: 'cry' } satisfies Mouths;
const lips = mouthsOf(AKITO_MOUTHS);

/** Frames of `japni_lips`. */
export const LIPS = { calm: 0, cheering: 2, sad: 3, afraid: 4 } as const;

// The glances of `japni_eyestense` are timed to its blinks: 29 + 4 = 33, 29 + 9 = 38 and 64 + 4 =
// 68. Whoever changes a delay must move them as well.
define({
  ...lidClips(AKITO_FACE),
  ...irisAndBrowClips(AKITO_FACE),
  japni_eyes: eyes(AKITO_FACE),
  akitosMerryEyes: eyes(AKITO_FACE, joyful(58, [34, 52])),
  japni_eyesliam: eyes(AKITO_FACE, { brows: 'raised', look: [5.5, 3.5] }),
  japni_eyestensecopy: eyes(AKITO_FACE, { frames: 45, brows: 'sad', look: [-3.6, 0] }),
  japni_eyesgossip: eyes(AKITO_FACE, { frames: 45, brows: 'sad', look: [4.6, 0] }),
  japni_eyessobbing: eyes(AKITO_FACE, { brows: 'sad', tears: true }),
  /** With each blink he looks somewhere else. */
  japni_eyestense: eyes(AKITO_FACE, {
    frames: 105,
    rhythm: blinking(0, 29, 64),
    brows: 'sad',
    glance: { 9: [5.6, -2], 33: [4, 0], 38: [-5, -1], 68: [-4, 0] },
  }),
  japni_lips: poseSheet(9, {
    [LIPS.calm]: lips('_423'),
    [LIPS.cheering]: lips('_425'),
    [LIPS.sad]: lips('_424'),
    [LIPS.afraid]: lips('_430'),
  }),
});
