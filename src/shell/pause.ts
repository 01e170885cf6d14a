/** The picture that covers a paused level until it is tapped. */
import { hooks } from './hooks.ts';
import { show } from './page.ts';
import { playSound } from './sounds.ts';

export const showBlackPatch = (shown: boolean): void => show('blackpatch', shown);

export function onTap(): void {
  playSound('ClickSound');
  showBlackPatch(false);
  hooks.callUnpause();
}
