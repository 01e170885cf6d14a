/** Pimsy in the elephant costume: she swings its trunk, laughs with her mother, and waits for the lion. */
import { act } from '../../../characters/figure.ts';
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import { define } from '../../../library/define.ts';
import { thenAsk, thenLaugh } from './laughing.ts';
import { ELEPHANT, stand, wearing } from './wearing.ts';

/**
 * Dresses the ELEPHANT figure for one act, a laugh and three waiting moods. The act swings the
 * trunk for three passes, then thenLaugh sets off the laughter and moves her to 'elephantlaugh';
 * the laugh clip ends through thenAsk, with the hint for the lion and the label
 * 'Expnormalelephant'. The moods have no scripts and stay until something else moves her.
 */
const LAYERS = [
  'forearmLeft',
  'forearmRight',
  'handRight',
  'eyes',
  'mouth',
  'face',
  'trunk',
  'armLeft',
  'handLeft',
  'armRight',
  { of: 'swimdress01copy3' },
  'suit',
  'legs',
] as const;

// In the trunk act the left hand is layered before the trunk, and both have their far key on 12:
// the trunk turns by 34 while the arm goes from -13, -30 to 2, -2. Retiming one alone would pull
// the tip out of her hand.
define({
  /** She holds the trunk by its tip. */
  bodyBabynormalinelecos: {
    ...act(ELEPHANT, {
      frames: 25,
      layers: [
        'eyes',
        'mouth',
        'face',
        'handLeft',
        'trunk',
        'forearmRight',
        'forearmLeft',
        'armLeft',
        'handRight',
        'armRight',
        { of: 'swimdress01copy3_1' },
        'suit',
        'legs',
      ],
      rest: {
        ...stand({ left: [-13, -30] }),
        eyes: { of: 'Eyefrontblinklookdown_1' },
        mouth: { of: 'Babymouth01', frame: MOUTH.laughing },
        face: { of: 'Babyface1copy2' },
        trunk: { of: 'sund_1' },
      },
      poses: { 12: { tilt: 3.9, trunk: { x: 4.2, turn: 34 }, to: stand({ left: [2, -2] }) }, 24: 'rest' },
    }),
    scripts: thenLaugh({ times: 3, to: 24, voice: 'elephantSND', then: 'elephantlaugh' }),
  },
  bodyBabyelecoslaugh: { ...wearing(ELEPHANT, 'laugh', LAYERS), scripts: thenAsk('h_lion', 'Expnormalelephant') },
  bodyBabyelecosnormal: wearing(ELEPHANT, 'normal', LAYERS),
  bodyBabyelecostence: wearing(ELEPHANT, 'tense', LAYERS, { y: -2.8, scale: [1.172, 1.08] }),
  bodyBabyelecossobbing: wearing(ELEPHANT, 'sobbing', LAYERS, { y: -5, scale: [1.172, 1.1] }),
});
