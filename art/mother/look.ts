/** What Pimsy's mother is made of, for the front view and the turned one. Mouth at the origin, y down, Pimsy's scale. */
import { bow } from '../kit/bow.ts';
import { flip, type Point, smooth, symmetric } from '../kit/curves.ts';
import { HAIR, lock, strand } from '../kit/hair.ts';
import { type Cloth, faint, type Ink, part, whole } from '../kit/ink.ts';
import { SKIN } from '../kit/skin.ts';
import { dot, even } from '../kit/solid.ts';

export const SKIN_TONE = SKIN.peach;
export const HAIR_TONE = HAIR.chestnut;
export const RED: Cloth = { light: '#d9485a', base: '#b3243d', shade: '#8c1630', deep: '#5c0a1f' };
export const TRIM = '#fff3d6';
export const DOT = '#ffeaa0';

/** In her ears. */
export const pearl = (ink: Ink, x: number, y: number): string =>
  dot(x, y, 3.8, ink.radial(x - 1, y - 1.4, 4.6, ['#fffbe6', '#ffe07a', '#d9901f']));

/** A front face, chin down. */
export const FACE = symmetric([[0, -118], [36, -111], [57, -86], [62, -54], [58, -22], [45, 5], [24, 23], [0, 29]]);

const CURLS: readonly (readonly [outline: readonly Point[], light: readonly Point[]])[] = [
  [
    [[64, -98], [78, -62], [80, -22], [80, 10], [88, 34], [106, 48, 'c'], [94, 59], [78, 54], [64, 32], [56, 0]],
    [[74, -50], [74, -6], [78, 24], [90, 46]],
  ],
  [
    [[50, -60], [66, -40], [69, 0], [72, 30], [79, 50], [93, 66, 'c'], [76, 72], [58, 60], [47, 36], [44, 0]],
    [[60, -26], [62, 12], [66, 38], [76, 60]],
  ],
  [[[38, -20], [52, -10], [55, 20], [59, 44], [70, 70, 'c'], [52, 70], [38, 52], [31, 30], [32, 0]], [[46, 8], [48, 32], [56, 58]]],
];
/** The ends of her hair on the picture's right shoulder, 1, or left one, -1. */
export const curls = (ink: Ink, side: 1 | -1): string =>
  CURLS.map(([outline, light]) =>
    lock(ink, HAIR_TONE, flip(outline, side), { top: -90, bottom: 72, edgeWidth: 7, edgeBlur: 2.8, edgeOpacity: .5 }) +
    strand(flip(light, side), 3.4, HAIR_TONE.gloss, .4)
  ).join('');

/** The hair over her forehead: dark lines from the parting down, and the light on both sides of it. */
export function crown(
  ink: Ink,
  outline: string,
  lines: readonly (readonly [points: readonly Point[], width: number, opacity: number])[],
  light: string,
): string {
  const [first, ...rest] = lines.map(([points, width, opacity], i) => strand(points, width, i ? HAIR_TONE.dark : HAIR_TONE.deep, opacity));
  return part(
    'crown',
    lock(ink, HAIR_TONE, outline, { top: -140, bottom: 10, edgeWidth: 8, edgeBlur: 3, edgeOpacity: .5 }) +
      ink.inside(outline, `<g filter="${ink.blur(.6)}">${first}${rest.join('')}</g>${light}`),
  );
}

/** They follow the dress: in bows, and further apart where the skirt flares. */
const polkaDots = (turn: number): string =>
  Array.from({ length: 12 }, (_, row) =>
    [-4, -3, -2, -1, 0, 1, 2, 3, 4].map((column) => {
      const y = 100 + row * 24 - column * column * .5;
      const wide = .7 + .42 * Math.max(0, (y - 156) / 200);
      return faint(dot(turn * .7 + (column * 22 + (row % 2) * 11) * wide, y + (column % 2) * 2, 3, DOT), .7);
    })).flat().join('');

