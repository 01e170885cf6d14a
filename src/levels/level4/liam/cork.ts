/** The hunter's only shot: the cork pops high into the air, comes down on his own hat, and hops back into the gun. */
import type { Key } from '../../../kit/definition.ts';
import { circle, draw } from '../../../kit/drawing.ts';
import type { Drawn } from '../../../library/define.ts';
import { fleeting } from '../../../library/fleeting.ts';
import type { Spot } from '../../../library/geometry.ts';
import { mix } from '../../../library/keys.ts';
import { place } from '../../../library/places.ts';

/** Frames: it leaves the gun, meets the hat, and is back. */
export const [BANG, BONK, CAUGHT] = [10, 29, 42];
/** The last frame with its trail of stars. */
const SPENT = 16;

const HIGH: Spot = [-110, -250];
const HAT: Spot = [2, -182];

/** Dots all round, turned by a share of their distance. */
const ring = (count: number, far: number, size: number, first = 0): string =>
  Array.from({ length: count }, (_, i) => {
    const angle = (2 * Math.PI * (i + first)) / count;
    return circle(far * Math.cos(angle), far * Math.sin(angle), size);
  }).join('');

/** As from a party popper: a puff of air, and confetti. */
const POP = draw(
  { d: ring(7, 19, 14.5), fill: '#d9ccf7' },
  { d: ring(7, 18, 13) + circle(0, 0, 16), fill: '#fff' },
  ...['#ff86b8', '#ffd454', '#25d3c4'].map((fill, i, all) => ({ d: ring(4, 43 + 4 * i, 5, i / all.length), fill })),
);

/** Thrown from one spot to another, and so much higher half way. */
function tossed([first, [fromX, fromY]]: readonly [number, Spot], [last, [toX, toY]]: readonly [number, Spot], high: number) {
  return Array.from({ length: last - first }, (_, i): [number, Key] => {
    const done = i / (last - first);
    return [first + i, { x: mix(fromX, toX, done), y: mix(fromY, toY, done) - 4 * high * done * (1 - done) }];
  });
}

/** Both are the cork as it sits in the gun: when it is fired, and when it comes back. */
export function corkShot({ x = 0, y = 0 }: Drawn, home: Drawn): Drawn[] {
  const way = [...tossed([SPENT, HIGH], [BONK, HAT], 110), ...tossed([BONK, HAT], [CAUGHT, [home.x!, home.y!]], 90)];
  const tumbling = way.map(([frame, key]) => [frame, { ...key, turn: home.turn! + 41 * (frame - CAUGHT) }]);
  return [
    fleeting({ of: POP, x: x - 16, y: y - 28, scale: .5 }, [BANG, BANG + 9], {
      3: { scale: 1.15, ease: 1 },
      6: { scale: 1.2, turn: 8 },
      9: { scale: 1.35, turn: 12, alpha: .1 },
    }),
    fleeting(place('Symbol64', x - 14, y - 50, .9, { turn: -8 }), [BANG, SPENT], {
      [SPENT - BANG]: { x: HIGH[0], y: HIGH[1], turn: 6, scale: 1 },
    }),
    { ...home, on: [SPENT + 1, CAUGHT - 1], jump: Object.fromEntries(tumbling) },
  ];
}
