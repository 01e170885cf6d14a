/** What decides whether the game sounds and runs. The controller reads and sets these too. */
import { player } from '../kit/sound.ts';

export const flags = {
  /** The player wants sound. */
  isSound: true,
  /** The app is in the foreground. */
  active: true,
  /** A level waits behind the pause patch. */
  Paused: false,
  /** The device is held upright: the game is hidden and silent. */
  lockGame: false,
  gameMode: null as 'portrait' | 'landscape' | null,
  isAdPlaying: false,
};

const MUTE = 0.0001;

/** The master volume follows from the flags. To be called whenever one of them has changed. */
export function updateVolume(): void {
  const { isSound, active, Paused, lockGame, isAdPlaying } = flags;
  player.volume = isSound && active && !Paused && !lockGame && !isAdPlaying ? 1 : MUTE;
}
