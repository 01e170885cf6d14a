/** The weather on the stage of the play, and odds and ends. */
import { RAIN } from '../../src/levels/level4/rain.ts';
import { single } from '../kit/cut.ts';
import { group, type Ink, place, smooth } from '../kit/ink.ts';
import { box, BRIGHT, PAINT, pool, rounded, shape, solid } from '../kit/solid.ts';
import { quill } from '../pimsy/costume/feathers.ts';
import { button } from '../pimsy/costume/jewels.ts';
import { chair } from './craft.ts';

/** The same drops four times, one sheet below the other. */
function rain(ink: Ink): string {
  const fill = ink.linear(0, -30, 0, 3, [[0, '#eaf8ff', 0], [.6, '#e2f6ff', .8], [1, '#6cc4f8', .95]]);
  const drop = shape(smooth([[0, -30, 'c'], [2.4, -3], [0, 3], [-2.4, -3]]), fill);
  const drops = Array.from(
    { length: 62 },
    (_, i) => group(drop, place(40 + i * 13 + (i * 7) % 13, (i * 149 + (i * i) % 31) % RAIN.down, 9, .7 + (i % 4) * .14)),
  );
  return [0, 1, 2, 3].map((i) => group(drops.join(''), place(i * RAIN.across, i * RAIN.down))).join('');
}

const glue = (ink: Ink): string =>
  solid(
    ink,
    smooth([[2, 16], [8, 6], [24, 2], [40, 4], [56, 9], [60, 17], [48, 26], [28, 28], [10, 25]]),
    { hi: '#ffffff', a: '#fdfcff', b: '#e3def3', d: '#a99cc6' },
    { ew: 5 },
  );

/** Pimsy's place at the work table: her whole chair, for the bit that shows above the table tells a child nothing. */
function workPlace(ink: Ink): string {
  const leg = (x: number, top: number, foot: number) => solid(ink, box(x, top, 9, foot - top, 4), PAINT.oak, { side: true });
  return pool(ink, 92, 110, 58, 9, .34) + chair(ink, 55, 8, 75, 84) + leg(65, 70, 106) + leg(111.4, 70, 106) +
    leg(55, 78, 116) + leg(121, 78, 116) + solid(ink, rounded([[61, 64], [124, 64], [137, 85], [48, 85]], 8), BRIGHT.pink, { ew: 6 });
}

single({
  Bitmap46: rain,
  Bitmap48: glue,
  Bitmap8: [glue, [0, 0, 62, 30]],
  Bitmap20: workPlace,
  // No clip shows these three.
  _189: [quill, [-15, 0, 41, 178]],
  _181_1: [button, [-4.8, -4.8, 9.6, 9.6], [28, 28]],
  Bitmap10: [button, [-4.8, -4.8, 9.6, 9.6], [28, 28]],
});
