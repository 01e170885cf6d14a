/** Drop shadows and glows. Canvases blur slowly, so a thing is drawn with its shadow once, and again only when it looks different. */
import { Bitmap } from './bitmap.ts';
import { type Box, noBox, setAround, union } from './box.ts';
import { canvases } from './canvases.ts';
import { Clip } from './clip.ts';
import type { Shadow } from './definition.ts';
import { Container, type DisplayObject } from './display.ts';
import type { Picture } from './images.ts';
import { identity, type Matrix, multiply, setPlacement } from './matrix.ts';
import { Painter } from './painter.ts';
import { POSE } from './track.ts';

export interface Cast {
  picture: Picture;
  /** Where the picture's corner lies from the thing's origin, in canvas pixels. */
  left: number;
  top: number;
  look: number;
}

/** The thing with its shadow; nothing while the thing shows nothing. Its `world` is settled. */
export function castOf(object: DisplayObject, shadow: Shadow, outer: Matrix): Cast | null {
  const { a, b, c, d, tx, ty } = object.world;
  const look = lookOf(object, mix(mix(mix(mix(0, a), b), c), d));
  if (object.cast?.look === look) return object.cast;
  const box = extent(object, { a, b, c, d, tx: 0, ty: 0 });
  if (!box) return null;
  const size = Math.sqrt(Math.abs(outer.a * outer.d - outer.b * outer.c));
  const room = Math.ceil((Math.abs(shadow.x) + Math.abs(shadow.y) + 2 * shadow.blur) * size) + 2;
  const [left, top] = [Math.floor(box.left) - room, Math.floor(box.top) - room];
  const plain = canvases.make(Math.ceil(box.right) + room - left, Math.ceil(box.bottom) + room - top);
  Object.assign(object.world, { tx: -left, ty: -top });
  object.paint(new Painter(plain.getContext('2d')!), 1);
  Object.assign(object.world, { tx, ty });

  const picture = canvases.make(plain.width, plain.height);
  const context = picture.getContext('2d')!;
  context.shadowColor = shadow.colour;
  context.shadowOffsetX = shadow.x * size;
  context.shadowOffsetY = shadow.y * size;
  context.shadowBlur = shadow.blur * size;
  context.drawImage(plain, 0, 0);
  return (object.cast = { picture, left, top, look });
}

const mix = (sum: number, value: number): number => (sum * 31 + value) % 1e9;

/** A number that changes with whatever the thing shows. */
function lookOf(object: DisplayObject, sum: number): number {
  if (!(object instanceof Container)) return sum;
  if (object instanceof Clip) sum = mix(sum, object.currentFrame);
  for (const child of object.children) {
    sum = mix(sum, Number(child.visible));
    for (const key of POSE) sum = mix(sum, child[key]);
    sum = lookOf(child, sum);
  }
  return sum;
}

/** Around all pictures that it shows. Vector drawings add nothing: they are hit areas. */
function extent(object: DisplayObject, world: Matrix): Box | null {
  if (object instanceof Bitmap && object.picture)
    return setAround(noBox(), world, object.left, object.top, object.picture.width, object.picture.height);
  if (!(object instanceof Container)) return null;
  const boxes = object.children.flatMap((child) => {
    const m = identity();
    setPlacement(m, child);
    return (child.visible && extent(child, multiply(m, world, m))) || [];
  });
  return boxes.length ? boxes.reduce(union) : null;
}
