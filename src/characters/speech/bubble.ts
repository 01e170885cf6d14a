/** The speech bubble: each frame is one spoken line, which a talking clip holds or switches to. */
import type { Key, Place } from '../../kit/definition.ts';
import { define, type Drawn } from '../../library/define.ts';
import { lettering } from '../../library/lettering.ts';
import { type Line, LINES } from './lines.ts';

/** Lines show from their first row's baseline on; rows stand this many letter heights apart. */
const PITCH = 1.82;

const words = ({ rows, size, text: [left, top, right], reversed }: Line) => ({
  ...lettering(rows, { size, pitch: PITCH * size, bold: 40, centred: true, width: .97 * (right - left), colour: '#000066' }),
  x: (left + right) / 2,
  y: top + size,
  ...(reversed && ({ skew: [0, 180] } satisfies Place)),
});

const picture = ({ bubble: [x, y, across, down] = [73.3, -15.8, 1.66, 1.68], flipped }: Line): Key => ({
  x,
  y,
  scale: [across, down],
  skew: [0, flipped ? 180 : 0],
});

export type LineName = Exclude<keyof typeof LINES, 'unused'>;
export const frameOf = (line: LineName): number => Object.keys(LINES).indexOf(line);

/** The bubble with one line in it, as a part of a talking clip. */
export const speech = (line: LineName, place: Omit<Drawn, 'of' | 'frame'>): Drawn => ({ of: 'h4copy4', frame: frameOf(line), ...place });

const lines = Object.values<Line | null>(LINES);
const spoken = lines.flatMap((line, frame) => (line ? [{ line, frame }] : []));

define({
  textbox: { parts: [{ of: '_118', x: -96.4, y: -55.1, scale: .664 }] },
  h4copy4: {
    frames: lines.length,
    parts: [
      ...spoken.map(({ line, frame }) => ({ ...words(line), on: frame })),
      {
        of: 'textbox',
        on: spoken.map(({ frame }) => [frame, frame] as const),
        jump: Object.fromEntries(spoken.map(({ line, frame }) => [frame, picture(line)])),
      },
    ],
  },
});
