/** What glitters: necklace, earrings and bracelet, buttons and the heart of joy. */
import { ellipse, group, type Ink, lens, place, smooth, symmetric, taper } from '../../kit/ink.ts';
import { featherEye } from './feathers.ts';

const GOLD = ['#fff3bd', '#ffc93f', '#c9811a'];
const bead = (ink: Ink, x: number, y: number, r: number, tones: readonly string[]): string =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${ink.radial(x - r * .3, y - r * .3, r * 1.3, tones)}"/>` +
  `<circle cx="${x - r * .35}" cy="${y - r * .4}" r="${r * .25}" fill="#fff" opacity=".8"/>`;
const VIOLET = ['#e3d6ff', '#8a6bff', '#4b2fb8'];
const TURQUOISE = ['#c9fff6', '#25d3c4', '#0f7f8d'];

/** Round her neck, in the figure's own places. */
export const necklace = (ink: Ink): string =>
  `<path d="${taper([[-20, 23], [-18, 32], [-11, 41], [0, 44.5], [11, 41], [18, 32], [20, 23]], () => 2.8, 24)}" fill="${
    ink.linear(-22, 0, 22, 0, ['#d98a1e', '#ffe27a', '#d98a1e'])
  }"/>` +
  [[-18.6, 30, 2.6], [18.6, 30, 2.6]].map(([x, y, r]) => bead(ink, x, y, r, GOLD)).join('') +
  [[-15.6, 36.4, 3], [15.6, 36.4, 3]].map(([x, y, r]) => bead(ink, x, y, r, VIOLET)).join('') +
  [[-9, 41.8, 3.4], [9, 41.8, 3.4]].map(([x, y, r]) => bead(ink, x, y, r, TURQUOISE)).join('') +
  group(featherEye(ink, 0, 0), place(0, 49, 0, .78));

/** A golden pearl and a feather eye, whose middle is at 0,0. */
export const earring = (ink: Ink): string => bead(ink, 0, -15, 3.4, GOLD) + featherEye(ink, 0, 1, 0, .82);

/** Closed round a wrist, seen from the front: 22 wide. */
export const wornBracelet = (ink: Ink): string =>
  ink.soft(smooth([[-10.5, -3], [0, -.6], [10.5, -3], [11, 3], [0, 5.6], [-11, 3]]), {
    fill: ink.linear(-11, 0, 11, 0, ['#c9811a', '#ffe27a', '#ffc93f', '#b96d12']),
    edge: '#8e4f0c',
    ew: 3,
    eb: 1,
    eo: .5,
  }) +
  bead(ink, 0, 2.4, 3.6, TURQUOISE) + bead(ink, -6.6, 1, 2, VIOLET) + bead(ink, 6.6, 1, 2, VIOLET);

/** Lying on the table: a golden ring set with stones, about 90 wide. */
export function bracelet(ink: Ink): string {
  const ring = ellipse(0, 0, 42, 38) + ellipse(0, -3, 30, 25);
  const stones = Array.from({ length: 10 }, (_, i) => {
    const a = (i / 10) * 2 * Math.PI + Math.PI / 2;
    const front = Math.sin(a) > -.2;
    return i === 0 ? '' : bead(ink, Math.cos(a) * 36, Math.sin(a) * 31.5 - 1.5, front ? 4.6 : 3.6, i % 2 ? VIOLET : TURQUOISE);
  }).join('');
  return `<ellipse cx="0" cy="40" rx="36" ry="5" fill="#3c4a78" opacity=".18" filter="${ink.blur(2)}"/>` +
    `<path fill-rule="evenodd" d="${ring}" fill="${ink.linear(-42, 0, 42, 0, ['#c9811a', '#ffe27a', '#ffc93f', '#ffe9a0', '#b96d12'])}"/>` +
    `<path d="${ellipse(0, -3, 30, 25)}" fill="none" stroke="#a4610f" stroke-width="2" opacity=".55"/>` +
    `<path d="${ellipse(0, 0, 41, 37)}" fill="none" stroke="#a4610f" stroke-width="2" opacity=".4"/>` + stones +
    featherEye(ink, 0, 31, 0, 1.05);
}

export const button = (ink: Ink): string =>
  `<circle r="4" fill="${
    ink.radial(-1.2, -1.4, 5, ['#fffbe0', '#ffd257', '#c9811a'])
  }"/><circle r="2.6" fill="none" stroke="#fff3bd" stroke-width=".5" opacity=".8"/>` +
  [[-.9, -.9], [.9, -.9], [-.9, .9], [.9, .9]].map(([x, y]) => `<circle cx="${x}" cy="${y}" r=".55" fill="#8e4f0c" opacity=".7"/>`).join(
    '',
  );

/** About 170 wide and 160 high. */
export const heart = (ink: Ink): string => {
  const outline = symmetric([[0, -44, 'c'], [22, -68], [52, -74], [78, -54], [82, -20], [62, 20], [32, 52], [0, 78, 'c']]);
  return ink.soft(
    outline,
    { fill: ink.linear(0, -74, 0, 78, ['#ff8fb4', '#ff4f86', '#ef2c6c']), edge: '#b0124a', ew: 16, eb: 7, eo: .4 },
    ink.glow(-40, -42, 34, 24, '#fff', .75) +
      `<ellipse cx="-48" cy="-48" rx="13" ry="8" transform="rotate(-36 -48 -48)" fill="#fff" opacity=".85"/>`,
  );
};

/** Eye shadow above the lashes of an open eye, with a little glitter, for both eyes alike; the eye's middle is at 0,0. */
export const eyeShadow = (ink: Ink): string =>
  `<path d="${taper([[-24, -9], [-20, -21], [-11, -27.4], [0, -29], [11, -27.4], [20, -21], [24, -9]], lens(7), 30)}" fill="${
    ink.linear(0, -34, 0, -10, [[0, '#5ff0d2', .35], [.35, '#22d6ac', .85], [1, '#22d6ac', .6]])
  }" filter="${ink.blur(1.1)}"/>` +
  [[-15, -25], [-6, -29.4], [5, -28], [14, -26]].map(([x, y]) => ink.glow(x, y, 1.5, 1.5, '#fff', .9)).join('');
