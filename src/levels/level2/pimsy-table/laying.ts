/** Pimsy lays one piece on the glue of another and pats it down: turquoise on gold, blue on turquoise, the eye on the fringe. */
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { shownOn, within } from '../../../library/places.ts';
import { ledInto } from '../../../library/states.ts';
import { ask, finish, send, type Step2 } from '../cast.ts';
import { EYE_LAYERS, FEATHER_ON_TABLE, FRINGE_SPOTS } from '../things/feather.ts';
import { twinkles } from '../twinkles.ts';
import { seated } from './figure.ts';
import { bringing, type Grip, HANDS, type Hold, HOLDS } from './hands.ts';
import { FRINGE, type Lying, piece } from './pieces.ts';
import { AT_REST, type Moves } from './posture.ts';

/** Her left hand brings the piece, lets go of it on frame 11 and draws back. */
const layingDown = (hold: Hold, place: Lying): Moves => ({
  0: { left: { x: -58, y: 92, turn: -46 } },
  4: { tilt: 2, left: { x: -54, y: 84, turn: -54 } },
  10: { bow: 14, lean: 3, tilt: 6, left: bringing(hold, place) },
  13: {},
  26: AT_REST,
  32: {},
});

const PAT = 8;

/** Her right hand is down on the piece at `from`, and lifts and comes down again until `to`. */
function patting({ x, y }: Lying, from: number, to: number): Moves {
  const down = { bow: 19, lean: -3, tilt: -6, right: { x: x + 13, y: y - 22, turn: 26 } };
  const up = { bow: 12, tilt: -2, right: { x: x + 28, y: y - 50, turn: 52 } };
  return Object.fromEntries(Array.from({ length: (to - from) / PAT + 1 }, (_, i) => [from + i * PAT, i % 2 ? up : down]));
}

/* The eye. */

interface Layer {
  hand: Grip;
  hold: Hold;
  drop: Drawn;
  /** The frame of the eye that shows the glue for it. */
  glued: number;
  then(stage: Step2): void;
}

function layer({ hand, hold, drop, glued, then }: Layer) {
  const place = within(piece('cutgd11'), drop);
  return seated({
    frames: 84,
    moves: { ...layingDown(hold, place), ...patting(place, 40, 72), 81: AT_REST },
    left: { 0: hand, 11: HANDS.emptied },
    right: { 40: HANDS.flat, 81: HANDS.resting },
    eyes: { 0: 'down', 74: 'beaming' },
    mouth: { 74: MOUTH.laughing },
    front: twinkles(place, 62, 72),
    lying: [{ ...piece('cutgd11', glued), on: [0, 10] }, { ...piece('cutgd11', glued + 1), on: [11, 83] }],
    scripts: { 83: finish(then) },
  });
}

define({
  bodyBabynormalapplydrop: layer({
    hand: HANDS.turquoiseDrop,
    hold: HOLDS.turquoiseDrop,
    drop: EYE_LAYERS.turquoise,
    glued: 1,
    then({ cutgd11 }) {
      cutgd11.gotoAndStop('simpleg');
      cutgd11.visible = true;
      ask('h_glue');
    },
  }),
  bodyBabynormalapplyblueshape: layer({
    hand: HANDS.blueDrop,
    hold: HOLDS.blueDrop,
    drop: EYE_LAYERS.blue,
    glued: 3,
    then({ cutgd11, placeobj1 }) {
      cutgd11.gotoAndStop('simpleb');
      cutgd11.visible = true;
      ask('h_leaf');
      // The finished eye is picked up from there.
      placeobj1.mouseEnabled = true;
    },
  }),
});

/* The feather: two bodies, one after the other. */

const FEATHER = within(piece('fringe'), FEATHER_ON_TABLE);

define({
  bodyBabynormalapplyleaf: seated({
    frames: 73,
    moves: { ...layingDown(HOLDS.eye, FEATHER), ...patting(FEATHER, 40, 72) },
    left: { 0: HANDS.eye, 11: HANDS.emptied },
    right: { 40: HANDS.flat },
    lying: [
      // Under her pats the fringe spreads into a feather.
      { ...FEATHER, frame: 1, on: [11, 64], jump: { 56: {} }, glide: { 58: { alpha: .852 }, 64: { alpha: .391 } } },
      { ...FEATHER, scale: 1.1, on: [56, 72], jump: { 56: {} }, glide: { 65: { scale: FEATHER.scale, ease: 1 } } },
      ...shownOn([0, 55], ...FRINGE_SPOTS.map((spot) => within(piece('fringe'), spot)), FRINGE),
      { ...FRINGE, of: 'paper1copy2', on: [56, 64], jump: { 56: {} }, glide: { 65: { alpha: 0, ease: -1 } } },
    ],
    scripts: { 72: finish(() => send({ pimsy3: 'pressleaf' })) },
  }),
  bodyBabynormalpressleaf: seated({
    frames: 33,
    moves: patting(FEATHER, 0, 32),
    left: { 0: HANDS.emptied },
    right: { 0: HANDS.flat },
    lying: [FEATHER],
    scripts: {
      32: finish(({ fringe }) => {
        fringe.visible = true;
        send({ fringe: 2 });
        ask('h_finalleaf');
      }),
    },
  }),
  sittingUp: ledInto(
    'restingAtTheTable',
    seated({
      frames: 11,
      // The feather is the stage's by now, and lies in front of her: her hand is off it at once.
      moves: { 0: { bow: 16, lean: -3, tilt: -5, right: { x: 40, y: 98, turn: 24 } }, 6: { ...AT_REST, bow: -3, tilt: 3 }, 10: AT_REST },
      eyes: { 0: 'down', 2: 'beaming' },
      mouth: { 2: MOUTH.laughing },
      lying: [],
      front: twinkles(FEATHER, 80, 0),
    }),
  ),
});
