/** Pimsy and the bunny throw the ball to each other, over and over. */
import { SIDE_MOUTH } from '../../../characters/pimsy/mouths.ts';
import { SIDE } from '../../../characters/pimsy/side.ts';
import { sideEye } from '../../../characters/pimsy/side-eyes.ts';
import { perform } from '../../../characters/puppet/perform.ts';
import type { Bone, Rig, Stance } from '../../../characters/puppet/rig.ts';
import { hush, sound } from '../../../controller/state.ts';
import type { ClipDefinition } from '../../../kit/definition.ts';
import { circle, outline } from '../../../kit/drawing.ts';
import { define, type Drawn } from '../../../library/define.ts';
import type { SymbolName } from '../../../library/names.ts';
import { seenFrom, type Standpoint } from '../../../library/places.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { BUNNY, BUNNY_AT, BUNNY_SIZE, type BunnyPart } from '../toys/bunny.ts';
import { ballOf } from './ball.ts';

/**
 * Both the ball and the bunny are converted from stage points into Pimsy's own measure through
 * this. If it differs from where the stage puts her, they drift away from their stage places.
 */
const PIMSY_ON_STAGE: Standpoint = { x: 421.6, y: 245.96, scale: .481, mirror: true };
const BUNNY_ON_STAGE: Standpoint = { ...BUNNY_AT, scale: BUNNY_SIZE };

/** The ball lies behind the player's near arm, which is the first so many parts. */
const holding = ({ parts, ...clip }: ClipDefinition<SymbolName>, arm: number, ball: Drawn) => ({
  ...clip,
  parts: [...parts.slice(0, arm), ball, ...parts.slice(arm)],
});

/* The bunny. */

const REACHING: Stance<BunnyPart> = {
  body: { y: -4, turn: -7 },
  head: 14,
  earNear: 10,
  earFar: 12,
  armNear: { turn: 66, x: -12 },
  pawNear: -8,
  armFar: 48,
};
const HUGGING: Stance<BunnyPart> = { head: -3, armNear: { turn: 44, x: -7 }, pawNear: -4, armFar: 10 };
/**
 * Only trunk, head and ears differ from the hug. The arms stay closed while the ball sinks with
 * her, from 20 to 27 below the bunny's origin between frames 39 and 44.
 */
const CROUCHING: Stance<BunnyPart> = { ...HUGGING, body: { y: 11, turn: -5 }, head: -5, earNear: -10, earFar: -10 };
/**
 * The reach again, with the whole figure 12 higher and the arms further up. Going back to REACHING
 * on frame 54 brings it down to the floor.
 */
const THROWING: Stance<BunnyPart> = {
  ...REACHING,
  whole: { y: -12 },
  legNear: -14,
  legFar: -10,
  armNear: { turn: 76, x: -14 },
  armFar: 66,
};

/**
 * The frames follow the stops of the ball in ball.ts: it arrives on 26, is hugged from 30 to 39,
 * dips on 44 and leaves on 48. A pose that is to be held is given twice, at both ends of the hold.
 * Change these times only together with the ball's.
 */
const bunny = perform(BUNNY, {
  frames: 84,
  moves: { 18: {}, 25: REACHING, 26: REACHING, 30: HUGGING, 39: HUGGING, 44: CROUCHING, 48: THROWING, 54: REACHING, 59: {} },
});

/* Pimsy: her standing figure, with arms that bend freely. */

const STANDING = {
  ...SIDE.parts,
  eyeNear: { ...SIDE.parts.eyeNear, of: 'nearEyeOnTheBall' },
  eyeFar: { ...SIDE.parts.eyeFar, of: 'farEyeOnTheBall' },
  mouth: { ...SIDE.parts.mouth, frame: SIDE_MOUTH.laughing },
  dress: { ...SIDE.parts.dress, of: 'Baby34Dresscopy2' },
} as const;

/** A part of the standing figure, where it is there. */
const asStanding = ({ of, frame, x = 0, y = 0, pivot = [0, 0], scale }: Drawn, on?: string): Bone => ({
  of,
  frame,
  joint: [x, y],
  pivot,
  size: scale,
  on,
});

/** From shoulder to elbow, and from there to the wrist. */
const LIMB = 39;
/**
 * Every joint is given in the measure of the whole standing figure, not from the bone that carries
 * it: shoulder at 38, elbow at 38 + 39 = 77, wrist at 38 + 78 = 116.
 */
const upperArm = (of: SymbolName, x: number): Bone => ({ of, frame: 4, on: 'body', joint: [x, 38], pivot: [0, -17], size: 1.16 });
const forearm = (on: string, x: number): Bone => ({ of: 'bhand1', frame: 3, on, joint: [x, 38 + LIMB], pivot: [0, -15], size: 1.16 });
const hand = (on: string, x: number): Bone => ({
  of: 'bpaw_1',
  frame: 3,
  on,
  joint: [x, 38 + 2 * LIMB],
  pivot: [-2, -9],
  size: 1.2,
  mirror: true,
});
/**
 * One x serves all three joints of an arm, so they lie in a straight line below the shoulder
 * before a stance turns them.
 */
const [NEAR, FAR] = [27, -32];

