/** The mother pays: the card comes out of her bag, goes over to the cashier, and back. */
import { together } from '../../../characters/figure.ts';
import { frontAct } from '../../../characters/mother/front.ts';
import type { Hand } from '../../../characters/reach.ts';
import { define } from '../../../library/define.ts';
import type { Keys } from '../../../library/keys.ts';
import { hand, HAND_AT_REST, type Poses } from './arm.ts';

const AT_BAG = { x: 3.1, y: -1.9, turn: -238.2 };
const HELD_OUT = { x: -53.2, y: -5.8, turn: -98.9 };
const OUT: Keys<Hand> = {
  5: { x: -10.9, y: 6, turn: -205.1 },
  10: AT_BAG,
  18: AT_BAG,
  20: { x: -7.5, y: 6.9, turn: -210.3 },
  23: { x: -27.3, y: 12.9, turn: -168.7 },
  25: { x: -39.6, y: 7, turn: -140.9 },
  28: HELD_OUT,
};
const BACK: Keys<Hand> = {
  0: HELD_OUT,
  1: { x: -48.7, y: -1.5, turn: -110 },
  3: { x: -39.6, y: 7, turn: -140.9 },
  5: { x: -27.3, y: 12.9, turn: -168.7 },
  8: { x: -7.5, y: 6.9, turn: -210.3 },
  10: AT_BAG,
  21: AT_BAG,
  23: { x: -5, y: 3, turn: -218 },
  25: HAND_AT_REST.Left,
};

/** Toward the bag, and toward the cashier. */
const BAG = { tilt: 7.4, torso: { turn: .7 }, handRight: { x: -.5 }, forearmRight: { x: -.5 }, armRight: { x: -.4 } };
const CASHIER = { tilt: -5, torso: { turn: -2.2 }, handRight: { x: 1.5 }, forearmRight: { x: 1.2 }, armRight: { x: .6 } };
const UPRIGHT = { tilt: 0, torso: 0, handRight: 0, forearmRight: 0, armRight: 0 };

const WITH_CARD = { of: 'mh4ffcopy', frame: 5 } as const;
const EMPTY = { of: 'mh4ffcopy', frame: 6 } as const;
/** Until her head turns to the cashier, her eyes stay open on what her hand does. */
const TO_BAG = { left: { of: 'moeyesdown_frunt_leftside_1', frame: 0 }, right: { of: 'moeyesdown_frunt_Rightside_1', frame: 0 } } as const;
const TO_CASHIER = { left: { of: 'moeyesdown_frunt_leftside' }, right: { of: 'moeyesdown_frunt_Rightside' } } as const;

const PAYING = frontAct({
  frames: 66,
  rest: { eyeLeft: TO_BAG.left, eyeRight: TO_BAG.right },
  poses: together(hand('Left', OUT), { 10: BAG, 18: BAG, 28: CASHIER } satisfies Poses),
  looks: { handLeft: { 10: WITH_CARD, 30: EMPTY }, eyeLeft: { 28: TO_CASHIER.left }, eyeRight: { 28: TO_CASHIER.right } },
});

define({
  momremovecardformbagcopy2sdf: PAYING,
  momremovecardformbagcopy2sdfdfg: frontAct({
    frames: 66,
    rest: { eyeLeft: TO_CASHIER.left, eyeRight: TO_CASHIER.right, handLeft: EMPTY },
    poses: together(hand('Left', BACK), { 0: CASHIER, 10: BAG, 18: BAG, 25: UPRIGHT } satisfies Poses),
    // Her hand leaves the bag only when the card is in it.
    looks: {
      handLeft: { 1: WITH_CARD, 23: { of: 'mh4ff', frame: 2 } },
      eyeLeft: { 10: TO_BAG.left },
      eyeRight: { 10: TO_BAG.right },
    },
  }),
  /** With a shadow of her own. */
  momremovecardformbag: { frames: 66, parts: [...PAYING.parts, { of: '_32', x: -23.3, y: 103, scale: [.235, .17] }] },
});
