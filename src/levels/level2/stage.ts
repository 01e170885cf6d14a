/** The craft room: two work tables with all that the costume is made of, the shelf, and the stand that waits for it. */
import { define } from '../../library/define.ts';
import type { SymbolName } from '../../library/names.ts';
import { area, foremost, place } from '../../library/places.ts';
import { named } from './cast.ts';
import { MOTHER_AT, ON_HER_TABLE } from './mother/table.ts';
import { BUNNY_AT } from './toys/bunny.ts';

/** Each takes presses only during its own step, for they lie over the things on the tables. */
const spots = [
  named('dropskirt', area(635, 250, 709, 392)),
  named('pickskirt', area(60, 306, 234, 384)),
  named('clickleafs', area(368, 290, 442, 364)),
  named('placeobj1', area(299, 292, 382, 356)),
  named('droppimsy3', area(291, 153, 396, 285)),
  named('droppimsy2', area(215, 141, 324, 304)),
  named('placeobj', area(95, 286, 269, 377)),
];

/** Upright, as the bubble shows it. */
const top = (x: number, y: number) => place('dress1copy', x, y, .9);

const liner = (of: SymbolName) => place(of, 340, 327, .75);

/** What is to be taken and what is made of it, front first. */
export const onTheTables = [
  named('skirtglue', ON_HER_TABLE.skirtglue),
  named('gluepatch', ON_HER_TABLE.gluepatch),
  named('fan1', ON_HER_TABLE.fan1),
  named('topglue', place('Symbol193', 343.4, 331)),
  named('top11', top(341.4, 333)),
  named('top1', top(104, 424)),
  named('eband1', ON_HER_TABLE.eband1), // the cut elastic
  named('tulle1', ON_HER_TABLE.tulle1),
  named('drag_leaf', place('cutpetalcopy', 406, 328, 1.42)), // the finished eye
  named('fringe', place('Symbol227', 342, 331, 1.7)),
  named('bluepaper1', place('paper', 343, 329, .48)),
  named('skirt1', ON_HER_TABLE.skirt1),
  named('drag_buttons', place('BUTTON1', 246, 406, .86)),
  named('drag_stepler', place('swingcopy', 92, 449, .27)),
  named('drag_scissor', place('scissors1copy', 243, 450, .2, { turn: 88 })),
  named('bcup1', liner('blueli')), // the liners, pressed flat
  named('gcup1', liner('goldlinercopy2')),
  named('drag_leafbunch', place('leafbunch', 351, 400, .86)), // the basket of feathers
  named('drag_glue', place('glue', 172, 433, 1.608)),
  named('drag_script', place('script', 442, 418, [1.62, 1.4], { shadow: { colour: 'rgba(0,0,0,0.3)', x: 1, y: 1, blur: 1 } })),
  named('drag_eband', place('elastic', 566.4, 427.6, .434)),
  named('drag_phone', place('mobile', 609.4, 425.5, .638)),
  named('drag_milk', place('milkbottle', 525.7, 407.7, 1.273)),
  place('_263', 489.9, 399.3, .759), // the side table, and its shadow
  place('_32', 485.2, 469.2, [.695, .745]),
  named('cutb', place('dropsizecopy2', 402, 308, .45)), // the liners, cut into drops
  named('cutgd11', place('Symbol226', 339, 326, 1.55)), // the eye in the making
  named('cutg', place('dropsizecopy', 398, 325, .58)),
  named('gdcup1', liner('goldliner')),
  named('cutgd', place('dropsize', 394, 346, .76)),
  named('skirt', ON_HER_TABLE.skirt),
  named('drag_tulle', place('bunch', 104, 376, [.918, 1.204], { turn: -81 })),
  named('drag_bluepaper', place('paper', 388, 457, .68)),
  named('drag_gdcup', place('cupcopy', 417, 373, .54)),
  named('drag_gcup', place('cupcopy2', 456, 370, .54)),
  named('drag_bcup', place('cup', 438, 329, .54)),
];

/** The figures draw the work tables themselves, so that their hands can lie on them: the tables' own places are empty. */
const atWork = [
  named('momtable', place('table_step2copy2', 253.4, 450.2)),
  named('pimsytable', place('table_step2copy', 253.4, 450.2)),
  named('table1', place('outsidetable', 135.1, 268.2)),
  named('mom', { of: 'mc_mom_step01copy', ...MOTHER_AT }),
  named('pimsy3', place('Mc_Babystandingcopy', 341.4, 272.7, .515)),
  place('_192', 496.3, 297, 1.286, { mirror: true }), // both tables, behind whoever sits at them
  named('pimsy2', place('Mc_Babystandinginmomside', 273.4, 260.6, .503)),
  place('_265', 288.5, 237.5, [.552, .577]), // the chairs
  place('_265', 77, 236, .62),
];

const atPlay = [
  named('ball', place('ball4', 762.9, 435, .278, { mirror: true })),
  named('bunny', { of: 'Symbol234', ...BUNNY_AT }),
  named('pimsy1', place('Mc_Babystnd1', 423.7, 257.5, .481, { mirror: true, pivot: [-6.7, -31.2] })),
];

const room = [
  named('drag_fan', place('Symbol26', 499.7, 176.2, .81, { turn: -4 })),
  named('drag_top', place('dress1', 673.2, 285.3, 1.04)),
  named('stskirt', place('dress2', 674.1, 322, 1.04)),
  place('_267', 647.5, 303.7, .588), // the stand: its hips, its bust, its foot
  place('_168', 644.8, 243.8, .653),
  place('base', 673, 373.2, .338, { mirror: true }),
  named('drag_doll', place('doll_01ani', 561, 160.6, .8)),
  place('DFYRTY', 478, 62, .38), // the picture on the wall, where it grows out of nobody's head
  place('_529', -6.9, -13.9, 1.04), // the room
];

define({
  table_step2copy: { parts: [] },
  table_step2copy2: { parts: [] },
  outsidetable: { parts: [] },

  Step2: {
    parts: [
      ...foremost(
        'Step2hand',
        named('Dbaby', place('bodyBabynormalcopy', 1197.8, 233.5, .519)),
        named('Dobject', place('MOALLOBJECT', 1002.9, 254.1)),
      ),
      ...spots,
      named('mhint', place('hintstep2mom', 426, 211, .936, { pivot: [-3.8, 2.9] })),
      named('hint', place('hintstep2', 664, 208, .843, { pivot: [-3.6, 2.9] })),
      ...onTheTables,
      ...atWork,
      ...atPlay,
      ...room,
    ],
  },
});
