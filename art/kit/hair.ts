/** Hair: its tones, locks and single strands. */
import { lens, type Point, smooth, taper } from './curves.ts';
import type { Ink } from './ink.ts';
import { shape } from './solid.ts';

/** Hair from gloss to the deepest shade. */
export interface Hair {
  gloss: string;
  light: string;
  base: string;
  dark: string;
  deep: string;
}

export const HAIR = {
  chestnut: { gloss: '#e0a06c', light: '#b87445', base: '#8a4e2c', dark: '#65341d', deep: '#472213' },
  black: { gloss: '#8d86b8', light: '#544a6b', base: '#352c45', dark: '#241c30', deep: '#16101f' },
  blond: { gloss: '#fff3bf', light: '#ffd97a', base: '#f4b84a', dark: '#d8902c', deep: '#b06c1c' },
  curl: { gloss: '#9a6a58', light: '#6a4236', base: '#472a24', dark: '#321b17', deep: '#210f0d' },
  brown: { gloss: '#c58f63', light: '#8f5b38', base: '#6a3d24', dark: '#4c2817', deep: '#34190d' },
  ginger: { gloss: '#ffc78a', light: '#f59a52', base: '#e0742f', dark: '#b9531c', deep: '#8f3b12' },
};

interface LockLook {
  /** Where it is lightest and where darkest; else its upper and its lower end. */
  top?: number;
  /**
   * Left out, it is the lowest height found in the outline; 0 counts as given.
   */
  bottom?: number;
  edgeWidth?: number;
  edgeBlur?: number;
  edgeOpacity?: number;
}

/**
 * Fills one closed lock from light at the top through base to dark at the bottom, with a soft edge
 * in the deep tone. The gloss tone is not used here; streaks get their colour from the caller.
 */
export function lock(
  ink: Ink,
  hair: Hair,
  outline: string | readonly Point[],
  { top, bottom, edgeWidth = 7, edgeBlur = 2.6, edgeOpacity = .5 }: LockLook = {},
) {
  const path = typeof outline === 'string' ? outline : smooth(outline);
  // Every second number of a path is taken as a y, which holds for the x y pairs that smooth()
  // writes: 'M0 -5C1 2 3 8 4 9' gives -5 to 9. Arcs, as in ellipse(), carry radii and flags that
  // break the pairing. Curve handles count too, so the range can exceed the visible shape.
  const heights = typeof outline === 'string'
    ? (outline.match(/-?[\d.]+/g) ?? []).map(Number).filter((_, i) => i % 2)
    : outline.map(([, y]) => y);
  const fill = ink.linear(0, top ?? Math.min(...heights), 0, bottom ?? Math.max(...heights), [
    [0, hair.light],
    [.45, hair.base],
    [1, hair.dark],
  ]);
  return ink.soft(path, { fill, edge: { colour: hair.deep, width: edgeWidth, blur: edgeBlur, opacity: edgeOpacity, drop: -1.5 } });
}

export const strand = (points: readonly Point[], width: number, colour: string, opacity = .5) =>
  shape(taper(points, lens(width), points.length < 4 ? 10 : 14), colour, opacity);

/** Bright streaks that run away from the parting. They bend by a share of their length. */
export const gloss = (
  [partingX, partingY]: Point,
  at: readonly (readonly [x: number, y: number, long: number, thick?: number])[],
  colour: string,
  width: number,
  bend = .06,
): string =>
  at.map(([x, y, long, thick = 1]) => {
    const [dx, dy] = [x - partingX, y - partingY];
    // A streak centred exactly on the parting has no direction: 0 / 0 would put NaN in its path.
    const away = Math.hypot(dx, dy);
    const [alongX, alongY] = [dx / away, dy / away];
    // The sign makes streaks on both sides bow upward, and one straight above or below the parting
    // stay straight. With the parting at 0,0, a streak at 30,40 of length 20 runs from 24,32 to
    // 36,48, its middle moved to 30.96,39.28.
    const aside = long * bend * Math.sign(dx);
    return strand(
      [
        [x - alongX * long / 2, y - alongY * long / 2],
        [x + alongY * aside, y - alongX * aside],
        [x + alongX * long / 2, y + alongY * long / 2],
      ],
      width * thick,
      colour,
      .5,
    );
  }).join('');
