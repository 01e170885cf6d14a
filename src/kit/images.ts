/** The image table: every loaded picture by its id. The loader fills it before the first symbol is built. */
import { canvases } from './canvases.ts';

export type Picture = (HTMLImageElement | ImageBitmap | HTMLCanvasElement) & { readonly width: number; readonly height: number };

export const images: Record<string, Picture | undefined> = Object.create(null);

/** Up to so many pixels a picture takes no more memory unpacked than an image element does around it. */
const SMALL = 12_000;

/** The files of large pictures that the browser has not had to unpack yet. */
const packed = new WeakMap<Picture, Blob>();
const unpacked = new Map<Picture, ImageBitmap>();
let wanted: ReadonlySet<Picture> = new Set();

/** The last bytes of every PNG, and of every JPEG. */
const ENDINGS = [[0x49, 0x45, 0x4e, 0x44, 0xae, 0x42, 0x60, 0x82], [0xff, 0xd9]];

/** Some browsers unpack a picture that has been cut short, and leave the rest of it empty. */
async function isWhole(file: Blob): Promise<boolean> {
  const tail = new Uint8Array(await file.slice(-8).arrayBuffer());
  return ENDINGS.some((ending) => ending.every((byte, i) => tail.at(i - ending.length) === byte));
}

/** Fails if the file is no whole picture. All of them unpacked would fill a small tablet's memory, so a large one stays packed. */
export async function pictureFrom(file: Blob): Promise<Picture> {
  if (!await isWhole(file)) throw new Error('The picture has been cut short');
  const bitmap = await createImageBitmap(file);
  if (bitmap.width * bitmap.height <= SMALL) return bitmap;
  bitmap.close();
  const picture = new Image();
  await new Promise((resolve, reject) => Object.assign(picture, { onload: resolve, onerror: reject, src: URL.createObjectURL(file) }));
  packed.set(picture, file);
  return picture;
}

/**
 * Unpacks these pictures in the background, and lets go of those of the call before. Any other can be drawn too,
 * but the browser then unpacks it in the middle of a tick, and keeps it for as long as it likes.
 */
export function unpackOnly(pictures: Iterable<Picture>): void {
  wanted = new Set(pictures);
  for (const [picture, bitmap] of unpacked) {
    if (wanted.has(picture)) continue;
    bitmap.close();
    unpacked.delete(picture);
  }
  for (const picture of wanted) void unpack(picture);
}

async function unpack(picture: Picture): Promise<void> {
  const isDue = (): boolean => wanted.has(picture) && packed.has(picture) && !unpacked.has(picture);
  const bitmap = isDue() && await createImageBitmap(packed.get(picture)!).catch(() => null);
  if (!bitmap) return;
  if (isDue()) unpacked.set(picture, bitmap);
  else bitmap.close();
}

/** What to hand to a canvas for this picture. */
export function pixelsOf(picture: Picture): CanvasImageSource {
  const bitmap = unpacked.get(picture);
  if (!bitmap) packed.delete(picture);
  return bitmap ?? picture;
}

/** A bit for each pixel. */
const opacity = new WeakMap<Picture, Uint8Array>();

/** Whether a picture has a pixel of alpha above 0 there. */
export function opaqueAt(picture: Picture, x: number, y: number): boolean {
  const { width, height } = picture;
  if (x < 0 || y < 0 || x >= width || y >= height) return false;
  let bits = opacity.get(picture);
  if (!bits) opacity.set(picture, bits = readOpacity(picture));
  const pixel = Math.floor(y) * width + Math.floor(x);
  return (bits[pixel >> 3]! & (1 << (pixel & 7))) !== 0;
}

function readOpacity(picture: Picture): Uint8Array {
  const { width, height } = picture;
  const context = canvases.make(width, height).getContext('2d')!;
  context.drawImage(pixelsOf(picture), 0, 0);
  const { data } = context.getImageData(0, 0, width, height);
  // Its pixels go now, and not when the browser next looks for garbage.
  context.canvas.width = 1;
  const bits = new Uint8Array(Math.ceil((width * height) / 8));
  for (let pixel = 0; pixel < width * height; pixel++) if (data[pixel * 4 + 3]) bits[pixel >> 3]! |= 1 << (pixel & 7);
  return bits;
}
