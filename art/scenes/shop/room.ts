/** The costume shop: its room and its door. */
import { FURNITURE } from '../../../src/levels/level1/shop.ts';
import { single } from '../../kit/cut.ts';
import { ellipse, group, type Ink, place, short, smooth } from '../../kit/ink.ts';
import { box, cast, ground, rounded, shape } from '../../kit/solid.ts';
import { awning, gold } from './paint.ts';

/* ---------- the room, 800 x 480 ---------- */
const VP = [400, 100];
const FLOOR = 241;
const L = 104;
const R = 702; // vanishing point, foot of the back wall, its two corners
const toward = (x0: number, y0: number, x: number) => VP[1] + ((y0 - VP[1]) * (x - VP[0])) / (x0 - VP[0]);
function room(ink: Ink) {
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
    ink.soft(box(480, 63, 44, 13, 6), {
      fill: ink.linear(0, 63, 0, 76, ['#ffffff', '#e2d2f6']),
      edge: '#9a7cc8',
      ew: 3,
      eb: 1.2,
      eo: .4,
    }) +
    gold(ink, ellipse(502, 73, 2.8), 70, 76, { ew: 2.4, eb: 1 });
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
  // soft shadows, and a round stool for the shopping bag
  s += ground(ink, 238, 313, 86, 10, .4, '#3f8c98') + shape('M188 330V364L104 500H60Z', '#3f8c98', .4, ink.blur(7)) +
    ground(ink, 640, 420, 40, 70, .3, '#3f8c98') + group(stool(ink, 0, 0), place(214, 392, 0, .88, 1));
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
  s += ground(ink, 562, 286, 46, 14, .45, '#3f8c98') + ground(ink, 630, 284, 40, 12, .45, '#3f8c98');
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
function doorFrame(ink: Ink) {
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

const paneLeft = (ink: Ink) => pane(ink, -1);
const paneRight = (ink: Ink) => pane(ink, 1);

single({
  _528: [room, FURNITURE.room],
  _527: [doorFrame, { x: 345, y: 81.3, scale: [.5714, .693] }],
  _525: [paneRight, [0, 0, 152, 360], [78, 182]],
  _526: [paneLeft, [0, 0, 152, 360], [78, 182]],
});
