/** The hand that taps where the child has to press next. Each level's table says where. */
import type { Labels } from './labels.ts';
import { type HintHand, type Pointing, presentLevel } from './levels.ts';
import { carries, isAsked, isOpen, setSpots } from './rules.ts';
import { BUBBLES, child, type LevelStage } from './stages.ts';
import { game } from './state.ts';

/** An open bubble moves the hand to what it asks for; a load moves it on to where the load belongs. */
export function pointHand(): void {
  const stage = game.currentStep!;
  const { hand } = presentLevel();
  for (const whose of BUBBLES) {
    const bubble = stage[whose];
    if (!bubble?.visible || bubble.currentLabel !== 'end') continue;
    const rows = hand[whose] as Record<string, string | Pointing<LevelStage>> | undefined;
    const row = rows?.[bubble.hint.currentLabel!];
    if (row !== undefined) point(stage, row);
  }
  if (!game.dragObject) return;
  const row = hand.carrying.find((one) => fits(stage, one));
  if (row) point(stage, row);
}

type CarryingRow = HintHand<LevelStage, Labels>['carrying'][number];

function fits(stage: LevelStage, row: CarryingRow): boolean {
  const isItem = game.dragObject === stage.Dobject;
  return carries(stage, row.load) && (isItem ? isOpen : isAsked)(stage, row);
}

function point(stage: LevelStage, row: string | Pointing<LevelStage>): void {
  if (typeof row === 'string') return stage.hand.gotoAndStop(row);
  if (row.called && !game.pimsyHintCalled) return;
  if (row.at !== undefined) stage.hand.gotoAndStop(row.at);
  setSpots(stage, row);
  for (const name of row.hide ?? []) child(stage, name).visible = false;
  if (row.friend) game.currentFriend = child(stage, row.friend);
}
