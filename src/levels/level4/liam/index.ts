/** Liam, the hunter: all his states, and the bodies in which he stands and waits. */
import { define } from '../../../library/define.ts';
import { moodBody } from '../friends/moods.ts';
import { friendStates } from '../friends/states.ts';
import './fall.ts';
import { PIMSYS_SHADOW } from './hunt.ts';
import './nap.ts';
import { HUNTER, LIAM, PLACE, SOBBING, TENSE } from './rig.ts';

const frames = 20;
/** Leaning on the rock he leaves room for Jake, who stands behind him. */
const LEANING = { hit: { x: 13 } };

const states = friendStates({
  voices: { tense: 'liamTensedSND', sobbing: 'liamSobbingSND' },
  hit: { name: 'lmhit', x: -3.9, y: -4.6, scale: [.473, .493] },
  place: PLACE,
}, [
  ['normal', 'Mc_boy_normal'],
  ['tense', 'Mc_boy_tence', { keeps: 'tense' }],
  ['sobbing', 'Mc_boy_sobbing', { keeps: 'sobbing' }],
  ['comein', { of: 'liamenterinscreen' }],
  ['think', 'Mc_boy_think'],
  ['shoot', 'Mc_boy_gunsound'],
  ['trappimsy', 'Mc_boy_dropnet'],
  ['pullpimsy', 'Mc_boy_pullpimsy'],
  ['pulllaugh', 'Mc_boy_liamlaugh'],
  ['takeoutpimsy', { of: 'liamoutofscreen' }],
  ['Expnormalnet', 'Mc_boy_normalcopy'],
  ['Exptensenet', 'Mc_boy_tencecopy', { keeps: 'tense' }],
  ['Expsobbingnet', 'Mc_boy_sobbingcopy', { keeps: 'sobbing' }],
  ['sleeptalk', 'Mc_boy_sayletsrest'],
  ['sleep', 'Mc_boy_liamsleep', LEANING],
  ['Expnormalsleep', 'Mc_boy_liamopeneyesseenormal', LEANING],
  ['Exptensesleep', 'Mc_boy_liamopeneyesseetense', { ...LEANING, keeps: 'tense' }],
  ['Expsobbingsleep', 'Mc_boy_liamopeneyesseesobbing', { ...LEANING, keeps: 'sobbing' }],
  ['openeyes', 'Mc_boy_liamopeneyessee', LEANING],
  ['sleepthink', 'Mc_boy_liamthinkwhatsgoingon', LEANING],
  ['getup', 'Mc_boy_ropeinhisleg'],
  ['pullrope', 'Mc_boy_ropeinhislegpuulrope'],
  ['falldown', 'Mc_boy_layingsobbing', { keeps: 'sobbing', hit: { x: 20.7, y: 14, turn: 37.5 } }],
  ['blank'],
]);

define({
  Liam: { ...states, parts: [...states.parts, { ...PIMSYS_SHADOW, on: [states.labels!.trappimsy!, states.labels!.pulllaugh!] }] },

  Mc_boy_normal: moodBody(HUNTER, 'calm', { frames }),
  Mc_boy_tence: moodBody(HUNTER, 'tense', { frames, show: TENSE }),
  Mc_boy_sobbing: moodBody(HUNTER, 'sobbing', { frames, show: SOBBING }),
  /** On guard by the cage, and at last inside it. */
  Mc_boy_normalcopy: moodBody(LIAM, 'calm', { frames }),
  Mc_boy_tencecopy: moodBody(LIAM, 'tense', { frames, show: TENSE }),
  Mc_boy_sobbingcopy: moodBody(LIAM, 'sobbing', { frames, show: SOBBING }),
});
