// The room where the costume is made: two work tables in front, the costume stand at the right, the window behind it.
import { type Point, type Cloth, short, smooth, symmetric, ellipse, taper, Ink, part, whole, group, place } from '../kit/ink.ts';

import { PAINT, rounded, box, shape, outline, rect, dot, even, stroke, solid, cast, pool, hem } from '../kit/solid.ts';
import { boards, sunlight, wallShade, floorDusk, casement } from './room.ts';
import { featherEye } from '../pimsy/costume/feathers.ts';
import { single } from '../kit/cut.ts';
import { telephone } from './home.ts';

const FLOOR = 298;
const VIOLET = { hi: '#c9a4ff', a: '#8f5cf0', b: '#5a3fd0', d: '#2a2388' };
const BLUE = { hi: '#8cc4ff', a: '#3f82f5', b: '#2456cf', d: '#15317f' };
const GOLD = { hi: '#fff2ae', a: '#ffcb45', b: '#ef9a1c', d: '#9a5905' };
const RED = { hi: '#ff9b8e', a: '#ff5c55', b: '#e23b45', d: '#8f1830' };

export function wall(ink: Ink) {
  let dots = '';
  for (let r = 0; r < 9; r++)
    for (let i = 0; i < 18; i++) dots += `<circle cx="${i * 50 + (r % 2) * 25 - 4}" cy="${20 + r * 32}" r="5.5"/>`;
  return whole(
    'wall',
    `<rect x="-20" y="-20" width="860" height="${FLOOR + 22}" fill="${ink.oval(680, 120, 740, 420, [
      [0, '#fff6df'], [.2, '#f9f6f0'], [.52, '#dde8fb'], [1, '#aec3ee'],
    ])}"/><g fill="#fff" opacity=".24">${dots}</g>`,
    wallShade(ink, FLOOR, '#4a66b8'),
    solid(ink, box(-30, -20, 870, 28, 4), PAINT.cream, { ew: 6 }),
    solid(ink, box(-30, FLOOR - 18, 870, 22, 5), PAINT.cream, { ew: 6 }),
  );
}
export const floor = (ink: Ink) =>
  whole(
    'floor',
    boards(ink, FLOOR + 3, 492, PAINT.honey, 7, -20, 840),
    rect(-20, FLOOR + 3, 860, 22, ink.linear(0, FLOOR + 3, 0, FLOOR + 25, [[0, '#a3663a', .34], [1, '#a3663a', 0]])),
    floorDusk(ink),
  );
