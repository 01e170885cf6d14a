/** Pimsy's victory dance: start pose, two spins, a laugh, and again for as long as the screen is up. */
import { DANCE_SPOT, endMusic, FIRST_SPIN, spins, SPUN } from '../../characters/pimsy/costume/dance.ts';
import { hush, sound } from '../../controller/state.ts';
import { define } from '../../library/define.ts';

const LAST = 77;

define({
  gfgfwin: {
    frames: LAST + 1,
    scripts: {
      0() {
        endMusic();
        hush('laughSND');
      },
      [FIRST_SPIN]: () => sound('DanceSound', 'danceSND', true),
      [SPUN]: endMusic,
      [SPUN + 1]: () => sound('LaughSound', 'laughSND'),
      [LAST](me) {
        hush('laughSND');
        me.gotoAndPlay(1);
      },
    },
    parts: [
      ...spins({ filter: { box: [-210, 60, 420, 192], blur: [17, 3] } }),
      { of: 'bodyBabylaughwithfan', x: DANCE_SPOT[0], y: DANCE_SPOT[1], on: [SPUN + 1, LAST] },
    ],
  },
});
