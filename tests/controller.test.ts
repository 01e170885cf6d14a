/** The controller on a small game of boxes: the way through the screens, and a level played to its end. */
import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import type { Clip } from '../src/kit/clip.ts';
import { createClip } from '../src/kit/library.ts';
import { presentLevel } from '../src/controller/levels.ts';
import { game } from '../src/controller/state.ts';
import { flags } from '../src/shell/flags.ts';
import { hooks } from '../src/shell/hooks.ts';
import './fixtures/game.ts';
import type { SmallLevel } from './fixtures/game.ts';
import { play, press } from './player.ts';
import { newWorld, type TestWorld } from './world.ts';

let world: TestWorld;
// Every test begins on the title screen with nothing heard or played yet.
beforeEach(() => (world = newWorld()));

/**
 * A function and not a constant, because the current step is another object with each level.
 */
const level = (): SmallLevel => game.currentStep as SmallLevel;

/**
 * Plays the level that is open and gives the labels of what was asked for, in order. The 30 ticks
 * afterwards let the pop-up with its buttons come up, which the tests press next.
 */
async function finishLevel(): Promise<string[]> {
  const story = await play(world, presentLevel());
  world.ticks(30);
  return story;
}

test('a child plays through all four levels and starts again', async () => {
  world.follow('BtnPlay');
  for (let number = 1; number <= 4; number++) {
    world.follow('BtnStart');
    const story = await finishLevel();
    // The first three wishes have a fixed order. The band and the bracelet may come either way
    // round, so they are sorted before they are compared.
    assert.deepEqual([story.slice(0, 3), story.slice(3).sort()], [['h_remote', 'h_change', 'h_askshop'], ['h_band', 'h_braclet']]);
    world.follow('BtnNext');
    assert.equal(world.standing(), 'SmallLevel Levelup', 'the first press only opens the lock');
    world.follow('BtnNext');
  }
  assert.equal(world.standing(), 'YouWin');
  world.follow('BtnPlayAgain');
  assert.deepEqual([world.standing(), game.currentLevel], ['Welcome', 1]);
});

test('music and clicks on the way', async () => {
  // Asking what was heard also empties the list: each row names only the sounds since the row
  // before. That is why heard is called below without using its result, to drop the sounds of the
  // level just played.
  const steps: [button: string, sounds: string][] = [
    ['BtnSetting', 'ClickSound'],
    ['BtnInstruction', 'ClickSound'],
    ['BtnBack', 'ClickSound'],
    ['BtnPlay', 'ClickSound IngameSound1'],
    ['BtnStart', 'ClickSound'],
  ];
  for (const [button, expected] of steps) {
    world.follow(button);
    world.ticks(8);
    assert.equal(world.heard(), expected, button);
  }
  await finishLevel();
  world.heard();
  world.follow('BtnReplay');
  assert.deepEqual([world.heard(), world.standing()], ['ClickSound IngameSound1', 'SmallLevel']);
  await finishLevel();
  world.heard();
  world.follow('BtnHome');
  assert.deepEqual([world.heard(), world.standing()], ['ClickSound WelcomeSound', 'Welcome']);
});

test('of two buttons tapped at once the first one counts', async () => {
  world.follow('BtnSetting');
  world.ticks(8);
  // All three are pressed before another tick passes. Only the credits may open, although the game
  // would have a way to go for each button.
  world.touch('BtnCredit', 'BtnPlay', 'BtnInstruction');
  world.ticks(12);
  assert.equal(world.standing(), 'CreditScreen');
  world.follow('BtnBack', 'BtnPlay', 'BtnStart');
  await finishLevel();
  // Opens the lock directly, so that a single press on BtnNext would already lead on. If both
  // presses counted, or the later buttons did, the level would not be 2 or the screen another one.
  hooks.levelupLockUnlock();
  world.touch('BtnNext', 'BtnNext', 'BtnHome', 'BtnReplay');
  world.ticks(12);
  assert.deepEqual([world.standing(), game.currentLevel], ['LevelInstruction', 2]);
});

test('the settings fold out and in, however fast they are tapped', () => {
  const title = world.root.children[0] as Clip & Record<'BtnSound' | 'BtnCredit', Clip>;
  // Where the button is, and whether it can be seen: 194 and visible when the settings are folded
  // out, 400 and hidden when they are folded in.
  const sound = (): unknown[] => [Math.round(title.BtnSound.y), title.BtnSound.visible];
  world.follow('BtnSetting');
  world.ticks(8);
  assert.deepEqual(sound(), [194, true]);
  // The second tap comes two ticks after the first, while the buttons are still on their way in.
  // They must turn round and end up fully open, not stop halfway.
  world.touch('BtnSetting');
  world.ticks(2);
  world.touch('BtnSetting');
  world.ticks(16);
  assert.deepEqual(sound(), [194, true], 'closed and opened again');
  press(world.stage, { x: 300, y: 300 });
  world.ticks(8);
  assert.deepEqual(sound(), [400, false], 'a tap beside the buttons closes them');
});

