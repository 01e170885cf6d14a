/** Small things that make a room lived in: flower pots, books and rugs. */
import { ellipse, flip, type Point, smooth } from '../../kit/curves.ts';
import { type Cloth, group, type Ink, place, tonesOf } from '../../kit/ink.ts';
import { box } from '../../kit/outlines.ts';
import { dot, outline, rect, shape, solid } from '../../kit/solid.ts';

/** A thing's size and its paint. */
export interface Sized {
  width: number;
  height: number;
  paint: Cloth;
}

/** It stands on the point. */
export function pot(ink: Ink, [x, y]: Point, { width, height, paint }: Sized): string {
  const side: Point[] = [[width * .42, -height * .78, 'c'], [width * .32, -height * .1], [width * .22, 0]];
  const belly = smooth([...side, ...flip(side).reverse()], true, .25);
  return group(solid(ink, belly, paint) + solid(ink, box(-width / 2, -height, width, height * .28, height * .1), paint), place(x, y));
}

/** They stand side by side, from the point to the right. */
export function books(ink: Ink, [left, y]: Point, row: readonly (readonly [width: number, height: number, paint: Cloth])[]): string {
  let x = left;
  return row.map(([width, height, paint]) => {
    const label = rect(-1, -height * .8, width + 2, height * .1, paint.light, .8);
    const book = group(
      solid(ink, box(0, -height, width, height, Math.min(2.4, width * .24)), paint, { edgeFactor: .8 }, label),
      place(x, y),
    );
    x += width + .5;
    return book;
  }).join('');
}

interface Rug {
  rx: number;
  ry: number;
  /** How many small balls make its fringe. */
  balls: number;
  cloth: Cloth;
}

/** A round rug, lying flat. */
export function rug(ink: Ink, [x, y]: Point, { rx, ry, balls, cloth }: Rug): string {
  const size = rx / 272;
  const oval = (share: number, dy = 0) => ellipse(x, y + dy, rx * share, ry * share);
  const fringe = Array.from({ length: balls }, (_, i) => {
    const angle = i / balls * Math.PI * 2;
    return dot(x + Math.cos(angle) * (rx - 1.4), y + .8 + Math.sin(angle) * (ry - .8), 3.6 + size * 3.8, '#fbf6f6');
  });
  const fill = ink.oval(x - rx * .1, y - ry * .26, rx * 1.14, ry * 1.24, tonesOf(cloth));
  const look = { fill, edge: { colour: cloth.deep, width: 5 + size * 11, blur: 2 + size * 5, opacity: .29 } };
  return shape(oval(1.02, 3), '#8a5340', .2, ink.blur(4)) + fringe.join('') +
    ink.soft(oval(1), look, outline(oval(.84), '#fff', 4 + size * 3, { opacity: .55 }) + shape(oval(.62), '#fff', .14));
}

/** The knobs of doors. */
export const BRASS: Cloth = { light: '#fff6c8', base: '#ffd257', shade: '#e9a02c', deep: '#a8650f' };
