/** The ball game draws a bunny of its own, which has to stand wherever the stage puts the one that it replaces. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { loadPictures } from '../tools/headless.ts';
import '../src/game.ts';
import type { Clip } from '../src/kit/clip.ts';
import { step2 } from '../src/levels/level2/cast.ts';
import { inLevel } from './world.ts';

/** The stage points right of the work tables, every second one, at which the figure is drawn. */
function drawnPoints(figure: Clip): Set<string> {
  const points = new Set<string>();
  for (let x = 540; x < 800; x += 2) for (let y = 240; y < 480; y += 2) if (figure.hitTest(x, y)) points.add(`${x} ${y}`);
  return points;
}

test('the bunny does not jump when the game begins', async () => {
  await loadPictures();
  inLevel(2);
  const { bunny, pimsy1 } = step2();
  const standing = drawnPoints(bunny);
  pimsy1.gotoAndStop('playball');
  const playing = drawnPoints(pimsy1);
  const shared = [...standing].filter((point) => playing.has(point)).length;
  assert.ok(shared > .98 * Math.max(standing.size, playing.size), `${shared} of ${standing.size} and ${playing.size}`);
});
