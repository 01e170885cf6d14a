/** How Jas stands and feels. */
import { bothArms } from '../../../characters/puppet/bones.ts';
import { perform } from '../../../characters/puppet/perform.ts';
import { define } from '../../../library/define.ts';
import type { ClipName } from '../../../library/names.ts';
import { CLAP, moodBody } from '../friends/moods.ts';
import { LIPS } from './face.ts';
import { folded, JAS, OPEN_HANDS } from './rig.ts';

/**
 * The mouth is pinned to frame 5, the laughing one, because `j_lip_diloge` would talk if it were
 * let run. A clip that spreads this can still change a part: `J_SAY` switches the mouth frame in
 * its `looks`, and `J_laugh` puts its own eyes over these.
 */
export const BEAMING = { eyes: { of: 'jaseye01' }, mouth: { of: 'j_lip_diloge', frame: LIPS.wide } } as const;
/** Her wings hang. */
export const DOWNCAST = { head: -2, armLeft: 34, forearmLeft: -6, armRight: -20, forearmRight: 18 };

/**
 * Only the eye clip differs between these, so a change of gaze does not change her pose or the
 * length of the clip.
 */
const looking = (eyes: ClipName) => moodBody(JAS, 'calm', { frames: 26, show: { eyes: { of: eyes } } });
const unhappy = (eyes: ClipName) => ({ eyes: { of: eyes }, mouth: { of: 'j_lip_sad' } } as const);

// `J_sad` sways like `J_tence`, and the DOWNCAST stance tells them apart. Shin hangs on thigh and
// foot on shin, so their turns add up: in `J_uphand` 12 - 24 + 12 = 0, which bends the knee and
// leaves the foot level. `J_scared` does the same with 5 - 10 + 5.
define({
  J_normal04: looking('jaseye01_left'),
  J_normal04lookstg: looking('jaseye01_LOOKST'),
  J_normal0lookpimsy: looking('jaseye01_lookpimsy'),
  J_tence: moodBody(JAS, 'tense', { frames: 26, show: unhappy('jaseye01_tence') }),
  J_sad: moodBody(JAS, 'tense', { frames: 26, show: unhappy('jaseye01copy'), stance: DOWNCAST }),
  J_sobbing: moodBody(JAS, 'sobbing', { frames: 20, show: unhappy('jaseye01_sobbing'), stance: DOWNCAST }),
  J_scared: moodBody(JAS, 'shivering', {
    frames: 17,
    ...folded({ ...unhappy('jaseye01copy'), ...OPEN_HANDS }),
    stance: { ...bothArms(24, -160, -20), head: { turn: 4, y: 3 }, thigh: 5, shin: -10, foot: 5 },
  }),
  J_clapp: perform(JAS, {
    frames: 11,
    ...folded({ ...BEAMING, handLeft: { of: 'Symbol126copy', frame: 0 }, handRight: { of: 'Symbol126', frame: 0 } }),
    stance: CLAP.apart,
    moves: { 5: { ...CLAP.together, body: { y: -2 }, head: { turn: 5, y: -2 } } },
  }),
  J_uphand: perform(JAS, {
    frames: 27,
    show: { ...BEAMING, ...OPEN_HANDS },
    stance: { ...bothArms(100, 30, 10), body: { y: -7 }, head: 3 },
    moves: { 13: { ...bothArms(-56, 22, -20), body: { y: 9, turn: -2 }, head: -4, thigh: 12, shin: -24, foot: 12 } },
  }),
});
