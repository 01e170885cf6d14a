/**
 * Pimsy's mother from the front: her figure in the costume shop and in the hint bubbles.
 *
 * Arms, forearms and legs hang from their upper joints; hands are placed by their middle. `frontMother`
 * is the one table of her joints: bodies tell what differs, and her pictures are cut from her drawing by it.
 */
import { define, type Drawn, picture } from '../../library/define.ts';
import type { SymbolName } from '../../library/names.ts';
import { poseSheet } from '../../library/sheets.ts';
import { type Act, act, type Body, body, type Figure } from '../figure.ts';
import { type Arm, reach } from '../reach.ts';
import { eye, type EyeLook, laughingEye, WORRIED } from './eyes.ts';
import { FRONT_MOUTH, MOTHERS_MOUTH } from './mouths.ts';

/** Where the two eyes meet. */
const EYES = { x: 0, y: -74.1 } as const;

/** A hand's place is just above its wrist. */
const WRIST = [0, 1.5] as const;
/** Left and right are the picture's. */
export const ARMS = {
  left: { shoulder: [-13.5, -38.4], upper: 24.4, lower: 22, side: -1, wrist: WRIST },
  right: { shoulder: [13.5, -38.4], upper: 24.4, lower: 22, side: 1, wrist: WRIST },
} as const satisfies Record<string, Arm>;
/** One hand lies on her skirt, the other arm round her bag. */
const HAND_LEFT = { x: -7.5, y: 6.2, turn: -214 };
const HAND_RIGHT = { x: 19.5, y: 7.2, turn: 200 };
const left = reach(ARMS.left, HAND_LEFT);
const right = reach(ARMS.right, HAND_RIGHT);

export const frontMother = {
  parts: {
    handRight: { of: 'mh4ff', frame: 2, ...HAND_RIGHT, mirror: true },
    forearmRight: { of: 'mh3bv', frame: 0, ...right.lower },
    handLeft: { of: 'mh4ff', frame: 2, ...HAND_LEFT },
    forearmLeft: { of: 'mh1fecopy', frame: 0, ...left.lower },
    mouth: { of: 'mouthmcopyssds', frame: FRONT_MOUTH.closed, x: -.3, y: -61.8, scale: .289 },
    eyeLeft: { of: 'moeyesdown_frunt_leftside_1', ...EYES },
    eyeRight: { of: 'moeyesdown_frunt_Rightside_1', ...EYES },
    face: { of: 'momf', x: 0, y: -60.6 },
    torso: { of: 'mh7vvv1copy', frame: 0, x: 0, y: 0, scale: .37 },
    legLeft: { of: 'Symbol63', x: -6.9, y: 6.2, mirror: true },
    legRight: { of: 'Symbol63', x: 6.9, y: 6.2 },
    armLeft: { of: 'mh6scopy2', frame: 0, ...left.upper },
    armRight: { of: 'mh6scopy', frame: 0, ...right.upper },
  },
  head: ['mouth', 'eyeLeft', 'eyeRight', 'face'],
  neck: [0, -48],
} satisfies Figure<string>;

export type FrontPart = keyof typeof frontMother.parts;
const FRONT_LAYERS = Object.keys(frontMother.parts) as readonly FrontPart[];
export const frontBody = ({ layers = FRONT_LAYERS, ...plan }: Partial<Body<FrontPart>>) => body(frontMother, { layers, ...plan });
export const frontAct = ({ layers = FRONT_LAYERS, ...plan }: Partial<Act<FrontPart>> & Pick<Act<FrontPart>, 'frames'>) =>
  act(frontMother, { layers, ...plan });

/** Both eyes in one: she looks ahead. */
const OPEN_EYES = { of: 'moeyes', x: EYES.x, y: -76.4 } as const;
export const AHEAD = { eyeLeft: OPEN_EYES } as const;
/** A laugh that reaches her eyes. */
export const LAUGHING = {
  mouth: { of: 'mouthmcopy', frame: MOTHERS_MOUTH.laughing },
  eyeLeft: { of: 'momLeftEyeLaughing' },
  eyeRight: { of: 'momRightEyeLaughing' },
} as const;
/** Her layers with the one clip for both eyes. */
const ONE_EYED: readonly FrontPart[] = FRONT_LAYERS.filter((part) => part !== 'eyeRight');

const ahead = (look: Partial<EyeLook>) =>
  eye(
    75,
    { 0: 'open', 2: 'half', 4: 'closed', 7: 'half', 9: 'open' },
    { x: 6, y: 6.3, scale: [.943, .943], lowered: [.9, .9, .6, .3], ...look },
  );

const SIZE = .3009;
type Look = Partial<EyeLook> & Pick<EyeLook, 'gaze'>;
/** The picture's left eye in the clips that look down. */
export const EYE_LEFT = { x: -8.1, y: 0, scale: [SIZE, SIZE] } as const;
const EYE_RIGHT = { ...EYE_LEFT, x: -EYE_LEFT.x, mirror: true } as const;
const down = (side: 'left' | 'right', { lowered = [], ...look }: Look) =>
  eye(
    40,
    { 0: 'open', 2: 'half', 4: 'closed', 6: 'half', 8: 'open' },
    { ...(side === 'left' ? EYE_LEFT : EYE_RIGHT), lowered, ...look },
  );

