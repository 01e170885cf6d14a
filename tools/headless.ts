/** Runs the kit without a browser: canvases and paths from Node, pictures from the built folder. */
import { readFileSync } from 'node:fs';
import { createCanvas, Image, Path2D } from '@napi-rs/canvas';
import { canvases } from '../src/kit/canvases.ts';
import { images, type Picture } from '../src/kit/images.ts';
import { builtAssets, www } from './folders.ts';

Object.assign(globalThis, { Path2D });
canvases.make = (width, height) => createCanvas(width, height) as unknown as HTMLCanvasElement;

/** Fills the image table from the manifest. */
export async function loadPictures(): Promise<void> {
  await Promise.all(
    builtAssets().filter(({ src }) => src.startsWith('images/')).map(async ({ id, src }) => {
      const image = new Image();
      image.src = readFileSync(www + src);
      await image.decode();
      // Every pixel test asks for the size, and the image's own answer is a slow native call.
      Object.defineProperties(image, { width: { value: image.width }, height: { value: image.height } });
      images[id] = image as unknown as Picture;
    }),
  );
}

export function png(canvas: HTMLCanvasElement): Buffer {
  return (canvas as unknown as { toBuffer(type: 'image/png'): Buffer }).toBuffer('image/png');
}