export function bunting(ink: Ink) {
  const at = (t: number): Point => [-6 + t * 602, 18 + 22 * 4 * t * (1 - t) + t * 6];
  const N = 13;
  const c = [PAINT.rose, PAINT.sun, PAINT.mint, PAINT.sky, PAINT.lilac];
  let s = '';
  for (let i = 0; i < N; i++) {
    const [x, y] = at((i + .5) / N);
    const d = rounded([[-14, 0], [14, 0], [0, 27, 4]], 2);
    s += group(cast(ink, d, 1, 3, 3, .14) + solid(ink, d, c[i % 5], { q: .8 }), place(x, y, (.5 - (i + .5) / N) * -14));
  }
  return whole('bunting', even(Array.from({ length: 13 }, (_, i) => at(i / 12)), 3, '#fff8ec'), s);
}
export const gardenWindow = (ink: Ink) => part('window', casement(ink, 606, 44, 150, 164, 10, [700, 112], [640, 150]));
export function curtain(ink: Ink) {
  // a short one with a scalloped hem, light through it
  const N = 7;
  const x0 = 592;
  const x1 = 770;
  const d = smooth([[x1, 34, 'c'], [x0, 34, 'c'], ...hem((t) => [x0 + (x1 - x0) * t, 80], N, 13)], true, .34);
  const folds = Array.from({ length: N + 1 }, (_, i) => {
    const x = x0 + ((x1 - x0) * i) / N;
    return (
      stroke(ink, [[x, 34], [x, 58], [x, 82]], 7, '#d8745f', .34, 2.2) +
      stroke(ink, [[x + 12, 36], [x + 12, 60], [x + 12, 90]], 6, '#fff', .5, 2.4)
    );
  }).join('');
  return whole(
    'curtain',
    cast(ink, d, 0, 4, 5, .16),
    ink.soft(
      d,
      { fill: ink.linear(0, 34, 0, 94, ['#ffdfcf', '#ffcdb8', '#ffb9a2']), edge: '#d2735f', ew: 8, eb: 3.4, eo: .32 },
      folds,
    ),
    solid(ink, box(584, 26, 194, 10, 5), PAINT.honey, { ew: 4 }),
  );
}
export function wallShelf(ink: Ink) {
  const br = (x: number) =>
    solid(ink, rounded([[x, 204], [x + 9, 204], [x + 9, 222, 5], [x, 214, 3]], 2), PAINT.honey, { ew: 3 });
  return whole(
    'wall-shelf',
    cast(ink, box(436, 206, 146, 8, 4), 0, 7, 5, .2),
    br(456),
    br(552),
    solid(
      ink, rounded([[440, 190], [578, 190], [583, 203], [435, 203]], 3),
      { hi: '#fff4de', a: '#ffe7c4', b: '#fbd8a8', d: '#c48a52' }, { ew: 4 },
    ),
    solid(ink, box(434, 200, 150, 9, 4), PAINT.honey, { ew: 4 }),
  );
}
export function hoops(ink: Ink) {
  // embroidery on the wall
  const hoop = (x: number, y: number, r: number, c: string, inner: string) =>
    group(
      cast(ink, ellipse(0, 0, r), 1.5, 4, 4, .18) +
        solid(ink, ellipse(0, 0, r), PAINT.honey, { ew: 4 }) +
        ink.soft(ellipse(0, 0, r - 4.5), { fill: c, edge: '#a98d8d', ew: 5, eb: 2, eo: .28 }, inner) +
        solid(ink, box(-3.6, -r - 4, 7.2, 8, 2.4), PAINT.sun),
      place(x, y),
    );
  const flower =
    [0, 60, 120, 180, 240, 300]
      .map((a) => `<ellipse cy="-7" rx="4.4" ry="6" fill="#ffb4c6" transform="rotate(${a})"/>`)
      .join('') + '<circle r="4.4" fill="#ffd976"/>';
  return whole(
    'hoops',
    hoop(228, 112, 23, '#fff8f0', flower),
    hoop(
      264,
      146,
      14,
      '#f1f7ff',
      shape(smooth([[0, 6], [-7, -1], [-5, -6.5], [0, -3.4], [5, -6.5], [7, -1]], true, .3), '#9fb6ee'),
    ),
  );
}
export function supplies(ink: Ink) {
  // tall shelves at the left edge: cloth, yarn, buttons
  const back = rounded([[-20, 60], [76, 60, 9], [76, 304], [-20, 304]], 5);
  const yarn = (x: number, y: number, r: number, p: Cloth) =>
    solid(
      ink,
      ellipse(x, y - r, r),
      p,
      {},
      [[-1, -.3, .1, -.75, .9, -.5], [-1, .2, .1, -.3, 1, 0], [-.8, .6, .1, .2, .95, .45]]
        .map((a) =>
          stroke(
            ink,
            [[x + a[0] * r, y - r + a[1] * r], [x + a[2] * r, y - r + a[3] * r], [x + a[4] * r, y - r + a[5] * r]],
            2.6,
            p.hi,
            .8,
            .3,
          ),
        )
        .join(''),
    );
  const roll = (x: number, y: number, w: number, h: number, p: Cloth) =>
    solid(ink, box(x, y - h, w, h, 3), p, { side: true }) +
    solid(ink, ellipse(x + w / 2, y - h + 1, w / 2, 3.4), { ...p, a: p.hi, b: p.a });
  const jar = (x: number, y: number, c: readonly string[]) =>
    ink.soft(
      box(x, y - 26, 22, 26, 5),
      { fill: ink.linear(x, 0, x + 22, 0, ['#dcecfb', '#ffffff', '#cfe2f6']), edge: '#8aa6d2', ew: 4, eb: 1.6, eo: .5 },
      c.map((k, i) => dot(x + 5 + (i % 4) * 4.4, y - 4 - Math.floor(i / 4) * 4.6, 2.9, k)).join(''),
    ) + solid(ink, box(x - 1, y - 31, 24, 7, 3), PAINT.rose);
  const hole = (y: number, h: number) =>
    ink.soft(box(-14, y, 82, h, 5), {
      fill: ink.linear(0, y, 0, y + h, ['#b9c6ea', '#d6dff6']),
      edge: '#6a7ab8',
      ew: 9,
      eb: 4,
      eo: .42,
      dy: 4,
    });
  const six = [
    '#ff9fb4',
    '#ffd976',
    '#8fd8cc',
    '#9fb6ee',
    '#c8aef0',
    '#ff9fb4',
    '#ffd976',
    '#8fd8cc',
    '#9fb6ee',
    '#c8aef0',
    '#ffb7a0',
    '#8fd8cc',
  ];
  return whole(
    'supplies',
    cast(ink, back, 4, 4, 6, .18),
    solid(ink, back, PAINT.cream, { ew: 8 }),
    hole(70, 42),
    hole(122, 50),
    hole(184, 50),
    hole(244, 50),
    yarn(6, 112, 12, PAINT.rose),
    yarn(30, 112, 13, PAINT.sun),
    yarn(54, 112, 11, PAINT.mint),
    roll(-6, 172, 14, 40, PAINT.coral),
    roll(10, 172, 14, 36, PAINT.teal),
    roll(26, 172, 14, 42, PAINT.lilac),
    roll(42, 172, 14, 34, PAINT.sky),
    jar(0, 234, six),
    jar(32, 234, [...six].reverse()),
    solid(ink, box(-12, 262, 40, 31, 5), PAINT.rose),
    solid(ink, box(34, 258, 30, 35, 5), PAINT.sun),
    shape(box(4, 272, 14, 8, 3), '#fff', .8),
    shape(box(42, 270, 14, 8, 3), '#fff', .8),
  );
}
export function rug(ink: Ink) {
  const e = (k: number) => ellipse(688, 386, 136 * k, 46 * k);
  let f = '';
  for (let i = 0; i < 44; i++) {
    const a = (i / 44) * Math.PI * 2;
    f += `<circle cx="${short(688 + Math.cos(a) * 135)}" cy="${short(386.6 + Math.sin(a) * 45.4)}" r="5.2"/>`;
  }
  return whole(
    'rug',
    `<g fill="#8a5340" opacity=".2" filter="${ink.blur(4)}"><path d="${ellipse(688, 389, 138, 47)}"/></g><g fill="#fff6ee">${f}</g>`,
    ink.soft(
      e(1),
      { fill: ink.oval(670, 372, 160, 60, ['#fff0ec', '#ffdcd6', '#f9c3bf']), edge: '#d58a88', ew: 10, eb: 4.4, eo: .3 },
      outline(e(.82), '#fff', 5, .6),
    ),
  );
}
export const morningLight = (ink: Ink) =>
  part(
    'morning-light',
    sunlight(
      ink,
      [[618, 100], [744, 100], [640, 396], [486, 396]],
      rounded([[560, 322], [616, 322], [590, 352], [530, 352]], 4) +
        rounded([[624, 322], [684, 322], [662, 352], [599, 352]], 4) +
        rounded([[525, 357], [586, 357], [556, 392], [490, 392]], 4) +
        rounded([[595, 357], [658, 357], [632, 392], [566, 392]], 4),
      .3,
    ),
  );