/** The hands' pictures have several sizes in pixels, but all fill the same box of their sheet. */
const hand = (of: SymbolName, width: number, height: number): Drawn => ({
  of,
  centred: true,
  x: 0,
  y: -4,
  scale: [13 / width, 16 / height],
});
const TALKING_HAND = hand('_119', 51, 99);
const FINGERS = hand('_120', 53, 102);
const THUMB = hand('_121', 32, 52);

define({
  /** Standing still: carried, and in the hint bubbles. */
  momfrontnormalmouseo: frontBody({ layers: ONE_EYED, rest: { ...AHEAD, mouth: { frame: FRONT_MOUTH.smiling } } }),

  momf: picture('_60', { centred: true, x: 0, y: -10.3, scale: .277 }),
  mh6scopy: picture('_67', { centred: true, x: 0, y: 11.7, scale: .264 }),
  mh6scopy2: picture('_66', { centred: true, x: 0, y: 11.7, scale: .264 }),
  mh6scopy3: picture('_67', { centred: true, x: 0, y: 11.7, scale: .264 }),
  mh6scopy4: picture('_131', { centred: true, x: 0, y: 11.7, scale: .264 }),
  mh6scopy5: picture('_67', { centred: true, x: 0, y: 11.7, scale: .264 }),
  mh1fecopy: picture('_68_1', { centred: true, x: 0, y: 10.8, scale: .264 }),
  mh3bv: picture('_69_1', { centred: true, x: 0, y: 10.8, scale: .264 }),
  Symbol63: picture('_71_1', { centred: true, x: .3, y: 49, scale: .277 }),

  mh7vvv1copy: {
    parts: [
      { of: 'moneybag', frame: 0, x: 50, y: -40, scale: 1.8, mirror: true },
      { of: '_65', centred: true, x: 0, y: -20.6, scale: 1.385 },
    ],
  },
  moneybag: poseSheet(2, {
    0: [
      { of: '_62', centred: true, x: 6.2, y: 11.8, scale: [.385, .236] },
      { of: '_61', centred: true, x: 6.2, y: -6.8, scale: [.46, .56] },
    ],
  }),

  /** Her hand, fingers up; its wrist is below. */
  mh4ff: poseSheet(6, {
    /** Lifted as she talks. */
    1: TALKING_HAND,
    /** At rest. */
    2: { of: '_70_1', centred: true, x: .4, y: -2.8, scale: [.165, .135] },
    /** No, no. */
    3: hand('_117', 65, 108),
    /** Frightened. */
    5: hand('_116', 49, 92),
  }),
  /** The same hand holding something between the thumb and the other fingers. */
  mh4ffcopy: poseSheet(7, {
    1: TALKING_HAND,
    2: [THUMB, { of: '_122', centred: true, x: -1.5, y: -13.5, scale: .15, turn: -88 }, FINGERS],
    5: [THUMB, { of: '_64', centred: true, x: 1.6, y: -9.4, scale: .13, turn: 58 }, FINGERS],
    6: [THUMB, FINGERS],
  }),

  mouthmcopyssds: poseSheet(5, {
    [FRONT_MOUTH.smiling]: { of: '_72_1', x: -22, y: -5.3, scale: .444 },
    [FRONT_MOUTH.open]: { of: '_115', centred: true, x: 1.1, y: 5.4, scale: .44 },
    [FRONT_MOUTH.closed]: { of: '_72_1', x: -21.4, y: -5.1, scale: .434 },
  }),

  moeyes: { parts: [{ of: 'Bmomeye1fa', x: -9.9, y: .6, scale: .319 }, { of: 'Bmomeye1f', x: 9.9, y: .6, scale: .319, mirror: true }] },
  Bmomeye1f: ahead({ placedMirrored: true }),
  Bmomeye1fa: ahead({}),

  momLeftEyeLaughing: laughingEye(EYE_LEFT),
  momRightEyeLaughing: laughingEye(EYE_RIGHT),
  /** Pairs that look down, and to the picture's left. */
  moeyesdown_frunt_leftside_1: down('left', { gaze: [0, 2.2], downcast: true }),
  moeyesdown_frunt_Rightside_1: down('right', { gaze: [0, 2.2], downcast: true }),
  moeyesdown_frunt_leftside: down('left', { gaze: [-1.2, .2] }),
  moeyesdown_frunt_Rightside: down('right', { gaze: [-1.2, .2] }),
  /** Frightened, with brows to match. */
  moeyesdown_fruntcryleftsidecopy: down('left', { gaze: [0, .2], pictures: WORRIED, lowered: [.2, .3, .3] }),
  moeyesdown_fruntcry_Rightside: down('right', { gaze: [0, .2], pictures: WORRIED, lowered: [.2, .2, .2] }),
});
