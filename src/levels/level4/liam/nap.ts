/** Liam in the second act: he takes a nap by the cage, and Akito's trunk tickles him awake, twice. */
import { flip, moveTo } from '../../../controller/hints.ts';
import { game, hush, sounds } from '../../../controller/state.ts';
import { draw } from '../../../kit/drawing.ts';
import { counted } from '../../../library/counted.ts';
import { define, type Drawn } from '../../../library/define.ts';
import type { ClipName } from '../../../library/names.ts';
import { playSound } from '../../../shell/sounds.ts';
import { showOHint, step4 } from '../cast.ts';
import { bothArms, perform, type Performance, repeated, through } from '../friends/rig.ts';
import { handOver, send } from '../friends/states.ts';
import { speech, talking } from '../friends/talk.ts';
import { shown } from './parts.ts';
import { face, LEFT_HAND, LIAM, type LiamPart, type LiamStance, LIPS, RESTING } from './rig.ts';

function resting(plan: Performance<LiamPart>) {
  const clip = perform(RESTING, plan);
  return { ...clip, parts: [...clip.parts, shown('Bitmap35')] };
}

const breath = (head: number): LiamStance => ({ body: { y: -2.4, wide: .03 }, head, forearmLeft: -4 });
const awake = (eyes: ClipName, lips: number) => resting({ frames: 28, show: face(eyes, lips), moves: { 13: breath(-6) } });

const Z = 'M-7 -8H7L-7 8H7';
const SNORE = draw({ d: Z, stroke: '#fff', width: 8.5 }, { d: Z, stroke: '#6a5acd', width: 4 });
/** Each rises into the place of the next, so that the row goes on without end. */
const SNORES = [0, 1, 2].map((nth): Drawn => {
  const at = (stage: number) => ({ x: 52 + 13 * stage, y: -158 - 27 * stage, scale: .6 + .3 * stage, alpha: stage % 3 ? 1 : 0 });
  return { of: SNORE, turn: 10, ...at(nth), glide: { 19: at(nth + 1) } };
});
const EYES_SHUT = 6;
/** The pass of his sleep at whose end the story goes on. He sleeps on after it. */
const SOUND_ASLEEP = 4;

const stretching: LiamStance = { body: { y: -5, turn: 3 }, head: 6, ...bothArms(100, 40, 20), mouth: { wide: .3, tall: .3 } };
const drowsy = (head: number): LiamStance => ({ body: { y: 2, turn: head / 4 }, head, ...bothArms(20, -8) });

const wondering = (tap: number): LiamStance => ({
  body: { x: 8, y: 32, turn: 3 },
  head: -2 + tap / 2,
  armLeft: -14,
  forearmLeft: -146 + tap,
  handLeft: 6,
});

define({
  Mc_boy_sayletsrest: {
    ...perform(LIAM, {
      ...through(LIAM, 100, {
        0: {},
        6: drowsy(-4),
        15: stretching,
        25: stretching,
        37: drowsy(-3),
        50: drowsy(5),
        64: {},
        82: drowsy(6),
        99: {},
      }),
      show: face('Boy_eyencopy2', LIPS.shut),
      looks: { mouth: talking([[14, 19], [30, 34], [41, 47], [55, 61], [69, 75], [84, 90]], LIPS.wide, LIPS.shut) },
      front: [speech({ line: 23, x: 70, y: -224, scale: .8, grows: [4, 14], until: 99, small: 1 })],
    }),
    labels: { continuetalk: 64 },
    scripts: counted({
      count: 'talkCount',
      times: 2,
      from: 64,
      to: 99,
      then() {
        showOHint('h_asksleep');
        handOver('Expnormalnet');
      },
    }),
  },

  Mc_boy_liamsleep: {
    ...resting({ frames: 20, show: { eyes: { of: 'Boy_eyen', frame: EYES_SHUT } }, moves: { 9: breath(-2.5) }, front: SNORES }),
    scripts: {
      0: () => void game.sleepCount++,
      19() {
        if (game.sleepCount !== SOUND_ASLEEP) return;
        if (step4().jake2.currentLabel !== 'blank') return showOHint('h_trunk');
        sounds.apperSND = playSound('AppearSound');
        send({ jake2: 'comein1', akito2: 'comein' });
      },
    },
  },

  /** He starts up, sees nobody, and nods off again. */
  Mc_boy_liamopeneyessee: {
    ...resting({
      frames: 57,
      show: face('Boy_eyelookherethere', LIPS.round),
      looks: { mouth: { 20: LIPS.shut } },
      moves: {
        3: { body: { y: -7, turn: -7 }, head: -7, ...bothArms(26, 30) },
        13: { body: { turn: -5 }, head: 3 },
        30: { body: { turn: -7 }, head: -10 },
        42: { body: { turn: -5 }, head: -7 },
      },
    }),
    scripts: {
      56(me) {
        me.stop();
        hush('liamscaredSND');
        game.sleepCount = 0;
        send({ liam3: 'sleep' });
      },
    },
  },

  Mc_boy_liamthinkwhatsgoingon: {
    ...resting({
      ...through(RESTING, 64, {
        0: {},
        7: { body: { x: 8, y: 28, turn: 2 }, head: -4 },
        ...repeated(3, 16, { 0: wondering(0), 8: wondering(8) }, 15),
        63: {},
      }),
      show: face('Boy_eyencopy', LIPS.shut),
      looks: { eyes: { 15: { of: 'Boy_eyenthink' } }, handLeft: { 15: LEFT_HAND.pondering }, mouth: { 15: LIPS.round } },
      front: [speech({ line: 29, x: 100, y: -228, scale: .8, grows: [9, 15], until: 63, small: .6 })],
    }),
    scripts: {
      63(me) {
        me.stop();
        const { ohint, liam3 } = step4();
        flip(ohint);
        moveTo(ohint, 622, 116);
        game.currentFriend = liam3;
        showOHint('h_getup');
        handOver('Expnormalsleep');
      },
    },
  },

  Mc_boy_liamopeneyesseenormal: awake('Boy_eyen', LIPS.shut),
  Mc_boy_liamopeneyesseetense: awake('Boy_eyetw', LIPS.sad),
  Mc_boy_liamopeneyesseesobbing: awake('Boy_eyeso', LIPS.sad),
  Mc_boy_liamopeneyeslookherethere: awake('Boy_eyelookherethere', LIPS.shut),
});
