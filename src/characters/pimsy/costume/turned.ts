/** Pimsy in her costume turned to the side: still poses of her dance. */
import { define, type Drawn, picture } from '../../../library/define.ts';
import { body, type Figure } from '../../figure.ts';
import { standing } from '../../joints.ts';
import { MOUTH } from '../mouths.ts';
import { SIDE } from '../side.ts';
import { COSTUME } from './figure.ts';
import { eyeAt, SPREAD_FAN } from './pieces.ts';

/**
 * This place is also the origin of `legfull01_1`: the shift by 21 and -187 there brings the shin
 * to 0, 0. If it moves, that shift and the place of `legNear` must follow.
 */
export const SHIN: Drawn = { of: 'B_leg2copy', frame: 0, x: -21, y: 187 };
export const THIGH: Drawn = { of: 'B_leg1copy', frame: 0, x: -20, y: 152, turn: -48 };
/** The shoe picture, and the bare foot in it. */
const SHOE: Drawn = { of: '_348', x: -25, y: 209, scale: [.558, .545], turn: 1.3, centred: true };
/**
 * One unit to the right of the shoe and level with it. It is listed after SHOE wherever both are
 * used, which puts it behind the shoe.
 */
const FOOT_IN_SHOE: Drawn = { of: '_283', x: -24, y: 209, scale: .578, turn: 22, centred: true };
/**
 * How far the near leg stands to the right of the far one, which is the same drawing: -21 + 42
 * puts its shin at x 21.
 */
const NEAR_LEG = 42;

/**
 * Each row gives a pair: the second lies 26 to the right and .5 lower, is larger and tilts the
 * other way. The first row yields places -19, -37.5 and 7, -37.
 */
const DRESS_EYES = ([[-19, -37.5], [-20, -25.5], [-21, -13.5]] as const)
  .flatMap(([x, y]) => [eyeAt(x, y, .16, -6), eyeAt(x + 26, y + .5, .199, 5)]);
const BUTTONS: readonly Drawn[] = [-34, -24.5, -15].map((y) => ({ of: 'but_1', x: -7, y, scale: 1.171 }));
/**
 * The row sags in the middle, where y is greatest, and each piece turns against its distance from
 * the centre to follow the curve: x -46 gives a turn of 16.1, x 41 one of -14.35. The third number
 * is a scale before the common factor 1.4, so .186 becomes about .26.
 */
const RIM = ([[-46, 18, .186], [-30, 22.5, .22], [-12, 25, .232], [7, 25, .232], [25, 22.5, .226], [41, 18, .2]] as const)
  .map(([x, y, scale]) => eyeAt(x, y, scale * 1.4, -x * .35));

// The two leg drawings appear on frame 0 alone, which is why SHIN and THIGH hold `frame: 0`. In
// the gown, as in the layers of a body, what is listed first lies in front. The `!` in
// `legfull01_1` relies on all four leg pieces having an x and a y.
define({
  B_leg1copy: { frames: 3, parts: [{ of: '_287', x: 4.2, y: -29.8, scale: [.643, .545], skew: [46.4, 51], on: 0 }] },
  B_leg2copy: { frames: 3, parts: [{ of: '_376', x: -19, y: -19.8, scale: .684, on: 0 }] },
  legfull01_1: { parts: [SHIN, THIGH, SHOE, FOOT_IN_SHOE].map((part) => ({ ...part, x: part.x! + 21, y: part.y! - 187 })) },
  bhair012copy: { parts: [{ of: '_373', x: -4, y: -59, scale: [1.42, .92], centred: true }, { of: '_329', scale: .926, centred: true }] },
  earringsASA: picture('_85', { x: -8.8, y: -14.8, scale: .267 }),
  ribbon: picture('_358', { x: -84.3, y: -62.3 }),
  Baby34Dressgowncopy: {
    parts: [
      ...RIM,
      { of: 'skirtTulle', x: -2.4, y: -72, scale: .629 },
      ...BUTTONS,
      ...DRESS_EYES,
      { of: '_375', x: -33.2, y: -59.6, scale: .672 },
    ],
  },
});

/**
 * Places shared by both dancing bodies. A part spread from SIDE or COSTUME keeps what is not named
 * after the spread, so the order inside each object matters. `head` lists what tilts about the
 * neck; the necklace is left out and stays with the body. The near leg is one clip, the far leg
 * four separate parts.
 */
