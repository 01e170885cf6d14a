/**
 * What a press does in level 4, by what the bubbles ask for: `hint` is Pimsy's, `ohint` the friends'.
 * The children play the rest themselves, and ask for the next thing at the end of each act.
 */
import { moveTo } from '../../controller/hints.ts';
import type { Drop, Effects, Pick, Tap } from '../../controller/levels.ts';
import { apply } from '../../controller/rules.ts';
import { type Child, child } from '../../controller/stages.ts';
import { game, sound } from '../../controller/state.ts';
import { CAGE_STATE } from './cage.ts';
import type { Carried, Level4Labels, Step4 } from './cast.ts';

/**
 * The four are blanked together when they are picked up as one, and turn sad together when Pimsy
 * is trapped, so each of them needs the states `blank` and `sad`.
 */
const AT_THE_BACK = ['layla1', 'jas1', 'akito1', 'mia1'] as const;
/**
 * The same four friends as figures of their own at the place where `dropall` sets them down.
 */
const RALLIED = ['layla5', 'jas5', 'akito4', 'mia2'] as const;

/**
 * Gives every figure the same state: `all(['layla1', 'pimsy1'], 'normal')` becomes `{ layla1:
 * 'normal', pimsy1: 'normal' }`. The result can be spread among other entries of a `go`.
 */
const all = (figures: readonly Child<Step4>[], state: string) => Object.fromEntries(figures.map((figure) => [figure, state]));

/** A figure leaves its place and hangs on the pointer, and the spot opens where it belongs. */
const lift = (from: Child<Step4>, as: Carried, to: Child<Step4>) =>
  ({ carry: 'Dchar', as, from, go: { [from]: 'blank' }, hide: ['ohint'], opens: [to] }) as const;

/** Presses that take someone up. */
export const picks: readonly Pick<Step4, Level4Labels>[] = [
  // The animals show themselves
  { ohint: 'h_jasfloor', press: 'jhit', ...lift('jas1', 'jas', 'dropchar') },
  { ohint: 'h_laylafloor', press: 'lhit', ...lift('layla1', 'layla', 'dropchar') },
  { ohint: 'h_kangaroo', press: 'clickkang', carry: 'kangaroo', from: null, go: { layla2: 'Expnormalkang' } },
  { ohint: 'goback', press: 'lhit', ...lift('layla2', 'layla', 'droplayla1'), from: null },
  { hint: 'h_askfloor', press: 'pimsyhit', ...lift('pimsy1', 'pimsy', 'droppimsy2'), hide: ['hint'] },

  // The hunter
  { ohint: 'h_lmaskpimsy', press: 'lmhit', ...lift('liam1', 'liam', 'dropliam2') },
  { ohint: 'h_pickall', press: 'pickall', carry: 'Dchar', as: 'all', go: all(AT_THE_BACK, 'blank'), away: AT_THE_BACK, opens: ['dropall'] },

  // His camp
  { ohint: 'h_clickpimsy', press: 'pimsyhit', ...lift('pimsy3', 'sadpimsy', 'cagehit'), hide: [] },
  { ohint: 'h_rescuepimsy', press: 'pimsyhit', ...lift('cage', 'pimsy', 'droppimsy2'), go: { cage: CAGE_STATE.open } },
  { ohint: 'h_cageliam', press: 'lmhit', ...lift('liam3', 'sadliam', 'cagehit'), away: ['liam3'] },

  // The finale: three in any order, then Layla
  { ohint: 'h_jfloor', press: 'jhit', ...lift('jas3', 'jas', 'dropjas4') },
  { ohint: 'h_jkfloor', press: 'jkhit', ...lift('jake2', 'jake', 'dropjake3'), away: ['jake2'] },
  { ohint: 'h_akfloor', press: 'akhit', ...lift('akito2', 'akito', 'dropakito3'), away: ['akito2'] },
  { ohint: 'h_lfloor', press: 'lhit', ...lift('layla3', 'layla', 'droplayla4'), away: ['layla3'] },
];

/**
 * What differs from one arrival to the next, run by `setDown` after its common work. A name that
 * is left out leaves the current baby or friend as it was.
 */
interface Arrival {
  /** Who waits for the child from now on, and grows impatient. */
  baby?: Child<Step4>;
  /**
   * The same for `game.currentFriend`. It need not be the one who was carried: when Layla goes
   * back to her place, it is `jas1`.
   */
  friend?: Child<Step4>;
  then?(stage: Step4): void;
}

