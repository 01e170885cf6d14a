/** Pimsy from the front in her finished costume: a body for each mood, barefoot and in her shoes. */
import type { ClipDefinition } from '../../../kit/definition.ts';
import { circle, draw } from '../../../kit/drawing.ts';
import { arriving } from '../../../library/arriving.ts';
import { define, type Drawn } from '../../../library/define.ts';
import type { SymbolName } from '../../../library/names.ts';
import { type Body, body, type Figure, type Sway } from '../../figure.ts';
import { FRONT, SWAYS as FRONT_SWAYS } from '../front.ts';
import { MOUTH } from '../mouths.ts';
import { stances } from '../stance.ts';
import { LEGS } from './limbs.ts';
import { FOOT } from './pieces.ts';

const { handLeft, handRight, forearmLeft, forearmRight, armLeft, armRight, mouth, face } = FRONT.parts;

/** It swings from its stud. */
const EARRING = { scale: .8, pivot: [0, -28] } as const;

export const COSTUME = {
  parts: {
    handLeft,
    handRight,
    forearmLeft,
    mouth: { ...mouth, of: 'paintedMouth' },
    ...LEGS,
    /** The bracelet is on this one. */
    forearmRight: { ...forearmRight, of: 'handcopy5', frame: 0 },
    armLeft: { ...armLeft, of: 'babyhand02copyR3_1' },
    armRight: { ...armRight, of: 'Babyhand01copyl3_1' },
    face: { ...face, of: 'Babyface1copy9_1', frame: 0 },
    eyes: { of: 'Eyefrontblinkcopy2', x: 4.3, y: -56.9, scale: 1.387 },
    /** A shimmer that stays when she blinks: the green itself is in her eyes' clip. */
    lids: { of: 'eyel', x: -1.4, y: -63.2, alpha: .1 },
    earringLeft: { of: 'earrings', x: -85, y: -13, ...EARRING },
    earringRight: { of: 'earrings', x: 85, y: -13, ...EARRING },
    necklace: { of: 'neckless', x: -.5, y: 39, scale: [.7, .66] },
    dress: { of: 'swimdress01copy2', x: -.1, y: 64.4, scale: .99 },
    skirt: { of: 'tulle1', x: 0, y: 155.1 },
    fan: { of: 'PEFAN', x: 2.6, y: 38.1, scale: 1.615, turn: 2.2 },
    /** Both legs with their shoes. */
    legs: { of: 'LEGBOTHBLUE', x: -4.5, y: 205.8 },
  },
  head: ['lids', 'eyes', 'mouth', 'face', 'earringLeft', 'earringRight'],
  neck: FRONT.neck,
  longHair: { of: 'hairBehind', heads: ['Babyface1copy9_1', 'Babyface1ponycopy'], before: 'fan' },
} satisfies Figure<string>;

export type CostumePart = keyof typeof COSTUME.parts;

/** How she leans and lifts her arms in it. */
export const { stance, stand } = stances(
  COSTUME,
  ['lids', 'eyes', 'mouth', 'face', 'earringLeft', 'earringRight'],
  ['necklace', 'dress', 'skirt'],
);

export const costumeBody = (plan: Body<CostumePart>) => body(COSTUME, plan);

/** For poses with her arms out: all that lies in front of skirt and dress. */
export const HANDS_AND_HEAD = [
  'handLeft',
  'handRight',
  'forearmLeft',
  'forearmRight',
  'lids',
  'eyes',
  'mouth',
  'earringLeft',
  'earringRight',
  'face',
  'necklace',
] as const satisfies readonly CostumePart[];

const LOOK = ['eyes', 'mouth', 'earringRight', 'earringLeft', 'face'] as const;
const ARMS = ['armRight', 'armLeft'] as const;
const BAREFOOT = ['shinRight', 'footRight', 'shinLeft', 'thighRight', 'thighLeft', 'footLeft'] as const;
/** In shoes, for bodies that keep their legs still. */
export const STANDING = [
  'shinRight',
  'shinLeft',
  'shoeRight',
  'shoeLeft',
  'footRight',
  'footLeft',
  'thighRight',
  'thighLeft',
] as const satisfies readonly CostumePart[];

