/** Pimsy standing still, as she is at each time of her morning: in her bubble, and on the pointer. */
import { COSTUME } from '../../characters/pimsy/costume/figure.ts';
import { MOUTH } from '../../characters/pimsy/mouths.ts';
import { define } from '../../library/define.ts';
import { BACKINGS } from './pimsy-closeup/sticker.ts';
import { dressed, RIG, stand, type Step } from './rig.ts';

const IN_HER_ROBE = dressed('still', 'robe');
const TO_BE_MADE_UP = dressed('still', 'band', { front: [RIG.parts.necklace] });
const MADE_UP = dressed('still', 'paint', { withLegs: true });

/** She loves to be carried, and spreads her arms. */
const flying = (step: Step) =>
  dressed('still', step, { withLegs: true, rest: { ...stand({ left: [24, 38], right: [24, 38] }), mouth: { frame: MOUTH.laughing } } });

define({
  mobo: flying('robe'),
  Symbol180: flying('dress'),
  Symbol181: flying('paint'),

  pimsyhintmaskoldd: IN_HER_ROBE,
  pimsyhintmaskcopy: TO_BE_MADE_UP,
  pimsyhintmaskflip: TO_BE_MADE_UP,
  /** The stickers are still under their backing. */
  pimsyhintmaskcopy2: dressed('still', 'bracelet', { front: BACKINGS }),
  pimsyhintmaskcopy4: MADE_UP,
  pimsyhintmaskcopy5: MADE_UP,
  pimsyhintmask: { parts: [...MADE_UP.parts, COSTUME.parts.fan] },
});
