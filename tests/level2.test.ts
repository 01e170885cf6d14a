/** Level 2 as it is, played from its first hint to its end. */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { presentLevel } from '../src/controller/levels.ts';
import { step2 } from '../src/levels/level2/cast.ts';
import { play } from './player.ts';
import { playthroughs } from './playthroughs.ts';
import { inLevel, TICK } from './world.ts';

/**
 * The order matters, and ids such as scissor, glue and top come back several times, so a step
 * can't be told by its id alone. The list of numbers beside this story is empty, as there is just
 * one order to play.
 */
const STORY = `
  +mom +pimsy ball tulle eband callpimsy clickpimsy scissor cuteband chair
  gdcup stepler scissor gcup scissor bcup scissor flipskirt clickmom
  cutgd glue cutg glue cutb leaf bluepaper scissor glue leaf1 finalleaf finalleaf1
  glue doll milk leafbunch finalskirt fan glue placedoll script leafbunch1
  top phone top glue topleaf buttons askmom`;

playthroughs(2, {
  stories: [[[], STORY]],
  unaided: `
    ball ball> stepler stepler> scissor scissor> scissor scissor> scissor scissor> scissor scissor>
    glue glue glue glue glue> glue glue> glue leaf1 leaf1> finalleaf doll> milk milk>
    leafbunch fan script script> leafbunch1 phone phone>`,
  impatient: 'pimsy',
  lasting: { DollCry: 'doll', DollDrink: 'leafbunch finalskirt fan glue', RingSound: 'phone' },
  sounds: {
    chair: 'WowSound TalkSound OkSound',
    gdcup: 'PressPaper MomLaugh',
    gcup: 'PressPaper',
    bcup: 'PressPaper',
    scissor: 'CutSound',
    stepler: 'StaplerSound',
    glue: 'GlueDrop',
    finalleaf: 'YipeeSound MomLaugh',
    doll: 'TalkSound',
    askmom: 'TalkSound LaughSound MomLaugh',
  },
  returned: { glue: 'drag_scissor', script: 'drag_doll', askmom: 'drag_glue drag_script drag_phone' },
});

test('feathers that come while her mother still glues the fan stay on it, and the glue comes back', async () => {
  const world = inLevel(2);
  // Both flags live outside the player's hook: the hook sets them while play is running, and pass
  // reads hurried anew at each call.
  let [hurried, gluing] = [false, false];
  // A copy of the world in which each wait shrinks to a single TICK while hurried is set. At other
  // times the span goes through unchanged.
  const quick = { ...world, pass: (span: number) => world.pass(hurried ? TICK : span) };
  await play(quick, presentLevel(), {
    patience: 1000,
    before(story, putDown) {
      const { mom, fan1, gluepatch, drag_glue } = step2();
      // True from the step h_fan until h_phone joins the story, which squeezes the feathers into
      // the time in which the mother is still gluing.
      hurried = story.includes('h_fan') && !story.includes('h_phone');
      // This notes whether she really was gluing when the feathers were put down. Without it the
      // test could pass although the hurry had come too late to matter.
      if (story.at(-1) === 'h_leafbunch1' && putDown) gluing = mom.currentLabel === 'applygluefan';
      if (story.at(-1) !== 'h_phone') return;
      // The glue is looked at after 150 further ticks, by which time the fan must show frame 2,
      // the patch must be gone and drag_glue must be back on frame 0.
      world.ticks(150);
      assert.deepEqual([gluing, fan1.visible, fan1.currentFrame, gluepatch.visible, drag_glue.currentFrame], [true, true, 2, false, 0]);
    },
  });
});
