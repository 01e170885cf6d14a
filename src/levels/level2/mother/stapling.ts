/** The mother staples the tulle strips to the band, from left to right, and later the band to the skirt. */
import type { Held } from '../../../characters/mother/arms.ts';
import { inHand, type Stance } from '../../../characters/mother/posed.ts';
import { game, hush, sound } from '../../../controller/state.ts';
import type { Script, Span } from '../../../kit/definition.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { within } from '../../../library/places.ts';
import { poseSheet } from '../../../library/sheets.ts';
import { finish, send } from '../cast.ts';
import { SKIRT_GATHERED, SKIRT_SIZE, STRIPS } from '../things/clothes.ts';
import { bendingTo, comingTo, LOOKING_DOWN, RESTING, type Seated, seated, swaying } from './seated.ts';
import { fromStage, ON_HER_TABLE } from './table.ts';

/** Her hand lies on the back of the stapler, and leaves its nose in sight. */
const HAND_TURN = -76;

type Stapler = 'swing' | 'swingcopy2';
const stapler = (of: Stapler, frame: number) => inHand('near', { of, frame, x: -15, y: 26, turn: -HAND_TURN });

/** Shut while she presses it down, and open on the other frames. */
function snapping(of: Stapler, frames: number, pressed: readonly Span[]) {
  const open = [...pressed, [frames]].map(([next], i): Span => [(pressed[i - 1]?.[1] ?? -1) + 1, next! - 1]);
  return [{ ...stapler(of, 0), on: open.filter(([from, to]) => from <= to) }, { ...stapler(of, 1), on: pressed }];
}

/** Its back stays under her hand. */
const openAndShut = (picture: Drawn & { scale: number }) =>
  poseSheet(2, [
    { ...picture, centred: true },
    { ...picture, centred: true, y: -3, scale: [picture.scale, picture.scale * .7], skew: [0, 5] },
  ]);

/** From the middle of the stapler to her wrist. */
const TO_WRIST = [-23, -21] as const;

export const STAPLER_AT_REST = { near: { wrist: [-16, 25], turn: HAND_TURN, elbow: [-62, 14] }, holds: [stapler('swing', 0)] } as const;

export const BESIDE_THE_STAPLER = { ...RESTING.far, wrist: [88, 41], turn: -72 } as const;

/** The stapler over a place on the table, and pressed down there. Her other hand holds the tulle flat beside it. */
function strokeAt(x: number, y: number): { up: Partial<Stance>; down: Partial<Stance> } {
  const [wristX, wristY] = [x + TO_WRIST[0], y + TO_WRIST[1]];
  const far = { wrist: [Math.max(x + 52, 62), 48], turn: 6 - x / 3, elbow: [64 + x / 2.4, 14] } as const;
  // Beyond the length of her arm she leans after it.
  const further = Math.max(0, x - 30) / 10;
  const bent = (near: Held) => {
    const { lean, tilt, ...stance } = bendingTo(x, near);
    const [elbowX, elbowY] = stance.near.elbow!;
    const elbow = [elbowX + 2 * further, elbowY] as const;
    return { ...stance, lean: lean + further, tilt: tilt - .8 * further, near: { ...near, elbow }, far };
  };
  const up = bent({ wrist: [wristX - 1, wristY - 5], turn: HAND_TURN - 6 });
  const down = { ...bent({ wrist: [wristX, wristY + 7], turn: HAND_TURN }), breath: -4, tilt: up.tilt + 2, nod: 10 };
  return { up, down };
}

const along = (...places: number[]) => places.map((x) => strokeAt(x, 62));
/** A stroke for each strip, up to three quarters along the band. The last task loops from its second place, so it ends there too. */
const [LEFT, MIDDLE, RIGHT] = [along(-44, -24, 0), along(0, 26, 52, 80), along(106, 92, 106, 100, 92)];
const SETTLED = 10;

/** For each strip from the left, the frame from which it has its staple. */
const bandAndStrips = (stapled: readonly number[]): Drawn[] => [
  fromStage(ON_HER_TABLE.eband1),
  ...STRIPS.map((strip, i) => {
    const from = stapled[i];
    return fromStage({ ...strip, ...(from !== undefined && { jump: { [from]: { frame: 1 } } }) }, ON_HER_TABLE.tulle1);
  }),
];

