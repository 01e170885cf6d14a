/** One symbol on its own, as the tools show it. */
import { Clip } from '../src/kit/clip.ts';
import type { DisplayObject } from '../src/kit/display.ts';
import { create } from '../src/kit/library.ts';
import { enterLevel } from '../src/controller/levels.ts';
import type { LevelStage } from '../src/controller/stages.ts';
import { game } from '../src/controller/state.ts';
import { allBtnName } from '../src/shell/link-bar.ts';

export function createAlone(symbol: string): DisplayObject {
  const object = create(symbol);
  if (object instanceof Clip) allBtnName(object);
  // A level's frames set the scene by themselves, and need to know it.
  const level = /^Step(\d)$/.exec(symbol)?.[1];
  if (level) {
    enterLevel(Number(level));
    game.currentStep = object as LevelStage;
  }
  return object;
}
