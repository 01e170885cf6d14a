/** Level 4: the play on stage, with all of Pimsy's friends. */
import { flip } from '../../controller/hints.ts';
import { defineLevel } from '../../controller/levels.ts';
import { blank, type Child, child, hide, type HitArea, pressable, spots } from '../../controller/stages.ts';
import { game, sound } from '../../controller/state.ts';
import { askAt, type BubblePlace } from './asking.ts';
import { type Level4Labels, showHint, type Step4 } from './cast.ts';
import { CURTAIN } from './curtain.ts';
import { hand } from './hand.ts';
import { drops, picks, taps } from './rules.ts';

/** The name of a figure's hit area tells whose it is. */
const hitAreas: { readonly [area in HitArea]?: readonly Child<Step4>[] } = {
  pimsyhit: ['pimsy1', 'pimsy2', 'pimsy3', 'pimsy4', 'cage'],
  lhit: ['layla1', 'layla2', 'layla3', 'layla4', 'layla5'],
  jhit: ['jas1', 'jas2', 'jas3', 'jas4', 'jas5'],
  jkhit: ['jake2', 'jake3'],
  lmhit: ['liam1', 'liam2', 'liam3'],
  akhit: ['akito1', 'akito2', 'akito3', 'akito4'],
  mhit: ['mia1', 'mia2'],
};

/** Who does an act, and where the bubble stands that asks for it. Akito's is turned, since he stands at the far right. */
const acts: Record<string, readonly [friend: Child<Step4>, place: BubblePlace]> = {
  h_jasfloor: ['jas1', 'jasAtHome'],
  h_laylafloor: ['layla1', 'laylaAtHome'],
  h_miafloor: ['mia1', 'miaAtHome'],
  h_jfloor: ['jas3', 'jas'],
  h_jkfloor: ['jake2', 'jake'],
  h_akfloor: ['akito2', 'akito'],
};

/** Ticks until the curtain opens. */
const FIRST_OPENING = 60;
/**
 * This is compared with the running startCount, so the pause is this long only if the count starts
 * from 0 when game.interval is set.
 */
const NEXT_OPENING = 55;

defineLevel<Step4, Level4Labels>(4, {
  stage: 'Step4',
  hand,
  picks,
  drops,
  taps,
  last: 'pimsy4',

  // Setting startCount to 0 begins the wait for the first opening, which everyTick counts out.
  setUp(stage) {
    game.startCount = 0;
    spots(
      stage,
      'dropchar',
      'clickkang',
      'droplayla1',
      'droppimsy2',
      'dropliam2',
      'cagehit',
      'droplayla4',
      'dropjas4',
      'dropjake3',
      'dropakito3',
      'pickall',
      'dropall',
    );
    // These two are pressed on themselves, while the figures in the loop below are pressed through
    // the hit area that is their key. Object.entries widens that key to string, hence the cast;
    // the check that an area exists is made by the type of hitAreas instead.
    pressable(stage, 'rock2', 'rope');
    for (const [area, figures] of Object.entries(hitAreas)) for (const figure of figures) pressable(child(stage, figure), area as never);
    hide(stage, 'rock2', 'rope');
    game.currentBaby = stage.pimsy1;
  },

  // Left out of this list are pimsy1, layla1, jas1, akito1 and mia1, the figures who are on view
  // from the start.
  begin(stage) {
    blank(
      stage,
      'pimsy2',
      'pimsy3',
      'pimsy4',
      'layla2',
      'layla3',
      'layla4',
      'layla5',
      'jas2',
      'jas3',
      'jas4',
      'jas5',
      'jake1',
      'jake2',
      'jake3',
      'liam1',
      'liam2',
      'liam3',
      'akito2',
      'akito3',
      'akito4',
      'mia2',
      'cage',
      'rain',
    );
  },

  /** The three acts before the hunter comes. The finale brings a list of its own. */
  demands: {
    list: ['h_jasfloor', 'h_laylafloor', 'h_miafloor'],
    count: 'totalToyCount2',
    most: 6,
    // The bubble is turned on the way to Akito's request and turned back on the way from it, so
    // `previous` matters as much as `demand`. A demand without an entry in `acts` would throw at
    // the destructuring, as the exclamation mark only quiets the compiler.
    ask(demand, stage, previous) {
      const [friend, place] = acts[demand]!;
      if (demand === 'h_akfloor' || previous === 'h_akfloor') flip(stage.ohint);
      askAt(place, demand as Level4Labels['ohint']);
      game.currentFriend = child(stage, friend);
    },
    // Counts other than 2 and 5 pass without effect here. At these two the play pauses for a
    // special request, with game.busy set before the bubble is shown.
    finished(count, { ohint, layla3 }) {
      if (count === 2) {
        game.busy = true;
        showHint('h_askfloor');
      }
      // This request goes to Layla without passing through `ask`, so a bubble still turned for
      // Akito has to be turned back here.
      if (count === 5) {
        game.busy = true;
        if (game.currentDemand === 'h_akfloor') flip(ohint);
        askAt('layla', 'h_lfloor');
        game.currentFriend = layla3;
      }
    },
  },

  // Two events open the curtain: the first start, and the end of an interval. On other ticks the
  // function returns before the lines that open it. From a count of 0, ticks 1 to 59 only count,
  // and tick 60 sets startHint and opens.
  everyTick({ curtain }) {
    game.startCount++;
    if (!game.startHint && game.startCount >= FIRST_OPENING) game.startHint = true;
    else if (game.interval && game.startCount >= NEXT_OPENING) {
      // Cleared at once, or the curtain would open again after another 55 ticks.
      game.interval = false;
      curtain.gotoAndStop(CURTAIN.closed);
    } else return;
    // Reached only when one of the two branches above has fired, so the count starts afresh with
    // each opening.
    game.startCount = 0;
    curtain.incurtain.gotoAndPlay(1);
    sound('AudienceSound', 'audienceSND');
  },
});
