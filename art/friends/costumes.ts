/** What the costumes of all friends have in common. The girls are drawn in three-quarter view, turned to the left, the boys from the front. */
import { flip, lens, type Point, radians, short, sides, smooth, symmetric, taper, type Width } from '../kit/curves.ts';
import { type Hair, lock, strand } from '../kit/hair.ts';
import { type Box, type Cloth, group, type Ink, part, place } from '../kit/ink.ts';
import { type LimbLook, skinPiece } from '../kit/limbs.ts';
import { shape } from '../kit/solid.ts';

/** Something that hangs from a point: straight down from the origin, unless told. */
interface Hanging {
  at?: Point;
  turn?: number;
  long: number;
}

const rounded = (ink: Ink, cloth: Cloth, half: number): string =>
  ink.linear(-half, 0, half, 0, [[0, cloth.shade], [.28, cloth.base], [.5, cloth.light], [.76, cloth.base], [1, cloth.shade]]);

interface Sleeve extends Hanging, LimbLook {
  widths: readonly Width[];
}

/** A piece of sleeve or trouser leg, round at both ends. */
export const suit = (ink: Ink, cloth: Cloth, id: string, { at: [x, y] = [0, 0], turn = 0, long, widths, ...look }: Sleeve): string =>
  skinPiece(ink, {}, id, {
    x,
    y,
    turn,
    long,
    widths,
    look: {
      fill: rounded(ink, cloth, Math.max(...widths.flatMap(sides))),
      edge: cloth.deep,
      edgeOpacity: .42,
      ...look,
    },
  });

/** A link of a plush chain, hanging from the origin. It melts into the one above and ends in a ball, so it bends without a kink. */
export function link(ink: Ink, cloth: Cloth, long: number, [top, end]: readonly [top: number, end: number]): string {
  const outward = [[0, cloth.light], [.38, cloth.base], [.74, cloth.shade], [1, cloth.deep]] as const;
  const across = [-1, 1].flatMap((side) => outward.map(([out, colour]) => [.5 + side * out / 2, colour] as const)).sort(([one], [other]) =>
    one - other
  );
  const half = (top + end) / 2;
  return `<circle cy="${long}" r="${end}" fill="${ink.radial(0, long, half, outward)}"/>` +
    `<path d="M${-top} -6H${top}L${end} ${long}H${-end}Z" fill="${ink.linear(-half, 0, half, 0, across)}" mask="${ink.fade(-6, 4)}"/>`;
}

interface Trouser extends Hanging {
  widths: readonly [top: number, hem: number];
}

/** A short trouser leg with a straight hem. */
export function trouser(ink: Ink, cloth: Cloth, id: string, { at: [x, y] = [0, 0], turn = 0, long, widths: [top, hem] }: Trouser): string {
  const outline = symmetric([
    [0, -top],
    [top * .78, -top * .55],
    [top, 0],
    [(top + hem) / 2 + .8, long * .5],
    [hem, long - 4],
    [hem * .96, long + 1],
    [0, long + 4],
  ]);
  const seam = taper([[-hem - 2, long - 7.5], [0, long - 4], [hem + 2, long - 7.5]], () => 1.6, 14);
  const look = { fill: rounded(ink, cloth, Math.max(top, hem)), edge: { colour: cloth.deep, width: 8, blur: 3, opacity: .42 } };
  return part(id, ink.soft(outline, look, shape(seam, cloth.deep, .5)), place(x, y, turn));
}

/** A boy's sleeve in two pieces, and where the wrist is. `sign` is -1 on the picture's left; the turns go outward. */
export function armFront(ink: Ink, cloth: Cloth, sign: number, [upper, lower]: Point, long = 28) {
  const side = sign < 0 ? 'left' : 'right';
  const below = ([x, y]: Point, turn: number, away: number): Point => [
    x + Math.sin(radians(sign * turn)) * away,
    y + Math.cos(radians(turn)) * away,
  ];
  const elbow = below([sign * 32, 43], upper, 36);
  return {
    wrist: below(elbow, lower, 32),
    upper: suit(ink, cloth, 'upper-arm-' + side, { at: [sign * 32, 43], turn: -sign * upper, long: 36, widths: [13.4, 14, 12.6] }),
    fore: suit(ink, cloth, 'forearm-' + side, { at: elbow, turn: -sign * lower, long, widths: [12, 13, 12], melt: true }),
  };
}

/** The body of a costume, and what lies on it. */
export const torsoIn = (ink: Ink, cloth: Cloth, outline: string, inner: string, rim = .5): string =>
  part(
    'torso',
    ink.soft(outline, {
      fill: ink.linear(0, 24, 0, 162, [cloth.light, cloth.base, cloth.shade]),
      edge: { colour: cloth.deep, width: 12, blur: 5, opacity: rim },
    }, inner),
  );

