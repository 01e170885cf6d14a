/** Pimsy's mother at home: absent at first, then walking in, talking, thinking and laughing. */
import { BREATH, farEye, motherAct, motherBody, nearEye, STANDING } from '../../../characters/mother/side.ts';
import { sounds } from '../../../controller/state.ts';
import { counted } from '../../../library/counted.ts';
import { define } from '../../../library/define.ts';
import { stateClip } from '../../../library/states.ts';
import { stopSound } from '../../../shell/sounds.ts';
import { step1 } from '../cast.ts';

const AT = { x: -89.4, y: .3 };
const SHADOW = { of: '_32', scale: [.541, .454] } as const;
/** The walk-in has its own origin; she ends it exactly where the other states show her. */
const ARRIVED = { x: 10.7, y: -74.2 };
const ARRIVED_SHADOW = { ...SHADOW, x: -25.9, y: 280.1 };

const LOOKING_UP = { farEye: { of: 'mom_eye_01upLeftside' }, nearEye: { of: 'mom_eye_01uprightside' } } as const;
const CHIN_HAND = { of: 'handcopy2_1', frame: 10, x: 77.4, y: -68.8, pivot: [0, 0], scale: [1.05, 1.075], skew: [-90.1, -90.3] } as const;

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
      15: (me) => {
        me.stop();
        stopSound(sounds.apperSND);
        step1().mom1.gotoAndStop('askpimsy');
      },
    },
    parts: [
      { of: 'Symbol197', on: [0, 13], x: -402, glide: { 13: { x: 0 } } },
      { of: 'momnormalcopyggg', on: 14, ...ARRIVED },
      { ...ARRIVED_SHADOW, on: 14 },
    ],
  },
  /** She stands still while she comes in; only her eyes blink. */
  Symbol197: { parts: [{ of: 'momnormalcopyggg', frame: 0, ...ARRIVED }, ARRIVED_SHADOW] },
  momnormalcopyggg: motherBody({
    sway: { ...BREATH, nearHand: { x: 2.1, y: .4, turn: -1.5 }, nearForearm: { x: .1, y: .5, turn: -1.5 }, nearArm: { y: .1 } },
  }),

  /** A finger at her chin, and her eyes to the ceiling. */
  momthink: {
    ...motherAct({
      frames: 22,
      layers: ['farHand', ...STANDING.filter((part) => part !== 'farHand')],
      rest: {
        ...LOOKING_UP,
        mouth: { frame: 5 },
        farHand: CHIN_HAND,
        farForearm: { x: 74, y: 4, skew: [-1.5, -178.1] },
        farArm: { x: 35, y: -67, skew: [11.5, 12.9] },
      },
      poses: {
        0: { tilt: -3.2, head: [0, .8] },
        10: { tilt: 1.5, farHand: { x: -8.4, y: -.2, turn: -15.4 }, farForearm: { x: 1.2, y: .9, turn: -8.2 } },
        21: { tilt: -3.2, head: [0, .8], farHand: 0, farForearm: 0 },
      },
    }),
    scripts: counted({ count: 'thinkCount', times: 2, from: 0, to: 21, then: () => step1().mom1.gotoAndStop('goshopping') }),
  },
  handcopy2_1: { frames: 11, parts: [{ of: '_139', centred: true, x: 8, y: -12, scale: [.5, .6] }] },
  mom_eye_01uprightside: nearEye([2.4, -4.4]),
  mom_eye_01upLeftside: farEye([2.4, -4.4]),

  momlaughing: motherBody({
    rest: { mouth: { frame: 7 } },
    beat: [5, 10],
    sway: {
      tilt: 1.4,
      head: [0, 1],
      dress: 1,
      nearArm: 1,
      nearForearm: 1,
      nearHand: 1,
      farArm: 1,
      farForearm: 1,
      farHand: 1,
      nearThigh: { scale: [.795, .8] },
      farThigh: { scale: [.795, .8] },
    },
  }),
});
