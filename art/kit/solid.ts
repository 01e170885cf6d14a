/** Things and plain marks: paints, corners, solids, shadows. What every room, sign and prop is built of. */
import { type Box, type Cloth, group, type Ink, place, type Point, short, smooth, type Soft, taper } from './ink.ts';

export const PAINT = {
  cream: { hi: '#ffffff', a: '#fffaf0', b: '#f4e6d6', d: '#cda98c' },
  white: { hi: '#ffffff', a: '#fbf9fd', b: '#e6e0f0', d: '#a99cc6' },
  honey: { hi: '#ffecc8', a: '#f9d5a2', b: '#eab57a', d: '#ad6c38' },
  oak: { hi: '#f9d8ac', a: '#ecbd85', b: '#d89c60', d: '#96592f' },
  mint: { hi: '#eefaf4', a: '#cfeee4', b: '#a8dcd0', d: '#5ba296' },
  teal: { hi: '#c4ebe4', a: '#9bd6ce', b: '#74bdb8', d: '#3b8487' },
  sky: { hi: '#f0f8ff', a: '#d3e8fb', b: '#afcff0', d: '#6f96c8' },
  lilac: { hi: '#f8f4ff', a: '#e5dcfa', b: '#cbbdf0', d: '#8d7ac6' },
  rose: { hi: '#fff0f3', a: '#ffd6df', b: '#f9b3c4', d: '#d0758f' },
  coral: { hi: '#ffd9cb', a: '#ffb7a0', b: '#f58f78', d: '#c45a4a' },
  sun: { hi: '#fff6cf', a: '#ffe294', b: '#fbc65c', d: '#c98725' },
  leaf: { hi: '#dff3b8', a: '#a9d98b', b: '#74b873', d: '#3c7f57' },
} satisfies Record<string, Cloth>;

/** Full and clear: what children are to take. */
export const BRIGHT = {
  violet: { hi: '#c9a4ff', a: '#8f5cf0', b: '#5a3fd0', d: '#2a2388' },
  blue: { hi: '#8cc4ff', a: '#3f82f5', b: '#2456cf', d: '#15317f' },
  aqua: { hi: '#b4fff0', a: '#37dcc6', b: '#12ac9f', d: '#06656a' },
  gold: { hi: '#fff2ae', a: '#ffcb45', b: '#ef9a1c', d: '#9a5905' },
  red: { hi: '#ff9b8e', a: '#ff5c55', b: '#e23b45', d: '#8f1830' },
  pink: { hi: '#ffc2dd', a: '#ff7fb4', b: '#ea4a8f', d: '#9a1f5c' },
  steel: { hi: '#ffffff', a: '#d8dff2', b: '#a9b4da', d: '#5f6ba4' },
} satisfies Record<string, Cloth>;

/* ---------- outlines ---------- */

/** A corner; the third number is a radius of its own. */
export type Corner = readonly [x: number, y: number, radius?: number];

export function rounded(corners: readonly Corner[], radius = 8): string {
  const count = corners.length;
  const bend = .6;
  return corners.map(([x, y, own = radius], i) => {
    const neighbours = [corners[(i + count - 1) % count], corners[(i + 1) % count]]
      .map(([otherX, otherY]) => ({ dx: otherX - x, dy: otherY - y, away: Math.hypot(otherX - x, otherY - y) || 1 }));
    const cutOff = Math.min(own, ...neighbours.map(({ away }) => away / 2));
    const [from, to] = neighbours.map(({ dx, dy, away }) => {
      const [endX, endY] = [x + dx / away * cutOff, y + dy / away * cutOff];
      return { end: `${short(endX)} ${short(endY)}`, handle: `${short(endX + (x - endX) * bend)} ${short(endY + (y - endY) * bend)}` };
    });
    return `${i ? 'L' : 'M'}${from.end}C${from.handle} ${to.handle} ${to.end}`;
  }).join('') + 'Z';
}

/** Its corners may have a radius each. */
export function box(
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number | readonly [upperLeft: number, upperRight: number, lowerRight: number, lowerLeft: number] = 8,
): string {
  const [upperLeft, upperRight, lowerRight, lowerLeft] = typeof radius === 'number' ? [radius, radius, radius, radius] : radius;
  return rounded([[x, y, upperLeft], [x + width, y, upperRight], [x + width, y + height, lowerRight], [x, y + height, lowerLeft]]);
}

