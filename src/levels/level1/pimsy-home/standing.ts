/** Pimsy standing in the living room. */
import { sideMood } from '../../../characters/pimsy/side-moods.ts';
import { define } from '../../../library/define.ts';

// Registers standing clips that sideMood builds from a mood's name; states.ts looks them up by
// these keys, so the spellings have to agree.
define({
  Babystnd34normalcopy: sideMood('normal'),
  Babystnd34normallookmom_1: sideMood('lookmom'),
  Babystnd34watchcopy: sideMood('watch'),
  Babystnd34tensecopy: sideMood('tense'),
  Babystnd34sobingcopy: sideMood('sobbing'),
  Babystnd34crycopy: sideMood('cry'),
  Babystnd34clapingcopy: sideMood('clap'),
});
