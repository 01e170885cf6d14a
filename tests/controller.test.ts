/** The controller on a small game of boxes: the way through the screens, and a level played to its end. */
import assert from 'node:assert/strict';
import { beforeEach, test } from 'node:test';
import '../tools/headless.ts';
import type { Clip } from '../src/kit/clip.ts';
import { createClip } from '../src/kit/library.ts';
import { player } from '../src/kit/sound.ts';
import { Stage } from '../src/kit/stage.ts';
import { presentLevel } from '../src/controller/levels.ts';
import { game } from '../src/controller/state.ts';
import { flags } from '../src/shell/flags.ts';
import { hooks } from '../src/shell/hooks.ts';
import './fixtures/game.ts';
import type { SmallLevel } from './fixtures/game.ts';
import { play, press, pressNamed, type World } from './player.ts';

const TICK = 1000 / 24;
let time = 0;
let world: World;
let heard: string[] = [];
const sounds = (): string => heard.splice(0).join(' ');
player.onPlay = (id) => heard.push(id);

beforeEach(newGame);

function newGame(): void {
  Object.assign(flags, { isSound: true, Paused: false, isAdPlaying: false });
  const root = createClip('Velmora');
  const stage = new Stage(null);
  stage.addChild(root);
  world = { stage, root, pass: (span) => ticks(Math.round(span / TICK)) };
  ticks(1);
  heard = [];
}

function ticks(count: number): void {
  for (let i = 0; i < count; i++) world.stage.tick((time += TICK));
}

/** What stands on the stage, the backmost first. */
const standing = (): string => world.root.children.map((one) => (one as Clip).symbol).join(' ');
const touch = (...names: string[]): void => names.forEach((name) => pressNamed(world.stage, name));
/** Presses buttons, each with the time to act. */
const follow = (...names: string[]): void => names.forEach((name) => (touch(name), ticks(7)));
const level = (): SmallLevel => game.currentStep as SmallLevel;

async function finishLevel(): Promise<string[]> {
  const story = await play(world, presentLevel());
  ticks(30);
  return story;
}

test('a child plays through all four levels and starts again', async () => {
  follow('BtnPlay');
  for (let number = 1; number <= 4; number++) {
    follow('BtnStart');
    const story = await finishLevel();
    assert.deepEqual([story.slice(0, 3), story.slice(3).sort()], [['h_remote', 'h_change', 'h_askshop'], ['h_band', 'h_braclet']]);
    follow('BtnNext');
    assert.equal(standing(), 'SmallLevel Levelup', 'the first press only opens the lock');
    follow('BtnNext');
  }
  assert.equal(standing(), 'YouWin');
  follow('BtnPlayAgain');
  assert.deepEqual([standing(), game.currentLevel], ['Welcome', 1]);
});

test('music and clicks on the way', async () => {
  const steps: [button: string, sounds: string][] = [
    ['BtnSetting', 'ClickSound'], ['BtnInstruction', 'ClickSound'], ['BtnBack', 'ClickSound'],
    ['BtnPlay', 'ClickSound IngameSound1'], ['BtnStart', 'ClickSound'],
  ];
  for (const [button, expected] of steps) {
    follow(button);
    ticks(8);
    assert.equal(sounds(), expected, button);
  }
  await finishLevel();
  sounds();
  follow('BtnReplay');
  assert.deepEqual([sounds(), standing()], ['ClickSound IngameSound1', 'SmallLevel']);
  await finishLevel();
  sounds();
  follow('BtnHome');
  assert.deepEqual([sounds(), standing()], ['ClickSound WelcomeSound', 'Welcome']);
});

test('of two buttons tapped at once the first one counts', async () => {
  follow('BtnSetting');
  ticks(8);
  touch('BtnCredit', 'BtnPlay', 'BtnInstruction');
  ticks(12);
  assert.equal(standing(), 'CreditScreen');
  follow('BtnBack', 'BtnPlay', 'BtnStart');
  await finishLevel();
  hooks.levelupLockUnlock();
  touch('BtnNext', 'BtnNext', 'BtnHome', 'BtnReplay');
  ticks(12);
  assert.deepEqual([standing(), game.currentLevel], ['LevelInstruction', 2]);
});

