/** The costume shop: its room, door and fittings. */
import { ellipse, Ink, lens, short, smooth, taper } from '../../kit/ink.ts';
import { box, cast, ground, rounded, star } from '../../kit/solid.ts';
import { type At, single } from '../../kit/cut.ts';
import { awning, gold, LILAC, WOOD } from './paint.ts';

/* ---------- the room, 800 x 480 ---------- */
const VP = [400, 100];
const FLOOR = 241;
const L = 104;
const R = 702; // vanishing point, foot of the back wall, its two corners
const toward = (x0: number, y0: number, x: number) => VP[1] + ((y0 - VP[1]) * (x - VP[0])) / (x0 - VP[0]);
export function room(ink: Ink) {
  // back wall with broad stripes
  let s = `<rect x="-10" y="-10" width="820" height="270" fill="${ink.linear(0, 0, 0, 250, ['#ece0fd', '#f1e7fe', '#eadcfb'])}"/>`;
  for (let i = 0; i < 9; i++) s += `<rect x="${L + 8 + i * 68}" y="-10" width="32" height="252" fill="#fff" opacity=".3"/>`;
  s += ink.glow(405, 150, 250, 150, '#fff9e6', .9);
  // skirting and panels
  s += `<rect x="${L}" y="196" width="${R - L}" height="46" fill="${
    ink.linear(0, 196, 0, 242, ['#faf5ff', '#efe4fc'])
  }"/><rect x="${L}" y="191" width="${R - L}" height="6" rx="2" fill="${ink.linear(0, 191, 0, 197, ['#ffffff', '#d9c6f2'])}"/>`;
  // recess behind the costume stands: warm, so that blue and grey costumes stand out
  const arch = 'M526 242V146A68 68 0 0 1 662 146V242Z';
  s += ink.soft('M518 242V146A76 76 0 0 1 670 146V242Z', {
    fill: ink.linear(0, 70, 0, 242, ['#ffffff', '#eadcf8']),
    edge: '#9a7cc8',
    ew: 5,
    eb: 2,
    eo: .35,
  }) +
    ink.soft(
      arch,
      { fill: ink.linear(0, 78, 0, 242, ['#ffe9d0', '#fff3e0', '#ffe4cf']), edge: '#d79a78', ew: 16, eb: 7, eo: .4, dy: 5 },
      ink.glow(594, 126, 70, 60, '#fffdf0', .9),
    );
  // side walls
  const left = rounded([[L, -10], [L, FLOOR], [-10, toward(L, FLOOR, -10)], [-10, -10]], 0);
  const right = rounded([[R, -10], [R, FLOOR], [810, toward(R, FLOOR, 810)], [810, -10]], 0);
  s += `<path d="${left}" fill="${ink.linear(-10, 0, L, 0, ['#d5c3f0', '#e2d4f7'])}"/><path d="${right}" fill="${
    ink.linear(R, 0, 810, 0, ['#e4d6f8', '#d3c0ef'])
  }"/>`;
  for (const [a, b] of [[L, -10], [R, 810]])
    s += `<path d="${
      rounded(
        [[a, 196], [a, FLOOR], [b, toward(a, FLOOR, b)], [b, toward(a, 196, b)]],
        0,
      )
    }" fill="#efe4fb" opacity=".8"/>`;
  s += shelves(ink) +
    view(ink) +
    ink.soft(box(472, 60, 40, 9, 4), {
      fill: ink.linear(0, 60, 0, 69, ['#ffffff', '#e2d2f6']),
      edge: '#9a7cc8',
      ew: 3,
      eb: 1.2,
      eo: .4,
    }) +
    gold(ink, ellipse(499, 70, 4.6, 4.6), 65, 75, { ew: 2.4, eb: 1 });
  // floor: large soft tiles
  const floor = rounded(
    [[L, FLOOR], [R, FLOOR], [810, toward(R, FLOOR, 810)], [810, 490], [-10, 490], [-10, toward(L, FLOOR, -10)]],
    0,
  );
  let t = `<rect x="-10" y="230" width="820" height="270" fill="${ink.linear(0, FLOOR, 0, 480, ['#bfe3e2', '#cdeee8', '#d8f3ea'])}"/>`;
  const rows = [0, .13, .26, .385, .505, .62, .73].map((q) => VP[1] + (FLOOR - VP[1]) / (1 - q));
  for (let r = 0; r < rows.length - 1; r++)
    for (let c = -8; c < 8; c++)
      if ((r + c) % 2 === 0) {
        const X = (k: number, y: number) => VP[0] + (k * 52 * (y - VP[1])) / (FLOOR - VP[1]);
        const y0 = rows[r];
        const y1 = rows[r + 1];
        t += `<path d="M${short(X(c, y0))} ${short(y0)}L${short(X(c + 1, y0))} ${short(y0)}L${short(X(c + 1, y1))} ${short(y1)}L${
          short(X(c, y1))
        } ${short(y1)}Z" fill="#f3fdf8" fill-opacity=".5"/>`;
      }
  t += `<rect x="-10" y="${FLOOR}" width="820" height="34" fill="${
    ink.linear(0, FLOOR, 0, FLOOR + 34, [
      [0, '#3f8c98', .3],
      [1, '#3f8c98', 0],
    ])
  }"/>` + ink.glow(404, 285, 230, 52, '#fffdf0', .75);
  s += ink.inside(floor, t);
  // lit recess behind the tops
  s += ink.soft('M655 310V246Q655 206 700 205H812Q884 206 884 250V310Z', {
    fill: ink.linear(0, 205, 0, 310, ['#fff8ea', '#ffeedb', '#ffe6d2']),
    edge: '#d79a78',
    ew: 14,
    eb: 6,
    eo: .34,
    dy: 4,
  });
  // soft shadows, and a round stool for the shopping bag
  s += ground(ink, 238, 313, 86, 10, .4, '#3f8c98') + ground(ink, 172, 400, 60, 90, .22, '#3f8c98') + stool(ink, 207, 392);
  // round mat before the door
  s += cast(ink, ellipse(402, 291, 150, 30), 0, 3, 3, .3, '#3f8c98') +
    ink.soft(ellipse(402, 290, 150, 30), {
      fill: ink.linear(0, 260, 0, 320, ['#ffd9e6', '#ffc6da']),
      edge: '#d0709a',
      ew: 6,
      eb: 2.4,
      eo: .4,
    }) +
    `<ellipse cx="402" cy="289.5" rx="131" ry="24.5" fill="#fff6f4"/><ellipse cx="402" cy="289.5" rx="116" ry="20.5" fill="#ffe3ea"/>`;
  // awning under the ceiling
  s += `<rect x="-10" y="-10" width="820" height="84" fill="${
    ink.linear(0, -10, 0, 74, [
      [0, '#8a66c0', .34],
      [.45, '#8a66c0', .24],
      [1, '#8a66c0', 0],
    ])
  }"/><g opacity=".92">${awning(ink, -12, 812, 16, -6, 36, true)}</g><rect x="-10" y="-6" width="820" height="9" fill="${
    ink.linear(0, -6, 0, 3, ['#ffe9c0', '#e9b876'])
  }"/>`;
  return s;
}

