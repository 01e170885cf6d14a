/** How the figures of a level ask for things, in that level's words and no others. */
import { showHint, showMHint, showOHint, showThought } from '../controller/hints.ts';
import type { Labels } from '../controller/labels.ts';
import { game } from '../controller/state.ts';

export const requests = <L extends Labels>() => ({
  showHint: showHint<L>,
  showMHint: showMHint<L>,
  showOHint: showOHint<L>,
  showThought: showThought<L>,
  /** Pimsy's act is over: she asks for the next thing and waits for it, in the given state. */
  ask(hint: L['hint'], waiting = 'normal'): void {
    game.responseTime = 0;
    showHint<L>(hint);
    game.currentBaby!.gotoAndStop(waiting);
  },
});
