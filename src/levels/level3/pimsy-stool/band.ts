/** The band is on her head: she looks up at it, laughs four times, and wants to be made up. */
import { frontEyes } from '../../../characters/pimsy/front-eyes.ts';
import { game, sounds } from '../../../controller/state.ts';
import { counted } from '../../../library/counted.ts';
import { define } from '../../../library/define.ts';
import { playSound } from '../../../shell/sounds.ts';
import { ask } from '../cast.ts';
import { dressed } from '../rig.ts';
import { BEAMING } from './drying.ts';

define({
  Eyefrontblinkup: frontEyes({ look: [[0, -6.7], [0, -6.8]] }),

  bodyBabynormalwithhairband: {
    ...dressed('normal', 'band', { eyes: ['Eyefrontblinkup'] }),
    scripts: {
      24(me) {
        me.stop();
        sounds.laughSND = playSound('LaughSound');
        game.currentBaby!.gotoAndStop('bandlaugh');
      },
    },
  },
  bodyBabylaughfinal_1: {
    ...dressed('laugh', 'band', { rest: { eyes: BEAMING } }),
    scripts: counted({ count: 'laughCount', times: 4, from: 0, to: 10, then: () => ask('h_clickpimsy', 'Expnormalband') }),
  },

  bodyBabyhappywithhband: dressed('calm', 'band'),
  bodyBabywatchtensehband: dressed('tense', 'band'),
  bodyBabysobbinghband: dressed('sobbing', 'band'),
});
