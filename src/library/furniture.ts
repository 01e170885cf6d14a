/** Furniture that stands in more than one place. */
import { define, picture } from './define.ts';

define({
  base: picture('_167', { x: -116.2, y: -52, scale: .835 }), // a stand's foot
  bgcurtens0101: picture('_506', { x: -178, y: -121.9, scale: .91 }), // a drape of the theatre
});
