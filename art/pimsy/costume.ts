// Pimsy in her finished peacock costume, front view.
import { type Point, scallop, smooth, flip, symmetric, taper, Ink, part, group, place } from '../kit/ink.ts';
import { SKIN, HAIR, limb, skinPiece, hand, reach, shadow, lock, strand } from '../kit/body.ts';
import { faceFront, ear, plate, features } from '../kit/heads.ts';
import { gloss } from './plain.ts';

const sk = SKIN.peach;
const h = HAIR.chestnut;
export const PE = {
  gold: '#ffd257',
  goldD: '#d98a1e',
  teal: '#25d3c4',
  tealD: '#0f8f9d',
  blue: '#2f7df0',
  navy: '#232a86',
  violet: '#8a4be0',
  violetD: '#5b2bb0',
  sky: '#8fd3ff',
};
// eye of a peacock feather: gold drop, cyan ring, dark blue heart; stem end below, about 20 wide, 26 high
export function featherEye(ink: Ink, x: number, y: number, rot = 0, k = 1, id = '') {
  const s = ink.once('feather-eye', () => {
    const drop = (w: number, hh: number, dy = 0) =>
      smooth([
        [0, -hh + dy], [w * .72, -hh * .66 + dy], [w, dy - hh * .06], [w * .74, hh * .5 + dy],
        [0, hh * .82 + dy], [-w * .74, hh * .5 + dy], [-w, dy - hh * .06], [-w * .72, -hh * .66 + dy],
      ]);
    return (
      ink.soft(drop(11, 14), {
        fill: ink.linear(0, -14, 0, 12, ['#ffe27a', '#f3a92c', '#c97916']),
        edge: '#8e4f0c',
        ew: 3.4,
        eb: 1.3,
        eo: .45,
      }) +
      `<path d="${drop(8, 10, .8)}" fill="${ink.linear(0, -10, 0, 10, ['#63f0dc', '#17b9bd'])}"/><path d="${drop(5.2, 6.6, 1.8)}" fill="${ink.linear(0, -6, 0, 8, ['#2b5fe0', '#1d1f78'])}"/><ellipse cx="-1.8" cy="-2" rx="1.7" ry="1.3" fill="#fff" opacity=".75"/>`
    );
  });
  return id ? part(id, s, place(x, y, rot, k)) : group(s, place(x, y, rot, k));
}
// whole feather: quill from the origin upward, L long, eye near its tip
export function feather(ink: Ink, id: string, x: number, y: number, rot: number, L: number, k = 1) {
  return part(
    id,
    ink.once('feather' + L + k, () => {
      const w = 25 * k;
      const blade = smooth([
        [0, -L - 20], [w * .62, -L - 8], [w * .98, -L + 18], [w * .72, -L * .62], [w * .3, -L * .3], [2, -6],
        [-2, -6], [-w * .3, -L * .3], [-w * .72, -L * .62], [-w * .98, -L + 18], [-w * .62, -L - 8],
      ]);
      let barbs = '';
      for (let i = 0; i < 11; i++) {
        const t = i / 10;
        const yy = -L * .24 - L * .8 * t;
        const ww = w * (.42 + .6 * Math.sin(Math.PI * (.12 + t * .62)));
        for (const s of [-1, 1])
          barbs += strand([[0, yy + 10], [s * ww * .55, yy + 2], [s * ww, yy - 11]], 2.2, i % 2 ? '#6ff0cf' : '#0b6e96', .42);
      }
      return (
        ink.soft(
          blade,
          {
            fill: ink.linear(0, -L - 16, 0, 0, ['#2fd0a8', '#14a0a8', '#2a6fd0', '#3b3fb0']),
            edge: '#123a78',
            ew: 7,
            eb: 2.6,
            eo: .5,
          },
          barbs,
        ) +
        `<path d="${taper([[0, 0], [.6, -L * .5], [0, -L + 6]], (t) => 3.2 - 1.8 * t)}" fill="#ffe6a6"/>` +
        featherEye(ink, 0, -L + 5, 0, 1.16 * k)
      );
    }),
    place(x, y, rot),
  );
}

