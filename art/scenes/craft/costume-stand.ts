/** The stand on which the costume grows. */
import { ellipse, flip, type Point, smooth } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { type Ink, whole } from '../../kit/ink.ts';
import { box, rounded } from '../../kit/outlines.ts';
import { PAINT } from '../../kit/paints.ts';
import { even, outline, solid, stroke } from '../../kit/solid.ts';

export function costumeStandPole(ink: Ink) {
  const linen = { light: '#fffdf8', base: '#fdeedd', shade: '#f0d3b8', deep: '#b98665' };
  // The right side from neck to hem; x counts from the middle of the stand, y is already the
  // height in the room.
  const half: Point[] = [[8, 258], [15, 264], [24, 269], [25, 282], [19, 296], [18, 304], [21, 313]];
  // The mirrored side still runs downwards, so it is reversed to lead from the hem back up to the
  // neck. Without that the outline would jump to the neck and cross itself. [25, 282] ends up as
  // 698 and 648.
  const form: Point[] = [[0, 256], ...half, [0, 317], ...flip(half).reverse()];
  const torso = smooth(form.map(([x, y]) => [673 + x, y]), true, .33);
  return whole(
    'costume-stand-pole',
    solid(ink, box(669.5, 310, 7, 59, 3), PAINT.oak, { side: true }),
    solid(ink, torso, linen, { edgeWidth: 11 }, stroke(ink, [[673, 262], [672, 290], [673, 316]], 2.6, linen.deep, { blur: .6 })),
    solid(ink, rounded([[667, 247], [679, 247], [681, 259], [665, 259]], 4), PAINT.honey),
    solid(ink, ellipse(673, 249.4, 7.5, 4.8), PAINT.honey),
  );
}

/** The frame that will carry the skirt. */
export function costumeStandHoop(ink: Ink): string {
  const middle = 673.4;
  // Shared by the rings and the ribs, so a change here keeps them joined.
  const rings = [{ y: 309, radius: 11 }, { y: 332, radius: 18.5 }, { y: 359, radius: 24.4 }];
  const cane = ink.linear(648, 0, 699, 0, ['#b9763f', '#f7cf9c', '#b9763f']);
  // `across` must stay within -1 and 1, for beyond that the root is NaN. At .5 `forward` is about
  // .225, which puts the rib on the middle ring at 682.65, 336.2: on its front edge, since y grows
  // downwards.
  const rib = (across: number) => {
    const forward = Math.sqrt(1 - across * across) * .26;
    const line = rings.map(({ y, radius }): Point => [middle + across * radius, y + forward * radius]);
    return even(line, 3.4, ink.linear(0, 306, 0, 366, ['#f0bd84', '#c98a50']), { steps: 14 });
  };
  // The rings come first, so the ribs lie over them. Their .26 has to match the one in `rib`.
  return whole(
    'costume-stand-hoop',
    ...rings.map(({ y, radius }) => outline(ellipse(middle, y, radius, radius * .26), cane, 3.8)),
    ...[-1, -.5, 0, .5, 1].map(rib),
  );
}

/** Very pale: the shop turns it lilac, and stronger. */
const STAND_FOOT = { light: '#fff4de', base: '#fae3c4', shade: '#f0d0a8', deep: '#b98a5e' };

/**
 * From the floor up, so that each disc covers part of the one below.
 */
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
