/** Where the hint hand points in level 3: frames of `Step3hand`. */
import type { HintHand } from '../../controller/levels.ts';
import type { Level3Labels, Step3 } from './cast.ts';

const PARKED = 0;
const PIMSY_STANDING = 10;
const PIMSY_ON_STOOL = 14;
const PIMSYS_FACE = 20;

export const hand: HintHand<Step3, Level3Labels> = {
  hint: {
    h_script: 1,
    h_tray: { at: 3, opens: ['picktray'] },
    h_askchair: 5,
    h_askfloor: 7,
    h_askeat: 7,
    h_dress: 9,
    h_makeupchair: PIMSY_STANDING,
    h_opendoor: 12,
    h_dryer: 13,
    h_band: 15,
    h_clickpimsy: PIMSY_ON_STOOL,
    h_askfloor1: PIMSY_ON_STOOL,
    h_brush: 16,
    h_necklase: PARKED,
    h_braclet: PARKED,
    h_earring: PARKED,
    h_tatto: PARKED,
    h_removetatto: 22,
    h_turnpimsy: PIMSY_STANDING,
    h_fan: 18,
    h_bow: 19,
    h_turnpimsy1: PIMSY_STANDING,
    h_shoe: { at: 21, opens: ['pickshoe'] },
  },
  carrying: [
    { load: 'drag_script', hint: 'h_script', at: 2 },
    { load: 'drag_tray', hint: 'h_tray', at: 4 },
    { load: 'Dbaby', hint: 'h_askchair', at: 6 },
    { load: 'Dbaby', hint: 'h_askfloor', at: 8 },
    { load: 'Dbaby', hint: 'h_askfloor1', at: 8 },
    { load: 'drag_dress', hint: 'h_dress', at: PIMSY_STANDING },
    { load: 'drag_fan', hint: 'h_fan', at: PIMSY_STANDING },
    { load: 'drag_bow', hint: 'h_bow', at: PIMSY_STANDING },
    { load: 'shoe', hint: 'h_shoe', at: PIMSY_STANDING },
    { load: 'Dbaby', hint: 'h_makeupchair', at: 11 },
    { load: 'drag_dryer', hint: 'h_dryer', at: PIMSY_ON_STOOL },
    { load: 'drag_band', hint: 'h_band', at: PIMSY_ON_STOOL },
    { load: 'drag_brush', hint: 'h_brush', at: 17 },
    { load: 'drag_necklase', hint: 'h_necklase', at: PIMSYS_FACE },
    { load: 'drag_braclet', hint: 'h_braclet', at: PIMSYS_FACE },
    { load: 'drag_earring', hint: 'h_earring', at: PIMSYS_FACE },
    { load: 'drag_tatto', hint: 'h_tatto', at: PIMSYS_FACE },
  ],
};
