/** What every level has to stand: children of all tempers play it from its first request to its end, and are watched. */
import assert from 'node:assert/strict';
import { before, test } from 'node:test';
import { loadPictures } from '../tools/headless.ts';
import { presentLevel } from '../src/controller/levels.ts';
import { game } from '../src/controller/state.ts';
import '../src/game.ts';
import type { Clip } from '../src/kit/clip.ts';
import { play } from './player.ts';
import { watch } from './watch.ts';
import { clumsy, inLevel, seeded } from './world.ts';

interface Expected {
  /** What is asked for, in order, each request without its "h_"; one story for each of the draws. */
  stories: readonly (readonly [draws: readonly number[], story: string])[];
  /** Sounds that go on for as long as the child takes, and the requests under which they may. */
  lasting: Readonly<Record<string, string>>;
}

/** Long enough for anybody to sob. */
const DAWDLING = 22_000;

const words = (text: string): string[] => text.trim().split(/\s+/);
const plain = (request: string): string => request.replace('h_', '');

/** Every order of the requests, with the draws that bring it about. */
export function orders(...requests: string[]): [draws: number[], order: string][] {
  if (!requests.length) return [[[], '']];
  return requests.flatMap((first, i) =>
    orders(...requests.filter((other) => other !== first)).map((
      [draws, rest],
    ): [number[], string] => [[(i + 0.5) / requests.length, ...draws], `${first} ${rest}`])
  );
}

export function playthroughs(level: number, { stories, lasting }: Expected): void {
  before(() => loadPictures());

  function begin() {
    const world = inLevel(level);
    return { world, heard: watch(world.stage, world.root) };
  }

  test('a child can play it to its end, in whatever order it asks, and once more', async (t) => {
    const { world } = begin();
    let draws: number[] = [];
    t.mock.method(Math, 'random', () => draws.shift() ?? 0);
    for (const [chance, story] of [...stories, stories[0]!]) {
      draws = [...chance];
      assert.deepEqual((await play(world, presentLevel())).map(plain), words(story));
      world.ticks(30);
      world.follow('BtnReplay');
    }
  });

  test('so can one who waits each time until someone sobs, and no sound outlasts its act', async () => {
    const { world, heard } = begin();
    const moods = new Set<string>();
    const outlasting = new Set<string>();
    await play(world, presentLevel(), {
      before(story) {
        world.pass(DAWDLING);
        const request = plain(story.at(-1)!);
        const labels = game.currentStep!.children.map((one) => (one as Clip).currentLabel ?? '');
        labels.forEach((label) => moods.add(label));
        const allowed = (id: string) =>
          (id === 'SobSound' && /sobbing/.test(labels.join())) || [request, 'all'].some((word) => words(lasting[id] ?? '').includes(word));
        for (const id of heard()) if (!allowed(id)) outlasting.add(`${id} at ${request}`);
      },
    });
    assert.deepEqual([...outlasting], []);
    assert.match([...moods].join(), /sobbing/);
  });

  test('and so can a clumsy one', async (t) => {
    for (const seed of [1, 2, 3, 4]) {
      t.mock.method(Math, 'random', seeded(seed));
      await play(clumsy(begin().world, seed), presentLevel());
    }
  });
}
