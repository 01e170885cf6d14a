/** The frill of Pimsy's bathrobe. */
import { single } from '../kit/cut.ts';
import { type Ink, scallop, smooth } from '../kit/ink.ts';
import { PAINT, solid, stroke } from '../kit/solid.ts';

const frill = (ink: Ink): string =>
  solid(
    ink,
    smooth([[20, 6, 'c'], [121, 6, 'c'], ...scallop(138, 3, 7, (x) => 64 - (x - 70.5) ** 2 / 480, 9)]),
    PAINT.rose,
    { ew: 7 },
    [22, 42, 61, 80, 99, 119].map((x) => stroke(ink, [[x * .8 + 14, 20], [x * .92 + 5.6, 44], [x, 66]], 4, PAINT.rose.d, .4, 1)).join(''),
  );

single({ _282: frill });
