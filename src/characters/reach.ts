/** An arm that follows its hand: elbow and shoulder turn so that nothing comes apart, wherever the hand goes. */
import type { Place } from '../kit/definition.ts';

type Point = readonly [x: number, y: number];

/** For limbs that hang straight down from their upper joint when they are not turned. */
export interface Arm { shoulder: Point; upper: number; lower: number; /** Of the body: the picture's left, -1, or right, 1. */ side: -1 | 1 }

/** Where upper arm and forearm stand when the wrist is at that point. Beyond its length the arm stretches a little. */
export function reach({ shoulder: [x, y], upper, lower, side }: Arm, [wristX, wristY]: Point): { upper: Place; lower: Place } {
  const [dx, dy] = [wristX - x, wristY - y];
  const way = Math.hypot(dx, dy);
  const stretch = Math.max(1, way / (upper + lower));
  const [a, b] = [upper * stretch, lower * stretch];
  const bent = Math.acos(Math.min(1, Math.max(-1, (a * a + way * way - b * b) / (2 * a * way))));
  const straight = Math.atan2(-dx, dy);
  // An elbow hangs, and keeps away from the body.
  const ease = (turn: number): number => -side * Math.sin(turn) + 1.5 * Math.cos(turn);
  const turn = ease(straight + bent) > ease(straight - bent) ? straight + bent : straight - bent;
  const elbow: Point = [x - Math.sin(turn) * a, y + Math.cos(turn) * a];
  const degrees = (angle: number): number => (angle * 180) / Math.PI;
  return {
    upper: { x, y, turn: degrees(turn), scale: [1, stretch] },
    lower: { x: elbow[0], y: elbow[1], turn: degrees(Math.atan2(elbow[0] - wristX, wristY - elbow[1])), scale: [1, stretch] },
  };
}
