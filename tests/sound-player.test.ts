/** The player in a browser, its sound rendered and measured. */
import assert from 'node:assert/strict';
import { after, before, test } from 'node:test';
import type { Browser, Page } from 'playwright-core';
import { launch } from '../tools/chromium.ts';
import type { SoundPlayer } from '../src/kit/sound.ts';
import { pageWith } from './bundle.ts';

let browser: Browser;
let page: Page;

before(async () => {
  // The module is bundled into the page as the global kit, from which the tests take the player.
  browser = await launch();
  page = await pageWith(browser, "export * from './src/kit/sound.ts'", 'kit');
});
after(() => browser.close());

/**
 * An act is sent to the page as its source text, so it can use only its two parameters and what
 * the page has, no variable of this file.
 */
type Act = (player: SoundPlayer, at: (time: number, act: () => void) => void) => void;

const RATE = 8000;

/** One second of sound: 0.5 from 0.2 to 0.7 s, and -1 around that. */
function recording(): number[] {
  // 44 bytes of header, then two for each sample. The size written at byte 4 counts all but the
  // first eight bytes: 36 + 16000.
  const wav = Buffer.alloc(44 + 2 * RATE);
  wav.write('RIFF    WAVEfmt ');
  wav.write('data', 36);
  wav.writeUInt32LE(36 + 2 * RATE, 4);
  wav.writeUInt32LE(16, 16);
  wav.writeUInt32LE(0x1_0001, 20); // plain numbers, one channel
  wav.writeUInt32LE(RATE, 24);
  wav.writeUInt32LE(2 * RATE, 28);
  wav.writeUInt32LE(0x10_0002, 32); // two bytes, sixteen bits
  wav.writeUInt32LE(2 * RATE, 40);
  // 0x4000 of 0x8000 is 0.5, from sample 1600 up to 5600. The full -1 around it makes any slip
  // beyond the sound's own part plain to hear.
  for (let i = 0; i < RATE; i++) wav.writeInt16LE(i >= 0.2 * RATE && i < 0.7 * RATE ? 0x4000 : -0x8000, 44 + 2 * i);
  // Plain numbers, since a Buffer does not reach the page as one.
  return [...wav];
}

/** The level heard in the middle of each tenth of a second, for two seconds. */
const hear = (act: Act): Promise<number[]> =>
  page.evaluate(
    async ({ source, wav, rate }) => {
      const context = new OfflineAudioContext(1, 2 * rate, rate);
      const player: SoundPlayer = new (globalThis as any).kit.SoundPlayer(context);
      // Unpacked ahead, for this context would not wait.
      const tone = await context.decodeAudioData(new Uint8Array(wav).buffer);
      // Every later decoding gets the finished buffer, so no sound comes late because of
      // unpacking.
      context.decodeAudioData = async () => tone;
      await player.register('tone', new Blob([new Uint8Array(wav)]), { start: 0.2, length: 0.5 });
      (0, eval)(source)(
        player,
        (time: number, then: () => void) => void context.suspend(time).then(() => (then(), setTimeout(() => context.resume()))),
      );
      // Lets promises that are already settled run their steps before rendering begins.
      await new Promise((done) => setTimeout(done));
      const heard = (await context.startRendering()).getChannelData(0);
      // Tenth 0 is read at sample 400, well away from the edges, since an offline context can be
      // halted only at blocks of 128 samples. Two decimals hide rounding in the sums.
      return Array.from({ length: 20 }, (_, i) => +heard[((i + 0.5) * rate) / 10]!.toFixed(2));
    },
    { source: `(${act})`, wav: recording(), rate: RATE },
  );

const level = (value: number, tenths: number): number[] => Array<number>(tenths).fill(value);

test('a long sound is unpacked only while it plays, whoever still holds it', async () => {
  await page.evaluate(async (wav) => {
    const context = new AudioContext();
    const unpacked: WeakRef<AudioBuffer>[] = [];
    const decode = context.decodeAudioData.bind(context);
    // Only a weak reference is kept, so the test itself does not hold the buffer.
    context.decodeAudioData = (data) => decode(data).then((buffer) => (unpacked.push(new WeakRef(buffer)), buffer));
    const player: SoundPlayer = new (globalThis as any).kit.SoundPlayer(context);
    await player.register('tone', new Blob([new Uint8Array(wav), new Uint8Array(300_000)])); // as large as music
    player.wake();
    // Both plays share one unpacking, as the count of 1 below shows. The first ends by itself and
    // the loop is stopped after 100 ms.
    const sounds = [player.play('tone'), player.play('tone', true)];
    setTimeout(() => sounds[1]!.stop(), 100);
    // Player and sounds stay reachable on purpose: the buffer has to go although they are still
    // held.
    Object.assign(globalThis, { player, sounds, unpacked });
  }, recording());
  await page.waitForFunction('unpacked.length === 1');
  // True once the buffer is gone or its samples have been taken out of it.
  await page.waitForFunction('!unpacked[0].deref()?.getChannelData(0).length');
  // A weak reference empties only when memory is collected, so that is asked for up to 50 times,
  // 200 ms apart.
  for (let tries = 0; await page.evaluate('!!unpacked[0].deref()'); tries++) {
    assert.ok(tries < 50, 'it is still held');
    await page.waitForTimeout(200);
    await page.requestGC();
  }
});

test('what is heard', async (t) => {
  const cases: [string, Act, number[]][] = [
    ['a loop repeats its own part only, times both volumes', (player) => {
      // 0.5 in the recording, halved by the sound and again by the player, is 0.125, which rounds
      // to 0.13.
      player.play('tone', true).volume = 0.5;
      player.volume = 0.5;
    }, level(0.13, 20)],
    ['once is once, and each play sounds beside the others', (player, at) => {
      player.wake();
      player.play('tone');
      // The first lasts to 0.5 s and the second from 0.3 to 0.8 s, so for two tenths they add up
      // to 1.
      at(0.3, () => player.play('tone'));
    }, [...level(0.5, 3), ...level(1, 2), ...level(0.5, 3), ...level(0, 12)]],
    ['stopped is stopped, also twice; the rest plays on', (player, at) => {
      // 0.5 and 0.25 together give 0.75; after the stop only the quieter loop is left.
      const sound = player.play('tone', true);
      player.play('tone', true).volume = 0.5;
      at(0.5, () => (sound.stop(), sound.stop()));
    }, [...level(0.75, 5), ...level(0.25, 15)]],
    ['before the first touch only music waits to be heard', (player) => {
      // Without wake this single play is dropped, or the first tenths would reach 1. An unknown id
      // still gives something that can be stopped.
      player.play('tone');
      player.play('nothing', true).stop();
      player.play('tone', true);
    }, level(0.5, 20)],
    ['the ninth of one sound takes the place of the one that has played least', (player, at) => {
      // Seven loops at 0.05 make 0.35, and the eighth at full volume brings 0.85. The ninth takes
      // the place of that youngest one, not of an old one: 0.35 + 0.05 = 0.4.
      for (let i = 0; i < 7; i++) player.play('tone', true).volume = 0.1;
      at(0.1, () => player.play('tone', true));
      at(0.3, () => (player.play('tone', true).volume = 0.1));
    }, [...level(0.35, 1), ...level(0.85, 2), ...level(0.4, 17)]],
  ];
  for (const [name, act, expected] of cases) await t.test(name, async () => assert.deepEqual(await hear(act), expected));
});
