/** Runs the kit without a browser: canvases and paths from Node, pictures from the built folder. */
import { existsSync, readFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { createCanvas, Image, Path2D } from '@napi-rs/canvas';
import { images, type Picture } from '../src/kit/images.ts';
import { canvases } from '../src/kit/canvases.ts';

export const root = fileURLToPath(new URL('..', import.meta.url));

Object.assign(globalThis, { Path2D });
canvases.make = (width, height) => createCanvas(width, height) as unknown as HTMLCanvasElement;

/** Fills the image table from the manifest. Pictures that were not built stay out. */
export async function loadPictures(folder = `${root}www/`): Promise<void> {
  const manifest = `${folder}manifest.json`;
  if (!existsSync(manifest)) return;
  const entries = (JSON.parse(readFileSync(manifest, 'utf8')) as { manifest: { id: string; src: string }[] }).manifest;
  await Promise.all(
    entries.filter((entry) => entry.src.startsWith('images/') && existsSync(folder + entry.src)).map(async ({ id, src }) => {
      const image = new Image();
      image.src = readFileSync(folder + src);
      await image.decode();
      images[id] = image as unknown as Picture;
    }),
  );
}

export function png(canvas: HTMLCanvasElement): Buffer {
  return (canvas as unknown as { toBuffer(type: 'image/png'): Buffer }).toBuffer('image/png');
}
