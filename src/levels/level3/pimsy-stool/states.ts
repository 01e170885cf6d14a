/** Pimsy on the stool, one state a frame. */
import type { PimsyState } from '../../../characters/pimsy/states.ts';
import { define } from '../../../library/define.ts';
import { sparkling } from '../sparkles.ts';
import { onStool } from '../states.ts';

/** In these she waits for the dryer, and again for the comb. Each body has the name of its state, so that her hair can stay dry. */
export const UNCOMBED = [
  ['normal', 'bodyBabynormalOPHcopy'],
  ['cry', 'bodyBabycryOPHcopy', 'crySND'],
  ['laugh', 'bodyBabylaughOPHcopy', 'laughSND'],
  ['watch', 'bodyBabyhappyOPHcopy', 'watchSND'],
  ['tense', 'bodyBabywatchtenseOPHcopy', 'tenseSND'],
  ['sobbing', 'bodyBabysobbingOPHcopy', 'sobbingSND'],
  ['happy', 'bodyBabylaughfinalOPHcopy', 'laughSND'],
  ['clap', 'bodyBabyclapingOPHcopy', 'clapSND'],
] as const satisfies readonly PimsyState[];

export const bodyOf = (state: string): string => `${state}Body`;

// She grows impatient from one frame to the next: each three "Exp" states have to stay together.
const SEATED = onStool([
  ...UNCOMBED.map(([state, of, sound]): PimsyState => [state, { of, name: bodyOf(state) }, sound]),
  ['dryhair', 'bodyBabynormalaskhairdryer'],
  ['combhair', 'bodyBabynormalhaircomb'],
  ['Expnormalcomb', 'bodyBabynormalcombhair'],
  ['Exptensecomb', 'bodyBabywatchtensecomb', 'tenseSND'],
  ['Expsobbingcomb', 'bodyBabysobbingcomb', 'sobbingSND'],
  ['lookup', 'bodyBabynormalwithhairband'],
  ['bandlaugh', 'bodyBabylaughfinal_1', 'laughSND'],
  // The zoom shows this frame.
  ['', 'bodyBabyhappywithhband'],
  ['Expnormalband', 'bodyBabyhappywithhband'],
  ['Exptenseband', 'bodyBabywatchtensehband', 'tenseSND'],
  ['Expsobbingband', 'bodyBabysobbinghband', 'sobbingSND'],
  ['blank'],
]);

define({ Mc_Babysitonchair: sparkling(SEATED, -205, ['lookup', 'bandlaugh']) });
