/** The loader on a bad network. */
import assert from 'node:assert/strict';
import { test, type TestContext } from 'node:test';
import { Loader } from '../src/kit/loader.ts';

/**
 * 58 pictures and two sounds make 60 files; with the manifest, a load without faults takes 61
 * requests.
 */
const FILES = [...Array.from({ length: 58 }, (_, i) => `${i}.png`), 'a.mp3', 'b.mp3'];

/** What becomes of a request. */
type Fate = 'fine' | 'cut off' | 'refused' | 'broken' | 'login page' | 'unanswered' | 'stalls midway' | 'slow';

/** A loader whose clock runs a second at a time. `fate` is asked with each request's number for that file. */
function network(t: TestContext, fate: (file: string, attempt: number) => Fate) {
  // Only the timeouts are mocked. setImmediate stays real, and load below depends on that to let
  // promises settle.
  t.mock.timers.enable({ apis: ['setTimeout'] });
  t.mock.method(console, 'warn', () => {});
  const asked: string[] = [];
  const kept: string[] = [];
  const shares: number[] = [];
  const open = { now: 0, most: 0 };
  class Request {
    status = 0;
    response: Blob | null = null;
    onprogress!: () => void;
    onloadend!: () => void;
    private file = '';
    private next: ReturnType<typeof setTimeout> | undefined;
    open(_method: string, file: string): void {
      this.file = file;
    }
    setRequestHeader(): void {}
    send(): void {
      const { file } = this;
      asked.push(file);
      open.most = Math.max(open.most, ++open.now);
      // The request is already in the list when it is counted, so the first attempt for a file is
      // number 1.
      const what = fate(file, asked.filter((one) => one === file).length);
      // A file's content is its own name, which lets the loader's callback check that it got the
      // right file whole.
      const content = file === 'manifest' ? JSON.stringify({ manifest: FILES.map((src) => ({ src, id: src })) }) : file;
      // One piece arrives per call. A slow file has five, at 1, 9, 17, 25 and 33 seconds, with
      // progress reported at each.
      const come = (pieces: number): void => {
        this.onprogress();
        // Progress has been reported once, but no timer follows, so this request ends only if the
        // loader aborts it.
        if (what === 'stalls midway') return;
        if (pieces > 1) return void (this.next = setTimeout(come, 8000, pieces - 1));
        this.status = what === 'cut off' ? 0 : what === 'refused' ? 500 : 200;
        // A broken file still has status 200 and lacks just its first character: the manifest is
        // then no valid JSON, and a file's text differs from its id. A login page has the right
        // text and status, and only its type gives it away.
        this.response = new Blob([what === 'broken' ? content.slice(1) : content], { type: what === 'login page' ? 'text/html' : '' });
        // Finished and aborted requests end the same way, through onloadend. When the loader
        // aborts first, status is still 0 and response null.
        this.abort();
      };
      if (what !== 'unanswered') this.next = setTimeout(come, 1000, what === 'slow' ? 5 : 1);
    }
    abort(): void {
      clearTimeout(this.next);
      open.now--;
      this.onloadend();
    }
  }
  Object.assign(globalThis, { XMLHttpRequest: Request });
  const loader = new Loader('manifest', [], async ({ id }, file) => {
    // For a broken file this rejection is the only sign that something is wrong.
    assert.equal(await file.text(), id);
    kept.push(id);
  });
  async function load(): Promise<string> {
    let end = '';
    loader.load((share) => shares.push(share)).then(() => (end = 'loaded'), () => (end = 'failed'));
    // After 60 mocked seconds an undecided load returns an empty string, which matches neither
    // outcome, so a hang fails the test.
    for (let second = 0; second < 60 && !end; second++) {
      // Ticking the mocked clock does not wait for promises. These turns let pending chains run on
      // and set their next timers before the second passes.
      for (let turn = 0; turn < 9; turn++) await new Promise(setImmediate);
      t.mock.timers.tick(1000);
    }
    return end;
  }
  return { load, asked, kept, shares, open };
}

for (const fault of ['cut off', 'refused', 'broken', 'login page', 'unanswered', 'stalls midway'] as const) {
  test(`${fault}: a second try mends it, a sound is left out, and a picture or the manifest is asked for again later`, async (t) => {
    // The number of first attempts that fail for each file. Two failures of the manifest use up
    // the first load, and two of 3.png the second; 5.png recovers on its second try.
    const fails: Record<string, number> = { manifest: 2, '3.png': 2, '5.png': 1, 'a.mp3': Infinity };
    const { load, asked, kept, shares } = network(t, (file, attempt) => (attempt <= (fails[file] ?? 0) ? fault : 'fine'));
    assert.equal(await load(), 'failed');
    assert.equal(await load(), 'failed');
    assert.ok(shares.at(-1)! < 1);
    const before = asked.length;
    assert.equal(await load(), 'loaded');
    // The third load asks neither for the manifest nor for files already kept. The sound is tried
    // twice more, and its failure does not stop the load.
    assert.deepEqual(asked.slice(before), ['a.mp3', '3.png', 'a.mp3']);
    assert.deepEqual(kept.sort(), FILES.filter((file) => file !== 'a.mp3').sort());
    assert.equal(shares.at(-1), 1);
  });
}

test('a slow file that moves is waited for; twenty come at a time', async (t) => {
  const { load, asked, open, shares } = network(t, (file) => (file === '7.png' ? 'slow' : 'fine'));
  assert.deepEqual([await load(), asked.length, open.most], ['loaded', 1 + FILES.length, 20]);
  // Multiplied by 60 the shares must read 1, 2, 3 up to 60: one step for each file, with none for
  // the manifest.
  assert.deepEqual(shares.map((share) => Math.round(share * FILES.length)), FILES.map((_, i) => i + 1));
});

test('a network that goes silent is given up as a whole, and never leaves a game without its sounds', async (t) => {
  // The manifest takes the first of the 60 good answers, so 59 files arrive and the last one asked
  // for never does. Whichever file that is, the load must fail.
  let left = FILES.length;
  const { load } = network(t, () => (left-- > 0 ? 'fine' : 'unanswered'));
  assert.equal(await load(), 'failed');
});
