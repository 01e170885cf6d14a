/** Where Pimsy looks from her chair: down at her work, across at her mother, up in thought. */
import { BEAMING } from '../../../characters/pimsy/beaming.ts';
import { type FrontEyes, frontEyes } from '../../../characters/pimsy/front-eyes.ts';
import { define, type Drawn } from '../../../library/define.ts';
import type { ClipName } from '../../../library/names.ts';

/** The eye on the picture's left, then the one on its right. */
export const EYES = {
  ahead: ['EyefrontblinkLeftside_', 'EyefrontblinkRightside_'],
  down: ['Eyefrontblinkdown___Rightside', 'Eyefrontblinkdown___Leftside'],
  mother: ['Eyefrontblinklookmmom__Rightside', 'Eyefrontblinklookmmom__Leftside'],
  up: ['EyefrontblinkthinkUP__Rightside', 'EyefrontblinkthinkUP__Leftside'],
  tense: ['Babyst4tense_Rightside_T2', 'Babyst4tense_Leftside_T1'],
} as const satisfies Record<string, readonly [ClipName, ClipName]>;

/** Both eyes in one clip. */
export const PAIRS = {
  sobbing: { of: 'EyefrontblinkRightside_sobbing' },
  beaming: BEAMING,
} as const satisfies Record<string, Drawn>;

export type Gaze = keyof typeof EYES | keyof typeof PAIRS;

const LOOKS = {
  down: { look: [[.8, 6.8], [-.2, 6.5]], downcast: true },
  mother: { look: [[-6.6, -3], [-2.6, -3.3]] },
  up: { look: [[-4.2, -6.4], [-.2, -6.7]] },
} satisfies Record<string, FrontEyes>;

for (const gaze of ['down', 'mother', 'up'] as const) {
  const [left, right] = EYES[gaze];
  define({ [left]: frontEyes({ ...LOOKS[gaze], only: 'left' }), [right]: frontEyes({ ...LOOKS[gaze], only: 'right' }) });
}
