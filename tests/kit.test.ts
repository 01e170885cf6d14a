/** The kit's rules of time, order and presses, on small clips of its own. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import '../tools/headless.ts';
import type { Clip } from '../src/kit/clip.ts';
import type { ClipDefinition } from '../src/kit/definition.ts';
import { circle, draw, outline, rectangle } from '../src/kit/drawing.ts';
import { createClip, register } from '../src/kit/library.ts';
import { identity, apply, setPlacement } from '../src/kit/matrix.ts';
import { canvases } from '../src/kit/painter.ts';
import { Stage } from '../src/kit/stage.ts';
import { ease, tween } from '../src/kit/tween.ts';

/* eslint-disable @typescript-eslint/no-explicit-any -- fixtures reach their children by name */
type Fixture = any;

let count = 0;
const pad = draw({ d: rectangle(0, 0, 10, 10), fill: '#f00' });

/** Builds the last of the given clips on a stage of its own. Names are made unique, so that fixtures can't meet. */
function onStage(clips: Record<string, ClipDefinition>): { stage: Stage; top: Fixture; ticks(n: number): void } {
  const suffix = `~${++count}`;
  const rename = (definition: ClipDefinition): ClipDefinition => ({
    ...definition,
    parts: definition.parts.map((part) => ('of' in part && typeof part.of === 'string' && part.of in clips ? { ...part, of: part.of + suffix } : part)),
  });
  register(Object.fromEntries(Object.entries(clips).map(([name, definition]) => [name + suffix, rename(definition)])));
  const stage = new Stage(null);
  const top = stage.addChild(createClip(Object.keys(clips).at(-1)! + suffix));
  let time = 0;
  return {
    stage,
    top,
    ticks(n) {
      for (let i = 0; i < n; i++) stage.tick((time += 1000 / 24));
    },
  };
}

const log: string[] = [];
const logged = (): string => log.splice(0).join(' ');

/** A state clip of bodies: `states` gives each label its body's definition. */
function figure(states: Record<string, ClipDefinition>): Record<string, ClipDefinition> {
  const labels = Object.fromEntries(Object.keys(states).map((label, i) => [label, i]));
  return {
    ...states,
    figure: {
      frames: Object.keys(states).length,
      labels,
      scripts: Object.fromEntries(Object.keys(states).map((_, i) => [i, (me: Clip) => me.stop()])),
      parts: Object.keys(states).map((label, i) => ({ of: label, name: `${label}Body`, on: i })),
    },
  };
}

test('a body shown by a script reaches frame n exactly n ticks later, wherever it stands', () => {
  const body: ClipDefinition = { frames: 30, scripts: { 0: () => log.push('0'), 20: () => log.push('20') }, parts: [{ of: pad }] };
  const { top, ticks } = onStage(figure({ normal: { parts: [] }, act: body }));
  ticks(3);
  top.gotoAndStop('act');
  assert.equal(logged(), '', 'its frame 0 waits for the next tick');
  ticks(1);
  assert.equal(logged(), '0');
  ticks(19);
  assert.equal(logged(), '');
  ticks(1);
  assert.equal(logged(), '20');
  top.gotoAndStop('act');
  ticks(1);
  assert.equal(top.actBody.currentFrame, 21, 'asking for the state that it shows restarts nothing');
  top.gotoAndStop('normal');
  ticks(5);
  assert.equal(top.actBody.currentFrame, 21, 'off the display it stands still');
  top.gotoAndStop('act');
  ticks(1);
  assert.equal(top.actBody.currentFrame, 0);
  assert.equal(logged(), '0');
});

test('a counted loop hands over after its passes, and never draws the frame that jumps back', () => {
  let passes = 0;
  const talk: ClipDefinition = {
    frames: 90,
    labels: { again: 45 },
    scripts: {
      45: () => passes++,
      89(me) {
        me.stop();
        if (passes >= 2) log.push('over');
        else me.gotoAndPlay('again');
      },
    },
    parts: [{ of: pad }],
  };
  const { top, ticks } = onStage({ talk });
  ticks(1 + 88);
  assert.equal(top.currentFrame, 88);
  ticks(1);
  assert.equal(top.currentFrame, 45, 'frame 89 is left within its own tick');
  ticks(43);
  assert.equal(logged(), '');
  ticks(1);
  assert.equal(logged(), 'over');
  assert.equal(passes, 2);
  ticks(10);
  assert.equal(top.currentFrame, 89);
});