/** `tip` 'c' makes its points sharp. */
export function star(x: number, y: number, radius: number, inner = .52, points = 5, round = .28, tip?: 'c'): string {
  return smooth(
    Array.from({ length: points * 2 }, (_, i): Point => {
      const angle = i * Math.PI / points;
      const reach = i % 2 ? radius * inner : radius;
      return [x + Math.sin(angle) * reach, y - Math.cos(angle) * reach, i % 2 ? undefined : tip];
    }),
    true,
    round,
  );
}

export const heart = (x: number, y: number, radius: number): string =>
  smooth(
    [
      [x, y - radius * .45, 'c'],
      [x + radius * .5, y - radius * .92],
      [x + radius, y - radius * .42],
      [x + radius * .72, y + radius * .28],
      [x, y + radius * .95, 'c'],
      [x - radius * .72, y + radius * .28],
      [x - radius, y - radius * .42],
      [x - radius * .5, y - radius * .92],
    ],
    true,
    .38,
  );

/** How far a path of M, L, C and A reaches. */
export function extent(path: string): [left: number, top: number, right: number, bottom: number] {
  const across: number[] = [];
  const down: number[] = [];
  for (const [, command, rest] of path.matchAll(/([MLCA])([^MLCAZ]*)/g)) {
    const numbers = (rest.match(/-?[\d.]+/g) ?? []).map(Number);
    if (command === 'A') {
      const [, ry, , , , x, y] = numbers;
      across.push(x);
      down.push(y - ry, y + ry);
    } else numbers.forEach((value, i) => (i % 2 ? down : across).push(value));
  }
  return [Math.min(...across), Math.min(...down), Math.max(...across), Math.max(...down)];
}

/* ---------- plain marks; a filter is given as ink.blur(n) ---------- */

const also = (opacity: number, filter = '') => (opacity < 1 ? ` opacity="${opacity}"` : '') + (filter && ` filter="${filter}"`);

export const shape = (path: string, fill: string, opacity = 1, filter = ''): string =>
  `<path d="${path}" fill="${fill}"${also(opacity, filter)}/>`;
export const outline = (path: string, colour: string, width: number, opacity = 1, filter = ''): string =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linejoin="round"${also(opacity, filter)}/>`;
/** An outline with round ends. */
export const wire = (path: string, colour: string, width: number): string =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${short(width)}" stroke-linecap="round" stroke-linejoin="round"/>`;
export const rect = (x: number, y: number, width: number, height: number, fill: string, opacity = 1): string =>
  `<rect x="${short(x)}" y="${short(y)}" width="${short(width)}" height="${short(height)}" fill="${fill}"${also(opacity)}/>`;
export const dot = (x: number, y: number, radius: number, fill: string): string =>
  `<circle cx="${short(x)}" cy="${short(y)}" r="${short(radius)}" fill="${fill}"/>`;
/** A line of even width along points. */
export const even = (points: readonly Point[], width: number, colour: string, opacity = 1, steps = 24): string =>
  shape(taper(points, () => width, steps), colour, opacity);
/** A blurred stroke, thin at both ends: folds, seams, sheen. */
export const stroke = (ink: Ink, points: readonly Point[], width: number, colour: string, opacity = .4, blur = 1.4): string =>
  shape(taper(points, (along) => width * (.35 + .65 * Math.sin(Math.PI * along)), 18), colour, opacity, blur ? ink.blur(blur) : '');

/* ---------- solids and shadows ---------- */

interface SolidLook {
  /** Width of the deep rim, and a factor for it. */
  ew?: number;
  q?: number;
  eo?: number;
  /** How bright the upper edge is; 0 for none. */
  rim?: number;
  /** Lit along its middle, like a pole. */
  side?: boolean;
  fill?: string;
}

