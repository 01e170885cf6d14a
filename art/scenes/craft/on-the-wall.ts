/** What hangs on the craft room's wall. */
import { ellipse, type Point, smooth } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { type Cloth, group, type Ink, place, whole } from '../../kit/ink.ts';
import { box, rounded } from '../../kit/outlines.ts';
import { PAINT } from '../../kit/paints.ts';
import { cast, dot, even, shape, solid } from '../../kit/solid.ts';

export function bunting(ink: Ink): string {
  const count = 13;
  // `along` runs from 0 to 1. The product along * (1 - along) is largest at the middle, .25, and
  // the factor 4 turns that into the full sag of 22: the cord starts at y 18, hangs to 43 and ends
  // at 24.
  const cord = (along: number): Point => [-6 + along * 602, 18 + 22 * 4 * along * (1 - along) + along * 6];
  const paints = [PAINT.rose, PAINT.sun, PAINT.mint, PAINT.sky, PAINT.lilac];
  const pennant = rounded([[-14, 0], [14, 0], [0, 27, 4]], 2);
  const flags = Array.from({ length: count }, (_, i) => {
    // The half step keeps flags off the cord's ends: the first hangs at .038 and the seventh
    // exactly at .5.
    const along = (i + .5) / count;
    const [x, y] = cord(along);
    const flag = cast(ink, pennant, { dx: 1, dy: 3, blur: 3, opacity: .14 }) +
      solid(ink, pennant, paints[i % paints.length], { edgeFactor: .8 });
    // Tilts each flag with the slope of the cord, from about -6.5 through 0 at the middle to 6.5.
    return group(flag, place(x, y, (along - .5) * 14));
  });
  // These 13 points divide by 12, so that both ends of the cord are among them; they need not
  // match the number of flags. The cord is painted first and the flags hang over it.
  return whole('bunting', even(Array.from({ length: 13 }, (_, i) => cord(i / 12)), 3, '#fff8ec'), ...flags);
}

export function wallShelf(ink: Ink): string {
  const top: Cloth = { light: '#fff4de', base: '#ffe7c4', shade: '#fbd8a8', deep: '#c48a52' };
  const bracket = (x: number) =>
    solid(ink, rounded([[x, 204], [x + 9, 204], [x + 9, 222, 5], [x, 214, 3]], 2), PAINT.honey, { edgeWidth: 3 });
  // From the back forwards. The front board, from 200 to 209, is painted last and covers both the
  // tops of the brackets at 204 and the lower edge of the shelf's surface at 203.
  return whole(
    'wall-shelf',
    cast(ink, box(436, 206, 146, 8, 4), { dx: 0, dy: 7, opacity: .2 }),
    bracket(456),
    bracket(552),
    solid(ink, rounded([[440, 190], [578, 190], [583, 203], [435, 203]], 3), top, { edgeWidth: 4 }),
    solid(ink, box(434, 200, 150, 9, 4), PAINT.honey, { edgeWidth: 4 }),
  );
}

/** Embroidery, still in its hoops. */
export function hoops(ink: Ink): string {
  // The linen is 4.5 smaller than the wood all round, and that difference is the visible ring. The
  // clasp reaches from 4 outside the rim to 4 inside it, whatever the radius.
  const hoop = (radius: number, linen: string, stitched: string) =>
    cast(ink, ellipse(0, 0, radius), { dx: 1.5, dy: 4, blur: 4, opacity: .18 }) +
    solid(ink, ellipse(0, 0, radius), PAINT.honey, { edgeWidth: 4 }) +
    ink.soft(ellipse(0, 0, radius - 4.5), { fill: linen, edge: { colour: '#a98d8d', width: 5, blur: 2, opacity: .28 } }, stitched) +
    solid(ink, box(-3.6, -radius - 4, 7.2, 8, 2.4), PAINT.sun);
  // One petal, set 7 above the origin, is turned about the origin in steps of 60 degrees. The tips
  // reach 13, well within the linen's 18.5.
  const petals = [0, 60, 120, 180, 240, 300].map((turn) => group(shape(ellipse(0, -7, 4.4, 6), '#ffb4c6'), place(0, 0, turn)));
  // The yellow dot comes last, over the inner ends of the petals.
  const flower = petals.join('') + dot(0, 0, 4.4, '#ffd976');
  const blueHeart = shape(smooth([[0, 6], [-7, -1], [-5, -6.5], [0, -3.4], [5, -6.5], [7, -1]], true, .3), '#9fb6ee');
  return group(hoop(23, '#fff8f0', flower), place(222, 108)) + group(hoop(14, '#f1f7ff', blueHeart), place(268, 98));
}

/** A peacock feather in a frame. */
function wallPicture(ink: Ink): string {
  // The gradient's ends, 94 and 161, are the top and bottom of the paper below, 94 + 67.
  const paper = { fill: ink.linear(0, 94, 0, 161, ['#fffdf6', '#f3f1fb']), edge: { colour: '#a99cc6', width: 5, blur: 2, opacity: .35 } };
  // The shaft is painted first, because its upper part has to vanish behind the feather's broad
  // end.
  const feather = even([[327, 158], [322, 140], [324, 118]], 2.4, '#a8d8cf', { steps: 14 }) +
    shape(smooth([[324, 101], [335, 112], [334, 127], [324, 137], [314, 127], [313, 112]]), '#bfe4dc') +
    shape(ellipse(324, 117, 6.6, 8), '#ffe3a3') + shape(ellipse(324, 118.5, 4, 5), '#a9bdf0');
  // The paper leaves 7 of the frame showing on all four sides; change both boxes together to keep
  // that even.
  return solid(ink, box(298, 87, 54, 81, 7), PAINT.honey, { edgeWidth: 6 }) + ink.soft(box(305, 94, 40, 67, 4), paper, feather);
}

single({ DFYRTY: [wallPicture, { x: 296.4, y: 85.5, scale: .512 }] });
