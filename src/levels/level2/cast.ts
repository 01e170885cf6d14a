/** The names of level 2: who and what stands on its stage, what is asked for there and what is carried. */
import type { Bubble, Clips, LevelStage, WithHit } from '../../controller/stages.ts';
import { game } from '../../controller/state.ts';
import type { Clip } from '../../kit/clip.ts';
import { directions } from '../../library/directions.ts';
import { requests } from '../../library/requests.ts';

/**
 * Types the stage of level 2 and the labels of its requests, so that the compiler catches a
 * misspelt clip or picture. `step2` hands out the current stage as a `Step2`, a cast that checks
 * nothing at run time. The helpers from `directions` and `requests` are bound to the same types,
 * and scripts such as the mother's use them to end a clip, direct others and ask for the next
 * thing.
 */
export interface Step2 extends
  LevelStage,
  Clips<
    'cutgd' | 'cutg' | 'cutb' | 'skirt' | 'top1' | 'drag_leaf' | 'fan1' | 'top11' | 'placeobj' | 'droppimsy2' | 'droppimsy3' | 'placeobj1'
      | 'clickleafs' | 'pickskirt' | 'dropskirt' | 'gdcup1' | 'gcup1' | 'bcup1' | 'cutgd11' | 'bluepaper1' | 'fringe' | 'gluepatch'
      | 'topglue' | 'drag_top' | 'drag_fan' | 'drag_doll' | 'drag_milk' | 'drag_bcup' | 'drag_gcup' | 'drag_gdcup' | 'drag_script'
      | 'drag_leafbunch' | 'drag_bluepaper' | 'drag_stepler' | 'drag_scissor' | 'drag_buttons' | 'drag_glue' | 'drag_tulle' | 'drag_eband'
      | 'drag_phone' | 'bunny' | 'ball' | 'skirt1' | 'skirtglue' | 'momtable' | 'pimsytable' | 'table1'
  >
{
  mhint: Bubble;
  Dbaby: Clip;
  tulle1: Clip & Clips<'strips'>;
  eband1: Clip & Clips<'band'>;
  stskirt: Clip & Clips<'tutu'>;
  /**
   * The press area lies inside her clip, so `setUp` in `level.ts` makes it pressable on
   * `stage.mom`, not on the stage.
   */
  mom: WithHit<'mhit'>;
  pimsy1: WithHit<'pimsyhit'>;
  pimsy2: WithHit<'pimsyhit'>;
  pimsy3: WithHit<'pimsyhit'>;
}

/**
 * `h_scissor`, `h_glue` and `h_top` stand under both `hint` and `mhint` but show different
 * pictures: `h_scissor` is `Symbol190` in one sheet and `Symbol70` in the other.
 */
export interface Level2Labels {
  hint: 'h_ball' | 'h_pimsy' | 'h_askmom' | 'h_scissor' | 'h_chair' | 'h_gdcup' | 'h_gcup' | 'h_bcup' | 'h_cutgd' | 'h_cutb' | 'h_cutg'
    | 'h_glue' | 'h_leaf' | 'h_leaf1' | 'h_bluepaper' | 'h_finalleaf' | 'h_finalleaf1' | 'h_thinkmilk' | 'h_milk' | 'h_topleaf' | 'h_script'
    | 'h_doll' | 'h_placedoll' | 'h_top' | 'h_buttons';
  mhint: 'h_tulle' | 'h_eband' | 'h_cuteband' | 'h_callpimsy' | 'h_clickpimsy' | 'h_scissor' | 'h_askskirt' | 'h_clickmom' | 'h_glue'
    | 'h_stepler' | 'h_phone' | 'h_flipskirt' | 'h_finalskirt' | 'h_leafbunch' | 'h_leafbunch1' | 'h_fan' | 'h_top';
  /**
   * No label fits `never`, so a request of this kind doesn't compile here.
   */
  ohint: never;
  item: 'ball1' | 'drag_tulle' | 'drag_eband' | 'drag_scissor' | 'drag_gdcup' | 'drag_gcup' | 'drag_bcup' | 'drag_cutgd' | 'drag_cutb'
    | 'drag_cutg' | 'drag_glue' | 'drag_leaf' | 'drag_bluepaper' | 'drag_finalleaf' | 'drag_stepler' | 'drag_phone' | 'finalskirt'
    | 'drag_milk' | 'drag_leafbunch' | 'drag_fan' | 'drag_script' | 'drag_doll' | 'drag_top' | 'drag_buttons' | 'drag_doll1';
}

/** The level on stage, for the scripts of its own clips. */
export const step2 = (): Step2 => game.currentStep as Step2;
/**
 * `send` takes clip names with a label or a frame number, as in `{ drag_scissor: 0, mom:
 * 'withcuteband' }`.
 */
export const { finish, named, send } = directions<Step2>();
export const { ask, showHint, showMHint, showThought } = requests<Level2Labels>();
