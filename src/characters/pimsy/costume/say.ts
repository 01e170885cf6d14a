/** Pimsy's two speeches at the end of the play. */
import { showOHint } from '../../../controller/hints.ts';
import type { Labels } from '../../../controller/labels.ts';
import { game, hush, sound } from '../../../controller/state.ts';
import type { Place, Span } from '../../../kit/definition.ts';
import { appearing } from '../../../library/arriving.ts';
import { counted } from '../../../library/counted.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { alternating } from '../../../library/keys.ts';
import { act, type Sway } from '../../figure.ts';
import { type LineName, speech } from '../../speech/bubble.ts';
import { MOUTH } from '../mouths.ts';
import { AT_EASE } from './bodies.ts';
import { COSTUME, type CostumePart, stance } from './figure.ts';

/**
 * Both speeches take this as their rest, so a change here shows in both, and again at UPRIGHT,
 * whose pose is 'rest'.
 */
export const SPEAKING = { handLeft: { frame: 13 }, handRight: { frame: 13 } } as const;

/** Her line, which comes up at one side while she leans over to the audience. */
const saying = (line: LineName, side: Place & Pick<Drawn, 'mirror'>, on: Span): Drawn =>
  appearing(speech(line, { ...side, y: -330, scale: 1.35, on }), [on[0], on[0] + 10]);

/**
 * The key 'talkSND' is also what both clips pass to `hush`; the strings must stay equal, or the
 * voice would not be the one silenced.
 */
const talk = (): void => sound('TalkSound', 'talkSND', true);

/** The hands go with the words. */
export const pose = (head: number, fan: number, left: number, right: number): Sway<CostumePart> => ({
  ...stance({ head, lean: head * .4, left: [6, left], right: [6, right] }),
  fan: { turn: fan - 2.2 },
});
/**
 * The lean follows from the head: 3.9 * .4 = 1.56 here, while the fan's 2.2 - 2.2 leaves it
 * unturned. FURTHER gets a lean of 2.48 and a fan turn of 3.3.
 */
const LEANING = pose(3.9, 2.2, 52, 64);
const FURTHER = pose(6.2, 5.5, 40, 84);
const BACK = pose(3.9, 1.3, 58, 58);
const OVER = pose(-4.7, -.3, 86, 42);

/**
 * The level is read when the frame's script runs, not when `define` is called, so the same clip
 * can behave differently from level to level.
 */
const inLevel4 = (script: () => void) => (): void => {
  if (game.currentLevel === 4) script();
};
/**
 * Last frame of the thanks, counting from 0, hence `frames: THANKED + 1`. The bubble, the last
 * pose and the counted stretch end on it too.
 */
const THANKED = 79;
const UPRIGHT = 88;

// In the thanks the voice starts at 18, one frame before the label and the counted stretch at 19,
// so a return to 19 does not start it again.
define({
  bodyBabysaystothanks: {
    ...act(COSTUME, {
      frames: THANKED + 1,
      layers: [saying('thankYou', { x: -110, mirror: true }, [8, THANKED]), ...AT_EASE.layers],
      rest: SPEAKING,
      poses: { 9: LEANING, 18: LEANING, 25: FURTHER, 34: FURTHER, 41: BACK, 50: BACK, 58: OVER, 66: OVER, 74: LEANING, [THANKED]: LEANING },
      looks: {
        mouth: alternating([18, 25, 34, 41, 50, 58, 66, 74], MOUTH.open, MOUTH.closed),
        eyes: {
          25: { of: 'Eyefrontblinkcopy5' },
          34: { of: 'Eyefrontblinkcopy5', frame: 0 },
          41: { of: 'Eyefrontblinkcopy2', frame: 0 },
          50: { of: 'Eyefrontblinkcopy2' },
          58: { of: 'Eyefrontblinkcopy6' },
          74: { of: 'Eyefrontblinkcopy2' },
        },
        lids: { 58: { of: 'eyelcopy', frame: 0 }, 74: { of: 'eyel' } },
      },
    }),
    labels: { continuetalk: 19 },
    scripts: {
      18: talk,
      ...counted({
        count: 'talkCount',
        times: 2,
        from: 19,
        to: THANKED,
        then() {
          hush('talkSND');
          showOHint<Labels>('h_cageliam');
          game.currentBaby!.gotoAndStop('normal');
        },
      }),
    },
  },
  bodyBabysayssaveanimal: {
    ...act(COSTUME, {
      frames: UPRIGHT + 1,
      layers: [saying('saveAnimals', { x: 130 }, [5, 80]), ...AT_EASE.layers],
      rest: SPEAKING,
      poses: { 9: LEANING, 81: LEANING, [UPRIGHT]: 'rest' },
      looks: { mouth: alternating([16, 24, 31, 40, 47, 56, 63, 69, 76, 88], MOUTH.open, MOUTH.closed) },
    }),
    labels: { continuetalk: 63 },
    scripts: {
      15: inLevel4(talk),
      ...counted({ count: 'talkCount', times: 2, from: 63, to: 80 }),
      63: inLevel4(() => game.talkCount++),
      // One frame after the counted stretch ends at 80. Unlike the start at 15, the hush is not
      // tied to level 4.
      81: () => hush('talkSND'),
      // Stops before testing the level, so the clip halts on its last frame at any level; only
      // level 4 goes on to the sounds and the happy baby.
      [UPRIGHT](me) {
        me.stop();
        if (game.currentLevel !== 4) return;
        sound('AudienceSound', 'audienceSND');
        sound('LaughSound', 'laughSND');
        game.currentBaby!.gotoAndStop('happy');
      },
    },
  },
});
