/** The costume shop: every wish has a picture, the bag keeps what is put into it, and each act leads on to the next request. */
import assert from 'node:assert/strict';
import { before, test } from 'node:test';
import '../src/game.ts';
import { presentLevel } from '../src/controller/levels.ts';
import { bubbleOf } from '../src/controller/rules.ts';
import { game } from '../src/controller/state.ts';
import type { Clip } from '../src/kit/clip.ts';
import { player } from '../src/kit/sound.ts';
import { showHint, step1 } from '../src/levels/level1/cast.ts';
import { loadPictures } from '../tools/headless.ts';
import { inside, symbolOf } from './sight.ts';
import { inShop } from './world.ts';

before(() => loadPictures());

/**
 * The order counts: the filter in the bag test returns names in this order, and its last assertion
 * compares with the list itself.
 */
const SLOTS = ['top1', 'band1', 'earring1', 'tulle1', 'braclet1', 'necklase1', 'feather1'] as const;

test('the name of a thing goes when it is taken, though the finger has not moved', () => {
  const world = inShop();
  const { tool, drag_top } = step1();
  world.ticks(9);
  showHint('h_top');
  world.ticks(60);
  drag_top.mouseEnabled = true;
  world.touch('drag_top');
  // Checked before any tick, so the name is known to be out at the moment of taking. One tick
  // later it has moved to a negative x, without a pointer move in between.
  assert.ok(game.dragObject && tool.currentLabel === 'top');
  world.ticks(1);
  assert.ok(tool.x < 0);
});

test('the bag starts out empty and keeps what is put into it', () => {
  inShop();
  const { shopbag, shopbag1 } = step1();
  // A slot counts only if it is among the children in the current frame and visible as well; the
  // flag alone remains set while the bag is folded.
  const seen = (bag: Clip) =>
    SLOTS.filter((name) => bag.children.includes((bag as typeof shopbag)[name]) && (bag as typeof shopbag)[name].visible);
  shopbag.gotoAndStop(1);
  assert.deepEqual(seen(shopbag), []);
  shopbag.tulle1.visible = shopbag.top1.visible = true;
  // Neither frame shows a slot, yet what was made visible on frame 1 has to be there on the return
  // to it.
  for (const frame of [2, 3]) {
    shopbag.gotoAndStop(frame);
    assert.deepEqual(seen(shopbag), [], 'folded away');
  }
  shopbag.gotoAndStop(1);
  assert.deepEqual(seen(shopbag), ['top1', 'tulle1']);
  assert.deepEqual(seen(shopbag1), SLOTS, 'on the cash desk stands the full one');
});

test('whatever a child is asked for can be seen in the bubble', () => {
  inShop();
  const { picks, drops, taps } = presentLevel();
  for (const rule of [...picks, ...drops, ...taps]) {
    // Rules that belong to no bubble have nothing to show.
    const whose = bubbleOf(rule);
    if (!whose) continue;
    const { hint: sheet } = step1()[whose]!;
    const label = rule[whose]!;
    sheet.gotoAndStop(label);
    // An unknown label would not become the current one, so this finds requests the sheet has no
    // frame for. One child alone is not enough to count as a picture.
    assert.equal(sheet.currentLabel, label);
    assert.ok(sheet.children.length > 1, `${whose} has no picture of ${label}`);
  }
});

/** Who is sent where at first, how they and the laughter go on, tick by tick, and what she asks for in the end. */
const ACTS = [
  [
    'pimsy2 movetrunk',
    'mom2 lookpimsy',
    ['movetrunk lookpimsy 73', 'elephantlaugh laugh 40 (laughter)'],
    'Expnormalelephant normal',
    'h_lion',
  ],
  [
    'pimsy2 scare',
    'mom2 normal',
    ['scare normal 24', 'scare scare 45', 'lionlaugh laugh 40 (laughter)'],
    'Expnormallion normal',
    'h_lionpimsy',
  ],
  ['pimsy2 lookcostume', 'mom2 blank', ['lookcostume blank 25', 'think blank 72'], 'normal blank', 'h_top'],
  [
    'pimsy3 shownecklase',
    'mom3 normal',
    ['shownecklase normal 50', 'shownecklase noneck 133', 'necklasegone normal 12'],
    'normal normal',
    'h_peckneck',
  ],
  ['pimsy3 chooseearring', 'mom3 normal', ['chooseearring normal 83'], 'normal normal', 'h_earring'],
] as const;

