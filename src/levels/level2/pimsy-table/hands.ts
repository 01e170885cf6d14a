/** Pimsy's hands and what they hold. In every drawing the wrist is at the origin and the fingers point down. */
import { turned } from '../../../characters/figure.ts';
import type { Hand } from '../../../characters/reach.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import type { ClipName } from '../../../library/names.ts';
import { within } from '../../../library/places.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { FINISHED_TOP } from '../things/clothes.ts';
import { pairOfScissors } from '../things/scissors.ts';

/** A drawing of a hand; the other hand takes it mirrored. `slant` is how far its fingers are off straight down. */
export type Grip = Drawn & { drawnAs: 'handLeft' | 'handRight'; slant?: number };

const leftHand = (of: ClipName, frame: number, more: Partial<Grip> = {}): Grip => ({ of, frame, drawnAs: 'handLeft', ...more });
const rightHand = (of: ClipName, frame: number, more: Partial<Grip> = {}): Grip => ({ of, frame, drawnAs: 'handRight', ...more });

export const HANDS = {
  resting: rightHand('c_finger_1', 0, { pivot: [1, -13.1], slant: -9 }),
  flat: rightHand('c_finger_1', 1, { pivot: [2.7, -14.6], scale: 1.15 }),
  fist: leftHand('c_finger_1', 11, { pivot: [-.2, -10], scale: 1.05 }),
  pointing: leftHand('c_finger_1', 14, { pivot: [0, -12], scale: 1.05 }),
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
  fringe: rightHand('c_fingercopy5', 5),
  script: rightHand('bpawcopy3', 4),
} satisfies Record<string, Grip>;

/** The hand that holds a liner while it is cut, the drop that is left of it, and nothing. */
export const cuttingHand = (sheet: ClipName) => ({ liner: rightHand(sheet, 0), drop: rightHand(sheet, 1), emptied: rightHand(sheet, 3) });

/** Where a thing's middle, or its working end, lies in the hand; and the hand's turn at which the thing is level. */
export interface Hold {
  at: readonly [x: number, y: number];
  level: number;
}

export const HOLDS = {
  cutDrop: { at: [-7, 30], level: -5 },
  turquoiseDrop: { at: [2, 27], level: -22 },
  blueDrop: { at: [1, 25], level: -22 },
  eye: { at: [2, 34], level: -25 },
  paper: { at: [-3, 38], level: 85 },
  nozzle: { at: [31, 47], level: -18 },
} satisfies Record<string, Hold>;

/** The hand that has what it holds at the given point. */
export function bringing({ at, level }: Hold, { x, y }: { x: number; y: number }, turn = level): Hand {
  const [right, down] = turned(at, [0, 0], turn);
  return { x: x - right, y: y - down, turn };
}

const lyingIn = ({ at: [x, y], level }: Hold, thing: Drawn): Drawn => ({ centred: true, ...thing, x, y, turn: (thing.turn ?? 0) - level });

const BACK: Drawn = { of: 'c_finger_1', frame: 0, pivot: [1, -13.1], turn: -9, mirror: true };
const FINGERTIPS: Drawn = { of: '_210', pivot: [26, 0], y: 11, scale: .538 };
const WRAPPING: Drawn = { of: '_222', x: -12.5, y: -6, scale: .5 };

/** Between the thumb behind it and the fingers before it. */
const inLeft = (...things: Drawn[]): Drawn[] => [FINGERTIPS, ...things, BACK];
const inRight = (...things: Drawn[]): Drawn[] => [{ ...FINGERTIPS, mirror: true }, ...things, { ...BACK, turn: 9, mirror: undefined }];

/** Held up, a flat liner is seen to be round. */
const cut = (liner: Drawn, drop: Drawn) => ({
  0: inRight({ ...liner, centred: true, x: -4, y: 40 }),
  1: inRight(lyingIn(HOLDS.cutDrop, drop)),
  3: inRight(),
});

const SNIPPING: Drawn = { of: '_206', x: -15, y: -6, scale: .429 };
const scissors = (open: number, on: Drawn['on']): Drawn[] =>
  pairOfScissors(open, { x: 1, y: 40, turn: 180, scale: .29 }).map((part) => ({ ...part, on }));

define({
  c_fingercopy6: poseSheet(6, [
    [WRAPPING, { of: '_200', pivot: [43, 4], x: HOLDS.nozzle.at[0], y: HOLDS.nozzle.at[1], scale: .4, turn: 136 }, FINGERTIPS],
    inLeft(lyingIn(HOLDS.turquoiseDrop, { of: '_213', scale: [.49, .54] })),
    inLeft(),
    inLeft(lyingIn(HOLDS.blueDrop, { of: '_217', scale: [.28, .3] })),
    inLeft(lyingIn(HOLDS.eye, { of: '_221', scale: [.55, .62], turn: 90 })),
    inLeft({ of: 'Untitled1', pivot: [100, 172], y: 19, scale: .42, turn: 110 }),
  ]),
  c_fingercopy3_1: poseSheet(18, cut({ of: '_207', scale: [.56, .92] }, { of: '_208', scale: [.7, .76] })),
  c_fingercopy4: poseSheet(18, cut({ of: '_212', scale: [.56, .92] }, { of: '_213', scale: [.56, .61] })),
  c_fingercopy5: poseSheet(6, {
    ...cut({ of: '_216', scale: [.61, 1] }, { of: '_217', scale: .47 }),
    4: inRight(lyingIn(HOLDS.paper, { of: '_219', scale: [.8, .62] })),
    5: inRight(lyingIn(HOLDS.paper, { of: '_220', scale: [.8, .62] })),
  }),
  c_fingercopy2_1: { frames: 18, parts: [SNIPPING, ...scissors(21, 0), ...scissors(0, [1, 17])] },
  c_fingercopy7: {
    parts: [FINGERTIPS, ...FINISHED_TOP.map((part) => within({ x: 10, y: 56, turn: -140, scale: 1.4 }, part)), WRAPPING],
  },
  bpawcopy3: {
    frames: 18,
    parts: [
      { of: '_245', centred: true, y: 15, scale: .43, turn: -90 },
      { of: '_243', centred: true, x: -12, y: 54, scale: .56, turn: -80 },
      { of: '_244', pivot: [59, 41], scale: .33, turn: -90 },
    ],
  },
  /** The finished feather, held by its quill. */
  leaf: picture('Untitled1', { pivot: [100, 176], scale: .46 }),
});
