/** Hint bubbles: a sheet of pictures that grows into view, and calls the controller once it is up. */
import type { Clip } from '../kit/clip.ts';
import type { ClipDefinition, Place } from '../kit/definition.ts';
import type { ClipPart } from './define.ts';
import type { SymbolName } from './names.ts';

export interface Growth {
  /** Frames until the bubble is up; it stands on the last one, "end". */
  frames: number;
  from: Place;
  to: Place;
}

/** A bubble whose child `hint` is the sheet. `up` runs each time it has grown. */
export const bubble = (sheet: SymbolName, { frames, from, to }: Growth, up: () => void): ClipDefinition<SymbolName> => ({
  frames,
  labels: { end: frames - 1 },
  scripts: {
    0: (me) => me.stop(),
    [frames - 1]: (me: Clip) => {
      me.stop();
      up();
    },
  },
  parts: [{ of: sheet, name: 'hint', ...from, glide: { [frames - 1]: to } }],
});

/** One frame a message, over the picture of the bubble, which stands at `place`. */
export function hintSheet(messages: readonly Message[], place: Place): ClipDefinition<SymbolName> {
  const labels: Record<string, number> = {};
  messages.forEach(({ label }, frame) => {
    if (label) labels[label] = frame;
  });
  const places = Object.fromEntries(messages.map((message, frame) => [frame, message.bubble ?? place]));
  return {
    frames: messages.length,
    labels,
    scripts: { 0: (me) => me.stop() },
    parts: [
      ...messages.flatMap(({ shows = [] }, frame) => shows.map((part) => ({ ...part, on: frame }) as ClipPart)),
      { of: '_174', ...place, jump: places },
    ],
  };
}

export interface Message {
  label?: string;
  shows?: readonly ClipPart[];
  /** Where the bubble picture stands for this message, if not at its usual place. */
  bubble?: Place;
}