test('the settings fold out and in, however fast they are tapped', () => {
  const title = world.root.children[0] as Clip & Record<'BtnSound' | 'BtnCredit', Clip>;
  const sound = (): unknown[] => [Math.round(title.BtnSound.y), title.BtnSound.visible];
  follow('BtnSetting');
  ticks(8);
  assert.deepEqual(sound(), [194, true]);
  touch('BtnSetting');
  ticks(2);
  touch('BtnSetting');
  ticks(16);
  assert.deepEqual(sound(), [194, true], 'closed and opened again');
  press(world.stage, { x: 300, y: 300 });
  ticks(8);
  assert.deepEqual(sound(), [400, false], 'a tap beside the buttons closes them');
});

test('a load stays on the pointer until it is put where it belongs, or the level ends', () => {
  follow('BtnPlay', 'BtnStart');
  ticks(24);
  const { Dobject, drag_remote, pimsy1, pimsy4 } = level();
  const spot = (): number[] => [Dobject.x, Dobject.y];
  press(world.stage, { x: 100, y: 40 });
  assert.equal(game.dragObject, null, 'nobody has asked for the band');
  press(world.stage, { x: 40, y: 40 });
  assert.deepEqual([spot(), drag_remote.currentFrame], [[40, 40], 1]);
  press(world.stage, { x: 500, y: 200 });
  assert.deepEqual(spot(), [500, 200], 'a miss');
  pimsy4.gotoAndStop('happy');
  ticks(1);
  assert.deepEqual([game.dragObject, drag_remote.currentFrame, pimsy1.currentLabel], [null, 0, 'normal']);
});

test('a level waits behind the pause patch and under an ad, but is set up at once', () => {
  follow('BtnPlay');
  flags.isAdPlaying = true;
  follow('BtnStart');
  ticks(48);
  assert.deepEqual([level().pimsy4.currentLabel, level().hint.visible && level().hint.currentFrame > 0], ['blank', false]);
  flags.isAdPlaying = false;
  hooks.callPause();
  ticks(48);
  assert.equal(level().hint.currentFrame, 0);
  hooks.callUnpause();
  ticks(11);
  assert.equal(level().hint.currentLabel, 'end');
});

test('the level beneath the pop-up hears nothing, and leaves nothing behind', async () => {
  follow('BtnPlay', 'BtnStart');
  await play(world, presentLevel());
  const { stage } = world;
  for (let x = 5; x < 800; x += 30) for (let y = 5; y < 480; y += 30) {
    for (let at = stage.find(x, y); at; at = at.parent!) assert.notEqual(at, game.currentStep, `${x}, ${y}`);
  }
  hooks.callPause();
  assert.equal(flags.Paused, false, 'there is nothing to pause');
  ticks(30);
  follow('BtnHome');
  const { currentStep, currentBaby, currentFriend, dragObject, targetObject } = game;
  assert.deepEqual({ currentStep, currentBaby, currentFriend, dragObject, targetObject }, { currentStep: null, currentBaby: null, currentFriend: null, dragObject: null, targetObject: null });
});

test('Pimsy grows impatient, in earnest only once she has been heard', () => {
  follow('BtnPlay', 'BtnStart');
  ticks(20);
  const { pimsy1 } = level();
  const climb = (steps: number): string[] => Array.from({ length: steps }, () => (ticks(130), pimsy1.currentLabel!));
  game.responseTime = 0;
  game.pimsyHintCalled = false;
  sounds();
  ticks(1);
  assert.deepEqual(climb(3), ['watch', 'normal', 'watch']);
  game.pimsyHintCalled = true;
  assert.deepEqual(climb(3), ['tense', 'sobbing', 'tense']);
  assert.equal(sounds(), 'WatchSound WatchSound TensedSound SobSound TensedSound');
});

test('the player says where a child would be stuck', async () => {
  const faults: [fault: string, message: RegExp, make: () => void][] = [
    ['something lies over it', /drag_remote for h_remote takes no press at \d+, \d+, where shade does/, () => level().addChild(createClip('shade'))],
    ['a figure is missing', /the place for h_remote is not to be seen/, () => level().pimsy1.gotoAndStop('blank')],
    ['a bubble never comes', /for 9 seconds there is nothing to press/, () => (game.canShow = false)],
  ];
  for (const [fault, message, make] of faults) {
    newGame();
    follow('BtnPlay', 'BtnStart');
    make();
    await assert.rejects(play(world, presentLevel(), 9), message, fault);
  }
});
