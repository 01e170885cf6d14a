/** The mother staples the tulle strips to the band, from left to right, and later the band to the skirt. */
import { inHand, type Stance, type Stances } from '../../../characters/mother/posed.ts';
import { game, sounds } from '../../../controller/state.ts';
import type { Script } from '../../../kit/definition.ts';
import { define, picture } from '../../../library/define.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { playSound, stopSound } from '../../../shell/sounds.ts';
import { step2 } from '../cast.ts';
import { STRIPS } from '../things/clothes.ts';
import { bendingTo, BUSY, LOOKING_DOWN, RESTING, type Seated, seated, swaying } from './seated.ts';
import { fromStage, ON_HER_TABLE } from './table.ts';

/** Her hand lies on the back of the stapler, and leaves its nose in sight. */
const HAND_TURN = -76;
const stapler = (of: 'swing' | 'swingcopy2') => [inHand('near', { of, x: -14, y: 30, turn: -HAND_TURN })];
/** From the middle of the stapler to her wrist. */
const TO_WRIST = [-26, -21] as const;

export const STAPLER_AT_REST = { near: { wrist: [-16, 25], turn: HAND_TURN, elbow: [-62, 14] }, holds: stapler('swing') } as const;

/** The stapler over a place on the table, and pressed down there. Her other hand holds the tulle flat beside it. */
function strokeAt(x: number, y: number): { up: Partial<Stance>; down: Partial<Stance> } {
  const [wristX, wristY] = [x + TO_WRIST[0], y + TO_WRIST[1]];
  const far = { wrist: [Math.max(x + 48, 62), 48], turn: 6 - x / 3, elbow: [66 + x / 4, 14] } as const;
  const up = { ...bendingTo(x, { wrist: [wristX - 2, wristY - 10], turn: HAND_TURN - 9 }), far };
  const down = { ...bendingTo(x, { wrist: [wristX, wristY], turn: HAND_TURN }), far, breath: -4, tilt: up.tilt + 2, nod: 5.4 };
  return { up, down };
}

const [LEFT, MIDDLE, RIGHT] = [strokeAt(-6, 60), strokeAt(36, 62), strokeAt(96, 62)];
const SETTLED = 10;

/** She moves on to the place, then goes down and up again in turn on the given frames. */
const strokes = (from: Partial<Stance>, { up, down }: typeof LEFT, frames: readonly number[]): Stances => ({
  0: from,
  [SETTLED]: up,
  ...Object.fromEntries(frames.map((frame, i) => [frame, i % 2 ? up : down])),
});

const BAND_AND_STRIPS = [
  fromStage(ON_HER_TABLE.eband1),
  ...STRIPS.map((strip, i) => fromStage({ ...strip, frame: i < 2 ? 1 : 0 }, ON_HER_TABLE.tulle1)),
];
const stitching = (plan: Seated) =>
  seated({ holds: stapler('swing'), onTable: BAND_AND_STRIPS, rest: { ...BUSY, ...LOOKING_DOWN }, ...plan });

const clack = (): void => void (sounds.staplerSND = playSound('StaplerSound'));
const goOnTo = (state: 'knot2' | 'knot3'): Script => (me) => {
  me.stop();
  stopSound(sounds.staplerSND);
  step2().mom.gotoAndStop(state);
};

const ON_THE_SKIRT = strokeAt(52, 84);

define({
  swing: picture('_193', { centred: true, scale: .38 }),
  swingcopy2: picture('_195', { centred: true, scale: .264, turn: 2 }),
  /** As large as the stage's skirt, whose place it takes. */
  skirtcopy: poseSheet(2, [{ of: '_194', centred: true, scale: [.8265, .842] }]),

  momcomestepler: seated({
    ...swaying([9, 17], { tilt: -2.5, breath: .7 }, { near: STAPLER_AT_REST.near, far: { ...RESTING.far, wrist: [66, 50], turn: 10 } }),
    holds: STAPLER_AT_REST.holds,
  }),

  mommakeskirtstitching: {
    ...stitching({ frames: 48, stances: strokes({ near: STAPLER_AT_REST.near }, LEFT, [20, 29, 38, 47]) }),
    scripts: { 10: clack, 47: goOnTo('knot2') },
  },
  mommakeskirtstitching1: {
    ...stitching({ frames: 74, stances: strokes(LEFT.up, MIDDLE, [19, 28, 37, 46, 55, 64, 73]) }),
    scripts: { 19: clack, 73: goOnTo('knot3') },
  },
  mommakeskirtstitching2: {
    ...stitching({
      frames: 83,
      eyes: 'mom_eye_01downcopy3',
      rest: BUSY,
      stances: strokes(MIDDLE.down, RIGHT, [19, 28, 37, 46, 55, 64, 73, 82]),
    }),
    labels: { continueAnim: 28 },
    scripts: {
      19: clack,
      82: (me) => {
        stopSound(sounds.staplerSND);
        me.gotoAndPlay('continueAnim');
      },
    },
  },

  /** She goes on for as long as Pimsy's feather takes: only the first stroke is heard. */
  mommakestickband: {
    ...seated({
      frames: 36,
      eyes: 'mom_eye_01downcopy2',
      rest: { ...BUSY, farHand: { frame: 5 } },
      holds: stapler('swingcopy2'),
      onTable: [fromStage({ of: 'skirtcopy', frame: 0, x: 83.3, y: 2.6 }, ON_HER_TABLE.skirt)],
      stances: { 0: ON_THE_SKIRT.up, 9: ON_THE_SKIRT.down, 18: {}, 26: ON_THE_SKIRT.up },
    }),
    scripts: {
      9: () => {
        if (game.useStapler) return;
        game.useStapler = true;
        sounds.staplerSND = playSound('StaplerSound', true);
      },
      26: () => stopSound(sounds.staplerSND),
    },
  },
});
