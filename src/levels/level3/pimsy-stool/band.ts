/** The band is on her head: she looks up at it, laughs four times, and wants to be made up. */
import { act, together } from '../../../characters/figure.ts';
import { BEAMING } from '../../../characters/pimsy/beaming.ts';
import { frontEyes } from '../../../characters/pimsy/front-eyes.ts';
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import { game, sound } from '../../../controller/state.ts';
import { counted } from '../../../library/counted.ts';
import { define } from '../../../library/define.ts';
import { ask, finish } from '../cast.ts';
import { gesture } from '../gesture.ts';
import { dressed, look, OPEN, RIG, stance } from '../rig.ts';

/** Her hands fly up. */
const DELIGHT = { 0: {}, 8: { arm: 34, forearm: 96, tilt: 4 }, 16: { arm: 28, forearm: 88, tilt: -2 }, 24: {} };

// The first clip runs once through DELIGHT, whose last key, 24, is also its last frame, and there
// hands over to the state "bandlaugh". In the laughing clip, `counted` keeps its tally in
// laughCount and calls `ask` after the fourth time. Both put `scripts` after the spread, so these
// would replace any scripts that came with the body.
define({
  Eyefrontblinkup: frontEyes({ look: [[0, -6.7], [0, -6.8]] }),

  bodyBabynormalwithhairband: {
    ...act(RIG, {
      ...look('still', 'band', { eyes: ['Eyefrontblinkup'], rest: { eyes: OPEN }, raised: true }),
      frames: 25,
      poses: together(gesture('left', DELIGHT), gesture('right', DELIGHT)),
      looks: { mouth: { 6: MOUTH.open, 12: MOUTH.laughing } },
    }),
    scripts: {
      24: finish(() => {
        sound('LaughSound', 'laughSND');
        // There has to be a current baby by now: the `!` checks nothing when it runs, and a null
        // would throw here, after the laugh has been started.
        game.currentBaby!.gotoAndStop('bandlaugh');
      }),
    },
  },
  bodyBabylaughfinal_1: {
    ...dressed('laugh', 'band', { rest: { eyes: BEAMING }, sway: stance({ left: [8, 26], right: [8, 26] }) }),
    scripts: counted({ count: 'laughCount', times: 4, from: 0, to: 10, then: () => ask('h_clickpimsy', 'Expnormalband') }),
  },

  bodyBabyhappywithhband: dressed('calm', 'band'),
  bodyBabywatchtensehband: dressed('tense', 'band'),
  bodyBabysobbinghband: dressed('sobbing', 'band'),
});
