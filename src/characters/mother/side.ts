/**
 * Pimsy's mother, turned a little to the picture's right: her figure in levels 1 to 3.
 *
 * `mother` is the one table of where her joints are. Bodies in all levels tell only what differs from it,
 * and her pictures are cut from her drawing by it.
 */
import { define, picture } from '../../library/define.ts';
import { poseSheet } from '../../library/sheets.ts';
import { type Act, act, type Body, body, type Figure, type Sway } from '../figure.ts';
import { eye } from './eyes.ts';

const CHIN = [2.3, -89.7] as const;
const EYES = { x: 11.2, y: -155.5, scale: .926 } as const;

/** Near is her left side in the picture, far the right one, which is turned away. */
export const mother = {
  parts: {
    mouth: { of: 'mouthmcopy', frame: 0, x: 12.5, y: -112.1, scale: .807, turn: 1.9 },
    farEye: { of: 'mom_eye_01down_Leftside', ...EYES },
    nearEye: { of: 'mom_eye_01downRightside', ...EYES },
    face: { of: 'motherfacecopy', x: CHIN[0], y: CHIN[1], pivot: [2.2, 63.7], scale: .882, turn: -1.5 },
    nearHand: { of: 'mh2copy2', frame: 6, x: -60.8, y: 97, pivot: [5.2, 29.9], scale: [1.342, 1.021], turn: 166.8 },
    nearForearm: { of: 'mh1copy', frame: 0, x: -60.8, y: 16.9, pivot: [2.3, 36.3], scale: [1.187, 1.172], skew: [170.8, 169.9] },
    neck: { of: 'mom_neck01', x: -12.1, y: -71.5, pivot: [-14.6, 8.3] },
    nearArm: { of: 'mh5', frame: 0, x: -49.8, y: -64.2, pivot: [26.7, -28.4], scale: [1.085, 1.097], skew: [-38.3, -42.5] },
    dress: { of: 'mh7copy2', x: 1.5, y: -6.2, scale: [1.201, 1.05], skew: [0, .8] },
    nearShin: { of: 'mom_leg_02', x: -9.5, y: 212.2, pivot: [-.1, -107], scale: .795 },
    farShin: { of: 'mom_leg_01', x: 27.2, y: 212.2, pivot: [0, -100.8], scale: .795 },
    farHand: { of: 'hand_1', frame: 0, x: 64.2, y: 90.6, pivot: [9.7, -20.4], scale: [1.05, 1.075], skew: [-1.7, -2] },
    farForearm: { of: 'mh1', frame: 0, x: 46.5, y: 17, pivot: [2.8, 34.5], scale: [1.032, 1.04], skew: [175.2, -8.9] },
    nearThigh: { of: 'mom_leg_03', x: -31.6, y: 45.8, pivot: [-20.6, -114], scale: .795 },
    farThigh: { of: 'mom_leg_04', x: 38.1, y: 50.1, pivot: [21.7, -111.7], scale: .795 },
    farArm: { of: 'mh6copy2', x: 40, y: -64.3, pivot: [-21.6, -28.9], scale: [1.059, 1.067], skew: [36.3, 37.6] },
    hair: { of: 'mom_hair_01', frame: 10, x: -1.1, y: -145.8, scale: .882, turn: -1.5 },
  },
  head: ['mouth', 'farEye', 'nearEye', 'face', 'hair'],
  neck: CHIN,
} satisfies Figure<string>;

export type MotherPart = keyof typeof mother.parts;
/** Front first, as the table lists them. */
export const STANDING = Object.keys(mother.parts) as readonly MotherPart[];

export const motherBody = ({ layers = STANDING, ...plan }: Partial<Body<MotherPart>>) => body(mother, { layers, ...plan });
export const motherAct = ({ layers = STANDING, ...plan }: Partial<Act<MotherPart>> & Pick<Act<MotherPart>, 'frames'>) =>
  act(mother, { layers, ...plan });

/** Open, half closed, closed, and half closed again. */
const BLINK = { 0: 'open', 3: 'half', 6: 'closed', 9: 'half', 12: 'open' } as const;
const LOWERED = [.5, 1.5, .6, .5];
type Gaze = readonly [right: number, down: number];
/** Where the middle of the eye lies; the pictures are drawn to the near one. */
export const NEAR_EYE = { x: -23.9, y: 9.9, scale: [.907, .907] } as const;
const FAR_EYE = { x: 26, y: 11, scale: [.753, .907], mirror: true } as const;
export const nearEye = (gaze: Gaze) => eye(35, BLINK, { ...NEAR_EYE, gaze, lowered: LOWERED });
export const farEye = (gaze: Gaze) => eye(35, BLINK, { ...FAR_EYE, gaze, lowered: LOWERED });

