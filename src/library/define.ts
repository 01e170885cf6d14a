/** How symbol modules add their clips: with every picture, clip and family member checked by name. */
import type { Again, ClipDefinition, Part } from '../kit/definition.ts';
import { definitionOf, register } from '../kit/library.ts';
import type { ClipName, SymbolName } from './names.ts';

export type Clips = Partial<Record<ClipName, ClipDefinition<SymbolName>>>;
/** A picture, clip or drawing in its place. */
export type Drawn = Part<SymbolName>;
export type ClipPart = Drawn | Again;

export const define = (clips: Clips): void => register(clips);

/** Second names for clips that are defined by now. */
export const defineAlike = (names: Partial<Record<ClipName, ClipName>>): void =>
  register(Object.fromEntries(Object.entries(names).map(([name, first]) => [name, definitionOf(first)])));

/** A clip that shows one picture, placed once. */
export const picture = (of: SymbolName, place: Omit<Drawn, 'of'> = {}): ClipDefinition<SymbolName> => ({
  parts: [{ of, ...place }],
});
