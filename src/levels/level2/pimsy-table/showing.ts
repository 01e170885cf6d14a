/** Pimsy is proud of what she has made: she cheers with the feather, waits with it, and shows her mother the top. */
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import type { Hand } from '../../../characters/reach.ts';
import { hush, sound } from '../../../controller/state.ts';
import { appearing } from '../../../library/arriving.ts';
import { counted } from '../../../library/counted.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { alternating, type Keys } from '../../../library/keys.ts';
import { shownOn } from '../../../library/places.ts';
import { ask, finish, send } from '../cast.ts';
import { twinkles } from '../twinkles.ts';
import { seated } from './figure.ts';
import { chatter, saying, waiting } from './gestures.ts';
import { bringing, HANDS, heldBy, HOLDS, STRAP } from './hands.ts';
import { piece } from './pieces.ts';
import { AT_REST, type Posture } from './posture.ts';

/* The feather. */

/** The feather lies before her. Her hand is a full turn round, so that it gets there over the top and not through the table. */
const WITH_FEATHER: Posture = { ...AT_REST, left: { x: -60, y: 106, turn: 296 } };

/**
 * The wave is added to both hands with the same sign, so they swing to the same side together:
 * from -14 to 4 the left goes from 138 to 156 degrees and the right from -154 to -136.
 */
const armsUp = (out: number, y: number, wave: number) => ({
  left: { x: -out, y, turn: 152 + wave },
  right: { x: out - 2, y, turn: -140 + wave },
});

/**
 * All three moods share the posture in which the cheer ends, so her hand stays put when one
 * follows another.
 */
const withFeather = waiting(WITH_FEATHER, { left: { 0: HANDS.feather }, lying: [] });

define({
  bodyBabysayhurray: seated({
    frames: 76,
    moves: {
      0: { left: { x: -74, y: 96, turn: 156 } },
      6: { bow: 8, ...armsUp(84, 66, 0) },
      12: { bow: -10, ...armsUp(98, 4, -4) },
      16: {},
      ...alternating(
        [24, 33, 42, 51, 60],
        { bow: 0, lean: -2, tilt: -4, ...armsUp(96, 30, -14) },
        { bow: -4, lean: 2, tilt: 4, ...armsUp(96, 20, 4) },
      ),
      // Down at her side first, clear of her face.
      69: { ...AT_REST, bow: -3, left: { x: -78, y: 104, turn: 170 } },
      75: WITH_FEATHER,
    },
    left: { 0: HANDS.feather },
    right: { 4: HANDS.spread, 67: HANDS.resting },
    eyes: { 0: 'ahead', 6: 'beaming', 30: 'mother', 58: 'ahead' },
    mouth: { ...chatter(30, 68, 7), 0: MOUTH.laughing },
    lying: [],
    front: [appearing(saying('yippee', { scale: .478 }), [0, 5], { scale: 1 })],
    scripts: {
      75: finish(() => {
        hush('momlaughSND');
        send({ mom: 'normal1' });
        // The state named here shows bodyBabynormalwithleaf, which sits just as she does on this
        // frame.
        ask('h_finalleaf1', 'Expnormalleaf');
      }),
    },
  }),
  bodyBabynormalwithleaf: withFeather.calm,
  bodyBabywatchtenseleaf: withFeather.tense,
  bodyBabysobbingwithleaf: withFeather.sobbing,
});

/* The top. */

const TOP = piece('top11');
/**
 * This is where the strap lies, not the top's own origin, because she takes it by the strap and it
 * swings from there. The offset is added unscaled, so it has to be in her measure.
 */
const ON_THE_TABLE = { x: TOP.x + STRAP.x, y: TOP.y + STRAP.y };

/** She holds it up beside her head, towards her mother, and rocks it. */
const TOP_UP: Posture = { ...AT_REST, bow: -4, lean: 0, tilt: 6, left: { x: -104, y: -2, turn: HOLDS.top.level - 13 } };
/**
 * Against TOP_UP, her hand is 3 further in, 8 higher and turned 14 degrees clockwise.
 */
const TOP_WAVED = { bow: -8, lean: 1, tilt: 9, left: { x: -101, y: -10, turn: HOLDS.top.level + 1 } };

