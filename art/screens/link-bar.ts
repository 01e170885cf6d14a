/** The link bar: the name in the corner, and its buttons. */
import { smooth } from '../kit/curves.ts';
import { single } from '../kit/cut.ts';
import { faint, group, type Ink, place, tonesOf } from '../kit/ink.ts';
import { box, rounded } from '../kit/outlines.ts';
import { shape } from '../kit/solid.ts';
import { SWEET } from './sweets.ts';
import { plainWords } from './words.ts';

/** The game's name, as faint as a channel's sign in the corner of a television picture. */
const sign = (opacity: number) => (ink: Ink): string => {
  // A function of its colour, since the name is set twice: blurred in violet and 1 lower as a
  // shade, then in white. The opacity is laid over both together, so the shade keeps its strength
  // relative to the letters.
  const name = (colour: string): string => plainWords('Velmora', 280, 22, colour, { size: 13.5, bold: 70 });
  return faint(group(faint(ink.blurred(name('#5a3a9a'), 1), .55), place(0, 1)) + name('#fff'), opacity);
};

function flower(ink: Ink): string {
  // Points upward from 0, 0 and starts 40 away from it, so turning by steps of 72 degrees sets
  // five petals around the middle.
  const petal = smooth([[0, -40], [44, -70], [42, -122], [0, -138], [-42, -122], [-44, -70]]);
  const petals = [0, 72, 144, 216, 288].map((turn) =>
    group(
      ink.soft(petal, {
        fill: ink.linear(0, -138, 0, -40, ['#ffc9de', '#ff6aa8']),
        edge: { colour: '#b02a66', width: 16, blur: 7, opacity: .45 },
      }),
      place(146, 152, turn),
    )
  ).join('');
  // Comes after the petals because its points reach 48 from the middle at 146, 152, and so cover
  // the petals' inner ends, which begin at 40.
  return petals +
    ink.soft(smooth([[146, 104], [194, 152], [146, 200], [98, 152]], true, .4), {
      fill: ink.radial(136, 138, 60, ['#fff3b0', '#ffcb3a', '#e8981c']),
      edge: { colour: '#a8640a', width: 12, blur: 5, opacity: .5 },
    });
}

/** Four corner arrows: outward to fill the screen, inward to leave it. */
const fullScreen = (outward: boolean) => (ink: Ink): string => {
  // Both are drawn in a square of 26 for the upper left corner. The outward one has its tip at 0,
  // 0, the inward one at 26, 26.
  const arrow = rounded(
    outward
      ? [[0, 0], [26, 0], [17, 9], [26, 18], [18, 26], [9, 17], [0, 26]]
      : [[26, 26], [0, 26], [9, 17], [0, 8], [8, 0], [17, 9], [26, 0]],
    3,
  );
  // The quarter turns go around the arrow's own 0, 0, so each place is the outer corner of its
  // arrow. Turned by 90, the arrow at x 94 fills 68 to 94. The four lie evenly around 62, 61, the
  // middle of the blue box.
  const corners = [[30, 29, 0], [94, 29, 90], [94, 93, 180], [30, 93, 270]] as const;
  return shape(box(4, 3, 116, 116, 30), ink.linear(0, 3, 0, 119, ['#ffffff', '#e4dcf6'])) +
    ink.soft(box(13, 12, 98, 98, 22), {
      fill: ink.linear(0, 12, 0, 110, tonesOf(SWEET.blue)),
      edge: { colour: SWEET.blue.deep, width: 10, blur: 4, opacity: .5 },
    }) +
    corners.map(([x, y, turn]) => group(shape(arrow, '#fff'), place(x, y, turn))).join('');
};

single({
  lim1: sign(.62),
  lim1_1: sign(.62),
  lim2: sign(1),
  lim2_1: sign(1),
  FlowerLogo: flower,
  FlowerLogo_1: flower,
  Bitmap31: fullScreen(true),
  Bitmap31copy: fullScreen(true),
  FullScreen2: fullScreen(false),
});
