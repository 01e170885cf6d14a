/** The friends' pictures, drawn into the boxes that their clips tell: parts, the pieces of the eyes, and mouths. */
import { HALF, halfOpenEye, openEye, type Opening } from '../../src/characters/pimsy/openings.ts';
import { eyeBoxes, type Face } from '../../src/levels/level4/friends/eyes.ts';
import { MOUTH_BOXES } from '../../src/levels/level4/friends/talk.ts';
import { lens, type Point, taper } from '../kit/curves.ts';
import { type Draw, single } from '../kit/cut.ts';
import { brow, type Iris, iris } from '../kit/eyes.ts';
import type { Box, Ink } from '../kit/ink.ts';
import { mouth, type MouthKind } from '../kit/mouth.ts';
import type { Skin } from '../kit/skin.ts';
import { shape } from '../kit/solid.ts';
import type { PictureId } from '../list.ts';

/**
 * The ids are inferred from the boxes alone, so the compiler reports a box without a drawing. The
 * cast of the keys relies on the boxes object holding nothing but these ids.
 */
export function drawParts<Id extends PictureId>(boxes: Readonly<Record<Id, Box>>, drawings: { readonly [id in NoInfer<Id>]: Draw }): void {
  for (const id of Object.keys(boxes) as Id[]) single({ [id]: [drawings[id], boxes[id]] });
}

/**
 * The box is looked up by the kind of mouth, not by the id, so mouths of the same kind have the
 * same box for every friend.
 */
export function drawMouths<Id extends PictureId>(mouths: Readonly<Record<Id, MouthKind>>, skin: Skin): void {
  for (const id of Object.keys(mouths) as Id[])
    single({ [id]: [(ink: Ink) => mouth(ink, mouths[id], { skin }), MOUTH_BOXES[mouths[id]]] });
}

export interface Lashes {
  /**
   * Used for the lid line as well as for the lashes.
   */
  colour: string;
  /** How many stand out at the outer corner: none for boys. */
  count: number;
  /**
   * Thickness of the line on the open and half open lid. The closed lid has its own width and
   * ignores this.
   */
  thick?: number;
}

/** Lids have no skin of their own, only shade: they suit every face. */
const SHADE = '#7a3418';

const stroke = (points: readonly Point[], width: (along: number) => number, colour: string, opacity = 1): string =>
  shape(taper(points, width, 22), colour, opacity);

/** Points on an ellipse, between two shares of a half turn: 0 is the inner corner, 1 the outer one. */
const arc = (wide: number, high: number, from: number, to: number): Point[] => Array.from({ length: 13 }, (_, i) => {
  // Twelve equal steps give 13 points. Share 0 is (wide, 0), .5 is the top at (0, -high) and 1 is
  // (-wide, 0). A negative height gives the lower curve instead.
  const angle = Math.PI * (from + ((to - from) * i) / 12);
  return [wide * Math.cos(angle), -high * Math.sin(angle)];
});

function openLid(ink: Ink, opening: Opening, half: boolean, { colour, count, thick = 5.4 }: Lashes): string {
  const { wide, down } = opening;
  // The half open eye lowers just the upper edge; its width and lower edge stay, so both lids fit
  // the same eye.
  const up = opening.up * (half ? HALF : 1);
  const white = ink.linear(0, -up, 0, down, [[0, '#c9c0d8'], [.36, '#fff'], [1, '#fff']]);
  // The outermost lash comes first, so a smaller count drops the inner ones; more than 3 has no
  // effect. Each row is the share along the lid, then how far the tip goes out and up.
  const lashes = [[.93, 8.6, 6.4], [.8, 7, 8], [.67, 4.6, 8]].slice(0, count).map(([along, out, rise]) => {
    // With both shares equal all 13 points coincide, and the first is enough.
    const [x, y] = arc(wide + 1.4, up + 1.4, along, along)[0];
    return stroke([[x, y], [x - out * .6, y - rise * .34], [x - out, y - rise]], (share) => 4.4 * (1 - share) + .3, colour);
  });
  // The power of 1.35 moves the thickest place from the middle to a share of about .6, towards the
  // outer corner: .8 + 5.4 = 6.2 by default. The share must stay within 0 and 1, as a negative
  // sine raised to .8 is NaN.
  const line = (share: number): number => .8 + thick * Math.sin(Math.PI * share ** 1.35) ** .8;
  // The half open lid keeps a faint crease at the height of the fully open one. The lid line comes
  // after the white and is raised by .36 of its thickness, so most of it lies outside the eye.
  return (half ? stroke(arc(wide, opening.up, .22, .78), lens(1.6), SHADE, .3) : '') +
    shape(half ? halfOpenEye(opening) : openEye(opening), white) +
    stroke(arc(wide, -down - .5, .14, .86), lens(1.7), SHADE, .4) +
    stroke(arc(wide + 1.2, up + thick * .36, -.02, 1.03), line, colour) + lashes.join('');
}

