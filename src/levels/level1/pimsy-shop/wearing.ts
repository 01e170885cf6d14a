/** Pimsy dressed up as an animal: a figure for each costume, and the moods that both have. */
import { type Body, body, type Figure, type Sway } from '../../../characters/figure.ts';
import { FRONT } from '../../../characters/pimsy/front.ts';
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import { stances } from '../../../characters/pimsy/stance.ts';
import type { Drawn } from '../../../library/define.ts';
import type { ClipName } from '../../../library/names.ts';

/**
 * Both costumes take the places of these parts from her everyday front figure, so a change to
 * FRONT moves the limbs here as well.
 */
const { handLeft, handRight, forearmLeft, forearmRight, armLeft, armRight, eyeLeft, mouth, face } = FRONT.parts;

/**
 * 'eyes' takes the place of FRONT's `eyeLeft`, while 'trunk', 'suit' and 'legs' are added for the
 * costumes.
 */
type Part = 'handLeft' | 'handRight' | 'forearmLeft' | 'forearmRight' | 'armLeft' | 'armRight' | 'eyes' | 'mouth' | 'face' | 'trunk'
  | 'suit' | 'legs';
type Wearing = Body<Part>;

/**
 * The clip name is written after the spread, so it replaces FRONT's drawing while the place is
 * kept. One forearm drawing serves both sides, but the upper arms have one each. `hood` picks the
 * frame of the face, 0 for the elephant and 1 for the lion. The trunk is not listed in `head`,
 * which is why every mood gives it a sway of its own.
 */
const figure = (
  hood: 0 | 1,
  forearm: ClipName,
  upperArms: readonly [left: ClipName, right: ClipName],
  suit: Drawn,
  legs: Drawn,
): Figure<Part> => ({
  parts: {
    handLeft,
    handRight,
    mouth,
    suit,
    legs,
    forearmLeft: { ...forearmLeft, of: forearm },
    forearmRight: { ...forearmRight, of: forearm },
    armLeft: { ...armLeft, of: upperArms[0] },
    armRight: { ...armRight, of: upperArms[1] },
    eyes: { ...eyeLeft, of: 'Eyefrontblink' },
    face: { ...face, of: 'Babyface1copy2_1', frame: hood },
    trunk: { of: 'sund', x: 0, y: 20, scale: [1.128, .947], turn: 5.9 },
  },
  head: ['eyes', 'mouth', 'face'],
  neck: FRONT.neck,
});

export const ELEPHANT = figure(
  0,
  'handcopy2',
  ['babyhandele2_1', 'Babyhandele1_1'],
  { of: 'c_bodycopy', x: -4.1, y: 41.4, scale: [1.172, 1.051] },
  { of: 'eleleg', x: .1, y: 190 },
);
/**
 * This figure also supplies `stand` for both costumes. That works because `figure` gives the two
 * the same arm places and changes just the drawings.
 */
export const LION = figure(
  1,
  'handcopy4',
  ['babyhand02copy2', 'Babyhand01copy2'],
  { of: 'swimdress01copy4', x: -.1, y: 64.4, scale: .99 },
  { of: 'legtiger', x: 0, y: 183 },
);
/** Her arms move alike in both. */
export const { stand } = stances(LION, [], []);

/** Both arms alike. */
const arms = (upper: Sway<Part>['armLeft'], fore: Sway<Part>['armLeft']): Sway<Part> => ({
  armLeft: upper,
  armRight: upper,
  forearmLeft: fore,
  forearmRight: fore,
  handLeft: fore,
  handRight: fore,
});

/**
 * Tense and sobbing share this mouth. They differ in the eyes, and sobbing also squeezes the mouth
 * to .86 of its height as she breathes.
 */
const WORRIED = { frame: MOUTH.tense } as const;
/** What the face does, how long a breath takes, and how it moves her. */
const MOODS = {
  normal: {
    rest: {},
    beat: [11, 23],
    sway: { tilt: 2.5, head: [1.5, 0], ...arms({ x: 1, turn: .7 }, { x: 1.5, turn: .7 }), trunk: { x: 1.8, turn: .8 } },
  },
  laugh: {
    rest: { mouth: { frame: MOUTH.laughing, scale: 1.06 } },
    beat: [5, 10],
    sway: { tilt: 2.2, head: [0, -3], mouth: { scale: 1.14 }, ...arms(1.6, 1.6), trunk: 1.6 },
  },
  tense: {
    rest: { eyes: { of: 'Babyst4tense' }, mouth: WORRIED },
    beat: [11, 23],
    sway: { head: [0, -3.4], ...arms(2.2, 1.5), trunk: 2.4 },
  },
  sobbing: {
    rest: { eyes: { of: 'Babycrysobing' }, mouth: WORRIED },
    beat: [11, 22],
    sway: { head: [-4, -6.5], mouth: { y: 1, scale: [.966, .86] }, ...arms(4, 3), trunk: { x: -4, y: -6 } },
  },
} satisfies Record<string, Omit<Wearing, 'layers'>>;

/** `suit` is how the costume's body goes along with her breath. */
export function wearing(
  costume: Figure<Part>,
  mood: keyof typeof MOODS,
  layers: Wearing['layers'],
  suit?: Sway<Part>['suit'],
  more: Partial<Wearing> = {},
) {
  // `more` may replace the mood's beat, but `rest` is merged part by part, and the sway is the
  // mood's with `suit` added. A part named in `more.rest` replaces the mood's whole entry for it:
  // giving 'laugh' a mouth with just a `frame` loses the scale of 1.06.
  const plan: Omit<Wearing, 'layers'> = MOODS[mood];
  return body(costume, { ...plan, ...more, layers, rest: { ...plan.rest, ...more.rest }, sway: { ...plan.sway, suit } });
}
