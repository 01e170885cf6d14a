/**
 * Cuts the letters that the game draws out of their fonts, as outlines: no font has to load for them.
 * To be run again when a text needs a letter that src/library/letters.ts lacks.
 *
 *   npx tsx tools/letters.ts
 */
import { readFileSync, writeFileSync } from 'node:fs';
import opentype, { type PathCommand } from 'opentype.js';
import { root } from './headless.ts';

const FACES = {
  /** All that is read and said; the drawing makes it bolder where it has to be. */
  plain: { font: 'fredoka', weight: 500, letters: 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789.,:!?&-\'’“” ' },
  /** The festive line of the level-up panel. */
  script: { font: 'pacifico', weight: 400, letters: 'Level Up' },
};

const faces = Object.entries(FACES).map(([name, { font, weight, letters }]) => {
  const file = readFileSync(`${root}node_modules/@fontsource/${font}/files/${font}-latin-${weight}-normal.woff`);
  const face = opentype.parse(file.buffer.slice(file.byteOffset, file.byteOffset + file.byteLength));
  const cut = [...new Set(letters)].map((letter) => {
    const glyph = face.charToGlyph(letter);
    const { commands } = glyph.path;
    const { x1, x2 } = glyph.getBoundingBox();
    return `    ${JSON.stringify(letter)}: [${Math.round(glyph.advanceWidth!)}, ${Math.round(x1)}, ${Math.round(x2)}, '${relative(commands)}'],`;
  });
  const capital = Math.round(face.charToGlyph('L').getBoundingBox().y2);
  return `export const ${name}: Face = {\n  capital: ${capital},\n  letters: {\n${cut.join('\n')}\n  },\n};\n`;
});

writeFileSync(`${root}src/library/letters.ts`, `/** Cut out of Fredoka and Pacifico (both under the SIL Open Font License) by tools/letters.ts. */
import type { Face } from './lettering.ts';

${faces.join('\n')}`);

/** The outline in steps from wherever the pen stands, y down: so a letter can be set anywhere by one move. */
function relative(commands: readonly PathCommand[]): string {
  let [x, y, startX, startY] = [0, 0, 0, 0];
  const step = (toX: number, toY: number): string => `${Math.round(toX) - x} ${-Math.round(toY) - y}`;
  return commands.map((command) => {
    if (command.type === 'L' && Math.round(command.x) === x && -Math.round(command.y) === y) return '';
    if (command.type === 'Z') {
      [x, y] = [startX, startY];
      return 'z';
    }
    const bends = command.type === 'Q' ? [step(command.x1, command.y1)] : command.type === 'C' ? [step(command.x1, command.y1), step(command.x2, command.y2)] : [];
    const drawn = command.type.toLowerCase() + [...bends, step(command.x, command.y)].join(' ');
    [x, y] = [Math.round(command.x), -Math.round(command.y)];
    if (command.type === 'M') [startX, startY] = [x, y];
    return drawn;
  }).join('').replaceAll(' -', '-');
}
