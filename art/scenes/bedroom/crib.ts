/** The cradle. Pimsy lies aslant in it, her head at the upper right. */
import { type At, cut, single } from '../../kit/cut.ts';
import { ellipse, group, type Ink, part, place, type Point, short, smooth, taper, whole } from '../../kit/ink.ts';
import { cast, dot, even, heart, PAINT, pool, shape, solid, stroke } from '../../kit/solid.ts';
import { roundStar } from './room.ts';

const LEAN = 34 / 57.3;
const lie = (x: number, y: number): Point => [668 + x * Math.cos(LEAN) - y * Math.sin(LEAN), 362 + x * Math.sin(LEAN) + y * Math.cos(LEAN)];

// x across, y along the child
const ring = (w: number, h0: number, h1: number, dx = 0, dy = 0, k = 2.6) =>
  Array.from({ length: 28 }, (_, i): Point => {
    const t = (i / 28) * Math.PI * 2;
    const c = Math.cos(t);
    const s = Math.sin(t);
    const q = lie(Math.sign(c) * Math.abs(c) ** (2 / k) * w, Math.sign(s) * Math.abs(s) ** (2 / k) * (s < 0 ? h0 : h1));
    return [q[0] + dx, q[1] + dy];
  });

/** Outline round both rims: the silhouette of the cloth below the rim. */
const turns = (a: Point, b: Point, c: Point) => (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0]);

const hull = (pts: readonly Point[]) => {
  const p = [...pts].sort((a, b) => a[0] - b[0] || a[1] - b[1]);
  const half = (q: readonly Point[]) => {
    const h: Point[] = [];
    for (const c of q) {
      while (h.length > 1 && turns(h.at(-2)!, h.at(-1)!, c) <= 0)
        h.pop();
      h.push(c);
    }
    return h.slice(0, -1);
  };
  return [...half(p), ...half(p.reverse())];
};

/** So many points at equal steps round a closed line. */
function evenly(line: readonly Point[], count: number): Point[] {
  const next = (index: number): Point => line[(index + 1) % line.length];
  const fine = line.flatMap(([x, y], index) => {
    const steps = Math.round(Math.hypot(next(index)[0] - x, next(index)[1] - y) * 4);
    return Array.from(
      { length: steps },
      (_, step): Point => [x + (next(index)[0] - x) * step / steps, y + (next(index)[1] - y) * step / steps],
    );
  });
  return Array.from({ length: count }, (_, index) => fine[Math.floor(index * fine.length / count)]);
}

export const cradleShadow = (ink: Ink) => part('cradle-shadow', pool(ink, 664, 500, 160, 36, .42));

