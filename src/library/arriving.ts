/** A thing that comes to its place once, and stays there. */
import type { ClipDefinition, Key } from '../kit/definition.ts';
import type { Drawn } from './define.ts';
import type { SymbolName } from './names.ts';

/** It starts as `part` is placed, and slows down towards each of its keys. */
export function arriving(part: Drawn, way: Readonly<Record<number, Key>>): ClipDefinition<SymbolName> {
  const last = Math.max(...Object.keys(way).map(Number));
  const glide = Object.fromEntries(Object.entries(way).map(([frame, key]) => [frame, { ease: .8, ...key }]));
  return { frames: last + 1, parts: [{ ...part, glide }], scripts: { [last]: (me) => me.stop() } };
}
