/** In the page: times a tick now and then, each way of drawing it right after the other, so that a busy machine slows all alike. */
import type { Watcher } from '../../tests/whole-game.ts';

/** Milliseconds. */
export interface Sample {
  scene: string;
  logic: number;
  /** The tick before, in which pictures may be drawn for the first time. */
  first: number;
  changes: number;
  /** The same where nothing is in its old place. */
  allMoves: number;
  full: number;
  bare: number;
}

declare const report: (sample: Sample) => Promise<void>;

const EVERY = 47;

const context = stage.canvas!.getContext('2d')!;
const { drawChanges } = stage;
let ticks = 0;

export const watch: Watcher = (tick, scene) => {
  if (++ticks % EVERY !== 0) return void logicOf(tick);
  const first = drawing(() => stage.drawChanges());
  const logic = logicOf(tick);
  const changes = drawing(() => stage.drawChanges());
  stage.x = 0.001;
  const allMoves = drawing(() => stage.drawChanges());
  stage.x = 0;
  const bare = drawing(imageCalls());
  const full = drawing(() => stage.draw());
  return report({ scene, logic, first, changes, allMoves, full, bare });
};

function logicOf(tick: () => void): number {
  stage.drawChanges = () => {};
  const took = time(tick);
  stage.drawChanges = drawChanges;
  return took;
}

/** Those of a full repaint, from a flat list: without masks and outlines. */
function imageCalls(): () => void {
  type Call = [image: CanvasImageSource, x: number, y: number, width: number, height: number];
  const calls: [DOMMatrix, number, Call][] = [];
  Object.assign(context, { drawImage: (...call: Call) => calls.push([context.getTransform(), context.globalAlpha, call]) });
  drawing(() => stage.draw());
  Reflect.deleteProperty(context, 'drawImage');
  return () => {
    context.save();
    context.clearRect(0, 0, context.canvas.width, context.canvas.height);
    for (const [matrix, alpha, call] of calls) {
      context.setTransform(matrix);
      context.globalAlpha = alpha;
      context.drawImage(...call);
    }
    context.restore();
  };
}

/** Canvases draw late: reading a pixel makes them finish. */
const drawing = (draw: () => void): number =>
  time(() => {
    draw();
    context.getImageData(0, 0, 1, 1);
  });

function time(run: () => void): number {
  const start = performance.now();
  run();
  return performance.now() - start;
}
