/** The coffee table, what lies on it for show, and the telephone. */
import { single } from '../../kit/cut.ts';
import { type Cloth, ellipse, group, type Ink, part, place, type Point, smooth, whole } from '../../kit/ink.ts';
import { box, cast, dot, heart, hem, PAINT, rect, rounded, shape, solid, stroke } from '../../kit/solid.ts';

export function coffeeTable(ink: Ink) {
  const cx = 398;
  const cy = 392;
  const top = ellipse(cx, cy, 136, 47);
  const on = (a: number, k = 1, dy = 0): Point => [cx + Math.cos(a) * 134 * k, cy + Math.sin(a) * 46 * k + dy];
  const N = 12;
  const cloth = smooth(
    [[264, 392, 'c'], ...hem((t: number) => on(Math.PI * (1 - t), 1, 36), N, 9), [532, 392, 'c'], [398, 380]],
    true,
    .3,
  );
  const folds = Array.from({ length: N + 1 }, (_, i) => {
    const a = Math.PI * (1 - i / N);
    return stroke(ink, [on(a), on(a, 1, 18), on(a, 1, 38)], 6, '#d0736a', .36, 2);
  }).join('');
  const leg = (x: number, w: number) =>
    solid(ink, rounded([[x - w, 430], [x + w, 430], [x + w * .7, 566], [x - w * .7, 566]], 5), PAINT.oak, { side: true });
  // a drawing of a peacock, with its crayons
  const paper = rounded([[-34, -13], [26, -15], [36, 13], [-30, 16]], 2);
  const plumes = [-62, -36, -12, 12, 36, 62]
    .map((r, i) =>
      group(
        `<ellipse cy="-13" rx="4.6" ry="7.4" fill="${
          ['#7fd3c8', '#8fb4f2', '#b7a2ee', '#8fb4f2', '#7fd3c8', '#8fb4f2'][i]
        }"/><ellipse cy="-14.4" rx="2" ry="3" fill="#ffd76a"/>`,
        place(0, 7, r),
      )
    )
    .join('');
  const drawing = group(
    cast(ink, paper, 1.5, 2.5, 2, .26) +
      shape(paper, ink.linear(0, -15, 0, 16, ['#fffdf8', '#fbf1e6'])) +
      group(
        plumes + `<ellipse cy="6" rx="3.6" ry="6" fill="#5f86dd"/><circle cy="-1.6" r="3" fill="#5f86dd"/>`,
        place(0, 3, 0, 1.06, .8),
      ),
    place(316, 392, -7),
  );
  const crayon = (x: number, y: number, r: number, p: Cloth) =>
    group(
      cast(ink, box(-12, -2.4, 24, 4.8, 2.2), 1, 2, 1.4, .3) +
        solid(ink, rounded([[-12, -2.6], [8, -2.6], [13, 0], [8, 2.6], [-12, 2.6]], 1.4), p),
      place(x, y, r),
    );
  const plate = ellipse(472, 397, 35, 12.6);
  const biscuit = ([x, y]: readonly number[]) =>
    solid(
      ink,
      ellipse(x, y, 10, 6),
      { hi: '#ffdfae', a: '#f2bd7d', b: '#d8965a', d: '#8f5527' },
      {},
      `<circle cx="${x - 3}" cy="${y - 1}" r="1.3" fill="#8f5527" opacity=".7"/><circle cx="${x + 3}" cy="${
        y + 1
      }" r="1.3" fill="#8f5527" opacity=".7"/>`,
    );
  return whole(
    'coffee-table',
    leg(296, 9),
    leg(500, 9),
    leg(398, 11),
    solid(
      ink,
      cloth,
      { hi: '#fff3ea', a: '#ffe6da', b: '#ffc6b8', d: '#c9716c' },
      { ew: 11 },
      folds +
        shape(
          smooth([[262, 394], [300, 428], [398, 444], [496, 428], [534, 394], [496, 440], [398, 456], [300, 440]], true, .3),
          '#b8604f',
          .34,
          ink.blur(4),
        ),
    ),
    solid(ink, ellipse(cx, cy + 5, 136, 47), PAINT.oak, { ew: 8 }),
    solid(
      ink,
      top,
      PAINT.honey,
      { ew: 13, fill: ink.oval(352, 372, 210, 84, ['#fff1d4', '#fbdcae', '#ecbd82']) },
      [362, 380, 400, 424].map((y) => rect(250, y, 300, 3, '#ad6c38', .14)).join('') +
        shape(ellipse(352, 369, 64, 13), '#fff', .45, ink.blur(7)),
    ),
    drawing,
    crayon(352, 411, 16, PAINT.coral),
    crayon(330, 416, -10, PAINT.teal),
    cast(ink, plate, 2, 5, 3, .28),
    solid(ink, plate, PAINT.white),
    ink.soft(ellipse(472, 395.6, 25, 8), { fill: '#dcecfb', edge: '#7f9cc8', ew: 4, eb: 2, eo: .4 }),
    [[460, 391.6], [477, 389.6], [485, 395.4], [467, 397.6]]
      .map(biscuit)
      .join(''),
  );
}

function telephone(ink: Ink) {
  const d = box(-8.2, -13, 16.4, 26, 4.6);
  return part(
    'telephone',
    group(
      cast(ink, d, 1, 1.6, .9, .32) +
        solid(ink, box(-8.2, -11, 16.4, 26, 4.6), { hi: '#1fa5b5', a: '#128a9e', b: '#0c7288', d: '#064b5e' }) +
        solid(ink, d, { hi: '#8ff3ec', a: '#2fd3cf', b: '#15b0b8', d: '#08707f' }) +
        shape(box(-6, -9.6, 12, 17.6, 2.6), ink.linear(0, -10, 0, 8, ['#ffffff', '#e6f7ff'])) +
        shape(heart(0, -.6, 4.6), '#ff4d7d') +
        dot(0, 10.4, 1.5, '#fff'),
      place(373.2, 389.2, 38, 1, .86),
    ),
  );
}

single({
  _45: [coffeeTable, { x: 259.9, y: 340.5, scale: [.762, .779] }],
  _44: [telephone, { x: 359.7, y: 374.5, scale: .403 }],
});
