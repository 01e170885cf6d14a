/**
 * How pictures are made.
 *
 * A figure is drawn whole, in its own coordinates; `part('shin-left', ...)` names what can be cut from it.
 * `cut` says which picture shows which parts, and through which window:
 *
 *   cut(pimsyFront, {
 *     _10: { show: ['shin-left'], box: [-40, 160, 30, 58] },              a box of the figure fills the picture
 *     _11: { show: ['hand-left'], box: [-60, 90, 40, 50], turn: 30, mirror: true },      the box is tilted, then flipped
 *     _12: { show: ['head'], hide: ['mouth'], at: { x: -60, y: -180, scale: .48 } },     as its clip places it
 *     _13: { show: ['torso'], at: [{ x: 4, y: -57, scale: 1.39 }, { x: -34, y: -1, scale: .28, mirror: true }] },
 *   });
 *
 * `at` is written as in the clip (a list goes from the outer clip to the picture), so what is drawn in place
 * comes out right by construction; the third argument of `cut` says how the figure itself stands in that clip.
 * Single things draw in the picture's own pixels, or through a box or place: `single({ _54: remote, _55: [lamp, [600, 20, 80, 90]] })`.
 * Sizes follow art/list.ts; only where it has none, `size: [width, height]` is given.
 * Add the module to art/index.ts, then look: `npx tsx art/build.ts _10 _11` (or a word such as `pimsy/front`).
 */
import type { Place } from '../../src/kit/definition.ts';
import { apply, identity, type Matrix, multiply, setPlacement } from '../../src/kit/matrix.ts';
import { type PictureId, pictures } from '../list.ts';
import { type Box, Ink } from './ink.ts';

export type Draw = (ink: Ink) => string;
/** A place in a clip, written as there. */
export interface At extends Place {
  mirror?: true;
  centred?: true;
}
type Size = readonly [width: number, height: number];

interface Cut {
  /** The named parts that are seen, each with all that lies in it; everything when left out. */
  show?: readonly string[];
  /** Named parts that are left out. */
  hide?: readonly string[];
  /** Where the picture looks, in the figure's coordinates. */
  box?: Box;
  /** Degrees by which the box is turned about its middle. */
  turn?: number;
  mirror?: boolean;
  /** Instead of a box: where clips put the picture. */
  at?: At | readonly At[];
  /** Only where the list leaves it open. */
  size?: Size;
}

const makers = new Map<PictureId, () => string>();
const listed = new Map(pictures.map((picture) => [picture.id, picture]));

/** The finished SVG of a picture. */
export function svgOf(id: PictureId): string {
  const make = makers.get(id);
  if (!make) throw new Error(`Nobody draws the picture ${id}, or art/index.ts lacks its module`);
  return make();
}

export const drawnIds = (): PictureId[] => [...makers.keys()];

export function cut(figure: Draw, table: { readonly [id in PictureId]?: Cut }, stands?: At): void {
  let drawn: { ink: Ink; body: string } | undefined;
  for (const [id, piece] of Object.entries(table) as [PictureId, Cut][]) {
    announce(id, () => {
      if (!drawn) {
        const ink = new Ink();
        drawn = { body: figure(ink), ink };
      }
      const size = sizeOf(id, piece.size);
      const body = piece.show || piece.hide ? select(drawn.body, piece.show, piece.hide, id) : drawn.body;
      return picture(drawn.ink, body, size, window(piece, size, stands));
    });
  }
}

/** A drawing in the picture's own pixels, or with the box or place through which it is seen, and its size if the list has none. */
type Single = Draw | readonly [draw: Draw, where?: Box | At | null, size?: Size];

export function single(table: { readonly [id in PictureId]?: Single }): void {
  for (const [id, entry] of Object.entries(table) as [PictureId, Single][]) {
    const [draw, where, open] = typeof entry === 'function' ? [entry] : entry;
    announce(id, () => {
      const ink = new Ink();
      const size = sizeOf(id, open);
      const seen: Cut = !where ? { box: [0, 0, ...size] } : isBox(where) ? { box: where } : { at: where };
      return picture(ink, draw(ink), size, window(seen, size));
    });
  }
}

const isBox = (where: Box | At): where is Box => Array.isArray(where);

function announce(id: PictureId, make: () => string): void {
  if (makers.has(id)) throw new Error(`Picture ${id} is drawn twice`);
  makers.set(id, make);
}

function sizeOf(id: PictureId, open?: Size): Size {
  const { width, height } = listed.get(id)!;
  if (width && height) return [width, height];
  if (open) return open;
  throw new Error(`Picture ${id} has no size in the list: give it one`);
}

