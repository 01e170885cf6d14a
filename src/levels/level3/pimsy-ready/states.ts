/** Pimsy in her finished costume, one state a frame. "happy" ends the level. */
import { DANCE_SPOT } from '../../../characters/pimsy/costume/dance.ts';
import { define } from '../../../library/define.ts';
import { onFloor } from '../states.ts';

define({
  // She grows impatient from one frame to the next: each three "Exp" states have to stay together.
  Mc_Babysitonchaircopy: onFloor([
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
  ]),
});
