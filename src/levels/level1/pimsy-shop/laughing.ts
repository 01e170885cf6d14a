/** After each costume's act Pimsy laughs with her mother, and then asks for what comes next. */
import { game, hush, sound, type SoundName } from '../../../controller/state.ts';
import { counted } from '../../../library/counted.ts';
import { ask, type Level1Labels, send } from '../cast.ts';

interface Act {
  times: number;
  /** The last frame of a pass. */
  to: number;
  voice: SoundName;
  /** The state in which she laughs. */
  then: string;
}

/** The laughter has to start before the state that lets it go on. */
export const thenLaugh = ({ times, to, voice, then }: Act) => counted({
  count: 'actionCount',
  times,
  from: 0,
  to,
  then() {
    hush(voice);
    sound('LaughSound', 'laughSND', true);
    sound('MomLaugh', 'momlaughSND');
    send({ mom2: 'laugh' });
    game.currentBaby!.gotoAndStop(then);
  },
});

export const thenAsk = (hint: Level1Labels['hint'], then: string) => counted({
  count: 'laughCount',
  times: 4,
  from: 0,
  to: 10,
  then() {
    send({ mom2: 'normal' });
    ask(hint, then);
  },
});
