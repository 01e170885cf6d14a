/** The machine on the cash desk that takes the card, and the shadow at the desk's foot. */
import { single } from '../../kit/cut.ts';
import type { Cloth, Ink } from '../../kit/ink.ts';
import { box, rounded } from '../../kit/outlines.ts';
import { BRIGHT, PAINT } from '../../kit/paints.ts';
import { pool, shape, solid } from '../../kit/solid.ts';
import { FLOOR_SHADE } from './paint.ts';

/**
 * The lip at the foot of the case takes this one step darker, with base as its light and shade as
 * its base.
 */
const CASE: Cloth = { light: '#8d97d8', base: '#5a64ad', shade: '#3d4584', deep: '#1f2450' };

/** Both pictures are 112 by 56 and lie exactly on each other. */
const body = (ink: Ink): string =>
  solid(ink, rounded([[14, 8], [98, 8], [110, 44], [2, 44]], 8), CASE, { edgeWidth: 8 }) +
  solid(ink, rounded([[2, 38], [110, 38], [106, 54], [6, 54]], 6), { ...CASE, light: CASE.base, base: CASE.shade }) +
  shape(box(32, 45, 48, 3.4, 1.7), '#141838') + solid(ink, rounded([[30, 3], [62, 3], [63, 14], [29, 14]], 3), PAINT.white);

const front = (ink: Ink): string => {
  // Rows nearer the viewer spread wider, like the case itself: the first has its keys at x = 63,
  // 74.4 and 85.8, the last at 61.8, 74.2 and 86.6.
  const keys = [0, 1, 2].flatMap((row) => [0, 1, 2].map((column) => {
    const paint = row === 2 && column === 0 ? BRIGHT.red : row === 2 && column === 2 ? PAINT.leaf : PAINT.white;
    return solid(ink, box(63 + column * (11.4 + row * .5) - row * .6, 14 + row * 8.4, 9.6, 6.6, 2.4), paint, { edgeFactor: .7 });
  }));
  return solid(ink, rounded([[20, 14], [56, 14], [54, 37], [15, 37]], 4), {
    light: '#e2fff9',
    base: '#9defe6',
    shade: '#5fd3d2',
    deep: '#20858c',
  }) +
    shape(rounded([[24, 18], [38, 18], [30, 33], [20, 33]], 3), '#fff', .55) + keys.join('');
};

// The front holds only the screen and keys and lies over the body, so both need the same size. The
// shadow's radii of 158 and 24 leave a margin of 2 within 320 by 52.
single({
  _152: [front, null, [112, 56]],
  _153: [body, null, [112, 56]],
  Bitmap7: [(ink) => pool(ink, 160, 26, 158, 24, { opacity: .4, colour: FLOOR_SHADE }), null, [320, 52]],
});
