/**
 * What a press does in level 1, by what the bubbles ask for: `hint` is Pimsy's, `mhint` her mother's.
 * What happens between two requests is played by the figures, which ask for the next one at the end.
 */
import { moveTo } from '../../controller/hints.ts';
import type { Drop, Pick, Tap } from '../../controller/levels.ts';
import { blank, hide, pressable, spots } from '../../controller/stages.ts';
import { game, hush, sound } from '../../controller/state.ts';
import { type Level1Labels, showMHint, type Step1, step1 } from './cast.ts';

/** Presses that take something up. */
export const picks: readonly Pick<Step1, Level1Labels>[] = [
  // At home
  { hint: 'h_remote', press: 'drag_remote', carry: 'drag_remote' },

  // Trying on costumes. Pimsy hands the lion back herself.
  { hint: 'h_elephant', press: 'drag_elephantCost', carry: 'drag_elephantCost' },
  { hint: 'h_lion', press: 'drag_lionCost', carry: 'drag_lionCost' },
  {
    hint: 'h_lionpimsy',
    press: 'pimsyhit',
    carry: 'drag_lionCost',
    from: null,
    go: { pimsy2: 'normal' },
    calms: true,
    opens: ['droplion'],
  },

  // To the counter
  { mhint: 'h_askshop', press: 'mhit', carry: 'Dmom', go: { mom2: 'blank' } },
  { hint: 'h_top', press: 'drag_top', carry: 'drag_top' },
  { hint: 'h_askshop', press: 'pimsyhit', carry: 'Dbaby', go: { pimsy2: 'blank' }, calms: true, hide: ['hint'] },

  // The shopping list, in any order
  { mhint: 'h_feather', press: ['drag_feather_1', 'drag_feather_2', 'drag_feather_3', 'drag_feather_4'], carry: 'drag_feather' },
  { mhint: 'h_tulle', press: 'drag_tulle', carry: 'drag_tulle' },
  { hint: 'h_band', press: ['drag_band_1', 'drag_band_2', 'drag_band_3', 'drag_band_4'], carry: 'drag_band' },
  { hint: 'h_braclet', press: 'drag_braclet', carry: 'drag_braclet' },
  { hint: 'h_earring', press: 'drag_earring', carry: 'drag_earring' },
  { hint: 'h_necklase', press: 'drag_necklase', carry: 'drag_necklase' },
  { hint: 'h_peckneck', press: 'drag_peckneck', carry: 'drag_peckneck' },

  // Paying
  { mhint: 'h_cashier', press: 'mom3', carry: 'Dboth', go: { mom3: 'blank', pimsy3: 'blank' } },
  { mhint: 'h_askbag', press: 'pickbag', carry: 'bag', from: null, go: { shopbag: 2 } },
  { mhint: 'h_bag', press: 'dropbag', carry: 'bag', from: 'shopbag1' },
];

