/** Where the hint hand points in level 4. */
import type { HintHand } from '../../controller/levels.ts';
import { define } from '../../library/define.ts';
import { hintHand, type Target, type Targets } from '../../library/hands.ts';
import type { Level4Labels, Step4 } from './cast.ts';

const targets = {
  jasAtHome: [400, 240],
  laylaAtHome: [400, 240],
  miaAtHome: [400, 240],
  centre: [400, 240],
  pouch: [400, 240],
  jasOnStage: [400, 240],
  laylaOnStage: [400, 240],
  laylasSeat: [400, 240],
  pimsyAtHome: [400, 240],
  pimsysPlace: [400, 240],
  pimsyOnStage: [400, 240],
  liamHunting: [400, 240],
  liamsPlace: [400, 240],
  cage: [400, 240],
  liamSitting: [400, 240],
  jake: [400, 240],
  liamLying: [400, 240],
  laylasPlace: [400, 240],
  jasPlace: [400, 240],
  jakesPlace: [400, 240],
  akitosPlace: [400, 240],
  friends: [400, 240],
  friendsPlace: [400, 240],
  jasWithFriends: [400, 240],
} satisfies Targets;

define({ Step4hand: hintHand(targets) });

export const hand: HintHand<Step4, Level4Labels, Target<typeof targets>> = {
  hint: { h_askfloor: 'pimsyAtHome', h_askdance: 'pimsyOnStage' },
  ohint: {
    h_jasfloor: 'jasAtHome',
    h_laylafloor: { at: 'laylaAtHome', friend: 'layla1' },
    h_miafloor: { at: 'miaAtHome', friend: 'mia1' },
    // No frame points at Layla for the toy: the hand rests while it is carried.
    h_kangaroo: { at: 'pouch', opens: ['clickkang'] },
    h_jasdance: 'jasOnStage',
    goback: 'laylaOnStage',
    h_lmaskpimsy: { at: 'liamHunting', friend: 'liam1' },
    h_opencage: { at: 'cage', opens: ['cagehit'] },
    h_closecage: { at: 'cage', opens: ['cagehit'] },
    h_rescuepimsy: 'cage',
    h_clickpimsy: 'pimsyOnStage',
    h_asksleep: { at: 'liamSitting', friend: 'liam3' },
    h_rope: { at: 'jake', friend: 'jake2' },
    h_pullrope: { at: 'jake', friend: 'jake2' },
    h_getup: 'liamLying',
    h_cageliam: 'liamLying',
    h_pickall: { at: 'friends', opens: ['pickall'] },
    h_jkaskjas: 'jasWithFriends',
    h_lfloor: 'parked',
    h_jfloor: 'parked',
    h_jkfloor: 'parked',
    h_akfloor: 'parked',
  },
  carrying: [
    { load: 'Dchar', ohint: 'h_jasfloor', at: 'centre' },
    { load: 'Dchar', ohint: 'h_laylafloor', at: 'centre' },
    { load: 'kangaroo', ohint: 'h_kangaroo', at: 'parked' },
    { load: 'Dchar', ohint: 'goback', at: 'laylasSeat' },
    { load: 'Dchar', hint: 'h_askfloor', at: 'pimsysPlace' },
    { load: 'Dchar', ohint: 'h_lmaskpimsy', at: 'liamsPlace' },
    { load: 'Dchar', ohint: 'h_pickall', at: 'friendsPlace' },
    { load: 'Dchar', ohint: 'h_clickpimsy', at: 'cage' },
    { load: 'Dchar', ohint: 'h_rescuepimsy', at: 'pimsysPlace' },
    { load: 'Dchar', ohint: 'h_cageliam', at: 'cage' },
    { load: 'Dchar', ohint: 'h_jfloor', at: 'jasPlace' },
    { load: 'Dchar', ohint: 'h_jkfloor', at: 'jakesPlace' },
    { load: 'Dchar', ohint: 'h_akfloor', at: 'akitosPlace' },
    { load: 'Dchar', ohint: 'h_lfloor', at: 'laylasPlace' },
  ],
};
