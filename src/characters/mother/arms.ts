/** The arms of the turned figure: told by where a wrist is, they keep their joints closed. */
import type { Spot } from '../../library/geometry.ts';
import { limbBetween, reach } from '../reach.ts';

export type Side = 'near' | 'far';

export const UPPER_ARM = 68;
export const FOREARM = 62;
export const SHOULDERS = { near: [-42, -52], far: [36, -53] } as const satisfies Record<Side, Spot>;

export interface Held {
  wrist: Spot;
  /** Of the hand: at 0 its fingers point down, at -90 to the picture's right. */
  turn: number;
  /** Only where a piece of the arm points at the viewer and looks shorter; else the elbow hangs as it must. */
  elbow?: Spot;
}

/** Her hands lie together on her skirt. */
export const AT_EASE = {
  near: { wrist: [-17, 64], turn: -40 },
  far: { wrist: [26, 68], turn: 34 },
} as const satisfies Record<Side, Held>;

export function elbowOf(side: Side, { wrist: [x, y], elbow }: Held, shoulder: Spot): Spot {
  if (elbow) return elbow;
  const { lower } = reach({ shoulder, upper: UPPER_ARM, lower: FOREARM, side: side === 'near' ? -1 : 1, wrist: [0, 0] }, { x, y, turn: 0 });
  return [lower.x!, lower.y!];
}

/** A piece that hangs from one joint to the next. Its turn leaps only where it points up and outward, as no arm of hers does. */
function piece(joint: Spot, next: Spot, long: number, side: Side) {
  const { turn, ...limb } = limbBetween(joint, next, long);
  const leap = side === 'near' ? 140 : 190;
  return { ...limb, turn: turn > leap ? turn - 360 : turn < leap - 360 ? turn + 360 : turn };
}

export function arm(side: Side, held: Held, shoulder: Spot = SHOULDERS[side]) {
  const { wrist, turn } = held;
  const elbow = elbowOf(side, held, shoulder);
  return {
    upper: piece(shoulder, elbow, UPPER_ARM, side),
    forearm: piece(elbow, wrist, FOREARM, side),
    hand: { x: wrist[0], y: wrist[1], turn },
  };
}
