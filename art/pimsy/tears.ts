/** Tears: the bead that trembles under a sobbing eye, of Pimsy and of all her friends, and the drops of a stream. */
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

single({
  _20: (ink) =>
    water(
      ink,
      [[13, 3, 'c'], [28, 9.4], [44, 11], [60, 9.4], [75, 3, 'c'], [69, 15], [66, 27], [64, 41], [44, 53], [24, 41], [22, 27], [19, 15]],
      4,
      54,
      7,
    ) +
    shape(ellipse(34, 34, 6.4, 8.4), '#fff') + shape(taper([[24, 14], [44, 17.4], [64, 14]], lens(3.4), 12), '#fff', .8),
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
