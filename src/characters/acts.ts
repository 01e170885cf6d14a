/**
 * Acts: bodies that pass through several poses, in the same words as the one sway of `body`.
 *
 *   act(figure, { frames: 72, layers, poses: { 11: OUT, 23: 'rest' }, looks: { mouth: { 5: 1, 11: 0 } } })
 */
import type { ClipDefinition, Key, Part, Place, Span } from '../kit/definition.ts';
import type { ClipPart } from '../library/define.ts';
import type { SymbolName } from '../library/names.ts';
import { turningPoint, type Body, type Drawn, type Figure, type Sway } from './figure.ts';

/** How far each part has gone on a frame, or the place that it has reached. A part glides on over the frames that leave it out. */
export type Pose<Name extends string> = Sway<Name> & { to?: { readonly [part in Name]?: Place } };

/** Another drawing of the part's sheet, or another clip in its place. */
export type Look = number | Pick<Drawn, 'of' | 'frame'>;

export interface Act<Name extends string> extends Pick<Body<Name>, 'layers' | 'rest'> {
  frames: number;
  poses?: Readonly<Record<number, Pose<Name> | 'rest'>>;
  /** By the frame from which it is seen. */
  looks?: { readonly [part in Name]?: Readonly<Record<number, Look>> };
  /** What lies before the figure and doesn't move with it. */
  front?: readonly ClipPart[];
}

export function act<Name extends string>(
  figure: Omit<Figure<Name>, 'head'> & { head: readonly string[] }, { frames, layers, rest = {}, poses = {}, looks = {}, front = [] }: Act<Name>,
): ClipDefinition<SymbolName> {
  const changes: Partial<Record<string, object>> = rest;
  return {
    frames,
    parts: [...front, ...layers.flatMap((layer) => {
      if (typeof layer !== 'string') {
        const { with: holder, ...part } = layer;
        return holder ? dress(part as Drawn, ways(figure, part as Drawn, holder, poses), undefined, frames) : [part as Drawn];
      }
      const part = { ...figure.parts[layer], ...changes[layer] } as Drawn;
      return dress(part, ways(figure, part, layer, poses), (looks as Partial<Record<string, Record<number, Look>>>)[layer], frames);
    })],
  };
}

/** The places to which a part glides, by frame. */
function ways<Name extends string>(figure: Parameters<typeof act<Name>>[0], part: Part, name: Name | 'head', poses: Act<Name>['poses'] = {}): Map<number, Key> {
  const keys = new Map<number, Key>();
  const inHead = name === 'head' || figure.head.includes(name);
  for (const [frame, pose] of Object.entries(poses)) {
    if (pose === 'rest') {
      if (keys.size > 0) keys.set(+frame, placeOf(part));
      continue;
    }
    const { to, ...sway } = pose;
    const place = (to as Partial<Record<string, Place>> | undefined)?.[name];
    const moves = name in sway || (inHead && (sway.tilt !== undefined || sway.head !== undefined));
    if (place) keys.set(+frame, place);
    else if (moves) keys.set(+frame, { ...placeOf(part), ...turningPoint(figure as Figure<Name>, part, sway as Sway<Name>, name) });
  }
  return keys;
}

/** One child for each clip that the layer shows in turn; all of them move alike. */
function dress(part: Drawn, ways: ReadonlyMap<number, Key>, looks: Readonly<Record<number, Look>> = {}, frames: number): Drawn[] {
  const steps = [{ from: 0, of: part.of, frame: part.frame }];
  for (const [from, look] of Object.entries(looks)) {
    steps.push({ from: +from, frame: undefined, ...(typeof look === 'number' ? { of: steps.at(-1)!.of, frame: look } : look) });
  }
  return [...new Set(steps.map((step) => step.of))].map((of) => {
    const own = steps.filter((step) => step.of === of);
    const keys = new Map(ways);
    for (const { from, frame } of own.slice(1)) {
      keys.set(from, { ...(ways.get(from) ?? between(part, ways, from)), ...(frame === undefined ? { free: true } : { frame }) });
    }
    return {
      ...part,
      of,
      frame: own[0]!.frame,
      ...(keys.size > 0 && { [ways.size > 0 ? 'glide' : 'jump']: Object.fromEntries(keys) }),
      ...(own.length < steps.length && { on: steps.flatMap((step, i): Span[] => (step.of === of ? [[step.from, (steps[i + 1]?.from ?? frames) - 1]] : [])) }),
    } as Drawn;
  });
}

const placeOf = ({ x = 0, y = 0, scale = 1, turn = 0, skew = [0, 0], pivot = [0, 0] }: Place) => ({ x, y, scale, turn, skew, pivot } as const);

/** Where a gliding part is on a frame between two keys. */
function between(part: Place, ways: ReadonlyMap<number, Key>, frame: number): Key {
  const keys = [[0, part] as const, ...ways].sort((a, b) => a[0] - b[0]);
  const [from, before] = keys.filter(([at]) => at <= frame).at(-1)!;
  const [to, after] = keys.find(([at]) => at > frame) ?? [frame + 1, before];
  const numbers = (place: Place): number[] => {
    const { x, y, turn, scale, skew, pivot } = placeOf({ ...part, ...place });
    return [x, y, turn, ...(typeof scale === 'number' ? [scale, scale] : scale), ...skew, ...pivot];
  };
  const end = numbers(after);
  const [x, y, turn, across, down, skewX, skewY, pivotX, pivotY] = numbers(before).map((value, i) => value + ((end[i]! - value) * (frame - from)) / (to - from));
  return { x, y, turn, scale: [across!, down!], skew: [skewX!, skewY!], pivot: [pivotX!, pivotY!] };
}
