/** How Pimsy follows the play: she watches her friends, smiles at the lion, and claps when the hunter has fallen. */
import { act } from '../../../characters/figure.ts';
import { AT_EASE, ROSY_NOSE, STANDING, watching } from '../../../characters/pimsy/costume/bodies.ts';
import { CLAPPING } from '../../../characters/pimsy/costume/clap.ts';
import { COSTUME, costumeBody } from '../../../characters/pimsy/costume/figure.ts';
import { CRY, CRYING_EYES } from '../../../characters/pimsy/front.ts';
import { frontEyes } from '../../../characters/pimsy/front-eyes.ts';
import { BUTTERFLIES, LIDS } from '../../../characters/pimsy/make-up.ts';
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import { game, hush } from '../../../controller/state.ts';
import { counted } from '../../../library/counted.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { askAt } from '../asking.ts';
import { send, step4 } from '../cast.ts';

/**
 * Passed to `counted` as the `then` of the clapping clip, so the request comes when the counted
 * claps are over. The press that answers `h_closecage` is in the rules, and leads on to
 * `h_rescuepimsy`.
 */
function askToBeLetOut(): void {
  // Looked up when the clapping ends, because no stage is needed yet when this module is loaded
  // and its clips are defined.
  const { jake2 } = step4();
  hush('cheerSND');
  askAt('jake', 'h_closecage');
  // Jake's bubble asks, so he also has to be the current friend from here on.
  game.currentFriend = jake2;
  send({ layla3: 'normal', jas3: 'normal', akito2: 'normal', cage: 'pimsynormal' });
}

// The crying eyes are a clip whose parts carry their own places, so that clip is put at 0, 0 with
// scale 1 in place of what `CRY.rest` says about the eyes. The right forearm is spread from
// `CRY.rest` first, so only its picture changes. For the clapping, the rosy nose is put at the
// head of the layers, in front of the rest.
define({
  /** Towards the middle of the stage. */
  Eyefrontblinklookanicopy2: frontEyes({ look: [[-5, 1.4], [-5, 1]], paint: true }),
  Babycryexpressionmakeup: {
    parts: [CRYING_EYES, ...BUTTERFLIES, ...LIDS.map((lid): Drawn => ({ ...lid, of: 'Eyelid1', y: lid.y - 6, scale: .8 }))],
  },

  bodyBabyhappywithshoe: watching(AT_EASE),
  bodyBabynormalwithshoelooklft: costumeBody({ ...AT_EASE, rest: { eyes: { of: 'Eyefrontblinklookanicopy2' } } }),
  bodyBabylooklionhappy: costumeBody({ ...AT_EASE, rest: { eyes: { of: 'Eyefrontblinkcopy5' }, mouth: { frame: MOUTH.laughing } } }),
  bodyBabyclapingwithshoe: {
    ...costumeBody({ ...CLAPPING, layers: [ROSY_NOSE, ...CLAPPING.layers] }),
    scripts: counted({ count: 'clapCount', times: 6, from: 0, to: 10, then: askToBeLetOut }),
  },
  bodyBabycrywithshoe: act(COSTUME, {
    frames: CRY.frames,
    layers: [
      ...['handRight', 'handLeft', 'forearmRight', 'forearmLeft', 'eyes', 'mouth', 'face', 'necklace'] as const,
      ...['skirt', 'dress', 'armRight', 'armLeft', 'fan', ...STANDING] as const,
    ],
    rest: {
      ...CRY.rest,
      eyes: { of: 'Babycryexpressionmakeup', x: 0, y: 0, scale: 1 },
      forearmRight: { ...CRY.rest.forearmRight, of: 'hand' },
    },
    poses: CRY.poses,
  }),
});
