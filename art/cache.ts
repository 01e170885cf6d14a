/** What has been drawn once is kept by its content, and copied from then on. */
import { createHash } from 'node:crypto';
import { readFile, writeFile } from 'node:fs/promises';

/** Puts the file there; `source` is all that its content depends on. Tells whether it had to be made. */
export async function cached(folder: string, target: string, source: string, make: () => Promise<Buffer>): Promise<boolean> {
  const kept = `${folder}/${createHash('sha256').update(source).digest('hex').slice(0, 24)}`;
  const [known, present] = await Promise.all([kept, target].map((file) => readFile(file).catch(() => null)));
  const data = known ?? await make();
  if (!known) await writeFile(kept, data);
  // A file that is right is left alone: another tool may be reading it.
  if (!present?.equals(data)) await writeFile(target, data);
  return !known;
}
