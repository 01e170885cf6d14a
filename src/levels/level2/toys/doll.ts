/** The doll: calm or crying, on its shelf, in a bubble and carried. */
import { perform, type Performance } from '../../../characters/puppet/perform.ts';
import type { Bone, Rig } from '../../../characters/puppet/rig.ts';
import { draw } from '../../../kit/drawing.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { boxed } from '../../../library/fitted.ts';
import { type Keys, spansOf } from '../../../library/keys.ts';
import type { ClipName, SymbolName } from '../../../library/names.ts';
import { shownOn } from '../../../library/places.ts';
import { pad, takeable, untouchable } from '../../../library/props.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { shadow } from '../things/supplies.ts';
import { DOLL_BOXES } from './boxes.ts';

const { shown, only } = boxed(DOLL_BOXES);
/**
 * Only pictures with a box can be named, since `mirrored` reads the box's left edge.
 */
type Id = keyof typeof DOLL_BOXES;

/** The picture, mirrored about the origin of its drawing. */
const mirrored = (id: Id): Drawn => ({ ...shown(id), x: -DOLL_BOXES[id][0], mirror: true });

/* Eyes: the doll's right is the picture's left. */

const [RIGHT, LEFT] = [-1, 1] as const;
/**
 * The side is also the sign by which x is multiplied, so its two values must stay -1 and 1.
 */
type Side = typeof RIGHT | typeof LEFT;
const EYES_AT = { x: 20, y: -15 };

/**
 * Eyes are drawn once, for the picture's left, and mirrored for the other side before they are
 * moved out from the middle. With the box of `_228`, which starts at (-22, -21), the doll's right
 * eye lands at x -22 - 20 = -42 and the left one at 22 + 20 = 42, both at y -36.
 */
function atEye(id: Id, side: Side): Drawn {
  const part = side === RIGHT ? shown(id) : mirrored(id);
  return { ...part, x: part.x! + side * EYES_AT.x, y: part.y! + EYES_AT.y };
}
/**
 * The chosen picture comes first for every side and the hollows after it, so that the hollows lie
 * behind.
 */
const eyes = (id: Id, ...sides: readonly Side[]): Drawn[] => [id, '_227' as const].flatMap((one) => sides.map((side) => atEye(one, side)));

/** What shows from which frame on, under what stays. */
const loop = (frames: number, steps: Keys<readonly Drawn[]>, over: readonly Drawn[] = []) => ({
  frames,
  parts: [...over, ...spansOf(steps, frames).flatMap(({ value, on }) => shownOn(on, ...value))],
});

/**
 * `blinking` and `weeping` take the three by position, so the order matters.
 */
type Lids = readonly [open: readonly Drawn[], half: readonly Drawn[], shut: readonly Drawn[]];
/**
 * Calm and crying eyes share the half and shut lids; only the open eye differs.
 */
const lidsOf = (open: Id, ...sides: readonly Side[]): Lids => [eyes(open, ...sides), eyes('_229', ...sides), eyes('_230', ...sides)];
/**
 * The same three steps made from clips defined by name instead of pictures laid out in place.
 */
const clips = (open: ClipName, half: ClipName, shut: ClipName): Lids => [[{ of: open }], [{ of: half }], [{ of: shut }]];

/**
 * Each step lasts until the next key: open on 0 to 7, half on 8 to 10, shut on 11 to 15, half on
 * 16 and 17, then open to the end at 39.
 */
const blinking = ([open, half, shut]: Lids) => loop(40, { 0: open, 8: half, 11: shut, 16: half, 18: open });
/**
 * The tear is passed as `over`, so it stays on all 43 frames and in front of the lids.
 */
const weeping = ([open, half, shut]: Lids, tear: SymbolName) =>
  loop(43, { 0: open, 8: half, 14: shut, 20: half, 26: open }, [{ of: tear }]);
/**
 * Both eyes at once, for the small dolls. HALF and SHUT also serve the calm pair in `Symbol204`
 * and `Symbol205`.
 */
const [WET, HALF, SHUT] = lidsOf('_228', RIGHT, LEFT);

// `doll1n` holds two different arms: frame 0 is the calm arm mirrored for the right, frame 1 the
// arm of the crying doll. The rigs below pick them by number.
define({
  Symbol203: { parts: eyes('_240', RIGHT, LEFT) },
  Symbol204: { parts: HALF },
  Symbol205: { parts: SHUT },
  Symbol12: { parts: eyes('_228', RIGHT) },
  Symbol13: { parts: eyes('_229', RIGHT) },
  Symbol14: { parts: eyes('_230', RIGHT) },
  Symbol19: { parts: eyes('_228', LEFT) },
  Symbol24: { parts: eyes('_229', LEFT) },
  Symbol32: { parts: eyes('_230', LEFT) },
  Symbol11: { parts: [atEye('_231', RIGHT)] },
  Symbol15: { parts: [atEye('_231', LEFT)] },

  doll1neye__Rightside: blinking(lidsOf('_240', RIGHT)),
  doll1neye__Leftside: blinking(lidsOf('_240', LEFT)),
  doll1neye: blinking(clips('Symbol203', 'Symbol204', 'Symbol205')),
  doll1neyecry__Rightside: weeping(clips('Symbol12', 'Symbol13', 'Symbol14'), 'Symbol11'),
  doll1neyecry__Leftside: weeping(clips('Symbol19', 'Symbol24', 'Symbol32'), 'Symbol15'),
  doll1neyecry: loop(40, { 0: WET, 8: HALF, 11: SHUT, 16: HALF, 18: SHUT }, [{ of: 'Symbol11' }, { of: 'Symbol15' }]),

  doll1n11d: only('_225'),
  doll1nface: only('_226'),
  doll1nlips: only('_232'),
  doll1nq: only('_233'),
  doll1n1v: only('_235'),
  doll1n2: only('_239'),
  doll1n: poseSheet(2, [mirrored('_239'), shown('_234')]),
  doll1n1: only('_236'),
  doll1n11: { parts: [mirrored('_236')] },
  doll1n1a: only('_237'),
  doll1n1sd: { parts: [mirrored('_237')] },
});

