/** The scripted player for the page: `await page.evaluate(await inPage(1, buttons))` goes to level 1 by these buttons and plays it. */
import { bundle } from './bundle.ts';

/** Time runs as fast as the page can draw: the player takes the clock over from the page. */
export async function inPage(level: number, buttons: readonly string[]): Promise<string> {
  const script = await bundle(
    `
    import { play, pressNamed } from './tests/player.ts';
    import * as rules from './src/levels/level${level}/rules.ts';
    const { stage, exportRoot: root } = globalThis;
    const tick = stage.tick.bind(stage);
    let time = performance.now();
    stage.tick = () => {};
    const pass = (span) => { for (const end = time + span; time < end; ) tick(time += 1000 / 24); };
    for (const button of ${JSON.stringify(buttons)}) {
      pressNamed(stage, button);
      pass(500);
    }
    export const story = play({ stage, root, pass }, rules).finally(() => delete stage.tick);`,
    'player',
  );
  return `(() => { ${script}; return player.story; })()`;
}
