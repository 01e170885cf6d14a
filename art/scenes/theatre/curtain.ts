/** The theatre's curtain, and the light behind it. */
import { single } from '../../kit/cut.ts';
import type { Ink } from '../../kit/ink.ts';
import { box } from '../../kit/solid.ts';
import { GOLD } from './frame.ts';

export const VELVET = ['#ff86a2', '#e63c68', '#b81c4c', '#6b0a2e'];

export function drape(ink: Ink) {
  const [hi, a, b, d] = VELVET;
  const W = [48, 40, 52, 44, 54, 42, 50, 40, 44];
  let f = '';
  let x = 0;
  W.forEach((w, i) => {
    f += `<path d="M${x - 1.5} -4H${x + w + 1.5}V272H${x - 1.5}Z" fill="${
      ink.linear(x, 0, x + w, 0, [
        [0, d],
        [.1, b],
        [.28, a],
        [.46, i % 3 ? hi : '#ff789a'],
        [.62, a],
        [.86, b],
        [1, d],
      ])
    }"/>`;
    x += w;
  });
  return (
    ink.inside(
      box(0, 0, 414, 268, 0),
      `<g filter="${ink.blur(1)}">${f}</g><rect width="414" height="66" fill="${
        ink.linear(0, 0, 0, 66, [
          [0, '#7a0832', .62],
          [1, '#a00f42', 0],
        ])
      }"/><rect y="170" width="414" height="98" fill="${
        ink.linear(0, 170, 0, 268, [
          [0, '#b0124a', 0],
          [1, '#8f0a3c', .5],
        ])
      }"/>`,
    ) +
    [0, 406]
      .map(
        (x) => `<rect x="${x}" width="8" height="268" fill="${ink.linear(x, 0, x + 8, 0, [GOLD[2], GOLD[0], GOLD[1], GOLD[2]])}"/>`,
      )
      .join('')
  );
}

/** Warm glow over the middle of the stage, 450 x 414: it fades on its way down. */
export const stageLight = (ink: Ink) =>
  `<g filter="${ink.blur(10)}"><path d="M170 40H280L360 300Q225 340 90 300Z" fill="${
    ink.linear(0, 40, 0, 300, [
      [0, '#fff6d0', .4],
      [.45, '#fff6d0', .14],
      [1, '#fff6d0', 0],
    ])
  }"/></g>`;

single({
  _506: drape,
  _465: stageLight,
});
