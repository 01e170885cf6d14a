/** Draws the display list: one matrix and one alpha for each thing, and nothing that can't be seen. */
import { castOf } from './cast.ts';
import type { DisplayObject } from './display.ts';
import type { Drawing } from './drawing.ts';
import type { Picture } from './images.ts';
import { identity, multiply, setPlacement, type Matrix } from './matrix.ts';
import type { MaskTrack } from './timeline.ts';

type Context = CanvasRenderingContext2D;

export class Painter {
  /** How often something was drawn since the last `start`. */
  calls = 0;
  private readonly maskMatrix = identity();

  constructor(readonly context: Context) {}

  start(): void {
    this.calls = 0;
    this.context.setTransform(1, 0, 0, 1, 0, 0);
    this.context.globalAlpha = 1;
    this.context.clearRect(0, 0, this.context.canvas.width, this.context.canvas.height);
  }

  draw(object: DisplayObject, outer: Matrix, alpha: number): void {
    const own = alpha * object.alpha;
    if (!object.visible || own <= 0) return;
    object.settle(outer);
    const { shadow, still } = object;
    const cast = shadow && castOf(object, shadow, outer);
    if (cast) this.picture(cast.picture, { a: 1, b: 0, c: 0, d: 1, tx: object.world.tx, ty: object.world.ty }, own, cast.left, cast.top, cast.picture.width, cast.picture.height);
    else if (still) this.picture(still.picture, object.world, own, ...still.box);
    else object.paint(this, own);
  }

  picture(picture: Picture, m: Matrix, alpha: number, x: number, y: number, width: number, height: number): void {
    const { context } = this;
    if (this.isOff(m, x, y, width, height)) return;
    this.calls++;
    context.setTransform(m.a, m.b, m.c, m.d, m.tx, m.ty);
    context.globalAlpha = alpha;
    context.drawImage(picture as CanvasImageSource, x, y, width, height);
  }

  drawing(drawing: Drawing, m: Matrix, alpha: number): void {
    this.calls++;
    this.context.setTransform(m.a, m.b, m.c, m.d, m.tx, m.ty);
    drawing.paint(this.context, alpha);
  }

  /** Clips what is drawn until `unclip`. Answers false on a frame without an outline: nothing is clipped. */
  clip(masks: readonly MaskTrack[], frame: number, outer: Matrix): boolean {
    const { context, maskMatrix } = this;
    const mask = masks.find((one) => !one.on || one.on(frame));
    if (!mask) return false;
    context.save();
    setPlacement(maskMatrix, mask.placement(frame));
    const m = multiply(maskMatrix, outer, maskMatrix);
    context.setTransform(m.a, m.b, m.c, m.d, m.tx, m.ty);
    context.clip(mask.drawing.path(0));
    return true;
  }

  unclip(): void {
    this.context.restore();
  }

  private isOff(m: Matrix, x: number, y: number, width: number, height: number): boolean {
    const { canvas } = this.context;
    const reachX = (Math.abs(m.a) * width + Math.abs(m.c) * height) / 2;
    const reachY = (Math.abs(m.b) * width + Math.abs(m.d) * height) / 2;
    const middleX = m.a * (x + width / 2) + m.c * (y + height / 2) + m.tx;
    const middleY = m.b * (x + width / 2) + m.d * (y + height / 2) + m.ty;
    return middleX + reachX < 0 || middleY + reachY < 0 || middleX - reachX > canvas.width || middleY - reachY > canvas.height;
  }
}

/** How canvases are made: the page's own way, until a headless run sets another. */
export const canvases = {
  make(width: number, height: number): HTMLCanvasElement {
    const canvas = document.createElement('canvas');
    canvas.width = width;
    canvas.height = height;
    return canvas;
  },
};

let pad: Context | undefined;

/** A small canvas that is never seen, for asking whether a path covers a point. */
export const sketchpad = (): Context => (pad ??= canvases.make(1, 1).getContext('2d')!);

const opacity = new WeakMap<object, { width: number; alpha: Uint8Array }>();

/** Whether a picture has a pixel of alpha above 0 there. Its alphas are read once and kept. */
export function opaqueAt(picture: Picture, x: number, y: number): boolean {
  if (x < 0 || y < 0 || x >= picture.width || y >= picture.height) return false;
  let map = opacity.get(picture);
  if (!map) {
    const { width, height } = picture;
    const context = canvases.make(width, height).getContext('2d', { willReadFrequently: true })!;
    context.drawImage(picture as CanvasImageSource, 0, 0);
    const { data } = context.getImageData(0, 0, width, height);
    const alpha = new Uint8Array(width * height);
    for (let i = 0; i < alpha.length; i++) alpha[i] = data[i * 4 + 3]!;
    opacity.set(picture, (map = { width, alpha }));
  }
  return map.alpha[Math.floor(y) * map.width + Math.floor(x)]! > 0;
}
