/** Glue: a drop that swells at the nozzle, falls, and spreads where it lands. */
import { draw } from '../../kit/drawing.ts';
import type { Drawn } from '../../library/define.ts';
import type { Spot } from '../../library/geometry.ts';
import { glossy, SPOT, SPOT_RADIUS } from './things/glue.ts';

/** Its point at the origin, its foot at 3. */
const DROP = draw({ d: 'M0 0C.3 .8 1 1.3 1 2A1 1 0 0 1 -1 2C-1 1.3 -.3 .8 0 0Z', ...glossy(2, 1) });
const DROP_LENGTH = 3;

const spotScale = ([across, down]: Spot): Spot => [across / SPOT_RADIUS, down / SPOT_RADIUS];

interface GlueDrop {
  nozzle: Spot;
  spot: Spot;
  /** The frames on which it shows, comes off the nozzle, lands and has spread, and the last one that shows the spot. */
  frames: readonly [swells: number, falls: number, lands: number, spread: number, last: number];
  /** Half the width of the drop. */
  size: number;
  /** Half the width and half the height of the spot. */
  spreadsTo: readonly [across: number, down: number];
}

export function glueDrop({ nozzle: [x, y], spot, frames: [swells, falls, lands, spread, last], size, spreadsTo }: GlueDrop): Drawn[] {
  return [
    {
      of: DROP,
      x,
      y,
      scale: size * .3,
      on: [swells, lands - 1],
      jump: { [swells]: {} },
      glide: { [falls]: { scale: size, ease: .5 }, [lands]: { x: spot[0], y: spot[1] - size * DROP_LENGTH * .6, ease: -.6 } },
    },
    {
      of: SPOT,
      x: spot[0],
      y: spot[1],
      scale: spotScale([size * 1.1, size * .8]),
      on: [lands, last],
      jump: { [lands]: {} },
      glide: { [Math.max(spread, lands + 1)]: { scale: spotScale(spreadsTo), ease: 1 } },
    },
  ];
}
