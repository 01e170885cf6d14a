/** Everything that Pimsy does in the shop, one state a frame. The stage has her at the door, at the counter and at the till. */
import { EVERYDAY_MOODS, pimsyStates } from '../../../characters/pimsy/states.ts';
import { define } from '../../../library/define.ts';

define({
  // She grows impatient from one frame to the next: the three "Exp" states of a costume have to stay together.
  Mc_Babystandinginmall: pimsyStates([
    ...EVERYDAY_MOODS,
    ['happy', 'bodyBabylaughfinal', 'laughSND'],
    ['clap', 'bodyBabyclaping', 'clapSND'],
    ['lookcostume', 'bodyBabylookatanimal'],
    ['movetrunk', 'bodyBabynormalinelecos'],
    ['elephantlaugh', 'bodyBabyelecoslaugh', 'laughSND'],
    ['Expnormalelephant', 'bodyBabyelecosnormal'],
    ['Exptenseelephant', 'bodyBabyelecostence', 'tenseSND'],
    ['Expsobbingelephant', 'bodyBabyelecossobbing', 'sobbingSND'],
    ['scare', 'bodyBabylioncosdoingscarring'],
    ['Expnormallion', 'bodyBabylioncos'],
    ['Exptenselion', 'bodyBabytigcostence', 'tenseSND'],
    ['Expsobbinglion', 'bodyBabytigcossobbing', 'sobbingSND'],
    ['lionlaugh', 'bodyBabylionlaugh', 'laughSND'],
    ['think', 'bodyBabythinking'],
    ['shownecklase', 'bodyBabyshowneckless'],
    ['necklasegone', 'bodyBabyshownecklessgone'],
    ['chooseearring', 'bodyBabyshowearings'],
    ['blank'],
  ], {
    pressed: [0, 22],
    shaded: [0, 22],
    hit: { x: -4.8, y: -11.4, scale: [1.006, 1.022] },
    shadow: { of: '_32', x: -72.4, y: 146, scale: .708 },
  }),
});