/** She breathes as in her everyday dress, and the costume goes along. */
const rising: Sway<CostumePart> = {
  ...FRONT_SWAYS.rising,
  skirt: { y: -.7, scale: [1, 1.01] },
  fan: { x: .1, y: -1.4, scale: [1.615, 1.64], turn: -.1 },
};

const SWAYS = {
  calm: {
    ...FRONT_SWAYS.calm,
    earringRight: { turn: -12.5 },
    earringLeft: { turn: -9.3 },
    necklace: .5,
  },
  tense: { ...rising, forearmLeft: 1, forearmRight: 1, necklace: 1.2 },
  happy: { ...rising, necklace: 1.8 },
  sobbing: {
    ...FRONT_SWAYS.sobbing,
    necklace: { x: -.2, y: -2 },
    dress: { y: -2.4, scale: [.99, 1] },
    skirt: { y: -1, scale: [1, 1.02] },
    fan: { x: .2, y: -4, scale: [1.615, 1.69], turn: -.1 },
  },
  laughing: {
    tilt: 1.5,
    head: [-.3, -2.1],
    mouth: { y: .6, scale: [.966, .97] },
    earringRight: { turn: -9 },
    earringLeft: { turn: -9 },
    necklace: { x: -.2, y: -1 },
    handLeft: 1.4,
    handRight: 1.4,
    forearmLeft: .7,
    forearmRight: .7,
    armLeft: 1.2,
    armRight: 1.2,
    dress: 1.2,
    skirt: { y: -1, scale: [1, 1.02] },
    fan: { x: .1, y: -2.7, scale: [1.615, 1.67], turn: -.1 },
  },
} satisfies Record<string, Sway<CostumePart>>;

const normal = (legs: readonly CostumePart[]): Body<CostumePart> => ({
  layers: [
    'necklace',
    'handLeft',
    'handRight',
    'forearmLeft',
    'forearmRight',
    'lids',
    ...LOOK,
    'skirt',
    'dress',
    ...ARMS,
    'fan',
    ...legs,
  ],
  sway: SWAYS.calm,
});

const tense = (legs: readonly CostumePart[]): Body<CostumePart> => ({
  layers: [
    'lids',
    'necklace',
    ...LOOK,
    'handRight',
    'handLeft',
    'forearmRight',
    'skirt',
    'forearmLeft',
    'dress',
    ...ARMS,
    ...legs,
    'fan',
  ],
  rest: { eyes: { of: 'Babyst4tense_Rightside_T2_Wid_De' }, mouth: { frame: MOUTH.tense } },
  sway: SWAYS.tense,
});

const sobbing = (
  legs: readonly CostumePart[],
  rest?: Body<CostumePart>['rest'],
): Body<CostumePart> => ({
  layers: [
    'necklace',
    'lids',
    ...LOOK,
    'handLeft',
    'handRight',
    'forearmRight',
    'forearmLeft',
    'skirt',
    'dress',
    ...ARMS,
    'fan',
    ...legs,
  ],
  rest: { eyes: { of: 'Babycrysobing__Rightside_Wid_De' }, mouth: { frame: MOUTH.tense, scale: [1.014, 1.036] }, ...rest },
  beat: [9, 18],
  sway: SWAYS.sobbing,
});

/** Its tip turns rosy when she is merry. */
export const ROSY_NOSE = { of: 'nose01', x: -.6, y: -24, with: 'head' } as const;

const ARMS_OUT = stand({ head: -2, left: [22, 72], right: [24, 78] });

const cheering = (before: readonly Drawn[], legs: readonly CostumePart[], fan: Partial<Drawn> = {}): Body<CostumePart> => ({
  layers: [...before, ...HANDS_AND_HEAD, 'skirt', 'dress', ...ARMS, ...legs, 'fan'],
  rest: { ...ARMS_OUT, mouth: { ...ARMS_OUT.mouth, frame: MOUTH.laughing, scale: [.966, .801] }, fan },
  beat: [5, 10],
  sway: SWAYS.laughing,
});

/** How she stands on the stage, whatever her face shows. */
export const AT_EASE = normal(['shinRight', 'shoeRight', 'footRight', 'shinLeft', 'thighRight', 'thighLeft', 'shoeLeft']);

/** After one breath presses go through her, to her hit area. */
export const watching = (plan: Body<CostumePart>): ClipDefinition<SymbolName> => ({
  ...costumeBody({
    ...plan,
    rest: { eyes: { of: 'Babyst4happycopy' }, mouth: { frame: MOUTH.laughing }, ...plan.rest },
    sway: SWAYS.happy,
  }),
  scripts: { 24: (me) => void (me.mouseEnabled = me.mouseChildren = false) },
});

