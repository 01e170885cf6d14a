/**
 * A friend's pictures are told once, each as the box of the drawing that it shows. The drawings are cut by that table and
 * the clips are placed by it, so a part's clip is in the measure of the drawing.
 */
import type { Box } from '../../../../art/kit/ink.ts';
import { type PictureId, pictures } from '../../../../art/list.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';

export type Boxes<Id extends PictureId = PictureId> = { readonly [id in Id]: Box };

/** The picture, stretched to fill the box. */
export function fitted(id: PictureId, [x, y, wide, high]: Box): Drawn {
  const { width, height } = pictures.find((listed) => listed.id === id)!;
  if (!width || !height) throw new Error(`Picture ${id} has no size in the list`);
  return { of: id, x, y, scale: [wide / width, high / height] };
}

/** `const shown = showing(BOXES)`, then `jface01: { parts: [shown('_400_')] }`. */
export const showing = <Id extends PictureId>(boxes: Boxes<Id>) => (id: Id): Drawn => fitted(id, boxes[id]);

define({
  /** On the floor, about its origin. */
  shadow000: picture('_32', { x: -71, y: -14.9, scale: [.721, .439] }),
  /** A tear, hanging from the middle of a lower lid. */
  Symbol38: { parts: [fitted('_20', [-19, -5, 38, 24])] },
});
