/** What hangs under the pointer while something is carried: larger than in the shop, so that the child keeps sight of it. */
import { define, picture } from '../../library/define.ts';
import { prop, takeable } from '../../library/props.ts';
import { labelledSheet } from '../../library/sheets.ts';
import { fullBag } from './bags.ts';
import type { Level1Labels } from './cast.ts';

define({
  TUTUcopy2gg: { scripts: { 0: takeable }, parts: [{ of: 'ddgdg', centred: true, x: 0, y: 40, scale: .8 }] }, // hair band
  greenpapercopy2gfgdfg: prop({ shown: [{ of: 'fhtyhg', centred: true, scale: .5 }] }), // tulle
  Symbol199: picture('tyytytr', { centred: true, scale: .3 }), // top
  Symbol188: picture('drfdgh', { centred: true, scale: .4 }), // dear necklace
  Symbol200: picture('kikluihkhi', { centred: true, scale: .25 }), // elephant costume
  remotemouseover: picture('htyh', { centred: true, scale: .333 }),
});

define({
  MOALLOBJECTcopy: labelledSheet<Level1Labels['item']>({
    drag_band: [{ of: 'TUTUcopy2gg', y: -20, scale: .5 }],
    drag_earring: [{ of: 'earringsbox', scale: 1.6 }],
    drag_peckneck: [{ of: 'necklessbox', scale: 1.5 }],
    drag_braclet: [{ of: 'braceletbox', scale: 1.8 }],
    drag_feather: [{ of: 'Bitmap5copy', centred: true, scale: .42 }],
    drag_top: [{ of: 'Symbol199' }],
    drag_necklase: [{ of: 'Symbol188' }],
    drag_elephantCost: [{ of: 'Symbol200' }],
    drag_lionCost: [{ of: 'SDFHG', centred: true, scale: .36 }],
    drag_tulle: [{ of: 'greenpapercopy2gfgdfg', scale: .8 }],
    drag_remote: [{ of: 'remotemouseover' }],
    bag: fullBag,
  }),
});
