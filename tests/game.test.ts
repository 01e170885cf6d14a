/** The whole game, from the title to the happy end and back. */
import assert from 'node:assert/strict';
import { before, test } from 'node:test';
import { PHONE } from '../tools/chromium.ts';
import { loadPictures } from '../tools/headless.ts';
import { titleMusic } from '../src/controller/music.ts';
import '../src/game.ts';
import { player } from '../src/kit/sound.ts';
import { hooks } from '../src/shell/hooks.ts';
import { journey, WHOLE_WAY } from './journey.ts';
import { press } from './player.ts';
import { watch } from './watch.ts';
import { playOn } from './whole-game.ts';
import { inLevel, newWorld, seeded } from './world.ts';

// Runs once ahead of the tests of this file, so the pictures are there before a world is built.
before(() => loadPictures());

test('it can be played twice over, the second time with the sound off and many a pause', async () => {
  const world = newWorld();
  watch(world.stage, world.root);
  titleMusic();
  assert.deepEqual(await journey(world), WHOLE_WAY);
  world.follow('BtnSetting');
  world.ticks(8);
  world.follow('BtnSound');
  assert.ok(player.volume < 0.001, 'the switch silences it');
  // The second journey gets a copy of the world in which only `pass` differs: each wait first
  // pauses and resumes the game. Stage and root are the same ones, so it goes on from the title
  // that the first journey came back to.
  const pass = (time: number): void => {
    hooks.callPause();
    hooks.callUnpause();
    world.pass(time);
  };
  assert.deepEqual(await journey({ ...world, pass }), WHOLE_WAY);
  assert.ok(player.volume < 0.001, 'it has stayed silent');
});

test('a child who knows no rules and taps anywhere gets through every level', () => {
  for (const level of [1, 2, 3, 4]) {
    const world = inLevel(level);
    const random = seeded(level);
    // Time moves one tick for each four taps, so the limit of 60,000 taps gives a level 15,000
    // ticks. The random row is seeded with the level's number, so a dead end comes back on the
    // next run.
    for (let taps = 0; !world.standing().includes('Levelup'); taps++) {
      assert.ok(taps < 60_000, `level ${level} has a dead end`);
      press(world.stage, { x: random() * 800, y: random() * 480 });
      if (taps % 4 === 0) world.ticks(1);
    }
  }
});

test('it can be played on a phone, by touch', async () => {
  assert.deepEqual(await playOn(PHONE, 'tests/fixtures/hasty-watcher.ts'), WHOLE_WAY);
});
