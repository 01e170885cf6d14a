/** Pimsy turned to the picture's left, in her everyday dress: her parts at rest, and the ways in which she sways. */
import type { ClipName } from '../../library/names.ts';
import { type Body, body, type Figure, type Sway } from '../figure.ts';
import { SIDE_MOUTH } from './mouths.ts';

/** The far side is that of the smaller eye, toward which she looks. */
export const SIDE = {
  parts: {
    eyeFar: { of: 'Eyebkink001', x: -57.6, y: -49.7, scale: [.907, .967], skew: [-9.1, -6.2] },
    eyeNear: { of: 'Eyeblink002', x: 17.4, y: -51.7, scale: [1.043, 1.017], skew: [1.9, -178.1] },
    hair: { of: 'bhair03', x: -5.2, y: -99.5, scale: [1.082, .938], skew: [-8.2, 172.2], pivot: [.2, .1] },
    mouth: { of: 'leaps34', frame: SIDE_MOUTH.closed, x: -19.2, y: -9.7, scale: [1.403, 1.232], skew: [16.9, -165] },
    face: { of: 'baby_face', x: -1.5, y: -73.6, scale: [1.56, 1.52], turn: 1.5 },
    handNear: { of: 'bpaw_1', frame: 0, x: 43.5, y: 114.3, scale: [1.204, 1.173], skew: [18.9, -161.1], pivot: [-.5, -13.5] },
    forearmNear: { of: 'bhand1', frame: 3, x: 56, y: 71.1, scale: [1.094, 1.211], skew: [9.1, -170.1], pivot: [-.2, -24.9] },
    dress: { of: 'Baby34Dresscopy', x: 1.6, y: 111.4, scale: [1.56, 1.512], skew: [1.3, .8] },
    torso: { of: 'bclbodycopy', x: 14.9, y: 129.1, scale: [1.191, 1.184], skew: [-13.7, -176.7], pivot: [-1.6, 57.1] },
    armNear: { of: 'barm', frame: 4, x: 33.9, y: 28.8, scale: [1.082, 1.229], skew: [-17.9, 162.1], pivot: [-.1, -26.8] },
    handFar: { of: 'bpaw_1', frame: 8, x: -69, y: 103.1, scale: 1.144, skew: [8.5, -171.5], pivot: [-10.2, -10.9] },
    forearmFar: { of: 'bhand1', frame: 0, x: -43.7, y: 74.9, scale: [.994, .973], skew: [36.3, -142.9], pivot: [-1.9, -25.4] },
    armFar: { of: 'barmcopy2', x: -33.6, y: 30, scale: [.942, 1.063], skew: [16.8, 11.2], pivot: [.1, -25.4] },
    legs: { of: 'legs', x: -17.4, y: 192 },
  },
  head: ['eyeFar', 'eyeNear', 'hair', 'mouth', 'face'],
  neck: [-11.6, 12.5],
} satisfies Figure<string>;

/**
 * Taken from the keys of SIDE.parts, so a misspelt part in an order, a face or a sway does not
 * compile. Leaving a part out of an order does compile, so a part added to SIDE has to be put into
 * each order by hand.
 */
export type SidePart = keyof typeof SIDE.parts;

/**
 * Fixes the figure, so that a plan needs to hold only its order, its changes at rest, its beat and
 * its sway. sideMood ends here too, once it has merged the clothes.
 */
export const sideBody = (plan: Body<SidePart>) => body(SIDE, plan);

/**
 * The same five names as in SIDE.head, kept as literals so that the orders can be checked against
 * SidePart; the two lists must be changed together. Clapping does not spread this one: it has the
 * near eye ahead of the far one, and both hands and the near forearm in front of the face.
 */
const HEAD = ['eyeFar', 'eyeNear', 'hair', 'mouth', 'face'] as const;

/** Orders of her parts, front first. */
export const SIDE_LAYERS = {
  calm: [...HEAD, 'handNear', 'forearmNear', 'dress', 'torso', 'armNear', 'handFar', 'forearmFar', 'armFar', 'legs'],
  watching: [...HEAD, 'handNear', 'forearmNear', 'dress', 'torso', 'handFar', 'armNear', 'forearmFar', 'armFar', 'legs'],
  worried: [...HEAD, 'handNear', 'forearmNear', 'dress', 'torso', 'handFar', 'forearmFar', 'armNear', 'armFar', 'legs'],
  crying: [...HEAD, 'dress', 'handNear', 'forearmNear', 'armNear', 'torso', 'handFar', 'forearmFar', 'armFar', 'legs'],
  clapping: [
    'handNear',
    'handFar',
    'forearmNear',
    'eyeNear',
    'eyeFar',
    'hair',
    'mouth',
    'face',
    'forearmFar',
    'dress',
    'armNear',
    'torso',
    'armFar',
    'legs',
  ],
} as const satisfies Record<string, readonly SidePart[]>;

/**
 * In the entries written as objects, y is a step from rest, while scale is on the same measure as
 * the scale at rest. The watching dress goes from [1.56, 1.512] to [1.56, 1.532], so it keeps its
 * width and grows a little taller. Whoever changes a scale in SIDE.parts must therefore change it
 * here as well. The sobbing mouth starts from SIDE_FACES.sobbing instead, with which it shares the
 * width 1.455, so that sway belongs with that face. The legs have no entry in any of these.
 */
export const SIDE_SWAYS = {
  calm: { tilt: 2.2, handNear: .8, forearmNear: .8, armNear: .8, torso: .8, dress: .7, handFar: 1.2, forearmFar: 1.3, armFar: 1.3 },
  watching: {
    tilt: 1.2,
    head: [0, -2.3],
    mouth: { scale: [1.43, 1.26] },
    handNear: 1.9,
    forearmNear: 2,
    armNear: 2.2,
    handFar: 2.4,
    forearmFar: 2.5,
    armFar: 2.5,
    dress: { y: -1.4, scale: [1.56, 1.532] },
    torso: { y: -1.3, scale: [1.191, 1.204] },
  },
  sobbing: {
    tilt: 2.7,
    head: [.9, -2.8],
    mouth: { y: -1, scale: [1.455, 1.09] },
    handNear: 2.3,
    forearmNear: 3,
    armNear: 3.7,
    handFar: 4,
    forearmFar: 4.1,
    armFar: 4.2,
    dress: { y: -2.3, scale: [1.56, 1.542] },
    torso: 2.1,
  },
} satisfies Record<string, Sway<SidePart>>;

/** The eyes of a mood: the far one, then the near one. */
export const sideEyes = (far: ClipName, near: ClipName) => ({ eyeFar: { of: far }, eyeNear: { of: near } });

/** Faces that several bodies make. */
export const SIDE_FACES = {
  lookmom: sideEyes('Eyebkinklookmom1', 'Eyeblinklookmom2'),
  tense: { ...sideEyes('Eyebkinkwatchtense', 'Eyeblinkwacthtense1'), mouth: { frame: SIDE_MOUTH.sad } },
  sobbing: { ...sideEyes('Eyebkinksobbing', 'Eyeblinksobbing1'), mouth: { frame: SIDE_MOUTH.sad, scale: [1.455, 1.278] } },
} satisfies Record<string, Body<SidePart>['rest']>;
