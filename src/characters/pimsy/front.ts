/** Pimsy from the front in her everyday dress: her parts at rest, and a body for each mood. */
import { define } from '../../library/define.ts';
import { act, type Body, body, type Figure, type Pose, type Sway } from '../figure.ts';
import { MOUTH } from './mouths.ts';

/** Where every figure of hers that looks at us has the clip of her eyes. */
export const EYES_AT = { x: 4.3, y: -56.9, scale: 1.387 } as const;

/** The origin lies at the mouth; right and left are the picture's. */
export const FRONT = {
  parts: {
    handLeft: { of: 'c_finger_1', frame: 0, x: -57, y: 118.1, mirror: true },
    handRight: { of: 'c_finger_1', frame: 0, x: 55.3, y: 112.9 },
    forearmLeft: { of: 'hand', frame: 1, x: -63.9, y: 71.6, turn: -8, pivot: [-.1, -26.7] },
    forearmRight: { of: 'hand', frame: 1, x: 61.7, y: 71.6, turn: 8, pivot: [-.1, -26.7], mirror: true },
    eyeLeft: { of: 'EyefrontblinkLeftside_', ...EYES_AT },
    eyeRight: { of: 'EyefrontblinkRightside_', ...EYES_AT },
    mouth: { of: 'Babymouth01_1', frame: MOUTH.closed, x: -1.9, y: -4.3, scale: .966 },
    face: { of: 'Babyface1', frame: 6, x: 0, y: -81.5, scale: .966 },
    dress: { of: 'swimdress01', x: -.1, y: 64.4, scale: .99 },
    torso: { of: 'c_body_1', x: -4.1, y: 41.4, scale: [1.172, 1.051] },
    footRight: { of: 'B_leg3_1', frame: 1, x: 42.8, y: 211.4, scale: 1.255, turn: -22, mirror: true },
    legRight: { of: 'legfull01', x: 28.8, y: 166.6, mirror: true },
    footLeft: { of: 'B_leg3_1', frame: 1, x: -42.1, y: 211.4, scale: 1.255, turn: 22 },
    armRight: { of: 'Babyhand01copy', x: 35.8, y: 36.5, scale: [1, .94], turn: -36.4, pivot: [0, -27] },
    armLeft: { of: 'babyhand02copy', x: -34.9, y: 30.2, scale: [1, 1.1], turn: 35, pivot: [0, -27] },
    legLeft: { of: 'legfull01', x: -28, y: 166.6 },
  },
  head: ['eyeLeft', 'eyeRight', 'mouth', 'face'],
  neck: [0, 26.5],
} satisfies Figure<string>;

/**
 * Taken from the keys of `parts`, so a misspelt part in a sway, a pose or a list of layers fails
 * to compile.
 */
export type FrontPart = keyof typeof FRONT.parts;

/**
 * For moods that are a rest and a sway. The crying body goes to `act` instead, as it has poses on
 * set frames.
 */
export const frontBody = (plan: Body<FrontPart>) => body(FRONT, plan);

/**
 * Each eye is a clip of its own, so a mood can replace them one by one. Where a single clip draws
 * both eyes, as in CLAP, sobbing and crying, it is worn as `eyeLeft` and `eyeRight` is left out of
 * the layers; otherwise a second pair member would show on top of it.
 */
const EYES = ['eyeLeft', 'eyeRight'] as const;
const LEGS = ['footRight', 'legRight', 'footLeft', 'legLeft'] as const;
/** Arms hanging, hands over the skirt. */
const HANGING = ['handLeft', 'handRight', 'forearmLeft', 'forearmRight'] as const;
/**
 * The upper arms are kept out of HANGING because they go behind the dress, while forearms and
 * hands go in front of it.
 */
const ARMS = ['armRight', 'armLeft'] as const;

/**
 * Front to back. LEGS is not used here, since the upper arms come between `footLeft` and
 * `legLeft`.
 */
const NORMAL = [...HANGING, ...EYES, 'mouth', 'face', 'dress', 'torso', 'footRight', 'legRight', 'footLeft', ...ARMS, 'legLeft'] as const;
/** The head in front of everything. */
const RISING = [...EYES, 'mouth', 'face', ...HANGING, 'dress', ...ARMS, 'torso', ...LEGS] as const;

