/** Tears: the bead that trembles under a sobbing eye, of Pimsy and of all her friends, and the drops of a stream. */
import '../../src/characters/pimsy/index.ts';
import { cut, single } from '../kit/cut.ts';
import { type Ink, lens, smooth, taper, type Point } from '../kit/ink.ts';
import { placed } from '../kit/placed.ts';
import { at, lids } from './eyes.ts';
import { h } from './plain.ts';

const water = (ink: Ink, points: readonly Point[], top: number, bottom: number, rim: number): string =>
  ink.soft(smooth(points), { fill: ink.linear(0, top, 0, bottom, ['#eefaff', '#a6e0ff', '#5cb9f6']), edge: '#2f86cc', ew: rim, eb: rim * .4, eo: .5, dy: -1 });

single({
  _20: (ink) => water(ink, [[3, 8, 'c'], [22, 18], [45, 20], [66, 16], [84, 6, 'c'], [76, 22], [62, 34], [52, 48], [40, 52], [28, 46], [22, 33], [10, 22]], 4, 52, 7) +
    `<ellipse cx="34" cy="37" rx="5.4" ry="7.4" fill="#fff"/><path d="${taper([[18, 21], [40, 25], [64, 21]], lens(3.4), 12)}" fill="#fff" opacity=".8"/>`,
  _363_1: (ink) => water(ink, [[240, 94, 'c'], [170, 62], [110, 32], [52, 34], [12, 68], [10, 116], [48, 152], [106, 156], [170, 126]], 30, 156, 26) +
    `<ellipse cx="62" cy="76" rx="22" ry="16" fill="#fff" opacity=".95"/>`,
});

cut((ink) => at(lids(ink, 'shut', { wide: 19, up: 20, down: 19 }, 'closed'), -36.5, -51), { _362_1: { at: placed('bodyBabycry', '_362_1') } });

/** The brows of a crying face. */
const arch = (points: readonly Point[], width: number) => () =>
  `<path d="${taper(points, (t) => width * (.3 + .7 * Math.sin(Math.PI * (.12 + .76 * t))), 24)}" fill="${h.base}"/>`;
single({
  b_: arch([[10, 32], [46, 16], [84, 12], [118, 18], [142, 32]], 22),
  _16: arch([[6, 20], [26, 9], [44, 7], [60, 10], [72, 19]], 9),
});
