/** What the shell asks of the game. The controller puts its own functions here. */
import type { Sound } from './sounds.ts';

export const hooks = {
  /** The title music plays; the game stops it when the title is left. */
  onTitleMusic(_music: Sound): void {},
  /** The app goes to the background, or a level has to wait for another reason. */
  callPause(): void {},
  callUnpause(): void {},
  /** A rewarded ad has been asked for: the way to the next level opens, whatever the ad does. */
  levelupLockUnlock(): void {},
};
