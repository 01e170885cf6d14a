/** Pimsy in her finished costume: a body for each mood, barefoot and in her shoes. */
import type { ClipDefinition } from '../../../kit/definition.ts';
import { circle, draw } from '../../../kit/drawing.ts';
import { arriving } from '../../../library/arriving.ts';
import { define, type Drawn } from '../../../library/define.ts';
import type { SymbolName } from '../../../library/names.ts';
import { letPressesThrough } from '../../../library/props.ts';
import { act, type Body, type Sway } from '../../figure.ts';
import { SWAYS as FRONT_SWAYS } from '../front.ts';
import { HEARTS } from '../hearts.ts';
import { MOUTH } from '../mouths.ts';
import { COSTUME, costumeBody, type CostumePart, stand } from './figure.ts';
import { FOOT } from './pieces.ts';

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

/**
 * Layers are listed front first, so the face comes last here and the eyes, mouth and earrings lie
 * on it. The lids stay out because the necklace slips between them and the eyes in `tense`.
 */
const LOOK = ['eyes', 'mouth', 'earringRight', 'earringLeft', 'face'] as const;
/**
 * Upper arms alone, which go behind the dress. Each body places hands and forearms itself, since
 * their order changes with the mood.
 */
const ARMS = ['armRight', 'armLeft'] as const;
/**
 * Leaves out `shoeLeft` and `shoeRight`, which stand exactly where the feet do and differ from
 * them only in their frame, 4 instead of 3.
 */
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

/**
 * Later keys win over what is spread in before them. Places and turns are added to the rest, but
 * the fan's scales are whole values that start from its 1.615 in `COSTUME`, so a new rest scale
 * has to be carried over here and into `rising`.
 */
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

/**
 * The legs come from the caller, so one order serves bare feet, shoes and the legs in one piece.
 * They lie behind the fan here.
 */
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

/**
 * The left forearm goes behind the skirt and the right one before it. Unlike in `normal`, the legs
 * lie in front of the fan.
 */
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

/**
 * `rest` is spread in last and replaces whole entries: a caller who passes `mouth` must repeat its
 * frame and scale. In her shoes she uses it to set the right thigh at 51.1, 111 instead of 45,
 * 118.6.
 */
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

/**
 * `stand` works out places for the whole pose, the mouth on the tilted head included.
 */
const ARMS_OUT = stand({ head: -2, left: [22, 72], right: [24, 78] });
/**
 * Both arms go further than in `ARMS_OUT`, on the left 32 and 92 against 22 and 72. It is the
 * height of the final laugh.
 */
const WAVING = stand({ left: [32, 92], right: [34, 98] });

/**
 * `before` lies in front of everything, even her hands. The mouth copies its place from `ARMS_OUT`
 * before it gets its own frame and scale, or it would lose the head's tilt. An empty `fan` leaves
 * the one in `COSTUME` as it is.
 */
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
  scripts: { 24: letPressesThrough },
});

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
  bodyBabylaughwithfanfinallaugh: act(COSTUME, {
    ...cheering(HEARTS, STANDING, { of: 'fanSpreading' }),
    frames: 11,
    poses: { 5: { ...SWAYS.laughing, tilt: 4, to: WAVING }, 10: 'rest' },
  }),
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
