/** Arms, legs, hands and feet, and the shadow at the feet. */
import { group, type Ink, limbPath, part, place, type Point, short, sides, smooth, type Width } from './ink.ts';
import type { Skin } from './skin.ts';

export interface LimbLook {
  edge?: string; ew?: number; eb?: number; eo?: number; dy?: number;
  bend?: number; sx?: number; fill?: string; inner?: string;
  /** The upper end fades into the piece beneath it. */
  melt?: boolean;
}

export function limb(
  ink: Ink, id: string, x: number, y: number, rot: number, L: number, w: readonly Width[], fill: string, o: LimbLook = {},
) {
  const d = limbPath(L, w, o.bend || 0);
  return part(
    id,
    ink.soft(d, { fill, edge: o.edge, ew: o.ew || 7, eb: o.eb || 2.6, eo: o.eo ?? .5, dy: o.dy ?? -1 }, o.inner || ''),
    place(x, y, rot, o.sx || 1, 1),
  );
}

/** A piece of arm or leg. Its sides are shaded, its rounded ends are not, so that joints stay smooth. */
export function skinPiece(
  ink: Ink, sk: Partial<Skin>, id: string, x: number, y: number, rot: number, L: number, w: readonly Width[], o: LimbLook = {},
) {
  const W = w.map(sides);
  const m = Math.max(...W.flat());
  const d = limbPath(L, w, o.bend || 0);
  const N = W.length - 1;
  const side = (s: number) => W.map((v, i): Point => [(o.bend || 0) * Math.sin((Math.PI * i) / N) + s * v[s < 0 ? 0 : 1], (L * i) / N]);
  const ext = (P: Point[]): Point[] => [[P[0][0] * .98, P[0][1] - m * .5], ...P, [P[N][0] * .98, P[N][1] + m * .5]];
  const edge = [-1, 1]
    .map(
      (s) =>
        `<path d="${smooth(ext(side(s)), false)}" fill="none" stroke="${o.edge || sk.deep}" stroke-width="${short(m * .42)}" opacity="${o.eo ?? .34}" filter="${ink.blur(short(m * .17))}"/>`,
    )
    .join('');
  return part(
    id,
    `<path d="${d}" fill="${
      o.fill ||
      ink.linear(-m, 0, m, 0, [[0, sk.sh!], [.25, sk.base!], [.48, sk.hi!], [.76, sk.base!], [1, sk.sh!]])
    }"/>` + ink.inside(d, edge + (o.inner || '')),
    place(x, y, rot),
  ).replace(
    /^(<g id="[^"]*"[^>]*>)([\s\S]*)<\/g>$/,
    o.melt ? `$1<g mask="${ink.fade(-W[0][0] * .95, W[0][0] * .25)}">$2</g></g>` : '$1$2</g>',
  );
}

/** Relaxed hand: wrist at the origin, fingers down, thumb on the +x side (s=-1 mirrors it). adult: slimmer palm, longer fingers. */
export function hand(ink: Ink, sk: Skin, id: string, x: number, y: number, rot: number, s = 1, k = 1, adult = 0) {
  const fs = adult
    ? [
        [-5.8, 12.5, 9, 12, 2.35],
        [-2.1, 14.4, 3, 15, 2.5],
        [2, 14.4, -2, 14.6, 2.5],
        [5.7, 12.6, -8, 11.6, 2.35],
      ]
    : [
        [-6.6, 9.6, 11, 7.4, 3.05],
        [-2.4, 11.4, 4, 9.4, 3.25],
        [2.2, 11.4, -3, 9.2, 3.25],
        [6.3, 9.8, -10, 7.4, 3.05],
      ];
  const palm = adult
    ? smooth([
        [-5.4, -5],
        [0, -7],
        [5.4, -5],
        [8, 3],
        [8.2, 12],
        [5, 16],
        [-5, 16],
        [-8.2, 12],
        [-8, 3],
      ])
    : smooth([
        [-6.4, -5],
        [0, -7],
        [6.4, -5],
        [9.6, 3],
        [9.2, 9.5],
        [5, 13],
        [-5, 13],
        [-9.2, 9.5],
        [-9.6, 3],
      ]);
  let o = '';
  for (const f of fs) {
    const q = limbPath(f[3], [f[4], f[4] * 1.04, f[4] * (adult ? .8 : .92)]);
    o += group(
      `<path d="${q}" fill="${ink.linear(-f[4], 0, f[4], 0, [
        [0, sk.deep], [.16, sk.sh], [.42, sk.base], [.66, sk.hi], [1, sk.sh],
      ])}"/><path d="${q}" fill="${ink.linear(0, f[3] * .5, 0, f[3] + f[4], [[0, sk.sh, 0], [1, sk.sh, .9]])}"/>`,
      place(f[0], f[1], f[2]),
    );
  }
  const e = adult ? 3 : 0;
  o += `<path d="${palm}" fill="${ink.linear(0, 4 + e, 0, 13 + e, [[0, sk.base], [.4, sk.base], [1, sk.base, 0]])}"/>`;
  o += ink.inside(
    palm,
    ink.glow(-1, 3 + e * .6, 8.5, 9 + e, sk.hi, 1) +
      `<path d="${smooth(
        [[-8.6, -6], [-10.4 + e * .4, 3], [-9.6 + e * .4, 10]],
        false,
      )}" fill="none" stroke="${sk.deep}" stroke-width="3.4" opacity=".3" filter="${ink.blur(1.3)}"/>`,
  );
  const th = adult ? limbPath(13, [3, 3.2, 2.4], 1) : limbPath(9.2, [3.6, 4, 3.1], 1);
  o += group(
    `<path d="${th}" fill="${sk.deep}" opacity=".5" transform="translate(-1.6 .6)" filter="${ink.blur(1)}"/><path d="${th}" fill="${ink.linear(
      -4, 0, 4, 0, [[0, sk.base], [.45, sk.hi], [1, sk.sh]],
    )}"/>`,
    adult ? place(6, 2, -20) : place(6.8, 3, -24),
  );
  return part(id, `<g mask="${ink.fade(-7, 0)}">${o}</g>`, place(x, y, rot, s * k, k));
}