/**
 * These two frames divide the top among three pictures: it lies on the table up to frame 2, is
 * carried from 3 to 10, and from 11 on belongs to the picture of her hand. Everything below counts
 * from them, but the keys 5, 7 and 9 of the lift are fixed and have to stay in between.
 */
const [GRASPS, HOLDS_UP] = [3, 11];
/** Her hand on its way up, and how far the top swings out from her fingers. */
const LIFT: Keys<readonly [hand: Hand, swing: number]> = {
  [GRASPS]: [bringing(HOLDS.top, ON_THE_TABLE, -20), 0],
  5: [{ x: -14, y: 92, turn: -6 }, -6],
  7: [{ x: -66, y: 76, turn: 50 }, -8],
  9: [{ x: -102, y: 30, turn: 104 }, -2],
  [HOLDS_UP]: [TOP_UP.left, TOP_UP.left.turn - HOLDS.top.level],
};
/**
 * Her posture and the top's path are both made from the same keys, so the top can't leave her
 * fingers on the way.
 */
const lifting = <Key>(key: (hand: Hand, swing: number) => Key): Keys<Key> =>
  Object.fromEntries(Object.entries(LIFT).map(([frame, [hand, swing]]) => [frame, key(hand, swing)]));

const TOP_LYING: Drawn = { of: 'topByItsStrap', ...ON_THE_TABLE };
/**
 * The turn comes after the place in her hand and replaces its own: on frame 7 her hand is turned
 * by 50, the top only by -8. The glide's last key, 11, lies past the last frame shown, yet frame
 * 10 needs it to be on its way there.
 */
const TOP_LIFTED: Drawn = {
  ...TOP_LYING,
  on: [GRASPS, HOLDS_UP - 1],
  glide: lifting((hand, turn) => ({ ...heldBy(HOLDS.top, hand), turn })),
};

const hearts = (x: number, y: number, scale: number, turn: number): Drawn => ({ of: 'Heart001', x, y, scale, turn });

// While she lifts the top, her bow and tilt follow the height of her hand: at y 76 on frame 7 she
// bows 7.6 and tilts 1.25. The rocking is spread after the lift and so replaces its key on frame
// 11. Its seven keys begin and end with TOP_UP, so going back from 79 to 11 shows no jump.
define({
  bodyBabynormalshowtshirtmom: seated({
    frames: 81,
    labels: { continuetalk: 11 },
    moves: {
      ...lifting((left) => ({ left, bow: left.y / 10, tilt: 6 - left.y / 16 })),
      ...alternating([HOLDS_UP, 22, 33, 45, 56, 68, 79], TOP_UP, TOP_WAVED),
    },
    left: { [GRASPS]: HANDS.emptied, [HOLDS_UP]: HANDS.top },
    held: [TOP_LIFTED],
    eyes: { 0: 'down', 8: 'mother' },
    mouth: chatter(15, 70, 5),
    lying: shownOn([0, GRASPS - 1], TOP_LYING, TOP),
    front: [appearing(saying('lookAtTheTop'), [0, 10]), ...[11, 45].flatMap((frame) => twinkles({ x: -150, y: 24 }, 84, frame))],
    scripts: {
      // Started one frame before the counted stretch, so a second round from 11 doesn't start the
      // loop again.
      10: () => sound('TalkSound', 'talkSND', true),
      ...counted({ count: 'talkCount', times: 2, from: 11, to: 79 }),
      80: finish(() => {
        hush('talkSND');
        sound('MomLaugh', 'momlaughSND');
        sound('LaughSound', 'laughSND');
        // She left off in TOP_UP, and the laughing body begins in it.
        send({ mom: 'laugh', pimsy3: 'happy' });
      }),
    },
  }),
  bodyBabynormaltshirtlaugh: seated({
    frames: 12,
    moves: alternating([0, 5, 11], TOP_UP, TOP_WAVED),
    left: { 0: HANDS.top },
    eyes: { 0: 'beaming' },
    mouth: { 0: MOUTH.laughing },
    lying: [],
    front: [hearts(130, 70, 1, 62), hearts(150, 0, .8, 44), hearts(-150, -60, .8, 12), hearts(100, 80, .6, 84)],
  }),
});
