/** The water in her hair: drops that trickle down it until it is dry. */
import type { ClipDefinition } from '../../kit/definition.ts';
import { circle, draw } from '../../kit/drawing.ts';
import type { Drawn } from '../../library/define.ts';
import type { Spot } from '../../library/geometry.ts';
import { everyFrame } from '../../library/keys.ts';
import type { SymbolName } from '../../library/names.ts';

/** Its point is up. */
export const DROP = draw(
  {
    d: 'M0 -13Q2 -6 5.4 -2A6.6 6.6 0 1 1 -5.4 -2Q-2 -6 0 -13Z',
    fill: { linear: [0, -13, 0, 8], stops: [[0, 'rgba(225,246,255,0.6)'], [1, '#7CCBFF']] },
  },
  { d: circle(-2, 1.6, 2), fill: '#fff' },
);

/** In frames: a drop gathers, runs, and is gone; then the next ones have their turn. */
const TRICKLE = { gathered: 6, down: 26, gone: 29, round: 48 } as const;

/** One after the other, each along its own way. */
export const trickling = (...ways: readonly (readonly [from: Spot, via: Spot, to: Spot])[]): ClipDefinition<SymbolName> => ({
  frames: TRICKLE.round,
  parts: ways.map((way, index): Drawn => {
    const ahead = Math.round((index * TRICKLE.round) / ways.length);
    const at = (frame: number) => dropAt(way, (frame + ahead) % TRICKLE.round);
    return { of: DROP, jump: everyFrame([0, TRICKLE.round - 1], at) };
  }),
});

function dropAt([from, via, to]: readonly [Spot, Spot, Spot], age: number) {
  const share = (start: number, end: number): number => Math.min(1, Math.max(0, (age - start) / (end - start)));
  const run = share(TRICKLE.gathered, TRICKLE.gone) ** 1.7;
  const along = (axis: 0 | 1): number => from[axis] * (1 - run) ** 2 + 2 * via[axis] * run * (1 - run) + to[axis] * run ** 2;
  const size = .3 + .7 * share(0, TRICKLE.gathered);
  return {
    x: along(0),
    y: along(1),
    scale: [size, size * (1 + run * .4)],
    alpha: share(0, 3) - share(TRICKLE.down, TRICKLE.gone),
  } as const;
}
