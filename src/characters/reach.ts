/** Arms that follow their hands: elbow and shoulder turn so that nothing comes apart, wherever the hand goes. */
import type { Place } from '../kit/definition.ts';
import type { Drawn } from '../library/define.ts';
import { degreesOf, distance, type Spot, turned, turnTowards } from '../library/geometry.ts';
import { type Keys, mixAll, mixSpots } from '../library/keys.ts';
import type { Pose } from './figure.ts';

/** For limbs that hang straight down from their upper joint when they are not turned. */
export interface Arm {
  shoulder: Spot;
  upper: number;
  lower: number;
  /** Of the body: the picture's left, -1, or right, 1. */
  side: -1 | 1;
  /** Where the wrist lies in the hand's own measure. */
  wrist: Spot;
  /** The elbow stays out, away from the body, even where it could hang lower. */
  akimbo?: boolean;
}

/** Where a hand is. The shoulder may have moved with the body. */
export interface Hand {
  x: number;
  y: number;
  turn: number;
  shoulder?: Spot;
}

export const wristOf = ({ wrist: [right, down] }: Pick<Arm, 'wrist'>, { x, y, turn }: Hand): Spot =>
  turned([x + right, y + down], [x, y], turn);

/** Where upper arm and forearm stand while the hand is there. Beyond its length the arm stretches a little. */
export function reach(arm: Arm, hand: Hand): { upper: Place & { turn: number }; lower: Place & { turn: number } } {
  const { upper, lower, side } = arm;
  const [x, y] = [arm.shoulder[0] + (hand.shoulder?.[0] ?? 0), arm.shoulder[1] + (hand.shoulder?.[1] ?? 0)];
  const [wristX, wristY] = wristOf(arm, hand);
  const [dx, dy] = [wristX - x, wristY - y];
  const way = Math.hypot(dx, dy);
  const stretch = Math.max(1, way / (upper + lower));
  const [upperLong, lowerLong] = [upper * stretch, lower * stretch];
  const bent = Math.acos(Math.min(1, Math.max(-1, (upperLong ** 2 + way ** 2 - lowerLong ** 2) / (2 * upperLong * way))));
  const straight = Math.atan2(-dx, dy);
  // An elbow hangs, and keeps away from the body.
  const ease = (turn: number): number => -side * Math.sin(turn) + (arm.akimbo ? 0 : 1.5) * Math.cos(turn);
  const turn = ease(straight + bent) > ease(straight - bent) ? straight + bent : straight - bent;
  const elbow: Spot = [x - Math.sin(turn) * upperLong, y + Math.cos(turn) * upperLong];
  return {
    upper: { x, y, turn: degreesOf(turn), scale: [1, stretch] },
    lower: { x: elbow[0], y: elbow[1], turn: turnTowards(elbow, [wristX, wristY]), scale: [1, stretch] },
  };
}

/** Which parts of a figure are one arm. */
export type ArmParts<Name extends string> = readonly [hand: Name, lower: Name, upper: Name];

/** The whole arm where its hand is from the start: for a body's `rest`. */
export function holdingOut<Name extends string>(arm: Arm, names: ArmParts<Name>, hand: Hand & Partial<Drawn>) {
  const { lower, upper } = reach(arm, hand);
  return { [names[0]]: hand, [names[1]]: lower, [names[2]]: upper } as { [part in Name]?: Partial<Drawn> };
}

/** The arm is set anew every so many frames, so that its joints stay closed on the way. */
const STEP = 2;

/** The poses of an arm whose hand goes this way, told as places by frame. */
export function leading<Name extends string>(
  arm: Arm,
  names: ArmParts<Name>,
  way: Keys<Hand>,
): Record<number, Pose<Name>> {
  const keys = Object.entries(way).map(([frame, hand]) => [+frame, hand] as const);
  const poses: Record<number, Pose<Name>> = {};
  let before = reach(arm, keys[0]![1]);
  const set = (frame: number, hand: Hand): void => {
    const now = reach(arm, hand);
    // The short way round from where the limb was.
    for (const limb of ['upper', 'lower'] as const) now[limb].turn += 360 * Math.round((before[limb].turn - now[limb].turn) / 360);
    before = now;
    const { x, y, turn } = hand;
    poses[frame] = {
      to: Object.fromEntries([[names[0], { x, y, turn }], [names[1], now.lower], [names[2], now.upper]]),
    } as unknown as Pose<Name>;
  };
  keys.forEach(([frame, hand], i) => {
    set(frame, hand);
    const [next, goal] = keys[i + 1] ?? [frame, hand];
    const still = hand.x === goal.x && hand.y === goal.y && hand.turn === goal.turn;
    for (let at = frame + STEP; at < next && !still; at += STEP) {
      const share = (at - frame) / (next - frame);
      const shoulder = mixSpots(hand.shoulder ?? [0, 0], goal.shoulder ?? [0, 0], share);
      set(at, { ...mixAll(hand, goal, share, ['x', 'y', 'turn']), shoulder });
    }
  });
  return poses;
}

/** A limb whose picture is so long and hangs from one joint, turned and stretched to reach the next. */
export const limbBetween = (joint: Spot, next: Spot, long: number) =>
  ({ x: joint[0], y: joint[1], turn: turnTowards(joint, next), scale: [1, distance(joint, next) / long] }) as const;
