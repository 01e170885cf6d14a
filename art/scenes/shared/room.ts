/** What the rooms at home share: walls, boards and sunlight. */
import type { Cloth, Ink } from '../../kit/ink.ts';
import { type Corner, extent, pool, rect, rounded } from '../../kit/solid.ts';

/** Wall that darkens toward ceiling and floor. */
export const wallShade = (ink: Ink, y: number, c: string, x0 = -20, x1 = 840) =>
  rect(x0, y - 58, x1 - x0, 58, ink.linear(0, y - 58, 0, y, [[0, c, 0], [1, c, .24]])) +
  rect(x0, 7, x1 - x0, 17, ink.linear(0, 7, 0, 24, [[0, c, .24], [1, c, 0]]));

/** Floor of broad boards that run along the wall. */
export function boards(ink: Ink, y0: number, y1: number, p: Cloth, rows = 7, x0 = -20, x1 = 820) {
  let s = rect(x0, y0, x1 - x0, y1 - y0, ink.linear(0, y0, 0, y1, [[0, p.b], [.16, p.a], [.6, p.a], [1, p.b]]));
  const at = (i: number) => y0 + (y1 - y0) * Math.pow(i / rows, 1.35);
  for (let i = 0; i < rows; i++) {
    const a = at(i);
    const b = at(i + 1);
    const w = 1.4 + i * .35;
    s += rect(x0, a, x1 - x0, b - a, i % 2 ? p.hi : p.d, i % 2 ? .16 : .05);
    if (i) s += rect(x0, a - w / 2, x1 - x0, w, p.d, .16);
    for (let k = 0; k < 3; k++) {
      const x = x0 + ((k * 317 + i * 173) % 840);
      s += rect(x, a, w, b - a, p.d, .13);
    }
  }
  return s;
}

/** The front corners of the floor a little deeper, so that the middle glows. */
export const floorDusk = (ink: Ink) => pool(ink, -20, 500, 260, 120, .3, '#a0582f') + pool(ink, 820, 500, 260, 120, .3, '#a0582f');

/** Morning sun through a window: a soft broad ray and the panes it throws on the floor; both only add light. */
export function sunlight(ink: Ink, ray: readonly Corner[], panes: string, o = .34) {
  const d = rounded(ray, 2);
  const [, y0, , y1] = extent(d);
  const c = '#ffdb98';
  return `<g style="mix-blend-mode:screen"><path d="${d}" fill="${
    ink.linear(
      (ray[0][0] + ray[1][0]) / 2,
      y0,
      (ray[2][0] + ray[3][0]) / 2,
      y1,
      [[0, c, o], [.6, c, o * .6], [1, c, 0]],
    )
  }" filter="${ink.blur(11)}"/><path d="${panes}" fill="#ffdf9e" opacity=".52" filter="${
    ink.blur(2.2)
  }"/><path d="${panes}" fill="#ffcf86" opacity=".3" filter="${ink.blur(9)}"/></g>`;
}
