/** Pimsy's hands where they close round something: one piece lies behind the thing, one in front of it. */
import { limbPath } from '../kit/curves.ts';
import { single } from '../kit/cut.ts';
import { group, type Ink, place } from '../kit/ink.ts';
import { type Finger, finger } from '../kit/limbs.ts';
import { handIn } from './limbs.ts';
import { skin } from './plain.ts';

/** Fingers that lie on something, and throw a little shadow on it. */
function fingersOn(ink: Ink, fingers: readonly Finger[]): string {
  const shadow = ([x, y, turn, long, wide]: Finger) => `<path d="${limbPath(long, [wide, wide])}" transform="${place(x, y + .6, turn)}"/>`;
  return `<g fill="${skin.line}" opacity=".5" filter="${ink.blur(.6)}">${fingers.map(shadow).join('')}</g>` +
    fingers.map((one) => finger(ink, skin, one)).join('');
}

/** Those of her resting hand, with its wrist at the origin. They melt into it at the top. */
const fingertips = (ink: Ink): string =>
  ink.faded(
    [11, 14],
    fingersOn(ink, [[-6.5, 9.4, 11, 7.3, 3], [-2.4, 11.2, 4, 9.2, 3.2], [2.2, 11.2, -3, 9, 3.2], [6.2, 9.6, -10, 7.3, 3]]),
  );

/** Four fingers that come round an edge from the right. */
const curled = (ink: Ink): string =>
  group(fingersOn(ink, [[7.6, 0, -6, 7, 3], [2.7, -.6, -2, 10, 3.2], [-2.7, -.6, 2, 10.4, 3.2], [-7.8, 0, 6, 9, 3.1]]), 'rotate(90)');

single({
  _210: [fingertips, [-14, 11, 28, 14]],
  _222: [(ink) => handIn(ink, 'wrapping', 'hand', [0, 0], { turn: 0 }), [-12.5, -6, 27, 33.5]],
  _206: [(ink) => handIn(ink, 'snipping', 'hand', [0, 0], { turn: 0 }), [-15, -6, 33, 30]],
  _244: [(ink) => handIn(ink, 'fist', 'hand', [0, 0], { turn: 90, side: -1 }), [-19.5, -13.5, 25.3, 26]],
  _245: [curled, [-15.4, -12.6, 21.4, 25.2]],
});
