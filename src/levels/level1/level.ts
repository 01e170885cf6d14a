/** Level 1: at home Pimsy sees a peacock on television, and in the shop she buys what makes a peacock costume. */
import { moveTo } from '../../controller/hints.ts';
import { defineLevel } from '../../controller/levels.ts';
import { pressable } from '../../controller/stages.ts';
import { game, hush } from '../../controller/state.ts';
import { type Level1Labels, showHint, showMHint, type Step1 } from './cast.ts';
import { hand } from './hand.ts';
import { hideNameWhileCarrying, nameItem } from './item-names.ts';
import { drops, picks, taps } from './rules.ts';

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
        moveTo(mhint, 587, 90);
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

  everyTick(stage) {
    const { pimsy2 } = stage;
    hideNameWhileCarrying(stage);
    if (game.startHint || ++game.startCount < LOOK_AROUND) return;
    game.startHint = true;
    game.startCount = 0;
    // Never in the middle of something: she would not ask for the next thing, and the child could not go on.
    if (pimsy2.currentLabel === 'normal' || pimsy2.currentLabel === 'watch') pimsy2.gotoAndStop('lookcostume');
  },

  pointerMoved: nameItem,
  left: () => hush('mallSND'),
});