/** From the figure's coordinates to the picture's pixels. */
function window({ box, turn = 0, mirror, at }: Cut, [width, height]: Size, stands?: At): Matrix {
  if (at) {
    let places = identity();
    const steps = Array.isArray(at) ? at as readonly At[] : [at as At];
    for (const step of steps) places = multiply(identity(), places, matrixOf(step, [width, height]));
    return multiply(identity(), inverse(places), stands ? matrixOf(stands) : identity());
  }
  if (!box) throw new Error('A picture needs a box or a place');
  const [x, y, boxWidth, boxHeight] = box;
  const steps = [
    { x: width / 2, y: height / 2, scaleX: (mirror ? -1 : 1) * width / boxWidth, scaleY: height / boxHeight, rotation: 0 },
    { x: 0, y: 0, scaleX: 1, scaleY: 1, rotation: -turn },
    { x: -x - boxWidth / 2, y: -y - boxHeight / 2, scaleX: 1, scaleY: 1, rotation: 0 },
  ];
  return steps.reduce((outer, step) => {
    const inner = identity();
    setPlacement(inner, { ...step, skewX: 0, skewY: 0, regX: 0, regY: 0 });
    return multiply(identity(), outer, inner);
  }, identity());
}

export function matrixOf(place: At, [width, height]: Size = [0, 0]): Matrix {
  const matrix = identity();
  const [scaleX, scaleY] = typeof place.scale === 'object' ? place.scale : [place.scale ?? 1, place.scale ?? 1];
  const [skewX, skewY] = place.skew ?? [0, 0];
  const [regX, regY] = place.pivot ?? [0, 0];
  setPlacement(matrix, {
    x: place.x ?? 0,
    y: place.y ?? 0,
    scaleX,
    scaleY,
    rotation: place.turn ?? 0,
    skewX,
    skewY: skewY + (place.mirror ? 180 : 0),
    regX,
    regY,
  });
  return place.centred ? multiply(identity(), matrix, { ...identity(), tx: -width / 2, ty: -height / 2 }) : matrix;
}

function inverse(matrix: Matrix): Matrix {
  const det = matrix.a * matrix.d - matrix.b * matrix.c;
  const turned = { a: matrix.d / det, b: -matrix.b / det, c: -matrix.c / det, d: matrix.a / det, tx: 0, ty: 0 };
  const { x, y } = apply(turned, matrix.tx, matrix.ty);
  return { ...turned, tx: -x, ty: -y };
}

/** Keeps the named parts of a drawing, in their places, and whatever holds them. `whose` stands in the complaint about a missing one. */
export function select(body: string, show: readonly string[] | undefined, hide: readonly string[] = [], whose = 'of this'): string {
  const missing = new Set([...show ?? [], ...hide]);
  const open: { tag: string; seen: boolean; from: number }[] = [];
  const out: string[] = [];
  for (const [tag, close, , attributes, alone] of body.matchAll(/<(\/?)(\w+)([^>]*?)(\/?)>/g)) {
    if (close) {
      const { from, seen } = open.pop()!;
      // A group in which nothing is left goes as well.
      if (!seen && out.length === from + 1) out.pop();
      else out.push(tag);
      continue;
    }
    const name = / id="([^"]*)"/.exec(attributes!)?.[1];
    const around = open.at(-1);
    if (name) missing.delete(name);
    const hidden = around?.tag === 'hidden' || (name !== undefined && hide.includes(name));
    const seen = !hidden && (around?.seen || !show || (name !== undefined && show.includes(name)));
    if (alone) {
      if (seen) out.push(tag);
    } else {
      open.push({ tag: hidden ? 'hidden' : tag, seen, from: out.length });
      out.push(tag);
    }
  }
  if (missing.size) throw new Error(`Picture ${whose}: the drawing has no part ${[...missing].join(', ')}`);
  return out.join('');
}

function picture(ink: Ink, body: string, [width, height]: Size, matrix: Matrix): string {
  const numbers = [matrix.a, matrix.b, matrix.c, matrix.d, matrix.tx, matrix.ty].map((value) => +value.toFixed(5));
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">` +
    `${withDefinitions(ink, `<g transform="matrix(${numbers.join(' ')})">${body}</g>`)}</svg>`;
}

/** Only the definitions that are used, numbered anew: a picture changes only when its own drawing does. */
function withDefinitions(ink: Ink, body: string): string {
  const all = ink.definitions();
  const numbers = new Map<string, string>();
  const used: string[] = [];
  const renumber = (svg: string): string =>
    svg.replace(
      /(url\(#|href="#|<(?:linearGradient|radialGradient|filter|clipPath|mask|g) id=")(p\d+)(g?)(?=[)"])/g,
      (whole, before: string, id: string, suffix: string) => {
        const definition = all.get(id);
        if (definition === undefined) return whole;
        let fresh = numbers.get(id);
        if (!fresh) {
          fresh = `d${numbers.size + 1}`;
          numbers.set(id, fresh);
          used.push(renumber(definition));
        }
        return before + fresh + suffix;
      },
    );
  const drawing = renumber(body);
  return `<defs>${used.join('')}</defs>${drawing}`;
}