function stool(ink: Ink, x: number, y: number) {
  const d = smooth([
    [x - 43, y, 'c'],
    [x + 43, y, 'c'],
    [x + 47, y + 22],
    [x + 42, y + 58],
    [x, y + 66],
    [x - 42, y + 58],
    [x - 47, y + 22],
  ]);
  return (
    ground(ink, x, y + 62, 62, 11, .4, '#3f8c98') +
    ink.soft(d, {
      fill: ink.linear(x - 46, 0, x + 46, 0, ['#e6bfdc', '#ffe0ee', '#e9c0dc']),
      edge: '#a85f96',
      ew: 9,
      eb: 4,
      eo: .4,
    }) +
    ink.soft(ellipse(x, y + 1, 44, 11), {
      fill: ink.linear(0, y - 10, 0, y + 12, ['#fff3f8', '#ffd9e9']),
      edge: '#b870a0',
      ew: 5,
      eb: 2,
      eo: .4,
    })
  );
}

/** What is seen through the door: a sunny street. */
function view(ink: Ink) {
  const d = box(352, 84, 108, 160, 0);
  return ink.inside(
    d,
    `<rect x="350" y="80" width="112" height="170" fill="${ink.linear(0, 84, 0, 244, ['#a9dcfa', '#d9f2fb', '#fdf6dc'])}"/>` +
      ink.glow(430, 110, 34, 30, '#fffbe0', .9) +
      [[366, 196, 26, '#bfe3b8'], [392, 204, 22, '#cfeac2'], [440, 196, 28, '#b7dfb8'], [416, 208, 20, '#d3edc6']]
        .map(([x, y, r, c]) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${c}"/>`)
        .join('') +
      `<rect x="350" y="212" width="112" height="40" fill="${ink.linear(0, 212, 0, 244, ['#f6e3c4', '#efd0ac'])}"/>`,
  );
}

/** Hat boxes and hats on the wall behind the cash desk, in the wall's own pale colours. */
function shelves(ink: Ink) {
  const E = '#9a7cc8';
  const tint = (d: string, a: string, b: string, o = {}) =>
    ink.soft(d, { fill: ink.linear(0, 0, 0, 200, [a, b]), edge: E, ew: 5, eb: 2.2, eo: .32, ...o });
  const board = (y: number) =>
    ink.soft(box(120, y, 206, 8, 3), {
      fill: ink.linear(0, y, 0, y + 8, ['#ffffff', '#e2d2f6']),
      edge: E,
      ew: 3,
      eb: 1.2,
      eo: .35,
    }) +
    `<rect x="122" y="${y + 8}" width="202" height="7" fill="${
      ink.linear(0, y + 8, 0, y + 15, [
        [0, '#7a5cb8', .22],
        [1, '#7a5cb8', 0],
      ])
    }"/>`;
  const hatBox = (x: number, y: number, w: number, h: number, a: string, b: string) =>
    tint(box(x, y - h, w, h, 5), a, b) +
    tint(box(x - 3, y - h - 3, w + 6, 10, 4), '#ffffff', a) +
    `<rect x="${x + w / 2 - 3}" y="${y - h - 3}" width="6" height="${h + 3}" fill="#fff" opacity=".7"/>`;
  const topHat = (x: number, y: number) =>
    tint(box(x + 8, y - 30, 28, 28, 4), '#e3d3f6', '#d2bdee') +
    tint(box(x, y - 6, 44, 6, 3), '#e3d3f6', '#cdb6ec') +
    `<rect x="${x + 8}" y="${y - 13}" width="28" height="6" fill="#ffd9e6"/>`;
  const crown = (x: number, y: number) =>
    tint(
      smooth(
        [
          [x, y, 'c'],
          [x - 3, y - 22, 'c'],
          [x + 10, y - 11],
          [x + 19, y - 28, 'c'],
          [x + 28, y - 11],
          [x + 41, y - 22, 'c'],
          [x + 38, y, 'c'],
        ],
        true,
        .2,
      ),
      '#ffefc4',
      '#fbdfa4',
      { edge: '#c99a4a' },
    );
  const mask = (x: number, y: number) =>
    tint(
      smooth([
        [x, y - 16],
        [x + 14, y - 20],
        [x + 24, y - 15],
        [x + 34, y - 20],
        [x + 48, y - 16],
        [x + 46, y - 4],
        [x + 34, y],
        [x + 24, y - 6],
        [x + 14, y],
        [x + 2, y - 4],
      ]),
      '#d8f0ec',
      '#bfe3e0',
      { edge: '#6aa8b0' },
    ) + [14, 34].map((q) => `<ellipse cx="${x + q}" cy="${y - 10}" rx="5.5" ry="3.5" fill="#f6efff"/>`).join('');
  return (
    `<g opacity=".9">` +
    board(92) +
    board(148) +
    hatBox(130, 92, 40, 30, '#ffdbe7', '#ffc9dc') +
    crown(184, 92) +
    topHat(236, 92) +
    hatBox(290, 92, 30, 24, '#d6efea', '#c0e4df') +
    hatBox(128, 148, 34, 24, '#dfeefc', '#c9e0f8') +
    mask(172, 148) +
    hatBox(280, 148, 38, 30, '#fff0cf', '#ffe2ae') +
    '</g>'
  );
}

/* ---------- the door: frame 213 x 231, panes 152 x 360 each ---------- */
export function doorFrame(ink: Ink) {
  // drawn on the stage's scale, where the frame is narrower than its picture
  const out = 'M345 241.4V98Q345 82 362 82H450Q466.7 82 466.7 98V241.4Z';
  const hole = 'M353.6 241.4V94.5Q405.9 85 458.1 94.5V241.4Z';
  return (
    `<path d="${out + hole}" fill-rule="evenodd" fill="${
      ink.linear(0, 82, 0, 241, ['#fff3d8', '#ffd99a', '#f0b266'])
    }"/><path d="${hole}" fill="none" stroke="#94572a" stroke-width="3" opacity=".4" filter="${ink.blur(1)}"/>` +
    `<g filter="${
      ink.blur(.9)
    }" opacity=".5"><path d="${out}" fill="none" stroke="#94572a" stroke-width="2.6"/></g><path d="M348.8 239V100Q348.8 86 363 86H448Q462.9 86 462.9 100V239" fill="none" stroke="#fffaf0" stroke-width="1.6" opacity=".8"/>`
  );
}

const pane = (ink: Ink, s: number) => {
  const x = s > 0 ? 22 : 130;
  return (
    `<rect width="152" height="360" fill="${
      ink.linear(0, 0, 152, 360, [
        [0, '#ffffff', .5],
        [.5, '#d8f1ff', .26],
        [1, '#ffffff', .44],
      ])
    }"/>` +
    `<path d="M${s > 0 ? 70 : 20} 0H${s > 0 ? 118 : 70}L${
      s > 0 ? 20 : 0
    } 260V130Z" fill="#fff" opacity=".4"/><rect x="3" y="3" width="146" height="354" fill="none" stroke="#fff6e0" stroke-width="9"/>` +
    gold(ink, box(x - 7, 150, 14, 84, 7), 150, 234)
  );
};

export const paneLeft = (ink: Ink) => pane(ink, -1);
export const paneRight = (ink: Ink) => pane(ink, 1);
/* ---------- cash desk, 298 x 264 ---------- */
export function cashDesk(ink: Ink) {
  const [hi, a, b, d] = LILAC;
  const P = (x: number, w: number) =>
    ink.soft(box(x, 70, w, 158, 12), {
      fill: ink.linear(0, 70, 0, 230, ['#f6efff', '#dccafa']),
      edge: d,
      ew: 6,
      eb: 2.4,
      eo: .4,
    }) +
    ink.soft(star(x + w / 2, 150, w * .27), {
      fill: ink.linear(0, 120, 0, 180, ['#ffdf66', '#ffc93f', '#f0a024']),
      edge: '#b06f14',
      ew: 5,
      eb: 2,
      eo: .45,
    });
  return (
    ink.soft(box(13, 22, 272, 238, [4, 4, 14, 14]), {
      fill: ink.linear(0, 20, 0, 262, [hi, a, b]),
      edge: d,
      ew: 11,
      eb: 4.5,
      eo: .45,
    }) +
    P(28, 72) +
    P(110, 78) +
    P(198, 72) +
    awning(ink, 12, 286, 10, 18, 36) +
    ink.soft(box(2, 2, 294, 22, 9), { fill: ink.linear(0, 2, 0, 24, WOOD.slice(0, 3)), edge: WOOD[3], ew: 5, eb: 2, eo: .5 }) +
    `<rect x="12" y="6" width="274" height="3" rx="1.5" fill="#fff8e6" opacity=".8"/>`
  );
}

/** Long skirt on the dress form, 92 x 162: only for show, so it stays pale. */
export function starSkirt(ink: Ink) {
  const c = ['#fdf6ff', '#e9dbfa', '#d3bff0', '#8f6fc4'];
  return (
    ink.soft(
      smooth([
        [16, 14, 'c'],
        [42, 18],
        [68, 14, 'c'],
        [76, 60],
        [84, 120],
        [87, 150],
        [72, 158],
        [57, 151],
        [42, 160],
        [27, 151],
        [12, 158],
        [1, 150],
        [4, 120],
        [10, 60],
      ]),
      { fill: ink.linear(0, 12, 0, 160, c.slice(0, 3)), edge: c[3], ew: 9, eb: 4, eo: .42 },
      `<g filter="${ink.blur(2.4)}" opacity=".4">${
        [14, 32, 52, 70]
          .map(
            (x) => `<path d="${taper([[42 + (x - 42) * .6, 20], [x, 80], [42 + (x - 42) * 1.4, 160]], lens(7), 10)}" fill="${c[3]}"/>`,
          )
          .join('')
      }</g>` +
        [[28, 62, 9], [58, 50, 7], [46, 96, 10], [18, 112, 7], [70, 108, 8], [56, 134, 8], [28, 138, 7]]
          .map(([x, y, r]) => `<path d="${star(x, y, r)}" fill="#ffe6a6"/>`)
          .join(''),
    ) +
    ink.soft(box(14, 8, 56, 13, 6), {
      fill: ink.linear(0, 8, 0, 21, ['#fff', '#ffdcea', '#ffc2d8']),
      edge: '#c0709a',
      ew: 4,
      eb: 1.8,
      eo: .45,
    })
  );
}

export const standPole = (ink: Ink) =>
  ink.soft(box(37, 12, 13, 180, 5), {
    fill: ink.linear(37, 0, 50, 0, [WOOD[2], WOOD[0], WOOD[2]]),
    edge: WOOD[3],
    ew: 4,
    eb: 1.6,
    eo: .45,
  });
/* ---------- tall fitting at the left edge, 211 x 459 ---------- */
/** It stands a little askew, so its boards run toward a point of their own. y is told at its far end. */
const V2 = [357, 82];
const FAR = 181;
const NEAR = -62;
const run = (y: number, x: number) => V2[1] + ((y - V2[1]) * (x - V2[0])) / (FAR - V2[0]);
const strip = (y0: number, y1: number, x0 = NEAR, x1 = FAR) =>
  rounded([[x0, run(y0, x0)], [x1, run(y0, x1)], [x1, run(y1, x1)], [x0, run(y1, x0)]], 1.5);
const PINK = ['#fff7f5', '#ffe4ea', '#f6c6d4', '#b8648a'];
export function fitting(ink: Ink) {
  const E = PINK[3];
  let s = ink.soft(strip(108, 346), {
    fill: ink.linear(NEAR, 0, FAR, 0, ['#fff0ea', '#ffe3e6', '#f9d0dc']),
    edge: E,
    ew: 10,
    eb: 5,
    eo: .3,
  });
  // boards: shade below, surface on which the goods stand, front edge
  for (const [y, up, t] of [[181, 9, 6], [245, 13, 7], [318, 17, 8]])
    s += `<path d="${strip(y + t, y + t + 26)}" fill="${
      ink.linear(0, y, 0, y + 60, [
        [0, E, .3],
        [1, E, .12],
      ])
    }" filter="${ink.blur(3)}"/>` +
      ink.soft(strip(y - up, y + 1), { fill: '#fffaf6', edge: E, ew: 4, eb: 2, eo: .28 }) +
      ink.soft(strip(y, y + t), {
        fill: ink.linear(NEAR, 0, FAR, 0, [PINK[0], PINK[1], PINK[2]]),
        edge: E,
        ew: 4,
        eb: 1.6,
        eo: .45,
      });
  // plinth, far post, cornice with its awning
  s += ink.soft(strip(336, 350), {
    fill: ink.linear(NEAR, 0, FAR, 0, [PINK[1], PINK[0], PINK[2]]),
    edge: E,
    ew: 5,
    eb: 2,
    eo: .42,
  }) +
    ink.soft(box(FAR - 6, 100, 11, 254, 3), {
      fill: ink.linear(FAR - 6, 0, FAR + 5, 0, ['#fffaf6', '#f6d3da']),
      edge: E,
      ew: 4,
      eb: 1.6,
      eo: .4,
    });
  const P = [];
  for (let i = 0; i < 9; i++) {
    const x0 = FAR + 4 - i * 29;
    const x1 = x0 - 29;
    const y0 = run(110, x0);
    const y1 = run(110, x1);
    const h = 15 + i * 2.2;
    P.push(
      ink.soft(
        `M${short(x0)} ${short(y0)}V${short(y0 + h)}Q${short(x0)} ${short(y0 + h + 13)} ${short((x0 + x1) / 2)} ${
          short((y0 + y1) / 2 + h + 13)
        }Q${short(x1)} ${short(y1 + h + 13)} ${short(x1)} ${short(y1 + h)}V${short(y1)}Z`,
        {
          fill: ink.linear(0, y0, 0, y1 + h + 12, i % 2 ? ['#fff', '#f3eaff'] : ['#ffbdd6', '#ff97c0']),
          edge: i % 2 ? '#b79be0' : '#c24e86',
          ew: 4,
          eb: 1.8,
          eo: .42,
        },
      ),
    );
  }
  s += P.join('') +
    ink.soft(strip(98, 112, NEAR, FAR + 7), {
      fill: ink.linear(0, 98, 0, 136, WOOD.slice(0, 3)),
      edge: WOOD[3],
      ew: 4,
      eb: 1.6,
      eo: .45,
    });
  return s;
}

/** White lip that keeps the bands on their board, 190 x 190. */
export const fittingRail = (ink: Ink) =>
  `<path d="${strip(322, 330, -14, FAR - 6)}" fill="#a8507c" opacity=".22" filter="${ink.blur(2.4)}"/>` +
  ink.soft(strip(311, 323, -14, FAR - 6), {
    fill: ink.linear(0, 370, 0, 480, ['#ffffff', '#fff1f0', '#ffe2e6']),
    edge: PINK[3],
    ew: 5,
    eb: 2,
    eo: .42,
  });
/** Hat box beside them, 131 x 131. */
export const hatBox = (ink: Ink) =>
  ink.soft(box(14, 40, 103, 84, 14), {
    fill: ink.linear(14, 0, 117, 0, ['#ffdbe6', '#ffeef3', '#ffcadb']),
    edge: '#c06a92',
    ew: 9,
    eb: 4,
    eo: .4,
  }) +
  ink.soft(box(6, 24, 119, 30, 14), {
    fill: ink.linear(0, 24, 0, 54, ['#fffaf6', '#ffe2ea']),
    edge: '#c06a92',
    ew: 6,
    eb: 2.6,
    eo: .4,
  }) +
  `<rect x="58" y="28" width="15" height="95" fill="#fff" opacity=".75"/>` +
  ink.soft(
    smooth([[65, 28], [46, 4], [34, 10], [40, 24]]) +
      smooth([[65, 28], [85, 4], [97, 10], [91, 24]]),
    { fill: ink.linear(0, 4, 0, 28, ['#ffffff', '#f1ddf8']), edge: '#a07ac4', ew: 5, eb: 2, eo: .4 },
  );
export function topsDisplay(ink: Ink) {
  const E = '#8f6fc4';
  const to = (x: number, y0: number, y: number) => VP[0] + ((x - VP[0]) * (y - VP[1])) / (y0 - VP[1]);
  const x0 = 674;
  const y0 = 350;
  const y1 = 304;
  const fx = to(x0, y0, y1);
  const foot = (y: number) => VP[1] + ((y - VP[1]) * (y1 - VP[1])) / (y0 - VP[1]);
  // chest seen from above; a round back behind the tops
  // open arch behind the tops
  const arch = 'M651 308V246Q651 202 700 201H814Q888 206 888 250V308H874V254Q874 216 808 214H704Q663 215 663 250V308Z';
  let s = ink.soft(arch, {
    fill: ink.linear(0, 201, 0, 308, ['#ffffff', '#f1e6fc', '#e0cff5']),
    edge: E,
    ew: 5,
    eb: 2.2,
    eo: .45,
  });
  s += ink.soft(
    rounded([[fx, y1], [x0, y0], [x0, 580], [fx, foot(580)]], 0),
    { fill: ink.linear(fx, 0, x0, 0, ['#cdb6ee', '#dccaf5']), edge: LILAC[3], ew: 8, eb: 3.4, eo: .36 },
  );
  s += ink.soft(
    rounded([[fx, y1], [930, y1], [930, y0], [x0, y0]], 4),
    { fill: ink.linear(0, y1, 0, y0, ['#f0e5fc', '#ffffff']), edge: E, ew: 6, eb: 2.6, eo: .32 },
  );
  s += ink.soft(box(x0, y0, 260, 230, 0), {
    fill: ink.linear(0, y0, 0, 560, ['#f2e9ff', '#e2d2fa', '#d0b9f2']),
    edge: LILAC[3],
    ew: 9,
    eb: 4,
    eo: .32,
  }) +
    [366, 430, 494]
      .map(
        (y) =>
          ink.soft(box(x0 + 16, y, 230, 52, 10), {
            fill: ink.linear(0, y, 0, y + 52, ['#faf6ff', '#ebdffc']),
            edge: LILAC[3],
            ew: 6,
            eb: 2.6,
            eo: .3,
          }) +
          ink.soft(ellipse(x0 + 76, y + 26, 8, 8), {
            fill: ink.linear(0, y + 18, 0, y + 34, ['#ffffff', '#d9c6f2']),
            edge: LILAC[3],
            ew: 4,
            eb: 1.6,
            eo: .45,
          }),
      )
      .join('') +
    ink.soft(
      rounded([[x0 - 4, y0 - 4], [930, y0 - 4], [930, y0 + 8], [x0 - 4, y0 + 8]], 3),
      { fill: ink.linear(0, y0 - 4, 0, y0 + 8, WOOD.slice(0, 3)), edge: WOOD[3], ew: 4, eb: 1.6, eo: .42 },
    ) +
    ink.soft(
      rounded([[fx - 2, y1 - 1], [x0 - 1, y0 - 4], [x0 - 1, y0 + 8], [fx - 2, y1 + 8]], 1),
      { fill: ink.linear(fx, 0, x0, 0, [WOOD[2], WOOD[1]]), edge: WOOD[3], ew: 3, eb: 1.4, eo: .4 },
    );
  return s;
}

/* ---------- jewellery counter, 472 x 268 ---------- */
export function jewelleryCounter(ink: Ink) {
  const top = rounded([[66, 2], [396, 2], [470, 112], [2, 112]], 10);
  const bed = rounded([[84, 9], [379, 9], [438, 84], [34, 84]], 8);
  const shelf = rounded([[32, 88], [440, 88], [454, 108], [18, 108]], 5);
  return (
    ink.soft(box(6, 112, 460, 156, [2, 2, 12, 12]), {
      fill: ink.linear(0, 112, 0, 262, [LILAC[0], LILAC[1], LILAC[2]]),
      edge: LILAC[3],
      ew: 10,
      eb: 4,
      eo: .42,
    }) +
    awning(ink, 4, 468, 17, 118, 34) +
    ink.soft(top, { fill: ink.linear(0, 2, 0, 112, ['#fff0cc', '#ffd894', '#f3b768']), edge: WOOD[3], ew: 7, eb: 2.8, eo: .42 }) +
    ink.soft(bed, {
      fill: ink.linear(0, 9, 0, 84, ['#e9d3f6', '#f5e6fb', '#fff3fb']),
      edge: '#8a4f9c',
      ew: 10,
      eb: 4.4,
      eo: .4,
      dy: 4,
    }) +
    ink.soft(shelf, { fill: ink.linear(0, 88, 0, 108, ['#fff6ef', '#ffeede']), edge: '#b8743a', ew: 5, eb: 2.2, eo: .4, dy: 3 }) +
    ink.soft(
      rounded([[2, 110], [470, 110], [470, 122], [2, 122]], 5),
      { fill: ink.linear(0, 110, 0, 122, WOOD.slice(0, 3)), edge: WOOD[3], ew: 4, eb: 1.6, eo: .45 },
    )
  );
}

/** The lip is shown slanted and upside down. */
const placedRail: At = { x: 21.8, y: 335.2, scale: [.623 * .883, .765 * .883], skew: [160.6, -19.4], centred: true };

single({
  _528: [room, { x: -8, y: -4.8, scale: 1.02 }],
  _527: [doorFrame, { x: 345, y: 81.3, scale: [.5714, .693] }],
  _525: [paneRight, [0, 0, 152, 360], [78, 182]],
  _526: [paneLeft, [0, 0, 152, 360], [78, 182]],
  _142: [fitting, { x: -41.5, y: 95, scale: 1.094 }],
  _141: [fittingRail, placedRail, [600, 480]],
  _154: cashDesk,
  _166: [standPole, [0, 0, 87, 193], [119, 265]],
  _169: starSkirt,
  _170: [topsDisplay, { x: 621.1, y: 199.5, scale: .9 }],
  _171: hatBox,
  _140: jewelleryCounter,
});
