/** What stands on the stage: the base of every object, and the containers that hold others. */
import type { Cast } from './cast.ts';
import type { Shadow } from './definition.ts';
import { apply, applyInverse, identity, type Matrix, multiply, type Placement, type Point, setPlacement } from './matrix.ts';
import type { Painter } from './painter.ts';
import type { Still } from './still.ts';
import { turns } from './turns.ts';

/** What listeners hear. `name` is that of the pressed target, often empty; x and y are stage points. */
export interface PointerInput {
  name: string;
  target: DisplayObject | null;
  x: number;
  y: number;
}

export interface Events {
  press: PointerInput;
  click: PointerInput;
  move: PointerInput;
  tick: { time: number };
}

/** Who listens, in the order of their first listener. */
export const listening: Readonly<Record<keyof Events, Set<DisplayObject>>> = {
  press: new Set(),
  click: new Set(),
  move: new Set(),
  tick: new Set(),
};

type Listener<K extends keyof Events> = (event: Events[K]) => void;

export abstract class DisplayObject implements Placement {
  x = 0;
  y = 0;
  scaleX = 1;
  scaleY = 1;
  rotation = 0;
  skewX = 0;
  skewY = 0;
  regX = 0;
  regY = 0;
  alpha = 1;
  /** Belongs to scripts alone: a timeline shows and takes off its children by itself. */
  visible = true;
  /** What a press reports. Empty until a script sets it; not the instance name. */
  name = '';
  mouseEnabled = true;
  parent: Container | null = null;
  /** Whether the parent's present frame shows it. */
  shown = true;
  shadow: Shadow | null = null;
  cast: Cast | null = null;
  /** Drawn once; this picture then stands in for it. */
  still: Still | null = null;
  readonly world: Matrix = identity();

  private listeners: { [K in keyof Events]?: Listener<K>[] } | null = null;

  /** Draws itself; `world` is settled and `alpha` holds that of everything around. */
  abstract paint(painter: Painter, alpha: number): void;
  /** Whether it draws a pixel at a point of its own coordinates. */
  abstract covers(x: number, y: number): boolean;

  settle(outer: Matrix): void {
    setPlacement(scratch, this);
    multiply(this.world, outer, scratch);
  }

  /** From its own coordinates to the stage's points. */
  matrix(): Matrix {
    const m = identity();
    setPlacement(m, this);
    return this.parent && !this.parent.isStage ? multiply(m, this.parent.matrix(), m) : m;
  }

  localToGlobal(x: number, y: number): Point {
    return apply(this.matrix(), x, y);
  }

  /** Whether a pixel of it is drawn at the stage point, whatever hides it from presses or lies over it. */
  hitTest(x: number, y: number): boolean {
    for (let at: DisplayObject | null = this; at; at = at.parent) if (!at.shown) return false;
    const p = applyInverse(this.matrix(), x, y);
    return p !== null && this.drawsAt(p.x, p.y);
  }

  /** As `covers`, for what is seen in its place. */
  drawsAt(x: number, y: number): boolean {
    return this.still ? this.still.covers(x, y) : this.covers(x, y);
  }

  /** Reached from the stage through what each parent shows. `visible` plays no part. */
  get onDisplay(): boolean {
    return this.stage !== null;
  }

  /** The stage that shows it, if one does. */
  get stage(): DisplayObject | null {
    for (let at: DisplayObject = this;; at = at.parent) {
      if (!at.shown) return null;
      if (!at.parent) return at.isStage ? at : null;
    }
  }

  get isStage(): boolean {
    return false;
  }

  on<K extends keyof Events>(event: K, listener: Listener<K>): void {
    const all = (this.listeners ??= {}) as Record<K, Listener<K>[] | undefined>;
    all[event] = [...(all[event] ?? []), listener];
    listening[event].add(this);
  }

  off<K extends keyof Events>(event: K, listener?: Listener<K>): void {
    const all = this.listeners as Record<K, Listener<K>[] | undefined> | null;
    if (!all?.[event]) return;
    all[event] = listener ? all[event].filter((l) => l !== listener) : undefined;
    if (!all[event]?.length) listening[event].delete(this);
  }

  emit<K extends keyof Events>(event: K, detail: Events[K]): void {
    const all = this.listeners as Record<K, Listener<K>[] | undefined> | null;
    // A listener may add and remove others: new ones don't hear this event, removed ones neither.
    for (const listener of all?.[event] ?? []) if (all![event]?.includes(listener)) listener(detail);
  }
}

export class Container extends DisplayObject {
  /** What is on display now, the backmost first. Each change makes a new list, so that nobody loses his place in the old one. */
  children: readonly DisplayObject[] = [];
  /** Off: pressed as a whole, and a press reports this container. */
  mouseChildren = true;

  addChild<T extends DisplayObject>(child: T): T {
    child.parent?.removeChild(child);
    child.parent = this;
    child.shown = true;
    this.children = [...this.children, child];
    turns.freshened = true;
    return child;
  }

  removeChild(child: DisplayObject): void {
    if (!this.children.includes(child)) return;
    this.children = this.children.filter((one) => one !== child);
    child.parent = null;
    turns.departures++;
  }

  /**
   * One turn for every clip on display inside; a late one is for fresh clips alone. Any script may send any
   * clip away, this one too: then what is left inside has no turn.
   */
  takeTurn(late: boolean): void {
    for (const child of this.children) {
      if (!(child instanceof Container) || !child.shown || child.parent !== this) continue;
      const { departures } = turns;
      child.takeTurn(late);
      if (departures !== turns.departures && !this.onDisplay) return;
    }
  }

  paint(painter: Painter, alpha: number): void {
    for (const child of this.children) painter.draw(child, this.world, alpha);
  }

  covers(x: number, y: number): boolean {
    return this.children.some((child, i) => child.visible && child.alpha > 0 && this.reveals(i, x, y) && childDrawsAt(child, x, y));
  }

  /** Whether a mask leaves this point of the i-th child to be seen. */
  reveals(_i: number, _x: number, _y: number): boolean {
    return true;
  }
}

const scratch = identity();

function childDrawsAt(child: DisplayObject, x: number, y: number): boolean {
  setPlacement(scratch, child);
  const p = applyInverse(scratch, x, y);
  return p !== null && child.drawsAt(p.x, p.y);
}
