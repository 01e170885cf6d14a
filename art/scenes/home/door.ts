/** The living room's front door, and Pimsy's things beside it. */
import { ellipse, type Ink, smooth, whole } from '../../kit/ink.ts';
import { box, cast, dot, PAINT, pool, rounded, shape, solid, stroke } from '../../kit/solid.ts';
import { FLOOR } from './room.ts';

export function frontDoor(ink: Ink) {
  const arch = (i: number, b: number) => rounded([[46 + i, b], [46 + i, 60 + i, 58 - i], [160 - i, 60 + i, 58 - i], [160 - i, b]], 3);
  const panel = (x: number, y: number, w: number, h: number) =>
    ink.soft(box(x, y, w, h, 9), {
      fill: ink.linear(0, y, 0, y + h, ['#f6a08a', '#ffc2ac']),
      edge: '#c9685a',
      ew: 7,
      eb: 2.8,
      eo: .34,
      dy: 2,
    });
  return whole(
    'front-door',
    cast(ink, arch(0, FLOOR), 3, 3, 6, .16),
    solid(ink, arch(0, FLOOR + 2), PAINT.cream, { ew: 9 }),
    solid(ink, arch(11, FLOOR + 1), { hi: '#ffd9c8', a: '#ffc2aa', b: '#f6a48d', d: '#c46557' }, { ew: 14 }),
    solid(ink, ellipse(103, 128, 28), PAINT.cream, { ew: 5 }),
    ink.soft(
      ellipse(103, 128, 21),
      { fill: ink.linear(0, 108, 0, 150, ['#c4e6ff', '#eef8ff', '#fff0c4']), edge: '#b98a7a', ew: 7, eb: 2.6, eo: .4, dy: 2 },
      shape(rounded([[84, 140], [108, 104], [116, 104], [92, 146]], 2), '#fff', .5),
    ),
    panel(70, 178, 66, 40),
    panel(70, 230, 66, 44),
    solid(ink, ellipse(142, 214, 6), { hi: '#fff6c8', a: '#ffd257', b: '#e9a02c', d: '#a8650f' }),
    pool(ink, 103, 302, 64, 9, .22),
    solid(
      ink,
      rounded([[60, 295], [146, 295], [156, 307], [50, 307]], 5),
      PAINT.teal,
      { ew: 4, eo: .3 },
      shape(rounded([[66, 298], [140, 298], [146, 304], [60, 304]], 3), '#fff', .35),
    ),
  );
}

export function coatAndBoots(ink: Ink) {
  // Pimsy's things by the door
  const y = { hi: '#fff4cf', a: '#ffe09a', b: '#f8ca74', d: '#c4862f' };
  const coat = smooth(
    [[190, 174, 'c'], [201, 178], [205, 200], [209, 228, 'c'], [190, 233], [171, 228, 'c'], [175, 200], [179, 178]],
    true,
    .3,
  );
  const hood = smooth([[190, 160], [200, 166], [202, 177], [190, 184], [178, 177], [180, 166]], true, .36);
  const arm = (s: number) =>
    solid(
      ink,
      smooth([[190 + s * 9, 179], [190 + s * 15, 184], [190 + s * 21, 212], [190 + s * 13, 215], [190 + s * 9, 196]], true, .33),
      y,
    );
  const boot = (x: number) =>
    solid(
      ink,
      rounded([[x - 5, 284], [x + 5, 284], [x + 5, 299], [x + 5, 307], [x - 10, 307], [x - 10, 300, 5], [x - 5, 298]], 3),
      y,
      { ew: 4 },
    );
  return whole(
    'coat-and-boots',
    solid(ink, box(168, 152, 46, 8, 4), PAINT.honey),
    cast(ink, coat, 3, 3, 4, .16),
    arm(-1),
    arm(1),
    solid(
      ink,
      coat,
      y,
      { ew: 8 },
      stroke(ink, [[190, 180], [190, 204], [190, 232]], 2.6, y.d, .5, .7) +
        [194, 208, 222].map((v) => dot(195, v, 2.1, '#fff')).join('') +
        shape(box(176, 212, 9, 9, 2.4), y.d, .25),
    ),
    solid(ink, hood, y),
    solid(ink, ellipse(190, 159, 3.8), PAINT.oak),
    pool(ink, 190, 308, 24, 5, .26),
    boot(183),
    boot(199),
  );
}
