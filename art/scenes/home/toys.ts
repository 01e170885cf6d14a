/** The toys on the living room's floor, only for show. */
import { type Cloth, ellipse, type Ink, taper, whole } from '../../kit/ink.ts';
import { box, cast, dot, outline, PAINT, pool, rounded, shape, solid } from '../../kit/solid.ts';

export function toyBasket(ink: Ink) {
  const b = rounded([[12, 392], [134, 392], [125, 456, 16], [21, 456, 16]], 8);
  let w = '';
  for (let r = 0; r < 4; r++)
    for (let i = -1; i < 8; i++)
      w += solid(
        ink,
        box(8 + i * 17 + (r % 2) * 8.5, 403 + r * 14, 17.5, 13, 6),
        r % 2 ? PAINT.honey : { hi: '#fbe2b8', a: '#f3cb95', b: '#e2ae72', d: '#a86c3c' },
        { q: .9 },
      );
  return whole(
    'toy-basket',
    pool(ink, 74, 455, 84, 15, .4),
    solid(ink, ellipse(56, 348, 12), PAINT.oak),
    solid(ink, ellipse(98, 348, 12), PAINT.oak),
    ink.soft(ellipse(56, 349, 6), { fill: '#ffe4c8' }),
    ink.soft(ellipse(98, 349, 6), { fill: '#ffe4c8' }),
    solid(ink, ellipse(77, 374, 33, 31), PAINT.oak, { ew: 12 }),
    ink.soft(ellipse(77, 384, 13, 10), { fill: '#fff0dc', edge: '#b9783f', ew: 4, eb: 1.8, eo: .3 }),
    `<ellipse cx="77" cy="380" rx="4.4" ry="3.2" fill="#5c3323"/><path d="${
      taper(
        [[72, 387], [77, 390], [82, 387]],
        () => 1.8,
        10,
      )
    }" fill="#8a5230"/>`,
    [64, 90].map((x) => dot(x, 371, 3.6, '#43251b') + dot(x - 1, 369.6, 1.2, '#fff')).join(''),
    ink.glow(58, 381, 7, 5, '#ff8f7a', .4),
    ink.glow(96, 381, 7, 5, '#ff8f7a', .4),
    solid(ink, ellipse(114, 376, 20), PAINT.sky, {}, shape(taper([[96, 372], [114, 382], [134, 372]], () => 6, 14), '#fff', .8)),
    solid(ink, b, PAINT.honey, { ew: 14 }, w + outline(b, '#8a5430', 16, .34, ink.blur(6))),
    cast(ink, rounded([[8, 392], [138, 392], [136, 404], [10, 404]], 7), 0, 3, 3, .3),
    solid(ink, rounded([[5, 386], [141, 386], [139, 401], [7, 401]], 7), PAINT.honey, { ew: 6 }),
  );
}

export function blocks(ink: Ink) {
  const cube = (x: number, y: number, s: number, p: Cloth) =>
    solid(
      ink,
      rounded([[x, y - s], [x + s * .16, y - s * 1.24], [x + s * 1.12, y - s * 1.24], [x + s, y - s]], 2),
      { ...p, a: p.hi, b: p.a },
    ) +
    solid(
      ink,
      rounded([[x + s, y - s], [x + s * 1.12, y - s * 1.24], [x + s * 1.12, y - s * .22], [x + s, y]], 2),
      { ...p, hi: p.a, a: p.b },
    ) +
    solid(ink, box(x, y - s, s, s, 4), p, {}, shape(ellipse(x + s / 2, y - s / 2, s * .24), '#fff', .7));
  return whole(
    'blocks',
    pool(ink, 180, 456, 44, 9, .3),
    cube(146, 456, 30, PAINT.rose),
    cube(180, 459, 28, PAINT.mint),
    cube(163, 426, 27, PAINT.sun),
  );
}