export function cradle(ink: Ink) {
  const out = ring(89, 106, 114);
  const foot = ring(76, 92, 102, -3, 58);
  const rim = smooth(out, true, .34);
  const hole = smooth(ring(73, 90, 98), true, .34);
  const bed = smooth(ring(73, 90, 98, 0, 20), true, .34);
  const runner = (x: number, y: number, w: number) => {
    const p: Point[] = [[x - w, y - 16], [x - w * .5, y + 2], [x, y + 8], [x + w * .5, y + 2], [x + w, y - 16]];
    return solid(ink, taper(p, () => 13, 26), PAINT.oak, { ew: 5 });
  };
  // the cloth below the rim, in soft folds
  const side = smooth(hull([...out, ...foot]), true, .3);
  const folds = out
    .map((q, i) =>
      stroke(
        ink,
        [q, [(q[0] + foot[i][0]) / 2, (q[1] + foot[i][1]) / 2], foot[i]],
        8,
        i % 2 ? '#fff' : '#3f72b0',
        i % 2 ? .45 : .3,
        2.4,
      )
    )
    .join('');
  const [px, py] = lie(0, -50);
  const pillow = smooth([[-60, -30], [0, -36], [60, -30], [66, 6], [63, 44], [0, 46], [-63, 44], [-66, 6]], true, .3);
  const frill = evenly(ring(86, 103, 111, 0, 3), 44).map(([x, y]) => solid(ink, ellipse(x, y, 8.4), PAINT.white, { ew: 3.4 })).join('');
  const quilting = [-3, -2, -1, 0, 1, 2, 3].flatMap((row) =>
    [-1, 1].map((slant) =>
      even([lie(row * 32 - slant * 8, 30), lie(row * 32 + slant * 36, 74), lie(row * 32 + slant * 80, 118)], 1.2, '#fff', .4)
    )
  );
  const hearts = [[-56, 62], [-24, 62], [8, 62], [40, 62], [-40, 78], [-8, 78], [24, 78], [56, 78]]
    .map(([x, y]) => group(shape(heart(0, 0, 4.2), '#fff3cf'), place(...lie(x + 8, y - 8) as [number, number], 34)));
  const spots = [];
  for (let r = -3; r < 5; r++)
    for (let i = -2; i < 3; i++) {
      const q = lie(i * 30 + (r % 2) * 15, r * 26 + 24);
      spots.push(`<path d="${roundStar(5)}" transform="translate(${short(q[0])} ${short(q[1] + 10)}) rotate(${i * 20 + r * 13})"/>`);
    }
  // a blanket, turned down at the foot end
  const b0: Point[] = [lie(-72, 36), lie(-36, 30), lie(0, 34), lie(36, 30), lie(72, 36)];
  const blanket = smooth(
    [...b0, lie(80, 120), lie(-80, 120)].map(([x, y], i): Point => [x, y, i % 4 === 0 || i > 4 ? 'c' : undefined]),
    true,
    .3,
  );
  return whole(
    'cradle',
    runner(632, 508, 78),
    runner(716, 470, 56),
    solid(ink, side, { hi: '#d9edff', a: '#b4d6f6', b: '#8ab6e6', d: '#3f6ca6' }, { ew: 16 }, folds),
    cast(ink, rim, 0, 12, 5, .34),
    frill,
    solid(ink, smooth(ring(86, 103, 111), true, .34), { hi: '#ffdce8', a: '#ffb9d0', b: '#f893b6', d: '#c4557e' }, { ew: 8 }),
    evenly(ring(79.5, 96.5, 104.5), 36).map(([x, y]) => dot(x, y, 2, '#fff')).join(''),
    ink.soft(hole, {
      fill: ink.linear(720, 270, 690, 360, ['#7fb2e2', '#a5cdf0']),
      edge: '#3f6ca6',
      ew: 12,
      eb: 5,
      eo: .4,
      dy: 4,
    }),
    ink.inside(
      hole,
      solid(
        ink,
        bed,
        { hi: '#bfe0ff', a: '#a9d3fb', b: '#8fbff2', d: '#4f7fc0' },
        { ew: 16 },
        `<g fill="#fff" opacity=".75">${spots.join('')}</g>`,
      ) +
        group(
          cast(ink, pillow, 0, 5, 4, .26, '#3a5f8f') + solid(ink, pillow, PAINT.white, { ew: 11 }),
          `translate(${short(px)} ${short(py)}) rotate(34)`,
        ) +
        cast(ink, blanket, 0, -3, 4, .22, '#3a5f8f') +
        solid(ink, blanket, { hi: '#d9c6ff', a: '#bfa3f5', b: '#a283e6', d: '#6a4aae' }, { ew: 10 }, [...quilting, ...hearts].join('')) +
        even(b0, 13, '#fffdf6', 1, 24) +
        even(b0.map((q): Point => [q[0] - 3, q[1] + 5]), 2.4, '#f3b9a6', .7, 24),
    ),
  );
}

const CRIB: At = { x: 648.2, y: 367.5, scale: .494, turn: 11.2 };

single({});
cut(cradle, { _336: { at: [CRIB, { x: -4.5, y: 67.9 }, { scale: 1.339, centred: true }], size: [465, 510] } });
cut((ink) => pool(ink, 656, 500, 112, 34, .42), { Bitmap22: { at: [CRIB, { x: -181.8, y: 120.2 }] } });
