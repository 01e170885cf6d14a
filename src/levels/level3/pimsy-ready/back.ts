/** Pimsy from behind, barefoot: first as she is, then with the fan, then with the bow on it. */
import { COSTUME } from '../../../characters/pimsy/costume/bodies.ts';
import { define, type Drawn } from '../../../library/define.ts';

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

/** Her hands hang beyond the skirt. */
const BACK: readonly Drawn[] = [
  { of: 'fdfsd', x: .3, y: -87.6, scale: 1.115 },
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
  bodyBabybacknormal1copy2: { frames: 20, parts: BACK },
  bodyBabybacknormal1copy: { frames: 20, parts: [FAN, ...BACK] },
  bodyBabybackaskribbon: { parts: [BOW, FAN, ...BACK] },
});
