/**
 * Cuts the letters that the game draws out of their font, as outlines: no font has to load for them.
 * To be run again when a text needs a letter that src/library/letters.ts lacks.
 *
 *   npx tsx tools/letters.ts
 */
import { readFileSync, writeFileSync } from 'node:fs';
import opentype, { type PathCommand } from 'opentype.js';
import { root } from './folders.ts';

const FONT = 'node_modules/@fontsource/fredoka/files/fredoka-latin-500-normal.woff';
const CUT = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789.,:!?&-'’“”©–()_ ";

const file = readFileSync(root + FONT);
const font = opentype.parse(file.buffer.slice(file.byteOffset, file.byteOffset + file.byteLength));
const letters = [...CUT].map((letter) => {
  const glyph = font.charToGlyph(letter);
  const { x1, x2 } = glyph.getBoundingBox();
  return `  ${JSON.stringify(letter)}: [${[glyph.advanceWidth!, x1, x2].map(Math.round).join(', ')}, '${relative(glyph.path.commands)}'],`;
});

writeFileSync(
  `${root}src/library/letters.ts`,
  `/** Cut out of Fredoka (SIL Open Font License) by tools/letters.ts. */
import type { Letter } from './lettering.ts';

/** How high capitals stand, in the units of the letters. */
export const CAPITAL = ${Math.round(font.charToGlyph('L').getBoundingBox().y2)};

export const LETTERS: Readonly<Record<string, Letter>> = {
${letters.join('\n')}
};
`,
);

/** The outline in steps from wherever the pen stands, y down: so a letter can be set anywhere by one move. */
function relative(commands: readonly PathCommand[]): string {
  let [x, y, startX, startY] = [0, 0, 0, 0];
  const step = (toX: number, toY: number): string => `${Math.round(toX) - x} ${-Math.round(toY) - y}`;
  return commands.map((command) => {
    if (command.type === 'Z') {
      [x, y] = [startX, startY];
      return 'z';
    }
    const end = step(command.x, command.y);
    if (command.type === 'L' && end === '0 0') return '';
    const bends = command.type === 'Q'
      ? [step(command.x1, command.y1)]
      : command.type === 'C'
      ? [step(command.x1, command.y1), step(command.x2, command.y2)]
      : [];
    [x, y] = [Math.round(command.x), -Math.round(command.y)];
    if (command.type === 'M') [startX, startY] = [x, y];
    return command.type.toLowerCase() + [...bends, end].join(' ');
  }).join('').replaceAll(' -', '-');
}
