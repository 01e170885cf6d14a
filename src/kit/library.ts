/** The register of symbols: every picture and clip by name, and the way from a name to a new object. */
import { Bitmap, Shape } from './bitmap.ts';
import { asButton } from './button.ts';
import { Clip } from './clip.ts';
import type { ClipDefinition, Part } from './definition.ts';
import type { DisplayObject } from './display.ts';
import { Drawing } from './drawing.ts';
import { images, type Picture, unpackOnly } from './images.ts';
import { Still } from './still.ts';
import { Timeline } from './timeline.ts';

const definitions = new Map<string, ClipDefinition>();
const timelines = new Map<string, Timeline>();

/** Adds clips to the register. A name stands for one clip. */
export function register(clips: Readonly<Record<string, ClipDefinition | undefined>>): void {
  for (const [name, definition] of Object.entries(clips)) {
    if (definitions.has(name)) throw new Error(`The clip ${name} is defined twice`);
    if (definition) definitions.set(name, definition);
  }
}

export const definitionOf = (symbol: string): ClipDefinition | undefined => definitions.get(symbol);
export const clipNames = (): string[] => [...definitions.keys()];

/** What a clip of this name plays, if there is one. */
export function timelineOf(symbol: string): Timeline | undefined {
  const definition = definitions.get(symbol);
  if (definition && !timelines.has(symbol)) timelines.set(symbol, new Timeline(definition));
  return timelines.get(symbol);
}

/** A new instance of a clip, or of the picture of that id. */
export function create(symbol: string): DisplayObject {
  const timeline = timelineOf(symbol);
  return timeline ? new Clip(timeline, symbol) : new Bitmap(symbol);
}

/** For symbols that are known to be clips, with the type of their children. */
export function createClip<T extends Clip = Clip>(symbol: string): T {
  const clip = create(symbol);
  if (!(clip instanceof Clip)) throw new Error(`There is no clip ${symbol}`);
  return clip as T;
}

let prepared = '';

/** Makes ready all that a large clip can show, so that none of it holds up a tick, and lets go of what the one before needed. */
export function prepare(symbol: string): void {
  if (symbol === prepared) return;
  prepared = symbol;
  timelines.clear();
  Still.forgetAll();
  const pictures: Picture[] = [];
  const inside = new Set([symbol]);
  for (const name of inside) {
    const picture = images[name];
    if (picture) pictures.push(picture);
    for (const part of definitions.get(name)?.parts ?? []) {
      if ('again' in part) continue;
      if (part.filter || part.cache) build(part);
      else if (typeof part.of === 'string') inside.add(part.of);
    }
  }
  unpackOnly(pictures);
}

export function build(part: Part): DisplayObject {
  const object = part.of instanceof Drawing ? new Shape(part.of) : part.centred ? new Bitmap(part.of, true) : create(part.of);
  if (part.shadow) object.shadow = part.shadow;
  const box = part.filter?.box ?? part.cache;
  if (box) {
    if (object instanceof Clip && part.frame !== undefined) object.lead(part.frame);
    object.still = Still.of(part, object, box);
  }
  if (part.button && object instanceof Clip) asButton(object);
  return object;
}
