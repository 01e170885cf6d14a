/** Shadows that are pictures of their own, for their things move or are taken away. */
import { ellipse, type Point, symmetric, taper } from '../../kit/curves.ts';
import { type Draw, single } from '../../kit/cut.ts';
import { box, rounded } from '../../kit/outlines.ts';
import { pool, shape } from '../../kit/solid.ts';

const blurred = (path: string, blur: number, colour = '#5a3a6a'): Draw => (ink) => shape(path, colour, .34, ink.blur(blur));
const onDressingTable = (path: string): Draw => blurred(path, 3, '#8a4a5a');
/** It fills a picture of this size. */
const onWorkTable = (width: number, height: number): Draw => (ink) =>
  pool(ink, width / 2, height / 2, width / 2, height / 2, { opacity: .5, colour: '#5a3a4a' });

const HAIR_BAND = taper(
  Array.from({ length: 13 }, (_, i): Point => [91.5 - Math.cos(i / 12 * Math.PI) * 68, 138 - Math.sin(i / 12 * Math.PI) * 96]),
  () => 44,
  40,
);
const BOW = symmetric([[0, -10], [36, -54], [70, -42], [70, 4], [34, 18], [44, 84], [10, 76]]);

single({
  Bitmap11: [onWorkTable(58, 34), null, [58, 34]], // paper drop
  Bitmap12: [onWorkTable(56, 34), null, [56, 34]], // paper cup
  Bitmap19: [onWorkTable(44, 28), null, [44, 28]], // smallest drop
  Bitmap42: onWorkTable(150, 65), // cup that is being pressed
  Bitmap23: blurred(ellipse(33, 33, 24), 4), // at breakfast
  Bitmap24: blurred(rounded([[12, 6], [92, 6], [100, 42], [4, 42]], 9), 4), // tray
  Bitmap25: (ink) => pool(ink, 120, 74, 100, 20, { opacity: .36 }), // high chair
  Bitmap9: (ink) => pool(ink, 92.5, 18, 92, 17, { opacity: .36 }), // hair dryer
  Bitmap28: [blurred(BOW, 3), [-84, -68, 168, 177]],
  Bitmap29: [blurred(HAIR_BAND, 3), [-8, -2, 199, 166]],
  _328: blurred(ellipse(95, 76, 82, 44), 8), // Pimsy
  sdttyty: onDressingTable(box(5, 5, 235, 47, 16)), // comb
  Bitmap26: onDressingTable(box(4, 1, 70, 6, 3)), // eyeliner
  Bitmap27: onDressingTable(ellipse(68, 107, 62, 100)), // mirror
});
