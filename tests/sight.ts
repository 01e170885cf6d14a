/** What is to be seen on the stage, and where. */
import type { Bitmap, Shape } from '../src/kit/bitmap.ts';
import { type Box, noBox, setAround, union } from '../src/kit/box.ts';
import type { Container, DisplayObject } from '../src/kit/display.ts';

export const symbolOf = (object: DisplayObject): string => ('symbol' in object ? String(object.symbol) : '');

/** Around all that it draws, in stage points, hit areas included. Masks are not heeded. */
export function boxOf(object: DisplayObject): Box {
  const around = (x: number, y: number, width: number, height: number): Box => setAround(noBox(), object.matrix(), x, y, width, height);
  if (object.still) return around(...object.still.box);
  // Not by their classes: in a page the game has its own copy of the kit.
  const { picture, left = 0, top = 0, drawing, children = [] } = object as Partial<Bitmap & Shape & Container>;
  if (picture) return around(left, top, picture.width, picture.height);
  if (drawing) {
    const { left, top, right, bottom } = drawing.box;
    return around(left, top, right - left, bottom - top);
  }
  return children.filter(({ visible }) => visible).map(boxOf).reduce(union, noBox());
}
