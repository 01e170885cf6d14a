/** The gallery's page: one symbol at a time, with its frames and labels to choose from. */
import '../../src/game.ts';
import { Shape } from '../../src/kit/bitmap.ts';
import { Clip } from '../../src/kit/clip.ts';
import { Container, type DisplayObject } from '../../src/kit/display.ts';
import { images, type Picture } from '../../src/kit/images.ts';
import { clipNames } from '../../src/kit/library.ts';
import type { Asset } from '../../src/kit/loader.ts';
import { Stage } from '../../src/kit/stage.ts';
import { startTicker } from '../../src/kit/ticker.ts';
import { createAlone } from '../symbol.ts';

const element = <T extends HTMLElement>(id: string): T => document.getElementById(id) as T;
const canvas = element<HTMLCanvasElement>('canvas');
const slider = element<HTMLInputElement>('frame');
const size = element<HTMLInputElement>('scale');
const stage = new Stage(canvas);
const context = canvas.getContext('2d')!;
let shown: DisplayObject | null = null;
let playing = true;

/**
 * The page waits here until the pictures are decoded, so whatever is shown later finds its images
 * in the table.
 */
const { manifest } = (await (await fetch('../manifest.json')).json()) as { manifest: Asset[] };
const pictures = manifest.filter(({ src }) => src.startsWith('images/'));
await Promise.all(pictures.map(async ({ id, src }) => {
  const image = new Image();
  image.src = `../${src}`;
  await image.decode();
  images[id] = image as Picture;
}));

/**
 * Clips come first, sorted by name, then the pictures in the order of the manifest.
 */
const names = [...clipNames().sort((a, b) => a.localeCompare(b)), ...pictures.map(({ id }) => id)];
const entries = names.map((name) => {
  const button = document.createElement('button');
  button.textContent = name;
  // A click changes only the address; the hashchange listener at the end does the showing. So a
  // reload or the browser's back button finds the same symbol, and a click on the one already in
  // the address does nothing.
  button.onclick = () => void (location.hash = name);
  const item = document.createElement('li');
  item.append(button);
  return { name, button, item };
});
element('list').append(...entries.map(({ item }) => item));
element<HTMLInputElement>('search').oninput = (event) => {
  const words = (event.target as HTMLInputElement).value.toLowerCase();
  for (const { name, item } of entries) item.hidden = !name.toLowerCase().includes(words);
};

/**
 * Swaps the symbol on the stage and rebuilds what belongs to it: the zoom, the mark in the list,
 * the range of the slider and the label buttons. Whether the gallery is paused stays as it was.
 */
function show(name: string): void {
  if (shown) stage.removeChild(shown);
  shown = stage.addChild(createAlone(name));
  size.value = '0';
  element('name').textContent = names.includes(name) ? name : `There is no ${name}`;
  for (const entry of entries) {
    entry.button.classList.toggle('current', entry.name === name);
    if (entry.name === name) entry.button.scrollIntoView({ block: 'nearest' });
  }
  const clip = shown instanceof Clip ? shown : null;
  // Frames count from 0, so a clip of 40 frames gets a slider up to 39. A picture counts as one
  // frame, which leaves the slider at 0.
  slider.max = String((clip?.totalFrames ?? 1) - 1);
  element('labels').replaceChildren(
    ...Object.entries(clip?.timeline.labels ?? {}).map(([label, frame]) => {
      const button = document.createElement('button');
      button.textContent = label;
      button.title = `Frame ${frame}`;
      button.onclick = () => clip!.gotoAndPlay(label);
      return button;
    }),
  );
}

const present = (): number => (shown instanceof Clip ? shown.currentFrame : 0);

/** The clip plays on from there, unless its own script stops it. */
function goTo(frame: number): void {
  // Adding the length first keeps a step back from frame 0 in range: in 40 frames, -1 becomes 39,
  // and 40 wraps to 0. A bare remainder would leave -1 negative.
  if (shown instanceof Clip) shown.gotoAndPlay((frame + shown.totalFrames) % shown.totalFrames);
}

/** While paused nothing moves, inside the clip either. */
function pause(paused: boolean): void {
  // Only the ticker reads this flag, and it skips just the tick. Drawing goes on, so the slider,
  // the zoom and the marks still work while paused.
  playing = !paused;
  element('play').textContent = paused ? 'Play' : 'Pause';
}

