/** Where the hint hand points in level 4. */
import type { HintHand } from '../../controller/levels.ts';
import { define } from '../../library/define.ts';
import { hintHand, type Target, type Targets } from '../../library/hands.ts';
import type { Level4Labels, Step4 } from './cast.ts';

const targets = {
  jasAtHome: [295, 255],
  laylaAtHome: [235, 275],
  miaAtHome: [458, 260],
  centre: [340, 400, 110],
  pouch: [329, 353],
  jasOnStage: [355, 360, 11, 'over'],
  laylaOnStage: [312, 355, 11, 'over'],
  laylasSeat: [223, 294, 114],
  pimsyAtHome: [160, 285],
  pimsysPlace: [405, 395, 110],
  pimsyOnStage: [390, 360, 11, 'over'],
  liamHunting: [615, 305, 11, 'over'],
  liamsPlace: [575, 400, 117],
  cage: [300, 260, -37, 'over'],
  liamSitting: [550, 355],
  jake: [474, 256, -17, 'over'],
  liamLying: [550, 355, 194],
  laylasPlace: [148, 390, 97],
  jasPlace: [250, 385, 104],
  jakesPlace: [520, 385, 104],
  akitosPlace: [642, 390, 99],
  friends: [330, 270, 189],
  friendsPlace: [290, 380, 111],
  jasWithFriends: [240, 335],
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
