/** Pimsy in her finished costume, one state a frame. "happy" ends the level. */
import { define } from '../../../library/define.ts';
import { onFloor } from '../states.ts';

define({
  // She grows impatient from one frame to the next: each three "Exp" states have to stay together.
  Mc_Babysitonchaircopy: onFloor([
    ['Expnormalready', 'bodyBabynormalwithtatto'],
    ['Exptenseready', 'bodyBabywatchtensetatoo', 'tenseSND'],
    ['Expsobbingready', 'bodyBabysobbingtatto', 'sobbingSND'],
    ['', 'bodyBabylaughwithtatto'],
    ['turn', 'bodyBabybacknormal1copy2'],
    ['withfan', 'bodyBabybacknormal1copy'],
    ['withbow', 'bodyBabybackaskribbon'],
    ['Expnormalfinal', 'bodyBabynormalwithfan'],
    ['Exptensefinal', 'bodyBabywatchtensefan', 'tenseSND'],
    ['Expsobbingfinal', 'bodyBabysobbingfan', 'sobbingSND'],
    ['happy', 'bodyBabylaughwithfanfinallaugh', 'laughSND'],
    ['finalclap', 'bodyBabyclapingwithfan', 'clapSND'],
    ['Expnormalshoe', 'bodyBabynormalwithshoe'],
    ['Exptenseshoe', 'bodyBabywatchtenseshoe', 'tenseSND'],
    ['Expsobbingshoe', 'bodyBabysobbingshoe', 'sobbingSND'],
    ['dance', 'gfgfcopy'],
    ['saythanks', 'bodyBabysaystothanks'],
    ['savelife', 'bodyBabysayssaveanimal'],
    ['blank'],
    ['', 'bodyBabyhappywithtatto'],
    ['', 'bodyBabyhappywithfan'],
  ]),
});
