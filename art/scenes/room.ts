/** What the rooms at home share: boards, windows, curtains, cushions, books, sunlight. */
import { type Cloth, ellipse, group, Ink, place, type Point, short, smooth } from '../kit/ink.ts';
import { box, cast, type Corner, dot, extent, outline, PAINT, pool, rect, rounded, shape, solid, stroke } from '../kit/solid.ts';

/** Floor of broad boards that run along the wall. */
export function boards(ink: Ink, y0: number, y1: number, p: Cloth, rows = 7, x0 = -20, x1 = 820) {
  let s = rect(x0, y0, x1 - x0, y1 - y0, ink.linear(0, y0, 0, y1, [[0, p.b], [.16, p.a], [.6, p.a], [1, p.b]]));
  // Puts the far boards closer together: with seven rows over 100 units the first is about 7 high
  // and the last about 19. The ends come out exactly at y0 and y1, so the rows fill the floor
  // without a gap.
  const at = (i: number) => y0 + (y1 - y0) * Math.pow(i / rows, 1.35);
  for (let i = 0; i < rows; i++) {
    const a = at(i);
    const b = at(i + 1);
    const w = 1.4 + i * .35;
    s += rect(x0, a, x1 - x0, b - a, i % 2 ? p.hi : p.d, i % 2 ? .16 : .05);
    if (i) s += rect(x0, a - w / 2, x1 - x0, w, p.d, .16);
    for (let k = 0; k < 3; k++) {
      // The remainder scatters the joints yet gives the same floor on each drawing: row 0 has them
      // at 0, 317 and 634 from x0, row 1 at 173, 490 and 807. The 840 is the default width and
      // does not follow x0 and x1.
      const x = x0 + ((k * 317 + i * 173) % 840);
      s += rect(x, a, w, b - a, p.d, .13);
    }
  }
  return s;
}

