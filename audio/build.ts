/*
 * Brings the rendered sounds into the output folder and returns the list of assets for the loader.
 * Each family has a cache folder with its sounds and a made.json that holds the hash of its
 * sources. Families with a matching hash are taken from there, and the others go to worker threads
 * first. Both ways fill one map by sound id, and copying starts only when that map is complete and
 * has no unknown ids.
 */
import { copyFile, mkdir, readFile, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { Worker } from 'node:worker_threads';
import { type Asset } from '../src/kit/loader.ts';
import { root } from '../tools/folders.ts';
import { FAMILIES, SOUND_IDS } from './families.ts';
import { type Made } from './make-family.ts';
import { fingerprint } from './sources.ts';

interface Options {
  cacheDir?: string;
  log?: (line: string) => void;
}

/** Writes every sound of the game; only families whose sources have changed are rendered again. */
export async function buildSounds(
  outDir: string,
  { cacheDir = `${root}.cache`, log = () => {} }: Options = {},
): Promise<Asset[]> {
  const started = performance.now();
  const made = new Map<string, Made & { folder: string }>();
  const stale: Job[] = [];
  const keep = (folder: string, sounds: Made[]) => sounds.forEach((sound) => made.set(sound.id, { ...sound, folder }));

  for (const family of FAMILIES) {
    const folder = `${cacheDir}/sounds/${family}`;
    const hash = fingerprint([`${root}audio/${family}.ts`, `${root}audio/make-family.ts`]);
    const last = await readLast(folder);
    if (last?.hash === hash) keep(folder, last.sounds);
    else stale.push({ family, folder, hash });
  }

  await inWorkers(stale, async ({ family, folder, hash }, sounds) => {
    // Written only once the worker has answered, so a family whose rendering fails keeps its old
    // hash and is tried again in the next build.
    await writeFile(`${folder}/made.json`, JSON.stringify({ hash, sounds }));
    keep(folder, sounds);
    log(`${family}: ${sounds.length} ${sounds.length === 1 ? 'sound' : 'sounds'}`);
  });

  const known = new Set<string>(SOUND_IDS);
  const unknown = [...made.keys()].filter((id) => !known.has(id));
  if (unknown.length) throw new Error(`not in the list of sounds in audio/families.ts: ${unknown.join(', ')}`);

  await mkdir(`${outDir}/sounds`, { recursive: true });
  const entries = await Promise.all(
    SOUND_IDS.map(async (id): Promise<Asset> => {
      const sound = made.get(id);
      if (!sound) throw new Error(`no recipe makes the sound ${id}, or audio/families.ts lacks its file`);
      const src = `sounds/${id}.mp3`;
      await copyFile(`${sound.folder}/${id}.mp3`, `${outDir}/${src}`);
      return { src, id, loop: sound.loop };
    }),
  );
  log(`${entries.length} sounds in ${((performance.now() - started) / 1000).toFixed(1)} s`);
  return entries;
}

interface Job {
  family: string;
  folder: string;
  hash: string;
}

async function readLast(folder: string): Promise<{ hash: string; sounds: Made[] } | undefined> {
  try {
    return JSON.parse(await readFile(`${folder}/made.json`, 'utf8'));
  } catch {
    return undefined; // never made, or cut off while it was written
  }
}

/** Hands the jobs out to as many threads as the machine has to spare. */
async function inWorkers(jobs: Job[], done: (job: Job, sounds: Made[]) => Promise<void>): Promise<void> {
  const waiting = [...jobs];
  // With 8 threads to be had, 3 jobs start 3 workers and 12 jobs start 7. No jobs start none, and
  // a single core still gets one.
  const threads = Math.min(jobs.length, Math.max(1, availableParallelism() - 1));
  await Promise.all(
    Array.from({ length: threads }, async () => {
      const worker = new Worker(new URL('thread.mjs', import.meta.url));
      try {
        // The next job is taken only after the last is answered and stored. Taking one is a single
        // synchronous step, so two workers can't get the same job.
        for (let job = waiting.shift(); job; job = waiting.shift()) await done(job, await ask(worker, job));
      } finally {
        await worker.terminate();
      }
    }),
  );
}

/**
 * Answers carry no job name: the next message is taken to belong to this job. So a worker may have
 * only one job at a time.
 */
const ask = (worker: Worker, job: Job) =>
  new Promise<Made[]>((resolve, reject) => {
    worker.once('message', resolve).once('error', reject);
    worker.postMessage(job);
  });
