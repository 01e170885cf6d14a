/** How a level's clips reach its stage, by that stage's names and no others. */
import { type Child, child, type LevelStage } from '../controller/stages.ts';
import { game } from '../controller/state.ts';
import type { Script } from '../kit/definition.ts';
import type { Drawn } from './define.ts';

export const directions = <Stage extends LevelStage>() => ({
  /** The part under the name by which rules and scripts know it. */
  named: (name: Child<Stage>, part: Drawn): Drawn => ({ ...part, name }),

  /** Figures and things go to a state or frame, one after the other. */
  send(states: { readonly [name in Child<Stage>]?: string | number }): void {
    for (const [name, state] of Object.entries(states)) child(game.currentStep!, name).gotoAndStop(state as string | number);
  },

  /** For the last frame of an act: it stops, and hands the story on. */
  finish: (then: (stage: Stage) => void): Script => (me) => {
    me.stop();
    then(game.currentStep as Stage);
  },
});
