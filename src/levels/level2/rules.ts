/**
 * What a press does in level 2, by what the bubbles ask for: `hint` is Pimsy's, `mhint` her mother's. They take turns,
 * and nothing is left to chance: each table is in the order of the story.
 */
import { moveTo } from '../../controller/hints.ts';
import type { Drop, Effects, Pick, Tap } from '../../controller/levels.ts';
import { apply } from '../../controller/rules.ts';
import { game, hush, sound } from '../../controller/state.ts';
import { type Level2Labels, showHint, type Step2 } from './cast.ts';
import { finishFanGluing } from './mother/gluing.ts';

/** Presses that take something up. */
export const picks: readonly Pick<Step2, Level2Labels>[] = [
  // Pimsy plays, until her mother needs her to take measure
  { hint: 'h_ball', press: 'ball', carry: 'ball1', hide: ['ball'] },
  { mhint: 'h_tulle', press: 'drag_tulle', carry: 'drag_tulle' },
  { mhint: 'h_eband', press: 'drag_eband', carry: 'drag_eband' },
  { mhint: 'h_callpimsy', press: 'pimsyhit', carry: 'Dbaby', go: { pimsy1: 'blank' }, away: ['pimsy1'], opens: ['droppimsy2'] },
  { mhint: 'h_scissor', press: 'drag_scissor', carry: 'drag_scissor' },
  { mhint: 'h_cuteband', press: 'mhit', carry: 'drag_eband', from: null, go: { mom: 'normal' } },
  { hint: 'h_chair', press: 'pimsyhit', carry: 'Dbaby', go: { pimsy2: 'blank' }, hide: ['hint'], opens: ['droppimsy3'] },

  // Three liners become drops, while her mother staples
  { hint: 'h_gdcup', press: 'drag_gdcup', carry: 'drag_gdcup' },
  { mhint: 'h_stepler', press: 'drag_stepler', carry: 'drag_stepler' },
  { hint: 'h_scissor', press: 'drag_scissor', carry: 'drag_scissor' },
  { hint: 'h_gcup', press: 'drag_gcup', carry: 'drag_gcup' },
  { hint: 'h_bcup', press: 'drag_bcup', carry: 'drag_bcup' },

  // The drops become an eye, and the eye a feather
  { hint: 'h_cutgd', press: 'clickleafs', carry: 'drag_cutgd', from: 'cutgd' },
  { hint: 'h_glue', press: 'drag_glue', carry: 'drag_glue' },
  { hint: 'h_cutg', press: 'clickleafs', carry: 'drag_cutg', from: 'cutg' },
  { hint: 'h_cutb', press: 'clickleafs', carry: 'drag_cutb', from: 'cutb' },
  { hint: 'h_leaf', press: 'placeobj1', carry: 'drag_leaf', from: null, hide: ['cutgd11'] },
  { hint: 'h_bluepaper', press: 'drag_bluepaper', carry: 'drag_bluepaper' },
  { hint: 'h_leaf1', press: 'clickleafs', carry: 'drag_leaf', from: 'drag_leaf' },
  { hint: 'h_finalleaf', press: 'placeobj1', carry: 'drag_finalleaf', from: null, go: { fringe: 3 }, hide: ['fringe'] },
  { hint: 'h_finalleaf1', press: 'pimsyhit', carry: 'drag_finalleaf', from: null, go: { pimsy3: 'normal' }, opens: ['drag_leafbunch'] },

  // Her mother finishes skirt and fan; Pimsy looks after the doll and learns her part
  { mhint: 'h_glue', press: 'drag_glue', carry: 'drag_glue' },
  { hint: 'h_doll', press: 'drag_doll', carry: 'drag_doll', from: null, go: { drag_doll: 2 } },
  { hint: 'h_milk', press: 'drag_milk', carry: 'drag_milk' },
  { mhint: 'h_leafbunch', press: 'drag_leafbunch', carry: 'drag_leafbunch', from: null, go: { drag_leafbunch: 2 } },
  { mhint: 'h_finalskirt', press: 'pickskirt', carry: 'finalskirt', from: 'skirt', hide: ['skirt'] },
  { mhint: 'h_fan', press: 'drag_fan', carry: 'drag_fan', from: null, hide: ['drag_fan'] },
  { hint: 'h_placedoll', press: 'pimsyhit', carry: 'drag_doll1', from: null, go: { pimsy3: 'normal' } },
  { hint: 'h_script', press: 'drag_script', carry: 'drag_script' },
  { mhint: 'h_leafbunch1', press: 'drag_leafbunch', carry: 'drag_leafbunch', from: null, go: { drag_leafbunch: 3 } },

  // The telephone rings, and Pimsy does the top herself
  { mhint: 'h_top', press: 'drag_top', carry: 'drag_top' },
  { mhint: 'h_phone', press: 'drag_phone', carry: 'drag_phone', from: null, go: { drag_phone: 2 } },
  { hint: 'h_top', press: 'top1', carry: 'drag_top' },
  { hint: 'h_topleaf', press: 'drag_leafbunch', carry: 'drag_leafbunch', from: null, go: { drag_leafbunch: 4 } },
  { hint: 'h_buttons', press: 'drag_buttons', carry: 'drag_buttons' },
];

