/** Jake in the second act: he brings a rope, throws its loop round the sleeping hunter's boot, and pulls. */
import { perform, through, wayOf, withParts } from '../../../characters/puppet/perform.ts';
import { game, hush, sound } from '../../../controller/state.ts';
import type { Key } from '../../../kit/definition.ts';
import { define, type Drawn } from '../../../library/define.ts';
import type { Spot } from '../../../library/geometry.ts';
import type { Keys } from '../../../library/keys.ts';
import { askAt } from '../asking.ts';
import { finish, send } from '../cast.ts';
import { hoppingIn } from '../friends/entrance.ts';
import type { Mood } from '../friends/moods.ts';
import { face } from '../friends/talk.ts';
import {
  crouch,
  JAKE,
  type JakeLook,
  type JakeStance,
  LEFT_PAW,
  LIPS,
  PLACE,
  PLACED_SHADOW,
  PROUD,
  SHADOW,
  SOBBING,
  standing,
  TENSE,
} from './rig.ts';
import { bounding, type Run, runningIn } from './running.ts';

const COIL: JakeLook = { handLeft: { frame: LEFT_PAW.coil } };
const ROPE_END: JakeLook = { handLeft: { frame: LEFT_PAW.ropeEnd } };
/** How far below the wrist the rope runs through his paw. */
const GRIP = 12;

/** His tail stands clear of the hunter's hat, and his free paw clear of his tail. */
const ALERT: JakeStance = { tail: -9, armRight: -12, forearmRight: 96 };
/** He holds the coil out, where all can see it. */
const CARRYING: JakeStance = { ...ALERT, armLeft: 52, forearmLeft: 30, handLeft: -78 };
const SWUNG_BACK: JakeStance = { ...crouch(12, 5), head: 3, armLeft: 84, forearmLeft: 26, handLeft: 10, armRight: -56, tail: 2 };
const LET_GO: JakeStance = { ...crouch(8, -4), head: -3, armLeft: 24, forearmLeft: -50, armRight: -58, tail: -10 };
const THROWN: JakeStance = { ...ALERT, head: 3, armLeft: 32, forearmLeft: -52 };
/** With his free paw: the other holds the rope still. */
const cheering = (high: number): JakeStance => ({
  ...THROWN,
  head: 3 - 8 * high,
  armRight: -100 * high,
  forearmRight: -36,
  tail: -9 + 8 * high,
});
const heaving = (hard: number): JakeStance => ({
  ...crouch(26 - 3 * hard, -hard / 2),
  head: hard / 2,
  armLeft: 30 + 3 * hard,
  forearmLeft: 18 * hard,
  armRight: -60 - 3 * hard,
  forearmRight: -50,
  tail: 22,
});

const [LYING_X, LYING_Y] = wayOf(JAKE, { stance: THROWN }, 'handLeft', GRIP)[0]!;
const SIZE = JAKE.stands.scale;
const LYING: Drawn = { of: 'rope4', x: LYING_X, y: LYING_Y, scale: SIZE };

/** The paw lies over the rope, and the rope over the rest of him. */
const holding = (body: ReturnType<typeof perform>, rope: Drawn) => withParts(body, 'gr_new_boy_hand1', rope);

const carrying = (mood: Mood, look: JakeLook) => standing(mood, { ...look, ...COIL }, { stance: CARRYING });

/** Only head and tail move: the rope has to lie still. */
const waiting = (look: JakeLook, head = 4) =>
  holding(perform(JAKE, { frames: 20, stance: THROWN, show: { ...look, ...ROPE_END }, moves: { 9: { head, tail: 6 } } }), LYING);

const THROW = through(JAKE, 38, {
  0: CARRYING,
  5: SWUNG_BACK,
  9: { ...SWUNG_BACK, forearmLeft: 42 },
  13: LET_GO,
  17: THROWN,
  22: cheering(1),
  26: cheering(.7),
  30: cheering(1),
  37: THROWN,
});
/** By frame: how much of its length the rope has run out, and how far it still swings aside. */
const FLIGHT: Keys<Spot> = { 12: [.34, -8], 13: [.5, 4], 14: [.66, 12], 15: [.82, 10], 16: [.94, 4], 17: [1, 0] };

