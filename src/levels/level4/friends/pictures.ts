/**
 * A friend's pictures are told once, each as the box of the drawing that it shows. The drawings are cut by that table and
 * the clips are placed by it, so a part's clip is in the measure of the drawing.
 */
import type { Box } from '../../../../art/kit/ink.ts';
import type { PictureId } from '../../../../art/list.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import { fitted } from '../../../library/fitted.ts';

export { fitted };

type Pair = readonly [number, number];
export type Boxes = { readonly [id in PictureId]?: Box };

/** `const shown = showing(BOXES)`, then `jface01: { parts: [shown('_400_')] }`. */
export const showing = <Id extends PictureId>(boxes: Readonly<Record<Id, Box>>) => (id: Id): Drawn => fitted(id, boxes[id]);

/** A fitted picture in the same place, but turning about a point of the drawing instead of its own corner. */
export function hinged({ of, x = 0, y = 0, scale }: Drawn, [aboutX, aboutY]: Pair = [0, 0]) {
  const [across, down] = scale as Pair;
  return { of, x: aboutX, y: aboutY, scale: [across, down], pivot: [(aboutX - x) / across, (aboutY - y) / down] } as const;
}

define({
  /** On the floor, about its origin. */
  shadow000: picture('_32', { x: -71, y: -14.9, scale: [.721, .439] }),
  /** A tear, hanging from the middle of a lower lid. */
  Symbol38: { parts: [fitted('_20', [-19, -5, 38, 24])] },
});
