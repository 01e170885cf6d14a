/** Arms that follow their hands: elbow and shoulder turn so that nothing comes apart, wherever the hand goes. */
import type { Place } from '../kit/definition.ts';
import { turned } from '../library/geometry.ts';
import type { Pose } from './figure.ts';

type Point = readonly [x: number, y: number];

/** For limbs that hang straight down from their upper joint when they are not turned. */
export interface Arm {
  shoulder: Point;
  upper: number;
  lower: number;
  /** Of the body: the picture's left, -1, or right, 1. */
  side: -1 | 1;
  /** Where the wrist lies in the hand's own measure. */
  wrist: Point;
  /** The elbow stays out, away from the body, even where it could hang lower. */
  akimbo?: boolean;
}

/** Where a hand is. The shoulder may have moved with the body. */
export interface Hand {
  x: number;
  y: number;
  turn: number;
  shoulder?: Point;
}

export const wristOf = ({ wrist: [right, down] }: Pick<Arm, 'wrist'>, { x, y, turn }: Hand): Point =>
  turned([x + right, y + down], [x, y], turn);

/** Where upper arm and forearm stand while the hand is there. Beyond its length the arm stretches a little. */
export function reach(arm: Arm, hand: Hand): { upper: Place & { turn: number }; lower: Place & { turn: number } } {
  const { upper, lower, side } = arm;
  const [x, y] = [arm.shoulder[0] + (hand.shoulder?.[0] ?? 0), arm.shoulder[1] + (hand.shoulder?.[1] ?? 0)];
  const [wristX, wristY] = wristOf(arm, hand);
  const [dx, dy] = [wristX - x, wristY - y];
  const way = Math.hypot(dx, dy);
  const stretch = Math.max(1, way / (upper + lower));
  const [a, b] = [upper * stretch, lower * stretch];
  const bent = Math.acos(Math.min(1, Math.max(-1, (a * a + way * way - b * b) / (2 * a * way))));
  const straight = Math.atan2(-dx, dy);
  // An elbow hangs, and keeps away from the body.
  const ease = (turn: number): number => -side * Math.sin(turn) + (arm.akimbo ? 0 : 1.5) * Math.cos(turn);
  const turn = ease(straight + bent) > ease(straight - bent) ? straight + bent : straight - bent;
  const elbow: Point = [x - Math.sin(turn) * a, y + Math.cos(turn) * a];
  const degrees = (angle: number): number => (angle * 180) / Math.PI;
  return {
    upper: { x, y, turn: degrees(turn), scale: [1, stretch] },
    lower: { x: elbow[0], y: elbow[1], turn: degrees(Math.atan2(elbow[0] - wristX, wristY - elbow[1])), scale: [1, stretch] },
  };
}

/** The arm is set anew every so many frames, so that its joints stay closed on the way. */
const STEP = 2;

/** The poses of an arm whose hand goes this way, told as places by frame. `names` are hand, forearm and upper arm. */
export function leading<Name extends string>(
  arm: Arm,
  names: readonly [hand: Name, lower: Name, upper: Name],
  way: Readonly<Record<number, Hand>>,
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
      const mix = (a: number, b: number): number => a + ((b - a) * (at - frame)) / (next - frame);
      const [from, to] = [hand.shoulder ?? [0, 0], goal.shoulder ?? [0, 0]];
      set(at, {
        x: mix(hand.x, goal.x),
        y: mix(hand.y, goal.y),
        turn: mix(hand.turn, goal.turn),
        shoulder: [mix(from[0], to[0]), mix(from[1], to[1])],
      });
    }
  });
  return poses;
}

/** Several acts at once. */
export function together<Name extends string>(...all: readonly Readonly<Record<number, Pose<Name>>>[]): Record<number, Pose<Name>> {
  const merged: Record<number, Pose<Name>> = {};
  for (const poses of all) {
    for (const [frame, pose] of Object.entries(poses)) {
      const before = merged[+frame];
      merged[+frame] = { ...before, ...pose, to: { ...before?.to, ...pose.to } } as Pose<Name>;
    }
  }
  return merged;
}
