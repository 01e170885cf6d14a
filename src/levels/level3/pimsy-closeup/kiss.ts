/** Pleased with her lips, she blows a kiss. */
import { act } from '../../../characters/figure.ts';
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import { speech } from '../../../characters/speech/bubble.ts';
import { define, type Drawn } from '../../../library/define.ts';
import type { Spot } from '../../../library/geometry.ts';
import { place } from '../../../library/places.ts';
import { finish } from '../cast.ts';
import { gesture } from '../gesture.ts';
import { look, OPEN, RIG, SHUT } from '../rig.ts';
import { setVisibility, waitForJewel } from './jewels.ts';

/**
 * A single run of 28 frames brings her hand to her lips, sends three hearts off one after another,
 * and swings the arm back down. The hearts share one path in time, reaching their full size at
 * LAST - 5 whenever they set out. Her last frame then hands her over to the wait for jewels.
 */
const LAST = 27;

/** It leaves her lips on a frame, and grows while it floats away. */
const heart = (from: number, [x, y]: Spot, scale: number): Drawn =>
  place('Mc_Baloon11', -10, 2, .04, {
    on: [from, LAST - 1],
    glide: { [from]: {}, [LAST - 5]: { x, y, scale, turn: -16, ease: .6 }, [LAST]: { x: x - 8, y: y - 14, alpha: 0 } },
  });

// The forearm ends at -360 and not at 0: gesture mixes plain numbers, so 0 would swing it back the
// way it came from -278. While her elbow comes nearer by .48, the upper arm is drawn at 1 - .48 ×
// .8 = .616 of its length.
define({
  bodyBabynormalkissingexp: {
    ...act(RIG, {
      ...look('still', 'lips', { raised: true, rest: { eyes: SHUT, mouth: { frame: MOUTH.kissing } } }),
      frames: LAST + 1,
      front: [
        speech('wowInTheMirror', { x: 222, y: -70, scale: .691, mirror: true, on: [0, LAST - 1] }),
        heart(8, [-170, -56], .36),
        heart(10, [-140, -8], .22),
        heart(13, [-186, 14], .16),
      ],
      poses: gesture('left', {
        0: { arm: -4, forearm: -134, nearer: .05 },
        4: { arm: -16, forearm: -138, nearer: .48, tilt: -2 },
        8: { arm: -16, forearm: -140, nearer: .48, tilt: -3 },
        17: { arm: 14, forearm: -278, tilt: -5 },
        [LAST]: { forearm: -360 },
      }),
      looks: {
        eyes: { 14: OPEN.frame },
        mouth: { 14: MOUTH.open, 16: MOUTH.laughing, [LAST]: MOUTH.closed },
      },
    }),
    scripts: {
      [LAST]: finish(() => {
        // She changes state first, and the jewels are then set on the clip as it stands in that
        // state.
        waitForJewel();
        setVisibility();
      }),
    },
  },
});
