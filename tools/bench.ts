/**
 * npm run bench [-- phone]: plays the whole game in the real page, on a tablet's screen or a phone's. Tells for each
 * scene what a tick costs beside a full repaint, and the most decoded sound, and the page's memory (Linux only).
 */
import { existsSync, readFileSync } from 'node:fs';
import { playWholeGame } from '../tests/whole-game.ts';
import type { Sample } from './bench/watcher.ts';
import { build } from './build.ts';
import { PHONE, TABLET } from './chromium.ts';
import { download } from './download.ts';
import { openSite } from './site.ts';

type Measured = Sample & { sound: number; memory: number };

await build();
const { browser, url, close } = await openSite();
const system = await browser.newBrowserCDPSession();
const page = await browser.newPage(process.argv[2] === 'phone' ? PHONE : TABLET);
await page.waitForTimeout(2000);
const samples: Measured[] = [];
const blank = await memory();

await page.exposeFunction('report', async (sample: Sample) => {
  await page.requestGC();
  samples.push({ ...sample, sound: await page.evaluate('decodedSound()'), memory: grown(await memory()) });
});
await page.addInitScript(`
  const buffers = [];
  const { decodeAudioData } = BaseAudioContext.prototype;
  BaseAudioContext.prototype.decodeAudioData = async function(data) {
    const buffer = await decodeAudioData.call(this, data);
    buffers.push(new WeakRef(buffer));
    return buffer;
  };
  globalThis.decodedSound = () =>
    buffers.flatMap((one) => one.deref() ?? []).reduce((sum, one) => sum + 4 * one.length * one.numberOfChannels, 0) / 1e6;`);
await page.goto(url);
try {
  await playWholeGame(page, 'tools/bench/watcher.ts');
} finally {
  const scenes = new Set(samples.map(({ scene }) => scene));
  const rows = [...scenes].map((scene) => [scene, figures(samples.filter((sample) => sample.scene === scene))]);
  console.table({ ...Object.fromEntries(rows), 'whole game': figures(samples) });
  console.log(`Download: ${download().toFixed(2)} MB`);
  await close();
}

function figures(some: Measured[]): Record<string, number> {
  type Figure = Exclude<keyof Measured, 'scene'>;
  const sum = (figure: Figure): number => some.reduce((all, sample) => all + sample[figure], 0);
  const most = (figure: Figure): number => Math.max(...some.map((sample) => sample[figure]));
  const ratio = (one: number, other: number): number => +(one / other).toFixed(2);
  return {
    'full ms': Math.round(sum('full') / some.length),
    'changes / full': ratio(sum('changes'), sum('full')),
    'all moves / full': ratio(sum('allMoves'), sum('full')),
    'slowest first / full': ratio(most('first'), most('full')),
    'full / bare': ratio(sum('full'), sum('bare')),
    'logic / full': ratio(sum('logic'), sum('full')),
    'sound MB': Math.round(most('sound')),
    'memory MB': Math.round(sum('memory') / some.length),
    'at most': Math.round(most('memory')),
  };
}

/**
 * Megabytes that each process of a page holds, with its part of what it shares with others. Without the browser's own
 * program files: a page's part of those swings by 25 MB as other browsers on the machine come and go.
 */
async function memory(): Promise<Map<number, number>> {
  const { processInfo } = await system.send('SystemInfo.getProcessInfo');
  const file = (id: number): string => `/proc/${id}/smaps_rollup`;
  const pages = processInfo.filter(({ id, type }) => type === 'renderer' && existsSync(file(id)));
  const held = (id: number): number =>
    [...readFileSync(file(id), 'utf8').matchAll(/^Pss_(?:Anon|Shmem):\s+(\d+)/gm)].reduce((sum, [, size]) => sum + Number(size), 0);
  return new Map(pages.map(({ id }) => [id, held(id) / 1024]));
}

/** Above the blank page. The browser has pages of its own; the game's is the one that has grown most. */
function grown(now: Map<number, number>): number {
  return now.size ? Math.max(...[...now].map(([id, megabytes]) => megabytes - (blank.get(id) ?? 0))) : NaN;
}
