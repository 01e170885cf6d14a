/** Where Pimsy looks from her chair: down at her work, across at her mother, up in thought. */
import { frontEyes } from '../../../characters/pimsy/front-eyes.ts';
import { define } from '../../../library/define.ts';
import type { ClipName } from '../../../library/names.ts';

/** The eye on the picture's left, then the one on its right. */
export const EYES = {
  ahead: ['EyefrontblinkLeftside_', 'EyefrontblinkRightside_'],
  down: ['Eyefrontblinkdown___Rightside', 'Eyefrontblinkdown___Leftside'],
  mother: ['Eyefrontblinklookmmom__Rightside', 'Eyefrontblinklookmmom__Leftside'],
  up: ['EyefrontblinkthinkUP__Rightside', 'EyefrontblinkthinkUP__Leftside'],
  tense: ['Babyst4tense_Rightside_T2', 'Babyst4tense_Leftside_T1'],
} as const satisfies Record<string, readonly [ClipName, ClipName]>;

const LOOKS = {
  down: [[0, 4.6], [0, 4.3]],
  mother: [[-7.5, -3.6], [-4, -3.9]],
  up: [[-4.6, -7.6], [-1, -7.9]],
} as const;

for (const gaze of ['down', 'mother', 'up'] as const) {
  const [left, right] = EYES[gaze];
  const look = LOOKS[gaze];
  define({ [left]: frontEyes({ only: 'left', look }), [right]: frontEyes({ only: 'right', look }) });
}
