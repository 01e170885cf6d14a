/** The credits: everybody whose work is in the game, in one picture. */
import { credits as music } from '../../audio/credits.ts';
import { single } from '../kit/cut.ts';
import { group, type Ink, place } from '../kit/ink.ts';
import { box, heart } from '../kit/outlines.ts';
import { cast, pool, rect, shape } from '../kit/solid.ts';
import { goldWords, plainWords } from './words.ts';

/** What we thank for, and whom. The full notices are in LICENCES.md. */
const THANKS: readonly (readonly [forWhat: string, ...whose: string[]])[] = [
  ['The music', music.join(' ')],
  ['The letters', 'Fredoka, by The Fredoka Project Authors', 'Pacifico, by The Pacifico Project Authors', '(SIL Open Font License)'],
];

/** Longest row of the panel, in letters. */
const ROW = 46;
/**
 * Fills each row with as many words as fit. A row of exactly 46 letters still fits; one more opens
 * a new row. A single longer word is never cut, but gets a row of its own, and an empty line gives
 * one empty row.
 */
const rowsOf = (line: string): string[] =>
  line.split(' ').reduce<string[]>((rows, word) => {
    const last = rows.at(-1);
    return last !== undefined && `${last} ${word}`.length <= ROW ? [...rows.slice(0, -1), `${last} ${word}`] : [...rows, word];
  }, []);

function credits(ink: Ink): string {
  // Steps by fixed fractions scatter the hearts without chance, so the picture comes out the same
  // each time. Heart 0 is at 80, 24, turned by -25, and heart 1 near 684, 298, turned by -22.
  const hearts = Array.from({ length: 26 }, (_, i) => {
    const [x, y] = [800 * ((i * .7548777 + .1) % 1), 480 * ((i * .5698403 + .05) % 1)];
    return group(shape(heart(0, 0, 13 + (i % 4) * 5), '#fff', .3), place(x, y, (i * 53) % 50 - 25));
  }).join('');
  const paper = box(206, 104, 444, 340, 28);
  // A running baseline, moved on by each text as it is made, so titles and names must be built in
  // reading order. The first title stands at 176 and its first name at 200. With three rows for
  // the letters, the last row is at 302 plus 24 for each row of music: five rows end at 422, above
  // the paper's end at 435.
  let y = 142;
  const texts = THANKS.map(([forWhat, ...whose]) => {
    y += 34;
    const title = plainWords(forWhat, 428, y, '#e2417f', { size: 19, bold: 50 });
    const names = whose.flatMap(rowsOf).map((line) => plainWords(line, 428, y += 24, '#3b2a6e', { size: 12 }));
    y += 20;
    return title + names.join('');
  }).join('');
  return rect(0, 0, 800, 480, ink.linear(0, 0, 0, 480, ['#ffd9e8', '#ffc2dc', '#e9c9ff'])) + hearts +
    ink.glow(400, 250, 420, 260, '#fffbe8', .8) +
    cast(ink, paper, { dx: 0, dy: 8, blur: 7, opacity: .28, colour: '#7a2a70' }) +
    shape(paper, ink.linear(0, 104, 0, 444, ['#cfb0ff', '#8a5ce0'])) +
    ink.soft(box(215, 113, 426, 322, 20), {
      fill: ink.linear(0, 113, 0, 435, ['#fffdf6', '#fdf1e8']),
      edge: { colour: '#d9a98a', width: 10, blur: 4, opacity: .35 },
    }) +
    texts + goldWords(ink, 'Thank you!', 428, 78, { size: 44, bold: 60, turn: -2 }) +
    pool(ink, 110, 438, 62, 10, { opacity: .4, colour: '#7a2a70' });
}

single({ credit_screen800X480: credits });
