/** The names of level 3: who and what stands on its stage, what is asked for there and what is carried. */
import { flip, moveTo } from '../../controller/hints.ts';
import type { Clips, LevelStage, WithHit } from '../../controller/stages.ts';
import { game } from '../../controller/state.ts';
import type { Clip } from '../../kit/clip.ts';
import { directions } from '../../library/directions.ts';
import { requests } from '../../library/requests.ts';

/** The bodies of the close-up that wear whichever jewels she has been given. */
export const JEWELLED = ['mkupbaby', 'mkupbaby_happy', 'mkupbaby_watch', 'mkupbaby_tense', 'mkupbaby_sob'] as const;

type Jewelled = Record<(typeof JEWELLED)[number], Clips<'neck' | 'ering1' | 'ering2' | 'hnd'>>;

interface CloseUp extends Clip, Clips<'tattoBaby' | 'twinkles'>, Jewelled {
  /** The body that watches the brush. */
  onlooker: Clips<'eyes'>;
}

export interface Step3 extends
  LevelStage,
  Clips<
    'mom' | 'picktray' | 'droptray' | 'droppimsy2' | 'droppimsy3' | 'droppimsy4' | 'pickshoe' | 'pimsyhitt' | 'tray' | 'drag_milk' | 'bowl'
      | 'fork' | 'door' | 'mirror1' | 'makeupbox' | 'drag_script' | 'drag_dress' | 'drag_fan' | 'drag_comb' | 'drag_lipstick' | 'drag_brush'
      | 'drag_dryer' | 'drag_bow' | 'drag_band' | 'drag_necklase' | 'drag_earring' | 'drag_braclet' | 'drag_tatto' | 'chair'
  >
{
  Dbaby: Clip;
  pimsy1: WithHit<'pimsyhit'>;
  pimsy2: WithHit<'pimsyhit2'>;
  pimsy3: WithHit<'pimsyhit'>;
  pimsy4: WithHit<'pimsyhit'>;
  pimsy5: WithHit<'pimsyhit'>;
  pimsy6: CloseUp;
  pimsy7: WithHit<'pimsyhit'>;
}

export interface Level3Labels {
  hint: 'h_script' | 'h_askchair' | 'h_tray' | 'h_egg' | 'h_milk' | 'h_askfloor' | 'h_askeat' | 'h_dress' | 'h_makeupchair' | 'h_opendoor'
    | 'h_dryer' | 'h_comb' | 'h_clickpimsy' | 'h_pimsy' | 'h_askfloor1' | 'h_turnpimsy' | 'h_askdance' | 'h_turnpimsy1' | 'h_lipstick'
    | 'h_brush' | 'h_earring' | 'h_necklase' | 'h_braclet' | 'h_tatto' | 'h_removetatto' | 'h_bow' | 'h_band' | 'h_fan' | 'h_shoe';
  mhint: never;
  ohint: never;
  item: 'drag_script' | 'drag_band' | 'drag_earring' | 'drag_necklase' | 'drag_braclet' | 'drag_brush' | 'greenbrush' | 'drag_lipstick'
    | 'drag_comb' | 'drag_dress' | 'drag_fan' | 'shoe' | 'drag_bow' | 'drag_tray' | 'drag_bowl' | 'drag_milk' | 'drag_dryer' | 'drag_tatto';
}

/** The level on stage, for the scripts of its own clips. */
export const step3 = (): Step3 => game.currentStep as Step3;
export const { finish, named, send } = directions<Step3>();
export const { ask, showHint, showThought } = requests<Level3Labels>();

/** Once flipped, the bubble's tail stays on that side until it is flipped again. */
export type BubblePlace = [x: number, y: number, tail?: 'flipped'];

export function placeBubble(...[x, y, tail]: BubblePlace): void {
  const { hint } = step3();
  moveTo(hint, x, y);
  if (tail) flip(hint);
}
