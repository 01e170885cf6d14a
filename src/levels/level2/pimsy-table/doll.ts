/** Pimsy with her doll in her arm: she soothes it, thinks what it may want, waits for the milk and feeds it. */
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import type { LineName } from '../../../characters/speech/bubble.ts';
import { hush } from '../../../controller/state.ts';
import { draw } from '../../../kit/drawing.ts';
import { appearing } from '../../../library/arriving.ts';
import { counted } from '../../../library/counted.ts';
import { define } from '../../../library/define.ts';
import { alternating } from '../../../library/keys.ts';
import { ask, type Level2Labels, send, showThought, step2 } from '../cast.ts';
import { milkBottle, shadow } from '../things/supplies.ts';
import { goingWith, type Seated, seated } from './figure.ts';
import { breathing, comingTo, FINGER_AT_CHIN, pondering, saying, waiting } from './gestures.ts';
import { HANDS } from './hands.ts';
import { AT_REST, type Posture } from './posture.ts';

/**
 * The doll's place is worked out against the right wrist given here. With that wrist at 88, 108
 * the doll is drawn at 70, 86, and from any other posture it follows the hand. Moving this wrist
 * changes the grip, not the doll's place in this posture.
 */
const HUGGING: Posture = { ...AT_REST, lean: 2, left: { x: -4, y: 82, turn: -70 }, right: { x: 88, y: 108, turn: 84 } };

/** It stands on the table, so that all of it is seen, and leans back into her arm. */
const inArm = (of: 'doll111' | 'doll111cry') => ({
  held: [goingWith('right', HUGGING, { of, x: 70, y: 86, scale: .32, turn: 16 })],
  lying: [shadow(50, 164, 76, 20)],
});
/**
 * Both dolls share one place and one shadow, so a change from crying to calm swaps the drawing
 * without a jump.
 */
const [CALM, CRYING] = [inArm('doll111'), inArm('doll111cry')];

const withDoll = waiting(HUGGING, CALM);

/** A thought is over: she asks for what she has thought of, the doll still in her arm. */
function thoughtOf(hint: Level2Labels['hint']): void {
  step2().hint.visible = false;
  ask(hint, 'Expnormaldoll');
}

/**
 * One scale for the bottle and the milk in its neck keeps the two in line: the patch, 32 wide, is
 * drawn 25.6 wide.
 */
const BOTTLE_SCALE = .8;
/** Tipped, the bottle is white up to its collar. */
const MILK_IN_NECK = draw({ d: 'M-16 -14H16V4H-16Z', fill: '#fffdf8' });

/**
 * The bottle is fixed to the left hand in this posture. The right wrist stays as in HUGGING, so
 * the doll lies still while she feeds it.
 */
const FEEDING: Posture = { ...HUGGING, bow: 2, lean: 3, tilt: 5, left: { x: 0, y: 74, turn: -104 } };
/**
 * The same posture in which a pondering loop begins and ends, so the way out of the thought starts
 * where the loop stops.
 */
const THINKING = { ...HUGGING, left: FINGER_AT_CHIN };

/**
 * The last key repeats the first, so the loop closes without a jerk. In between the right wrist
 * goes from 88, 108 to 91, 107 and turns 8 degrees, which rocks the doll. With 20 frames the last
 * is 19, the `to` of the count below: change both together.
 */
const soothing: Seated = {
  ...CRYING,
  frames: 20,
  moves: alternating(
    [0, 9, 19],
    { ...HUGGING, tilt: 4 },
    { bow: 2, lean: 4, tilt: 9, left: { x: 6, y: 84, turn: -56 }, right: { x: 91, y: 107, turn: 92 } },
  ),
  left: { 0: HANDS.flat },
};

/**
 * `held` replaces the list that comes with CALM, so the doll has to be added again. The bottle
 * stands first and is therefore drawn over it.
 */
const feeding: Seated = {
  ...CALM,
  frames: 13,
  moves: alternating([0, 6, 12], FEEDING, { bow: 3, tilt: 7, left: { ...FEEDING.left, y: 73, turn: -102 } }),
  left: { 0: HANDS.fist },
  held: [goingWith('left', FEEDING, { of: 'milkbottlecopy', x: 36, y: 71, turn: 104 }), ...CALM.held],
};

const wondering: Seated = { ...CRYING, ...pondering(HUGGING) };
const remembering: Seated = { ...CALM, ...pondering(HUGGING) };
/**
 * The way in lets the bubble appear; the loop after it shows the same line from its first frame,
 * so both must name the same one.
 */
const startingToSay = (line: LineName) => ({ front: [appearing(saying(line), [0, 6])] });

// Scripts are added to the loops here and not to the shared plans, since the ways in are built
// from those plans and would otherwise run them too.
define({
  milkbottlecopy: { parts: [...milkBottle(BOTTLE_SCALE), { of: MILK_IN_NECK, scale: BOTTLE_SCALE }] },

  bodyBabynormaldoll_1: seated({
    ...soothing,
    mouth: { 9: MOUTH.open, 19: MOUTH.closed },
    front: [saying('stopCrying')],
    scripts: counted({
      count: 'talkCount',
      times: 6,
      from: 0,
      to: 19,
      then() {
        // Only the talking stops. The doll goes on crying into the thought that follows, and its
        // sound is hushed when that thought ends.
        hush('talkSND');
        showThought('h_thinkmilk');
        send({ pimsy3: 'dollthink' });
      },
    }),
  }),
  bodyBabynormaldollthink: seated({
    ...wondering,
    scripts: counted({
      count: 'thinkCount',
      times: 4,
      from: 0,
      to: 19,
      then() {
        hush('dollcrySND');
        thoughtOf('h_milk');
      },
    }),
  }),
  bodyBabynormaldoll: withDoll.calm,
  bodyBabytensedol: withDoll.tense,
  bodyBabysobbingdoll: withDoll.sobbing,
  bodyBabynormalfeedmilk: seated(feeding),
  /** The doll is fed, and she thinks of the play. */
  bodyBabynormalthinkscript: seated({
    ...remembering,
    front: [saying('letsRead')],
    scripts: counted({ count: 'thinkCount', times: 4, from: 0, to: 19, then: () => thoughtOf('h_placedoll') }),
  }),

  takingTheDoll: comingTo('bodyBabynormaldoll_1', soothing, { right: { x: 96, y: 96, turn: 74 } }, startingToSay('stopCrying')),
  startingToWonder: comingTo('bodyBabynormaldollthink', wondering, { ...HUGGING, tilt: 4 }),
  endingTheThought: comingTo('bodyBabynormaldoll', { ...CALM, frames: 25, moves: breathing(12, 24, HUGGING) }, THINKING, {
    left: { 0: HANDS.pointing, 6: HANDS.resting },
    eyes: { 0: 'ahead' },
  }),
  tippingTheBottle: comingTo('bodyBabynormalfeedmilk', feeding, { ...HUGGING, left: { x: -26, y: 88, turn: -136 } }),
  endingTheFeed: comingTo('bodyBabynormalthinkscript', remembering, FEEDING, startingToSay('letsRead')),
});
