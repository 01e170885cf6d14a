/** Pimsy after the hunter's shot: she shivers, with her head drawn in and both hands under her chin. */
import { act } from '../../../characters/figure.ts';
import { COSTUME, stand } from '../../../characters/pimsy/costume/bodies.ts';
import { frontEyes } from '../../../characters/pimsy/front-eyes.ts';
import { define } from '../../../library/define.ts';

const SUNK = 6.4;
const { lids, eyes, mouth, face, earringLeft, earringRight } = COSTUME.parts;

function huddled(elbows: number) {
  const { handLeft, handRight, ...arms } = stand({ left: [-8, elbows], right: [-8, elbows] });
  return { ...arms, handLeft: { ...handLeft, frame: 18 }, handRight: { ...handRight, frame: 18 } };
}
const SHAKEN = { tilt: 1.2, to: stand({ left: [-8, -124], right: [-8, -124] }) };

define({
  Eyefrontblinkcopy3: frontEyes({ worried: true, nudge: true, sink: [.8, 1], paint: true }),
  bodyBabynormalscarring: act(COSTUME, {
    frames: 13,
    layers: [
      ...['handLeft', 'handRight', 'forearmLeft', 'forearmRight', 'lids', 'eyes', 'mouth', 'earringRight', 'earringLeft', 'face'] as const,
      ...['necklace', 'skirt', 'dress', 'armRight', 'armLeft', 'fan'] as const,
      ...['shinRight', 'shoeRight', 'footRight', 'shinLeft', 'thighRight', 'thighLeft', 'shoeLeft'] as const,
    ],
    rest: {
      ...huddled(-120),
      lids: { y: lids.y + SUNK },
      eyes: { of: 'Eyefrontblinkcopy3', y: eyes.y + SUNK },
      mouth: { frame: 5, y: mouth.y + SUNK },
      face: { y: face.y + SUNK },
      earringLeft: { y: earringLeft.y + SUNK },
      earringRight: { y: earringRight.y + SUNK },
    },
    poses: { 3: SHAKEN, 6: 'rest', 9: SHAKEN, 12: 'rest' },
  }),
});
