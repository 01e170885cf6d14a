/** Points, angles and scales, for whoever works out where a part stands. */
import type { Place } from '../kit/definition.ts';

export type Spot = readonly [x: number, y: number];

export const radians = (degrees: number): number => (degrees * Math.PI) / 180;
export const degreesOf = (radians: number): number => (radians * 180) / Math.PI;

/** Where a point gets when it turns about another one. */
export function turned([x, y]: Spot, [aboutX, aboutY]: Spot, degrees: number): [x: number, y: number] {
  const [cos, sin] = [Math.cos(radians(degrees)), Math.sin(radians(degrees))];
  const [right, down] = [x - aboutX, y - aboutY];
  return [aboutX + right * cos - down * sin, aboutY + right * sin + down * cos];
}

/** The turn at which something that hangs down from one point reaches towards another. */
export const turnTowards = ([x, y]: Spot, [toX, toY]: Spot): number => degreesOf(Math.atan2(x - toX, toY - y));

export const distance = ([x, y]: Spot, [toX, toY]: Spot): number => Math.hypot(toX - x, toY - y);

export const bothScales = (scale: Place['scale'] = 1): readonly [across: number, down: number] =>
  typeof scale === 'number' ? [scale, scale] : scale;
