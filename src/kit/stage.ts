/** The page's canvas: runs the ticks of all that stands on it and takes its presses. */
import { Clip, turns } from './clip.ts';
import { Container, listening, type DisplayObject } from './display.ts';
import { applyInverse, identity, setPlacement, type Point } from './matrix.ts';
import { Painter } from './painter.ts';
import { advanceTweens } from './tween.ts';

let ticks = 0;

export class Stage extends Container {
  /** Where the pointer last was, also after a finger was lifted. */
  readonly pointer: Point = { x: 0, y: 0 };
  /** Replaced to be told of the pointer-over cursor. */
  onCursor: (hand: boolean) => void = () => {};

  private readonly painter: Painter | null;
  private pressed: DisplayObject | null = null;
  private hovered: Clip | null = null;

  constructor(readonly canvas: HTMLCanvasElement | null) {
    super();
    this.painter = canvas ? new Painter(canvas.getContext('2d')!) : null;
  }

  override get isStage(): boolean {
    return true;
  }

  /** Tweens, turns, listeners, picture: always in this order. */
  tick(time: number): void {
    advanceTweens(time);
    turns.running = ++ticks;
    for (const child of [...this.children]) if (child instanceof Clip) child.takeTurn();
    while (turns.freshened) {
      turns.freshened = false;
      for (const child of [...this.children]) if (child instanceof Clip) child.startLate();
    }
    turns.running = 0;
    for (const object of [...listening.tick]) if (object.stage === this) object.emit('tick', { time });
    this.draw();
  }

  draw(): void {
    if (!this.painter) return;
    this.painter.start();
    this.settle(unit);
    this.paint(this.painter, 1);
  }

  /** Things drawn in the last picture. */
  get drawCalls(): number {
    return this.painter?.calls ?? 0;
  }

  /** Takes mouse, pen and one finger at a time from the page. */
  listen(element: HTMLElement): void {
    let finger: number | null = null;
    const point = (event: PointerEvent): Point => {
      const box = element.getBoundingClientRect();
      const pixels = { x: ((event.clientX - box.left) / box.width) * this.canvas!.width, y: ((event.clientY - box.top) / box.height) * this.canvas!.height };
      return { x: (pixels.x - this.x) / this.scaleX, y: (pixels.y - this.y) / this.scaleY };
    };
    element.addEventListener('pointerdown', (event) => {
      if (finger !== null && finger !== event.pointerId) return;
      finger = event.pointerId;
      element.setPointerCapture(event.pointerId);
      const { x, y } = point(event);
      this.pointerDown(x, y);
      event.preventDefault();
    });
    element.addEventListener('pointermove', (event) => {
      if (finger !== null && finger !== event.pointerId) return;
      const { x, y } = point(event);
      this.pointerMove(x, y);
    });
    const end = (event: PointerEvent): void => {
      if (finger !== event.pointerId) return;
      finger = null;
      const { x, y } = point(event);
      this.pointerUp(x, y);
    };
    element.addEventListener('pointerup', end);
    element.addEventListener('pointercancel', end);
  }

  /** Stage points, here and below. */
  pointerDown(x: number, y: number): void {
    this.pointerMove(x, y);
    this.pressed = this.find(x, y);
    if (this.pressed instanceof Clip && this.pressed.hitArea) this.pressed.gotoAndStop(2);
    this.dispatch('press', this.pressed, x, y);
  }

  pointerUp(x: number, y: number): void {
    const target = this.find(x, y);
    const { pressed } = this;
    this.pressed = null;
    this.setPointer(x, y);
    if (pressed instanceof Clip && pressed.hitArea) pressed.gotoAndStop(target === pressed && this.hovering ? 1 : 0);
    if (target && target === pressed) this.dispatch('click', target, x, y);
  }

  pointerMove(x: number, y: number): void {
    this.setPointer(x, y);
    // Heard over the whole stage, whatever takes presses.
    for (const object of [...listening.move]) if (object.stage === this) object.emit('move', { name: '', target: null, x, y });
    if (this.hovering) this.hover(x, y);
  }

  /** The target of a press there: the topmost part drawn, or the outermost clip around it that is pressed as a whole. */
  find(x: number, y: number): DisplayObject | null {
    return findIn(this, x, y);
  }

  /** Only pages with a mouse care for pointer-over. */
  hovering = false;

  private hover(x: number, y: number): void {
    const target = this.find(x, y);
    const over = target instanceof Clip && target.hitArea ? target : null;
    if (over === this.hovered) return;
    this.hovered?.gotoAndStop(0);
    over?.gotoAndStop(1);
    this.hovered = over;
    this.onCursor(over !== null);
  }

  private setPointer(x: number, y: number): void {
    this.pointer.x = x;
    this.pointer.y = y;
  }

  private dispatch(event: 'press' | 'click', target: DisplayObject | null, x: number, y: number): void {
    const detail = { name: target?.name ?? '', target, x, y };
    const road: DisplayObject[] = [];
    for (let at = target; at; at = at.parent) road.push(at);
    for (const at of road) at.emit(event, detail);
  }
}

const unit = identity();

const local = identity();

function findIn(container: Container, x: number, y: number): DisplayObject | null {
  for (let i = container.children.length - 1; i >= 0; i--) {
    const child = container.children[i]!;
    if (!child.visible || child.alpha <= 0 || !child.mouseEnabled) continue;
    if (!container.reveals(i, x, y)) continue;
    setPlacement(local, child);
    const p = applyInverse(local, x, y);
    if (!p) continue;
    if (child instanceof Clip && child.hitArea) {
      if (child.hitArea.covers(p.x, p.y)) return child;
    } else if (child instanceof Container && !child.still) {
      const found = findIn(child, p.x, p.y);
      if (found) return child.mouseChildren ? found : child;
    } else if (child.drawsAt(p.x, p.y)) return child;
  }
  return null;
}

