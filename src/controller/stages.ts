/** What the stages of all levels have in common. Each level's `cast.ts` names the rest of its children. */
import type { Clip } from '../kit/clip.ts';

/** The names of a clip's children. */
export type Child<S> = { [name in keyof S]-?: S[name] extends Clip | undefined ? name : never }[keyof S] & string;
export type HitArea = 'pimsyhit' | 'pimsyhit2' | 'mhit' | 'lhit' | 'jhit' | 'jkhit' | 'lmhit' | 'akhit';

export type Clips<Names extends string> = { [name in Names]: Clip };
/** A figure or prop with a hit area of its own, by whose name a press on it is known. */
export type WithHit<Area extends HitArea> = Clip & Clips<Area>;

/** Grows in and stops at its label "end". Its child of the same name is the sheet of pictures. */
export interface Bubble extends Clip {
  hint: Clip;
}

/** Pimsy's, her mother's and the friends'. */
export const BUBBLES = ['hint', 'mhint', 'ohint'] as const;
export type BubbleName = (typeof BUBBLES)[number];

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

/** For good: showing them again brings nothing back. */
export function sendAway<Parent extends Clip>(parent: Parent, ...names: readonly Child<Parent>[]): void {
  for (const name of names) Object.assign(child(parent, name), { visible: false, x: -1000 });
}

/** Figures that come later, and props that are still to be made. */
export function blank<Parent extends Clip>(parent: Parent, ...names: Child<Parent>[]): void {
  for (const name of names) child(parent, name).gotoAndStop('blank');
}