/**
 * Where a drop on the mother lands: the `mhit` part inside her figure. It is a function of the
 * stage, so the part is looked up when a drop asks for it, not when these tables are built.
 */
const mother = ({ mom }: Step2) => mom.mhit;
/**
 * Reaches only `pimsy3`, the figure at the work table. Pimsy is a separate figure in each place,
 * so steps from before she sits there name their own target, as `h_ball` does with `pimsy1`.
 */
const pimsy = ({ pimsy3 }: Step2) => pimsy3.pimsyhit;
/**
 * Spread into a drop to give both its target and the spot that shuts afterwards. A `closes`
 * written after the spread would replace this one and leave `placeobj` open over the things on the
 * table.
 */
const onMothersTable = { on: ({ placeobj }: Step2) => placeobj, closes: ['placeobj'] } as const;
/**
 * Closes two spots because a step can use both: in `h_cutgd` the drop is taken up through
 * `clickleafs` and put down on `placeobj1`. The liners, the paper and the top share the pair,
 * though they are taken up elsewhere.
 */
const onPimsysTable = { on: ({ placeobj1 }: Step2) => placeobj1, closes: ['placeobj1', 'clickleafs'] } as const;
/**
 * The sound, then the name by which `hush` can stop it, as with 'ringSND' further down. `as const`
 * keeps it a fixed pair instead of a list of any length.
 */
const PRESSING = ['PressPaper', 'presspSND'] as const;

/** What Pimsy cuts, each time that she is given the scissors. She holds her own copies of what lies in her way. */
const CUTS: readonly Effects<Step2>[] = [
  { go: { pimsy3: 'cutgdcup' }, away: ['gdcup1'] },
  { go: { pimsy3: 'cutgcup' }, away: ['gcup1'], hide: ['cutgd'] },
  { go: { pimsy3: 'cutbcup' }, away: ['bcup1'], hide: ['cutgd', 'cutg'] },
  { go: { pimsy3: 'cutbluepaper' }, away: ['bluepaper1'] },
];

/** The same for the glue, which the two of them share. */
const GLUINGS: readonly Effects<Step2>[] = [
  { go: { pimsy3: 'applygluegd' }, hide: ['cutgd11'] },
  { go: { pimsy3: 'applyglueg' }, hide: ['cutgd11'] },
  { go: { pimsy3: 'applygluefringe' }, hide: ['fringe'] },
  { go: { mom: 'applyglueskirt', drag_doll: 1 }, hide: ['skirt1'], sound: ['DollCry', 'dollcrySND', true], then: () => showHint('h_doll') },
  { go: { mom: 'applygluefan', drag_milk: 2, pimsy3: 'think' }, hide: ['fan1'] },
  { go: { pimsy3: 'applygluetop' }, hide: ['top11'] },
];

/**
 * Takes the row at the present count and moves the count on, so the rows must stay in the order in
 * which Pimsy gets the scissors: 0 gives 'cutgdcup', 3 gives 'cutbluepaper'. The mother's own
 * `h_scissor` drop does not count. The `!` checks nothing: a fifth call would hand `apply`
 * undefined.
 */
const cutNext = (stage: Step2): void => apply(stage, CUTS[game.scissorCount++]!);
/**
 * One count serves both `h_glue` drops: 0 to 2 are Pimsy's, 3 and 4 her mother's, 5 Pimsy's again.
 * At 3, for example, the mother glues the skirt and the doll starts to cry. A gluing added to the
 * story needs its row at the same place, or each later one would play the wrong scene.
 */
