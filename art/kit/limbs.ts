/** Arms, legs, fingers and feet, and the shadow at the feet. */
import { limbPath, type Point, short, sides, smooth, type Width } from './curves.ts';
import { group, type Ink, part, place } from './ink.ts';
import type { Skin } from './skin.ts';
import { shape } from './solid.ts';

export interface LimbLook {
  edge?: string;
  edgeOpacity?: number;
  fill?: string;
  inner?: string;
  /** The upper end fades into the piece beneath it. */
  melt?: boolean;
}

interface SkinPiece {
  x?: number;
  y?: number;
  turn?: number;
  long: number;
  widths: readonly Width[];
  look?: LimbLook;
}

/** A piece of arm or leg. Its sides are shaded, its rounded ends are not, so that joints stay smooth. */
export function skinPiece(
  ink: Ink,
  skin: Partial<Skin>,
  id: string,
  { x = 0, y = 0, turn = 0, long, widths, look = {} }: SkinPiece,
) {
  const { edge = skin.deep, edgeOpacity = .34, inner = '' } = look;
  const stations = widths.map(sides);
  const last = stations.length - 1;
  const broadest = Math.max(...stations.flat());
  const path = limbPath(long, widths);
  const shade = (side: -1 | 1): string => {
    const line = stations.map(([left, right], i): Point => [side < 0 ? -left : right, (long * i) / last]);
    // On past both ends, so that they stay clear.
    const [[x0, y0], [x1, y1]] = [line[0], line[last]];
    const path = smooth([[x0 * .98, y0 - broadest * .5], ...line, [x1 * .98, y1 + broadest * .5]], false);
    const [width, blur] = [short(broadest * .42), ink.blur(short(broadest * .17))];
    return `<path d="${path}" fill="none" stroke="${edge}" stroke-width="${width}" opacity="${edgeOpacity}" filter="${blur}"/>`;
  };
  const fill = look.fill ||
    ink.linear(-broadest, 0, broadest, 0, [[0, skin.shade!], [.25, skin.base!], [.48, skin.light!], [.76, skin.base!], [1, skin.shade!]]);
  const piece = shape(path, fill) + ink.inside(path, shade(-1) + shade(1) + inner);
  const [[top]] = stations;
  return part(id, look.melt ? ink.faded([-top * .95, top * .25], piece) : piece, place(x, y, turn));
}

/** Where a finger starts, its turn from straight down, its length and half its width. */
export type Finger = readonly [x: number, y: number, turn: number, long: number, width: number];

/** `tip` is how much of its width it keeps there. */
export function finger(ink: Ink, skin: Skin, [x, y, turn, long, width]: Finger, tip = .92): string {
  const path = limbPath(long, [width, width * 1.04, width * tip]);
  const round = ink.linear(-width, 0, width, 0, [[0, skin.deep], [.16, skin.shade], [.42, skin.base], [.66, skin.light], [1, skin.shade]]);
  const shade = ink.linear(0, long * .5, 0, long + width, [[0, skin.shade, 0], [1, skin.shade, .9]]);
  return group(shape(path, round) + shape(path, shade), place(x, y, turn));
}

/** It lies on the palm and throws a little shadow. */
export const thumb = (ink: Ink, skin: Skin, path: string, at: string): string =>
  group(
    `<path d="${path}" fill="${skin.deep}" opacity=".5" transform="translate(-1.6 .6)" filter="${ink.blur(1)}"/>` +
      shape(path, ink.linear(-4, 0, 4, 0, [[0, skin.base], [.45, skin.light], [1, skin.shade]])),
    at,
  );

type Toe = readonly [x: number, y: number, radius: number];

interface BareFoot {
  outline: readonly Point[];
  rim: readonly Point[];
  light: readonly [x: number, y: number, rx: number, ry: number];
  toes: readonly Toe[];
}

