/** Pimsy's victory dance: start pose, two spins, a laugh, and again for as long as the screen is up. */
import { endMusic, spins } from '../../characters/pimsy/costume/dance.ts';
import { sounds } from '../../controller/state.ts';
import { define } from '../../library/define.ts';
import { playSound, stopSound } from '../../shell/sounds.ts';

define({
  gfgfwin: {
    frames: 78,
    scripts: {
      0() {
        endMusic();
        stopSound(sounds.laughSND);
      },
      15: () => void (sounds.danceSND = playSound('DanceSound', true)),
      39: endMusic,
      40: () => void (sounds.laughSND = playSound('LaughSound')),
      77(me) {
        stopSound(sounds.laughSND);
        me.gotoAndPlay(1);
      },
    },
    parts: [
      ...spins(124.5, { filter: { box: [-105, -233, 208, 469], blur: [51, 3] } }),
      { of: 'bodyBabylaughwithfan', x: 129.5, y: 245.6, pivot: [0, -.3], on: [40, 77] },
    ],
  },
});
