/**
 * Makes the picture files from the drawings; what was drawn before comes out of the cache.
 *
 *   npx tsx art/build.ts                        all of them
 *   npx tsx art/build.ts _10 _11 home ...       a sheet of these pictures to look at, in art-sheet.png of the cache
 *   npx tsx art/build.ts --scale=3 --back=#884 --out=sheet.png _10
 */
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import sharp, { type Sharp } from 'sharp';
import type { Asset } from '../src/kit/loader.ts';
import { cached } from './cache.ts';
import { families } from './index.ts';
import { drawnIds, svgOf } from './kit/cut.ts';
import { raster } from './kit/raster.ts';
import { contactSheet } from './kit/sheet.ts';
import { fileOf, type PictureId, pictures } from './list.ts';
import { nearPng } from './png.ts';

interface Options {
  cacheDir: string;
  log?: (line: string) => void;
}

/** Raised when the way from drawing to file changes. */
const METHOD = 7;
/** Soft tones over this many pixels, such as a wall, show every step between 256 colours. */
const WIDE = 100_000;
/** How far any other picture of 256 colours may be from the full one, in steps of 255 over its visible pixels. */
const UNSEEN = .8;

export async function buildPictures(outDir: string, { cacheDir, log = () => {} }: Options): Promise<Asset[]> {
  for (const load of families) await load();
  await Promise.all([mkdir(`${outDir}/images`, { recursive: true }), mkdir(`${cacheDir}/pictures`, { recursive: true })]);
  const entries: Asset[] = [];
  const waiting: (() => Promise<void>)[] = [];
  let fresh = 0;
  for (const { id } of pictures) {
    const svg = svgOf(id);
    const file = fileOf(id);
    entries.push({ src: `images/${file}`, id });
    const make = () =>
      render(svg, file.endsWith('.jpg')).catch((error: unknown) => {
        throw new Error(`Picture ${id}: ${error}`);
      });
    waiting.push(async () => {
      if (await cached(`${cacheDir}/pictures`, `${outDir}/images/${file}`, `${METHOD} ${file} ${svg}`, make)) fresh++;
    });
  }
  await Promise.all(Array.from({ length: 6 }, async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) await next();
  }));
  log(`${entries.length} pictures, ${fresh} of them new`);
  return entries;
}

async function render(svg: string, jpeg: boolean): Promise<Buffer> {
  const full = await raster(svg);
  const { channels, isOpaque } = await full.stats();
  if (channels[3]!.max === 0) throw new Error('nothing of the drawing is in it');
  if (jpeg) return full.flatten({ background: '#fff' }).jpeg({ quality: 88, mozjpeg: true, chromaSubsampling: '4:4:4' }).toBuffer();
  const pixels = await (isOpaque ? full.clone().removeAlpha() : full.clone()).raw().toBuffer({ resolveWithObject: true });
  const fine = await nearPng(pixels);
  if (pixels.info.width * pixels.info.height > WIDE) return fine;
  const few = await full.clone().png({ palette: true, colours: 256, dither: .9, effort: 8, compressionLevel: 9 }).toBuffer();
  return few.length < fine.length && await difference(full, few) < UNSEEN ? few : fine;
}

/** How far apart two pictures look: colour noise of single pixels is blurred away first, as the eye does it. */
async function difference(full: Sharp, small: Buffer): Promise<number> {
  const pixels = (picture: Sharp) => picture.ensureAlpha().blur(1.2).raw().toBuffer();
  const [exact, reduced] = await Promise.all([pixels(full.clone()), pixels(sharp(small))]);
  let sum = 0;
  let weight = 0;
  for (let i = 0; i < exact.length; i += 4) {
    const alpha = exact[i + 3]! / 255;
    weight += alpha;
    for (let channel = 0; channel < 3; channel++) sum += alpha * (exact[i + channel]! - reduced[i + channel]!) ** 2;
    sum += (exact[i + 3]! - reduced[i + 3]!) ** 2;
  }
  return Math.sqrt(sum / 4 / Math.max(1, weight));
}

/** Pictures by id, or all of a module by a part of its path. */
async function look(words: string[], cacheDir: string): Promise<void> {
  const option = (name: string) => words.find((word) => word.startsWith(`--${name}=`))?.slice(name.length + 3);
  const wanted = new Set(words.filter((word) => !word.startsWith('--')));
  const ids: PictureId[] = [];
  for (const load of families) {
    const before = drawnIds().length;
    await load();
    const own = drawnIds().slice(before);
    ids.push(...own.filter((id) => wanted.has(id) || [...wanted].some((word) => !word.startsWith('_') && String(load).includes(word))));
  }
  if (!ids.length) throw new Error(`No picture or module in art/index.ts is called ${[...wanted].join(' or ')}`);
  const out = option('out') ?? `${cacheDir}/art-sheet.png`;
  await mkdir(cacheDir, { recursive: true });
  const shown = ids.map((id) => ({ name: id, svg: svgOf(id) }));
  await writeFile(out, await contactSheet(shown, { scale: +(option('scale') ?? 1), back: option('back') }));
  console.log(out);
}

if (process.argv[1] === fileURLToPath(import.meta.url)) {
  const root = fileURLToPath(new URL('..', import.meta.url));
  const words = process.argv.slice(2);
  if (words.length) await look(words, `${root}.cache`);
  else {
    const entries = await buildPictures(`${root}www`, { cacheDir: `${root}.cache`, log: console.log });
    const bytes = await Promise.all(entries.map(async ({ src }) => (await readFile(`${root}www/${src}`)).length));
    console.log(`${(bytes.reduce((sum, size) => sum + size, 0) / 1e6).toFixed(1)} MB`);
  }
}
