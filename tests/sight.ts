/** What is to be seen on the stage, and where. */
import { Bitmap, Shape } from '../src/kit/bitmap.ts';
import { type Box, noBox, setAround, union } from '../src/kit/box.ts';
import { Container, type DisplayObject } from '../src/kit/display.ts';

export const symbolOf = (object: DisplayObject): string => ('symbol' in object ? String(object.symbol) : '');

/** Around all that it draws, in stage points, hit areas included. Masks are not heeded. */
export function boxOf(object: DisplayObject): Box {
  const around = (x: number, y: number, width: number, height: number): Box => setAround(noBox(), object.matrix(), x, y, width, height);
  if (object.still) return around(...object.still.box);
  if (object instanceof Bitmap && object.picture) return around(object.left, object.top, object.picture.width, object.picture.height);
  if (object instanceof Shape) {
    const { left, top, right, bottom } = object.drawing.box;
    return around(left, top, right - left, bottom - top);
  }
  return object instanceof Container ? object.children.filter(({ visible }) => visible).map(boxOf).reduce(union, noBox()) : noBox();
}
