/** The mother's work at her table: what is heard of it, and that nothing on the table jumps when she takes it over or hands it back. */
import assert from 'node:assert/strict';
import { before, test } from 'node:test';
import { differing, newCamera, tonesOf } from '../tools/camera.ts';
import { loadPictures } from '../tools/headless.ts';
import '../src/game.ts';
import type { Clip } from '../src/kit/clip.ts';
import { step2 } from '../src/levels/level2/cast.ts';
import { underWay } from './world.ts';

before(() => loadPictures());

/**
 * Each call starts level 2 afresh, and step2 is asked for the cast only after that. The loose
 * tulle is hidden so that it does not show in the pictures.
 */
function atWork() {
  const world = underWay(2);
  step2().drag_tulle.visible = false;
  return world;
}

test('however long she staples, each of her four tasks is heard once', () => {
  const world = atWork();
  // Three of the tasks fall in the run from knot1 and one in knot4. The sounds are read after each
  // run, so the second count must not contain the first three.
  const clacks = ['knot1', 'knot4'].map((state) => {
    step2().mom.gotoAndStop(state);
    world.ticks(500);
    return world.heard().match(/StaplerSound/g)?.length;
  });
  assert.deepEqual(clacks, [3, 1]);
});

test('she sits up from her work, but does not bend down again to do so after she has talked', () => {
  const world = atWork();
  const { mom } = step2();
  // Both runs end in withstepler and differ only in the state before it, which must decide whether
  // pausingHerWork plays. The two ticks in between let her really enter that state.
  const onHerWay = ['knot3', 'sticktalk'].map((before) => {
    mom.gotoAndStop(before);
    world.ticks(2);
    mom.gotoAndStop('withstepler');
    world.ticks(2);
    return (mom.children as Clip[]).find(({ symbol }) => symbol === 'pausingHerWork')!.playing;
  });
  assert.deepEqual(onHerWay, [true, false]);
});

/** Her end of the table, below her hands. */
function tableTop(): Uint8ClampedArray {
  // The window is the same for both pictures, so their values can be compared one to one. Moving
  // it could bring in her hands, which the stage's pieces do not have.
  const camera = newCamera({ width: 240, height: 40, x: -50, y: -348 });
  camera.addChild(step2());
  camera.draw();
  return tonesOf(camera);
}

type Piece = 'tulle1' | 'eband1' | 'skirt' | 'skirt1' | 'skirtglue' | 'fan1' | 'gluepatch';
/**
 * For each moment: the state she is put in, the ticks she works, and the frame on which each of
 * the stage's own pieces must lie to look the same. At tick 131 of applyglueskirt that is skirt on
 * frame 1 and skirtglue on frame 0.
 */
const HAND_OVERS = [
  { state: 'knot1', tick: 1, pieces: { tulle1: 0, eband1: 0 } },
  { state: 'knot4', tick: 1, pieces: { skirt: 0 } },
  { state: 'applyglueskirt', tick: 1, pieces: { skirt1: 0 } },
  { state: 'applyglueskirt', tick: 131, pieces: { skirt: 1, skirtglue: 0 } },
  { state: 'applygluefan', tick: 131, pieces: { fan1: 0, gluepatch: 0 } },
] as const;

for (const { state, tick, pieces } of HAND_OVERS) {
  test(`on tick ${tick} of ${state} her copy lies where the stage has ${Object.keys(pieces).join(' and ')}`, () => {
    const world = atWork();
    step2().mom.gotoAndStop(state);
    world.ticks(tick);
    // Her picture has to be taken before atWork is called again, since tableTop draws whatever
    // cast step2 gives at that moment.
    const hers = tableTop();

    const resting = atWork();
    for (const [name, frame] of Object.entries(pieces) as [Piece, number][]) {
      Object.assign(step2()[name], { visible: true }).gotoAndStop(frame);
    }
    resting.ticks(16); // until the strips have gathered into the skirt
    const changed = differing(tableTop(), hers, 40);
    // Up to half a per cent of the values may differ, which leaves room for edges that are drawn
    // slightly differently.
    assert.ok(changed < hers.length / 200, `${changed} of ${hers.length} values differ`);
  });
}