// what the work tables and the side table keep from the floor
const tableShadow = (ink: Ink) =>
  shape(rounded([[440, 318], [492, 318], [530, 500], [440, 500]], 10), '#8a5340', .34, ink.blur(9)) +
  shape(rounded([[30, 318], [70, 318], [60, 500], [-16, 500]], 10), '#8a5340', .3, ink.blur(8)) +
  pool(ink, 566, 478, 84, 20, .34);
// the empty room: one picture
export const room = (ink: Ink) =>
  whole(
    'room', wall(ink), gardenWindow(ink), curtain(ink), wallShelf(ink), hoops(ink), bunting(ink), floor(ink),
    supplies(ink), rug(ink), pool(ink, 673, 384, 52, 11, .34), tableShadow(ink), morningLight(ink),
  );

/* ---------- set pieces ---------- */
export function wallPicture(ink: Ink) {
  // a peacock feather in a frame, above Pimsy's chair
  const d = box(298, 87, 54, 81, 7);
  return whole(
    'wall-picture',
    solid(ink, d, PAINT.honey, { ew: 6 }),
    ink.soft(
      box(305, 94, 40, 67, 4),
      { fill: ink.linear(0, 94, 0, 161, ['#fffdf6', '#f3f1fb']), edge: '#a99cc6', ew: 5, eb: 2, eo: .35 },
      shape(taper([[327, 158], [322, 140], [324, 118]], () => 2.4, 14), '#a8d8cf') +
        shape(smooth([[324, 101], [335, 112], [334, 127], [324, 137], [314, 127], [313, 112]]), '#bfe4dc') +
        shape(ellipse(324, 117, 6.6, 8), '#ffe3a3') +
        shape(ellipse(324, 118.5, 4, 5), '#a9bdf0'),
    ),
  );
}
export function chair(ink: Ink, x: number, y: number, w: number, h: number, turn = 0) {
  // only its back shows above the table
  const leg = (x: number) =>
    solid(ink, rounded([[x, 80], [x + 20, 80], [x + 18, 182], [x + 2, 182]], 5), PAINT.honey, { side: true });
  const back = rounded([[20, 96], [16, 30, 44], [96, 2, 70], [176, 30, 44], [172, 96]], 12);
  return part(
    'chair',
    group(
      leg(26) +
        leg(146) +
        solid(ink, back, { hi: '#ffefc4', a: '#ffdc98', b: '#f2be6b', d: '#ad7226' }, { ew: 22 }) +
        shape(rounded([[42, 76], [40, 38, 26], [96, 20, 50], [152, 38, 26], [150, 76]], 10), '#fff', .28, ink.blur(3)) +
        solid(ink, box(14, 128, 164, 20, 9), PAINT.rose),
      `translate(${x} ${y}) rotate(${turn}) scale(${short((w / 192) * 1000) / 1000} ${short((h / 184) * 1000) / 1000})`,
    ),
  );
}
export function costumeStandPole(ink: Ink) {
  const p = { hi: '#fffdf8', a: '#fdeedd', b: '#f0d3b8', d: '#b98665' };
  const torso = smooth(
    [
      [673, 256], [681, 258], [688, 264], [697, 269], [698, 282], [692, 296], [691, 304], [694, 313], [673, 317],
      [652, 313], [655, 304], [654, 296], [648, 282], [649, 269], [658, 264], [665, 258],
    ],
    true,
    .33,
  );
  return whole(
    'costume-stand-pole',
    solid(ink, box(669.5, 310, 7, 59, 3), PAINT.oak, { side: true }),
    solid(ink, torso, p, { ew: 11 }, stroke(ink, [[673, 262], [672, 290], [673, 316]], 2.6, p.d, .4, .6)),
    solid(ink, rounded([[667, 247], [679, 247], [681, 259], [665, 259]], 4), PAINT.honey),
    solid(ink, ellipse(673, 249.4, 7.5, 4.8), PAINT.honey),
  );
}
export function costumeStandHoop(ink: Ink) {
  // the frame that will carry the skirt
  const w = ink.linear(648, 0, 699, 0, ['#b9763f', '#f7cf9c', '#b9763f']);
  const ring = (y: number, r: number) => outline(ellipse(673.4, y, r, r * .26), w, 3.8);
  return whole(
    'costume-stand-hoop',
    ring(309, 11),
    ring(332, 18.5),
    ring(359, 24.4),
    [-1, -.5, 0, .5, 1]
      .map((k) => {
        const a = Math.sqrt(1 - k * k) * .26;
        const q = (y: number, r: number): Point => [673.4 + k * r, y + a * r];
        return even([q(309, 11), q(332, 18.5), q(359, 24.4)], 3.4, ink.linear(0, 306, 0, 366, ['#f0bd84', '#c98a50']), 1, 14);
      })
      .join(''),
  );
}
export const costumeStandFoot = (ink: Ink) =>
  whole(
    'costume-stand-foot',
    solid(ink, ellipse(674.5, 378, 34.5, 12), PAINT.oak),
    solid(ink, ellipse(674.5, 374, 33.5, 11), PAINT.honey),
    solid(ink, ellipse(673, 370.4, 12, 4.4), PAINT.honey),
  );
