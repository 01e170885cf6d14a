/** The band is on her head: she looks up at it, laughs four times, and wants to be made up. */
import { act } from '../../../characters/figure.ts';
import { stance } from '../../../characters/pimsy/costume/bodies.ts';
import { frontEyes } from '../../../characters/pimsy/front-eyes.ts';
import { together } from '../../../characters/reach.ts';
import { game, sounds } from '../../../controller/state.ts';
import { counted } from '../../../library/counted.ts';
import { define } from '../../../library/define.ts';
import { playSound } from '../../../shell/sounds.ts';
import { ask } from '../cast.ts';
import { gesture } from '../pimsy-closeup/gesture.ts';
import { dressed, look, RIG } from '../rig.ts';
import { BEAMING } from './drying.ts';

/** Her hands fly up. */
const DELIGHT = { 0: {}, 8: { arm: 34, forearm: 112, tilt: 4 }, 16: { arm: 28, forearm: 104, tilt: -2 }, 24: {} };

define({
  Eyefrontblinkup: frontEyes({ look: [[0, -6.7], [0, -6.8]] }),

  bodyBabynormalwithhairband: {
    ...act(RIG, {
      ...look('still', 'band', { eyes: ['Eyefrontblinkup'], raised: true }),
      frames: 25,
      poses: together(gesture('left', DELIGHT), gesture('right', DELIGHT)),
      looks: { mouth: { 6: 8, 12: 7 } },
    }),
    scripts: {
      24(me) {
        me.stop();
        sounds.laughSND = playSound('LaughSound');
        game.currentBaby!.gotoAndStop('bandlaugh');
      },
    },
  },
  bodyBabylaughfinal_1: {
    ...dressed('laugh', 'band', { rest: { eyes: BEAMING }, sway: stance({ left: [8, 34], right: [8, 34] }) }),
    scripts: counted({ count: 'laughCount', times: 4, from: 0, to: 10, then: () => ask('h_clickpimsy', 'Expnormalband') }),
  },

  bodyBabyhappywithhband: dressed('calm', 'band'),
  bodyBabywatchtensehband: dressed('tense', 'band'),
  bodyBabysobbinghband: dressed('sobbing', 'band'),
});
