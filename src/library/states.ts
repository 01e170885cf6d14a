/** State clips: a figure that stands in one state at a time, one frame each, and is sent from one to another by label. */
import type { Clip } from '../kit/clip.ts';
import type { ClipDefinition, Script } from '../kit/definition.ts';
import type { ClipPart, Drawn } from './define.ts';
import type { SymbolName } from './names.ts';
import { shownOn } from './places.ts';

/** A state without a body hides the figure. Its script runs each time it is entered. */
export type State = readonly [label: string, body?: ClipPart | null, enter?: Script];

/** In the order of the frames. `over` and `under` lie in front of the bodies and behind them, on their own frames. */
export const stateClip = (
  states: readonly State[],
  { over = [], under = [] }: { over?: readonly ClipPart[]; under?: readonly ClipPart[] } = {},
): ClipDefinition<SymbolName> => ({
  frames: states.length,
  labels: Object.fromEntries(states.flatMap(([label], frame) => (label ? [[label, frame]] : []))),
  scripts: Object.fromEntries(states.flatMap(([, , enter], frame) => (frame === 0 || enter
    ? [[frame, (me: Clip) => {
      me.stop();
      enter?.(me);
    }]]
    : [])
  )),
  parts: [...over, ...states.flatMap(([, body], frame) => (body ? [{ ...body, on: frame }] : [])), ...under],
});

/** The state clip with something more in front of some of its states, by their labels. */
export const adorned = (
  states: ClipDefinition<SymbolName>,
  over: Readonly<Record<string, readonly Drawn[]>>,
): ClipDefinition<SymbolName> => ({
  ...states,
  parts: [...Object.entries(over).flatMap(([label, parts]) => shownOn(states.labels![label]!, ...parts)), ...states.parts],
});