export const torsoTurned = [
  [-14, 24],
  [8, 23],
  [25, 31],
  [34, 50],
  [40, 84],
  [45, 116],
  [41, 146],
  [20, 160],
  [-10, 163],
  [-38, 156],
  [-52, 134],
  [-54, 104],
  [-47, 72],
  [-41, 46],
  [-30, 30],
];
/** Its right half. */
export const torsoFront = [[0, 26], [16, 24], [33, 32], [41, 52], [47, 84], [52, 116], [50, 142], [32, 158], [0, 162]];

interface Plumage {
  area: Box;
  feather: readonly [wide: number, high: number];
  opacity: number;
  /** It comes out of nothing between these two points. */
  fade: readonly [from: Point, to: Point];
}

/** Staggered rows of small round feathers, upper rows over lower ones. */
export function plumage(
  ink: Ink,
  cloth: Cloth,
  { area: [left, top, across, down], feather: [wide, high], opacity, fade: [[x0, y0], [x1, y1]] }: Plumage,
) {
  const point = (x: number, y: number): string => `${short(x * wide)} ${short(y * high)}`;
  const outline = `M${point(-.56, 0)}C${point(-.6, .7)} ${point(-.22, 1)} ${point(0, 1)}` +
    `C${point(.22, 1)} ${point(.6, .7)} ${point(.56, 0)}Z`;
  const fill = ink.linear(0, 0, 0, high, [cloth.shade, cloth.base, cloth.light]);
  const pitch = high * .62;
  let feathers = '';
  for (let row = Math.ceil(down / pitch); row >= 0; row--) {
    for (let i = -1; i <= across / wide + 1; i++) {
      feathers += `<path d="${outline}" transform="${place(left + (i + (row % 2) / 2) * wide, top + row * pitch)}" fill="${fill}"/>`;
    }
  }
  return `<g opacity="${opacity}" mask="${ink.melt(x0, y0, x1, y1)}">${feathers}</g>`;
}

export type Quill = readonly [x: number, y: number, turn: number, long: number, wide: number];

/** Soft feathers, the first at the back. One that is not turned points down. */
export const quills = (ink: Ink, cloth: Cloth, feathers: readonly Quill[]): string =>
  feathers.map(([x, y, turn, long, wide]) => {
    const outline = symmetric([[wide * .28, -1], [wide * .5, long * .46], [wide * .4, long * .82], [0, long]]);
    const fill = ink.linear(0, 0, 0, long, [[0, cloth.shade], [.45, cloth.base], [1, cloth.light]]);
    const shaft = shape(taper([[0, long * .3], [.3, long * .6], [0, long * .88]], lens(1.1)), cloth.deep, .3);
    return group(
      `<path d="${outline}" fill="${cloth.deep}" opacity=".28" transform="translate(0 1.6)"/>` +
        ink.soft(outline, { fill, edge: { colour: cloth.deep, width: wide * .2, blur: wide * .08, opacity: .28 } }, shaft),
      place(x, y, turn),
    );
  }).join('');

export const strands = (lines: readonly (readonly Point[])[], width: number, colour: string, opacity: number): string =>
  lines.map((points) => strand(points, width, colour, opacity)).join('');

/** A short line from one point to another that bends up a little. */
export const bent = ([x0, y0, x1, y1]: readonly number[]): Point[] => [[x0, y0], [(x0 + x1) / 2, (y0 + y1) / 2 - 1], [x1, y1]];

/** Hair that looks out from under a hood: dark partings run up beneath the rim, and it shines where it bends. */
export const fringe = (
  ink: Ink,
  hair: Hair,
  outline: string,
  [top, bottom]: readonly [top: number, bottom: number],
  partings: string,
  shine: string,
) =>
  part(
    'hair-front',
    lock(ink, hair, outline, { top, bottom, edgeWidth: 7, edgeBlur: 2.6, edgeOpacity: .5 }) +
      ink.inside(outline, (partings && ink.blurred(partings, .5)) + shine),
  );

/** An embroidered animal eye on a hood; `side` -1 mirrors it. */
export const hoodEye = (x: number, y: number, size = 1, side = 1): string =>
  group(
    `<ellipse rx="7" ry="8" fill="#2a1a26"/><circle cx="-2.2" cy="-3" r="2.5" fill="#fff"/><circle cx="2.4" cy="3" r="1.2" fill="#fff" opacity=".8"/>`,
    place(x, y, 0, size * side, size),
  );

/** The boys' hoods, open around the face. */
export const ringPath = (outside: readonly Point[], opening: readonly Point[]): string =>
  symmetric(outside) + smooth([...opening, ...flip(opening).reverse().filter(([x]) => Math.abs(x) > .01)].reverse());

/** The opening of the boys' hoods. */
export const hoodRing: Point[] = [[0, -118], [40, -114], [70, -97], [86, -64], [85, -28], [70, 0], [41, 16], [0, 21.5]];
