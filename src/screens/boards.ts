/** The boards with something to read aloud: the instructions, and what each level asks. */
import { draw, rectangle } from '../kit/drawing.ts';
import { define, type ClipPart } from '../library/define.ts';
import { lettering } from '../library/lettering.ts';
import { screenLinkBar } from '../library/link-bar.ts';
import type { SymbolName } from '../library/names.ts';
import { INSTRUCTIONS, LEVELS } from './texts.ts';

const DARK_BLUE = '#000066';

/** Drawn over the end of Pimsy's arm, which shows no fingers of its own: a small closed hand. */
const HAND = 'M-3.4 4.2C-4.4 1.6-3.8-2.4-1.6-4.4C0-5.8 2.6-5.4 3.2-3.6C3.9-1.4 3.6 2 2.4 4C1.2 5.8-2.6 6-3.4 4.2Z';
const hand: ClipPart[] = [
  { of: draw({ d: HAND, stroke: 'rgba(102,0,0,0.302)', hairline: true }), x: 154.4, y: 348.6 },
  { of: draw({ d: HAND, fill: { linear: [8.7, -34.4, 2.3, 6.6], stops: [[0, '#FDE7DA'], [1, '#F5B2A9']] } }), x: 154.2, y: 348.1 },
  { of: draw({ d: HAND, fill: { radial: [2.8, -0.4, 0, 2.8, -0.4, 7.6], stops: [[0, '#FDE7DA'], [0.329, '#FDE7DA'], [1, '#F5B2A9']] } }), x: 154.7, y: 349 },
];

/** Darkens the level's place behind the board. */
const shade = draw(
  { d: rectangle(-416, -253, 832.1, 506), fill: 'rgba(48,48,48,0.6)' },
  { d: rectangle(-416, -253, 832.1, 506.1), stroke: 'rgba(0,0,0,0.4)', width: 1 },
);

const places: readonly { of: SymbolName; x?: number; y?: number; scale?: number }[] = [
  { of: 'step1bg', x: -8, y: -4.8, scale: 1.02 },
  { of: 'step2bg', x: -8, y: -4.8, scale: 1.02 },
  { of: 'step3bg', x: -8, y: -4.8, scale: 1.02 },
  { of: '_521' },
];

define({
  Instruction: {
    parts: [
      ...screenLinkBar,
      { ...lettering(INSTRUCTIONS, { size: 10.9, pitch: 19.3, justify: 385.5, colour: DARK_BLUE }), x: 223, y: 194.4 },
      { of: 'Symbol71', name: 'BtnBack', x: 629.6, y: 108.9 },
      { ...lettering(['Instructions'], { size: 25.3, bold: 90, centred: true, width: 179.3, colour: '#0033FF' }), x: 413.3, y: 152.1 },
      { of: '_519', x: 106.7, y: 77.4, scale: 1.053 },
      ...hand,
      { of: 'bodyBabynormalwithfancopy', x: 105.4, y: 326.3, scale: 0.472, pivot: [0.1, 0] },
      { of: '_518', x: -8, y: -4.8, scale: 1.02 },
    ],
  },

  /** One frame a level. */
  LevelInstruction: {
    frames: LEVELS.length,
    parts: [
      ...screenLinkBar,
      { of: 'Symbol69', name: 'BtnStart', x: 719.4, y: 410.5 },
      ...LEVELS.flatMap(({ rows, x, y, size, pitch, justify }, level): ClipPart[] => [
        { ...lettering([`Level ${level + 1}`], { size: 25.6, bold: 90, centred: true, colour: '#000000' }), x: 418.9, y: 158.5, on: level },
        { ...lettering(rows, { size, pitch, justify, colour: DARK_BLUE }), x, y, on: level },
      ]),
      { of: '_519', x: 107.7, y: 77.4, scale: 1.053 },
      { of: shade, x: 396.1, y: 239.1 },
      ...places.map((place, level) => ({ ...place, on: level })),
    ],
  },
});