test('a clip that ends by sending itself to frame 0 counts each pass once', () => {
  // Stopped on frame 0: plays again in full. Played from frame 0 while off the display: that script has run already.
  for (const [again, expected] of [['gotoAndStop', 'start start | start'], ['gotoAndPlay', 'start start | ']] as const) {
    const act: ClipDefinition = {
      frames: 5,
      scripts: {
        0: () => log.push('start'),
        4(me) {
          (me.parent as Clip).gotoAndStop('normal');
          me[again](0);
        },
      },
      parts: [{ of: pad }],
    };
    const { top, ticks } = onStage(figure({ normal: { parts: [] }, act }));
    top.gotoAndStop('act');
    ticks(5);
    assert.equal(top.currentLabel, 'normal');
    const first = logged();
    top.gotoAndStop('act');
    ticks(4);
    assert.equal(`${first} | ${logged()}`, expected, again);
    assert.equal(top.actBody.currentFrame, 3);
  }
});

test('go-tos: unknown targets, frames already shown, scripts on hidden clips, two in one press', () => {
  const { top, ticks } = onStage(figure({
    normal: { parts: [{ of: pad }] },
    first: { scripts: { 0: () => log.push('first body') }, parts: [] },
    second: { scripts: { 0: () => log.push('second body') }, parts: [] },
  }));
  ticks(1);
  top.visible = false;
  top.gotoAndPlay('nowhere');
  top.gotoAndPlay(17);
  assert.deepEqual([top.currentFrame, top.playing], [0, false]);
  top.gotoAndStop('first');
  top.gotoAndStop('second');
  ticks(2);
  assert.equal(logged(), 'second body', 'the first body never starts');
  top.gotoAndPlay('second');
  assert.equal(top.playing, true);
  ticks(1);
  assert.equal(top.currentLabel, 'normal', 'asked to play the frame it stands on, it plays on');
});

test('first tick: a parent can send its children on before their own first script', () => {
  const child: ClipDefinition = { frames: 3, labels: { blank: 2 }, scripts: { 0: () => log.push('walks in') }, parts: [{ of: pad }] };
  const { top, ticks } = onStage({
    child,
    level: { scripts: { 0: (me: Fixture) => me.mum.gotoAndStop('blank') }, parts: [{ of: 'child', name: 'mum' }, { of: 'child', name: 'dad' }] },
  });
  assert.equal(logged(), '', 'building runs no script');
  ticks(1);
  assert.equal(logged(), 'walks in');
  assert.deepEqual([top.mum.currentFrame, top.dad.currentFrame], [2, 0]);
});

test('from a tick listener a frame is drawn in the same tick; bubbles reach their end on time', () => {
  const { top, ticks } = onStage({ bubble: { frames: 5, labels: { end: 4 }, scripts: { 0: (me) => me.stop(), 4: (me) => (me.stop(), log.push('end')) }, parts: [{ of: pad }] } });
  let tick = 0;
  top.on('tick', () => {
    if (++tick === 7) top.gotoAndPlay(2);
    if (tick === 9) log.push('update');
  });
  ticks(8);
  assert.equal(logged(), '');
  ticks(1);
  assert.equal(logged(), 'end update');
  top.gotoAndPlay(0);
  ticks(1);
  assert.equal(top.currentFrame, 0, 'played from frame 0 while it stood elsewhere, it stops there');
  top.gotoAndPlay(0);
  ticks(2);
  assert.equal(top.currentFrame, 2, 'played from the frame 0 that it shows, it goes on');
});