/** Hearts that pop up over her head and float away, clear of her face and of her friends'. */
export const HEARTS: readonly Drawn[] = [
  { of: 'Heart001', x: -96, y: -190, scale: .9, turn: 6 },
  { of: 'Heart001', x: 96, y: -180, scale: 1, turn: -6, mirror: true },
  { of: 'Heart001', x: -30, y: -226, scale: .7, turn: 24 },
  { of: 'Heart001', x: 30, y: -226, scale: .8, turn: -20, mirror: true },
];

define({
  bodyBabynormalwithfan: costumeBody(normal(BAREFOOT)),
  bodyBabynormalwithshoe: costumeBody(AT_EASE),
  bodyBabywatchtensefan: costumeBody(tense(BAREFOOT)),
  bodyBabywatchtenseshoe: costumeBody(
    tense(['shinRight', 'shoeRight', 'shinLeft', 'thighRight', 'thighLeft', 'shoeLeft', 'footRight', 'footLeft']),
  ),
  bodyBabysobbingfan: costumeBody(sobbing(BAREFOOT)),
  bodyBabysobbingshoe: costumeBody(sobbing(['shinRight', 'shoeRight', 'shinLeft', 'thighRight', 'thighLeft', 'footRight', 'shoeLeft'], {
    thighRight: { x: 51.1, y: 111 },
    thighLeft: { x: -36, y: 111 },
  })),
  /** Like a peacock she spreads her fan, as wide as it will go. */
  fanSpreading: arriving({ of: 'PEFAN', x: FOOT[0], y: FOOT[1], pivot: FOOT }, { 8: { scale: [1.3, 1.76] }, 14: { scale: [1.24, 1.66] } }),
  bodyBabylaughwithfanfinallaugh: costumeBody(cheering(HEARTS, STANDING, { of: 'fanSpreading' })),
  /** Merry in the cage, and at the victory dance. */
  bodyBabylaughwithfan: costumeBody(cheering([ROSY_NOSE], ['legs', 'thighRight', 'thighLeft'])),
  bodyBabyhappywithfan: watching({ ...normal(['legs', 'thighRight', 'thighLeft']), rest: { forearmRight: { frame: 1 } } }),
  nose01: {
    parts: [{
      of: draw({
        d: circle(0, 0, 7.8),
        fill: { radial: [0, 2, 0, 0, 0, 7.8], stops: [[0, 'rgba(255,140,140,0.4)'], [1, 'rgba(255,190,170,0)']] },
      }),
      scale: [1, .6],
    }],
  },
});

const SMALL = { scale: [.145, .111], skew: [-21, -30.4] } as const;
const GONE = { x: -161, y: -243.3, scale: [.14, .11], skew: [-51, -49.1], alpha: 0 } as const;
define({
  Mc_Baloon11: { parts: [{ of: '_93', x: -80, y: -45.2, scale: .871 }] },
  /** Two hearts, one after the other. */
  Heart001: {
    frames: 83,
    parts: [
      {
        of: 'Mc_Baloon11',
        x: -1,
        y: .7,
        ...SMALL,
        on: [10, 82],
        filter: { box: [-82, -47, 156, 147], hue: -3, saturation: 19 },
        glide: {
          10: 'rest',
          31: { x: -30.9, y: -42.1, scale: [.26, .2], skew: [-64, -61.3] },
          51: { x: -100.3, y: -81, scale: [.28, .22], skew: [-46.7, -43.1] },
          69: { x: -96.8, y: -167.8, scale: [.28, .22], skew: [9.5, 2.6], alpha: .512 },
          82: GONE,
        },
      },
      {
        of: 'Mc_Baloon11',
        x: -1,
        y: .7,
        ...SMALL,
        glide: {
          20: { x: -50.3, y: -50.6, scale: [.26, .2], skew: [-64, -61.3] },
          43: { x: -106.6, y: -116.7, scale: [.42, .33], skew: [-1.7, -4.1] },
          62: { x: -101.5, y: -193.4, scale: [.28, .22], skew: [-11.5, -17.3], alpha: .512 },
          82: GONE,
        },
      },
    ],
  },
});
