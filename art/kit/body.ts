/** Skin from light to line; blush and lips go with it. */
import {
  type Point, short, smooth, flip, type Width, sides, limbPath, taper, lens, type Soft, Ink, part, group,
  place,
} from './ink.ts';

/**
 * Two shades are optional: the eyelid uses base where rim is absent, and blush uses an opacity of
 * .5 where bo is absent.
 */
export interface Skin {
  hi: string; base: string; rim?: string; sh: string; deep: string;
  line: string; blush: string; lip: string; bo?: number;
}

/**
 * The table has no declared type, so a misspelt or missing shade is reported only where an entry
 * is passed on as a Skin. The two darkest skins set bo, which makes their blush fainter than the
 * usual .5.
 */
export const SKIN = {
  peach: {
    hi: '#fff1e6', base: '#ffdcc4', rim: '#ffd0b3', sh: '#fbbd9c', deep: '#ec9270', line: '#d5745a', blush: '#ff7f86',
    lip: '#d9526a',
  },
  fair: { hi: '#fff4ec', base: '#ffe3d3', sh: '#f9c3ac', deep: '#e99a82', line: '#cf7965', blush: '#ff8b93', lip: '#d9526a' },
  gold: { hi: '#ffedd2', base: '#fbd5a9', sh: '#eeb27e', deep: '#d58c56', line: '#b96d40', blush: '#f98a74', lip: '#c94f52' },
  tan: { hi: '#f9d3ab', base: '#e9b385', sh: '#d08f5f', deep: '#ad6a3f', line: '#8f5030', blush: '#ee7463', lip: '#b9434a' },
  brown: {
    hi: '#dfa579', base: '#c68558', sh: '#a6653c', deep: '#814627', line: '#68351d', bo: .42, blush: '#dc6250',
    lip: '#a83a44',
  },
  deep: {
    hi: '#b07854', base: '#925a3a', sh: '#734026', deep: '#522a18', line: '#40200f', bo: .36, blush: '#d0604e',
    lip: '#9c3540',
  },
};
/** Hair from gloss to the deepest shade. */
interface Hair { gl: string; hi: string; base: string; dark: string; deep: string }

/**
 * lock builds its fill from hi, base and dark and its edge from deep; gl is not part of that and
 * is there for strands laid on top.
 */
export const HAIR = {
  chestnut: { gl: '#e0a06c', hi: '#b87445', base: '#8a4e2c', dark: '#65341d', deep: '#472213' },
  black: { gl: '#8d86b8', hi: '#544a6b', base: '#352c45', dark: '#241c30', deep: '#16101f' },
  blond: { gl: '#fff3bf', hi: '#ffd97a', base: '#f4b84a', dark: '#d8902c', deep: '#b06c1c' },
  curl: { gl: '#9a6a58', hi: '#6a4236', base: '#472a24', dark: '#321b17', deep: '#210f0d' },
  brown: { gl: '#c58f63', hi: '#8f5b38', base: '#6a3d24', dark: '#4c2817', deep: '#34190d' },
  ginger: { gl: '#ffc78a', hi: '#f59a52', base: '#e0742f', dark: '#b9531c', deep: '#8f3b12' },
};
/**
 * Four colours from dark to light, and the order matters: eye takes the first for the rim and
 * pupil, the next two for the body of the iris and the last for the glow at its foot. The type
 * does not enforce the count.
 */
export const IRIS = {
  brown: ['#3a1a0e', '#7a3f1e', '#d08a48', '#ffc37a'], dark: ['#1f1013', '#43252a', '#7d4a44', '#b98068'],
  blue: ['#173a6b', '#2a72bf', '#5fb8ee', '#b4ecff'], green: ['#1d4a33', '#33885a', '#7cc777', '#d6f3a6'],
  amber: ['#4a2208', '#a2591a', '#eda53a', '#ffe08a'], hazel: ['#39331a', '#77702f', '#b8ae58', '#eee6a0'],
};

