/** The hair dryer: its mouth at the upper right, its handle below. */
import { DRYER_BOX } from '../../../src/levels/level3/pimsy-stool/dryer.ts';
import { ellipse, smooth } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import type { Ink } from '../../kit/ink.ts';
import { rounded, star } from '../../kit/outlines.ts';
import { BRIGHT } from '../../kit/paints.ts';
import { even, shape, solid, stroke } from '../../kit/solid.ts';

/**
 * Builds the dryer from back to front as one string. The cord starts inside the handle and is
 * painted first, so the handle hides its beginning. The barrel comes after the handle and the
 * nozzle and covers both joints: the nozzle starts at 56 while the barrel reaches 62. The disc and
 * its star lie on top.
 */
function hairDryer(ink: Ink): string {
  const barrel = smooth(
    [[-96, -56], [-82, -94], [-44, -105], [10, -96], [62, -84, 'c'], [62, -28, 'c'], [10, -15], [-44, -7], [-82, -18]],
    true,
    .33,
  );
  const handle = smooth([[-54, -24, 'c'], [-8, -24, 'c'], [-16, 24], [-22, 66], [-42, 80], [-62, 64], [-60, 24]], true, .3);
  const vents = [14, 27, 40].map((x) => even([[x, -72], [x + 2, -56], [x, -40]], 5, BRIGHT.gold.deep, { opacity: .4 })).join('');
  return even([[-42, 76], [-38, 98], [-18, 102], [-6, 88], [-16, 82], [-16, 98], [8, 103], [26, 92]], 7, BRIGHT.violet.shade, {
    steps: 60,
  }) +
    solid(ink, handle, BRIGHT.violet, { edgeWidth: 11 }) +
    solid(ink, rounded([[-32, 8], [-17, 8], [-20, 36], [-35, 36]], 6), BRIGHT.aqua) +
    solid(ink, rounded([[56, -82], [97, -94, 6], [97, -18, 6], [56, -30]], 3), BRIGHT.violet) +
    shape(ellipse(93, -56, 4, 32), BRIGHT.violet.deep) +
    solid(
      ink,
      barrel,
      BRIGHT.gold,
      { edgeWidth: 15 },
      vents + stroke(ink, [[-70, -88], [-24, -94], [44, -81]], 9, '#fff', { opacity: .6, blur: 2 }),
    ) +
    solid(ink, ellipse(-48, -55, 28), BRIGHT.pink) + shape(star(-48, -55, 18), '#fff');
}

// The box comes from the level's code, so the drawing has to keep to the measures set there.
single({ _297: [hairDryer, DRYER_BOX] });
