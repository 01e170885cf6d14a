/** The coffee table, what lies on it for show, and the telephone. */
import { ellipse, type Point, smooth } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { type Cloth, faint, group, type Ink, place, whole } from '../../kit/ink.ts';
import { box, heart, hem, rounded } from '../../kit/outlines.ts';
import { PAINT, TELEPHONE } from '../../kit/paints.ts';
import { cast, dot, rect, shape, solid, stroke } from '../../kit/solid.ts';

/**
 * Centre of the table's top, shared by its two ellipses and by the cloth's front edge. The
 * drawing, the biscuits, the joints and the cloth's two side points have their own fixed numbers,
 * so a new centre needs those moved as well.
 */
const MIDDLE = { x: 398, y: 392 };
const TABLECLOTH: Cloth = { light: '#fff3ea', base: '#ffe6da', shade: '#ffc6b8', deep: '#c9716c' };
/**
 * The deep tone is also the paint of the chips on the biscuits.
 */
const BISCUIT: Cloth = { light: '#ffdfae', base: '#f2bd7d', shade: '#d8965a', deep: '#8f5527' };

/** It hangs from under the table's top. */
function tablecloth(ink: Ink): string {
  // It sets both the hem's lobes and the folds, so each fold stays in step with a lobe.
  const lobes = 12;
  /** Along the front edge from left to right, and so far below it. */
  const edge = (along: number, down: number): Point => {
    // Running from pi down to 0 keeps the sine at zero or above, so the edge covers the front half
    // alone: 0 gives x 264, .5 gives 398, 438 plus the drop, and 1 gives x 532.
    const angle = Math.PI * (1 - along);
    return [MIDDLE.x + Math.cos(angle) * 134, MIDDLE.y + Math.sin(angle) * 46 + down];
  };
  // The last point, 398, 380, closes the cloth behind the table's top, which is painted later and
  // covers it.
  const path = smooth([[264, 392, 'c'], ...hem((along) => edge(along, 36), lobes, 9), [532, 392, 'c'], [398, 380]], true, .3);
  // One more stroke than lobes, 13 in all, so that i / lobes reaches both 0 and 1 and the two ends
  // get a fold. Each runs to 38, just past the hem's 36.
  const folds = Array.from(
    { length: lobes + 1 },
    (_, i) => stroke(ink, [0, 18, 38].map((down) => edge(i / lobes, down)), 6, '#d0736a', { opacity: .36, blur: 2 }),
  );
  // A crescent of shadow: out along the upper line from left to right and back along a lower one,
  // 12 deep in the middle and pointed at both ends.
  const underTheTop = smooth([[262, 394], [300, 428], [398, 444], [496, 428], [534, 394], [496, 440], [398, 456], [300, 440]], true, .3);
  return solid(ink, path, TABLECLOTH, { edgeWidth: 11 }, folds.join('') + shape(underTheTop, '#b8604f', .34, ink.blur(4)));
}

/** Pimsy's drawing of a peacock, with its crayons. */
function drawing(ink: Ink): string {
  const paper = rounded([[-34, -13], [26, -15], [36, 13], [-30, 16]], 2);
  const [green, blue, violet] = ['#7fd3c8', '#8fb4f2', '#b7a2ee'];
  // Each plume is drawn upright above the origin, then turned about its foot and set at 0, 7,
  // which spreads the six into a fan from -62 to 62 degrees.
  const plumes = ([[-62, green], [-36, blue], [-12, violet], [12, blue], [36, green], [62, blue]] as const).map(([turn, colour]) =>
    group(shape(ellipse(0, -13, 4.6, 7.4), colour) + shape(ellipse(0, -14.4, 2, 3), '#ffd76a'), place(0, 7, turn))
  );
  const peacock = plumes.join('') + shape(ellipse(0, 6, 3.6, 6), '#5f86dd') + dot(0, -1.6, 3, '#5f86dd');
  const sheet = cast(ink, paper, { dx: 1.5, dy: 2.5, blur: 2, opacity: .26 }) +
    shape(paper, ink.linear(0, -15, 0, 16, ['#fffdf8', '#fbf1e6']));
  const crayon = (paint: Cloth) =>
    cast(ink, box(-12, -2.4, 24, 4.8, 2.2), { dx: 1, dy: 2, blur: 1.4, opacity: .3 }) +
    solid(ink, rounded([[-12, -2.6], [8, -2.6], [13, 0], [8, 2.6], [-12, 2.6]], 1.4), paint);
  // The peacock is set on the sheet before the sheet is set on the table, so it shares the paper's
  // place and tilt. The crayons lie beside it, each with a tilt of its own.
  return group(sheet + group(peacock, place(0, 3, 0, 1.06, .8)), place(316, 392, -7)) +
    group(crayon(PAINT.coral), place(352, 411, 16)) + group(crayon(PAINT.teal), place(330, 416, -10));
}

