/** How the mother talks in all levels: one hand lifted, her head swaying once a second, her mouth moving. */
import type { Place } from '../../kit/definition.ts';
import type { Act, Change, Pose, Sway } from '../figure.ts';
import { motherAct, type MotherPart } from './side.ts';

/** The far arm lifted sideways, its hand open. */
export const HAND_LIFTED = {
  farForearm: { scale: [1.032, .905], skew: [61.8, -122.4] },
  farHand: { frame: 3, x: 113.1, y: -25.1, pivot: [9.8, -20.4], skew: [-3.5, -3.8] },
} as const satisfies Act<MotherPart>['rest'];

const TALKING: Sway<MotherPart> = {
  tilt: -1.4,
  head: [0, -1.1],
  neck: 1.1,
  farArm: 1.1,
  nearArm: { x: -.4, y: -.8 },
  nearForearm: { turn: -1.5 },
  nearHand: { x: 1.7, y: -.5, turn: -1.5 },
  dress: { x: .2, y: -.7, scale: [1.21, 1.05] },
  farForearm: { x: .2, y: -.2, turn: 2.5 },
  farHand: { x: 1.9, y: 3.2, turn: 2.5 },
};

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

/** `frames` is 12 for each half swing. */
export function talking(frames: number, { rest, ...more }: Partial<Act<MotherPart>> = {}) {
  const poses: Record<number, Pose<MotherPart> | 'rest'> = {};
  for (let i = 1; i * SWING <= frames; i++) poses[i * SWING - 1] = i % 2 ? TALKING : 'rest';
  const mouth = Object.fromEntries(Object.entries(MOUTH).filter(([frame]) => +frame < frames - 1));
  return motherAct({ frames, rest: { ...HAND_LIFTED, ...rest }, poses, looks: { mouth }, ...more });
}

/** A bubble that fades in while it grows out of her, and stays. */
export const grows = (frames: number, from: Place, to: Place) => ({ ...from, alpha: 0, glide: { [frames]: { ...to, alpha: 1 } } });
