/** Things and plain marks: lines, dots, solids, shadows. What every room, sign and prop is built of. */
import { type Point, short, smooth, taper } from './curves.ts';
import { type Box, type Cloth, group, type Ink, place, type Soft } from './ink.ts';
import { extent } from './outlines.ts';

/* ---------- plain marks; a filter is given as ink.blur(n) ---------- */

const also = (opacity: number, filter = '') => (opacity < 1 ? ` opacity="${opacity}"` : '') + (filter && ` filter="${filter}"`);

export const shape = (path: string, fill: string, opacity = 1, filter = ''): string =>
  `<path d="${path}" fill="${fill}"${also(opacity, filter)}/>`;

interface OutlineLook {
  opacity?: number;
  filter?: string;
}

export const outline = (path: string, colour: string, width: number, { opacity = 1, filter = '' }: OutlineLook = {}): string =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linejoin="round"${also(opacity, filter)}/>`;
/** An outline with round ends. */
export const wire = (path: string, colour: string, width: number): string =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${short(width)}" stroke-linecap="round" stroke-linejoin="round"/>`;
export const rect = (x: number, y: number, width: number, height: number, fill: string, opacity = 1): string =>
  `<rect x="${short(x)}" y="${short(y)}" width="${short(width)}" height="${short(height)}" fill="${fill}"${also(opacity)}/>`;
export const dot = (x: number, y: number, radius: number, fill: string): string =>
  `<circle cx="${short(x)}" cy="${short(y)}" r="${short(radius)}" fill="${fill}"/>`;

interface LineLook {
  opacity?: number;
  steps?: number;
}

/** A line of even width along points. */
export const even = (points: readonly Point[], width: number, colour: string, { opacity = 1, steps = 24 }: LineLook = {}): string =>
  shape(taper(points, () => width, steps), colour, opacity);

/** A line along points whose width changes from its start, 0, to its end, 1. */
export const brush = (
  points: readonly Point[],
  width: (along: number) => number,
  colour: string,
  { opacity, steps }: LineLook = {},
): string => shape(taper(points, width, steps), colour, opacity);

interface StrokeLook {
  opacity?: number;
  blur?: number;
}

/** A blurred stroke, thin at both ends: folds, seams, sheen. */
export const stroke = (
  ink: Ink,
  points: readonly Point[],
  width: number,
  colour: string,
  { opacity = .4, blur = 1.4 }: StrokeLook = {},
): string =>
  shape(taper(points, (along) => width * (.35 + .65 * Math.sin(Math.PI * along)), 18), colour, opacity, blur ? ink.blur(blur) : '');

/* ---------- solids and shadows ---------- */

interface SolidLook {
  /** Width of the deep rim, and a factor for it. */
  edgeWidth?: number;
  edgeFactor?: number;
  edgeOpacity?: number;
  /** How bright the upper edge is; 0 for none. */
  sheen?: number;
  /** Lit along its middle, like a pole. */
  side?: boolean;
  fill?: string;
}

/** A thing in one paint: light above, a deep rim that grows toward the foot, a breath of light along the upper edge. */
export function solid(ink: Ink, path: string, paint: Cloth, look: SolidLook = {}, inner = ''): string {
  const [x0, y0, x1, y1] = extent(path);
  const height = y1 - y0;
  const small = Math.min(x1 - x0, height);
  const edgeWidth = (look.edgeWidth ?? Math.min(26, Math.max(2.4, small * .2))) * (look.edgeFactor ?? 1);
  const lit = look.side
    ? ink.linear(x0, 0, x1, 0, [paint.shade, paint.base, paint.light, paint.base, paint.shade])
    : ink.linear(x0, y0, x0 + (x1 - x0) * .12, y1, [[0, paint.light], [.4, paint.base], [1, paint.shade]]);
  const light = ink.linear(0, y0, 0, y0 + Math.max(edgeWidth * 1.6, height * .42), [[0, '#fff', 1], [1, '#fff', 0]]);
  const soft: Soft = {
    fill: look.fill ?? lit,
    edge: {
      colour: ink.linear(0, y0, 0, y1, [[0, paint.deep, .35], [.55, paint.deep, .62], [1, paint.deep, 1]]),
      width: edgeWidth,
      blur: edgeWidth * .42,
      opacity: look.edgeOpacity ?? .46,
      drop: -edgeWidth * .2,
    },
    sheen: look.sheen === 0
      ? undefined
      : { colour: light, width: edgeWidth * .4, blur: edgeWidth * .16, opacity: look.sheen ?? .6, drop: edgeWidth * .14 },
  };
  return ink.soft(path, soft, inner);
}

interface Shadow {
  dx?: number;
  dy?: number;
  blur?: number;
  opacity?: number;
  colour?: string;
}

/** The soft shadow of a path on whatever lies behind it. */
export const cast = (ink: Ink, path: string, { dx = 2, dy = 6, blur = 5, opacity = .22, colour = '#7b4a4a' }: Shadow = {}): string =>
  `<path d="${path}" transform="translate(${dx} ${dy})" fill="${colour}" opacity="${opacity}" filter="${ink.blur(blur)}"/>`;

interface PoolLook {
  opacity?: number;
  colour?: string;
}

/** A shadow on the floor, densest in the middle. */
export const pool = (
  ink: Ink,
  cx: number,
  cy: number,
  rx: number,
  ry = rx * .3,
  { opacity = .34, colour = '#8a5340' }: PoolLook = {},
): string => {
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
    const bow = `A${short(width / 2)} ${short(radius)} 0 0 1 ${short(x)} ${shoulder}`;
    const flap = `M${short(x)} ${short(top)}H${short(x + width)}V${shoulder}${bow}Z`;
    return ink.soft(flap, {
      fill: ink.linear(0, top, 0, top + height, tones),
      edge: { colour: edge, width: width * .16, blur: width * .07, opacity: .42 },
    });
  }).join('');
}

interface Leaf {
  x: number;
  y: number;
  turn: number;
  long: number;
  wide: number;
  paint: Cloth;
  bend?: number;
}

/** One broad leaf from the origin upward. */
export function leaf(ink: Ink, { x, y, turn, long, wide, paint, bend = 0 }: Leaf): string {
  const path = smooth([
    [0, 0, 'c'],
    [wide * .42 + bend * .2, -long * .28],
    [wide * .5 + bend * .6, -long * .6],
    [bend, -long, 'c'],
    [-wide * .46 + bend * .6, -long * .6],
    [-wide * .42 + bend * .2, -long * .28],
  ]);
  const vein = stroke(ink, [[0, -2], [bend * .35, -long * .5], [bend * .95, -long * .94]], Math.max(1.6, wide * .09), paint.light, {
    opacity: .65,
    blur: .5,
  });
  const look = {
    fill: ink.linear(-wide / 2, 0, wide / 2, 0, [paint.light, paint.base, paint.shade]),
    edge: { colour: paint.deep, width: wide * .2, blur: wide * .09, opacity: .42 },
  };
  return group(ink.soft(path, look, vein), place(x, y, turn));
}
