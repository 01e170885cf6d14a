/** Pimsy talks with her mother, thinks, and reads the script of the play. */
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import { game, hush, sound } from '../../../controller/state.ts';
import { appearing } from '../../../library/arriving.ts';
import { counted } from '../../../library/counted.ts';
import { define } from '../../../library/define.ts';
import { alternating } from '../../../library/keys.ts';
import { ask, finish, send, showMHint } from '../cast.ts';
import { shadow } from '../things/supplies.ts';
import { seated } from './figure.ts';
import { breathing, chatter, comingTo, pondering, saying } from './gestures.ts';
import { HANDS } from './hands.ts';
import { AT_REST } from './posture.ts';

/**
 * The turns lay her fingers almost level, pointing at each other. While she reads only her tilt
 * changes, so her hands and the script keep still, and the last key holds the posture she began
 * with.
 */
const READING = { ...AT_REST, left: { x: -68, y: 94, turn: -84 }, right: { x: 69, y: 90, turn: 80 } };

/**
 * Turns are mixed as plain numbers, so the signs choose the way round. From 9 to 176 and from -9
 * to -176, each hand swings up by the outside; 184 for the right one would look the same at the
 * end, but take it across her body.
 */
const AT_HER_CHEEKS = { left: { x: -70, y: 26, turn: 176 }, right: { x: 68, y: 26, turn: -176 } };
/**
 * Both changes fall while her hands are moving, between frames 14 and 20 and between 50 and 57.
 */
const WONDERING = { 16: HANDS.flat, 55: HANDS.resting };

define({
  bodyBabynormallookmom: seated({ frames: 25, moves: breathing(12, 24), eyes: { 0: 'mother' } }),

  /** She wonders at the feathers in the basket, and wants to make some herself. */
  bodyBabynormallookleaves: seated({
    frames: 112,
    labels: { continuetalk: 63 },
    moves: {
      10: { bow: 9, tilt: 3 },
      14: {},
      20: { bow: -5, tilt: 0, ...AT_HER_CHEEKS },
      34: { bow: -2, tilt: 4 },
      50: { tilt: -3 },
      57: AT_REST,
      ...alternating([63, 75, 87, 99, 111], { ...AT_REST, tilt: -4 }, { bow: -1, tilt: -1 }),
    },
    left: WONDERING,
    right: WONDERING,
    lying: [],
    eyes: { 0: 'down', 16: 'ahead', 35: 'beaming', 52: 'mother' },
    mouth: { 18: MOUTH.round, 34: MOUTH.open, 42: MOUTH.laughing, 49: MOUTH.closed, ...chatter(62, 111, 7) },
    front: [
      appearing(saying('wowAtTheBasket', { on: [12, 55] }), [12, 18]),
      appearing(saying('wantToMakeLeaves', { on: [56, 111] }), [56, 62]),
    ],
    scripts: {
      // Without a name this sound can't be hushed later; it simply plays out.
      18: () => sound('WowSound'),
      // This one loops, so it has a name to be hushed by, and it starts just before the counted
      // stretch, which can then repeat without starting it anew.
      62: () => sound('TalkSound', 'talkSND', true),
      ...counted({
        count: 'talkCount',
        times: 2,
        from: 63,
        to: 111,
        // Reached after the second round of talking. Each round begins and ends in the same
        // posture, on 63 and 111, so the repeat doesn't show.
        then() {
          hush('talkSND');
          send({ mom: 'sayok', pimsy3: 'lookmom' });
        },
      }),
    },
  }),

  /** She agrees twice: to making feathers, and later to the fringe. */
  bodyBabynormallookmom_1: seated({
    frames: 49,
    moves: alternating([0, 12, 24, 36, 48], AT_REST, { bow: 3, tilt: -3 }),
    eyes: { 0: 'mother' },
    mouth: { 18: MOUTH.round, 24: MOUTH.closed, 30: MOUTH.open, 36: MOUTH.closed },
    front: [appearing(saying('okAtTheTable'), [0, 9])],
    scripts: {
      9: () => sound('OkSound'),
      48: finish(({ mom }) => {
        // Nothing in this clip tells which agreement it is, so her mother's label decides: with
        // 'withstepler' it is the fringe, with any other the feathers. If that label were renamed,
        // the second agreement would lead back to the first cup.
        if (mom.currentLabel === 'withstepler') {
          showMHint('h_flipskirt');
          game.responseTime = 0;
          send({ pimsy3: 'normal' });
        } else {
          send({ mom: 'normal' });
          ask('h_gdcup');
        }
      }),
    },
  }),

  /** She reads a few lines, then looks up and says them over to herself. */
  bodyBabynormalreadyandrecalling: seated({
    frames: 90,
    moves: { ...alternating([0, 9, 19, 28, 38, 47, 57, 66, 76], READING, { tilt: 3.5 }), 89: {} },
    right: { 0: HANDS.script },
    eyes: { 0: 'down', 38: 'up' },
    mouth: chatter(44, 86, 6),
    lying: [shadow(0, 130, 130, 22)],
  }),

  bodyBabynormallooktop: seated({
    frames: 25,
    moves: alternating([0, 12, 24], AT_REST, { bow: 7, lean: -4, tilt: -9 }),
    scripts: {
      24: finish(() => {
        game.responseTime = 0;
        // Coming from 'looktop', this state is entered by way of startingToThink, which sets out
        // from the rest posture reached on this frame.
        send({ pimsy3: 'topthink' });
      }),
    },
  }),

  bodyBabynormalthink: seated({
    ...pondering(AT_REST),
    scripts: counted({ count: 'thinkCount', times: 3, from: 0, to: 19, then: () => ask('h_top') }),
  }),
  startingToThink: comingTo('bodyBabynormalthink', pondering(AT_REST), {}, { lying: [], left: { 4: HANDS.pointing } }),
});
