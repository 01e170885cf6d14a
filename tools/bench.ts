/**
 * npm run bench: for each level the time to build it, of a tick's logic and of a draw, and beside that the
 * bare time of the same image calls from a flat list on the same canvas.
 */
import { canvases, Painter } from '../src/kit/painter.ts';
import type { Picture } from '../src/kit/images.ts';
import type { Matrix } from '../src/kit/matrix.ts';
import { Clip } from '../src/kit/clip.ts';
import { clipNames, createClip } from '../src/kit/library.ts';
import { Stage } from '../src/kit/stage.ts';
import { loadPictures } from './headless.ts';
import '../src/game.ts';

const ROUNDS = 60;

await loadPictures();
const levels = ['Step1', 'Step2', 'Step3', 'Step4'].filter((name) => clipNames().includes(name));
console.table(Object.fromEntries(levels.map((name) => [name, measure(name)])));

function measure(name: string): Record<string, string> {
  createClip(name); // the timelines, which all instances share
  const [built, clip] = time(() => createClip(name));
  const canvas = canvases.make(1600, 960);
  const stage = new Stage(canvas);
  stage.scaleX = stage.scaleY = 2;
  stage.addChild(clip);
  clip.stop();
  for (const key of Object.values(clip.children)) if (key instanceof Clip) key.stop();

  const calls: [Picture, number, number, number, number, number, number, number, number, number, number, number][] = [];
  const { picture } = Painter.prototype;
  Painter.prototype.picture = function (image: Picture, m: Matrix, alpha, x, y, width, height) {
    const before = this.calls;
    picture.call(this, image, m, alpha, x, y, width, height);
    if (this.calls > before) calls.push([image, m.a, m.b, m.c, m.d, m.tx, m.ty, alpha, x, y, width, height]);
  };
  stage.tick(0);
  Painter.prototype.picture = picture;

  const context = canvas.getContext('2d')!;
  const bare = (): void => {
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.clearRect(0, 0, canvas.width, canvas.height);
    for (const [image, a, b, c, d, tx, ty, alpha, x, y, width, height] of calls) {
      context.setTransform(a, b, c, d, tx, ty);
      context.globalAlpha = alpha;
      context.drawImage(image as CanvasImageSource, x, y, width, height);
    }
    flush(context);
  };
  const draw = (): void => {
    stage.draw();
    flush(context);
  };
  // In turn, so that a busy machine slows both alike.
  const rounds = Array.from({ length: ROUNDS }, () => [time(draw)[0], time(bare)[0]] as const);
  const silent = new Stage(null);
  silent.addChild(clip);
  let now = 0;
  const logic = median(Array.from({ length: ROUNDS }, () => time(() => silent.tick((now += 42)))[0]));
  const drawing = median(rounds.map(([one]) => one));
  const flat = median(rounds.map(([, other]) => other));
  return {
    'build ms': built.toFixed(1),
    'logic ms': logic.toFixed(2),
    'draw ms': drawing.toFixed(2),
    'bare ms': flat.toFixed(2),
    'draw / bare': (drawing / flat).toFixed(2),
    'logic / draw': (logic / drawing).toFixed(2),
    pictures: String(calls.length),
  };
}

/** Canvases draw late: reading a pixel makes them finish. */
function flush(context: CanvasRenderingContext2D): void {
  context.getImageData(0, 0, 1, 1);
}

function time<T>(run: () => T): [number, T] {
  const start = performance.now();
  const result = run();
  return [performance.now() - start, result];
}

const median = (values: number[]): number => values.sort((a, b) => a - b)[values.length >> 1]!;