test('a load stays on the pointer until it is put where it belongs, or the level ends', () => {
  world.follow('BtnPlay', 'BtnStart');
  world.ticks(24);
  const { Dobject, drag_remote, pimsy1, pimsy4 } = level();
  const spot = (): number[] => [Dobject.x, Dobject.y];
  // The band lies at 100, 40 and the remote at 40, 40. The remote is what is asked for first, so
  // only the second press picks something up; its frame 1 then shows the place it was taken from.
  press(world.stage, { x: 100, y: 40 });
  assert.equal(game.dragObject, null, 'nobody has asked for the band');
  press(world.stage, { x: 40, y: 40 });
  assert.deepEqual([spot(), drag_remote.currentFrame], [[40, 40], 1]);
  press(world.stage, { x: 500, y: 200 });
  assert.deepEqual(spot(), [500, 200], 'a miss');
  // Ends the level with the load still on the pointer. The load is dropped, the remote is back at
  // frame 0, and Pimsy is still normal because she was never given it.
  pimsy4.gotoAndStop('happy');
  world.ticks(1);
  assert.deepEqual([game.dragObject, drag_remote.currentFrame, pimsy1.currentLabel], [null, 0, 'normal']);
});

test('a level waits behind the pause patch and under an ad, but is set up at once', () => {
  world.follow('BtnPlay');
  flags.isAdPlaying = true;
  world.follow('BtnStart');
  world.ticks(48);
  // Both halves matter: pimsy4 is already blank, so the level has been set up, while after two
  // seconds of ticks the hint has not begun to play.
  assert.deepEqual([level().pimsy4.currentLabel, level().hint.visible && level().hint.currentFrame > 0], ['blank', false]);
  flags.isAdPlaying = false;
  hooks.callPause();
  world.ticks(48);
  assert.equal(level().hint.currentFrame, 0);
  hooks.callUnpause();
  // The hint must start from where it waited: it was held at frame 0 through the pause and reaches
  // its end within 11 ticks of going on.
  world.ticks(11);
  assert.equal(level().hint.currentLabel, 'end');
});

test('the level beneath the pop-up hears nothing, and leaves nothing behind', async () => {
  world.follow('BtnPlay', 'BtnStart');
  await play(world, presentLevel());
  const { stage } = world;
  // Feels its way over the stage in steps of 30 points, 27 by 16 places. From whatever is found
  // there it climbs through the parents, and the level may not be among them.
  for (let x = 5; x < 800; x += 30)
    for (let y = 5; y < 480; y += 30) {
      for (let at = stage.find(x, y); at; at = at.parent!) assert.notEqual(at, game.currentStep, `${x}, ${y}`);
    }
  hooks.callPause();
  assert.equal(flags.Paused, false, 'there is nothing to pause');
  world.ticks(30);
  world.follow('BtnHome');
  // A reference left standing here would keep the old level's figures alive and could reach the
  // next one.
  const { currentStep, currentBaby, currentFriend, dragObject, targetObject } = game;
  assert.deepEqual(
    { currentStep, currentBaby, currentFriend, dragObject, targetObject },
    { currentStep: null, currentBaby: null, currentFriend: null, dragObject: null, targetObject: null },
  );
});

test('Pimsy grows impatient, in earnest only once she has been heard', () => {
  world.follow('BtnPlay', 'BtnStart');
  world.ticks(20);
  const { pimsy1 } = level();
  // Looks at her every 130 ticks, somewhat more than five seconds, and notes the mood she is in.
  const climb = (steps: number): string[] => Array.from({ length: steps }, () => (world.ticks(130), pimsy1.currentLabel!));
  game.responseTime = 0;
  game.pimsyHintCalled = false;
  world.heard();
  world.ticks(1);
  // Until her wish has been heard she goes back to normal after each watch. From then on she
  // swings between tense and sobbing instead. Normal makes no sound, so the six looks give five
  // sounds.
  assert.deepEqual(climb(3), ['watch', 'normal', 'watch']);
  game.pimsyHintCalled = true;
  assert.deepEqual(climb(3), ['tense', 'sobbing', 'tense']);
  assert.equal(world.heard(), 'WatchSound WatchSound TensedSound SobSound TensedSound');
});

test('the player says where a child would be stuck', async () => {
  const faults: [fault: string, message: RegExp, make: () => void][] = [
    [
      'something lies over it',
      /drag_remote for h_remote takes no press at \d+, \d+, where shade in SmallLevel/,
      () => level().addChild(createClip('shade')),
    ],
    ['a figure is missing', /the place for h_remote is not to be seen/, () => level().pimsy1.gotoAndStop('blank')],
    ['a bubble never comes', /for 9 seconds there is nothing to press/, () => (game.canShow = false)],
  ];
  for (const [fault, message, make] of faults) {
    // Each fault gets a world of its own, since the one before has been spoilt on purpose. The
    // shade is added last and so lies on top of everything in the level.
    world = newWorld();
    world.follow('BtnPlay', 'BtnStart');
    make();
    await assert.rejects(play(world, presentLevel(), { patience: 9 }), message, fault);
  }
});
