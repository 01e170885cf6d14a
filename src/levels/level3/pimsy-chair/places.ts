/** Where the high chair stands, and Pimsy in it; and how things round her lie in her own measure. */
import type { Drawn } from '../../../library/define.ts';
import { seenFrom } from '../../../library/places.ts';

/** On the stage. */
export const HIGH_CHAIR = { x: 165.1, y: 317.1, scale: 1.032, mirror: true } as const;
/** In the chair's clip. */
export const SEATED = { x: -8.6, y: -64.9, scale: .52 } as const;
export const TABLE: Drawn = { of: 'Mc_Chairtable', name: 't1', x: -17.5, y: 15.3, scale: .62 };

export const HER_TABLE = seenFrom(SEATED, TABLE);
/** The same thing in one of her bodies, exactly where the stage shows it. */
export const fromStage = (part: Drawn): Drawn => seenFrom(SEATED, seenFrom(HIGH_CHAIR, part));
