/** Hair: its tones, locks and single strands. */
import { type Ink, lens, type Point, smooth, type Soft, taper } from './ink.ts';

/** Hair from gloss to the deepest shade. */
export interface Hair {
  gl: string;
  hi: string;
  base: string;
  dark: string;
  deep: string;
}

export const HAIR = {
  chestnut: { gl: '#e0a06c', hi: '#b87445', base: '#8a4e2c', dark: '#65341d', deep: '#472213' },
  black: { gl: '#8d86b8', hi: '#544a6b', base: '#352c45', dark: '#241c30', deep: '#16101f' },
  blond: { gl: '#fff3bf', hi: '#ffd97a', base: '#f4b84a', dark: '#d8902c', deep: '#b06c1c' },
  curl: { gl: '#9a6a58', hi: '#6a4236', base: '#472a24', dark: '#321b17', deep: '#210f0d' },
  brown: { gl: '#c58f63', hi: '#8f5b38', base: '#6a3d24', dark: '#4c2817', deep: '#34190d' },
  ginger: { gl: '#ffc78a', hi: '#f59a52', base: '#e0742f', dark: '#b9531c', deep: '#8f3b12' },
};

interface LockLook extends Pick<Soft, 'ew' | 'eb' | 'eo'> {
  /** Where it is lightest and where darkest; else its upper and its lower end. */
  y0?: number;
  y1?: number;
}

export function lock(ink: Ink, h: Hair, pts: string | readonly Point[], { y0, y1, ew = 7, eb = 2.6, eo = .5 }: LockLook = {}) {
  const d = typeof pts === 'string' ? pts : smooth(pts);
  const heights = typeof pts === 'string'
    ? (pts.match(/-?[\d.]+/g) ?? []).map(Number).filter((_, i) => i % 2)
    : pts.map((p) => p[1]);
  const fill = ink.linear(0, y0 ?? Math.min(...heights), 0, y1 ?? Math.max(...heights), [[0, h.hi], [.45, h.base], [1, h.dark]]);
  return ink.soft(d, { fill, edge: h.deep, ew, eb, eo, dy: -1.5 });
}

export const strand = (pts: readonly Point[], w: number, col: string, op = .5) =>
  `<path d="${taper(pts, lens(w), pts.length < 4 ? 10 : 14)}" fill="${col}" opacity="${op}"/>`;

/** Bright streaks that run away from the parting. They bend by a share of their length. */
export const gloss = (
  parting: Point,
  at: readonly (readonly [x: number, y: number, long: number, thick?: number])[],
  colour: string,
  width: number,
  bend = .06,
): string =>
  at.map(([x, y, long, thick = 1]) => {
    const [dx, dy] = [x - parting[0], y - parting[1]];
    const away = Math.hypot(dx, dy);
    const [u, v] = [dx / away, dy / away];
    const aside = long * bend * Math.sign(dx);
    return strand(
      [[x - u * long / 2, y - v * long / 2], [x + v * aside, y - u * aside], [x + u * long / 2, y + v * long / 2]],
      width * thick,
      colour,
      .5,
    );
  }).join('');
