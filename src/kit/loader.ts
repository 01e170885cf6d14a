/** Loads every file that a manifest names: pictures into the image table, sounds into the player. */
import { images } from './images.ts';
import { type Loop, player } from './sound.ts';

export interface Asset {
  /** The file's path from the page. */
  src: string;
  id: string;
  loop?: Loop;
}

/** So many files at a time. */
const PARALLEL = 20;

/**
 * Tells the share loaded, from 0 to 1. A file that can't be had is left out and holds up nothing; only without
 * the manifest itself there is nothing to go on with, and the promise fails.
 */
export async function loadManifest(url: string, onProgress: (share: number) => void, keep = store): Promise<void> {
  const { manifest }: { manifest: Asset[] } = await twice(async () => (await get(url)).json());
  const waiting = manifest.values();
  let done = 0;
  const load = async (): Promise<void> => {
    for (const asset of waiting) {
      await twice(async () => keep(asset, await (await get(asset.src)).blob())).catch((error) =>
        console.warn(`${asset.src} is left out: ${error}`)
      );
      onProgress(++done / manifest.length);
    }
  };
  await Promise.all(Array.from({ length: PARALLEL }, load));
}

async function store({ id, src, loop }: Asset, file: Blob): Promise<void> {
  if (src.endsWith('.mp3')) await player.register(id, await file.arrayBuffer(), loop);
  else images[id] = await createImageBitmap(file);
}

async function get(url: string): Promise<Response> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`${response.status} ${response.statusText}`);
  return response;
}

const twice = <T>(attempt: () => Promise<T>): Promise<T> => attempt().catch(attempt);
