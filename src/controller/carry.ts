/** Carrying: press to take something up, press again to put it down. In between it follows the pointer. */
import type { Clip } from '../kit/clip.ts';
import type { PointerInput } from '../kit/display.ts';
import type { Point } from '../kit/matrix.ts';
import type { Stage } from '../kit/stage.ts';
import { isMobile } from '../shell/device.ts';
import { hideMouse } from '../shell/page.ts';
import { playSound } from '../shell/sounds.ts';
import { presentLevel } from './levels.ts';
import { game } from './state.ts';

/** Beside the stage. */
const PARKED = -300;

export function attachDragObject(proxy: Clip, source: Clip | null, at: Point): void {
  if (game.dragObject) return;
  source?.gotoAndStop(1);
  game.targetObject = source;
  carryAt(proxy, at);
  playSound('ClickSound');
}

/** Without a press or a source: the proxy comes to where the pointer last was. */
export function attachDragObjectAtPointer(proxy: Clip): void {
  game.targetObject = null;
  carryAt(proxy, (game.root.stage as Stage).pointer);
}

/** Puts a proxy on the pointer. Presses go through it. */
function carryAt(proxy: Clip, { x, y }: Point): void {
  game.dragObject = proxy;
  proxy.mouseEnabled = false;
  proxy.visible = true;
  proxy.x = x;
  proxy.y = y;
  game.showHand = false;
  game.currentStep!.bighand.visible = false;
  hideMouse();
}

export function removeDragObject(): void {
  if (!game.dragObject) return;
  game.dragObject.x = PARKED;
  game.dragObject = null;
  game.showHand = true;
}

export function onMouseMove(pointer: PointerInput): void {
  const stage = game.currentStep!;
  if (game.showHand && !isMobile) follow(stage.bighand, pointer);
  if (game.dragObject) follow(game.dragObject, pointer);
  presentLevel().pointerMoved?.(stage, pointer);
}

function follow(clip: Clip, { x, y }: Point): void {
  clip.x = x;
  clip.y = y;
  clip.visible = true;
  clip.mouseEnabled = false;
  hideMouse();
}
