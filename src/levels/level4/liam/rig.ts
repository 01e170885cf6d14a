/** Liam as a puppet: standing, and on the floor. */
import { arm, bothArms, HANGING, hanging, loose, NECK } from '../../../characters/puppet/bones.ts';
import type { Performance } from '../../../characters/puppet/perform.ts';
import type { Bone, Rig, Stance } from '../../../characters/puppet/rig.ts';
import type { Frames } from '../../../kit/definition.ts';
import type { Spot } from '../../../library/geometry.ts';
import { repeated } from '../../../library/keys.ts';
import { face, MOUTH_AT } from '../friends/talk.ts';
import { GUN_AT, GUN_SIZE, type LIAM_BOXES, shown } from './parts.ts';

/** Frames of his sheets. */
export const LIPS = { smiling: 0, talking: 1, wide: 2, laughing: 3, sad: 4, wailing: 6, round: 8, shut: 9 } as const;
export const LEFT_HAND = { gun: 0, bare: 2, trigger: 3, pondering: 6 } as const;
export const RIGHT_HAND = { bare: 0, fist: 3 } as const;
/** How far below the wrist a fist closes. */
export const GRIP = 11;

const HAND_SIZE = 1.12;
const LEFT_HIP: Spot = [-21, 132];
const RIGHT_HIP: Spot = [21, 132];

/** A picture without a clip of its own that hangs from the origin of its drawing. */
const unclipped = (id: keyof typeof LIAM_BOXES, on: string, joint: Spot): Bone => loose(shown(id), on, joint, [0, 0]);

const left = arm('Left', {
  shoulder: [-37, 45],
  upper: { of: 'Boy_arm1copy' },
  forearm: { of: 'Boy_hand' },
  hand: { of: 'gr_new_boy_plam1', frame: LEFT_HAND.bare },
});
const right = arm('Right', {
  shoulder: [37, 45],
  upper: { of: 'Boy_armlcopy' },
  forearm: { of: 'Boy_handl' },
  hand: { of: 'Japni_pam', frame: RIGHT_HAND.bare },
  mirror: true,
});
/** From the wrist to the gun's muzzle. */
const MUZZLE: Spot = [(GUN_AT.x - 13 * GUN_SIZE) * HAND_SIZE, (GUN_AT.y + 61.5 * GUN_SIZE) * HAND_SIZE];
const [GUN_X, WRIST_Y] = left.handLeft.joint;

const bones = {
  /** It carries all the rest. */
  shadow: { of: 'shadow000', joint: [0, 222], ...HANGING, size: [.95, 1.1] },
  body: { of: 'Boy_body', on: 'shadow', joint: [0, 136] },
  head: { of: 'Boy_facecopy', on: 'body', joint: NECK },
  eyes: { of: 'Boy_eyen', on: 'head', joint: NECK },
  mouth: { of: 'Mc_boy1lip', frame: LIPS.smiling, ...MOUTH_AT.front },
  ...left,
  ...right,
  handLeft: { ...left.handLeft, size: HAND_SIZE },
  handRight: { ...right.handRight, size: HAND_SIZE },
  cork: unclipped('_479', 'handLeft', [GUN_X + MUZZLE[0], WRIST_Y + MUZZLE[1]]),
  net: hanging('net', 'handRight', [-GUN_X, WRIST_Y + GRIP]),
  legLeft: hanging('boylegl', 'shadow', LEFT_HIP),
  legRight: { ...hanging('boylegr', 'shadow', RIGHT_HIP), mirror: true },
  /** The left leg once more, with a knee. */
  thigh: hanging('l1', 'shadow', LEFT_HIP),
  shin: hanging('l2', 'thigh', [-21, 172]),
  boot: hanging('l3', 'shin', [-21, 205]),
  /** Sitting on the floor, and after his fall. */
  restingLeft: unclipped('_497', 'shadow', LEFT_HIP),
  restingRight: unclipped('_498', 'shadow', RIGHT_HIP),
  fallenLeft: unclipped('FGDHFHFH', 'shadow', LEFT_HIP),
  fallenRight: unclipped('TYYHT', 'shadow', RIGHT_HIP),
} satisfies Record<string, Bone>;

export type LiamPart = keyof typeof bones;
export type LiamStance = Stance<LiamPart>;
export type LiamLook = NonNullable<Performance<LiamPart>['show']>;

/** All above the legs, front first. */
export const UPPER = [
  'handLeft',
  'forearmLeft',
  'handRight',
  'forearmRight',
  'mouth',
  'eyes',
  'head',
  'armLeft',
  'armRight',
  'body',
] as const;
const BELOW_THE_HANDS = ['mouth', 'eyes', 'head', 'armLeft', 'armRight', 'body', 'legLeft', 'legRight', 'shadow'] as const;

/** With empty hands. */
export const LIAM: Rig<LiamPart> = {
  stands: { x: 12, y: -16, scale: .71 },
  bones,
  layers: [...UPPER, 'legLeft', 'legRight', 'shadow'],
  rest: { head: -1.5, armLeft: 28, forearmLeft: -14, armRight: -34, forearmRight: 6, net: 26, legLeft: 2, legRight: -2 },
};

/** With his gun and net. */
export const HUNTER: Rig<LiamPart> = {
  ...LIAM,
  bones: { ...bones, handLeft: { ...bones.handLeft, frame: LEFT_HAND.gun }, handRight: { ...bones.handRight, frame: RIGHT_HAND.fist } },
  layers: ['handRight', 'forearmRight', 'net', 'handLeft', 'cork', 'forearmLeft', ...BELOW_THE_HANDS],
  rest: { ...LIAM.rest, cork: { wide: .4, tall: .4 } },
};

/** On the floor with his back against the rock and one hand on his belly, the other on his leg. */
export const RESTING: Rig<LiamPart> = {
  ...LIAM,
  bones: { ...bones, mouth: { ...bones.mouth, frame: LIPS.shut } },
  layers: [...UPPER, 'restingRight', 'restingLeft'],
  rest: {
    body: { y: 52, turn: 1 },
    head: 2,
    armLeft: 20,
    forearmLeft: -92,
    armRight: -24,
    forearmRight: 40,
    handRight: -8,
    restingLeft: { y: 60 },
    restingRight: { y: 60 },
  },
};

/** Where the state clip puts a body. */
export const PLACE = { x: -8.7, y: -2.6, scale: .646 } as const;

export const during = (on: Frames, parts: readonly LiamPart[]): LiamLook => Object.fromEntries(parts.map((part) => [part, { on }]));
/** Up to something: he squints at Pimsy and smiles with one side of his mouth. */
export const SLY = face('Boy_eyencopy', LIPS.shut);
export const SMIRK: LiamStance = { mouth: { turn: -14, x: 5, wide: .12 } };
/** The gun points up and away from everybody, himself too. */
export const GUN_UP: LiamStance = { ...SMIRK, head: 2, armLeft: 70, forearmLeft: 36, handLeft: 26 };
export const ON_GUARD: LiamStance = { ...SMIRK, ...bothArms(52, -78, -16) };
export const TENSE = face('Boy_eyetw', LIPS.sad);
export const SOBBING = face('Boy_eyeso', LIPS.sad);

/** One foot in the air. */
const step = (foot: 'legLeft' | 'legRight', side: number): LiamStance => ({
  [foot]: { y: -13, turn: 16 },
  body: { y: -5, turn: side * 2.5 },
  net: side * 12,
});
/** Four steps on the spot, in 16 frames. */
export const MARCHING = repeated(2, 8, { 2: step('legLeft', 1), 4: {}, 6: step('legRight', -1), 8: {} });
