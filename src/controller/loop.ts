/** A level from its first moment to its last: the start, and all that the controller does on every tick. */
import { Clip } from '../kit/clip.ts';
import type { PointerInput } from '../kit/display.ts';
import { createClip, prepare } from '../kit/library.ts';
import { after } from '../kit/tween.ts';
import { loadAd } from '../shell/ads.ts';
import { flags } from '../shell/flags.ts';
import { allBtnLinks, allBtnName, toogleFullScreenBtn } from '../shell/link-bar.ts';
import { onMouseMove, removeDragObject } from './carry.ts';
import { getOrder } from './demands.ts';
import { pointHand } from './hand.ts';
import { bubbleDelay, showHint } from './hints.ts';
import type { Labels } from './labels.ts';
import { ShowLevelUp } from './level-up.ts';
import { enterLevel, type Level, presentLevel } from './levels.ts';
import { babyReaction, friendReaction, hushCarried } from './reactions.ts';
import { onMouseDown } from './rules.ts';
import { child, type LevelStage } from './stages.ts';
import { game } from './state.ts';

const FIRST_ACTION = 5;
const LEVEL_END = 80;

const onClick = (click: PointerInput): void => allBtnLinks(click.name);

let ahead: LevelStage | null = null;

/** Building a level takes a slow device a moment. Done while its instructions are read, it opens at once. */
export function buildAhead(): void {
  ahead = build(enterLevel(game.currentLevel));
}

function build(level: Level): LevelStage {
  prepare(level.stage);
  return createClip<LevelStage>(level.stage);
}

export function startLevel(): void {
  const level = enterLevel(game.currentLevel);
  const stage = ahead?.symbol === level.stage ? ahead : build(level);
  ahead = null;
  game.root.addChild(stage);
  game.currentStep = stage;
  nameChildren(stage);
  allBtnName(stage);
  toogleFullScreenBtn();

  game.levelupDone = game.startHint = false;
  game.canShow = game.showHand = game.busy = true;
  game.timeCounter1 = game.responseTime = 0;
  game.orderArray = [...(level.demands?.list ?? [])];
  level.setUp(stage);
  game.orderWait = 0;

  stage.on('press', onMouseDown);
  stage.on('click', onClick);
  stage.on('move', onMouseMove);
  stage.on('tick', update);
  after(game.root, 10_000, () => loadAd('reward'));
}

/** Scripts and voices tell figures by their names. */
function nameChildren(stage: LevelStage): void {
  for (const [name, one] of Object.entries(stage)) if (one instanceof Clip && one.parent === stage) one.name = name;
}

/** Nothing that is kept may point into a level that has gone. */
export function removeStep(): void {
  const stage = game.currentStep;
  if (!stage) return;
  presentLevel().left?.();
  stage.off('press', onMouseDown);
  stage.off('click', onClick);
  stage.off('move', onMouseMove);
  stage.off('tick', update);
  game.root.removeChild(stage);
  game.currentStep = game.currentBaby = game.currentFriend = null;
  game.dragObject = game.targetObject = null;
}

/** Once per tick, after all clips have moved on and their scripts have run. */
function update(): void {
  if (game.levelupDone) return;
  const level = presentLevel();
  const stage = game.currentStep!;
  // Also under an ad: the clips play on there, and would tell the story by themselves.
  if (game.canShow) level.begin(stage);
  if (flags.isAdPlaying || flags.Paused) return;

  if (game.canShow) firstAction(level);
  hushCarried();
  getOrder();
  level.everyTick?.(stage);
  if (child(stage, level.last).currentLabel === 'happy') countDown(stage);
  pointHand();
  babyReaction();
  if (stage.ohint) friendReaction();
  bubbleDelay();
}

/** Shares its count with Pimsy's bubble: while both wait, each goes twice as fast. */
function firstAction(level: Level): void {
  if (++game.orderWait < FIRST_ACTION) return;
  game.orderWait = 0;
  game.canShow = false;
  if (level.firstHint) showHint<Labels>(level.firstHint);
}

/** The level is done: whatever is still carried goes back, and after a moment to enjoy it the pop-up comes. */
function countDown(stage: LevelStage): void {
  game.isClickable = true;
  stage.hint.visible = false;
  const { dragObject, targetObject } = game;
  if (dragObject && targetObject) {
    targetObject.gotoAndStop(targetObject.currentFrame - 1);
    dragObject.visible = false;
    removeDragObject();
  }
  if (++game.timeCounter1 >= LEVEL_END) ShowLevelUp();
}
