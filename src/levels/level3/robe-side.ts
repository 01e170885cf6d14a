/** Pimsy turned to the picture's left in her bathrobe, for crib and high chair. Her arms follow her hands. */
import { type Body, body, type Figure } from '../../characters/figure.ts';
import { COSTUME_SIDE } from '../../characters/pimsy/costume/turned.ts';
import { SIDE_MOUTH } from '../../characters/pimsy/mouths.ts';
import { SIDE, sideEyes, type SidePart } from '../../characters/pimsy/side.ts';
import { sideEye } from '../../characters/pimsy/side-eyes.ts';
import { SIDE_MOODS } from '../../characters/pimsy/side-moods.ts';
import { type Arm, type ArmParts, type Hand, holdingOut, leading } from '../../characters/reach.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import type { Keys } from '../../library/keys.ts';
import { place } from '../../library/places.ts';
import { poseSheet } from '../../library/sheets.ts';
import { trickling } from './water.ts';

type Side = 'Near' | 'Far';
export type Rest = NonNullable<Body<SidePart>['rest']>;

export const LIMB = { upper: 35, lower: 31 } as const;
const ARMS: Record<Side, Arm> = {
  Near: { ...LIMB, shoulder: [29, 44], side: 1, wrist: [0, 0] },
  Far: { ...LIMB, shoulder: [-28, 44], side: -1, wrist: [0, 0] },
};
/** The pictures of her sleeves lie about their middles; these are the joints that they hang from. */
export const SHOULDER = [0, -15] as const;
export const ELBOW = [0, -12] as const;
export const FIST = 1;
export const EYES_SHUT = { frame: 7 } as const;

const HAND: Drawn = { of: 'bpaw_1', frame: 0, pivot: [0, -9], scale: 1.08 };

export const ROBED: Figure<SidePart> = {
  ...SIDE,
  parts: {
    ...SIDE.parts,
    hair: { of: 'bhair04', x: 8, y: -72 },
    dress: { ...SIDE.parts.dress, of: 'Baby34Dressbathrobe_1' },
    torso: COSTUME_SIDE.parts.torso,
    armNear: { of: 'barm', frame: 6, pivot: SHOULDER },
    armFar: { of: 'barmcopy3', pivot: SHOULDER },
    forearmNear: { of: 'bhand1', frame: 4, pivot: ELBOW },
    forearmFar: { of: 'bhand1', frame: 4, pivot: ELBOW },
    handNear: { ...HAND, mirror: true },
    handFar: HAND,
    legs: { of: 'legsInRobe' },
  },
  longHair: { of: 'wetHairBehind', heads: ['bhair04', 'bhair03copy'], before: 'legs' },
};

export const HEAD = ['eyeFar', 'eyeNear', 'hair', 'mouth', 'face'] as const;
export const FOREARMS = ['forearmNear', 'handNear', 'forearmFar', 'handFar'] as const;
export const TRUNK = ['armNear', 'dress', 'armFar', 'torso', 'legs'] as const;

const partsOf = (side: Side): ArmParts<SidePart> => [`hand${side}`, `forearm${side}`, `arm${side}`];

/** The whole arm, with its wrist there. The hand's `turn` is 0 when its fingers point down. */
export const arm = (side: Side, hand: Hand & Partial<Drawn>): Rest => holdingOut(ARMS[side], partsOf(side), hand);
/** The arm while its wrist goes this way, by frame. */
export const moving = (side: Side, way: Keys<Hand>) => leading(ARMS[side], partsOf(side), way);

/** The figure with some of its parts changed. */
export function changed(figure: Figure<SidePart>, ...changes: readonly Rest[]): Figure<SidePart> {
  const parts = { ...figure.parts };
  for (const rest of changes) {
    for (const name of Object.keys(rest) as SidePart[]) parts[name] = { ...parts[name], ...rest[name] };
  }
  return { ...figure, parts };
}

/** She feels as in her everyday dress. */
export const inMood = (
  figure: Figure<SidePart>,
  mood: 'normal' | 'watch' | 'tense' | 'sobbing' | 'laugh',
  own: Pick<Body<SidePart>, 'layers' | 'beat'>,
) => body(figure, { ...SIDE_MOODS[mood], ...own });

