/** The theatre's curtain, and the light behind it. */
import { single } from '../../kit/cut.ts';
import { type Cloth, type Ink, type Stop, tonesOf } from '../../kit/ink.ts';
import { box } from '../../kit/outlines.ts';
import { rect, shape } from '../../kit/solid.ts';
import { GOLD } from '../shared/gold.ts';

export const VELVET: Cloth = { light: '#ff86a2', base: '#e63c68', shade: '#b81c4c', deep: '#6b0a2e' };

/** Where one fold ends and the next begins. */
const CREASES = [0, 48, 88, 140, 184, 238, 280, 330, 370, 414];
const [WIDTH, HEIGHT] = [414, 268];

/** One half of the curtain, drawn for being stretched to nearly twice its height. */
export function drape(ink: Ink): string {
  const folds = CREASES.slice(1).map((right, i) => {
    const left = CREASES[i];
    const ridge = i % 3 ? VELVET.light : '#ff789a';
    const stops: Stop[] = [
      [0, VELVET.deep],
      [.1, VELVET.shade],
      [.28, VELVET.base],
      [.46, ridge],
      [.62, VELVET.base],
      [.86, VELVET.shade],
      [1, VELVET.deep],
    ];
    return rect(left - 1.5, -4, right - left + 3, HEIGHT + 8, ink.linear(left, 0, right, 0, stops));
  });
  const shade = rect(0, 0, WIDTH, 66, ink.linear(0, 0, 0, 66, [[0, '#7a0832', .62], [1, '#a00f42', 0]])) +
    rect(0, 170, WIDTH, HEIGHT - 170, ink.linear(0, 170, 0, HEIGHT, [[0, '#b0124a', 0], [1, '#8f0a3c', .5]]));
  const braids = [0, WIDTH - 8].map((x) => rect(x, 0, 8, HEIGHT, ink.linear(x, 0, x + 8, 0, [GOLD.shade, ...tonesOf(GOLD)])));
  return ink.inside(box(0, 0, WIDTH, HEIGHT, 0), ink.blurred(folds.join(''), 1) + shade) + braids.join('');
}

/** Warm glow over the middle of the stage, 450 x 414: it fades on its way down. */
export function stageLight(ink: Ink): string {
  const fill = ink.linear(0, 40, 0, 300, [[0, '#fff6d0', .4], [.45, '#fff6d0', .14], [1, '#fff6d0', 0]]);
  return shape('M170 40H280L360 300Q225 340 90 300Z', fill, 1, ink.blur(10));
}

single({ _506: drape, _465: stageLight });
