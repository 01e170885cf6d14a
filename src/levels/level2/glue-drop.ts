/** Glue: a drop that swells at the nozzle, falls, and spreads where it lands. */
import { circle, draw } from '../../kit/drawing.ts';
import type { Drawn } from '../../library/define.ts';

type Point = readonly [x: number, y: number];

/** A rim and a gleam, for white alone would be lost on the pale table. */
const GLUE = { fill: 'rgba(255,255,255,0.9)', stroke: 'rgba(140,125,190,0.7)', width: .12 };

/** Its point at the origin, its foot at 3. */
const DROP = draw({ d: 'M0 0C.3 .8 1 1.3 1 2A1 1 0 0 1 -1 2C-1 1.3 -.3 .8 0 0Z', ...GLUE }, { d: circle(-.35, 1.8, .25), fill: '#fff' });
const DROP_LENGTH = 3;
const SPOT = draw({ d: circle(0, 0, 1), ...GLUE }, { d: circle(-.3, -.3, .3), fill: '#fff' });

export interface GlueDrop {
  nozzle: Point;
  spot: Point;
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
      scale: [size * 1.1, size * .8],
      on: [lands, last],
      jump: { [lands]: {} },
      glide: { [Math.max(spread, lands + 1)]: { scale: spreadsTo, ease: 1 } },
    },
  ];
}
