/**
 * A clip: children on a timeline, with labels and scripts.
 *
 * On each tick every clip on display has one turn, parents first. A clip that has just come on display
 * is fresh: its first turn runs the script of frame 0 (if that is still due) and leaves it there; later
 * turns move it on a frame. So a body shown by a script reaches frame n exactly n ticks later.
 */
import { Container, DisplayObject } from './display.ts';
import { build } from './library.ts';
import { applyInverse, identity, setPlacement } from './matrix.ts';
import { sketchpad, type Painter } from './painter.ts';
import { FREE, POSE, UNPLACED, type MaskTrack, type Pose, type Slot, type Timeline } from './timeline.ts';

/** What all clips of one stage share while a tick runs. */
export const turns = {
  /** The number of the tick whose turns run now; 0 at any other time. */
  running: 0,
  /** A clip has become fresh since it was last looked for late starts. */
  freshened: true,
  /** Counts each time something leaves the display. */
  departures: 0,
  /** The clip whose script runs. */
  script: null as Clip | null,
};

interface Child {
  object: DisplayObject;
  /** What the timeline last wrote. It writes a value again only when that value changes. */
  written: Pose;
  /** Keeps that, for children that move. */
  moving: number[] | null;
}

export class Clip extends Container {
  currentFrame = 0;
  playing = true;

  /** On its own clock; else its parent gives it its frames, and its scripts rest. */
  private free = true;
  /** A button's own hit area, never drawn. */
  hitArea: Clip | null = null;
  private fresh = true;
  private due = true;
  private movedAt = 0;
  /** It sent itself to frame 0 to play after it had left the display: that script has run. */
  private primed = false;
  private list: readonly Slot[] = [];
  private readonly parts: Child[] = [];
  private readonly added: DisplayObject[] = [];

  constructor(readonly timeline: Timeline, readonly symbol = '') {
    super();
    for (const part of timeline.children) {
      const object = build(part);
      object.parent = this;
      object.shown = false;
      this.parts.push({ object, written: UNPLACED, moving: null });
      if (part.name) (this as unknown as Record<string, DisplayObject>)[part.name] = object;
    }
    if (timeline.frames > 0) this.place(0);
  }

  get currentLabel(): string | null {
    return this.timeline.label(this.currentFrame);
  }

  get totalFrames(): number {
    return this.timeline.frames;
  }

  /** An unknown label or frame changes nothing. */
  gotoAndStop(target: number | string): void {
    this.goto(target, false);
  }

  gotoAndPlay(target: number | string): void {
    this.goto(target, true);
  }

  play(): void {
    this.playing = true;
    this.movedAt = turns.running;
  }

  stop(): void {
    this.playing = false;
  }

  /** Code's own children lie on top and stay through all frames. */
  override addChild<T extends DisplayObject>(child: T): T {
    super.addChild(child);
    this.added.push(child);
    turns.freshened = true;
    return child;
  }

  override removeChild(child: DisplayObject): void {
    const at = this.added.indexOf(child);
    if (at < 0) return;
    this.added.splice(at, 1);
    super.removeChild(child);
    turns.departures++;
  }

  /** One turn of this clip and of all on display inside it. */
  takeTurn(): void {
    const { departures } = turns;
    if (this.free) {
      if (this.fresh) this.start();
      else if (this.playing && this.movedAt !== turns.running && this.timeline.frames > 1) {
        this.enter((this.currentFrame + 1) % this.timeline.frames);
      }
    }
    if (departures === turns.departures || this.onDisplay) this.visit((clip) => clip.takeTurn());
  }

  /** First turns for clips that a script has shown after their place in the round had passed. */
  startLate(): void {
    const { departures } = turns;
    if (this.free && this.fresh) this.start();
    if (departures === turns.departures || this.onDisplay) this.visit((clip) => clip.startLate());
  }

  /** Visits the clips on display, as long as this one is: any script may send any clip away. */
  private visit(act: (clip: Clip) => void): void {
    const { children } = this;
    for (const child of children) {
      if (!(child instanceof Clip) || !child.shown || child.parent !== this) continue;
      const { departures } = turns;
      act(child);
      if (departures !== turns.departures && !this.onDisplay) return;
    }
  }