/** Front first; `head` and `body` only carry. */
const BONES = {
  handNear: hand('forearmNear', NEAR),
  forearmNear: forearm('armNear', NEAR),
  armNear: upperArm('barmcopy', NEAR),
  eyeFar: asStanding(STANDING.eyeFar, 'head'),
  eyeNear: asStanding(STANDING.eyeNear, 'head'),
  hair: asStanding(STANDING.hair, 'head'),
  mouth: asStanding(STANDING.mouth, 'head'),
  face: asStanding(STANDING.face, 'head'),
  dress: asStanding(STANDING.dress, 'body'),
  torso: asStanding(STANDING.torso, 'body'),
  handFar: hand('forearmFar', FAR),
  forearmFar: forearm('armFar', FAR),
  armFar: upperArm('barmcopy', FAR),
  legs: asStanding(STANDING.legs),
  head: { of: 'baby_face', joint: SIDE.neck, on: 'body' },
  body: { of: 'bclbodycopy', joint: [0, 150] },
} satisfies Record<string, Bone>;
type PimsyPart = keyof typeof BONES;

/**
 * The layers are the keys of BONES in the order written, without the last two. `head` and `body`
 * must therefore stay at the end, or a drawn part is lost and a carrying one appears. asStanding
 * passes on no turn, so that of the face is given back as its rest.
 */
const PIMSY: Rig<PimsyPart> = {
  stands: { x: 0, y: 0, scale: 1 },
  bones: BONES,
  layers: (Object.keys(BONES) as PimsyPart[]).slice(0, -2),
  rest: { face: STANDING.face.turn },
};

const HOLD: Stance<PimsyPart> = { armNear: 62, forearmNear: 28, handNear: 8, armFar: 54, forearmFar: 24, handFar: 52 };
/**
 * Her body sinks by 7, which at her scale of .481 is about 3.4 on the stage; the ball goes down by
 * 4 in the same frames, so it stays in her hands.
 */
const DIP: Stance<PimsyPart> = {
  ...HOLD,
  body: { y: 7, turn: 2 },
  head: -4,
  armNear: 50,
  forearmNear: { turn: 44, x: -7 },
  armFar: 44,
  forearmFar: 34,
};
/**
 * It serves for the throw on 17 and for the catch from 61 to 63, because the ball is at the same
 * stage point, [479, 248], on 17 and on 63.
 */
const THROW: Stance<PimsyPart> = {
  body: { y: -6, turn: -7 },
  head: 10,
  armNear: { turn: 92, x: -8 },
  forearmNear: 20,
  handNear: 8,
  armFar: 82,
  forearmFar: 22,
  handFar: 22,
};
const WAIT: Stance<PimsyPart> = { head: -2, armNear: 14, forearmNear: 88, handNear: 10, armFar: 34, forearmFar: 74, handFar: 14 };
/** The ball comes back in a high arc. */
const LOOK_UP: Stance<PimsyPart> = { ...WAIT, head: 11 };

const { eyeFar, eyeNear, hair, mouth, dress, torso } = STANDING;
/**
 * These parts come from STANDING as they are, which keeps what a bone cannot carry. The last frame
 * has the same stance as the first, so the clip can start again without a jolt.
 */
const pimsy = perform(PIMSY, {
  frames: 71,
  // Bones know no slant.
  show: { eyeFar, eyeNear, hair, mouth, dress, torso },
  moves: { 0: HOLD, 8: DIP, 12: DIP, 17: THROW, 27: THROW, 36: WAIT, 46: WAIT, 55: LOOK_UP, 61: THROW, 63: THROW, 68: HOLD, 70: HOLD },
});

/** The near sleeve once more, over the arm that comes out of it. */
const movingDress = pimsy.parts[PIMSY.layers.indexOf('dress')] as Drawn;
/**
 * The mask repeats the movement of the dress, so the cut-out circle stays on the sleeve. The dress
 * is looked up in `pimsy` and not in `pimsyPlaying`, where the ball, put in at 3, moves it from
 * index 8 to 9.
 */
const sleeve: Drawn = { ...movingDress, mask: { ...movingDress, of: outline(circle(19.5, -49, 11.5)) } };

const bunnyPlaying = holding(bunny, 2, ballOf(BUNNY_ON_STAGE, [26, 58]));
/**
 * The 3 stands for hand, forearm and upper arm, the first entries of BONES. On 26 and 27 both
 * players show the ball, in one and the same place; on 59 it passes to her without a gap.
 */
const pimsyPlaying = holding(pimsy, 3, ballOf(PIMSY_ON_STAGE, [[0, 27], [59, 70]]));

// barmcopy has a picture only in pose 4, the frame that upperArm asks for.
define({
  nearEyeOnTheBall: sideEye('near', { brow: [[-8.5, -42.2], [-8.6, -40.2], [-8.7, -38.2]], look: [14.1, -11.2] }),
  farEyeOnTheBall: sideEye('far', { brow: [[-9.1, -42.6], [-9.5, -40.3], [-9.9, -38]], look: [.3, -12.2] }),
  barmcopy: poseSheet(6, { 4: { of: '_7', centred: true, scale: .45 } }),
  Mc_rabbitstnd_ballplaying: { ...bunnyPlaying, parts: [...bunnyPlaying.parts, { of: 'shadow000a' }] },
  Babyplayball: {
    ...pimsyPlaying,
    scripts: {
      28: () => sound('RabbitCatch', 'rabbitCatchSND'),
      36: () => hush('rabbitCatchSND'),
      // It starts while the ball is still in the air, four frames before it reaches her hands on
      // 63, and is hushed on the last frame, before the next round.
      59: () => sound('PimsyCatch', 'pimsycatchSND'),
      70: () => hush('pimsycatchSND'),
    },
    parts: [
      // On the very spot of the standing bunny, which is hidden meanwhile.
      { of: 'Mc_rabbitstnd_ballplaying', follow: 0, once: true, ...seenFrom(PIMSY_ON_STAGE, BUNNY_ON_STAGE) },
      sleeve,
      ...pimsyPlaying.parts,
    ],
  },
});