/** The ways in which she breathes. */
export const SWAYS = {
  calm: {
    tilt: 2.7,
    handLeft: .7,
    handRight: .7,
    forearmLeft: 1,
    forearmRight: .7,
    dress: .5,
    armRight: .4,
    armLeft: .5,
    torso: { y: -.3, scale: [1.18, 1.06] },
  },
  rising: {
    head: [0, -1.2],
    handLeft: .9,
    handRight: .8,
    forearmLeft: .7,
    forearmRight: .7,
    armLeft: .9,
    armRight: .9,
    dress: { y: -1.2, scale: [.99, 1] },
    torso: { y: -1.4, scale: [1.172, 1.06] },
  },
  sobbing: {
    head: [-2.1, -4.7],
    mouth: { y: -3.5, scale: [1.014, .87] },
    handLeft: 2.1,
    handRight: 2.1,
    forearmLeft: 2.1,
    forearmRight: 2.1,
    armLeft: 2.1,
    armRight: 2.1,
    dress: 2.4,
    torso: 2.6,
  },
  laughing: {
    tilt: 1.9,
    head: [0, -3.5],
    handLeft: 2.5,
    handRight: 2.4,
    forearmLeft: 2,
    forearmRight: 2,
    armLeft: 2,
    armRight: 2.1,
    dress: 1.9,
    torso: 2,
  },
} satisfies Record<string, Sway<FrontPart>>;

/** The hands meet before her chest. */
export const CLAP = {
  layers: ['handRight', 'handLeft', 'eyeLeft', 'mouth', 'face', 'forearmRight', 'forearmLeft', 'dress', ...ARMS, 'torso', ...LEGS],
  rest: {
    handRight: { frame: 1, x: 15, y: 55, turn: 127.3 },
    handLeft: { frame: 5, x: -14, y: 52, turn: 150.1 },
    forearmRight: { turn: 98.3, scale: [1, 1.142] },
    forearmLeft: { turn: -103.6, scale: [1, 1.257] },
    eyeLeft: { of: 'Eyefrontblink' },
    mouth: { frame: MOUTH.laughing, scale: [.966, .801] },
  },
  beat: [5, 10],
  sway: {
    tilt: 1.5,
    head: [0, -2.4],
    mouth: { scale: [.966, .97] },
    handRight: { x: -9.3, turn: -8.2 },
    handLeft: { x: 4.1, turn: 26.5 },
    forearmRight: { scale: [1, 1.19] },
    armRight: { turn: 6 },
    armLeft: { turn: -2.5 },
    dress: 1.2,
    torso: 1.2,
  },
} satisfies Body<FrontPart>;

/**
 * A mood names only what differs from FRONT: layers, changed parts and a sway. In `tense` the
 * forearms come after the spread so that their 1 replaces the .7 of `rising`. Its eye clips have
 * side words opposite to the parts that wear them, which is right: the `only` setting of each clip
 * decides which eye it draws. In `sobbing` the sway keeps the mouth's width at 1.014 and brings
 * its height from 1.036 down to .87.
 */
const MOODS = {
  normal: { layers: NORMAL, sway: SWAYS.calm },
  /** Carried about: only her eyes move. */
  still: { layers: NORMAL },
  happy: { layers: RISING, rest: { mouth: { frame: MOUTH.laughing } }, sway: SWAYS.rising },
  tense: {
    layers: RISING,
    rest: { eyeLeft: { of: 'Babyst4tense_Rightside_T2' }, eyeRight: { of: 'Babyst4tense_Leftside_T1' }, mouth: { frame: MOUTH.tense } },
    sway: { ...SWAYS.rising, forearmLeft: 1, forearmRight: 1 },
  },
  sobbing: {
    layers: RISING.filter((part) => part !== 'eyeRight'),
    rest: { eyeLeft: { of: 'EyefrontblinkRightside_sobbing' }, mouth: { frame: MOUTH.tense, scale: [1.014, 1.036] } },
    beat: [11, 22],
    sway: SWAYS.sobbing,
  },
  laugh: { layers: RISING, rest: { mouth: { frame: MOUTH.laughing, scale: .95 } }, beat: [5, 10], sway: SWAYS.laughing },
  clap: CLAP,
} satisfies Record<string, Body<FrontPart>>;

