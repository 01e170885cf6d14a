/** How the mother talks in all levels: one hand lifted, her head swaying once a second, her mouth moving. */
import type { Place } from '../../kit/definition.ts';
import type { Change } from '../figure.ts';
import { AT_EASE, type Held } from './arms.ts';
import { type Posed, posed, type Stance } from './posed.ts';

/** The far arm lifted sideways, its hand open. */
const LIFTED: Held = { wrist: [96, -20], turn: -122 };

const MOUTH: Readonly<Record<number, Change>> = {
  5: 1,
  11: 0,
  17: 1,
  23: 0,
  29: 4,
  35: 0,
  41: 4,
  47: 0,
  53: 4,
  59: 0,
  65: 4,
  71: 0,
  77: 4,
  83: 0,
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
  const mouth = Object.fromEntries(Object.entries(MOUTH).filter(([frame]) => +frame < frames - 1));
  return posed({ frames, rest: { farHand: { frame: 3 }, ...rest }, stances, looks: { mouth }, ...more });
}

/** A bubble that fades in while it grows out of her, and stays. */
export const grows = (frames: number, from: Place, to: Place) => ({ ...from, alpha: 0, glide: { [frames]: { ...to, alpha: 1 } } });
