/** What has been drawn once is kept by its content, and copied from then on. */
import { createHash } from 'node:crypto';
import { copyFile, writeFile } from 'node:fs/promises';

/** Puts the file there; `source` is all that its content depends on. Tells whether it had to be made. */
export async function cached(folder: string, target: string, source: string, make: () => Promise<Buffer>): Promise<boolean> {
  const kept = `${folder}/${createHash('sha256').update(source).digest('hex').slice(0, 24)}`;
  if (await copyFile(kept, target).then(() => true, () => false)) return false;
  const data = await make();
  await Promise.all([writeFile(kept, data), writeFile(target, data)]);
  return true;
}
