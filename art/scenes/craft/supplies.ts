/** The tall shelves at the craft room's left edge: yarn, cloth, buttons and boxes. */
import { ellipse, type Point } from '../../kit/curves.ts';
import { type Cloth, type Ink, whole } from '../../kit/ink.ts';
import { box, rounded } from '../../kit/outlines.ts';
import { PAINT } from '../../kit/paints.ts';
import { cast, dot, shape, solid, stroke } from '../../kit/solid.ts';

const FIVE_BUTTONS = ['#ff9fb4', '#ffd976', '#8fd8cc', '#9fb6ee', '#c8aef0'];
/**
 * Twelve, to fill three rows of four in a jar.
 */
const BUTTONS = [...FIVE_BUTTONS, ...FIVE_BUTTONS, '#ffb7a0', '#8fd8cc'];

/** Across a ball of radius 1. */
const THREADS: readonly Point[][] = [[[-1, -.3], [.1, -.75], [.9, -.5]], [[-1, .2], [.1, -.3], [1, 0]], [[-.8, .6], [.1, .2], [.95, .45]]];

function yarn(ink: Ink, x: number, radius: number, wool: Cloth): string {
  // Derives the centre from the radius, so that balls of different sizes all rest at 112, the
  // bottom of the top compartment: a radius of 12 gives 100, one of 13 gives 99.
  const y = 112 - radius;
  // The unit lines are scaled by the radius and moved to the centre, so the threads fit a ball of
  // any size.
  const threads = THREADS.map((line) =>
    stroke(ink, line.map(([dx, dy]) => [x + dx * radius, y + dy * radius]), 2.6, wool.light, { opacity: .8, blur: .3 })
  );
  return solid(ink, ellipse(x, y, radius), wool, {}, threads.join(''));
}

/** A roll of cloth, standing on its end. */
const roll = (ink: Ink, x: number, height: number, cloth: Cloth): string =>
  solid(ink, box(x, 172 - height, 14, height, 3), cloth, { side: true }) +
  solid(ink, ellipse(x + 7, 173 - height, 7, 3.4), { ...cloth, base: cloth.light, shade: cloth.base });

function jar(ink: Ink, x: number, colours: readonly string[]): string {
  const glass = {
    fill: ink.linear(x, 0, x + 22, 0, ['#dcecfb', '#ffffff', '#cfe2f6']),
    edge: { colour: '#8aa6d2', width: 4, blur: 1.6, opacity: .5 },
  };
  // Fills the jar from the bottom left, four to a row: the sixth button, i 5, lands at x + 9.4 and
  // 225.4. The fourth column ends at x + 21.1, just inside the glass, which is 22 wide.
  const buttons = colours.map((colour, i) => dot(x + 5 + (i % 4) * 4.4, 230 - Math.floor(i / 4) * 4.6, 2.9, colour));
  // The lid overlaps the glass by 2 and is 1 wider on each side, so it has to come after it.
  return ink.soft(box(x, 208, 22, 26, 5), glass, buttons.join('')) + solid(ink, box(x - 1, 203, 24, 7, 3), PAINT.rose);
}

/**
 * Both boxes end at 293, though their heights differ, and so stand level on the lowest shelf.
 */
const boxes = (ink: Ink): string =>
  solid(ink, box(-12, 262, 40, 31, 5), PAINT.rose) + solid(ink, box(34, 258, 30, 35, 5), PAINT.sun) +
  shape(box(4, 272, 14, 8, 3), '#fff', .8) + shape(box(42, 270, 14, 8, 3), '#fff', .8);

export function supplies(ink: Ink): string {
  const back = rounded([[-20, 60], [76, 60, 9], [76, 304], [-20, 304]], 5);
  // Top and height of each compartment. What stands in them has its base written out elsewhere:
  // the yarn at 112, the cloth at 172, the jars at 234 and the boxes at 293. Whoever moves a shelf
  // must move those numbers too.
  const compartments = [[70, 42], [122, 50], [184, 50], [244, 50]].map(([y, height]) => {
    const fill = ink.linear(0, y, 0, y + height, ['#b9c6ea', '#d6dff6']);
    return ink.soft(box(-14, y, 82, height, 5), { fill, edge: { colour: '#6a7ab8', width: 9, blur: 4, opacity: .42, drop: 4 } });
  });
  // The contents follow the compartments, which would otherwise cover them. The second jar
  // reverses a copy, because `reverse` changes the array it is called on and BUTTONS is shared.
  return whole(
    'supplies',
    cast(ink, back, { dx: 4, dy: 4, blur: 6, opacity: .18 }),
    solid(ink, back, PAINT.cream, { edgeWidth: 8 }),
    ...compartments,
    yarn(ink, 6, 12, PAINT.rose) + yarn(ink, 30, 13, PAINT.sun) + yarn(ink, 54, 11, PAINT.mint),
    roll(ink, -6, 40, PAINT.coral) + roll(ink, 10, 36, PAINT.teal) + roll(ink, 26, 42, PAINT.lilac) + roll(ink, 42, 34, PAINT.sky),
    jar(ink, 0, BUTTONS) + jar(ink, 32, [...BUTTONS].reverse()),
    boxes(ink),
  );
}