/** Between the middles of two strokes, and how long before and after it the stapler is shut. */
const [STROKE, BITE] = [18, 2];

interface Stitching extends Pick<Seated, 'frames' | 'eyes'> {
  from: Partial<Stance>;
  /** One for each stroke; she ends over the place for which no time is left. */
  places: typeof LEFT;
  firstDown: number;
  stapled: readonly number[];
}

function stitching({ from, places, firstDown, stapled, frames, eyes }: Stitching) {
  const stances: Record<number, Partial<Stance>> = { 0: from };
  const pressed: Span[] = [];
  places.forEach(({ up, down }, i) => {
    const frame = firstDown + i * STROKE;
    stances[i ? frame - STROKE / 2 : SETTLED] = up;
    if (frame >= frames) return;
    stances[frame] = down;
    pressed.push([frame - BITE, Math.min(frame + BITE, frames - 1)]);
  });
  const holds = snapping('swing', frames, pressed);
  return seated({ frames, stances, holds, onTable: bandAndStrips(stapled), eyes, rest: eyes ? {} : LOOKING_DOWN });
}

const clack = (): void => sound('StaplerSound', 'staplerSND');
const goOnTo = (state: 'knot2' | 'knot3'): Script => finish(() => {
  hush('staplerSND');
  send({ mom: state });
});

export const ON_THE_SKIRT = strokeAt(24, 58);
const PAUSING = { near: STAPLER_AT_REST.near, far: BESIDE_THE_STAPLER };

const pausing: Seated = { ...swaying([9, 17], { tilt: -2.5, breath: .7 }, PAUSING), holds: STAPLER_AT_REST.holds };
const staplingTheSkirt: Seated = {
  frames: 36,
  eyes: 'mom_eye_01downcopy2',
  rest: { farHand: { frame: 5 } },
  holds: snapping('swingcopy2', 36, [[7, 19]]),
  onTable: [fromStage({ of: 'skirtcopy', frame: 0, x: SKIRT_GATHERED }, ON_HER_TABLE.skirt)],
  stances: { 0: ON_THE_SKIRT.up, 9: ON_THE_SKIRT.down, 18: {}, 26: ON_THE_SKIRT.up },
};

define({
  swing: openAndShut({ of: '_193', scale: .38 }),
  swingcopy2: openAndShut({ of: '_195', scale: .264 }),
  /** As large as the stage's skirt, whose place it takes, though its picture has fewer pixels. */
  skirtcopy: poseSheet(2, [within({ scale: SKIRT_SIZE }, { of: '_194', centred: true, scale: [1.243, 1.266] })]),

  momcomestepler: seated(pausing),
  pausingHerWork: comingTo('momcomestepler', pausing, RIGHT[2]!.up),
  bendingToTheSkirt: comingTo('mommakestickband', staplingTheSkirt, PAUSING, { holds: snapping('swingcopy2', 10, [[7, 9]]) }),

  mommakeskirtstitching: {
    ...stitching({ frames: 48, from: { near: STAPLER_AT_REST.near }, places: LEFT, firstDown: 20, stapled: [20, 38] }),
    scripts: { 10: clack, 47: goOnTo('knot2') },
  },
  mommakeskirtstitching1: {
    ...stitching({ frames: 74, from: LEFT.at(-1)!.up, places: MIDDLE, firstDown: 19, stapled: [0, 0, 19, 37, 55, 73] }),
    scripts: { 19: clack, 73: goOnTo('knot3') },
  },
  mommakeskirtstitching2: {
    ...stitching({
      frames: 83,
      eyes: 'mom_eye_01downcopy3',
      from: MIDDLE.at(-1)!.down,
      places: RIGHT,
      firstDown: 19,
      stapled: [0, 0, 0, 0, 0, 0, 19],
    }),
    labels: { continueAnim: 28 },
    scripts: {
      19: clack,
      82(me) {
        hush('staplerSND');
        me.gotoAndPlay('continueAnim');
      },
    },
  },

  /** She goes on for as long as Pimsy's feather takes: only the first stroke is heard. */
  mommakestickband: {
    ...seated(staplingTheSkirt),
    scripts: {
      9() {
        if (game.useStapler) return;
        game.useStapler = true;
        sound('StaplerSound', 'staplerSND', true);
      },
      26: () => hush('staplerSND'),
    },
  },
});
