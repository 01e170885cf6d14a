/** The four level stages as the controller and the levels' scripts know them: their children by name. */
import type { Clip } from '../kit/clip.ts';
import { game } from './state.ts';

/** The names of a clip's children. */
export type Child<S> = { [name in keyof S]-?: S[name] extends Clip | undefined ? name : never }[keyof S] & string;
export type HitArea = 'pimsyhit' | 'pimsyhit2' | 'mhit' | 'lhit' | 'jhit' | 'jkhit' | 'lmhit' | 'akhit';

type Clips<Names extends string> = { [name in Names]: Clip };
/** A figure or prop with a hit area of its own, by whose name a press on it is known. */
export type WithHit<Area extends HitArea> = Clip & Clips<Area>;

/** Grows in and stops at its label "end". Its child of the same name is the sheet of pictures. */
export interface Bubble extends Clip {
  hint: Clip;
}

export interface LevelStage extends Clip {
  hint: Bubble;
  mhint?: Bubble;
  ohint?: Bubble;
  /** Taps where the child has to press next. */
  hand: Clip;
  /** Follows the mouse in place of the pointer. */
  bighand: Clip;
  /** What the pointer carries: an item, Pimsy, other people. Parked beside the stage. */
  Dobject: Clip;
  Dbaby?: Clip;
  Dmom?: Clip;
  Dboth?: Clip;
  Dchar?: Clip;
}

export interface Step1 extends
  LevelStage,
  Clips<
    'mom1' | 'tv' | 'drag_remote' | 'btnIcon' | 'pimsy4' | 'mom3' | 'mom4' | 'cashier' | 'shopbag1' | 'tool' | 'drag_elephantCost'
      | 'drag_lionCost' | 'drag_top' | 'drag_necklase' | 'drag_peckneck' | 'drag_earring' | 'drag_braclet' | 'drag_tulle' | 'drag_band_1'
      | 'drag_band_2' | 'drag_band_3' | 'drag_band_4' | 'drag_feather_1' | 'drag_feather_2' | 'drag_feather_3' | 'drag_feather_4'
      | 'dropmom3' | 'droppimsy3' | 'dropmom4' | 'droplion' | 'pickbag' | 'dropbag'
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
  shopbag: Clip & Clips<'top1' | 'band1' | 'earring1' | 'tulle1' | 'braclet1' | 'necklase1' | 'feather1'>;
}

export interface Step2 extends
  LevelStage,
  Clips<
    'cutgd' | 'cutg' | 'cutb' | 'skirt' | 'top1' | 'drag_leaf' | 'fan1' | 'top11' | 'placeobj' | 'droppimsy2' | 'droppimsy3' | 'placeobj1'
      | 'clickleafs' | 'pickskirt' | 'dropskirt' | 'tulle1' | 'eband1' | 'gdcup1' | 'gcup1' | 'bcup1' | 'cutgd11' | 'bluepaper1' | 'fringe'
      | 'stskirt' | 'gluepatch' | 'topglue' | 'drag_top' | 'drag_fan' | 'drag_doll' | 'drag_milk' | 'drag_bcup' | 'drag_gcup' | 'drag_gdcup'
      | 'drag_script' | 'drag_leafbunch' | 'drag_bluepaper' | 'drag_stepler' | 'drag_scissor' | 'drag_buttons' | 'drag_glue' | 'drag_tulle'
      | 'drag_eband' | 'drag_phone' | 'bunny' | 'ball' | 'skirt1' | 'skirtglue'
  >
{
  mhint: Bubble;
  Dbaby: Clip;
  mom: WithHit<'mhit'>;
  pimsy1: WithHit<'pimsyhit'>;
  pimsy2: WithHit<'pimsyhit'>;
  pimsy3: WithHit<'pimsyhit'>;
}

export interface Step3 extends
  LevelStage,
  Clips<
    'mom' | 'picktray' | 'droptray' | 'droppimsy2' | 'droppimsy3' | 'droppimsy4' | 'pickshoe' | 'pimsyhitt' | 'tray' | 'drag_milk' | 'bowl'
      | 'fork' | 'door' | 'mirror1' | 'makeupbox' | 'drag_script' | 'drag_dress' | 'drag_fan' | 'drag_comb' | 'drag_lipstick' | 'drag_brush'
      | 'drag_dryer' | 'drag_bow' | 'drag_band' | 'drag_necklase' | 'drag_earring' | 'drag_braclet' | 'drag_tatto' | 'pimsy6' | 'pimsy7'
  >
{
  Dbaby: Clip;
  pimsy1: WithHit<'pimsyhit'>;
  pimsy2: WithHit<'pimsyhit2'>;
  pimsy3: WithHit<'pimsyhit'>;
  pimsy4: WithHit<'pimsyhit'>;
  pimsy5: WithHit<'pimsyhit'>;
}

type Cast<Names extends string, Area extends HitArea> = { [name in Names]: WithHit<Area> };

export interface Step4 extends
  LevelStage,
  Clips<
    'dropchar' | 'clickkang' | 'droplayla1' | 'droppimsy2' | 'dropliam2' | 'cagehit' | 'droplayla4' | 'dropjas4' | 'dropjake3'
      | 'dropakito3' | 'pickall' | 'dropall' | 'rock1' | 'rock2' | 'rope' | 'rain' | 'jake1'
  >,
  Cast<'pimsy1' | 'pimsy2' | 'pimsy3' | 'pimsy4' | 'cage', 'pimsyhit'>,
  Cast<'layla1' | 'layla2' | 'layla3' | 'layla4' | 'layla5', 'lhit'>,
  Cast<'jas1' | 'jas2' | 'jas3' | 'jas4' | 'jas5', 'jhit'>,
  Cast<'jake2' | 'jake3', 'jkhit'>,
  Cast<'liam1' | 'liam2' | 'liam3', 'lmhit'>,
  Cast<'akito1' | 'akito2' | 'akito3' | 'akito4', 'akhit'>,
  Cast<'mia1' | 'mia2', 'mhit'>
{
  ohint: Bubble;
  Dchar: Clip;
  curtain: Clip & Clips<'incurtain'>;
}

/** The level on stage, for the scripts of its own clips: `step1().mom1.gotoAndStop('comein')`. */
export const step1 = (): Step1 => game.currentStep as Step1;
export const step2 = (): Step2 => game.currentStep as Step2;
export const step3 = (): Step3 => game.currentStep as Step3;
export const step4 = (): Step4 => game.currentStep as Step4;

/** A child by a name from a table. */
export const child = (parent: Clip, name: string): Clip => (parent as unknown as Record<string, Clip>)[name]!;

/** Named and pressed as a whole: a press anywhere on one reports its name. */
export function pressable<Parent extends Clip>(parent: Parent, ...names: Child<Parent>[]): void {
  for (const name of names) {
    const one = child(parent, name);
    one.name = name;
    one.mouseEnabled = true;
    one.mouseChildren = false;
  }
}

/** The same, but deaf until a rule opens them. */
export function spots<Parent extends Clip>(parent: Parent, ...names: Child<Parent>[]): void {
  pressable(parent, ...names);
  for (const name of names) child(parent, name).mouseEnabled = false;
}

export function hide<Parent extends Clip>(parent: Parent, ...names: Child<Parent>[]): void {
  for (const name of names) child(parent, name).visible = false;
}

/** Figures that come later, and props that are still to be made. */
export function blank<Parent extends Clip>(parent: Parent, ...names: Child<Parent>[]): void {
  for (const name of names) child(parent, name).gotoAndStop('blank');
}
