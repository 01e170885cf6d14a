/** The leaves of the picture: one image, or one vector drawing. */
import { DisplayObject } from './display.ts';
import type { Drawing } from './drawing.ts';
import { images, opaqueAt, type Picture } from './images.ts';
import type { Painter } from './painter.ts';

/** One image from the table, looked up when it is built. Without one it draws nothing and is never hit. */
export class Bitmap extends DisplayObject {
  readonly picture: Picture | undefined;
  readonly left: number = 0;
  readonly top: number = 0;

  /** The origin is the picture's top left corner, or its middle. */
  constructor(readonly symbol: string, centred = false) {
    super();
    this.picture = images[symbol];
    if (!centred || !this.picture) return;
    this.left = -this.picture.width / 2;
    this.top = -this.picture.height / 2;
  }

  paint(painter: Painter, alpha: number): void {
    if (this.picture) painter.picture(this.picture, this.world, alpha, this.left, this.top, this.picture.width, this.picture.height);
  }

  covers(x: number, y: number): boolean {
    return this.picture !== undefined && opaqueAt(this.picture, x - this.left, y - this.top);
  }
}

export class Shape extends DisplayObject {
  constructor(public drawing: Drawing) {
    super();
  }

  paint(painter: Painter, alpha: number): void {
    painter.drawing(this.drawing, this.world, alpha);
  }

  covers(x: number, y: number): boolean {
    return this.drawing.hit(x, y);
  }
}
