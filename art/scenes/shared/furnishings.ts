/** Small things that make a room lived in: cushions, flower pots, books and rugs. */
import { type Cloth, ellipse, group, type Ink, place, smooth } from '../../kit/ink.ts';
import { box, cast, dot, outline, rect, shape, solid } from '../../kit/solid.ts';

/** Cushion, plump at the corners. */
export function cushion(ink: Ink, x: number, y: number, w: number, h: number, rot: number, p: Cloth, inner = '') {
  const a = w / 2;
  const b = h / 2;
  const d = smooth([[-a, -b], [0, -b * .86], [a, -b], [a * .88, 0], [a, b], [0, b * .9], [-a, b], [-a * .88, 0]], true, .3);
  return group(cast(ink, d, 1, 3, 3, .22) + solid(ink, d, p, {}, inner), place(x, y, rot));
}

export function pot(ink: Ink, x: number, y: number, w: number, h: number, p: Cloth) {
  // stands on (x,y)
  const b = smooth(
    [[-w * .42, -h * .78, 'c'], [w * .42, -h * .78, 'c'], [w * .32, -h * .1], [w * .22, 0], [-w * .22, 0], [-w * .32, -h * .1]],
    true,
    .25,
  );
  return group(solid(ink, b, p) + solid(ink, box(-w / 2, -h, w, h * .28, h * .1), p), place(x, y));
}

/** Books that stand side by side from (x,y) to the right; [width, height, paint]. */
export function books(ink: Ink, x: number, y: number, list: readonly (readonly [width: number, height: number, paint: Cloth])[]) {
  let s = '';
  let X = x;
  for (const [w, h, p] of list) {
    s += group(
      solid(ink, box(0, -h, w, h, Math.min(2.4, w * .24)), p, { q: .8 }, rect(-1, -h * .8, w + 2, h * .1, p.hi, .8)),
      place(X, y),
    );
    X += w + .5;
  }
  return s;
}

/** A round rug with a fringe of small balls, lying flat. */
export function rug(ink: Ink, x: number, y: number, rx: number, ry: number, balls: number, p: Cloth): string {
  const size = rx / 272;
  const oval = (share: number, dy = 0) => ellipse(x, y + dy, rx * share, ry * share);
  const fringe = Array.from({ length: balls }, (_, i) => {
    const angle = i / balls * Math.PI * 2;
    return dot(x + Math.cos(angle) * (rx - 1.4), y + .8 + Math.sin(angle) * (ry - .8), 3.6 + size * 3.8, '#fbf6f6');
  });
  const look = {
    fill: ink.oval(x - rx * .1, y - ry * .26, rx * 1.14, ry * 1.24, [p.hi, p.a, p.b]),
    edge: p.d,
    ew: 5 + size * 11,
    eb: 2 + size * 5,
    eo: .29,
  };
  return shape(oval(1.02, 3), '#8a5340', .2, ink.blur(4)) + fringe.join('') +
    ink.soft(oval(1), look, outline(oval(.84), '#fff', 4 + size * 3, .55) + shape(oval(.62), '#fff', .14));
}
