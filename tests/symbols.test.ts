/** Slips in the definition of a clip that no playthrough has to meet, or that show only as a missing hand or mouth. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import '../tools/headless.ts';
import '../src/game.ts';
import { clipNames, timelineOf } from '../src/kit/library.ts';
import { adorned, eased, stateClip } from '../src/library/states.ts';

/**
 * Taken once, when the imports above have run: a clip that is defined later is not looked at by
 * these tests.
 */
const clips = clipNames().map((name) => ({ name, timeline: timelineOf(name)! }));

test('a clip is held only on a frame that it has, and that shows something', () => {
  const slips = clips.flatMap(({ name, timeline }) =>
    timeline.children.flatMap(({ of, jump = {}, glide = {}, ...part }) => {
      // Falsy where `of` is no string, or names something without a timeline: the filter below
      // then lets all frames of that part pass.
      const sheet = typeof of === 'string' && timelineOf(of);
      // With `??` frame 0 is kept and looked at like the others; `||` would drop it.
      const frames = [part, ...Object.values(jump), ...Object.values(glide)].flatMap((key) => (key === 'rest' ? [] : key.frame ?? []));
      // A frame that is absent gives undefined and an empty one gives length 0: both are reported.
      return frames.filter((frame) => sheet && !sheet.lists[frame]?.length).map((frame) => `${name} holds ${of} on ${frame}`);
    })
  );
  assert.deepEqual(slips, []);
});

test('no label or script lies beyond the last frame', () => {
  // Frames count from 0: in a clip of 10 the last is 9, so a label on 10 is too far. The keys of
  // `scripts` are strings, hence `Number`.
  const overlong = clips.filter(({ timeline: { labels, scripts, frames } }) =>
    [...Object.values(labels), ...Object.keys(scripts).map(Number)].some((frame) => frame >= frames)
  );
  assert.deepEqual(overlong.map(({ name }) => name), []);
});

test('whoever waits with something finds the next moods on the next frames', () => {
  for (const { name, timeline: { labels, labelAt } } of clips) {
    for (const [label, frame] of Object.entries(labels).filter(([label]) => label.includes('Expnormal'))) {
      const moods = label.startsWith('All') ? /^AllExpwatch\w* AllExptense\w* AllExpsobbing/ : /^Exptense\w* Expsobbing/;
      // For a label on frame 5 this joins the labels of 6, 7 and 8. The pattern is tied to the
      // start, so the first mood has to stand on 6 exactly.
      assert.match(labelAt.slice(frame + 1, frame + 4).join(' '), moods, `${name} after ${label}`);
    }
  }
});

test('a state clip is neither adorned nor eased by a label that it lacks', () => {
  const states = stateClip([['normal', { of: 'hit' }], ['laugh', { of: 'hit' }]]);
  assert.throws(() => adorned(states, { lauhg: [{ of: 'twinkle' }] }), /no state "lauhg"/);
  assert.throws(() => eased(states, { lauhg: ['hit', 'normal'] }), /no state "lauhg"/);
  // Here the key is a state that exists: the names in the list are checked as well.
  assert.throws(() => eased(states, { laugh: ['hit', 'nromal'] }), /no state "nromal"/);
});
