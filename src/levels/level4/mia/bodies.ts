/** How Mia stands and feels. */
import { bothArms } from '../../../characters/puppet/bones.ts';
import { perform } from '../../../characters/puppet/perform.ts';
import { define } from '../../../library/define.ts';
import { inSpans } from '../../../library/keys.ts';
import { CLAP, moodBody } from '../friends/moods.ts';
import { face } from '../friends/talk.ts';
import { LIPS } from './face.ts';
import { folded, MIA, PALM } from './rig.ts';

/**
 * Spread into `show` next to a face. It names only the two hands, so the eyes and the mouth chosen
 * there stay as they are.
 */
const OPEN_HANDS = { handLeft: { frame: PALM.open }, handRight: { frame: PALM.open } };
/** Her wings hang. */
const DOWNCAST = { ...bothArms(36, -12), head: -2, tail: 10 };
/**
 * Shared by `vinasobbing` and `vinagossip`, so a change to the length, the face or the hanging
 * wings reaches both. Gossip adds only the moving mouth, whose span of 9 to 18 has to fit into
 * these 20 frames.
 */
const SOBBING = { frames: 20, show: face('vinagirleyessobbing', LIPS.sad), stance: DOWNCAST };

// Where the arms are folded, the face and hands are passed through `folded`, which merges them
// with its pictures of the folded wings. A separate `show` placed after it would replace those
// pictures altogether. In the clap the hands meet on frame 6, halfway through its 12 frames.
define({
  vinanormal: moodBody(MIA, 'calm', { frames: 23 }),
  vinahappy: moodBody(MIA, 'laughing', { frames: 13, show: face('vinagirleyes', LIPS.happy) }),
  vinanormalwatch: moodBody(MIA, 'calm', { frames: 25, show: face('vinagirleyeswatch', LIPS.open) }),
  vinawatchtense: moodBody(MIA, 'tense', { frames: 25, show: face('vinagirleyeswatchtense', LIPS.sad) }),
  vinasad: moodBody(MIA, 'tense', { frames: 25, show: face('vinagirleyescopy', LIPS.sad), stance: DOWNCAST }),
  vinasobbing: moodBody(MIA, 'sobbing', SOBBING),
  vinagossip: moodBody(MIA, 'sobbing', { ...SOBBING, looks: { mouth: inSpans([[9, 18]], LIPS.afraid, LIPS.sad) } }),
  vinascard: moodBody(MIA, 'shivering', {
    frames: 17,
    ...folded({ ...face('vinagirleyescopy', LIPS.afraid), ...OPEN_HANDS }),
    stance: { ...bothArms(26, -146, -28), head: { turn: 3, y: 3 }, tail: 16 },
  }),
  vinaclap: perform(MIA, {
    frames: 12,
    ...folded({ ...face('miasMerryEyes', LIPS.open), handLeft: { frame: PALM.clapLeft }, handRight: { frame: PALM.clapRight } }),
    stance: CLAP.apart,
    moves: { 6: { ...CLAP.together, body: { y: -2 }, head: { turn: 6, y: -1 }, tail: -8 } },
  }),
  vinanormalhandups: perform(MIA, {
    frames: 21,
    show: { ...face('miasMerryEyes', LIPS.open), ...OPEN_HANDS },
    stance: { ...bothArms(70, 30, 14), head: -2 },
    moves: { 10: { ...bothArms(32, -4, 6), body: { y: -7 }, head: 5, tail: -14 } },
  }),
});
