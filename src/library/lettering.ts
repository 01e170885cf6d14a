/** Sets words as outlines: the same letters on every device, and no font to wait for. */
import { draw, type Drawing } from '../kit/drawing.ts';
import { CAPITAL, LETTERS } from './letters.ts';

/** How far it moves the pen, where its ink begins and ends, and its outline from the pen on. */
export type Letter = readonly [advance: number, left: number, right: number, outline: string];

export interface Setting {
  /** Height of the capitals. */
  size: number;
  colour: string;
  /** A broad rim of another colour behind all letters: colour and width, in the letters' units. */
  rim?: readonly [colour: string, width: number];
  /** From one baseline to the next. */
  pitch?: number;
  /** Fattens the letters all around, in their own units. */
  bold?: number;
  /** Rows stand around x 0; else they begin there. */
  centred?: true;
  /** Squeezes or stretches the whole text until its widest row is that wide. */
  width?: number;
  /** Widens the gaps between words so that every row but the last is that wide. */
  justify?: number;
}

/** The rows as a part to be placed, the first baseline at y 0. */
export function lettering(
  rows: readonly string[],
  { size, colour, rim, pitch = 0, bold = 0, centred, width, justify }: Setting,
): { of: Drawing; scale: [number, number] } {
  const down = size / (CAPITAL + bold);
  const inks = rows.map((words) => ink(words, bold));
  const across = width ? width / Math.max(...inks.map(([left, right]) => right - left + bold)) : down;
  let d = '';
  rows.forEach((words, i) => {
    const [left, right] = inks[i]!;
    const wider = justify && i < rows.length - 1 ? (justify / across - (right - left)) / (words.split(' ').length - 1) : 0;
    let pen = centred ? -(left + right) / 2 : -left;
    for (const letter of words) {
      const [advance, , , outline] = LETTERS[letter]!;
      if (outline) d += `M${Math.round(pen)} ${Math.round((i * pitch) / down)}${outline}`;
      pen += advance + bold + (letter === ' ' ? wider : 0);
    }
  });
  const words = { d, fill: colour, ...(bold && { stroke: colour, width: bold }) };
  return { of: rim ? draw({ d, stroke: rim[0], width: bold + rim[1] }, words) : draw(words), scale: [across, down] };
}

/** Where the ink of a row begins and ends. */
function ink(words: string, bold: number): [left: number, right: number] {
  let pen = 0;
  for (const letter of words) {
    if (!LETTERS[letter]) throw new Error(`The letter "${letter}" of "${words}" has not been cut: see tools/letters.ts`);
    pen += LETTERS[letter][0] + bold;
  }
  const [advance, , right] = LETTERS[words.at(-1)!]!;
  return [LETTERS[words[0]!]![1], pen - bold - advance + right];
}
