/** Upright rectangles: around a path, around something placed, around each other. */
import type { Matrix } from './matrix.ts';

export interface Box {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** Around nothing, until it grows. */
export const noBox = (): Box => ({ left: Infinity, top: Infinity, right: -Infinity, bottom: -Infinity });

export const area = ({ left, top, right, bottom }: Box): number => (right - left) * (bottom - top);

export const overlap = (one: Box, other: Box): boolean =>
  one.left < other.right && other.left < one.right && one.top < other.bottom && other.top < one.bottom;

export const sameBox = (one: Box, other: Box): boolean =>
  one.left === other.left && one.top === other.top && one.right === other.right && one.bottom === other.bottom;

export const union = (one: Box, other: Box): Box => ({
  left: Math.min(one.left, other.left),
  top: Math.min(one.top, other.top),
  right: Math.max(one.right, other.right),
  bottom: Math.max(one.bottom, other.bottom),
});

/** Sets `box` around a rectangle where the matrix puts it. */
export function setAround(box: Box, m: Matrix, x: number, y: number, width: number, height: number): Box {
  const reachX = (Math.abs(m.a) * width + Math.abs(m.c) * height) / 2;
  const reachY = (Math.abs(m.b) * width + Math.abs(m.d) * height) / 2;
  const middleX = m.a * (x + width / 2) + m.c * (y + height / 2) + m.tx;
  const middleY = m.b * (x + width / 2) + m.d * (y + height / 2) + m.ty;
  box.left = middleX - reachX;
  box.top = middleY - reachY;
  box.right = middleX + reachX;
  box.bottom = middleY + reachY;
  return box;
}

/** How many numbers a step of each kind takes. */
const NUMBERS: Record<string, number> = { m: 2, l: 2, t: 2, h: 1, v: 1, q: 4, s: 4, c: 6, a: 7 };

/** Around an SVG path and a margin; generous, for a curve is only known to stay between its handles. Browsers don't tell. */
export function aroundPath(path: string, margin: number): Box {
  let box = noBox();
  const take = (x: number, y: number, reach = 0): void => {
    box = union(box, { left: x - reach - margin, top: y - reach - margin, right: x + reach + margin, bottom: y + reach + margin });
  };
  let [x, y, startX, startY, handleX, handleY] = [0, 0, 0, 0, 0, 0];
  for (const [, letter, text] of path.matchAll(/([a-df-z])([^a-df-z]*)/gi)) {
    const kind = letter!.toLowerCase();
    const numbers = text!.match(/[-+]?(\d*\.\d+|\d+)(e[-+]?\d+)?/gi)?.map(Number) ?? [];
    if (kind === 'z') [x, y] = [startX, startY];
    for (let at = 0; at < numbers.length; at += NUMBERS[kind]!) {
      const step = numbers.slice(at, at + NUMBERS[kind]!);
      const [fromX, fromY] = [x, y];
      const [originX, originY] = letter === kind ? [x, y] : [0, 0];
      // A smooth curve mirrors the handle before.
      if (kind === 's' || kind === 't') take(handleX = 2 * x - handleX, handleY = 2 * y - handleY);
      if (kind !== 'v') x = originX + step.at(kind === 'h' ? -1 : -2)!;
      if (kind !== 'h') y = originY + step.at(-1)!;
      take(x, y);
      if (kind === 'm' && at === 0) [startX, startY] = [x, y];
      if (kind === 'a') take((fromX + x) / 2, (fromY + y) / 2, arcReach(step, Math.hypot(x - fromX, y - fromY)));
      else for (let i = 0; i < step.length - 2; i += 2) take(handleX = originX + step[i]!, handleY = originY + step[i + 1]!);
    }
  }
  return box;
}

/** How far an arc can get from the middle between its ends. */
function arcReach([across, down, , isLarge]: number[], chord: number): number {
  const [short, long] = [Math.min(across!, down!), Math.max(across!, down!)];
  return short > 0 ? Math.max(isLarge ? 2 * long : 0, (chord / 2) * (long / short)) : 0;
}
