/*
 * Hashes the text of the given files and, depth first, of the files they import by relative path.
 */
import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { dirname, resolve } from 'node:path';
import { root } from '../tools/folders.ts';

const IMPORT = /\bfrom '([^']+)'|\brequire\(import\.meta\.url\)\('([^']+)'\)/g;

/** Changes when one of the files, or anything that they import, changes. */
export function fingerprint(files: string[]): string {
  const hash = createHash('sha256');
  const seen = new Set<string>();
  const add = (path: string) => {
    if (seen.has(path)) return;
    // Marked before its imports are followed, so that files importing each other don't recurse
    // forever.
    seen.add(path);
    const text = readFileSync(path, 'utf8');
    hash.update(text);
    for (const [, imported, required] of text.matchAll(IMPORT)) {
      const name = imported ?? required;
      // A package counts only through its package.json, which changes with its version.
      if (name.startsWith('.')) add(resolve(dirname(path), name));
      else if (!name.startsWith('node:')) add(`${root}node_modules/${name}/package.json`);
    }
  };
  files.forEach(add);
  return hash.digest('hex');
}
