/** The toys on the living room's floor, only for show. */
import { type Cloth, ellipse, type Ink, type Point, whole } from '../../kit/ink.ts';
import { box, cast, type Corner, dot, even, outline, PAINT, pool, rounded, shape, solid } from '../../kit/solid.ts';

const PALE_WICKER: Cloth = { hi: '#fbe2b8', a: '#f3cb95', b: '#e2ae72', d: '#a86c3c' };

/** Only its head looks out of the basket. */
const teddy = (ink: Ink): string =>
  whole(
    'teddy',
    ...[56, 98].map((x) => solid(ink, ellipse(x, 348, 12), PAINT.oak) + shape(ellipse(x, 349, 6), '#ffe4c8')),
    solid(ink, ellipse(77, 374, 33, 31), PAINT.oak, { ew: 12 }),
    ink.soft(ellipse(77, 384, 13, 10), { fill: '#fff0dc', edge: '#b9783f', ew: 4, eb: 1.8, eo: .3 }),
    shape(ellipse(77, 380, 4.4, 3.2), '#5c3323'),
    even([[72, 387], [77, 390], [82, 387]], 1.8, '#8a5230', 1, 10),
    ...[64, 90].map((x) => dot(x, 371, 3.6, '#43251b') + dot(x - 1, 369.6, 1.2, '#fff')),
    ...[58, 96].map((x) => ink.glow(x, 381, 7, 5, '#ff8f7a', .4)),
  );

export function toyBasket(ink: Ink): string {
  const side = rounded([[12, 392], [134, 392], [125, 456, 16], [21, 456, 16]], 8);
  const weave = [PALE_WICKER, PAINT.honey, PALE_WICKER, PAINT.honey].flatMap((wicker, row) =>
    Array.from({ length: 9 }, (_, i) => solid(ink, box(i * 17 - 9 + (row % 2) * 8.5, 403 + row * 14, 17.5, 13, 6), wicker, { q: .9 }))
  );
  const ball = solid(ink, ellipse(114, 376, 20), PAINT.sky, {}, even([[96, 372], [114, 382], [134, 372]], 6, '#fff', .8, 14));
  return whole(
    'toy-basket',
    pool(ink, 74, 455, 84, 15, .4),
    teddy(ink),
    ball,
    solid(ink, side, PAINT.honey, { ew: 14 }, weave.join('') + outline(side, '#8a5430', 16, .34, ink.blur(6))),
    cast(ink, rounded([[8, 392], [138, 392], [136, 404], [10, 404]], 7), 0, 3, 3, .3),
    solid(ink, rounded([[5, 386], [141, 386], [139, 401], [7, 401]], 7), PAINT.honey, { ew: 6 }),
  );
}

/** The point is its lower left corner. */
function cube(ink: Ink, [x, y]: Point, size: number, paint: Cloth): string {
  const face = (corners: readonly Point[]) => rounded(corners.map(([right, up]): Corner => [x + size * right, y - size * up]), 2);
  const spot = shape(ellipse(x + size / 2, y - size / 2, size * .24), '#fff', .7);
  return solid(ink, face([[0, 1], [.16, 1.24], [1.12, 1.24], [1, 1]]), { ...paint, a: paint.hi, b: paint.a }) +
    solid(ink, face([[1, 1], [1.12, 1.24], [1.12, .22], [1, 0]]), { ...paint, hi: paint.a, a: paint.b }) +
    solid(ink, box(x, y - size, size, size, 4), paint, {}, spot);
}

export const blocks = (ink: Ink): string =>
  whole(
    'blocks',
    pool(ink, 180, 456, 44, 9, .3),
    cube(ink, [146, 456], 30, PAINT.rose),
    cube(ink, [180, 459], 28, PAINT.mint),
    cube(ink, [163, 426], 27, PAINT.sun),
  );
