/** The boards with something to read aloud: the instructions, and what each level asks. */
import { draw, rectangle } from '../kit/drawing.ts';
import { type ClipPart, define } from '../library/define.ts';
import { lettering } from '../library/lettering.ts';
import { screenLinkBar } from '../library/link-bar.ts';
import type { SymbolName } from '../library/names.ts';
import { INSTRUCTIONS, LEVELS } from './texts.ts';

/**
 * Shared by the reading rows of both screens; the headings set colours of their own.
 */
const DARK_BLUE = '#000066';

/**
 * Both screens spread this same object in behind their lettering, and the texts' x and y are set
 * to suit its place. Moving or scaling it means shifting every text and heading too.
 */
const BOARD: ClipPart = { of: '_519', x: 107.2, y: 77.4, scale: 1.053 };

/** Darkens the level's place behind the board. */
const shade = draw(
  { d: rectangle(-416, -253, 832.1, 506), fill: 'rgba(48,48,48,0.6)' },
  { d: rectangle(-416, -253, 832.1, 506.1), stroke: 'rgba(0,0,0,0.4)', width: 1 },
);

/** Living room, craft room, bedroom and theatre. */
const places: readonly { of: SymbolName; x?: number; y?: number; scale?: number }[] = [
  { of: 'step1bg', x: -8, y: -4.8, scale: 1.02 },
  { of: 'step2bg', x: -8, y: -4.8, scale: 1.02 },
  { of: 'step3bg', x: -8, y: -4.8, scale: 1.02 },
  { of: '_521' },
];

// Parts stand from front to back: lettering before the board, the board before the shade, the
// place last. In LevelInstruction a level's index is also its frame, so LEVELS[2] is seen on frame
// 2, under the heading “Level 3” and before places[2]. LEVELS alone sets the number of frames; a
// level added there needs an entry at the same index in places, or its board stands before no
// room.
define({
  Instruction: {
    parts: [
      ...screenLinkBar,
      { ...lettering(INSTRUCTIONS, { size: 10.9, pitch: 19.3, justify: 385.5, colour: DARK_BLUE }), x: 224.6, y: 198 },
      { of: 'Symbol71', name: 'BtnBack', x: 668, y: 108.9 },
      { ...lettering(['Instructions'], { size: 25.3, bold: 90, centred: true, width: 179.3, colour: '#0033FF' }), x: 417, y: 162 },
      { of: 'bodyBabynormalwithfancopy', x: 100, y: 330, scale: .53 },
      BOARD,
      { of: '_518', x: -8, y: -4.8, scale: 1.02 }, // the dressing room
    ],
  },

  /** One frame a level. */
  LevelInstruction: {
    frames: LEVELS.length,
    parts: [
      ...screenLinkBar,
      { of: 'Symbol69', name: 'BtnStart', x: 719.4, y: 410.5 },
      ...LEVELS.flatMap(({ rows, x, y, size, pitch, justify }, level): ClipPart[] => [
        { ...lettering([`Level ${level + 1}`], { size: 25.6, bold: 90, centred: true, colour: '#000000' }), x: 418.9, y: 163, on: level },
        { ...lettering(rows, { size, pitch, justify, colour: DARK_BLUE }), x, y, on: level },
      ]),
      BOARD,
      { of: shade, x: 396.1, y: 239.1 },
      ...places.map((place, level) => ({ ...place, on: level })),
    ],
  },
});
