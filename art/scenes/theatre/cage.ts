/** The hunter's cage: a bamboo cart under a roof of leaves. Its origin is the middle of the door. */
import { CAGE, CAGE_BOXES } from '../../../src/levels/level4/cage.ts';
import { drawParts } from '../../friends/faces.ts';
import { ellipse, type Point, symmetric } from '../../kit/curves.ts';
import { bothSides, type Cloth, group, type Ink, place } from '../../kit/ink.ts';
import { atJoint, hanging } from '../../kit/limbs.ts';
import { box, heart, rounded, star } from '../../kit/outlines.ts';
import { BRIGHT, PAINT } from '../../kit/paints.ts';
import { cast, dot, even, leaf, outline, pool, shape, solid } from '../../kit/solid.ts';

const BAMBOO: Cloth = { light: '#fff0ae', base: '#f6cd62', shade: '#d99a3a', deep: '#8a5212' };
const SHADED: Cloth = { light: '#dcae62', base: '#c8964c', shade: '#a87434', deep: '#6e4014' };
const TIMBER: Cloth = { light: '#e9a86c', base: '#cf8348', shade: '#a85e30', deep: '#5e2f14' };
const LIGHT_LEAF: Cloth = { light: '#c6f092', base: '#86d372', shade: '#48a85c', deep: '#1f6a48' };
const DARK_LEAF: Cloth = { light: '#96dc7c', base: '#5cbb66', shade: '#2f8f58', deep: '#17573c' };
/**
 * Picked by remainder, so neighbouring leaves alternate between the two.
 */
const LEAVES = [LIGHT_LEAF, DARK_LEAF];
const { floor, wheels } = CAGE;
/**
 * Heights count from the middle of the door, whose bars run from -floor to floor, so the cage
 * begins 8 above the door.
 */
const TOP = -floor - 8;
/**
 * Half the distance between the posts. At 13 thick they leave 69.5 free on each side, just enough
 * for the door's rails, which reach 68.
 */
const POST = 76;

/** A pole with a ring at each joint. */
function cane(ink: Ink, from: Point, to: Point, thick: number, paint = BAMBOO): string {
  const [turn, long] = hanging(from, to);
  // A pole shorter than 69 rounds to one piece and gets no ring; one of 100 gets two pieces and a
  // ring at 50.
  const pieces = Math.max(1, Math.round(long / 46));
  const rings = Array.from({ length: pieces - 1 }, (_, i) => box(-thick * .6, (long * (i + 1)) / pieces - 2, thick * 1.2, 4, 2));
  const pole = [box(-thick / 2, 0, thick, long, thick * .42), ...rings].map((path) => solid(ink, path, paint, { side: true, sheen: 0 }));
  return group(pole.join(''), atJoint(from, turn));
}

/** Dim within, so that whoever stands in it shines out. */
function back(ink: Ink): string {
  const dusk = ink.linear(0, TOP, 0, floor, [[0, '#5a3a2a', .62], [.45, '#8a5a34', .34], [1, '#8a5a34', .26]]);
  const boards = rounded([[-POST, floor + 4], [POST, floor + 4], [POST - 12, floor - 20], [12 - POST, floor - 20]], 3);
  const roof = symmetric([[0, TOP - 44], [40, TOP - 36], [82, TOP - 16], [100, TOP + 2], [0, TOP + 6]]);
  // Mirrored leaves stand next to each other in the list, and i >> 1 gives both the same number
  // and so the same paint. The outermost are the longest, about 89 against 40 in the middle, and
  // the middle one is drawn last, over the others.
  const thatch = [-74, 74, -56, 56, -30, 30, 0].map((turn, i) =>
    leaf(ink, { x: turn * .16, y: TOP - 44, turn: 180 - turn, long: 40 + Math.abs(turn) * .66, wide: 30, paint: LEAVES[(i >> 1) % 2]! })
  );
  // The far wheels sit 17 further in and 6 higher than the front ones and wear the dim paint,
  // which sets them back. The bars stop 14 above the floor, where the boards, drawn later, cover
  // their feet.
  return pool(ink, 0, wheels.y + wheels.radius - 3, 118, 13, { opacity: .42, colour: '#6b4468' }) +
    bothSides((side) => wheel(ink, side * (wheels.x - 17), wheels.y - 6, SHADED)) +
    shape(box(-POST, TOP, 2 * POST, floor - TOP, 2), dusk) +
    [-60, -36, -12, 12, 36, 60].map((x) => cane(ink, [x, TOP], [x, floor - 14], 7, SHADED)).join('') +
    solid(ink, boards, PAINT.honey) + solid(ink, roof, DARK_LEAF) + thatch.join('') + solid(ink, ellipse(0, TOP - 44, 7), BRIGHT.red);
}

