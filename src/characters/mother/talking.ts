/** How the mother talks in all levels: one hand lifted, her head swaying once a second, her mouth moving. */
import type { Place } from '../../kit/definition.ts';
import type { Change } from '../figure.ts';
import { type Posed, posed, type Stance } from './posed.ts';

/** The far arm lifted sideways, its hand open; and the other end of her sway. */
const LIFTED = { tilt: 0, breath: 0, far: { wrist: [96, -20], turn: -122 } } as const satisfies Partial<Stance>;
const SWAYED = { tilt: -2, breath: 1.1, far: { wrist: [100, -14], turn: -110 } } as const satisfies Partial<Stance>;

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
  /** What differs all through her talk, such as a near hand that holds something. */
  stance?: Partial<Stance>;
}

/** `frames` is 12 for each half swing. */
export function talking(frames: number, { rest, stance, ...more }: Talk = {}) {
  const stances: Record<number, Partial<Stance>> = { 0: { ...LIFTED, ...stance } };
  for (let i = 1; i * SWING <= frames; i++) stances[i * SWING - 1] = { ...(i % 2 ? SWAYED : LIFTED), ...stance };
  const mouth = Object.fromEntries(Object.entries(MOUTH).filter(([frame]) => +frame < frames - 1));
  return posed({ frames, rest: { farHand: { frame: 3 }, ...rest }, stances, looks: { mouth }, ...more });
}

/** A bubble that fades in while it grows out of her, and stays. */
export const grows = (frames: number, from: Place, to: Place) => ({ ...from, alpha: 0, glide: { [frames]: { ...to, alpha: 1 } } });
