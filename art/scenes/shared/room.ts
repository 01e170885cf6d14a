/** What the rooms at home share: walls, boards and sunlight. */
import type { Ink, Stop } from '../../kit/ink.ts';
import { box, type Corner, extent, rounded } from '../../kit/outlines.ts';
import { PAINT } from '../../kit/paints.ts';
import { pool, rect, shape, solid } from '../../kit/solid.ts';

/** Walls and floors reach beyond the stage. */
const [LEFT, RIGHT, BOTTOM] = [-20, 840, 492];
const WIDTH = RIGHT - LEFT;

interface Wallpaper {
  /** Where wall and floor meet. */
  foot: number;
  right?: number;
  fill: string;
  /** Printed on it. */
  pattern: string;
  /** The colour in which it darkens toward ceiling and floor. */
  shade: string;
}

export const wallpaper = (ink: Ink, { foot, right = RIGHT, fill, pattern, shade }: Wallpaper): string =>
  rect(LEFT, -20, right - LEFT, foot + 22, fill) + pattern +
  rect(LEFT, foot - 58, right - LEFT, 58, ink.linear(0, foot - 58, 0, foot, [[0, shade, 0], [1, shade, .24]])) +
  rect(LEFT, 7, right - LEFT, 17, ink.linear(0, 7, 0, 24, [[0, shade, .24], [1, shade, 0]]));

/** The ledge under the ceiling, and the skirting board. */
export const mouldings = (ink: Ink, skirting: { top: number; height: number }): string =>
  [box(-30, -20, 870, 28, 4), box(-30, skirting.top, 870, skirting.height, 5)]
    .map((path) => solid(ink, path, PAINT.cream, { edgeWidth: 6 })).join('');

export const FLOOR_SHADE = '#a3663a';

/** Broad boards that run along the wall, in its shade where they begin. */
export function boards(ink: Ink, top: number, rows = 7): string {
  const wood = PAINT.honey;
  const topOf = (row: number) => top + (BOTTOM - top) * (row / rows) ** 1.35;
  const board = (row: number): string => {
    const y = topOf(row);
    const height = topOf(row + 1) - y;
    const gap = 1.4 + row * .35;
    const joints = [0, 1, 2].map((nth) => rect(LEFT + (nth * 317 + row * 173) % 840, y, gap, height, wood.deep, .13));
    return rect(LEFT, y, WIDTH, height, row % 2 ? wood.light : wood.deep, row % 2 ? .16 : .05) +
      (row ? rect(LEFT, y - gap / 2, WIDTH, gap, wood.deep, .16) : '') + joints.join('');
  };
  return rect(
    LEFT,
    top,
    WIDTH,
    BOTTOM - top,
    ink.linear(0, top, 0, BOTTOM, [[0, wood.shade], [.16, wood.base], [.6, wood.base], [1, wood.shade]]),
  ) +
    Array.from({ length: rows }, (_, row) => board(row)).join('') +
    rect(LEFT, top, WIDTH, 22, ink.linear(0, top, 0, top + 22, [[0, FLOOR_SHADE, .34], [1, FLOOR_SHADE, 0]]));
}

/** The front corners of the floor a little deeper, so that the middle glows. */
export const floorDusk = (ink: Ink): string =>
  [-20, 820].map((x) => pool(ink, x, 500, 260, 120, { opacity: .3, colour: '#a0582f' })).join('');

interface Sunlight {
  /** Two corners at the window, then two on the floor. */
  ray: readonly [Corner, Corner, Corner, Corner];
  panes: readonly string[];
  opacity?: number;
}

/** Morning sun through a window: a soft broad ray and the panes it throws on the floor; both only add light. */
export function sunlight(ink: Ink, { ray, panes, opacity = .3 }: Sunlight): string {
  const beam = rounded(ray, 2);
  const [, top, , bottom] = extent(beam);
  const [[windowLeft], [windowRight], [floorRight], [floorLeft]] = ray;
  const sun = '#ffdb98';
  const fading: Stop[] = [[0, sun, opacity], [.6, sun, opacity * .6], [1, sun, 0]];
  const fill = ink.linear((windowLeft + windowRight) / 2, top, (floorLeft + floorRight) / 2, bottom, fading);
  const patch = panes.join('');
  const light = shape(beam, fill, 1, ink.blur(11)) + shape(patch, '#ffdf9e', .52, ink.blur(2.2)) + shape(patch, '#ffcf86', .3, ink.blur(9));
  return `<g style="mix-blend-mode:screen">${light}</g>`;
}
