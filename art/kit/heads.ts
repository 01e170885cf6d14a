/** The two child heads, bare: from the front, and in three-quarter view, turned to the left. The mouth is at the origin. */
import { brow, eye } from './eyes.ts';
import { type Ink, lens, part, place, type Point, smooth, taper } from './ink.ts';
import { mouth } from './mouth.ts';
import type { Skin } from './skin.ts';
import { cast } from './solid.ts';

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
export function ear(ink: Ink, skin: Skin, id: string, x: number, y: number, side: number, size = 1) {
  const path = smooth([[2, -15], [-8, -15], [-14, -4], [-11, 9], [-2, 14], [5, 10]]);
  return part(
    id,
    ink.soft(path, { fill: ink.radial(-4, -4, 18, [[0, skin.hi], [.6, skin.base], [1, skin.sh]]), edge: skin.deep, ew: 6, eb: 2, eo: .4 }) +
      `<path d="${smooth([[0, -8], [-6, -8], [-9, -2], [-6, 5], [0, 7], [-3, 0]])}" fill="${skin.deep}" opacity=".4"/>`,
    place(x, y, 0, side * size, size),
  );
}

export function ear34(ink: Ink, skin: Skin, id: string, x: number, y: number) {
  const path = smooth([[-6, -11], [2, -16], [12, -12], [14, -1], [8, 9], [0, 15], [-6, 10], [-8, -1]]);
  return part(
    id,
    ink.soft(path, { fill: ink.radial(2, -4, 18, [[0, skin.hi], [.6, skin.base], [1, skin.sh]]), edge: skin.deep, ew: 6, eb: 2, eo: .4 }) +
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
      }" fill="${skin.deep}" opacity=".42"/>`,
    place(x, y),
  );
}

interface PlateLook {
  /** Where it is lightest. */
  cx?: number;
  inner?: string;
  blushes?: readonly (readonly [x: number, y: number, rx?: number])[];
  bo?: number;
}

/** The bare face. `over` is the outline of what lies on the forehead and throws a soft shadow. */
export function plate(ink: Ink, skin: Skin, path: string, over = '', look: PlateLook = {}): string {
  const { cx = -4, inner = '', blushes = [[-66, -15], [66, -15]], bo = skin.bo ?? .5 } = look;
  const fill = ink.oval(cx, -62, 108, 104, [[0, skin.hi], [.5, skin.base], [.86, skin.rim ?? skin.base], [1, skin.sh]]);
  const shadow = over && cast(ink, over, 0, 7, 4, .5, skin.deep);
  const cheeks = blushes.map(([x, y, rx = 22]) => ink.glow(x, y, rx, 14, skin.blush, bo)).join('');
  return part('face', ink.soft(path, { fill, edge: skin.deep, ew: 12, eb: 5, eo: .34 }, shadow + cheeks + inner));
}

/** Eyes, brows, nose and mouth of the front head, laughing. */
export function laughing(ink: Ink, skin: Skin): string {
  const hair = { col: '#8a4e2c' };
  return nose(ink, skin, 0, -21) + mouth(ink, 'laugh', 0, -1, 1.08, skin) +
    eye(ink, 'eye-left', -38, -49, 1, { skin }) + eye(ink, 'eye-right', 38, -49, -1, { skin }) +
    brow('brow-left', -40, -87, 1, hair) + brow('brow-right', 40, -87, -1, hair);
}

export const nose = (ink: Ink, skin: Skin, x = 0, y = -24, size = 1) =>
  part(
    'nose',
    ink.glow(0, -3, 6, 5, skin.hi, .9) +
      `<path d="${
        taper(
          [[-5, -.4], [-2.7, 1.4], [0, 2.1], [2.7, 1.4], [5, -.4]],
          lens(2.5),
          16,
        )
      }" fill="${skin.line}" opacity=".7"/>`,
    place(x, y, 0, size),
  );