function biscuits(ink: Ink): string {
  const plate = ellipse(472, 397, 35, 12.6);
  const chip = (x: number, y: number) => faint(dot(x, y, 1.3, BISCUIT.deep), .7);
  // Painted in order: shadow, plate, blue hollow, biscuits. The fourth biscuit, at 467, 397.6,
  // overlaps the first and so must come after it to lie in front.
  return whole(
    'biscuits',
    cast(ink, plate, { dy: 5, blur: 3, opacity: .28 }),
    solid(ink, plate, PAINT.white),
    ink.soft(ellipse(472, 395.6, 25, 8), { fill: '#dcecfb', edge: { colour: '#7f9cc8', width: 4, blur: 2, opacity: .4 } }),
    ...[[460, 391.6], [477, 389.6], [485, 395.4], [467, 397.6]]
      .map(([x, y]) => solid(ink, ellipse(x, y, 10, 6), BISCUIT, {}, chip(x - 3, y - 1) + chip(x + 3, y + 1))),
  );
}

export function coffeeTable(ink: Ink): string {
  // The foot has .7 of the width above: a half of 11 at x 398 gives 387 to 409 at the top and
  // 390.3 to 405.7 below. The square upper end at y 430 is covered by the cloth.
  const leg = (x: number, half: number) =>
    solid(ink, rounded([[x - half, 430], [x + half, 430], [x + half * .7, 566], [x - half * .7, 566]], 5), PAINT.oak, { side: true });
  const wood = ink.oval(352, 372, 210, 84, ['#fff1d4', '#fbdcae', '#ecbd82']);
  const joints = [362, 380, 400, 424].map((y) => rect(250, y, 300, 3, '#ad6c38', .14)).join('');
  const sheen = shape(ellipse(352, 369, 64, 13), '#fff', .45, ink.blur(7));
  // The order builds the depth. The cloth hides the upper ends of the legs, and the oak ellipse
  // lies 5 lower than the honey one, so a thin rim shows along the front. The drawing and the
  // biscuits come last, on top of the wood.
  return whole(
    'coffee-table',
    leg(296, 9),
    leg(500, 9),
    leg(398, 11),
    tablecloth(ink),
    solid(ink, ellipse(MIDDLE.x, MIDDLE.y + 5, 136, 47), PAINT.oak, { edgeWidth: 8 }),
    solid(ink, ellipse(MIDDLE.x, MIDDLE.y, 136, 47), PAINT.honey, { edgeWidth: 13, fill: wood }, joints + sheen),
    drawing(ink),
    biscuits(ink),
  );
}

function telephone(ink: Ink): string {
  const face = box(-8.2, -13, 16.4, 26, 4.6);
  // The side is the same box as the face, 2 lower and painted first, so a strip of it shows below
  // as the telephone's thickness.
  const body = solid(ink, box(-8.2, -11, 16.4, 26, 4.6), TELEPHONE.side) + solid(ink, face, TELEPHONE.face);
  const screen = shape(box(-6, -9.6, 12, 17.6, 2.6), ink.linear(0, -10, 0, 8, ['#ffffff', '#e6f7ff'])) +
    shape(heart(0, -.6, 4.6), '#ff4d7d');
  const shadow = cast(ink, face, { dx: 1, dy: 1.6, blur: .9, opacity: .32 });
  return group(shadow + body + screen + dot(0, 10.4, 1.5, '#fff'), place(373.2, 389.2, 38, 1, .86));
}

// The telephone is a picture apart from the table, yet it is drawn in the table's coordinates:
// 373.2, 389.2 falls on the top, between the drawing and the plate.
single({
  _45: [coffeeTable, { x: 259.9, y: 340.5, scale: [.762, .779] }],
  _44: [telephone, { x: 359.7, y: 374.5, scale: .403 }],
});
