/** The mother's end of the table, and the places on it that her acts share with the stage. */
import type { Place } from '../../../kit/definition.ts';
import { outline, rectangle } from '../../../kit/drawing.ts';
import { define, type Drawn } from '../../../library/define.ts';
import { seenFrom, within } from '../../../library/places.ts';
import { SKIRT_GATHERED } from '../things/clothes.ts';

export const MOTHER_AT = { x: 143.1, y: 287.9, scale: .743, pivot: [10.7, 26.8] } as const satisfies Place;
const SKIRT_AT = { x: 147, y: 345, scale: MOTHER_AT.scale } as const;

/** While she works on one of these, the stage hides it and her act shows a copy in the very same place. */
export const ON_HER_TABLE = {
  eband1: { of: 'rope', x: 182.1, y: 318.6, scale: [1.012, .926], turn: -4.5 },
  tulle1: { of: 'Symbol236', x: 185.5, y: 343.4, scale: 1 },
  skirt: { of: 'skirt', ...SKIRT_AT },
  skirt1: { of: 'Symbol240', ...SKIRT_AT, x: SKIRT_AT.x + SKIRT_GATHERED * SKIRT_AT.scale },
  skirtglue: { of: 'Symbol233', ...SKIRT_AT },
  fan1: { of: 'PEFANcopy2', x: 146, y: 354.2, scale: [.91, .674], turn: -1 },
  gluepatch: { of: 'GLUEP', x: 148.6, y: 350.1, scale: .918 },
} as const satisfies Record<string, Drawn>;

/** Where her bodies have their origin on the stage. */
const BODY = {
  x: MOTHER_AT.x - MOTHER_AT.pivot[0] * MOTHER_AT.scale,
  y: MOTHER_AT.y - MOTHER_AT.pivot[1] * MOTHER_AT.scale,
  scale: MOTHER_AT.scale,
};

/** Something on the stage, or a part of a clip that stands there, in the measure of her bodies. */
export const fromStage = (part: Drawn, clip: Place = {}) => seenFrom(BODY, within(clip, part));

const TABLE: Drawn = { of: 'table_step2', x: 159, y: 244.8, scale: 2.65, mirror: true };

define({
  mommakestickbandcopysdfsdfdsf: { parts: [TABLE] },
  /** Her own end only: the rest would hide what Pimsy does. */
  mommakestickbandcopy: { parts: [{ ...TABLE, mask: { of: outline(rectangle(-172, 38, 282, 478)) } }] },
});
