/**
 * A clip: children on a timeline, with labels and scripts.
 *
 * On each tick every clip on display has one turn, parents first. A clip that has just come on display
 * is fresh: its first turn runs the script of frame 0 (if that is still due) and leaves it there; later
 * turns move it on a frame. So a body shown by a script reaches frame n exactly n ticks later.
 */
import { Container, DisplayObject } from './display.ts';
import { build } from './library.ts';
import { applyInverse, identity, multiply } from './matrix.ts';
import type { Painter } from './painter.ts';
import { slips } from './slips.ts';
import type { MaskTrack, Slot, Timeline } from './timeline.ts';
import { copyInto, FREE, type Pose, UNPLACED, writeChanges } from './track.ts';
import { turns } from './turns.ts';

interface Child {
  object: DisplayObject;
  /** What the timeline last wrote. It writes a value again only when that value changes. */
  written: Pose;
  /** Keeps that, for children that move. */
  moving: number[] | null;
}

const scratch = identity();

export class Clip extends Container {
  currentFrame = 0;
  playing = true;

  /** On its own clock; else its parent gives it its frames, and its scripts rest. */
  private free = true;
  /** A button's own hit area, never drawn. */
  hitArea: Clip | null = null;
  /** No turn yet since it was built or came back on display. */
  private fresh = true;
  /** The script of its frame 0 is still to run. */
  private due = true;
  /** The tick in whose turns it was told to go or play: it moves on with the next one. */
  private movedAt = 0;
  /** It sent itself to frame 0 to play after it had left the display: that script has run. */
  private primed = false;
  /** Those without a name are built when they are first shown: nobody can reach them before, and most never are. */
  private readonly parts: (Child | undefined)[];
  /** Those of the parts that the present frame shows. They come first among the children. */
  private list: readonly Slot[] = [];

  constructor(readonly timeline: Timeline, readonly symbol = '') {
    super();
    this.parts = new Array(timeline.children.length);
    timeline.children.forEach(({ name }, index) => {
      if (name) (this as unknown as Record<string, DisplayObject>)[name] = this.part(index).object;
    });
    if (timeline.frames > 0) this.place(0);
  }

  get currentLabel(): string | null {
    return this.timeline.labelAt[this.currentFrame] ?? null;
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

  /** What the timeline shows is not for code to remove. */
  override removeChild(child: DisplayObject): void {
    if (this.children.indexOf(child) >= this.list.length) super.removeChild(child);
  }

  override takeTurn(late: boolean): void {
    const { departures } = turns;
    if (this.free) {
      if (this.fresh) this.start();
      else if (!late && this.playing && this.movedAt !== turns.running && this.timeline.frames > 1) {
        this.enter((this.currentFrame + 1) % this.timeline.frames);
      }
    }
    if (departures === turns.departures || this.onDisplay) super.takeTurn(late);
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
    if (frame === undefined) return slips.report?.(`${this.symbol} has no frame ${JSON.stringify(target)}`);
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

  /** Gives a held or following clip its frame. */
  lead(frame: number, once = false): void {
    this.free = this.fresh = this.due = false;
    const { frames } = this.timeline;
    if (frames === 0) return;
    const shown = once ? Math.min(frame, frames - 1) : frame % frames;
    if (shown !== this.currentFrame) this.place(shown);
  }

  /** A held clip goes on by itself, from the frame that it was given. */
  private release(): void {
    this.free = this.playing = true;
    this.movedAt = turns.running;
  }

  private part(index: number): Child {
    const known = this.parts[index];
    if (known) return known;
    const object = build(this.timeline.children[index]!);
    object.parent = this;
    object.shown = false;
    return (this.parts[index] = { object, written: UNPLACED, moving: null });
  }

  private place(frame: number): void {
    this.currentFrame = frame;
    const list = this.timeline.lists[frame]!;
    const before = this.list;
    if (list !== before) {
      // Code's own children lie on top and stay through all frames.
      const added = this.children.slice(before.length);
      this.list = list;
      this.children = list.map((slot) => this.part(slot.child).object).concat(added);
      for (const { child } of before) if (!list.some((slot) => slot.child === child)) this.part(child).object.shown = false;
      if (before.length > 0) turns.departures++;
    }
    for (const slot of list) this.write(slot, frame);
  }

  private write(slot: Slot, frame: number): void {
    const child = this.part(slot.child);
    const { object } = child;
    const segment = slot.track.segment(frame);
    const pose = slot.track.pose(segment, frame);
    const { written } = child;
    if (pose !== written) {
      writeChanges(object, pose, written);
      child.written = pose === segment.pose ? pose : copyInto(child.moving ??= [...UNPLACED], pose);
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
    const { children, world } = this;
    let open: MaskTrack | null = null;
    for (let i = 0; i < children.length; i++) {
      const mask = this.maskOf(i);
      if (mask !== open) {
        if (open) painter.unclip();
        if (mask) painter.clip(mask.drawing, multiply(scratch, world, mask.matrix(this.currentFrame)));
        open = mask;
      }
      painter.draw(children[i]!, world, alpha);
    }
    if (open) painter.unclip();
  }

  override reveals(i: number, x: number, y: number): boolean {
    const mask = this.maskOf(i);
    if (!mask) return true;
    const p = applyInverse(mask.matrix(this.currentFrame), x, y);
    return p !== null && mask.drawing.hit(p.x, p.y);
  }

  /** What clips the i-th child on this frame. */
  private maskOf(i: number): MaskTrack | null {
    const masks = this.list[i]?.masks;
    return masks?.find(({ on }) => !on || on(this.currentFrame)) ?? null;
  }
}
