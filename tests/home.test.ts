/** The story at home goes on by itself from one press to the next. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import '../src/game.ts';
import { game } from '../src/controller/state.ts';
import { step1 } from '../src/levels/level1/cast.ts';
import { atHome } from './world.ts';

test('the remote, the boredom, the peacock, the dream and the nod', () => {
  const world = atHome();
  world.ticks(3);
  const { pimsy1, tv, mom1, drag_remote } = step1();
  /** Where she goes from one press of the remote, with what is heard on the way. */
  const watch = (end: string): string[] => {
    // Throws away what was heard before, so the story holds only sounds that follow this press.
    world.heard();
    pimsy1.gotoAndStop('remote');
    const story: string[] = [];
    // Starting from an empty label puts the first state into the story too. The end label is noted
    // before its tick runs, so a sound made in that one tick would still be listed after it. The
    // limit of 500 ticks turns a stuck story into a failed comparison.
    for (let tick = 0, label = ''; label !== end && tick < 500; tick++) {
      if (pimsy1.currentLabel !== label) story.push(label = pimsy1.currentLabel!);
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
    'remote',
    '(RemoteSound PeacockSound)',
    'watchtv',
    '(PeacockSound)',
    'think',
    '(YesSound)',
    'sayyes',
    '(AppearSound LaughSound)',
    'laugh',
  ]);
  // The second press has switched the set over, called mother in and put the remote back on frame
  // 0. Of the counters only `remoteCount` keeps its value; the others are back at 0.
  assert.deepEqual([tv.currentFrame, mom1.currentLabel, drag_remote.currentFrame], [2, 'comein', 0]);
  assert.deepEqual([game.remoteCount, game.talkCount, game.watchCount, game.thinkCount], [2, 0, 0, 0]);
});

test('mother and Pimsy talk in turns until the way to the shop opens', () => {
  const world = atHome();
  const { mom1, pimsy1, btnIcon } = step1();
  pimsy1.gotoAndStop('laugh');
  mom1.gotoAndStop('comein');
  const now = (): string => `${mom1.currentLabel} ${pimsy1.currentLabel}`;
  const talk: [who: string, ticks: number][] = [[now(), 0]];
  for (let tick = 0; !btnIcon.visible && tick < 2000; tick++) {
    world.ticks(1);
    // The pair is compared after the tick, so the tick that changes a label counts for the new
    // pair. The lengths add up to 697 ticks, and on the last of them, the first with both at
    // `normal`, the button appears.
    if (now() !== talk.at(-1)![0]) talk.push([now(), 0]);
    talk.at(-1)![1]++;
  }
  assert.deepEqual(talk, [
    ['comein laugh', 15],
    ['askpimsy laugh', 131],
    ['normal talkmom', 191],
    ['think lookmom', 42],
    ['goshopping lookmom', 176],
    ['normal hurray', 90],
    ['laugh laugh', 51],
    ['normal normal', 1],
  ]);
  assert.deepEqual([game.talkCount, game.thinkCount, game.hurrayCount, game.laughCount], [0, 0, 0, 0]);
});
