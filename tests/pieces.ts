/** Looks whether a figure holds together while it moves. */
import { create } from '../src/kit/library.ts';
import { canvases } from '../src/kit/canvases.ts';
import { Stage } from '../src/kit/stage.ts';

/** How many separate pieces are drawn. */
function pieces(canvas: HTMLCanvasElement): number {
  const { width, height } = canvas;
  const { data } = canvas.getContext('2d')!.getImageData(0, 0, width, height);
  const open = new Set<number>();
  for (let i = 0; i < width * height; i++) if (data[i * 4 + 3]! > 100) open.add(i);
  const sizes: number[] = [];
  for (const start of open) {
    const way = [start];
    open.delete(start);
    for (const at of way) {
      for (const next of [at - 1, at + 1, at - width, at + width]) if (open.delete(next)) way.push(next);
    }
    sizes.push(way.length);
  }
  return sizes.filter((size) => size > 3).length;
}

/** The ticks at which more than one piece is drawn. `middle` is the height of the figure's middle in its own measure. */
export function fallsApart(body: string, { scale, middle, ticks = 13 }: { scale: number; middle: number; ticks?: number }): number[] {
  const canvas = canvases.make(240, 240);
  const stage = new Stage(canvas);
  Object.assign(stage, { x: 120, y: 120 - middle * scale, scaleX: scale, scaleY: scale });
  stage.addChild(create(body));
  const apart: number[] = [];
  for (let tick = 1; tick <= ticks; tick++) {
    stage.tick((tick * 1000) / 24);
    if (tick % 6 === 1 && pieces(canvas) !== 1) apart.push(tick);
  }
  return apart;
}
