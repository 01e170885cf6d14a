/** Nothing that is finished places a clip that nobody has defined, or a picture that nobody has drawn. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { loadPictures } from '../tools/headless.ts';
import '../src/game.ts';
import { Clip } from '../src/kit/clip.ts';
import { images } from '../src/kit/images.ts';
import { create } from '../src/kit/library.ts';

const FINISHED = ['Welcome', 'CreditScreen', 'Levelup', 'Step1', 'Step3'];

test('all that is placed is there', async () => {
  await loadPictures();
  const absent: string[] = [];
  const symbols = new Set(FINISHED);
  for (const symbol of symbols) {
    const one = create(symbol);
    if (!(one instanceof Clip)) {
      if (!images[symbol]) absent.push(symbol);
      continue;
    }
    for (const { of } of one.timeline.children) if (typeof of === 'string') symbols.add(of);
  }
  assert.deepEqual(absent, []);
});
