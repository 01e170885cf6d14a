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
import { assets } from './build.ts';
import { type Box, contactSheet, type Photo } from './contact-sheet.ts';
import { loadPictures } from './headless.ts';
import sharp from 'sharp';
import { Clip } from '../src/kit/clip.ts';
import { canvases } from '../src/kit/canvases.ts';
import { images } from '../src/kit/images.ts';
import { timelineOf } from '../src/kit/library.ts';
import { Stage } from '../src/kit/stage.ts';
import { createAlone } from './symbol.ts';
import '../src/game.ts';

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

const REACH = 1200;
const scale = Number(values.scale);
const fixed = values.size?.split('x').map(Number);
await assets();
await loadPictures();
if (!timeline && !images[symbol]) refuse(`${symbol} is neither a picture in art/list.ts nor a clip that src/game.ts reaches`);

interface Shot extends Photo {
  box: Box;
}

const shots = (targets.length ? targets : [undefined]).flatMap((target) => moments(target, values.ticks.split(',').map(Number)));
const drawn = shots.map((shot) => shot.box);
const box: Box = fixed
  ? [0, 0, fixed[0]! * scale, fixed[1]! * scale]
  : [
    Math.min(...drawn.map((b) => b[0])) - 4,
    Math.min(...drawn.map((b) => b[1])) - 4,
    Math.max(...drawn.map((b) => b[2])) + 4,
    Math.max(...drawn.map((b) => b[3])) + 4,
  ];
await save(shots, box);

/** An act ends by handing the story on to its level, which is not there: that script fails, and the pictures are taken all the same. */
function alone(tick: number, action: () => void): void {
  try {
    action();
  } catch (error) {
    console.warn(`At +${tick} a script fails. If it needs its level, npm run film shows what follows. (${error})`);
  }
}

function moments(target: string | number | undefined, ticks: number[]): Shot[] {
  const size = fixed ? [fixed[0]! * scale, fixed[1]! * scale] : [REACH * scale, REACH * scale];
  const canvas = canvases.make(size[0]!, size[1]!);
  const stage = new Stage(canvas);
  stage.scaleX = stage.scaleY = scale;
  if (!fixed) stage.x = stage.y = (REACH / 2) * scale;
  const object = stage.addChild(createAlone(symbol!));
  if (object instanceof Clip && target !== undefined) alone(0, () => object.gotoAndStop(target));
  const result: Shot[] = [];
  for (let tick = 0; tick <= Math.max(...ticks); tick++) {
    if (tick > 0) alone(tick, () => stage.tick((tick * 1000) / 24));
    if (!ticks.includes(tick)) continue;
    stage.draw();
    const copy = canvases.make(canvas.width, canvas.height);
    copy.getContext('2d')!.drawImage(canvas, 0, 0);
    result.push({ caption: `${target ?? ''} ${ticks.length > 1 ? `+${tick}` : ''}`.trim(), canvas: copy, box: drawnBox(copy) });
  }
  return result;
}

function drawnBox(canvas: HTMLCanvasElement): Box {
  const { width, height } = canvas;
  const pixels = new Uint32Array(canvas.getContext('2d')!.getImageData(0, 0, width, height).data.buffer);
  const found: Box = [width, height, 0, 0];
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) {
      if (!pixels[y * width + x]) continue;
      if (x < found[0]) found[0] = x;
      if (x > found[2]) found[2] = x;
      if (y < found[1]) found[1] = y;
      found[3] = y;
    }
  }
  return found[0] > found[2] ? [width / 2 - 20, height / 2 - 20, width / 2 + 20, height / 2 + 20] : found;
}

async function save(all: Shot[], box: Box): Promise<void> {
  const [width, height] = [box[2] - box[0], box[3] - box[1]];
  const columns = Math.max(1, Math.round(Math.sqrt((all.length * height * 1.6) / width)));
  mkdirSync(dirname(values.out), { recursive: true });
  await sharp(contactSheet(all, box, columns)).toFile(values.out);
  console.log(values.out);
}
