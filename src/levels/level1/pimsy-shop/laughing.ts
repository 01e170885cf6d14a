/** After each costume's act Pimsy laughs with her mother, and then asks for what comes next. */
import { game, type SoundName, sounds } from '../../../controller/state.ts';
import { counted } from '../../../library/counted.ts';
import { playSound, stopSound } from '../../../shell/sounds.ts';
import { type Level1Labels, showHint, step1 } from '../cast.ts';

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
    stopSound(sounds[voice]);
    sounds.laughSND = playSound('LaughSound', true);
    sounds.momlaughSND = playSound('MomLaugh');
    step1().mom2.gotoAndStop('laugh');
    game.currentBaby!.gotoAndStop(then);
  },
});

export const thenAsk = (hint: Level1Labels['hint'], then: string) => counted({
  count: 'laughCount',
  times: 4,
  from: 0,
  to: 10,
  then() {
    game.responseTime = 0;
    showHint(hint);
    step1().mom2.gotoAndStop('normal');
    game.currentBaby!.gotoAndStop(then);
  },
});
