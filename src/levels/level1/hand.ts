/** Where the hint hand points in level 1. */
import type { HintHand } from '../../controller/levels.ts';
import { define } from '../../library/define.ts';
import { hintHand, type Target, type Targets } from '../../library/hands.ts';
import type { Level1Labels, Step1 } from './cast.ts';

/**
 * `satisfies` keeps the names of the places, and the type of `hand` is derived from them, so a
 * misspelt place does not compile. Places are shared: `bag` serves seven of the loads below, and
 * moving it moves the hand for all of them.
 */
const targets = {
  remote: [707, 279, 58, 'over'],
  pimsyAtHome: [285, 247],
  motherAtTheDoor: [458, 178],
  elephant: [566, 192],
  pimsyAtTheDoor: [375, 232, 11, 'over'],
  lion: [511, 118],
  mothersPlace: [477, 305, 111],
  pimsysPlace: [378, 280, 96],
  bag: [213, 355, 78],
  feathers: [111, 207, 169],
  tulle: [123, 287, 177],
  bands: [111, 369],
  tops: [700, 286, 59, 'over'],
  earrings: [513, 390, 113, 'over'],
  peacockNecklace: [326, 388, 68],
  dearNecklace: [419, 387, 61],
  bracelet: [413, 447, 72],
  pimsyAtTheCounter: [340, 325, -1, 'over'],
  motherAtTheCounter: [480, 255],
  placeToPay: [389, 182, 108],
  motherPaying: [350, 165, 11, 'over'],
  cashDesk: [236, 179, 103],
} satisfies Targets;

// The clip is built from the same table that types `hand`, so a new place has to be entered only
// once.
define({ Step1hand: hintHand(targets) });

/**
 * `hint` and `mhint` say where the hand points while a wish is open, and `carrying` where it
 * points once the thing is under the pointer. For the remote that is first `remote`, then
 * `pimsyAtHome`. A row in `carrying` needs both its load and its label to fit: the lion costume
 * goes to Pimsy under `h_lion`, but to the lion's place under `h_lionpimsy`. The dear necklace is
 * the one piece of jewellery that goes to Pimsy and not into the bag. Loads are named by their
 * label, so `drag_band` covers all four bands.
 */
export const hand: HintHand<Step1, Level1Labels, Target<typeof targets>> = {
  hint: {
    h_remote: 'remote',
    h_change: 'pimsyAtHome',
    h_elephant: 'elephant',
    h_lion: 'lion',
    h_lionpimsy: 'parked',
    h_top: { at: 'tops', called: true },
    h_askshop: 'pimsyAtTheDoor',
    h_band: 'bands',
    h_earring: 'earrings',
    h_peckneck: 'peacockNecklace',
    // The places at the counter lie over Pimsy, who is to be shown the necklace.
    h_necklase: { at: 'dearNecklace', hide: ['dropmom3', 'droppimsy3'] },
    h_braclet: 'bracelet',
  },
  mhint: {
    h_asklist: 'motherAtTheDoor',
    h_askshop: 'motherAtTheDoor',
    h_feather: 'feathers',
    h_tulle: 'tulle',
    h_cashier: 'motherAtTheCounter',
    h_askbag: { at: 'parked', opens: ['pickbag'] },
    h_askcash: 'motherPaying',
    h_bag: { opens: ['dropbag'] },
  },
  carrying: [
    { load: 'drag_remote', hint: 'h_remote', at: 'pimsyAtHome' },
    { load: 'drag_elephantCost', hint: 'h_elephant', at: 'pimsyAtTheDoor' },
    { load: 'drag_lionCost', hint: 'h_lion', at: 'pimsyAtTheDoor' },
    { load: 'drag_lionCost', hint: 'h_lionpimsy', at: 'lion' },
    { load: 'Dmom', mhint: 'h_askshop', at: 'mothersPlace' },
    { load: 'Dbaby', hint: 'h_askshop', at: 'pimsysPlace' },
    { load: 'drag_feather', mhint: 'h_feather', at: 'bag' },
    { load: 'drag_tulle', mhint: 'h_tulle', at: 'bag' },
    { load: 'drag_band', hint: 'h_band', at: 'bag' },
    { load: 'drag_top', hint: 'h_top', at: 'bag' },
    { load: 'drag_earring', hint: 'h_earring', at: 'bag' },
    { load: 'drag_peckneck', hint: 'h_peckneck', at: 'bag' },
    { load: 'drag_braclet', hint: 'h_braclet', at: 'bag' },
    { load: 'drag_necklase', hint: 'h_necklase', at: 'pimsyAtTheCounter' },
    { load: 'Dboth', mhint: 'h_cashier', at: 'placeToPay' },
    { load: 'bag', mhint: 'h_askbag', at: 'cashDesk' },
  ],
};
