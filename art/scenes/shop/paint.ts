/** The costume shop's own colours. */
import type { Cloth, Ink, Soft } from '../../kit/ink.ts';
import { scallops } from '../../kit/solid.ts';

export const LILAC = ['#f4ecff', '#dcc8fb', '#c3a5f5', '#6a48b0'];
export const GOLD = ['#fff0b0', '#ffcf5a', '#e09a34', '#94590f'];
export const WOOD = ['#ffe6bf', '#f5c489', '#dd9c5c', '#94572a'];
export const HONEY: Cloth = { hi: WOOD[0], a: WOOD[1], b: WOOD[2], d: WOOD[3] };
export const ROSE = ['#ffd0e1', '#ff9cc4', '#f26aa4', '#b93a74'];
export const gold = (ink: Ink, d: string, y0: number, y1: number, o: Partial<Soft> = {}) =>
  ink.soft(d, { fill: ink.linear(0, y0, 0, y1, GOLD.slice(0, 3)), edge: GOLD[3], ew: 5, eb: 2, eo: .45, ...o });
export const awning = (ink: Ink, x0: number, x1: number, c: number, y: number, h: number, pale = false) =>
  scallops(ink, x0, x1, c, y, h, (i) =>
    i % 2
      ? [['#fff', '#f3eaff'], '#b79be0']
      : [pale ? ['#ffc9dd', '#ffb1cd'] : ['#ff9cc4', '#f26aa4'], pale ? '#d77aa2' : '#b93a74']);
