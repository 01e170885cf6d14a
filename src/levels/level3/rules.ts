/** What a press does in level 3, by what Pimsy's bubble asks for. Each table is in the order of the story. */
import type { Drop, Pick, Tap } from '../../controller/levels.ts';
import { apply } from '../../controller/rules.ts';
import { pressable } from '../../controller/stages.ts';
import { game } from '../../controller/state.ts';
import { type BubblePlace, type Level3Labels, placeBubble, showHint, type Step3 } from './cast.ts';
import { type Jewel, setVisibility } from './pimsy-closeup/jewels.ts';

/** The frames of the clothes rack, and those of Pimsy on the pointer. */
const RACK = { dressOffered: 1, dressTaken: 2, robe: 3, shoesTaken: 4 } as const;
/**
 * Goes as `as` into `lift`, so it picks how she looks while carried: 0 for the first two moves, 1
 * once she has the dress, 2 after the close-up.
 */
const IN = { robe: 0, dress: 1, makeUp: 2 } as const;
/**
 * One list for two rows: putting down the tray shows these, and the `h_askeat` tap hides the same
 * ones again.
 */
const BREAKFAST = ['tray', 'bowl', 'drag_milk', 'fork'] as const;

/** Presses that take something up. */
export const picks: readonly Pick<Step3, Level3Labels>[] = [
  // Getting up, and breakfast
  { hint: 'h_script', press: 'drag_script', carry: 'drag_script' },
  { hint: 'h_tray', press: ['mom', 'picktray'], carry: 'drag_tray', from: null, go: { mom: 'normal' } },
  { hint: 'h_askchair', press: 'pimsyhit', ...lift('pimsy1', IN.robe, 'droppimsy2') },
  { hint: 'h_milk', press: 'drag_milk', carry: 'drag_milk' },

  // The dress and her hair
  { hint: 'h_askfloor', press: 'pimsyhit2', ...lift('pimsy2', IN.robe, 'droppimsy3') },
  { hint: 'h_dress', press: 'drag_dress', carry: 'drag_dress', from: null, go: { drag_dress: RACK.dressTaken } },
  { hint: 'h_makeupchair', press: 'pimsyhit', ...lift('pimsy3', IN.dress, 'droppimsy4'), away: ['pimsy3'] },
  { hint: 'h_dryer', press: 'drag_dryer', carry: 'drag_dryer' },
  { hint: 'h_comb', press: 'drag_comb', carry: 'drag_comb' },
  { hint: 'h_band', press: 'drag_band', carry: 'drag_band' },

  // The close-up. The jewels come in any order.
  { hint: 'h_brush', press: 'drag_brush', carry: 'drag_brush' },
  { hint: 'h_lipstick', press: 'drag_lipstick', carry: 'drag_lipstick' },
  { hint: 'h_necklase', press: 'drag_necklase', carry: 'drag_necklase' },
  { hint: 'h_earring', press: 'drag_earring', carry: 'drag_earring' },
  { hint: 'h_braclet', press: 'drag_braclet', carry: 'drag_braclet' },
  { hint: 'h_tatto', press: 'drag_tatto', carry: 'drag_tatto' },

  // The last touches
  { hint: 'h_askfloor1', press: 'pimsyhit', ...lift('pimsy7', IN.makeUp, 'droppimsy3'), away: ['pimsy7'] },
  { hint: 'h_fan', press: 'drag_fan', carry: 'drag_fan' },
  { hint: 'h_bow', press: 'drag_bow', carry: 'drag_bow' },
  { hint: 'h_shoe', press: 'pickshoe', carry: 'shoe', from: null, go: { drag_dress: RACK.shoesTaken } },
];

/**
 * There is no 6, because the Pimsy of the close-up is neither lifted nor set down.
 */
type Pimsy = `pimsy${1 | 2 | 3 | 4 | 5 | 7}`;
/**
 * `droppimsy3` serves twice: `pimsy3` is set down there in her robe, and `pimsy5` after the
 * close-up.
 */
type Seat = `droppimsy${2 | 3 | 4}`;

/**
 * Fills in a pick that carries Pimsy herself. `lift('pimsy1', IN.robe, 'droppimsy2')` carries
 * `Dbaby` as 0, blanks `pimsy1` and opens `droppimsy2`, which the matching `setDown` closes again.
 * The tables call this while the module loads, before this point is reached, so it has to stay a
 * hoisted function declaration, and `IN` has to stand above them.
 */
function lift(pimsy: Pimsy, as: number, to: Seat) {
  return { carry: 'Dbaby', as, go: { [pimsy]: 'blank' }, hide: ['hint'], opens: [to] } as const;
}

