/** Mia's eyes and mouths. */
import { define } from '../../../library/define.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { eyes, type Face, irisAndBrowClips, joyful, lidClips } from '../friends/eyes.ts';
import { type Mouths, mouthsOf } from '../friends/talk.ts';

/**
 * Her lid, iris and brow clips and all six pairs of eyes below are built from this one
 * description, so they have to fit together. The two watching pairs replace its length and rhythm
 * with their own.
 */
export const MIA_FACE: Face = {
  view: 'turned',
  opening: { wide: 23, up: 23.5, down: 20.5 },
  lids: [['Symbol52', '_180'], ['Symbol53', '_181'], ['Symbol54', '_182']],
  iris: ['Symbol51', '_323'],
  brow: ['Symbol55', '_369'],
  frames: 46,
  rhythm: { 0: 'open', 4: 'half', 7: 'closed', 10: 'half', 13: 'open' },
};
/** While she watches, she blinks a little later. */
const rhythm = { 0: 'open', 9: 'half', 12: 'closed', 15: 'half', 18: 'open' } as const;

/**
 * `satisfies` checks the moods but keeps the exact picture names in the type. Two pictures share
 * the mood `laugh`; `LIPS.open` shows `_458` and `LIPS.happy` shows `_457`.
 */
export const MIA_MOUTHS = { _456: 'smile', _458: 'laugh', _457: 'laugh', _459: 'sob', _463: 'cry' } satisfies Mouths;
const lips = mouthsOf(MIA_MOUTHS);

/** Frames of `girllips`. */
export const LIPS = { calm: 0, open: 1, happy: 3, sad: 4, afraid: 7 } as const;

/**
 * Turns a plain shift into a point that stays level: `{ 27: -3 }` becomes `{ 27: [-3, 0] }`.
 */
const sideways = (glance: Record<number, number>) =>
  Object.fromEntries(Object.entries(glance).map(([frame, x]) => [frame, [x, 0] as const]));

// The mouth sheet has 8 frames because the highest number in `LIPS` is 7. Frames 2, 5 and 6 are
// given no mouth here, so other clips should pick theirs through `LIPS`.
define({
  ...lidClips(MIA_FACE),
  ...irisAndBrowClips(MIA_FACE),
  vinagirleyes: eyes(MIA_FACE),
  miasMerryEyes: eyes(MIA_FACE, joyful(62, [28, 43])),
  vinagirleyescopy: eyes(MIA_FACE, { brows: 'sad', look: [0, 1.4] }),
  vinagirleyessobbing: eyes(MIA_FACE, { brows: 'tense', tears: true }),
  vinagirleyeswatch: eyes(MIA_FACE, {
    frames: 109,
    rhythm,
    glance: sideways({ 27: -3, 38: -5, 55: -3.4, 65: -1.4, 77: 1, 90: 4, 102: 1 }),
  }),
  vinagirleyeswatchtense: eyes(MIA_FACE, {
    frames: 94,
    rhythm,
    brows: 'tense',
    glance: sideways({ 31: 3, 34: 6.4, 46: 3, 63: -2, 66: -3.6, 78: -2, 81: 0 }),
  }),
  girllips: poseSheet(8, {
    [LIPS.calm]: lips('_456'),
    [LIPS.open]: lips('_458'),
    [LIPS.happy]: lips('_457'),
    [LIPS.sad]: lips('_459'),
    [LIPS.afraid]: lips('_463'),
  }),
});
