/** The cashier behind her counter: her parts at rest, and the pictures that they hold. She stands mirrored in the shop. */
import { type Act, act, type Body, body, type Figure, type Pose } from '../../../characters/figure.ts';
import { eye, type EyePictures } from '../../../characters/mother/eyes.ts';
import { type Arm, type Hand, leading, reach } from '../../../characters/reach.ts';
import { draw } from '../../../kit/drawing.ts';
import { define, picture } from '../../../library/define.ts';
import type { Keys } from '../../../library/keys.ts';
import { poseSheet } from '../../../library/sheets.ts';

/** The hand that takes the card, on the side of the customer, and the other one. */
const CARD_ARM: Arm = { shoulder: [-17, 121.5], upper: 39.4, lower: 30, side: -1, wrist: [8, 0] };
/**
 * The shoulders lie at x -17 and 27, equally far from x 5, where head, torso and hip are placed,
 * and the arm lengths are the same. Shift one shoulder and the other has to follow, or she stands
 * lopsided.
 */
const FREE_ARM: Arm = { shoulder: [27, 121.5], upper: 39.4, lower: 30, side: 1, wrist: [8, 0] };
/**
 * Exported because the payment uses it as well: its card hand rests here up to frame 17 and comes
 * back here at frame 59. Moving it moves the rest pose and both ends of that gesture together.
 */
export const CARD_HAND: Hand = { x: -45, y: 178, turn: -6 };
const FREE_HAND: Hand = { x: 8, y: 183, turn: -8 };
/**
 * The arm pieces are worked out from the hand, not placed by hand, so that they still meet the
 * wrist after a hand has been moved.
 */
const cardArm = reach(CARD_ARM, CARD_HAND);
const freeArm = reach(FREE_ARM, FREE_HAND);

/**
 * The pieces are listed front first, and this order counts, since LAYERS takes it over. Here the
 * card hand lies in front of the machine; the payment brings a list of its own to put it behind.
 * The machine is held on frame 38 because its clip has parts on that frame alone.
 */
export const cashier = {
  parts: {
    nose: { of: 'doc_nose', x: 4, y: 78.4 },
    mouth: { of: 'doc_01_lips', frame: 1, x: 4, y: 86 },
    eyeLeft: { of: 'doc_01_eyeleftside', x: 4.4, y: 64.4 },
    eyeRight: { of: 'doc_01_eyeRightside', x: 4.4, y: 64.4 },
    freeHand: { of: 'doc_01_plam', frame: 0, ...FREE_HAND },
    freeForearm: { of: 'doc_01_hand_1', ...freeArm.lower },
    freeArm: { of: 'doc_01_arm1', ...freeArm.upper },
    cardHand: { of: 'hh9', ...CARD_HAND },
    cardForearm: { of: 'doc_01_hand1', ...cardArm.lower },
    machine: { of: 'Mc_moneymachine', frame: 38, x: -84, y: 172, scale: .36 },
    counter: { of: '_154', x: -118.6, y: 180 },
    head: { of: 'doc_head01', x: 5, y: 86 },
    torso: { of: 'doc_01_body', x: 5, y: 86 },
    hip: { of: 'doc_01_hip', x: 5, y: 190 },
    cardArm: { of: 'doc_01_arm', ...cardArm.upper },
  },
  head: ['nose', 'mouth', 'eyeLeft', 'eyeRight', 'head'],
  neck: [5, 108],
} satisfies Figure<string>;

export type CashierPart = keyof typeof cashier.parts;
/**
 * Object.keys gives the names in the order they are written above, but typed as plain strings,
 * hence the cast.
 */
export const LAYERS = Object.keys(cashier.parts) as readonly CashierPart[];
export const cashierBody = (plan: Body<CashierPart>) => body(cashier, plan);
export const cashierAct = (plan: Act<CashierPart>) => act(cashier, plan);
/**
 * One path for the hand gives the poses of hand, forearm and upper arm, so no key frame can pull
 * them apart. The names go from the hand up to the shoulder.
 */
export const cardHand = (way: Keys<Hand>): Record<number, Pose<CashierPart>> =>
  leading(CARD_ARM, ['cardHand', 'cardForearm', 'cardArm'], way);

/** Half the size of the drawn figures. */
export const SIZE = .48;
/**
 * Both eyes use these pictures; the left one only swaps the brow for its own.
 */
const EYES = {
  open: { of: '_156', x: -4, y: -3, scale: .5 },
  half: { of: '_157', x: -4, y: -3, scale: .5 },
  closed: { of: '_158', x: -4, y: -3, scale: .5 },
  iris: { of: '_159', x: 0, y: -.5, scale: [1.16, 1.24] },
  brow: { of: '_160', x: -3, y: -28.5, scale: .5 },
} as const satisfies EyePictures;
/**
 * Both eyes are given this table and the same 35, so that the lids close together, on frame 9.
 */
const BLINK = { 0: 'open', 4: 'half', 9: 'closed', 14: 'open' } as const;
/**
 * The left eye is a little narrower: .48 * .92 gives a width of .4416 against a height of .48.
 */
export const EYE_LEFT = { x: -13.8, y: 0, scale: [SIZE * .92, SIZE] } as const;
export const EYE_RIGHT = { x: 13, y: 0, scale: [SIZE, SIZE], mirror: true } as const;

/**
 * The resting hand and the hand that takes the card share this picture and place, so nothing jumps
 * when the payment puts `ghand` in place of `hh9`. With the card, `ghand` draws the fingers first,
 * then the card, then this hand, so the card lies between them.
 */
const HAND = { of: '_151', centred: true, x: .9, y: 1.4, scale: [.252, .392] } as const;

define({
  doc_01_eyeleftside: eye(35, BLINK, { ...EYE_LEFT, lowered: [.4, 1.1], pictures: { ...EYES, brow: { ...EYES.brow, of: '_161' } } }),
  doc_01_eyeRightside: eye(35, BLINK, { ...EYE_RIGHT, lowered: [.4, 1.1], pictures: EYES }),
  doc_nose: { parts: [{ of: draw({ d: 'M-2.6 -.2Q0 1.8 2.6 -.2Q0 3.4 -2.6 -.2Z', fill: '#8f5030', alpha: .7 }) }] },
  doc_01_lips: poseSheet(4, { 1: { of: '_144', centred: true, x: 0, y: 1, scale: .25 } }),

  doc_head01: picture('_143', { centred: true, x: 0, y: -40.3, scale: .416 }),
  doc_01_body: picture('_145', { centred: true, x: 0, y: 56.6, scale: .416 }),
  doc_01_hip: picture('_155', { centred: true, x: 0, y: 13.8, scale: .416 }),
  doc_01_arm: picture('_147', { centred: true, x: 0, y: 18.4, scale: .416 }),
  doc_01_arm1: picture('_146', { centred: true, x: 0, y: 18.4, scale: .416 }),
  doc_01_hand1: picture('_150', { centred: true, x: 0, y: 14.2, scale: .416 }),
  doc_01_hand_1: picture('_148', { centred: true, x: 0, y: 14.2, scale: .416 }),
  doc_01_plam: poseSheet(4, { 0: { of: '_149', centred: true, x: .9, y: -1.4, scale: .38 } }),
  hh9: { parts: [HAND] },
  /** The hand that takes the card: empty, holding it, and gone. */
  ghand: poseSheet(3, {
    0: HAND,
    1: [{ ...HAND, of: '_162' }, { of: '_64', centred: true, x: -14, y: -1, scale: .218, turn: 26.4, mirror: true }, HAND],
  }),
});