function folds(ink: Ink, turn: number): string {
  const fold = (width: number, colour: string) => ([x0, y0, x1, y1]: readonly number[]) =>
    strand([[x0 + turn, y0], [(x0 + x1) / 2 + turn * .8, (y0 + y1) / 2], [x1 + turn * .5, y1]], width, colour, .5);
  const dark = [[-12, 170, -34, 366], [12, 170, 34, 366], [0, 190, 0, 370], [-26, 190, -56, 364], [26, 190, 56, 364]];
  const light = [[-8, 176, -17, 366], [8, 176, 17, 366], [-20, 190, -44, 364], [20, 190, 44, 364]];
  return ink.blurred([...dark.map(fold(11, RED.deep)), ...light.map(fold(9, RED.light))].join(''), 2.4);
}

/** `turn` is how far neckline, bow and folds have moved to the side to which she is turned. */
export function dress(ink: Ink, turn = 0): string {
  const bodice: Point[] = [[27, 61], [40, 58], [48, 66], [46, 92], [42, 122], [34, 157]];
  const skirt: Point[] = [[39, 184], [54, 222], [66, 278], [78, 336], [82, 358], [70, 367], [56, 362], [42, 371], [27, 366], [13, 373]];
  const side = [...bodice, ...skirt];
  const neckline: Point[] = [[-17 + turn * .6, 79], [turn * .8, 84], [17 + turn * .6, 79]];
  const cloth = {
    fill: ink.linear(0, 60, 0, 372, [RED.base, RED.base, RED.shade]),
    edge: { colour: RED.deep, width: 12, blur: 5, opacity: .6 },
  };
  const lights = ink.glow(-16 + turn, 108, 22, 26, RED.light, .6) + ink.glow(16 + turn, 108, 22, 26, RED.light, .5);
  const belt = smooth([[-35.4, 150, 'c'], [0, 155], [35.4, 150, 'c'], [35.6, 161, 'c'], [0, 166], [-35.6, 161, 'c']]);
  const gold = {
    fill: ink.linear(-38, 0, 38, 0, ['#e0a53c', '#ffe08a', '#e0a53c']),
    edge: { colour: '#a86a14', width: 3, blur: 1.2, opacity: .5 },
  };
  return whole(
    'dress',
    ink.soft(smooth([...neckline, ...side, [0, 369], ...flip(side).reverse()]), cloth, lights + folds(ink, turn) + polkaDots(turn)),
    even([[-27, 62], ...neckline, [27, 62]], 4.4, TRIM),
    ink.soft(belt, gold),
    bow(ink, 'belt-bow', { x: turn * 1.1, y: 158, turn: 0, size: .5 }),
  );
}

/** Skin under chin and neckline; the dress lies over its lower end. */
export const chest = (ink: Ink, turn = 0): string => {
  const skin = SKIN_TONE;
  return ink.soft(
    smooth([
      [-12 + turn, 6],
      [12 + turn, 6],
      [12.4 + turn * .8, 34],
      [17 + turn * .4, 49],
      [44, 60],
      [34, 78],
      [0, 92],
      [-34, 78],
      [-44, 60],
      [-17 + turn * .4, 49],
      [-12.4 + turn * .8, 34],
    ]),
    { fill: ink.linear(0, 26, 0, 70, [skin.shade, skin.base, skin.light]), edge: { colour: skin.deep, width: 7, blur: 2.6, opacity: .36 } },
    `<ellipse cx="${turn}" cy="28" rx="20" ry="14" fill="${skin.deep}" opacity=".5" filter="${ink.blur(4)}"/>`,
  );
};

/** The neck alone; it melts into the chest, which shows the same neck beneath. */
export const neck = (ink: Ink, turn = 0): string => {
  const column = smooth([
    [-12 + turn, 2],
    [12 + turn, 2],
    [12.4 + turn * .8, 34],
    [15 + turn * .5, 46],
    [0, 50],
    [-15 + turn * .5, 46],
    [-12.4 + turn * .8, 34],
  ]);
  return part('neck', `<g clip-path="${ink.clip(column)}"><g mask="${ink.fade(44, 28)}">${chest(ink, turn)}</g></g>`);
};