/** With both fists at her cheeks, and one of them rubbing. */
export function crying(figure: Figure<SidePart>, before: readonly Drawn[] = []) {
  const fist = { x: 34, y: 14, turn: 165, frame: FIST };
  const fists = changed(figure, arm('Near', fist), arm('Far', { x: -68, y: 14, turn: -165, frame: FIST }));
  return body(fists, {
    layers: [...before, ...FOREARMS, ...HEAD, ...TRUNK],
    rest: { eyeFar: { of: 'Eye02copy', frame: 0 }, eyeNear: { of: 'Eye01copy', frame: 0 }, mouth: { frame: SIDE_MOUTH.crying } },
    beat: [4, 8],
    sway: { tilt: 3.1, head: [1.2, -1.2], handNear: { turn: -35 } },
  });
}

/** On what she holds or eats, and on somebody across the room. */
export const LOOKING = { down: sideEyes('farEyeDown', 'nearEyeDown'), across: sideEyes('farEyeAcross', 'nearEyeAcross') };
const BROWS = { near: [[-8.5, -42.2], [-8.6, -40.2], [-8.7, -38.2]], far: [[-9.1, -42.6], [-9.5, -40.3], [-9.9, -38]] } as const;

const leg = (x: number): Drawn[] => [
  place('babylegLsdsd', x - 1, 205, 1.25, { frame: 4, pivot: [4.7, -6.2], turn: -8 }),
  place('B_leg2copysdsd', x, 182, 1, { frame: 0 }),
];
/** A kick towards us, from the knee, at its highest on that frame. */
const kicking = (frame: number) => (part: Drawn): Drawn => ({
  ...part,
  glide: {
    [frame - 6]: {},
    [frame]: { x: part.x! - 5, y: part.y! - 8, turn: (part.turn ?? 0) + 12, ease: .8 },
    [frame + 6]: 'rest',
  },
});
const forearm = (of: '_342' | '_344', scale: Drawn['scale']) => poseSheet(5, { 4: { of, scale, centred: true } });
/** It stays so until the dryer. */
const WET_HAIR = { parts: [{ of: 'dropsAtTheSide' }, place('_338', 0, 0, 1, { centred: true })] } as const;
const BARE_ARM = place('_331', 0, 0, .449, { centred: true });

define({
  nearEyeDown: sideEye('near', { brow: BROWS.near, look: [8, -6] }),
  farEyeDown: sideEye('far', { brow: BROWS.far, look: [5.5, -6] }),
  nearEyeAcross: sideEye('near', { brow: BROWS.near, look: [12.5, -12.5] }),
  farEyeAcross: sideEye('far', { brow: BROWS.far, look: [1.2, -12.8] }),

  wetHairBehind: picture('hairBehind', { x: -3, y: -14, scale: [.94, .94] }),
  dropsAtTheSide: trickling(
    [[56, -76], [94, -30], [90, 100]],
    [[-40, -90], [-60, -66], [-63, -30]],
    [[88, -20], [100, 40], [108, 80]],
    [[14, -92], [28, -60], [26, -24]],
    [[-96, -30], [-102, 20], [-100, 86]],
    [[62, -30], [72, 20], [72, 90]],
  ),
  bhair04: WET_HAIR,
  bhair03copy: WET_HAIR,
  Baby34Dressbathrobe_1: picture('_330', { centred: true, y: -3.5, scale: [.674, .71] }),
  Baby34Dressbathrobe: picture('_343', { centred: true, y: -3.5, scale: [.673, .71] }),
  swingingLegs: { frames: 25, parts: [...leg(21).map(kicking(6)), ...leg(-19).map(kicking(18))] },
  legsInRobe: { parts: [...leg(21), ...leg(-19)] },

  barmcopy3: { parts: [place('_335', 0, 0, .668, { centred: true }), BARE_ARM] },
  barmcopy4: poseSheet(8, { 7: { of: 'barm', frame: 7 } }),
  bhand1copy: forearm('_344', [.56, .52]),
  bhand1copy2: forearm('_342', .557),
  bhand1copy3: forearm('_342', [.521, .557]),
});
