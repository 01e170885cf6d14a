/** Where the hint hand points in level 1: frames of `Step1hand`. */
import type { HintHand } from '../../controller/levels.ts';
import type { Level1Labels, Step1 } from './cast.ts';

const PARKED = 0;
const BAG = 9;

export const hand: HintHand<Step1, Level1Labels> = {
  hint: {
    h_remote: 1,
    h_change: 2,
    h_elephant: 4,
    h_lion: 6,
    h_lionpimsy: PARKED,
    h_top: { at: 13, called: true },
    h_askshop: 5,
    h_band: 12,
    h_earring: 14,
    h_peckneck: 15,
    // The places at the counter lie over Pimsy, who is to be shown the necklace.
    h_necklase: { at: 16, hide: ['dropmom3', 'droppimsy3'] },
    h_braclet: 17,
  },
  mhint: {
    h_asklist: 3,
    h_askshop: 3,
    h_feather: 10,
    h_tulle: 11,
    h_cashier: 19,
    h_askbag: { at: PARKED, opens: ['pickbag'] },
    h_askcash: 21,
    h_bag: { opens: ['dropbag'] },
  },
  carrying: [
    { load: 'drag_remote', hint: 'h_remote', at: 2 },
    { load: 'drag_elephantCost', hint: 'h_elephant', at: 5 },
    { load: 'drag_lionCost', hint: 'h_lion', at: 5 },
    { load: 'drag_lionCost', hint: 'h_lionpimsy', at: 6 },
    { load: 'Dmom', mhint: 'h_askshop', at: 7 },
    { load: 'Dbaby', hint: 'h_askshop', at: 8 },
    { load: 'drag_feather', mhint: 'h_feather', at: BAG },
    { load: 'drag_tulle', mhint: 'h_tulle', at: BAG },
    { load: 'drag_band', hint: 'h_band', at: BAG },
    { load: 'drag_top', hint: 'h_top', at: BAG },
    { load: 'drag_earring', hint: 'h_earring', at: BAG },
    { load: 'drag_peckneck', hint: 'h_peckneck', at: BAG },
    { load: 'drag_braclet', hint: 'h_braclet', at: BAG },
    { load: 'drag_necklase', hint: 'h_necklase', at: 18 },
    { load: 'Dboth', mhint: 'h_cashier', at: 20 },
    { load: 'bag', mhint: 'h_askbag', at: 22 },
  ],
};
