/** The stand on which the costume grows. */
import { single } from '../../kit/cut.ts';
import { ellipse, type Ink, type Point, smooth, whole } from '../../kit/ink.ts';
import { box, even, outline, PAINT, rounded, solid, stroke } from '../../kit/solid.ts';

export function costumeStandPole(ink: Ink) {
  const p = { hi: '#fffdf8', a: '#fdeedd', b: '#f0d3b8', d: '#b98665' };
  const torso = smooth(
    [
      [673, 256],
      [681, 258],
      [688, 264],
      [697, 269],
      [698, 282],
      [692, 296],
      [691, 304],
      [694, 313],
      [673, 317],
      [652, 313],
      [655, 304],
      [654, 296],
      [648, 282],
      [649, 269],
      [658, 264],
      [665, 258],
    ],
    true,
    .33,
  );
  return whole(
    'costume-stand-pole',
    solid(ink, box(669.5, 310, 7, 59, 3), PAINT.oak, { side: true }),
    solid(ink, torso, p, { ew: 11 }, stroke(ink, [[673, 262], [672, 290], [673, 316]], 2.6, p.d, .4, .6)),
    solid(ink, rounded([[667, 247], [679, 247], [681, 259], [665, 259]], 4), PAINT.honey),
    solid(ink, ellipse(673, 249.4, 7.5, 4.8), PAINT.honey),
  );
}

export function costumeStandHoop(ink: Ink) {
  // the frame that will carry the skirt
  const w = ink.linear(648, 0, 699, 0, ['#b9763f', '#f7cf9c', '#b9763f']);
  const ring = (y: number, r: number) => outline(ellipse(673.4, y, r, r * .26), w, 3.8);
  return whole(
    'costume-stand-hoop',
    ring(309, 11),
    ring(332, 18.5),
    ring(359, 24.4),
    [-1, -.5, 0, .5, 1]
      .map((k) => {
        const a = Math.sqrt(1 - k * k) * .26;
        const q = (y: number, r: number): Point => [673.4 + k * r, y + a * r];
        return even([q(309, 11), q(332, 18.5), q(359, 24.4)], 3.4, ink.linear(0, 306, 0, 366, ['#f0bd84', '#c98a50']), 1, 14);
      })
      .join(''),
  );
}

/** Very pale: the shop turns it lilac, and stronger. */
const STAND_FOOT = { hi: '#fff4de', a: '#fae3c4', b: '#f0d0a8', d: '#b98a5e' };

export const costumeStandFoot = (ink: Ink) =>
  whole(
    'costume-stand-foot',
    solid(ink, ellipse(674.5, 378, 34.5, 12), STAND_FOOT),
    solid(ink, ellipse(674.5, 374, 33.5, 11), STAND_FOOT),
    solid(ink, ellipse(673, 370.4, 12, 4.4), STAND_FOOT),
  );

single({
  _167: [costumeStandFoot, [639.5, 355.6, 71.7, 35.3]],
  _168: [costumeStandPole, [644.8, 243.8, 56.8, 126]],
  _267: [costumeStandHoop, { x: 647.5, y: 303.7, scale: .588 }],
});
