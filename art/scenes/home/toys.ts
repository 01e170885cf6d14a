/** The toys on the living room's floor, only for show. */
import { ellipse, type Point } from '../../kit/curves.ts';
import { type Cloth, type Ink, whole } from '../../kit/ink.ts';
import { box, type Corner, rounded } from '../../kit/outlines.ts';
import { PAINT } from '../../kit/paints.ts';
import { cast, dot, even, outline, pool, shape, solid } from '../../kit/solid.ts';

/**
 * It takes turns with the honey paint from row to row in the basket's weave.
 */
const PALE_WICKER: Cloth = { light: '#fbe2b8', base: '#f3cb95', shade: '#e2ae72', deep: '#a86c3c' };

/** Only its head looks out of the basket. */
const teddy = (ink: Ink): string =>
  whole(
    'teddy',
    ...[56, 98].map((x) => solid(ink, ellipse(x, 348, 12), PAINT.oak) + shape(ellipse(x, 349, 6), '#ffe4c8')),
    solid(ink, ellipse(77, 374, 33, 31), PAINT.oak, { edgeWidth: 12 }),
    ink.soft(ellipse(77, 384, 13, 10), { fill: '#fff0dc', edge: { colour: '#b9783f', width: 4, blur: 1.8, opacity: .3 } }),
    shape(ellipse(77, 380, 4.4, 3.2), '#5c3323'),
    even([[72, 387], [77, 390], [82, 387]], 1.8, '#8a5230', { steps: 10 }),
    ...[64, 90].map((x) => dot(x, 371, 3.6, '#43251b') + dot(x - 1, 369.6, 1.2, '#fff')),
    ...[58, 96].map((x) => ink.glow(x, 381, 7, 5, '#ff8f7a', .4)),
  );

export function toyBasket(ink: Ink): string {
  // The side narrows downwards, from 122 wide at the rim to 104 at the foot.
  const side = rounded([[12, 392], [134, 392], [125, 456, 16], [21, 456, 16]], 8);
  // Every second row is shifted by 8.5, half a step, like bricks. The pieces are 17.5 wide on
  // steps of 17, so neighbours overlap and no gap shows. The rows run out past the slanting side
  // at both ends.
  const weave = [PALE_WICKER, PAINT.honey, PALE_WICKER, PAINT.honey].flatMap((wicker, row) =>
    Array.from(
      { length: 9 },
      (_, i) => solid(ink, box(i * 17 - 9 + (row % 2) * 8.5, 403 + row * 14, 17.5, 13, 6), wicker, { edgeFactor: .9 }),
    )
  );
  const ball = solid(
    ink,
    ellipse(114, 376, 20),
    PAINT.sky,
    {},
    even([[96, 372], [114, 382], [134, 372]], 6, '#fff', { opacity: .8, steps: 14 }),
  );
  // Teddy and ball are painted whole, and the basket's side and rim go over them, so that they
  // seem to sit inside. The rim's shadow comes between the weave and the rim.
  return whole(
    'toy-basket',
    pool(ink, 74, 455, 84, 15, { opacity: .4 }),
    teddy(ink),
    ball,
    solid(ink, side, PAINT.honey, { edgeWidth: 14 }, weave.join('') + outline(side, '#8a5430', 16, { opacity: .34, filter: ink.blur(6) })),
    cast(ink, rounded([[8, 392], [138, 392], [136, 404], [10, 404]], 7), { dx: 0, dy: 3, blur: 3, opacity: .3 }),
    solid(ink, rounded([[5, 386], [141, 386], [139, 401], [7, 401]], 7), PAINT.honey, { edgeWidth: 6 }),
  );
}

/** The point is its lower left corner. */
function cube(ink: Ink, [x, y]: Point, size: number, paint: Cloth): string {
  // Corners are given in lengths of the cube's edge, with up counted as positive, hence the minus
  // for y. On the cube at 146, 456 with size 30, the corner 1.12, 1.24 lands at 179.6, 418.8.
  const face = (corners: readonly Point[]) => rounded(corners.map(([right, up]): Corner => [x + size * right, y - size * up]), 2);
  const spot = shape(ellipse(x + size / 2, y - size / 2, size * .24), '#fff', .7);
  // One paint serves three faces: the top takes each tone a step lighter, the right side a step
  // darker, and the front uses it as it is.
  return solid(ink, face([[0, 1], [.16, 1.24], [1.12, 1.24], [1, 1]]), { ...paint, base: paint.light, shade: paint.base }) +
    solid(ink, face([[1, 1], [1.12, 1.24], [1.12, .22], [1, 0]]), { ...paint, light: paint.base, base: paint.shade }) +
    solid(ink, box(x, y - size, size, size, 4), paint, {}, spot);
}

/**
 * The third cube stands at y 426, the upper front edge of the first one (456 - 30), and spans the
 * gap between the lower two. It has to be painted after them.
 */
export const blocks = (ink: Ink): string =>
  whole(
    'blocks',
    pool(ink, 180, 456, 44, 9, { opacity: .3 }),
    cube(ink, [146, 456], 30, PAINT.rose),
    cube(ink, [180, 459], 28, PAINT.mint),
    cube(ink, [163, 426], 27, PAINT.sun),
  );
