/** Pimsy's looks in the shop: to her mother, to the costumes, to the jewels on the counter. */
import { type FrontEyes, frontEyes } from '../../../characters/pimsy/front-eyes.ts';
import { define } from '../../../library/define.ts';
import type { ClipName } from '../../../library/names.ts';

/**
 * Defines the eye clips that differ only in where she looks, from one table that frontEyes turns
 * into drawings. GLANCE serves both eyes of the tense look, so they wander together.
 */
const GLANCE = [-1.5, -3.5, -2, -1, 1.5, 3, 2, 0];

/**
 * In each look the second eye stands .2 and -.3 from the first, as 2.3, -4.7 goes with 2.5, -5;
 * keep that distance, or she squints.
 */
const EYES: Partial<Record<ClipName, FrontEyes>> = {
  Eyefrontblinkfb: { look: [[-.1, -1.1], [.1, -1.4]] },
  Eyefrontblink_1: { look: [[.3, -1.2], [.5, -1.5]] },
  Eyefrontblinklookmom: { look: [[2.3, -4.7], [2.5, -5]] },
  Eyefrontblinklookanicopy: { look: [[2.3, .4], [2.5, .1]] },
  Eyefrontblinklookdown_1: { look: [[-.2, 3.3], [0, 3]] },
  Babyst4tense: { frames: 73, look: [[.1, .4], [.3, .1]], glance: [GLANCE, GLANCE] },
  Babycrysobing: { frames: 25, worried: true, look: [[.3, -1.2], [.5, -1.5]], sink: [.6, .6], tears: true },
};

define(Object.fromEntries(Object.entries(EYES).map(([name, eyes]) => [name, frontEyes(eyes)])));
