/** Drop shadows and glows. Canvases blur slowly, so a thing is drawn with its shadow once, and again only when it changes. */
import { Bitmap } from './bitmap.ts';
import { Clip } from './clip.ts';
import type { Shadow } from './definition.ts';
import { Container, type DisplayObject } from './display.ts';
import type { Picture } from './images.ts';
import { apply, identity, multiply, setPlacement, type Matrix } from './matrix.ts';
import { canvases, Painter } from './painter.ts';

export interface Cast {
  picture: Picture;
  /** Where the picture's corner lies from the thing's origin, in canvas pixels. */
  left: number;
  top: number;
  /** What it was drawn for. */
  key: string;
}

/** Shadows of things that are moved by code keep their size; `world` is settled. */
export function castOf(object: DisplayObject, shadow: Shadow, outer: Matrix): Cast | null {
  const { a, b, c, d } = object.world;
  const key = [object instanceof Clip ? object.currentFrame : 0, ...[a, b, c, d].map((value) => value.toFixed(3))].join();
  if (object.cast?.key === key) return object.cast;
  const box = extent(object, { a, b, c, d, tx: 0, ty: 0 });
  if (!box) return null;
  const size = Math.sqrt(Math.abs(outer.a * outer.d - outer.b * outer.c));
  const room = Math.ceil((Math.abs(shadow.x) + Math.abs(shadow.y) + 2 * shadow.blur) * size) + 2;
  const [left, top] = [Math.floor(box[0]) - room, Math.floor(box[1]) - room];
  const whole = canvases.make(Math.ceil(box[2]) + room - left, Math.ceil(box[3]) + room - top);
  const context = whole.getContext('2d')!;
  const plain = canvases.make(whole.width, whole.height);
  const { tx, ty } = object.world;
  Object.assign(object.world, { tx: -left, ty: -top });
  object.paint(new Painter(plain.getContext('2d')!), 1);
  Object.assign(object.world, { tx, ty });
  context.shadowColor = shadow.colour;
  context.shadowOffsetX = shadow.x * size;
  context.shadowOffsetY = shadow.y * size;
  context.shadowBlur = shadow.blur * size;
  context.drawImage(plain, 0, 0);
  return (object.cast = { picture: whole, left, top, key });
}

type Box = [left: number, top: number, right: number, bottom: number];

/** Around all pictures that it shows. Vector drawings add nothing: they are hit areas. */
function extent(object: DisplayObject, world: Matrix): Box | null {
  if (object instanceof Bitmap && object.picture) {
    const { width, height } = object.picture;
    const corners = [[0, 0], [width, 0], [0, height], [width, height]].map(([x, y]) => apply(world, x! + object.left, y! + object.top));
    const xs = corners.map((p) => p.x);
    const ys = corners.map((p) => p.y);
    return [Math.min(...xs), Math.min(...ys), Math.max(...xs), Math.max(...ys)];
  }
  if (!(object instanceof Container)) return null;
  let all: Box | null = null;
  for (const child of object.children) {
    const m = identity();
    setPlacement(m, child);
    const box = child.visible && extent(child, multiply(m, world, m));
    if (box) all = all ? [Math.min(all[0], box[0]), Math.min(all[1], box[1]), Math.max(all[2], box[2]), Math.max(all[3], box[3])] : box;
  }
  return all;
}
