import '../../src/game.ts';
import { Shape } from '../../src/kit/bitmap.ts';
import { Clip } from '../../src/kit/clip.ts';
import { Container, type DisplayObject } from '../../src/kit/display.ts';
import { images, type Picture } from '../../src/kit/images.ts';
import { clipNames, create } from '../../src/kit/library.ts';
import { Stage } from '../../src/kit/stage.ts';
import { startTicker } from '../../src/kit/ticker.ts';

const element = <T extends HTMLElement>(id: string): T => document.getElementById(id) as T;
const canvas = element<HTMLCanvasElement>('canvas');
const slider = element<HTMLInputElement>('frame');
const stage = new Stage(canvas);
const context = canvas.getContext('2d')!;
let shown: DisplayObject | null = null;
let playing = true;

const { manifest } = (await (await fetch('../manifest.json')).json()) as { manifest: { id: string; src: string }[] };
const pictures = manifest.filter(({ src }) => src.startsWith('images/'));
await Promise.all(pictures.map(async ({ id, src }) => {
  const image = new Image();
  image.src = `../${src}`;
  await image.decode();
  images[id] = image as Picture;
}));

const names = [...clipNames().sort((a, b) => a.localeCompare(b)), ...pictures.map(({ id }) => id)];
const entries = names.map((name) => {
  const button = document.createElement('button');
  button.textContent = name;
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

function show(name: string): void {
  if (shown) stage.removeChild(shown);
  shown = stage.addChild(create(name));
  element('name').textContent = name;
  for (const entry of entries) entry.button.classList.toggle('current', entry.name === name);
  const clip = shown instanceof Clip ? shown : null;
  slider.max = String((clip?.totalFrames ?? 1) - 1);
  element('labels').replaceChildren(...Object.entries(clip?.timeline.labels ?? {}).map(([label, frame]) => {
    const button = document.createElement('button');
    button.textContent = `${label} ${frame}`;
    button.onclick = () => clip!.gotoAndStop(label);
    return button;
  }));
}

function goTo(frame: number): void {
  if (shown instanceof Clip) shown.gotoAndStop((frame + shown.totalFrames) % shown.totalFrames);
}
const present = (): number => (shown instanceof Clip ? shown.currentFrame : 0);
slider.oninput = () => goTo(Number(slider.value));
element('back').onclick = () => goTo(present() - 1);
element('on').onclick = () => goTo(present() + 1);
element('play').onclick = ({ target }) => {
  playing = !playing;
  (target as HTMLElement).textContent = playing ? 'Pause' : 'Play';
  if (playing && shown instanceof Clip) shown.play();
};

/** Marks what the picture itself can't show: faint hit areas and their names, and the points about which parts turn. */
function mark(object: DisplayObject, hits: boolean, joints: boolean): void {
  if (!object.visible || !object.shown) return;
  const { a, b, c, d, tx, ty } = object.world;
  if (hits && object instanceof Shape && object.drawing.outlines.some(({ fill }) => typeof fill === 'string' && /,\s*0\.00\d+\)$/.test(fill))) {
    context.setTransform(a, b, c, d, tx, ty);
    context.globalAlpha = 0.35;
    context.fillStyle = '#ff5ca8';
    object.drawing.outlines.forEach((_, i) => context.fill(object.drawing.path(i)));
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.globalAlpha = 1;
    context.fillStyle = '#43396b';
    context.fillText(object.parent?.name ?? '', tx, ty);
  }
  if (joints && object !== shown) {
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.globalAlpha = 1;
    context.strokeStyle = '#ff2f7d';
    const x = a * object.regX + c * object.regY + tx;
    const y = b * object.regX + d * object.regY + ty;
    context.strokeRect(x - 2, y - 2, 4, 4);
  }
  if (object instanceof Container) for (const child of object.children) mark(child, hits, joints);
}

startTicker(24, (time) => {
  const { clientWidth, clientHeight } = canvas;
  if (canvas.width !== clientWidth * devicePixelRatio || canvas.height !== clientHeight * devicePixelRatio) {
    canvas.width = clientWidth * devicePixelRatio;
    canvas.height = clientHeight * devicePixelRatio;
  }
  stage.scaleX = stage.scaleY = Number(element<HTMLInputElement>('scale').value) * devicePixelRatio;
  // Stages and screens have their origin in the corner, all other clips in their middle.
  const whole = shown instanceof Clip && /^(Step\d|Welcome|Instruction|CreditScreen|LevelInstruction|YouWin|Levelup)$/.test(shown.symbol);
  stage.x = whole ? 0 : canvas.width / 2;
  stage.y = whole ? 0 : canvas.height / 2;
  if (playing) stage.tick(time);
  else stage.draw();
  if (shown) mark(shown, element<HTMLInputElement>('hits').checked, element<HTMLInputElement>('joints').checked);
  slider.value = String(present());
  element('at').textContent = shown instanceof Clip ? `${shown.currentFrame} of ${shown.totalFrames} ${shown.currentLabel ?? ''}` : '';
});

addEventListener('hashchange', () => show(location.hash.slice(1)));
show(location.hash.slice(1) || names[0]!);
