/** Pimsy waits in the high chair, with her hands on its table. */
import { define } from '../../../library/define.ts';
import { arm, changed, crying, FOREARMS, HEAD, inMood, ROBED, TRUNK } from '../robe-side.ts';
import { HER_TABLE } from './places.ts';

export const SITTING = changed(
  ROBED,
  { hair: { of: 'bhair03copy' }, dress: { of: 'Baby34Dressbathrobe' }, legs: { of: 'swingingLegs', y: 10 } },
  arm('Near', { x: 34, y: 86, turn: 68 }),
  arm('Far', { x: -48, y: 86, turn: -62 }),
);
const layers = [...HEAD, ...FOREARMS, HER_TABLE, ...TRUNK];

define({
  Babystnd34normalchair: inMood(SITTING, 'normal', { layers }),
  Babystnd34watchchair: inMood(SITTING, 'watch', { layers }),
  Babystnd34tensechair: inMood(SITTING, 'tense', { layers }),
  Babystnd34sobingchair: inMood(SITTING, 'sobbing', { layers }),
  Babystnd34crychair: crying(SITTING, [HER_TABLE]),
});
