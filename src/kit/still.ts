/** A part drawn once, when it is built, into a picture: through filters, or to save drawing it again. */
import { canvases } from './canvases.ts';
import type { Filter, Part } from './definition.ts';
import type { DisplayObject } from './display.ts';
import { applyFilter } from './filter.ts';
import { opaqueAt, type Picture } from './images.ts';
import { Painter } from './painter.ts';

/** Pixels a point, so that stills stay sharp on fine screens. */
const FINENESS = 2;

export class Still {
  private static readonly known = new WeakMap<Part, Still>();

  /** One picture serves all instances of a part. */
  static of(part: Part, object: DisplayObject, box: Filter['box']): Still {
    let still = Still.known.get(part);
    if (!still) Still.known.set(part, (still = new Still(object, box, part.filter)));
    return still;
  }

  readonly picture: Picture;

  private constructor(object: DisplayObject, readonly box: Filter['box'], filter?: Filter) {
    const [x, y, width, height] = box;
    const canvas = canvases.make(Math.ceil(width * FINENESS), Math.ceil(height * FINENESS));
    const context = canvas.getContext('2d')!;
    Object.assign(object.world, { a: FINENESS, b: 0, c: 0, d: FINENESS, tx: -x * FINENESS, ty: -y * FINENESS });
    object.paint(new Painter(context), 1);
    if (filter) applyFilter(context, filter, FINENESS);
    this.picture = canvas;
  }

  covers(x: number, y: number): boolean {
    return opaqueAt(this.picture, (x - this.box[0]) * FINENESS, (y - this.box[1]) * FINENESS);
  }
}
