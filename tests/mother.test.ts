/** The mother holds together, takes her turns in the talk at home, and stands still while she pays. */
import assert from 'node:assert/strict';
import { before, test } from 'node:test';
import { loadPictures } from '../tools/headless.ts';
import '../src/game.ts';
import { startGame } from '../src/controller/flow.ts';
import { step1 } from '../src/controller/stages.ts';
import { game } from '../src/controller/state.ts';
import { Clip } from '../src/kit/clip.ts';
import type { Container } from '../src/kit/display.ts';
import { fallsApart } from './pieces.ts';
import { newWorld } from './world.ts';

before(() => loadPictures());

test('no limb comes off while she moves', () => {
  // The number beside each body is how many ticks it is watched for, so a clip that gets longer
  // needs a larger number here.
  const bodies: Record<string, number> = {
    momnormal: 13, momthink: 22, momlaughing: 11, momfrontnormal: 20, momfrontlaugh: 16, momfrontlookdown: 20, momlookpimsy: 20, momfrontMOMSCARED: 11,
    momremovelistformbagcopy: 76, momremovecardformbagcopy2sdf: 28,
  };
  for (const [name, frames] of Object.entries(bodies)) {
    // The name picks the size: momfrontlaugh and momlookpimsy are checked at scale 1 with middle
    // 5, while momnormal, momthink and momlaughing get .36 and 70.
    const size = /front|remove|look/.test(name) ? { scale: 1, middle: 5 } : { scale: .36, middle: 70 };
    assert.deepEqual(fallsApart(name, { ...size, ticks: frames }), [], name);
  }
});

test('mother and Pimsy talk in turns until the way to the shop opens', () => {
  const world = newWorld();
  startGame();
  world.ticks(1);
  const { mom1, pimsy1, btnIcon } = step1();
  // Both are put into their opening states by hand, so the talk starts from a known point,
  // whatever they did on the first tick.
  pimsy1.gotoAndStop('laugh');
  mom1.gotoAndStop('comein');
  const now = (): string => `${mom1.currentLabel} ${pimsy1.currentLabel}`;
  const talk: [who: string, ticks: number][] = [[now(), 0]];
  // The talk ends when btnIcon shows. The limit of 2000 keeps a talk that gets stuck from running
  // for ever; the expected turns add up to 697 ticks.
  for (let tick = 0; !btnIcon.visible && tick < 2000; tick++) {
    world.ticks(1);
    // A new pair of states opens its entry before the tick is counted, so the tick that brings a
    // change belongs to the new entry. That is why the last entry has 1 and not 0.
    if (now() !== talk.at(-1)![0]) talk.push([now(), 0]);
    talk.at(-1)![1]++;
  }
  assert.deepEqual(talk, [
    ['comein laugh', 15], ['askpimsy laugh', 131], ['normal talkmom', 191], ['think lookmom', 42], ['goshopping lookmom', 176],
    ['normal hurray', 90], ['laugh laugh', 51], ['normal normal', 1],
  ]);
  // A counter left above zero at the end would shorten or upset a later turn that uses it.
  assert.deepEqual([game.talkCount, game.thinkCount, game.hurrayCount, game.laughCount], [0, 0, 0, 0]);
});

test('the card is always in one hand, and the mother stays where she stands', () => {
  const world = newWorld();
  startGame();
  world.ticks(1);
  const stage = step1();
  const { cashier, mom4, mhint } = stage;
  stage.gotoAndStop('lastplay');
  mom4.gotoAndStop('normal');
  world.ticks(1);
  /** Clips on display, by their symbol. */
  const find = (within: Container, symbol: RegExp): Clip[] => within.children.flatMap((one) =>
    (one instanceof Clip ? [...(symbol.test(one.symbol) ? [one] : []), ...find(one, symbol)] : []));
  const place = (within: Clip): number[] => {
    const [torso] = find(within, /^mh7vvv1copy$/);
    const { x, y } = torso!.localToGlobal(0, 0);
    return [x, y, torso!.localToGlobal(0, 100).y - y];
  };
  // A hand counts as holding the card on one frame only: 1 for ghand, 5 for mh4ffcopy. Renumbering
  // those frames makes the count wrong.
  const cards = (): number => find(cashier, /^(mh4ffcopy|ghand)$/).filter((hand) => hand.currentFrame === (hand.symbol === 'ghand' ? 1 : 5)).length;

  // Her place is measured before she goes blank, because the cashier clip then shows the mother in
  // her stead.
  const stood = place(mom4);
  mom4.gotoAndStop('blank');
  cashier.gotoAndStop('takecard');
  place(cashier).forEach((value, i) => assert.ok(Math.abs(value - stood[i]!) < .5, `${value} for ${stood[i]}`));
  // One count per tick. From 0 0 1 1 1 0 the check below cuts out the middle and finds only the
  // value 1; a 0 or 2 in between would add a second value, and a card that never shows leaves
  // nothing and fails too.
  const seen: number[] = [];
  // The payment is over when mom4 leaves blank. The limit of 200 ends the loop if she never does,
  // and the length of 93 then fails.
  while (mom4.currentLabel === 'blank' && seen.length < 200) {
    world.ticks(1);
    seen.push(cards());
  }
  assert.equal(seen.length, 93);
  // From the bag to the bag.
  assert.deepEqual([...new Set(seen.slice(seen.indexOf(1), seen.lastIndexOf(1)))], [1]);
  assert.match(world.heard(), /SwipeSound/);
  assert.equal(mhint.hint.currentLabel, 'h_bag');
});