/** She waits at her new place from now on, and her bubble with her. */
function setDown(seat: Seat, pimsy: Pimsy, ...bubble: BubblePlace) {
  // The row adds its own `hint`, `go` and `next`. As these are spread into the row first, a `then`
  // written after them would replace the one below, and neither her place nor her bubble would be
  // updated.
  return {
    carrying: 'Dbaby',
    // A function, since the tables are built before there is a stage to look the seat up on.
    on: (stage: Step3) => stage[seat],
    closes: [seat],
    calms: true,
    then(stage: Step3) {
      // `inCloseUp` and `backInTheRoom` set this too: whenever another Pimsy clip takes over, it
      // has to move along with the bubble.
      game.currentBaby = stage[pimsy];
      placeBubble(...bubble);
    },
  } as const;
}

/**
 * Dryer, comb and band all land on this one target, so only the hint and what is carried tell
 * their rows apart.
 */
const onTheStool = ({ pimsy4 }: Step3) => pimsy4.pimsyhit;
/**
 * Unlike the other targets on her, this one lies on the stage itself and not inside her clip.
 */
const herFace = ({ pimsyhitt }: Step3) => pimsyhitt;
const inCostume = ({ pimsy5 }: Step3) => pimsy5.pimsyhit;

/** Presses that put it down. */
export const drops: readonly Drop<Step3, Level3Labels>[] = [
  // Getting up, and breakfast
  { hint: 'h_script', carrying: 'drag_script', on: ({ pimsy1 }) => pimsy1.pimsyhit, go: { pimsy1: 'readscript' } },
  { hint: 'h_tray', carrying: 'drag_tray', on: ({ droptray }) => droptray, closes: ['picktray'], show: BREAKFAST, go: { mom: 'eattalk' } },
  { hint: 'h_askchair', ...setDown('droppimsy2', 'pimsy2', 420, 222, 'flipped'), go: { pimsy2: 'normal' }, next: { hint: 'h_askeat' } },
  {
    hint: 'h_milk',
    carrying: 'drag_milk',
    // In `pimsy2` the place to press is called `pimsyhit2`; in `pimsy1`, `pimsy3`, `pimsy4` and
    // `pimsy5` it is `pimsyhit`.
    on: ({ pimsy2 }) => pimsy2.pimsyhit2,
    go: { pimsy2: 'drink' },
    sound: ['DrinkSound', 'drinkSND', true],
  },

  // The dress and her hair
  {
    hint: 'h_askfloor',
    ...setDown('droppimsy3', 'pimsy3', 616, 218),
    go: { pimsy3: 'AllExpnormalrobe', drag_dress: RACK.dressOffered },
    next: { hint: 'h_dress' },
  },
  {
    hint: 'h_dress',
    carrying: 'drag_dress',
    // The rack moves on one frame at a time: 1 when she is set down, 2 when the dress is picked
    // up, 3 here with the robe hung up, and 4 once the shoes are gone.
    on: ({ pimsy3 }) => pimsy3.pimsyhit,
    go: { pimsy3: 'AllExpnormaldress', drag_dress: RACK.robe },
    calms: true,
    next: { hint: 'h_makeupchair' },
  },
  { hint: 'h_makeupchair', ...setDown('droppimsy4', 'pimsy4', 738, 204), go: { pimsy4: 'normal' }, next: { hint: 'h_opendoor' } },
  { hint: 'h_dryer', carrying: 'drag_dryer', on: onTheStool, go: { pimsy4: 'dryhair' }, sound: ['DryerSound', 'dryerSND', true] },
  { hint: 'h_comb', carrying: 'drag_comb', on: onTheStool, go: { pimsy4: 'combhair' }, sound: ['CombSound', 'combSND'] },
  { hint: 'h_band', carrying: 'drag_band', on: onTheStool, go: { pimsy4: 'lookup' } },

  // The close-up. The brush comes back from the palette by itself.
  {
    hint: 'h_brush',
    carrying: 'drag_brush',
    on: ({ makeupbox }) => makeupbox,
    go: { makeupbox: 1, pimsy6: 'Expnormalband' },
    calms: true,
    // `go` moves `pimsy6` as a whole; the eyes lie two clips deeper and are set by hand.
    then: ({ pimsy6 }) => pimsy6.onlooker.eyes.gotoAndStop('palette'),
  },
  { hint: 'h_pimsy', carrying: 'greenbrush', on: herFace, go: { pimsy6: 'applyeyeshadow' } },
  { hint: 'h_lipstick', carrying: 'drag_lipstick', on: herFace, go: { pimsy6: 'applylipstick' } },
  { hint: 'h_necklase', carrying: 'drag_necklase', ...putOn('neckDone', 'necklaselaugh'), sound: ['LaughSound', 'laughSND', true] },
  { hint: 'h_earring', carrying: 'drag_earring', ...putOn('earringDone', 'Expnormalbraclet'), calms: true, counts: true },
  { hint: 'h_braclet', carrying: 'drag_braclet', ...putOn('bracletDone', 'lookbraclet') },
  { hint: 'h_tatto', carrying: 'drag_tatto', on: herFace, go: { pimsy6: 'sticktatto' }, next: { hint: 'h_removetatto' } },

  // The last touches
  {
    hint: 'h_askfloor1',
    ...setDown('droppimsy3', 'pimsy5', 140, 262.25, 'flipped'),
    go: { pimsy5: 'Expnormalready' },
    next: { hint: 'h_turnpimsy' },
  },
  {
    hint: 'h_fan',
    carrying: 'drag_fan',
    on: inCostume,
    go: { pimsy5: 'withfan' },
    // She stays `pimsy5`, so only the bubble moves, from x 140 where `setDown` put it to 666.
    then: () => placeBubble(666, 258, 'flipped'),
    next: { hint: 'h_bow' },
  },
  {
    hint: 'h_bow',
    carrying: 'drag_bow',
    on: inCostume,
    go: { door: 0, pimsy5: 'withbow' },
    sound: ['DoorClose'],
    next: { hint: 'h_turnpimsy1' },
  },
  {
    hint: 'h_shoe',
    carrying: 'shoe',
    on: inCostume,
    closes: ['pickshoe'],
    go: { pimsy5: 'finalclap' },
    sound: ['ClapSound', 'clapSND', true],
  },
];