/** A hidden bubble still answers to whoever is carried, so the request that is done with has to go from it. */
function setDown(spot: Child<Step4>, { baby, friend, then }: Arrival = {}) {
  // The common half of a drop, spread into an entry that adds its own `go` and sound. Fields
  // written after the spread win: `h_pickall` replaces `closes` that way, to shut `pickall` as
  // well as its spot. A `then` written there would replace the one below and leave the old bubbles
  // standing, so extra steps have to come in through the `Arrival`.
  return {
    carrying: 'Dchar',
    // A function, because the rules are built when the module loads, while the spot is found on
    // the stage in play.
    on: (stage: Step4) => child(stage, spot),
    closes: [spot],
    // The bubbles are emptied first and the entry's own step runs last, so it finds the new baby
    // and friend in place, and anything it did to a bubble would not be wiped out again.
    then(stage: Step4) {
      // Both are emptied, whichever of the two had asked.
      for (const bubble of [stage.hint, stage.ohint]) bubble.hint.gotoAndStop('blank');
      if (baby) game.currentBaby = child(stage, baby);
      if (friend) game.currentFriend = child(stage, friend);
      then?.(stage);
    },
  } as const;
}

/** Presses that put them down. */
export const drops: readonly Drop<Step4, Level4Labels>[] = [
  // The animals show themselves
  {
    ohint: 'h_jasfloor',
    ...setDown('dropchar', { friend: 'jas2' }),
    go: { jas2: 'saydiag', pimsy1: 'lookleft' },
    sound: ['JasDiag', 'jasDiagSND'],
  },
  {
    ohint: 'h_laylafloor',
    ...setDown('dropchar', { friend: 'layla2', then: () => (game.laylaActDone = true) }),
    go: { layla2: 'saydiag', pimsy1: 'lookleft', jas1: 'lookstage' },
    sound: ['LaylaDiag', 'layDiagSND'],
  },
  {
    ohint: 'h_kangaroo',
    carrying: 'kangaroo',
    // The kangaroo is given to Layla herself, so her hit area is the target and not a drop spot.
    // It is not carried as `Dchar`, which is why this entry does without `setDown`.
    on: ({ layla2 }) => layla2.lhit,
    closes: ['clickkang'],
    go: { layla2: 'love' },
    sound: ['KangarooSound', 'kangarooSND', true],
  },
  {
    ohint: 'goback',
    ...setDown('droplayla1', { friend: 'jas1' }),
    go: all(['layla1', 'pimsy1', 'jas1'], 'normal'),
    calms: true,
    counts: true,
  },
  {
    hint: 'h_askfloor',
    ...setDown('droppimsy2', { baby: 'pimsy2', friend: 'liam1', then: () => sound('AppearSound', 'apperSND') }),
    go: { pimsy2: 'saydiag', jas1: 'lookstage', liam1: 'comein' },
    sound: ['PimsyDiag', 'pimsyDaigSND'],
  },

  // The hunter. From here on his figure draws Pimsy.
  {
    ohint: 'h_lmaskpimsy',
    ...setDown('dropliam2', { friend: 'liam2' }),
    go: { liam2: 'trappimsy', pimsy2: 'blank', ...all(AT_THE_BACK, 'sad') },
    away: ['pimsy2'],
  },
  { ohint: 'h_pickall', ...setDown('dropall'), closes: ['dropall', 'pickall'], go: { jake1: 'peacocktalk', ...all(RALLIED, 'sad') } },

  // His camp
  { ohint: 'h_clickpimsy', ...setDown('cagehit'), go: { cage: CAGE_STATE.withPimsy, liam3: 'sleeptalk' }, sound: ['DoorClose'] },
  { ohint: 'h_rescuepimsy', ...setDown('droppimsy2', { baby: 'pimsy4' }), go: { pimsy4: 'saythanks' } },
  {
    ohint: 'h_cageliam',
    ...setDown('cagehit', { then: callToTheFinale }),
    go: { jake2: 'normal', cage: 'cageliam' },
    sound: ['DoorClose'],
  },

  // The finale
  { ohint: 'h_jfloor', ...setDown('dropjas4'), go: { jas4: 'normal' }, counts: true },
  { ohint: 'h_jkfloor', ...setDown('dropjake3'), go: { jake3: 'normal' }, counts: true },
  { ohint: 'h_akfloor', ...setDown('dropakito3'), go: { akito3: 'normal' }, counts: true },
  {
    ohint: 'h_lfloor',
    ...setDown('droplayla4', { then: ({ hint }) => moveTo(hint, 640, 250) }),
    go: { layla4: 'normal' },
    next: { hint: 'h_askdance' },
  },
];

/**
 * Runs once the hunter is in the cage. It has to stay a function declaration: `drops` refers to it
 * further up while the module loads, and a `const` would not be ready by then.
 */
