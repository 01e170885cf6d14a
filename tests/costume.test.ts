/** Pimsy's last acts in her costume: each repeats a few times and then hands the story on. */
import '../tools/headless.ts';
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { game, resetS, resetScore, sounds } from '../src/controller/state.ts';
import '../src/game.ts';
import type { Clip } from '../src/kit/clip.ts';
import { createClip } from '../src/kit/library.ts';
import { player } from '../src/kit/sound.ts';
import { Stage } from '../src/kit/stage.ts';

/** Plays a body as the state clip `name` shows it, until it sends that clip to another state. */
function perform(body: string, name: string, set: Partial<typeof game>): { ticks: number; log: string } {
  // Counters that an earlier act has left would shorten this one. The reset has to come before the
  // values of set are put in, or it would wipe them out.
  resetScore();
  resetS();
  const log: string[] = [];
  // Plays the part of a hint bubble: it only writes down whose bubble was sent to which label.
  const bubble = (who: string) => ({
    visible: false,
    gotoAndPlay() {},
    hint: { gotoAndStop: (label: string) => log.push(`${who} ${label}`) },
  });
  const stage = new Stage(null);
  const clip = stage.addChild(createClip(body));
  let left = false;
  const baby = {
    name,
    // The act is over when its body sends the current baby to another state. The body is taken off
    // the stage at once, as a change of state would do, so it adds nothing more to the log.
    gotoAndStop(label: string) {
      left = true;
      log.push(label);
      stage.removeChild(clip);
    },
  };
  // The time starts at 9 so that an act which sets it back to 0 can be told from one that leaves
  // it alone. What the caller sets comes last and wins.
  Object.assign(game, {
    currentStep: { hint: bubble('Pimsy'), ohint: bubble('friend') },
    currentBaby: baby as unknown as Clip,
    responseTime: 9,
  }, set);
  player.onPlay = (id) => log.push(id);
  let ticks = 0;
  // The clock is given in milliseconds at 24 ticks a second. An act that does not end stops at 300
  // ticks, which is 12.5 seconds.
  while (!left && ticks < 300) stage.tick((++ticks * 1000) / 24);
  return { ticks, log: log.join(', ') };
}

const CLAPPED = 'Pimsy h_askdance, Expnormalshoe';
const THANKED = 'TalkSound, friend h_cageliam, normal';
const SPOKEN = 'TalkSound, AudienceSound, LaughSound, happy';

/**
 * Rows with a count already begun show how long one pass lasts: clapping takes 31 ticks from the
 * start but 11 with two claps counted, so a pass is 10. The last column holds the counters to be
 * checked afterwards.
 */
const ACTS: [body: string, name: string, set: Partial<typeof game>, ticks: number, log: string, after: Partial<typeof game>][] = [
  ['bodyBabyclapingwithfan', 'pimsy5', { currentLevel: 3 }, 31, CLAPPED, { clapCount: 0, responseTime: 0 }],
  ['bodyBabyclapingwithfan', 'pimsy5', { currentLevel: 3, clapCount: 2 }, 11, CLAPPED, { clapCount: 0 }],
  ['bodyBabysaystothanks', 'pimsy4', { currentLevel: 4 }, 140, THANKED, { talkCount: 0 }],
  ['bodyBabysaystothanks', 'pimsy4', { currentLevel: 4, talkCount: 1 }, 80, THANKED, { talkCount: 0 }],
  ['bodyBabysayssaveanimal', 'pimsy4', { currentLevel: 4 }, 106, SPOKEN, { talkCount: 0 }],
  ['bodyBabysayssaveanimal', 'pimsy4', { currentLevel: 4, talkCount: 1 }, 89, SPOKEN, { talkCount: 0 }],
  ['gfgfcopy', 'pimsy5', { currentLevel: 3 }, 40, 'DanceSound, LaughSound, happy', { danceCount: 0 }],
  ['gfgfcopy', 'pimsy4', { currentLevel: 4 }, 80, 'DanceSound, DanceSound, savelife', { danceCount: 1 }],
  ['gfgfcopy', 'pimsy4', { currentLevel: 4, danceCount: 3 }, 40, 'DanceSound, savelife', { danceCount: 1 }],
];

for (const [body, name, set, ticks, log, after] of ACTS) {
  test(`${body} of ${name} with ${JSON.stringify(set)}`, () => {
    assert.deepEqual(perform(body, name, set), { ticks, log });
    assert.deepEqual(Object.fromEntries(Object.keys(after).map((key) => [key, game[key as keyof typeof game]])), after);
    assert.equal(sounds.danceSND ?? null, null);
  });
}

test('on the centre stage she dances until somebody else ends it', () => {
  // 300 is the limit in perform, so she was never sent on. The set shows that the log holds
  // nothing but the dance's sound, however often it repeats.
  const { ticks, log } = perform('gfgfcopy', 'pimsy2', { currentLevel: 4, danceCount: 7 });
  assert.deepEqual([ticks, new Set(log.split(', '))], [300, new Set(['DanceSound'])]);
});

test('screens repeat their figures from the second frame', () => {
  for (const [symbol, last] of [['bodyBabynormalapplylipstickcopy', 144], ['gfgfwin', 77]] as const) {
    const stage = new Stage(null);
    const clip = stage.addChild(createClip(symbol));
    const seen = Array.from({ length: last * 2 }, (_, i) => (stage.tick((i * 1000) / 24), clip.currentFrame));
    // With 144 frames, the tick at index 143 shows frame 143 and the next one frame 1, not 0.
    // Frame 0 is thus seen only once, and later rounds are one tick shorter.
    assert.deepEqual([seen[last - 1], seen[last], Math.max(...seen)], [last - 1, 1, last - 1], symbol);
  }
});