/* The whole doll. */

/** Turned-down lips alone are too small to be seen: the crying doll wails. */
const WAIL = draw(
  { d: 'M-12 20Q-11 4 0 4T12 20Q11 24 0 22T-12 20Z', fill: '#a52a4c', stroke: '#e0566a', width: 2 },
  { d: 'M-7 21Q0 12 7 21Q0 20 -7 21Z', fill: '#ff9db0' },
);

const NECK = [0, 26] as const;
/**
 * No pivot is given, because hair, lips and eyes are drawn in the same coordinates as the face and
 * turn about the same neck.
 */
const inHead = (of: Bone['of']): Bone => ({ of, joint: NECK, on: 'head' });
/**
 * Limbs are drawn about their own origin, hence the pivot at 0, 0. Joints are measured on the
 * whole doll, even for a foot that hangs on a leg: the foot's y of 145 lies 51 below the leg's 94.
 */
const limb = (of: SymbolName, x: number, y: number): Bone => ({ of, joint: [x, y], pivot: [0, 0] });

/** Left and right are the picture's. */
const BONES = {
  hair: inHead('doll1n11d'),
  lips: inHead('doll1nlips'),
  eyeRight: inHead('doll1neye__Leftside'),
  eyeLeft: inHead('doll1neye__Rightside'),
  armLeft: limb('doll1n2', -21, 40),
  armRight: { ...limb('doll1n', 21, 40), frame: 0 },
  head: { of: 'doll1nface', joint: NECK },
  bodice: { of: 'doll1nq', joint: NECK },
  skirt: { of: 'doll1n1v', joint: NECK },
  footRight: { ...limb('doll1n1sd', 12, 145), on: 'legRight' },
  footLeft: { ...limb('doll1n1a', -12, 145), on: 'legLeft' },
  legLeft: limb('doll1n1', -12, 94),
  legRight: limb('doll1n11', 12, 94),
} satisfies Record<string, Bone>;
type Part = keyof typeof BONES;
/**
 * Front first, in the order of the keys above: hair covers the face, and the feet cover the legs.
 */
const LAYERS = Object.keys(BONES) as Part[];

/**
 * Arms and legs rest at equal and opposite angles, so the calm doll stands symmetrical.
 */
const CALM: Rig<Part> = {
  stands: { x: 0, y: -48, scale: 1.88 },
  bones: BONES,
  layers: LAYERS,
  rest: { armLeft: 36, armRight: -36, legLeft: 3, legRight: -3 },
};

/**
 * The calm bones are spread first and then overridden, so whatever is not named here, such as
 * skirt and legs, stays the same in both moods. The left arm is the same frame as the right,
 * mirrored.
 */
const CRYING: Rig<Part> = {
  ...CALM,
  bones: {
    ...BONES,
    lips: inHead(WAIL),
    eyeRight: inHead('doll1neyecry__Leftside'),
    eyeLeft: inHead('doll1neyecry__Rightside'),
    armLeft: { ...limb('doll1n', -21, 40), frame: 1, mirror: true },
    armRight: { ...limb('doll1n', 21, 40), frame: 1 },
  },
  rest: { ...CALM.rest, head: -3, armLeft: 72, armRight: -112 },
};

/** Small and standing still, with both eyes in one clip. */
const small = (doll: Rig<Part>, scale: number, bothEyes: NonNullable<Performance<Part>['show']>['eyeLeft']) =>
  perform(
    { ...doll, stands: { x: 0, y: (doll.stands.y - 10) * scale, scale: doll.stands.scale * scale } },
    { layers: LAYERS.filter((part) => part !== 'eyeRight'), show: { eyeLeft: bothEyes } },
  );

const ON_THE_SHELF = .199;

define({
  doll111: perform(CALM, {}),
  doll111cry: perform(CRYING, { frames: 20, moves: { 9: { head: 5.7, armLeft: 40, armRight: 40, footLeft: 13, footRight: -22 } } }),
  Symbol165: small(CRYING, .17, { of: 'doll1neyecry', frame: 0 }),
  Symbol147: small(CRYING, .199, { of: 'doll1neyecry', frame: 0 }),
  Symbol166: small(CALM, .17, { of: 'doll1neye', frame: 0 }),
  Symbol150: small(CALM, .199, { of: 'doll1neye' }),

  /** Calm, crying, away. The pad stays, for the doll is put back on its empty place. */
  doll_01ani: {
    frames: 3,
    scripts: { 0: untouchable, 1: takeable, 2: untouchable },
    parts: [
      pad(-34, -48, 68, 102),
      { of: 'doll111', scale: ON_THE_SHELF, on: 0 },
      { of: 'doll111cry', scale: ON_THE_SHELF, on: 1 },
      ...shownOn([0, 1], shadow(0, 48, 46, 12)),
    ],
  },
});
