/** npm run gallery: every clip and picture in the browser, to play, step through and look into. */
import { copyFile, mkdir } from 'node:fs/promises';
import { build as bundle } from 'esbuild';
import { build } from './build.ts';
import { root, www } from './folders.ts';
import { serve } from './serve.ts';

await build();
await mkdir(`${www}gallery`, { recursive: true });
await copyFile(`${root}tools/gallery/index.html`, `${www}gallery/index.html`);
await bundle({
  entryPoints: [`${root}tools/gallery/page.ts`],
  outfile: `${www}gallery/page.js`,
  bundle: true,
  format: 'esm',
  sourcemap: true,
  logLevel: 'warning',
});
const { url } = await serve(8090).catch(() => serve(0));
console.log(`\nThe gallery is open at ${url}gallery/ (Ctrl+C ends it)`);
