/** Tables by frame, as clips, poses and looks are told: how to fill them, and how to get softly from one key to the next. */
import type { Span } from '../kit/definition.ts';
import type { Spot } from './geometry.ts';

/** By the frame from which each holds. */
export type Keys<Value> = Readonly<Record<number, Value>>;

/** The same keys, so many frames later. */
export const later = <Value>(by: number, keys: Keys<Value>): Record<number, Value> =>
  Object.fromEntries(Object.entries(keys).map(([frame, key]) => [by + +frame, key]));

/** The same keys once more after every so many frames. */
export const repeated = <Value>(times: number, every: number, keys: Keys<Value>, from = 0): Record<number, Value> =>
  Object.assign({}, ...Array.from({ length: times }, (_, pass) => later(from + pass * every, keys)));

/** A key for each frame of the span. */
export const everyFrame = <Value>([first, last]: Span, key: (frame: number) => Value): Record<number, Value> =>
  Object.fromEntries(Array.from({ length: last - first + 1 }, (_, i) => [first + i, key(first + i)]));

/** To and fro between two values, turning on these frames. */
export const alternating = <const First, const Second>(
  turns: readonly number[],
  first: First,
  second: Second,
): Record<number, First | Second> => Object.fromEntries(turns.map((frame, i) => [frame, i % 2 ? second : first]));

/** One value during the spans, and another after each of them: a mouth that talks, eyes that shut. */
export const inSpans = <Value>(spans: readonly Span[], during: Value, between: Value): Record<number, Value> =>
  alternating(spans.flatMap(([from, to]) => [from, to + 1]), during, between);

/** The way into a loop of poses: from another pose to where the loop stands at its first turning point. */
export function leadIn<Pose extends object>(from: Pose, loop: Keys<Pose>): { frames: number; keys: Keys<Pose> } {
  const [, turn] = Object.keys(loop).map(Number);
  return { frames: turn + 1, keys: { 0: from, [turn]: { ...loop[0], ...loop[turn] } } };
}

/** Each value with the frames on which it holds, in a clip of that length. */
export function spansOf<Value>(keys: Keys<Value>, frames: number): { value: Value; on: Span }[] {
  const starts = Object.keys(keys).map(Number);
  return starts.map((from, i) => ({ value: keys[from]!, on: [from, (starts[i + 1] ?? frames) - 1] }));
}

export const mix = (from: number, to: number, share: number): number => from + (to - from) * share;
export const mixSpots = (from: Spot, to: Spot, share: number): Spot => [mix(from[0], to[0], share), mix(from[1], to[1], share)];
/** The named numbers of two poses. */
export const mixAll = <Name extends string>(
  from: Record<NoInfer<Name>, number>,
  to: Record<NoInfer<Name>, number>,
  share: number,
  names: readonly Name[],
) => Object.fromEntries(names.map((name) => [name, mix(from[name], to[name], share)])) as Record<Name, number>;

/** The share of the way that is gone after a share of the time, for what sets off and arrives softly: as a pendulum does... */
export const swinging = (time: number): number => (1 - Math.cos(Math.PI * time)) / 2;
/** ...and as a hand does. */
export const softly = (time: number): number => time * time * (3 - 2 * time);

/**
 * A pose for every so many frames on the way from change to change, so that no joint opens between them. What a change
 * leaves out stays as it was, and an empty one holds still.
 */
export function inBetweens<Pose extends object>(
  start: Pose,
  changes: Keys<Partial<Pose>>,
  between: (from: Pose, to: Pose, time: number) => Pose,
  every = 1,
): [frame: number, pose: Pose][] {
  const poses: [number, Pose][] = [];
  let [since, before] = [0, start];
  for (const [key, change] of Object.entries<Partial<Pose>>({ 0: {}, ...changes })) {
    const [until, pose] = [+key, { ...before, ...change }];
    const moves = Object.keys(change).length > 0;
    for (let frame = since + every; moves && frame < until; frame += every) {
      poses.push([frame, between(before, pose, (frame - since) / (until - since))]);
    }
    poses.push([until, pose]);
    [since, before] = [until, pose];
  }
  return poses;
}