/**
 * The jewel's name is both a flag in `game` and a label in `twinkles`, so the two have to be
 * renamed together. Like `lift`, it is called above its own definition and relies on hoisting.
 */
function putOn(jewel: Jewel, state: string) {
  return {
    on: herFace,
    go: { pimsy6: state },
    then({ pimsy6 }: Step3) {
      // Has to come before `setVisibility`, which is not told which jewel is new.
      game[jewel] = true;
      pimsy6.twinkles.gotoAndStop(jewel);
      setVisibility();
    },
  };
}

/** Presses that make someone or something act. */
export const taps: readonly Tap<Step3, Level3Labels>[] = [
  { hint: 'h_askeat', press: 'pimsyhit2', go: { pimsy2: 'eat' }, hide: BREAKFAST },
  { hint: 'h_opendoor', press: 'door', go: { pimsy4: 'normal', door: 1 }, sound: ['DoorOpen'], calms: true, next: { hint: 'h_dryer' } },
  { hint: 'h_clickpimsy', press: 'pimsyhit', go: { pimsy4: 'Expnormalband' }, calms: true, then: (stage) => stage.play() },
  { hint: 'h_removetatto', press: 'pimsyhitt', then: ({ pimsy6 }) => pimsy6.tattoBaby.gotoAndPlay('removetatto') },
  { hint: 'h_turnpimsy', press: 'pimsyhit', go: { pimsy5: 'turn' }, next: { hint: 'h_fan' } },
  { hint: 'h_turnpimsy1', press: 'pimsyhit', go: { pimsy5: 'Expnormalfinal' }, calms: true, next: { hint: 'h_shoe' } },
  { hint: 'h_askdance', press: 'pimsyhit', go: { pimsy5: 'dance' } },
];

/** The view has closed in on her. */
export function inCloseUp(stage: Step3): void {
  // The `h_clickpimsy` tap set the stage playing; without this it would run on past the close-up.
  stage.stop();
  pressable(stage, 'makeupbox', 'pimsyhitt', 'drag_braclet', 'drag_tatto', 'drag_necklase', 'drag_earring');
  // The same shape as a table row, applied here without a press.
  apply(stage, { go: { pimsy6: 'Expnormalband' }, calms: true });
  game.currentBaby = stage.pimsy6;
  placeBubble(603, 296, 'flipped');
  // Starts the close-up's rows, the first of which takes up the brush.
  showHint('h_brush');
}

/** The view has opened on the room again. */
export function backInTheRoom(stage: Step3): void {
  stage.stop();
  // Her `pimsyhit` lies inside `pimsy7`, so that clip is passed and not the stage.
  pressable(stage.pimsy7, 'pimsyhit');
  // `pimsy5` stays blank until the `h_askfloor1` drop brings her in there; otherwise she would be
  // seen twice.
  apply(stage, { go: { pimsy5: 'blank', pimsy7: 'Expnormaltatto' } });
  game.currentBaby = stage.pimsy7;
  placeBubble(756, 258);
  // Leads to the row that lifts `pimsy7` and, with its drop, hands over to `pimsy5`.
  showHint('h_askfloor1');
}
