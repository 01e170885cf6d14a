/** Outlines that several drawings use. */
import type { Spot } from './geometry.ts';

export const oval = (x: number, y: number, wide: number, high: number): string =>
  `M${x - wide} ${y}a${wide} ${high} 0 1 0 ${2 * wide} 0a${wide} ${high} 0 1 0 ${-2 * wide} 0Z`;

/** A star with four points, `size` from its middle to each. Its sides bend in towards the `waist`. */
export function star(size: number, waist: number, [x, y]: Spot = [0, 0]): string {
  const at = (right: number, down: number): string => `${x + right} ${y + down}`;
  const sides = [[waist, -waist, size, 0], [waist, waist, 0, size], [-waist, waist, -size, 0], [-waist, -waist, 0, -size]] as const;
  return `M${at(0, -size)}${sides.map(([viaX, viaY, toX, toY]) => `Q${at(viaX, viaY)} ${at(toX, toY)}`).join('')}Z`;
}
