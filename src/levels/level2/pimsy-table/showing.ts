/** Pimsy is proud of what she has made: she cheers with the feather, waits with it, and shows her mother the top. */
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import { hush, sound } from '../../../controller/state.ts';
import { appearing } from '../../../library/arriving.ts';
import { counted } from '../../../library/counted.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { alternating } from '../../../library/keys.ts';
import { shownOn, within } from '../../../library/places.ts';
import { ask, finish, send } from '../cast.ts';
import { FINISHED_TOP } from '../things/clothes.ts';
import { twinkles } from '../twinkles.ts';
import { goingWith, seated } from './figure.ts';
import { chatter, saying, waiting } from './gestures.ts';
import { HANDS } from './hands.ts';
import { piece } from './pieces.ts';
import { AT_REST, type Posture } from './posture.ts';

/* The feather. */

/** The feather lies before her. Her hand is a full turn round, so that it gets there over the top and not through the table. */
const WITH_FEATHER: Posture = { ...AT_REST, left: { x: -60, y: 106, turn: 296 } };

const armsUp = (out: number, y: number, wave: number) => ({
  left: { x: -out, y, turn: 152 + wave },
  right: { x: out - 2, y, turn: -140 + wave },
});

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
const TOP_ON_TABLE = FINISHED_TOP.map((part) => within(TOP, part));

/** Her hands at the top's shoulders, while its middle is there. */
const byTheShoulders = (x: number, y: number) => ({
  left: { x: x - 56, y: y - 42, turn: -116 },
  right: { x: x + 56, y: y - 42, turn: 116 },
});

const TAKING_TOP: Posture = { ...AT_REST, bow: 14, ...byTheShoulders(TOP.x, TOP.y) };
/** She holds it up to herself, as if she had it on, and dances with it. */
const TOP_SHOWN = { x: -9, y: 86 };
const TOP_UP: Posture = { bow: -5, lean: -3, tilt: -5, ...byTheShoulders(TOP_SHOWN.x, TOP_SHOWN.y) };
const TOP_WAVED = { bow: -11, lean: 2, tilt: 4, ...byTheShoulders(5, 78) };

const withTop = (from: number, to: number) => ({
  left: { [from]: HANDS.pinching },
  right: { [from]: HANDS.pinching },
  held: shownOn([from, to], ...TOP_ON_TABLE.map((part) => goingWith('left', TAKING_TOP, part))),
});

const hearts = (x: number, y: number, scale: number, turn: number): Drawn => ({ of: 'Heart001', x, y, scale, turn });

define({
  bodyBabynormalshowtshirtmom: seated({
    frames: 81,
    labels: { continuetalk: 11 },
    moves: { 4: TAKING_TOP, ...alternating([11, 22, 33, 45, 56, 68, 79], TOP_UP, TOP_WAVED) },
    ...withTop(4, 80),
    eyes: { 0: 'down', 8: 'mother' },
    mouth: chatter(15, 70, 5),
    lying: shownOn([0, 3], ...TOP_ON_TABLE, TOP),
    front: [appearing(saying('lookAtTheTop'), [0, 10]), ...[11, 45].flatMap((frame) => twinkles(TOP_SHOWN, 120, frame))],
    scripts: {
      10: () => sound('TalkSound', 'talkSND', true),
      ...counted({ count: 'talkCount', times: 2, from: 11, to: 79 }),
      80: finish(() => {
        hush('talkSND');
        sound('MomLaugh', 'momlaughSND');
        sound('LaughSound', 'laughSND');
        send({ mom: 'laugh', pimsy3: 'happy' });
      }),
    },
  }),
  bodyBabynormaltshirtlaugh: seated({
    frames: 12,
    moves: alternating([0, 5, 11], TOP_UP, TOP_WAVED),
    ...withTop(0, 11),
    eyes: { 0: 'beaming' },
    mouth: { 0: MOUTH.laughing },
    lying: [],
    front: [hearts(130, 70, 1, 62), hearts(150, 0, .8, 44), hearts(-150, -60, .8, 12), hearts(100, 80, .6, 84)],
  }),
});
