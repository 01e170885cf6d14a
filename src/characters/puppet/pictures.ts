/** The small pictures that all puppets share. */
import { define, picture } from '../../library/define.ts';
import { fitted } from '../../library/fitted.ts';

define({
  /** On the floor, about its origin. */
  shadow000: picture('_32', { x: -71, y: -14.9, scale: [.721, .439] }),
  /** A tear, hanging from the middle of a lower lid. */
  Symbol38: { parts: [fitted('_20', [-21, -6.5, 42, 29])] },
});