function flying(): Drawn {
  const paw = wayOf(JAKE, THROW, 'handLeft', GRIP);
  const keys = Object.entries(FLIGHT).map(([frame, [share, turn]]): [string, Key] => {
    const [x, y] = paw[+frame]!;
    return [frame, { x, y, turn, scale: [SIZE * (.5 + share / 2), SIZE * share] }];
  });
  return { ...LYING, on: [12, 37], jump: Object.fromEntries(keys) };
}

/** The frame on which the rope leaves his paw. */
export const LETS_GO = 8;
const PULL = through(JAKE, 31, { 0: THROWN, 4: heaving(3), [LETS_GO]: heaving(6), 14: PROUD });
/** Where his paw is while he pulls. From the first jerk on, the rope is drawn by Liam, on whose leg it hangs. */
export const PULLING_PAW = wayOf(JAKE, PULL, 'handLeft', GRIP);

const ONTO_THE_ROCK: Run = { from: -349, during: [0, 14], hops: 3, below: 56, height: 30 };

const throwing = holding(
  perform(JAKE, {
    ...THROW,
    show: { ...face('gr_new_boyseeakito'), ...COIL },
    looks: { mouth: { 17: LIPS.open }, handLeft: { 12: LEFT_PAW.ropeEnd } },
  }),
  flying(),
);
const pulling = holding(
  perform(JAKE, {
    ...PULL,
    show: { ...face('gr_new_boyseeakito', LIPS.open), ...ROPE_END },
    looks: { handLeft: { [LETS_GO]: LEFT_PAW.open } },
  }),
  { ...LYING, on: 0 },
);

define({
  jakeenter: {
    frames: 16,
    parts: hoppingIn({ of: 'mc_new_bay_normalcopy', ...PLACE }, PLACED_SHADOW, { ...ONTO_THE_ROCK, from: -451 }),
    scripts: { 15: (me) => me.stop() },
  },
  boundingJakeWithRope: bounding(ONTO_THE_ROCK, CARRYING, COIL),
  jakeentercopy: {
    frames: 16,
    parts: runningIn('boundingJakeWithRope', 'mc_new_bay_normalropecopy', ONTO_THE_ROCK),
    scripts: {
      15: finish(() => {
        hush('apperSND');
        send({ cage: 'pimsylaugh', layla3: 'comein', jas3: 'comein', jake2: 'Expnormalrope' });
      }),
    },
  },

  mc_new_bay_normalropecopy: carrying('calm', {}),
  mc_new_bay_normalrope: carrying('calm', face('gr_new_boy_aye')),
  mc_new_bay_eyeviewakito: carrying('calm', face('gr_new_boyseeakito')),
  mc_new_bay_tenserope: carrying('tense', TENSE),
  mc_new_bay_sobbingrope: carrying('sobbing', SOBBING),

  mc_new_bay_normalthrowrope: {
    ...throwing,
    parts: [...throwing.parts, SHADOW],
    scripts: {
      5: () => sound('ThrowRope'),
      37: finish(({ akito2 }) => {
        askAt('akito', 'h_trunk', 'flipped');
        game.currentFriend = akito2;
        send({ jake2: 'Expnormalthrow' });
      }),
    },
  },

  mc_new_bay_normalthrowropecopy: waiting(face('gr_new_boy_normal', LIPS.open)),
  mc_new_bay_tensethrowrope: waiting(TENSE),
  mc_new_bay_sobbingthrowrope: waiting(SOBBING),
  mc_new_bay_lookakitothrowrope: waiting(face('gr_new_boyseeakito', LIPS.open), 6),
  /** He pulls. */
  mc_new_bay_normalthrowropecopy2: { ...pulling, parts: [...pulling.parts, SHADOW] },
});
