/** The costume shop's room, 800 x 480. */
import { FURNITURE } from '../../../src/levels/level1/shop.ts';
import { ellipse, smooth } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { faint, group, type Ink, place, whole } from '../../kit/ink.ts';
import { box, type Corner, rounded } from '../../kit/outlines.ts';
import { cast, pool, rect, scallops, shape } from '../../kit/solid.ts';
import { gilded } from '../shared/gold.ts';
import { street } from './door.ts';
import { hatShelves } from './hats.ts';
import { FLAPS, FLOOR_SHADE } from './paint.ts';

/**
 * The side walls and the floor's joints run toward this point. nearEnd divides by its distance
 * from a corner, so no corner may lie at x = 400. On the left the factor is (-10 - 400) / (104 -
 * 400), about 1.385, which takes the floor line from 241 in the corner to about 295 at the end.
 */
const VANISHING = { x: 400, y: 100 };
/** The back wall: its foot, the top of its panels, and its two corners. */
const [FLOOR, PANELS, LEFT, RIGHT] = [241, 196, 104, 702];
/** The side walls run from those corners to beyond the stage. */
const SIDES = [
  { corner: LEFT, end: -10, tones: ['#e2d4f7', '#d5c3f0'] },
  { corner: RIGHT, end: 810, tones: ['#e4d6f8', '#d3c0ef'] },
];

/** Where a level line on a side wall ends, which begins at this height in the corner. */
const nearEnd = ({ corner, end }: (typeof SIDES)[number], y: number): Corner => [
  end,
  VANISHING.y + (y - VANISHING.y) * (end - VANISHING.x) / (corner - VANISHING.x),
];

/**
 * The plain wall goes on to y = 260, below the floor line at 241, so no gap opens where the floor
 * meets it. The stripes also run down to the floor, so the panels have to be painted after them.
 */
const backWall = (ink: Ink): string =>
  whole(
    'back-wall',
    rect(-10, -10, 820, 270, ink.linear(0, 0, 0, 250, ['#ece0fd', '#f1e7fe', '#eadcfb'])),
    ...Array.from({ length: 9 }, (_, i) => rect(LEFT + 8 + i * 68, -10, 32, 252, '#fff', .3)),
    ink.glow(405, 150, 250, 150, '#fff9e6', .9),
    rect(LEFT, PANELS, RIGHT - LEFT, 46, ink.linear(0, PANELS, 0, 242, ['#faf5ff', '#efe4fc'])),
    shape(box(LEFT, 191, RIGHT - LEFT, 6, 2), ink.linear(0, 191, 0, 197, ['#ffffff', '#d9c6f2'])),
  );

/** Behind the costume stands: warm, so that blue and grey costumes stand out. */
function recess(ink: Ink): string {
  const frame = { fill: ink.linear(0, 70, 0, 242, ['#ffffff', '#eadcf8']), edge: { colour: '#9a7cc8', width: 5, blur: 2, opacity: .35 } };
  const lit = {
    fill: ink.linear(0, 78, 0, 242, ['#ffe9d0', '#fff3e0', '#ffe4cf']),
    edge: { colour: '#d79a78', width: 16, blur: 7, opacity: .4, drop: 5 },
  };
  // Both arches spring from y = 146 round the same middle, with radii of 76 and 68, so the frame
  // shows as an even band 8 wide.
  return ink.soft('M518 242V146A76 76 0 0 1 670 146V242Z', frame) +
    ink.soft('M526 242V146A68 68 0 0 1 662 146V242Z', lit, ink.glow(594, 126, 70, 60, '#fffdf0', .9));
}

const sideWalls = (ink: Ink): string =>
  SIDES.map((side) => {
    const { corner, end, tones } = side;
    // Only the foot slants; the top stays level because it lies above the picture. The fill runs
    // from corner to end, so the first tone lies in the corner on both sides, though x falls on
    // the left and grows on the right.
    const wall = rounded([[corner, -10], [corner, FLOOR], nearEnd(side, FLOOR), [end, -10]], 0);
    const panels = rounded([[corner, PANELS], [corner, FLOOR], nearEnd(side, FLOOR), nearEnd(side, PANELS)], 0);
    return shape(wall, ink.linear(corner, 0, end, 0, tones)) + shape(panels, '#efe4fb', .8);
  }).join('');

/** The lion's costume hangs on it. */
const peg = (ink: Ink): string =>
  ink.soft(box(480, 63, 44, 13, 6), {
    fill: ink.linear(0, 63, 0, 76, ['#ffffff', '#e2d2f6']),
    edge: { colour: '#9a7cc8', width: 3, blur: 1.2, opacity: .4 },
  }) +
  gilded(ink, ellipse(502, 73, 2.8), { top: 70, bottom: 76, edgeWidth: 2.4, edgeBlur: 1 });

