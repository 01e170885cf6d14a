/** The happy end: confetti, flowers and balloons, the valance, and the words over them. */
import { CONFETTI } from '../../src/screens/win.ts';
import { single } from '../kit/cut.ts';
import { group, type Ink, place, type Point, smooth } from '../kit/ink.ts';
import { even, leaf, shape, star, stroke } from '../kit/solid.ts';
import { fan } from '../pimsy/costume/feathers.ts';
import { VELVET } from '../scenes/theatre/curtain.ts';
import { goldWords } from './words.ts';

/** Strong and friendly: light, base, deep. */
const PARTY = [
  ['#ffb6d5', '#ff5f9f', '#c22d70'],
  ['#fff0a0', '#ffcb3a', '#d98a14'],
  ['#9ff5e2', '#25d3c4', '#0f7f8d'],
  ['#d9bcff', '#9a66f5', '#5a34c0'],
  ['#bfe6ff', '#4fb2ff', '#1c66c8'],
  ['#ffd3a8', '#ff8f4a', '#c2501a'],
] as const;

const colour = (i: number) => PARTY[i % PARTY.length]!;
/** Evenly scattered, yet without a grid. */
const scattered = (i: number, by: number): number => (i * by) % 1;

type Shred = (colours: readonly [string, string, string]) => string;
const SHREDS: readonly Shred[] = [
  ([, base, deep]) => shape('M-8-4.5L8-5L8 4.5L-8 5Z', base) + shape('M-8 1.5L8 1L8 4.5L-8 5Z', deep, .3),
  ([hi, base]) => `<circle r="5.4" fill="${base}"/><circle cx="-1.6" cy="-1.8" r="1.9" fill="${hi}"/>`,
  ([, base]) => even([[-12, 2], [-6, -5], [0, 2], [6, 8], [12, 1]], 4.4, base),
  ([, base, deep]) => shape(star(0, 0, 8.5, .5), base) + shape(star(0, 0, 4, .5), deep, .2),
  ([, base]) => shape('M0-7L7 6L-7 6Z', base),
];

/** The same shreds over and over, so that the sheet can fall for ever. */
function confetti(): string {
  const shreds = Array.from({ length: 110 }, (_, i) => {
    const [x, y] = [865 * scattered(i + 1, .7548777), CONFETTI.repeat * scattered(i + 1, .5698403)];
    const size = .85 + scattered(i, .414) * .45;
    return group(SHREDS[i % SHREDS.length]!(colour(i)), place(x + 14 * Math.sin(i * 2.1), y + 14 * Math.cos(i * 1.3), i * 137, size));
  }).join('');
  return [-1, 0, 1, 2].map((nth) => group(shreds, place(0, nth * CONFETTI.repeat))).join('');
}

function balloon(ink: Ink, x: number, y: number, r: number, i: number, knot: Point): string {
  const [hi, base, deep] = colour(i);
  const body = smooth(
    [[0, -r * 1.12], [r * .92, -r * .3], [r * .62, r * .72], [0, r * 1.18], [-r * .62, r * .72], [-r * .92, -r * .3]],
    true,
    .38,
  );
  return even([[x, y + r * 1.2], [(x + knot[0]) / 2 + 6, (y + r + knot[1]) / 2], knot], 1.6, '#fff6e0', .9) +
    group(
      shape(`M-4 ${r * 1.3}L0 ${r * 1.1}L4 ${r * 1.3}Z`, deep) +
        ink.soft(
          body,
          { fill: ink.radial(-r * .3, -r * .4, r * 1.7, [hi, base, deep]), edge: deep, ew: r * .3, eb: r * .12, eo: .45 },
          stroke(ink, [[-r * .55, -r * .1], [-r * .5, -r * .55], [-r * .12, -r * .86]], r * .2, '#fff', .85, r * .05),
        ),
      place(x, y),
    );
}

/** Ties the strings together. */
function ribbon(ink: Ink): string {
  const [hi, base, deep] = colour(1);
  const loop = smooth([[0, 0], [7, -8], [17, -7], [18, 5], [8, 7]]);
  const end = 'M-1 2L13 20L7 20L4 25L-3 4Z';
  const half = shape(end, base) + ink.soft(loop, { fill: ink.linear(0, -8, 0, 8, [hi, base]), edge: deep, ew: 5, eb: 2, eo: .5 });
  return group(half, 'scale(-1 1)') + half + `<circle r="4.5" fill="${ink.radial(-1, -2, 7, [hi, base, deep])}"/>`;
}

const LEAF = { hi: '#b9ea8e', a: '#77cc7a', b: '#3a9a62', d: '#1f6a48' };