slider.oninput = () => {
  pause(true);
  goTo(Number(slider.value));
};
element('back').onclick = () => {
  pause(true);
  goTo(present() - 1);
};
element('on').onclick = () => {
  pause(true);
  // One tick moves the clip and all inside it as in play. If the clip's own frame has not changed,
  // say because it was stopped, it is sent to the next frame instead.
  const before = present();
  stage.tick(performance.now());
  if (present() === before) goTo(before + 1);
};
// Pausing when playing and playing when paused makes this one button a toggle.
element('play').onclick = () => pause(playing);

/** Marks what the picture itself can't show: faint hit areas and their names, and the points about which parts turn. */
function mark(object: DisplayObject, hits: boolean, joints: boolean): void {
  // Returning here also leaves out everything inside a hidden object.
  if (!object.visible || !object.shown) return;
  const { a, b, c, d, tx, ty } = object.world;
  if (hits && object instanceof Shape && !object.drawing.isSeen) {
    // The outlines are in the shape's own coordinates, so the canvas takes on its matrix to fill
    // them where they lie.
    context.setTransform(a, b, c, d, tx, ty);
    context.globalAlpha = 0.35;
    context.fillStyle = '#ff5ca8';
    object.drawing.outlines.forEach((_, i) => context.fill(object.drawing.path(i)));
    // Back to plain canvas pixels, or the name would be scaled and turned with the shape.
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.globalAlpha = 1;
    context.fillStyle = '#43396b';
    context.font = `${12 * devicePixelRatio}px system-ui`;
    context.fillText(object.parent?.name ?? '', tx, ty);
  }
  // The symbol on show gets no mark of its own, only the parts within it.
  if (joints && object !== shown) {
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.globalAlpha = 1;
    context.strokeStyle = '#ff2f7d';
    // The registration point goes through the matrix by hand, so that the square stays 4 pixels
    // wide at any zoom. With a = 2, c = 0, regX = 10 and tx = 100 it lies at x = 120.
    const x = a * object.regX + c * object.regY + tx;
    const y = b * object.regX + d * object.regY + ty;
    context.strokeRect(x - 2, y - 2, 4, 4);
  }
  if (object instanceof Container) object.children.forEach((child) => mark(child, hits, joints));
}

/** Stages and screens have their origin in the corner and fill the canvas; all other symbols stand about its middle. */
const SCREEN = /^(Step\d|Welcome|Instruction|CreditScreen|LevelInstruction|YouWin|Levelup)$/;

/**
 * Runs before each drawing, so a resized window or a moved zoom slider takes effect at the next
 * tick.
 */
function fit(): void {
  const { clientWidth, clientHeight } = canvas;
  const whole = shown instanceof Clip && SCREEN.test(shown.symbol);
  // Canvas pixels per stage unit, at which 800 by 480 just fits. An area of 1600 by 720 at a pixel
  // ratio of 1 gives min(2, 1.5) = 1.5.
  const unit = devicePixelRatio * Math.min(clientWidth / 800, clientHeight / 480);
  const width = Math.round(whole ? 800 * unit : clientWidth * devicePixelRatio);
  const height = Math.round(whole ? 480 * unit : clientHeight * devicePixelRatio);
  // Setting a canvas's size wipes it and resets its context even if the number is the same, so it
  // is done only on a change.
  if (canvas.width !== width || canvas.height !== height) Object.assign(canvas, { width, height });
  // The slider counts in doublings: 0 fits, 1 is twice as large, -1 half.
  const scale = 2 ** Number(size.value) * unit;
  stage.scaleX = stage.scaleY = scale;
  // A screen at zoom 0 starts at 0, since 400 * scale is half the width; zoomed in, it grows about
  // its middle.
  stage.x = width / 2 - (whole ? 400 * scale : 0);
  stage.y = height / 2 - (whole ? 240 * scale : 0);
}

// The order matters: the size is set before drawing, and the marks go on after it, or the picture
// would cover them.
startTicker(24, (time) => {
  fit();
  if (playing) stage.tick(time);
  // All of it, to wipe the marks away.
  stage.draw();
  if (shown) mark(shown, element<HTMLInputElement>('hits').checked, element<HTMLInputElement>('joints').checked);
  // Setting the value from code fires no input event, so following the clip does not pause it.
  slider.value = String(present());
  const label = shown instanceof Clip ? shown.currentLabel : null;
  element('at').textContent = shown instanceof Clip ? `${shown.currentFrame} of ${shown.totalFrames} ${label ?? ''}` : '';
  for (const button of element('labels').children) button.classList.toggle('current', button.textContent === label);
});

addEventListener('hashchange', () => show(location.hash.slice(1)));
// Without a name in the address the first of the list is shown.
show(location.hash.slice(1) || names[0]!);
