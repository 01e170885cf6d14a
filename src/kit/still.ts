/** A part drawn once, when it is built, into a picture: through filters, or to save drawing it again. */
import { canvases } from './canvases.ts';
import type { Filter, Part } from './definition.ts';
import type { DisplayObject } from './display.ts';
import { applyFilter } from './filter.ts';
import { opaqueAt, type Picture } from './images.ts';
import { Painter } from './painter.ts';

export class Still {
  private static readonly known = new Map<unknown, Still>();

  /** One picture serves all places that show the same thing through the same filter. */
  static of(part: Part, object: DisplayObject, box: Filter['box']): Still {
    const key = typeof part.of === 'string' ? JSON.stringify([part.of, part.frame, part.centred, part.filter ?? box]) : part;
    let still = Still.known.get(key);
    if (!still) Still.known.set(key, still = new Still(object, box, part.filter));
    return still;
  }

  /** Those that stand somewhere stay until that place goes. */
  static forgetAll(): void {
    Still.known.clear();
  }

  readonly picture: Picture;
  /** Pixels a point: two stay sharp on fine screens, and what is blurred needs but one. */
  private readonly fineness: number;

  private constructor(object: DisplayObject, readonly box: Filter['box'], filter?: Filter) {
    const [x, y, width, height] = box;
    const fineness = (this.fineness = filter?.blur ? 1 : 2);
    const canvas = canvases.make(Math.ceil(width * fineness), Math.ceil(height * fineness));
    const context = canvas.getContext('2d')!;
    Object.assign(object.world, { a: fineness, b: 0, c: 0, d: fineness, tx: -x * fineness, ty: -y * fineness });
    object.paint(new Painter(context), 1);
    if (filter) applyFilter(context, filter, fineness);
    this.picture = canvas;
  }

  covers(x: number, y: number): boolean {
    return opaqueAt(this.picture, (x - this.box[0]) * this.fineness, (y - this.box[1]) * this.fineness);
  }
}
