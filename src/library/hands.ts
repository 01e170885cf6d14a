/** The hand that taps where the child has to press next, and the one that stands in for the mouse pointer. */
import type { Clip } from '../kit/clip.ts';
import type { Place } from '../kit/definition.ts';
import { define, picture } from './define.ts';

const TURN = 138.3;
const fingertip: Place = { x: -8.9, y: -20, turn: TURN };

define({
  mc_hand: picture('_0127', { x: -27.9, y: -24.7, scale: 0.5 }),
  mc_finger: picture('_0128', { x: -18.6, y: -17.2, scale: 0.5 }),
  mc_wave_handcursor: picture('_0130', { x: -11.2, y: -11.4, scale: 0.5 }),
  mc_wave_2_handcursor: picture('_0129', { x: -10.9, y: -11, scale: 0.5 }),
  handCursor: {
    frames: 20,
    scripts: {
      // Presses go to what it points at.
      0: (me: Clip) => void (me.mouseEnabled = me.mouseChildren = false),
    },
    parts: [
      { of: 'mc_hand', x: -47.4, y: -23.8, turn: TURN, jump: { 1: 'rest' }, glide: { 7: { x: -48.8, y: -24.7, turn: 133.8 }, 13: 'rest' } },
      { of: 'mc_finger', x: -18, y: -4.5, turn: TURN, jump: { 1: 'rest' }, glide: { 7: { x: -19.5, y: -13.1, turn: 118 }, 13: 'rest' } },
      {
        of: 'mc_wave_2_handcursor',
        ...fingertip,
        scale: 0.512,
        on: [9, 15],
        jump: { 9: 'rest' },
        glide: { 16: { scale: 0.92, alpha: 0 } },
      },
      { of: 'mc_wave_handcursor', ...fingertip, scale: 0.8, on: [7, 19], jump: { 7: 'rest' }, glide: { 14: { scale: 1.44, alpha: 0 } } },
    ],
  },
  bighandprog: picture('_176', { x: -15.2, y: -13.2, scale: 0.445 }),
});