/** Presses that put it down. */
export const drops: readonly Drop<Step1, Level1Labels>[] = [
  // At home
  { hint: 'h_remote', carrying: 'drag_remote', on: ({ pimsy1 }) => pimsy1.pimsyhit, go: { pimsy1: 'remote' } },

  // Trying on costumes
  {
    hint: 'h_elephant',
    carrying: 'drag_elephantCost',
    on: ({ pimsy2 }) => pimsy2.pimsyhit,
    go: { pimsy2: 'movetrunk', mom2: 'lookpimsy' },
    sound: ['ElephantSound', 'elephantSND', true],
  },
  {
    hint: 'h_lion',
    carrying: 'drag_lionCost',
    on: ({ pimsy2 }) => pimsy2.pimsyhit,
    go: { drag_elephantCost: 0, pimsy2: 'scare' },
    sound: ['LionSound', 'lionSND', true],
  },
  {
    hint: 'h_lionpimsy',
    carrying: 'drag_lionCost',
    on: ({ droplion }) => droplion,
    closes: ['droplion'],
    go: { drag_lionCost: 0, pimsy2: 'normal' },
    calms: true,
    next: { mhint: 'h_askshop' },
  },

  // To the counter. With her mother there, Pimsy looks at the costumes and thinks of a top.
  {
    mhint: 'h_askshop',
    carrying: 'Dmom',
    on: ({ dropmom3 }) => dropmom3,
    show: ['shopbag'],
    go: { shopbag: 3, mom3: 'lookdown', pimsy2: 'lookcostume' },
  },
  {
    hint: 'h_top',
    carrying: 'drag_top',
    on: ({ shopbag }) => shopbag,
    go: { shopbag: 1, pimsy2: 'normal' },
    calms: true,
    then: ({ shopbag }) => (shopbag.top1.visible = true),
    next: { hint: 'h_askshop' },
  },
  {
    hint: 'h_askshop',
    carrying: 'Dbaby',
    on: ({ droppimsy3 }) => droppimsy3,
    go: { pimsy3: 'normal' },
    calms: true,
    then({ hint, pimsy3 }) {
      game.currentBaby = pimsy3;
      game.busy = false;
      moveTo(hint, 232, 228);
    },
  },

  // The shopping list. The necklace is only tried on: it is too dear, and Pimsy asks for another.
  { mhint: 'h_feather', carrying: 'drag_feather', ...intoTheBag('feather1') },
  { mhint: 'h_tulle', carrying: 'drag_tulle', ...intoTheBag('tulle1') },
  { hint: 'h_band', carrying: 'drag_band', ...intoTheBag('band1'), go: { pimsy3: 'normal' }, calms: true },
  { hint: 'h_braclet', carrying: 'drag_braclet', ...intoTheBag('braclet1'), go: { pimsy3: 'normal' }, calms: true },
  { hint: 'h_earring', carrying: 'drag_earring', ...intoTheBag('earring1'), go: { pimsy3: 'normal' }, calms: true },
  {
    hint: 'h_necklase',
    carrying: 'drag_necklase',
    on: ({ pimsy3 }) => pimsy3.pimsyhit,
    then({ pimsy3 }) {
      // Her mother answers on the second pass: were it missed, the child could not go on.
      game.actionCount = 0;
      pimsy3.gotoAndStop('shownecklase');
    },
  },
  { hint: 'h_peckneck', carrying: 'drag_peckneck', ...intoTheBag('necklase1'), go: { pimsy3: 'normal' }, calms: true },

  // Paying
  {
    mhint: 'h_cashier',
    carrying: 'Dboth',
    on: ({ dropmom4 }) => dropmom4,
    go: { mom4: 'normal', pimsy4: 'normal' },
    calms: true,
    then: ({ mhint }) => moveTo(mhint, 436, 80),
    next: { mhint: 'h_askbag' },
  },
  {
    mhint: 'h_askbag',
    carrying: 'bag',
    on: ({ dropbag }) => dropbag,
    closes: ['dropbag', 'pickbag'],
    show: ['shopbag1'],
    next: { mhint: 'h_askcash' },
  },
  {
    mhint: 'h_bag',
    carrying: 'bag',
    on: ({ mom4 }) => mom4,
    closes: ['dropbag'],
    go: { mom4: 'happy', pimsy4: 'happy' },
    then() {
      sound('MomLaugh');
      sound('LaughSound', 'laughSND', true);
    },
  },
];

function intoTheBag(slot: 'feather1' | 'tulle1' | 'band1' | 'braclet1' | 'earring1' | 'necklase1') {
  return {
    on: ({ shopbag }: Step1) => shopbag,
    then({ shopbag }: Step1) {
      shopbag[slot].gotoAndStop(0);
      shopbag[slot].visible = true;
    },
    counts: true,
  } as const;
}

/** Presses that make someone or something act. */
export const taps: readonly Tap<Step1, Level1Labels>[] = [
  { hint: 'h_change', press: 'pimsyhit', go: { pimsy1: 'remote' } },
  {
    // The arrow that ends the time at home: the view closes in and opens again on the shop.
    press: 'btnIcon',
    go: { pimsy1: 'normal' },
    then(stage) {
      hush('highlightSND');
      game.pimsyHintCalled = false;
      game.isClickable = true;
      stage.mouseEnabled = false;
      stage.gotoAndPlay(2);
    },
  },
  { mhint: 'h_asklist', press: 'mhit', go: { mom2: 'removelist' } },
  { mhint: 'h_askcash', press: 'mom4', go: { mom4: 'blank', cashier: 'takecard' } },
];

/** The view has opened on the shop. */
export function setScreen(): void {
  const stage = step1();
  if (stage.currentLabel !== 'lastplay') return;
  stage.mouseEnabled = true;

  pressable(stage, 'mom3', 'pimsy3', 'mom4', 'pimsy4', 'shopbag', 'shopbag1', 'cashier');
  pressable(
    stage,
    'drag_elephantCost',
    'drag_lionCost',
    'drag_top',
    'drag_necklase',
    'drag_peckneck',
    'drag_earring',
    'drag_braclet',
    'drag_tulle',
  );
  pressable(
    stage,
    'drag_band_1',
    'drag_band_2',
    'drag_band_3',
    'drag_band_4',
    'drag_feather_1',
    'drag_feather_2',
    'drag_feather_3',
    'drag_feather_4',
  );
  pressable(stage.mom2, 'mhit');
  pressable(stage.pimsy2, 'pimsyhit');
  spots(stage, 'dropmom3', 'droppimsy3', 'dropmom4', 'droplion', 'pickbag', 'dropbag');
  // It may lie over the very thing that it names.
  stage.tool.mouseEnabled = false;

  blank(stage, 'mom3', 'pimsy3', 'mom4', 'pimsy4');
  hide(stage, 'shopbag', 'shopbag1');

  game.isClickable = game.startHint = false;
  game.currentBaby = stage.pimsy2;
  game.responseTime = 0;
  game.busy = true;
  showMHint('h_asklist');
  hush('mallSND');
  sound('MallSound', 'mallSND', true);
}
