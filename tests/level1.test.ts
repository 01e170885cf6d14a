/** Level 1 as it is, played from its first hint to its end. */
import assert from 'node:assert/strict';
import { before, beforeEach, test } from 'node:test';
import { step1 } from '../src/levels/level1/cast.ts';
import { launch } from '../tools/chromium.ts';
import { loadPictures } from '../tools/headless.ts';
import { serve } from '../tools/serve.ts';
import { createWelcome } from '../src/controller/flow.ts';
import { presentLevel } from '../src/controller/levels.ts';
import { game, sounds } from '../src/controller/state.ts';
import '../src/game.ts';
import { setScreen } from '../src/levels/level1/rules.ts';
import { inPage } from './page-player.ts';
import { play } from './player.ts';
import { atHome, clumsy, inShop, type TestWorld } from './world.ts';

const AT_HOME = ['h_remote', 'h_change', 'btnIcon'];
const COSTUMES = ['h_asklist', 'h_elephant', 'h_lion', 'h_lionpimsy', 'h_askshop', 'h_top', 'h_askshop'];
const LIST = ['h_band', 'h_braclet', 'h_earring', 'h_feather', 'h_necklase', 'h_peckneck', 'h_tulle'];
const PAYING = ['h_cashier', 'h_askbag', 'h_askcash', 'h_bag'];

let world: TestWorld;
before(() => loadPictures());
beforeEach(() => (world = atHome()));

test('the first wish can be read on the ninth tick, and the mother stays away until she is called', () => {
  const { hint, mom1 } = step1();
  const reads = Array.from({ length: 9 }, (_, i) => {
    if (i > 0) world.ticks(1);
    return hint.visible && hint.currentLabel === 'end';
  });
  assert.equal(reads.indexOf(true) + 1, 9);
  world.ticks(300);
  assert.equal(mom1.currentLabel, 'blank');
});

for (const draw of [0, 0.5, 0.99]) {
  test(`a child can play it to its end, whatever is asked for first (${draw})`, async (t) => {
    t.mock.method(Math, 'random', () => draw);
    const story = await play(world, presentLevel());
    const list = AT_HOME.length + COSTUMES.length;
    assert.deepEqual(story.slice(0, list), [...AT_HOME, ...COSTUMES]);
    assert.deepEqual(story.slice(list, -PAYING.length).sort(), LIST);
    assert.deepEqual(story.slice(-PAYING.length), PAYING);
  });
}

test('a clumsy child gets there too', async () => {
  for (const seed of [1, 2, 3, 4, 5]) {
    await play(clumsy(atHome(), seed), presentLevel());
  }
});

test('it can be played in the page', async (t) => {
  const [browser, { server, url }] = await Promise.all([launch(), serve(0)]);
  t.after(async () => {
    await browser.close();
    server.close();
  });
  const page = await browser.newPage();
  const errors: Error[] = [];
  page.on('pageerror', (error) => errors.push(error));
  await page.goto(url);
  await page.waitForFunction(() => globalThis.exportRoot?.children.length);
  const story = (await page.evaluate(await inPage(1, ['BtnPlay', 'BtnStart']))) as string[];
  assert.deepEqual([story[0], story.at(-1), errors], ['h_remote', 'h_bag', []]);
});

test('left alone in the shop Pimsy looks around, but never in the middle of something', () => {
  world = inShop();
  for (const [state, then] of [['normal', 'lookcostume'], ['movetrunk', 'movetrunk']] as const) {
    step1().pimsy2.gotoAndStop(state);
    game.startHint = false;
    game.startCount = 59;
    world.ticks(1);
    assert.equal(step1().pimsy2.currentLabel, then);
  }
});

test('the shop is heard once, and only in the shop', (t) => {
  inShop();
  const first = t.mock.method(sounds.mallSND!, 'stop');
  setScreen();
  const second = t.mock.method(sounds.mallSND!, 'stop');
  createWelcome();
  assert.deepEqual([first.mock.callCount(), second.mock.callCount()], [1, 1]);
});
