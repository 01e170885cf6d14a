/** Pimsy from behind, barefoot: first as she is, then with the fan, then with the bow on it. */
import { COSTUME } from '../../../characters/pimsy/costume/bodies.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { fitted } from '../../../library/fitted.ts';
import { place } from '../../../library/places.ts';

const { fan, skirt, dress, armLeft, armRight, forearmLeft, forearmRight, handLeft, handRight, shinLeft, shinRight, thighLeft, thighRight } =
  COSTUME.parts;

/** She has turned round: what was on the picture's right is on its left, the bracelet too. */
const turnedRound = ({ x = 0, turn = 0, mirror, ...part }: Drawn): Drawn => ({
  ...part,
  x: -x,
  turn: -turn,
  ...(!mirror && { mirror: true }),
});

const HEEL: Drawn = { of: '_368', x: -22, y: 211, scale: .56, centred: true };

const HEAD: Drawn = { of: 'fdfsd', x: .3, y: -87.6, scale: 1.115 };
/** The same for her bubble, with a coarser picture of her hair. */
const HEAD_IN_BUBBLE = [fitted('_363_', [-118, -192, 236, 256]), place('TUTU', 3.4, -222.6, 1.562)];

/** Her hands hang beyond the skirt. */
const BACK: readonly Drawn[] = [
  skirt,
  { ...dress, of: 'swimdress01copy', mirror: true },
  ...[handLeft, handRight, forearmLeft, forearmRight, armLeft, armRight].map(turnedRound),
  shinLeft,
  shinRight,
  HEEL,
  turnedRound(HEEL),
  thighLeft,
  thighRight,
];

const FAN: Drawn = { ...fan, of: 'PEFANcopy' };
const BOW: Drawn = { of: 'ribbon', x: 6, y: 98, scale: .9 };

define({
  bodyBabybacknormal1copy2: { frames: 20, parts: [HEAD, ...BACK] },
  bodyBabybacknormal1copy: { frames: 20, parts: [FAN, HEAD, ...BACK] },
  bodyBabybackaskribbon: { parts: [BOW, FAN, HEAD, ...BACK] },
  pimsyhintmasktuen: { parts: [BOW, FAN, ...HEAD_IN_BUBBLE, ...BACK] },
});
