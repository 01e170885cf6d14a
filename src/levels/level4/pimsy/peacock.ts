/** Pimsy tells who she is. Then it begins to rain, and peacocks dance in the rain. */
import { act } from '../../../characters/figure.ts';
import { AT_EASE } from '../../../characters/pimsy/costume/bodies.ts';
import { COSTUME } from '../../../characters/pimsy/costume/figure.ts';
import { pose, SPEAKING } from '../../../characters/pimsy/costume/say.ts';
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import { moveTo } from '../../../controller/hints.ts';
import { game, hush, sound } from '../../../controller/state.ts';
import { define } from '../../../library/define.ts';
import { inSpans } from '../../../library/keys.ts';
import { finish, showHint } from '../cast.ts';
import { saying } from '../friends/talk.ts';

/**
 * Her speech ends here: the last span of the open mouth closes on this frame, and the bubble stays
 * until the one before, 104.
 */
const SPOKEN = 105;
/**
 * Leaves ten frames after the speech for her to glide back to rest. It is the last frame, so the
 * clip is one frame longer than this number.
 */
const AT_REST = 115;

/** She spreads her fan, to one side of the audience and to the other. */
const spread = (turn: number, scale: number) => ({ fan: { turn, scale, y: -62 * (scale - 1.615) } });
/**
 * The fan rises as it grows: at scale 2.3 its y is -62 × 0.685, about -42.5, and at 1.615 it would
 * be 0. Where a pose below adds another `spread`, that replaces the whole fan and leaves the arms
 * and head alone.
 */
const TO_THE_RIGHT = { ...pose(5.7, 5, 48, 84), ...spread(4, 2.3) };
const TO_THE_LEFT = { ...pose(-3, -1, 84, 48), ...spread(-7, 2.3) };

define({
  bodyBabysayiambird: {
    ...act(COSTUME, {
      frames: AT_REST + 1,
      layers: AT_EASE.layers,
      front: [saying('iAmPeacock', { x: 90, y: -350, scale: 1.35, grows: [8, 18], until: SPOKEN - 1 })],
      rest: SPEAKING,
      poses: {
        5: { ...pose(1, 2.2, 16, 20), ...spread(0, 1.5) },
        14: { ...TO_THE_RIGHT, ...spread(2, 2.42) },
        18: TO_THE_RIGHT,
        30: { ...TO_THE_RIGHT, ...spread(1, 2.38) },
        41: TO_THE_RIGHT,
        53: TO_THE_LEFT,
        62: { ...TO_THE_LEFT, ...spread(-4, 2.38) },
        72: TO_THE_LEFT,
        84: TO_THE_RIGHT,
        94: { ...TO_THE_RIGHT, ...spread(1, 2.38) },
        [SPOKEN]: TO_THE_RIGHT,
        [AT_REST]: 'rest',
      },
      looks: { mouth: inSpans([[26, 33], [41, 49], [57, 64], [72, 78], [86, 92], [100, SPOKEN]], MOUTH.open, MOUTH.closed) },
    }),
    scripts: {
      // Only `talkSND` stops here; `pimsyDaigSND`, begun when she was set down, is hushed at the
      // very end.
      [SPOKEN]: () => hush('talkSND'),
      [AT_REST]: finish(({ hint, rain }) => {
        hush('pimsyDaigSND');
        rain.gotoAndPlay(1);
        sound('RainSound', 'rainSND', true);
        // The bubble is moved before it is filled, so that the request appears at its new place.
        moveTo(hint, 646, 252);
        showHint('h_askdance');
        // Putting Pimsy down at the front made `pimsy2` the current baby, which is what the `!`
        // relies on. Going to `normal` ends this speaking state, so it comes last.
        game.currentBaby!.gotoAndStop('normal');
      }),
    },
  },
});
