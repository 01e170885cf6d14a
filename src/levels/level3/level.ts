/** Level 3: Pimsy gets up, has breakfast, and is dressed and made up for the stage. */
import { defineLevel } from '../../controller/levels.ts';
import { blank, hide, pressable, spots } from '../../controller/stages.ts';
import { game } from '../../controller/state.ts';
import { type Level3Labels, showHint, type Step3 } from './cast.ts';
import { hand } from './hand.ts';
import { drops, picks, taps } from './rules.ts';

// Ties the level together for the controller: the stage, the hint hand, the rules for presses and
// drops, the starting state and the jewels Pimsy asks for. `setUp` prepares what can be pressed,
// and `begin` leaves only the Pimsy in her crib.
defineLevel<Step3, Level3Labels>(3, {
  stage: 'Step3',
  hand,
  picks,
  drops,
  taps,
  firstHint: 'h_script',
  last: 'pimsy5',

  setUp(stage) {
    stage.gotoAndStop(0);
    spots(stage, 'picktray', 'droptray', 'droppimsy2', 'droppimsy3', 'droppimsy4', 'pickshoe');
    pressable(stage, 'mom', 'tray', 'drag_milk', 'bowl', 'fork', 'mirror1', 'door');
    pressable(
      stage,
      'drag_script',
      'drag_dress',
      'drag_fan',
      'drag_comb',
      'drag_lipstick',
      'drag_brush',
      'drag_dryer',
      'drag_bow',
      'drag_band',
    );
    for (const pimsy of [stage.pimsy1, stage.pimsy3, stage.pimsy4, stage.pimsy5]) pressable(pimsy, 'pimsyhit');
    // This figure's hit area has a name of its own, so it cannot join the loop above.
    pressable(stage.pimsy2, 'pimsyhit2');
    // They are pressable already, and the end of the meal makes them visible.
    hide(stage, 'tray', 'drag_milk', 'bowl', 'fork');
    game.currentBaby = stage.pimsy1;
  },

  begin(stage) {
    blank(stage, 'pimsy2', 'pimsy3', 'pimsy4', 'pimsy5', 'mom');
    game.currentBaby = stage.pimsy1;
  },

  demands: {
    list: ['h_necklase', 'h_earring', 'h_braclet'],
    count: 'totalToyCount1',
    most: 5,
    ask: (demand) => showHint(demand as Level3Labels['hint']),
    finished(count) {
      // Three is the number of demands in the list, so the sticker waits until that many are met.
      if (count < 3) return;
      game.busy = true;
      showHint('h_tatto');
    },
  },
});
