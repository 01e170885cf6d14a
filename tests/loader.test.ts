/** The loader against files that fail once, always or halfway. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { loadManifest } from '../src/kit/loader.ts';

const IDS = Array.from({ length: 60 }, (_, i) => `picture${i}`);

test('everything is loaded but what fails twice, twenty files at a time', async (t) => {
  const tries: Record<string, number> = {};
  let open = 0;
  let most = 0;
  t.mock.method(console, 'warn', () => {});
  t.mock.method(globalThis, 'fetch', async (url: string) => {
    if (url === 'manifest.json') return Response.json({ manifest: IDS.map((id) => ({ src: `images/${id}.png`, id })) });
    const id = url.slice(7, -4);
    tries[id] = (tries[id] ?? 0) + 1;
    most = Math.max(most, ++open);
    await new Promise((done) => setTimeout(done, 1));
    open--;
    if (id === 'picture3') throw new TypeError('cut off');
    return new Response(id, { status: id === 'picture5' && tries[id] === 1 ? 500 : 200 });
  });

  const kept: string[] = [];
  const shares: number[] = [];
  await loadManifest('manifest.json', (share) => shares.push(share), async ({ id }, file) => {
    if (id === 'picture7' && tries[id] === 1) throw new Error('no picture');
    assert.equal(await file.text(), id);
    kept.push(id);
  });

  assert.deepEqual(kept.sort(), IDS.filter((id) => id !== 'picture3').sort());
  assert.deepEqual(Object.entries(tries).filter(([, count]) => count > 1), [['picture3', 2], ['picture5', 2], ['picture7', 2]]);
  assert.equal(most, 20);
  assert.deepEqual(shares, IDS.map((_, i) => (i + 1) / IDS.length));
});

test('without a manifest the loader fails, after a second try', async (t) => {
  const fetch = t.mock.method(globalThis, 'fetch', async () => new Response('', { status: 404 }));
  await assert.rejects(loadManifest('manifest.json', () => {}), /404/);
  assert.equal(fetch.mock.callCount(), 2);
});
