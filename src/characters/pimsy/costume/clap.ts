/** Pimsy claps three times in her finished costume, and then wants to dance. */
import { game } from '../../../controller/state.ts';
import { showHint } from '../../../levels/level3/cast.ts';
import { counted } from '../../../library/counted.ts';
import { define } from '../../../library/define.ts';
import type { Body } from '../../figure.ts';
import { CLAP } from '../front.ts';
import { costumeBody, type CostumePart, STANDING } from './bodies.ts';

const { eyeLeft: _eyes, ...hands } = CLAP.rest;

export const CLAPPING: Body<CostumePart> = {
  layers: [
    'lids',
    'handRight',
    'handLeft',
    'eyes',
    'mouth',
    'earringRight',
    'earringLeft',
    'face',
    'forearmRight',
    'forearmLeft',
    'necklace',
    'skirt',
    'dress',
    'armRight',
    'armLeft',
    'fan',
    ...STANDING,
  ],
  rest: hands,
  beat: CLAP.beat,
  sway: { ...CLAP.sway, earringRight: 1.2, earringLeft: 2, necklace: 1.2, skirt: .8, fan: { y: -2, scale: [1.615, 1.65] } },
};

define({
  bodyBabyclapingwithfan: {
    ...costumeBody(CLAPPING),
    scripts: counted({
      count: 'clapCount',
      times: 3,
      from: 0,
      to: 10,
      then() {
        showHint('h_askdance');
        game.responseTime = 0;
        game.currentBaby!.gotoAndStop('Expnormalshoe');
      },
    }),
  },
});
