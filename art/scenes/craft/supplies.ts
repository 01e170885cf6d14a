/** The tall shelves at the craft room's left edge: yarn, cloth, buttons and boxes. */
import { type Cloth, ellipse, type Ink, whole } from '../../kit/ink.ts';
import { box, cast, dot, PAINT, rounded, shape, solid, stroke } from '../../kit/solid.ts';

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
          )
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