  private start(): void {
    this.fresh = false;
    if (!this.due) return;
    this.due = false;
    this.runScript();
  }

  private runScript(): void {
    const script = this.timeline.scripts[this.currentFrame];
    if (!script || !this.free) return;
    const outer = turns.script;
    turns.script = this;
    try {
      script(this);
    } finally {
      turns.script = outer;
    }
  }

  private goto(target: number | string, play: boolean): void {
    const frame = this.timeline.frame(target);
    if (frame === undefined) return;
    this.playing = play;
    this.movedAt = turns.running;
    this.primed = play && frame === 0 && turns.script === this && !this.onDisplay;
    if (frame !== this.currentFrame) {
      this.fresh = this.due = false;
      this.enter(frame);
    } else if (this.due) {
      this.fresh = this.due = false;
      this.runScript();
    }
  }

  private enter(frame: number): void {
    this.place(frame);
    this.runScript();
  }

  /** Frame 0 again, as if new. What is inside goes on where it was if both frames show it. */
  private restart(): void {
    this.due = !(this.primed && this.currentFrame === 0);
    this.primed = false;
    this.fresh = true;
    // A button stands on the frame of its state.
    this.playing = !this.hitArea;
    turns.freshened = true;
    if (this.currentFrame !== 0) this.place(0);
  }

  private lead(frame: number, once: boolean): void {
    this.free = this.fresh = this.due = false;
    const { frames } = this.timeline;
    if (frames === 0) return;
    const shown = once ? Math.min(frame, frames - 1) : frame % frames;
    if (shown !== this.currentFrame) this.place(shown);
  }

  private release(): void {
    this.free = this.playing = true;
    this.movedAt = turns.running;
  }

  private place(frame: number): void {
    this.currentFrame = frame;
    const list = this.timeline.lists[frame]!;
    const before = this.list;
    if (list !== before) {
      this.list = list;
      for (const slot of before) if (!list.some((other) => other.child === slot.child)) this.parts[slot.child]!.object.shown = false;
      this.children = list.map((slot) => this.parts[slot.child]!.object).concat(this.added);
      if (before.length > 0) turns.departures++;
    }
    for (const slot of list) this.write(slot, frame);
  }

  private write(slot: Slot, frame: number): void {
    const child = this.parts[slot.child]!;
    const { object } = child;
    const segment = slot.track.segment(frame);
    const pose = slot.track.pose(segment, frame);
    const { written } = child;
    if (pose !== written) {
      for (let i = 0; i < POSE.length; i++) if (pose[i] !== written[i]) object[POSE[i]!] = pose[i]!;
      child.written = pose === segment.pose ? pose : Object.assign((child.moving ??= []), pose);
    }
    const arrives = !object.shown;
    object.shown = true;
    if (!(object instanceof Clip)) return;
    if (segment.frame !== FREE) object.lead(segment.follows ? segment.frame + frame - segment.since : segment.frame, segment.once);
    else if (arrives) {
      object.free = true;
      object.restart();
    } else if (!object.free) object.release();
  }

  override paint(painter: Painter, alpha: number): void {
    const { children, list, world } = this;
    let open: readonly MaskTrack[] | null = null;
    for (let i = 0; i < children.length; i++) {
      const masks = i < list.length ? list[i]!.masks : null;
      if (masks !== open) {
        if (open) painter.unclip();
        open = masks && painter.clip(masks, this.currentFrame, world) ? masks : null;
      }
      painter.draw(children[i]!, world, alpha);
    }
    if (open) painter.unclip();
  }

  override reveals(i: number, x: number, y: number): boolean {
    const masks = i < this.list.length ? this.list[i]!.masks : null;
    const active = masks?.filter((mask) => !mask.on || mask.on(this.currentFrame)) ?? [];
    return active.length === 0 || active.some((mask) => {
      setPlacement(scratch, mask.placement(this.currentFrame));
      const p = applyInverse(scratch, x, y);
      return p !== null && mask.drawing.hit(sketchpad(), p.x, p.y);
    });
  }
}

const scratch = identity();
