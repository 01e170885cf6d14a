/** Eyes and brows. */
import { flip, group, type Ink, lens, part, place, type Point, short, smooth, taper } from './ink.ts';
import { type Skin, SKIN } from './skin.ts';

export const IRIS = {
  brown: ['#3a1a0e', '#7a3f1e', '#d08a48', '#ffc37a'], dark: ['#1f1013', '#43252a', '#7d4a44', '#b98068'],
  blue: ['#173a6b', '#2a72bf', '#5fb8ee', '#b4ecff'], green: ['#1d4a33', '#33885a', '#7cc777', '#d6f3a6'],
  amber: ['#4a2208', '#a2591a', '#eda53a', '#ffe08a'], hazel: ['#39331a', '#77702f', '#b8ae58', '#eee6a0'],
};

export interface EyeLook {
  mode?: 'open' | 'shut' | 'smile';
  /** Half the opening's width, its height above and below the middle. */
  w?: number; hu?: number; hl?: number;
  iris?: readonly string[]; ir?: number; iry?: number; look?: readonly [number, number];
  lash?: string; lashes?: number; ll?: number; thick?: number;
  /** How far the upper lid has come down, 0 to 1. */
  lid?: number; droop?: number;
  skin?: Pick<Skin, 'base' | 'sh' | 'deep' | 'rim'>; tilt?: number; k?: number; wet?: number;
}

