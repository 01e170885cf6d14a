/** Pimsy's victory dance: start pose, two spins, a laugh, and again for as long as the screen is up. */
import { DANCE_SPOT, endMusic, spins } from '../../characters/pimsy/costume/dance.ts';
import { hush, sound } from '../../controller/state.ts';
import { define } from '../../library/define.ts';

define({
  gfgfwin: {
    frames: 78,
    scripts: {
      0() {
        endMusic();
        hush('laughSND');
      },
      15: () => sound('DanceSound', 'danceSND', true),
      39: endMusic,
      40: () => sound('LaughSound', 'laughSND'),
      77(me) {
        hush('laughSND');
        me.gotoAndPlay(1);
      },
    },
    parts: [
      ...spins({ filter: { box: [-210, 60, 420, 192], blur: [17, 3] } }),
      { of: 'bodyBabylaughwithfan', x: DANCE_SPOT[0], y: DANCE_SPOT[1], on: [40, 77] },
    ],
  },
});
