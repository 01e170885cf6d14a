/** The boards with something to read aloud: the instructions, and what each level asks. */
import { draw, rectangle } from '../kit/drawing.ts';
import { type ClipPart, define } from '../library/define.ts';
import { lettering } from '../library/lettering.ts';
import { screenLinkBar } from '../library/link-bar.ts';
import type { SymbolName } from '../library/names.ts';
import { INSTRUCTIONS, LEVELS } from './texts.ts';

const DARK_BLUE = '#000066';

/** A rounded stick: the fingers of a small hand. */
function stick(x0: number, y0: number, x1: number, y1: number, r: number): string {
  const long = Math.hypot(x1 - x0, y1 - y0);
  const [dx, dy] = [((y1 - y0) / long) * r, ((x0 - x1) / long) * r];
  return `M${x0 + dx} ${y0 + dy}L${x1 + dx} ${y1 + dy}A${r} ${r} 0 0 1 ${x1 - dx} ${y1 - dy}L${x0 - dx} ${y0 - dy}A${r} ${r} 0 0 1 ${
    x0 + dx
  } ${y0 + dy}Z`;
}

/** Pimsy's arm beside the board ends at the wrist: her hand is drawn here, open toward the words. */
const FINGERS = stick(0, 4, -2.2, -3.2, 1.5) + stick(1.4, 3.4, 0.9, -4.6, 1.5) + stick(2.8, 3.6, 4.1, -3.8, 1.5) +
  stick(3.8, 4.6, 6.8, -1.4, 1.4);
const PALM = stick(0.2, 4.6, 2.9, 4.8, 3.1);
const hand: ClipPart[] = [
  { of: draw({ d: 'M-0.6-0.6L-0.1 2.2M2.4-1L2.2 2M4.9-0.2L3.9 2.4', stroke: 'rgba(102,0,0,0.302)', hairline: true }), x: 154, y: 348.6 },
  {
    of: draw({ d: PALM, fill: { radial: [1, 3.6, 0, 1.6, 4.6, 5], stops: [[0, '#FFE9DA'], [0.5, '#FFDFCA'], [1, '#FFD3B8']] } }),
    x: 154,
    y: 348.6,
  },
  { of: draw({ d: FINGERS, fill: { linear: [0, -6, 1, 5], stops: [[0, '#FFEBDD'], [1, '#FFD3B8']] } }), x: 154, y: 348.6 },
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
