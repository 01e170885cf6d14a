/** Pimsy's hands and what they hold. In every drawing the wrist is at the origin and the fingers point down. */
import type { Hand } from '../../../characters/reach.ts';
import { outline, rectangle } from '../../../kit/drawing.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import { type Spot, turned } from '../../../library/geometry.ts';
import type { ClipName } from '../../../library/names.ts';
import { within } from '../../../library/places.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { FINISHED_TOP } from '../things/clothes.ts';
import { pairOfScissors } from '../things/scissors.ts';
import { piece } from './pieces.ts';

/** A drawing of a hand; the other hand takes it mirrored. `slant` is how far its fingers are off straight down. */
export type Grip = Drawn & { drawnAs: 'handLeft' | 'handRight'; slant?: number };

const leftHand = (of: ClipName, frame: number, more: Partial<Grip> = {}): Grip => ({ of, frame, drawnAs: 'handLeft', ...more });
const rightHand = (of: ClipName, frame: number, more: Partial<Grip> = {}): Grip => ({ of, frame, drawnAs: 'handRight', ...more });

export const HANDS = {
  resting: rightHand('c_finger_1', 0, { pivot: [1, -13.1], slant: -9 }),
  flat: rightHand('c_finger_1', 1, { pivot: [2.7, -14.6], scale: 1.15 }),
  fist: leftHand('c_finger_1', 11, { pivot: [-.2, -10], scale: 1.05 }),
  pointing: leftHand('c_finger_1', 14, { pivot: [0, -12], scale: 1.2 }),
  spread: leftHand('c_finger_1', 18, { pivot: [-1.6, -10.8], scale: 1.25 }),
  glue: leftHand('c_fingercopy6', 0),
  turquoiseDrop: leftHand('c_fingercopy6', 1),
  emptied: leftHand('c_fingercopy6', 2),
  blueDrop: leftHand('c_fingercopy6', 3),
  eye: leftHand('c_fingercopy6', 4),
  feather: leftHand('c_fingercopy6', 5),
  openScissors: leftHand('c_fingercopy2_1', 0),
  shutScissors: leftHand('c_fingercopy2_1', 1),
  top: leftHand('c_fingercopy7', 0),
  paper: rightHand('c_fingercopy5', 4),
  halfCut: rightHand('c_fingercopy5', 2),
  fringe: rightHand('c_fingercopy5', 5),
  script: rightHand('bpawcopy3', 4),
} satisfies Record<string, Grip>;

/** The hand that holds a liner while it is cut, the drop that is left of it, and nothing. */
export const cuttingHand = (sheet: ClipName) => ({ liner: rightHand(sheet, 0), drop: rightHand(sheet, 1), emptied: rightHand(sheet, 3) });

/** Where a thing's middle, or its working end, lies in the hand; and the hand's turn at which the thing is level. */
export interface Hold {
  at: Spot;
  level: number;
}

export const HOLDS = {
  liner: { at: [0, 54], level: 45 },
  cutGold: { at: [0, 49], level: 90 },
  cutTurquoise: { at: [0, 43], level: 90 },
  cutBlue: { at: [0, 36], level: 90 },
  turquoiseDrop: { at: [3, 34], level: -32 },
  blueDrop: { at: [2, 29], level: -32 },
  eye: { at: [4, 40], level: -48 },
  paper: { at: [0, 56], level: 180 },
  top: { at: [0, 20], level: 140 },
  nozzle: { at: [-56, 59], level: -85 },
} satisfies Record<string, Hold>;

/** The hand that has what it holds at the given point. */
export function bringing({ at, level }: Hold, { x, y }: { x: number; y: number }, turn = level): Hand {
  const [right, down] = turned(at, [0, 0], turn);
  return { x: x - right, y: y - down, turn };
}

/** The other way round: where a hand has what it holds. */
export function heldBy({ at, level }: Hold, { x, y, turn }: Hand) {
  const [right, down] = turned(at, [0, 0], turn);
  return { x: x + right, y: y + down, turn: turn - level };
}

const lyingIn = ({ at: [x, y], level }: Hold, thing: Drawn): Drawn => ({ centred: true, ...thing, x, y, turn: (thing.turn ?? 0) - level });

