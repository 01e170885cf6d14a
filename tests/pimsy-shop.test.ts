/** Pimsy in the costume shop holds together, and each of her acts leads on to the next request. */
import assert from 'node:assert/strict';
import { before, test } from 'node:test';
import { loadPictures } from '../tools/headless.ts';
import '../src/game.ts';
import { startGame } from '../src/controller/flow.ts';
import { step1 } from '../src/controller/stages.ts';
import { game } from '../src/controller/state.ts';
import { clipNames } from '../src/kit/library.ts';
import { player } from '../src/kit/sound.ts';
import { fallsApart } from './pieces.ts';
import { newWorld } from './world.ts';

before(() => loadPictures());

test('no limb comes off while she is dressed up, thinks or points', () => {
  const bodies = clipNames().filter((name) => /^bodyBaby(elecos|normalinelecos|lioncos|lionlaugh|tigcos|lookatanimal|thinking$|showearings)/.test(name));
  // If the pattern matched nothing, the loop below would pass without a look at any clip.
  assert.equal(bodies.length, 13);
  // Only every sixth tick from the first is looked at, and both 19 and 73 are such ticks, so the
  // last one is checked too.
  for (const name of bodies) assert.deepEqual(fallsApart(name, { scale: .5, middle: 20, ticks: name === 'bodyBabyshowearings' ? 73 : 19 }), [], name);
});

/** Who is sent where at first, how they and the laughter go on, tick by tick, and what she asks for in the end. */
const ACTS = [
  ['pimsy2 movetrunk', 'mom2 lookpimsy', ['movetrunk lookpimsy 73', 'elephantlaugh laugh 40 (laughter)'], 'Expnormalelephant normal', 'h_lion'],
  ['pimsy2 scare', 'mom2 normal', ['scare normal 24', 'scare scare 45', 'lionlaugh laugh 40 (laughter)'], 'Expnormallion normal', 'h_lionpimsy'],
  ['pimsy2 lookcostume', 'mom2 blank', ['lookcostume blank 25', 'think blank 72'], 'normal blank', 'h_top'],
  ['pimsy3 shownecklase', 'mom3 normal', ['shownecklase normal 50', 'shownecklase noneck 133', 'necklasegone normal 12'], 'normal normal', 'h_peckneck'],
  ['pimsy3 chooseearring', 'mom3 normal', ['chooseearring normal 83'], 'normal normal', 'h_earring'],
] as const;

for (const [her, mothers, story, end, request] of ACTS) {
  test(`${her.split(' ')[1]} leads to ${request}`, (t) => {
    const loud = new Set<string>();
    // A sound stays in the set from its start until the game stops it; none runs out by itself, so
    // laughter that is never hushed shows up at the end.
    t.mock.method(player, 'play', (id: string) => (loud.add(id), { stop: () => loud.delete(id) }));
    const world = newWorld();
    startGame();
    world.ticks(10);
    const stage = step1();
    stage.gotoAndStop('lastplay');
    stage.drag_necklase.gotoAndStop(1);
    // The mother goes first so that currentBaby is left on Pimsy when both are in place.
    const [mother, pimsy] = [mothers, her].map((one) => {
      const [name, state] = one.split(' ') as ['pimsy2' | 'pimsy3' | 'mom2' | 'mom3', string];
      game.currentBaby = stage[name];
      stage[name].gotoAndStop(state);
      return stage[name];
    });
    const now = (): string => `${pimsy!.currentLabel} ${mother!.currentLabel}`;
    const seen: string[] = [];
    // Counts the ticks that each pair of labels lasts. The reset to 0 becomes 1 in the loop's own
    // step, so a pair that changes on its 24th tick is noted with 24.
    for (let ticks = 1, before = now(); stage.hint.hint.currentLabel !== request && ticks < 1000; ticks++) {
      // Asked before the tick, since the tick that ends an act may also end its laughter.
      const laughter = loud.has('LaughSound') ? ' (laughter)' : '';
      world.ticks(1);
      if (now() === before) continue;
      seen.push(`${before} ${ticks}${laughter}`);
      [before, ticks] = [now(), 0];
    }
    assert.deepEqual(seen, story);
    // The necklace was put on frame 1 above, and only the act that leads to h_peckneck may bring
    // it back to 0.
    assert.deepEqual([now(), loud.has('LaughSound'), stage.drag_necklase.currentFrame], [end, false, request === 'h_peckneck' ? 0 : 1]);
  });
}