/* ---------- eyes ---------- */
export interface EyeLook {
  /**
   * Left out, it means open. The other two modes draw a single curved line with lashes and ignore
   * the iris, lid and skin settings.
   */
  mode?: 'open' | 'shut' | 'smile';
  /** Half the opening's width, its height above and below the middle. */
  w?: number; hu?: number; hl?: number;
  /**
   * look shifts the iris from the middle of the eye and is not mirrored by s, so the same value
   * given to both eyes turns them the same way.
   */
  iris?: readonly string[]; ir?: number; iry?: number; look?: readonly [number, number];
  lash?: string; lashes?: number; ll?: number; thick?: number;
  /** How far the upper lid has come down, 0 to 1. */
  lid?: number; droop?: number;
  /**
   * tilt is in degrees and is mirrored by s; k scales the whole eye. Any nonzero wet adds two more
   * lights low in the iris.
   */
  skin?: Pick<Skin, 'base' | 'sh' | 'deep' | 'rim'>; tilt?: number; k?: number; wet?: number;
}

// One eye. s=1: the eye on the picture's left (outer corner at the left), s=-1 its mirror. Lights in the iris are never mirrored.
export function eye(ink: Ink, id: string, x: number, y: number, s: number, o: EyeLook = {}) {
  // Defaults are evaluated in order, so iry has to stay after ir: an ir of 10 alone gives an iry
  // of 11.4.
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
    // y grows downward, so up = -1 bows the line upward. Shut has its ends at 3 and its middle at
    // 13; smile has its ends at 9 and its middle at -3.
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
        // Root x and y, then tip x and y, with the lash nearest the outer corner first. These x
        // values are not mirrored yet; that happens below, where the midpoint is also lowered by
        // .8 to give the lash a slight bow.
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
  // A point on the opening's edge: angle 0 is the inner corner, a quarter turn the top, a half
  // turn the outer corner. Powers just under 1 make the shape a little fuller than an ellipse. A
  // negative number to a fractional power is NaN, hence the sign and absolute value for x and the
  // separate branch for the lower half.
  const arc = (a: number, hU = hu, hL = hl): Point => {
    const c = Math.cos(a);
    const si = Math.sin(a);
    return [s * w * Math.sign(c) * Math.abs(c) ** .94, si > 0 ? -hU * si ** .9 : hL * (-si) ** .92];
  };
  const op: Point[] = [];
  // The tiny offset keeps the samples off the exact axes, where the sign of x or the choice of
  // half would hang on rounding. Samples 1 to 11 are the upper half, which the lid's shadow relies
  // on further down.
  for (let i = 0; i < 24; i++) op.push(arc((i / 24) * 2 * Math.PI + .0001));
  const d = smooth(op, true, .34);
  // lid: how far the upper lid comes down (0..1)
  const lidY = -hu + (hu + hl) * lid;
  const [c0, c1, c2, c3] = iris;
  const [lx, ly] = look;
  // Painted from the back: body, glow, rim, pupil, lights. All sizes derive from ir and iry, so a
  // resized iris keeps its proportions.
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
  // Whatever goes into inner is clipped to the opening at the end, so the iris may be larger than
  // the eye. The last path is the blurred shadow beneath the upper lid: it follows samples 1 to 11
  // and closes well above the eye, where the clip removes it.
  let inner =
    `<path d="${d}" fill="${ink.linear(0, -hu, 0, hl, [[0, '#e6e6f2'], [.4, '#ffffff'], [1, '#ffffff']])}"/>` +
    part(id + '-iris', irisG) +
    `<path d="${smooth([...op.slice(1, 12).map((p): Point => [p[0] * 1.05, p[1] + 1]), [-s * w * 1.2, -hu * 1.5], [s * w * 1.2, -hu * 1.5]])}" fill="none" stroke="#3a1f38" stroke-width="${short((8 * w) / 23)}" opacity=".3" filter="${ink.blur(short((2.2 * w) / 23))}"/>`;
  // Collects what may reach beyond the opening, such as lashes and lid lines; it is painted after
  // inner and is not clipped.
  let out = '';
  // upper lash line, thickest toward the outer corner
  const top: Point[] = [];
  const bot: Point[] = [];
  const a0 = .06;
  const a1 = Math.PI + .06;
  const S = 18;
  // With the default heights a lid of .5 puts lidY at -23.5 + 44 * .5 = -1.5. Any lid above 0
  // takes this branch, which has its own lash line; the full one would float above the lowered
  // lid.
  if (lid > 0) {
    // The lower edge of the lid. droop raises its ends and lowers its middle: at 0 the edge is
    // arched, at 2.5 the outer end and the middle are level, and beyond that it sags.
    const cut = flip(
      [
        [-w - 6, lidY + 3 - droop], [-w * .5, lidY - 1 + droop * .6], [0, lidY - 2 + droop],
        [w * .5, lidY - .5 + droop * .6], [w + 6, lidY + 2 - droop],
      ],
      s,
    );
    // Closes the lid over the top of the eye. The five points of the edge come first, so index 0
    // and everything from 4 on are the corners, while 1 to 3 stay smooth. Changing the number of
    // points in cut means changing this test.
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
    // Half the opening's width at the lid's height, taken from an ellipse, so that the lash line
    // shortens as the lid falls. A lid of .8 gives a height of 11.7 and a half width of about 18.9
    // instead of 23. The floor of 0 avoids the root of a negative number for a lid beyond 1.
    const xr = w * Math.sqrt(Math.max(0, 1 - (at < 0 ? (at / hu) ** 2 : (at / hl) ** 2)));
    const L = flip(
      [
        [-xr - 2.5, at + 3.5 - droop], [-xr * .5, at - .6 + droop * .6], [0, at - 1.6 + droop],
        [xr * .5, at - .2 + droop * .6], [xr + .5, at + 2.2 - droop],
      ],
      s,
    );
    // Starts at the outer corner: with the default thick it is 6.4 wide there and 2.2 at the inner
    // end.
    out += `<path d="${taper(L, (t) => (thick + .6) * (1 - .75 * t) + .8, 20)}" fill="${lash}"/>`;
    // A lowered lid gets one corner lash, whatever the count in lashes.
    if (lashes)
      out += `<path d="${taper(
        [[(-xr - 1) * s, at + 2], [(-xr - 5) * s, at + 3], [(-xr - 9) * s, at + 1.5]],
        (t) => 4.4 * (1 - t) + .4,
        8,
      )}" fill="${lash}"/>`;
    // Put in front of the string so that the faint outline of the whole opening lies beneath the
    // lashes.
    out = `<path d="${d}" fill="none" stroke="${skin.deep}" stroke-width="1.4" opacity=".22"/>` + out;
  } else {
    // Walks from just above the inner corner to just past the outer one, collecting the outer edge
    // of the lash line in top and the inner edge in bot.
    for (let i = 0; i <= S; i++) {
      const t = i / S;
      const a = a0 + (a1 - a0) * t;
      const p = arc(a);
      // The direction straight out from an ellipse at p, brought to length 1 below. The fallback
      // of 1 prevents a division by zero.
      const q = [p[0] / (w * w), p[1] / (hu * hu)];
      const l = Math.hypot(...q) || 1;
      // Raising t to 1.3 moves the thickest place from the middle to about t = .59, nearer the
      // outer corner, where the default comes to 5.2.
      const th = .2 + thick * Math.sin(Math.PI * t ** 1.3) ** .8;
      top.push([p[0] + (q[0] / l) * th, p[1] + (q[1] / l) * th]);
      const ti = .8 * Math.sin(Math.PI * t) ** .5;
      bot.push([p[0] - (q[0] / l) * ti, p[1] - (q[1] / l) * ti]);
    }
    // The inner edge has to run backwards so that both edges form one closed ring.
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
    // Each further lash sits higher along the lid and stands steeper: less reach outward, more
    // upward.
    if (lashes > 0) out += wing(Math.PI - .3, 9, 6.5, 4.4);
    if (lashes > 1) out += wing(Math.PI - .72, 6.5, 8.5, 4);
    if (lashes > 2) out += wing(Math.PI - 1.1, 4, 9, 3.4);
  }
  // soft lower lid
  const lo: Point[] = [];
  // The lower half of the edge, stopping half a radian short of either corner so that the line
  // does not meet the lashes.
  for (let i = 0; i <= 8; i++) lo.push(arc(Math.PI + .5 + ((Math.PI - 1) * i) / 8));
  out += `<path d="${taper(lo, lens(1.7), 16)}" fill="${skin.deep}" opacity=".75"/>`;
  return part(id, ink.inside(d, inner) + out, tr);
}
export interface BrowLook { w?: number; col?: string; th?: number; arch?: number; rot?: number; op?: number }
/**
 * Starts at the outer end for s = 1. The sine covers only .1 to .9 of its half wave, so the ends
 * stay blunt: by default about 1.85 wide against 3.8 in the middle.
 */