function rose(ink: Ink, x: number, y: number, r: number, i: number): string {
  const [hi, base, deep] = colour(i);
  const petals = Array.from({ length: 6 }, (_, n) => {
    const a = (n * Math.PI) / 3 + i;
    return ink.soft(
      smooth(
        [[0, -r * .5], [r * .5, -r * .2], [r * .42, r * .4], [0, r * .56], [-r * .42, r * .4], [-r * .5, -r * .2]].map((
          [px, py],
        ): Point => [px + Math.cos(a) * r * .5, py + Math.sin(a) * r * .46]),
      ),
      { fill: ink.radial(0, -r * .3, r * 1.5, [hi, base]), edge: deep, ew: r * .22, eb: r * .09, eo: .4 },
    );
  }).join('');
  return group(
    petals +
      ink.soft(smooth([[0, -r * .42], [r * .42, 0], [0, r * .4], [-r * .42, 0]]), {
        fill: ink.radial(0, -2, r * .6, ['#fff3b0', '#ffcb3a']),
        edge: '#c9781a',
        ew: r * .16,
        eb: r * .07,
        eo: .5,
      }),
    place(x, y),
  );
}

/** Thrown onto the stage's corners; the middle stays free for the dancers. */
function party(ink: Ink): string {
  const bunch = (side: 1 | -1): string =>
    group(
      [[30, 236, 27, 0], [66, 196, 25, 1], [22, 176, 24, 3], [58, 250, 24, 2]].map(([x, y, r, i]) =>
        balloon(ink, x!, y!, r!, i! + (side > 0 ? 0 : 2), [40, 372])
      ).join('') +
        group(ribbon(ink), place(40, 372)),
      side > 0 ? '' : 'translate(800 0) scale(-1 1)',
    );
  const greens = [[18, 470, -50], [60, 474, 24], [104, 478, 58], [-4, 440, -10], [40, 452, -8]].map(([x, y, turn]) =>
    leaf(ink, x!, y!, turn!, 46, 22, LEAF)
  ).join('');
  const flowers = [[20, 452, 19, 0], [58, 462, 17, 1], [94, 470, 14, 3], [0, 420, 14, 5], [34, 426, 13, 2]].map(([x, y, r, i]) =>
    rose(ink, x!, y!, r!, i!)
  ).join('');
  return bunch(1) + bunch(-1) + group(greens + flowers, 'translate(0 480) scale(1.3) translate(0 -480)');
}

function youWin(ink: Ink): string {
  const sparks = [[48, 70, 17], [408, 84, 15], [24, 196, 11], [430, 210, 12]].map(([x, y, r]) =>
    shape(star(x!, y!, r!, .3, 4, .2), '#fff6c0')
  ).join('');
  return group(fan(ink), place(226, 208, 0, 1.06)) + sparks + goldWords(ink, 'You', 226, 163, { size: 84, bold: 60, turn: -3 }) +
    goldWords(ink, 'win!', 226, 297, { size: 106, bold: 80, turn: -3 });
}

const FRINGE = ['#fff0a8', '#ffd260', '#e59a32'] as const;

/** One hanging bow of velvet between two points, with its folds and a gold fringe. */
function swag(ink: Ink, x0: number, x1: number, depth: number): string {
  const { hi, a: light, b: base, d: deep } = VELVET;
  const middle = (x0 + x1) / 2;
  const sag = (k: number): string => `Q${x1 - 8} ${depth * .72 * k} ${middle} ${depth * k}Q${x0 + 8} ${depth * .72 * k} ${x0} -14`;
  const d = `M${x0} -14H${x1}${sag(1)}Z`;
  const folds = [.28, .5, .74].map((k, i) =>
    `<path d="M${x1} -14${sag(k)}" fill="none" stroke="${i % 2 ? hi : deep}" stroke-width="${depth * .09}" opacity="${
      i % 2 ? .55 : .32
    }" filter="${ink.blur(depth * .03)}"/>`
  ).join('');
  return `<path d="${d}" fill="#4a0a2a" opacity=".35" transform="translate(0 6)" filter="${ink.blur(3.5)}"/>` +
    FRINGE.slice().reverse().map((gold, i) => `<path d="M${x1} -14${sag(1)}" fill="none" stroke="${gold}" stroke-width="${13 - i * 4.5}"/>`)
      .join('') +
    ink.soft(d, { fill: ink.linear(0, 0, 0, depth, [base, light, light]), edge: deep, ew: 12, eb: 5, eo: .42 }, folds);
}

/** The right half of the valance; the game shows its mirror image beside it. */
const valance = (ink: Ink): string => swag(ink, 216, 340, 92) + swag(ink, 106, 244, 106) + swag(ink, -122, 127, 124);
const behind = (ink: Ink): string => swag(ink, 250, 420, 96) + swag(ink, 120, 292, 104) + swag(ink, -10, 164, 110);

single({ dthdgd: valance, fghfghf: behind, Bitmap47: confetti, _522: party, you_winNew: youWin });
