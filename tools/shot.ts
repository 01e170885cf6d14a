/**
 * Draws a symbol into a picture file, at one or several moments side by side.
 *
 *   npm run shot -- SYMBOL [frame or label, ...] [--ticks 0,6,12] [--scale 2] [--size 800x480] [--out shot.png]
 *
 * Without a frame the clip plays from its start. `--ticks` are the moments to show after going there.
 * `--size` shows the stage as a child sees it; otherwise the picture is cut to what is drawn.
 */
import { mkdirSync } from 'node:fs';
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';
import sharp from 'sharp';
import '../src/game.ts';
import { type Box, noBox, union } from '../src/kit/box.ts';
import { canvases } from '../src/kit/canvases.ts';
import { Clip } from '../src/kit/clip.ts';
import { images } from '../src/kit/images.ts';
import { timelineOf } from '../src/kit/library.ts';
import type { Stage } from '../src/kit/stage.ts';
import { assets } from './build.ts';
import { drawnPixels, newCamera } from './camera.ts';
import { contactSheet, type Photo } from './contact-sheet.ts';
import { loadPictures } from './headless.ts';
import { createAlone } from './symbol.ts';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    ticks: { type: 'string', default: '1' },
    scale: { type: 'string', default: '2' },
    size: { type: 'string' },
    out: { type: 'string', short: 'o', default: '.cache/shot.png' },
  },
});
const [symbol, ...words] = positionals;
if (!symbol) refuse('npm run shot -- SYMBOL [frame or label, ...] [--ticks 0,6,12] [--scale 2] [--size 800x480] [--out shot.png]');
const targets = words.map((word) => (/^\d+$/.test(word) ? Number(word) : word));
const timeline = timelineOf(symbol);
for (const target of targets) {
  if (!timeline || timeline.frame(target) !== undefined) continue;
  refuse(`${symbol} has no frame ${target}, only ${[`0 to ${timeline.frames - 1}`, ...Object.keys(timeline.labels)].join(', ')}`);
}

function refuse(why: string): never {
  console.error(why);
  process.exit(1);
}

/** Points around the symbol's origin, within which it is looked for. */
const REACH = 600;
const scale = Number(values.scale);
const [width = 2 * REACH * scale, height = width] = values.size?.split('x').map((points) => Number(points) * scale) ?? [];
const origin = values.size ? 0 : REACH * scale;
await assets();
await loadPictures();
if (!timeline && !images[symbol]) refuse(`${symbol} is neither a picture in art/list.ts nor a clip that src/game.ts reaches`);

interface Shot extends Photo {
  box: Box;
}

const shots = (targets.length ? targets : [undefined]).flatMap((target) => moments(target, values.ticks.split(',').map(Number)));
const drawn = shots.map((shot) => shot.box).reduce(union);
await save(shots, values.size ? { left: 0, top: 0, right: width, bottom: height } : widened(drawn, 4));

/** An act ends by handing the story on to its level, which is not there: that script fails, and the pictures are taken all the same. */
function alone(tick: number, action: () => void): void {
  try {
    action();
  } catch (error) {
    console.warn(`At +${tick} a script fails. If it needs its level, npm run film shows what follows. (${error})`);
  }
}

function moments(target: string | number | undefined, ticks: number[]): Shot[] {
  const stage = newCamera({ width, height, x: origin, y: origin, scale });
  const object = stage.addChild(createAlone(symbol!));
  if (object instanceof Clip && target !== undefined) alone(0, () => object.gotoAndStop(target));
  const result: Shot[] = [];
  for (let tick = 0; tick <= Math.max(...ticks); tick++) {
    if (tick > 0) alone(tick, () => stage.tick((tick * 1000) / 24));
    if (!ticks.includes(tick)) continue;
    stage.draw();
    const copy = canvases.make(width, height);
    copy.getContext('2d')!.drawImage(stage.canvas!, 0, 0);
    result.push({ caption: `${target ?? ''} ${ticks.length > 1 ? `+${tick}` : ''}`.trim(), canvas: copy, box: drawnBox(stage) });
  }
  return result;
}

function widened({ left, top, right, bottom }: Box, by: number): Box {
  return { left: left - by, top: top - by, right: right + by, bottom: bottom + by };
}

/** Where nothing is drawn, a little around the origin. */
function drawnBox(stage: Stage): Box {
  const row = stage.canvas!.width;
  const at = (x: number, y: number): Box => ({ left: x, top: y, right: x, bottom: y });
  const pixels = drawnPixels(stage);
  if (!pixels.length) return widened(at(origin, origin), 20);
  return pixels.reduce((box, pixel) => union(box, at(pixel % row, Math.floor(pixel / row))), noBox());
}

async function save(all: Shot[], box: Box): Promise<void> {
  const tallness = (box.bottom - box.top) / (box.right - box.left);
  const columns = Math.max(1, Math.round(Math.sqrt(all.length * tallness * 1.6)));
  mkdirSync(dirname(values.out), { recursive: true });
  await sharp(contactSheet(all, box, columns)).toFile(values.out);
  console.log(values.out);
}
