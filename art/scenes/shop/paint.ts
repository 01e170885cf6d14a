/** The costume shop's own colours, and its awnings. */
import type { Cloth } from '../../kit/ink.ts';
import type { Flap } from '../../kit/solid.ts';

export const LILAC: Cloth = { light: '#f4ecff', base: '#dcc8fb', shade: '#c3a5f5', deep: '#6a48b0' };
export const WOOD: Cloth = { light: '#ffe6bf', base: '#f5c489', shade: '#dd9c5c', deep: '#94572a' };
export const ROSE: Cloth = { light: '#ffd0e1', base: '#ff9cc4', shade: '#f26aa4', deep: '#b93a74' };
/** The colour of shadows on its floor. */
export const FLOOR_SHADE = '#3f8c98';

/** The stripes of its awnings. */
export const FLAPS = {
  white: { tones: ['#fff', '#f3eaff'], edge: '#b79be0' },
  rose: { tones: [ROSE.base, ROSE.shade], edge: ROSE.deep },
  pale: { tones: ['#ffc9dd', '#ffb1cd'], edge: '#d77aa2' },
} satisfies Record<string, Flap>;
