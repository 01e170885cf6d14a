/** What lies in the costume shop: the bag keeps what is put into it, and every wish has a picture. */
import assert from 'node:assert/strict';
import { before, test } from 'node:test';
import { loadPictures } from '../tools/headless.ts';
import { startGame } from '../src/controller/flow.ts';
import { bubbleOf } from '../src/controller/rules.ts';
import { presentLevel } from '../src/controller/levels.ts';
import { step1 } from '../src/controller/stages.ts';
import '../src/game.ts';
import type { Clip } from '../src/kit/clip.ts';
import { newWorld } from './world.ts';

before(async () => {
  await loadPictures();
  const world = newWorld();
  startGame();
  world.ticks(1);
  step1().gotoAndStop('lastplay');
  world.ticks(1);
});

const SLOTS = ['top1', 'band1', 'earring1', 'tulle1', 'braclet1', 'necklase1', 'feather1'] as const;

test('the bag starts out empty and keeps what is put into it', () => {
  const { shopbag, shopbag1 } = step1();
  const seen = (bag: Clip) => SLOTS.filter((name) => bag.children.includes((bag as typeof shopbag)[name]) && (bag as typeof shopbag)[name].visible);
  shopbag.gotoAndStop(1);
  assert.deepEqual(seen(shopbag), []);
  shopbag.tulle1.visible = shopbag.top1.visible = true;
  for (const frame of [2, 3]) {
    shopbag.gotoAndStop(frame);
    assert.deepEqual(seen(shopbag), [], 'folded away');
  }
  shopbag.gotoAndStop(1);
  assert.deepEqual(seen(shopbag), ['top1', 'tulle1']);
  assert.deepEqual(seen(shopbag1), SLOTS, 'on the cash desk stands the full one');
});

test('whatever a child is asked for can be seen in the bubble', () => {
  const { picks = [], drops = [], taps = [] } = presentLevel();
  for (const rule of [...picks, ...drops, ...taps]) {
    const whose = bubbleOf(rule);
    if (!whose) continue;
    const { hint: sheet } = step1()[whose]!;
    const label = rule[whose]!;
    sheet.gotoAndStop(label);
    assert.equal(sheet.currentLabel, label);
    assert.ok(sheet.children.length > 1, `${whose} has no picture of ${label}`);
  }
});
