/** Pimsy in her costume turned to the side, turned away and from behind: the still poses of her dance. */
import { define, type Drawn, picture } from '../../../library/define.ts';
import { body, type Figure } from '../../figure.ts';
import { standing } from '../../joints.ts';
import { MOUTH } from '../mouths.ts';
import { SIDE } from '../side.ts';
import { COSTUME } from './bodies.ts';
import { eyeAt, FEATHERS, FOOT } from './pieces.ts';

const shin: Drawn = { of: 'B_leg2copy', frame: 0, x: -21, y: 187 };
const thigh: Drawn = { of: 'B_leg1copy', frame: 0, x: -20, y: 152, turn: -48 };
/** The shoe picture, and the bare foot in it. */
const shoe: Drawn = { of: '_348', x: -25, y: 209, scale: [.558, .545], turn: 1.3, centred: true };
const foot: Drawn = { of: '_283', x: -24, y: 209, scale: .578, turn: 22, centred: true };
const NEAR_LEG = 42;

const DRESS_EYES = ([[-19, -37.5], [-20, -25.5], [-21, -13.5]] as const).flatMap((
  [x, y],
) => [eyeAt(x, y, .16, -6), eyeAt(x + 26, y + .5, .199, 5)]);
const BUTTONS: readonly Drawn[] = [-32, -22, -12].map((y) => ({ of: 'but_1', x: -7, y, scale: 1.171 }));
const RIM = ([[-44, 22.5, .186], [-28, 27, .22], [-10, 29.5, .232], [9, 29.5, .232], [27, 27, .226], [43, 22.5, .2]] as const)
  .map(([x, y, scale]) => eyeAt(x, y, scale * 1.4, -x * .35));

define({
  B_leg1copy: { frames: 3, parts: [{ of: '_287', x: 4.2, y: -29.8, scale: [.643, .545], skew: [46.4, 51], on: 0 }] },
  B_leg2copy: { frames: 3, parts: [{ of: '_376', x: -19, y: -19.8, scale: .684, on: 0 }] },
  legfull01_1: { parts: [shin, thigh, shoe, foot].map((part) => ({ ...part, x: part.x! + 21, y: part.y! - 187 })) },
  bhair012copy: { parts: [{ of: '_373', x: -4, y: -59, scale: [1.42, .92], centred: true }, { of: '_329', scale: .926, centred: true }] },
  earringsASA: picture('_85', { x: -8.8, y: -14.8, scale: .267 }),
  ribbon: picture('_358', { x: -84.3, y: -62.3 }),
  Baby34Dressgowncopy: {
    parts: [...RIM, { of: 'skirtTulle', y: -67.6, scale: .629 }, ...BUTTONS, ...DRESS_EYES, {
      of: '_375',
      x: -33.2,
      y: -59.6,
      scale: .672,
    }],
  },
});

export const COSTUME_SIDE = {
  parts: {
    lids: { of: 'eyel', x: -19.6, y: -62.6, scale: .94 },
    sleeve: { of: '_286', x: 39, y: 41, scale: [.62, .6], turn: -24, centred: true },
    upperNear: { of: '_374', x: 46.3, y: 53.1, scale: [.62, .815], turn: -28.4, centred: true },
    paintNear: { of: 'tatto', x: 32, y: -11, turn: -16 },
    paintFar: { of: 'tatto', x: -64, y: -12, scale: [.55, .9], turn: 12 },
    eyeFar: { ...SIDE.parts.eyeFar, of: 'Eyebkinkwatch' },
    eyeNear: { ...SIDE.parts.eyeNear, of: 'Eyeblinkwacth1' },
    hair: { of: 'bhair012copy', x: 8, y: -72, scale: [.97, 1.1] },
    mouth: { of: 'paintedMouth', frame: MOUTH.laughing, x: -21, y: -6, scale: [.86, .9], turn: 3 },
    earringNear: { of: 'earringsASA', x: 72, y: 8, scale: 1.75 },
    face: SIDE.parts.face,
    earringFar: { of: 'earringsASA', x: -70, y: 20, scale: [1.3, 1.6], mirror: true },
    hairBehind: { of: 'hairBehind', x: 8, y: -81.5, scale: [.95, .966] },
    necklace: { ...COSTUME.parts.necklace, x: -9, y: 37, scale: [.66, .66] },
    handNear: { ...SIDE.parts.handNear, x: 45, y: 108 },
    forearmNear: { of: 'handcopy5', frame: 0, x: 56, y: 71.1, turn: 16, pivot: [-.1, -26.7], mirror: true },
    armNear: { ...SIDE.parts.armNear, frame: 5 },
    gown: { of: 'Baby34Dressgowncopy', x: -1, y: 119, scale: 1.59 },
    torso: { ...SIDE.parts.torso, x: 11, scale: [.92, 1.184] },
    handFar: { ...SIDE.parts.handFar, frame: 14 },
    forearmFar: { ...SIDE.parts.forearmFar, of: 'bhand' },
    sleeveFar: { of: '_286', x: -36, y: 41, scale: [.56, .6], turn: 14, centred: true, mirror: true },
    armFar: { of: 'barm', frame: 4, x: -32, y: 32, scale: [1, 1.15], turn: 17.9, pivot: [-.1, -26.8] },
    legNear: { of: 'legfull01_1', x: -21 + NEAR_LEG, y: 187 },
    thighFar: thigh,
    footFar: foot,
    shoeFar: shoe,
    shinFar: shin,
    fan: { ...COSTUME.parts.fan, x: 22, scale: [1.42, 1.615] },
  },
  head: ['lids', 'paintNear', 'paintFar', 'eyeFar', 'eyeNear', 'hair', 'mouth', 'earringNear', 'face', 'earringFar', 'hairBehind'],
  neck: SIDE.neck,
} satisfies Figure<string>;

