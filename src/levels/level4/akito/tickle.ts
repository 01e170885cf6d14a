/** Akito tickles the sleeping hunter with his trunk: twice for each tap. */
import { perform } from '../../../characters/puppet/perform.ts';
import type { Stance } from '../../../characters/puppet/rig.ts';
import { game, hush, sound } from '../../../controller/state.ts';
import { define } from '../../../library/define.ts';
import { send } from '../cast.ts';
import { LIPS } from './face.ts';
import { AKITO, type AkitoPart, curl } from './rig.ts';

/** After so many swings the hunter stirs. */
const SWINGS = { wakes: 2, wonders: 4 };

const WINDING_UP: Stance<AkitoPart> = { ...curl(14, 8, 50), body: -3, head: -2 };
const SWINGING: Stance<AkitoPart> = {
  ...curl(-26, -2, 44, 8),
  body: { turn: 2, x: 20 },
  head: -5,
  legRight: { x: 24, y: -6 },
  legLeft: { x: 15, turn: 6 },
};

/** He takes a step and leans over, his head held back; the trunk stretches, and its tip wiggles up and down. */
const tickling = (wiggle: number): Stance<AkitoPart> => ({
  ...curl(-22, -8, 20 + 3.6 * wiggle, 20),
  body: { turn: 4, x: 36, y: 12 },
  head: -7,
  armRight: 26,
  armLeft: 20,
  legRight: { x: 40, y: 12, turn: -4 },
  legLeft: { x: 32, turn: 12, y: 4 },
});

const hunterStirs = (state: 'openeyes' | 'sleepthink'): void => send({ jake2: 'Expnormalthrow', liam3: state, akito2: 'normal' });

define({
  Japni_normaldisturbliam: {
    ...perform(AKITO, {
      frames: 25,
      show: { head: { of: 'japni_facecopy' }, eyes: { of: 'japni_eyesliam' } },
      moves: {
        2: curl(22, 8, 8),
        4: WINDING_UP,
        7: SWINGING,
        9: tickling(1),
        11: tickling(-1),
        13: tickling(1),
        15: tickling(-1),
        17: tickling(1),
        19: tickling(-1),
      },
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
