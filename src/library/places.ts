/** A level's stage, one line a thing: `named('tv', place('tv', 676.5, 213, 1.05))`. */
import { turned } from '../characters/figure.ts';
import type { Child } from '../controller/stages.ts';
import type { Frames, Place } from '../kit/definition.ts';
import type { ClipPart, Drawn } from './define.ts';
import { BESIDE_THE_STAGE } from './hands.ts';
import { linkBar } from './link-bar.ts';
import type { SymbolName } from './names.ts';
import { HIT } from './props.ts';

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

export const bothScales = (scale: Place['scale'] = 1): readonly [across: number, down: number] =>
  typeof scale === 'number' ? [scale, scale] : scale;

/** One part of a whole, by itself, where the whole's place puts it. A whole that is turned has to be scaled evenly. */
export function within({ x = 0, y = 0, turn = 0, scale }: Place, part: Drawn): Drawn & { x: number; y: number } {
  const [[wholeAcross, wholeDown], [across, down]] = [bothScales(scale), bothScales(part.scale)];
  const [right, below] = turned([(part.x ?? 0) * wholeAcross, (part.y ?? 0) * wholeDown], [0, 0], turn);
  return { ...part, x: x + right, y: y + below, turn: turn + (part.turn ?? 0), scale: [across * wholeAcross, down * wholeDown] };
}

/** A spot where something is pressed or put down, by the stage box that it covers. */
export const area = (left: number, top: number, right: number, bottom: number): Drawn =>
  place('hit', (left + right) / 2, (top + bottom) / 2, [(right - left) / HIT.width, (bottom - top) / HIT.height]);

/** What every level has in front of all else: the cursor hand, its own loads, its hint hand and the link bar. All but the bar wait beside the stage. */
export const foremost = (hand: SymbolName, ...loads: readonly Drawn[]): ClipPart[] => [
  { of: 'bighandprog', name: 'bighand', x: 1093.9, y: -48.7, scale: 1.441, turn: 2.5 },
  ...loads,
  { of: hand, name: 'hand', ...BESIDE_THE_STAGE },
  ...linkBar,
];
