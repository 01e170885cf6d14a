/** How Layla stands and feels, with her baby in the pouch and while she waits for it. */
import { bothArms } from '../../../characters/puppet/bones.ts';
import { perform, type Performance } from '../../../characters/puppet/perform.ts';
import type { Stance } from '../../../characters/puppet/rig.ts';
import { define } from '../../../library/define.ts';
import { repeated } from '../../../library/keys.ts';
import type { ClipName } from '../../../library/names.ts';
import { type Mood, moodBody } from '../friends/moods.ts';
import './face.ts';
import { ears, LAYLA, type LaylaPart, PAW, paws } from './rig.ts';

/**
 * Leaves out `frames`, so a look cannot replace the length that `feeling` is given.
 */
type Look = Pick<Performance<LaylaPart>, 'show' | 'stance'>;

const unhappy = (eyes: ClipName) => ({ eyes: { of: eyes }, mouth: { of: 'jmouth_sad' } } as const);
/**
 * The ears hang further than the 36 of TENSE, but less than the 70 of `L_scared`.
 */
export const DOWNCAST = { ...ears(58), head: { turn: -3, y: 5 }, armLeft: 32, forearmLeft: -18, armRight: -18, forearmRight: 20 };
const TENSE: Look = { show: unhappy('laylaeye_tence'), stance: ears(36) };
const SOBBING: Look = { show: unhappy('laylaeye_sobbing'), stance: DOWNCAST };

const feeling = (mood: Mood, frames: number, look: Look = {}) => moodBody(LAYLA, mood, { frames, ...look });
/**
 * Puts the other body picture in last, after the look's own eyes and mouth, which stay. It builds
 * a new object, because TENSE and SOBBING also serve the clips with the full pouch.
 */
const emptyPouch = (look: Look = {}): Look => ({ ...look, show: { ...look.show, body: { of: 'jbodycopy2' } } });

/** So high above the floor, with her toes pointing down; below 0 she crouches. */
export function hopping(high: number, arms: Stance<LaylaPart>): Stance<LaylaPart> {
  // The legs follow her up but never down. At 30 they rise by 30 and turn by -13.5; at -10 they
  // stay at 0, so the body sinks by 10 over feet that keep to the floor. The tail drops below its
  // -8 both ways: to -14 at 30, and to -16 at -10.
  const legs = { y: -Math.max(0, high), turn: -Math.max(0, high) * .45 };
  return {
    ...arms,
    ...ears(high < 0 ? 20 : -high * .3),
    body: { y: -high },
    head: { turn: high * .2 },
    tail: -8 - high * (high > 0 ? .2 : -.8),
    legLeft: legs,
    legRight: legs,
  };
}
/**
 * Not an empty stance: it sets the tail to -8 and the ears to 0, the values that the hop passes
 * through at height 0, so there is no jerk on landing.
 */
const LANDED = hopping(0, {});
/**
 * One hop: she crouches on 4, is highest on 11 and lands on 17. `L_handsup` repeats it every 19
 * frames, so the second landing falls on 36, and 37 closes the clip in the same stance it began
 * with.
 */
const HOP = {
  0: LANDED,
  4: hopping(-10, bothArms(-22, 14)),
  7: hopping(10, bothArms(14, -8)),
  11: hopping(30, bothArms(36, -24, 10)),
  15: hopping(10, bothArms(22, 0)),
  17: LANDED,
};

/**
 * The head turns back by as much as the body leans. It stands on both 24 and 34 in `L_talk_ok`,
 * which holds the lean for ten frames.
 */
const LEANING = { body: -5, head: 5, armLeft: -6 };

// The calm, tense and sobbing clips with an empty pouch are as long as those with the baby, so
// only the body picture differs. `L_talk_ok` talks from frame 7, is quiet while she leans from 24,
// and talks again from 38; its script stops it on the last frame instead of letting it start over.
define({
  L_normal: feeling('calm', 26),
  L_normallookpimsy: feeling('calm', 26, { show: { eyes: { of: 'laylaeyelookpimsy' } } }),
  L_tence: feeling('tense', 26, TENSE),
  L_sobbing: feeling('sobbing', 18, SOBBING),
  L_gossip: feeling('tense', 26, { show: unhappy('laylaeyecopy2'), stance: DOWNCAST }),
  L_normalcopy: feeling('calm', 26, emptyPouch()),
  L_tencecopy: feeling('tense', 26, emptyPouch(TENSE)),
  L_sobbingcopy: feeling('sobbing', 18, emptyPouch(SOBBING)),
  L_normallaughcopy: feeling('laughing', 9, { show: { body: { of: 'jbodycopy' } } }),
  L_laugh: feeling('laughing', 12, { show: { eyes: { of: 'laylaeyeright' } } }),
  L_scared: feeling('shivering', 21, {
    show: { ...unhappy('laylaeyecopy2'), ...paws(PAW.afraid) },
    stance: { ...bothArms(30, -176, -10), ...ears(70), head: { turn: 4, y: 6 }, tail: -12 },
  }),
  /** A kangaroo dances in hops. */
  L_handsup: perform(LAYLA, {
    frames: 38,
    show: { ...paws(PAW.waving), eyes: { of: 'laylasMerryEyes' } },
    stance: bothArms(72, 62, 10),
    moves: { ...repeated(2, 19, HOP), 37: LANDED },
  }),
  L_talk_ok: {
    ...perform(LAYLA, {
      frames: 40,
      show: { eyes: { of: 'laylaeyeright' } },
      moves: { 7: {}, 11: { head: { turn: -4, y: 3 } }, 24: LEANING, 34: LEANING, 38: {} },
      looks: { mouth: { 7: { of: 'jmouth_talk' }, 24: { of: 'jmouth' }, 38: { of: 'jmouth_talk' } } },
    }),
    scripts: { 39: (me) => me.stop() },
  },
});
