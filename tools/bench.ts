/**
 * npm run bench: for each level the time to build it, of a tick's logic and of a draw, and beside that the
 * bare time of the same image calls from a flat list on the same canvas.
 */
import { canvases } from '../src/kit/canvases.ts';
import { Painter } from '../src/kit/painter.ts';
import type { Picture } from '../src/kit/images.ts';
import type { Matrix } from '../src/kit/matrix.ts';
import { clipNames, createClip } from '../src/kit/library.ts';
import { Stage } from '../src/kit/stage.ts';
import { startGame } from '../src/controller/flow.ts';
import { game } from '../src/controller/state.ts';
import { loadPictures } from './headless.ts';
import '../src/game.ts';

const ROUNDS = 60;

await loadPictures();
const canvas = canvases.make(1600, 960);
const stage = new Stage(canvas);
stage.scaleX = stage.scaleY = 2;
stage.addChild(createClip('Velmora'));
let now = 0;
const tick = (): void => stage.tick(now += 42);
tick();

const results: Record<string, Record<string, string>> = {};
for (const level of [1, 2, 3, 4].filter((number) => clipNames().includes(`Step${number}`))) {
  game.currentLevel = level;
  startGame();
  for (let i = 0; i < 12; i++) tick();
  results[`Level ${level}`] = measure(`Step${level}`);
  if (level > 1) continue;
  game.currentStep!.gotoAndStop('lastplay');
  results['Level 1, shop'] = measure('Step1');
}
console.table(results);

function measure(name: string): Record<string, string> {
  const [built] = time(() => createClip(name));

  const calls: [Picture, number, number, number, number, number, number, number, number, number, number, number][] = [];
  const { picture } = Painter.prototype;
  Painter.prototype.picture = function(image: Picture, m: Matrix, alpha, x, y, width, height) {
    const before = this.calls;
    picture.call(this, image, m, alpha, x, y, width, height);
    if (this.calls > before) calls.push([image, m.a, m.b, m.c, m.d, m.tx, m.ty, alpha, x, y, width, height]);
  };
  stage.draw();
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
  const logic = median(Array.from({ length: ROUNDS }, () => {
    stage.draw = () => {};
    const [took] = time(tick);
    return took;
  }));
  stage.draw = Stage.prototype.draw;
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

function median(values: number[]): number {
  return values.sort((a, b) => a - b)[values.length >> 1]!;
}
