/** Behind the close-up the room sinks into a rosy dusk, with a string of little lights and a few stars. */
import { circle, draw, type Outline, rectangle } from '../../kit/drawing.ts';
import type { Spot } from '../../library/geometry.ts';
import { star } from '../../library/shapes.ts';

type Light = readonly [x: number, y: number, size: number];

/** The light is brightest round her head. */
const HALO = [284, 200] as const;
const sky: Outline = {
  d: rectangle(-10, -10, 820, 500),
  fill: { radial: [...HALO, 90, ...HALO, 560], stops: [[0, '#f6b3df'], [.24, '#e397dc'], [.55, '#a873d8'], [1, '#62409f']] },
  alpha: .98,
};

const glow = ([x, y, size]: Light, alpha: number): Outline => ({
  d: circle(x, y, size),
  fill: { radial: [x, y, 0, x, y, size], stops: [[0, '#fff3c4'], [1, 'rgba(255,243,196,0)']] },
  alpha,
});

/** A loop of the string, and how many lights hang on it. */
function loop(
  [left, leftY]: Spot,
  [right, rightY]: Spot,
  sag: number,
  lights: number,
): Outline[] {
  const bulbs = Array.from({ length: lights }, (_, index): Light => {
    const along = (index + .5) / lights;
    return [left + (right - left) * along, leftY + (rightY - leftY) * along + 4 * sag * along * (1 - along) + 5, 5];
  });
  return [
    {
      d: `M${left} ${leftY}Q${(left + right) / 2} ${(leftY + rightY) / 2 + 2 * sag} ${right} ${rightY}`,
      stroke: '#fff0f6',
      width: 1.2,
      alpha: .8,
    },
    ...bulbs.map(([x, y]) => glow([x, y, 20], .75)),
    { d: bulbs.map((bulb) => circle(...bulb)).join(''), fill: '#fffbe6' },
  ];
}

const STARS: readonly Light[] = [
  [52, 150, 14],
  [112, 112, 7],
  [104, 232, 9],
  [36, 290, 7],
  [128, 330, 12],
  [470, 108, 8],
  [520, 226, 11],
  [776, 200, 8],
  [782, 96, 5],
];
const BUBBLES: readonly Light[] = [[20, 210, 34], [84, 340, 44], [136, 168, 22], [500, 170, 36], [444, 250, 20], [790, 290, 30]];

export const DUSK = draw(
  sky,
  ...BUBBLES.map((bubble): Outline => ({ d: circle(...bubble), fill: '#fff', alpha: .11 })),
  { d: STARS.map(([x, y, size]) => star(size, 0, [x, y])).join(''), fill: '#fff8dc', alpha: .9 },
  ...loop([-10, 44], [240, -6], 44, 6),
  ...loop([330, -6], [600, -6], 50, 6),
);
