/** The bedroom's cupboard, and the clothes rack. */
import { ellipse, smooth } from '../../kit/curves.ts';
import { type Draw, single } from '../../kit/cut.ts';
import { group, type Ink, part, place, whole } from '../../kit/ink.ts';
import { box, rounded } from '../../kit/outlines.ts';
import { PAINT } from '../../kit/paints.ts';
import { cast, even, shape, solid } from '../../kit/solid.ts';
import { books, BRASS } from '../shared/furnishings.ts';

/**
 * Draws a cupboard in layers that share one set of coordinates: its side, its open front, two
 * closed doors and one door standing open. The closed doors come from a single maker that takes
 * the position, the width and the knob. A hanger on a pole is drawn apart, near its own origin.
 * The call to single ties the drawings to clip names and gives their placing, so moving a shape
 * here may need its numbers there changed too.
 */
const FRAME = { light: '#ffeef0', base: '#ffd9df', shade: '#f6b9c6', deep: '#b9627f' };
const DOOR = { light: '#ffffff', base: '#fffaf7', shade: '#faeaea', deep: '#cf97a6' };

export const cupboardSide = (ink: Ink) =>
  part(
    'cupboard-side',
    solid(
      ink,
      rounded([[388, 64], [426, 66], [426, 256], [388, 274]], 2),
      { light: '#f4c6d2', base: '#edb4c3', shade: '#dd98ac', deep: '#9c4f70' },
      { edgeWidth: 8, sheen: .2 },
    ),
  );

/** The open front with its shelves. */
export function cupboardInside(ink: Ink): string {
  // Takes the top edge of the shelf, so things that stand on it must end at the same y.
  const shelf = (y: number) =>
    cast(ink, box(238, y, 126, 6, 2), { dx: 0, dy: 4, blur: 3, opacity: .3 }) + solid(ink, box(238, y, 126, 6, 2), FRAME, { edgeWidth: 3 });
  // Two folded pieces, each 8 high, from 122 to 130 and from 130 to 138, which is just the top of
  // the first shelf. The books are given the same 138.
  const linen = solid(ink, box(246, 122, 52, 8, 4), PAINT.sky) + solid(ink, box(248, 130, 50, 8, 4), PAINT.mint);
  const contents = [138, 216, 260].map(shelf).join('') + linen +
    books(ink, [312, 138], [[9, 34, PAINT.sun], [8, 30, PAINT.lilac], [9, 36, PAINT.rose]]);
  const depth = {
    fill: ink.linear(0, 70, 0, 272, ['#b9789c', '#cf97b4', '#dfb2c8']),
    edge: { colour: '#6f3a62', width: 16, blur: 7, opacity: .4, drop: 6 },
  };
  const crown = rounded([[230, 75], [230, 64, 5], [264, 64, 16], [311, 48.6, 40], [358, 64, 16], [391.6, 64, 5], [391.6, 75]], 3);
  const carvedHeart = smooth([[0, 5], [-6, -1], [-4.4, -5.6], [0, -3], [4.4, -5.6], [6, -1]], true, .3);
  // The strip of shadow goes between the frame and the crown, so that it seems to fall from the
  // crown, which then covers its upper part.
  return whole(
    'cupboard-inside',
    solid(ink, rounded([[231, 275.4], [231, 68], [391, 68], [391, 275.4]], 4), FRAME, { edgeWidth: 10 }),
    ink.soft(box(237, 74, 129, 196, 5), depth, contents),
    cast(ink, box(231, 70, 160, 6, 2), { dx: 0, dy: 3, blur: 3, opacity: .24 }),
    solid(ink, crown, FRAME, { edgeWidth: 6 }),
    group(shape(carvedHeart, '#fff', .9), place(311, 63)),
  );
}

/**
 * Returns a drawing function that keeps these measures. The panels are inset by 10 on both sides:
 * with x 234 and width 70 they run from 244 to 294.
 */
const closedDoor = ({ x, width, knob }: { x: number; width: number; knob: number }): Draw => (ink) => {
  const panels = [[84, 80], [174, 88]].map(([y, height]) => {
    const fill = ink.linear(0, y, 0, y + height, ['#fbd3dc', '#ffe6ea', '#fff0f1']);
    return ink.soft(box(x + 10, y, width - 20, height, 9), {
      fill,
      edge: { colour: '#d98aa2', width: 8, blur: 3.2, opacity: .3, drop: 3 },
    });
  });
  return solid(ink, box(x, 74, width, 197.4, 6), DOOR, { edgeWidth: 8 }) + panels.join('') + solid(ink, ellipse(knob, 169, 4.6), BRASS);
};

export const cupboardDoorLeft = closedDoor({ x: 234, width: 70, knob: 297 });
/**
 * Starts .4 after the left door ends at 304. The two knobs lie 7 from the facing edges, at 297 and
 * 311.4.
 */
export const cupboardDoorRight = closedDoor({ x: 304.4, width: 64, knob: 311.4 });

/** The left one, swung open. */
function cupboardDoorOpen(ink: Ink): string {
  // The outer edge of a panel sits lower than the edge by the hinge, by 6 at the top and 7 at the
  // bottom, to follow the slant of the swung door.
  const panels = [86, 177].map((y) => {
    const look = {
      fill: ink.linear(0, y, 0, y + 82, ['#f0b3c4', '#fbd0da']),
      edge: { colour: '#cf7f98', width: 7, blur: 3, opacity: .34, drop: 3 },
    };
    return ink.soft(rounded([[224, y], [182, y + 6], [182, y + 89], [224, y + 82]], 8), look);
  });
  return solid(ink, rounded([[233, 76], [172, 84], [172, 279], [233, 268]], 6), DOOR, { edgeWidth: 8 }) + panels.join('') +
    solid(ink, ellipse(178, 178, 4.2), PAINT.sun);
}

/** The rack's pole with a hanger on it. */
function hanger(ink: Ink): string {
  // Pole, knob, hook and bar are centred on x 75. The bar comes last and covers the end of the
  // hook.
  return solid(ink, box(70, 22, 10, 236, 5), PAINT.honey, { side: true }) + solid(ink, ellipse(75, 20, 9, 9), PAINT.honey) +
    even([[75, 30], [75, 40], [84, 46], [75, 52]], 5, '#c3cbe4') +
    even([[36, 68], [54, 60], [75, 54], [96, 60], [114, 68]], 11, ink.linear(0, 52, 0, 84, ['#fff0d2', '#d9a062']));
}

single({
  _359: [cupboardInside, { x: 229.3, y: 52.2, scale: .909 }],
  Bitmap30: [cupboardSide, { x: 368.5, y: 52.8 }],
  _349: [cupboardDoorLeft, [234, 67.7, 78.4, 204]],
  _350: [cupboardDoorRight, [303.7, 67.7, 64.9, 204.8]],
  _351: [cupboardDoorOpen, [168, 76, 67.4, 204]],
  _347: [hanger, null, [150, 262]],
});
