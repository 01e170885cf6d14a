/** Pimsy after the hunter's shot: she shivers, with her head drawn in and both hands under her chin. Then she is in his net. */
import { act } from '../../../characters/figure.ts';
import { AT_EASE } from '../../../characters/pimsy/costume/bodies.ts';
import { COSTUME, stand } from '../../../characters/pimsy/costume/figure.ts';
import { SPEAKING } from '../../../characters/pimsy/costume/say.ts';
import { frontEyes } from '../../../characters/pimsy/front-eyes.ts';
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import { define } from '../../../library/define.ts';

/**
 * Added to the y of the face and of all that sits on it, lids, eyes, mouth and earrings, so that
 * the head sinks as one. A part left out would stay 6.4 too high.
 */
const SUNK = 6.4;
/**
 * The costume's usual places, to which `SUNK` is added: the `y` in a rest pose is a place, not a
 * shift.
 */
const { lids, eyes, mouth, face, earringLeft, earringRight } = COSTUME.parts;

/**
 * Bends both arms alike and swaps only the picture of the hands, so they stay wherever `stand`
 * puts them at the ends of the forearms.
 */
function huddled(elbows: number) {
  const { handLeft, handRight, ...arms } = stand({ left: [-8, elbows], right: [-8, elbows] });
  return { ...arms, handLeft: { ...handLeft, frame: 18 }, handRight: { ...handRight, frame: 18 } };
}
/**
 * The shiver is small: the elbows go from -120 to -124 and she tilts by 1.2. It alternates with
 * the rest pose every three frames and is back at rest on 12, the last frame, so the clip can
 * repeat without a jump.
 */
const SHAKEN = { tilt: 1.2, to: stand({ left: [-8, -124], right: [-8, -124] }) };

/** With both palms against the meshes, leaning to one side. */
const pushing = (side: number) => stand({ head: 4 * side, lean: 2.5 * side, left: [30 - 12 * side, 84], right: [30 + 12 * side, 84] });
/**
 * Side -1 gives head -4, lean -2.5, and 42 and 18 as the first numbers for the left and right arm;
 * `pushing(1)` swaps the arms and turns the signs.
 */
const BRACED = pushing(-1);

// The push to the other side has the same pose on 7 and 11, which holds her against the net for a
// moment before she sways back by 21. Her hands take their places from `BRACED`, with whatever
// `SPEAKING` sets for them laid over that.
define({
  pushingAtTheNet: act(COSTUME, {
    frames: 22,
    layers: AT_EASE.layers,
    rest: {
      ...BRACED,
      handLeft: { ...BRACED.handLeft, ...SPEAKING.handLeft },
      handRight: { ...BRACED.handRight, ...SPEAKING.handRight },
      eyes: { ...BRACED.eyes, of: 'Babycrysobing__Rightside_Wid_De' },
      mouth: { ...BRACED.mouth, frame: MOUTH.tense },
    },
    poses: { 7: { to: pushing(1) }, 11: { to: pushing(1) }, 21: 'rest' },
  }),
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
      mouth: { frame: MOUTH.scared, y: mouth.y + SUNK },
      face: { y: face.y + SUNK },
      earringLeft: { y: earringLeft.y + SUNK },
      earringRight: { y: earringRight.y + SUNK },
    },
    poses: { 3: SHAKEN, 6: 'rest', 9: SHAKEN, 12: 'rest' },
  }),
});