test('held, following and free children', () => {
  const eye: ClipDefinition = { frames: 50, scripts: { 0: () => log.push('eye') }, parts: [{ of: pad }] };
  const { top, ticks } = onStage({
    eye,
    body: {
      frames: 100,
      parts: [
        { of: 'eye', name: 'eye', on: [[0, 54], [82, 99]], jump: { 47: { frame: 0 }, 82: { free: true } } },
        { of: 'eye', name: 'mouth', follow: 36, jump: { 9: { follow: 39 }, 19: { follow: 48, once: true } } },
      ],
    },
  });
  const at: Record<number, [eye: number | null, mouth: number]> = { 0: [0, 36], 8: [8, 44], 9: [9, 39], 18: [18, 48], 19: [19, 48], 25: [25, 49], 46: [46, 49], 47: [0, 49], 54: [0, 49], 60: [null, 49], 82: [0, 49], 85: [3, 49] };
  for (let frame = 0; frame < 100; frame++) {
    ticks(1);
    assert.equal(top.currentFrame, frame);
    const expected = at[frame];
    if (expected) assert.deepEqual([top.eye.shown ? top.eye.currentFrame : null, top.mouth.currentFrame], expected, `frame ${frame}`);
  }
  assert.equal(logged(), 'eye eye', 'only a free clip runs its scripts');
});

test('a script that sends its own figure away finishes, and nothing inside gets another turn', () => {
  const { top, ticks } = onStage(figure({
    normal: { scripts: { 0: () => log.push('normal') }, parts: [] },
    laugh: {
      frames: 3,
      scripts: {
        2(me) {
          (me.parent as Clip).gotoAndStop('normal');
          log.push('still here');
        },
      },
      parts: [{ of: 'normal' }],
    },
  }));
  top.gotoAndStop('laugh');
  ticks(2);
  assert.equal(logged(), 'normal');
  ticks(1);
  assert.equal(logged(), 'still here normal');
});

test('the timeline writes a value only when it changes there; code owns the rest', () => {
  const { top, ticks } = onStage({
    dot: { parts: [{ of: pad }] },
    stage: { frames: 4, parts: [{ of: 'dot', name: 'hint', x: 5, y: 5, jump: { 3: { x: 9 } } }, { of: 'dot', name: 'band', on: [[0, 0], [2, 3]] }] },
  });
  ticks(1);
  Object.assign(top.hint, { x: 100, y: 50, scaleX: -1 });
  Object.assign(top.band, { visible: false, name: 'drag_band' });
  ticks(2);
  assert.deepEqual([top.hint.x, top.hint.y, top.hint.scaleX], [100, 50, -1]);
  assert.deepEqual([top.band.shown, top.band.visible, top.band.name], [true, false, 'drag_band']);
  ticks(1);
  assert.deepEqual([top.hint.x, top.hint.y], [9, 50]);
});

test('keys glide with ease and plain angles, and the rest pose comes back', () => {
  const { top, ticks } = onStage({
    body: {
      frames: 25,
      parts: [{ of: pad, name: 'head', x: 10, scale: [2, 1], turn: -144, mirror: true, glide: { 12: { x: 22, turn: -228, alpha: 0.5, ease: -1 }, 24: 'rest' } }],
    },
  });
  ticks(7);
  assert.deepEqual([top.head.x, top.head.rotation, top.head.skewY], [13, -165, 180]);
  ticks(6);
  assert.deepEqual([top.head.x, top.head.rotation, top.head.alpha], [22, -228, 0.5]);
  ticks(12);
  assert.deepEqual([top.head.x, top.head.scaleX, top.head.alpha], [10, 2, 1]);
});

test('a placement with two scales and two skews covers its true box', () => {
  const m = identity();
  setPlacement(m, { x: -14.6, y: -18.4, scaleX: 0.534, scaleY: 0.559, rotation: 0, skewX: 12.9, skewY: 20.5, regX: 0, regY: 0 });
  const corners = [[0, 0], [72, 0], [0, 37], [72, 37]].map(([x, y]) => apply(m, x!, y!));
  const xs = corners.map((p) => p.x);
  const ys = corners.map((p) => p.y);
  const box = [Math.min(...xs), Math.min(...ys), Math.max(...xs) - Math.min(...xs), Math.max(...ys) - Math.min(...ys)];
  [-19.3, -18.4, 40.7, 33.6].forEach((expected, i) => assert.ok(Math.abs(box[i]! - expected) <= 0.1, `${box}`));
});

