/** The names of level 1: who and what stands on its stage, what is asked for there and what is carried. */
import type { Bubble, Clips, LevelStage, WithHit } from '../../controller/stages.ts';
import { game } from '../../controller/state.ts';
import type { Clip } from '../../kit/clip.ts';
import { directions } from '../../library/directions.ts';
import { requests } from '../../library/requests.ts';

/**
 * Clips in the list are plain ones; those of which the scripts need more have their own line
 * below. These are types only: `step1` casts to them without a check at run time.
 */
export interface Step1 extends
  LevelStage,
  Clips<
    'mom1' | 'tv' | 'drag_remote' | 'btnIcon' | 'pimsy4' | 'mom3' | 'mom4' | 'cashier' | 'shopbag1' | 'tool' | 'mirror'
      | 'drag_elephantCost' | 'drag_lionCost' | 'drag_top' | 'drag_necklase' | 'drag_peckneck' | 'drag_earring' | 'drag_braclet'
      | 'drag_tulle' | 'drag_band_1' | 'drag_band_2' | 'drag_band_3' | 'drag_band_4' | 'drag_feather_1' | 'drag_feather_2'
      | 'drag_feather_3' | 'drag_feather_4' | 'dropmom3' | 'droppimsy3' | 'dropmom4' | 'droplion' | 'pickbag' | 'dropbag'
  >
{
  mhint: Bubble;
  Dbaby: Clip;
  Dmom: Clip;
  Dboth: Clip;
  pimsy1: WithHit<'pimsyhit'>;
  pimsy2: WithHit<'pimsyhit'>;
  pimsy3: WithHit<'pimsyhit'>;
  mom2: WithHit<'mhit'>;
  /**
   * The same seven names as the goods in bags.ts, whose script looks them up in the bag. Rename
   * them in both places.
   */
  shopbag: Clip & Clips<'top1' | 'band1' | 'earring1' | 'tulle1' | 'braclet1' | 'necklase1' | 'feather1'>;
}

/**
 * The labels of each sheet of pictures. `h_change`, `h_askshop`, `h_feather` and `h_tulle` exist
 * for both Pimsy and her mother, each with an entry in either sheet, so a label means little
 * without its speaker.
 */
export interface Level1Labels {
  hint: 'h_remote' | 'h_change' | 'h_askshop' | 'h_elephant' | 'h_lion' | 'h_lionpimsy' | 'h_topthink' | 'h_top' | 'h_feather' | 'h_tulle'
    | 'h_band' | 'h_peckneck' | 'h_braclet' | 'h_earring' | 'h_necklase';
  mhint: 'h_asklist' | 'h_askshop' | 'h_askcash' | 'h_change' | 'h_feather' | 'h_tulle' | 'h_bag' | 'h_askbag' | 'h_cashier';
  /**
   * There is no third speaker in this level; `never` lets no label through.
   */
  ohint: never;
  /**
   * One label may serve several clips: `drag_band` stands for `drag_band_1` to `drag_band_4`, and
   * `drag_feather` likewise.
   */
  item: 'drag_band' | 'drag_earring' | 'drag_peckneck' | 'drag_braclet' | 'drag_feather' | 'drag_top' | 'drag_necklase'
    | 'drag_elephantCost' | 'drag_lionCost' | 'drag_tulle' | 'drag_remote' | 'bag';
}

/** The level on stage, for the scripts of its own clips. */
export const step1 = (): Step1 => game.currentStep as Step1;
export const { finish, named, send } = directions<Step1>();
export const { ask, showHint, showMHint, showThought } = requests<Level1Labels>();
