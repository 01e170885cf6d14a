/** The hand mirror, the lipstick, and the hands that hold them. */
import '../../../src/screens/figures/index.ts';
import { ellipse, group, type Ink, place, smooth } from '../../kit/ink.ts';
import { single } from '../../kit/cut.ts';
import { box, BRIGHT, rounded, solid } from '../../kit/solid.ts';
import { handIn } from '../limbs.ts';
import { featherEye } from './feathers.ts';

const GOLD = ['#ffe9a0', '#ffc93f', '#c9811a'];

function handMirror(ink: Ink): string {
  const frame = ellipse(31, 58, 29.4, 56.4);
  const glass = ellipse(31, 58, 23.6, 50.4);
  const handle = smooth([
    [28, 112],
    [34, 110],
    [40, 113],
    [42, 128],
    [44.5, 150],
    [46.5, 172],
    [42, 182],
    [36, 182],
    [32, 173],
    [31, 150],
    [29, 128],
  ]);
  return ink.soft(handle, { fill: ink.linear(28, 0, 46, 0, ['#8a6bff', '#b9a2ff', '#6b45d8']), edge: '#3f1f9e', ew: 6, eb: 2.2, eo: .55 }) +
    `<circle cx="39" cy="175" r="5.4" fill="${ink.radial(37.4, 173, 7, GOLD)}"/>` +
    ink.soft(frame, { fill: ink.linear(0, 0, 62, 116, ['#b9a2ff', '#8a6bff', '#5b35c8']), edge: '#3f1f9e', ew: 6, eb: 2.2, eo: .5 }) +
    `<path d="${ellipse(31, 58, 25.4, 52.2)}" fill="${ink.linear(8, 8, 54, 110, GOLD)}"/>` +
    `<path d="${glass}" fill="${ink.linear(10, 10, 50, 108, ['#f2fbff', '#cfeeff', '#a9dcfa'])}"/>` +
    group(featherEye(ink, 0, 0), place(34, 113, 0, .78));
}

/** The one from the dressing table, its tip down. */
const lipstick = (ink: Ink): string =>
  solid(
    ink,
    rounded([[12, 46], [34, 46], [34, 81, 5], [12, 70, 5]], 2),
    { hi: '#ff9b9b', a: '#ff3f62', b: '#d91f4a', d: '#860d2c' },
    { side: true },
  ) +
  solid(ink, box(9, 12, 28, 40, 4), BRIGHT.gold, { side: true });

const held = (x: number, y: number, turn: number, wide: number, high = wide) => (ink: Ink): string =>
  group(handIn(ink, 'fist', 'hand', [0, 0], 0), place(x, y, turn, wide, high));

single({
  _507: handMirror,
  _508: held(36, 8, 12, -2.2, 2.2),
  _323_: held(33, 15, 0, 2.75, 2.6),
  _324_: lipstick,
});
