/** The gold of the shop's fittings and of the theatre's frame. */
import { type Cloth, type Ink, type Soft, tonesOf } from '../../kit/ink.ts';

export const GOLD: Cloth = { hi: '#fff0b0', a: '#ffcf5a', b: '#e09a34', d: '#94590f' };

interface Gilding extends Partial<Soft> {
  /** Where it is lightest and where darkest. */
  top: number;
  bottom: number;
}

export const gilded = (ink: Ink, path: string, { top, bottom, ...look }: Gilding): string =>
  ink.soft(path, { fill: ink.linear(0, top, 0, bottom, tonesOf(GOLD)), edge: GOLD.d, ew: 5, eb: 2, eo: .45, ...look });
