/** What a level's folder tells the controller: how the level starts, and its rules as tables. */
import type { DisplayObject, PointerInput } from '../kit/display.ts';
import type { Labels } from './labels.ts';
import type { Child, HitArea, LevelStage } from './stages.ts';
import type { Voice } from './state.ts';

/** Whose bubble has to stand open, and with which request: one of the three. */
export interface Asked<L extends Labels = Labels> {
  /** Pimsy's. */
  hint?: L['hint'];
  /** Her mother's. */
  mhint?: L['mhint'];
  /** The friends'. */
  ohint?: L['ohint'];
}

export type Proxy = 'Dbaby' | 'Dmom' | 'Dboth' | 'Dchar';
/** An item, shown by `Dobject` at that label, or a proxy that shows people. */
export type Load<L extends Labels> = L['item'] | Proxy;

/** Spots that take presses from now on, or no longer. */
export interface Spots<S extends LevelStage> {
  opens?: readonly Child<S>[];
  closes?: readonly Child<S>[];
}

export interface Effects<S extends LevelStage> extends Spots<S> {
  /** Figures and props go to a state, by label or frame, and stay there. */
  go?: { readonly [name in Child<S>]?: string | number };
  show?: readonly Child<S>[];
  hide?: readonly Child<S>[];
  /** Leave the stage for good, whoever may show them later. */
  away?: readonly Child<S>[];
  /** Starts after the figures have gone to their states, which silence what came before. */
  sound?: Voice;
  /** Pimsy's patience starts anew. */
  calms?: true;
  /** Whatever else happens, last of all but the next request. */
  then?(stage: S): void;
}

/** A press that takes something up. */
export interface Pick<S extends LevelStage, L extends Labels> extends Asked<L>, Effects<S> {
  press: Press<S> | readonly Press<S>[];
  carry: Load<L>;
  /** The label or frame of a proxy that can show several people. */
  as?: string | number;
  /** The prop that goes to its taken frame: the pressed one if left out, none if null. */
  from?: Child<S> | null;
}

/** A press that puts down what is carried. */
export interface Drop<S extends LevelStage, L extends Labels> extends Asked<L>, Effects<S> {
  carrying: Load<L>;
  on(stage: S): DisplayObject;
  /** Finishes a demand: the next one may be drawn. */
  counts?: true;
  next?: Asked<L>;
}

/** A press that makes someone or something act. */
export interface Tap<S extends LevelStage, L extends Labels> extends Asked<L>, Effects<S> {
  press: Press<S>;
  /** Where several figures have hit areas of one name: the one that has to be pressed. */
  on?(stage: S): DisplayObject | undefined;
  next?: Asked<L>;
}

type Press<S> = Child<S> | HitArea;

/** Where the hint hand points, as a label of its clip, and what comes with it. */
export interface Pointing<S extends LevelStage, Target extends string = string> extends Spots<S> {
  /** Left out: the hand stays where it is. */
  at?: Target;
  hide?: readonly Child<S>[];
  /** The friend who waits, and grows impatient. */
  friend?: Child<S>;
  /** Only once the bubble has called. */
  called?: true;
}

export interface HintHand<S extends LevelStage, L extends Labels, Target extends string = string> {
  /** By the request of each open bubble. */
  hint: { readonly [label in L['hint']]?: Target | Pointing<S, Target> };
  mhint?: { readonly [label in L['mhint']]?: Target | Pointing<S, Target> };
  ohint?: { readonly [label in L['ohint']]?: Target | Pointing<S, Target> };
  /** To the place where the load belongs. */
  carrying: readonly (Asked<L> & Pointing<S, Target> & { load: Load<L> })[];
}

/** Requests that are drawn at random, one at a time. */
export interface Demands<S extends LevelStage> {
  list: readonly string[];
  /** Where finished ones are counted. */
  count: 'totalToyCount' | 'totalToyCount1' | 'totalToyCount2';
  /** None is drawn from this count on. */
  most: number;
  ask(demand: string, stage: S, previous: string | null): void;
  /** After each finished one. Asks for the next step of the story when the series is over. */
  finished(count: number, stage: S): void;
}

export interface Level<S extends LevelStage = LevelStage, L extends Labels = Labels> {
  /** The level's symbol. */
  stage: string;
  setUp(stage: S): void;
  /** Puts figures in their places until the level's first action, since their own first scripts come later than the set-up. */
  begin(stage: S): void;
  firstHint?: L['hint'];
  demands?: Demands<S>;
  /** The level is over when this figure is happy. */
  last: Child<S>;
  /** Ticks until Pimsy grows more impatient. */
  patience?: number;
  everyTick?(stage: S): void;
  pointerMoved?(stage: S, pointer: PointerInput): void;
  /** The level goes off the stage. */
  left?(): void;
  hand: HintHand<S, L>;
  picks: readonly Pick<S, L>[];
  drops: readonly Drop<S, L>[];
  taps: readonly Tap<S, L>[];
}

const levels: (Level | undefined)[] = [];

export function defineLevel<S extends LevelStage, L extends Labels>(number: 1 | 2 | 3 | 4, level: Level<S, L>): void {
  levels[number] = level as unknown as Level;
}

let present: Level;

/** The level on stage, or the one that stood there last. */
export const presentLevel = (): Level => present;

export function enterLevel(number: number): Level {
  const level = levels[number];
  if (!level) throw new Error(`There is no level ${number}`);
  return (present = level);
}
