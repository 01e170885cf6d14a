/** The game on a stage of its own, with a clock that the test holds. The test itself brings in the clips. */
import '../tools/headless.ts';
import './strict.ts';
import { startGame } from '../src/controller/flow.ts';
import { game } from '../src/controller/state.ts';
import type { Clip } from '../src/kit/clip.ts';
import { createClip } from '../src/kit/library.ts';
import { player } from '../src/kit/sound.ts';
import { Stage } from '../src/kit/stage.ts';
import { step1 } from '../src/levels/level1/cast.ts';
import { flags } from '../src/shell/flags.ts';
import { hooks } from '../src/shell/hooks.ts';
import { press, pressNamed, type World } from './player.ts';

export const TICK = 1000 / 24;
let time = 0;

export interface TestWorld extends World {
  ticks(count: number): void;
  /** Presses buttons by name, at once. */
  touch(...names: string[]): void;
  /** The same, each with the time to act. */
  follow(...names: string[]): void;
  /** What stands on the stage, the backmost first. */
  standing(): string;
  /** The sounds that have started since the last look. */
  heard(): string;
}

export function newWorld(): TestWorld {
  Object.assign(flags, { isSound: true, Paused: false, isAdPlaying: false });
  const root = createClip('Velmora');
  const stage = new Stage(null);
  stage.addChild(root);
  const ticks = (count: number): void => {
    for (let i = 0; i < count; i++) stage.tick(time += TICK);
  };
  ticks(1);
  const sounds: string[] = [];
  player.onPlay = (id) => sounds.push(id);
  return {
    stage,
    root,
    ticks,
    pass: (span) => ticks(Math.round(span / TICK)),
    touch: (...names) => names.forEach((name) => pressNamed(stage, name)),
    follow: (...names) => names.forEach((name) => {
      pressNamed(stage, name);
      ticks(7);
    }),
    standing: () => root.children.map((one) => (one as Clip).symbol).join(' '),
    heard: () => sounds.splice(0).join(' '),
  };
}

/** A level at its beginning. */
export function inLevel(number: number): TestWorld {
  const world = newWorld();
  game.currentLevel = number;
  startGame();
  world.ticks(1);
  return world;
}

/** The same, once the level leaves its figures to themselves. */
export function underWay(number: number): TestWorld {
  const world = inLevel(number);
  world.ticks(9);
  return world;
}

export const atHome = (): TestWorld => inLevel(1);

/** Level 1 where the view has just opened on the shop. */
export function inShop(): TestWorld {
  const world = underWay(1);
  step1().gotoAndStop('lastplay');
  world.ticks(1);
  return world;
}

/** The same world in the hands of a child who taps anywhere between the right presses, and whose app is left and entered. */
export function clumsy(world: TestWorld, seed: number): World {
  const random = seeded(seed);
  return {
    ...world,
    pass(span) {
      for (let left = Math.round(span / TICK); left > 0; left -= 4) {
        press(world.stage, { x: random() * 800, y: random() * 480 });
        world.ticks(4);
        if (world.standing().includes('Levelup')) return;
        if (random() > 0.1) continue;
        hooks.callPause();
        world.ticks(Math.round(random() * 60));
        hooks.callUnpause();
      }
    },
  };
}

/** Chance that is the same every time. */
export function seeded(seed: number): () => number {
  let state = seed * 0x9e3779b % 0x7fffffff;
  return () => (state = (state * 48271) % 0x7fffffff) / 0x7fffffff;
}
