/** Level 2: at home Pimsy and her mother make the peacock costume. */
import { defineLevel } from '../../controller/levels.ts';
import { blank, hide, pressable, spots } from '../../controller/stages.ts';
import { game } from '../../controller/state.ts';
import type { Level2Labels, Step2 } from './cast.ts';
import { hand } from './hand.ts';
import { drops, picks, taps } from './rules.ts';

/** On the tables, but still to be made. */
const unmade = ['cutgd', 'cutg', 'cutb', 'skirt', 'top1', 'drag_leaf', 'fan1', 'top11'] as const;

// Ties the hand and the rules to the stage called `Step2`; the level opens with the request
// `h_ball`.
defineLevel<Step2, Level2Labels>(2, {
  stage: 'Step2',
  hand,
  picks,
  drops,
  taps,
  firstHint: 'h_ball',
  last: 'pimsy3',
  patience: 60,

  setUp(stage) {
    spots(stage, 'placeobj', 'droppimsy2', 'droppimsy3', 'placeobj1', 'clickleafs', 'pickskirt', 'dropskirt');
    // Both calls take the same list, so a piece added to `unmade` becomes pressable and blank
    // together, and `begin` blanks it as well.
    pressable(stage, ...unmade);
    blank(stage, ...unmade);
    pressable(stage, 'tulle1', 'eband1', 'gdcup1', 'gcup1', 'bcup1', 'cutgd11', 'bluepaper1', 'fringe', 'stskirt', 'gluepatch', 'topglue');
    pressable(
      stage,
      'drag_top',
      'drag_fan',
      'drag_doll',
      'drag_milk',
      'drag_bcup',
      'drag_gcup',
      'drag_gdcup',
      'drag_script',
      'drag_leafbunch',
      'drag_bluepaper',
      'drag_stepler',
      'drag_scissor',
      'drag_buttons',
      'drag_glue',
      'drag_tulle',
      'drag_eband',
      'drag_phone',
      'bunny',
      'ball',
    );
    pressable(stage.mom, 'mhit');
    // Each of her three figures has a press area of its own, so all of them need this.
    for (const pimsy of [stage.pimsy1, stage.pimsy2, stage.pimsy3]) pressable(pimsy, 'pimsyhit');
    // Finished by and by, and shown then.
    hide(stage, 'tulle1', 'eband1', 'gdcup1', 'gcup1', 'bcup1', 'cutgd11', 'bluepaper1', 'fringe', 'stskirt', 'gluepatch', 'topglue');
    // `top11` and `top1` are in `unmade` too, and so are both blanked and hidden. `skirtglue` is
    // made visible by `handBack` in `mother/gluing.ts`.
    hide(stage, 'skirt1', 'skirtglue', 'top11', 'top1');
  },

  // Repeats the blanking of `unmade` and the hiding of `skirtglue`, and blanks the two later
  // figures, which leaves `pimsy1` as the current one.
  begin(stage) {
    blank(stage, 'pimsy2', 'pimsy3', ...unmade);
    hide(stage, 'skirtglue');
    game.currentBaby = stage.pimsy1;
    game.responseTime = 0;
  },
});