type SidePart = keyof typeof COSTUME_SIDE.parts;
const HEAD = COSTUME_SIDE.head as readonly SidePart[];
const FAR = ['handFar', 'forearmFar'] as const;
const NEAR = ['handNear', 'forearmNear'] as const;
const ELBOWS = { near: [56, 71.1], far: [-43.7, 74.9] } as const;
const SHOULDERS = { near: [35, 33], far: [-33, 33] } as const;

const DANCING = [
  'paintNear',
  'paintFar',
  'eyeFar',
  'eyeNear',
  'lids',
  'earringNear',
  'hair',
  'mouth',
  'face',
  'earringFar',
  'necklace',
  'handNear',
  'forearmNear',
  'armNear',
  'gown',
  'torso',
  'handFar',
  'forearmFar',
  'sleeveFar',
  'armFar',
  'legNear',
  'shinFar',
  'thighFar',
  'shoeFar',
  'footFar',
  'hairBehind',
  'fan',
] as const satisfies readonly SidePart[];

/** Degrees outwards and up, as in the poses from the front; the head tilts about the neck. */
const swung = (head: number, near: readonly [arm: number, forearm: number], far: readonly [arm: number, forearm: number]) =>
  standing(
    COSTUME_SIDE,
    [NEAR, ELBOWS.near, -near[1]],
    [[...NEAR, 'armNear', 'sleeve', 'upperNear'], SHOULDERS.near, -near[0]],
    [FAR, ELBOWS.far, far[1]],
    [[...FAR, 'armFar', 'sleeveFar'], SHOULDERS.far, far[0]],
    [HEAD, COSTUME_SIDE.neck, head],
  );

const SECOND = swung(-2.3, [30, 56], [50, -4]);

define({
  bodyBaby34watchtablecopy: body(COSTUME_SIDE, {
    layers: ['sleeve', 'upperNear', ...DANCING],
    rest: swung(-4, [32, 52], [52, 0]),
  }),
  /** Seen mirrored: the bracelet is on the other arm. */
  bodyBaby34watchtablecopy3: body(COSTUME_SIDE, {
    layers: ['sleeve', 'upperNear', ...DANCING],
    rest: {
      ...SECOND,
      forearmNear: {
        ...SECOND.forearmNear,
        of: '_8',
        frame: undefined,
        centred: true,
        scale: [.485, .536],
        skew: [9.1, -170.1],
        pivot: [-.4, -56],
        mirror: undefined,
        turn: SECOND.forearmNear!.turn! - 16,
      },
      forearmFar: {
        ...SECOND.forearmFar,
        of: 'handcopy5',
        scale: [.785, 1.1],
        skew: undefined,
        pivot: [-.1, -26.7],
        turn: SECOND.forearmFar!.turn! + 36,
      },
    },
  }),
});

/** The fan from behind: two rows of feathers, clasped at the foot. */
const CLASPED = [-1, 41] as const;
const { fan, armLeft, armRight, forearmLeft, forearmRight } = COSTUME.parts;
/** How she is seen from behind, whether she dances or is being dressed. The fan turns about its foot. */
export const BEHIND = {
  bow: { of: 'ribbon', x: 6, y: 104, scale: .8 },
  fan: { of: 'PEFANcopy', x: 0, y: 117, scale: fan.scale, pivot: FOOT },
  head: { of: 'fdfsd', x: .3, y: -87.6, scale: 1.115 },
} as const satisfies Record<string, Drawn>;
const legBehind = { parts: [{ ...shin, x: 0, y: 0 }, { ...thigh, x: 1, y: -35 }] };
const HEELS = { x: 22, y: 214, scale: .75 } as const;

