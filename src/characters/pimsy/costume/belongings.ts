/** Pimsy's things while she doesn't wear them: bought in the shop, put on in the morning, and taken along to the theatre. */
import { define, type Drawn, picture } from '../../../library/define.ts';
import { place } from '../../../library/places.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { LEGS } from './limbs.ts';
import { BODICE } from './pieces.ts';

/** How far below her mouth she wears the middle of the dress. */
const WAIST = 64.4;
const puff = (side: -1 | 1): Drawn => place('_286', side * 39, -21, .55, { centred: true, turn: side * -32 });
const leggings = [LEGS.shinLeft, LEGS.shinRight, LEGS.thighLeft, LEGS.thighRight].map((leg: Drawn) => ({ ...leg, y: leg.y! - WAIST }));

const HANDLE = place('_319_', -13.9, -14.8, .508);
/** As it is carried. */
export const BRUSH = { scale: 1.5, turn: -50 } as const;

define({
  earringsbox: picture('fggfg', { centred: true, scale: .27 }),
  braceletbox: picture('dgdfgf', { centred: true, scale: .219 }),
  necklessbox: picture('ddfdg', { centred: true, scale: .27 }),

  /** The costume just as she will wear it. */
  Symbol109: { parts: [place('tulle1', 0, 90.7), ...BODICE, puff(-1), puff(1), ...leggings] },
  /** Her shoes. */
  Symbol110: { parts: [place('_364_', -22, 6, .831, { centred: true }), place('_364_', 24, -8, .831, { centred: true })] },

  /** The brush: clean, and with colour on it. */
  Greeneyeshcopy: poseSheet(2, [
    [place('_320_', -14.4, -38.1, [.446, .483]), HANDLE],
    [place('_322_', -15.9, -41, [.405, .449]), place('_321_', -17.5, -38.1, [.43, .483]), HANDLE],
  ]),
  Symbol107: picture('Greeneyeshcopy', { frame: 0, ...BRUSH }),
});
