/** All that Mia does, by label. Her hit area stays over her seat, also while she is at the front. */
import { define } from '../../../library/define.ts';
import { within } from '../../../library/places.ts';
import { friendStates } from '../friends/states.ts';
import { FRONT, SHADOW } from './flight.ts';

// The clips for `fly` and `saydiag` bring their own shadows, hence `shadow: false`; `normal1`
// reuses a clip without one, so her shadow is moved to the front with her. `saydiag` and `normal1`
// share `FRONT`, which keeps her in place between them. `flyHome` reaches the flight by its name
// `flymia` to start it at `continuefly`.
define({
  Mc_vina: friendStates(
    {
      voices: { tense: 'miaTensedSND', sobbing: 'miaSobbingSND' },
      hit: { name: 'mhit', x: -4, y: -8.8, scale: [.789, .797] },
      shadow: SHADOW,
    },
    [
      ['normal', 'vinanormal'],
      ['Happy', 'vinahappy', { keeps: 'both' }],
      ['watch', 'vinanormalwatch', { keeps: 'both' }],
      ['tense', 'vinawatchtense', { keeps: 'tense' }],
      ['sobbing', 'vinasobbing', { keeps: 'sobbing' }],
      ['clap', 'vinaclap', { keeps: 'both' }],
      ['fly', { of: 'MIAFLY', name: 'flymia' }, { shadow: false }],
      ['saydiag', { of: 'vinanormalFLYINGcopy', ...FRONT }, { shadow: false }],
      ['normal1', { of: 'vinanormal', ...FRONT }, { shadow: within(FRONT, SHADOW) }],
      ['dance', 'vinanormalhandups'],
      ['scare', 'vinascard'],
      ['sad', 'vinasad'],
      ['gossip', 'vinagossip'],
      ['blank'],
    ],
  ),
});
