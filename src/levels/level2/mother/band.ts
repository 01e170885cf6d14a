/** The elastic band: the mother holds it, snips a piece off it, and holds that piece out. */
import { MOTHERS_MOUTH } from '../../../characters/mother/mouths.ts';
import { mother } from '../../../characters/mother/side.ts';
import { hush, sound } from '../../../controller/state.ts';
import { outline, rectangle } from '../../../kit/drawing.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import { fitted } from '../../../library/fitted.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { finish, send, showMHint } from '../cast.ts';
import { pairOfScissors } from '../things/scissors.ts';
import { comingTo, puttingAway, RESTING, type Seated, seated, swaying } from './seated.ts';

/** Frames of the closed hand, which serves for either side. */
export const FIST = { empty: 6, band: 7, piece: 8 } as const;

/** It hangs from her near hand, where her red dress sets it off. */
export const BAND_AT_CHEST = {
  near: { wrist: [-14, -24], turn: -112, elbow: [-60, 13] },
  rest: { nearHand: { of: 'hand_1', frame: FIST.band } },
  wholeTable: true,
} as const;

function holdingBand(mouth: number): Seated {
  const { near, rest, wholeTable } = BAND_AT_CHEST;
  const sway = { tilt: -2.4, breath: 1.2, near: { ...near, wrist: [-14, -26] } } as const;
  return { ...swaying([9, 19], sway, { near }), wholeTable, rest: { ...rest, mouth: { frame: mouth } } };
}

/** Her far hand, from which first the band hangs and then the piece. */
const HELD_OUT = { wrist: [82, -42], turn: -110, elbow: [54, 13] } as const;
const holdingPiece = (mouth: number) =>
  seated({
    ...swaying([9, 19], { tilt: 3.5 }, { far: HELD_OUT }),
    rest: { mouth: { frame: mouth }, nearHand: { frame: 0 }, farHand: { frame: FIST.piece } },
    wholeTable: true,
  });

const SNIP = 24;
const SCISSORS_BACK = puttingAway({ of: 'mh2copy', frame: 1 }, 50);
const scissorsAt = (x: number, y: number, turn: number) => ({ wrist: [x, y], turn, elbow: [x / 2 - 52, 15] }) as const;

/** What is cut off drops away. */
const REST_OF_BAND: Drawn = {
  of: 'band',
  x: 99.6,
  y: -50,
  on: [SNIP, SNIP + 7],
  jump: { [SNIP]: {} },
  glide: { [SNIP + 8]: { y: -10, alpha: 0, ease: -1 } },
  mask: { of: outline(rectangle(76, 4, 70, 90)), jump: { [SNIP]: {} }, glide: { [SNIP + 8]: { y: 40, ease: -1 } } },
};

/** Her far hand takes the band from where the near one held it, and carries it out from her chest. */
const TAKING = { wrist: [20, -26], turn: -250, elbow: [56, 13] } as const;
const CARRIED_OUT = 10;
const BAND_ON_ITS_WAY: Drawn = {
  of: 'band',
  x: 2,
  y: -32,
  on: [0, CARRIED_OUT - 1],
  glide: {
    3: { x: 18, y: -42, ease: -1 },
    5: { x: 53, y: -52, turn: 10 },
    7: { x: 85, y: -54 },
    [CARRIED_OUT]: { x: 98, y: -50, turn: 0, ease: 1 },
  },
};

const FIST_ROUND_IT = { ...mother.parts.farHand, frame: FIST.empty, with: 'farHand', on: BAND_ON_ITS_WAY.on } as const;

const inScissors = (open: number, thumb: number): Drawn[] => [
  { ...fitted('_183', [1, -4, 19, 32]), skew: [thumb, 0] },
  fitted('_182_1', [-20, -9, 32, 42]),
  ...pairOfScissors(open, { y: 53, turn: 180, scale: .33 }),
];

define({
  /** It hangs from the origin. */
  band: picture('_180_1', { pivot: [38, 20], scale: .5 }),
  /** Her hand in the bows of the scissors, open and shut. */
  mh2copy: poseSheet(7, [inScissors(16, 0), inScissors(0, 11)]),

  mombandinhand: seated(holdingBand(MOTHERS_MOUTH.closed)),
  liftingTheBand: comingTo('mombandinhand', holdingBand(MOTHERS_MOUTH.closed), { near: { ...RESTING.near, wrist: [-10, 20], turn: -100 } }),
  mombandinhandtence: seated(holdingBand(MOTHERS_MOUTH.listening)),
  mombandinhandinband: holdingPiece(MOTHERS_MOUTH.closed),
  mombandinhandtence1: holdingPiece(MOTHERS_MOUTH.listening),

  mombandinhandcutband: {
    ...seated({
      frames: 55,
      eyes: 'mom_eye_01downcopy3',
      wholeTable: true,
      holds: [...SCISSORS_BACK.tool, FIST_ROUND_IT, BAND_ON_ITS_WAY],
      onTable: [REST_OF_BAND],
      rest: { nearHand: { of: 'mh2copy', frame: 0 }, farHand: { frame: FIST.empty } },
      looks: { nearHand: { [SNIP]: 1, ...SCISSORS_BACK.hand }, farHand: { [CARRIED_OUT]: FIST.band, [SNIP]: FIST.piece } },
      stances: {
        0: { near: scissorsAt(-30, 26, -84), far: TAKING },
        [CARRIED_OUT]: { tilt: 2.4, nod: 3, near: scissorsAt(8, 6, -98), far: HELD_OUT },
        15: {},
        [SNIP]: { tilt: 4, near: scissorsAt(27, 8, -93) },
        39: {},
        49: { tilt: 0, nod: 0, near: RESTING.near },
      },
    }),
    scripts: {
      [SNIP]: () => sound('CutSound', 'cutSND', true),
      33: () => hush('cutSND'),
      54: finish(() => {
        showMHint('h_cuteband');
        send({ drag_scissor: 0, mom: 'withcuteband' });
      }),
    },
  },
});
