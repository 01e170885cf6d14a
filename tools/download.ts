/** How much a first visit loads. */
import { statSync } from 'node:fs';
import { builtAssets, www } from './folders.ts';

/** In megabytes, from a server that packs nothing. */
export function download(): number {
  const page = ['page/preloader_pimsy.png', 'page/Bg_Pause.jpg', 'page/portrait.png', 'fonts/pacifico-latin.woff2'];
  const files = ['index.html', 'game.js', 'manifest.json', ...page, ...builtAssets().map(({ src }) => src)];
  return files.reduce((sum, file) => sum + statSync(www + file).size, 0) / 1e6;
}
