/** Tears: the water that wells from a sobbing eye, of Pimsy and of all her friends, and the drops of a stream. */
import '../../src/characters/pimsy/index.ts';
import { ellipse, lens, type Point, smooth, taper } from '../kit/curves.ts';
import { cut, single } from '../kit/cut.ts';
import { group, type Ink, place } from '../kit/ink.ts';
import { placed } from '../kit/placed.ts';
import { shape } from '../kit/solid.ts';
import { lids } from './eyes.ts';
import { hair } from './plain.ts';

const water = (ink: Ink, points: readonly Point[], top: number, bottom: number, rim: number): string =>
  ink.soft(smooth(points), {
    fill: ink.linear(0, top, 0, bottom, ['#e6f8ff', '#8fd6ff', '#45a9f2']),
    edge: { colour: '#1f78c4', width: rim, blur: rim * .4, opacity: .5, drop: -1 },
  });

/** Water stands along the lower lid, and runs over towards the outer corner. */
const RIM: Point[] = [[10, 1, 'c'], [26, 8], [44, 10.4], [62, 8], [78, 1, 'c'], [66, 13], [50, 18]];
const DROP: Point[] = [[38, 20], [36, 27], [42, 40], [39, 50], [30, 54], [21, 50], [18.6, 40], [25, 27], [24, 18], [17, 10]];

single({
  _20: (ink) =>
    water(
      ink,
      [...RIM, ...DROP],
      0,
      56,
      4,
    ) +
    shape(ellipse(26, 40, 3.2, 4.6), '#fff') + shape(taper([[30, 13], [46, 14.6], [62, 11.4]], lens(2.6), 12), '#fff', .9),
  _363_1: (ink) =>
    water(ink, [[240, 94, 'c'], [170, 62], [110, 32], [52, 34], [12, 68], [10, 116], [48, 152], [106, 156], [170, 126]], 30, 156, 26) +
    `<ellipse cx="62" cy="76" rx="22" ry="16" fill="#fff" opacity=".95"/>`,
});

cut((ink) => group(lids(ink, 'shut', { wide: 17, up: 20, down: 19 }, 'closed'), place(-34.4, -51)), {
  _362_1: { at: placed('bodyBabycry', '_362_1') },
});

/** The brows of a crying face. */
const arch = (points: readonly Point[], width: number) => () =>
  shape(taper(points, (along) => width * (.3 + .7 * Math.sin(Math.PI * (.12 + .76 * along))), 24), hair.base);
single({
  b_: arch([[10, 32], [46, 16], [84, 12], [118, 18], [142, 32]], 22),
  _16: arch([[6, 20], [26, 9], [44, 7], [60, 10], [72, 19]], 9),
});
