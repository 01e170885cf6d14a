/** What happens around the app: it goes to the background and comes back. */
import { host } from '../platform/host.ts';
import { flags, updateVolume } from './flags.ts';
import { hooks } from './hooks.ts';

let resuming: ReturnType<typeof setTimeout> | undefined;

export function onPause(): void {
  clearTimeout(resuming);
  flags.active = false;
  updateVolume();
  if (!flags.isAdPlaying && flags.gameMode === 'landscape') hooks.callPause();
}

/** A level that was paused stays so until it is tapped. */
export function onResume(): void {
  clearTimeout(resuming);
  // Some devices need a moment before they take sound again.
  resuming = setTimeout(() => {
    flags.active = true;
    updateVolume();
  }, host.phone.device ? 0 : 500);
}
