/** Jas in her flamingo costume, turned to the picture's left: her pictures and her joints. */
import { arm, HANGING, NECK } from '../../../characters/puppet/bones.ts';
import type { Performance } from '../../../characters/puppet/perform.ts';
import type { Bone, Rig } from '../../../characters/puppet/rig.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { boxed, type Boxes } from '../../../library/fitted.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { MOUTH_AT } from '../friends/talk.ts';

/**
 * Left, top, width and height of each picture, measured from its own origin. The upper arm starts
 * at -15 and is 30 wide, so it lies evenly about its joint; its top at -15 lets it reach a little
 * past the joint, which covers the seam when it turns.
 */
export const JAS_BOXES = {
  _400_: [-122, -218, 236, 246], // head
  _401_: [-84, -100, 194, 170], // hair down her back
  _403_: [-72, 9, 160, 149], // gown
  _413: [-15, -15, 30, 66], // upper arm
  _412: [-17, -14, 34, 54], // forearm
  _404_: [-8, -6, 56, 78], // the feathers of each
  _405_: [-16, -8, 66, 100],
  _410_: [-12, -6, 29, 34], // hands: flat, relaxed, open
  _411: [-13, -6, 30, 32],
  _414: [-16, -6, 37, 34],
  _406_: [-32, -12, 48, 111], // the leg she stands on
  _407_: [-11, -11, 22, 60], // thigh or shin of the one she lifts
  Bitmap33: [-32, -11, 48, 33], // its foot
} satisfies Boxes;
/**
 * `shown` gives a drawing to put into a sheet, `only` a whole clip with that single picture.
 */
const { shown, only } = boxed(JAS_BOXES);

/** Frames of `Symbol126copy2`. */
const HAND = { open: 0, relaxed: 1 } as const;
/**
 * Names frames and no clip, so it counts on the hands still being `Symbol126copy2`, as the bones
 * below set them.
 */
export const OPEN_HANDS = { handLeft: { frame: HAND.open }, handRight: { frame: HAND.open } };

// Left and right limbs have clip names of their own but share their pictures; the right arm is
// mirrored where the bones are made.
define({
  jface01: only('_400_'),
  jbackhair01: only('_401_'),
  jbody: only('_403_'),
  juhand: only('_404_'),
  jhand01: only('_404_'),
  jlhand: only('_405_'),
  jhand02: only('_405_'),
  juhandcopy: only('_413'),
  jhand01copy2: only('_413'),
  Symbol127: only('_412'),
  Symbol127copy: only('_412'),
  Symbol126: only('_410_'),
  Symbol126copy: only('_410_'),
  Symbol126copy2: poseSheet(2, { [HAND.open]: shown('_414'), [HAND.relaxed]: shown('_411') }),
  jstandingleg: only('_406_'),
  Tween20: only('_407_'),
  Tween21: only('_407_'),
  vinalegcopy: only('Bitmap33'),
});

const hand = { of: 'Symbol126copy2', frame: HAND.relaxed } as const;

/**
 * Each call yields the upper arm, forearm and hand of one side, under names such as `armLeft`,
 * `forearmLeft` and `handLeft`.
 */
const arms = {
  ...arm('Left', { shoulder: [-34, 52], upper: { of: 'jhand01copy2' }, forearm: { of: 'Symbol127' }, hand, size: .95 }),
  ...arm('Right', { shoulder: [31, 55], upper: { of: 'juhandcopy' }, forearm: { of: 'Symbol127copy' }, hand, mirror: true }),
};
/**
 * Copies the joint and size of an arm bone, then hangs the feathers on that very bone. They turn
 * with it, so stances need not mention the wings. `of` and `on` must come after the spread, or the
 * arm's own values would win.
 */
const feathers = (of: Bone['of'], on: keyof typeof arms): Bone => ({ ...arms[on], of, on });

/**
 * Joints are given in the figure's coordinates, not from the parent: thigh, shin and foot sit at
 * 133, 171 and 209, each 38 below the last. `leg` and `thigh` do not hang on the body, so a stance
 * that lifts her has to lift all three, as `onOneLeg` does, while `J_uphand` lowers the body and
 * leaves her standing.
 */
const bones = {
  body: { of: 'jbody', joint: [0, 130] },
  head: { of: 'jface01', on: 'body', joint: NECK },
  hair: { of: 'jbackhair01', on: 'head', joint: NECK },
  eyes: { of: 'jaseye01_left', on: 'head', joint: NECK },
  mouth: { of: 'j_lip', ...MOUTH_AT.turned },
  ...arms,
  wingLeft: feathers('jhand01', 'armLeft'),
  wingtipLeft: feathers('jhand02', 'forearmLeft'),
  wingRight: feathers('juhand', 'armRight'),
  wingtipRight: feathers('jlhand', 'forearmRight'),
  leg: { of: 'jstandingleg', joint: [-20, 130], ...HANGING },
  thigh: { of: 'Tween20', joint: [17, 133], ...HANGING },
  shin: { of: 'Tween21', on: 'thigh', joint: [17, 171], ...HANGING },
  foot: { of: 'vinalegcopy', on: 'shin', joint: [17, 209], ...HANGING },
} satisfies Rig<string>['bones'];

export type JasPart = keyof typeof bones;

/**
 * Front to back, like all the layer lists here.
 */
const FACE = ['mouth', 'eyes', 'head'] as const;
/** They lie behind her gown, and unfold from there as she lifts her arms. */
const WINGS = ['wingRight', 'wingtipRight', 'wingLeft', 'wingtipLeft'] as const;
/**
 * The lifted leg comes before the one she stands on, so it passes in front of it.
 */
const BEHIND = ['hair', 'foot', 'shin', 'thigh', 'leg'] as const;

/**
 * Her right forearm and hand pass before her face, while her whole left arm lies behind the gown.
 * Both this list and the one in `folded` must name every bone once.
 */
export const JAS: Rig<JasPart> = {
  stands: { x: -5, y: -18, scale: .67 },
  bones,
  layers: ['handRight', 'forearmRight', ...FACE, 'armRight', 'body', 'handLeft', 'forearmLeft', 'armLeft', ...WINGS, ...BEHIND],
  rest: { head: 1, armLeft: 38, forearmLeft: 4, armRight: -30, forearmRight: 12 },
};

/**
 * Not a bone, so it stays on the floor when she hops; `JasmineFLY` moves it along with no lift.
 */
export const SHADOW: Drawn = { of: 'shadow000', x: -12.4, y: 132.4, scale: [.639, .784] };

/** With her hands before her chest or her face. */
export const folded = (show: Performance<JasPart>['show']): Performance<JasPart> => ({
  layers: ['handRight', 'forearmRight', 'handLeft', 'forearmLeft', ...FACE, 'armRight', 'body', 'armLeft', ...WINGS, ...BEHIND],
  show,
});
