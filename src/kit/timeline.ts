/**
 * A clip's definition made ready to play: for each frame the list of children that it shows, and for
 * each child its track. Built once for all instances.
 */
import type { Again, ClipDefinition, Frames, Mask, Part, Script, Span } from './definition.ts';
import type { Drawing } from './drawing.ts';
import { identity, type Matrix, setPlacement } from './matrix.ts';
import { POSE, Track } from './track.ts';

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
  /** For each frame the slots that it shows, the backmost first. Frames in a row that show the same share one list. */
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
    for (let frame = 0; frame < this.frames; frame++) {
      const list = this.slots.filter((slot) => !slot.on || slot.on(frame));
      const before = this.lists[frame - 1];
      this.lists.push(before?.length === list.length && before.every((slot, i) => slot === list[i]) ? before : list);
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
    if (!tracks) this.masksOf.set(mask, tracks = [mask].flat().map((one) => new MaskTrack(one as Mask)));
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
