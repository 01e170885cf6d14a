/** Requests that come in random order, one at a time: the shop's goods, the jewels, the friends' acts. */
import { presentLevel } from './levels.ts';
import { game } from './state.ts';

/** Draws the next one as soon as the last is finished. */
export function getOrder(): void {
  const { demands } = presentLevel();
  if (!demands || game.busy || game[demands.count] >= demands.most) return;
  const previous = game.currentDemand;
  const [demand] = game.orderArray.splice(Math.floor(Math.random() * game.orderArray.length), 1);
  game.currentDemand = demand ?? null;
  game.busy = true;
  if (demand) demands.ask(demand, game.currentStep!, previous);
}

/** One more is finished. Whoever calls has cleared `game.busy`, so that the next one can be drawn. */
export function checkComplete(): void {
  const { demands } = presentLevel();
  if (demands) demands.finished(++game[demands.count], game.currentStep!);
}