const BACK: Drawn = { of: 'c_finger_1', frame: 0, pivot: [1, -13.1], turn: -9, mirror: true };
const FINGERTIPS: Drawn = { of: '_210', pivot: [26, 0], y: 11, scale: .538 };
const WRAPPING: Drawn = { of: '_222', x: -12.5, y: -6, scale: .5 };

/** Under her fingers, which throw a little shadow on it. */
const inLeft = (...things: Drawn[]): Drawn[] => [FINGERTIPS, BACK, ...things];
const inRight = (...things: Drawn[]): Drawn[] => [{ ...FINGERTIPS, mirror: true }, { ...BACK, turn: 9, mirror: undefined }, ...things];

/** Held up, a flat liner is seen to be round. */
const cut = (liner: Drawn, hold: Hold, drop: Drawn) => ({
  0: inRight(lyingIn(HOLDS.liner, liner)),
  1: inRight(lyingIn(hold, drop)),
  3: inRight(),
});

const sheet = (of: '_219' | '_220') => lyingIn(HOLDS.paper, { of, scale: [.95, 1.02] });
/** Of the sheet in her hand: the side that the scissors come to last. */
const UNCUT_HALF = outline(rectangle(-40, 0, 40, 110));

/** Where she takes the top, from its middle. */
export const STRAP = { x: 27, y: -46 };

const SNIPPING: Drawn = { of: '_206', x: -18, y: -6, scale: .52 };
const scissors = (open: number, on: Drawn['on']): Drawn[] =>
  pairOfScissors(open, { x: 1, y: 50, turn: 180, scale: .35 }).map((part) => ({ ...part, on }));

define({
  c_fingercopy6: poseSheet(6, [
    [WRAPPING, { of: '_200', pivot: [43, 4], x: HOLDS.nozzle.at[0], y: HOLDS.nozzle.at[1], scale: .54, turn: 233 }, FINGERTIPS],
    inLeft(lyingIn(HOLDS.turquoiseDrop, { of: '_213', scale: [.81, .89] })),
    inLeft(),
    inLeft(lyingIn(HOLDS.blueDrop, { of: '_217', scale: .48 })),
    inLeft(lyingIn(HOLDS.eye, { of: '_221', scale: [1.02, 1.07], turn: 90 })),
    [WRAPPING, { of: 'leaf', y: 14, turn: 180 }],
  ]),
  c_fingercopy3_1: poseSheet(18, cut({ of: '_207', scale: [.86, 1.4] }, HOLDS.cutGold, { of: '_208', scale: [1.09, 1.18] })),
  c_fingercopy4: poseSheet(18, cut({ of: '_212', scale: [.86, 1.4] }, HOLDS.cutTurquoise, { of: '_213', scale: [.83, .9] })),
  c_fingercopy5: poseSheet(6, {
    ...cut({ of: '_216', scale: [.94, 1.53] }, HOLDS.cutBlue, { of: '_217', scale: .54 }),
    2: inRight({ ...sheet('_219'), mask: { of: UNCUT_HALF } }, sheet('_220')),
    4: inRight(sheet('_219')),
    5: inRight(sheet('_220')),
  }),
  c_fingercopy2_1: { frames: 18, parts: [SNIPPING, ...scissors(17, 0), ...scissors(0, [1, 17])] },
  c_fingercopy7: { parts: [FINGERTIPS, WRAPPING, lyingIn(HOLDS.top, { of: 'topByItsStrap', centred: undefined })] },
  topByItsStrap: { parts: FINISHED_TOP.map((part) => within({ x: -STRAP.x, y: -STRAP.y, scale: piece('top11').scale }, part)) },
  bpawcopy3: {
    frames: 18,
    parts: [
      { of: '_245', centred: true, y: 15, scale: .43, turn: -90 },
      { of: '_243', centred: true, x: -8, y: 68, scale: .72, turn: -80 },
      { of: '_244', pivot: [59, 41], scale: .33, turn: -90 },
    ],
  },
  /** The finished feather, held by its quill. */
  leaf: picture('Untitled1', { pivot: [100, 176], scale: .6 }),
});