/** A bare foot that melts into the shin: its outline, its shaded rim, the middle of its light, and the toes. */
function bareFoot(
  ink: Ink,
  skin: Skin,
  { outline, rim, light, toes }: BareFoot,
): string {
  const path = smooth(outline);
  const fill = ink.oval(...light, [[0, skin.light], [.6, skin.base], [1, skin.shade]]);
  return `<g mask="${ink.fade(-10, 0)}"><path d="${path}" fill="${fill}"/>` +
    ink.inside(
      path,
      `<path d="${smooth(rim, false)}" fill="none" stroke="${skin.deep}" stroke-width="6" opacity=".36" filter="${ink.blur(2.2)}"/>`,
    ) +
    toes.map(([x, y, radius]) => {
      const fill = ink.radial(x - .3, y - 1.2, radius * 1.3, [[0, skin.light], [.5, skin.base], [1, skin.shade]]);
      return `<ellipse cx="${x}" cy="${y}" rx="${radius}" ry="${short(radius * .92)}" fill="${fill}"/>`;
    }).join('') + '</g>';
}

interface Footing {
  x: number;
  y: number;
  turn?: number;
  side?: number;
  size?: number;
}

/** From the front: ankle at the origin, toes down, the big toe on the right. */
export const foot = (ink: Ink, skin: Skin, id: string, { x, y, turn = 0, side = 1, size = 1 }: Footing) =>
  part(
    id,
    bareFoot(
      ink,
      skin,
      {
        outline: [[-10, -6], [0, -10], [10, -6], [13, 4], [16, 12], [13, 19], [0, 21.5], [-13, 20], [-17.5, 13], [-14, 3]],
        rim: [[-11, -8], [-14, 3], [-18, 13], [-13, 21], [0, 23], [13, 21], [17, 12], [13, 4], [11, -8]],
        light: [0, 3, 18, 20],
        toes: [[-13.4, 16.8, 3], [-8.3, 18.4, 3.4], [-2.6, 19.3, 3.7], [3.4, 19.5, 4], [10.4, 18.6, 5.2]],
      },
    ),
    place(x, y, turn, side * size, size),
  );

/** The nearer one of two that are turned to the left. */
export const foot34 = (ink: Ink, skin: Skin, id: string, { x, y, size = 1 }: { x: number; y: number; size?: number }) =>
  part(
    id,
    bareFoot(
      ink,
      skin,
      {
        outline: [[-9, -7], [0, -10], [9, -6], [12, 4], [13, 13], [8, 19.5], [-6, 21], [-20, 20], [-25.5, 14.5], [-21, 7], [-13, 1.5]],
        rim: [[-12, -8], [-13, 1.5], [-22, 7], [-27, 14], [-20, 21], [-6, 22], [9, 20], [14, 13], [12, 3], [10, -8]],
        light: [-5, 4, 20, 19],
        toes: [[-1.5, 19.6, 2.9], [-6.2, 20, 3.2], [-11.3, 19.6, 3.5], [-16.6, 18, 3.9], [-22.6, 14.6, 5.1]],
      },
    ),
    place(x, y, 0, size),
  );

/** How far a limb from one joint to the next is turned from hanging straight down, and how long it is. */
export const hanging = ([x0, y0]: Point, [x1, y1]: Point): readonly [turn: number, long: number] => [
  (Math.atan2(x0 - x1, y1 - y0) * 180) / Math.PI,
  Math.hypot(x1 - x0, y1 - y0),
];

/** The transform that puts a limb, drawn hanging from the origin, at its joint. */
export const atJoint = ([x, y]: Point, turn: number, mirror = 1): string => place(x, y, turn, mirror, 1);

export function shadow(ink: Ink, x: number, y: number, rx: number, ry = rx * .17): string {
  const fill = ink.oval(x, y, rx, ry, [[0, '#3c4a78', .34], [.55, '#3c4a78', .2], [1, '#3c4a78', 0]]);
  return `<ellipse id="shadow" cx="${x}" cy="${y}" rx="${rx}" ry="${short(ry)}" fill="${fill}"/>`;
}