export function workTables(ink: Ink) {
  // mother's at the left, Pimsy's at the right, pushed together; no soft edge, no shadow outside
  const L = rounded([[38, 297.4, 9], [293.6, 297.4, 3], [293.6, 500, 3], [8, 500, 9]], 6);
  const R = rounded([[294.4, 297.4, 3], [466, 297.4, 9], [495.6, 500, 9], [294.4, 500, 3]], 6);
  const a = { hi: '#fff1ea', a: '#ffdccd', b: '#f7bda9', d: '#c06a58' };
  const b = { hi: '#ffffff', a: '#f1faf5', b: '#d2ece3', d: '#74aca2' };
  const seams = [342, 398, 452].map((y) => rect(0, y, 300, 3, '#c06a58', .14)).join('');
  const sheen = (x: number, w: number) =>
    shape(rounded([[x, 306], [x + w, 306], [x + w - 40, 470], [x - 70, 470]], 8), '#fff', .3, ink.blur(12));
  const front = (x0: number, x1: number, p: Cloth) =>
    solid(ink, box(x0, 494, x1 - x0, 60, 6), p) +
    solid(ink, box(x0 + 10, 540, 16, 108, 4), p, { side: true }) +
    solid(ink, box(x1 - 26, 540, 16, 108, 4), p, { side: true });
  return whole(
    'work-tables',
    front(8, 293.6, a),
    front(294.4, 495.6, b),
    shape(rounded([[284, 298], [304, 298], [304, 540], [284, 540]], 1), '#d3a391'),
    solid(ink, L, a, { ew: 12, eo: .36 }, seams + sheen(130, 60)),
    solid(ink, R, b, { ew: 12, eo: .34 }, sheen(390, 40)),
  );
}
export function sideTable(ink: Ink) {
  const p = { hi: '#fff8df', a: '#ffeab4', b: '#fbd488', d: '#bd8430' };
  return whole(
    'side-table',
    solid(ink, rounded([[508, 440], [622, 440], [610, 514], [520, 514]], 8), p, { side: true }),
    solid(ink, ellipse(565, 441, 74, 30), { hi: '#fbd488', a: '#f3c06a', b: '#dd9f46', d: '#96621c' }),
    solid(
      ink,
      ellipse(565, 434, 74, 30),
      { ...p, hi: '#fffdf4', a: '#fff4d3', b: '#fee4a6' },
      { ew: 9 },
      shape(ellipse(540, 421, 34, 9), '#fff', .7, ink.blur(5)),
    ),
  );
}

