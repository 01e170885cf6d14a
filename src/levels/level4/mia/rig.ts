/** Mia in her eagle costume, turned to the picture's left: her pictures and her joints. */
import { type Arm, arm, HANGING, NECK } from '../../../characters/puppet/bones.ts';
import type { Performance } from '../../../characters/puppet/perform.ts';
import type { Rig } from '../../../characters/puppet/rig.ts';
import { define } from '../../../library/define.ts';
import { boxed, type Boxes, fitted } from '../../../library/fitted.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { MOUTH_AT } from '../friends/talk.ts';
import { LIPS } from './face.ts';

export const MIA_BOXES = {
  _447: [-116, -206, 232, 248], // head
  _448: [-76, 3, 146, 165], // body
  _452: [20, 96, 92, 78], // tail
  _449: [-15, -15, 78, 94], // wing, at the upper arm
  _450: [-25, -15, 92, 118], // and at the forearm
  _461: [-15, -15, 50, 76], // the same, folded
  _460: [-17, -15, 50, 74],
  _451: [-13, -6, 30, 32], // hand
  _462: [-12, -6, 29, 34], // hand that claps
  _453: [-24, -16, 48, 88], // leg
  _454: [-33, -12, 50, 42], // claws
  _455: [-33, -12, 50, 42],
} satisfies Boxes;
const { shown, only } = boxed(MIA_BOXES);
const wrist = fitted('_104', [-10, 8, 21, 29]);

/** Frames of `vinapam`. */
export const PALM = { relaxed: 0, clapLeft: 1, clapRight: 2, open: 4 } as const;

define({
  vinaface: only('_447'),
  vinabody: only('_448'),
  vinahip: only('_452'),
  vinahand: only('_449'),
  vinahandcopy: only('_461'),
  vinahand1: { parts: [shown('_450'), wrist] },
  girlhandcopy: { parts: [shown('_460'), wrist] },
  vinaleg3: only('_453'),
  vinashose1: only('_454'),
  vinashose: only('_455'),
  /** Two of the hands are Pimsy's too; they are hung by their wrists. */
  vinapam: poseSheet(5, {
    [PALM.relaxed]: shown('_451'),
    [PALM.clapLeft]: { of: '_24', pivot: [11, 28], scale: .526, turn: 90 },
    [PALM.clapRight]: shown('_462'),
    [PALM.open]: { of: '_224', pivot: [23, 7], scale: .588 },
  }),
});

const wing = { upper: { of: 'vinahand' }, forearm: { of: 'vinahand1' }, hand: { of: 'vinapam', frame: PALM.relaxed } } satisfies Partial<
  Arm
>;

const bones = {
  body: { of: 'vinabody', joint: [0, 140] },
  tail: { of: 'vinahip', on: 'body', joint: [30, 126] },
  head: { of: 'vinaface', on: 'body', joint: NECK },
  eyes: { of: 'vinagirleyes', on: 'head', joint: NECK },
  mouth: { of: 'girllips', frame: LIPS.calm, ...MOUTH_AT.turned },
  ...arm('Left', { ...wing, shoulder: [-37, 54], size: .96 }),
  ...arm('Right', { ...wing, shoulder: [29, 56], mirror: true }),
  legLeft: { of: 'vinaleg3', joint: [-19, 138], ...HANGING },
  legRight: { of: 'vinaleg3', joint: [16, 141], ...HANGING },
  footLeft: { of: 'vinashose1', on: 'legLeft', joint: [-19, 201], ...HANGING },
  footRight: { of: 'vinashose', on: 'legRight', joint: [16, 204], ...HANGING },
} satisfies Rig<string>['bones'];

export type MiaPart = keyof typeof bones;

const FACE = ['mouth', 'eyes', 'head'] as const;
const FOREARMS = ['handRight', 'forearmRight', 'handLeft', 'forearmLeft'] as const;
const LEGS = ['footRight', 'legRight', 'footLeft', 'legLeft', 'tail'] as const;

/** Her wings lie behind her body, and unfold from there as she lifts her arms. */
export const MIA: Rig<MiaPart> = {
  stands: { x: -2, y: -17, scale: .645 },
  bones,
  layers: [...FACE, 'body', 'handRight', 'forearmRight', 'armRight', 'handLeft', 'forearmLeft', 'armLeft', ...LEGS],
  rest: { head: 1, armLeft: 40, forearmLeft: -8, armRight: -40, forearmRight: 8 },
};

/** With her hands before her chest. */
export const folded = (show: Performance<MiaPart>['show']): Performance<MiaPart> => ({
  layers: [...FOREARMS, ...FACE, 'body', 'armRight', 'armLeft', ...LEGS],
  show: {
    armLeft: { of: 'vinahandcopy' },
    armRight: { of: 'vinahandcopy' },
    forearmLeft: { of: 'girlhandcopy' },
    forearmRight: { of: 'girlhandcopy' },
    ...show,
  },
});
