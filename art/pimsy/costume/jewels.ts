/** What glitters: necklace, earrings and bracelet, buttons and the heart of joy. */
import { ellipse, type Round, smooth, symmetric } from '../../kit/curves.ts';
import { type Ink, tonesOf } from '../../kit/ink.ts';
import { GEM } from '../../kit/paints.ts';
import { shape } from '../../kit/solid.ts';
import { featherEye } from './feathers.ts';

const GOLD = ['#fff3bd', '#ffc93f', '#c9811a'];
const bead = (ink: Ink, x: number, y: number, radius: number, tones: readonly string[]): string =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${ink.radial(x - radius * .3, y - radius * .3, radius * 1.3, tones)}"/>` +
  `<circle cx="${x - radius * .35}" cy="${y - radius * .4}" r="${radius * .25}" fill="#fff" opacity=".8"/>`;
const VIOLET = tonesOf(GEM.violet);
const PEARL = ['#ffffff', '#fbe6f6', '#b58ad0'];
const TURQUOISE = tonesOf(GEM.turquoise);

/** Round her neck, in the figure's own places: from the shoulders to the middle, pearls that grow, and a feather eye. */
export function necklace(ink: Ink): string {
  const beads: Round[] = [[23, 25, 3.4], [23.2, 31.4, 3.8], [20.8, 38, 4], [16, 43.6, 4.2], [9.4, 47.4, 4.2]];
  const all = [-1, 1].flatMap((side) => beads.map(([x, y, radius]) => ({ x: x * side, y, radius })));
  const shadows = all.map(({ x, y, radius }) => `<circle cx="${x}" cy="${y + 1}" r="${radius}"/>`).join('');
  return `<g fill="#2a1670" opacity=".4" filter="${ink.blur(.7)}">${shadows}</g>` +
    all.map(({ x, y, radius }) => bead(ink, x, y, radius, PEARL)).join('') + featherEye(ink, 0, 53.6, 0, 1);
}

/** A golden pearl and a feather eye, whose middle is at 0,0. */
export const earring = (ink: Ink): string => bead(ink, 0, -12.6, 3.4, GOLD) + featherEye(ink, 0, 1, 0, .82);

/** Closed round a wrist, seen from the front: 22 wide. */
export const wornBracelet = (ink: Ink): string =>
  ink.soft(smooth([[-9.6, -3.6], [0, -1.6], [9.6, -3.6], [10.8, -.4], [9.6, 3], [0, 5.4], [-9.6, 3], [-10.8, -.4]]), {
    fill: ink.linear(-11, 0, 11, 0, ['#e09a22', '#ffe27a', '#ffc93f', '#d98a1e']),
    edge: { colour: '#8e4f0c', width: 1.6, blur: .6, opacity: .5 },
  }) +
  bead(ink, -7.2, .6, 2.1, VIOLET) + bead(ink, 7.2, .6, 2.1, VIOLET) + featherEye(ink, 0, 2.4, 0, .48);

/** Lying on the table: a golden ring set with stones, about 90 wide. */
export function bracelet(ink: Ink): string {
  const ring = ellipse(0, 0, 42, 38) + ellipse(0, -3, 30, 25);
  const stones = Array.from({ length: 10 }, (_, i) => {
    const angle = (i / 10) * 2 * Math.PI + Math.PI / 2;
    const front = Math.sin(angle) > -.2;
    return i === 0 ? '' : bead(ink, Math.cos(angle) * 36, Math.sin(angle) * 31.5 - 1.5, front ? 4.6 : 3.6, i % 2 ? VIOLET : TURQUOISE);
  }).join('');
  return `<ellipse cx="0" cy="40" rx="36" ry="5" fill="#3c4a78" opacity=".18" filter="${ink.blur(2)}"/>` +
    `<path fill-rule="evenodd" d="${ring}" fill="${ink.linear(-42, 0, 42, 0, ['#c9811a', '#ffe27a', '#ffc93f', '#ffe9a0', '#b96d12'])}"/>` +
    `<path d="${ellipse(0, -3, 30, 25)}" fill="none" stroke="#a4610f" stroke-width="2" opacity=".55"/>` +
    `<path d="${ellipse(0, 0, 41, 37)}" fill="none" stroke="#a4610f" stroke-width="2" opacity=".4"/>` + stones +
    featherEye(ink, 0, 31, 0, 1.05);
}

export const button = (ink: Ink): string =>
  `<circle r="4" fill="${ink.radial(-1.2, -1.4, 5, ['#fffbe0', '#ffd257', '#c9811a'])}"/>` +
  `<circle r="2.6" fill="none" stroke="#fff3bd" stroke-width=".5" opacity=".8"/>` +
  [[-.9, -.9], [.9, -.9], [-.9, .9], [.9, .9]].map(([x, y]) => `<circle cx="${x}" cy="${y}" r=".55" fill="#8e4f0c" opacity=".7"/>`).join(
    '',
  );

/** About 170 wide and 160 high. */
export const heart = (ink: Ink): string => {
  const outline = symmetric([[0, -44, 'c'], [22, -68], [52, -74], [78, -54], [82, -20], [62, 20], [32, 52], [0, 78, 'c']]);
  return ink.soft(
    outline,
    { fill: ink.linear(0, -74, 0, 78, ['#ff8fb4', '#ff4f86', '#ef2c6c']), edge: { colour: '#b0124a', width: 16, blur: 7, opacity: .4 } },
    ink.glow(-40, -42, 34, 24, '#fff', .75) +
      `<ellipse cx="-48" cy="-48" rx="13" ry="8" transform="rotate(-36 -48 -48)" fill="#fff" opacity=".85"/>`,
  );
};

/** Eye shadow above the lashes of the open eye on the picture's right, whose middle is at 0,0: green, with a violet wing and a little glitter. */
export const eyeShadow = (ink: Ink): string =>
  shape(
    smooth([[-22, -6, 'c'], [-17, -20], [-4, -27.6], [12, -27.6], [26.4, -22, 'c'], [22, -8, 'c'], [12, -18], [0, -20], [-12, -17]]),
    ink.linear(-22, 0, 27, 0, [[0, '#5fe8c8', .5], [.3, '#2fd9b2', .9], [.62, '#2fcfc4', .9], [1, '#8a6bff', .85]]),
    1,
    ink.blur(.9),
  ) +
  [[-9, -24], [3, -25.6], [15, -24]].map(([x, y]) => ink.glow(x, y, 1.4, 1.4, '#fff', .9)).join('');