/* ---------- things to take: brighter than all the rest ---------- */
export function liner(ink: Ink, x: number, y: number, p: Cloth, id: string) {
  // a paper cup for cakes, open above
  const N = 12;
  const rim: Point[] = [];
  const low: Point[] = [];
  for (let i = 0; i <= N; i++) {
    const a = Math.PI * (1 - i / N);
    rim.push([Math.cos(a) * 21, -9 + Math.sin(a) * 7]);
    low.push([Math.cos(a) * 14, 12 + Math.sin(a) * 4.6, i % N ? undefined : 'c']);
  }
  const side = smooth([[-21, -9, 'c'], ...rim.slice(1, -1), [21, -9, 'c'], ...low.reverse()], true, .3);
  const pleats = rim
    .map((q, i) =>
      stroke(
        ink, [q, [(q[0] * 1.02 + low[N - i][0]) / 2, (q[1] + low[N - i][1]) / 2], low[N - i]], 3,
        i % 2 ? '#fff' : p.d, i % 2 ? .55 : .5, .5,
      ),
    )
    .join('');
  const edge = Array.from({ length: 26 }, (_, i): Point => {
    const a = (i / 26) * Math.PI * 2;
    const k = i % 2 ? 1.06 : .97;
    return [Math.cos(a) * 21 * k, -9 + Math.sin(a) * 7 * k];
  });
  return part(
    id,
    group(
      pool(ink, 2, 15, 21, 5, .4) +
        solid(ink, side, p, { ew: 5 }, pleats) +
        solid(ink, smooth(edge, true, .3), { hi: p.hi, a: p.hi, b: p.a, d: p.b }, { rim: 0 }) +
        ink.soft(ellipse(0, -8.6, 17.6, 5), {
          fill: ink.linear(0, -14, 0, -3, [p.d, p.b, p.a]),
          edge: p.d,
          ew: 4,
          eb: 1.6,
          eo: .5,
          dy: 2,
        }),
      place(x, y),
    ),
  );
}
export function glueBottle(ink: Ink) {
  const b = rounded([[175, 416], [180, 404, 7], [198, 404, 7], [203, 416], [204, 470], [174, 470]], 6);
  return whole(
    'glue-bottle',
    pool(ink, 192, 469, 24, 6, .4),
    solid(ink, rounded([[184, 404], [186, 388, 3], [192, 388, 3], [194, 404]], 2), GOLD, { side: true }),
    solid(ink, box(180.5, 400, 17, 8, 3), RED),
    solid(ink, b, { hi: '#fff', a: '#fdfbff', b: '#dcd4f0', d: '#8f82bd' }, { ew: 7 }),
    solid(ink, box(174.6, 424, 29, 32, 3), BLUE, { side: true }),
    shape(smooth([[189, 430], [195, 440], [194, 447], [189, 450], [184, 447], [183, 440]], true, .3), '#fff'),
  );
}
export function scissors(ink: Ink) {
  const blade = (s: number) =>
    ink.soft(
      rounded([[-2, s * 2], [-46, s * -1.6, 1], [-44, s * 3.6, 3], [0, s * 5.6]], 1.6),
      {
        fill: ink.linear(0, -6, 0, 6, s < 0 ? ['#ffffff', '#d5dbef'] : ['#eef1fb', '#b9c3e0']),
        edge: '#6c7ab0',
        ew: 3,
        eb: 1.2,
        eo: .6,
      },
    );
  const bow = (s: number) =>
    `<path d="${ellipse(26, s * 11, 15, 9.6)}" fill="none" stroke="#a82040" stroke-width="7" transform="translate(0 1.4)"/><path d="${ellipse(26, s * 11, 15, 9.6)}" fill="none" stroke="${ink.linear(0, s * 11 - 10, 0, s * 11 + 10, ['#ff9b8e', '#ff5c55', '#e23b45'])}" stroke-width="6.4"/>` +
    even([[-2, s * -1], [8, s * 3], [14, s * 5]], 6, '#f04c4e');
  return part(
    'scissors',
    group(
      `<g opacity=".34" filter="${ink.blur(2)}" transform="translate(2 5)"><path d="${rounded(
        [[-46, -3], [0, -6], [0, 6], [-46, 3]],
        2,
      )}" fill="#7b4a4a"/><path d="${ellipse(26, 11, 15, 9)}${ellipse(26, -11, 15, 9)}" fill="none" stroke="#7b4a4a" stroke-width="7"/></g>` +
        group(blade(1), 'rotate(-9)') +
        group(blade(-1), 'rotate(9)') +
        bow(1) +
        bow(-1) +
        dot(0, 0, 3.2, ink.radial(-1, -1, 4, ['#fff6c8', '#ffcb45', '#b9760f'])),
      'translate(262 404) rotate(-14) scale(1 .8)',
    ),
  );
}
export function buttons(ink: Ink) {
  const one = (x: number, y: number, r: number, p: Cloth) =>
    cast(ink, ellipse(x, y, r, r * .8), 1, 2.4, 1.6, .4) +
    solid(ink, ellipse(x, y, r, r * .8), p) +
    [[-1, -1], [1, -1], [-1, 1], [1, 1]]
      .map((q) => dot(x + q[0] * r * .26, y + q[1] * r * .22, r * .12, p.d))
      .join('');
  return whole('buttons', one(234, 384, 8, GOLD), one(249, 381, 7, GOLD), one(261, 385, 6, GOLD));
}
export function tulle(ink: Ink) {
  // three sheer layers gathered by a ribbon, fanned at both ends
  const wing = (s: number, R: number, k: number, c: readonly string[]) => {
    const pts: Point[] = [[0, -7, 'c']];
    const m = 6;
    for (let i = 0; i <= m; i++) {
      const a = (-52 + (104 * i) / m) / 57.3;
      const r = R * (1 - ((.1 * Math.abs(i - m / 2)) / m) * 2);
      pts.push([s * Math.cos(a) * r, Math.sin(a) * r * k, 'c']);
      if (i < m) {
        const b = (-52 + (104 * (i + .5)) / m) / 57.3;
        pts.push([s * Math.cos(b) * (r + 6), Math.sin(b) * (r + 6) * k]);
      }
    }
    pts.push([0, 7, 'c']);
    const d = smooth(pts, true, .3);
    const f = [-40, -22, -6, 10, 26, 42]
      .map((a, i) =>
        stroke(
          ink,
          [
            [s * 4, 0],
            [s * Math.cos(a / 57.3) * R * .5, Math.sin(a / 57.3) * R * .5 * k],
            [s * Math.cos(a / 57.3) * R, Math.sin(a / 57.3) * R * k],
          ],
          5,
          i % 2 ? '#fff' : '#1f6fd0',
          i % 2 ? .75 : .36,
          1,
        ),
      )
      .join('');
    return (
      `<g opacity=".82">` +
      ink.soft(d, { fill: ink.linear(0, 0, s * R, 0, c), edge: '#2a62c8', ew: 5, eb: 2, eo: .45 }, f) +
      `<path d="${d}" fill="none" stroke="#fff" stroke-width="2" opacity=".55"/></g>`
    );
  };
  const all = (s: number) => wing(s, 48, .78, ['#3f82f5', '#58c8ff', '#a6efff']) + wing(s, 39, .66, ['#4a6cf0', '#6fd6ff', '#c9fbff']);
  return part(
    'tulle',
    group(
      cast(ink, ellipse(0, 4, 50, 26), 2, 4, 5, .26, '#355a8a') + all(-1) + all(1) + solid(ink, box(-7, -10, 14, 20, 5), VIOLET),
      'translate(146 384) rotate(-8)',
    ),
  );
}
export const bluePaper = (ink: Ink) => {
  const d = rounded([[204, 419], [328, 415], [342, 456], [200, 463]], 2);
  return whole(
    'blue-paper',
    cast(ink, d, 2, 4, 3, .3),
    solid(
      ink,
      d,
      BLUE,
      { ew: 5, q: .8 },
      shape(rounded([[204, 419], [262, 417], [214, 463], [200, 463]], 2), '#fff', .16, ink.blur(3)),
    ),
    shape(rounded([[322, 457], [342, 456], [331, 442]], 1), '#a9d0ff'),
  );
};
export function script(ink: Ink, x = 413.6, y = 416.4, k = 1) {
  // the play in a little book
  const d = rounded([[-40, -13], [36, -17], [43, 13], [-37, 18]], 3);
  return part(
    'script',
    group(
      cast(ink, d, 2, 5, 3, .34) +
        solid(
          ink,
          rounded([[-40, -9], [36, -13], [43, 17], [-37, 22]], 3),
          { hi: '#fff', a: '#f3ecff', b: '#d4c8ee', d: '#8f7cc0' },
        ) +
        solid(
          ink,
          d,
          { hi: '#ffe27d', a: '#ffc43d', b: '#f79a2a', d: '#a85a0c' },
          { ew: 6 },
          shape(rounded([[-40, -13], [-31, -13.5], [-28, 17.4], [-37, 18]], 1), '#e0493f'),
        ) +
        group(
          `<path d="${smooth(
            [
              [0, -9], [2.8, -3], [9, -2.4], [4.4, 1.8], [5.8, 8], [0, 4.8], [-5.8, 8], [-4.4, 1.8], [-9, -2.4],
              [-2.8, -3],
            ].map(([px, py]): Point => [px, py, 'c']),
            true,
            .3,
          )}" fill="#fff" stroke="#fff" stroke-width="2.4" stroke-linejoin="round"/>`,
          'translate(5 0) skewX(-8) scale(1.1 .95)',
        ),
      place(x, y, 0, k, k * .94),
    ),
  );
}
export function stapler(ink: Ink) {
  const base = rounded([[326, 452], [382, 447], [385, 456], [328, 462]], 4);
  const arm = smooth([[330, 446], [336, 433], [352, 426], [372, 427], [384, 437], [384, 444], [360, 446]], true, .3);
  return whole(
    'stapler',
    cast(ink, base, 2, 4, 3, .34),
    solid(ink, base, { hi: '#dfe4f4', a: '#b6bfe0', b: '#8791c0', d: '#4a548c' }),
    solid(
      ink,
      rounded([[330, 443], [382, 439], [382, 446], [331, 450]], 2),
      { hi: '#fff', a: '#e6eaf7', b: '#b9c3e0', d: '#6c7ab0' },
    ),
    solid(ink, arm, RED, { ew: 7 }, stroke(ink, [[338, 434], [354, 429.6], [374, 431]], 3, '#fff', .8, .6)),
  );
}
export function featherBasket(ink: Ink) {
  const b = rounded([[296, 372], [398, 372], [388, 404, 12], [306, 404, 12]], 6);
  let w = '';
  for (let r = 0; r < 3; r++)
    for (let i = 0; i < 10; i++)
      w += solid(ink, box(294 + i * 11 + (r % 2) * 5.5, 376 + r * 10, 11.4, 9.4, 4), r % 2 ? PAINT.honey : PAINT.oak, { q: .8 });
  const eyes = [
    [302, 366, -52], [314, 358, -34], [330, 352, -16], [347, 350, 0], [364, 352, 16], [380, 358, 34], [392, 366, 52],
    [322, 366, -24], [339, 362, -8], [356, 362, 8], [372, 366, 24],
  ];
  return whole(
    'feather-basket',
    pool(ink, 347, 403, 52, 8, .4),
    solid(ink, ellipse(347, 372, 52, 9), { hi: '#8a5430', a: '#a86c3c', b: '#c98a50', d: '#6d3f1e' }, { rim: 0 }),
    eyes.map((e) => featherEye(ink, e[0], e[1], e[2], 1)).join(''),
    solid(ink, b, PAINT.honey, { ew: 9 }, w + outline(b, '#8a5430', 12, .34, ink.blur(5))),
    solid(ink, rounded([[291, 370], [403, 370], [401, 380], [293, 380]], 5), PAINT.honey, { ew: 4 }),
  );
}
export function milkBottle(ink: Ink) {
  // stands with its foot at (523, 439)
  const d = rounded(
    [[519, 382], [532, 382], [532, 394, 4], [538, 402, 6], [538, 441], [513, 441], [513, 402, 6], [519, 394, 4]],
    4,
  );
  return part(
    'milk-bottle',
    group(
      pool(ink, 526, 441, 17, 5, .36) +
        ink.soft(
          d,
          { fill: ink.linear(512, 0, 539, 0, ['#d9ecff', '#ffffff', '#cfe3fb']), edge: '#7f9cd6', ew: 5, eb: 2, eo: .6 },
          shape(
            rounded([[513, 404, 6], [538, 404, 6], [538, 441], [513, 441]], 4),
            ink.linear(0, 404, 0, 441, ['#ffffff', '#fff3e2']),
          ) +
            outline(rounded([[513, 404, 6], [538, 404, 6], [538, 441], [513, 441]], 4), '#d9b79c', 4, .4, ink.blur(1.6)),
        ) +
        solid(
          ink,
          rounded([[520, 383], [531, 383], [530, 375, 3], [521, 375, 3]], 2),
          { hi: '#ffe1c0', a: '#ffc08a', b: '#f39a5c', d: '#b05c24' },
        ) +
        solid(ink, box(517, 381, 17, 7, 3), BLUE) +
        shape(
          smooth([[525.5, 432], [518.6, 424.5], [519.6, 418.4], [525.5, 421.4], [531.4, 418.4], [532.4, 424.5]], true, .3),
          '#ff8fa8',
        ),
      place(-2.6, -1.8),
    ),
  );
}
export function elasticRoll(ink: Ink) {
  // white elastic on a spool
  const w = { hi: '#fff', a: '#fbf9ff', b: '#d9d0ee', d: '#6f60a8' };
  const disc = (y: number) =>
    solid(ink, ellipse(566, y + 3, 19, 6.6), { ...RED, hi: RED.a, a: RED.b, b: RED.b }) +
    solid(ink, ellipse(566, y, 19, 6.6), RED);
  return whole(
    'elastic-roll',
    pool(ink, 570, 447, 28, 7, .38),
    disc(440),
    solid(ink, smooth([[576, 437], [586, 442], [592, 440], [595, 444.6], [586, 448.4], [574, 443.6]], true, .34), w),
    solid(
      ink,
      rounded([[551, 418], [581, 418], [581, 437], [566, 442], [551, 437]], 5),
      w,
      { side: true },
      [423, 428, 433]
        .map((y) =>
          shape(taper([[549, y], [566, y + 4], [583, y]], () => 1.8, 12), '#8f80c4', .55),
        )
        .join(''),
    ),
    disc(416),
    shape(ellipse(566, 416, 5, 1.9), '#8f1830'),
  );
}
export function ball(ink: Ink) {
  const c = ellipse(763, 435, 23);
  return whole(
    'ball',
    pool(ink, 765, 456, 26, 6, .4),
    solid(
      ink,
      c,
      { hi: '#ff9d8a', a: '#ff5f5a', b: '#df3350', d: '#86163a' },
      { ew: 11, fill: ink.radial(754, 424, 40, ['#ffb19c', '#ff625c', '#d92f4e']) },
      shape(taper([[738, 426], [763, 437], [789, 424]], () => 10, 18), '#ffe27d') +
        shape(taper([[738, 426], [763, 437], [789, 424]], () => 4, 18), '#fff'),
    ),
    shape(ellipse(754, 422, 6, 4), '#fff', .8, ink.blur(1)),
  );
}
export function plainTop(ink: Ink) {
  // the bodice as it hangs on the stand
  const d = symmetric([[0, 4], [10, 5], [16, -2], [24, 1], [25, 15], [26, 34], [31, 58], [24, 64], [0, 66]]);
  return part(
    'plain-top',
    group(
      cast(ink, d, 1, 3, 3, .3, '#2a2360') +
        ink.soft(
          d,
          {
            fill: ink.linear(0, 0, 0, 66, ['#a468f5', '#6b45d8', '#3a46c8', '#2c35a8']),
            edge: '#1b1a66',
            ew: 9,
            eb: 3.6,
            eo: .5,
          },
          [-18, -6, 6, 18]
            .map((x) =>
              stroke(ink, [[x * .8, 18], [x, 40], [x * 1.3, 66]], 5, '#1f1c7c', .36, 1.6),
            )
            .join('') +
            ink.glow(-7, 22, 14, 18, '#d8b8ff', .55) +
            even([[-14, 0], [-8, 8], [0, 10.5], [8, 8], [14, 0]], 3.4, '#6fe0ff') +
            even([[-34, 58], [-16, 64], [0, 65], [16, 64], [34, 58]], 4.4, '#6fe0ff') +
            [-1, 1]
              .map((s) =>
                even([[s * 23, -1], [s * 21.5, 10], [s * 26, 18]], 3, '#6fe0ff', .9),
              )
              .join(''),
        ),
      place(673.2, 254, 0, .93, .97),
    ),
  );
}
// the fan, first without and at last with the eyes on its feathers
export function peacockFan(ink: Ink, id: string, x: number, y: number, kx: number, ky: number, eyes = false) {
  const blade = smooth([[0, 0], [7, -14], [10, -34], [0, -48], [-10, -34], [-7, -14]], true, .33);
  return part(
    id,
    group(
      [-78, 78, -60, 60, -42, 42, -24, 24, -8, 8]
        .map((a, i) =>
          group(
            ink.soft(
              blade,
              {
                fill: ink.linear(0, -48, 0, 0, i % 4 < 2 ? ['#59d9d4', '#2f7df0', '#4a3fc8'] : ['#7fe6c8', '#1fa8c8', '#3a46c8']),
                edge: '#1c2a86',
                ew: 5,
                eb: 2,
                eo: .5,
              },
              stroke(ink, [[0, -2], [0, -24], [0, -44]], 2, '#d4fff2', .7, .3),
            ) + (eyes ? featherEye(ink, 0, -39, 0, .72) : ''),
            `rotate(${a})`,
          ),
        )
        .join('') +
        solid(ink, smooth([[-13, 2], [0, -12], [13, 2], [0, 7]], true, .34), VIOLET),
      `translate(${x} ${y}) rotate(-4) scale(${kx} ${ky})`,
    ),
  );
}
export const plainFan = (ink: Ink) => peacockFan(ink, 'plain-fan', 500, 197, .84, .96);
export const motherChair = (ink: Ink) => chair(ink, 73.5, 243.9, 119, 114);
export const pimsyChair = (ink: Ink) => chair(ink, 297.3, 228.1, 106, 106.2, 5);
export const shelfPhone = (ink: Ink) => telephone(ink, 608.5, 425.4, 1.1);

single({
  _529: [room, { x: -6.9, y: -13.9, scale: 1.04 }],
  DFYRTY: [wallPicture, { x: 296.4, y: 85.5, scale: .512 }],
  _265: [(ink) => chair(ink, 0, 0, 192, 184)],
  _192: [workTables, { x: 496.3, y: 297, scale: 1.286, mirror: true }],
  _263: [sideTable, { x: 489.9, y: 399.3, scale: .759 }],
  _167: [costumeStandFoot, [639.5, 355.6, 71.7, 35.3]],
  _168: [costumeStandPole, [644.8, 243.8, 56.8, 126]],
  _267: [costumeStandHoop, { x: 647.5, y: 303.7, scale: .588 }],
});
