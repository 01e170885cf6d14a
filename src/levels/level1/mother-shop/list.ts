/** The mother takes the shopping list out of her money bag, reads it and puts it back. */
import { together } from '../../../characters/figure.ts';
import { frontAct } from '../../../characters/mother/front.ts';
import { moveTo } from '../../../controller/hints.ts';
import { game } from '../../../controller/state.ts';
import { define } from '../../../library/define.ts';
import { finish, send, showHint } from '../cast.ts';
import { hand, HAND_AT_REST } from './arm.ts';

/**
 * A single clip of 77 frames merges the way of her left hand with the leaning of her body, and
 * changes the drawn hand and arms at the frames where the hand is at the bag. Its last frame gives
 * the shop over to the child with a first hint.
 */
const AT_BAG = { x: 3.1, y: -1.9, turn: -238.2 };
/**
 * Given at 19 and again at 63, so the hand keeps still while her head tilts between 7.4 and 4.9.
 */
const READING = { x: 2, y: -15, turn: -279 };

// Hand and body are both back at rest by 76, ready for `normal`.
define({
  momremovelistformbagcopy: {
    ...frontAct({
      frames: 77,
      rest: { eyeLeft: { frame: 0 }, eyeRight: { frame: 0 } },
      poses: together(
        hand('Left', { 5: { x: -10.9, y: 6, turn: -205.1 }, 10: AT_BAG, 19: READING, 63: READING, 71: AT_BAG, 76: HAND_AT_REST.Left }),
        {
          10: { tilt: 7.4, torso: { turn: .7 }, armRight: { x: -.4 }, forearmRight: { x: -.5 }, handRight: { x: -.5 } },
          19: { tilt: 7.4 },
          28: { tilt: 4.9 },
          37: { tilt: 7.4 },
          46: { tilt: 4.9 },
          54: { tilt: 7.4 },
          63: { tilt: 4.9, torso: { turn: .7 }, armRight: { x: -.4 }, forearmRight: { x: -.5 }, handRight: { x: -.5 } },
          76: { tilt: 0, torso: 0, armRight: 0, forearmRight: 0, handRight: 0 },
        },
      ),
      looks: {
        handLeft: { 10: { of: 'mh4ffcopy', frame: 2 }, 71: 1, 76: { of: 'mh4ff', frame: 2 } },
        armLeft: { 19: { of: 'mh6scopy4', frame: 0 }, 76: { of: 'mh6scopy2', frame: 0 } },
        armRight: { 18: { of: 'mh6scopy5', frame: 0 }, 19: { of: 'mh6scopy', frame: 0 } },
      },
    }),
    scripts: {
      76: finish(({ hint }) => {
        // The hint is moved before it is shown, so it does not appear at its former place.
        game.responseTime = 0;
        moveTo(hint, 314, 72);
        showHint('h_elephant');
        send({ mom2: 'normal' });
      }),
    },
  },
});