const glueNext = (stage: Step2): void => apply(stage, GLUINGS[game.glueCount++]!);

/** Presses that put it down. */
export const drops: readonly Drop<Step2, Level2Labels>[] = [
  // Pimsy plays, until her mother needs her to take measure
  {
    hint: 'h_ball',
    carrying: 'ball1',
    // Not `pimsy`, which would look for her at the work table: here she still plays as `pimsy1`.
    on: ({ pimsy1 }) => pimsy1.pimsyhit,
    go: { pimsy1: 'playball', bunny: 'blank' },
    next: { mhint: 'h_tulle' },
  },
  {
    mhint: 'h_tulle',
    carrying: 'drag_tulle',
    ...onMothersTable,
    show: ['tulle1'],
    // The strips stop on frame 0, so playing starts one frame past it. There they jump into a
    // bunch and then spread: the leftmost starts at a ninth of its distance, about -8.3, and comes
    // to rest at -75.
    then: ({ tulle1 }) => tulle1.strips.gotoAndPlay(1),
    next: { mhint: 'h_eband' },
  },
  {
    mhint: 'h_eband',
    carrying: 'drag_eband',
    on: mother,
    go: { mom: 'witheband', pimsy1: 'normal', bunny: 'normal' },
    show: ['ball'],
    // The game of catch ends here. `go` has put Pimsy and the bunny back to 'normal', so its two
    // sounds must stop as well, and the ball, hidden since it was picked up, is set going again.
    then({ ball }) {
      hush('pimsycatchSND', 'rabbitCatchSND');
      ball.gotoAndPlay(1);
    },
    next: { mhint: 'h_callpimsy' },
  },
  {
    mhint: 'h_callpimsy',
    carrying: 'Dbaby',
    // This spot is open only while she is carried: the pick opens it and this drop closes it.
    // `pimsy1` went away with the pick, and `pimsy2` takes over here.
    on: ({ droppimsy2 }) => droppimsy2,
    closes: ['droppimsy2'],
    go: { pimsy2: 'normal', bunny: 'goout', mom: 'raisehand' },
    calms: true,
    // `currentBaby` has to follow her from figure to figure; the `h_chair` drop moves it on to
    // `pimsy3`.
    then: ({ pimsy2 }) => (game.currentBaby = pimsy2),
  },
  { mhint: 'h_scissor', carrying: 'drag_scissor', on: mother, go: { mom: 'cutband' } },
  {
    mhint: 'h_cuteband',
    carrying: 'drag_eband',
    ...onMothersTable,
    show: ['eband1'],
    then({ eband1, hint }) {
      // Frame 0 holds the elastic still. From frame 1 it starts at .3 of its length, overshoots to
      // 1.08 and springs back to rest.
      eband1.band.gotoAndPlay(1);
      // Her bubble starts out at 664, 208. It moves 120 to the left while she stands beside her
      // mother, and partly back once she sits at her own table.
      moveTo(hint, 544, 218);
    },
    next: { hint: 'h_chair' },
  },
  {
    hint: 'h_chair',
    carrying: 'Dbaby',
    on: ({ droppimsy3 }) => droppimsy3,
    closes: ['droppimsy3'],
    go: { pimsy3: 'lookleave', mom: 'lookpimsy' },
    // From here on she is `pimsy3`, the figure that `pimsy`, `cutNext` and most of `glueNext` work
    // on. The bubble moves with her.
    then({ hint, pimsy3 }) {
      game.currentBaby = pimsy3;
      moveTo(hint, 612, 222);
    },
  },

  // Three liners become drops, while her mother staples
  { hint: 'h_gdcup', carrying: 'drag_gdcup', ...onPimsysTable, go: { mom: 'normal1', pimsy3: 'pressgdcup' }, sound: PRESSING },
  {
    mhint: 'h_stepler',
    carrying: 'drag_stepler',
    on: mother,
    go: { mom: 'knot1' },
    hide: ['tulle1', 'eband1'],
    next: { hint: 'h_scissor' },
  },
  { hint: 'h_scissor', carrying: 'drag_scissor', on: pimsy, then: cutNext },
  { hint: 'h_gcup', carrying: 'drag_gcup', ...onPimsysTable, go: { pimsy3: 'pressgcup' }, sound: PRESSING },
  { hint: 'h_bcup', carrying: 'drag_bcup', ...onPimsysTable, go: { pimsy3: 'pressbcup' }, sound: PRESSING },

  // The drops become an eye, and the eye a feather
  { hint: 'h_cutgd', carrying: 'drag_cutgd', ...onPimsysTable, ...thenPimsyAsks('h_glue'), show: ['cutgd11'] },
  { hint: 'h_glue', carrying: 'drag_glue', on: pimsy, then: glueNext },
  { hint: 'h_cutg', carrying: 'drag_cutg', on: pimsy, closes: ['clickleafs'], go: { pimsy3: 'dropg' }, hide: ['cutgd11'] },
  { hint: 'h_cutb', carrying: 'drag_cutb', on: pimsy, closes: ['clickleafs'], go: { pimsy3: 'dropb' }, hide: ['cutgd11'] },
  {
    hint: 'h_leaf',
    carrying: 'drag_leaf',
    // The way of `h_cutgd` turned round: the finished eye is taken from `placeobj1` and laid aside
    // at `clickleafs`, where `h_leaf1` later picks it up. Frame 0 of `drag_leaf` shows it there;
    // frame 1 is its blank.
    on: ({ clickleafs }) => clickleafs,
    closes: ['placeobj1'],
    ...thenPimsyAsks('h_bluepaper', { drag_leaf: 0 }),
  },
  { hint: 'h_bluepaper', carrying: 'drag_bluepaper', ...onPimsysTable, ...thenPimsyAsks('h_scissor'), show: ['bluepaper1'] },
  { hint: 'h_leaf1', carrying: 'drag_leaf', on: pimsy, closes: ['clickleafs'], go: { pimsy3: 'dropleaf' }, hide: ['fringe'] },
  {
    hint: 'h_finalleaf',
    carrying: 'drag_finalleaf',
    on: pimsy,
    closes: ['placeobj1'],
    go: { mom: 'laugh', pimsy3: 'hurray' },
    show: ['skirt1'],
    // Two voices start at once, and a `sound` field holds the arguments of one call only, so they
    // are started by hand. The stapler is silenced first.
    then() {
      hush('staplerSND');
      sound('MomLaugh', 'momlaughSND');
      sound('YipeeSound');
    },
  },
  {
    hint: 'h_finalleaf1',
    carrying: 'drag_finalleaf',
    // The pick opens the basket as a target. Frame 1 shows her feather added, 17 becoming 18. Each
    // later pick from it moves one frame on and takes six: 12 are left on frame 2, 6 on frame 3,
    // none on frame 4.
    on: ({ drag_leafbunch }) => drag_leafbunch,
    go: { drag_leafbunch: 1, pimsy3: 'normal', mom: 'normal' },
    calms: true,
    next: { mhint: 'h_glue' },
  },

  // Her mother finishes skirt and fan; Pimsy looks after the doll and learns her part
  { mhint: 'h_glue', carrying: 'drag_glue', on: mother, then: glueNext },
  { hint: 'h_doll', carrying: 'drag_doll', on: pimsy, go: { pimsy3: 'talkdoll' }, sound: ['TalkSound', 'talkSND', true] },
  {
    hint: 'h_milk',
    carrying: 'drag_milk',
    on: pimsy,
    go: { pimsy3: 'feeddoll' },
    sound: ['DollDrink', 'dolldrinkSND', true],
    next: { mhint: 'h_leafbunch' },
  },
  {
    mhint: 'h_leafbunch',
    carrying: 'drag_leafbunch',
    // Frame 3 of the skirt is the one with the feathers on it. The separate glue is hidden in the
    // same step, since the feathers now lie where it was.
    on: ({ skirt }) => skirt,
    go: { skirt: 3 },
    hide: ['skirtglue'],
    next: { mhint: 'h_finalskirt' },
  },
  {
    mhint: 'h_finalskirt',
    carrying: 'finalskirt',
    // The skirt lands on the stand, and `pickskirt`, through which it was taken up, closes so that
    // it no longer covers the mother's table.
    on: ({ dropskirt }) => dropskirt,
    closes: ['pickskirt'],
    show: ['stskirt'],
    // `tutu` waits on frame 0. From frame 1 it starts 16 higher and wider, drops to 3 below its
    // place, and settles.
    then: ({ stskirt }) => stskirt.tutu.gotoAndPlay(1),
    next: { mhint: 'h_fan' },
  },
  { mhint: 'h_fan', carrying: 'drag_fan', ...onMothersTable, go: { fan1: 3 }, next: { mhint: 'h_glue' } },
  { hint: 'h_placedoll', carrying: 'drag_doll1', on: ({ drag_doll }) => drag_doll, ...thenPimsyAsks('h_script', { drag_doll: 0 }) },
  { hint: 'h_script', carrying: 'drag_script', on: pimsy, go: { pimsy3: 'readscript' }, next: { mhint: 'h_leafbunch1' } },
  {
    mhint: 'h_leafbunch1',
    carrying: 'drag_leafbunch',
    on: ({ fan1 }) => fan1,
    // Pimsy puts the doll down and takes her script between the gluing of the fan and this drop,
    // so her mother may or may not still be at it. The label tells which, and the gluing is
    // finished early only if it is still running.
    then(stage) {
      // The end of her gluing would take the feathers off again.
      if (stage.mom.currentLabel === 'applygluefan') finishFanGluing();
      // Called by hand because it must come after the gluing is finished: the fan's frame set here
      // has to be the last one set.
      apply(stage, { go: { fan1: 2 }, away: ['gluepatch'] });
    },
    next: { mhint: 'h_top' },
  },

  // The telephone rings, and Pimsy does the top herself
  {
    mhint: 'h_top',
    carrying: 'drag_top',
    // `top1` can be a target while it looks empty, because its blank frame 1 keeps its pad. Frame
    // 0 then shows the top, and Pimsy's own `h_top` pick takes it from there.
    on: ({ top1 }) => top1,
    go: { top1: 0, drag_phone: 1 },
    show: ['top1'],
    sound: ['RingSound', 'ringSND', true],
    next: { mhint: 'h_phone' },
  },
  {
    mhint: 'h_phone',
    carrying: 'drag_phone',
    on: mother,
    go: { mom: 'talkphone', pimsy3: 'looktop', drag_script: 0 },
    // The ringing began when the top was put down. It goes on while the telephone is carried, and
    // stops only when the mother has it.
    then: () => hush('ringSND'),
  },
  { hint: 'h_top', carrying: 'drag_top', ...onPimsysTable, ...thenPimsyAsks('h_glue', { top11: 0 }), show: ['top11'] },
  {
    hint: 'h_topleaf',
    carrying: 'drag_leafbunch',
    // Frame 2 draws the feathers and its own glue for the buttons, so `topglue`, the same glue
    // lying on the table, has to go or it would be there twice.
    on: ({ top11 }) => top11,
    ...thenPimsyAsks('h_buttons', { top11: 2 }),
    hide: ['topglue'],
  },
  {
    hint: 'h_buttons',
    carrying: 'drag_buttons',
    // Frame 3 keeps the feathers, adds the buttons and no longer draws the glue.
    on: ({ top11 }) => top11,
    ...thenPimsyAsks('h_askmom', { top11: 3, mom: 'normal1', drag_phone: 0 }),
  },
];

