/** Button behaviour for a clip: frame 0 at rest, 1 under the pointer, 2 while pressed, never playing. */
import { Clip } from './clip.ts';

const HIT_FRAME = 3;

export function asButton(clip: Clip): void {
  clip.mouseChildren = false;
  clip.stop();
  clip.hitArea = new Clip(clip.timeline);
  clip.hitArea.lead(HIT_FRAME);
}
