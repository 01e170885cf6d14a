/** The two child heads, bare: from the front, and in three-quarter view, turned to the left. The mouth is at the origin. */
import { lens, type Point, smooth, taper } from './curves.ts';
import { brow, eye } from './eyes.ts';
import { type Ink, part, place } from './ink.ts';
import { mouth } from './mouth.ts';
import type { Skin } from './skin.ts';
import { cast, shape } from './solid.ts';

/**
 * Holds the outlines of two faces and draws what belongs on them: ears, the shaded face with its
 * cheeks, the nose, and a complete laughing expression. Each piece is returned as SVG text under a
 * part name, so that pictures can show or hide it. The caller chooses the outline, passes it to
 * plate() as a path and stacks the features over the result.
 */
export const faceFront: readonly Point[] = [[0, -172], [52, -160], [86, -122], [95, -78], [95, -44], [82, -10], [50, 15], [0, 24]];
/**
 * The whole outline, clockwise from the top, ready for smooth(). faceFront lists the right half
 * only and needs symmetric() to complete it.
 */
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
/**
 * Drawn for the left of the picture, where `side` is 1; -1 flips it through a negative horizontal
 * scale.
 */
export function ear(ink: Ink, skin: Skin, id: string, { x, y, side, size = 1 }: { x: number; y: number; side: number; size?: number }) {
  const path = smooth([[2, -15], [-8, -15], [-14, -4], [-11, 9], [-2, 14], [5, 10]]);
  return part(
    id,
    ink.soft(path, {
      fill: ink.radial(-4, -4, 18, [[0, skin.light], [.6, skin.base], [1, skin.shade]]),
      edge: { colour: skin.deep, width: 6, blur: 2, opacity: .4 },
    }) +
      shape(smooth([[0, -8], [-6, -8], [-9, -2], [-6, 5], [0, 7], [-3, 0]]), skin.deep, .4),
    place(x, y, 0, side * size, size),
  );
}

/**
 * Reaches to the right of its origin and has no `side`, as the head is turned to the left.
 */
export function ear34(ink: Ink, skin: Skin, id: string, x: number, y: number) {
  const path = smooth([[-6, -11], [2, -16], [12, -12], [14, -1], [8, 9], [0, 15], [-6, 10], [-8, -1]]);
  return part(
    id,
    ink.soft(path, {
      fill: ink.radial(2, -4, 18, [[0, skin.light], [.6, skin.base], [1, skin.shade]]),
      edge: { colour: skin.deep, width: 6, blur: 2, opacity: .4 },
    }) +
      shape(
        smooth([
          [-2, -8],
          [4, -10],
          [9, -5],
          [8, 1],
          [3, 6],
          [1, 1],
          [4, -3],
          [1, -5],
        ]),
        skin.deep,
        .42,
      ),
    place(x, y),
  );
}

interface PlateLook {
  /** Where it is lightest. */
  lightX?: number;
  /**
   * SVG text painted inside the face, above the shadow and the cheeks.
   */
  inner?: string;
  /**
   * Replaces both usual cheeks; an empty list leaves the face without any.
   */
  blushes?: readonly (readonly [x: number, y: number, rx?: number])[];
  blushOpacity?: number;
}

/** The bare face. `over` is the outline of what lies on the forehead and throws a soft shadow. */
export function plate(ink: Ink, skin: Skin, path: string, over = '', look: PlateLook = {}): string {
  const { lightX = -4, inner = '', blushes = [[-66, -15], [66, -15]], blushOpacity = skin.blushOpacity ?? .5 } = look;
  // On the front face the right edge lies about 99 / 108 = .92 of the way out, just past the .86
  // stop, so the skin only begins to turn to shade there.
  const fill = ink.oval(lightX, -62, 108, 104, [[0, skin.light], [.5, skin.base], [.86, skin.rim ?? skin.base], [1, skin.shade]]);
  // Without `over` this stays an empty string, which can still be joined to the rest.
  const shadow = over && cast(ink, over, { dx: 0, dy: 7, blur: 4, opacity: .5, colour: skin.deep });
  const cheeks = blushes.map(([x, y, rx = 22]) => ink.glow(x, y, rx, 14, skin.blush, blushOpacity)).join('');
  // Shadow, cheeks and `inner` lie within 'face', so they are shown or hidden with it.
  return part('face', ink.soft(path, { fill, edge: { colour: skin.deep, width: 12, blur: 5, opacity: .34 } }, shadow + cheeks + inner));
}

/** Eyes, brows, nose and mouth of the front head, laughing. */
export function laughing(ink: Ink, skin: Skin): string {
  // The same value as HAIR.chestnut.base, but written out, so a change there does not reach these
  // brows.
  const hair = { colour: '#8a4e2c' };
  // The mouth is almost at the origin, and the other features are placed upward from it with
  // negative y.
  return nose(ink, skin, 0, -21) + mouth(ink, 'laugh', { y: -1, size: 1.08, skin }) +
    eye(ink, 'eye-left', [-38, -49], 1, { skin }) + eye(ink, 'eye-right', [38, -49], -1, { skin }) +
    brow('brow-left', [-40, -87], 1, hair) + brow('brow-right', [40, -87], -1, hair);
}

/**
 * A soft light with a thin curved line below it, lowest in the middle; `size` scales both about
 * the nose's own origin.
 */
export const nose = (ink: Ink, skin: Skin, x = 0, y = -24, size = 1) =>
  part(
    'nose',
    ink.glow(0, -3, 6, 5, skin.light, .9) +
      shape(
        taper(
          [[-5, -.4], [-2.7, 1.4], [0, 2.1], [2.7, 1.4], [5, -.4]],
          lens(2.5),
          16,
        ),
        skin.line,
        .7,
      ),
    place(x, y, 0, size),
  );
