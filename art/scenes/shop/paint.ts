/** The costume shop's own colours, and its awnings. */
import type { Cloth } from '../../kit/ink.ts';
import type { Flap } from '../../kit/solid.ts';

export const LILAC: Cloth = { hi: '#f4ecff', a: '#dcc8fb', b: '#c3a5f5', d: '#6a48b0' };
export const WOOD: Cloth = { hi: '#ffe6bf', a: '#f5c489', b: '#dd9c5c', d: '#94572a' };
export const ROSE: Cloth = { hi: '#ffd0e1', a: '#ff9cc4', b: '#f26aa4', d: '#b93a74' };
/** The colour of shadows on its floor. */
export const FLOOR_SHADE = '#3f8c98';

/** The stripes of its awnings. */
export const FLAPS = {
  white: { tones: ['#fff', '#f3eaff'], edge: '#b79be0' },
  rose: { tones: [ROSE.a, ROSE.b], edge: ROSE.d },
  pale: { tones: ['#ffc9dd', '#ffb1cd'], edge: '#d77aa2' },
} satisfies Record<string, Flap>;
