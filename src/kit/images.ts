/** The image table: every loaded picture by its id. The loader fills it before the first symbol is built. */
import { canvases } from './canvases.ts';

export type Picture = (HTMLImageElement | ImageBitmap | HTMLCanvasElement) & { readonly width: number; readonly height: number };

export const images: Record<string, Picture | undefined> = Object.create(null);

/** Fails if the file is no whole picture. */
export async function pictureFrom(file: Blob): Promise<Picture> {
  (await createImageBitmap(file)).close();
  const picture = new Image();
  await new Promise((resolve, reject) => Object.assign(picture, { onload: resolve, onerror: reject, src: URL.createObjectURL(file) }));
  return picture;
}

const opacity = new WeakMap<Picture, Uint8Array>();

/** Whether a picture has a pixel of alpha above 0 there. */
export function opaqueAt(picture: Picture, x: number, y: number): boolean {
  const { width, height } = picture;
  if (x < 0 || y < 0 || x >= width || y >= height) return false;
  let alphas = opacity.get(picture);
  if (!alphas) opacity.set(picture, alphas = readAlphas(picture));
  return alphas[Math.floor(y) * width + Math.floor(x)]! > 0;
}

function readAlphas(picture: Picture): Uint8Array {
  const { width, height } = picture;
  const context = canvases.make(width, height).getContext('2d', { willReadFrequently: true })!;
  context.drawImage(picture as CanvasImageSource, 0, 0);
  const { data } = context.getImageData(0, 0, width, height);
  const alphas = new Uint8Array(width * height);
  for (let i = 0; i < alphas.length; i++) alphas[i] = data[i * 4 + 3]!;
  return alphas;
}
