/** Things to take and places to press: the families that every level uses. */
import type { Clip } from '../kit/clip.ts';
import type { ClipDefinition } from '../kit/definition.ts';
import { draw, rectangle } from '../kit/drawing.ts';
import { type ClipPart, define } from './define.ts';
import type { SymbolName } from './names.ts';

/** Nearly invisible, and yet drawn: it takes presses and drops. */
export const pad = (x: number, y: number, width: number, height: number): ClipPart => ({
  of: draw({ d: rectangle(x, y, width, height), fill: 'rgba(248,225,139,0.008)' }),
});

/** Stands still and is pressed as a whole: a press on any part reports the clip. */
export function takeable(me: Clip): void {
  me.stop();
  me.mouseEnabled = true;
  me.mouseChildren = false;
}

export function letPressesThrough(me: Clip): void {
  me.mouseEnabled = me.mouseChildren = false;
}

/** Stands still and lets every press through. */
export function untouchable(me: Clip): void {
  me.stop();
  letPressesThrough(me);
}

interface Prop {
  /** What stands there while the thing can be taken. */
  shown: readonly ClipPart[];
  /** What is left of it while it is carried, or gone. */
  taken?: readonly ClipPart[];
  /** Where it can be pressed beside its pixels, on both frames: x, y, width, height. */
  pad?: readonly [number, number, number, number];
}

/** A thing that can be taken: frame 0 shows it and is pressed as a whole, frame 1 is its taken state and takes no presses. */
export const prop = ({ shown, taken = [], pad: box }: Prop): ClipDefinition<SymbolName> => ({
  frames: 2,
  scripts: { 0: takeable, 1: untouchable },
  parts: [...(box ? [pad(...box)] : []), ...shown.map((part) => ({ ...part, on: 0 })), ...taken.map((part) => ({ ...part, on: 1 }))],
});

export const HIT = { width: 192.4, height: 380.4 } as const;

define({
  /** The common hit area; each place scales it to its target. */
  hit: { parts: [pad(-HIT.width / 2, -HIT.height / 2, HIT.width, HIT.height)] },
});
