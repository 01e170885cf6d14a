/** Pimsy's eyes, whole and in the pieces that blink. */
import { type Point, Ink, lens, part, place, short, smooth, taper } from '../kit/ink.ts';
import { halfOpenEye, openEye, type Opening } from '../../src/characters/pimsy/openings.ts';
import { sk } from './plain.ts';

const LASH = '#43221a';
const IRIS = ['#3a1a0e', '#7a3f1e', '#d08a48', '#ffc37a'] as const;

export type Lid = 'open' | 'half' | 'closed';

/** A point of the opening's edge: 0 is the inner corner, .5 the top, 1 the outer one. */
const edge = ({ wide, up }: Opening, t: number): Point => [wide * Math.cos(Math.PI * t), -up * Math.sin(Math.PI * t)];
const mirrored = (points: readonly Point[], side: number): Point[] => points.map(([x, y]) => [x * side, y]);

/**
 * An eye without its iris, about the middle of the resting iris. `side` 1 has the outer corner on the picture's left.
 */
export function lids(ink: Ink, id: string, opening: Opening, lid: Lid, side = 1): string {
  const { wide, up, down } = opening;
  const lash = (points: readonly Point[], width: number) =>
    `<path d="${taper(mirrored(points, side), (t) => width * (1 - t) + .5, 8)}" fill="${LASH}"/>`;
  const lower: Point[] = [];
  for (let i = 0; i <= 8; i++) {
    const a = Math.PI * (.14 + .72 * i / 8);
    lower.push([wide * Math.cos(a), down * Math.sin(a) + .4]);
  }
  const lowerLid = `<path d="${taper(lower, lens(1.8), 16)}" fill="${sk.deep}" opacity=".8"/>`;
  const white = (d: string, top: number) =>
    `<path d="${d}" fill="${ink.linear(0, top, 0, down, [[0, '#8d6f86'], [.16, '#cfc3d8'], [.42, '#fbfaff'], [1, '#fff']])}"/>`;
  if (lid === 'open') {
    const over: Point[] = [];
    const under: Point[] = [];
    for (let i = 0; i <= 20; i++) {
      // Thin at the inner corner, thickest before the outer one.
      const t = -.03 + i / 20 * 1.05;
      const [x, y] = edge(opening, t);
      const out = Math.hypot(x / wide ** 2, y / up ** 2);
      const thick = .4 + 5.4 * Math.sin(Math.PI * Math.min(1, Math.max(0, i / 20)) ** 1.35) ** .75;
      over.push([x + x / wide ** 2 / out * thick, y + y / up ** 2 / out * thick]);
      under.push([x - x / wide ** 2 / out * .9, y - y / up ** 2 / out * .9]);
    }
    return part(id,
      white(openEye(opening), -up) + lowerLid +
        `<path d="${smooth(mirrored([...over, ...under.reverse()], side), true, .33)}" fill="${LASH}"/>` +
        lash([[-wide + 1, -6], [-wide - 5, -9.5], [-wide - 9.5, -14.5]], 5) +
        lash([[-wide * .84, -up * .58], [-wide - 1.5, -up * .86], [-wide - 4.5, -up - 5.5]], 4.6));
  }
  if (lid === 'half') {
    const rim: Point[] = [[wide + .8, .6], [wide * .5, -2.6], [0, -3.6], [-wide * .5, -2.6], [-wide - 1.6, 1]];
    return part(id,
      `<path d="${openEye(opening)}" fill="${ink.linear(0, -up, 0, 0, [[0, sk.base], [.5, sk.rim ?? sk.base], [1, sk.sh]])}"/>` +
        `<path d="${taper(mirrored([[wide * .8, -up * .62], [0, -up * 1.02], [-wide * .8, -up * .62]], side), lens(1.5), 14)}" fill="${sk.deep}" opacity=".55"/>` +
        white(halfOpenEye(opening), -5) + lowerLid +
        `<path d="${taper(mirrored(rim, side), (t) => 1.6 + 4.4 * t ** .8, 18)}" fill="${LASH}"/>` +
        lash([[-wide, 0], [-wide - 5, .5], [-wide - 10, -2]], 5) + lash([[-wide * .8, -1], [-wide - 2, -2.6], [-wide - 6, -6.5]], 4));
  }
  const rim: Point[] = [[wide - .5, 3.4], [wide * .55, 8.2], [0, 10], [-wide * .55, 8.4], [-wide - .5, 3]];
  return part(id,
    `<path d="${taper(mirrored([[wide * .7, -up * .3], [0, -up * .55], [-wide * .7, -up * .3]], side), lens(1.4), 14)}" fill="${sk.deep}" opacity=".4"/>` +
      `<path d="${taper(mirrored(rim, side), (t) => 2 + 3.4 * Math.sin(Math.PI * (.12 + .76 * t)), 18)}" fill="${LASH}"/>` +
      lash([[-wide + .6, 4], [-wide - 4.5, 6.2], [-wide - 9, 5]], 4.4) + lash([[-wide * .7, 7.8], [-wide - 1, 12], [-wide - 5, 13]], 4));
}

/** The iris with its pupil. The lights stay at the upper left, whichever eye it is. */
export function iris(ink: Ink, id: string, wide = 14, high = 13): string {
  const [dark, deep, warm, light] = IRIS;
  return part(id,
    `<ellipse rx="${wide}" ry="${high}" fill="${ink.linear(0, -high, 0, high, [[0, dark], [.42, deep], [.82, warm], [1, warm]])}"/>` +
      `<ellipse cy="${short(high * .5)}" rx="${short(wide * .68)}" ry="${short(high * .44)}" fill="${ink.oval(0, high * .56, wide * .7, high * .46, [[0, light, .95], [1, light, 0]])}"/>` +
      `<ellipse rx="${short(wide - .7)}" ry="${short(high - .7)}" fill="none" stroke="${dark}" stroke-width="1.5" opacity=".6"/>` +
      `<ellipse cy="-.6" rx="${short(wide * .5)}" ry="${short(high * .54)}" fill="#150a0a"/>` +
      `<ellipse cx="${short(-wide * .36)}" cy="${short(-high * .4)}" rx="${short(wide * .34)}" ry="${short(high * .36)}" fill="#fff"/>` +
      `<circle cx="${short(wide * .44)}" cy="${short(high * .42)}" r="${short(wide * .17)}" fill="#fff" opacity=".92"/>`);
}

export const at = (inner: string, x: number, y: number): string => `<g transform="${place(x, y)}">${inner}</g>`;
