/** The props of the hunt: Liam's cork gun and net, and the rope that brings him down. */
import { KNOT, NET_GRIP, NET_ROOM } from '../../src/levels/level4/liam/net.ts';
import { ellipse, lens, type Point, smooth, taper } from '../kit/curves.ts';
import { type Cloth, group, type Ink, place } from '../kit/ink.ts';
import { box, rounded, star } from '../kit/outlines.ts';
import { BRIGHT, PAINT } from '../kit/paints.ts';
import { even, outline, shape, solid } from '../kit/solid.ts';

const STOCK: Cloth = { light: '#d9965c', base: '#b06a34', shade: '#8a4a22', deep: '#4e2410' };

/** As it lies in a hanging fist: the muzzle down. */
export function popgun(ink: Ink): string {
  const stock = smooth([[-22, 26, 'c'], [-24, 6], [-16, 1], [-2, 5], [14, 2], [27, -3], [30, 10], [22, 20], [6, 19], [-4, 26, 'c']]);
  const bell = smooth([[-21, 42, 'c'], [-5, 42, 'c'], [-2, 54], [7, 64, 'c'], [-13, 66], [-33, 64, 'c'], [-24, 54]]);
  return outline(ellipse(1, 28, 8, 8), BRIGHT.gold.shade, 3.4) + solid(ink, stock, STOCK) +
    solid(ink, box(-22, 8, 18, 38, 5), BRIGHT.red, { side: true }) + solid(ink, bell, BRIGHT.gold, { side: true }) +
    solid(ink, box(-24, 38, 22, 7, 3), BRIGHT.blue) + shape(star(-13, 28, 6.4), '#fff');
}

const CORK: Cloth = { light: '#eab77a', base: '#d0904c', shade: '#ac6a30', deep: '#6b3a14' };

/** Its thin end at the origin. */
export const cork = (ink: Ink): string =>
  solid(ink, rounded([[-7, 0], [7, 0], [10, 20], [-10, 20]], 3), CORK, { side: true }) +
  [[-4, 10], [3, 14], [-2, 17], [4, 7]].map(([x, y]) => shape(ellipse(x, y, 1.1), CORK.deep, .55)).join('');

/** The cork on its way up, before a trail of stars. */
export function shot(ink: Ink): string {
  const streaks = [-9, 0, 9].map((x) => shape(taper([[x, 4], [x * 1.1, 24], [x * .8, x ? 44 : 60]], lens(4.4)), BRIGHT.blue.light)).join(
    '',
  );
  const stars = [[-13, 34, 9], [13, 54, 8], [-5, 74, 7]].map(([x, y, size]) => solid(ink, star(x, y, size), BRIGHT.gold)).join('');
  return streaks + stars + group(cork(ink), place(0, 0, 180, 1.3));
}

/** Twisted hemp along a path. */
function hemp(path: string, thick: number): string {
  const strand = outline(path, PAINT.oak.deep, thick) + outline(path, '#e3b26c', thick * .74) +
    outline(path, '#ffe6b4', thick * .26, { opacity: .8 });
  const twists = outline(path, PAINT.oak.deep, thick * .9, { opacity: .5 });
  return `<g stroke-linecap="round">${strand}</g><g stroke-dasharray="${thick * .2} ${thick * .75}">${twists}</g>`;
}

const ROPE = 12;
const line = (...points: Point[]): string => smooth(points, false);
const knot = ([x, y]: Point, turn: number, thick: number): string =>
  group([-.4, .4].map((step) => hemp(line([step * thick, -thick * .45], [step * thick, thick * .45]), thick)).join(''), place(x, y, turn));

/** In the pixels of its picture. */
export const coil = (): string =>
  [[66, 57, 52, 48], [60, 60, 47, 45], [67, 62, 38, 37]].map(([x, y, wide, high]) => hemp(ellipse(x, y, wide, high), 11)).join('') +
  [-8, 2, 12].map((x) => hemp(line([62 + x, 6], [63 + x, 18], [62 + x, 29]), 10)).join('');

/** What is left over in Jake's paw. */
export const ropeEnd = (ink: Ink): string => hemp(line([0, 0], [-3, 20], [-10, 38]), ROPE) + solid(ink, ellipse(-10, 39, 7.4), BRIGHT.red);

