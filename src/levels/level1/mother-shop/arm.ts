/** Ways of the mother's hands: told as places of the hand by frame, and her arm follows. */
import type { Pose } from '../../../characters/acts.ts';
import { ARMS, frontMother, type FrontPart, wristOf } from '../../../characters/mother/front.ts';
import { reach } from '../../../characters/reach.ts';
import type { Place } from '../../../kit/definition.ts';

export interface Hand { x: number; y: number; turn: number }
export type Poses = Record<number, Pose<FrontPart>>;

/** The arm is set anew every so many frames, so that its joints stay closed on the way. */
const STEP = 2;
const handAtRest = ({ x, y, turn }: Hand): Hand => ({ x, y, turn });
export const HAND_AT_REST = { Left: handAtRest(frontMother.parts.handLeft), Right: handAtRest(frontMother.parts.handRight) };

export function leading(side: 'Left' | 'Right', way: Readonly<Record<number, Hand>>): Poses {
  const keys = Object.entries({ 0: HAND_AT_REST[side], ...way }).map(([frame, hand]) => [+frame, hand] as const);
  const poses: Poses = {};
  const turns = { upper: frontMother.parts[`arm${side}`].turn!, lower: frontMother.parts[`forearm${side}`].turn! };
  const pose = (frame: number, hand: Hand): void => {
    const arm = reach(side === 'Left' ? ARMS.left : ARMS.right, wristOf(hand));
    const follow = (limb: 'upper' | 'lower'): Place => {
      // The short way round from where the limb was.
      const turn = arm[limb].turn! + 360 * Math.round((turns[limb] - arm[limb].turn!) / 360);
      turns[limb] = turn;
      return { ...arm[limb], turn };
    };
    poses[frame] = { to: { [`hand${side}`]: { ...hand }, [`forearm${side}`]: follow('lower'), [`arm${side}`]: follow('upper') } };
  };
  keys.forEach(([frame, hand], i) => {
    pose(frame, hand);
    const [next, goal] = keys[i + 1] ?? [frame, hand];
    if (hand.x === goal.x && hand.y === goal.y && hand.turn === goal.turn) return;
    for (let at = frame + STEP; at < next; at += STEP) {
      const mix = (part: keyof Hand): number => hand[part] + ((goal[part] - hand[part]) * (at - frame)) / (next - frame);
      pose(at, { x: mix('x'), y: mix('y'), turn: mix('turn') });
    }
  });
  return poses;
}

/** Several ways at once. */
export function together(...all: readonly Poses[]): Poses {
  const merged: Poses = {};
  for (const poses of all) {
    for (const [frame, pose] of Object.entries(poses)) {
      const before = merged[+frame];
      merged[+frame] = { ...before, ...pose, to: { ...before?.to, ...pose.to } };
    }
  }
  return merged;
}

/** The whole arm where a hand is held from the start. */
export function holding(side: 'Left' | 'Right', hand: Hand & { frame: number }) {
  const arm = reach(side === 'Left' ? ARMS.left : ARMS.right, wristOf(hand));
  return { [`hand${side}`]: hand, [`forearm${side}`]: arm.lower, [`arm${side}`]: arm.upper };
}
