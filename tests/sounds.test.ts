/** All sounds of the game, built, then decoded and measured in a browser, since nobody listens to every one. */
import assert from 'node:assert/strict';
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { after, before, test } from 'node:test';
import type { Browser } from 'playwright-core';
import { buildSounds } from '../audio/build.ts';
import { makeFamily } from '../audio/make-family.ts';
import type { Asset } from '../src/kit/loader.ts';
import { launch } from '../tools/chromium.ts';
import { pageWith } from './bundle.ts';

interface Measured extends Asset {
  bytes: number;
  seconds: number;
  loudness: number;
  peak: number;
  /** What a tablet's small speaker takes away, which gives back nothing deep */
  lost: number;
  /** Seconds until it is heard */
  onset: number;
  /** Loudest sample in the last hundredth of a second */
  end: number;
  /** How much of the sound changes where a loop turns back: 0 is nothing, 1.4 is another sound */
  seam: number;
  /** The step from its last sample to its first, against the largest close by */
  jump: number;
}

type Meter = typeof import('../audio/engine/loudness.ts') & typeof import('../audio/engine/filter.ts')
  & typeof import('../audio/engine/signal.ts');

let folder: string;
let browser: Browser;
let sounds: Measured[];

before(async () => {
  folder = await mkdtemp(join(tmpdir(), 'sounds-'));
  browser = await launch();
  sounds = await measure(await buildSounds(folder));
});
after(async () => {
  await browser.close();
  await rm(folder, { recursive: true });
});

async function measure(entries: Asset[]): Promise<Measured[]> {
  const page = await pageWith(
    browser,
    ['loudness', 'filter', 'signal'].map((file) => `export * from './audio/engine/${file}.ts';`).join(''),
    'meter',
  );
  const measured: Measured[] = [];
  for (const entry of entries) {
    const file = await readFile(join(folder, entry.src));
    const values = await page.evaluate(
      async ({ base64, loop }) => {
        const bytes = Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));
        const sound = await new OfflineAudioContext(1, 1, 44100).decodeAudioData(bytes.buffer);
        const channels = Array.from({ length: sound.numberOfChannels }, (_, k) => sound.getChannelData(k));
        const [first] = channels as [Float32Array];
        const { loudness, highpass, peakOf, samplesIn } = (globalThis as any).meter as Meter;
        const peak = Math.max(...channels.map(peakOf));

        // Around the turning point the recording goes on for a moment, which has to match what comes after the jump.
        let changed = 0;
        let whole = 1e-9;
        const lap = samplesIn(loop?.start ?? 0);
        const length = samplesIn(loop?.length ?? 0);
        for (let i = 0; i < 2 * lap; i++) {
          changed += (first[i]! - first[i + length]!) ** 2;
          whole += first[i]! ** 2;
        }
        const onTablet = (channel: Float32Array) => highpass(highpass(highpass(channel, 350), 350), 350);
        const loud = loudness(channels);
        const step = (i: number) => Math.abs(first[i]! - first[i - 1]!);
        const near = Array.from({ length: lap }, (_, i) => (i ? Math.max(step(lap - i), step(lap + i)) : 0));
        return {
          seconds: sound.duration,
          loudness: loud,
          lost: loud - loudness(channels.map(onTablet)),
          peak,
          onset: first.findIndex((v) => Math.abs(v) > peak / 20) / 44100,
          end: peakOf(first.slice(-441)),
          seam: Math.sqrt(changed / whole),
          jump: lap ? step(lap) / Math.max(...near) : 0,
        };
      },
      { base64: file.toString('base64'), loop: entry.loop },
    );
    measured.push({ ...entry, bytes: file.length, ...values });
  }
  return measured;
}

/** Fails with the ids of those that break the rule, and the value that does. */
function assertEach(list: Measured[], value: keyof Measured, isRight: (value: number) => boolean): void {
  assert.deepEqual(list.filter((sound) => !isRight(sound[value] as number)).map((sound) => `${sound.id}: ${sound[value]}`), []);
}

const isEndless = ({ loop }: Asset) => loop !== undefined && loop.start > 0;

test('each has a file of its own on any disk, and all are small enough to load before the game', () => {
  assert.equal(new Set(sounds.map(({ id }) => id.toLowerCase())).size, sounds.length, 'two ids differ in their capitals at most');
  assert.ok(sounds.reduce((sum, { bytes }) => sum + bytes, 0) < 6e6);
});

test('none is too loud or too soft beside the others', () => {
  assertEach(sounds, 'loudness', (lufs) => lufs > -27.5 && lufs < -17.5);
  assertEach(sounds, 'peak', (peak) => peak > 0.1 && peak < 0.95);
});

test('each is heard on a tablet too', () => {
  assertEach(sounds, 'lost', (decibels) => decibels < 6.5);
});

test('what plays once starts at once and ends in silence', () => {
  const single = sounds.filter((sound) => !isEndless(sound));
  assertEach(single, 'onset', (seconds) => seconds < 0.09);
  assertEach(single, 'end', (level) => level < 0.01);
  const taps = single.filter(({ id }) =>
    ['ClickSound', 'MouseOverButton', 'DropSound', 'RemoteSound', 'GunSound', 'DoorOpen'].includes(id)
  );
  assertEach(taps, 'onset', (seconds) => seconds < 0.01);
});

test('endless sounds go round without a seam', () => {
  const endless = sounds.filter(isEndless);
  assert.ok(endless.length > 10);
  assertEach(endless, 'seam', (change) => change < 0.3);
  assertEach(endless, 'jump', (step) => step < 1.2);
  for (const { id, seconds, loop } of sounds) {
    if (loop) assert.ok(Math.abs(seconds - loop.length - 2 * loop.start) < 1e-4, `${id} lasts ${seconds} s`);
  }
});

test('the same source gives the same bytes', async () => {
  for (const { id } of await makeFamily('effects/crafts', join(folder, 'again'))) {
    assert.ok(
      (await readFile(join(folder, 'again', `${id}.mp3`))).equals(await readFile(join(folder, 'sounds', `${id}.mp3`))),
      id,
    );
  }
});
