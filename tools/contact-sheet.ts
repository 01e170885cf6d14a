/** Photos of the stage side by side, each under its caption. */
import type { Box } from '../src/kit/box.ts';
import { canvases } from '../src/kit/canvases.ts';
import { png } from './headless.ts';

export interface Photo {
  canvas: HTMLCanvasElement;
  caption: string;
}

/** A PNG of the same piece of each photo. */
export function contactSheet(photos: readonly Photo[], { left, top, right, bottom }: Box, columns: number): Buffer {
  // The box is in canvas pixels, and its size becomes the size of each cell.
  const [width, height] = [right - left, bottom - top];
  // One caption is enough to give each row an extra 18 pixels on top; with none, the pictures
  // touch.
  const line = photos.some(({ caption }) => caption) ? 18 : 0;
  // Five photos in 3 columns make a sheet 3 cells wide and ceil(5 / 3) = 2 rows high; two photos
  // make it only 2 wide.
  const sheet = canvases.make(Math.min(columns, photos.length) * width, Math.ceil(photos.length / columns) * (height + line));
  const context = sheet.getContext('2d')!;
  context.fillStyle = '#eaf4fd';
  context.fillRect(0, 0, sheet.width, sheet.height);
  context.font = '13px sans-serif';
  context.fillStyle = '#4b3f7c';
  photos.forEach(({ canvas, caption }, i) => {
    const [x, y] = [(i % columns) * width, Math.floor(i / columns) * (height + line)];
    // Source and target have the same size, so nothing is rescaled.
    context.drawImage(canvas, left, top, width, height, x, y + line, width, height);
    context.fillText(caption, x + 4, y + 13);
  });
  return png(sheet);
}
