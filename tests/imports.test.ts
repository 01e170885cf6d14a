/** Who changes a level opens one folder: nothing else may lean on what is in it. */
import assert from 'node:assert/strict';
import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';
import { test } from 'node:test';

const SOURCE = new URL('../src/', import.meta.url);
/**
 * Gives `levels/level3` for `levels/level3/cast.ts`, and undefined for a file outside the levels.
 */
const levelOf = (file: string): string | undefined => /^levels\/[^/]+/.exec(file)?.[0];

test('only the game itself imports from a level', () => {
  const files = readdirSync(SOURCE, { recursive: true, encoding: 'utf8' }).map((file) => file.replaceAll('\\', '/'));
  // Relative imports are resolved against the importing file: `../level2/cast.ts` in
  // `levels/level1/rules.ts` becomes `levels/level2/cast.ts`, another level, and is reported.
  // Imports within one level pass, and so do those that lead to no level.
  const trespasses = files.filter((file) => file.endsWith('.ts') && file !== 'game.ts').flatMap((file) =>
    [...readFileSync(new URL(file, SOURCE), 'utf8').matchAll(/(?:from|import) '(\.[^']+)'/g)]
      .map(([, path]) => posix.join(posix.dirname(file), path!))
      .filter((imported) => levelOf(imported) && levelOf(imported) !== levelOf(file))
      .map((imported) => `${file} imports ${imported}`)
  );
  assert.deepEqual(trespasses, []);
});