function callToTheFinale(): void {
  // Holds the three requests whose drops have `counts`. `satisfies` makes the compiler check them
  // against the bubble's labels.
  game.orderArray = ['h_jfloor', 'h_jkfloor', 'h_akfloor'] satisfies Level4Labels['ohint'][];
  game.busy = false;
}

/** Pimsy dances twice: in the rain, while the hunter watches, and at the end. */
const RAIN_DANCE: Effects<Step4> = {
  go: { pimsy2: 'dance', layla1: 'dance', jas1: 'dance1', mia1: 'dance', akito1: 'dance', liam1: 'think' },
};
/**
 * Uses the figures that the finale's drops have set down, so it needs all of them on the stage.
 * Jas has `dance1` in both dances; plain `dance` is what `jas2` does alone at the front.
 */
const LAST_DANCE: Effects<Step4> = { go: { pimsy4: 'dance', layla4: 'dance', jas4: 'dance1', akito3: 'dance', jake3: 'dance' } };
/**
 * `pimsy2` goes blank when the hunter traps her, and no rule here brings her back after that. The
 * test holds for the dances because the first `h_askdance` is asked at the end of her own speech,
 * when `pimsy2` is on the stage.
 */
const isRescued = ({ pimsy2 }: Step4): boolean => pimsy2.currentLabel === 'blank';

/**
 * Shared by the two presses on the cage, `h_opencage` and `h_closecage`; each adds the states it
 * sends and the request that follows. A `then` in either entry would replace this one, and
 * `frndresponseTime` would no longer go back to 0.
 */
const openCage = { press: 'cagehit', closes: ['cagehit'], sound: ['DoorOpen'], then: () => (game.frndresponseTime = 0) } as const;

/** Presses that make someone act. */
export const taps: readonly Tap<Step4, Level4Labels>[] = [
  {
    ohint: 'h_jasdance',
    press: 'jhit',
    // Several figures of Jas answer to a press named `jhit`, so `on` has to say which one is
    // meant: here the one at the front.
    on: ({ jas2 }) => jas2.jhit,
    go: { jas2: 'dance' },
    sound: ['FlamingoSound', 'FlamingoSND', true],
    // Each dance starts its count from 0, whatever an earlier one left behind.
    then: () => (game.actionCount = 0),
  },
  {
    ohint: 'h_miafloor',
    press: 'mhit',
    // Her hit area is over her seat, and `fly` starts from there at its first frame. The flight
    // home uses the same state but enters it at `continuefly`.
    on: ({ mia1 }) => mia1.mhit,
    go: { mia1: 'fly' },
    sound: ['EagleSound', 'eagleSND', true],
    // Mia is now the one being followed. `afterMiaDiag` hands this on to `jas1` if Jas has still
    // to perform.
    then: ({ mia1 }) => (game.currentFriend = mia1),
  },
  {
    hint: 'h_askdance',
    press: 'pimsyhit',
    // Both dances are asked for with the same `h_askdance`, so the Pimsy to press is chosen at the
    // time: `pimsy2` in the rain, `pimsy4` after the rescue.
    on: (stage) => (isRescued(stage) ? stage.pimsy4 : stage.pimsy2).pimsyhit,
    // The effects are applied here and not listed as `go`, because which dance it is depends on
    // the stage at the moment of the press. The two sounds are the same for both.
    then(stage) {
      apply(stage, isRescued(stage) ? LAST_DANCE : RAIN_DANCE);
      sound('CheerSound', 'cheerSND', true);
      sound('PeacockSound', 'peacockSND');
    },
  },
  { ohint: 'h_jkaskjas', press: 'jhit', on: ({ jas5 }) => jas5.jhit, go: { jas5: 'ansjk', jake1: 'normal' } },
  { ohint: 'h_opencage', ...openCage, go: { cage: CAGE_STATE.open, liam3: 'Expnormalnet' }, next: { ohint: 'h_clickpimsy' } },
  { ohint: 'h_asksleep', press: 'lmhit', on: ({ liam3 }) => liam3.lmhit, go: { liam3: 'sleep' } },
  { ohint: 'h_rope', press: 'jkhit', on: ({ jake2 }) => jake2.jkhit, go: { jake2: 'throwrope', cage: 'lookleft' } },
  { ohint: 'h_trunk', press: 'akhit', on: ({ akito2 }) => akito2.akhit, go: { akito2: 'movetrunk', jake2: 'lookakito' } },
  { ohint: 'h_getup', press: 'lmhit', on: ({ liam3 }) => liam3.lmhit, go: { liam3: 'getup' } },
  { ohint: 'h_closecage', ...openCage, go: { cage: 'cageopen', jake2: 'normal' }, next: { ohint: 'h_rescuepimsy' } },
];
