/** Eyes on a clock of their own: every figure shuts them once near the start of the loop. */
import type { ClipDefinition, Key, Mask, Place, Span } from '../kit/definition.ts';
import type { Drawn } from './define.ts';
import { type Keys, spansOf } from './keys.ts';
import type { SymbolName } from './names.ts';

type Lid = 'open' | 'half' | 'closed';

/** The frame on which each lid comes. */
export type Rhythm = Keys<Lid>;
export const HALF_CLOSED = [4, 5] as const;
export const CLOSED = [6, 9] as const;
const QUICK: Rhythm = { 0: 'open', [HALF_CLOSED[0]]: 'half', [CLOSED[0]]: 'closed', [CLOSED[1] + 1]: 'open' };

export interface Eye {
  /** The eye without its iris: open, half closed, closed. */
  lids: readonly [open: Drawn, half: Drawn, closed: Drawn];
  /** What the iris is seen through while the eye is open and half closed. */
  openings: readonly [open: Mask, half: Mask];
  iris: Drawn;
  /** Where the iris stands on the half closed frames, if it moves. */
  nudged?: Place;
  /** Later places of the iris, by the frame on which it jumps there. */
  glance?: Keys<Key | 'rest'>;
  brow: Drawn;
  /** The brow with each lid after the first, in their order; at rest with those left out. */
  lowered: readonly Place[];
}

/** `over` lies in front of the eyes on every frame: tears, paint. */
export function blink(frames: number, eyes: readonly Eye[], over: readonly Drawn[] = [], rhythm = QUICK): ClipDefinition<SymbolName> {
  const steps = Object.entries(rhythm).map(([frame, lid]) => ({ frame: +frame, lid }));
  const on = (lid: Lid): Span[] => spansOf(rhythm, frames).filter(({ value }) => value === lid).map((span) => span.on);
  const keys = (place: (lid: Lid, i: number) => Place | undefined) =>
    Object.fromEntries(steps.slice(1).map(({ frame, lid }, i) => [frame, place(lid, i) ?? 'rest']));
  return {
    frames,
    parts: [
      ...over,
      ...eyes.map(({ brow, lowered }) => ({ ...brow, jump: keys((_, i) => lowered[i]) }) as Drawn),
      ...eyes.map(({ iris, nudged, glance, openings }) =>
        ({
          ...iris,
          on: [...on('open'), ...on('half')],
          jump: { ...keys((lid) => (lid === 'half' ? nudged : undefined)), ...glance },
          mask: [{ ...openings[0], on: on('open') }, { ...openings[1], on: on('half') }],
        }) as Drawn
      ),
      ...eyes.flatMap(({ lids: [open, half, closed] }) =>
        [{ ...open, on: on('open') }, { ...half, on: on('half') }, { ...closed, on: on('closed') }] as Drawn[]
      ),
    ],
  };
}