function wheel(ink: Ink, x: number, y: number, paint: Cloth): string {
  const rim = ellipse(0, 0, wheels.radius - 3.5);
  // Each of the four strips runs right through the hub, so together they look like eight spokes,
  // 45 degrees apart.
  const spokes = [10, 55, 100, 145].map((turn) => group(even([[-20, 0], [0, 0], [20, 0]], 4, BAMBOO.shade), place(0, 0, turn)));
  // The rim is drawn twice, dark at 7 wide and then coloured at 5.6, which leaves a dark line of
  // .7 on either side. The hub covers the crossing of the spokes.
  return group(
    spokes.join('') + outline(rim, paint.deep, 7) + outline(rim, ink.linear(0, -24, 0, 24, [paint.light, paint.base, paint.shade]), 5.6) +
      solid(ink, ellipse(0, 0, 6.4), BRIGHT.gold),
    place(x, y),
  );
}

function front(ink: Ink): string {
  const bed = box(-84, floor, 168, 20, 6);
  // The posts go 6 below the floor line, and the bed drawn over them hides their ends. The star at
  // x = 0 is the larger one, and the wheels come last, in front of the bed.
  return bothSides((side) => cane(ink, [side * POST, TOP], [side * POST, floor + 6], 13)) +
    solid(ink, bed, TIMBER) + [-20, 0, 20].map((x) => shape(star(x, floor + 10, x ? 4.6 : 6.4), BAMBOO.light)).join('') +
    bothSides((side) => wheel(ink, side * wheels.x, wheels.y, BRIGHT.red));
}

/** The lowest row of leaves, which hangs over the tops of the posts. */
const eaves = (ink: Ink): string =>
  [-6, 6, -5, 5, -4, 4, -3, 3, -2, 2, -1, 1, 0].map((nth) =>
    leaf(ink, { x: nth * 14.4, y: TOP - 24 + nth * nth * .36, turn: 180 - nth * 8, long: 32, wide: 21, paint: LEAVES[Math.abs(nth) % 2]! })
  ).join('');

/** Barred from top to bottom. Only the two middle bars leave out the prisoner's face, between the rails. */
function door(ink: Ink): string {
  const [side, brow, rail] = [64, -54, 30];
  const lock = heart(0, rail + 8, 15);
  // The middle bars break off between -54 and 30 to leave the face free. The outer rails are 8
  // thick and lie 4 inside the ends, so their edges are flush with the ends of the bars. Rails
  // cover bars, and the lock covers the rail.
  return [-50, -34, 34, 50].map((x) => cane(ink, [x, -floor], [x, floor], 4.6)).join('') +
    [-12, 12].map((x) => cane(ink, [x, -floor], [x, brow], 4.6) + cane(ink, [x, rail], [x, floor], 4.6)).join('') +
    bothSides((sign) => cane(ink, [sign * side, -floor], [sign * side, floor], 8)) +
    [4 - floor, brow, rail, floor - 4].map((y) => cane(ink, [-side - 4, y], [side + 4, y], y === brow ? 5 : 8)).join('') +
    cast(ink, lock, { dx: 0, dy: 2, blur: 2, opacity: .4, colour: TIMBER.deep }) + solid(ink, lock, BRIGHT.pink) +
    dot(0, rail + 6, 3, BRIGHT.pink.deep) +
    shape(rounded([[-1.4, rail + 6], [1.4, rail + 6], [2.8, rail + 14], [-2.8, rail + 14]], 1), BRIGHT.pink.deep);
}

// All four parts are drawn round the same origin and from the same floor, so they fit together
// without offsets of their own.
drawParts(CAGE_BOXES, { _466: back, _467: door, _468: eaves, _469: front });
