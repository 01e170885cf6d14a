/** Pimsy in the lion costume: she roars at her mother, laughs with her, and waits to be helped out of it. */
import { act } from '../../../characters/figure.ts';
import { FRONT } from '../../../characters/pimsy/front.ts';
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import { define } from '../../../library/define.ts';
import { send, step1 } from '../cast.ts';
import { thenAsk, thenLaugh } from './laughing.ts';
import { LION, stand, wearing } from './wearing.ts';

/**
 * Dresses the LION figure for a roaring act, a laugh and three waiting moods. The roar runs twice
 * and startles the mother on its way; thenLaugh then moves Pimsy to 'lionlaugh', and that clip
 * ends through thenAsk with the label 'Expnormallion'.
 */
const FACE = ['eyes', 'mouth', 'face'] as const;
const LAYERS = ['forearmLeft', 'forearmRight', 'handRight', ...FACE, 'armLeft', 'handLeft', 'armRight', 'suit', 'legs'] as const;

/**
 * Her own torso drawn as c_body and tied to the suit, so that both move together. It goes last in
 * a layer list, behind the suit.
 */
const TORSO = { ...FRONT.parts.torso, of: 'c_body', x: -2, scale: [.9, .9], with: 'suit' } as const;

/** Both arms up, for a roar. The fists are drawn a quarter turn away from hanging hands. */
function paws(arm: number, forearm: number): ReturnType<typeof stand> {
  const { handLeft, handRight, ...arms } = stand({ left: [arm, forearm], right: [arm, forearm] });
  // The signs are opposite because the arms mirror each other. Both hands need a turn from stand,
  // since adding to a missing one gives NaN.
  return { ...arms, handLeft: { ...handLeft, turn: handLeft!.turn! + 90 }, handRight: { ...handRight, turn: handRight!.turn! - 90 } };
}
const CLAWS = { frame: 3 } as const;
const RAISED = paws(-17, 138);
const PAWS_OUT = paws(1, 136);
/**
 * Set on frames 4 and 14, so the roar is held for ten frames. From RAISED the upper arms swing 18
 * degrees, from -17 to 1, while the forearms hardly change.
 */
const ROAR = { tilt: 2.7, eyes: { scale: 1.46 }, mouth: { y: 3, scale: 1.25 }, face: { scale: 1.01 }, to: PAWS_OUT };

define({
  bodyBabylioncosdoingscarring: {
    ...act(LION, {
      frames: 35,
      layers: ['forearmLeft', 'forearmRight', 'handLeft', 'handRight', ...FACE, 'armLeft', 'armRight', 'suit', 'legs'],
      rest: {
        ...RAISED,
        handLeft: { ...RAISED.handLeft, ...CLAWS },
        handRight: { ...RAISED.handRight, ...CLAWS },
        eyes: { of: 'Eyefrontblinklookmom' },
      },
      poses: { 4: ROAR, 14: ROAR, 23: 'rest' },
      looks: { mouth: { 4: MOUTH.roaring, 23: MOUTH.closed } },
    }),
    scripts: {
      ...thenLaugh({ times: 2, to: 34, voice: 'lionSND', then: 'lionlaugh' }),
      // By now her mouth is closed and she is back at rest. The mother is startled only out of
      // 'normal', so the second roar leaves her alone if she is still in another state.
      23() {
        const { mom2 } = step1();
        if (mom2.currentLabel === 'normal') send({ mom2: 'scare' });
      },
    },
  },
  bodyBabylionlaugh: { ...wearing(LION, 'laugh', [...LAYERS, TORSO]), scripts: thenAsk('h_lionpimsy', 'Expnormallion') },
  bodyBabylioncos: wearing(
    LION,
    'normal',
    ['forearmLeft', 'forearmRight', 'handLeft', ...FACE, 'armLeft', 'armRight', 'handRight', 'suit', 'legs', TORSO],
    { y: -.5 },
    { beat: [12, 24], rest: { eyes: { of: 'Eyefrontblink_1' }, mouth: { of: 'Babymouth01copy' }, face: { of: 'Babyface1copy' } } },
  ),
  bodyBabytigcostence: wearing(LION, 'tense', LAYERS, { y: -2.3 }),
  bodyBabytigcossobbing: wearing(LION, 'sobbing', LAYERS, { y: -2.3 }),
});
