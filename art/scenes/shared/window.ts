/** A window onto the garden, and curtains for it. */
import { type Cloth, ellipse, type Ink, type Point, short, smooth } from '../../kit/ink.ts';
import { box, cast, PAINT, rect, rounded, shape, solid, stroke } from '../../kit/solid.ts';

/** Window onto a garden in the morning sun; r rounds its top. */
export function casement(ink: Ink, x: number, y: number, w: number, h: number, r: number, sun: Point, tree: Point) {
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
