/** The page's canvas: runs the ticks of all that stands on it and takes its presses. */
import { Clip } from './clip.ts';
import { Container, type DisplayObject, listening } from './display.ts';
import { identity, type Point } from './matrix.ts';
import { Painter } from './painter.ts';
import { targetIn } from './press.ts';
import { turns } from './turns.ts';
import { advanceTweens } from './tween.ts';

let ticks = 0;

/** A finger that has not stirred for so long only holds the device: another one may take its place. */
const RESTING = 400;

export class Stage extends Container {
  /** Where the pointer last was, also after a finger was lifted. */
  readonly pointer: Point = { x: 0, y: 0 };
  /** Whether buttons answer to a pointer over them. A finger is never just over something. */
  hovering = false;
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
    this.takeTurn(false);
    while (turns.freshened) {
      turns.freshened = false;
      this.takeTurn(true);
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

  /** Takes mouse, pen and one finger at a time from the page. */
  listen(element: HTMLElement): void {
    let finger: number | null = null;
    let stirred = 0;
    const at = (event: PointerEvent): [x: number, y: number] => {
      const box = element.getBoundingClientRect();
      const { width, height } = this.canvas!;
      return [
        (((event.clientX - box.left) / box.width) * width - this.x) / this.scaleX,
        (((event.clientY - box.top) / box.height) * height - this.y) / this.scaleY,
      ];
    };
    element.addEventListener('pointerdown', (event) => {
      if (finger !== null && finger !== event.pointerId && event.timeStamp - stirred < RESTING) return;
      finger = event.pointerId;
      stirred = event.timeStamp;
      element.setPointerCapture(finger);
      this.pointerDown(...at(event));
      event.preventDefault();
    });
    element.addEventListener('pointermove', (event) => {
      // A mouse also moves with no button down.
      if (finger !== event.pointerId && (finger !== null || event.buttons > 0)) return;
      stirred = event.timeStamp;
      this.pointerMove(...at(event));
    });
    element.addEventListener('pointerup', (event) => {
      if (finger !== event.pointerId) return;
      finger = null;
      this.pointerUp(...at(event));
    });
    element.addEventListener('pointercancel', (event) => {
      if (finger !== event.pointerId) return;
      finger = null;
      this.letGo(null);
    });
  }

  /** Stage points, here and below. */
  pointerDown(x: number, y: number): void {
    this.pointerMove(x, y);
    this.pressed = this.find(x, y);
    if (this.pressed instanceof Clip && this.pressed.hitArea) this.pressed.gotoAndStop(2);
    this.dispatch('press', this.pressed, x, y);
  }

  pointerUp(x: number, y: number): void {
    this.setPointer(x, y);
    const target = this.find(x, y);
    if (this.letGo(target) && target) this.dispatch('click', target, x, y);
  }

  pointerMove(x: number, y: number): void {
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
  private letGo(over: DisplayObject | null): boolean {
    const { pressed } = this;
    this.pressed = null;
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
