/** The rain on the stage of the play. */
import { RAIN } from '../../../src/levels/level4/rain.ts';
import { smooth } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { group, type Ink, place } from '../../kit/ink.ts';
import { shape } from '../../kit/solid.ts';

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

single({ Bitmap46: rain });
