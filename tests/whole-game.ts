/** The whole journey in the page, with real presses, for whoever wants to watch every tick. */
import assert from 'node:assert/strict';
import type { BrowserContextOptions, Page } from 'playwright-core';
import { openSite } from '../tools/site.ts';
import { bundle } from './bundle.ts';

/** Runs in the page. `tick` does the game's tick; `scene` is the symbol in front. The game waits for a promise. */
export type Watcher = (tick: () => void, scene: string) => void | Promise<void>;

/** Plays it in a browser of its own, and fails on any error in the page. */
export async function playOn(device: BrowserContextOptions, watcher: string): Promise<string[]> {
  const { browser, url, close } = await openSite();
  try {
    const page = await browser.newPage(device);
    const errors: Error[] = [];
    page.on('pageerror', (error) => errors.push(error));
    await page.goto(url);
    const way = await playWholeGame(page, watcher);
    assert.deepEqual(errors, []);
    return way;
  } finally {
    await close();
  }
}

/** `watcher` is the path of a module that exports one as `watch`. The game runs as fast as that lets it. */
export async function playWholeGame(page: Page, watcher: string): Promise<string[]> {
  const script = await bundle(
    `
    import { journey } from './tests/journey.ts';
    import { watch } from './${watcher}';
    const { stage, exportRoot: root } = globalThis;
    const tick = stage.tick.bind(stage);
    let time = performance.now();
    stage.tick = () => {};
    async function pass(span) {
      for (const end = time + span; time < end; ) await watch(() => tick(time += 1000 / 24), root.children.at(-1).symbol);
      await new Promise((done) => setTimeout(done));
    }
    async function tap({ x, y }) {
      const { left, top, width, height } = stage.canvas.getBoundingClientRect();
      await pressAt(left + (x * stage.scaleX / stage.canvas.width) * width, top + (y * stage.scaleY / stage.canvas.height) * height);
      // Ads keep the page's own time.
      if (root.children.at(-1).symbol === 'Levelup') await new Promise((done) => setTimeout(done, 200));
    }
    export const run = () => journey({ stage, root, pass, tap });`,
    'player',
  );
  await page.waitForFunction(() => globalThis.exportRoot?.children.length && stage.scaleX !== 1, null, { timeout: 120_000 });
  const touch = await page.evaluate(() => navigator.maxTouchPoints > 0);
  await page.exposeFunction('pressAt', (x: number, y: number) => (touch ? page.touchscreen.tap(x, y) : page.mouse.click(x, y)));
  return page.evaluate(`(() => { ${script}; return player.run(); })()`);
}
