/** Sets words as outlines: the same letters on every device, and no font to wait for. */
import type { Part } from '../kit/definition.ts';
import { draw } from '../kit/drawing.ts';

/** How far it moves the pen, where its ink begins and ends, and its outline from the pen on. */
type Letter = readonly [advance: number, left: number, right: number, outline: string];

export interface Face {
  /** How high capitals stand, in the units of the letters. */
  capital: number;
  letters: Readonly<Record<string, Letter>>;
}

export interface Setting {
  /** Height of the capitals. */
  size: number;
  /** Fattens the letters all around, by thousandths of their size. */
  bold?: number;
  /** From one baseline to the next. */
  pitch?: number;
  /** Rows are set from 0 to the right, or around 0. */
  centred?: true;
  /** Stretches every row but the last to this width by its word gaps. */
  justify?: number;
  /** Stretches the whole text so that its widest row is that wide. */
  width?: number;
  colour: string;
}

interface Row { left: number; right: number; gaps: number }

const measure = ({ letters }: Face, words: string): Row => {
  let pen = 0;
  let gaps = 0;
  for (const letter of words) {
    if (!letters[letter]) throw new Error(`The letter "${letter}" of "${words}" has not been cut: see tools/letters.ts`);
    pen += letters[letter][0];
    if (letter === ' ') gaps++;
  }
  const [first, last] = [letters[words[0]!]!, letters[words.at(-1)!]!];
  return { left: first[1], right: pen - last[0] + last[2], gaps };
};

/** The rows as a part to be placed, its first baseline at y 0. */
export function lettering(face: Face, rows: readonly string[], { size, bold = 0, pitch = 0, centred, justify, width, colour }: Setting): Pick<Part, 'of' | 'scale'> {
  const unit = size / (face.capital + bold);
  const measured = rows.map((words) => measure(face, words));
  const widest = bold + Math.max(...measured.map(({ left, right }) => right - left));
  const across = width ? width / widest : unit;
  let d = '';
  rows.forEach((words, i) => {
    const { left, right, gaps } = measured[i]!;
    const wider = justify && i < rows.length - 1 ? (justify / across - (right - left)) / gaps : 0;
    let pen = centred ? -(left + right) / 2 : -left;
    for (const letter of words) {
      const [advance, , , outline] = face.letters[letter]!;
      if (outline) d += `M${Math.round(pen)} ${Math.round((i * pitch) / unit)}${outline}`;
      pen += advance + (letter === ' ' ? wider : 0);
    }
  });
  return { of: draw({ d, fill: colour, ...(bold && { stroke: colour, width: bold }) }), scale: [across, unit] };
}
