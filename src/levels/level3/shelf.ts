/** The shelf at the foot of the close-up, with the jewels and the butterfly sticker. */
import { define, type Drawn } from '../../library/define.ts';
import { place } from '../../library/places.ts';
import { prop } from '../../library/props.ts';

/** In the close-up, in stage points, front first. */
export const SHELF = {
  drag_earring: place('earring', 659, 434, .851),
  drag_tatto: place('TATTO3', 219.7, 434, 1.3),
  drag_necklase: place('neckless', 520, 426, [1.3, 1.1]),
  drag_braclet: place('bracelet', 378, 433, .71),
  strip: place('_366', -54.1, 392.7, [1.288, 1.096]),
} satisfies Record<string, Drawn>;

const SHADOW = { colour: 'rgba(90,30,60,0.45)', x: 2, y: 3, blur: 4 } as const;
const WING = .393;

define({
  /** A wing goes beside each of her eyes. */
  Symbol189: { parts: [place('sfgs', -52.7, -26, WING), place('sfgs', 52.7, -26, WING, { mirror: true })] },
  TATTO3: prop({ shown: [{ of: 'Symbol189', shadow: SHADOW }], pad: [-58, -30, 116, 64] }),
  earring: prop({ shown: [-32, 32].map((x) => place('earrings', x, 4, 1.4, { shadow: SHADOW })), pad: [-70, -46, 140, 96] }),
  /** All of it in one piece, to slide in while the view zooms; its origin is that of the close-up's stage. */
  TABLE1copy: { parts: Object.values(SHELF) },
});