test('presses find the right target', () => {
  const faint = draw({ d: rectangle(0, 0, 40, 40), fill: 'rgba(248,225,139,0.008)' });
  const { stage, top } = onStage({
    goods: { parts: [{ of: pad, x: 2 }, { of: pad, x: 20 }] },
    glass: { parts: [{ of: faint }] },
    inner: { parts: [{ of: 'goods', name: 'ring' }] },
    shop: {
      parts: [
        { of: 'glass', name: 'glass' },
        { of: 'inner', name: 'tray', mask: { of: outline(rectangle(0, 0, 12, 12)) } },
        { of: 'glass', name: 'floor', x: 100, scale: 0.25 },
        { of: pad, x: 200, alpha: 0 },
      ],
    },
  });
  const heard: string[] = [];
  top.on('press', ({ name }: { name: string }) => heard.push(name));
  top.glass.mouseEnabled = false;
  Object.assign(top.tray, { name: 'tray', mouseChildren: false });
  Object.assign(top.tray.ring, { name: 'ring', mouseChildren: false });
  top.floor.name = 'floor';
  const press = (x: number, y: number): string | undefined => {
    heard.length = 0;
    stage.pointerDown(x, y);
    stage.pointerUp(x, y);
    return heard[0];
  };
  assert.equal(press(5, 5), 'tray', 'the outermost that is pressed as a whole, through the glass');
  assert.equal(press(25, 5), undefined, 'a mask cuts away what could be pressed');
  assert.equal(press(105, 5), '', 'a named clip lends its name to nothing inside it');
  assert.equal(press(115, 5), undefined);
  assert.equal(press(205, 5), undefined, 'alpha 0 is not there');
  top.tray.mouseChildren = true;
  assert.equal(press(5, 5), 'ring');
  top.floor.visible = top.floor.mouseEnabled = false;
  assert.equal(top.floor.hitTest(105, 5), true, 'a drop asks for the drawn pixel alone');
  assert.equal(top.floor.hitTest(111, 5), false);
  assert.deepEqual(stage.pointer, { x: 5, y: 5 });
});

test('masks, colours and shadows reach the canvas', () => {
  const canvas = canvases.make(100, 100);
  const stage = new Stage(canvas);
  const square = draw({ d: rectangle(0, 0, 40, 40), fill: '#ff0000' });
  register({
    picture: {
      frames: 2,
      scripts: { 0: (me) => me.stop() },
      parts: [
        { of: square, mask: { of: outline(circle(20, 20, 10)), on: 0 } },
        { of: square, x: 50, filter: { box: [0, 0, 40, 40], hue: 120 } },
        { of: square, y: 50, alpha: 0.5 },
      ],
    },
  });
  const clip = stage.addChild(createClip('picture'));
  const pixel = (x: number, y: number): number[] => [...canvas.getContext('2d')!.getImageData(x, y, 1, 1).data];
  stage.tick(0);
  assert.deepEqual(pixel(20, 20), [255, 0, 0, 255]);
  assert.deepEqual(pixel(3, 3), [0, 0, 0, 0]);
  assert.ok(pixel(70, 20)[1]! > 100 && pixel(70, 20)[0]! < 20, `a red turned by 120 degrees is green: ${pixel(70, 20)}`);
  assert.ok(Math.abs(pixel(20, 70)[3]! - 128) <= 1);
  clip.gotoAndStop(1);
  stage.tick(40);
  assert.deepEqual(pixel(3, 3), [255, 0, 0, 255], 'without an outline on a frame nothing is cut');
});

test('tweens end on the first tick after their time, the later one writes last, and an end action outlives its screen', () => {
  const { stage, top, ticks } = onStage({ button: { parts: [{ of: pad }] } });
  ticks(1);
  tween(top, [{ to: { scaleX: 0.9 }, time: 100 }, { to: { scaleX: 1 }, time: 100, ease: ease.quadInOut }], () => log.push('action'));
  tween(top, [{ to: { y: 10 }, time: 50 }, { to: { y: 0 }, time: 50 }], undefined, { repeat: true });
  ticks(3);
  assert.ok(top.scaleX < 0.92);
  stage.removeChild(top);
  ticks(1);
  assert.equal(logged(), '');
  ticks(1);
  assert.equal(logged(), 'action');
});
