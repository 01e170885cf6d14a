/** Hat boxes and hats on the wall behind the cash desk, in the wall's own pale colours. Each stands on its lower left corner. */
import { ellipse, type Point, smooth } from '../../kit/curves.ts';
import { faint, type Ink } from '../../kit/ink.ts';
import { box } from '../../kit/outlines.ts';
import { rect, shape } from '../../kit/solid.ts';

const EDGE = '#9a7cc8';

type Tones = readonly [above: string, below: string];

/**
 * The gradient spans the wall from 0 to 200 and not the single thing. A box from 62 to 92 shows
 * only the stretch from 31 to 46 per cent, and the same tones look darker on the lower shelf.
 */
const tinted = (ink: Ink, path: string, tones: Tones, edge = EDGE): string =>
  ink.soft(path, { fill: ink.linear(0, 0, 0, 200, tones), edge: { colour: edge, width: 5, blur: 2.2, opacity: .32 } });
/**
 * Turns distances from the lower left corner into places on the wall; upward is negative. With the
 * corner at 184, 92 the point 10, -11 becomes 194, 81. The mark for a sharp corner is carried
 * along, otherwise the crown would lose its points.
 */
const from = ([x, y]: Point, points: readonly Point[]): Point[] => points.map(([dx, dy, corner]) => [x + dx, y + dy, corner]);

/**
 * The given height is the board's upper face, the same number on which the things stand.
 */
const shelf = (ink: Ink, y: number): string =>
  ink.soft(box(120, y, 206, 8, 3), {
    fill: ink.linear(0, y, 0, y + 8, ['#ffffff', '#e2d2f6']),
    edge: { colour: EDGE, width: 3, blur: 1.2, opacity: .35 },
  }) +
  rect(122, y + 8, 202, 7, ink.linear(0, y + 8, 0, y + 15, [[0, '#7a5cb8', .22], [1, '#7a5cb8', 0]]));

function hatBox(ink: Ink, [x, y]: Point, { width, height, tones }: { width: number; height: number; tones: Tones }): string {
  const [light] = tones;
  // The lid begins 3 above the box and is 10 high, so it overlaps by 7. A box of 30 on a shelf at
  // 92 starts at 62 and its lid at 59.
  const lid = y - height - 3;
  return tinted(ink, box(x, y - height, width, height, 5), tones) + tinted(ink, box(x - 3, lid, width + 6, 10, 4), ['#ffffff', light]) +
    rect(x + width / 2 - 3, lid, 6, height + 3, '#fff', .7);
}

/**
 * The brim is painted over the lowest 4 of the tube and hides its rounded foot.
 */
const topHat = (ink: Ink, [x, y]: Point): string =>
  tinted(ink, box(x + 8, y - 30, 28, 28, 4), ['#e3d3f6', '#d2bdee']) + tinted(ink, box(x, y - 6, 44, 6, 3), ['#e3d3f6', '#cdb6ec']) +
  rect(x + 8, y - 13, 28, 6, '#ffd9e6');

function crown(ink: Ink, at: Point): string {
  // Tips and feet are sharp; the two dips between the tips are left round.
  const points = from(at, [[0, 0, 'c'], [-3, -22, 'c'], [10, -11], [19, -28, 'c'], [28, -11], [41, -22, 'c'], [38, 0, 'c']]);
  return tinted(ink, smooth(points, true, .2), ['#ffefc4', '#fbdfa4'], '#c99a4a');
}

function mask(ink: Ink, at: Point): string {
  const points = from(at, [[0, -16], [14, -20], [24, -15], [34, -20], [48, -16], [46, -4], [34, 0], [24, -6], [14, 0], [2, -4]]);
  // The eyes are painted in a pale colour and are not holes, so they would not follow a change of
  // the wall behind.
  const eyes = from(at, [[14, -10], [34, -10]]).map(([x, y]) => shape(ellipse(x, y, 5.5, 3.5), '#f6efff'));
  return tinted(ink, smooth(points), ['#d8f0ec', '#bfe3e0'], '#6aa8b0') + eyes.join('');
}

export function hatShelves(ink: Ink): string {
  // Each height is used for a shelf and for the things on it, so changing it here moves them
  // together.
  const [upper, lower] = [92, 148];
  const things = [
    hatBox(ink, [130, upper], { width: 40, height: 30, tones: ['#ffdbe7', '#ffc9dc'] }),
    crown(ink, [184, upper]),
    topHat(ink, [236, upper]),
    hatBox(ink, [290, upper], { width: 30, height: 24, tones: ['#d6efea', '#c0e4df'] }),
    hatBox(ink, [128, lower], { width: 34, height: 24, tones: ['#dfeefc', '#c9e0f8'] }),
    mask(ink, [172, lower]),
    hatBox(ink, [280, lower], { width: 38, height: 30, tones: ['#fff0cf', '#ffe2ae'] }),
  ];
  // The shelves are painted first, and the whole wall is made paler at once.
  return faint(shelf(ink, upper) + shelf(ink, lower) + things.join(''), .9);
}