for (const [her, mothers, story, end, request] of ACTS) {
  test(`${her.split(' ')[1]} leads to ${request}`, (t) => {
    const loud = new Set<string>();
    // Holds the ids that sound at the moment: play adds one and stop takes it out, so a laugh
    // nobody stops is still there at the end.
    t.mock.method(player, 'play', (id: string) => (loud.add(id), { stop: () => loud.delete(id) }));
    const world = inShop();
    const stage = step1();
    // Set to 1 so that the end can tell the acts apart: the one leading to h_peckneck puts it back
    // to 0, the others leave it.
    stage.drag_necklase.gotoAndStop(1);
    // The mother goes first and Pimsy second, so Pimsy is the current baby when the ticks begin.
    // Each is made current before her clip goes to its state.
    const [mother, pimsy] = [mothers, her].map((one) => {
      const [name, state] = one.split(' ') as ['pimsy2' | 'pimsy3' | 'mom2' | 'mom3', string];
      game.currentBaby = stage[name];
      stage[name].gotoAndStop(state);
      return stage[name];
    });
    const now = (): string => `${pimsy!.currentLabel} ${mother!.currentLabel}`;
    const seen: string[] = [];
    // Counts the ticks a pair of states lasts: 'scare normal 24' means that the 24th tick changed
    // it. The count starts again with each change, so the limit of 1000 holds for one pair, not
    // for the act.
    for (let ticks = 1, before = now(); stage.hint.hint.currentLabel !== request && ticks < 1000; ticks++) {
      // Read before the tick, so the laughter is credited to the states being left and not to the
      // new ones.
      const laughter = loud.has('LaughSound') ? ' (laughter)' : '';
      world.ticks(1);
      if (now() === before) continue;
      seen.push(`${before} ${ticks}${laughter}`);
      [before, ticks] = [now(), 0];
    }
    assert.deepEqual(seen, story);
    // The last pair never changes within the loop and so is missing from the story; it is compared
    // here.
    assert.deepEqual([now(), loud.has('LaughSound'), stage.drag_necklase.currentFrame], [end, false, request === 'h_peckneck' ? 0 : 1]);
  });
}

test('the card is always in one hand, and the mother stays where she stands', () => {
  const world = inShop();
  const { cashier, mom4, mhint } = step1();
  mom4.gotoAndStop('normal');
  world.ticks(1);
  /** Clips on display, by their symbol. */
  const find = (within: Clip, symbol: RegExp) => inside(within).filter((one) => symbol.test(symbolOf(one))) as Clip[];
  // Two points of the torso are taken to the stage: its origin, and one 100 units below it. The
  // difference in height shows a change of size that the origin alone would miss.
  const place = (within: Clip): number[] => {
    const [torso] = find(within, /^mh7vvv1copy$/);
    const { x, y } = torso!.localToGlobal(0, 0);
    return [x, y, torso!.localToGlobal(0, 100).y - y];
  };
  // A hand holds the card on one frame only, 1 for ghand and 5 for the other, so this is the
  // number of cards in view.
  const cards = (): number =>
    find(cashier, /^(mh4ffcopy|ghand)$/).filter((hand) => hand.currentFrame === (hand.symbol === 'ghand' ? 1 : 5)).length;

  const stood = place(mom4);
  mom4.gotoAndStop('blank');
  cashier.gotoAndStop('takecard');
  // On takecard the cashier's clip has a torso of the same symbol, which must stand within half a
  // point of where mom4 stood.
  place(cashier).forEach((value, i) => assert.ok(Math.abs(value - stood[i]!) < .5, `${value} for ${stood[i]}`));
  const seen: number[] = [];
  // Stops at 200 ticks if the state never ends, and then fails on the length. Between the first
  // and the last tick with one card, there may never be none or two.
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