/** Cushion, plump at the corners. */
export function cushion(ink: Ink, x: number, y: number, w: number, h: number, rot: number, p: Cloth, inner = '') {
  const a = w / 2;
  const b = h / 2;
  // The middles of the sides are drawn in: at 100 by 60 the corners stay at 50 and 30 from the
  // centre, while the middles come to 44 at the sides, 25.8 above and 27 below. What is passed as
  // inner is drawn around the centre and turns with the cushion.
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
  // The rim reaches down to .72 of the height and the body up to .78, so the rim, painted second,
  // covers the body's top edge.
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

/** Morning sun through a window: a soft broad ray and the panes it throws on the floor; both only add light. */
export function sunlight(ink: Ink, ray: readonly Corner[], panes: string, o = .34) {
  // The corners must come with the upper pair first and the lower pair second, four at least,
  // since the gradient below reads them by index and runs from the middle of the first two to the
  // middle of the next two.
  const d = rounded(ray, 2);
  const [, y0, , y1] = extent(d);
  const c = '#ffdb98';
  return `<g style="mix-blend-mode:screen"><path d="${d}" fill="${
    ink.linear(
      (ray[0][0] + ray[1][0]) / 2,
      y0,
      (ray[2][0] + ray[3][0]) / 2,
      y1,
      [[0, c, o], [.6, c, o * .6], [1, c, 0]],
    )
  }" filter="${ink.blur(11)}"/><path d="${panes}" fill="#ffdf9e" opacity=".52" filter="${
    ink.blur(2.2)
  }"/><path d="${panes}" fill="#ffcf86" opacity=".3" filter="${ink.blur(9)}"/></g>`;
}

/** Wall that darkens toward ceiling and floor. */
export const wallShade = (ink: Ink, y: number, c: string, x0 = -20, x1 = 840) =>
  rect(x0, y - 58, x1 - x0, 58, ink.linear(0, y - 58, 0, y, [[0, c, 0], [1, c, .24]])) +
  rect(x0, 7, x1 - x0, 17, ink.linear(0, 7, 0, 24, [[0, c, .24], [1, c, 0]]));
/** The front corners of the floor a little deeper, so that the middle glows. */
export const floorDusk = (ink: Ink) => pool(ink, -20, 500, 260, 120, .3, '#a0582f') + pool(ink, 820, 500, 260, 120, .3, '#a0582f');

/** Window onto a garden in the morning sun; r rounds its top. */
export function casement(ink: Ink, x: number, y: number, w: number, h: number, r: number, sun: Point, tree: Point) {
  // The frame's outline moved in by i on all sides. The radius shrinks with it to keep the curves
  // parallel, but not below 4: r 60 gives 50 at 10, while r 8 would give -2.
  const out = (i: number) =>
    rounded(
      [[x + i, y + h - i], [x + i, y + i, Math.max(4, r - i)], [x + w - i, y + i, Math.max(4, r - i)], [x + w - i, y + h - i]],
      6,
    );
  const glass = out(10);
  const [sx, sy] = sun;
  const [tx, ty] = tree;
  const b = y + h;
  const cloud = (cx: number, cy: number, k: number) =>
    `<path d="${
      smooth(
        [[-20, 6], [-16, -3], [-7, -4], [0, -12], [10, -8], [14, -2], [21, 1], [20, 7], [0, 9]],
        true,
        .36,
      )
    }" fill="#fff" opacity=".9" transform="translate(${short(cx)} ${short(cy)}) scale(${k})"/>`;
  const hill = (dy: number, c: string) =>
    shape(
      smooth([
        [x - 20, b - dy],
        [x + w * .25, b - dy - 16],
        [x + w * .6, b - dy],
        [x + w + 20, b - dy - 18],
        [x + w + 20, b + 9],
        [x - 20, b + 9],
      ]),
      c,
    );
  // Back to front: sky, sun, clouds, far hill, tree, then the near hill over whatever of the trunk
  // reaches it. The brown line at the end is a shadow of the frame: 12 wide and centred 6 in, it
  // reaches 12, and the glass begins at 10, so just its inner rim and blur show.
  const view = rect(x, y, w, h, ink.linear(0, y, 0, b, ['#8fd0ff', '#cdeaff', '#fff1e0'])) +
    ink.glow(sx, sy, 70, 70, '#fff8ea', 1) +
    ink.glow(sx, sy, 26, 26, '#ffffff', 1) +
    `<g filter="${ink.blur(1.5)}">${cloud(x + w * .78, y + h * .25, .9)}${cloud(x + w * .2, y + h * .16, .55)}${
      hill(40, '#c4eab4')
    }<rect x="${tx - 3}" y="${ty}" width="6" height="44" fill="#b98a63"/><path d="${ellipse(tx, ty, 20, 22)}" fill="#93d19b"/><path d="${
      ellipse(tx - 6, ty - 7, 12, 12)
    }" fill="#c0e8ae"/>${hill(20, '#8ed098')}</g><path d="${out(6)}" fill="none" stroke="#c08f7a" stroke-width="12" opacity=".42" filter="${
      ink.blur(3)
    }"/>`;
  const bars = solid(ink, box(x + w / 2 - 4, y - 6, 8, h + 12, 1), PAINT.cream, { ew: 3 }) +
    solid(ink, box(x - 6, y + h * .49, w + 12, 8, 1), PAINT.cream, { ew: 3 });
  return (
    cast(ink, out(0), 2, 5, 8, .18) +
    solid(ink, out(0), PAINT.cream, { ew: 8 }) +
    ink.inside(glass, view + bars) +
    cast(ink, box(x - 8, b + 2, w + 16, 8, 4), 0, 4, 4, .2) +
    solid(ink, box(x - 10, b - 6, w + 20, 15, 6), PAINT.cream, { ew: 5 })
  );
}

/** A pair of curtains, tied back, on a rod from x0 to x1. */
export function drapes(ink: Ink, x0: number, x1: number, top: number, foot: number, inner: number, p: Cloth, tie: Cloth) {
  const cx = (x0 + x1) / 2;
  const W = (x1 - x0) / 2 - 8;
  const at = (t: number) => top + (foot - top) * t;
  const one = (s: number) => {
    // s is -1 or 1 and v a distance from the middle of the rod, so one set of numbers draws both
    // curtains as mirror images.
    const x = (v: number) => cx + s * v;
    const d = smooth(
      [
        [x(W), top, 'c'],
        [x(inner), top, 'c'],
        [x(inner), at(.24)],
        [x(inner + (W - inner) * .34), at(.5)],
        [x(inner + (W - inner) * .54), at(.65)],
        [x(inner + (W - inner) * .44), at(.86)],
        [x(inner + (W - inner) * .36), foot, 'c'],
        [x(W + 3), foot, 'c'],
        [x(W + 2), at(.65)],
        [x(W + 4), at(.28)],
      ],
      true,
      .3,
    );
    // Each pair is a fold's place at the top and at the foot, as shares of the cloth from inner to
    // W. With inner 20 and W 120 the first goes from 40 through 58 to 70, the extra 3 bowing it
    // outward.
    const folds = [[.2, .5], [.42, .66], [.64, .8], [.86, .95]]
      .map(([a, b], i) =>
        stroke(
          ink,
          [
            [x(inner + (W - inner) * a), top + 2],
            [x(inner + ((W - inner) * (a + b)) / 2 + 3), at(.45)],
            [x(inner + (W - inner) * b), foot - 2],
          ],
          i % 2 ? 6 : 8,
          i % 2 ? '#fff' : p.d,
          i % 2 ? .6 : .28,
          2,
        )
      )
      .join('');
    const ty = at(.63);
    // The tie starts at .46 while the cloth's edge there is near .54, so it stands out a little
    // past the cloth towards the middle.
    const ti = x(inner + (W - inner) * .46);
    return (
      ink.soft(d, { fill: ink.linear(x(inner), 0, x(W), 0, [p.hi, p.a, p.b]), edge: p.d, ew: 9, eb: 4, eo: .32 }, folds) +
      solid(ink, rounded([[ti, ty + 3], [x(W + 4), ty - 2], [x(W + 4), ty + 9], [ti + s * 4, ty + 14]], 4), tie, { ew: 3 })
    );
  };
  return (
    solid(ink, box(x0, top - 5, x1 - x0, 8, 4), PAINT.honey, { ew: 4 }) +
    solid(ink, ellipse(x0, top - 1, 7), PAINT.honey) +
    solid(ink, ellipse(x1, top - 1, 7), PAINT.honey) +
    one(-1) +
    one(1)
  );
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
  // The fringe goes before the rug, whose body then covers the inner halves of the balls, as their
  // centres lie just within its edge.
  return shape(oval(1.02, 3), '#8a5340', .2, ink.blur(4)) + fringe.join('') +
    ink.soft(oval(1), look, outline(oval(.84), '#fff', 4 + size * 3, .55) + shape(oval(.62), '#fff', .14));
}
