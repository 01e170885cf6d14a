/** Jas in her flamingo costume, turned to the picture's left: her pictures and her joints. */
import { define } from '../../../library/define.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { type Boxes, showing } from '../friends/pictures.ts';
import { arm, NECK, type Performance, type Rig } from '../friends/rig.ts';
import { MOUTH } from '../friends/talk.ts';

export const JAS_BOXES = {
  _400_: [-122, -218, 236, 246], // head
  _401_: [-84, -100, 194, 170], // hair down her back
  _403_: [-72, 12, 160, 146], // gown
  _404_: [-15, -15, 46, 72], // upper arm
  _405_: [-17, -14, 50, 78], // forearm and hand
  _413: [-15, -15, 46, 72], // upper arm, raised
  _412: [-17, -14, 50, 70], // forearm, raised
  _410_: [-12, -6, 29, 34], // hands that clap
  _411: [-12, -6, 29, 34],
  _414: [-16, -6, 37, 34], // open hand
  _406_: [-32, -12, 48, 108], // the leg she stands on
  _407_: [-11, -11, 22, 60], // thigh or shin of the one she lifts
  Bitmap33: [-32, -11, 48, 33], // its foot
} satisfies Boxes;
const shown = showing(JAS_BOXES);
const only = (id: keyof typeof JAS_BOXES) => ({ parts: [shown(id)] });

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
  Symbol126copy: only('_411'),
  Symbol126copy2: poseSheet(2, { 0: shown('_414'), 1: shown('_411') }),
  jstandingleg: only('_406_'),
  Tween20: only('_407_'),
  Tween21: only('_407_'),
  vinalegcopy: only('Bitmap33'),
});

const OPEN_HAND = { of: 'Symbol126copy2', frame: 0 } as const;
const HANGING = { pivot: [0, 0] } as const;

const bones = {
  body: { of: 'jbody', joint: [0, 130] },
  head: { of: 'jface01', on: 'body', joint: NECK },
  hair: { of: 'jbackhair01', on: 'head', joint: NECK },
  eyes: { of: 'jaseye01_left', on: 'head', joint: NECK },
  mouth: { of: 'j_lip', ...MOUTH.turned },
  ...arm('Left', { shoulder: [-31, 48], upper: { of: 'jhand01' }, forearm: { of: 'jhand02' }, hand: OPEN_HAND, size: .95 }),
  ...arm('Right', { shoulder: [26, 54], upper: { of: 'juhand' }, forearm: { of: 'jlhand' }, hand: OPEN_HAND, mirror: true }),
  leg: { of: 'jstandingleg', joint: [-17, 130], ...HANGING },
  thigh: { of: 'Tween20', joint: [15, 133], ...HANGING },
  shin: { of: 'Tween21', on: 'thigh', joint: [15, 171], ...HANGING },
  foot: { of: 'vinalegcopy', on: 'shin', joint: [15, 209], ...HANGING },
} satisfies Rig<string>['bones'];

export type JasPart = keyof typeof bones;

const FACE = ['mouth', 'eyes', 'head'] as const;
const BEHIND = ['hair', 'foot', 'shin', 'thigh', 'leg'] as const;

/** At rest her hands are part of her forearms. */
export const JAS: Rig<JasPart> = {
  stands: { x: -5, y: -18, scale: .67 },
  bones,
  layers: [...FACE, 'forearmRight', 'armRight', 'body', 'forearmLeft', 'armLeft', ...BEHIND],
  rest: { head: 1, armLeft: 38, forearmLeft: 4, armRight: -30, forearmRight: 12 },
};

/** Her hands are parts of their own, and in front of everything. */
export const gesturing = (show: Performance<JasPart>['show']): Performance<JasPart> => ({
  layers: ['handRight', 'forearmRight', 'handLeft', 'forearmLeft', ...FACE, 'armRight', 'body', 'armLeft', ...BEHIND],
  show: {
    armLeft: { of: 'jhand01copy2' },
    armRight: { of: 'juhandcopy' },
    forearmLeft: { of: 'Symbol127' },
    forearmRight: { of: 'Symbol127copy' },
    ...show,
  },
});