export const COSTUME_SIDE = {
  parts: {
    lids: { of: 'eyel', x: -19.6, y: -62.6, scale: .94 },
    sleeve: { of: '_286', x: 39, y: 41, scale: [.62, .6], turn: -24, centred: true },
    upperNear: { of: '_374', x: 46.3, y: 53.1, scale: [.62, .815], turn: -28.4, centred: true },
    paintNear: { of: 'tatto', x: 32, y: -11, turn: -16 },
    paintFar: { of: 'tatto', x: -64, y: -12, scale: [.55, .9], turn: 12 },
    /** Held open: a blink would leave the green of her lids behind. */
    eyeFar: { ...SIDE.parts.eyeFar, of: 'Eyebkinkwatch', frame: 0 },
    eyeNear: { ...SIDE.parts.eyeNear, of: 'Eyeblinkwacth1', frame: 0 },
    hair: { of: 'bhair012copy', x: 8, y: -72, scale: [.97, 1.1] },
    mouth: { of: 'paintedMouth', frame: MOUTH.laughing, x: -21, y: -6, scale: [.86, .9], turn: 3 },
    earringNear: { of: 'earringsASA', x: 72, y: 8, scale: 1.75 },
    face: SIDE.parts.face,
    earringFar: { of: 'earringsASA', x: -70, y: 20, scale: [1.3, 1.6], mirror: true },
    hairBehind: { of: 'hairBehind', x: 8, y: -81.5, scale: [.95, .966] },
    necklace: { ...COSTUME.parts.necklace, x: -9, y: 37, scale: [.66, .66] },
    handNear: { ...SIDE.parts.handNear, x: 45, y: 108 },
    forearmNear: { of: 'handcopy5', frame: 0, x: 56, y: 71.1, turn: 16, pivot: [-.1, -26.7], mirror: true },
    armNear: { ...SIDE.parts.armNear, frame: 5, scale: [1, 1.02], turn: -11 },
    gown: { of: 'Baby34Dressgowncopy', x: -1, y: 119, scale: 1.59 },
    torso: { ...SIDE.parts.torso, x: 11, scale: [.92, 1.184] },
    handFar: { ...SIDE.parts.handFar, frame: 14 },
    forearmFar: { ...SIDE.parts.forearmFar, of: 'bhand' },
    sleeveFar: { of: '_286', x: -36, y: 41, scale: [.56, .6], turn: 14, centred: true, mirror: true },
    armFar: { of: 'barm', frame: 4, x: -32, y: 32, scale: [1, 1.15], turn: 17.9, pivot: [-.1, -26.8] },
    legNear: { of: 'legfull01_1', x: -21 + NEAR_LEG, y: 187 },
    thighFar: THIGH,
    footFar: FOOT_IN_SHOE,
    shoeFar: SHOE,
    shinFar: SHIN,
    fan: { ...COSTUME.parts.fan, ...SPREAD_FAN, x: 22, scale: [1.72, SPREAD_FAN.scale] },
  },
  head: ['lids', 'paintNear', 'paintFar', 'eyeFar', 'eyeNear', 'hair', 'mouth', 'earringNear', 'face', 'earringFar', 'hairBehind'],
  neck: SIDE.neck,
} satisfies Figure<string>;

type SidePart = keyof typeof COSTUME_SIDE.parts;
/**
 * The list in the figure is typed as plain strings, so the cast is needed to pass it on as part
 * names. It checks nothing: a name added to `head` has to be matched with `parts` by hand.
 */
const HEAD = COSTUME_SIDE.head as readonly SidePart[];
/**
 * What turns about the elbow. `swung` lists the same pieces again in the shoulder's group, so that
 * a raised arm carries its forearm and hand along.
 */
const FAR = ['handFar', 'forearmFar'] as const;
const NEAR = ['handNear', 'forearmNear'] as const;
/**
 * The near elbow is the place of `forearmNear` in the figure, 56, 71.1; if one moves, the other
 * must too, or the forearm comes off its joint when it bends.
 */
const ELBOWS = { near: [56, 71.1], far: [-43.7, 74.9] } as const;
const SHOULDERS = { near: [35, 33], far: [-33, 33] } as const;

/**
 * Front to back, so the loose hair and the fan come last, behind her. It holds every part but
 * `sleeve` and `upperNear`, which the bodies put before it to cover the rest; a part missing from
 * the layers would not be drawn.
 */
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

/**
 * Kept apart because the second body builds its new forearms on these turns. The near side is
 * negated in `swung`, since outwards is anticlockwise there: the near arm turns by -30 at the
 * shoulder and its forearm by -56 at the elbow, while the far arm turns by +50.
 */
const SECOND = swung(-2.3, [30, 56], [50, -4]);

// In the second body the forearms get other drawings, so the pivot and scale change with them.
// Keys set to `undefined` are needed to cancel the frame, mirror and skew that the spread brings
// in. The 16 taken from the near turn equals the turn `forearmNear` has in the figure.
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
        scale: [.485, .5],
        skew: [16, -164],
        pivot: [-.4, -32],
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
