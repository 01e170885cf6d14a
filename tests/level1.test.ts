/** Level 1 as it is, played from its first hint to its end. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { createWelcome } from '../src/controller/flow.ts';
import { game, sounds } from '../src/controller/state.ts';
import { step1 } from '../src/levels/level1/cast.ts';
import { setScreen } from '../src/levels/level1/rules.ts';
import { playthroughs } from './playthroughs.ts';
import { atHome, inShop } from './world.ts';

/**
 * All stories share the same opening and ending; just the order of the seven pieces in the middle
 * differs. An id here that no longer matches the level breaks all three stories at once.
 */
const story = (list: string): string =>
  `+pimsy remote change +mom btnIcon  asklist elephant lion lionpimsy askshop top askshop  ${list}  cashier askbag askcash bag`;

// Each story pairs five numbers with the order of pieces expected for them, so five zeros must
// start with feather and five times .9 with braclet. In all three orders peckneck comes straight
// after necklase.
playthroughs(1, {
  stories: [
    [[0, 0, 0, 0, 0], story('feather band tulle necklase peckneck earring braclet')],
    [[.5, .5, .5, .5, .5], story('necklase peckneck tulle earring band braclet feather')],
    [[.9, .9, .9, .9, .9], story('braclet earring necklase peckneck tulle band feather')],
  ],
  unaided: 'btnIcon lionpimsy askbag bag bag>',
  impatient: 'pimsy',
  lasting: { MallSound: 'all', HighlightSound: 'btnIcon' },
  sounds: {
    remote: 'RemoteSound TalkSound',
    change: 'RemoteSound PeacockSound YesSound AppearSound HurraySound MomLaugh',
    elephant: 'ElephantSound LaughSound MomLaugh',
    lion: 'LionSound LaughSound MomLaugh',
    necklase: 'MomNoSound',
    askcash: 'SwipeSound',
    bag: 'LaughSound MomLaugh',
  },
  returned: { askshop: 'drag_elephantCost drag_lionCost', peckneck: 'drag_necklase' },
});

test('the first wish can be read on the ninth tick, and the mother stays away until she is called', () => {
  const world = atHome();
  const { hint, mom1 } = step1();
  // The first reading is taken as atHome leaves the world, the other eight after one more tick
  // each. Index 8 must be the first true one, so a hint that is readable earlier fails as surely
  // as one that is late.
  const reads = Array.from({ length: 9 }, (_, i) => {
    if (i > 0) world.ticks(1);
    return hint.visible && hint.currentLabel === 'end';
  });
  assert.equal(reads.indexOf(true) + 1, 9);
  world.ticks(300);
  assert.equal(mom1.currentLabel, 'blank');
});

test('left alone in the shop Pimsy looks around, but never in the middle of something', () => {
  const world = inShop();
  // Each pair gives the state she is put in and the state expected one tick later; movetrunk has
  // to stay as it is.
  for (const [state, then] of [['normal', 'lookcostume'], ['movetrunk', 'movetrunk']] as const) {
    step1().pimsy2.gotoAndStop(state);
    game.startHint = false;
    // The count is set by hand, so that a single tick shows the outcome without waiting through
    // the idle time.
    game.startCount = 59;
    world.ticks(1);
    assert.equal(step1().pimsy2.currentLabel, then);
  }
});

test('the shop is heard once, and only in the shop', (t) => {
  inShop();
  // mallSND is read again after setScreen, so the second mock sits on whatever sound the shop
  // holds by then. Both counts are read at the end and must be one.
  const first = t.mock.method(sounds.mallSND!, 'stop');
  setScreen();
  const second = t.mock.method(sounds.mallSND!, 'stop');
  createWelcome();
  assert.deepEqual([first.mock.callCount(), second.mock.callCount()], [1, 1]);
});
