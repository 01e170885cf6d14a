/** Arms, legs, hands and feet, and the shadow at the feet. */
import { group, type Ink, limbPath, part, place, type Point, short, sides, smooth, type Width } from './ink.ts';
import type { Skin } from './skin.ts';

export interface LimbLook {
  edge?: string;
  eo?: number;
  fill?: string;
  inner?: string;
  /** The upper end fades into the piece beneath it. */
  melt?: boolean;
}

/** A piece of arm or leg. Its sides are shaded, its rounded ends are not, so that joints stay smooth. */
export function skinPiece(
  ink: Ink,
  sk: Partial<Skin>,
  id: string,
  x: number,
  y: number,
  turn: number,
  long: number,
  widths: readonly Width[],
  look: LimbLook = {},
) {
  const { edge = sk.deep, eo = .34, inner = '' } = look;
  const stations = widths.map(sides);
  const last = stations.length - 1;
  const broadest = Math.max(...stations.flat());
  const d = limbPath(long, widths);
  const shade = (side: -1 | 1): string => {
    const line = stations.map(([left, right], i): Point => [side < 0 ? -left : right, (long * i) / last]);
    // On past both ends, so that they stay clear.
    const [[x0, y0], [x1, y1]] = [line[0], line[last]];
    const path = smooth([[x0 * .98, y0 - broadest * .5], ...line, [x1 * .98, y1 + broadest * .5]], false);
    return `<path d="${path}" fill="none" stroke="${edge}" stroke-width="${short(broadest * .42)}" opacity="${eo}" filter="${
      ink.blur(short(broadest * .17))
    }"/>`;
  };
  const fill = look.fill ||
    ink.linear(-broadest, 0, broadest, 0, [[0, sk.sh!], [.25, sk.base!], [.48, sk.hi!], [.76, sk.base!], [1, sk.sh!]]);
  const piece = `<path d="${d}" fill="${fill}"/>` + ink.inside(d, shade(-1) + shade(1) + inner);
  const top = stations[0][0];
  return part(id, look.melt ? `<g mask="${ink.fade(-top * .95, top * .25)}">${piece}</g>` : piece, place(x, y, turn));
}

/** Where a finger starts, its turn from straight down, its length and half its width. */
export type Finger = readonly [x: number, y: number, turn: number, long: number, width: number];

/** `tip` is how much of its width it keeps there. */
export function finger(ink: Ink, sk: Skin, [x, y, turn, long, width]: Finger, tip = .92): string {
  const d = limbPath(long, [width, width * 1.04, width * tip]);
  const round = ink.linear(-width, 0, width, 0, [[0, sk.deep], [.16, sk.sh], [.42, sk.base], [.66, sk.hi], [1, sk.sh]]);
  const shade = ink.linear(0, long * .5, 0, long + width, [[0, sk.sh, 0], [1, sk.sh, .9]]);
  return group(`<path d="${d}" fill="${round}"/><path d="${d}" fill="${shade}"/>`, place(x, y, turn));
}

/** It lies on the palm and throws a little shadow. */
export const thumb = (ink: Ink, sk: Skin, path: string, at: string): string =>
  group(
    `<path d="${path}" fill="${sk.deep}" opacity=".5" transform="translate(-1.6 .6)" filter="${ink.blur(1)}"/>` +
      `<path d="${path}" fill="${ink.linear(-4, 0, 4, 0, [[0, sk.base], [.45, sk.hi], [1, sk.sh]])}"/>`,
    at,
  );

interface Hand {
  fingers: readonly Finger[];
  /** How much of their width the fingers keep at their tips. */
  tips: number;
  palm: readonly Point[];
  /** How much further than a child's the palm reaches. */
  longer: number;
  thumb: readonly [path: string, at: string];
}

const CHILD: Hand = {
  fingers: [[-6.6, 9.6, 11, 7.4, 3.05], [-2.4, 11.4, 4, 9.4, 3.25], [2.2, 11.4, -3, 9.2, 3.25], [6.3, 9.8, -10, 7.4, 3.05]],
  tips: .92,
  palm: [[-6.4, -5], [0, -7], [6.4, -5], [9.6, 3], [9.2, 9.5], [5, 13], [-5, 13], [-9.2, 9.5], [-9.6, 3]],
  longer: 0,
  thumb: [limbPath(9.2, [3.6, 4, 3.1], 1), place(6.8, 3, -24)],
};
const ADULT: Hand = {
  fingers: [[-5.8, 12.5, 9, 12, 2.35], [-2.1, 14.4, 3, 15, 2.5], [2, 14.4, -2, 14.6, 2.5], [5.7, 12.6, -8, 11.6, 2.35]],
  tips: .8,
  palm: [[-5.4, -5], [0, -7], [5.4, -5], [8, 3], [8.2, 12], [5, 16], [-5, 16], [-8.2, 12], [-8, 3]],
  longer: 3,
  thumb: [limbPath(13, [3, 3.2, 2.4], 1), place(6, 2, -20)],
};

