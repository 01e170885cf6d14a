/** What the mother says in the shop: the necklace is too dear, and the costume comes off again. */
import { together } from '../../../characters/figure.ts';
import { frontAct } from '../../../characters/mother/front.ts';
import { FRONT_MOUTH } from '../../../characters/mother/mouths.ts';
import { speech } from '../../../characters/speech/bubble.ts';
import { game, hush, sound } from '../../../controller/state.ts';
import { appearing } from '../../../library/arriving.ts';
import { counted } from '../../../library/counted.ts';
import { define } from '../../../library/define.ts';
import { alternating } from '../../../library/keys.ts';
import { send, showHint } from '../cast.ts';
import { hand, HAND_AT_REST } from './arm.ts';

/** One hand before her shoulder, wagging with her head. */
const NO = { x: -27, y: -36, turn: -12 };
/**
 * The far end of the wag, 3 further out, 1 lower and turned 12 more than NO. The left hand takes
 * it on frames 8 and 25, the same frames on which her head tilts to 4.5, so hand and head have to
 * be retimed together.
 */
const NO_AGAIN = { x: -30, y: -35, turn: -24 };
/**
 * Where the right hand settles from frame 45. The keys at 55 and 79 change only the turn, so the
 * hand rocks between 40 and 50 while her head goes from 4.9 to 2.2 and back.
 */
const LIFTED = { x: 42, y: -33, turn: 40 };

define({
  momfrontsaynoexpensive: {
    ...frontAct({
      frames: 90,
      front: [appearing(speech('onlyPeacockPrints', { x: 54.7, y: -66.6, scale: [.321, .316] }), [0, 8])],
      rest: { handLeft: { frame: 3 } },
      poses: together(
        hand('Left', { 0: NO, 8: NO_AGAIN, 16: NO, 25: NO_AGAIN, 33: NO, 34: HAND_AT_REST.Left }),
        hand('Right', {
          34: HAND_AT_REST.Right,
          35: { ...LIFTED, y: -26, turn: 54 },
          45: LIFTED,
          55: { ...LIFTED, turn: 50 },
          67: LIFTED,
          79: { ...LIFTED, turn: 50 },
          89: LIFTED,
        }),
        {
          8: { tilt: 4.5, torso: .3 },
          16: { tilt: -2, torso: 0 },
          25: { tilt: 4.5, torso: .3 },
          33: { tilt: 0, torso: 0 },
          35: { tilt: 0, torso: 0 },
          45: { tilt: 4.9, torso: { turn: 1.2 } },
          55: { tilt: 2.2 },
          67: { tilt: 4.9 },
          79: { tilt: 2.2 },
          89: { tilt: 4.9 },
        },
      ),
      looks: {
        handLeft: { 34: 2 },
        handRight: { 35: 1 },
        armRight: { 35: { of: 'mh6scopy3', frame: 0 } },
        mouth: alternating([8, 16, 25, 33, 50, 55, 61, 67, 73, 79, 84, 89], FRONT_MOUTH.open, FRONT_MOUTH.closed),
      },
    }),
    labels: { continuetalk: 45 },
    scripts: {
      // On frame 8 the bubble has arrived and the mouth takes its first key, so the voice starts
      // with both. The repeated part starts at 45, the frame of the continuetalk label, and does
      // not come past here again.
      8: () => sound('MomNoSound', 'momnoSND'),
      ...counted({
        count: 'talkCount',
        times: 2,
        from: 45,
        to: 89,
        ends: () => hush('momnoSND'),
        // One call moves both figures, so that Pimsy gives up the necklace as her mother stops
        // talking.
        then: () => send({ pimsy3: 'necklasegone', mom3: 'normal' }),
      }),
    },
  },

  momtalkremovecloths: {
    ...frontAct({
      frames: 75,
      front: [appearing(speech('removeCostume', { x: 110.9, y: -63.5, scale: [.487, .466], pivot: [-.3, .5] }), [0, 11])],
      poses: { 9: { tilt: 2, head: [0, -1.4], torso: .8, armLeft: .8, armRight: .8 }, 19: 'rest' },
      looks: { mouth: alternating([25, 33, 39, 47, 53, 60, 66], FRONT_MOUTH.open, FRONT_MOUTH.closed) },
    }),
    labels: { continuetalk: 19 },
    scripts: counted({
      count: 'talkCount',
      times: 2,
      from: 19,
      to: 74,
      then() {
        showHint('h_lionpimsy');
        game.responseTime = 0;
        // The lion's laugh in pimsy-shop/lion.ts ends on the same hint and the same label, so both
        // ways lead to one waiting state.
        send({ pimsy2: 'Expnormallion', mom2: 'normal' });
      },
    }),
  },
});
