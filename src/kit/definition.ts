/**
 * How a clip is written down. A definition is plain data: parts front first, each with its first
 * place and the keys that it glides or jumps to, labels, and scripts by frame.
 */
import type { Clip } from './clip.ts';
import type { Drawing } from './drawing.ts';

/** Where a part stands. What a key leaves out stays as it was on the key before. */
export interface Place {
  x?: number;
  y?: number;
  /** One number for both directions, or [across, down]. */
  scale?: number | readonly [number, number];
  /** Degrees, clockwise. Plain numbers: from -144 to -228 is a turn of -84. */
  turn?: number;
  skew?: readonly [x: number, y: number];
  /** The point of the part that lands on (x, y), and about which it scales and turns. */
  pivot?: readonly [number, number];
  alpha?: number;
}

/** How a child clip takes its frames: on its own clock, held on one, or following its parent. */
export interface Play {
  /** Runs on its own clock. The default; written only to end `frame` or `follow`. */
  free?: true;
  /** Stands still on this frame. */
  frame?: number;
  /** Shows this frame now and moves on with the parent's frames. */
  follow?: number;
  /** A following clip stays on its last frame instead of starting over. */
  once?: true;
}

export interface Key extends Place, Play {
  /** Of the glide that ends here: from -1, slow at first, to 1, slow at last. */
  ease?: number;
  /** Glides along a curve bent towards this point, at even speed, and turns as the curve does. */
  via?: readonly [x: number, y: number];
}

export type Span = readonly [from: number, to: number];
/** Frames counted from 0: one, a span with both ends, or several spans. */
export type Frames = number | Span | readonly Span[];

export interface Filter {
  /** The part's own rectangle that is drawn once through the filter: x, y, width, height. */
  box: readonly [number, number, number, number];
  blur?: readonly [width: number, height: number, passes?: number];
  /** Degrees. */
  hue?: number;
  /** -100 to 100 each. */
  saturation?: number;
  brightness?: number;
  contrast?: number;
  /** A factor for red, green, blue and alpha, then an offset (0 to 255) for each. */
  colour?: { multiply: readonly [number, number, number, number]; add?: readonly [number, number, number, number] };
}

export interface Shadow {
  colour: string;
  x: number;
  y: number;
  blur: number;
}

export interface Part<Name extends string = string> extends Place, Play {
  /** A picture, a clip, or a drawing made on the spot. */
  of: Name | Drawing;
  /** The instance name by which scripts reach the child. */
  name?: string;
  /** Flipped left to right, on every key. */
  mirror?: true;
  /** The picture's own origin is its middle, not its top left corner. */
  centred?: true;
  /** The frames that show it; all of them when left out. */
  on?: Frames;
  /** Keys reached smoothly. 'rest' is the first place again. */
  glide?: Readonly<Record<number, Key | 'rest'>>;
  /** Keys reached at once. */
  jump?: Readonly<Record<number, Key | 'rest'>>;
  /** Drawings that clip the part. On frames without one it is drawn whole. */
  mask?: Mask | readonly Mask[];
  filter?: Filter;
  /** Drawn once, when built, into a picture of this rectangle. */
  cache?: Filter['box'];
  shadow?: Shadow;
  /** Behaves as a button: rest, pointer over and pressed on frames 0, 1, 2; frame 3 is its hit area. */
  button?: true;
}

/** The same child once more: at another depth, on other frames. */
export interface Again {
  again: string;
  on: Frames;
}

export interface Mask extends Place {
  of: Drawing;
  on?: Frames;
  glide?: Part['glide'];
  jump?: Part['jump'];
}

/**
 * A frame's script. It runs each time the frame is entered, with the clip that it belongs to.
 * (Written as a method, so that a script may name its clip's own type with its children.)
 */
export type Script = { run(me: Clip): void }['run'];

export interface ClipDefinition<Name extends string = string> {
  /** Length in frames; 1 when left out. */
  frames?: number;
  labels?: Readonly<Record<string, number>>;
  scripts?: Readonly<Record<number, Script>>;
  /** Front first. */
  parts: readonly (Part<Name> | Again)[];
}
