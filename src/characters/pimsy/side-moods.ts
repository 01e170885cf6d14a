/** How Pimsy stands and feels, turned to one side: one body for each mood, in whatever she wears. */
import type { Body } from '../figure.ts';
import { SIDE_MOUTH } from './mouths.ts';
import { SIDE_FACES, SIDE_LAYERS, SIDE_SWAYS, sideBody, sideEyes, type SidePart } from './side.ts';

/**
 * These orders are shared, so reordering one in SIDE_LAYERS changes every mood that takes it: calm
 * serves normal and lookmom, and worried serves tense, sobbing and laugh. The name of an order
 * does not bind the sway: tense takes the worried order with the watching sway.
 */
const { calm, watching, worried, crying, clapping } = SIDE_LAYERS;

/**
 * An entry in rest lists only what differs from SIDE.parts: the crying mouth has a frame and a
 * scale, but no picture or place. A far limb that borrows a near limb's picture brings that limb's
 * pivot along. In cry the far forearm takes frame 3 and the pivot [-.2, -24.9], both as
 * forearmNear has them, because its own pivot [-1.9, -25.4] belongs to frame 0.
 */
export const SIDE_MOODS = {
  normal: { layers: calm, beat: [11, 23], sway: SIDE_SWAYS.calm },
  lookmom: { layers: calm, rest: SIDE_FACES.lookmom, beat: [11, 23], sway: SIDE_SWAYS.calm },
  watch: {
    layers: watching,
    rest: { ...sideEyes('Eyebkinkwatch', 'Eyeblinkwacth1'), mouth: { frame: SIDE_MOUTH.laughing } },
    sway: SIDE_SWAYS.watching,
  },
  tense: { layers: worried, rest: SIDE_FACES.tense, sway: SIDE_SWAYS.watching },
  sobbing: { layers: worried, rest: SIDE_FACES.sobbing, beat: [9, 19], sway: SIDE_SWAYS.sobbing },
  laugh: {
    layers: worried,
    rest: { mouth: { frame: SIDE_MOUTH.laughing } },
    beat: [6, 12],
    sway: {
      tilt: 3.2,
      head: [1, -1.6],
      dress: 1.4,
      torso: 2,
      armNear: 2,
      forearmNear: 2,
      handNear: 2,
      armFar: 2,
      forearmFar: 2,
      handFar: 2,
    },
  },
  cry: {
    layers: crying,
    rest: {
      eyeFar: { of: 'Eye02copy', frame: 0, x: -56.2, y: -50.3, scale: [.795, .964], skew: [-8.1, -5.3] },
      eyeNear: { of: 'Eye01copy', frame: 0, x: 15.2, y: -51.9, scale: [.956, 1.017] },
      mouth: { frame: SIDE_MOUTH.crying, scale: [1.336, 1.173] },
      handNear: { frame: 1, x: 73, y: 32.8, skew: [-66.2, -66.2] },
      handFar: { frame: 1, x: -71.8, y: 47.3, skew: [66.9, -113.1], pivot: [-.5, -13.5] },
      forearmNear: { x: 45.1, y: 84.2, skew: [-135.3, -136.1] },
      forearmFar: { frame: 3, x: -45.9, y: 80.5, skew: [127.9, -51.3], pivot: [-.2, -24.9] },
      armFar: { of: 'barm', frame: 4, x: -29.5, y: 28.5, scale: [1.082, 1.229], skew: [17.9, 17.9], pivot: [-.1, -26.8] },
    },
    beat: [4, 8],
    sway: {
      tilt: 3.1,
      head: [1.2, -1.2],
      handNear: { x: -19.5, y: 5, skew: [-141.9, -141.9] },
      handFar: { x: 14.3, y: -8.1, skew: [141.4, -38.4] },
      forearmNear: { x: 6.4, y: -.7, skew: [-157.7, -158.3] },
      forearmFar: { x: -7.1, y: -3.5, skew: [162.4, -17.1] },
      armNear: { turn: -5 },
      armFar: { turn: 9 },
    },
  },
  clap: {
    layers: clapping,
    rest: {
      mouth: { frame: SIDE_MOUTH.wide, x: -19.7, scale: [1.336, 1.173] },
      handNear: { frame: 9, x: 10.3, y: 45.9, scale: 1.222, skew: [135.9, -44.1] },
      handFar: { frame: 5, x: -30, y: 55.2, scale: 1.045, skew: [91.1, -88.9], pivot: [-.5, -13.5] },
      forearmNear: { x: 49.7, y: 86.7, scale: [1.036, 1.4], skew: [125.4, -53.8] },
      forearmFar: { x: -64.7, y: 84, scale: [1.009, .86], skew: [-138.2, -139] },
      armNear: { x: 35.2, y: 29 },
      armFar: { of: 'barm', frame: 4, x: -32, y: 33.5, scale: [1.082, 1.4], skew: [36, 36], pivot: [-.1, -26.8] },
    },
    beat: [5, 10],
    sway: {
      tilt: 4.2,
      head: [1.2, -3.8],
      dress: 1.3,
      torso: 1.3,
      handNear: { x: -7.9, y: 5, scale: 1.16, skew: [99.4, -80.6] },
      handFar: { x: 10.9, y: 9.8, skew: [125, -55] },
      forearmNear: { x: .4, y: -4.4, skew: [113.2, -66.1] },
      forearmFar: { x: 3.4, y: -2.7, scale: [1.009, 1.15], skew: [-119.3, -120.2] },
      armNear: { turn: 3 },
      armFar: { turn: 5 },
    },
  },
} satisfies Record<string, Body<SidePart>>;

/**
 * The names stay exact because the table is checked with satisfies; annotated as a Record, it
 * would let any string through here.
 */
export type SideMood = keyof typeof SIDE_MOODS;

/** `sideMood('watch', { dress: { of: 'Baby34Dresscopy2' } })` */
export const sideMood = (mood: SideMood, wearing: Body<SidePart>['rest'] = {}) => {
  // Widening to Body makes rest readable for every mood, even normal, which has none; spreading
  // that undefined below adds nothing.
  const plan: Body<SidePart> = SIDE_MOODS[mood];
  // The merge goes one level deep: a part named in wearing replaces the mood's whole entry for it.
  // A new dress for watch joins its eyes and mouth, but a mouth given for cry as a frame alone
  // would lose the scale [1.336, 1.173]. The table itself is left unchanged.
  return sideBody({ ...plan, rest: { ...plan.rest, ...wearing } });
};