/** From the paw at the origin to the loop on the floor. */
export function lasso([x, y]: Point): string {
  const tied: Point = [x - 74, y - 6];
  const slack = line([0, 0], [4, y * .3], [2, y * .62], [14, y * .87], [x * .3, y - 12], tied);
  return hemp(ellipse(x, y, 70, 26), ROPE) + hemp(slack, ROPE) + knot(tied, 4, 15);
}

/** Drawn tight about an ankle. */
export const noose = (): string => [-9, -1].map((y) => hemp(line([-15, y], [0, y + 3], [15, y]), 8.6)).join('') + knot([-18, -5], 0, 9);

const CORD = '#8a5a2c';
const cords = (path: string, thick: number): string => outline(path, CORD, thick) + outline(path, '#f3d29a', thick * .38);
const weights = (ink: Ink, spots: readonly Point[], size: number): string =>
  spots.map(([x, y]) => solid(ink, ellipse(x, y, size), BRIGHT.red)).join('');

/** Two sets of cords that cross, over a shape that gives a point for each share across and down. */
function mesh(at: (across: number, down: number) => Point, columns: number, rows: number): string {
  const paths: string[] = [];
  for (const slant of [-1, 1]) {
    for (let first = -rows; first <= columns + rows; first++) {
      const steps = Array.from({ length: 4 * rows + 1 }, (_, i) => [(first + (slant * i) / 4) / columns, i / 4 / rows]);
      const points = steps.filter(([across]) => across >= 0 && across <= 1).map(([across, down]) => at(across, down));
      if (points.length > 1) paths.push(line(...points));
    }
  }
  return paths.join('');
}

const along = (count: number, at: (share: number) => Point): Point[] => Array.from({ length: count + 1 }, (_, i) => at(i / count));

/** Gathered in a fist at the origin. */
export function gatheredNet(ink: Ink): string {
  const at = (across: number, down: number): Point => {
    const half = 3 + 25 * Math.sin(down * 1.5);
    return [-half * Math.cos(Math.PI * (.1 + .8 * across)), down * (88 + 12 * Math.sin(Math.PI * across))];
  };
  const hem = along(4, (across) => at(across, 1));
  const sides = [0, 1].map((across) => line(...along(8, (down) => at(across, down)))).join('');
  return cords(mesh(at, 3, 4) + sides, 3) + hemp(line(...hem), 5) + weights(ink, hem, 4.6);
}

/** Like a bell over Pimsy, with draw cords that run to Liam's hands. The meshes are wide: her face has to show. */
export function openNet(ink: Ink): string {
  const { middle, half, top, floor } = NET_ROOM;
  const at = (across: number, down: number): Point => {
    const arc = Math.min(1, down / .56) * Math.PI / 2;
    const height = down < .56 ? .5 * (1 - Math.cos(arc)) : .5 + (.5 * (down - .56)) / .44;
    const round = Math.PI * (.14 + .72 * across);
    const wide = half * Math.sin(arc) ** .8 * (1 + .1 * Math.max(0, height - .5));
    return [middle - (wide * Math.cos(round)) / .905, top + height * (floor - top + 18 * (Math.sin(round) - 1))];
  };
  const sides = line(...along(20, (up) => at(0, 1 - up)), ...along(20, (down) => at(1, down)).slice(1));
  const hem = along(6, (across) => at(across, 1));
  const drawCords = [.42, .58, .72, .86, 1].map((down) => line(at(1, down), KNOT)).join('');
  return shape(`${sides}L${[...hem].reverse().map(([x, y]) => `${x} ${y}`).join('L')}Z`, '#fff4dc', .14) +
    cords(mesh(at, 3, 4), 2.8) + cords(sides + drawCords, 3.6) + hemp(line(...hem), 6) + weights(ink, hem, 6.4) +
    hemp(line(KNOT, NET_GRIP, [NET_GRIP[0] + 11, NET_GRIP[1] + 2], [NET_GRIP[0] + 17, NET_GRIP[1] + 20]), 6) + knot(KNOT, -12, 8) +
    even([[middle - 8, top], [middle, top - 1], [middle + 8, top]], 7, CORD);
}
