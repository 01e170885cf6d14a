/** Akito's trunk wakes Liam twice: first he nods off again, then he wonders what is going on. */
import { bothArms } from '../../../characters/puppet/bones.ts';
import { perform, type Performance, through } from '../../../characters/puppet/perform.ts';
import { game, hush } from '../../../controller/state.ts';
import { define } from '../../../library/define.ts';
import { inSpans, repeated } from '../../../library/keys.ts';
import type { ClipName } from '../../../library/names.ts';
import { askAt } from '../asking.ts';
import { finish, handOver, send } from '../cast.ts';
import { face, saying } from '../friends/talk.ts';
import { shown } from './parts.ts';
import { LEFT_HAND, type LiamPart, type LiamStance, LIPS, RESTING } from './rig.ts';

/**
 * The layers of RESTING have no shadow, so his shadow on the floor is added behind the finished
 * body. It stays still while he moves.
 */
function resting(plan: Performance<LiamPart>) {
  const clip = perform(RESTING, plan);
  return { ...clip, parts: [...clip.parts, shown('Bitmap35')] };
}

/**
 * Moves are added to the resting stance and do not replace it: -2.4 lifts the body from 52 to
 * 49.6.
 */
const breath = (head: number): LiamStance => ({ body: { y: -2.4, wide: .03 }, head, forearmLeft: -4 });
/**
 * One breath in 28 frames, with its height near the middle. The three moods of the waking Liam
 * differ in eyes and lips alone.
 */
const awake = (eyes: ClipName, lips: number) => resting({ frames: 28, show: face(eyes, lips), moves: { 13: breath(-6) } });

/** From sitting up to where his head lies in sleep. */
const NODDING: LiamStance = { head: { turn: 5, y: 7 } };

/**
 * These are whole stances for through, so the body's 52 is written out. Between a tap of 0 and one
 * of 8 the forearm goes from -146 to -138 and the head from -4 to 0; this happens three times, 16
 * frames apart, from frame 15.
 */
const wondering = (tap: number): LiamStance => ({
  body: { y: 52 },
  head: -4 + tap / 2,
  armLeft: -14,
  forearmLeft: -146 + tap,
  handLeft: 6,
});

// The first clip starts and ends in NODDING, which turns the resting head from 2 to 7 and lowers
// it by 7. That is the head of snoring(0) in nap.ts, so sleep and waking join without a jerk.
define({
  /** He starts up, sees nobody, and nods off again. */
  Mc_boy_liamopeneyessee: {
    ...resting({
      frames: 57,
      show: face('Boy_eyelookherethere', LIPS.round),
      looks: { mouth: { 20: LIPS.shut }, eyes: { 44: { of: 'Boy_eyencopy2' } } },
      moves: {
        0: NODDING,
        3: { body: { y: -12, turn: -3 }, head: -3, ...bothArms(50, 70), restingLeft: { y: -5 }, restingRight: { y: -8, turn: -10 } },
        8: { body: { turn: -3 }, head: -3, ...bothArms(16, 20) },
        16: { body: { turn: -1 }, head: 3 },
        30: { body: { turn: -5 }, head: -6 },
        42: { body: { turn: -3 }, head: -3 },
        56: NODDING,
      },
    }),
    scripts: {
      56: finish(() => {
        hush('liamscaredSND');
        // Without this the count would already be past the pass at which the story goes on, and
        // the next nap would never reach it. It is cleared before the send, so that no pass of the
        // new nap is wiped out.
        game.sleepCount = 0;
        // The nap looks at Jake's label on its first frame and may skip the fall to the floor, as
        // he is lying there already.
        send({ liam3: 'sleep' });
      }),
    },
  },

  Mc_boy_liamthinkwhatsgoingon: {
    ...resting({
      ...through(RESTING, 64, {
        0: {},
        7: { body: { y: 46 }, head: -4, ...bothArms(44, 20) },
        ...repeated(3, 16, { 0: wondering(0), 8: wondering(8) }, 15),
        63: {},
      }),
      show: face('Boy_eyelookherethere', LIPS.round),
      looks: {
        eyes: { 15: { of: 'Boy_eyenthink' } },
        handLeft: { 15: LEFT_HAND.pondering },
        mouth: inSpans([[24, 29], [38, 43], [52, 63]], LIPS.shut, LIPS.round),
      },
      front: [saying('whatIsHappening', { x: -250, y: 10, scale: .8, grows: [9, 15], until: 63, small: .6 })],
    }),
    scripts: {
      63: finish(({ liam3 }) => {
        // The question and the current friend are set before he is handed over to the quiet waking
        // body, which starts from the resting stance that this clip ends in.
        askAt('liamOnTheFloor', 'h_getup', 'flipped');
        game.currentFriend = liam3;
        handOver('Expnormalsleep');
      }),
    },
  },

  Mc_boy_liamopeneyesseenormal: awake('Boy_eyen', LIPS.shut),
  Mc_boy_liamopeneyesseetense: awake('Boy_eyetw', LIPS.sad),
  Mc_boy_liamopeneyesseesobbing: awake('Boy_eyeso', LIPS.sad),
  Mc_boy_liamopeneyeslookherethere: awake('Boy_eyelookherethere', LIPS.shut),
});
