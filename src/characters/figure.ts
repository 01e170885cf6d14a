/**
 * Bodies from tables. A figure has its parts at rest, written once. A body names them front first and tells what
 * differs; then either how far each part goes at the turning point of its one sway (`body`), or the several poses
 * that it passes through and what changes its looks on the way (`act`):
 *
 *   body(figure, { layers, rest: { mouth: { frame: 7 } }, beat: [5, 10], sway: { tilt: 1.9, dress: 2 } })
 *   act(figure, { frames: 72, layers, poses: { 11: OUT, 23: 'rest' }, looks: { mouth: { 5: 1, 11: 0 } } })
 */
import type { ClipDefinition, Key, Part, Place, Span } from '../kit/definition.ts';
import type { ClipPart, Drawn } from '../library/define.ts';
import { bothScales, type Spot, turned } from '../library/geometry.ts';
import type { Keys } from '../library/keys.ts';
import type { SymbolName } from '../library/names.ts';

export interface Figure<Name extends string> {
  parts: Readonly<Record<Name, Drawn>>;
  /** The parts that the head carries along, and the point about which it tilts. */
  head: readonly string[];
  neck: Spot;
  /** Long hair has a half that hangs behind the body, in front of `before` only. It goes wherever one of these `heads` goes. */
  longHair?: { of: SymbolName; heads: readonly Drawn['of'][]; before: string };
}

/** How a part moves from its rest place. A bare number is how far it rises. Scale and skew are what they become. */
type Move = number | (Pick<Part, 'scale' | 'skew' | 'pivot'> & { x?: number; y?: number; turn?: number });

/** The head turns by `tilt` degrees about the neck and is carried by (x, y); the other parts have moves of their own. */
export type Sway<Name extends string> = { tilt?: number; head?: Spot } & { [part in Name]?: Move };

/** How far each part has gone on a frame, or the place that it has reached. A part glides on over the frames that leave it out. */
export type Pose<Name extends string> = Sway<Name> & { to?: { readonly [part in Name]?: Place } };

/** A part that only some bodies have; it moves like the part of the figure that it is worn or held by. */
export type Worn<Name extends string> = Drawn & { with?: Name | 'head' };

interface Look<Name extends string> {
  /** Front first: parts of the figure by name, and what else the body shows. */
  layers: readonly (Name | Worn<Name>)[];
  /** What differs from the figure at rest. */
  rest?: { readonly [part in Name]?: Partial<Drawn> };
}

export interface Body<Name extends string> extends Look<Name> {
  /** The frames of the turning point and of the rest pose again, which is held for one frame. */
  beat?: readonly [turn: number, rest: number];
  sway?: Sway<Name>;
}

/** Another drawing of the part's sheet, or another clip in its place. */
export type Change = number | Pick<Drawn, 'of' | 'frame'>;

export interface Act<Name extends string> extends Look<Name> {
  frames: number;
  poses?: Keys<Pose<Name> | 'rest'>;
  /** By the frame from which it is seen. */
  looks?: { readonly [part in Name]?: Keys<Change> };
  /** What lies before the figure and doesn't move with it. */
  front?: readonly ClipPart[];
}

/** Without a sway it stands still. */
export const body = <Name extends string>(
  figure: Figure<Name>,
  { beat: [turn, rest] = [12, 24], sway, ...look }: Body<Name>,
): ClipDefinition<SymbolName> =>
  act(figure, sway ? { ...look, frames: rest + 1, poses: { [turn]: sway, [rest]: 'rest' } } : { ...look, frames: 1 });

export function act<Name extends string>(
  figure: Figure<Name>,
  { frames, layers, rest = {}, poses = {}, looks = {}, front = [] }: Act<Name>,
): ClipDefinition<SymbolName> {
  const changes: Partial<Record<string, object>> = rest;
  const atRest = (name: Name): Drawn => ({ ...figure.parts[name], ...changes[name] });
  const parts = layers.map((layer) => {
    if (typeof layer === 'string') {
      const part = atRest(layer);
      return dress(part, way(figure, part, layer, poses), frames, (looks as Partial<Record<string, Record<number, Change>>>)[layer]);
    }
    const { with: holder, ...part } = layer;
    return holder && !layer.glide ? dress(part as Drawn, way(figure, part as Drawn, holder, poses), frames) : [part as Drawn];
  });
  const { longHair } = figure;
  const head = layers.find((layer): layer is Name => typeof layer === 'string' && !!longHair?.heads.includes(atRest(layer).of));
  if (longHair && head) {
    const hair: Drawn = { ...atRest(head), of: longHair.of, frame: undefined, name: undefined };
    const depth = layers.indexOf(longHair.before as Name);
    parts.splice(depth < 0 ? parts.length : depth, 0, dress(hair, way(figure, hair, head, poses), frames));
  }
  return { frames, parts: [...front, ...parts.flat()] };
}