/** One eye. s=1: the eye on the picture's left (outer corner at the left), s=-1 its mirror. Lights in the iris are never mirrored. */
export function eye(ink: Ink, id: string, x: number, y: number, s: number, o: EyeLook = {}) {
  const {
    w = 23,
    hu = 23.5,
    hl = 20.5,
    iris = IRIS.brown,
    ir = 18.8,
    iry = ir * 1.14,
    look = [0, -.6],
    lash = '#43221a',
    lashes = 2,
    thick = 5,
    lid = 0,
    droop = 0,
    skin = SKIN.peach as Pick<Skin, 'base' | 'sh' | 'deep' | 'rim'>,
    tilt = 4,
    k = 1,
    wet = 0,
    ll = 1,
  } = o;
  const mode = o.mode || 'open';
  const tr = place(x, y, s * tilt, k);
  if (mode === 'shut' || mode === 'smile') {
    const up = mode === 'smile' ? -1 : 1;
    const yy = mode === 'smile' ? 8 : 4;
    const h = mode === 'smile' ? 11 : 9;
    const P = flip(
      [
        [-w + 1, yy - up * 1], [-w * .55, yy + up * h * .72], [0, yy + up * h], [w * .55, yy + up * h * .72],
        [w - 1, yy - up * 1],
      ],
      s,
    );
    let L = '';
    if (lashes)
      for (let i = 0; i < lashes; i++) {
        const a = [
          [-w * .92, yy + up * 3, -w - 5, yy + (up > 0 ? 8 : -1)],
          [-w * .62, yy + up * h * .66, -w * .62 - 5.5, yy + (up > 0 ? h + 5 : -h + 1)],
        ][i];
        L += `<path d="${taper(
          [[a[0] * s, a[1]], [((a[0] + a[2]) / 2) * s, (a[1] + a[3]) / 2 + .8], [a[2] * s, a[3]]],
          (t) => 3.2 * (1 - t) + .5,
          6,
        )}" fill="${lash}"/>`;
      }
    return part(id, `<path d="${taper(P, (t) => 2 + 3 * Math.sin(Math.PI * t), 20)}" fill="${lash}"/>` + L, tr);
  }
  const arc = (a: number, hU = hu, hL = hl): Point => {
    const c = Math.cos(a);
    const si = Math.sin(a);
    return [s * w * Math.sign(c) * Math.abs(c) ** .94, si > 0 ? -hU * si ** .9 : hL * (-si) ** .92];
  };
  const op: Point[] = [];
  for (let i = 0; i < 24; i++) op.push(arc((i / 24) * 2 * Math.PI + .0001));
  const d = smooth(op, true, .34);
  // lid: how far the upper lid comes down (0..1)
  const lidY = -hu + (hu + hl) * lid;
  const [c0, c1, c2, c3] = iris;
  const [lx, ly] = look;
  const irisG = group(
    `<ellipse rx="${ir}" ry="${short(iry)}" fill="${ink.linear(0, -iry, 0, iry, [[0, c0], [.42, c1], [.8, c2], [1, c2]])}"/>` +
      `<ellipse cx="0" cy="${short(iry * .42)}" rx="${short(ir * .66)}" ry="${short(iry * .46)}" fill="${ink.oval(
        0, iry * .5, ir * .7, iry * .5, [[0, c3, .95], [1, c3, 0]],
      )}"/>` +
      `<ellipse rx="${short(ir - .8)}" ry="${short(iry - .8)}" fill="none" stroke="${c0}" stroke-width="1.8" opacity=".55"/>` +
      `<ellipse cy="-.5" rx="${short(ir * .47)}" ry="${short(iry * .5)}" fill="${c0}"/><ellipse cy="-.5" rx="${short(ir * .4)}" ry="${short(iry * .42)}" fill="#150a0a" opacity=".75"/>` +
      `<ellipse cx="${short(-ir * .36)}" cy="${short(-iry * .42)}" rx="${short(ir * .34)}" ry="${short(iry * .33)}" fill="#fff"/><circle cx="${short(ir * .42)}" cy="${short(iry * .4)}" r="${short(ir * .17)}" fill="#fff" opacity=".9"/>` +
      (wet
        ? `<ellipse cx="${short(-ir * .3)}" cy="${short(iry * .42)}" rx="${short(ir * .3)}" ry="${short(iry * .22)}" fill="#fff" opacity=".8"/><ellipse cx="${short(ir * .12)}" cy="${short(iry * .72)}" rx="${short(ir * .5)}" ry="${short(iry * .16)}" fill="#fff" opacity=".6"/>`
        : ''),
    place(lx, ly),
  );
  let inner =
    `<path d="${d}" fill="${ink.linear(0, -hu, 0, hl, [[0, '#e6e6f2'], [.4, '#ffffff'], [1, '#ffffff']])}"/>` +
    part(id + '-iris', irisG) +
    `<path d="${smooth([...op.slice(1, 12).map((p): Point => [p[0] * 1.05, p[1] + 1]), [-s * w * 1.2, -hu * 1.5], [s * w * 1.2, -hu * 1.5]])}" fill="none" stroke="#3a1f38" stroke-width="${short((8 * w) / 23)}" opacity=".3" filter="${ink.blur(short((2.2 * w) / 23))}"/>`;
  let out = '';
  // upper lash line, thickest toward the outer corner
  const top: Point[] = [];
  const bot: Point[] = [];
  const a0 = .06;
  const a1 = Math.PI + .06;
  const S = 18;
  if (lid > 0) {
    const cut = flip(
      [
        [-w - 6, lidY + 3 - droop], [-w * .5, lidY - 1 + droop * .6], [0, lidY - 2 + droop],
        [w * .5, lidY - .5 + droop * .6], [w + 6, lidY + 2 - droop],
      ],
      s,
    );
    const ld = smooth(
      [...cut, [s * (w + 6), -hu - 12] as Point, [s * (-w - 6), -hu - 12] as Point].map((p, i): Point =>
        i === 0 || i > 3 ? [p[0], p[1], 'c'] : p,
      ),
    );
    inner += `<path d="${ld}" fill="${ink.linear(0, -hu - 2, 0, lidY + 1, [
      [0, skin.rim || skin.base],
      [.62, skin.rim || skin.base],
      [1, skin.sh],
    ])}"/>`;
    // lash follows the lowered lid inside the opening
    const at = lidY;
    const xr = w * Math.sqrt(Math.max(0, 1 - (at < 0 ? (at / hu) ** 2 : (at / hl) ** 2)));
    const L = flip(
      [
        [-xr - 2.5, at + 3.5 - droop], [-xr * .5, at - .6 + droop * .6], [0, at - 1.6 + droop],
        [xr * .5, at - .2 + droop * .6], [xr + .5, at + 2.2 - droop],
      ],
      s,
    );
    out += `<path d="${taper(L, (t) => (thick + .6) * (1 - .75 * t) + .8, 20)}" fill="${lash}"/>`;
    if (lashes)
      out += `<path d="${taper(
        [[(-xr - 1) * s, at + 2], [(-xr - 5) * s, at + 3], [(-xr - 9) * s, at + 1.5]],
        (t) => 4.4 * (1 - t) + .4,
        8,
      )}" fill="${lash}"/>`;
    out = `<path d="${d}" fill="none" stroke="${skin.deep}" stroke-width="1.4" opacity=".22"/>` + out;
  } else {
    for (let i = 0; i <= S; i++) {
      const t = i / S;
      const a = a0 + (a1 - a0) * t;
      const p = arc(a);
      const q = [p[0] / (w * w), p[1] / (hu * hu)];
      const l = Math.hypot(...q) || 1;
      const th = .2 + thick * Math.sin(Math.PI * t ** 1.3) ** .8;
      top.push([p[0] + (q[0] / l) * th, p[1] + (q[1] / l) * th]);
      const ti = .8 * Math.sin(Math.PI * t) ** .5;
      bot.push([p[0] - (q[0] / l) * ti, p[1] - (q[1] / l) * ti]);
    }
    out += `<path d="${smooth([...top, ...bot.reverse()], true, .33)}" fill="${lash}"/>`;
    // wing and lashes at the outer corner
    const wing = (a: number, dx: number, dy: number, th: number) => {
      const q = arc(a);
      const x0 = q[0] - s * 1.6;
      const y0 = q[1] - 1;
      return `<path d="${taper(
        [[x0, y0], [x0 - s * dx * .55 * ll, y0 - dy * .32 * ll], [x0 - s * dx * ll, y0 - dy * ll]],
        (t) => th * (1 - t) + .3,
        8,
      )}" fill="${lash}"/>`;
    };
    if (lashes > 0) out += wing(Math.PI - .3, 9, 6.5, 4.4);
    if (lashes > 1) out += wing(Math.PI - .72, 6.5, 8.5, 4);
    if (lashes > 2) out += wing(Math.PI - 1.1, 4, 9, 3.4);
  }
  // soft lower lid
  const lo: Point[] = [];
  for (let i = 0; i <= 8; i++) lo.push(arc(Math.PI + .5 + ((Math.PI - 1) * i) / 8));
  out += `<path d="${taper(lo, lens(1.7), 16)}" fill="${skin.deep}" opacity=".75"/>`;
  return part(id, ink.inside(d, inner) + out, tr);
}

export interface BrowLook { w?: number; col?: string; th?: number; arch?: number; rot?: number; op?: number }
export function brow(id: string, x: number, y: number, s: number, o: BrowLook = {}) {
  const { w = 12, col = '#7a4529', th = 3.2, arch = 2.6, rot = 0, op = 1 } = o;
  const P = flip([[-w, 2.6], [-w * .5, -arch * .55], [0, -arch], [w * .5, -arch * .8], [w, .2]], s);
  return part(
    id,
    `<path d="${taper(P, (t) => .6 + th * Math.sin(Math.PI * (.1 + .8 * t)) ** .8, 18)}" fill="${col}" opacity="${op}"/>`,
    place(x, y, rot * s),
  );
}
