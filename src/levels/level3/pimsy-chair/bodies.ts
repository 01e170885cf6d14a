/** Pimsy waits in the high chair, with her hands on its table. */
import { define } from '../../../library/define.ts';
import { arm, changed, crying, FOREARMS, HEAD, inMood, ROBED, TRUNK } from '../robe-side.ts';
import { HER_TABLE } from './places.ts';

export const ON_THE_TABLE = { Near: { x: 34, y: 86, turn: 68 }, Far: { x: -48, y: 86, turn: -62 } } as const;

export const SITTING = changed(
  ROBED,
  { hair: { of: 'bhair03copy' }, dress: { of: 'Baby34Dressbathrobe' }, legs: { of: 'swingingLegs', y: 10 } },
  arm('Near', ON_THE_TABLE.Near),
  arm('Far', ON_THE_TABLE.Far),
);
/** She is too sad to swing her legs. */
const DEJECTED = changed(SITTING, { legs: { of: 'legsInRobe' } });
const layers = [...HEAD, ...FOREARMS, HER_TABLE, ...TRUNK];

define({
  Babystnd34normalchair: inMood(SITTING, 'normal', { layers }),
  Babystnd34watchchair: inMood(SITTING, 'watch', { layers }),
  Babystnd34tensechair: inMood(SITTING, 'tense', { layers }),
  Babystnd34sobingchair: inMood(DEJECTED, 'sobbing', { layers }),
  Babystnd34crychair: crying(DEJECTED, [HER_TABLE]),
});
