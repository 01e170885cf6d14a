/**
 * A press inside a level. It is offered to the level's drop rules while something is carried, then to its pick
 * rules and last to its tap rules while nothing is. In each table the first rule that fits is the only one to act.
 */
import type { PointerInput } from '../kit/display.ts';
import { attachDragObject, removeDragObject } from './carry.ts';
import { checkComplete } from './demands.ts';
import { showHint, showMHint, showOHint } from './hints.ts';
import { type Asked, type Drop, type Effects, type Load, type Pick, presentLevel, type Proxy, type Spots, type Tap } from './levels.ts';
import type { Labels } from './labels.ts';
import { type BubbleName, BUBBLES, child, type LevelStage, sendAway } from './stages.ts';
import { game, sound } from './state.ts';

export function onMouseDown(press: PointerInput): void {
  const stage = game.currentStep!;
  const { drops, picks, taps } = presentLevel();

  if (game.dragObject) {
    // Load and request choose the rule, and the spot is tested afterwards for that rule alone. A
    // press that misses it leaves the load in hand; later rules get no try.
    const drop = drops.find((rule) => fitsDrop(stage, rule));
    if (drop?.on(stage).hitTest(press.x, press.y)) putDown(stage, drop);
  }
  // Read afresh, since putDown may have emptied the hand. The same press then goes on to the picks
  // and taps.
  if (game.dragObject) return;

  const pick = picks.find((rule) => pressedOf(rule).includes(press.name) && isOpen(stage, rule));
  if (pick) return pickUp(stage, pick, press);

  // A tap rule that names no bubble fits at any time, hence the second test: isOpen alone would
  // refuse it, as it does for such a pick.
  const tap = taps.find((rule) => rule.press === press.name && (isOpen(stage, rule) || !bubbleOf(rule)));
  if (tap && (!tap.on || tap.on(stage)?.hitTest(press.x, press.y))) answer(stage, tap);
}

const pressedOf = ({ press }: Pick<LevelStage, Labels>): readonly string[] => (typeof press === 'string' ? [press] : press);

export const bubbleOf = (asked: Asked): BubbleName | undefined => BUBBLES.find((whose) => asked[whose]);

/** The bubble has grown in and shows this request. After a press on someone it may be hidden by now. */
export function isAsked(stage: LevelStage, asked: Asked): boolean {
  const whose = bubbleOf(asked);
  const bubble = whose && stage[whose];
  // The bubble's own label tells that it has finished growing, the label of its picture sheet what
  // is asked. If the rule names no bubble, or one that the stage lacks, the first comparison fails
  // and the answer is false.
  return bubble?.currentLabel === 'end' && bubble.hint.currentLabel === asked[whose!];
}

/** The same, and there to be seen. */
export const isOpen = (stage: LevelStage, asked: Asked): boolean => isAsked(stage, asked) && stage[bubbleOf(asked)!]!.visible;

/**
 * A new name in Proxy has to be added here too. The compiler checks these entries but not that the
 * list is complete, and a name left out would be taken for an item.
 */
const PROXIES: readonly string[] = ['Dbaby', 'Dmom', 'Dboth', 'Dchar'] satisfies Proxy[];
const isPeople = (load: string): load is Proxy => PROXIES.includes(load);

/**
 * Items share one clip, so its label has to match as well. People have a proxy each, and the clip
 * alone tells.
 */
export const carries = (stage: LevelStage, load: Load<Labels>): boolean =>
  isPeople(load) ? game.dragObject === stage[load] : game.dragObject === stage.Dobject && stage.Dobject.currentLabel === load;

function fitsDrop(stage: LevelStage, rule: Drop<LevelStage, Labels>): boolean {
  if (!carries(stage, rule.carrying)) return false;
  if (isPeople(rule.carrying)) return isAsked(stage, rule);
  // An item goes to whoever Pimsy's open bubble says, if there is one.
  const pimsyAsks = stage.hint.visible && stage.hint.currentLabel === 'end';
  // With Pimsy's and her mother's bubbles both open, a rule under `mhint` is refused, while one
  // under `hint` can still fit.
  return isOpen(stage, rule) && (!pimsyAsks || rule.hint !== undefined);
}

function pickUp(stage: LevelStage, rule: Pick<LevelStage, Labels>, press: PointerInput): void {
  const people = isPeople(rule.carry);
  const proxy = people ? stage[rule.carry as Proxy]! : stage.Dobject;
  // An item without `from` takes the pressed prop, people without `from` take none, and a `from`
  // that is given counts as it stands.
  const source = rule.from === undefined && !people ? press.name : rule.from;
  attachDragObject(proxy, source ? child(stage, source) : null, press);
  proxy.gotoAndStop(people ? rule.as ?? 0 : rule.carry);
  apply(stage, rule);
}

/**
 * The old bubble closes first and the next request comes last, because both may use the same
 * bubble and closing would hide the new one. The effects run before the load is let go, so a
 * rule's `then` can still look at it.
 */
function putDown(stage: LevelStage, rule: Drop<LevelStage, Labels>): void {
  closeBubble(stage, rule);
  apply(stage, rule);
  removeDragObject();
  if (rule.counts) {
    game.busy = false;
    checkComplete();
  }
  ask(rule.next);
}

function answer(stage: LevelStage, rule: Tap<LevelStage, Labels>): void {
  closeBubble(stage, rule);
  apply(stage, rule);
  ask(rule.next);
}

function closeBubble(stage: LevelStage, asked: Asked): void {
  const whose = bubbleOf(asked);
  if (whose) stage[whose]!.visible = false;
  if (whose === 'hint') {
    // Off its "end" label, the bubble no longer counts as asked until it has grown in again. The
    // flag below holds back those of Pimsy's moods that wait for a request.
    stage.hint.gotoAndStop(0);
    game.pimsyHintCalled = false;
  }
  if (whose === 'ohint') game.frndHintCalled = false;
  stage.hand.gotoAndStop(0);
}

/**
 * Later steps win where a name stands in several lists: `hide` over `show`, and `away` over both.
 */
export function apply<S extends LevelStage>(stage: S, effects: Effects<S>): void {
  const { go = {}, show = [], hide = [], away = [], opens, closes, calms, then } = effects;
  setSpots(stage, { opens, closes });
  for (const name of show) child(stage, name).visible = true;
  for (const name of hide) child(stage, name).visible = false;
  for (const [name, state] of Object.entries(go)) child(stage, name).gotoAndStop(state as string | number);
  sendAway(stage, ...away);
  if (effects.sound) sound(...effects.sound);
  if (calms) game.responseTime = 0;
  then?.(stage);
}

const none: readonly never[] = [];

export function setSpots<S extends LevelStage>(stage: S, { opens = none, closes = none }: Spots<S>): void {
  for (const name of opens) child(stage, name).mouseEnabled = true;
  for (const name of closes) child(stage, name).mouseEnabled = false;
}

function ask(next: Asked | undefined): void {
  if (next?.hint) showHint<Labels>(next.hint);
  if (next?.mhint) showMHint<Labels>(next.mhint);
  if (next?.ohint) showOHint<Labels>(next.ohint);
}
