/** What Pimsy wears in the close-up, which a playthrough doesn't see. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { loadPictures } from '../tools/headless.ts';
import { presentLevel } from '../src/controller/levels.ts';
import { game } from '../src/controller/state.ts';
import '../src/game.ts';
import type { DisplayObject } from '../src/kit/display.ts';
import { step3 } from '../src/levels/level3/cast.ts';
import { play } from './player.ts';
import { orders } from './playthroughs.ts';
import { piecesOf, symbolOf } from './sight.ts';
import { inLevel, TICK } from './world.ts';

/** The picture of each jewel on her, by the flag that says she has been given it. */
const JEWELS = { neckDone: 'fghjh', earringDone: 'fhrfh', bracletDone: '_326_' } as const;
const FLAGS = Object.keys(JEWELS) as (keyof typeof JEWELS)[];

const shows = (object: DisplayObject, picture: string): boolean => piecesOf([object]).some((one) => symbolOf(one) === picture);

test('on every tick she wears the jewels that she has been given and no others, in any order and mood', async (t) => {
  await loadPictures();
  let draws: number[] = [];
  // Chance is scripted: a run takes its draws from the list of its order and gets 0 for every
  // further one.
  t.mock.method(Math, 'random', () => draws.shift() ?? 0);
  for (const [chance] of orders(...FLAGS)) {
    draws = [...chance];
    const world = inLevel(3);
    const states = new Set<string>();
    // Takes the place of the world's own pass, so that whenever the player waits every single tick
    // is looked at, not just the end of the wait. Ticks on which somebody else is the current baby
    // are skipped.
    function pass(span: number): void {
      for (let tick = 0; tick < Math.round(span / TICK); tick++) {
        world.ticks(1);
        const { pimsy6 } = step3();
        if (game.currentBaby !== pimsy6) continue;
        states.add(pimsy6.currentLabel!);
        for (const flag of FLAGS) assert.equal(shows(pimsy6, JEWELS[flag]), game[flag], `${flag} at ${pimsy6.currentLabel}`);
      }
    }
    // While it is her turn, twelve more seconds go by first, which gives her mood time to sink.
    await play({ ...world, pass }, presentLevel(), { before: () => void (game.currentBaby === step3().pimsy6 && pass(12_000)) });
    // Proof that each order got as far as the saddest mood with the bracelet on; otherwise the
    // checks above could pass without having met it.
    assert.ok(states.has('Expsobbingbraclet'));
  }
});