/** A calm breath: her head leans, her chest rises, her arms swing a little. */
export const BREATH = {
  tilt: -3.7,
  head: [0, -1.1],
  neck: 1.1,
  farArm: 1.1,
  nearArm: { x: -.4, y: -.8 },
  nearForearm: { x: -.8, y: -.8, turn: -1.5 },
  nearHand: { x: .8, y: -1, turn: -1.5 },
  farForearm: { x: .2, y: -.8, turn: -2.2 },
  farHand: { x: 3, y: -1.5, turn: -2.2 },
  dress: { x: .2, y: -.7, scale: [1.21, 1.05] },
} as const satisfies Sway<MotherPart>;

define({
  momnormal: motherBody({ sway: BREATH }),

  mom_eye_01downRightside: nearEye([1, .6]),
  mom_eye_01down_Leftside: farEye([1, .6]),

  mouthmcopy: poseSheet(8, {
    0: { of: '_72_1', centred: true, x: 1.1, y: 5.4, scale: .444 },
    1: { of: '_137', centred: true, x: 1.1, y: 5.4, scale: .445 },
    /** Worried. */
    3: { of: '_179', centred: true, x: 1.1, y: 5.4, scale: .375 },
    4: { of: '_115', centred: true, x: 1.1, y: 5.4, scale: .44 },
    /** Busy, or thinking. */
    5: { of: '_58', centred: true, x: 1.1, y: 5.4, scale: .437 },
    /** Laughing. */
    7: { of: '_113', centred: true, x: 1.1, y: 6.4, scale: .57 },
  }),

  /** The near hand; its wrist is at (5.2, 29.9). */
  mh2copy2: poseSheet(8, {
    /** Round something thin. */
    0: { of: '_119', centred: true, x: 8.6, y: 12, scale: [.487, .484], skew: [-20, -25.6], mirror: true },
    3: { of: '_54', centred: true, x: 8.7, y: 14.3, scale: [.41, .515], skew: [-167.4, 10.2] },
    6: { of: '_55', centred: true, x: 7.5, y: 19, scale: .41 },
  }),

  /** The far hand; its wrist is at (9.7, -20.4). */
  hand_1: poseSheet(10, {
    0: { of: '_54', centred: true, x: 10.9, y: -9.9, scale: .446 },
    /** Lifted sideways, open, as she talks. */
    3: { of: '_138', centred: true, x: 13, y: -27, scale: .447 },
    /** Laid flat. */
    5: { of: 'drgdfg', centred: true, x: 9.7, y: -7.4, scale: .385 },
    /** Round a band, whole and then cut. Here the wrist is at (113, -66), and the fingers point to the right. */
    7: [
      { of: '_187', x: 120, y: -75.2, scale: .246 },
      { of: '_180_1', x: 125.9, y: -93.9, scale: .448, turn: 69.2 },
      { of: '_188', x: 109.2, y: -77.1, scale: .38 },
    ],
    8: [
      { of: '_187', x: 120, y: -75.2, scale: .246 },
      { of: '_190', x: 41.9, y: -78.7, scale: .658 },
      { of: '_188', x: 109.2, y: -77.1, scale: .38 },
    ],
    /** Thumb up. */
    9: { of: '_196', centred: true, x: 8, y: -33, scale: .449 },
  }),

  motherfacecopy: picture('_46', { centred: true, x: 8.1, y: -9.9, scale: .803 }),
  mom_hair_01: { ...picture('_47', { centred: true, x: 3.9, y: 12.6, scale: [1.026, .896] }), frames: 16 },
  mom_neck01: picture('_49', { centred: true, x: -2.6, y: -3, scale: .55 }),
  mh5: poseSheet(2, { 0: { of: '_51', centred: true, x: 1.8, y: -1.6, scale: [.834, .633] } }),
  mh1copy: poseSheet(2, { 0: { of: '_53', centred: true, x: 6.4, y: 3.9, scale: .642 } }),
  mh6copy2: picture('_50', { centred: true, x: 2, y: 1.3, scale: [.922, .75] }),
  mh1: poseSheet(2, { 0: { of: '_52', centred: true, x: 6.9, y: -.5, scale: [.745, .717] } }),
  /** Her dress as far as the work table shows it. */
  mh7copy: picture('_177', { centred: true, x: -1.3, y: -9.5, scale: [.8, .951] }),
  mh7copy2: picture('_48', { centred: true, x: -1.3, y: 50.8, scale: [.8, .951] }),
  /** The telephone. */
  mo: picture('_201', { centred: true, scale: .675 }),
  mom_leg_01: picture('_57', { centred: true, x: -4.4, y: 2.1, scale: [.56, 1.13] }),
  mom_leg_02: picture('_57', { centred: true, x: -7, y: -1, scale: [.56, 1.15] }),
  mom_leg_03: picture('_56', { centred: true, x: -3.4, y: 6.5, scale: [.68, 1] }),
  mom_leg_04: picture('_56', { centred: true, x: 1.3, y: 3.4, scale: [.68, 1], mirror: true }),
});
