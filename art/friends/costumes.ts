/** What the costumes of all friends have in common. The girls are drawn in three-quarter view, turned to the left, the boys from the front. */
import { type Hair, lock, strand } from '../kit/hair.ts';
import { type LimbLook, reach, skinPiece } from '../kit/limbs.ts';
import {
  type Cloth,
  flip,
  group,
  type Ink,
  lens,
  part,
  place,
  type Point,
  short,
  sides,
  smooth,
  symmetric,
  taper,
  type Width,
} from '../kit/ink.ts';

const cloth = (ink: Ink, c: Cloth, w: number) => ink.linear(-w, 0, w, 0, [[0, c.b], [.28, c.a], [.5, c.hi], [.76, c.a], [1, c.b]]);
/** Sleeve or trouser piece in costume cloth. */
export const suit = (ink: Ink, c: Cloth, id: string, x: number, y: number, rot: number, L: number, w: readonly Width[], o: LimbLook = {}) =>
  skinPiece(ink, {}, id, x, y, rot, L, w, { fill: cloth(ink, c, Math.max(...w.flatMap(sides))), edge: c.d, eo: .42, ...o });

/** The body of a costume, and what lies on it. */
export const torsoIn = (ink: Ink, c: Cloth, outline: string, inner: string, eo = .5) =>
  part('torso', ink.soft(outline, { fill: ink.linear(0, 24, 0, 162, [c.hi, c.a, c.b]), edge: c.d, ew: 12, eb: 5, eo }, inner));

/** Plumage: staggered rows of small round feathers inside a shape, upper rows over lower ones. */
export function plumage(
  ink: Ink,
  [x0, y0, x1, y1]: readonly [number, number, number, number],
  w: number,
  hh: number,
  c: Cloth,
  o = .9,
  soft = 26,
  line?: readonly [number, number, number, number],
) {
  let s = '';
  const rows = Math.ceil((y1 - y0) / (hh * .62));
  for (let r = rows; r >= 0; r--)
    for (let i = -1; i <= (x1 - x0) / w + 1; i++) {
      const x = x0 + i * w + ((r % 2) * w) / 2;
      const y = y0 + r * hh * .62;
      s += `<path d="M${short(-w * .56)} 0C${short(-w * .6)} ${short(hh * .7)} ${short(-w * .22)} ${short(hh)} 0 ${short(hh)}C${
        short(w * .22)
      } ${short(hh)} ${short(w * .6)} ${short(hh * .7)} ${short(w * .56)} 0Z" transform="translate(${short(x)} ${short(y)})" fill="${
        ink.linear(0, 0, 0, hh, [c.b, c.a, c.hi])
      }"/>`;
    }
  return `<g opacity="${o}" mask="${line ? ink.melt(...line) : ink.fade(y0, y0 + soft)}">${s}</g>`;
}

/** One soft feather from the origin downward. */
export const quill = (ink: Ink, x: number, y: number, rot: number, L: number, w: number, c: Cloth) => {
  const d = smooth([
    [-w * .28, -1],
    [w * .28, -1],
    [w * .5, L * .46],
    [w * .4, L * .82],
    [0, L],
    [-w * .4, L * .82],
    [-w * .5, L * .46],
  ]);
  return group(
    `<path d="${d}" fill="${c.d}" opacity=".28" transform="translate(0 1.6)"/>` +
      ink.soft(
        d,
        { fill: ink.linear(0, 0, 0, L, [[0, c.b], [.45, c.a], [1, c.hi]]), edge: c.d, ew: w * .2, eb: w * .08, eo: .28 },
        `<path d="${taper([[0, L * .3], [.3, L * .6], [0, L * .88]], lens(1.1))}" fill="${c.d}" opacity=".3"/>`,
      ),
    place(x, y, rot),
  );
};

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

export const strands = (lines: readonly (readonly Point[])[], width: number, colour: string, opacity: number) =>
  lines.map((points) => strand(points, width, colour, opacity)).join('');
/** A short line from one point to another that bends up a little. */
export const bent = ([x0, y0, x1, y1]: readonly number[]): Point[] => [[x0, y0], [(x0 + x1) / 2, (y0 + y1) / 2 - 1], [x1, y1]];
/** Hair that looks out from under a hood: dark partings run up beneath the rim, and it shines where it bends. */
export const fringe = (ink: Ink, hair: Hair, outline: string, [y0, y1]: readonly [number, number], partings: string, shine: string) =>
  part(
    'hair-front',
    lock(ink, hair, outline, { y0, y1, ew: 7, eb: 2.6, eo: .5 }) +
      ink.inside(outline, (partings && `<g filter="${ink.blur(.5)}">${partings}</g>`) + shine),
  );

/** Embroidered animal eye on a hood. */
export const hoodEye = (x: number, y: number, k = 1, s = 1) =>
  group(
    `<ellipse rx="7" ry="8" fill="#2a1a26"/><circle cx="-2.2" cy="-3" r="2.5" fill="#fff"/><circle cx="2.4" cy="3" r="1.2" fill="#fff" opacity=".8"/>`,
    place(x, y, 0, k * s, k),
  );

/** The boys' hoods, open around the face. */
export const ringPath = (outside: readonly Point[], opening: readonly Point[]) =>
  symmetric(outside) + smooth([...opening, ...flip(opening).reverse().filter(([x]) => Math.abs(x) > .01)].reverse());
/** A boy's sleeve in two pieces, and where elbow and wrist are; `s` is -1 on the picture's left. */
export function armFront(ink: Ink, c: Cloth, side: string, s: number, upperTurn: number, foreTurn: number, foreLength = 28) {
  const joints = reach(s * 32, 43, s * upperTurn, 36, s * foreTurn, 32);
  return {
    joints,
    upper: suit(ink, c, 'upper-arm-' + side, s * 32, 43, -s * upperTurn, 36, [13.4, 14, 12.6]),
    fore: suit(ink, c, 'forearm-' + side, joints.ex, joints.ey, -s * foreTurn, foreLength, [12, 13, 12], { melt: true }),
  };
}

/** The opening of the boys' hoods. */
export const hoodRing: Point[] = [[0, -118], [40, -114], [70, -97], [86, -64], [85, -28], [70, 0], [41, 16], [0, 21.5]];
/** Short trouser leg with a straight hem. */
export const trouser = (
  ink: Ink,
  c: Cloth,
  id: string,
  x: number,
  y: number,
  rot: number,
  L: number,
  w0: number,
  w1: number,
  inner = '',
) => {
  const d = smooth([
    [0, -w0],
    [w0 * .78, -w0 * .55],
    [w0, 0],
    [(w0 + w1) / 2 + .8, L * .5],
    [w1, L - 4],
    [w1 * .96, L + 1],
    [0, L + 4],
    [-w1 * .96, L + 1],
    [-w1, L - 4],
    [-(w0 + w1) / 2 - .8, L * .5],
    [-w0, 0],
    [-w0 * .78, -w0 * .55],
  ]);
  return part(
    id,
    ink.soft(
      d,
      { fill: cloth(ink, c, Math.max(w0, w1)), edge: c.d, ew: 8, eb: 3, eo: .42 },
      `<path d="${
        taper(
          [[-w1 - 2, L - 7.5], [0, L - 4], [w1 + 2, L - 7.5]],
          () => 1.6,
          14,
        )
      }" fill="${c.d}" opacity=".5"/>` + inner,
    ),
    place(x, y, rot),
  );
};
