/** Pleased with her lips, she blows a kiss. */
import { act } from '../../../characters/figure.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { place } from '../../../library/places.ts';
import { look, OPEN, RIG, SHUT } from '../rig.ts';
import { gesture } from './gesture.ts';
import { setVisibility, waitForJewel } from './jewels.ts';

const LAST = 27;
const WOW = 28;
const MOUTH = { closed: 1, laughing: 7, smiling: 8, kissing: 15 } as const;

/** It leaves her lips on a frame, and grows while it floats away. */
const heart = (from: number, [x, y]: readonly [number, number], scale: number): Drawn =>
  place('Mc_Baloon11', -10, 2, .04, {
    on: [from, LAST - 1],
    glide: { [from]: {}, [LAST - 5]: { x, y, scale, turn: -16, ease: .6 }, [LAST]: { x: x - 8, y: y - 14, alpha: 0 } },
  });

define({
  bodyBabynormalkissingexp: {
    ...act(RIG, {
      ...look('still', 'lips', { raised: true, rest: { eyes: SHUT, mouth: { frame: MOUTH.kissing } } }),
      frames: LAST + 1,
      front: [
        place('h4copy4', 222, -70, .691, { frame: WOW, mirror: true, on: [0, LAST - 1] }),
        heart(8, [-170, -56], .36),
        heart(10, [-140, -8], .22),
        heart(13, [-186, 14], .16),
      ],
      poses: gesture('left', {
        0: { arm: -4, forearm: -118, nearer: .05 },
        4: { arm: -16, forearm: -122, nearer: .48, tilt: -2 },
        8: { arm: -16, forearm: -124, nearer: .48, tilt: -3 },
        17: { arm: 14, forearm: -262, tilt: -5 },
        [LAST]: { forearm: -360 },
      }),
      looks: {
        eyes: { 14: OPEN.frame },
        mouth: { 14: MOUTH.smiling, 16: MOUTH.laughing, [LAST]: MOUTH.closed },
      },
    }),
    scripts: {
      [LAST](me) {
        me.stop();
        waitForJewel();
        setVisibility();
      },
    },
  },
});
