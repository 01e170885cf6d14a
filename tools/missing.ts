/** Names the pictures that nobody has drawn and the clips that nobody has defined. */
import { families } from '../art/index.ts';
import { svgOf } from '../art/kit/cut.ts';
import { pictures } from '../art/list.ts';
import { clipNames } from '../src/kit/library.ts';
import { CLIP_NAMES } from '../src/library/names.ts';
import './headless.ts';
import '../src/game.ts';

// The families load one after another, and before the first report, since it asks for their
// drawings.
for (const load of families) await load();
const defined = new Set(clipNames());

// A picture counts as there once its id yields an SVG.
report('pictures', pictures.map(({ id }) => id), (id) => svgOf(id) !== null);
report('clips', CLIP_NAMES, (name) => defined.has(name));

function report<Name extends string>(what: string, all: readonly Name[], isThere: (name: Name) => boolean): void {
  const missing = all.filter((name) => !isThere(name));
  // With nothing missing the line ends after the count; otherwise the names follow, in the order
  // of the list.
  console.log(`${missing.length} of ${all.length} ${what} are missing${missing.length ? `:\n  ${missing.join(' ')}` : ''}\n`);
}