export function brow(id: string, x: number, y: number, s: number, o: BrowLook = {}) {
  const { w = 12, col = '#7a4529', th = 3.2, arch = 2.6, rot = 0, op = 1 } = o;
  const P = flip([[-w, 2.6], [-w * .5, -arch * .55], [0, -arch], [w * .5, -arch * .8], [w, .2]], s);
  return part(
    id,
    `<path d="${taper(P, (t) => .6 + th * Math.sin(Math.PI * (.1 + .8 * t)) ** .8, 18)}" fill="${col}" opacity="${op}"/>`,
    place(x, y, rot * s),
  );
}

/* ---------- mouths (origin in the middle of the mouth) ---------- */
export type MouthKind =
  'calm' | 'kind' | 'warm' | 'smile' | 'laugh' | 'wonder' | 'yawn' | 'tense' | 'sob' | 'cry' | 'sleepy';
/**
 * lip is read by warm alone and lip2 by kind alone. sx stretches the width without changing the
 * height.
 */
interface MouthLook { lip?: string; lip2?: string; rot?: number; sx?: number }
/**
 * Each kind is a function in K and just the requested one runs, so ink is not asked for the
 * gradients and clips of the others. The part is named 'mouth' whatever the kind, so one can
 * replace another.
 */
export function mouth(ink: Ink, kind: MouthKind, x = 0, y = 0, k = 1, sk: Skin = SKIN.peach, o: MouthLook = {}) {
  const inside = (yt: number, yb: number) => ink.linear(0, yt, 0, yb, ['#7d1b33', '#b92d47']);
  // The tongue. Callers place it so low that clipping to the mouth cuts off its lower edge.
  const ton = (cx: number, cy: number, rx: number, ry: number) =>
    `<ellipse cx="${cx}" cy="${cy}" rx="${rx}" ry="${ry}" fill="${ink.linear(0, cy - ry, 0, cy + ry, ['#ff9aa0', '#f0656f'])}"/>`;
  // A soft shade at a corner of the mouth, moved 1.2 outward: s is 1 for the left corner and -1
  // for the right.
  const corner = (cx: number, cy: number, s: number) => ink.glow(cx - 1.2 * s, cy + .4, 3.6, 3.2, sk.deep, .28);
  // An open mouth with its corners at yt, the upper edge sagging by dip and the lowest point at yt
  // + h. f sets how broad the bottom is. For smile the corners are at -3.5, the upper edge dips to
  // -.5, the bottom is at 10, and at 6.49 the mouth is still 8.06 wide to each side.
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
  // The Record type demands an entry for every MouthKind, so a new kind does not compile until it
  // has a drawing.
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
      // Listed from right to left, so that it continues the upper lip into one closed outline.
      const lo: Point[] = [[10, 2.6], [5, 6.4], [0, 7.4], [-5, 6.4], [-10, 2.6]];
      return (
        `<path d="${smooth([...up, ...lo])}" fill="${ink.linear(0, -4, 0, 7, [sk.lip, o.lip2 || '#f0858c'])}"/><path d="${taper(mid, (t) => .8 + 1.1 * Math.sin(Math.PI * t), 20)}" fill="#8e2b3c"/>` +
        ink.glow(0, 4.4, 4.6, 1.6, '#fff', .5) +
        corner(-14, -2.4, 1) +
        corner(14, -2.4, -1)
      );
    },
    warm() {
      // The lip stroke and lower lip are painted before the opening, which covers the inner half
      // of the stroke and leaves 1.2 of its 2.4 showing.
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
    // The teeth start above the upper edge and overlap it on purpose: the clip trims them to the
    // curve of the lip. The other mouths with teeth work the same way.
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
    // The corners are sharp and lie below the upper edge, which turns the mouth down. The lower
    // edge stays nearly flat, so there is room for a tongue but no teeth.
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
    // Too small for teeth or tongue, so it needs no clip.
    sleepy() {
      const d = smooth([[-5, 0], [0, -2.4], [5, 0], [3.6, 4], [0, 5.4], [-3.6, 4]]);
      return `<path d="${d}" fill="${inside(-2, 5)}"/>` + lipShadow(3.6, 9);
    },
  };
  return part('mouth', K[kind](), place(x, y, o.rot || 0, k * (o.sx || 1), k));
}
export const nose = (ink: Ink, sk: Skin, x = 0, y = -24, k = 1) =>
  part(
    'nose',
    ink.glow(0, -3, 6, 5, sk.hi, .9) +
      `<path d="${taper(
        [[-5, -.4], [-2.7, 1.4], [0, 2.1], [2.7, 1.4], [5, -.4]],
        lens(2.5),
        16,
      )}" fill="${sk.line}" opacity=".7"/>`,
    place(x, y, 0, k),
  );
