/** The gold of the shop's fittings and of the theatre's frame. */
import { type Cloth, type Ink, tonesOf } from '../../kit/ink.ts';

export const GOLD: Cloth = { light: '#fff0b0', base: '#ffcf5a', shade: '#e09a34', deep: '#94590f' };

interface Gilding {
  /** Where it is lightest and where darkest. */
  top: number;
  bottom: number;
  edgeWidth?: number;
  edgeBlur?: number;
}

export const gilded = (ink: Ink, path: string, { top, bottom, edgeWidth = 5, edgeBlur = 2 }: Gilding): string =>
  ink.soft(path, {
    fill: ink.linear(0, top, 0, bottom, tonesOf(GOLD)),
    edge: { colour: GOLD.deep, width: edgeWidth, blur: edgeBlur, opacity: .45 },
  });
