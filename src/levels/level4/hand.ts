/** Where the hint hand points in level 4. */
import type { HintHand } from '../../controller/levels.ts';
import { define } from '../../library/define.ts';
import { hintHand, type Target, type Targets } from '../../library/hands.ts';
import type { Level4Labels, Step4 } from './cast.ts';

/**
 * Says where the hint hand goes for the requests of level 4. The table of targets serves twice:
 * hintHand turns it into the clip Step4hand, and its keys type the target names in the second
 * table, hand. That one leads from a hint's label to a target, and has a list of other targets for
 * while something is carried. A new target therefore needs its entry here before a label can use
 * it.
 */
const targets = {
  jasAtHome: [279, 262, 190],
  laylaAtHome: [201, 262, 190],
  miaAtHome: [694, 166, 190],
  centre: [392, 400, 110],
  pouch: [416, 378, 200],
  jasOnStage: [380, 372, -15, 'over'],
  laylaOnStage: [391, 378, -15, 'over'],
  laylasSeat: [197, 280, 114],
  pimsyAtHome: [614, 282, 190],
  pimsysPlace: [405, 395, 110],
  pimsyOnStage: [390, 366, -15, 'over'],
  liamHunting: [588, 328, -15, 'over'],
  liamsPlace: [575, 400, 117],
  cage: [296, 262, -25, 'over'],
  liamOnGuard: [554, 380, 194],
  jake: [466, 244, -17, 'over'],
  liamOnTheFloor: [544, 392, 205],
  laylasPlace: [128, 410, 97],
  jasPlace: [250, 410, 104],
  jakesPlace: [528, 410, 104],
  akitosPlace: [660, 410, 99],
  friends: [250, 270, 189],
  friendsPlace: [290, 405, 111],
  jasWithFriends: [332, 366, 190],
  pimsyCaught: [412, 366, -15, 'over'],
} satisfies Targets;

// The clip comes from the same table that types the names below. To move a target, change its
// numbers above: the map below holds no coordinates.
define({ Step4hand: hintHand(targets) });

/**
 * One label can have two targets: h_clickpimsy leads to pimsyCaught, but its entry in carrying,
 * for the load Dchar, leads on to the cage. The four labels that are 'parked' get a real place
 * only in carrying, as h_jfloor gets jasPlace. 'parked' is no key of targets; the type Target lets
 * it in.
 */
export const hand: HintHand<Step4, Level4Labels, Target<typeof targets>> = {
  hint: { h_askfloor: 'pimsyAtHome', h_askdance: 'pimsyOnStage' },
  ohint: {
    h_jasfloor: 'jasAtHome',
    h_laylafloor: { at: 'laylaAtHome', friend: 'layla1' },
    h_miafloor: { at: 'miaAtHome', friend: 'mia1' },
    // It stays there while the baby is carried: that is on Layla, too.
    h_kangaroo: { at: 'pouch', opens: ['clickkang'] },
    h_jasdance: 'jasOnStage',
    goback: 'laylaOnStage',
    h_lmaskpimsy: { at: 'liamHunting', friend: 'liam1' },
    h_opencage: { at: 'cage', opens: ['cagehit'] },
    h_closecage: { at: 'cage', opens: ['cagehit'] },
    h_rescuepimsy: 'cage',
    h_clickpimsy: 'pimsyCaught',
    h_asksleep: { at: 'liamOnGuard', friend: 'liam3' },
    h_rope: { at: 'jake', friend: 'jake2' },
    h_pullrope: { at: 'jake', friend: 'jake2' },
    h_getup: 'liamOnTheFloor',
    h_cageliam: 'liamOnTheFloor',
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
