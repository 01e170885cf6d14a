/**
 * What hangs on the pointer must not lag behind it. Ticks are rarer than the screen's pictures: while the pointer
 * moves, the stage is drawn in between as well. A press may change figures, and they are ready with the next tick only.
 */
import type { Clip } from '../kit/clip.ts';
import type { Stage } from '../kit/stage.ts';

export function keepUp(stage: Stage, root: Clip, canvas: HTMLCanvasElement): void {
  let moved = false;
  let pressed = false;
  for (const event of ['pointerdown', 'pointerup']) canvas.addEventListener(event, () => (pressed = true));
  root.on('tick', () => (moved = pressed = false));
  canvas.addEventListener('pointermove', () => {
    if (moved) return;
    moved = true;
    requestAnimationFrame(() => {
      if (moved && !pressed) stage.drawChanges();
      moved = false;
    });
  });
}
