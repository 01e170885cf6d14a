/** The bones that puppets have in common: limbs, arms in three pieces, pictures without a clip. */
import type { Drawn } from '../../library/define.ts';
import { hinged } from '../../library/fitted.ts';
import type { Spot } from '../../library/geometry.ts';
import type { Bone } from './rig.ts';

/** For a part that is drawn hanging from its own origin. */
export const HANGING = { pivot: [0, 0] } as const;

export const hanging = (of: Bone['of'], on: string | undefined, joint: Spot, more: Partial<Bone> = {}): Bone => ({
  of,
  on,
  joint,
  ...HANGING,
  ...more,
});

/**
 * A fitted picture without a clip of its own: `tail: loose(shown('_385'), 'body', [30, 130])`. Unless it is drawn in
 * place, `pinned` is the point of its drawing that lies on the joint.
 */
export function loose(picture: Drawn, on: string, joint: Spot, pinned = joint): Bone {
  const { of, scale, pivot } = hinged(picture, pinned);
  return { of, on, joint, size: scale, pivot };
}

export const NECK: Spot = [0, 26];

type Piece = Pick<Bone, 'of' | 'frame'>;
type Side = 'Left' | 'Right';

export interface Arm {
  shoulder: Spot;
  /** From shoulder to elbow, and from there to the wrist. */
  lengths?: Spot;
  /** Each hangs straight down from its own origin. */
  upper: Piece;
  forearm: Piece;
  hand: Piece;
  mirror?: true;
  size?: number;
}

/** `armLeft`, `forearmLeft` and `handLeft`, or the same on the picture's right, carried by `body`. */
export function arm<Which extends Side>(
  side: Which,
  { shoulder: [x, y], lengths = [37, 32], upper, forearm, hand, mirror, size = 1 }: Arm,
) {
  const limb = (piece: Piece, on: string, down: number): Bone => ({
    ...piece,
    on,
    joint: [x, y + down * size],
    ...HANGING,
    mirror,
    size,
  });
  return {
    [`arm${side}`]: limb(upper, 'body', 0),
    [`forearm${side}`]: limb(forearm, `arm${side}`, lengths[0]),
    [`hand${side}`]: limb(hand, `forearm${side}`, lengths[0] + lengths[1]),
  } as Record<`${'arm' | 'forearm' | 'hand'}${Which}`, Bone>;
}

/** Both arms alike, outward and up when positive: at the shoulder, the elbow and the wrist. */
export const bothArms = (shoulder: number, elbow = 0, wrist = 0) => ({
  armLeft: shoulder,
  forearmLeft: elbow,
  handLeft: wrist,
  armRight: -shoulder,
  forearmRight: -elbow,
  handRight: -wrist,
});
