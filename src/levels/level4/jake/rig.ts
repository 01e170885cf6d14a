/** Jake as a puppet, and the bodies in which he stands and waits. */
import { arm, bothArms, HANGING, NECK } from '../../../characters/puppet/bones.ts';
import { perform, type Performance } from '../../../characters/puppet/perform.ts';
import type { Bone, Rig, Stance } from '../../../characters/puppet/rig.ts';
import type { Drawn } from '../../../library/define.ts';
import { radians } from '../../../library/geometry.ts';
import { type Mood, sway } from '../friends/moods.ts';
import { face, MOUTH_AT } from '../friends/talk.ts';
import './parts.ts';

/** Frames of his sheets. */
export const LIPS = { shut: 0, open: 1, sad: 2, roaring: 4 } as const;
export const LEFT_PAW = { open: 0, talking: 1, coil: 2, claws: 3, fist: 4, ropeEnd: 5 } as const;
export const RIGHT_PAW = { open: 4, claws: 5 } as const;

const bones = {
  body: { of: 'gr_new_boy_body', joint: [0, 140] },
  head: { of: 'gr_new_boy_head', on: 'body', joint: NECK },
  mane: { of: 'gr_new_boy_naa', on: 'head', joint: NECK },
  eyes: { of: 'gr_new_boy_normal', on: 'head', joint: NECK },
  mouth: { of: 'gr_new_boy_lips', frame: LIPS.shut, ...MOUTH_AT.front },
  tail: { of: 'gr_new_boy_pant_01', on: 'body', joint: [35, 142] },
  ...arm('Left', {
    shoulder: [-37, 52],
    size: 1.1,
    upper: { of: 'gr_new_boy_arm1' },
    forearm: { of: 'gr_new_boy_hand1', frame: 0 },
    hand: { of: 'gr_new_boy_plam2', frame: LEFT_PAW.open },
  }),
  ...arm('Right', {
    shoulder: [37, 52],
    size: 1.1,
    upper: { of: 'gr_new_boy_arm' },
    forearm: { of: 'gr_new_boy_hand2', frame: 0 },
    hand: { of: 'gr_new_boy_plam1', frame: RIGHT_PAW.open },
    mirror: true,
  }),
  thighLeft: { of: 'gr_new_boy_tha_1', joint: [-22, 126], ...HANGING },
  thighRight: { of: 'gr_new_boy_tha_2', joint: [22, 126], ...HANGING, mirror: true },
  shinLeft: { of: 'gr_new_boy_leg', on: 'thighLeft', joint: [-22, 164], ...HANGING },
  shinRight: { of: 'gr_new_boy_leg1', on: 'thighRight', joint: [22, 164], ...HANGING, mirror: true },
} satisfies Record<string, Bone>;

type JakePart = keyof typeof bones;
export type JakeStance = Stance<JakePart>;

export const JAKE: Rig<JakePart> = {
  stands: { x: 45.5, y: 101, scale: .53 },
  bones,
  layers: [
    ...['handLeft', 'forearmLeft', 'handRight', 'forearmRight', 'mouth', 'eyes', 'head', 'mane', 'armLeft', 'armRight', 'body'] as const,
    ...['shinLeft', 'shinRight', 'thighLeft', 'thighRight', 'tail'] as const,
  ],
  rest: { head: 1.5, armLeft: 34, forearmLeft: -14, armRight: -36, forearmRight: 12, thighLeft: 1, thighRight: -1 },
};

/** Under his feet, in the measure of a body's clip. */
export const SHADOW: Drawn = { of: 'Symbol220', x: JAKE.stands.x, y: 218 };

/** Where the state clips put a body. The stage turns them round once more. */
export const PLACE = { x: 306.3, y: -111.5, scale: .813, mirror: true } as const;
export const PLACED_SHADOW: Drawn = { ...SHADOW, ...PLACE, x: PLACE.x - PLACE.scale * SHADOW.x!, y: PLACE.y + PLACE.scale * SHADOW.y! };

/** Knees out and down by so many degrees, with both feet on the floor. */
export function crouch(knees: number, lean = 0): JakeStance {
  const y = 38 * (1 - Math.cos(radians(knees))) + knees / 12;
  return {
    body: { y, turn: lean },
    thighLeft: { y, turn: knees },
    thighRight: { y, turn: -knees },
    shinLeft: -knees * 1.35,
    shinRight: knees * 1.35,
  };
}

export type JakeLook = NonNullable<Performance<JakePart>['show']>;

export const TENSE = face('gr_new_boy_tence', LIPS.sad);
export const SOBBING = face('gr_new_boy_ayesobbing', LIPS.sad);

/** A worried lion lets his tail hang, and wrings his paws or rubs his eye. */
export const DROOPING: JakeStance = { tail: 34, head: { y: 3 } };
export const WRINGING_PAWS: JakeStance = bothArms(26, -92, -10);
export const RUBBING_AN_EYE: JakeStance = { armLeft: 24, armRight: -120, forearmRight: -82, handRight: -10 };
export const PROUD: JakeStance = bothArms(54, -78, -14);

/** One breath, and one wag of the tail. */
export function standing(mood: Mood, show: JakeLook, { frames = 20, stance = {} }: Performance<JakePart> = {}) {
  return perform(JAKE, {
    frames,
    show,
    stance: mood === 'calm' ? stance : { ...DROOPING, ...stance },
    moves: sway(mood, frames, { tail: mood === 'calm' ? 9 : 3 }),
  });
}
