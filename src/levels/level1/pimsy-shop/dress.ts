/** Pimsy in her own dress, between the costumes: what her acts in the shop have in common. */
import { FRONT } from '../../../characters/pimsy/front.ts';
import { stances } from '../../../characters/pimsy/stance.ts';
import { showHint } from '../../../controller/hints.ts';
import type { Level1Labels } from '../../../controller/labels.ts';
import { game } from '../../../controller/state.ts';

export const { stand } = stances(FRONT, ['eyeLeft', 'mouth', 'face'], ['dress', 'torso']);

/** Both eyes are one clip here. */
export const BODY = ['eyeLeft', 'mouth', 'face', 'dress', 'torso'] as const;
export const LEGS = ['footLeft', 'footRight', 'legLeft', 'legRight'] as const;

/** The act is over, and she asks for what she wants. */
export function ask(hint: Level1Labels['hint']): void {
  game.responseTime = 0;
  showHint(hint);
  game.currentBaby!.gotoAndStop('normal');
}
