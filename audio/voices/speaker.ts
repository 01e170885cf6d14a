import { type Timbre } from './throat.ts';
import { CHILD, longer, type Tract, WOMAN } from './tract.ts';

/** A character's own voice. */
export interface Speaker {
  /** Hertz, when speaking calmly */
  pitch: number;
  tract: Tract;
  timbre: Timbre;
  /** 1 is Pimsy's speed of speech. */
  pace: number;
  /** How far the voice moves up and down: 1 is as written. */
  melody: number;
}

const childlike: Timbre = {
  open: 0.62,
  bright: 6500,
  husky: 0.05,
  rough: 0,
  unsteady: 0.018,
  presence: { from: 3000, amount: 1.6 },
};

/** A toddler: clear, round and eager. */
export const pimsy: Speaker = { pitch: 340, tract: CHILD, timbre: childlike, pace: 1, melody: 1 };

/** Low, warm and unhurried. */
export const mother: Speaker = {
  pitch: 212,
  tract: WOMAN,
  timbre: { ...childlike, bright: 4800, presence: { from: 2200, amount: 3 } },
  pace: 1,
  melody: 1,
};

/** The flamingo: graceful and breathy, she lets her words glide. */
export const jas: Speaker = {
  pitch: 298,
  tract: longer(CHILD, 1.07),
  timbre: { ...childlike, open: 0.66, bright: 5000, husky: 0.08 },
  pace: 0.88,
  melody: 0.8,
};

/** The eagle: high, bright and brisk. */
export const mia: Speaker = {
  pitch: 425,
  tract: longer(CHILD, 0.93),
  timbre: { ...childlike, open: 0.5, bright: 9000, husky: 0.03 },
  pace: 1.18,
  melody: 1,
};

/** The kangaroo: a throaty voice that hops from low to high. */
export const layla: Speaker = {
  pitch: 318,
  tract: longer(CHILD, 0.99),
  timbre: { ...childlike, open: 0.5, bright: 7500, husky: 0.08, rough: 0.1 },
  pace: 1.08,
  melody: 1.6,
};

/** The elephant: a slow, soft boy who talks through his nose. */
export const akito: Speaker = {
  pitch: 258,
  tract: longer(CHILD, 1.14),
  timbre: { ...childlike, open: 0.68, bright: 3800, husky: 0.05 },
  pace: 0.8,
  melody: 0.7,
};

/** The hunter: the biggest boy, rough and loud. */
export const liam: Speaker = {
  pitch: 232,
  tract: longer(CHILD, 1.22),
  timbre: { ...childlike, open: 0.46, bright: 8500, husky: 0.06, rough: 0.17 },
  pace: 1.05,
  melody: 1.1,
};

/** A toy with a tiny squeaking voice box. */
export const doll: Speaker = {
  pitch: 560,
  tract: longer(CHILD, 0.72),
  timbre: { ...childlike, open: 0.42, bright: 12000, husky: 0, unsteady: 0 },
  pace: 0.9,
  melody: 1,
};
