/** What all clips share while a tick runs. */
import type { Clip } from './clip.ts';

export const turns = {
  /** The number of the tick whose turns run now; 0 at any other time. */
  running: 0,
  /** Something may have come on display since late starts were last looked for. */
  freshened: true,
  /** Counts each time something leaves the display. */
  departures: 0,
  /** The clip whose script runs. */
  script: null as Clip | null,
};