/** Bare baby foot from the front: ankle at the origin, toes down, big toe on the +x side. */
export function foot(ink: Ink, sk: Skin, id: string, x: number, y: number, rot = 0, s = 1, k = 1) {
  const d = smooth([[-10, -6], [0, -10], [10, -6], [13, 4], [16, 12], [13, 19], [0, 21.5], [-13, 20], [-17.5, 13], [-14, 3]]);
  let o =
    `<path d="${d}" fill="${ink.oval(0, 3, 18, 20, [[0, sk.hi], [.6, sk.base], [1, sk.sh]])}"/>` +
    ink.inside(
      d,
      `<path d="${smooth(
        [[-11, -8], [-14, 3], [-18, 13], [-13, 21], [0, 23], [13, 21], [17, 12], [13, 4], [11, -8]],
        false,
      )}" fill="none" stroke="${sk.deep}" stroke-width="6" opacity=".36" filter="${ink.blur(2.2)}"/>`,
    );
  const toes = [[-13.4, 16.8, 3], [-8.3, 18.4, 3.4], [-2.6, 19.3, 3.7], [3.4, 19.5, 4], [10.4, 18.6, 5.2]];
  for (const t of toes)
    o += `<ellipse cx="${t[0]}" cy="${t[1]}" rx="${t[2]}" ry="${short(t[2] * .92)}" fill="${ink.radial(
      t[0] - .3, t[1] - 1.2, t[2] * 1.3, [[0, sk.hi], [.5, sk.base], [1, sk.sh]],
    )}"/>`;
  return part(id, `<g mask="${ink.fade(-10, 0)}">${o}</g>`, place(x, y, rot, s * k, k));
}

/** The same foot turned to the picture's left; near=1 is the foot nearer to us. */
export function foot34(ink: Ink, sk: Skin, id: string, x: number, y: number, near = 1, k = 1) {
  const d = smooth([
    [-9, -7], [0, -10], [9, -6], [12, 4], [13, 13], [8, 19.5], [-6, 21], [-20, 20], [-25.5, 14.5], [-21, 7],
    [-13, 1.5],
  ]);
  let o =
    `<path d="${d}" fill="${ink.oval(-5, 4, 20, 19, [[0, sk.hi], [.6, sk.base], [1, sk.sh]])}"/>` +
    ink.inside(
      d,
      `<path d="${smooth(
        [[-12, -8], [-13, 1.5], [-22, 7], [-27, 14], [-20, 21], [-6, 22], [9, 20], [14, 13], [12, 3], [10, -8]],
        false,
      )}" fill="none" stroke="${sk.deep}" stroke-width="6" opacity=".36" filter="${ink.blur(2.2)}"/>`,
    );
  const toes = near
    ? [
        [-1.5, 19.6, 2.9],
        [-6.2, 20, 3.2],
        [-11.3, 19.6, 3.5],
        [-16.6, 18, 3.9],
        [-22.6, 14.6, 5.1],
      ]
    : [
        [-26, 10.6, 2.7],
        [-25.2, 13.8, 3.1],
        [-22.6, 16.8, 3.5],
        [-18.6, 18.4, 3.9],
        [-11.4, 18.6, 5.2],
      ];
  for (const t of toes)
    o += `<ellipse cx="${t[0]}" cy="${t[1]}" rx="${t[2]}" ry="${short(t[2] * .92)}" fill="${ink.radial(
      t[0] - .3, t[1] - 1.2, t[2] * 1.3, [[0, sk.hi], [.5, sk.base], [1, sk.sh]],
    )}"/>`;
  return part(id, `<g mask="${ink.fade(-10, 0)}">${o}</g>`, place(x, y, 0, k));
}

/** A hanging arm: shoulder (x,y), angles of its two pieces away from the plumb line (positive = to the picture's right). */
export function reach(x: number, y: number, a1: number, L1: number, a2: number, L2: number) {
  const r = Math.PI / 180;
  const ex = x + Math.sin(a1 * r) * L1;
  const ey = y + Math.cos(a1 * r) * L1;
  return { ex, ey, wx: ex + Math.sin(a2 * r) * L2, wy: ey + Math.cos(a2 * r) * L2 };
}

export const shadow = (ink: Ink, x: number, y: number, rx: number, ry = rx * .17) =>
  `<ellipse id="shadow" cx="${x}" cy="${y}" rx="${rx}" ry="${short(ry)}" fill="${ink.oval(x, y, rx, ry, [
    [0, '#3c4a78', .34],
    [.55, '#3c4a78', .2],
    [1, '#3c4a78', 0],
  ])}"/>`;
