/** A stage with a canvas of its own, to look at what is put on it. */
import { canvases } from '../src/kit/canvases.ts';
import { Stage } from '../src/kit/stage.ts';

/** The canvas's size and the place of the stage's origin on it, in pixels, and the pixels to a point. */
interface View {
  width: number;
  height: number;
  x?: number;
  y?: number;
  scale?: number;
}

export const newCamera = ({ width, height, x = 0, y = 0, scale = 1 }: View): Stage =>
  Object.assign(new Stage(canvases.make(width, height)), { x, y, scaleX: scale, scaleY: scale });

/** Red, green, blue and alpha of each pixel that it has drawn. */
export const tonesOf = ({ canvas }: Stage): Uint8ClampedArray =>
  canvas!.getContext('2d')!.getImageData(0, 0, canvas!.width, canvas!.height).data;

/** The pixels of more than that alpha, by their number. */
export function drawnPixels(stage: Stage, alpha = 0): number[] {
  const tones = tonesOf(stage);
  const drawn: number[] = [];
  for (let pixel = 0; pixel < tones.length / 4; pixel++) if (tones[pixel * 4 + 3]! > alpha) drawn.push(pixel);
  return drawn;
}

/** How many tones of two pictures lie more than so many steps apart. */
export const differing = (one: Uint8ClampedArray, other: Uint8ClampedArray, steps: number): number =>
  one.filter((tone, i) => Math.abs(tone - other[i]!) > steps).length;
