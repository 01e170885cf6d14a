/** What Pimsy asks for between her jobs: the play's script, her ball and her milk. And the telephone's ringing. */
import { single } from '../../kit/cut.ts';
import { type Cloth, ellipse, group, type Ink, part, place, type Point, smooth, taper, whole } from '../../kit/ink.ts';
import { box, BRIGHT, even, heart, outline, PAINT, rounded, shape, solid, star } from '../../kit/solid.ts';
import { featherEye } from '../../pimsy/costume/feathers.ts';

function script(ink: Ink) {
  // the play in a little book
  const d = rounded([[-40, -13], [36, -17], [43, 13], [-37, 18]], 3);
  return part(
    'script',
    group(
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
          `<path d="${
            smooth(
              [
                [0, -9],
                [2.8, -3],
                [9, -2.4],
                [4.4, 1.8],
                [5.8, 8],
                [0, 4.8],
                [-5.8, 8],
                [-4.4, 1.8],
                [-9, -2.4],
                [-2.8, -3],
              ].map(([px, py]): Point => [px, py, 'c']),
              true,
              .3,
            )
          }" fill="#fff" stroke="#fff" stroke-width="2.4" stroke-linejoin="round"/>`,
          'translate(5 0) skewX(-8) scale(1.1 .95)',
        ),
      place(413.6, 416.4, 0, 1, .94),
    ),
  );
}

/** Seen from its covers, with the pages fanning out above them. */
const openScript = (ink: Ink): string => {
  const cover: Cloth = { hi: '#ffe27d', a: '#ffc43d', b: '#f79a2a', d: '#a85a0c' };
  const half = (side: number): string => {
    const page = (reach: number, top: number): string =>
      solid(
        ink,
        smooth([
          [80, 30, 'c'],
          [80 + side * reach * .4, top + 5],
          [80 + side * reach, top, 'c'],
          [80 + side * reach, 60, 'c'],
          [80, 60, 'c'],
        ]),
        { ...PAINT.lilac, d: '#6a4aae' },
        { ew: 4, eo: 1, rim: 0 },
      );
    return page(50, 1) + page(62, 7) + page(71, 14) +
      solid(ink, rounded([[80, 34], [80 + side * 78, 22], [80 + side * 76, 120], [80, 132]], 6), cover, { ew: 9 });
  };
  return half(-1) + half(1) + solid(ink, box(72, 31, 16, 102, 6), BRIGHT.red) + shape(star(121, 76, 24), '#fff') +
    featherEye(ink, 39, 76, 0, 1.9);
};

function ball(ink: Ink) {
  const c = ellipse(763, 435, 23);
  return whole(
    'ball',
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

const bottle = (ink: Ink): string => {
  const glass = rounded([[13, 16], [28, 16], [28, 30, 5], [39, 42, 8], [39, 98, 7], [2, 98, 7], [2, 42, 8], [13, 30, 5]], 4);
  const clear = ink.linear(2, 0, 39, 0, [[0, '#6aa8f2', .7], [.22, '#bfe0ff', .2], [.78, '#bfe0ff', .16], [1, '#5a94e6', .7]]);
  return ink.soft(glass, { fill: clear, edge: '#2f66c8', ew: 4, eb: 1, eo: .8 }) + even([[8, 46], [7.4, 68], [8, 90]], 3, '#fff', .8) +
    solid(ink, rounded([[14, 14], [27, 14], [24, 1, 5], [17, 1, 5]], 2), PAINT.coral) + solid(ink, box(10, 11, 21, 8, 3), BRIGHT.blue) +
    shape(heart(20.5, 72, 6.4), '#ff8fa8', .9);
};

const milk = (ink: Ink): string =>
  solid(ink, rounded([[3, 5, 3], [46, 5, 3], [46, 56, 10], [3, 56, 10]], 3), { hi: '#fffdf2', a: '#fff5d8', b: '#fde4b4', d: '#d9a86c' }) +
  shape(ellipse(24.5, 6, 21.5, 4.6), '#fff');

const ringing = (ink: Ink): string =>
  outline(ellipse(67.5, 67.5, 58), '#fff', 14, .8, ink.blur(1.5)) + outline(ellipse(67.5, 67.5, 58), '#ff5c8a', 7);

single({
  _264: [script, [369, 396, 91, 48.5]],
  _243: openScript,
  _249: [ball, [739, 411, 48, 48.5]],
  _241: bottle,
  _242: milk,
  sdfgedg: ringing,
});
