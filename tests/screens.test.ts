/** The screens as they are: their buttons where a child finds them, their words the right way round. */
import assert from 'node:assert/strict';
import { before, test } from 'node:test';
import { loadPictures } from '../tools/headless.ts';
import { type Line, LINES } from '../src/characters/speech/lines.ts';
import { ShowLevelUp } from '../src/controller/level-up.ts';
import '../src/game.ts';
import type { Part, Place } from '../src/kit/definition.ts';
import { timelineOf } from '../src/kit/library.ts';
import { newWorld } from './world.ts';

// The game's modules are already imported by now; the pictures still have to be loaded before a
// test builds a world.
before(() => loadPictures());

test('every screen can be reached and left by its own buttons', () => {
  const world = newWorld();
  const way: [button: string, screen: string][] = [
    ['BtnSetting', 'Welcome'],
    ['BtnInstruction', 'Instruction'],
    ['BtnBack', 'Welcome'],
    ['BtnSetting', 'Welcome'],
    ['BtnCredit', 'CreditScreen'],
    ['BtnBack', 'Welcome'],
    ['BtnPlay', 'LevelInstruction'],
    ['BtnStart', 'Step1'],
  ];
  // The order matters: each press starts from the screen the row before ended on, so BtnBack is
  // tried from Instruction and from CreditScreen. The last row leaves the world on Step1, where
  // the next loop begins.
  for (const [button, screen] of way) {
    world.follow(button);
    world.ticks(8);
    assert.equal(world.standing(), screen, button);
  }
  // No count of levels is given: the loop ends at YouWin, and a level out of order fails on its
  // label. ShowLevelUp stands in for playing the level through.
  for (let level = 1; world.standing() !== 'YouWin'; level++) {
    assert.equal(world.standing(), `Step${level}`);
    ShowLevelUp();
    world.ticks(30);
    world.follow('BtnNext', 'BtnNext');
    if (world.standing() === 'LevelInstruction') world.follow('BtnStart');
  }
  world.ticks(200);
  world.follow('BtnPlayAgain');
  assert.equal(world.standing(), 'Welcome');
});

/** Whether a place shows its child in a mirror. */
function mirrors({ mirror, scale = 1, skew = [0, 0] }: Pick<Part, 'mirror'> & Place): boolean {
  const [across, down] = typeof scale === 'number' ? [scale, scale] : scale;
  // The sign of the determinant tells a mirror: scale [-1, 1] without skew gives -1, and so does a
  // skew of [0, 180] at scale 1. A set mirror flag turns the result round, so flag and negative
  // scale together cancel out.
  return across * down * Math.cos(((skew[1] - skew[0]) * Math.PI) / 180) < 0 !== !!mirror;
}

test('whoever speaks, and whichever way they face, their words can be read', () => {
  const unreadable = new Set<string>();
  const seen = new Set<string>();
  const visit = (symbol: string, mirrored: boolean, way: string): void => {
    // A symbol is walked at most twice, once for each way round, so a fault is reported with the
    // first path that led to it.
    if (seen.has(symbol + mirrored)) return;
    seen.add(symbol + mirrored);
    for (const part of timelineOf(symbol)?.children ?? []) {
      // The Mia who turns to Jake with the others never speaks there.
      if (typeof part.of !== 'string' || part.name === 'mia2') continue;
      // Two mirrors, one within the other, cancel out.
      const flipped = mirrored !== mirrors(part);
      if (part.of !== 'h4copy4') visit(part.of, flipped, `${way} ${part.of}`);
      else if (flipped !== !!Object.values<Line | null>(LINES)[part.frame ?? 0]?.reversed) unreadable.add(`${way}: line ${part.frame}`);
    }
  };
  for (const level of ['Step1', 'Step2', 'Step3', 'Step4']) visit(level, false, level);
  assert.deepEqual([...unreadable], []);
});