function closedLid({ wide, up }: Opening, { colour, count }: Lashes): string {
  // From the inner to the outer corner, sagging to 12.4 below the centre. It depends on the width
  // of the eye, not on its height.
  const rim: Point[] = [[wide - .5, 4.6], [wide * .55, 10.2], [0, 12.4], [-wide * .55, 10.4], [-wide - .5, 4]];
  // There are two lashes here, so a count of 3 still draws two.
  const lashes: Point[][] = [
    [[-wide + 1, 5.6], [-wide - 3.4, 8], [-wide - 7, 7.4]],
    [[-wide * .74, 9], [-wide * .98, 12.8], [-wide - 4, 14.6]],
  ];
  return stroke([[wide * .7, -up * .2], [0, -up * .4], [-wide * .7, -up * .2]], lens(1.5), SHADE, .2) +
    stroke(rim, (share) => 1.6 + 3.6 * Math.sin(Math.PI * (.1 + .76 * share)), colour) +
    lashes.slice(0, count).map((lash) => stroke(lash, (share) => 4.2 * (1 - share) + .3, colour)).join('');
}

/** The three lids and the socket, which two friends may share. A fair skin needs less `shade`. */
export function drawLids({ opening, lids: [[, open], [, half], [, closed]], socket, fold }: Face, lashes: Lashes, shade = .3): void {
  const boxes = eyeBoxes(opening);
  // All three lids use the same box, so one can replace another without moving.
  single({
    [open]: [(ink: Ink) => openLid(ink, opening, false, lashes), boxes.lid],
    [half]: [(ink: Ink) => openLid(ink, opening, true, lashes), boxes.lid],
    [closed]: [() => closedLid(opening, lashes), boxes.lid],
  });
  if (socket) single({ [socket]: [(ink: Ink) => ink.glow(0, -4, opening.wide + 9, opening.up + 9, SHADE, shade), boxes.socket] });
  if (!fold) return;
  // Both lines are worked out, and the fold's second entry picks one: 7.5 above the upper lid, or
  // 5 below the lower one.
  const line = { above: arc(opening.wide + 4, opening.up + 7.5, .28, .56), below: arc(opening.wide, -opening.down - 5, .33, .67) };
  const [id, where] = fold;
  single({ [id]: [() => stroke(line[where], lens(1.6), SHADE, shade), boxes[where]] });
}

export function drawIrisAndBrow(face: Face, colours: { iris: Iris; brow: string }, thick = 3.8): void {
  // Iris and brow are drawn about their own origin, and the iris is sized from the opening: a
  // width of 20 gives 17, a lower half of 18 gives 19.26.
  const { wide, down } = face.opening;
  const boxes = eyeBoxes(face.opening);
  single({
    [face.iris[1]]: [
      (ink: Ink) => iris(ink, { iris: colours.iris, irisWide: wide * .85, irisHigh: down * 1.07, look: [0, 0] }),
      boxes.iris,
    ],
    [face.brow[1]]: [() => brow('brow', [0, 0], 1, { colour: colours.brow, thick: thick }), boxes.brow],
  });
}
