/** The yellow bow that Pimsy wears in her hair and on her dress, and her mother on belt and shoes. */
import { lens, type Point, smooth, taper } from './curves.ts';
import { type Cloth, type Ink, mirrored, part, place } from './ink.ts';
import { shape } from './solid.ts';

/**
 * Builds a yellow bow as SVG text around the middle of its knot. One lobe and one tail are drawn
 * for the right half only and mirrored for the left. Together with the knot they become one named
 * part, which is placed, turned and sized as a whole.
 */
const SILK: Cloth = { light: '#fff0a8', base: '#ffd454', shade: '#f7a928', deep: '#d9801a' };

export function bow(ink: Ink, id: string, { x, y, turn, size }: { x: number; y: number; turn: number; size: number }): string {
  const crease = (points: readonly Point[], width: number, opacity: number): string =>
    shape(taper(points, lens(width), 8), SILK.deep, opacity);
  const lobe = ink.soft(
    smooth([[2, -1], [9, -11], [20, -15], [27, -9], [27, 4], [21, 12], [10, 9], [2, 3]]),
    {
      fill: ink.radial(17, -7, 22, [[0, SILK.light], [.45, SILK.base], [1, SILK.shade]]),
      edge: { colour: SILK.deep, width: 6, blur: 2, opacity: .55 },
    },
    crease([[3, 0], [10, -2], [18, -3]], 2.6, .5) + crease([[3, 1], [10, 4], [15, 6]], 1.8, .4),
  );
  // The line between the two 'c' points is straight, which gives the tail its cut end.
  const tail = ink.soft(
    smooth([[1, 2], [9, 9], [15, 21], [8, 20, 'c'], [4, 24, 'c'], [0, 12]]),
    { fill: ink.linear(0, 2, 8, 24, [SILK.base, SILK.shade]), edge: { colour: SILK.deep, width: 4, blur: 1.6, opacity: .5 } },
  );
  const knot = ink.soft(
    smooth([[0, -6.5], [5.5, -4], [6, 3], [0, 6], [-6, 3], [-5.5, -4]]),
    {
      fill: ink.radial(-1, -2, 9, [[0, SILK.light], [.5, SILK.base], [1, SILK.shade]]),
      edge: { colour: SILK.deep, width: 4, blur: 1.5, opacity: .6 },
    },
  );
  // Later pieces paint over earlier ones, so the knot comes last and covers the inner ends of the
  // tails and lobes.
  return part(id, mirrored(tail) + tail + mirrored(lobe) + lobe + knot, place(x, y, turn, size));
}
