/** Mouths for every mood, their origin in the middle. */
import { type Ink, lens, part, place, type Point, smooth, taper } from './ink.ts';
import { type Skin, SKIN } from './skin.ts';

export type MouthKind =
  'calm' | 'kind' | 'warm' | 'smile' | 'laugh' | 'wonder' | 'yawn' | 'tense' | 'sob' | 'cry' | 'sleepy';
interface MouthLook { lip?: string; lip2?: string; rot?: number; sx?: number }
export function mouth(ink: Ink, kind: MouthKind, x = 0, y = 0, k = 1, sk: Skin = SKIN.peach, o: MouthLook = {}) {
  const inside = (yt: number, yb: number) => ink.linear(0, yt, 0, yb, ['#7d1b33', '#b92d47']);
  const ton = (cx: number, cy: number, rx: number, ry: number) =>
    `<ellipse cx="${cx}" cy="${cy}" rx="${rx}" ry="${ry}" fill="${ink.linear(0, cy - ry, 0, cy + ry, ['#ff9aa0', '#f0656f'])}"/>`;
  const corner = (cx: number, cy: number, s: number) => ink.glow(cx - 1.2 * s, cy + .4, 3.6, 3.2, sk.deep, .28);
  const bowl = (w: number, yt: number, dip: number, h: number, f = .62) =>
    smooth([
      [-w, yt], [-w * .84, yt - .2], [-w * .45, yt + dip * .8], [0, yt + dip], [w * .45, yt + dip * .8],
      [w * .84, yt - .2], [w, yt], [w * .94, yt + h * .24], [w * f, yt + h * .74], [0, yt + h],
      [-w * f, yt + h * .74], [-w * .94, yt + h * .24],
    ]);
  const lipShadow = (w: number, yy: number) =>
    `<path d="${taper(
      [[-w, yy], [-w * .5, yy + .9], [0, yy + 1.2], [w * .5, yy + .9], [w, yy]],
      lens(1.9),
      12,
    )}" fill="${sk.deep}" opacity=".4"/>`;
  const K: Record<MouthKind, () => string> = {
    calm() {
      return (
        `<path d="${taper(
          [[-13, -2.4], [-6.5, 1.8], [0, 3.2], [6.5, 1.8], [13, -2.4]],
          (t) => 1.9 + 1.7 * Math.sin(Math.PI * t),
          18,
        )}" fill="${sk.lip}"/>` +
        corner(-12, -2, 1) +
        corner(12, -2, -1) +
        lipShadow(4.5, 8.4)
      );
    },
    kind() {
      const up: Point[] = [[-14, -2.4], [-7, -3.6], [-2.6, -4.4], [0, -3.4], [2.6, -4.4], [7, -3.6], [14, -2.4]];
      const mid: Point[] = [[-14, -2.4], [-7, 1], [0, 2.2], [7, 1], [14, -2.4]];
      const lo: Point[] = [[10, 2.6], [5, 6.4], [0, 7.4], [-5, 6.4], [-10, 2.6]];
      return (
        `<path d="${smooth([...up, ...lo])}" fill="${ink.linear(0, -4, 0, 7, [sk.lip, o.lip2 || '#f0858c'])}"/><path d="${taper(mid, (t) => .8 + 1.1 * Math.sin(Math.PI * t), 20)}" fill="#8e2b3c"/>` +
        ink.glow(0, 4.4, 4.6, 1.6, '#fff', .5) +
        corner(-14, -2.4, 1) +
        corner(14, -2.4, -1)
      );
    },
    warm() {
      const d = bowl(13, -3.4, 3, 11.5, .62);
      const lc = o.lip || sk.lip;
      return (
        `<path d="${d}" fill="none" stroke="${lc}" stroke-width="2.4" stroke-linejoin="round" opacity=".8"/>` +
        `<path d="${taper([[-8.5, 6.4], [-4.5, 9.6], [0, 10.6], [4.5, 9.6], [8.5, 6.4]], lens(3.6), 16)}" fill="${lc}"/>` +
        `<path d="${d}" fill="${inside(-4, 9)}"/>` +
        ink.inside(
          d,
          `<path d="${smooth([[-13, -6], [0, -1], [13, -6], [9.8, 2], [0, 4], [-9.8, 2]])}" fill="#fff"/>` + ton(0, 9, 6.4, 3.2),
        ) +
        ink.glow(0, 10.4, 3.2, 1, '#fff', .6) +
        corner(-14, -3.4, 1) +
        corner(14, -3.4, -1)
      );
    },
    smile() {
      const d = bowl(13, -3.5, 3, 13.5);
      return (
        `<path d="${d}" fill="${inside(-4, 10)}"/>` +
        ink.inside(
          d,
          `<path d="${smooth([
            [-12, -5], [0, -1], [12, -5], [9, 1.6], [0, 3.4], [-9, 1.6],
          ])}" fill="#fff"/>` + ton(0, 9.5, 7.5, 4.6),
        ) +
        corner(-13, -3.5, 1) +
        corner(13, -3.5, -1) +
        lipShadow(4.5, 14)
      );
    },
    laugh() {
      const d = bowl(18, -8, 3.4, 25, .68);
      return (
        `<path d="${d}" fill="${inside(-8, 17)}"/>` +
        ink.inside(
          d,
          `<path d="${smooth([
            [-18, -10], [0, -5], [18, -10], [13, -1], [0, 1.6], [-13, -1],
          ])}" fill="#fff"/>` + ton(0, 13.5, 11, 7.5),
        ) +
        corner(-18, -8, 1) +
        corner(18, -8, -1)
      );
    },
    wonder() {
      const d = smooth([[0, -6.5], [6.8, -3], [7.4, 4], [0, 9.4], [-7.4, 4], [-6.8, -3]]);
      return (
        `<path d="${d}" fill="${inside(-6, 9)}"/>` +
        ink.inside(
          d,
          `<path d="${smooth([[-8, -8], [8, -8], [5, -3.2], [0, -2.4], [-5, -3.2]])}" fill="#fff"/>` + ton(0, 7.6, 5, 3.6),
        ) +
        lipShadow(4, 13)
      );
    },
    yawn() {
      const d = smooth([[0, -9], [6.8, -6.4], [9, 1], [7, 8.6], [0, 12], [-7, 8.6], [-9, 1], [-6.8, -6.4]]);
      return (
        `<path d="${d}" fill="${inside(-9, 12)}"/>` +
        ink.inside(
          d,
          `<path d="${smooth([
            [-8, -11], [8, -11], [5.4, -5.4], [0, -4.4], [-5.4, -5.4],
          ])}" fill="#fff"/>` + ton(0, 9.6, 6.4, 4.6),
        )
      );
    },
    tense() {
      return (
        `<path d="${taper(
          [[-12.5, 4], [-8.4, -.6], [-3.8, 2.6], [0, .4], [3.8, 2.6], [8.4, -.6], [12.5, 4]],
          (t) => 2 + 1.4 * Math.sin(Math.PI * t),
          30,
        )}" fill="${sk.lip}"/>` + lipShadow(4, 8.6)
      );
    },
    sob() {
      const d = smooth([[-11, 5, 'c'], [-6, -1.2], [0, -3], [6, -1.2], [11, 5, 'c'], [5, 3.9], [0, 5.4], [-5, 3.9]]);
      return (
        `<path d="${d}" fill="${inside(-4, 6)}"/>` +
        ink.inside(d, ton(0, 5, 5, 2.6)) +
        `<path d="${taper([[-6, 8.6], [0, 7.4], [6, 8.6]], lens(2), 8)}" fill="${sk.deep}" opacity=".5"/>`
      );
    },
    cry() {
      const d = smooth([
        [-15, 12, 'c'], [-12.5, -1], [-6, -7], [0, -8.4], [6, -7], [12.5, -1], [15, 12, 'c'], [7.5, 10.6], [0, 12.4],
        [-7.5, 10.6],
      ]);
      return (
        `<path d="${d}" fill="${inside(-8, 13)}"/>` +
        ink.inside(
          d,
          `<path d="${smooth([
            [-10, -10], [10, -10], [6.5, -3.6], [0, -2.8], [-6.5, -3.6],
          ])}" fill="#fff"/>` + ton(0, 11.5, 8.6, 6),
        )
      );
    },
    sleepy() {
      const d = smooth([[-5, 0], [0, -2.4], [5, 0], [3.6, 4], [0, 5.4], [-3.6, 4]]);
      return `<path d="${d}" fill="${inside(-2, 5)}"/>` + lipShadow(3.6, 9);
    },
  };
  return part('mouth', K[kind](), place(x, y, o.rot || 0, k * (o.sx || 1), k));
}
