/** The rocks that stand on the stage. */
import { flip, type Point, smooth } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import type { Cloth, Ink } from '../../kit/ink.ts';
import { hem, rounded } from '../../kit/outlines.ts';
import { cast, shape, solid, stroke } from '../../kit/solid.ts';
import { tuft } from './plants.ts';

/**
 * Draws two rocks, each an outline filled with stone colours and capped with moss. The moss is
 * handed to solid as part of the rock's inner drawing, and it relies on being cut to the rock's
 * outline. Grass tufts are added outside the larger rock's solids, so they may stick out.
 */
const MOSS: Cloth = { light: '#f0fab0', base: '#d2ee84', shade: '#aedb68', deep: '#5f9a3e' };
const ROCK: Cloth = { light: '#efe6f4', base: '#c9bbda', shade: '#a08dbb', deep: '#63508a' };

/** A cap of moss, from the rock's own outline down to a scalloped edge. */
function moss(ink: Ink, from: number, to: number, edge: (along: number) => number): string {
  // The number of scallops follows the width, about one for each 22 units: 7 for a cap of 146, and
  // 4 for one of 90.
  const fringe = hem((along) => [from + (to - from) * along, edge(along)], Math.round((to - from) / 22), 7);
  const cap = smooth([[from, -20, 'c'], ...fringe, [to, -20, 'c']]);
  return cast(ink, cap, { dx: 0, dy: 3, blur: 2, opacity: .35, colour: ROCK.deep }) + solid(ink, cap, MOSS, { edgeWidth: 6, sheen: 0 });
}

/** 146 x 84, flat enough to stand on. */
function stone(ink: Ink): string {
  // Half of the outline, measured from the middle. The flipped half is reversed so that the points
  // keep running round in one direction, and adding 73 centres the result in 146.
  const half: Point[] = [[26, 9], [52, 22], [66, 54], [60, 76], [26, 82]];
  const outline = smooth([...half, ...flip(half).reverse()].map(([x, y]): Point => [73 + x, y]));
  return solid(ink, outline, ROCK, {}, moss(ink, 0, 146, (along) => 26 + 9 * Math.sin(Math.PI * along)));
}

/** 258 x 139: a boulder, and a smaller one that leans on it. */
function rock(ink: Ink): string {
  const great = rounded([[2, 126], [18, 70], [58, 6], [150, 4], [196, 60], [214, 128], [104, 139, 90]], 24);
  const small = rounded([[156, 134], [170, 78], [222, 62], [250, 100], [257, 131], [206, 140, 40]], 18);
  const facet = rounded([[34, 74], [62, 40], [104, 50], [92, 96], [44, 108]], 14);
  const cracks: Point[][] = [[[124, 52], [116, 80], [128, 100], [122, 128]], [[117, 82], [104, 98], [102, 112]]];
  const face = shape(facet, '#fff', .3, ink.blur(3)) + cracks.map((crack) => stroke(ink, crack, 3, ROCK.deep, { blur: .5 })).join('');
  // The shadow of the smaller rock is part of the boulder's inner drawing, so it falls on the
  // boulder and not on the ground beside it. The smaller rock itself has to follow afterwards.
  return solid(
    ink,
    great,
    ROCK,
    {},
    face + cast(ink, small, { dx: -5, dy: 0, blur: 4, opacity: .4, colour: ROCK.deep }) + moss(ink, 20, 196, (along) => 24 + 12 * along),
  ) +
    solid(ink, small, ROCK, {}, moss(ink, 160, 250, (along) => 84 - 8 * along)) + tuft(ink, 26, 138, 24) + tuft(ink, 156, 139, 20);
}

single({
  _470: stone,
  _504: rock,
});
