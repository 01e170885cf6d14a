/**
 * The payment. While the cashier has the mother's card, her clips draw the mother too, just where she
 * stands in the shop, so that a card changes hands on one and the same frame.
 */
import { together } from '../../../characters/figure.ts';
import { hush, sound } from '../../../controller/state.ts';
import { type ClipPart, define } from '../../../library/define.ts';
import type { ClipName } from '../../../library/names.ts';
import { stateClip } from '../../../library/states.ts';
import { finish, send, showMHint } from '../cast.ts';
import { CARD_HAND, cardHand, cashierAct, cashierBody, type CashierPart, LAYERS } from './figure.ts';

/** The cashier within her state clip, and the mother within the cashier's clips: both mirrored. */
const BEHIND_COUNTER = { x: 93.1, y: -230.9, scale: .9027, mirror: true } as const;
const customer = (of: ClipName, from: number): ClipPart => ({
  of,
  follow: from,
  once: true,
  x: -204.6,
  y: 139.6,
  scale: 1.676,
  mirror: true,
});

const LEANING = {
  tilt: -3.9,
  head: [-11, 2],
  torso: { x: -4, y: 1, turn: -3.9 },
  hip: { turn: -1 },
  freeArm: { x: -3, y: .6 },
  freeForearm: { x: -1.4 },
} as const;
const UPRIGHT = { tilt: 0, head: [0, 0], torso: 0, hip: 0, freeArm: 0, freeForearm: 0 } as const;
const TAKING = { x: -86.2, y: 134.2, turn: 14.5, shoulder: [-6, 1] } as const;
const SWIPING = { x: -62, y: 166, turn: -4 };

/** The hand with the card lies behind the machine. */
const PAYING: readonly CashierPart[] = [
  'mouth',
  'eyeLeft',
  'eyeRight',
  'freeHand',
  'freeForearm',
  'freeArm',
  'machine',
  'cardHand',
  'cardForearm',
  'counter',
  'head',
  'torso',
  'hip',
  'cardArm',
];

define({
  girl_001copy: stateClip([
    ['normal', { of: 'doc_normal', ...BEHIND_COUNTER }],
    ['takecard', { of: 'doc_normaltakecard', ...BEHIND_COUNTER }],
    ['givecard', { of: 'doc_normaltakecardback', ...BEHIND_COUNTER }],
  ], {
    under: [
      // The mother's shadow, while she is drawn here.
      { of: '_32', x: 243.3, y: 47.4, scale: [.3526, .2556], on: [1, 2] },
      { of: 'Bitmap7', centred: true, x: 65, y: 164 },
    ],
  }),

  doc_normal: cashierBody({
    layers: LAYERS,
    beat: [11, 22],
    sway: { tilt: -1.9, head: [-1, .3], torso: { turn: -.4 }, hip: { turn: -.4 }, cardArm: { turn: .5 }, freeArm: { turn: .5 } },
  }),

  doc_normaltakecard: {
    ...cashierAct({
      frames: 68,
      layers: PAYING,
      front: [customer('momremovecardformbagcopy2sdf', 1)],
      rest: { cardHand: { of: 'ghand', frame: 0 } },
      poses: together(
        cardHand({ 0: CARD_HAND, 17: CARD_HAND, 28: TAKING, 35: TAKING, 43: SWIPING, 59: CARD_HAND }),
        { 17: UPRIGHT, 28: LEANING, 35: LEANING, 43: UPRIGHT },
      ),
      looks: { cardHand: { 29: 1 } },
    }),
    scripts: {
      43: () => sound('SwipeSound', 'swipeSND'),
      67: finish(() => {
        hush('swipeSND');
        send({ cashier: 'givecard' });
      }),
    },
  },

  doc_normaltakecardback: {
    ...cashierAct({
      frames: 26,
      layers: PAYING,
      front: [customer('momremovecardformbagcopy2sdfdfg', 0)],
      rest: { cardHand: { of: 'ghand', frame: 1 } },
      poses: together(cardHand({ 0: TAKING, 1: TAKING, 7: CARD_HAND }), { 0: LEANING, 1: LEANING, 7: UPRIGHT }),
      looks: { cardHand: { 1: 0 } },
    }),
    scripts: {
      25: finish(() => {
        showMHint('h_bag');
        send({ mom4: 'normal', cashier: 0 });
      }),
    },
  },
});