/** There is nothing for her to do with it: she is content, and wants the next thing. */
function thenPimsyAsks(hint: Level2Labels['hint'], go: Effects<Step2>['go'] = {}) {
  // `pimsy3` comes after the spread, so 'normal' wins over anything passed for her: `{ top11: 2 }`
  // becomes `{ top11: 2, pimsy3: 'normal' }`. A drop that spreads this result must pass its
  // changes in here, for a `go` of its own written later would replace the whole object. It has to
  // stay a function declaration, because `drops` calls it while the module loads, above this
  // point.
  return { go: { ...go, pimsy3: 'normal' }, calms: true, next: { hint } } as const;
}

/** Presses that make someone act. */
export const taps: readonly Tap<Step2, Level2Labels>[] = [
  { mhint: 'h_clickpimsy', press: 'pimsyhit', go: { pimsy2: 'blank', mom: 'measure' } },
  { mhint: 'h_flipskirt', press: 'tulle1', go: { skirt: 0 }, away: ['tulle1', 'eband1'], next: { mhint: 'h_clickmom' } },
  { mhint: 'h_clickmom', press: 'mhit', go: { mom: 'knot4' }, hide: ['skirt'], next: { hint: 'h_cutgd' } },
  { hint: 'h_askmom', press: 'pimsyhit', go: { pimsy3: 'showmom', mom: 'lookpimsy' }, away: ['top11'] },
];
