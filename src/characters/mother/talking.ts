/** How the mother talks in all levels: one hand lifted, her head swaying once a second, her mouth moving. */
import { alternating, repeated } from '../../library/keys.ts';
import { AT_EASE, type Held } from './arms.ts';
import { MOTHERS_MOUTH } from './mouths.ts';
import { type Posed, posed, type Stance } from './posed.ts';

/** The far arm lifted sideways, its hand open. */
const LIFTED: Held = { wrist: [96, -20], turn: -122 };

/** She opens her mouth wider as she gets going. */
const TALK = {
  ...alternating([5, 11, 17, 23], MOTHERS_MOUTH.open, MOTHERS_MOUTH.closed),
  ...repeated(5, 12, { 0: MOTHERS_MOUTH.wide, 6: MOTHERS_MOUTH.closed }, 29),
};
/** The first swing takes 11 frames, each later one 12. */
const SWING = 12;

export interface Talk extends Omit<Partial<Posed>, 'frames' | 'stances'> {
  /** Where her near hand stays, and where the far one swings. */
  near?: Held;
  far?: Held;
  /** Where the far one is on the first frame and on the last, if it lies somewhere before and after. */
  from?: Held;
  to?: Held;
}

/** `frames` is 12 for each half swing. */
export function talking(frames: number, { rest, near = AT_EASE.near, far = LIFTED, from = far, to, ...more }: Talk = {}) {
  const [x, y] = far.wrist;
  const upright = { tilt: 0, breath: 0, near, far };
  const swayed = { tilt: -2, breath: 1.1, far: { ...far, wrist: [x + 4, y + 6], turn: far.turn + 12 } } as const;
  const stances: Record<number, Partial<Stance>> = { 0: { ...upright, far: from } };
  for (let i = 1; i * SWING <= frames; i++) stances[i * SWING - 1] = i % 2 ? swayed : upright;
  if (to) stances[frames - 1] = { ...upright, far: to };
  const mouth = Object.fromEntries(Object.entries(TALK).filter(([frame]) => +frame < frames - 1));
  return posed({ frames, rest: { farHand: { frame: 3 }, ...rest }, stances, looks: { mouth }, ...more });
}
