/** Level 1: at home Pimsy sees a peacock on television, and in the shop she buys what makes a peacock costume. */
import { moveTo, showHint, showMHint } from '../../controller/hints.ts';
import type { Level1Labels } from '../../controller/labels.ts';
import { defineLevel } from '../../controller/levels.ts';
import { pressable, spots, step1, type Step1 } from '../../controller/stages.ts';
import { game, sounds } from '../../controller/state.ts';
import { playSound, stopSound } from '../../shell/sounds.ts';
import { hand } from './hand.ts';
import { drops, picks, taps } from './rules.ts';
import { nameItem } from './item-names.ts';

/** Ticks until Pimsy, left alone in the shop, looks at the costumes. */
const LOOK_AROUND = 60;

defineLevel<Step1, Level1Labels>(1, {
  stage: 'Step1',
  hand,
  picks,
  drops,
  taps,
  last: 'pimsy4',

  setUp(stage) {
    stage.gotoAndStop(0);
    pressable(stage, 'mom1', 'btnIcon', 'drag_remote', 'tv');
    pressable(stage.pimsy1, 'pimsyhit');
    stage.hint.visible = false;
    stage.mom1.gotoAndStop('blank');
    game.currentBaby = stage.pimsy1;
    showHint('h_remote');
  },

  begin({ btnIcon, pimsy1 }) {
    btnIcon.visible = false;
    game.currentBaby = pimsy1;
  },

  demands: {
    list: ['h_feather', 'h_band', 'h_tulle', 'h_necklase', 'h_earring', 'h_braclet'],
    count: 'totalToyCount',
    most: 6,
    ask(demand, { mhint, pimsy3 }) {
      if (demand === 'h_feather' || demand === 'h_tulle') {
        moveTo(mhint, 595.7, 128.5);
        showMHint(demand);
      } else if (demand === 'h_earring') {
        // She looks at them first and asks by herself.
        pimsy3.gotoAndStop('chooseearring');
      } else {
        showHint(demand as Level1Labels['hint']);
      }
    },
    finished(count, { shopbag }) {
      if (count < 6) return;
      game.busy = true;
      showMHint('h_cashier');
      shopbag.gotoAndStop(1);
    },
  },

  everyTick({ pimsy2 }) {
    if (game.startHint || ++game.startCount < LOOK_AROUND) return;
    game.startHint = true;
    game.startCount = 0;
    // Never in the middle of something: she would not ask for the next thing, and the child could not go on.
    if (pimsy2.currentLabel === 'normal' || pimsy2.currentLabel === 'watch') pimsy2.gotoAndStop('lookcostume');
  },

  pointerMoved: nameItem,
  left: () => stopSound(sounds.mallSND),
});

/** The view has opened on the shop. */
export function setScreen(): void {
  const stage = step1();
  if (stage.currentLabel !== 'lastplay') return;
  stage.mouseEnabled = true;

  pressable(stage, 'mom3', 'pimsy3', 'mom4', 'pimsy4', 'shopbag', 'shopbag1', 'cashier');
  pressable(stage, 'drag_elephantCost', 'drag_lionCost', 'drag_top', 'drag_necklase', 'drag_peckneck', 'drag_earring', 'drag_braclet', 'drag_tulle');
  pressable(stage, 'drag_band_1', 'drag_band_2', 'drag_band_3', 'drag_band_4', 'drag_feather_1', 'drag_feather_2', 'drag_feather_3', 'drag_feather_4');
  pressable(stage.mom2, 'mhit');
  pressable(stage.pimsy2, 'pimsyhit');
  spots(stage, 'dropmom3', 'droppimsy3', 'dropmom4', 'droplion', 'pickbag', 'dropbag');
  // It may lie over the very thing that it names.
  stage.tool.mouseEnabled = false;

  for (const figure of [stage.mom3, stage.pimsy3, stage.mom4, stage.pimsy4]) figure.gotoAndStop('blank');
  stage.shopbag.visible = stage.shopbag1.visible = false;

  game.isClickable = game.startHint = false;
  game.currentBaby = stage.pimsy2;
  game.responseTime = 0;
  game.busy = true;
  showMHint('h_asklist');
  stopSound(sounds.mallSND);
  sounds.mallSND = playSound('MallSound', true);
}
