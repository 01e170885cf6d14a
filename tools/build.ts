/** Makes everything in www/ that is not kept in the repository: pictures, sounds, their manifest, fonts and the game's script. */
import { existsSync } from 'node:fs';
import { copyFile, mkdir, rename, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { build as bundle } from 'esbuild';
import { buildPictures } from '../art/build.ts';
import { buildPagePictures } from '../art/page.ts';
import { buildSounds } from '../audio/build.ts';
import { clipNames } from '../src/kit/library.ts';
import type { Asset } from '../src/kit/loader.ts';
import { CLIP_NAMES } from '../src/library/names.ts';
import { root, www } from './folders.ts';

const cacheDir = `${root}.cache`;

type Log = (line: string) => void;

export async function build(log: Log = console.log): Promise<void> {
  await script(); // first, for it takes no time to fail
  await checkClips();
  if (!existsSync(cacheDir)) log('Drawing all pictures and playing all sounds into files: about a minute, this once...');
  await Promise.all([
    assets(log),
    buildPagePictures(`${www}page`, cacheDir),
    fonts(),
    copyFile(`${root}LICENCES.md`, `${www}licences.txt`),
  ]);
}

/** Pictures, sounds and their manifest: only what has changed is made anew. */
export async function assets(log: Log = () => {}): Promise<void> {
  const options = { cacheDir, log };
  const manifest: Asset[] = [...(await buildPictures(www, options)), ...(await buildSounds(www, options))];
  // Put there whole: another tool may be reading it.
  const draft = `${www}images/manifest.${process.pid}`;
  await writeFile(draft, JSON.stringify({ manifest }, null, 1));
  await rename(draft, `${www}manifest.json`);
}

/** Types let a clip be placed as soon as it has a name; here it has to be defined too. */
async function checkClips(): Promise<void> {
  await import('./headless.ts');
  await import('../src/game.ts');
  const defined = new Set(clipNames());
  const absent = CLIP_NAMES.filter((name) => !defined.has(name));
  if (absent.length) throw new Error(`Nobody defines these clips, or src/game.ts does not reach their module: ${absent.join(' ')}`);
}

async function fonts(): Promise<void> {
  await mkdir(`${www}fonts`, { recursive: true });
  for (const range of ['cyrillic', 'vietnamese', 'latin-ext', 'latin'])
    await copyFile(
      `${root}node_modules/@fontsource/pacifico/files/pacifico-${range}-400-normal.woff2`,
      `${www}fonts/pacifico-${range}.woff2`,
    );
}

async function script(): Promise<void> {
  await bundle({
    entryPoints: [`${root}src/main.ts`],
    outfile: `${www}game.js`,
    bundle: true,
    format: 'esm',
    target: 'es2020',
    minify: true,
    sourcemap: true,
    logLevel: 'warning',
  });
}

if (process.argv[1] === fileURLToPath(import.meta.url)) await build();
