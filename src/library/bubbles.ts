/** Hint bubbles: a sheet of pictures that grows into view, and calls the controller once it is up. */
import type { ClipDefinition, Mask, Place } from '../kit/definition.ts';
import { outline } from '../kit/drawing.ts';
import type { Drawn } from './define.ts';
import type { SymbolName } from './names.ts';

export interface Growth {
  /** Frames until the bubble is up; it stands on the last one, "end". */
  frames: number;
  from: Place;
  to: Place;
}

/** How Pimsy's bubble grows from level 2 on. */
export const GROWTH: Growth = {
  frames: 10,
  from: { x: -216.3, y: -99.8, scale: .471, alpha: 0 },
  to: { x: -181.1, y: -141.8, scale: 1, alpha: 1 },
};

/** A bubble whose child `hint` is the sheet. `up` runs each time it has grown. */
export const bubble = (sheet: SymbolName, { frames, from, to }: Growth, up: () => void): ClipDefinition<SymbolName> => ({
  frames,
  labels: { end: frames - 1 },
  scripts: {
    0: (me) => me.stop(),
    [frames - 1](me) {
      me.stop();
      up();
    },
  },
  parts: [{ of: sheet, name: 'hint', ...from, glide: { [frames - 1]: to } }],
});

/** One frame a message, over the picture of the bubble, which stands at `place`: `hintSheet<Level1Labels['hint']>(...)`. */
export function hintSheet<Label extends string = never>(
  messages: readonly Message<NoInfer<Label>>[],
  place: Place,
): ClipDefinition<SymbolName> {
  const labels: Record<string, number> = {};
  messages.forEach(({ label }, frame) => {
    if (label) labels[label] = frame;
  });
  const places = Object.fromEntries(messages.map((message, frame) => [frame, { turn: 0, ...message.bubble ?? place }]));
  return {
    frames: messages.length,
    labels,
    scripts: { 0: (me) => me.stop() },
    parts: [
      ...messages.flatMap(({ shows = [] }, frame) => shows.map((part) => ({ ...part, on: frame }))),
      { of: '_174', ...place, jump: places },
    ],
  };
}

export interface Message<Label extends string> {
  label?: Label | 'blank';
  shows?: readonly Drawn[];
  /** Where the bubble picture stands for this message, if not at its usual place. */
  bubble?: Place;
}

/** In the middle of the bubble's white, unless the part says otherwise. */
export const inBubble = (part: Drawn): Drawn => ({ x: -1, y: -17, ...part });

/** Where the lower edge of the white cuts off those who look out of the bubble: how far below their own origin. */
export const cutBelow = (y: number): Mask => ({ of: outline(`M-400 -400H400V${y - 4}Q200 ${y} 0 ${y}T-400 ${y - 4}Z`) });
