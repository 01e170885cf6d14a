/** Where the hint hand points in level 2: frames of `Step2hand`. */
import type { HintHand } from '../../controller/levels.ts';
import type { Level2Labels, Step2 } from './cast.ts';

/**
 * Maps each request to the frame that the hint hand shows, and to the press areas that open or
 * close with it. Entries under `hint` and `mhint` go by the label alone, while those in `carrying`
 * pair a label with the thing in hand. So `h_gdcup` stands at 11 with `placeobj1` closed, but with
 * `drag_gdcup` in hand at 12 with `placeobj1` open. The load alone doesn't settle the frame:
 * `drag_eband` leads to 2 for `h_cuteband` and to 4 for `h_eband`.
 */
const PARKED = 0;
/**
 * Carried tulle, band and fan go here and open `placeobj`, which their requests keep closed until
 * then. `h_flipskirt` shares the frame with nothing in hand and closes `pickskirt` instead.
 */
const MOTHERS_TABLE = 2;
/**
 * For things given to her and not laid down, the band and the scissors, so these entries open no
 * spot.
 */
const MOTHER = 4;
/**
 * The carried cups, `drag_cutgd` and `drag_bluepaper` open `placeobj1` here; `h_leaf` uses the
 * same frame without changing a spot.
 */
const PIMSYS_TABLE = 12;
/**
 * `h_glue` and `h_finalleaf` keep the hand parked until their load is picked up, and then it moves
 * here.
 */
const PIMSY = 16;

/** The spots `clickleafs` and `placeobj1` overlap: only one of them may take presses. */
export const hand: HintHand<Step2, Level2Labels> = {
  hint: {
    h_chair: 7,
    h_gdcup: { at: 11, closes: ['placeobj1'] },
    h_gcup: { at: 13, closes: ['placeobj1'] },
    h_bcup: { at: 14, closes: ['placeobj1'] },
    h_cutgd: { at: 15, opens: ['clickleafs'], closes: ['placeobj1'] },
    h_cutg: { at: 15, opens: ['clickleafs'], closes: ['placeobj1'] },
    h_cutb: { at: 15, opens: ['clickleafs'], closes: ['placeobj1'] },
    h_bluepaper: { at: 17, closes: ['placeobj1'] },
    h_leaf: PIMSYS_TABLE,
    h_finalleaf: PARKED,
    h_finalleaf1: { at: 21, closes: ['placeobj1'] },
    h_top: 23,
    h_placedoll: 24,
    h_buttons: 26,
    h_askmom: PIMSY,
    h_topleaf: 19,
    h_doll: 25,
    h_glue: PARKED,
  },
  mhint: {
    h_tulle: { at: 1, closes: ['placeobj'] },
    h_eband: 3,
    h_callpimsy: 5,
    h_clickpimsy: 7,
    h_scissor: 8,
    h_cuteband: { at: 10, closes: ['placeobj'] },
    h_flipskirt: { at: MOTHERS_TABLE, closes: ['pickskirt'] },
    h_clickmom: MOTHER,
    h_finalskirt: { at: 20, opens: ['pickskirt'] },
    h_fan: { at: PARKED, closes: ['placeobj'] },
    h_top: 22,
    h_leafbunch: PARKED,
    h_leafbunch1: PARKED,
  },
  carrying: [
    { load: 'drag_tulle', mhint: 'h_tulle', at: MOTHERS_TABLE, opens: ['placeobj'] },
    { load: 'drag_eband', mhint: 'h_cuteband', at: MOTHERS_TABLE, opens: ['placeobj'] },
    { load: 'drag_fan', mhint: 'h_fan', at: MOTHERS_TABLE, opens: ['placeobj'] },
    { load: 'drag_eband', mhint: 'h_eband', at: MOTHER },
    { load: 'drag_scissor', mhint: 'h_scissor', at: MOTHER },
    { load: 'Dbaby', mhint: 'h_callpimsy', at: 6 },
    { load: 'Dbaby', hint: 'h_chair', at: 9 },
    { load: 'drag_gdcup', hint: 'h_gdcup', at: PIMSYS_TABLE, opens: ['placeobj1'] },
    { load: 'drag_gcup', hint: 'h_gcup', at: PIMSYS_TABLE, opens: ['placeobj1'] },
    { load: 'drag_bcup', hint: 'h_bcup', at: PIMSYS_TABLE, opens: ['placeobj1'] },
    { load: 'drag_cutgd', hint: 'h_cutgd', at: PIMSYS_TABLE, opens: ['placeobj1'] },
    { load: 'drag_bluepaper', hint: 'h_bluepaper', at: PIMSYS_TABLE, opens: ['placeobj1'] },
    { load: 'drag_glue', hint: 'h_glue', at: PIMSY },
    { load: 'drag_cutg', hint: 'h_cutg', at: PIMSY },
    { load: 'drag_cutb', hint: 'h_cutb', at: PIMSY },
    { load: 'drag_finalleaf', hint: 'h_finalleaf', at: PIMSY },
    { load: 'drag_leaf', hint: 'h_leaf', at: 15 },
    { load: 'drag_finalleaf', hint: 'h_finalleaf1', at: 19 },
    { load: 'drag_leafbunch', mhint: 'h_leafbunch', at: 20 },
    { load: 'drag_leafbunch', mhint: 'h_leafbunch1', at: 20 },
    { load: 'finalskirt', mhint: 'h_finalskirt', at: 22 },
    { load: 'drag_top', mhint: 'h_top', at: 23 },
    { load: 'drag_top', hint: 'h_top', at: 18 },
    { load: 'drag_leafbunch', hint: 'h_topleaf', at: 18 },
    { load: 'drag_buttons', hint: 'h_buttons', at: 18 },
    { load: 'drag_doll1', hint: 'h_placedoll', at: 25 },
    { load: 'drag_doll', hint: 'h_doll', at: PARKED },
  ],
};
