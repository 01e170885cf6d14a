/** Pimsy's mother at home: absent at first, then walking in, talking, thinking and laughing. */
import { MOTHERS_MOUTH } from '../../../characters/mother/mouths.ts';
import { posed } from '../../../characters/mother/posed.ts';
import { BREATH, farEye, heave, LAUGHING, motherBody, nearEye, STANDING } from '../../../characters/mother/side.ts';
import { walking } from '../../../characters/mother/walking.ts';
import { hush } from '../../../controller/state.ts';
import { counted } from '../../../library/counted.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { fitted } from '../../../library/fitted.ts';
import { stateClip } from '../../../library/states.ts';
import { finish, send } from '../cast.ts';

/**
 * One state clip holds all her moods, and scripts inside some of them lead on to the next: the
 * walk-in ends by asking Pimsy, and thinking twice ends in the proposal to go shopping. The other
 * changes come from outside, through `send`. The walk-in is built from a gliding figure, a
 * standing one and a shadow of its own, set so that the change to the next state does not show.
 */
const AT = { x: -89.4, y: .3 };
/**
 * Shared by the walk-in and the standing states, so the shadow keeps its size when one follows the
 * other.
 */
const SHADOW = { of: '_32', scale: [.541, .454] } as const;
/** The walk-in has its own origin; she ends it exactly where the other states show her. */
const ARRIVED = { x: 10.7, y: -74.2 };
/**
 * With the walk-in placed at -100.1, 74.5 this comes to -126, 354.6, less than a unit from the
 * shadow of the standing states at -126.6, 354.3.
 */
const ARRIVED_SHADOW = { ...SHADOW, x: -25.9, y: 280.1 };

/**
 * Both the glide and the steps are reckoned from this: `way` runs from -440 at frame 0 to about
 * -33.8 at frame 12, and 0 falls on frame 13, where the standing figure takes over.
 */
const WALK = { from: -440, frames: 13 };

const LOOKING_UP = { farEye: { of: 'mom_eye_01upLeftside' }, nearEye: { of: 'mom_eye_01uprightside' } } as const;
/**
 * Frame 10 changes wrist and turn but keeps this elbow, so the hand stirs at the chin while the
 * arm stays put.
 */
const AT_CHIN = { wrist: [42, -62], elbow: [52, 10], turn: 148 } as const;

// The shadow lies under states 1 to 5: `comein` at 0 brings its own, and `blank` at 6 must show
// nothing.
define({
  mc_mom_step01: stateClip([
    ['comein', { of: 'Symbol196', x: -100.1, y: 74.5 }],
    ['normal', { of: 'momnormal', ...AT }],
    ['think', { of: 'momthink', ...AT }],
    ['laugh', { of: 'momlaughing', ...AT }],
    ['askpimsy', { of: 'momcomenormaltalk', x: -89.3, y: 0 }],
    ['goshopping', { of: 'momcomenormaltalkcopy2', x: -89.3, y: 0 }],
    ['blank'],
  ], { under: [{ ...SHADOW, x: -126.6, y: 354.3, on: [1, 5] }] }),

  Symbol196: {
    frames: 16,
    scripts: {
      15: finish(() => {
        // Silenced on the last frame, before she begins to speak.
        hush('apperSND');
        send({ mom1: 'askpimsy' });
      }),
    },
    parts: [
      ...[{ of: 'momWalkingIn', ...ARRIVED } as const, ARRIVED_SHADOW].map((part): Drawn => ({
        ...part,
        on: [0, WALK.frames - 1],
        x: part.x + WALK.from,
        glide: { [WALK.frames]: { x: part.x } },
      })),
      { of: 'Symbol197', on: WALK.frames },
      { of: 'momnormalcopyggg', on: 14, ...ARRIVED },
      { ...ARRIVED_SHADOW, on: 14 },
    ],
  },
  momWalkingIn: walking({
    frames: WALK.frames,
    way: Array.from({ length: WALK.frames }, (_, frame) => WALK.from * (1 - frame / WALK.frames)),
  }),
  /** As she has come in. */
  Symbol197: { parts: [{ of: 'momnormalcopyggg', frame: 0, ...ARRIVED }, ARRIVED_SHADOW] },
  momnormalcopyggg: motherBody({ sway: BREATH }),

  /** A finger at her chin, and her eyes to the ceiling. */
  momthink: {
    ...posed({
      frames: 22,
      layers: ['farHand', ...STANDING.filter((part) => part !== 'farHand')],
      rest: { ...LOOKING_UP, mouth: { frame: MOTHERS_MOUTH.busy }, farHand: { of: 'handcopy2_1', frame: 10 } },
      stances: {
        0: { tilt: -3.2, nod: .8, near: { wrist: [2, 20], turn: -88 }, far: AT_CHIN },
        10: { tilt: 1.5, nod: 0, far: { ...AT_CHIN, wrist: [40, -63], turn: 140 } },
        21: { tilt: -3.2, nod: .8, far: AT_CHIN },
      },
    }),
    scripts: counted({ count: 'thinkCount', times: 2, from: 0, to: 21, then: () => send({ mom1: 'goshopping' }) }),
  },
  handcopy2_1: { frames: 11, parts: [fitted('_139', [-23, -9, 38, 48])] },
  mom_eye_01uprightside: nearEye({ gaze: [3, -3] }),
  mom_eye_01upLeftside: farEye({ gaze: [3, -3] }),

  momlaughing: motherBody({ rest: LAUGHING, beat: [5, 10], sway: { ...heave(1.2), tilt: 2.4, head: [0, 1] } }),
});
