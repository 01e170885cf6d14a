/** State clips: a figure that stands in one state at a time, one frame each, and is sent from one to another by label. */
import type { Clip } from '../kit/clip.ts';
import type { ClipDefinition, Script } from '../kit/definition.ts';
import type { ClipPart, Drawn } from './define.ts';
import { everyFrame } from './keys.ts';
import type { ClipName, SymbolName } from './names.ts';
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

/** The frame of a state. No type knows the labels, so a wrong one fails here, as the game is built. */
export function frameOf({ labels = {} }: ClipDefinition<SymbolName>, label: string): number {
  if (!Object.hasOwn(labels, label)) throw new Error(`There is no state "${label}", only ${Object.keys(labels).join(', ')}`);
  return labels[label]!;
}

/** The state clip with something more in front of some of its states, by their labels. */
export const adorned = (
  states: ClipDefinition<SymbolName>,
  over: Readonly<Record<string, readonly Drawn[]>>,
): ClipDefinition<SymbolName> => ({
  ...states,
  parts: [...Object.entries(over).flatMap(([label, parts]) => shownOn(frameOf(states, label), ...parts)), ...states.parts],
});

/** A loop that is not entered at once. `way` is seen first and ends as the loop stands by then, which keeps its time unseen. */
export function ledInto(loop: ClipName, { frames = 1, parts }: ClipDefinition<SymbolName>): ClipDefinition<SymbolName> {
  return {
    frames: frames + 1,
    scripts: { [frames]: (me) => me.stop() },
    parts: [
      ...parts.map((part) => ({ ...part, on: part.on ?? [0, frames - 1] as const })),
      { of: loop, alpha: 0, jump: { [frames]: { alpha: 1 } } },
    ],
  };
}

/** A clip made by `ledInto`, and the states from which its way sets out. After any other it shows its loop at once. */
type Way = readonly [clip: ClipName, ...after: string[]];

/** The state clip with ways into some of its states, by their labels. */
export function eased(states: ClipDefinition<SymbolName>, ways: Readonly<Record<string, Way>>): ClipDefinition<SymbolName> {
  const byFrame = new Map(Object.entries(ways).map(([label, way]) => [frameOf(states, label), way]));
  for (const [, ...after] of byFrame.values()) for (const label of after) frameOf(states, label);
  const lastState = new WeakMap<Clip, string | null>();
  const entering = (frame: number): Script => (me) => {
    const [clip, ...after] = byFrame.get(frame) ?? [];
    const body = clip && (me.children as Clip[]).find(({ symbol }) => symbol === clip);
    if (body && !after.includes(lastState.get(me)!)) body.gotoAndStop(body.totalFrames - 1);
    lastState.set(me, me.currentLabel);
    states.scripts![frame]?.(me);
  };
  return {
    ...states,
    scripts: everyFrame([0, states.frames! - 1], entering),
    parts: states.parts.map((part) => {
      const way = byFrame.get(part.on as number);
      return way ? { ...part, of: way[0] } : part;
    }),
  };
}
