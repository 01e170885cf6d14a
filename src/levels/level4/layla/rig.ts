/** Layla in her kangaroo costume, turned to the picture's left: her pictures and her joints. */
import { arm, HANGING, loose, NECK } from '../../../characters/puppet/bones.ts';
import type { Rig } from '../../../characters/puppet/rig.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { boxed, type Boxes } from '../../../library/fitted.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { MOUTH_AT } from '../friends/talk.ts';

/**
 * With satisfies, the table is checked as Boxes but keeps its exact keys in its type.
 */
export const LAYLA_BOXES = {
  _382_1: [-99, -194, 215, 222], // head
  _395_: [-26, -90, 52, 104], // ear
  _383: [-102, -42, 228, 106], // curls at her neck
  DGDRT: [-62, 8, 114, 160], // body
  _386: [-53, 100, 74, 58], // the front of the pouch
  _385: [0, 100, 128, 122], // tail
  _389: [-42, -24, 68, 130], // leg
  _387: [-15, -7, 30, 56], // upper arm
  _393: [-14, -7, 28, 49], // forearm
  _388: [-15, -10, 32, 32], // paws: from the back, from the side, and with their pads
  _394_: [-13, -10, 30, 34],
  _399_: [-15, -10, 32, 32],
  _398_: [-31, -60, 62, 120], // the baby
} satisfies Boxes;
const { shown, only } = boxed(LAYLA_BOXES);

/** Frames of `bpaw`. */
export const PAW = { waving: 3, clapLeft: 5, holding: 6, afraid: 9, clapRight: 16 } as const;

/**
 * One source for the baby's place: it is drawn here as part of the body, and the loose `baby` bone
 * takes its joint and size from the same values. So the hug can swap one for the other without a
 * jump. Because of satisfies, x, y and scale stay plain numbers that need no check for undefined.
 */
const BABY = { of: 'kangaroo11', x: -16, y: 91, scale: .92 } satisfies Drawn;
/**
 * Front to back: the front of the pouch covers the baby, and the body lies behind both.
 */
const withBaby = { parts: [shown('_386'), BABY, shown('DGDRT')] };

define({
  jface: only('_382_1'),
  kangarooEar: only('_395_'),
  jbackhair: only('_383'),
  jbody_1: withBaby,
  jbodycopy: withBaby,
  jbodycopy2: { parts: [shown('_386'), shown('DGDRT')] },
  kangaroo11: only('_398_'),
  jleg: only('_389'),
  jhand: only('_387'),
  jhand2: only('_387'),
  cdfr012: only('_387'),
  cdfr012copy: only('_387'),
  Symbol76: only('_393'),
  Symbol76copy: only('_393'),
  Symbol76copy2: only('_393'),
  jhand_1: only('_388'),
  bpaw: poseSheet(17, {
    [PAW.waving]: shown('_399_'),
    [PAW.clapLeft]: shown('_394_'),
    [PAW.holding]: shown('_388'),
    [PAW.afraid]: shown('_399_'),
    [PAW.clapRight]: shown('_394_'),
  }),
});

const sleeve = { lengths: [33, 27], forearm: { of: 'Symbol76' }, hand: { of: 'jhand_1' } } as const;

/**
 * Both ears are this one picture; earLeft mirrors it with a negative width, -.9.
 */
const ear = { of: 'kangarooEar', on: 'head', ...HANGING } as const;

/**
 * The legs name no bone to hang on, unlike the tail, so a bounce or lean of the body leaves them
 * standing.
 */
const bones = {
  body: { of: 'jbody_1', joint: [0, 140] },
  head: { of: 'jface', on: 'body', joint: NECK },
  earLeft: { ...ear, joint: [-44, -168], size: [-.9, .92] },
  earRight: { ...ear, joint: [52, -170], size: 1.04 },
  hair: { of: 'jbackhair', on: 'head', joint: NECK },
  eyes: { of: 'laylaeye', on: 'head', joint: NECK },
  mouth: { of: 'jmouth', ...MOUTH_AT.turned, size: [.92, 1] },
  ...arm('Left', { ...sleeve, shoulder: [-33, 48], upper: { of: 'jhand2' }, size: 1.02 }),
  ...arm('Right', { ...sleeve, shoulder: [25, 50], upper: { of: 'jhand' }, mirror: true, size: 1.08 }),
  tail: loose(shown('_385'), 'body', [26, 128]),
  legLeft: { of: 'jleg', joint: [-22, 123], ...HANGING },
  legRight: { of: 'jleg', joint: [19, 126], ...HANGING },
  // Only for the hug: otherwise both are part of her body.
  baby: { of: BABY.of, on: 'body', joint: [BABY.x, BABY.y], ...HANGING, size: BABY.scale },
  pouch: loose(shown('_386'), 'body', [0, 140]),
} satisfies Rig<string>['bones'];

/**
 * Taken from the bones themselves, so a new bone is at once a valid name in stances, and a
 * misspelt one does not compile.
 */
export type LaylaPart = keyof typeof bones;

/**
 * Kept apart from OTHERS because the hug has to put the pouch and the baby in among these four.
 */
const FOREARMS = ['handRight', 'forearmRight', 'handLeft', 'forearmLeft'] as const;
const OTHERS = [
  'mouth',
  'eyes',
  'head',
  'earRight',
  'earLeft',
  'armRight',
  'body',
  'armLeft',
  'hair',
  'legRight',
  'legLeft',
  'tail',
] as const;
/**
 * The baby lies between her left hand and left forearm, so the hand closes over it while the
 * forearm passes behind. The pouch comes before the baby to cover it, as in the body that has the
 * baby built in.
 */
export const WITH_LOOSE_BABY = ['handRight', 'forearmRight', 'handLeft', 'pouch', 'baby', 'forearmLeft', ...OTHERS] as const;

/** Outward and down when positive. */
export const ears = (droop: number) => ({ earLeft: -droop, earRight: droop });

/**
 * The layers leave out `baby` and `pouch`, since jbody_1 already contains both and they would be
 * drawn twice. A clip that wants them loose passes WITH_LOOSE_BABY and shows jbodycopy2, the body
 * without the baby.
 */
export const LAYLA: Rig<LaylaPart> = {
  stands: { x: -12, y: -12, scale: .65 },
  bones,
  layers: [...FOREARMS, ...OTHERS],
  rest: { ...ears(18), head: { turn: 2, y: 3 }, armLeft: 40, forearmLeft: -4, armRight: -26, forearmRight: 22 },
};

/** For `show`, when she lifts her arms. */
export const paws = (left: number, right = left) => ({
  armLeft: { of: 'cdfr012copy' },
  armRight: { of: 'cdfr012' },
  forearmLeft: { of: 'Symbol76copy2' },
  forearmRight: { of: 'Symbol76copy' },
  handLeft: { of: 'bpaw', frame: left },
  handRight: { of: 'bpaw', frame: right },
} as const);
