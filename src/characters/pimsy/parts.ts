/** What Pimsy's bodies are put together from: mouths, hands, arms, legs and feet in their poses, her dresses and heads. */
import type { PictureId } from '../../../art/list.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import { poseSheet } from '../../library/sheets.ts';
import { MOUTH } from './mouths.ts';

/** A picture about its own middle. */
const pose = (of: PictureId, scale: Drawn['scale'], place: Omit<Drawn, 'of'> = {}): Drawn => ({ of, centred: true, scale, ...place });

/** With room for the whole round of her elbow. */
export const FOREARM = pose('_77', [.679, .81], { y: -5.6 });

/** From the front. */
define({
  Babymouth01_1: poseSheet(18, {
    [MOUTH.tense]: pose('_92', .456),
    [MOUTH.closed]: pose('_80', .443),
    [MOUTH.crying]: pose('_90', .447),
    [MOUTH.scared]: pose('_491', .495),
    [MOUTH.laughing]: pose('_91', .669),
    [MOUTH.open]: pose('_204', .459),
    [MOUTH.roaring]: pose('_110', .441),
    [MOUTH.kissing]: pose('_325_', .455),
    [MOUTH.round]: pose('_203', .297),
  }),
  c_finger_1: poseSheet(19, {
    0: pose('_9', .537, { mirror: true, turn: 20.5 }),
    1: pose('_95', .449),
    2: pose('_202', .455),
    3: pose('_15', .554, { turn: 90 }),
    5: pose('_94', .448),
    11: pose('_238', .446),
    13: pose('_24', .505, { turn: 101 }),
    14: pose('_111', .45),
    18: pose('_224', .46),
  }),
  hand: poseSheet(8, { 1: FOREARM, 4: pose('_77', [.679, .87], { x: 1.1, y: -6, skew: [10.7, 8.5] }) }),
  B_leg3_1: poseSheet(6, {
    1: pose('_11', [.444, .449], { x: 13, y: -7 }),
    3: pose('_283', .461, { x: 13, y: -7 }),
    4: [pose('_348', [.445, .434], { x: 13, y: -7, turn: -20.7 }), pose('_283', .461, { x: 13, y: -7 })],
  }),
  B_leg2copy_1: poseSheet(5, { 0: pose('_79', .678), 4: pose('_288', .559) }),
  B_leg1copy_1: poseSheet(3, { 0: { of: '_78', x: -29.1, y: -27, scale: .666 } }),
  legfull01: { parts: [{ of: 'B_leg2copy_1', frame: 0, x: 6.5, y: 22 }, { of: 'B_leg1copy_1', frame: 0, x: 11, y: -17 }] },

  Babyface1: { frames: 8, ...picture('_73_1', { x: -134.2, y: -106.5 }) },
  swimdress01: picture('_74', { x: -73, y: -41.1, scale: .778 }),
  c_body_1: picture('_75', { x: -38.4, y: -41.8, scale: .772 }),
  babyhand02copy: { parts: [pose('_76', .678)] },
  Babyhand01copy: { parts: [pose('_76', [.678, .701], { mirror: true })] },
  /** For wide sleeves. */
  babyhand02copy2_1: { parts: [pose('_76', .664)] },
  Babyhand01copy2_1: { parts: [pose('_76', [.657, .708], { mirror: true })] },
});

/** Turned to one side. */
define({
  /** In the order of `SIDE_MOUTH`. */
  leaps34: poseSheet(6, [pose('_13', .442), pose('_18', .453), pose('_17', .461), pose('_19', .449), pose('_22', .458), pose('_21', .448)]),
  bpaw_1: poseSheet(19, {
    0: pose('_9', .465),
    1: pose('_15', .447),
    3: pose('_136', .454),
    5: pose('_24', .445),
    8: pose('_14', .445),
    9: pose('_23', .444),
    14: pose('_14', .452, { turn: -2.7 }),
    17: pose('_28', .45),
  }),
  bhand1: poseSheet(5, { 0: pose('_12', .446), 3: pose('_8', .443), 4: pose('_332', [.46, .58]) }),
  bhand: poseSheet(4, { 0: pose('_12', .446), 3: pose('_12', .446) }),
  barm: poseSheet(8, {
    4: pose('_6', .447),
    5: pose('_6', .447, { x: .7 }),
    6: [pose('_333', .507), pose('_331', [.449, .434])],
    7: [pose('_335', .668), pose('_331', [.449, .405], { y: 1.6 })],
  }),
  barmcopy2: picture('_7', { x: -11.6, y: -26.6, scale: .446 }),
  babylegLsdsd: poseSheet(9, { 3: pose('_283', [.455, .434]), 4: pose('_334', .444), 5: pose('_11', [.472, .45]) }),
  B_leg2copysdsd: poseSheet(2, { 0: { of: '_10', x: -19.9, y: -31.3, scale: .575 } }),
  legs: {
    parts: [
      { of: 'babylegLsdsd', frame: 5, x: 39.4, y: 17, scale: [1.18, 1.25], turn: -14, mirror: true },
      { of: 'B_leg2copysdsd', frame: 0, x: 39.8, y: -10 },
      { of: 'babylegLsdsd', frame: 5, x: -6.6, y: 14, scale: [1.18, 1.25], turn: 30 },
      { of: 'B_leg2copysdsd', frame: 0, x: -1.2, y: -10 },
    ],
  },

  hair_bow: picture('_1', { x: 27.8, y: -36, scale: .562, mirror: true }),
  bhair03: {
    parts: [
      { of: 'hair_bow', x: -96.4, y: 7.4, scale: 1.24 },
      pose('_2', .779, { x: -8.4, y: -7.3 }),
      { of: 'hair_bow', x: 79, y: -23, scale: 1.1, turn: -15.6, mirror: true },
    ],
  },
  baby_face: picture('_3', { x: -58.6, y: -63.4, scale: .669 }),
  Baby34Dresscopy: picture('_4', { x: -47.7, y: -59.3, scale: .56 }),
  /** The same dress on another day. */
  Baby34Dresscopy2: picture('_248', { x: -52.4, y: -59.3, scale: .677 }),
  bclbodycopy: picture('_5', { x: -45.4, y: -57.3, scale: .672 }),
});
