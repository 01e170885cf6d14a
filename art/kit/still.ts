/** Parts of a stage as one drawing: each clip on its first frame, or the one that it is held on, and everything in its first place. */
import type { Part } from '../../src/kit/definition.ts';
import type { Drawing, Paint } from '../../src/kit/drawing.ts';
import { timelineOf } from '../../src/kit/library.ts';
import type { Matrix } from '../../src/kit/matrix.ts';
import type { PictureId } from '../list.ts';
import { type Draw, matrixOf, svgOf } from './cut.ts';
import { group, type Ink } from './ink.ts';

/** Front first, as in a clip. */
export const still = (parts: readonly Part[]): Draw => (ink) => parts.map((part) => drawn(ink, part)).reverse().join('');

/**
 * Six numbers in the order SVG's matrix() wants. The plus sign turns the fixed text back into a
 * number, so 1.0000 is written as 1.
 */
const transform = ({ a, b, c, d, tx, ty }: Matrix): string => `matrix(${[a, b, c, d, tx, ty].map((value) => +value.toFixed(4)).join(' ')})`;

function drawn(ink: Ink, part: Part): string {
  if (part.alpha === 0) return '';
  const { svg, size } = typeof part.of === 'string' ? symbol(ink, part.of, part.frame) : { svg: outlines(ink, part.of), size: undefined };
  const { hue, saturation } = part.filter ?? {};
  return group(hue ? ink.recoloured(svg, hue, saturation) : svg, transform(matrixOf(part, size)));
}

/**
 * Clips nest: this calls drawn for each child, and drawn comes back here for a child that is
 * itself a symbol. Only a picture has a size.
 */
function symbol(ink: Ink, name: string, frame = 0): { svg: string; size?: [width: number, height: number] } {
  const timeline = timelineOf(name);
  if (!timeline) {
    // Takes the picture out of its svg tag. The name goes before each paint's number, in its id
    // and where it is used: in a picture called cat, d3 becomes cat-d3.
    const [, width, height, inner] = /^<svg .*?width="(\d+)" height="(\d+)".*?>(.*)<\/svg>$/s.exec(svgOf(name as PictureId))!;
    // Every picture numbers its paints from one.
    return { svg: ink.once(name, () => inner.replace(/(?<=#|id=")d(?=\d+g?[)"])/g, `${name}-$&`)), size: [+width, +height] };
  }
  const children = timeline.lists[frame].map(({ child, masks }) => {
    const svg = drawn(ink, timeline.children[child]);
    // The first mask that holds on this frame wins; one without a test of its own always holds.
    const mask = masks?.find(({ on }) => !on || on(frame));
    return mask ? `<g clip-path="${ink.clip(mask.drawing.outlines[0].d, transform(mask.matrix(frame)))}">${svg}</g>` : svg;
  });
  // Joined in list order, without the reversal in still, so the first child listed lies at the
  // back.
  return { svg: children.join('') };
}

const outlines = (ink: Ink, drawing: Drawing): string =>
  drawing.isSeen
    ? drawing.outlines.map(({ d, fill, stroke, width = 1, alpha = 1 }) => {
      const line = stroke ? ` stroke="${paint(ink, stroke)}" stroke-width="${width}"` : '';
      return `<path d="${d}" fill="${paint(ink, fill)}"${line} opacity="${alpha}"/>`;
    }).join('')
    : '';

function paint(ink: Ink, fill: Paint = 'none'): string {
  if (typeof fill === 'string') return fill;
  if ('linear' in fill) return ink.linear(...fill.linear, fill.stops);
  // The first three numbers of a radial paint are left out; the last three are handed on.
  if ('radial' in fill) return ink.radial(fill.radial[3], fill.radial[4], fill.radial[5], fill.stops);
  throw new Error('A still has no fill of pictures');
}
