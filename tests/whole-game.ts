/** The scripted player in the page, from the title through all levels to the happy end, for whoever wants to watch every tick. */
import type { Page } from 'playwright-core';
import { countLevels } from '../src/controller/levels.ts';
import '../src/game.ts';
import { bundle } from './bundle.ts';

/** Runs in the page. `tick` does the game's tick; `scene` is the symbol in front. The game waits for a promise. */
export type Watcher = (tick: () => void, scene: string) => void | Promise<void>;

/** `watcher` is the path of a module that exports one as `watch`. The game runs as fast as that lets it. */
export async function playWholeGame(page: Page, watcher: string): Promise<void> {
  const levels = Array.from({ length: countLevels() }, (_, i) => `level${i + 1}`);
  const script = await bundle(
    `
    import { play, pressNamed } from './tests/player.ts';
    import { watch } from './${watcher}';
    ${levels.map((level) => `import * as ${level} from './src/levels/${level}/rules.ts';`).join('')}
    const { stage, exportRoot: root } = globalThis;
    const tick = stage.tick.bind(stage);
    let time = performance.now();
    stage.tick = () => {};
    async function pass(span) {
      for (const end = time + span; time < end; ) await watch(() => tick(time += 1000 / 24), root.children.at(-1).symbol);
      await new Promise(requestAnimationFrame);
    }
    async function follow(button) {
      await pass(3000);
      pressNamed(stage, button);
      // Ads keep the page's own time.
      await new Promise((done) => setTimeout(done, 200));
      await pass(500);
    }
    export async function run() {
      await pass(6000);
      await follow('BtnPlay');
      for (const rules of [${levels}]) {
        await follow('BtnStart');
        // A hint hand that aims badly is for the levels' own tests to tell.
        await play({ stage, root, pass }, rules, { complain() {} });
        await follow('BtnNext');
        await follow('BtnNext');
      }
      await pass(9000);
    }`,
    'player',
  );
  await page.waitForFunction(() => globalThis.exportRoot?.children.length && stage.scaleX !== 1, null, { timeout: 120_000 });
  await page.evaluate(`(() => { ${script}; return player.run(); })()`);
}
