/** The page's canvas: runs the ticks of all that stands on it and takes its presses. */
import { Clip } from './clip.ts';
import { Container, type DisplayObject, listening } from './display.ts';
import { identity, type Point } from './matrix.ts';
import { targetIn } from './press.ts';
import { Repainter } from './repainter.ts';
import { turns } from './turns.ts';
import { advanceTweens } from './tween.ts';

let ticks = 0;

/** A finger that stays within so many points of its place only holds the device. */
const TREMBLE = 20;

/** A finger, or the mouse button, while it is down. */
interface Finger extends Point {
  pressed: DisplayObject | null;
}

export class Stage extends Container {
  /** Where the pointer last was, also after a finger was lifted. */
  readonly pointer: Point = { x: 0, y: 0 };
  /** Whether buttons answer to a pointer over them. A finger is never just over something. */
  hovering = false;
  /** Replaced to be told of the pointer-over cursor. */
  onCursor: (hand: boolean) => void = () => {};

  private readonly painter: Repainter | null;
  private readonly fingers = new Map<number, Finger>();
  /** The finger that is the pointer: the last one to come down or to set off. */
  private leading = 0;
  private hovered: Clip | null = null;

  constructor(readonly canvas: HTMLCanvasElement | null) {
    super();
    this.painter = canvas ? new Repainter(canvas.getContext('2d')!) : null;
  }

  override get isStage(): boolean {
    return true;
  }

  /** Tweens, turns, listeners, picture: always in this order. */
  tick(time: number): void {
    advanceTweens(time);
    turns.running = ++ticks;
    this.takeTurn(false);
    while (turns.freshened) {
      turns.freshened = false;
      this.takeTurn(true);
    }
    turns.running = 0;
    for (const object of [...listening.tick]) if (object.stage === this) object.emit('tick', { time });
    this.drawChanges();
  }

  /** The whole picture, whatever the canvas holds. */
  draw(): void {
    this.painter?.forget();
    this.drawChanges();
  }

  /** The same picture, on a canvas that still holds the last one. */
  drawChanges(): void {
    if (!this.painter) return;
    this.painter.start();
    this.settle(unit);
    this.paint(this.painter, 1);
    this.painter.finish();
  }

  /** Takes mouse, pen and fingers from the page. */
  listen(element: HTMLElement): void {
    const at = (event: PointerEvent): [x: number, y: number, finger: number] => {
      const box = element.getBoundingClientRect();
      const { width, height } = this.canvas!;
      return [
        (((event.clientX - box.left) / box.width) * width - this.x) / this.scaleX,
        (((event.clientY - box.top) / box.height) * height - this.y) / this.scaleY,
        event.pointerId,
      ];
    };
    element.addEventListener('pointerdown', (event) => {
      element.setPointerCapture(event.pointerId);
      this.pointerDown(...at(event));
      event.preventDefault();
    });
    element.addEventListener('pointermove', (event) => this.pointerMove(...at(event)));
    element.addEventListener('pointerup', (event) => this.pointerUp(...at(event)));
    element.addEventListener('pointercancel', (event) => this.letGo(event.pointerId, null));
  }

  /** Stage points, here and below. Every finger presses and clicks for itself, whatever the others do. */
  pointerDown(x: number, y: number, id = 0): void {
    this.leading = id;
    this.pointerMove(x, y, id);
    const pressed = this.find(x, y);
    this.fingers.set(id, { x, y, pressed });
    if (pressed instanceof Clip && pressed.hitArea) pressed.gotoAndStop(2);
    this.dispatch('press', pressed, x, y);
  }

  pointerUp(x: number, y: number, id = 0): void {
    if (id === this.leading) this.setPointer(x, y);
    const target = this.find(x, y);
    if (this.letGo(id, target) && target) this.dispatch('click', target, x, y);
  }

  pointerMove(x: number, y: number, id = 0): void {
    const finger = this.fingers.get(id);
    if (finger) {
      if (id !== this.leading && Math.hypot(x - finger.x, y - finger.y) < TREMBLE) return;
      this.leading = id;
      Object.assign(finger, { x, y });
    }
    this.setPointer(x, y);
    // Heard over the whole stage, whatever takes presses.
    for (const object of [...listening.move]) if (object.stage === this) object.emit('move', { name: '', target: null, x, y });
    if (this.hovering) this.hover(x, y);
  }

  /** The target of a press there. */
  find(x: number, y: number): DisplayObject | null {
    return targetIn(this, x, y);
  }

  /** Ends a press, and tells whether that was over its own target. */
  private letGo(id: number, over: DisplayObject | null): boolean {
    const pressed = this.fingers.get(id)?.pressed;
    this.fingers.delete(id);
    if (pressed instanceof Clip && pressed.hitArea) pressed.gotoAndStop(over === pressed && this.hovering ? 1 : 0);
    return over === pressed;
  }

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
