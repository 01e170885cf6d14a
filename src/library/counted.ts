/** Loops that count their passes in the game's record and, after the last one, hand the story on. */
import { game } from '../controller/state.ts';
import type { ClipDefinition, Script } from '../kit/definition.ts';

interface Counted {
  count: 'actionCount' | 'talkCount' | 'clapCount' | 'hurrayCount' | 'laughCount' | 'watchCount' | 'thinkCount' | 'swingCount' | 'eatCount'
    | 'sleepCount';
  times: number;
  /** The frame on which a pass begins and is counted, and the one that ends it. */
  from: number;
  to: number;
  /** What else happens as each pass begins, and as it ends. */
  begins?: Script;
  ends?: Script;
  /** With it the clip stops at its last pass; without it, it plays on. */
  then?: Script;
}

export const counted = ({ count, times, from, to, begins, ends, then }: Counted): NonNullable<ClipDefinition['scripts']> => ({
  [from](me) {
    game[count]++;
    begins?.(me);
  },
  [to](me) {
    ends?.(me);
    if (then) me.stop();
    if (game[count] < times) return me.gotoAndPlay(from);
    game[count] = 0;
    then?.(me);
  },
});
