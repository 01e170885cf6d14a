/** Names the goods of the shop while the pointer is over them. */
import { draw } from '../../kit/drawing.ts';
import { define, type Drawn } from '../../library/define.ts';
import { lettering } from '../../library/lettering.ts';
import { untouchable } from '../../library/props.ts';
import { labelledSheet } from '../../library/sheets.ts';

export type ItemName = 'top' | 'fan' | 'band' | 'tulle' | 'peckneck' | 'neck' | 'earring' | 'braclet';

/**
 * Distance from one line of text to the next, in the same units as the letter size below.
 */
const ROW = 19;
const LETTERS = 9;

/**
 * Draws a rounded box around the origin, clockwise from its left side. Half the size less 1 leaves
 * room for the outline, which is 2 wide: 64.9 by 27.9 gives a right edge of 31.45 and a bottom of
 * 12.95. Both sizes must be at least 18, or the corners of 8 would overlap.
 */
function box(width: number, height: number): string {
  const round = 8;
  const [right, bottom] = [width / 2 - 1, height / 2 - 1];
  const corner = (across: number, down: number): string => `a${round} ${round} 0 0 1 ${across * round} ${down * round}`;
  const upperHalf = `M${-right} ${round - bottom}${corner(1, -1)}H${right - round}${corner(1, 1)}`;
  return `${upperHalf}V${bottom - round}${corner(-1, 1)}H${round - right}${corner(-1, -1)}Z`;
}

/**
 * The text comes first and so lies over the box. Its y centres the rows: one row gives 4.5, two
 * give (9 - 19) / 2 = -5. The box is not measured from the text, so longer wording needs new
 * sizes.
 */
const tip = (rows: readonly string[], width: number, height: number): Drawn[] => [
  { ...lettering(rows, { size: LETTERS, pitch: ROW, centred: true, colour: '#1f3312' }), y: (LETTERS - (rows.length - 1) * ROW) / 2 },
  { of: draw({ d: box(width, height), fill: '#f1fbd3', stroke: '#3f7a35', width: 2 }) },
];

define({
  // It stays where the pointer last was: a tap on what it covers must still reach that.
  Mc_Tool: labelledSheet<ItemName>({
    top: tip(['The top'], 64.9, 27.9),
    fan: tip(['Feathers', 'fan'], 75.9, 49.7),
    band: tip(['Headband'], 73.5, 25.3),
    tulle: tip(['Tulle'], 53.7, 24.2),
    peckneck: tip(['Peacock', 'necklace'], 79.7, 50.3),
    neck: tip(['Necklace'], 71.9, 25.7),
    earring: tip(['Earrings'], 68.5, 25.3),
    braclet: tip(['Bracelet'], 70.1, 26.7),
  }, untouchable),
});