/** The light squares of the floor. */
function tiles(): string {
  // Turns a share below 1 into a scale that grows toward the viewer: 0 gives 1, .505 about 2.02
  // and .73 about 3.7. The joints then lie at y = 241, about 385 and about 622, so the last row
  // runs out of the picture.
  const nearness = [0, .13, .26, .385, .505, .62, .73].map((share) => 1 / (1 - share));
  const at = (column: number, row: number): Corner => [
    VANISHING.x + column * 52 * nearness[row],
    VANISHING.y + (FLOOR - VANISHING.y) * nearness[row],
  ];
  const tile = (column: number, row: number) =>
    shape(rounded([at(column, row), at(column + 1, row), at(column + 1, row + 1), at(column, row + 1)], 0), '#f3fdf8', .5);
  // Seven joints bound six rows, so one entry is dropped, and the index still starts at 0. Even
  // rows begin at column -8 and odd ones at -7, in steps of two, which makes the chequered
  // pattern.
  return nearness.slice(1).flatMap((_, row) => Array.from({ length: 8 }, (_, i) => tile(2 * i - 8 + row % 2, row))).join('');
}

function floor(ink: Ink): string {
  // Relies on SIDES listing the left wall first; swapped ends would make the outline below cross
  // itself.
  const [leftEnd, rightEnd] = SIDES.map((side) => nearEnd(side, FLOOR));
  // The first row of tiles starts at x = -16, far left of the corner at 104, so the outline has to
  // hold them in.
  return ink.inside(
    rounded([[LEFT, FLOOR], [RIGHT, FLOOR], rightEnd, [810, 490], [-10, 490], leftEnd], 0),
    rect(-10, 230, 820, 270, ink.linear(0, FLOOR, 0, 480, ['#bfe3e2', '#cdeee8', '#d8f3ea'])) + tiles() +
      rect(-10, FLOOR, 820, 34, ink.linear(0, FLOOR, 0, FLOOR + 34, [[0, FLOOR_SHADE, .3], [1, FLOOR_SHADE, 0]])) +
      ink.glow(404, 285, 230, 52, '#fffdf0', .75),
  );
}

/** Of the cash desk, the steps and the chest, which are pictures of their own. */
const shadows = (ink: Ink): string =>
  pool(ink, 238, 313, 86, 10, { opacity: .4, colour: FLOOR_SHADE }) + shape('M188 330V364L104 500H60Z', FLOOR_SHADE, .4, ink.blur(7)) +
  pool(ink, 640, 420, 40, 70, { opacity: .3, colour: FLOOR_SHADE });
/**
 * Kept apart from the other shadows because they come after the doormat: the first reaches left to
 * x = 516, onto the mat, which ends at 552.
 */
const shadowsOfStands = (ink: Ink): string =>
  pool(ink, 562, 286, 46, 14, { opacity: .45, colour: FLOOR_SHADE }) + pool(ink, 630, 284, 40, 12, { opacity: .45, colour: FLOOR_SHADE });

/** For the shopping bag; the middle of its seat is at the origin. */
function stool(ink: Ink): string {
  const side = smooth([[-43, 0, 'c'], [43, 0, 'c'], [47, 22], [42, 58], [0, 66], [-42, 58], [-47, 22]]);
  return pool(ink, 0, 62, 62, 11, { opacity: .4, colour: FLOOR_SHADE }) +
    ink.soft(side, {
      fill: ink.linear(-46, 0, 46, 0, ['#e6bfdc', '#ffe0ee', '#e9c0dc']),
      edge: { colour: '#a85f96', width: 9, blur: 4, opacity: .4 },
    }) +
    ink.soft(ellipse(0, 1, 44, 11), {
      fill: ink.linear(0, -10, 0, 12, ['#fff3f8', '#ffd9e9']),
      edge: { colour: '#b870a0', width: 5, blur: 2, opacity: .4 },
    });
}

const doormat = (ink: Ink): string =>
  cast(ink, ellipse(402, 291, 150, 30), { dx: 0, dy: 3, blur: 3, opacity: .3, colour: FLOOR_SHADE }) +
  ink.soft(ellipse(402, 290, 150, 30), {
    fill: ink.linear(0, 260, 0, 320, ['#ffd9e6', '#ffc6da']),
    edge: { colour: '#d0709a', width: 6, blur: 2.4, opacity: .4 },
  }) +
  shape(ellipse(402, 289.5, 131, 24.5), '#fff6f4') + shape(ellipse(402, 289.5, 116, 20.5), '#ffe3ea');

/** Under the ceiling. */
const awning = (ink: Ink): string =>
  rect(-10, -10, 820, 84, ink.linear(0, -10, 0, 74, [[0, '#8a66c0', .34], [.45, '#8a66c0', .24], [1, '#8a66c0', 0]])) +
  faint(scallops(ink, [-12, -6, 824, 36], 16, [FLAPS.pale, FLAPS.white]), .92) +
  rect(-10, -6, 820, 9, ink.linear(0, -6, 0, 3, ['#ffe9c0', '#e9b876']));

/**
 * Painted from back to front. The floor must follow the walls, which reach below its line, and the
 * shadows must follow the floor.
 */
const room = (ink: Ink): string =>
  whole(
    'room',
    backWall(ink),
    recess(ink),
    sideWalls(ink),
    hatShelves(ink),
    street(ink),
    peg(ink),
    floor(ink),
    shadows(ink),
    group(stool(ink), place(214, 392, 0, .88, 1)),
    doormat(ink),
    shadowsOfStands(ink),
    awning(ink),
  );

single({ _528: [room, FURNITURE.room] });
