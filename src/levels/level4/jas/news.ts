/** Pimsy is caught: Jas whispers about it until Jake comes, and then tells him. */
import { perform } from '../../../characters/puppet/perform.ts';
import { sound } from '../../../controller/state.ts';
import { counted } from '../../../library/counted.ts';
import { define } from '../../../library/define.ts';
import { inSpans, repeated } from '../../../library/keys.ts';
import { send } from '../cast.ts';
import { moodBody, sway } from '../friends/moods.ts';
import { saying } from '../friends/talk.ts';
import { DOWNCAST } from './bodies.ts';
import { CLOSED, HALF_CLOSED } from './face.ts';
import { folded, JAS, OPEN_HANDS } from './rig.ts';

/**
 * Held on the shut mouth; the `looks` of both clips then change only its frame.
 */
const mouth = { of: 'j_lip_sadcopy', frame: 0 } as const;
/**
 * These follow the order in which `j_lip_sadcopy` lists its pictures: 0 is the sad mouth, 1 the
 * open one.
 */
const [SHUT, OPEN] = [0, 1];

// In `J_saypimsytrap` the sway fills the clip exactly: 4 times 25 is 100, its last frame. The
// mouth and eye spans of the second half are those of the first, 50 frames later. `continuetalk`
// and the counter's `from` are both 75 and have to stay equal, so that she takes up her talk where
// the counted stretch begins.
define({
  J_sadgossipcopygggff: {
    ...moodBody(JAS, 'tense', {
      frames: 26,
      ...folded({ mouth, eyes: { of: 'jaseye01copy' }, handRight: { of: 'Symbol126', frame: 0 } }),
      // A hand at her cheek.
      stance: { ...DOWNCAST, head: 4, armRight: -92, forearmRight: 228, handRight: 16 },
      looks: { mouth: inSpans([[6, 11], [18, 24]], OPEN, SHUT) },
    }),
    scripts: counted({
      count: 'actionCount',
      times: 3,
      from: 0,
      to: 25,
      // The whisper covers the whole clip, frames 0 to 25, and this ends it after the counted
      // rounds.
      then() {
        // The second name is the handle by which `hush` can end the sound, as `rope.ts` does with
        // this one when Jake has arrived.
        sound('AppearSound', 'apperSND');
        // Her next state, `J_sad`, has the same mood and the same 26 frames, so little more than
        // the hand at her cheek changes.
        send({ jake1: 'comeinside', jas1: 'sad' });
      },
    }),
  },
  J_saypimsytrap: {
    ...perform(JAS, {
      frames: 101,
      ...folded({ ...OPEN_HANDS, mouth, eyes: { of: 'jaseye01_tence', frame: HALF_CLOSED } }),
      // One hand on her heart, the other out to where Pimsy went.
      stance: { ...DOWNCAST, armLeft: 48, forearmLeft: 44, handLeft: 10, armRight: -14, forearmRight: 122 },
      moves: repeated(4, 25, sway('sobbing', 26)),
      looks: {
        mouth: inSpans([[18, 24], [31, 36], [68, 74], [81, 86]], OPEN, SHUT),
        eyes: inSpans([[41, 45], [91, 95]], CLOSED, HALF_CLOSED),
      },
      front: [
        saying('peacockIsTrapped', { x: -84, y: -236, scale: 1, mirror: true, grows: [5, 12], until: 100, looped: true, small: .36 }),
      ],
    }),
    labels: { continuetalk: 75 },
    scripts: counted({
      count: 'talkCount',
      times: 2,
      from: 75,
      to: 100,
      // Her talk hands over to Jake, who starts to think, while she goes back to the sad stance.
      then: () => send({ jake1: 'think', jas5: 'sad' }),
    }),
  },
});
