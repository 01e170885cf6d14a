/** Pimsy holds together, and her evening with the television takes its course. */
import assert from 'node:assert/strict';
import { before, test } from 'node:test';
import { loadPictures } from '../tools/headless.ts';
import '../src/game.ts';
import { startGame } from '../src/controller/flow.ts';
import { step1 } from '../src/controller/stages.ts';
import { game } from '../src/controller/state.ts';
import { clipNames } from '../src/kit/library.ts';
import { fallsApart } from './pieces.ts';
import { newWorld } from './world.ts';

before(() => loadPictures());

test('no limb comes off while she moves', () => {
  // Streams of tears, bubbles and thoughts stand apart from her.
  const bodies = clipNames().filter((name) => /^(bodyBaby(normal|happy|watchtense|sobbing|laugh|claping)$|Babystnd34\w*copy$|Babysit)/.test(name) && !/cry|think|say/.test(name));
  assert.ok(bodies.length > 14);
  // With the default of 13 ticks, each clip is looked at on ticks 1, 7 and 13.
  for (const name of bodies) assert.deepEqual(fallsApart(name, { scale: .5, middle: 10 }), [], name);
});

test('the remote, the boredom, the peacock, the dream and the nod', () => {
  const world = newWorld();
  startGame();
  world.ticks(4);
  const { pimsy1, tv, mom1, drag_remote } = step1();
  /** Where she goes from one press of the remote, with what is heard on the way. */
  const watch = (end: string): string[] => {
    // Clears away what was heard earlier, so that the story holds only the sounds of this press.
    world.heard();
    pimsy1.gotoAndStop('remote');
    const story: string[] = [];
    // The empty label makes the first state count as a change. The tick after the end label still
    // runs, so its sounds would be told too. If the end doesn't come within 500 ticks, the story
    // lacks it and the comparison fails.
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
  // This press builds on the one before: the television goes on from frame 1 to 2, and this time
  // she watches instead of growing bored.
  assert.deepEqual(watch('laugh'), [
    'remote', '(RemoteSound PeacockSound)', 'watchtv', '(PeacockSound)', 'think', '(YesSound)', 'sayyes', '(AppearSound LaughSound)', 'laugh',
  ]);
  assert.deepEqual([tv.currentFrame, mom1.currentLabel, drag_remote.currentFrame], [2, 'comein', 0]);
  // remoteCount keeps both presses, while the other counters have to be back at 0 once the evening
  // is over.
  assert.deepEqual([game.remoteCount, game.talkCount, game.watchCount, game.thinkCount], [2, 0, 0, 0]);
});