/**
 * The default opacity depends on the skin: .42 for brown, .36 for deep, .5 where bo is not set.
 */
export const blush = (ink: Ink, sk: Skin, x: number, y: number, rx = 19, ry = 12, o = sk.bo || .5) => ink.glow(x, y, rx, ry, sk.blush, o);

/* ---------- limbs, hands, feet ---------- */
export interface LimbLook {
  /**
   * limb reads all of these but fill, which it takes as an argument. skinPiece uses edge and eo
   * but sets the width and blur of its shading from the piece's own thickness.
   */
  edge?: string; ew?: number; eb?: number; eo?: number; dy?: number;
  bend?: number; sx?: number; fill?: string; inner?: string;
  /** The upper end fades into the piece beneath it. */
  melt?: boolean;
}
/**
 * The piece is built hanging down from the origin and then turned and placed, so x and y are its
 * upper joint. An eo or dy of 0 is kept, while 0 for ew or eb falls back to the default.
 */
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
// A piece of arm or leg. Its sides are shaded, its rounded ends are not, so that joints stay smooth.
export function skinPiece(
  ink: Ink, sk: Partial<Skin>, id: string, x: number, y: number, rot: number, L: number, w: readonly Width[], o: LimbLook = {},
) {
  // Brings every width to a left and right pair. At least two widths are needed, since N divides
  // below. Without a fill in o, the skin must provide sh, base and hi.
  const W = w.map(sides);
  const m = Math.max(...W.flat());
  const d = limbPath(L, w, o.bend || 0);
  const N = W.length - 1;
  // One side of the piece as points, s = -1 for the left. The sine adds the bend, nothing at the
  // ends and all of it halfway, to match the outline in d.
  const side = (s: number) => W.map((v, i): Point => [(o.bend || 0) * Math.sin((Math.PI * i) / N) + s * v[s < 0 ? 0 : 1], (L * i) / N]);
  // Runs the side on past both ends by half the greatest width, so that the stroke does not stop
  // or curl round inside the rounded ends.
  const ext = (P: Point[]): Point[] => [[P[0][0] * .98, P[0][1] - m * .5], ...P, [P[N][0] * .98, P[N][1] + m * .5]];
  const edge = [-1, 1]
    .map(
      (s) =>
        `<path d="${smooth(ext(side(s)), false)}" fill="none" stroke="${o.edge || sk.deep}" stroke-width="${short(m * .42)}" opacity="${o.eo ?? .34}" filter="${ink.blur(short(m * .17))}"/>`,
    )
    .join('');
  // For melt the finished group is opened again and its content wrapped in a mask, which leaves
  // the id and placement on the outer group. The pattern relies on part returning a single g
  // element that begins with its id. A first width of 12 fades from -11.4 to 3.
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
// Relaxed hand: wrist at the origin, fingers down, thumb on the +x side (s=-1 mirrors it). adult: slimmer palm, longer fingers.
export function hand(ink: Ink, sk: Skin, id: string, x: number, y: number, rot: number, s = 1, k = 1, adult = 0) {
  // A row is the finger's root x and y, its turn, length and half width. The outer fingers turn
  // away from the middle ones to spread the hand.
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
  // Fingers first, then the palm over their roots, then the thumb on top.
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
  // The adult palm ends at 16 instead of 13, so its shading moves down by the same 3.
  const e = adult ? 3 : 0;
  // Solid down to 7.6 on a child's hand and clear at 13, so the palm melts into the fingers
  // without an edge across the knuckles.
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
  // A blurred darker copy, shifted a little toward the palm, lies under the thumb and lifts it off
  // the hand.
  o += group(
    `<path d="${th}" fill="${sk.deep}" opacity=".5" transform="translate(-1.6 .6)" filter="${ink.blur(1)}"/><path d="${th}" fill="${ink.linear(
      -4, 0, 4, 0, [[0, sk.base], [.45, sk.hi], [1, sk.sh]],
    )}"/>`,
    adult ? place(6, 2, -20) : place(6.8, 3, -24),
  );
  // The wrist fades in between -7 and 0 so that it blends with the arm. Here mirroring is a
  // negative horizontal scale, so the shading flips along with the shape.
  return part(id, `<g mask="${ink.fade(-7, 0)}">${o}</g>`, place(x, y, rot, s * k, k));
}
// Bare baby foot from the front: ankle at the origin, toes down, big toe on the +x side.
export function foot(ink: Ink, sk: Skin, id: string, x: number, y: number, rot = 0, s = 1, k = 1) {
  const d = smooth([[-10, -6], [0, -10], [10, -6], [13, 4], [16, 12], [13, 19], [0, 21.5], [-13, 20], [-17.5, 13], [-14, 3]]);
  // The shading follows the sides and the sole as an open line and skips the ankle, which fades
  // into the leg. The clip keeps the inner part of the stroke.
  let o =
    `<path d="${d}" fill="${ink.oval(0, 3, 18, 20, [[0, sk.hi], [.6, sk.base], [1, sk.sh]])}"/>` +
    ink.inside(
      d,
      `<path d="${smooth(
        [[-11, -8], [-14, 3], [-18, 13], [-13, 21], [0, 23], [13, 21], [17, 12], [13, 4], [11, -8]],
        false,
      )}" fill="none" stroke="${sk.deep}" stroke-width="6" opacity=".36" filter="${ink.blur(2.2)}"/>`,
    );
  // x, y and radius, from the smallest toe to the big one, so each overlaps the one before it.
  const toes = [[-13.4, 16.8, 3], [-8.3, 18.4, 3.4], [-2.6, 19.3, 3.7], [3.4, 19.5, 4], [10.4, 18.6, 5.2]];
  for (const t of toes)
    o += `<ellipse cx="${t[0]}" cy="${t[1]}" rx="${t[2]}" ry="${short(t[2] * .92)}" fill="${ink.radial(
      t[0] - .3, t[1] - 1.2, t[2] * 1.3, [[0, sk.hi], [.5, sk.base], [1, sk.sh]],
    )}"/>`;
  return part(id, `<g mask="${ink.fade(-10, 0)}">${o}</g>`, place(x, y, rot, s * k, k));
}
// The same foot turned to the picture's left; near=1 is the foot nearer to us.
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
  // Two sets, as the order across the picture differs: on the near foot the big toe is farthest
  // left, on the other the small toes are. In both the big toe comes last and lies on top.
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
// A hanging arm: shoulder (x,y), angles of its two pieces away from the plumb line (positive = to the picture's right)
export function reach(x: number, y: number, a1: number, L1: number, a2: number, L2: number) {
  // Returns the elbow as ex, ey and the wrist as wx, wy. The second angle is not added to the
  // first. From 0, 0 with 30 degrees over 40 and then 0 over 30, the elbow is at 20, 34.64 and the
  // wrist at 20, 64.64.
  const r = Math.PI / 180;
  const ex = x + Math.sin(a1 * r) * L1;
  const ey = y + Math.cos(a1 * r) * L1;
  return { ex, ey, wx: ex + Math.sin(a2 * r) * L2, wy: ey + Math.cos(a2 * r) * L2 };
}
/**
 * Without ry the shadow is 17 high for an rx of 100. The gradient uses the same centre and radii
 * as the ellipse, so it reaches full transparency right at the edge.
 */
export const shadow = (ink: Ink, x: number, y: number, rx: number, ry = rx * .17) =>
  `<ellipse id="shadow" cx="${x}" cy="${y}" rx="${rx}" ry="${short(ry)}" fill="${ink.oval(x, y, rx, ry, [
    [0, '#3c4a78', .34],
    [.55, '#3c4a78', .2],
    [1, '#3c4a78', 0],
  ])}"/>`;

/* ---------- hair ---------- */
interface LockLook extends Omit<Soft, 'fill'> {
  fill?: string; inner?: string; k?: number;
  /**
   * Ends of the fill's gradient, for a lock that should not simply shade from its own top to its
   * bottom.
   */
  x0?: number; x1?: number; y0?: number; y1?: number;
}
export function lock(ink: Ink, h: Hair, pts: string | readonly Point[], o: LockLook = {}) {
  const d = typeof pts === 'string' ? pts : smooth(pts, true, o.k || .36);
  // For a finished path every second number counts as a y, so the string may hold only absolute x
  // and y pairs: "M0 -10C5 2 8 4 9 30" gives -10, 2, 4 and 30. Commands with single numbers or
  // relative steps would upset the pairing.
  const heights = typeof pts === 'string'
    ? (pts.match(/-?[\d.]+/g) ?? []).map(Number).filter((_, i) => i % 2)
    : pts.map((p) => p[1]);
  const ys = [Math.min(...heights), Math.max(...heights)];
  // x1 falls back to x0, so the gradient is vertical unless both are given. y0 and y1 may be 0,
  // which is why they are tested with ?? and not with ||.
  const fill =
    o.fill ||
    ink.linear(o.x0 || 0, o.y0 ?? ys[0], o.x1 || o.x0 || 0, o.y1 ?? ys[1], [[0, h.hi], [.45, h.base], [1, h.dark]]);
  return ink.soft(
    d,
    { fill, edge: o.edge || h.deep, ew: o.ew || 7, eb: o.eb || 2.6, eo: o.eo ?? .5, dx: o.dx || 0, dy: o.dy ?? -1.5 },
    o.inner || '',
  );
}
/**
 * A bare path without an id or a gradient, meant to go inside another drawing such as the inner of
 * a lock.
 */
export const strand = (pts: readonly Point[], w: number, col: string, op = .5) =>
  `<path d="${taper(pts, lens(w), pts.length < 4 ? 10 : 14)}" fill="${col}" opacity="${op}"/>`;
