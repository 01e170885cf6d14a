/** Edges that the close-up enlarges too much for a picture: the mirror's frame, the table's top and cloth, and the lace on the shelf. */
import { circle, draw, type Outline, type Paint, rectangle } from '../../kit/drawing.ts';
import { type Spot, turned } from '../../library/geometry.ts';
import { oval } from '../../library/shapes.ts';

const around = (count: number, spot: (angle: number) => Spot): Spot[] =>
  Array.from({ length: count }, (_, index) => spot((2 * Math.PI * index) / count));
const dots = (spots: readonly Spot[], radius: number): string => spots.map(([x, y]) => circle(x, y, radius)).join('');
const downwards = (top: number, bottom: number, ...colours: string[]): Paint => ({
  linear: [0, top, 0, bottom],
  stops: colours.map((colour, index) => [index / (colours.length - 1), colour]),
});

/* The mirror, about its middle. */

/** Along the middle of the frame: an oval that is a little fuller than an ellipse. */
const onFrame = (angle: number): Spot => [61 * Math.sin(angle) * (1 + .1 * Math.cos(angle) ** 2), -98 * Math.cos(angle)];
export const MIRROR_GLASS = `M${around(72, onFrame).map(([x, y]) => `${x.toFixed(2)} ${y.toFixed(2)}`).join('L')}Z`;
const PEARLS = around(30, onFrame);

function bloom([x, y]: Spot, size: number, [light, deep]: readonly [string, string]): Outline[] {
  const petals = around(5, (angle) => [x + Math.sin(angle) * size * .62, y - Math.cos(angle) * size * .62]);
  return [
    { d: dots(petals.map(([across, down]) => [across, down + .9]), size * .52), fill: '#a3305f', alpha: .35 },
    { d: dots(petals, size * .5), fill: { radial: [x, y, size * .2, x, y, size * 1.1], stops: [[0, deep], [1, light]] } },
    { d: circle(x, y, size * .32), fill: downwards(y - size * .3, y + size * .3, '#fff3bd', '#f5a92c') },
  ];
}

const leaf = (side: number): Outline => ({
  d: `M${side * 24} -92q${side * 14} -6 ${side * 21} 12q${side * -16} 3 ${side * -21} -12Z`,
  fill: downwards(-96, -78, '#b6e79a', '#4fa870'),
});

export const MIRROR_FRAME = draw(
  { d: MIRROR_GLASS, stroke: downwards(-104, 104, '#e9b25e', '#c9873c'), width: 13 },
  { d: MIRROR_GLASS, stroke: downwards(-104, 104, '#ffe6a6', '#f0b968'), width: 11 },
  { d: MIRROR_GLASS, stroke: downwards(-104, 104, '#fff4d0', '#fbd592'), width: 7 },
  { d: dots(PEARLS.map(([x, y]) => [x, y + .7]), 2.9), fill: '#c9873c', alpha: .6 },
  { d: dots(PEARLS, 2.6), fill: '#fff' },
  leaf(-1),
  leaf(1),
  ...bloom([-19, -91], 10, ['#ffe0ec', '#ff8fb8']),
  ...bloom([19, -91], 10, ['#ffe0ec', '#ff8fb8']),
  ...bloom([0, -92], 13, ['#ffb6d5', '#f2569a']),
);

/* The table's top about its middle, lying level. */

export const TABLE_SLOPE = 13;
const [edgeX, edgeY] = turned([0, 6.4], [0, 0], -TABLE_SLOPE);

/** A frill hangs from under its front edge. */
const FRILL = Array.from({ length: 21 }, (_, index): Spot => {
  const angle = Math.acos(index / 10 - 1);
  return [edgeX * 1.5 + 98 * Math.cos(angle), edgeY * 1.5 + 31 * Math.sin(angle) + 2];
});

/** The cloth hangs straight down from under the top in round pleats, each with a white trim at its hem. */
const PLEATS = { count: 12, long: 106, trim: 6, dip: 9 } as const;
const pleatEdge = (index: number): Spot => {
  const angle = Math.PI * (1 - index / PLEATS.count);
  return turned([102 * Math.cos(angle), 30 * Math.sin(angle)], [0, 0], TABLE_SLOPE);
};

function pleat(index: number): Outline[] {
  const [[fromX, fromY], [toX, toY]] = [pleatEdge(index), pleatEdge(index + 1)];
  const downTo = (hem: number): string =>
    `M${fromX} ${fromY}v${hem}Q${(fromX + toX) / 2} ${(fromY + toY) / 2 + hem + PLEATS.dip} ${toX} ${toY + hem}V${toY}Z`;
  const fold = {
    linear: [fromX, 0, toX, 0],
    stops: [[0, '#f2a3b9'], [.25, '#ffd6e0'], [.5, '#ffe9ee'], [.8, '#fcc6d4'], [1, '#f2a3b9']],
  } as const;
  return [
    { d: downTo(PLEATS.long), fill: '#fff', stroke: '#f2a3b9', width: .5 },
    { d: downTo(PLEATS.long - PLEATS.trim), fill: fold, stroke: '#f2a3b9', width: .5 },
  ];
}

export const TABLE_CLOTH = draw(...Array.from({ length: PLEATS.count }, (_, index) => pleat(index)).flat());

export const TABLE_TOP = draw(
  { d: dots(FRILL.map(([x, y]) => [x, y + 1.2]), 6.4), fill: '#e58aa6', alpha: .6 },
  { d: dots(FRILL, 6.4), fill: '#fff' },
  { d: oval(edgeX, edgeY, 105.6, 32), fill: downwards(0, 38, '#f9d5a2', '#f3c488', '#d99c58') },
  { d: oval(0, 0, 105.6, 32.3), fill: downwards(-32, 32, '#ffffff', '#fff6f0', '#fbdfd8') },
  { d: oval(0, 0, 100, 28.4), stroke: '#f3c488', width: .8, alpha: .7 },
);

/* The shelf, on the stage: a golden rim, and a round of lace for each jewel. */

export const DOILIES = { x: [139, 313, 487, 661], y: 438 } as const;

function doily(x: number): Outline[] {
  const ring = (wide: number, high: number) => around(26, (angle) => [x + Math.cos(angle) * wide, DOILIES.y + Math.sin(angle) * high]);
  return [
    { d: dots(ring(68, 29), 8) + oval(x, DOILIES.y, 68, 29), fill: '#fff' },
    { d: dots(ring(69, 30.4), 1.9), fill: '#f9a8cb' },
    { d: oval(x, DOILIES.y, 60, 24), fill: downwards(DOILIES.y - 24, DOILIES.y + 24, '#d9c2fa', '#f1e8ff') },
  ];
}

export const LACE = draw(
  { d: rectangle(-4, 388, 808, 7), fill: downwards(388, 395, '#fff3bd', '#ffd257', '#d98a1e') },
  ...DOILIES.x.flatMap(doily),
);
