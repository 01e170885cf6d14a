/** How much a first visit loads. */
import { readFileSync, statSync } from 'node:fs';
import type { Asset } from '../src/kit/loader.ts';
import { www } from './folders.ts';

/** In megabytes, from a server that packs nothing. */
export function download(): number {
  const { manifest } = JSON.parse(readFileSync(`${www}manifest.json`, 'utf8')) as { manifest: Asset[] };
  const page = ['page/preloader_pimsy.png', 'page/Bg_Pause.jpg', 'page/portrait.png', 'fonts/pacifico-latin.woff2'];
  const files = ['index.html', 'game.js', 'manifest.json', ...page, ...manifest.map(({ src }) => src)];
  return files.reduce((sum, file) => sum + statSync(www + file).size, 0) / 1e6;
}
