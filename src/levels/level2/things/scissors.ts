/** The scissors: two halves that turn about their screw, each with its bow. */
import type { Place } from '../../../kit/definition.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import { turned } from '../../../library/geometry.ts';
import { within } from '../../../library/places.ts';

define({
  s1: picture('_185', { pivot: [17, 122] }),
  s2: picture('_184', { pivot: [44, 122] }),
});

/** The bow of the half whose shank runs to that side, while the half is turned. */
function bow(side: -1 | 1, turn: number): Drawn {
  const [x, y] = turned([side < 0 ? -30 : 24, 30], [0, 0], turn);
  return { of: '_186', x, y, turn, scale: [1.3, .76], pivot: [27, 3], ...(side > 0 && { mirror: true }) };
}

/** The screw is at the origin and the points are 120 above it, `open` degrees apart; the bows end 132 below. */
const scissors = (open: number): Drawn[] => [
  { of: 's1', turn: -open / 2 },
  { of: 's2', turn: open / 2 },
  bow(1, -open / 2),
  bow(-1, open / 2),
];

/** The whole pair, with its screw at (x, y). */
export const pairOfScissors = (open: number, place: Place): Drawn[] => scissors(open).map((part) => within(place, part));
