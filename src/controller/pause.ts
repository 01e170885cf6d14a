/** A level waits while the app is in the background, and until it is tapped. */
import { flags, updateVolume } from '../shell/flags.ts';
import { showMouse } from '../shell/page.ts';
import { showBlackPatch } from '../shell/pause.ts';
import { game } from './state.ts';

export function callPause(): void {
  if (!game.currentStep || game.levelupDone || flags.Paused) return;
  flags.Paused = true;
  updateVolume();
  game.currentStep.bighand.visible = false;
  game.showHand = false;
  showMouse();
  showBlackPatch(true);
}

export function callUnpause(): void {
  flags.Paused = false;
  updateVolume();
  game.showHand = !game.levelupDone && !game.dragObject;
}
