/** Pimsy on the floor, one state a frame. */
import { define } from '../../../library/define.ts';
import { sparkling } from '../sparkles.ts';
import { onFloor } from '../states.ts';

const IN_THE_DRESS = [6, 13] as const;

// She grows impatient from one frame to the next: the five moods of the robe, and of the dress, have to stay together.
const STANDING = onFloor([
  ['AllExpnormalrobe', 'bodyBabynormalrobe'],
  ['AllExpwatchrobe', 'bodyBabyhappyrobe', 'watchSND'],
  ['AllExptenserobe', 'bodyBabywatchtenserobe', 'tenseSND'],
  ['AllExpsobbingrobe', 'bodyBabysobbingrobe', 'sobbingSND'],
  ['AllExpcryrobe', 'bodyBabycryrobe', 'crySND'],
  ['', 'bodyBabylaughrobe', 'laughSND'],
  ['AllExpnormaldress', 'twirlingInTheDress'],
  ['AllExpwatchdress', 'bodyBabyhappyOPHcopy', 'watchSND'],
  ['AllExptensedress', 'bodyBabywatchtenseOPHcopy', 'tenseSND'],
  ['AllExpsobbingdress', 'bodyBabysobbingOPHcopy', 'sobbingSND'],
  ['AllExpcrydress', 'bodyBabycryOPHcopy', 'crySND'],
  ['laugh', 'bodyBabylaughOPHcopy', 'laughSND'],
  ['happy', 'bodyBabylaughfinalOPHcopy', 'laughSND'],
  ['clap', 'bodyBabyclapingOPHcopy', 'clapSND'],
  ['blank'],
], { of: 'standingLegs', on: IN_THE_DRESS });

define({ Mc_BabystandingSTEP02: sparkling(STANDING, 30, ['AllExpnormaldress', 'AllExpcrydress']) });