/** She rubs her cheeks with both fists, four frames a stroke, while her head rolls once a loop. */
const rub = (frame: number): [number, Pose<FrontPart>] => {
  // True on frames 4 and 12, the far end of a stroke. The fists turn 17 at frame 2, 34 at 4, 17 at
  // 6 and 0 at 8, and the same again up to 16; the left one mirrors the right. Forearms, upper
  // arms, dress and torso get a shifted key only at the far end.
  const out = frame % 8 === 4;
  const fists = { handRight: { turn: out ? 34 : 17 }, handLeft: { turn: out ? -34 : -17 } };
  const arms = {
    forearmRight: { y: -5.2, turn: 7.7 },
    forearmLeft: { y: -5.9, turn: -7.7 },
    armRight: { turn: -5.5 },
    armLeft: { turn: 5.5 },
    dress: 1.2,
    torso: 1.2,
  };
  // Names every part that `fists` and `arms` move, so that frame 8 brings them all home between
  // the strokes. A part added to `arms` alone would have no key between 4 and 12 and would miss
  // the return. The tilt is set on frame 8 only, halfway through the loop.
  const back = { forearmRight: 0, forearmLeft: 0, armRight: 0, armLeft: 0, dress: 0, torso: 0, handRight: 0, handLeft: 0 };
  return [frame, { ...(frame % 8 === 0 ? back : fists), ...(out && arms), ...(frame === 8 && { tilt: 2.2 }) }];
};

/** Where the elbow lies in the slanting drawing of her forearm. */
const RAISED_ELBOW = [7.5, -27.5] as const;

/**
 * Draws both eyes at once, so it stands in for `eyeLeft` with no `eyeRight` beside it. Its place
 * and scale differ slightly from EYES_AT, so the two can't be swapped.
 */
export const CRYING_EYES = { of: 'Babycryexpression', x: 3.5, y: -57.2, scale: 1.375 } as const;
/**
 * Frames run from 0 to 16, and the key on 16 returns to rest, so the loop closes without a jump.
 * The forearms use another drawing, frame 4, whose elbow lies elsewhere; that is why they need
 * RAISED_ELBOW in place of the figure's pivot. The eyes are not included: whoever spreads this
 * adds them to `rest`.
 */
export const CRY = {
  frames: 17,
  rest: {
    mouth: { frame: MOUTH.crying },
    handRight: { frame: 3, x: 60, y: 20, turn: 74 },
    handLeft: { frame: 3, x: -60, y: 20, turn: -74 },
    forearmRight: { frame: 4, turn: 178, pivot: RAISED_ELBOW },
    forearmLeft: { frame: 4, turn: -178, pivot: RAISED_ELBOW },
  },
  poses: { ...Object.fromEntries([2, 4, 6, 8, 10, 12, 14].map(rub)), 16: 'rest' },
} as const;

// In the crying body `rest` must come after `...CRY`, because the later key wins; it spreads
// `CRY.rest` again so that adding the eyes does not lose the mouth, fists and forearms. Each hand
// is listed just before its own forearm and so covers the wrist.
define({
  /** Closed eyes with streams of tears, worn in place of open ones. */
  Babycryexpression: {
    parts: [
      { of: 'b_', x: 30.7, y: -10.4, scale: [.108, .102], skew: [-174.8, -175.2] },
      { of: 'b_', x: -38.6, y: -10.9, scale: [.108, .102], skew: [174.8, -4.8] },
      { of: 'Eyelidcopy2', frame: 3, x: -30.4, y: 4.5, scale: .678 },
      { of: 'Eyelidcopy2', frame: 3, x: 25.1, y: 4.6, scale: .678, mirror: true },
    ],
  },
  bodyBabycry: act(FRONT, {
    layers: [
      'eyeLeft',
      'mouth',
      'face',
      'handRight',
      'forearmRight',
      'handLeft',
      'forearmLeft',
      'dress',
      'armLeft',
      'armRight',
      'torso',
      ...LEGS,
    ],
    ...CRY,
    rest: { ...CRY.rest, eyeLeft: CRYING_EYES },
  }),
  bodyBabynormal: frontBody(MOODS.normal),
  bodyBabynormalcopy: frontBody(MOODS.still),
  bodyBabyhappy: frontBody(MOODS.happy),
  bodyBabywatchtense: frontBody(MOODS.tense),
  bodyBabysobbing: frontBody(MOODS.sobbing),
  bodyBabylaugh: frontBody(MOODS.laugh),
  bodyBabyclaping: frontBody(MOODS.clap),
});
