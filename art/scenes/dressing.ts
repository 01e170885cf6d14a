/** What lies on the dressing table, and the clothes rack with the bathrobe. */
import { cut, single } from '../kit/cut.ts';
import { ellipse, group, type Ink, place, smooth, symmetric } from '../kit/ink.ts';
import { box, BRIGHT, even, PAINT, rounded, shape, solid, stroke } from '../kit/solid.ts';
import { brush, comb, eyeliner, lipstick, palette } from './bedroom.ts';

// They lie aslant on the table; their pictures show them straight.
cut(comb, { _317_: { box: [566, 192, 68, 16.1], turn: 11 } });
cut(eyeliner, { _355: { box: [582, 206.6, 62, 6.7], turn: 13 } });
cut(palette, { _352: { box: [607.5, 212, 66, 40.4], turn: 9 } });
cut(lipstick, { _353: { box: [677, 221, 13, 31] } });

const standing = { y: 26, pivot: [718.6, 258] } as const;
cut(brush, {
  _320_: { at: { x: -7.6, y: -27, scale: [.316, .342] } },
  _319_: { at: { x: -7.2, y: -10.5, scale: .36 } },
}, standing);

const soft = (path: string) => (ink: Ink): string => shape(path, '#8a4a5a', .34, ink.blur(3));

const ROBE = { hi: '#ffffff', a: '#fff6f8', b: '#ffdfe8', d: '#d98ba4' };

function bathrobe(ink: Ink): string {
  const body = symmetric([[0, 6], [22, 4], [50, 17], [57, 44], [54, 92], [62, 150], [74, 222], [40, 231], [0, 233]]);
  const lapel = (side: number): string =>
    solid(
      ink,
      smooth([[side * 24, 2], [side * 33, 10], [side * 20, 62], [side * -2, 104], [side * -8, 96], [side * 8, 52]], true, .3),
      PAINT.rose,
    );
  return group(
    solid(
      ink,
      body,
      ROBE,
      { ew: 18 },
      [-1, 1].map((s) => stroke(ink, [[s * 20, 118], [s * 30, 170], [s * 40, 230]], 7, ROBE.d, .4, 2)).join('') +
        stroke(ink, [[2, 118], [8, 175], [8, 233]], 5, ROBE.d, .7, 1),
    ) +
      lapel(-1) + lapel(1) + solid(ink, box(-58, 100, 116, 17, 7), PAINT.rose) +
      [[0, 8], [9, -12]].map(([x, turn]) =>
        group(solid(ink, rounded([[-6, 0], [6, 0], [8, 52], [-6, 52]], 4), PAINT.rose), place(x! - 14, 112, turn))
      ).join('') +
      solid(ink, ellipse(-10, 109, 10, 9), PAINT.rose),
    place(78.5, 0),
  );
}
const upperSleeve = (ink: Ink): string =>
  solid(ink, smooth([[16, 10], [34, 3], [52, 14], [59, 55], [58, 100], [34, 106], [11, 100], [9, 50]], true, .3), ROBE, { ew: 10 });
/** Melts into the upper sleeve. */
const lowerSleeve = (ink: Ink): string =>
  `<g mask="${ink.fade(4, 30)}">` +
  solid(ink, smooth([[6, 6], [24, 2], [43, 6], [46, 50], [42, 86], [7, 86], [3, 50]], true, .3), ROBE, { ew: 10 }) + '</g>';
const cuff = (ink: Ink): string => solid(ink, box(2, 5, 39, 30, 11), PAINT.rose);

/** The rack's pole with a hanger on it. */
function hanger(ink: Ink): string {
  return solid(ink, box(70, 22, 10, 236, 5), PAINT.honey, { side: true }) + solid(ink, ellipse(75, 20, 9, 9), PAINT.honey) +
    even([[75, 30], [75, 40], [84, 46], [75, 52]], 5, '#c3cbe4') +
    even([[18, 82], [46, 66], [75, 54], [104, 66], [132, 82]], 11, ink.linear(0, 52, 0, 84, ['#fff0d2', '#d9a062']));
}

single({
  sdttyty: soft(box(5, 5, 235, 47, 16)),
  Bitmap26: soft(box(4, 1, 70, 6, 3)),
  Bitmap27: soft(ellipse(68, 107, 62, 100)),
  _278: bathrobe,
  _279: upperSleeve,
  _280: lowerSleeve,
  _281: cuff,
  _347: [hanger, null, [150, 262]],
  _354: (ink) => solid(ink, box(5, 6, 24, 56, 6), BRIGHT.gold, { side: true }),
});
