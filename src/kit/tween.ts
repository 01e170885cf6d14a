/** Movements in milliseconds, beside the timelines. They move on with the ticks, by real time. */
import type { DisplayObject } from './display.ts';

export type Ease = (t: number) => number;

const BACK = 1.70158;

export const ease = {
  linear: (t) => t,
  quadInOut: (t) => (t < 0.5 ? 2 * t * t : 1 - 2 * (1 - t) ** 2),
  sineOut: (t) => Math.sin((t * Math.PI) / 2),
  backIn: (t) => t * t * ((BACK + 1) * t - BACK),
  backOut: (t) => 1 - (1 - t) ** 2 * ((BACK + 1) * (1 - t) - BACK),
} satisfies Record<string, Ease>;

export interface TweenStep {
  to?: { x?: number; y?: number; scaleX?: number; scaleY?: number; rotation?: number; alpha?: number };
  /** Milliseconds. */
  time: number;
  ease?: Ease;
}

export interface Tween {
  stop(): void;
}

interface Running extends Tween {
  advance(now: number): boolean;
}

let running: Running[] = [];
let present = 0;

/**
 * Moves an object through the steps, from the values it has when each step starts. Several may run on one
 * object: the one started later writes last. `then` runs on the first tick at or after the end, also when
 * the object has left the stage by then. A tween that repeats ends with its object.
 */
export function tween(object: DisplayObject, steps: readonly TweenStep[], then?: () => void, options: { repeat?: boolean } = {}): Tween {
  const values = object as unknown as Record<string, number>;
  let index = 0;
  let startedAt = present;
  let changes: { key: string; from: number; to: number }[] | null = null;
  let stopped = false;

  const one: Running = {
    stop() {
      stopped = true;
    },
    advance(now) {
      while (!stopped && index < steps.length) {
        const { to = {}, time, ease: curve = ease.linear } = steps[index]!;
        changes ??= Object.entries(to).map(([key, value]) => ({ key, from: values[key]!, to: value }));
        const t = time > 0 ? Math.min(1, (now - startedAt) / time) : 1;
        const share = t < 1 ? curve(t) : 1;
        for (const change of changes) values[change.key] = change.from * (1 - share) + change.to * share;
        if (t < 1) return true;
        startedAt += time;
        changes = null;
        index++;
        if (options.repeat && index === steps.length && object.onDisplay) index = 0;
      }
      if (!stopped) then?.();
      return false;
    },
  };
  running.push(one);
  return one;
}

/** Nothing but time passes: `then` runs on the first tick at or after it. */
export const after = (object: DisplayObject, time: number, then: () => void): Tween => tween(object, [{ time }], then);

export function advanceTweens(now: number): void {
  present = now;
  const all = running;
  running = [];
  const going = all.filter((one) => one.advance(now));
  running = going.concat(running);
}
