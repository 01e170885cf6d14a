/** The hand that taps where the child has to press next, and the one that stands in for the mouse pointer. */
import type { ClipDefinition, Place } from '../kit/definition.ts';
import { define, picture } from './define.ts';
import type { SymbolName } from './names.ts';
import { letPressesThrough } from './props.ts';

const TURN = 138.3;
/** Where the rings spread. */
const FINGERTIP = [-8.9, -20] as const;
const fingertip: Place = { x: FINGERTIP[0], y: FINGERTIP[1], turn: TURN };

/**
 * The stage point that the fingertip taps, and the way in which the finger points there: 0 to the right, 90 down.
 * 'over' turns the hand over.
 */
type Aim = readonly [x: number, y: number, turn?: number, side?: 'over'];
export type Targets = Readonly<Record<string, Aim>>;
/** What a row of a level's hand can point at. */
export type Target<T extends Targets> = keyof T & string | 'parked';

/** Where every level's stage has its hint hand. */
export const BESIDE_THE_STAGE = { x: 995.7, y: -60, scale: 1.5 } as const;

/** A level's hint hand: parked on frame 0, then a frame for each target, labelled with its name. */
export function hintHand(targets: Targets): ClipDefinition<SymbolName> {
  const aims = Object.entries<Aim>({ parked: [BESIDE_THE_STAGE.x, BESIDE_THE_STAGE.y], ...targets });
  const poses = aims.map(([, [x, y, turn = 168.6, side]]): Place => ({
    x: (x - BESIDE_THE_STAGE.x) / BESIDE_THE_STAGE.scale,
    y: (y - BESIDE_THE_STAGE.y) / BESIDE_THE_STAGE.scale,
    skew: [side ? turn + 180 : turn, turn],
  }));
  return {
    frames: aims.length,
    labels: Object.fromEntries(aims.map(([name], frame) => [name, frame])),
    scripts: { 0: (me) => me.stop() },
    parts: [{ of: 'handCursor', pivot: FINGERTIP, scale: .4, ...poses[0], jump: poses }],
  };
}

define({
  mc_hand: picture('_0127', { x: -27.9, y: -24.7, scale: .5 }),
  mc_finger: picture('_0128', { x: -18.6, y: -17.2, scale: .5 }),
  mc_wave_handcursor: picture('_0130', { x: -11.2, y: -11.4, scale: .5 }),
  mc_wave_2_handcursor: picture('_0129', { x: -10.9, y: -11, scale: .5 }),
  handCursor: {
    frames: 20,
    scripts: {
      // Presses go to what it points at.
      0: letPressesThrough,
    },
    parts: [
      { of: 'mc_hand', x: -47.4, y: -23.8, turn: TURN, jump: { 1: 'rest' }, glide: { 7: { x: -48.8, y: -24.7, turn: 133.8 }, 13: 'rest' } },
      { of: 'mc_finger', x: -18, y: -4.5, turn: TURN, jump: { 1: 'rest' }, glide: { 7: { x: -19.5, y: -13.1, turn: 118 }, 13: 'rest' } },
      {
        of: 'mc_wave_2_handcursor',
        ...fingertip,
        scale: .512,
        on: [9, 15],
        jump: { 9: 'rest' },
        glide: { 16: { scale: .92, alpha: 0 } },
      },
      { of: 'mc_wave_handcursor', ...fingertip, scale: .8, on: [7, 19], jump: { 7: 'rest' }, glide: { 14: { scale: 1.44, alpha: 0 } } },
    ],
  },
  bighandprog: picture('_176', { x: -15.2, y: -13.2, scale: .445 }),
});
