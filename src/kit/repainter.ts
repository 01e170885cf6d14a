/**
 * Paints only what has changed. It notes a picture's calls instead of making them and holds them against those of
 * the picture before. Where they differ it wipes the canvas, and makes the calls that reach there.
 */
import { area, type Box, noBox, overlap, sameBox, setAround, union } from './box.ts';
import type { Drawing } from './drawing.ts';
import type { Picture } from './images.ts';
import { identity, type Matrix, sameMatrix } from './matrix.ts';
import { Painter } from './painter.ts';

/** Pixels around a thing that its soft edge may touch. */
const EDGE = 2;
/** One more box to paint costs about as much as so many pixels. */
const BOX_COST = 4000;

class Call {
  kind: 'picture' | 'drawing' | 'clip' | 'unclip' = 'picture';
  of: Picture | Drawing | null = null;
  alpha = 1;
  readonly matrix = identity();
  /** Its rectangle, in its own coordinates. */
  x = 0;
  y = 0;
  width = 0;
  height = 0;
  /** The whole pixels that it can touch. */
  readonly box = noBox();

  equals(other: Call): boolean {
    if (this.of !== other.of || this.kind !== other.kind || this.alpha !== other.alpha) return false;
    return this.x === other.x && this.y === other.y && sameMatrix(this.matrix, other.matrix) && sameBox(this.box, other.box);
  }
}

export class Repainter extends Painter {
  /** This picture's calls and the last one's. The two lists take turns, so that their calls are made only once. */
  private calls: Call[] = [];
  private before: Call[] = [];
  private count = 0;
  private countBefore = 0;
  private readonly masks: Call[] = [];
  private whole = noBox();
  private changed: Box[] = [];

  /** The canvas no longer holds the last picture. */
  forget(): void {
    this.whole = noBox();
  }

  /** Begins to note a picture. */
  start(): void {
    [this.before, this.calls] = [this.calls, this.before];
    this.countBefore = this.count;
    this.count = 0;
    this.changed.length = this.masks.length = 0;
    const { width, height } = this.context.canvas;
    if (width !== this.whole.right || height !== this.whole.bottom)
      this.changed.push(this.whole = { left: 0, top: 0, right: width, bottom: height });
  }

  override picture(picture: Picture, m: Matrix, alpha: number, x: number, y: number, width: number, height: number): void {
    this.note('picture', picture, m, alpha, x, y, width, height);
  }

  override drawing(drawing: Drawing, m: Matrix, alpha: number): void {
    if (drawing.isSeen) this.noteOutline('drawing', drawing, m, alpha);
  }

  override clip(outline: Drawing, m: Matrix): void {
    this.masks.push(this.noteOutline('clip', outline, m, 1));
  }

  /** With the box of its `clip`: both are made, or neither and nothing between them. */
  override unclip(): void {
    const { of, matrix } = this.masks.pop()!;
    this.noteOutline('unclip', of as Drawing, matrix, 1);
  }

  /** Brings the canvas up to date with the calls since `start`. */
  finish(): void {
    this.compare();
    const isMost = this.changed.reduce((sum, box) => sum + area(box) + BOX_COST, 0) >= area(this.whole);
    if (isMost) this.paintIn(this.whole);
    else for (const box of this.changed) this.paintIn(box);
  }

  private noteOutline(kind: Call['kind'], drawing: Drawing, m: Matrix, alpha: number): Call {
    const { left, top, right, bottom } = drawing.box;
    return this.note(kind, drawing, m, alpha, left, top, right - left, bottom - top);
  }

  private note(kind: Call['kind'], of: Call['of'], m: Matrix, alpha: number, x: number, y: number, width: number, height: number): Call {
    const call = (this.calls[this.count++] ??= new Call());
    call.kind = kind;
    call.of = of;
    call.alpha = alpha;
    call.x = x;
    call.y = y;
    call.width = width;
    call.height = height;
    Object.assign(call.matrix, m);
    const box = setAround(call.box, m, x, y, width, height);
    const within = this.masks.at(-1)?.box ?? this.whole;
    box.left = Math.max(within.left, Math.floor(box.left) - EDGE);
    box.top = Math.max(within.top, Math.floor(box.top) - EDGE);
    box.right = Math.min(within.right, Math.ceil(box.right) + EDGE);
    box.bottom = Math.min(within.bottom, Math.ceil(box.bottom) + EDGE);
    if (!(box.left < box.right && box.top < box.bottom)) box.right = box.bottom = -Infinity;
    return call;
  }

  /** Calls that both pictures have in the same order change nothing. All others do, those that are gone too. */
  private compare(): void {
    const { calls, before, countBefore } = this;
    let next = 0;
    for (let i = 0; i < this.count; i++) {
      let same = next;
      while (same < countBefore && !calls[i]!.equals(before[same]!)) same++;
      if (same === countBefore) this.change(calls[i]!.box);
      else {
        while (next < same) this.change(before[next++]!.box);
        next++;
      }
    }
    while (next < countBefore) this.change(before[next++]!.box);
  }

  /** Boxes are joined wherever one is cheaper to paint than two. */
  private change(box: Box): void {
    if (!overlap(box, this.whole)) return;
    const near = this.changed.findIndex((other) => area(union(box, other)) <= area(box) + area(other) + BOX_COST);
    if (near < 0) this.changed.push(box);
    else this.change(union(box, this.changed.splice(near, 1)[0]!));
  }

  private paintIn(box: Box): void {
    const { context } = this;
    const place = [box.left, box.top, box.right - box.left, box.bottom - box.top] as const;
    context.save();
    context.resetTransform();
    if (box !== this.whole) {
      context.beginPath();
      context.rect(...place);
      context.clip();
    }
    context.clearRect(...place);
    for (let i = 0; i < this.count; i++) {
      const { kind, of, matrix, alpha, x, y, width, height, box: reach } = this.calls[i]!;
      if (!overlap(reach, box)) continue;
      if (kind === 'picture') super.picture(of as Picture, matrix, alpha, x, y, width, height);
      else if (kind === 'drawing') super.drawing(of as Drawing, matrix, alpha);
      else if (kind === 'clip') super.clip(of as Drawing, matrix);
      else super.unclip();
    }
    context.restore();
  }
}
