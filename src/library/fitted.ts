/** Pictures placed by the box of the drawing that they show, whatever their size in pixels. */
import type { Box } from '../../art/kit/ink.ts';
import { type PictureId, pictures } from '../../art/list.ts';
import type { Drawn } from './define.ts';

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
