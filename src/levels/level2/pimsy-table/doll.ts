/** Pimsy with her doll in her arm: she soothes it, thinks what it may want, waits for the milk and feeds it. */
import { hush } from '../../../controller/state.ts';
import { draw } from '../../../kit/drawing.ts';
import { counted } from '../../../library/counted.ts';
import { define } from '../../../library/define.ts';
import { ask, type Level2Labels, showThought, step2 } from '../cast.ts';
import { milkBottle } from '../things/supplies.ts';
import { AT_REST, MOUTH, type Posture, seated } from './figure.ts';
import { pondering, saying, swaying, waiting } from './gestures.ts';
import { HANDS } from './hands.ts';

const inArm = (of: 'doll111' | 'doll111cry') => ({ hugged: [{ of, x: 52, y: 72, scale: .303, turn: 11 }] });
const [CALM, CRYING] = [inArm('doll111'), inArm('doll111cry')];

const HUGGING: Posture = { ...AT_REST, left: { x: -26, y: 90, turn: -84 }, right: { x: 70, y: 87, turn: 72 } };
const withDoll = waiting(HUGGING, CALM);

/** A thought is over: she asks for what she has thought of, the doll still in her arm. */
function thoughtOf(hint: Level2Labels['hint']): void {
  step2().hint.visible = false;
  ask(hint, 'Expnormaldoll');
}

const BOTTLE_SCALE = .56;
/** Tipped, the bottle is white up to its teat. */
const MILK_IN_NECK = draw({ d: 'M-7 -33H7V-20L17 -8V4H-17V-8L-7 -20Z', fill: '#fffdf8' });

const FEEDING: Posture = { ...HUGGING, bow: 2, lean: 3, tilt: 5, left: { x: -1, y: 63, turn: -122 } };

define({
  milkbottlecopy: { parts: [...milkBottle(BOTTLE_SCALE), { of: MILK_IN_NECK, scale: BOTTLE_SCALE }] },

  bodyBabynormaldoll_1: seated({
    ...CRYING,
    frames: 20,
    moves: swaying(
      [0, 9, 19],
      { ...HUGGING, tilt: 4, left: { x: -14, y: 80, turn: -100 } },
      { bow: 2, tilt: 8, left: { x: -8, y: 82, turn: -90 } },
    ),
    left: { 0: HANDS.pointing },
    mouth: { 9: MOUTH.open, 19: MOUTH.closed },
    front: [saying(11)],
    scripts: counted({
      count: 'talkCount',
      times: 6,
      from: 0,
      to: 19,
      then() {
        hush('talkSND');
        showThought('h_thinkmilk');
        step2().pimsy3.gotoAndStop('dollthink');
      },
    }),
  }),
  bodyBabynormaldollthink: seated({
    ...CRYING,
    ...pondering(HUGGING),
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
  bodyBabynormalfeedmilk: seated({
    ...CALM,
    frames: 13,
    moves: swaying([0, 6, 12], FEEDING, { bow: 3, tilt: 7, left: { ...FEEDING.left, y: 62 } }),
    left: { 0: HANDS.fist },
    held: [{ of: 'milkbottlecopy', x: 28, y: 57, turn: 105 }],
    mouth: { 0: MOUTH.laughing },
  }),
  /** The doll is fed, and she thinks of the play. */
  bodyBabynormalthinkscript: seated({
    ...CALM,
    ...pondering(HUGGING),
    front: [saying(13)],
    scripts: counted({ count: 'thinkCount', times: 4, from: 0, to: 19, then: () => thoughtOf('h_placedoll') }),
  }),
});
