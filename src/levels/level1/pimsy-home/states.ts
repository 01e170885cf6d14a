/** Pimsy at home: everything that she does in the living room, one state a frame. */
import { pimsyStates } from '../../../characters/pimsy/states.ts';
import { define } from '../../../library/define.ts';

define({
  // She grows impatient from one frame to the next: the three "Exp" states have to stay together.
  Mc_Babystnd1copy: pimsyStates([
    ['normal', 'Babystnd34normalcopy'],
    ['cry', 'Babystnd34crycopy', 'crySND'],
    ['laugh', 'Babystnd34laughcopy2', 'laughSND'],
    ['watch', 'Babystnd34watchcopy', 'watchSND'],
    ['tense', 'Babystnd34tensecopy', 'tenseSND'],
    ['sobbing', 'Babystnd34sobingcopy', 'sobbingSND'],
    ['clap', 'Babystnd34clapingcopy', 'clapSND'],
    ['remote', 'Babysitremoteinhand'],
    ['Expnormalremote', 'Babysitnormaltv'],
    ['Exptenseremote', 'Babysittensetv'],
    ['Expsobbingremote', 'Babysitsobbingtv'],
    ['watchtv', 'Babysitwatchtv'],
    ['think', 'Babysitthinking'],
    ['sayyes', 'BabysitSAYYES'],
    ['talkmom', 'Babysitsays'],
    ['lookmom', 'Babystnd34normallookmom_1'],
    ['blank'],
    ['repeattalk', 'Babysitnormaltvsayrepeat'],
    ['hurray', 'Babystnd34hurray'],
  ], { pressed: [0, 15], shaded: [[0, 15], [17, 18]] }),
});
