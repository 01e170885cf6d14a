/** Pimsy holds together, and her evening with the television takes its course. */
import assert from 'node:assert/strict';
import { before, test } from 'node:test';
import { loadPictures } from '../tools/headless.ts';
import '../src/game.ts';
import { startGame } from '../src/controller/flow.ts';
import { step1 } from '../src/controller/stages.ts';
import { game } from '../src/controller/state.ts';
import { clipNames, create } from '../src/kit/library.ts';
import { canvases } from '../src/kit/painter.ts';
import { Stage } from '../src/kit/stage.ts';
import { newWorld } from './world.ts';

before(() => loadPictures());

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

test('no limb comes off while she moves', () => {
  // Streams of tears, bubbles and thoughts stand apart from her.
  const bodies = clipNames().filter((name) => /^(bodyBaby(normal|happy|watchtense|sobbing|laugh|claping)$|Babystnd34\w*copy$|Babysit)/.test(name) && !/cry|think|say/.test(name));
  assert.ok(bodies.length > 14);
  for (const name of bodies) {
    const canvas = canvases.make(200, 240);
    const stage = new Stage(canvas);
    Object.assign(stage, { x: 100, y: 110, scaleX: .5, scaleY: .5 });
    stage.addChild(create(name));
    for (let tick = 1; tick <= 13; tick++) {
      stage.tick((tick * 1000) / 24);
      if (tick % 6 === 1) assert.equal(pieces(canvas), 1, `${name} after ${tick} ticks`);
    }
  }
});

test('the remote, the boredom, the peacock, the dream and the nod', () => {
  const world = newWorld();
  startGame();
  world.ticks(4);
  const { pimsy1, tv, mom1, drag_remote } = step1();
  /** Where she goes from one press of the remote, with what is heard on the way. */
  const watch = (end: string): string[] => {
    world.heard();
    pimsy1.gotoAndStop('remote');
    const story: string[] = [];
    for (let tick = 0, label = ''; label !== end && tick < 500; tick++) {
      if (pimsy1.currentLabel !== label) story.push((label = pimsy1.currentLabel!));
      world.ticks(1);
      const heard = world.heard();
      if (heard) story.push(`(${heard})`);
    }
    return story;
  };
  drag_remote.gotoAndStop(1);
  assert.deepEqual(watch('Expnormalremote'), ['remote', '(RemoteSound)', 'repeattalk', '(TalkSound)', 'Expnormalremote']);
  assert.deepEqual([tv.currentFrame, game.hintBubble], [1, true]);
  assert.deepEqual(watch('laugh'), [
    'remote', '(RemoteSound PeacockSound)', 'watchtv', '(PeacockSound)', 'think', '(YesSound)', 'sayyes', '(AppearSound LaughSound)', 'laugh',
  ]);
  assert.deepEqual([tv.currentFrame, mom1.currentLabel, drag_remote.currentFrame], [2, 'comein', 0]);
  assert.deepEqual([game.remoteCount, game.talkCount, game.watchCount, game.thinkCount], [2, 0, 0, 0]);
});
