/** Pimsy from behind, barefoot: first as she is, then with the fan, then with the bow on it. */
import { BEHIND } from '../../../characters/pimsy/costume/behind.ts';
import { COSTUME } from '../../../characters/pimsy/costume/figure.ts';
import { arriving } from '../../../library/arriving.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { fitted } from '../../../library/fitted.ts';
import type { ClipName } from '../../../library/names.ts';
import { mirrored } from '../../../library/places.ts';

const { skirt, dress, armLeft, armRight, forearmLeft, forearmRight, handLeft, handRight, shinLeft, shinRight, thighLeft, thighRight } =
  COSTUME.parts;

const HEEL: Drawn = { of: '_368', x: -22, y: 211, scale: .56, centred: true };

/** For her bubble, with a coarser picture of her hair. */
const HEAD_IN_BUBBLE: readonly Drawn[] = [fitted('_363_', [-118, -192, 236, 256]), { of: 'bandBehind' }];

/** What was on the picture's right is on its left, the bracelet too. Her hands hang beyond the skirt. */
const BACK: readonly Drawn[] = [
  skirt,
  { ...dress, of: 'swimdress01copy', mirror: true },
  ...[handLeft, handRight, forearmLeft, forearmRight, armLeft, armRight].map(mirrored),
  shinLeft,
  shinRight,
  HEEL,
  mirrored(HEEL),
  thighLeft,
  thighRight,
];

const { fan, bow } = BEHIND;
const NODDING: Drawn = { ...BEHIND.head, glide: { 10: { x: 3, turn: 1.6 }, 19: 'rest' } };
const FEET = 228;

/** She comes round with a little skip. */
const turning = (body: ClipName) =>
  arriving(
    { of: body, y: FEET - 8, pivot: [0, FEET], scale: [.62, 1.02] },
    { 3: { y: FEET - 16, scale: [.96, 1.01] }, 6: { y: FEET, scale: [1.03, .97], ease: -.6 }, 9: { scale: 1 } },
  );

define({
  turningAway: turning('bodyBabybacknormal1copy2'),
  turningBack: turning('bodyBabynormalwithfan'),
  fanUnfolding: arriving({ ...fan, scale: [.6, 1.1] }, { 6: { scale: [1.76, 1.68] }, 11: { scale: fan.scale } }),
  bowTied: arriving({ ...bow, scale: 1.1, turn: -12 }, { 4: { scale: .72, turn: 6 }, 9: { scale: bow.scale, turn: 0 } }),

  bodyBabybacknormal1copy2: { frames: 20, parts: [NODDING, ...BACK] },
  bodyBabybacknormal1copy: { frames: 20, parts: [{ of: 'fanUnfolding' }, NODDING, ...BACK] },
  bodyBabybackaskribbon: { parts: [{ of: 'bowTied' }, fan, BEHIND.head, ...BACK] },
  pimsyhintmasktuen: { parts: [bow, fan, ...HEAD_IN_BUBBLE, ...BACK] },
});
