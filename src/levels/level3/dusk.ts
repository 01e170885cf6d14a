/** Behind the close-up the room is dimmed, but for a soft light round Pimsy and one round her mirror. */
import { circle, draw, type Outline, rectangle } from '../../kit/drawing.ts';
import { define, type Drawn } from '../../library/define.ts';

const DIM = .498;
/** The middles of both lights lie on one level, so that they are equally bright where they meet. */
const [PIMSY, MIRROR, LEVEL, REACH] = [286, 654, 190, 265];
const BETWEEN = (PIMSY + MIRROR) / 2;

const black = (share: number): string => `rgba(0,0,0,${DIM * share})`;
const dimmed = (x: number, left: number, right: number): Outline => ({
  d: rectangle(left, -10, right - left, 500),
  fill: {
    radial: [x, LEVEL, 0, x, LEVEL, REACH],
    stops: [[.4, black(0)], [.55, black(.22)], [.7, black(.6)], [.85, black(.9)], [1, black(1)]],
  },
});

/** The light is warm, and its last reach keeps the dimmed pastels from turning grey. */
const glow = (x: number): Outline => ({
  d: circle(x, LEVEL, 2.2 * REACH),
  fill: {
    radial: [x, LEVEL, 0, x, LEVEL, 2.2 * REACH],
    stops: [
      [.17, 'rgba(255,200,222,0.5)'],
      [.34, 'rgba(255,128,214,0.25)'],
      [.52, 'rgba(226,72,214,0.26)'],
      [.72, 'rgba(170,50,214,0.27)'],
      [1, 'rgba(170,50,214,0)'],
    ],
  },
});

/** Wide gradients are slow to draw, and soft enough to be drawn once into a small picture. */
const SHRUNK = 4;
export const DUSK: Drawn = { of: 'smallDusk', scale: SHRUNK, cache: [-1, -1, 800 / SHRUNK + 2, 480 / SHRUNK + 2] };

define({
  smallDusk: {
    parts: [{ of: draw(dimmed(PIMSY, -10, BETWEEN), dimmed(MIRROR, BETWEEN, 810), glow(PIMSY), glow(MIRROR)), scale: 1 / SHRUNK }],
  },
});
