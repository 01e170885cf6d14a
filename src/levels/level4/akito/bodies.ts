/** How Akito stands and feels. His trunk shows it too. */
import { bothArms } from '../../../characters/puppet/bones.ts';
import { perform, type Performance } from '../../../characters/puppet/perform.ts';
import { define } from '../../../library/define.ts';
import { inSpans } from '../../../library/keys.ts';
import { type Mood, sway } from '../friends/moods.ts';
import { face } from '../friends/talk.ts';
import { LIPS } from './face.ts';
import { AKITO, type AkitoPart, curl, HANDS_IN_FRONT, PALM } from './rig.ts';

/**
 * Poses Akito's rig for each of his moods and registers every pose as a clip of its own. Most go
 * through `feeling`, which supplies the sway of a mood and then spreads the plan over it, so a
 * plan with its own `moves` would replace the sway altogether. Clapping and cheering call
 * `perform` directly because they bring their own moves. Within a stance later keys win too, which
 * lets a pose start from `DOWNCAST` and change single joints after it.
 */
const hands = (left: number, right = left) => ({
  forearmLeft: { of: 'Japni_handcopy' },
  forearmRight: { of: 'Japni_handcopy' },
  handLeft: { frame: left },
  handRight: { frame: right },
} as const);

/** Arms and trunk hang. */
const DOWNCAST = { ...bothArms(34, -20), ...curl(0, -3, -15), head: { turn: 1, y: 3 } };

/** He sways like the others, and the tip of his trunk nods along. */
const feeling = (mood: Mood, frames: number, plan: Performance<AkitoPart> = {}) =>
  perform(AKITO, { frames, moves: sway(mood, frames, curl(-2, 0, -3)), ...plan });

// An override replaces the whole entry of a joint: `head: 5` in the gossip pose also drops the `y:
// 3` that `DOWNCAST` gives. The sobbing pose changes the right arm only, so the left one still
// hangs at 34 and -20. The cheer has the same dip at frame 0 and at 21, its last, so that the loop
// closes without a jerk.
define({
  Japni_normalcopy2: feeling('calm', 27),
  Japni_tensewatchcopy: feeling('tense', 25, { show: face('japni_eyestense', LIPS.sad), stance: curl(4, 1, -26) }),
  Japni_sobbingcopy: feeling('sobbing', 20, {
    layers: HANDS_IN_FRONT,
    show: { ...face('japni_eyessobbing', LIPS.sad), ...hands(PALM.relaxed, PALM.afraid) },
    stance: { ...DOWNCAST, armRight: -122, forearmRight: -78, handRight: -10 },
  }),
  Japni_sad: feeling('tense', 25, { show: face('japni_eyestensecopy', LIPS.sad), stance: DOWNCAST }),
  Japni_normalgossip: feeling('tense', 25, {
    layers: HANDS_IN_FRONT,
    show: { ...face('japni_eyesgossip', LIPS.sad), ...hands(PALM.relaxed, PALM.clapRight) },
    // A hand at his cheek.
    stance: { ...DOWNCAST, head: 5, armRight: -96, forearmRight: -112, handRight: 10 },
    looks: { mouth: inSpans([[12, 23]], LIPS.afraid, LIPS.sad) },
  }),
  Japni_scared: feeling('shivering', 13, {
    layers: HANDS_IN_FRONT,
    show: { ...face('japni_eyestensecopy', LIPS.afraid), ...hands(PALM.afraid) },
    stance: { ...bothArms(44, -204, -8), ...curl(8, 0, -42), head: { y: 5 } },
  }),
  Japni_clapcopy: perform(AKITO, {
    frames: 11,
    layers: HANDS_IN_FRONT,
    show: { ...face('akitosMerryEyes', LIPS.cheering), ...hands(PALM.clapLeft, PALM.clapRight) },
    stance: bothArms(40, -176, -26),
    moves: { 5: { ...bothArms(-26, 52, -34), ...curl(0, 0, -4), body: { y: -2 }, head: { turn: -3, y: -2 } } },
  }),
  /** He rocks from foot to foot, waves, and swings his trunk. */
  Japni_readRecyclecheer: perform(AKITO, {
    frames: 22,
    layers: HANDS_IN_FRONT,
    show: {
      ...face('akitosMerryEyes', LIPS.cheering),
      armLeft: { of: 'Japni_armcopy3' },
      forearmLeft: { of: 'Japni_handcopy3' },
      handLeft: { frame: PALM.waving },
      handRight: { frame: PALM.waving },
    },
    stance: { ...bothArms(78, 26, 6), ...curl(0, 0, 0), head: 0 },
    moves: { 0: dipping(-1), 5: rocking(-1), 10: dipping(1), 16: rocking(1), 21: dipping(-1) },
  }),
});

/** On the way to that side: the tip of his trunk lags behind. */
function dipping(side: -1 | 1) {
  // For side -1 this is `curl(6, 2, -32)`, and the `rocking(-1)` before or after it has `curl(10,
  // 8, 22)`: the root keeps its direction while the lower half whips across. The body sinks by 3
  // on either side, as `y` isn't multiplied.
  return { ...curl(-6 * side, -2 * side, 32 * side), body: { y: 3 } };
}

/** On the picture's left foot (-1) or the right one (1). */
function rocking(side: -1 | 1) {
  // Y grows downwards, so -4 lifts the body and -10 the free leg. Side 1 raises `legLeft`, turned
  // by 13, and side -1 raises `legRight`, turned by -13; the standing leg gets no entry. Both arms
  // take the same sign, so they swing in parallel, not as mirror images.
  return {
    ...curl(-10 * side, -8 * side, -22 * side),
    body: { turn: 4 * side, x: 4 * side, y: -4 },
    head: 5 * side,
    armLeft: 16 * side,
    armRight: 16 * side,
    forearmLeft: 16 * side,
    forearmRight: 16 * side,
    [side > 0 ? 'legLeft' : 'legRight']: { turn: 13 * side, y: -10 },
  };
}
