/** How the buttons of screens and of the level-up pop-up answer a press. */
import type { Clip } from '../kit/clip.ts';
import { ease, tween } from '../kit/tween.ts';
import { playSound } from '../shell/sounds.ts';

/** The button gives way under the finger and springs back; then it acts. */
export function squeeze(button: Clip, then?: () => void): void {
  tween(button, [
    { to: { scaleX: 0.9, scaleY: 0.9 }, time: 100 },
    { to: { scaleX: 1, scaleY: 1 }, time: 100, ease: ease.backOut },
  ], then);
}

/**
 * The buttons of one screen that lead away from it. The first one taken closes the others until it has acted:
 * two quick taps would else lead to two places at once.
 */
export function exits(): (button: Clip, leave: () => void) => boolean {
  let leaving = false;
  return (button, leave) => {
    if (leaving) return false;
    leaving = true;
    playSound('ClickSound');
    squeeze(button, () => {
      leaving = false;
      leave();
    });
    return true;
  };
}
