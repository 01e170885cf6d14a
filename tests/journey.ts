/** From the title through all four levels to the happy end, and back to the title. It runs in Node and in the page. */
import type { Clip } from '../src/kit/clip.ts';
import * as level1 from '../src/levels/level1/rules.ts';
import * as level2 from '../src/levels/level2/rules.ts';
import * as level3 from '../src/levels/level3/rules.ts';
import * as level4 from '../src/levels/level4/rules.ts';
import { placeOf, play, type Rules, tap, type World } from './player.ts';

export const WHOLE_WAY = ['Welcome', ...[1, 2, 3, 4].flatMap((level) => ['LevelInstruction', `Step${level}`]), 'YouWin', 'Welcome'];

/** Gives the screens and levels that it has met. */
export async function journey(world: World): Promise<string[]> {
  const met: string[] = [];
  const look = () => met.push((world.root.children[0] as Clip).symbol);

  async function follow(button: string, after: number): Promise<void> {
    await world.pass(after);
    await tap(world, placeOf(world.stage, button));
    await world.pass(500);
  }

  look();
  await follow('BtnPlay', 9000);
  for (const rules of [level1, level2, level3, level4]) {
    look();
    await follow('BtnStart', 3000);
    look();
    await play(world, rules as unknown as Rules);
    await follow('BtnNext', 3000); // opens the lock
    await follow('BtnNext', 1000);
  }
  look();
  await follow('BtnPlayAgain', 9000);
  look();
  return met;
}
