/** All that Akito does, by label. The stage has four of him, one for each place that he takes. */
import { define, type Drawn } from '../../../library/define.ts';
import { finish, send } from '../cast.ts';
import { hoppingIn } from '../friends/entrance.ts';
import { friendStates } from '../friends/states.ts';

/**
 * Defines Akito's hop onto the stage and the clip that holds his states, each a label with the
 * body to show. The label `comein` plays the hop, which on its last frame sends `akito2` to
 * `normal`; `movetrunk` plays the tickling.
 */
const shadow: Drawn = { of: 'shadow000', x: 2.7, y: 119, scale: [.782, .9] };

// The hop fills frames 0 to 15, so its script waits for 15. It carries its own shadow, and
// `shadow: false` keeps `comein` from having a second.
define({
  akitocome: {
    frames: 16,
    scripts: {
      15: finish(() => send({ akito2: 'normal' })),
    },
    parts: hoppingIn({ of: 'Japni_normalcopy2' }, shadow, { from: -359, during: [0, 15], height: 14 }),
  },
  Mc_Japnijboystep4e: friendStates(
    {
      voices: { tense: 'akitoTensedSND', sobbing: 'akitoSobbingSND' },
      hit: { name: 'akhit', x: 1.1, y: -5.6, scale: [.969, .783] },
      shadow,
    },
    [
      ['normal', 'Japni_normalcopy2'],
      ['tense', 'Japni_tensewatchcopy', { keeps: 'tense' }],
      ['sobbing', 'Japni_sobbingcopy', { keeps: 'sobbing' }],
      ['dance', 'Japni_readRecyclecheer'],
      ['clap', 'Japni_clapcopy'],
      ['scare', 'Japni_scared'],
      ['sad', 'Japni_sad'],
      ['gossip', 'Japni_normalgossip'],
      ['movetrunk', 'Japni_normaldisturbliam'],
      ['comein', 'akitocome', { shadow: false }],
      ['blank'],
    ],
  ),
});
