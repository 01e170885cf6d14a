/** What lies on the shelf of the close-up beside necklace and bracelet: the butterfly sticker and the earrings. */
import { define } from '../../library/define.ts';
import { place } from '../../library/places.ts';
import { prop } from '../../library/props.ts';

const SHADOW = { colour: 'rgba(90,30,60,0.45)', x: 2, y: 3, blur: 4 } as const;
const WING = [.33, .42] as const;

define({
  /** The butterfly: the same in the bubble, in the hand and on her cheeks. */
  Symbol189: { parts: [place('sfgs', -44.2, -28, WING), place('sfgs', 44.2, -28, WING, { mirror: true })] },
  TATTO3: prop({ shown: [{ of: 'Symbol189', shadow: SHADOW }], pad: [-58, -30, 116, 64] }),
  earring: prop({ shown: [-32, 32].map((x) => place('earrings', x, 4, 1.4, { shadow: SHADOW })), pad: [-70, -46, 140, 96] }),
});