/** A relaxed hand: wrist at the origin, fingers down, the thumb on the right; `side` -1 mirrors it. */
export function hand(ink: Ink, sk: Skin, id: string, x: number, y: number, turn: number, side = 1, size = 1, adult = 0) {
  const { fingers, tips, palm, longer, thumb: thumbLook } = adult ? ADULT : CHILD;
  const outline = smooth(palm);
  const heel = smooth([[-8.6, -6], [-10.4 + longer * .4, 3], [-9.6 + longer * .4, 10]], false);
  const drawn = fingers.map((one) => finger(ink, sk, one, tips)).join('') +
    `<path d="${outline}" fill="${ink.linear(0, 4 + longer, 0, 13 + longer, [[0, sk.base], [.4, sk.base], [1, sk.base, 0]])}"/>` +
    ink.inside(
      outline,
      ink.glow(-1, 3 + longer * .6, 8.5, 9 + longer, sk.hi, 1) +
        `<path d="${heel}" fill="none" stroke="${sk.deep}" stroke-width="3.4" opacity=".3" filter="${ink.blur(1.3)}"/>`,
    ) +
    thumb(ink, sk, ...thumbLook);
  return part(id, `<g mask="${ink.fade(-7, 0)}">${drawn}</g>`, place(x, y, turn, side * size, size));
}

type Toe = readonly [x: number, y: number, r: number];

/** A bare foot that melts into the shin: its outline, its shaded rim, the middle of its light, and the toes. */
function bareFoot(
  ink: Ink,
  sk: Skin,
  outline: readonly Point[],
  rim: readonly Point[],
  light: readonly [number, number, number, number],
  toes: readonly Toe[],
): string {
  const d = smooth(outline);
  return `<g mask="${ink.fade(-10, 0)}"><path d="${d}" fill="${ink.oval(...light, [[0, sk.hi], [.6, sk.base], [1, sk.sh]])}"/>` +
    ink.inside(
      d,
      `<path d="${smooth(rim, false)}" fill="none" stroke="${sk.deep}" stroke-width="6" opacity=".36" filter="${ink.blur(2.2)}"/>`,
    ) +
    toes.map(([x, y, r]) => {
      const fill = ink.radial(x - .3, y - 1.2, r * 1.3, [[0, sk.hi], [.5, sk.base], [1, sk.sh]]);
      return `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${short(r * .92)}" fill="${fill}"/>`;
    }).join('') + '</g>';
}

/** From the front: ankle at the origin, toes down, the big toe on the right. */
export const foot = (ink: Ink, sk: Skin, id: string, x: number, y: number, turn = 0, side = 1, size = 1) =>
  part(
    id,
    bareFoot(
      ink,
      sk,
      [[-10, -6], [0, -10], [10, -6], [13, 4], [16, 12], [13, 19], [0, 21.5], [-13, 20], [-17.5, 13], [-14, 3]],
      [[-11, -8], [-14, 3], [-18, 13], [-13, 21], [0, 23], [13, 21], [17, 12], [13, 4], [11, -8]],
      [0, 3, 18, 20],
      [[-13.4, 16.8, 3], [-8.3, 18.4, 3.4], [-2.6, 19.3, 3.7], [3.4, 19.5, 4], [10.4, 18.6, 5.2]],
    ),
    place(x, y, turn, side * size, size),
  );

/** The nearer one of two that are turned to the left. */
export const foot34 = (ink: Ink, sk: Skin, id: string, x: number, y: number, size = 1) =>
  part(
    id,
    bareFoot(
      ink,
      sk,
      [[-9, -7], [0, -10], [9, -6], [12, 4], [13, 13], [8, 19.5], [-6, 21], [-20, 20], [-25.5, 14.5], [-21, 7], [-13, 1.5]],
      [[-12, -8], [-13, 1.5], [-22, 7], [-27, 14], [-20, 21], [-6, 22], [9, 20], [14, 13], [12, 3], [10, -8]],
      [-5, 4, 20, 19],
      [[-1.5, 19.6, 2.9], [-6.2, 20, 3.2], [-11.3, 19.6, 3.5], [-16.6, 18, 3.9], [-22.6, 14.6, 5.1]],
    ),
    place(x, y, 0, size),
  );

/** A hanging arm: shoulder (x,y), angles of its two pieces away from the plumb line (positive = to the picture's right). */
export function reach(x: number, y: number, a1: number, L1: number, a2: number, L2: number) {
  const r = Math.PI / 180;
  const ex = x + Math.sin(a1 * r) * L1;
  const ey = y + Math.cos(a1 * r) * L1;
  return { ex, ey, wx: ex + Math.sin(a2 * r) * L2, wy: ey + Math.cos(a2 * r) * L2 };
}

/** The other way round: how far a limb from one joint to the next is turned from hanging straight down, and how long it is. */
export const hanging = ([x0, y0]: Point, [x1, y1]: Point): readonly [turn: number, long: number] => [
  (Math.atan2(x0 - x1, y1 - y0) * 180) / Math.PI,
  Math.hypot(x1 - x0, y1 - y0),
];

export const shadow = (ink: Ink, x: number, y: number, rx: number, ry = rx * .17) =>
  `<ellipse id="shadow" cx="${x}" cy="${y}" rx="${rx}" ry="${short(ry)}" fill="${
    ink.oval(x, y, rx, ry, [
      [0, '#3c4a78', .34],
      [.55, '#3c4a78', .2],
      [1, '#3c4a78', 0],
    ])
  }"/>`;
