/**
 * Pimsy's mother, turned a little to the picture's right: her figure in levels 1 to 3.
 *
 * `mother` is the one table of where her joints are. Bodies in all levels tell only what differs from it,
 * and her pictures are cut from her drawing by it.
 */
import type { Box } from '../../../art/kit/ink.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import { fitted } from '../../library/fitted.ts';
import { poseSheet } from '../../library/sheets.ts';
import { type Body, body, type Figure, type Sway } from '../figure.ts';
import { arm, AT_EASE } from './arms.ts';
import { eye, type EyeLook, laughingEye, loweredEye } from './eyes.ts';
import { MOTHERS_MOUTH } from './mouths.ts';

const CHIN = [2.3, -89.7] as const;
const EYES = { x: 11.2, y: -155.5, scale: .926 } as const;
const [near, far] = [arm('near', AT_EASE.near), arm('far', AT_EASE.far)];

/** Near is her left side in the picture, far the right one, which is turned away. */
export const mother = {
  parts: {
    mouth: { of: 'mouthmcopy', frame: MOTHERS_MOUTH.closed, x: 12.5, y: -114, scale: .807, turn: 1.9 },
    farEye: { of: 'mom_eye_01down_Leftside', ...EYES },
    nearEye: { of: 'mom_eye_01downRightside', ...EYES },
    face: { of: 'motherfacecopy', x: CHIN[0], y: CHIN[1], pivot: [2.2, 63.7], scale: .882, turn: -1.5 },
    nearHand: { of: 'mh2copy2', frame: 6, ...near.hand },
    nearForearm: { of: 'mh1copy', frame: 0, ...near.forearm },
    farHand: { of: 'hand_1', frame: 0, ...far.hand },
    farForearm: { of: 'mh1', frame: 0, ...far.forearm },
    neck: { of: 'mom_neck01', x: -12.1, y: -71.5, pivot: [-14.6, 8.3] },
    nearArm: { of: 'mh5', frame: 0, ...near.upper },
    dress: { of: 'mh7copy2', x: 1.5, y: -6.2, scale: [1.201, 1.05], skew: [0, .8] },
    nearShin: { of: 'mom_leg_02', x: -9.5, y: 212.2, pivot: [-.1, -107], scale: .795 },
    farShin: { of: 'mom_leg_01', x: 27.2, y: 212.2, pivot: [0, -100.8], scale: .795 },
    nearThigh: { of: 'mom_leg_03', x: -31.6, y: 45.8, pivot: [-20.6, -114], scale: .795 },
    farThigh: { of: 'mom_leg_04', x: 38.1, y: 50.1, pivot: [21.7, -111.7], scale: .795 },
    farArm: { of: 'mh6copy2', ...far.upper },
    hair: { of: 'mom_hair_01', frame: 10, x: -1.1, y: -145.8, scale: .882, turn: -1.5 },
  },
  head: ['mouth', 'farEye', 'nearEye', 'face', 'hair'],
  neck: CHIN,
} satisfies Figure<string>;

export type MotherPart = keyof typeof mother.parts;
/** Front first, as the table lists them. */
export const STANDING = Object.keys(mother.parts) as readonly MotherPart[];

export const motherBody = ({ layers = STANDING, ...plan }: Partial<Body<MotherPart>>) => body(mother, { layers, ...plan });

/** Open, half closed, closed, and half closed again. */
const BLINK = { 0: 'open', 3: 'half', 6: 'closed', 9: 'half', 12: 'open' } as const;
const LOWERED = [.5, 1.5, .6, .5];
type Gaze = Pick<EyeLook, 'gaze'>;
/** Where the middle of the eye lies; the pictures are drawn to the near one. */
export const NEAR_EYE = { x: -23.9, y: 11.4, scale: [.96, .96] } as const;
const FAR_EYE = { x: 26, y: 12.2, scale: [.8, .96], mirror: true } as const;
export const nearEye = (gaze: Gaze) => eye(35, BLINK, { ...NEAR_EYE, ...gaze, lowered: LOWERED });
export const farEye = (gaze: Gaze) => eye(35, BLINK, { ...FAR_EYE, ...gaze, lowered: LOWERED });
/** Near and far eye on her work, so far to the right. */
export const loweredEyes = (right: number) =>
  [loweredEye(35, BLINK, { ...NEAR_EYE, right }), loweredEye(35, BLINK, { ...FAR_EYE, right })] as const;

