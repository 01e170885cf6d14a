/**
 * A clip's definition made ready to play: for each frame the list of children that it shows, and for
 * each child the segment between two keys that the frame lies in. Built once for all instances.
 */
import { curve } from './curve.ts';
import type { Again, ClipDefinition, Frames, Mask, Part, Place, Play, Script, Span } from './definition.ts';
import type { Drawing } from './drawing.ts';
import { identity, setPlacement, type Matrix } from './matrix.ts';

/** The numbers that a timeline writes into a child, in this order. */
export const POSE = ['x', 'y', 'scaleX', 'scaleY', 'rotation', 'skewX', 'skewY', 'regX', 'regY', 'alpha'] as const;
export type Pose = readonly number[];
/** That of a new object. */
export const UNPLACED: Pose = [0, 0, 1, 1, 0, 0, 0, 0, 0, 1];

export const FREE = -1;

interface Segment {
  from: number;
  pose: Pose;
  /** Where it glides to, until the next segment starts. */
  to?: Pose;
  length: number;
  ease: number;
  /** FREE, or the frame that a held or following child shows at `from`. */
  frame: number;
  follows: boolean;
  /** The frame from which a following child counts. */
  since: number;
  once: boolean;
}

export class Track {
  private readonly segments: Segment[];
  private readonly result: number[] = [];

  constructor(part: Part | Mask) {
    this.segments = segmentsOf(part);
  }

  segment(frame: number): Segment {
    const { segments } = this;
    let i = segments.length - 1;
    while (i > 0 && segments[i]!.from > frame) i--;
    return segments[i]!;
  }

  /** The pose on a frame. A pose that doesn't change is the same object on each of its frames. */
  pose(segment: Segment, frame: number): Pose {
    const { pose, to } = segment;
    if (!to || frame === segment.from) return pose;
    const t = (frame - segment.from) / segment.length;
    const share = t + segment.ease * t * (1 - t);
    const { result } = this;
    for (let i = 0; i < POSE.length; i++) result[i] = pose[i]! + (to[i]! - pose[i]!) * share;
    return result;
  }
}

export interface Slot {
  /** Which of the clip's children. */
  child: number;
  track: Track;
  on: ((frame: number) => boolean) | null;
  masks: readonly MaskTrack[] | null;
}

export class MaskTrack {
  readonly drawing: Drawing;
  readonly on: ((frame: number) => boolean) | null;
  private readonly track: Track;
  private readonly placement = { x: 0, y: 0, scaleX: 1, scaleY: 1, rotation: 0, skewX: 0, skewY: 0, regX: 0, regY: 0, alpha: 1 };
  private readonly place = identity();

  constructor(mask: Mask) {
    this.drawing = mask.of;
    this.on = test(mask.on);
    this.track = new Track(mask);
  }

  /** How it lies over what it clips. */
  matrix(frame: number): Matrix {
    const pose = this.track.pose(this.track.segment(frame), frame);
    for (let i = 0; i < POSE.length; i++) this.placement[POSE[i]!] = pose[i]!;
    setPlacement(this.place, this.placement);
    return this.place;
  }
}

export class Timeline {
  readonly frames: number;
  readonly labels: Readonly<Record<string, number>>;
  readonly scripts: Readonly<Record<number, Script>>;
  /** One entry a child, in the order in which they are built. */
  readonly children: Part[] = [];
  readonly slots: Slot[] = [];
  /** For each frame the slots that it shows, the backmost first; frames that show the same share one list. */
  readonly lists: (readonly Slot[])[] = [];
  /** For each frame the label of the nearest labelled frame at or before it. */
  readonly labelAt: (string | null)[] = [];
  private readonly masksOf = new Map<unknown, readonly MaskTrack[]>();

  constructor(definition: ClipDefinition) {
    this.frames = definition.frames ?? 1;
    this.labels = definition.labels ?? {};
    this.scripts = definition.scripts ?? {};
    for (const part of definition.parts) this.slots.push(this.slot(part));
    this.slots.reverse();
    const labelled = new Map(Object.entries(this.labels).map(([label, frame]) => [frame, label]));
    const known = new Map<string, readonly Slot[]>();
    for (let frame = 0; frame < this.frames; frame++) {
      const list = this.slots.filter((slot) => !slot.on || slot.on(frame));
      const key = list.map((slot) => this.slots.indexOf(slot)).join();
      if (!known.has(key)) known.set(key, list);
      this.lists.push(known.get(key)!);
      this.labelAt.push(labelled.get(frame) ?? this.labelAt[frame - 1] ?? null);
    }
  }

  frame(target: number | string): number | undefined {
    const frame = typeof target === 'number' ? target : Object.hasOwn(this.labels, target) ? this.labels[target]! : -1;
    return Number.isInteger(frame) && frame >= 0 && frame < this.frames ? frame : undefined;
  }

