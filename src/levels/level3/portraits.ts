/** Pimsy standing still, as she is at each time of her morning: in her bubble, and on the pointer. */
import { COSTUME } from '../../characters/pimsy/costume/bodies.ts';
import { define, picture } from '../../library/define.ts';
import { BACKINGS } from './pimsy-closeup/sticker.ts';
import { dressed, RIG } from './rig.ts';

const IN_HER_ROBE = dressed('still', 'robe');
const TO_BE_MADE_UP = dressed('still', 'band', { front: [RIG.parts.necklace] });
const MADE_UP = dressed('still', 'paint');

define({
  mobo: IN_HER_ROBE,
  Symbol180: dressed('still', 'dress'),
  Symbol181: MADE_UP,

  pimsyhintmaskoldd: IN_HER_ROBE,
  pimsyhintmaskcopy: TO_BE_MADE_UP,
  pimsyhintmaskflip: TO_BE_MADE_UP,
  /** The stickers are still under their backing. */
  pimsyhintmaskcopy2: dressed('still', 'bracelet', { front: BACKINGS }),
  pimsyhintmaskcopy4: MADE_UP,
  pimsyhintmaskcopy5: MADE_UP,
  pimsyhintmask: { parts: [...MADE_UP.parts, COSTUME.parts.fan] },
  /** From behind. */
  pimsyhintmasktuen: picture('bodyBabybackaskribbon', { frame: 0 }),
});
