/** What the mother says: she asks Pimsy, and later proposes the trip to the costume shop. */
import { talking } from '../../../characters/mother/talking.ts';
import { frameOf, speech } from '../../../characters/speech/bubble.ts';
import { sound } from '../../../controller/state.ts';
import { appearing } from '../../../library/arriving.ts';
import { counted } from '../../../library/counted.ts';
import { define } from '../../../library/define.ts';
import { lettering } from '../../../library/lettering.ts';
import { place } from '../../../library/places.ts';
import { send } from '../cast.ts';

/**
 * Two talking clips of 72 frames bring up the bubble in their opening frames and then repeat the
 * part after it, counting passes in `game.talkCount`. At the end of each, Pimsy gets the next turn
 * and the mother goes back to `normal`.
 */
const GROWN = { x: 139, y: -162, scale: [.81, .78], pivot: [-.4, .4] } as const;

// In the second clip both sentences share one bubble: at frame 35 it changes its frame and does
// not pop up anew. The first count has no `then`, so after four passes of 11 to 34 the clip runs
// on into 35 to 71, which goes twice.
define({
  momcomenormaltalk: {
    ...talking(72, {
      front: [appearing(place('h4copy2', 145.7, -146.9, .478), [0, 11], { x: 197.3, y: -176.7, scale: .9, pivot: [-.4, .3] })],
    }),
    labels: { continuetalk: 11 },
    scripts: counted({
      count: 'talkCount',
      times: 2,
      from: 11,
      to: 71,
      // Sending her to `normal` also takes her out of this clip.
      then: () => send({ pimsy1: 'talkmom', mom1: 'normal' }),
    }),
  },

  /** She stands mirrored on the stage, with her box: written backwards, it can be read. */
  h4copy2: {
    parts: [
      {
        ...lettering(['You are so excited!', 'What is it, darling?'], {
          size: 17,
          pitch: 33,
          bold: 40,
          centred: true,
          width: 232,
          colour: '#000066',
        }),
        x: 8.4,
        y: -4.7,
        skew: [0, 180],
      },
      { of: 'textbox', x: 8.6, y: 20.8, scale: [1.564, 1.624], pivot: [.1, 0] },
    ],
  },

  momcomenormaltalkcopy2: {
    ...talking(72, {
      front: [{
        ...appearing(speech('letsMakeCostumes', { x: 80.3, y: -124.4, scale: .478 }), [0, 11], GROWN),
        jump: { 35: { frame: frameOf('letsGoShopping') } },
      }],
    }),
    labels: { continuetalk: 11, continuetalk1: 35 },
    scripts: {
      ...counted({ count: 'talkCount', times: 4, from: 11, to: 34 }),
      ...counted({
        count: 'talkCount',
        times: 2,
        from: 35,
        to: 71,
        // The cheering sound starts here and is stopped by Pimsy's cheer when its passes are done.
        then() {
          sound('HurraySound', 'hurraySND');
          send({ pimsy1: 'hurray', mom1: 'normal' });
        },
      }),
    },
  },
});
