/** The way of one part through a clip's frames: its keys, and what lies between them. */
import { curve } from './curve.ts';
import type { Mask, Part, Place, Play } from './definition.ts';

/** The numbers that a timeline writes into a child, in this order. */
export const POSE = ['x', 'y', 'scaleX', 'scaleY', 'rotation', 'skewX', 'skewY', 'regX', 'regY', 'alpha'] as const;
export type Pose = readonly number[];
/** That of a new object. */
export const UNPLACED: Pose = [0, 0, 1, 1, 0, 0, 0, 0, 0, 1];

/** Spelt out, for a store by a varying key is slow, and every moving part comes here on every tick. */
export function writeChanges(object: Record<(typeof POSE)[number], number>, pose: Pose, written: Pose): void {
  if (pose[0] !== written[0]) object.x = pose[0]!;
  if (pose[1] !== written[1]) object.y = pose[1]!;
  if (pose[2] !== written[2]) object.scaleX = pose[2]!;
  if (pose[3] !== written[3]) object.scaleY = pose[3]!;
  if (pose[4] !== written[4]) object.rotation = pose[4]!;
  if (pose[5] !== written[5]) object.skewX = pose[5]!;
  if (pose[6] !== written[6]) object.skewY = pose[6]!;
  if (pose[7] !== written[7]) object.regX = pose[7]!;
  if (pose[8] !== written[8]) object.regY = pose[8]!;
  if (pose[9] !== written[9]) object.alpha = pose[9]!;
}

export function copyInto(kept: number[], pose: Pose): Pose {
  for (let i = 0; i < POSE.length; i++) kept[i] = pose[i]!;
  return kept;
}

export const FREE = -1;

interface Segment {
  from: number;
  pose: Pose;
  /** Where it glides to, until the next segment starts. */
  to: Pose | null;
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

function segmentsOf(part: Part | Mask): Segment[] {
  const mirror = 'mirror' in part && part.mirror ? 180 : 0;
  const first = segmentAt(0, poseOf(part, null, mirror), part as Play, null);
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
    const segment = segmentAt(frame, pose, key === 'rest' ? {} : key, last);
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
  glide.to = null;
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
    place.x ?? b[0]!,
    place.y ?? b[1]!,
    scale?.[0] ?? b[2]!,
    scale?.[1] ?? b[3]!,
    place.turn ?? b[4]!,
    place.skew?.[0] ?? b[5]!,
    place.skew ? place.skew[1] + mirror : b[6]!,
    place.pivot?.[0] ?? b[7]!,
    place.pivot?.[1] ?? b[8]!,
    place.alpha ?? b[9]!,
  ];
}

/** A level has tens of thousands: with all fields written out they take less memory. */
function segmentAt(from: number, pose: Pose, play: Play, before: Segment | null): Segment {
  const { frame, follows, since, once } = playOf(play, from, before);
  return { from, pose, to: null, length: 0, ease: 0, frame, follows, since, once };
}

/** What a key leaves out goes on as before: a following child counts from the key that set its frame. */
function playOf(play: Play, since: number, before: Segment | null): Pick<Segment, 'frame' | 'follows' | 'since' | 'once'> {
  if (play.frame !== undefined) return { frame: play.frame, follows: false, since, once: false };
  if (play.follow !== undefined) return { frame: play.follow, follows: true, since, once: !!play.once };
  if (play.free || !before) return { frame: FREE, follows: false, since, once: false };
  return before;
}