/** What a body's `rest` needs for a laugh that reaches her eyes. */
export const LAUGHING = {
  mouth: { frame: MOTHERS_MOUTH.laughing },
  nearEye: { of: 'momNearEyeLaughing' },
  farEye: { of: 'momFarEyeLaughing' },
} as const;

/** Trunk and arms rise together. */
export const heave = (by: number): Sway<MotherPart> =>
  Object.fromEntries(['neck', 'dress', 'nearArm', 'nearForearm', 'nearHand', 'farArm', 'farForearm', 'farHand'].map((part) => [part, by]));
/** A calm breath: her head leans and her chest rises. */
export const BREATH: Sway<MotherPart> = { ...heave(.9), tilt: -3.7, head: [0, -1.1] };

const HAND_BOX: Box = [-14, -9, 31, 44];

/** A closed hand, and what hangs from it. */
const gripping = (...held: Drawn[]): Drawn[] => [
  fitted('_187', [-14, 4, 29, 24]),
  ...held,
  fitted('_188', [-12, -9, 29, 30]),
];

define({
  momnormal: motherBody({ sway: BREATH }),

  mom_eye_01downRightside: nearEye({ gaze: [3, .9] }),
  mom_eye_01down_Leftside: farEye({ gaze: [2, .9] }),
  momNearEyeLaughing: laughingEye(NEAR_EYE),
  momFarEyeLaughing: laughingEye(FAR_EYE),

  mouthmcopy: poseSheet(8, {
    [MOTHERS_MOUTH.closed]: { of: '_72_1', centred: true, x: 1.1, y: 5.4, scale: .444 },
    [MOTHERS_MOUTH.open]: { of: '_137', centred: true, x: 1.1, y: 5.4, scale: .445 },
    [MOTHERS_MOUTH.listening]: { of: '_179', centred: true, x: 1.1, y: 5.4, scale: .375 },
    [MOTHERS_MOUTH.wide]: { of: '_137', centred: true, x: 1.1, y: 6.4, scale: [.52, .58] },
    [MOTHERS_MOUTH.busy]: { of: '_58', centred: true, x: 1.1, y: 5.4, scale: .437 },
    [MOTHERS_MOUTH.laughing]: { of: '_113', centred: true, x: 1.1, y: 6.4, scale: .57 },
  }),

  /** The near hand. In both sheets the wrist is at the origin and the fingers point down. */
  mh2copy2: poseSheet(8, {
    /** Round something thin. */
    0: { of: '_119', centred: true, y: 17.6, scale: [.816, .517], turn: 180, mirror: true },
    3: fitted('_54', HAND_BOX),
    6: fitted('_55', HAND_BOX),
  }),

  /** The far hand. */
  hand_1: poseSheet(10, {
    0: { ...fitted('_54', HAND_BOX), x: -HAND_BOX[0], mirror: true },
    /** Open, as she talks. */
    3: fitted('_138', [-19, -9, 43, 47]),
    /** Laid flat. */
    5: fitted('drgdfg', [-20, -9, 36, 45]),
    /** Closed: empty, round the whole band, and round the piece cut from it. */
    6: gripping(),
    7: gripping({ of: '_180_1', x: 2, y: 18, pivot: [38, 20], scale: .5, turn: 110 }),
    8: gripping({ of: '_190', x: 2, y: 18, pivot: [122, 28], scale: .48, turn: 38 }),
    /** Thumb up, when the fingers point to the right. */
    9: fitted('_196', [-14, -9, 42, 36]),
  }),

  motherfacecopy: picture('_46', { centred: true, x: 8.1, y: -9.9, scale: .803 }),
  mom_hair_01: { ...picture('_47', { centred: true, x: 3.9, y: 12.6, scale: [1.026, .896] }), frames: 16 },
  mom_neck01: picture('_49', { centred: true, x: -2.6, y: -3, scale: .55 }),
  /** The pieces of her arms hang from their upper joints. The upper arms lie aslant in their pictures, to use all pixels. */
  mh5: poseSheet(2, { 0: { of: '_51', centred: true, y: 33, scale: .9, turn: -45 } }),
  mh6copy2: picture('_50', { centred: true, y: 33, scale: .97, turn: 37 }),
  mh1copy: poseSheet(2, { 0: fitted('_53', [-12, -4, 24, 76]) }),
  mh1: poseSheet(2, { 0: fitted('_52', [-12, -4, 24, 76]) }),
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
