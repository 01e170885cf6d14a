/** Pimsy as she looks out of a hint bubble. */
import { define } from '../../library/define.ts';
import { frontBody } from './front.ts';

define({
  PIMSYMOcopy: frontBody({
    layers: [
      'handLeft',
      'handRight',
      'forearmLeft',
      'forearmRight',
      'eyeLeft',
      'eyeRight',
      'mouth',
      'face',
      'dress',
      'torso',
      'armRight',
      'armLeft',
    ],
    rest: { eyeLeft: { frame: 26 }, eyeRight: { frame: 26 } },
  }),
});
