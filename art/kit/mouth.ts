/** Mouths for every mood, their origin in the middle. */
import { lens, type Point, smooth, taper } from './curves.ts';
import { type Ink, part, place } from './ink.ts';
import { SKIN, type Skin } from './skin.ts';
import { outline, shape } from './solid.ts';

export type MouthKind = 'calm' | 'warm' | 'smile' | 'laugh' | 'wonder' | 'yawn' | 'tense' | 'sob' | 'cry' | 'sleepy';

interface MouthLook {
  x?: number;
  y?: number;
  size?: number;
  skin?: Skin;
  narrow?: number;
}

/** `narrow` squeezes it sideways, for a turned head. */
export function mouth(ink: Ink, kind: MouthKind, { x = 0, y = 0, size = 1, skin = SKIN.peach, narrow = 1 }: MouthLook = {}): string {
  /** Dark within from one height to another, with the tongue below and the teeth above, if they are seen. */
  const open = (
    path: string,
    [top, foot]: readonly [top: number, foot: number],
    tongue?: readonly [y: number, rx: number, ry: number],
    teeth?: readonly Point[],
  ): string => {
    const throat = shape(path, ink.linear(0, top, 0, foot, ['#7d1b33', '#b92d47']));
    if (!tongue) return throat;
    const [cy, rx, ry] = tongue;
    return throat + ink.inside(
      path,
      (teeth ? shape(smooth(teeth), '#fff') : '') +
        `<ellipse cx="0" cy="${cy}" rx="${rx}" ry="${ry}" fill="${ink.linear(0, cy - ry, 0, cy + ry, ['#ff9aa0', '#f0656f'])}"/>`,
    );
  };
  /** Open and laughing: a bowl under a soft upper lip. */
  const bowl = (half: number, top: number, dip: number, deep: number, foot = .62): string =>
    smooth([
      [-half, top],
      [-half * .84, top - .2],
      [-half * .45, top + dip * .8],
      [0, top + dip],
      [half * .45, top + dip * .8],
      [half * .84, top - .2],
      [half, top],
      [half * .94, top + deep * .24],
      [half * foot, top + deep * .74],
      [0, top + deep],
      [-half * foot, top + deep * .74],
      [-half * .94, top + deep * .24],
    ]);
  const line = (points: readonly Point[], width: (along: number) => number, steps: number, colour: string, more = ''): string =>
    `<path d="${taper(points, width, steps)}" fill="${colour}"${more}/>`;
  /** The shades in both corners, and the one that the lower lip throws. */
  const corners = (half: number, cy: number): string =>
    ink.glow(-half - 1.2, cy + .4, 3.6, 3.2, skin.deep, .28) + ink.glow(half + 1.2, cy + .4, 3.6, 3.2, skin.deep, .28);
  const below = (half: number, top: number): string =>
    line(
      [[-half, top], [-half * .5, top + .9], [0, top + 1.2], [half * .5, top + .9], [half, top]],
      lens(1.9),
      12,
      skin.deep,
      ' opacity=".4"',
    );

  const kinds: Record<MouthKind, () => string> = {
    calm: () =>
      line([[-13, -2.4], [-6.5, 1.8], [0, 3.2], [6.5, 1.8], [13, -2.4]], (along) => 1.9 + 1.7 * Math.sin(Math.PI * along), 18, skin.lip) +
      corners(12, -2) + below(4.5, 8.4),
    warm() {
      const path = bowl(13, -3.4, 3, 11.5);
      return outline(path, skin.lip, 2.4, { opacity: .8 }) +
        line([[-8.5, 6.4], [-4.5, 9.6], [0, 10.6], [4.5, 9.6], [8.5, 6.4]], lens(3.6), 16, skin.lip) +
        open(path, [-4, 9], [9, 6.4, 3.2], [[-13, -6], [0, -1], [13, -6], [9.8, 2], [0, 4], [-9.8, 2]]) +
        ink.glow(0, 10.4, 3.2, 1, '#fff', .6) + corners(14, -3.4);
    },
    smile: () =>
      open(bowl(13, -3.5, 3, 13.5), [-4, 10], [9.5, 7.5, 4.6], [[-12, -5], [0, -1], [12, -5], [9, 1.6], [0, 3.4], [-9, 1.6]]) +
      corners(13, -3.5) + below(4.5, 14),
    laugh: () =>
      open(bowl(18, -8, 3.4, 25, .68), [-8, 17], [13.5, 11, 7.5], [[-18, -10], [0, -5], [18, -10], [13, -1], [0, 1.6], [-13, -1]]) +
      corners(18, -8),
    wonder: () =>
      open(
        smooth([[0, -6.5], [6.8, -3], [7.4, 4], [0, 9.4], [-7.4, 4], [-6.8, -3]]),
        [-6, 9],
        [7.6, 5, 3.6],
        [[-8, -8], [8, -8], [5, -3.2], [0, -2.4], [-5, -3.2]],
      ) + below(4, 13),
    yawn: () =>
      open(
        smooth([[0, -9], [6.8, -6.4], [9, 1], [7, 8.6], [0, 12], [-7, 8.6], [-9, 1], [-6.8, -6.4]]),
        [-9, 12],
        [9.6, 6.4, 4.6],
        [[-8, -11], [8, -11], [5.4, -5.4], [0, -4.4], [-5.4, -5.4]],
      ),
    tense: () =>
      line(
        [[-12.5, 4], [-8.4, -.6], [-3.8, 2.6], [0, .4], [3.8, 2.6], [8.4, -.6], [12.5, 4]],
        (along) => 2 + 1.4 * Math.sin(Math.PI * along),
        30,
        skin.lip,
      ) +
      below(4, 8.6),
    sob: () =>
      open(smooth([[-11, 5, 'c'], [-6, -1.2], [0, -3], [6, -1.2], [11, 5, 'c'], [5, 3.9], [0, 5.4], [-5, 3.9]]), [-4, 6], [5, 5, 2.6]) +
      line([[-6, 8.6], [0, 7.4], [6, 8.6]], lens(2), 8, skin.deep, ' opacity=".5"'),
    cry: () =>
      open(
        smooth([
          [-15, 12, 'c'],
          [-12.5, -1],
          [-6, -7],
          [0, -8.4],
          [6, -7],
          [12.5, -1],
          [15, 12, 'c'],
          [7.5, 10.6],
          [0, 12.4],
          [-7.5, 10.6],
        ]),
        [-8, 13],
        [11.5, 8.6, 6],
        [[-10, -10], [10, -10], [6.5, -3.6], [0, -2.8], [-6.5, -3.6]],
      ),
    sleepy: () => open(smooth([[-5, 0], [0, -2.4], [5, 0], [3.6, 4], [0, 5.4], [-3.6, 4]]), [-2, 5]) + below(3.6, 9),
  };
  return part('mouth', kinds[kind](), place(x, y, 0, size * narrow, size));
}
