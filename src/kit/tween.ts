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
 * the object has left the stage by then.
 */
export function tween(object: DisplayObject, steps: readonly TweenStep[], then?: () => void, options: { repeat?: boolean } = {}): Tween {
  let index = 0;
  let startedAt = present;
  let from: Record<string, number> | null = null;
  let stopped = false;
  const values = object as unknown as Record<string, number>;

  const one: Running = {
    stop() {
      stopped = true;
    },
    advance(now) {
      while (!stopped) {
        const step = steps[index];
        if (!step) break;
        const to = Object.entries(step.to ?? {}) as [string, number][];
        from ??= Object.fromEntries(to.map(([key]) => [key, values[key]!]));
        const t = step.time > 0 ? Math.min(1, (now - startedAt) / step.time) : 1;
        const share = t === 1 ? 1 : (step.ease ?? ease.linear)(t);
        for (const [key, value] of to) values[key] = from[key]! + (value - from[key]!) * share;
        if (t < 1) return true;
        startedAt += step.time;
        from = null;
        index++;
        if (index === steps.length && options.repeat) {
          index = 0;
          if (startedAt >= now) return true;
        }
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
