/**
 * Pictures placed by the box of the drawing that they show, whatever their size in pixels. A puppet's pictures are cut
 * by one table of boxes and placed by it too, so a part's clip is in the measure of the drawing.
 */
import type { Box } from '../../art/kit/ink.ts';
import { type PictureId, pictures } from '../../art/list.ts';
import type { Drawn } from './define.ts';
import { bothScales, type Spot } from './geometry.ts';

/** The picture, stretched to fill the box. */
export function fitted(id: PictureId, [x, y, wide, high]: Box): Drawn {
  const { width, height } = pictures.find((listed) => listed.id === id)!;
  if (!width || !height) throw new Error(`Picture ${id} has no size in the list`);
  return { of: id, x, y, scale: [wide / width, high / height] };
}

/** A thing that is alike on both sides, from a picture of its right half: so it has twice the pixels. */
export function bothHalves(id: PictureId, box: Box): Drawn[] {
  const right = fitted(id, box);
  return [right, { ...right, x: -box[0], mirror: true }];
}

export type Boxes = { readonly [id in PictureId]?: Box };

/** `const { shown, only } = boxed(BOXES)`: a picture of the table as a part, and as a clip of its own. */
export function boxed<Id extends PictureId>(boxes: Readonly<Record<Id, Box>>) {
  const shown = (id: Id): Drawn => fitted(id, boxes[id]);
  return { shown, only: (id: Id) => ({ parts: [shown(id)] }) };
}

/** A fitted picture in the same place, but turning about a point of the drawing instead of its own corner. */
export function hinged({ of, x = 0, y = 0, scale }: Drawn, [aboutX, aboutY]: Spot = [0, 0]) {
  const [across, down] = bothScales(scale);
  return { of, x: aboutX, y: aboutY, scale: [across, down], pivot: [(aboutX - x) / across, (aboutY - y) / down] } as const;
}
