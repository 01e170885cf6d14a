/** When one of Pimsy's tasks ends, the stage takes over what she has made: it must lie just where she left it. */
import assert from 'node:assert/strict';
import { before, test } from 'node:test';
import { differing, newCamera, tonesOf } from '../tools/camera.ts';
import { loadPictures } from '../tools/headless.ts';
import { game } from '../src/controller/state.ts';
import '../src/game.ts';
import { step2 } from '../src/levels/level2/cast.ts';
import { inLevel } from './world.ts';

before(() => loadPictures());

/** The left edge of the piece of table that is watched: the scissors go back to their place from further left. */
const TASKS = {
  pressgdcup: 300,
  pressgcup: 300,
  pressbcup: 300,
  cutgdcup: 330,
  cutgcup: 330,
  cutbcup: 330,
  applygluegd: 320,
  dropg: 320,
  applyglueg: 320,
  dropb: 320,
  cutbluepaper: 328,
  applygluefringe: 320,
  pressleaf: 320,
  applygluetop: 320,
};
const TABLE = { top: 313, right: 410, bottom: 349 };
/** Where her hand is at work to the last, only what lies below her fingers is watched. */
const FINGERTIPS: Record<string, number> = { pressleaf: 332 };
/** Edges are smoothed a little differently at another depth of clips. */
const SMOOTHING = 40;
/** In ticks. */
const LONGEST_TASK = 500;

for (const [task, left] of Object.entries(TASKS)) {
  test(`nothing jumps after ${task}`, () => {
    inLevel(2).ticks(10);
    const { pimsy3, hand, cutgd, cutg, top11 } = step2();
    hand.visible = false;
    // What earlier steps have made, and the drop before this task has hidden.
    const made = { cutgcup: [cutgd], cutbcup: [cutgd, cutg], applygluetop: [top11] }[task] ?? [];
    for (const piece of made) {
      piece.gotoAndStop(0);
      piece.visible = false;
    }
    game.currentBaby = pimsy3;
    pimsy3.gotoAndStop(task);

    const top = FINGERTIPS[task] ?? TABLE.top;
    const camera = newCamera({ width: TABLE.right - left, height: TABLE.bottom - top, x: -left, y: -top });
    camera.addChild(step2());
    const photos: Uint8ClampedArray[] = [];
    while (pimsy3.currentLabel === task) {
      assert.ok(photos.length < LONGEST_TASK, `${task} does not end`);
      camera.tick(0);
      photos.push(tonesOf(camera));
    }
    const [hers, stages] = photos.slice(-2);
    const changed = differing(hers!, stages!, 48);
    assert.ok(changed < SMOOTHING, `${changed} tones changed`);
  });
}