/** Several acts at once. */
export function together<Name extends string>(...all: readonly Keys<Pose<Name>>[]): Record<number, Pose<Name>> {
  const merged: Record<number, Pose<Name>> = {};
  for (const poses of all) {
    for (const [frame, pose] of Object.entries(poses)) {
      const before = merged[+frame];
      merged[+frame] = { ...before, ...pose, to: { ...before?.to, ...pose.to } } as Pose<Name>;
    }
  }
  return merged;
}

type Way = ReadonlyMap<number, Key>;

/** The places to which a part glides, by frame. */
function way<Name extends string>(figure: Figure<Name>, part: Drawn, name: Name | 'head', poses: NonNullable<Act<Name>['poses']>): Way {
  const keys = new Map<number, Key>();
  const inHead = name === 'head' || figure.head.includes(name);
  for (const [frame, pose] of Object.entries(poses)) {
    if (pose === 'rest') {
      if (keys.size > 0) keys.set(+frame, placeOf(part));
      continue;
    }
    const to = (pose.to as Partial<Record<string, Place>> | undefined)?.[name];
    const move = (pose as Partial<Record<string, Move>>)[name === 'head' ? '' : name];
    if (to) keys.set(+frame, to);
    else if (move !== undefined || (inHead && (pose.tilt !== undefined || pose.head))) {
      keys.set(+frame, { ...placeOf(part), ...moved(part, move, inHead ? { ...pose, neck: figure.neck } : undefined) });
    }
  }
  return keys;
}

function moved(
  { x = 0, y = 0, turn = 0 }: Place,
  move: Move = 0,
  head?: { neck: Figure<string>['neck']; tilt?: number; head?: readonly [number, number] },
): Place {
  const { x: dx = 0, y: dy = 0, turn: by = 0, ...shape } = typeof move === 'number' ? { y: -move } : move;
  if (!head) return { x: x + dx, y: y + dy, turn: turn + by, ...shape };
  const { neck, tilt = 0, head: [carriedX, carriedY] = [0, 0] } = head;
  const [tiltedX, tiltedY] = turned([x, y], neck, tilt);
  return { x: tiltedX + carriedX + dx, y: tiltedY + carriedY + dy, turn: turn + tilt + by, ...shape };
}

/** One child for each clip that the layer shows in turn; all of them move alike. */
function dress(part: Drawn, way: Way, frames: number, looks: Keys<Change> = {}): Drawn[] {
  const steps = [{ from: 0, of: part.of, frame: part.frame }];
  for (const [from, look] of Object.entries(looks)) {
    steps.push({ from: +from, frame: undefined, ...(typeof look === 'number' ? { of: steps.at(-1)!.of, frame: look } : look) });
  }
  return [...new Set(steps.map((step) => step.of))].map((of) => {
    const own = steps.filter((step) => step.of === of);
    const keys = new Map(way);
    for (const { from, frame } of own.slice(1)) {
      keys.set(from, { ...(way.get(from) ?? between(part, way, from)), ...(frame === undefined ? { free: true } : { frame }) });
    }
    return {
      ...part,
      of,
      frame: own[0]!.frame,
      ...(keys.size > 0 && { [way.size > 0 ? 'glide' : 'jump']: Object.fromEntries(keys) }),
      ...(own.length < steps.length &&
        { on: steps.flatMap((step, i): Span[] => (step.of === of ? [[step.from, (steps[i + 1]?.from ?? frames) - 1]] : [])) }),
    } as Drawn;
  });
}

const placeOf = (
  { x = 0, y = 0, scale = 1, turn = 0, skew = [0, 0], pivot = [0, 0] }: Place,
) => ({ x, y, scale, turn, skew, pivot } as const);

/** Where a gliding part is on a frame between two keys. */
function between(part: Place, way: Way, frame: number): Key {
  const keys = [[0, part] as const, ...way].sort((a, b) => a[0] - b[0]);
  const [from, before] = keys.filter(([at]) => at <= frame).at(-1)!;
  const [to, after] = keys.find(([at]) => at > frame) ?? [frame + 1, before];
  const numbers = (place: Place): number[] => {
    const { x, y, turn, scale, skew, pivot } = placeOf({ ...part, ...place });
    return [x, y, turn, ...bothScales(scale), ...skew, ...pivot];
  };
  const end = numbers(after);
  const [x, y, turn, across, down, skewX, skewY, pivotX, pivotY] = numbers(before).map((value, i) =>
    value + ((end[i]! - value) * (frame - from)) / (to - from)
  );
  return { x, y, turn, scale: [across!, down!], skew: [skewX!, skewY!], pivot: [pivotX!, pivotY!] };
}
