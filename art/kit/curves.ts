/** Smooth paths through points: shapes, limbs and brush strokes. */

/** What a drawing is painted with: gradients, blurs, clips and soft shapes. And how its parts are named and placed. */

/** A point; 'c' makes it a corner. */
export type Point = readonly [x: number, y: number, corner?: 'c' | undefined];
export type Round = readonly [x: number, y: number, radius: number];

export const radians = (degrees: number): number => degrees * Math.PI / 180;

/** A number as SVG wants it: short. */
export const short = (value: number | string): number => +(+value).toFixed(2);

/** The way from one point to another: its direction, one long, and its length. */
function way([x0, y0]: Point, [x1, y1]: Point): { dx: number; dy: number; long: number } {
  const long = Math.hypot(x1 - x0, y1 - y0) || 1e-6;
  return { dx: (x1 - x0) / long, dy: (y1 - y0) / long, long };
}

/** A smooth path through points; `round` is the length of its handles. */
export function smooth(points: readonly Point[], closed = true, round = .36): string {
  const count = points.length;
  const at = (i: number) => points[closed ? (i + count) % count : Math.max(0, Math.min(count - 1, i))];
  const tangent = (i: number) => way(at(i - 1), at(i + 1));
  const [startX, startY] = at(0);
  const curves = Array.from({ length: closed ? count : count - 1 }, (_, i) => {
    const [[x0, y0, fromCorner], [x1, y1, toCorner]] = [at(i), at(i + 1)];
    const straight = way(at(i), at(i + 1));
    const { long } = straight;
    const from = fromCorner ? straight : tangent(i);
    const to = toCorner ? straight : tangent(i + 1);
    const handles = [x0 + from.dx * long * round, y0 + from.dy * long * round, x1 - to.dx * long * round, y1 - to.dy * long * round];
    return `C${[...handles, x1, y1].map(short).join(' ')}`;
  });
  return `M${short(startX)} ${short(startY)}${curves.join('')}${closed ? 'Z' : ''}`;
}

/** The points seen in a mirror at x = 0; `side` 1 leaves them as they are. */
export const flip = (points: readonly Point[], side = -1): Point[] => points.map(([x, y, corner]) => [x * side, y, corner]);

/** A closed shape that is its own mirror image, from the points of its right half, top to bottom. */
export const symmetric = (right: readonly Point[], round?: number): string =>
  smooth([...right, ...flip(right).reverse().filter(([x]) => Math.abs(x) > .01)], true, round);

export const ellipse = (cx: number, cy: number, rx: number, ry = rx): string =>
  `M${short(cx - rx)} ${short(cy)}A${short(rx)} ${short(ry)} 0 1 1 ${short(cx + rx)} ${short(cy)}` +
  `A${short(rx)} ${short(ry)} 0 1 1 ${short(cx - rx)} ${short(cy)}Z`;

/** The points of a scalloped edge from x0 to x1 along y(x): `count` bows that hang down by `dip`. */
export function scallop(x0: number, x1: number, count: number, y: (x: number) => number, dip: number): Point[] {
  const points: Point[] = [];
  for (let i = 0; i < count; i++) {
    const left = x0 + (x1 - x0) * i / count;
    const right = x0 + (x1 - x0) * (i + 1) / count;
    const at = (along: number, hang: number): Point => [left + (right - left) * along, y(left + (right - left) * along) + dip * hang];
    points.push([left, y(left), 'c'], at(.28, .85), at(.5, 1), at(.72, .85));
  }
  return [...points, [x1, y(x1), 'c']];
}

/** Half the width of a limb, or its two sides. */
export type Width = number | readonly [left: number, right: number];
export const sides = (width: Width): readonly [left: number, right: number] => typeof width === 'number' ? [width, width] : width;

/** A limb from its upper joint at 0,0 down to the lower joint at 0,`long`; widths at even stations. */
export function limbPath(long: number, widths: readonly Width[], bend = 0): string {
  const last = widths.length - 1;
  const stations = widths.map(sides).map(([left, right], i) => {
    const [x, y] = [bend * Math.sin(Math.PI * i / last), long * i / last];
    return { left: [x - left, y] as Point, right: [x + right, y] as Point, cap: (left + right) / 2 };
  });
  const [lefts, rights] = [stations.map(({ left }) => left), stations.map(({ right }) => right)];
  return smooth([[0, -stations[0].cap], ...rights, [0, long + stations[last].cap], ...lefts.reverse()]);
}

/** A Catmull-Rom spline: the value so far along between the middle two of four. */
const spline = ([before, from, to, after]: readonly number[], along: number): number =>
  .5 * (2 * from + (to - before) * along + (2 * before - 5 * from + 4 * to - after) * along * along +
    (3 * from - before - 3 * to + after) * along * along * along);

/** A brush stroke along points; `width` says how wide it is from 0 (start) to 1 (end). */
export function taper(points: readonly Point[], width: (along: number) => number, steps = 24): string {
  const last = points.length - 1;
  const line = Array.from({ length: steps + 1 }, (_, step): Point => {
    const along = step / steps * last;
    const piece = Math.min(last - 1, Math.floor(along));
    const near = [-1, 0, 1, 2].map((ahead) => points[Math.max(0, Math.min(last, piece + ahead))]);
    return [spline(near.map(([x]) => x), along - piece), spline(near.map(([, y]) => y), along - piece)];
  });
  const bank = (side: number) =>
    line.map(([x, y], step): Point => {
      const { dx, dy } = way(line[Math.max(0, step - 1)], line[Math.min(steps, step + 1)]);
      const out = side * width(step / steps) / 2;
      return [x - dy * out, y + dx * out];
    });
  const cap = (end: number, inner: number): Point => {
    const [x, y] = line[end];
    const { dx, dy } = way(line[inner], line[end]);
    const out = Math.max(.15, width(end / steps) / 2);
    return [x + dx * out, y + dy * out];
  };
  return smooth([cap(0, 1), ...bank(1), cap(steps, steps - 1), ...bank(-1).reverse()], true, .33);
}

/** A width for `taper`: thin, thick, thin. */
export const lens = (thick = 1) => (along: number): number => thick * Math.sin(Math.PI * Math.min(1, Math.max(0, along))) ** .8;
