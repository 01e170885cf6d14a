/** Pimsy on the instructions screen, in her finished costume: she stands still, shows the way with one arm, and blinks. */
import { costumeBody } from '../../characters/pimsy/costume/bodies.ts';
import { define } from '../../library/define.ts';

define({
  bodyBabynormalwithfancopy: costumeBody({
    layers: [
      'necklace',
      'handLeft',
      'forearmLeft',
      'forearmRight',
      'lids',
      'eyes',
      'mouth',
      'earringRight',
      'earringLeft',
      'face',
      'skirt',
      'dress',
      'armRight',
      'armLeft',
      'fan',
      'legs',
      { of: '_32', x: -76.6, y: 209.7, scale: .769 },
    ],
    rest: { forearmRight: { turn: -111, scale: [1, 1.15], mirror: undefined } },
  }),
});