/** A thing in one paint: light above, a deep rim that grows toward the foot, a breath of light along the upper edge. */
export function solid(ink: Ink, path: string, paint: Cloth, look: SolidLook = {}, inner = ''): string {
  const [x0, y0, x1, y1] = extent(path);
  const height = y1 - y0;
  const small = Math.min(x1 - x0, height);
  const ew = (look.ew ?? Math.min(26, Math.max(2.4, small * .2))) * (look.q ?? 1);
  const lit = look.side
    ? ink.linear(x0, 0, x1, 0, [paint.b, paint.a, paint.hi, paint.a, paint.b])
    : ink.linear(x0, y0, x0 + (x1 - x0) * .12, y1, [[0, paint.hi], [.4, paint.a], [1, paint.b]]);
  const light = ink.linear(0, y0, 0, y0 + Math.max(ew * 1.6, height * .42), [[0, '#fff', 1], [1, '#fff', 0]]);
  const soft: Soft = {
    fill: look.fill ?? lit,
    edge: ink.linear(0, y0, 0, y1, [[0, paint.d, .35], [.55, paint.d, .62], [1, paint.d, 1]]),
    ew,
    eb: ew * .42,
    eo: look.eo ?? .46,
    dy: -ew * .2,
    hi: look.rim === 0 ? undefined : light,
    hw: ew * .4,
    hb: ew * .16,
    hy: ew * .14,
    ho: look.rim ?? .6,
  };
  return ink.soft(path, soft, inner);
}

/** The soft shadow of a path on whatever lies behind it. */
export const cast = (ink: Ink, path: string, dx = 2, dy = 6, blur = 5, opacity = .22, colour = '#7b4a4a'): string =>
  `<path d="${path}" transform="translate(${dx} ${dy})" fill="${colour}" opacity="${opacity}" filter="${ink.blur(blur)}"/>`;

/** A shadow on the floor, densest in the middle. */
export const pool = (ink: Ink, cx: number, cy: number, rx: number, ry = rx * .3, opacity = .34, colour = '#8a5340'): string => {
  const fill = ink.oval(cx, cy, rx, ry, [[0, colour, opacity], [.55, colour, opacity * .7], [.82, colour, opacity * .2], [1, colour, 0]]);
  return `<ellipse cx="${short(cx)}" cy="${short(cy)}" rx="${short(rx)}" ry="${short(ry)}" fill="${fill}"/>`;
};

export interface Flap {
  /** From top to bottom. */
  tones: readonly string[];
  edge: string;
}

/** Round flaps that hang side by side and fill the box; their paints take turns. */
export function scallops(ink: Ink, [left, top, across, height]: Box, count: number, paints: readonly Flap[]): string {
  const width = across / count;
  const radius = Math.min(width / 2, height * .8);
  const shoulder = short(top + height - radius);
  return Array.from({ length: count }, (_, i) => {
    const x = left + i * width;
    const { tones, edge } = paints[i % paints.length];
    const flap = `M${short(x)} ${short(top)}H${short(x + width)}V${shoulder}A${short(width / 2)} ${short(radius)} 0 0 1 ${
      short(x)
    } ${shoulder}Z`;
    return ink.soft(flap, { fill: ink.linear(0, top, 0, top + height, tones), edge, ew: width * .16, eb: width * .07, eo: .42 });
  }).join('');
}

/** The points of a scalloped edge along a line that runs from 0 to 1: lobes that hang down by `dip`. */
export function hem(at: (along: number) => Point, count: number, dip: number): Point[] {
  const corner = (along: number): Point => {
    const [x, y] = at(along);
    return [x, y, 'c'];
  };
  const points = Array.from({ length: count }, (_, i) => [
    corner(i / count),
    ...[[.12, .52], [.3, .93], [.5, 1.04], [.7, .93], [.88, .52]].map(([along, hang]): Point => {
      const [x, y] = at((i + along) / count);
      return [x, y + dip * hang];
    }),
  ]);
  return [...points.flat(), corner(1)];
}

/** One broad leaf from the origin upward. */
export function leaf(ink: Ink, x: number, y: number, turn: number, long: number, wide: number, paint: Cloth, bend = 0): string {
  const path = smooth([
    [0, 0, 'c'],
    [wide * .42 + bend * .2, -long * .28],
    [wide * .5 + bend * .6, -long * .6],
    [bend, -long, 'c'],
    [-wide * .46 + bend * .6, -long * .6],
    [-wide * .42 + bend * .2, -long * .28],
  ]);
  const vein = stroke(ink, [[0, -2], [bend * .35, -long * .5], [bend * .95, -long * .94]], Math.max(1.6, wide * .09), paint.hi, .65, .5);
  const look = {
    fill: ink.linear(-wide / 2, 0, wide / 2, 0, [paint.hi, paint.a, paint.b]),
    edge: paint.d,
    ew: wide * .2,
    eb: wide * .09,
    eo: .42,
  };
  return group(ink.soft(path, look, vein), place(x, y, turn));
}