  /** Parts that name the same mask share its tracks, so that they are clipped together. */
  private masks(mask: Mask | readonly Mask[]): readonly MaskTrack[] {
    let tracks = this.masksOf.get(mask);
    if (!tracks) this.masksOf.set(mask, (tracks = [mask].flat().map((one) => new MaskTrack(one as Mask))));
    return tracks;
  }

  private slot(part: Part | Again): Slot {
    if ('again' in part) {
      const first = this.slots.find((slot) => this.children[slot.child]!.name === part.again);
      if (!first) throw new Error(`No part named "${part.again}" stands before its repetition`);
      return { ...first, on: test(part.on) };
    }
    this.children.push(part);
    return { child: this.children.length - 1, track: new Track(part), on: test(part.on), masks: part.mask ? this.masks(part.mask) : null };
  }
}

function test(frames: Frames | undefined): ((frame: number) => boolean) | null {
  if (frames === undefined) return null;
  if (typeof frames === 'number') return (frame) => frame === frames;
  const spans = (typeof frames[0] === 'number' ? [frames] : frames) as readonly Span[];
  return (frame) => spans.some(([from, to]) => frame >= from && frame <= to);
}

function segmentsOf(part: Part | Mask): Segment[] {
  const mirror = 'mirror' in part && part.mirror ? 180 : 0;
  const first: Segment = { from: 0, pose: poseOf(part, null, mirror), length: 0, ease: 0, ...playOf(part as Play, 0, null) };
  const segments = [first];
  const keys = [
    ...Object.entries(part.jump ?? {}).map(([frame, key]) => ({ frame: +frame, key, glides: false })),
    ...Object.entries(part.glide ?? {}).map(([frame, key]) => ({ frame: +frame, key, glides: true })),
  ].sort((a, b) => a.frame - b.frame);
  for (const { frame, key, glides } of keys) {
    const last = segments.at(-1)!;
    const pose = key === 'rest' ? first.pose : poseOf(key, last.pose, mirror);
    if (glides) {
      last.length = frame - last.from;
      last.to = pose;
      if (key !== 'rest') {
        last.ease = key.ease ?? 0;
        if (key.via) segments.push(...bent(last, key.via));
      }
    }
    const segment: Segment = { from: frame, pose, length: 0, ease: 0, ...playOf(key === 'rest' ? {} : key, frame, last) };
    if (frame === 0) segments[0] = segment;
    else segments.push(segment);
  }
  return segments;
}

/** The frames of a glide along a curve, each with a pose of its own. The part turns as the curve does, and evenly from key to key beside that. */
function bent(glide: Segment, [x, y]: readonly [number, number]): Segment[] {
  const { pose, to, from, length, ease } = glide;
  const way = curve({ x: pose[0]!, y: pose[1]! }, { x, y }, { x: to![0]!, y: to![1]! });
  const whole = way(1).turned;
  delete glide.to;
  return Array.from({ length: length - 1 }, (_, i) => {
    const t = (i + 1) / length;
    const share = t + ease * t * (1 - t);
    const at = way(share);
    const between = pose.map((value, n) => value + (to![n]! - value) * share);
    between.splice(0, 2, at.x, at.y);
    between[4]! += at.turned - whole * share;
    return { ...glide, from: from + i + 1, pose: between };
  });
}

function poseOf(place: Place, before: Pose | null, mirror: number): Pose {
  const b = before ?? [0, 0, 1, 1, 0, 0, mirror, 0, 0, 1];
  const scale = typeof place.scale === 'number' ? [place.scale, place.scale] : place.scale;
  return [
    place.x ?? b[0]!, place.y ?? b[1]!,
    scale?.[0] ?? b[2]!, scale?.[1] ?? b[3]!,
    place.turn ?? b[4]!,
    place.skew?.[0] ?? b[5]!, place.skew ? place.skew[1] + mirror : b[6]!,
    place.pivot?.[0] ?? b[7]!, place.pivot?.[1] ?? b[8]!,
    place.alpha ?? b[9]!,
  ];
}

/** What a key leaves out goes on as before: a following child counts from the key that set its frame. */
function playOf(play: Play, since: number, before: Segment | null): Pick<Segment, 'frame' | 'follows' | 'since' | 'once'> {
  if (play.frame !== undefined) return { frame: play.frame, follows: false, since, once: false };
  if (play.follow !== undefined) return { frame: play.follow, follows: true, since, once: !!play.once };
  if (play.free || !before) return { frame: FREE, follows: false, since, once: false };
  return { frame: before.frame, follows: before.follows, since: before.since, once: before.once };
}
