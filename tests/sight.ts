/** What is to be seen on the stage, and where. */
import type { LevelStage } from '../src/controller/stages.ts';
import type { Bitmap, Shape } from '../src/kit/bitmap.ts';
import { type Box, noBox, setAround, union } from '../src/kit/box.ts';
import type { Clip } from '../src/kit/clip.ts';
import type { Container, DisplayObject } from '../src/kit/display.ts';

export const PERSON = /pimsy|mom|jas|layla|mia|akito|jake|liam/;
const FIGURE = new RegExp(`^(${PERSON.source})\\d?$`);

export const symbolOf = (object: DisplayObject): string => ('symbol' in object ? String(object.symbol) : '');

/** It and all that is on display in it, parents first. */
export const inside = (one: DisplayObject): DisplayObject[] => [one, ...((one as Partial<Container>).children ?? []).flatMap(inside)];

/** The figures on stage. Each person has one for every place, and all but one of them wait unseen. */
export const figuresIn = (level: LevelStage): Clip[] =>
  (level.children as Clip[]).filter((one) => one.visible && one.currentLabel !== 'blank' && FIGURE.test(one.name));

export const personOf = ({ name }: DisplayObject): string => name.replace(/\d$/, '');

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

/** The pictures and drawings that are seen of these. */
export function piecesOf(objects: readonly DisplayObject[], pieces: DisplayObject[] = []): DisplayObject[] {
  for (const one of objects) {
    if (!one.visible) continue;
    const { children, drawing } = one as Partial<Container & Shape>;
    if (children) piecesOf(children, pieces);
    else if (drawing?.isSeen !== false) pieces.push(one);
  }
  return pieces;
}
