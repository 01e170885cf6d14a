/** Pimsy in her finished costume, one state a frame. "happy" ends the level. */
import { DANCE_SPOT } from '../../../characters/pimsy/costume/dance.ts';
import { define } from '../../../library/define.ts';
import { place } from '../../../library/places.ts';
import { adorned } from '../../../library/states.ts';
import { onFloor } from '../states.ts';

/** The frames of the bodies in which she also sits. */
const AS_ON_THE_STOOL = [[0, 3], [19, 19]] as const;

// She grows impatient from one frame to the next: each three "Exp" states have to stay together.
const READY = onFloor([
  ['Expnormalready', 'bodyBabynormalwithtatto'],
  ['Exptenseready', 'bodyBabywatchtensetatoo', 'tenseSND'],
  ['Expsobbingready', 'bodyBabysobbingtatto', 'sobbingSND'],
  ['', 'bodyBabylaughwithtatto'],
  ['turn', 'turningAway'],
  ['withfan', 'bodyBabybacknormal1copy'],
  ['withbow', 'bodyBabybackaskribbon'],
  ['Expnormalfinal', 'turningBack'],
  ['Exptensefinal', 'bodyBabywatchtensefan', 'tenseSND'],
  ['Expsobbingfinal', 'bodyBabysobbingfan', 'sobbingSND'],
  ['happy', 'bodyBabylaughwithfanfinallaugh', 'laughSND'],
  ['finalclap', 'bodyBabyclapingwithfan', 'clapSND'],
  ['Expnormalshoe', 'bodyBabynormalwithshoe'],
  ['Exptenseshoe', 'bodyBabywatchtenseshoe', 'tenseSND'],
  ['Expsobbingshoe', 'bodyBabysobbingshoe', 'sobbingSND'],
  ['dance', { of: 'gfgfcopy', pivot: DANCE_SPOT }],
  ['saythanks', 'bodyBabysaystothanks'],
  ['savelife', 'bodyBabysayssaveanimal'],
  ['blank'],
  ['', 'bodyBabyhappywithtatto'],
  ['', 'bodyBabyhappywithfan'],
], { of: 'standingLegs', on: AS_ON_THE_STOOL });

define({
  Mc_Babysitonchaircopy: adorned(READY, {
    withbow: [place('twinkle', 0, 40, 2)],
    finalclap: [place('twinkle', -36, 150, 1.5, { mirror: true }), place('twinkle', 32, 150, 1.5)],
  }),
});
