/** Painting only what has changed gives the same picture as painting all. */
import { test } from 'node:test';
import { DESKTOP } from '../tools/chromium.ts';
import { playOn } from './whole-game.ts';

test('no trail and no seam through a whole game, while the canvas changes its size', async () => {
  await playOn(DESKTOP, 'tests/fixtures/repaint-watcher.ts');
});
