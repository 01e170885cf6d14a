/** Painting only what has changed gives the same picture as painting all. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { launch } from '../tools/chromium.ts';
import { serve } from '../tools/serve.ts';
import { playWholeGame } from './whole-game.ts';

test('no trail and no seam through a whole game, while the canvas changes its size', async (t) => {
  const [browser, { server, url }] = await Promise.all([launch(), serve(0)]);
  t.after(async () => {
    await browser.close();
    server.close();
  });
  const page = await browser.newPage();
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  await page.goto(url);
  await playWholeGame(page, 'tests/fixtures/repaint-watcher.ts');
  assert.deepEqual(errors, []);
});
