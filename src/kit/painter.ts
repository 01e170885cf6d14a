/** Draws the display list: one matrix and one alpha for each thing, and nothing that can't be seen. */
import { noBox, setAround } from './box.ts';
import { castOf } from './cast.ts';
import type { DisplayObject } from './display.ts';
import type { Drawing } from './drawing.ts';
import { type Picture, pixelsOf } from './images.ts';
import type { Matrix } from './matrix.ts';

type Context = CanvasRenderingContext2D;

export class Painter {
  constructor(readonly context: Context) {}

  /**
   * `world` is settled first, since the cast, the still and `paint` all build on it. A container's
   * `paint` comes back here for each child with that matrix and `own`, so alphas multiply: 0.5
   * inside 0.5 draws at 0.25. An object that is skipped takes its children with it and keeps its
   * old `world`.
   */
  draw(object: DisplayObject, outer: Matrix, alpha: number): void {
    const own = alpha * object.alpha;
    if (!object.visible || own <= 0) return;
    object.settle(outer);
    const { shadow, still } = object;
    const cast = shadow && castOf(object, shadow, outer);
    if (cast) {
      const { picture, left, top } = cast;
      // Only the origin's place is taken from `world`; its scale and rotation don't act on the
      // cast's picture.
      const upright = { a: 1, b: 0, c: 0, d: 1, tx: object.world.tx, ty: object.world.ty };
      this.picture(picture, upright, own, left, top, picture.width, picture.height);
    } else if (still) this.picture(still.picture, object.world, own, ...still.box);
    else object.paint(this, own);
  }

  picture(picture: Picture, m: Matrix, alpha: number, x: number, y: number, width: number, height: number): void {
    const { context } = this;
    // Has to come before `pixelsOf`, which drops the packed file of a picture that isn't unpacked
    // yet.
    if (this.isOff(m, x, y, width, height)) return;
    context.setTransform(m.a, m.b, m.c, m.d, m.tx, m.ty);
    context.globalAlpha = alpha;
    context.drawImage(pixelsOf(picture), x, y, width, height);
  }

  drawing(drawing: Drawing, m: Matrix, alpha: number): void {
    this.context.setTransform(m.a, m.b, m.c, m.d, m.tx, m.ty);
    drawing.paint(this.context, alpha);
  }

  /** Clips what is drawn until `unclip`. */
  clip(outline: Drawing, m: Matrix): void {
    // A clip can only shrink, so the saved state is the way back: every `clip` needs its `unclip`,
    // the innermost first.
    const { context } = this;
    context.save();
    context.setTransform(m.a, m.b, m.c, m.d, m.tx, m.ty);
    context.clip(outline.path(0));
  }

  unclip(): void {
    this.context.restore();
  }

  /**
   * Tests the upright box around the placed picture, so a rotated one may pass though none of it
   * shows.
   */
  private isOff(m: Matrix, x: number, y: number, width: number, height: number): boolean {
    const { canvas } = this.context;
    const { left, top, right, bottom } = setAround(scratch, m, x, y, width, height);
    return right < 0 || bottom < 0 || left > canvas.width || top > canvas.height;
  }
}

const scratch = noBox();
