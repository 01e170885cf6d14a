/** What every level has to stand: children of all tempers play it from its first request to its end, and are watched. */
import assert from 'node:assert/strict';
import { before, test } from 'node:test';
import { loadPictures } from '../tools/headless.ts';
import { presentLevel } from '../src/controller/levels.ts';
import { bgSound } from '../src/controller/music.ts';
import { child } from '../src/controller/stages.ts';
import { game } from '../src/controller/state.ts';
import '../src/game.ts';
import type { Clip } from '../src/kit/clip.ts';
import { play } from './player.ts';
import { figuresIn, personOf } from './sight.ts';
import { watch } from './watch.ts';
import { clumsy, inLevel, seeded, type TestWorld } from './world.ts';

interface Expected {
  /** What is asked for, in order, each request without its "h_", and who has come (+) or gone (-) by then; a story for each of the draws. */
  stories: readonly (readonly [draws: readonly number[], story: string])[];
  /** Sounds that go on for as long as the child takes, and the requests under which they may. */
  lasting: Readonly<Record<string, string>>;
  /** What has to be heard, each time, between the answer to a request and the next one. */
  sounds: Readonly<Record<string, string>>;
  /** The requests at which the hint hand doesn't show what to press or, with a ">", where to put it down. */
  unaided: string;
  /** Who grows tense and then sobs while the child is waited for. */
  impatient: string;
  /** What has been used, and lies in its place again when this is asked for. */
  returned?: Readonly<Record<string, string>>;
}

/** Longer than any act, and than the way to the first sob. */
const DAWDLING = 22_000;

const words = (text = ''): string[] => text.match(/\S+/g) ?? [];
const without = (all: string[], some: string[]): string[] => all.filter((one) => !some.includes(one));
const isSobbing = (): boolean => figuresIn(game.currentStep!).some(({ currentLabel }) => currentLabel?.includes('sobbing'));
const plain = (request: string): string => request.replace('h_', '');

export type Order = [draws: number[], order: string];

/** Every order of the requests, with the draws that bring it about. */
export function orders(...requests: string[]): Order[] {
  if (!requests.length) return [[[], '']];
  return requests.flatMap((first, i) => {
    const draw = (i + 0.5) / requests.length;
    return orders(...without(requests, [first])).map(([draws, rest]): Order => [[draw, ...draws], `${first} ${rest}`]);
  });
}

export function playthroughs(level: number, { stories, lasting, sounds, unaided, impatient, returned }: Expected): void {
  before(() => loadPictures());

  function begin() {
    const world = inLevel(level);
    const heard = watch(world.stage, world.root);
    bgSound();
    return { world, heard };
  }

  /** Plays the level, and gives its story. */
  async function tell(world: TestWorld): Promise<string[]> {
    const stage = game.currentStep!;
    const story: string[] = [];
    const handless: string[] = [];
    let company: string[] = [];
    let [answered, steps] = ['', 0];
    const listen = (): void => {
      assert.deepEqual(without(words(sounds[answered]), words(world.heard())), [], `not heard after ${answered}`);
    };
    await play(world, presentLevel(), {
      before(requests, putDownAt) {
        if (stage.hand.currentFrame === 0) handless.push(plain(requests.at(-1)!) + (putDownAt ? '>' : ''));
        if (requests.length === steps) return;
        listen();
        [answered, steps] = [plain(requests.at(-1)!), requests.length];
        const gone = words(returned?.[answered]).filter((name) => !child(stage, name).visible || child(stage, name).currentFrame > 0);
        assert.deepEqual(gone, [], `not back at ${answered}`);
        const present = figuresIn(stage).map(personOf).sort();
        story.push(...without(company, present).map((who) => `-${who}`), ...without(present, company).map((who) => `+${who}`), answered);
        company = present;
      },
    });
    listen();
    assert.deepEqual(handless.sort(), words(unaided).sort(), 'presses without the hint hand: see hand.ts, or list them as unaided');
    return story;
  }

  test('a child can play it to its end, in whatever order it asks, and once more', async (t) => {
    const { world } = begin();
    let draws: number[] = [];
    t.mock.method(Math, 'random', () => draws.shift() ?? 0);
    for (const [chance, story] of [...stories, stories[0]!]) {
      draws = [...chance];
      assert.deepEqual(await tell(world), words(story));
      world.ticks(30);
      world.follow('BtnReplay');
    }
  });

  test('so can one who waits each time until someone sobs, and no sound outlasts its act', async () => {
    const { world, heard } = begin();
    const met = new Set<string>();
    const outlasting = new Set<string>();
    const moods = new Map<Clip, string>();
    const upset = new Set<string>();
    function wait(span: number): void {
      for (let waited = 0; waited < span; waited += 1000) {
        world.pass(1000);
        for (const one of figuresIn(game.currentStep!)) {
          if (moods.get(one)?.includes('tense') && one.currentLabel?.includes('sobbing')) upset.add(personOf(one));
          moods.set(one, one.currentLabel ?? '');
        }
      }
    }
    await play(world, presentLevel(), {
      before(story) {
        wait(DAWDLING);
        for (let waited = 0; waited < DAWDLING && !isSobbing(); waited += 1000) wait(1000);
        const request = plain(story.at(-1)!);
        for (const id of heard()) {
          met.add(id);
          // The watcher sees to it that sobs have someone who sobs.
          if (id !== 'SobSound' && ![request, 'all'].some((word) => words(lasting[id]).includes(word)))
            outlasting.add(`${id} at ${request}`);
        }
      },
    });
    assert.deepEqual([...outlasting], [], `to be hushed, or listed as lasting in the level's test: ${[...outlasting].join(', ')}`);
    assert.deepEqual(without(['SobSound', ...Object.keys(lasting)], [...met]), [], 'never heard');
    assert.deepEqual([...upset].sort(), words(impatient).sort(), 'who grows tense and then sobs');
  });

  test('and so can a clumsy one', async (t) => {
    for (const seed of [1, 2, 3, 4]) {
      t.mock.method(Math, 'random', seeded(seed));
      await play(clumsy(begin().world, seed), presentLevel());
    }
  });
}
