/** All that Liam does, by label, and the bodies in which he stands and waits. */
import { bothArms } from '../../../characters/puppet/bones.ts';
import { define } from '../../../library/define.ts';
import { moodBody } from '../friends/moods.ts';
import { friendStates } from '../friends/states.ts';
import { PIMSYS_SHADOW } from './catch.ts';
import { GUN_UP, HUNTER, LIAM, type LiamStance, ON_GUARD, PLACE, RIGHT_HAND, SLY, SOBBING, TENSE } from './rig.ts';

/**
 * One length for all six mood bodies below, passed on by its short name.
 */
const frames = 20;
/**
 * Sitting or lying he is wider, flatter and lower, so the hit area goes from y -4.6 down to 12,
 * and its scale from .473 by .493 to .56 by .44.
 */
const ON_THE_FLOOR = { hit: { x: -8, y: 12, scale: [.56, .44] } } as const;

/**
 * Both arms get the same angles, and the forearms fold back by 96 so that the hands come together.
 */
const WRINGING_HANDS: LiamStance = { head: { y: 3 }, ...bothArms(24, -96, -10) };
/**
 * The right arm alone goes up to the face, and the clip that uses this stance gives that hand a
 * fist.
 */
const RUBBING_AN_EYE: LiamStance = { head: { turn: 4, y: 4 }, armLeft: 20, armRight: -124, forearmRight: -74, handRight: -14 };

/**
 * The labels are what handOver and send name in the other files, so a renamed one must be changed
 * there too. The entrance is given as a drawn part and not by a bare name, because it sets PLACE
 * inside itself and slides in from x 240. Rows with a 'keeps' tie the clip to one of the two
 * voices.
 */
const states = friendStates({
  voices: { tense: 'liamTensedSND', sobbing: 'liamSobbingSND' },
  hit: { name: 'lmhit', x: -3.9, y: -4.6, scale: [.473, .493] },
  place: PLACE,
}, [
  ['normal', 'Mc_boy_normal'],
  ['tense', 'Mc_boy_tence', { keeps: 'tense' }],
  ['sobbing', 'Mc_boy_sobbing', { keeps: 'sobbing' }],
  ['comein', { of: 'liamenterinscreen' }],
  ['think', 'liamTakesThought'],
  ['shoot', 'Mc_boy_gunsound'],
  ['trappimsy', 'Mc_boy_dropnet'],
  ['pullpimsy', 'Mc_boy_pullpimsy'],
  ['pulllaugh', 'Mc_boy_liamlaugh'],
  ['takeoutpimsy', { of: 'liamoutofscreen' }],
  ['Expnormalnet', 'Mc_boy_normalcopy'],
  ['Exptensenet', 'Mc_boy_tencecopy', { keeps: 'tense' }],
  ['Expsobbingnet', 'Mc_boy_sobbingcopy', { keeps: 'sobbing' }],
  ['sleeptalk', 'Mc_boy_sayletsrest'],
  ['sleep', 'Mc_boy_liamsleep', ON_THE_FLOOR],
  ['Expnormalsleep', 'Mc_boy_liamopeneyesseenormal', ON_THE_FLOOR],
  ['Exptensesleep', 'Mc_boy_liamopeneyesseetense', { ...ON_THE_FLOOR, keeps: 'tense' }],
  ['Expsobbingsleep', 'Mc_boy_liamopeneyesseesobbing', { ...ON_THE_FLOOR, keeps: 'sobbing' }],
  ['openeyes', 'Mc_boy_liamopeneyessee', ON_THE_FLOOR],
  ['sleepthink', 'Mc_boy_liamthinkwhatsgoingon', ON_THE_FLOOR],
  ['getup', 'Mc_boy_ropeinhisleg'],
  ['pullrope', 'Mc_boy_ropeinhislegpuulrope'],
  ['falldown', 'Mc_boy_layingsobbing', { keeps: 'sobbing', ...ON_THE_FLOOR }],
  ['blank'],
]);

/**
 * The frames are read back from the finished states, so added rows do not upset them. The shadow
 * is shown from trappimsy to pulllaugh, which takes in pullpimsy only as long as that row stands
 * between the two. The exclamation marks silence the compiler: a label missing from the list would
 * give undefined here.
 */
const { trappimsy, pulllaugh, falldown } = states.labels!;

// The new parts must follow the spread, since they replace the list that came with it; that list
// is spread in again between the stars and the shadow, or his bodies would be lost.
define({
  Liam: {
    ...states,
    parts: [
      { of: 'dizzyStars', x: -1, y: -94, scale: .7, turn: 6, on: falldown },
      ...states.parts,
      { ...PIMSYS_SHADOW, on: [trappimsy!, pulllaugh!] },
    ],
  },

  Mc_boy_normal: moodBody(HUNTER, 'calm', { frames, show: SLY, stance: GUN_UP }),
  Mc_boy_tence: moodBody(HUNTER, 'tense', { frames, show: TENSE }),
  Mc_boy_sobbing: moodBody(HUNTER, 'sobbing', { frames, show: SOBBING }),
  /** On guard by the cage, and at last inside it. */
  Mc_boy_normalcopy: moodBody(LIAM, 'calm', { frames, show: SLY, stance: ON_GUARD }),
  Mc_boy_tencecopy: moodBody(LIAM, 'tense', { frames, show: TENSE, stance: WRINGING_HANDS }),
  Mc_boy_sobbingcopy: moodBody(LIAM, 'sobbing', {
    frames,
    show: { ...SOBBING, handRight: { frame: RIGHT_HAND.fist } },
    stance: RUBBING_AN_EYE,
  }),
});
