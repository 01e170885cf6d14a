/** The names of level 4: who and what stands on its stage, what is asked for there and what is carried. */
import type { Bubble, Clips, HitArea, LevelStage, WithHit } from '../../controller/stages.ts';
import { game } from '../../controller/state.ts';
import type { Clip } from '../../kit/clip.ts';
import { directions } from '../../library/directions.ts';
import { requests } from '../../library/requests.ts';

type Cast<Names extends string, Area extends HitArea> = { [name in Names]: WithHit<Area> };

export interface Step4 extends
  LevelStage,
  Clips<
    'dropchar' | 'clickkang' | 'droplayla1' | 'droppimsy2' | 'dropliam2' | 'cagehit' | 'droplayla4' | 'dropjas4' | 'dropjake3'
      | 'dropakito3' | 'pickall' | 'dropall' | 'rock1' | 'rock2' | 'rope' | 'rain' | 'thunder1' | 'thunder2' | 'jake1'
  >,
  Cast<'pimsy1' | 'pimsy2' | 'pimsy3' | 'pimsy4' | 'cage', 'pimsyhit'>,
  Cast<'layla1' | 'layla2' | 'layla3' | 'layla4' | 'layla5', 'lhit'>,
  Cast<'jas1' | 'jas2' | 'jas3' | 'jas4' | 'jas5', 'jhit'>,
  Cast<'jake2' | 'jake3', 'jkhit'>,
  Cast<'liam1' | 'liam2' | 'liam3', 'lmhit'>,
  Cast<'akito1' | 'akito2' | 'akito3' | 'akito4', 'akhit'>,
  Cast<'mia2', 'mhit'>
{
  ohint: Bubble;
  mia1: WithHit<'mhit'> & Clips<'flymia'>;
  Dchar: Clip;
  curtain: Clip & Clips<'incurtain'>;
}

export interface Level4Labels {
  hint: 'h_askfloor' | 'h_askdance';
  mhint: never;
  ohint: 'h_kangaroo' | 'h_clickpimsy' | 'h_rescuepimsy' | 'h_jasfloor' | 'h_jfloor' | 'h_jasdance' | 'h_jkaskjas' | 'h_opencage'
    | 'h_closecage' | 'h_laylafloor' | 'h_lfloor' | 'goback' | 'h_miafloor' | 'h_lmaskpimsy' | 'h_asksleep' | 'h_cageliam' | 'h_getup'
    | 'h_rope' | 'h_pullrope' | 'h_jkfloor' | 'h_trunk' | 'h_akfloor' | 'h_pickall';
  item: 'kangaroo';
}

/** Who can hang on the pointer: labels of `Dchar`. */
export type Carried = 'jas' | 'layla' | 'mia' | 'akito' | 'jake' | 'pimsy' | 'liam' | 'sadliam' | 'sadpimsy' | 'all';

/** The level on stage, for the scripts of its own clips. */
export const step4 = (): Step4 => game.currentStep as Step4;
export const { finish, named, send } = directions<Step4>();
export const { showHint, showOHint } = requests<Level4Labels>();

/** The friend whose turn it is goes on to the next state. */
export const handOver = (label: string): void => game.currentFriend!.gotoAndStop(label);
