/** The two child heads, bare: from the front, and in three-quarter view, turned to the left. The mouth is at the origin. */
import { brow, type BrowLook, eye, type EyeLook } from './eyes.ts';
import { type Ink, lens, part, place, type Point, smooth, taper } from './ink.ts';
import { mouth, type MouthKind } from './mouth.ts';
import type { Skin } from './skin.ts';

export const faceFront: readonly Point[] = [[0, -172], [52, -160], [86, -122], [95, -78], [95, -44], [82, -10], [50, 15], [0, 24]];
export const face34: readonly Point[] = [
  [-12, -168],
  [44, -154],
  [76, -116],
  [84, -66],
  [76, -24],
  [50, 8],
  [12, 23],
  [-24, 24.5],
  [-56, 15],
  [-78, -5],
  [-88.5, -29],
  [-87.5, -52],
  [-84, -70],
  [-88, -92],
  [-85, -124],
  [-58, -156],
];
export function ear(ink: Ink, sk: Skin, id: string, x: number, y: number, s: number, k = 1) {
  const d = smooth([[2, -15], [-8, -15], [-14, -4], [-11, 9], [-2, 14], [5, 10]]);
  return part(
    id,
    ink.soft(d, { fill: ink.radial(-4, -4, 18, [[0, sk.hi], [.6, sk.base], [1, sk.sh]]), edge: sk.deep, ew: 6, eb: 2, eo: .4 }) +
      `<path d="${smooth([[0, -8], [-6, -8], [-9, -2], [-6, 5], [0, 7], [-3, 0]])}" fill="${sk.deep}" opacity=".4"/>`,
    place(x, y, 0, s * k, k),
  );
}

export function ear34(ink: Ink, sk: Skin, id: string, x: number, y: number) {
  const d = smooth([[-6, -11], [2, -16], [12, -12], [14, -1], [8, 9], [0, 15], [-6, 10], [-8, -1]]);
  return part(
    id,
    ink.soft(d, { fill: ink.radial(2, -4, 18, [[0, sk.hi], [.6, sk.base], [1, sk.sh]]), edge: sk.deep, ew: 6, eb: 2, eo: .4 }) +
      `<path d="${
        smooth([
          [-2, -8],
          [4, -10],
          [9, -5],
          [8, 1],
          [3, 6],
          [1, 1],
          [4, -3],
          [1, -5],
        ])
      }" fill="${sk.deep}" opacity=".42"/>`,
    place(x, y),
  );
}

interface PlateLook {
  cx?: number;
  inner?: string;
  /** Blushes: x, y, and how wide. */
  blushes?: readonly (readonly [x: number, y: number, rx?: number])[];
  bo?: number;
}

/** The bare face. `over` is the outline of what lies on the forehead and throws a soft shadow. */
export function plate(ink: Ink, sk: Skin, d: string, over = '', o: PlateLook = {}) {
  return part(
    'face',
    ink.soft(
      d,
      {
        fill: ink.oval(o.cx ?? -4, -62, 108, 104, [[0, sk.hi], [.5, sk.base], [.86, sk.rim || sk.base], [1, sk.sh]]),
        edge: sk.deep,
        ew: 12,
        eb: 5,
        eo: .34,
        dy: -3,
      },
      (over ? `<path d="${over}" transform="translate(0 7)" fill="${sk.deep}" opacity=".5" filter="${ink.blur(4)}"/>` : '') +
        (o.blushes ?? [[-66, -15], [66, -15]] as const)
          .map((b) => blush(ink, sk, b[0], b[1], b[2] || 22, 14, o.bo))
          .join('') +
        (o.inner || ''),
    ),
  );
}

interface Face {
  mouth?: MouthKind;
  /** The mouth's size. */
  mk?: number;
  eyes?: EyeLook;
  /** Where eyes and brows stand: across from the middle, and their heights. */
  ex?: number;
  ey?: number;
  by?: number;
  brow?: BrowLook;
  browCol?: string;
}

/** Eyes, brows, nose and mouth of the front head. */
export function features(ink: Ink, sk: Skin, o: Face = {}) {
  const { mouth: m = 'smile', eyes = {}, browCol = '#8a4e2c', ex = 38, ey = -49, by = -87, brow: b = {} } = o;
  return (
    nose(ink, sk, 0, -21) +
    mouth(ink, m, 0, -1, (o.mk || 1) * 1.2, sk) +
    eye(ink, 'eye-left', -ex, ey, 1, { skin: sk, ...eyes }) +
    eye(ink, 'eye-right', ex, ey, -1, { skin: sk, ...eyes }) +
    brow('brow-left', -ex - 2, by, 1, { col: browCol, ...b }) +
    brow('brow-right', ex + 2, by, -1, { col: browCol, ...b })
  );
}

/** The same for the three-quarter head: the far eye (picture's left) is narrower. */
export function features34(ink: Ink, sk: Skin, o: Face = {}) {
  const { mouth: m = 'smile', eyes = {}, browCol = '#8a4e2c', brow: b = {} } = o;
  const { w = 23, ir = 18.8 } = eyes;
  return (
    nose(ink, sk, -33, -21) +
    mouth(ink, m, -24, -1, (o.mk || 1) * 1.18, sk, { sx: .92 }) +
    eye(ink, 'eye-far', -58, -49, 1, { skin: sk, ...eyes, w: w * .76, ir: ir * .8, iry: ir * 1.14, look: [-1.4, -.6], tilt: 2 }) +
    eye(ink, 'eye-near', 10, -49, -1, { skin: sk, ...eyes, look: [-1.6, -.6] }) +
    brow('brow-far', -60, -87, 1, { col: browCol, w: 9.5, ...b }) +
    brow('brow-near', 12, -87, -1, { col: browCol, ...b })
  );
}

export const nose = (ink: Ink, sk: Skin, x = 0, y = -24, k = 1) =>
  part(
    'nose',
    ink.glow(0, -3, 6, 5, sk.hi, .9) +
      `<path d="${
        taper(
          [[-5, -.4], [-2.7, 1.4], [0, 2.1], [2.7, 1.4], [5, -.4]],
          lens(2.5),
          16,
        )
      }" fill="${sk.line}" opacity=".7"/>`,
    place(x, y, 0, k),
  );
const blush = (ink: Ink, sk: Skin, x: number, y: number, rx = 19, ry = 12, o = sk.bo || .5) => ink.glow(x, y, rx, ry, sk.blush, o);
