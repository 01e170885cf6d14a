/** Everything that Pimsy does at her table, one state a frame. */
import { FRONT } from '../../../characters/pimsy/front.ts';
import { BODY_AT, EVERYDAY_MOODS, stateAt } from '../../../characters/pimsy/states.ts';
import { hush } from '../../../controller/state.ts';
import { outline, rectangle } from '../../../kit/drawing.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { eased, type State, stateClip } from '../../../library/states.ts';

const state = stateAt(BODY_AT);

/** The doll has stopped drinking, too. */
const afterFeeding = ([label, body, enter]: State): State => [label, body, (me) => {
  enter!(me);
  hush('dolldrinkSND');
}];

/** Shows parts of her figure once more, from the table's edge down. */
const overTable = (...parts: readonly Drawn[]) => ({ parts: parts.map((part) => ({ ...part, mask: { of: TABLE_TOP } })) });
const TABLE_TOP = outline(rectangle(-90, 94, 180, 50));

const { handLeft, handRight, forearmLeft, forearmRight } = FRONT.parts;

// She grows impatient from one frame to the next: the three "Exp" states of a thing have to stay together.
const STATES = stateClip([
  ...EVERYDAY_MOODS.map((mood) => state(...mood)),
  state('clap', 'bodyBabyclaping', 'clapSND'),
  state('lookmom', 'bodyBabynormallookmom'),
  state('lookleave', 'bodyBabynormallookleaves'),
  state('pressgdcup', 'bodyBabyaskgoldliners'),
  state('cutgdcup', 'bodyBabyaskgoldlinerscut'),
  state('pressgcup', 'bodyBabyaskturquoiseliners'),
  state('cutgcup', 'bodyBabyaskturquoisecut'),
  state('pressbcup', { of: 'bodyBabyaskbluelinerscopy', name: 'pressbcup' }),
  state('cutbcup', 'bodyBabyaskbluecut'),
  state('sayok', 'bodyBabynormallookmom_1'),
  state('applygluegd', 'bodyBabynormalglueapply'),
  state('dropg', 'bodyBabynormalapplydrop'),
  state('applyglueg', 'bodyBabynormalglueapplycopy'),
  state('dropb', 'bodyBabynormalapplyblueshape'),
  state('cutbluepaper', 'bodyBabyshowcutbluepaper'),
  state('applygluefringe', 'bodyBabynormalglueapplyfringes'),
  state('dropleaf', 'bodyBabynormalapplyleaf'),
  state('pressleaf', 'bodyBabynormalpressleaf'),
  state('hurray', 'bodyBabysayhurray'),
  state('Expnormalleaf', 'bodyBabynormalwithleaf'),
  state('Exptenseleaf', 'bodyBabywatchtenseleaf', 'tenseSND'),
  state('Expsobbingleaf', 'bodyBabysobbingwithleaf', 'sobbingSND'),
  state('talkdoll', 'bodyBabynormaldoll_1'),
  state('dollthink', 'bodyBabynormaldollthink'),
  state('Expnormaldoll', 'bodyBabynormaldoll'),
  state('Exptensedoll', 'bodyBabytensedol'),
  state('Expsobbingdoll', 'bodyBabysobbingdoll', 'sobbingSND'),
  state('feeddoll', 'bodyBabynormalfeedmilk'),
  afterFeeding(state('think', 'bodyBabynormalthinkscript')),
  state('readscript', 'bodyBabynormalreadyandrecalling'),
  state('looktop', 'bodyBabynormallooktop'),
  state('topthink', 'bodyBabynormalthink'),
  state('applygluetop', 'bodyBabyglueapplyontshirt'),
  state('showmom', 'bodyBabynormalshowtshirtmom'),
  state('happy', 'bodyBabynormaltshirtlaugh', 'laughSND'),
  ['blank'],
], {
  over: [
    {
      of: 'hit',
      name: 'pimsyhit',
      x: .6,
      y: -86,
      scale: [1.088, .765],
      pivot: [-.2, 0],
      on: [0, 40],
      // While she holds the finished feather, only the feather can be pressed. The doll reaches down over the table.
      jump: {
        25: { x: -10.5, y: 78, scale: [.75, .3] },
        28: { x: 8, y: -51, scale: [1.17, .89] },
        35: { x: .6, y: -73.2, scale: [1.09, .77] },
      },
    },
    // A hand with nothing to do lies on the table, where her tasks leave it.
    { of: 'leftHandOnTheTable', ...BODY_AT, on: [[2, 5], [7, 7], [15, 15], [36, 36]] },
    { of: 'rightHandOnTheTable', ...BODY_AT, on: [[2, 5], [7, 7], [15, 15], [36, 37]] },
    // The other bodies work on the table, and draw it themselves.
    { of: 'bodyBabytable', ...BODY_AT, on: [[1, 7], [15, 15], [36, 37]] },
  ],
  under: [{ of: '_32', x: -70, y: 159.3, scale: .69, on: [0, 40] }],
});

define({
  leftHandOnTheTable: overTable(handLeft, forearmLeft),
  rightHandOnTheTable: overTable({ ...handRight, y: handLeft.y }, forearmRight),
  /** "normal" brings its hands and table along, for the way into it has its own. */
  restingAtTheTable: {
    parts: [{ of: 'leftHandOnTheTable' }, { of: 'rightHandOnTheTable' }, { of: 'bodyBabytable' }, { of: 'bodyBabynormal' }],
  },
  Mc_Babystandingcopy: eased(STATES, {
    normal: ['sittingUp', 'pressleaf'],
    talkdoll: ['takingTheDoll', ...EVERYDAY_MOODS.map(([label]) => label)],
    dollthink: ['startingToWonder', 'talkdoll'],
    Expnormaldoll: ['endingTheThought', 'dollthink', 'think'],
    feeddoll: ['tippingTheBottle', 'Expnormaldoll', 'Exptensedoll', 'Expsobbingdoll'],
    think: ['endingTheFeed', 'feeddoll'],
    topthink: ['startingToThink', 'looktop'],
  }),
});
