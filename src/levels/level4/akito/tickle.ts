/** Akito tickles the sleeping hunter with his trunk: twice for each tap. */
import { game, hush, sound } from '../../../controller/state.ts';
import { define } from '../../../library/define.ts';
import { perform, type Stance } from '../friends/rig.ts';
import { send } from '../friends/states.ts';
import { LIPS } from './face.ts';
import { AKITO, type AkitoPart, curl } from './rig.ts';

/** After so many swings the hunter stirs. */
const SWINGS = { wakes: 2, wonders: 4 };

const WINDING_UP: Stance<AkitoPart> = { ...curl(16, 8, 52), body: -3, head: -2 };

/** He leans over, and the tip wiggles up and down. */
const tickling = (wiggle: number): Stance<AkitoPart> => ({
  ...curl(-58, -8, 30 + 9 * wiggle),
  body: { turn: 8, x: 4 },
  head: 2,
  armRight: 24,
  armLeft: 20,
  legLeft: { turn: 10, y: -3 },
});

const hunterStirs = (state: 'openeyes' | 'sleepthink'): void => send({ jake2: 'Expnormalthrow', liam3: state, akito2: 'normal' });

define({
  Japni_normaldisturbliam: {
    ...perform(AKITO, {
      frames: 25,
      show: { head: { of: 'japni_facecopy' } },
      moves: { 5: WINDING_UP, 10: tickling(0), 12: tickling(-1), 14: tickling(1), 16: tickling(-1), 18: tickling(1) },
      looks: { mouth: { 9: LIPS.cheering, 21: LIPS.calm } },
    }),
    scripts: {
      0: () => void game.trunkCount++,
      10: () => sound('DisturbSound', 'disturbSND'),
      24(me) {
        hush('disturbSND');
        if (game.trunkCount === SWINGS.wakes) {
          sound('LiamScared', 'liamscaredSND');
          hunterStirs('openeyes');
        }
        if (game.trunkCount === SWINGS.wonders) hunterStirs('sleepthink');
        // Even when it has just left the stage: that counts the first swing of the next tap.
        me.gotoAndPlay(0);
      },
    },
  },
});
