/** On the stool: what the dryer and the comb leave behind, which a playthrough neither sees nor hears. */
import '../tools/headless.ts';
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { child } from '../src/controller/stages.ts';
import { game, sounds } from '../src/controller/state.ts';
import '../src/game.ts';
import { step3 } from '../src/levels/level3/cast.ts';
import { bodyOf } from '../src/levels/level3/pimsy-stool/states.ts';
import { type TestWorld, underWay } from './world.ts';

/**
 * Makes `pimsy4` the baby in hand without playing the level up to there. Each test builds a world
 * of its own, so hair dried in one does not reach the other.
 */
function atTheStool(): TestWorld {
  const world = underWay(3);
  game.currentBaby = step3().pimsy4;
  return world;
}

test('dried hair stays dry in every mood, whether she has been in it before or not', () => {
  const world = atTheStool();
  const { pimsy4 } = step3();
  // Reads the label of the head inside the body of the given state; a head that gives no label
  // counts as wet.
  const hairWhile = (state: string) => {
    pimsy4.gotoAndStop(state);
    world.ticks(30);
    return child(child(pimsy4, bodyOf(state)), 'head').currentLabel ?? 'wet';
  };
  assert.deepEqual(['normal', 'watch'].map(hairWhile), ['wet', 'wet']);
  pimsy4.gotoAndStop('dryhair');
  world.ticks(160);
  assert.equal(pimsy4.currentLabel, 'normal');
  // `normal` and `watch` were entered while wet, `tense` and `sobbing` are new, and `watch` comes
  // a second time.
  assert.deepEqual(['normal', 'watch', 'tense', 'sobbing', 'watch'].map(hairWhile), ['dry', 'dry', 'dry', 'dry', 'dry']);
});

test('the comb is heard while it moves, and not while it rests', () => {
  const world = atTheStool();
  const { pimsy4 } = step3();
  pimsy4.gotoAndStop('combhair');
  const heard: number[] = [];
  for (let frame = 0; frame <= 128; frame++) {
    world.ticks(1);
    if (sounds.combSND) heard.push(frame);
  }
  // Keeps the frames at the edge of a run, those with a silent neighbour. Four edges mean two
  // strokes: 47 to 69 and 94 to 116.
  assert.deepEqual(heard.filter((frame) => !heard.includes(frame - 1) || !heard.includes(frame + 1)), [47, 69, 94, 116]);
  assert.equal(pimsy4.currentLabel, 'Expnormalcomb');
});