export function fan(ink: Ink) {
  const A = [-84, -68, -52, -36, -20, -4, 12, 28, 44, 60, 76].map((a) => a + 4);
  let s = '';
  const back = symmetric([[0, -40], [56, -24], [98, 12], [122, 56], [126, 92], [70, 112], [0, 120]]);
  s += ink.soft(back, {
    fill: ink.oval(0, 116, 165, 205, [[0, '#2b2f92'], [.6, '#2c58c4'], [1, '#3b8fe6']]),
    edge: '#1a1f6e',
    ew: 12,
    eb: 5,
    eo: .5,
  });
  const order = [...A].sort((a, b) => Math.abs(b) - Math.abs(a));
  order.forEach((a, i) => {
    s += feather(ink, 'feather-' + (i + 1), 0, 112, a, 158, 1.06);
  });
  return part('fan', s);
}
export function tulle(ink: Ink, d: string, c: string, o = .6, folds = '', edge = '#ffffff') {
  return (
    `<g opacity="${o}"><path d="${d}" fill="${c}"/></g>` +
    ink.inside(d, folds + `<path d="${d}" fill="none" stroke="${edge}" stroke-width="2.4" opacity=".55"/>`)
  );
}
const ruffle = (cx: number, cy: number, r0: number, r1: number, a0: number, a1: number, c: number, dip: number) => {
  // ring sector with a scalloped outer edge
  const P: Point[] = [];
  const R = Math.PI / 180;
  for (let i = 0; i < c; i++) {
    for (const [t, rr, k] of <[number, number, 'c'?][]>[
      [0, r1 - dip, 'c'], [.14, r1 - dip * .42], [.32, r1 - dip * .06], [.5, r1], [.68, r1 - dip * .06],
      [.86, r1 - dip * .42],
    ]) {
      const a = (a0 + ((a1 - a0) * (i + t)) / c) * R;
      P.push([cx + Math.sin(a) * rr, cy - Math.cos(a) * rr, k]);
    }
  }
  P.push([cx + Math.sin(a1 * R) * (r1 - dip), cy - Math.cos(a1 * R) * (r1 - dip), 'c']);
  for (let i = 0; i <= 10; i++) {
    const a = (a1 + ((a0 - a1) * i) / 10) * R;
    P.push([cx + Math.sin(a) * r0, cy - Math.cos(a) * r0, i === 0 || i === 10 ? 'c' : undefined]);
  }
  return smooth(P);
};
export function band(ink: Ink) {
  const cx = 0;
  const cy = -86;
  const folds = (r0: number, r1: number, a: number, cnt: number, col: string, o: number) => {
    let s = '';
    for (let i = 0; i < cnt; i++) {
      const t = ((-a + (2 * a * (i + .5)) / cnt) * Math.PI) / 180;
      s += strand(
        [
          [cx + Math.sin(t) * r0, cy - Math.cos(t) * r0],
          [cx + (Math.sin(t * 1.01) * (r0 + r1)) / 2, cy - (Math.cos(t * 1.01) * (r0 + r1)) / 2],
          [cx + Math.sin(t * 1.02) * r1, cy - Math.cos(t * 1.02) * r1],
        ],
        4.4,
        col,
        o,
      );
    }
    return `<g filter="${ink.blur(1)}">${s}</g>`;
  };
  const b1 = ruffle(cx, cy, 88, 138, -88, 88, 11, 9);
  const b2 = ruffle(cx, cy, 88, 126, -92, 92, 12, 8);
  const b3 = ruffle(cx, cy, 88, 113, -96, 96, 14, 6);
  const arcp = (r: number, a0: number, a1: number) => {
    const P: Point[] = [];
    for (let i = 0; i <= 18; i++) {
      const a = ((a0 + ((a1 - a0) * i) / 18) * Math.PI) / 180;
      P.push([cx + Math.sin(a) * r, cy - Math.cos(a) * r]);
    }
    return P;
  };
  const ribbon = taper(arcp(95, -88, 88), () => 12, 40);
  return {
    back: part(
      'band-tulle',
      tulle(ink, b1, '#7c5cf0', .72, folds(90, 138, 86, 22, '#4b2fb8', .5)) +
        tulle(ink, b2, '#3f8df5', .74, folds(90, 126, 90, 24, '#1f56c0', .5)) +
        tulle(ink, b3, '#6fd2ff', .8, folds(90, 113, 94, 28, '#2a86d8', .45)),
    ),
    front: part(
      'band',
      ink.soft(
        ribbon,
        { fill: ink.linear(0, -186, 0, -80, ['#7a5cff', '#3a2fb4']), edge: '#20186e', ew: 4, eb: 1.5, eo: .6 },
        `<path d="${taper(arcp(97.5, -84, 84), () => 2, 40)}" fill="#b9b2ff" opacity=".7"/>`,
      ) +
        featherEye(ink, 0, -188, 0, 1.5) +
        [-46, -24, 24, 46]
          .map((a) => {
            const r = (a * Math.PI) / 180;
            return group(
              `<circle r="4" fill="${ink.radial(-1, -1.4, 5, ['#fff6c8', '#ffd257', '#d98a1e'])}"/>`,
              place(cx + Math.sin(r) * 95, cy - Math.cos(r) * 95),
            );
          })
          .join(''),
    ),
  };
}
export function longHair(ink: Ink) {
  // hair behind the head, falling to the shoulders
  const back = symmetric([
    [0, -183], [42, -175], [79, -150], [100, -116], [106, -78], [108, -30], [108, 10], [98, 40], [84, 50], [66, 44],
    [40, 20], [0, 10],
  ]);
  const B = part(
    'hair-back',
    lock(ink, h, back, { y0: -186, y1: 52, ew: 13, eb: 5, eo: .6 }) +
      ink.inside(
        back,
        [-1, 1]
          .map((s) =>
            [[98, -60, 100, 0, 88, 44], [90, -40, 92, 8, 76, 42]]
              .map((a) =>
                strand([[s * a[0], a[1]], [s * a[2], a[3]], [s * a[4], a[5]]], 4, h.hi, .5),
              )
              .join(''),
          )
          .join(''),
      ),
  );
  const mass = smooth([
    [0, -186], [42, -177], [79, -151], [99, -118], [105, -84], [103, -52], [95, -22, 'c'], [91, -48], [88, -70],
    [80, -92, 'c'], [66, -95], [52, -101], [44, -108, 'c'], [32, -99], [14, -98], [2, -105, 'c'], [-12, -96],
    [-30, -96], [-42, -105, 'c'], [-54, -97], [-68, -94], [-80, -92, 'c'], [-88, -70], [-91, -48], [-95, -22, 'c'],
    [-103, -52], [-105, -84], [-99, -118], [-79, -151], [-42, -177],
  ]);
  const P: Point = [0, -190];
  const inner =
    ink.glow(-34, -150, 56, 28, h.gl, .34) +
    ink.glow(40, -150, 50, 28, h.gl, .3) +
    `<g filter="${ink.blur(.7)}">` +
    [[-80, -90], [-42, -103], [2, -103], [44, -106], [80, -90]]
      .map((p) =>
        strand([[p[0] * .1, -186], [p[0] * .66, -148], [p[0], p[1] + 3]], 4.2, h.dark, .65),
      )
      .join('') +
    '</g>' +
    gloss(
      P,
      [
        [-66, -149, 26, .8], [-62, -139, 32], [-57, -130, 22, .7], [-37, -150, 24, .7], [-26, -152, 32],
        [-13, -153, 26, .8], [13, -153, 30], [25, -152, 24, .7], [36, -150, 32], [57, -130, 22, .7],
        [62, -139, 32], [66, -149, 26, .8],
      ],
      h.gl,
      .5,
      5,
    );
  const F0 = part('hair-front', lock(ink, h, mass, { y0: -184, y1: -40, ew: 8, eb: 3, eo: .5 }) + ink.inside(mass, inner));
  // loose strands at both sides of the face, in front of the shoulders
  const st = (s: number, i: number, p: readonly Point[], w: number) => {
    const q = p.map((a): Point => [a[0] * s, a[1]]);
    const d = taper(
      q,
      (t) => w * (.35 + .65 * Math.sin(Math.PI * (.12 + .76 * t))) * (t > .86 ? ((1 - t) / .14) * .9 + .1 : 1),
      26,
    );
    return part(
      `strand-${s < 0 ? 'left' : 'right'}-${i}`,
      ink.soft(
        d,
        { fill: ink.linear(0, -110, 0, 52, [h.hi, h.base, h.dark]), edge: h.deep, ew: 4, eb: 1.6, eo: .5 },
        strand(q.map((a): Point => [a[0] - s * 1.5, a[1]]), 2.2, h.gl, .45),
      ),
    );
  };
  const S = (s: number) =>
    st(s, 1, [[98, -96], [107, -46], [108, 6], [98, 50]], 17) +
    st(s, 2, [[95, -92], [101, -44], [100, 4], [86, 54]], 15) +
    st(s, 3, [[91, -86], [96, -48], [93, -4], [96, 38]], 12);
  return { B, F0, S, mass };
}
export function costumeHead(ink: Ink) {
  const H = longHair(ink);
  const bd = band(ink);
  const lid = (s: number) => {
    // painted lid above the open eye
    return part(
      s > 0 ? 'lid-left' : 'lid-right',
      `<path d="${smooth(
        flip([[-25, -6], [-23, -24], [-4, -34], [17, -28], [24, -8], [0, -18]], s),
      )}" fill="${ink.linear(0, -34, 0, -10, [
        [0, '#27d9b6', .0],
        [.35, '#22d6ac', .75],
        [1, '#00b88c', .95],
      ])}" filter="${ink.blur(1)}"/>`,
      place(-38 * s, -49),
    );
  };
  const gem = (s: number) =>
    part(
      s > 0 ? 'sticker-left' : 'sticker-right',
      (<[number, number, number, string][]>[[-31, -1, 2.1, '#25d3c4'], [-33.4, 5.4, 1.7, '#8a6bff'], [-32, 11.4, 1.3, '#ffd257']])
        .map((a) => `<circle cx="${a[0] * s}" cy="${a[1]}" r="${a[2]}" fill="${a[3]}"/>`)
        .join(''),
      place(-38 * s, -49),
    );
  const earring = (id: string, s: number) =>
    part(
      id,
      `<circle cy="-7" r="3.2" fill="${ink.radial(-1, -8, 4, ['#fff3bd', '#ffc93f', '#c9811a'])}"/>` +
        featherEye(ink, 0, 8, 0, .86),
      place(82 * s, -8),
    );
  const P = plate(ink, sk, symmetric(faceFront), H.mass);
  return part(
    'head',
    bd.back +
      H.B +
      ear(ink, sk, 'ear-left', -94, -44, 1) +
      ear(ink, sk, 'ear-right', 94, -44, -1) +
      P +
      lid(1) +
      lid(-1) +
      features(ink, sk, { mouth: 'laugh', mk: .9 }) +
      gem(1) +
      gem(-1) +
      H.S(-1) +
      H.S(1) +
      H.F0 +
      bd.front +
      earring('earring-left', -1) +
      earring('earring-right', 1),
  );
}
export function costumeBody(ink: Ink) {
  const vel = ink.linear(0, 26, 0, 176, ['#9a5cf0', '#6b45d8', '#3a46c8', '#27309a']);
  const edge = '#1b1a66';
  const arm = (side: string, s: number, a1: number, a2: number) => {
    const A = reach(s * 31, 42, s * a1, 37, s * a2, 33);
    return (
      skinPiece(ink, sk, 'upper-arm-' + side, s * 31, 42, -s * a1, 37, [12, 12.6, 11]) +
      skinPiece(ink, sk, 'forearm-' + side, A.ex, A.ey, -s * a2, 33, [10.6, 12, 10.4, 8], { melt: true }) +
      hand(ink, sk, 'hand-' + side, A.wx, A.wy + 1, -s * (a2 - 8), -s, .95) +
      (side === 'left'
        ? part(
            'bracelet',
            ink.soft(
              smooth([[-10.5, -3], [0, -.6], [10.5, -3], [11, 3], [0, 5.6], [-11, 3]]),
              {
                fill: ink.linear(-11, 0, 11, 0, ['#c9811a', '#ffe27a', '#ffc93f', '#b96d12']),
                edge: '#8e4f0c',
                ew: 3,
                eb: 1,
                eo: .5,
              },
            ) +
              `<circle cx="0" cy="2.4" r="3.6" fill="${ink.radial(-1, 1.2, 4.4, ['#8ff5e6', '#17b9bd', '#0b6e86'])}"/><circle cx="-6.6" cy="1" r="2" fill="#7a5cff"/><circle cx="6.6" cy="1" r="2" fill="#7a5cff"/>`,
            place(A.wx - s * Math.sin((a2 * Math.PI) / 180) * 6, A.wy - Math.cos((a2 * Math.PI) / 180) * 6, -s * a2),
          )
        : '')
    );
  };
  const sleeve = (side: string, s: number, a1: number) => {
    const d = smooth([[-12, -8], [0, -14], [12, -8], [15, 4], [14, 14], [7, 17], [0, 15.6], [-7, 17], [-14, 14], [-15, 4]]);
    return part(
      'sleeve-' + side,
      ink.soft(
        d,
        { fill: ink.linear(0, -14, 0, 18, ['#b48aff', '#7d52e6']), edge: '#3f1f9e', ew: 7, eb: 2.6, eo: .5 },
        `<path d="${taper(
          [[-15, 12.4], [-7, 15], [0, 13.6], [7, 15], [15, 12.4]],
          () => 2.8,
          20,
        )}" fill="#58d6ff" opacity=".95"/>`,
      ),
      place(s * 34, 40, -s * a1 * .8),
    );
  };
  const legging = ink.linear(-15, 0, 15, 0, ['#2a2a94', '#5a56d8', '#7b74f2', '#4a46c4', '#2a2a94']);
  const leg = (side: string, s: number) =>
    limb(ink, 'thigh-' + side, s * 20, 128, -s * 2, 38, [17, 17, 15], legging, { edge: '#1b1a66' }) +
    limb(ink, 'shin-' + side, s * 21.5, 166, -s * 1, 38, [14.5, 14, 12, 10.5], legging, { edge: '#1b1a66' });
  const shoe = (side: string, s: number) => {
    const d = smooth([[-11, -5], [0, -3], [11, -5], [15, 5], [17, 14], [12, 20.5], [0, 22], [-13, 20.5], [-18, 14], [-15, 5]]);
    return part(
      'foot-' + side,
      ink.soft(
        d,
        { fill: ink.oval(-2, 2, 20, 22, ['#b78bff', '#7a4be0', '#5029b4']), edge: '#32157e', ew: 6, eb: 2.4, eo: .55 },
        `<path d="${taper([[-18, 17], [0, 20], [17, 17]], () => 4, 14)}" fill="#ffd257" opacity=".95"/>`,
      ) + featherEye(ink, 0, 7, 0, .62),
      place(s * 23, 206, -s * 7),
    );
  };
  // velvet dress
  const dress = symmetric([
    [0, 30], [14, 31], [23, 27], [32, 31], [34, 46], [34, 74], [40, 108], [50, 140], [51, 164], [32, 171], [0, 173],
  ]);
  const rib = [-30, -12, 12, 30]
    .map((x) =>
      strand([[x * .9, 56], [x * 1.05, 110], [x * 1.5, 176]], 8, '#1f1c7c', .35),
    )
    .join('');
  const top = part(
    'dress',
    ink.soft(
      dress,
      { fill: vel, edge, ew: 11, eb: 4.5, eo: .55 },
      `<g filter="${ink.blur(1.6)}">${rib}</g>` + ink.glow(-10, 60, 22, 26, '#c9a4ff', .4),
    ) +
      [[-18, 63, -6], [18, 63, 6], [-20, 82, -5], [20, 82, 5], [-23, 101, -4], [23, 101, 4]]
        .map((p, i) => featherEye(ink, p[0], p[1], p[2], .66, 'dress-eye-' + (i + 1)))
        .join('') +
      [72, 88, 104]
        .map((y, i) =>
          part(
            'button-' + (i + 1),
            `<circle r="4" fill="${ink.radial(-1.2, -1.4, 5, ['#fffbe0', '#ffd257', '#c9811a'])}"/><circle r="1.1" fill="#8e4f0c" opacity=".6"/>`,
            place(0, y),
          ),
        )
        .join(''),
  );
  // tulle ring
  const cu = (x: number) => (-x * x) / 420;
  const t = (w: number, cnt: number, dip: number, y1: number) => {
    const Y = y1 + cu(w);
    const h = Y - 115;
    const sd: Point[] = [[w * 1.015, Y - h * .2], [w * .97, 115 + h * .52], [w * .8, 115 + h * .24], [w * .6, 115 + h * .05]];
    return smooth([
      ...scallop(w, -w, cnt, (x) => y1 + cu(x), dip).slice(0, -1),
      [-w, Y],
      ...sd.map((p): Point => [-p[0], p[1]]),
      [-38, 116, 'c'],
      [0, 119, 'c'],
      [38, 116, 'c'],
      ...sd.reverse(),
    ]);
  };
  const folds = (xs: readonly number[], y0: number, y1: number, c: string, o: number) =>
    `<g filter="${ink.blur(1.3)}">${xs
      .map((x) =>
        strand([[x * .5, y0], [x * .8, (y0 + y1) / 2], [x, y1]], 5, c, o),
      )
      .join('')}</g>`;
  const X = [-80, -64, -48, -32, -16, 0, 16, 32, 48, 64, 80];
  const a = t(88, 9, 6.5, 178);
  const b = t(85, 8, 6.5, 167);
  const c = t(78, 7, 6, 158);
  const skirt = part(
    'tulle-skirt',
    tulle(ink, a, ink.linear(0, 118, 0, 182, ['#3f6af0', '#5a3fd6']), .72, folds(X, 122, 182, '#2b2fa8', .55)) +
      tulle(
        ink,
        b,
        ink.linear(0, 114, 0, 172, ['#3fa4ff', '#3f7df2']),
        .66,
        folds(X.map((x) => x * .93 + 6), 118, 172, '#1f56c0', .5),
      ) +
      tulle(
        ink,
        c,
        ink.linear(0, 112, 0, 158, ['#7fdcff', '#58b4ff']),
        .62,
        folds(X.map((x) => x * .82), 116, 158, '#2a86d8', .5),
      ) +
      `<path d="${taper(
        [[-42, 112], [-20, 116.4], [0, 117.6], [20, 116.4], [42, 112]],
        () => 9.4,
        20,
      )}" fill="${ink.linear(-41, 0, 41, 0, ['#3a2fb4', '#8a6bff', '#3a2fb4'])}"/>` +
      [-70, -43, -14.5, 14.5, 43, 70]
        .map((x, i) => featherEye(ink, x, 161 + cu(x) * 1.05, -x * .22, 1.06, 'skirt-eye-' + (i + 1)))
        .join(''),
  );
  const neck = part(
    'neck',
    ink.soft(
      symmetric([[0, 12], [16, 14], [22, 26], [20, 38], [0, 46]]),
      { fill: ink.linear(0, 20, 0, 44, [sk.sh, sk.base]), edge: sk.deep, ew: 6, eb: 2.4, eo: .4 },
    ),
  );
  const chain: Point[] = [[-25, 16], [-20, 32], [-11, 42], [0, 45.5], [11, 42], [20, 32], [25, 16]];
  const necklace = part(
    'necklace',
    `<path d="${taper(chain, () => 3, 24)}" fill="${ink.linear(-24, 0, 24, 0, ['#d98a1e', '#ffe27a', '#d98a1e'])}"/>` +
      [[-19, 33.5, 3], [19, 33.5, 3], [-12, 41, 3.5], [12, 41, 3.5]]
        .map(
          (p, i) =>
            `<circle cx="${p[0]}" cy="${p[1]}" r="${p[2]}" fill="${ink.radial(p[0] - 1, p[1] - 1, p[2] * 1.3, i < 2 ? ['#e3d6ff', '#8a6bff', '#4b2fb8'] : ['#c9fff6', '#25d3c4', '#0f7f8d'])}"/>`,
        )
        .join('') +
      featherEye(ink, 0, 50, 0, .7),
  );
  return {
    sleeves: sleeve('left', -1, 40) + sleeve('right', 1, 46),
    legs: leg('left', -1) + leg('right', 1) + shoe('left', -1) + shoe('right', 1),
    arms: arm('left', -1, 40, 28) + arm('right', 1, 46, 36),
    neck,
    top,
    skirt,
    necklace,
  };
}
export function pimsyCostume(ink: Ink) {
  const B = costumeBody(ink);
  return (
    shadow(ink, 0, 227, 92) +
    part(
      'pimsy',
      fan(ink) + B.legs + B.arms + B.neck + B.top + B.sleeves + B.skirt + B.necklace + group(costumeHead(ink), 'rotate(2 0 26)'),
    )
  );
}