define({
  PEFANcopy: {
    parts: [
      { of: 'Bitmap31_1', x: -29.4, y: 16 },
      ...[0, -48, 48, -72, 72].map((turn): Drawn => ({
        of: 'PECOCKP',
        x: CLASPED[0],
        y: CLASPED[1],
        scale: .451,
        turn,
        pivot: [-2.2, 100.6],
      })),
      { ...FEATHERS, x: -.3, y: -12.8, scale: 1.102 },
    ],
  },
  fdfsd: { parts: [{ of: '_367_1', x: -99.1, y: -90, scale: .916 }, { of: 'bandBehind', y: 80, scale: .897 }] },
  c_fingercopy: { frames: 13, parts: [{ of: '_9', x: 16.3, y: -12.1, scale: .536, mirror: true, on: 0 }] },
  legfull01copy: legBehind,
  legfull01copy2: legBehind,
  Baby34Dressgowncopy3: {
    parts: [{ of: 'tulle1', x: -5.8, y: 22.2, scale: .654 }, { of: '_375', x: -31.5, y: -61.9, scale: [.697, .71], skew: [3.4, -2.1] }],
  },

  bodyBabybacknormal1copy3: {
    frames: 20,
    parts: [
      BEHIND.bow,
      BEHIND.fan,
      BEHIND.head,
      { of: 'swimdress01copy', x: .1, y: 49.5, scale: [.99, .65], mirror: true },
      { of: 'tulle1', x: 0, y: 155.1 },
      { of: 'c_fingercopy', frame: 0, x: -57, y: 84 },
      { of: 'c_fingercopy', frame: 0, x: 57, y: 84, mirror: true },
      armRight,
      { of: '_370', x: 57, y: 96, scale: .297, centred: true },
      { ...forearmRight, of: '_8', frame: undefined, scale: .494, pivot: [23, 4] },
      armLeft,
      forearmLeft,
      { of: 'legfull01copy', x: 21, y: 187, mirror: true },
      { of: '_380', ...HEELS, centred: true },
      { of: '_380', ...HEELS, x: -HEELS.x, centred: true, mirror: true },
      { of: 'legfull01copy2', x: -21, y: 187 },
    ],
  },
  bodyBaby34watchtablecopy2: {
    parts: [
      { ...BEHIND.bow, x: 38, scale: [.66, .8], turn: 4 },
      { ...BEHIND.fan, x: 30, scale: [1.3, 1.6], turn: 5 },
      { of: '_286', x: -36, y: 40, scale: [.5, .6], turn: 40, centred: true, mirror: true },
      { of: '_286', x: 40, y: 40, scale: [.62, .6], turn: -44, centred: true },
      { of: '_378', x: 2, y: -68, scale: [1.19, 1.12], centred: true },
      { of: 'bandBehind', x: -6, y: 3 },
      { of: 'bpaw_1', frame: 3, x: 92, y: 84, scale: 1.17, turn: -70, mirror: true },
      { of: 'bhand', frame: 3, x: 58, y: 62, scale: 1.1, turn: -66, pivot: [-1.9, -25.4] },
      { of: 'Baby34Dressgowncopy3', x: 2, y: 119, scale: 1.56 },
      { of: 'barm', frame: 5, x: 35, y: 34, scale: 1.1, turn: -44, pivot: [-.1, -26.8] },
      { of: '_5', x: 2, y: 78, scale: .74, centred: true },
      { of: '_379', x: -24, y: -62, scale: .98, centred: true },
      { of: 'bpaw_1', frame: 3, x: -92, y: 80, scale: 1.1, turn: 70 },
      { of: 'bhand', frame: 0, x: -58, y: 62, scale: 1.05, turn: 66, pivot: [-1.9, -25.4], mirror: true },
      { of: 'barm', frame: 4, x: -34, y: 34, scale: 1.05, turn: 44, pivot: [-.1, -26.8] },
      { of: '_377', x: 20, y: 214, scale: .56, centred: true },
      { of: '_377', x: -22, y: 212, scale: .56, centred: true },
      { of: '_287', x: 42, y: 118.6, scale: .678, mirror: true },
      { of: '_287', x: -41.1, y: 118.5, scale: .678 },
      { ...COSTUME.parts.shinRight, x: 20 },
      COSTUME.parts.shinLeft,
    ],
  },
});
