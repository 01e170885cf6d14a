/** Where the hint hand points in level 4: frames of `Step4hand`. */
import type { HintHand } from '../../controller/levels.ts';
import type { Level4Labels, Step4 } from './cast.ts';

const PARKED = 0;
const CENTRE = 4;
const PIMSYS_PLACE = 10;
const PIMSY_ON_STAGE = 11;
const CAGE = 14;

export const hand: HintHand<Step4, Level4Labels> = {
  hint: { h_askfloor: 9, h_askdance: PIMSY_ON_STAGE },
  ohint: {
    h_jasfloor: 1,
    h_laylafloor: { at: 2, friend: 'layla1' },
    h_miafloor: { at: 3, friend: 'mia1' },
    // No frame points at Layla for the toy: the hand rests while it is carried.
    h_kangaroo: { at: 5, opens: ['clickkang'] },
    h_jasdance: 6,
    goback: 7,
    h_lmaskpimsy: { at: 12, friend: 'liam1' },
    h_opencage: { at: CAGE, opens: ['cagehit'] },
    h_closecage: { at: CAGE, opens: ['cagehit'] },
    h_rescuepimsy: CAGE,
    h_clickpimsy: PIMSY_ON_STAGE,
    h_asksleep: { at: 15, friend: 'liam3' },
    h_rope: { at: 16, friend: 'jake2' },
    h_pullrope: { at: 16, friend: 'jake2' },
    h_getup: 17,
    h_cageliam: 17,
    h_pickall: { at: 22, opens: ['pickall'] },
    h_jkaskjas: 24,
    h_lfloor: PARKED,
    h_jfloor: PARKED,
    h_jkfloor: PARKED,
    h_akfloor: PARKED,
  },
  carrying: [
    { load: 'Dchar', ohint: 'h_jasfloor', at: CENTRE },
    { load: 'Dchar', ohint: 'h_laylafloor', at: CENTRE },
    { load: 'kangaroo', ohint: 'h_kangaroo', at: PARKED },
    { load: 'Dchar', ohint: 'goback', at: 8 },
    { load: 'Dchar', hint: 'h_askfloor', at: PIMSYS_PLACE },
    { load: 'Dchar', ohint: 'h_lmaskpimsy', at: 13 },
    { load: 'Dchar', ohint: 'h_pickall', at: 23 },
    { load: 'Dchar', ohint: 'h_clickpimsy', at: CAGE },
    { load: 'Dchar', ohint: 'h_rescuepimsy', at: PIMSYS_PLACE },
    { load: 'Dchar', ohint: 'h_cageliam', at: CAGE },
    { load: 'Dchar', ohint: 'h_jfloor', at: 19 },
    { load: 'Dchar', ohint: 'h_jkfloor', at: 20 },
    { load: 'Dchar', ohint: 'h_akfloor', at: 21 },
    { load: 'Dchar', ohint: 'h_lfloor', at: 18 },
  ],
};
