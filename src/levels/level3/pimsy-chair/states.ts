/** The high chair, empty or with Pimsy in it. */
import { stateAt } from '../../../characters/pimsy/states.ts';
import { define, picture } from '../../../library/define.ts';
import { place } from '../../../library/places.ts';
import { stateClip } from '../../../library/states.ts';
import { SEATED, TABLE } from './places.ts';

const state = stateAt(SEATED);

define({
  Mc_Chair: picture('_345', { centred: true }),
  Mc_Chairtable: picture('_337', { centred: true }),
  Mc_Smalltowel: { frames: 2, ...picture('_346', { centred: true }) },

  Boymainonchair: stateClip([
    // Her bodies bring the table along, to lay their hands on it.
    ['blank', TABLE],
    state('normal', 'Babystnd34normalchair'),
    state('watch', 'Babystnd34watchchair', 'watchSND'),
    state('tense', 'Babystnd34tensechair', 'tenseSND'),
    state('sobbing', 'Babystnd34sobingchair', 'sobbingSND'),
    state('cry', 'Babystnd34crychair', 'crySND'),
    state('eat', 'Babysitchaireategg'),
    state('drink', 'Babystnd34drinkmilkchair'),
  ], {
    over: [
      // Not on the empty chair, where it would only swallow presses.
      { of: 'hit', name: 'pimsyhit2', x: -10.5, y: -77.2, scale: [.682, .446], on: [1, 7] },
      { ...place('Mc_Smalltowel', 54, 12, .62), name: 'towel' },
    ],
    under: [place('Mc_Chair', 7, 23.8, [.654, .62], { skew: [2, 1.8] }), place('Bitmap25', -141.8, 63.8)],
  }),
});
