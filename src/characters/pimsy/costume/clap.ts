/** Pimsy claps three times in her finished costume, and then wants to dance. */
import type { Labels } from '../../../controller/labels.ts';
import { counted } from '../../../library/counted.ts';
import { define } from '../../../library/define.ts';
import { requests } from '../../../library/requests.ts';
import type { Body } from '../../figure.ts';
import { CLAP } from '../front.ts';
import { STANDING } from './bodies.ts';
import { costumeBody, type CostumePart } from './figure.ts';

/**
 * The sway is added to the rest: the right hand goes from x 43 to 8 and the left from -45 to -10,
 * both near y 52, so a change to either number moves where they meet. Keys after `CLAP.sway`
 * override it, while the beat stays that of `CLAP`.
 */
export const CLAPPING: Body<CostumePart> = {
  layers: [
    'lids',
    'handRight',
    'handLeft',
    'forearmRight',
    'forearmLeft',
    'eyes',
    'mouth',
    'earringRight',
    'earringLeft',
    'face',
    'necklace',
    'skirt',
    'dress',
    'armRight',
    'armLeft',
    'fan',
    ...STANDING,
  ],
  // Her hands start wide apart, and meet before her chest.
  rest: {
    handRight: { frame: 1, x: 43, y: 33, turn: 172 },
    handLeft: { frame: 5, x: -45, y: 32, turn: 124 },
    forearmRight: { turn: 153 },
    forearmLeft: { turn: -154 },
    mouth: CLAP.rest.mouth,
  },
  beat: CLAP.beat,
  sway: {
    ...CLAP.sway,
    handRight: { x: -35, y: 19, turn: -46 },
    handLeft: { x: 35, y: 19, turn: 46 },
    forearmRight: { turn: -46, scale: [1, 1.19] },
    forearmLeft: { turn: 46, scale: [1, 1.257] },
    earringRight: { turn: -9 },
    earringLeft: { turn: -9 },
    necklace: 1.2,
    skirt: .8,
    fan: { y: -5, scale: [1.66, 1.69] },
  },
};

// `scripts` comes after the spread, so it would replace any that the body brought along. Frames 0
// and 10 are fixed here and don't follow a change of the beat in `CLAP`.
define({
  bodyBabyclapingwithfan: {
    ...costumeBody(CLAPPING),
    scripts: counted({
      count: 'clapCount',
      times: 3,
      from: 0,
      to: 10,
      // Wrapped in a function, so that nothing is asked while the module loads.
      then: () => requests<Labels>().ask('h_askdance', 'Expnormalshoe'),
    }),
  },
});
