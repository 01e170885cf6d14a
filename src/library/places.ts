/** A level's stage, one line a thing: `named('tv', place('tv', 676.5, 213, 1.05))`. */
import type { Child } from '../controller/stages.ts';
import type { Frames, Place } from '../kit/definition.ts';
import type { Drawn } from './define.ts';
import type { SymbolName } from './names.ts';

type More = Omit<Drawn, 'of' | 'name'>;

export const place = (of: SymbolName, x: number, y: number, scale: Place['scale'] = 1, more: More = {}): Drawn => ({
  of,
  x,
  y,
  scale,
  ...more,
});

/** A level's own `named`, which knows the names of its stage. */
export const naming = <Stage>() => (name: Child<Stage>, part: Drawn): Drawn => ({ ...part, name });

export const shownOn = (on: Frames, ...parts: readonly Drawn[]): Drawn[] => parts.map((part) => ({ ...part, on }));
