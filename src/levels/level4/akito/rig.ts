/** Akito in his elephant costume, from the front: his pictures and his joints. */
import { arm, HANGING, loose, NECK } from '../../../characters/puppet/bones.ts';
import type { Bone, Rig, Stance } from '../../../characters/puppet/rig.ts';
import { define } from '../../../library/define.ts';
import { boxed, type Boxes, fitted } from '../../../library/fitted.ts';
import { bothScales } from '../../../library/geometry.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { MOUTH_AT } from '../friends/talk.ts';
import { LIPS } from './face.ts';

export const AKITO_BOXES = {
  _432: [-92, -124, 184, 152], // face
  _418: [-90, -124, 180, 82], // fringe
  _417: [-61, 20, 122, 146], // body
  _416: [-24, -7, 48, 50], // one ring of the trunk
  _426: [-27, -7, 54, 50], // its tip
  _420: [-24, -24, 48, 95], // trouser leg
  _421: [-15, -14, 30, 48], // shin and sock
  _422: [-21, -10, 42, 35], // shoe
  _419: [-13, -6, 30, 32], // hands: relaxed, clapping left and right, waving, afraid
  _429: [-12, -6, 29, 34],
  _428: [-12, -6, 29, 34],
  _427: [-16, -6, 37, 34],
  _431: [-14, -6, 30, 28],
} satisfies Boxes;
const { shown, only } = boxed(AKITO_BOXES);

/** Hood and sleeves are those that Pimsy tries on in the shop. */
const head = { parts: [fitted('_96', [-155.3, -199.4, 310.7, 245.6]), shown('_418'), shown('_432')] };
const upperArm = { parts: [fitted('_102', [-16.8, -14, 31.4, 63])] };
const forearm = { parts: [fitted('_103', [-16.2, -13.6, 31.3, 56])] };

/** Frames of `Japni_pam_1`. */
export const PALM = { relaxed: 0, clapLeft: 1, clapRight: 2, waving: 6, afraid: 8 } as const;
const hand = { of: 'Japni_pam_1', frame: PALM.relaxed } as const;
const ARM_LENGTHS = [37, 35] as const;

define({
  japni_face: head,
  japni_facecopy: head,
  Japni_hairb: only('_418'),
  Japni_shartcopy2: only('_417'),
  trunk: only('_416'),
  Japni_arm: upperArm,
  Japni_armcopy3: upperArm,
  Japni_hand: forearm,
  Japni_handcopy: forearm,
  Japni_handcopy3: forearm,
  Symbol219: { parts: [{ of: 'Japni_hand' }, { ...hand, y: ARM_LENGTHS[1] }] },
  Japni_legL: only('_420'),
  Japni_legR: only('_420'),
  Japni_leg: only('_421'),
  Japni_shooesL: only('_422'),
  shoseghj: only('_422'),
  Japni_pam_1: poseSheet(12, {
    [PALM.relaxed]: shown('_419'),
    [PALM.clapLeft]: shown('_429'),
    [PALM.clapRight]: shown('_428'),
    [PALM.waving]: shown('_427'),
    [PALM.afraid]: shown('_431'),
  }),
});

/** The trunk is a chain of rings, each a little smaller than the one above, so that it can curl. */
export const RING = { long: 21, half: 21, shrinks: .92 };
const RINGS = ['ring1', 'ring2', 'ring3', 'ring4', 'ring5', 'ring6', 'ring7', 'ring8', 'tip'] as const;

function trunk(): Record<(typeof RINGS)[number], Bone> {
  const tip = loose(shown('_426'), 'head', [0, 0]);
  const [across, down] = bothScales(tip.size);
  let y = 26;
  return Object.fromEntries(RINGS.map((name, i): [string, Bone] => {
    const size = RING.shrinks ** i;
    const piece: Omit<Bone, 'joint'> = name === 'tip'
      ? { ...tip, size: [across * size, down * size] }
      : { of: 'trunk', ...HANGING, size };
    const ring: Bone = { ...piece, on: RINGS[i - 1] ?? 'head', joint: [0, y] };
    y += RING.long * size;
    return [name, ring];
  })) as ReturnType<typeof trunk>;
}

/** The trunk, turned at its root, and bent at each ring of its upper and of its lower half; all clockwise. It can stretch, too. */
export const curl = (root: number, upper: number, lower: number, stretch = 0): Stance<(typeof RINGS)[number]> =>
  Object.fromEntries(RINGS.map((name, i) => [name, {
    turn: i === 0 ? root : i < 4 ? upper : lower,
    y: i === 0 ? 0 : stretch,
    // Each ring grows to where the next one has gone.
    tall: name === 'tip' ? 0 : stretch / (RING.long * RING.shrinks ** i),
  }]));

const sleeve = { lengths: ARM_LENGTHS, upper: { of: 'Japni_arm' }, forearm: { of: 'Japni_hand' }, hand } as const;

const left = arm('Left', { ...sleeve, shoulder: [-35, 48] });
const right = arm('Right', { ...sleeve, shoulder: [35, 48], mirror: true });
const HAND_SIZE = 1.18;

const bones = {
  body: { of: 'Japni_shartcopy2', joint: [0, 140] },
  head: { of: 'japni_face', on: 'body', joint: NECK },
  eyes: { of: 'japni_eyes', on: 'head', joint: NECK },
  mouth: { of: 'japni_lips', frame: LIPS.calm, ...MOUTH_AT.front, joint: [0, -5], size: 1.1 },
  ...trunk(),
  ...left,
  ...right,
  handLeft: { ...left.handLeft, size: HAND_SIZE },
  handRight: { ...right.handRight, size: HAND_SIZE },
  legLeft: { of: 'Japni_legR', joint: [-22, 122], ...HANGING },
  shinLeft: { of: 'Japni_leg', on: 'legLeft', joint: [-22, 180], ...HANGING },
  shoeLeft: { of: 'shoseghj', on: 'shinLeft', joint: [-22, 206], ...HANGING },
  legRight: { of: 'Japni_legL', joint: [22, 122], ...HANGING, mirror: true },
  shinRight: { of: 'Japni_leg', on: 'legRight', joint: [22, 180], ...HANGING, mirror: true },
  shoeRight: { of: 'Japni_shooesL', on: 'shinRight', joint: [22, 206], ...HANGING, mirror: true },
} satisfies Rig<string>['bones'];

export type AkitoPart = keyof typeof bones;

const FOREARMS = ['forearmLeft', 'handLeft', 'forearmRight', 'handRight'] as const;
const HEAD = ['mouth', 'eyes', 'head', ...[...RINGS].reverse()] as const;
const BODY = ['body', 'armLeft', 'armRight', 'legLeft', 'legRight', 'shoeLeft', 'shoeRight', 'shinLeft', 'shinRight'] as const;
/** With his hands before his chest or his face. */
export const HANDS_IN_FRONT = [...FOREARMS, ...HEAD, ...BODY] as const;

export const AKITO: Rig<AkitoPart> = {
  stands: { x: 3, y: -31, scale: .67 },
  bones,
  layers: [...HEAD, ...FOREARMS, ...BODY],
  rest: { head: -2, ...curl(6, 2, -34), armLeft: 42, forearmLeft: -14, armRight: -44, forearmRight: 12, shoeLeft: 5, shoeRight: -5 },
};
