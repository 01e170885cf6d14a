/** Second names for some of Pimsy's parts. Nothing places them: only the gallery shows them. */
import '../../../characters/pimsy/index.ts';
import '../../../characters/pimsy/costume/index.ts';
import { defineAlike } from '../../../library/define.ts';

// Each name on the left becomes another name for the symbol on the right, which has to be defined
// already. The ending "_1" is no guide to which is which: it stands on the left in some pairs and
// on the right in others.
defineAlike({
  c_fingernew1: 'c_fingernew1_1',
  hand_2: 'hand',
  c_fingercopy3: 'c_finger_1',
  B_leg3: 'B_leg3_1',
  but: 'but_1',
  swimdress01copy2_1: 'swimdress01copy2',
  tulle1_1: 'tulle1',
  Babyface1copy9: 'Babyface1copy9_1',
  TUTU_1: 'TUTU',
  eyel_1: 'eyel',
  Eyelid1copy_1: 'Eyelid1copy',
  Eyefrontblinkcopy_1: 'Eyefrontblink',
  Eyefrontblinklookani_1: 'Eyefrontblinklookani',
  Babymouth01copy2: 'Babymouth01_1',
  babyhand02copyR3: 'babyhand02copyR3_1',
  Babyhand01copyl3: 'Babyhand01copyl3_1',
  B_leg2copy2: 'B_leg2copy_1',
  Symbol18_1: 'Symbol18',
  Symbol20_1: 'Symbol20',
  Symbol21_1: 'Symbol21',
  Symbol22_1: 'Symbol22',
  Symbol23_1: 'Symbol23',
});
