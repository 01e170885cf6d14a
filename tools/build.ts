/** Makes everything in www/ that is not kept in the repository: pictures, sounds, their manifest, fonts and the game's script. */
import { existsSync } from 'node:fs';
import { copyFile, mkdir, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import { build as bundle } from 'esbuild';
import { buildPictures } from '../art/build.ts';
import { buildPagePictures } from '../art/page.ts';
import { buildSounds } from '../audio/build.ts';
import type { Asset } from '../src/kit/loader.ts';
import { root, www } from './folders.ts';

const cacheDir = `${root}.cache`;

type Log = (line: string) => void;

export async function build(log: Log = console.log): Promise<void> {
  await script(); // first, for it takes no time to fail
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
  const { entries, missing } = await buildPictures(www, options);
  if (missing.length) log(`${missing.length} pictures are not drawn yet: npm run missing`);
  const manifest: Asset[] = [...entries, ...(await buildSounds(www, options))];
  await writeFile(`${www}manifest.json`, JSON.stringify({ manifest }, null, 1));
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
