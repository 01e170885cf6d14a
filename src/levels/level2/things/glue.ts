/** Glue as it lies on what is being made. */
import { circle, draw } from '../../../kit/drawing.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import { ALONG_THE_HEM } from './clothes.ts';

/** A round of glue. The table is as pale as it is: a rim and a shaded side set it off, and keep a spot from looking like a hole. */
export const glossy = (y: number, radius: number) => ({
  fill: {
    radial: [-.3 * radius, y - .4 * radius, .2 * radius, 0, y, 1.1 * radius],
    stops: [[0, '#fff'], [.45, '#f1f0fd'], [1, '#bdb8e6']],
  },
  stroke: 'rgba(126,112,180,0.6)',
  width: .14 * radius,
} as const);

export const SPOT_RADIUS = 5;
export const SPOT = draw({ d: circle(0, 0, SPOT_RADIUS), ...glossy(0, SPOT_RADIUS) });

export const glueSpot = (x: number, y: number, width: number): Drawn => ({ of: SPOT, x, y, scale: [width / 10, width / 15] });

const stretched = (x: number) => picture('d4', { x, y: 4.2, scale: [.988, 1.038] });

/** On the fan, from left to right. */
export const FAN_SPOTS: readonly Drawn[] = [
  { of: 'hhj', x: -73.4, y: 14.1, scale: .81 },
  { of: 'd3', x: -49.8, y: -5.9, scale: .81 },
  { of: 'd2', x: -6.6, y: -20.4, scale: .81 },
  { of: 'd1', x: 26.1, y: -18.3, scale: .81 },
  { of: 'd5', x: 55.1, y: .7, scale: .81 },
  { of: 'd5', x: 60.7, y: 11.2, scale: .778 },
];

/** One where each feather of the skirt will lie, from left to right. */
export const SKIRT_SPOTS = (['d4', 'd3', 'd2', 'd1', 'd5', 'hhj'] as const).map((of, i): Drawn => {
  const { x, y } = ALONG_THE_HEM[i]!;
  return { of, x, y: y - 5, scale: 1.15 };
});

/** Down the middle of the top. */
export const TOP_SPOTS = [-9, 0, 9].map((y) => glueSpot(-2, y, 10));

define({
  d4: picture('Bitmap8', { x: -8.7, y: -7.3, scale: .541 }),
  d1: stretched(1.1),
  d2: stretched(1.3),
  d3: stretched(.6),
  d5: picture('Bitmap48', { centred: true, scale: .22 }),
  hhj: { parts: [glueSpot(0, 0, 13)] },
  GLUEP: { parts: FAN_SPOTS },
  Symbol233: { parts: SKIRT_SPOTS },
  Symbol193: { parts: TOP_SPOTS },
});
