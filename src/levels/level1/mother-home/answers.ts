/** Pimsy's side of the talk with her mother: she answers, cheers and laughs. */
import { act, type Pose } from '../../../characters/figure.ts';
import { SIDE_MOUTH } from '../../../characters/pimsy/mouths.ts';
import { SIDE, SIDE_FACES, SIDE_LAYERS, type SidePart } from '../../../characters/pimsy/side.ts';
import { sideMood } from '../../../characters/pimsy/side-moods.ts';
import { speech } from '../../../characters/speech/bubble.ts';
import { game, hush, sound } from '../../../controller/state.ts';
import { appearing } from '../../../library/arriving.ts';
import { counted } from '../../../library/counted.ts';
import { define } from '../../../library/define.ts';
import { alternating } from '../../../library/keys.ts';
import { send, step1 } from '../cast.ts';

/**
 * Pimsy's turns in the scene are clips that pass it on from their frame scripts. When her answer
 * has run its passes, the mother is sent to think; the cheer, run through in the same way, sends
 * both of them to laugh. The laugh clip counts for itself in `game.laughCount`, because it serves
 * twice: it goes round without end until `game.btnCome` is set, and after that it closes the scene
 * by showing the shop button.
 */
const { calm } = SIDE_LAYERS;

/** On the way up and down; the elbows go round the shoulders. */
const RISING: Pose<SidePart> = {
  head: [0, 0],
  torso: 0,
  dress: { scale: [1.56, 1.53] },
  armFar: { turn: 32 },
  forearmFar: { x: -17, y: -24 },
  handFar: { x: -19, y: -25 },
  armNear: { turn: -31 },
  forearmNear: { x: 29.3, y: -16.3, turn: -11 },
  handNear: { x: 18.5, y: -22, turn: -11 },
};

// In the answer, bubble and raised arm are in place by frame 10 and the passes start at 11, so
// neither is repeated. The cheer repeats whole, 3 passes of 31 frames, and is back at rest from
// frame 27, so one jump joins on to the next. Its two hands are filtered out of `calm` because
// they are already listed first; otherwise they would be in the layers twice.
define({
  Babysitsays: {
    ...act(SIDE, {
      frames: 57,
      layers: calm,
      rest: SIDE_FACES.lookmom,
      front: [appearing(speech('peacockDecided', { x: -230.6, y: -133.5, mirror: true, pivot: [-.4, .4] }), [0, 10])],
      poses: {
        5: { to: { handFar: { x: -86.2, y: 87.8, skew: [38, -142] } } },
        9: { to: { handFar: { x: -93.1, y: 73.2, skew: [62, -118] } } },
        10: {
          tilt: 2.3,
          head: [.5, 0],
          to: {
            handFar: { x: -87.8, y: 58.3, skew: SIDE.parts.handFar.skew },
            forearmFar: { skew: [96.2, -83] },
            armFar: { skew: [24.5, 18.9] },
          },
        },
        26: { tilt: 2.3, head: [.5, 0] },
        36: {
          tilt: -1,
          head: [-.5, -.4],
          to: { handFar: { x: -83.4, y: 47.6 }, forearmFar: { skew: [116.1, -63.1] }, armFar: { skew: [31.7, 26.1] } },
        },
      },
      looks: { mouth: alternating([15, 21, 31, 36, 43, 50], SIDE_MOUTH.open, SIDE_MOUTH.closed), handFar: { 10: 5 } },
    }),
    labels: { continuetalk: 11 },
    scripts: {
      // Sits one frame before the passes begin, so going back to 11 does not start the sound
      // again.
      10: () => sound('TalkSound', 'talkSND', true),
      ...counted({
        count: 'talkCount',
        times: 4,
        from: 11,
        to: 56,
        // Comes after four passes of frames 11 to 56, 4 × 46 = 184 frames. The voice has to be
        // stopped here, or it would run on while the mother thinks.
        then() {
          hush('talkSND');
          game.responseTime = 0;
          send({ mom1: 'think', pimsy1: 'lookmom' });
        },
      }),
    },
  },

  /** One jump a pass: down, up with both arms in the air, and down again. */
  Babystnd34hurray: {
    ...act(SIDE, {
      frames: 31,
      layers: ['handFar', 'handNear', ...calm.filter((part) => part !== 'handFar' && part !== 'handNear')],
      rest: {
        mouth: { frame: SIDE_MOUTH.laughing },
        handFar: { frame: 3, x: -67.8, y: 41, scale: 1.029, skew: [-131.2, -131.2] },
        handNear: { frame: 3, x: 72.3, y: 38.5, skew: [131.1, -48.9] },
        forearmFar: { x: -62.3, y: 78.4, skew: [154.8, -24.4], pivot: [-2, -25.6] },
        forearmNear: { x: 47.4, y: 89.2, skew: [-148.8, -149.6] },
        armFar: { x: -34.6, y: 34.1, scale: [.942, 1.17], skew: [36.5, 30.9] },
      },
      poses: {
        9: {
          head: [0, 13.8],
          handFar: -8,
          handNear: -8,
          forearmFar: -9,
          forearmNear: -9,
          armFar: -9,
          armNear: -9,
          torso: -3,
          dress: { y: 4, scale: [1.56, 1.47] },
        },
        13: RISING,
        18: {
          head: [0, -12.1],
          torso: 4,
          dress: { y: -6, scale: [1.56, 1.59] },
          armFar: { y: -11, turn: 64 },
          forearmFar: { x: -21.7, y: -62.4 },
          handFar: { x: -22, y: -62 },
          armNear: { y: -11, turn: -62 },
          forearmNear: { x: 44.6, y: -55.2, turn: -22 },
          handNear: { x: 23.7, y: -60.5, turn: -22 },
        },
        23: RISING,
        27: 'rest',
      },
    }),
    scripts: counted({
      count: 'hurrayCount',
      times: 3,
      from: 0,
      to: 30,
      // The count is cleared and `btnCome` set before Pimsy is sent to laugh, because the laugh
      // clip reads both. A count left from her earlier laughing could end the new one on its first
      // pass.
      then() {
        hush('hurraySND');
        sound('LaughSound', 'laughSND');
        sound('MomLaugh', 'momlaughSND');
        send({ mom1: 'laugh' });
        game.laughCount = 0;
        game.btnCome = true;
        send({ pimsy1: 'laugh' });
      },
    }),
  },

  /** After her yes she laughs until she is sent on; after the cheer four times, and the way to the shop opens. */
  Babystnd34laughcopy2: {
    ...sideMood('laugh'),
    scripts: {
      // One more for each pass: after the cheer the count starts from 0, so the fourth pass makes
      // it 4.
      0: () => void game.laughCount++,
      // Below 4 the clip simply plays on. From 4 on, without `btnCome`, it jumps back to 0 and the
      // count keeps climbing; with it, the laugh ends here, in the middle of the pass.
      12(me) {
        if (game.laughCount < 4) return;
        if (!game.btnCome) return me.gotoAndPlay(0);
        hush('momlaughSND');
        game.laughCount = game.responseTime = 0;
        game.pimsyHintCalled = true;
        sound('HighlightSound', 'highlightSND', true);
        step1().btnIcon.visible = true;
        send({ mom1: 'normal', pimsy1: 'normal' });
      },
    },
  },
});
