/** Where parts stand, and a level's stage, one line a thing: `named('tv', place('tv', 676.5, 213, 1.05))`. */
import type { Frames, Place } from '../kit/definition.ts';
import type { ClipPart, Drawn } from './define.ts';
import { bothScales, turned } from './geometry.ts';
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

export const shownOn = (on: Frames, ...parts: readonly Drawn[]): Drawn[] => parts.map((part) => ({ ...part, on }));

/** One part of a whole, by itself, where the whole's place puts it. A whole that is turned has to be scaled evenly. */
export function within({ x = 0, y = 0, turn = 0, scale }: Place, part: Drawn): Drawn & { x: number; y: number } {
  const [[wholeAcross, wholeDown], [across, down]] = [bothScales(scale), bothScales(part.scale)];
  const [right, below] = turned([(part.x ?? 0) * wholeAcross, (part.y ?? 0) * wholeDown], [0, 0], turn);
  return { ...part, x: x + right, y: y + below, turn: turn + (part.turn ?? 0), scale: [across * wholeAcross, down * wholeDown] };
}

/** Where a clip stands, upright and evenly scaled. */
export interface Standpoint {
  x: number;
  y: number;
  scale: number;
  mirror?: true;
}

/** The other way round: something that stands beside a whole, as a part of that whole in the very same place. */
export function seenFrom<Thing extends Place & Pick<Drawn, 'mirror'>>(whole: Standpoint, thing: Thing): Thing & { x: number; y: number } {
  const { x = 0, y = 0, scale = 1, turn = 0, mirror } = thing;
  const facing = whole.mirror ? -1 : 1;
  return {
    ...thing,
    x: (facing * (x - whole.x)) / whole.scale,
    y: (y - whole.y) / whole.scale,
    scale: typeof scale === 'number' ? scale / whole.scale : [scale[0] / whole.scale, scale[1] / whole.scale],
    turn: facing * turn,
    mirror: mirror === whole.mirror ? undefined : true,
  };
}

/** Its mirror image, across the middle of the clip. */
export const mirrored = ({ x = 0, turn = 0, mirror, ...part }: Drawn): Drawn => ({
  ...part,
  x: -x,
  turn: -turn,
  ...(!mirror && { mirror: true }),
});

export const bothSides = (part: Drawn): Drawn[] => [part, mirrored(part)];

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
