/** The happy end: confetti, flowers and balloons, the valance, and the words over them. */
import { CONFETTI } from '../../src/screens/win.ts';
import { type Point, type Round, smooth } from '../kit/curves.ts';
import { single } from '../kit/cut.ts';
import { type Cloth, group, type Ink, mirrored, opposite, place, tonesOf } from '../kit/ink.ts';
import { star } from '../kit/outlines.ts';
import { cast, dot, even, leaf, outline, shape, stroke } from '../kit/solid.ts';
import { fan } from '../pimsy/costume/feathers.ts';
import { GOLD } from '../scenes/shared/gold.ts';
import { VELVET } from '../scenes/theatre/curtain.ts';
import { goldWords } from './words.ts';

/**
 * Three tones where a Cloth has four. Balloons and the ribbon's knot use them in this order from
 * the middle outwards.
 */
interface Colour {
  light: string;
  base: string;
  deep: string;
}

/** Strong and friendly. */
const PARTY = {
  pink: { light: '#ffb6d5', base: '#ff5f9f', deep: '#c22d70' },
  yellow: { light: '#fff0a0', base: '#ffcb3a', deep: '#d98a14' },
  teal: { light: '#9ff5e2', base: '#25d3c4', deep: '#0f7f8d' },
  violet: { light: '#d9bcff', base: '#9a66f5', deep: '#5a34c0' },
  blue: { light: '#bfe6ff', base: '#4fb2ff', deep: '#1c66c8' },
  orange: { light: '#ffd3a8', base: '#ff8f4a', deep: '#c2501a' },
} satisfies Record<string, Colour>;
/**
 * In the order of PARTY's keys. Confetti runs through the list by index, and a rose looks up its
 * place in it, so reordering PARTY changes both.
 */
const COLOURS = Object.values(PARTY);

/**
 * Drawn round the origin, so that a shred turns about its own middle when it is placed. Five
 * shapes against six colours, both counted by the same index, give 30 different shreds before a
 * pair returns.
 */
const SHREDS: readonly ((colour: Colour) => string)[] = [
  ({ base, deep }) => shape('M-8-4.5L8-5L8 4.5L-8 5Z', base) + shape('M-8 1.5L8 1L8 4.5L-8 5Z', deep, .3),
  ({ light, base }) => dot(0, 0, 5.4, base) + dot(-1.6, -1.8, 1.9, light),
  ({ base }) => even([[-12, 2], [-6, -5], [0, 2], [6, 8], [12, 1]], 4.4, base),
  ({ base, deep }) => shape(star(0, 0, 8.5, { inner: .5 }), base) + shape(star(0, 0, 4, { inner: .5 }), deep, .2),
  ({ base }) => shape('M0-7L7 6L-7 6Z', base),
];

/** Evenly scattered, yet without a grid. */
const scattered = (i: number, by: number): number => (i * by) % 1;

/** The same shreds over and over, so that the sheet can fall for ever. */
function confetti(): string {
  const shreds = Array.from({ length: 110 }, (_, i) => {
    // Counting from 1 keeps the first shred out of the corner, as `scattered` gives 0 for 0. For i
    // = 1 the share is 2 * .7548777 without its whole part, .5097554, so x is about 441.
    const [x, y] = [865 * scattered(i + 1, .7548777), CONFETTI.repeat * scattered(i + 1, .5698403)];
    // From .85 up to just under 1.3.
    const size = .85 + scattered(i, .414) * .45;
    return group(
      SHREDS[i % SHREDS.length](COLOURS[i % COLOURS.length]),
      place(x + 14 * Math.sin(i * 2.1), y + 14 * Math.cos(i * 1.3), i * 137, size),
    );
  }).join('');
  // The copies lie exactly one repeat apart, so moving the sheet by one repeat shows the same
  // picture again. A shred that sticks out over the end of one copy is continued by its twin in
  // the next, and the seam stays unseen. The distance comes from the game's own constant and has
  // to stay shared with it.
  return [-1, 0, 1, 2].map((nth) => group(shreds, place(0, nth * CONFETTI.repeat))).join('');
}

/** Where the balloons' strings meet. */
const KNOT = { x: 40, y: 372 };
/**
 * As x, y and radius, from back to front. `bunch` pairs them with its colours by index, so it
 * needs a colour for each of the four.
 */
const BALLOONS: readonly Round[] = [[30, 236, 27], [66, 196, 25], [22, 176, 24], [58, 250, 24]];

/**
 * The body is drawn round the origin in shares of the radius and then placed, while the string is
 * drawn in the bunch's own coordinates, since it must end at the common knot. The string goes
 * underneath, so its upper end disappears behind the nozzle.
 */
function balloon(ink: Ink, [x, y, radius]: Round, { light, base, deep }: Colour): string {
  const scaled = (points: readonly Point[]) => points.map(([across, down]): Point => [across * radius, down * radius]);
  const body = smooth(scaled([[0, -1.12], [.92, -.3], [.62, .72], [0, 1.18], [-.62, .72], [-.92, -.3]]), true, .38);
  const fill = ink.radial(-radius * .3, -radius * .4, radius * 1.7, [light, base, deep]);
  const glint = stroke(ink, scaled([[-.55, -.1], [-.5, -.55], [-.12, -.86]]), radius * .2, '#fff', { opacity: .85, blur: radius * .05 });
  // Starts at 1.1 radii, inside the body, which ends at 1.18. The body is painted over it, so
  // there is no gap between the two.
  const nozzle = shape(`M-4 ${radius * 1.3}L0 ${radius * 1.1}L4 ${radius * 1.3}Z`, deep);
  // The 6 added to the middle point bends the string sideways. For the first balloon it passes x
  // 41 instead of 35.
  const string = even([[x, y + radius * 1.2], [(x + KNOT.x) / 2 + 6, (y + radius + KNOT.y) / 2], [KNOT.x, KNOT.y]], 1.6, '#fff6e0', {
    opacity: .9,
  });
  return string +
    group(
      nozzle + ink.soft(body, { fill, edge: { colour: deep, width: radius * .3, blur: radius * .12, opacity: .45 } }, glint),
      place(x, y),
    );
}

/** Ties the strings together. */
function ribbon(ink: Ink): string {
  const { light, base, deep } = PARTY.yellow;
  const loop = smooth([[0, 0], [7, -8], [17, -7], [18, 5], [8, 7]]);
  const end = 'M-1 2L13 20L7 20L4 25L-3 4Z';
  // The right half, with loop and tail. Its mirror image goes beneath it, and the dot at the
  // origin covers the place where they meet.
  const half = shape(end, base) +
    ink.soft(loop, { fill: ink.linear(0, -8, 0, 8, [light, base]), edge: { colour: deep, width: 5, blur: 2, opacity: .5 } });
  return mirrored(half) + half + dot(0, 0, 4.5, ink.radial(-1, -2, 7, [light, base, deep]));
}

const LEAF: Cloth = { light: '#b9ea8e', base: '#77cc7a', shade: '#3a9a62', deep: '#1f6a48' };

function rose(ink: Ink, [x, y, radius]: Round, colour: Colour): string {
  const petal: Point[] = [[0, -.5], [.5, -.2], [.42, .4], [0, .56], [-.42, .4], [-.5, -.2]];
  // One paint for the six petals, centred on the flower and not on the petal, so the rose is
  // lightest near its middle as a whole.
  const fill = ink.radial(0, -radius * .3, radius * 1.5, [colour.light, colour.base]);
  const petals = Array.from({ length: 6 }, (_, i) => {
    // Each colour is turned a little differently.
    const angle = i * Math.PI / 3 + COLOURS.indexOf(colour);
    // The petal is moved round the middle but not turned itself. The way round is a little flatter
    // than a circle, .5 across and .46 down. With a radius of 19 the first pink petal is centred
    // 9.5 to the right.
    const path = smooth(petal.map(([across, down]) => [(across + Math.cos(angle) * .5) * radius, (down + Math.sin(angle) * .46) * radius]));
    return ink.soft(path, { fill, edge: { colour: colour.deep, width: radius * .22, blur: radius * .09, opacity: .4 } });
  });
  const middle = smooth([[0, -radius * .42], [radius * .42, 0], [0, radius * .4], [-radius * .42, 0]]);
  const pollen = {
    fill: ink.radial(0, -2, radius * .6, ['#fff3b0', '#ffcb3a']),
    edge: { colour: '#c9781a', width: radius * .16, blur: radius * .07, opacity: .5 },
  };
  // The middle comes after the petals and covers the place where they overlap.
  return group(petals.join('') + ink.soft(middle, pollen), place(x, y));
}

/** Thrown onto the stage's corners; the middle stays free for the dancers. */
function party(ink: Ink): string {
  const { pink, yellow, teal, violet, blue, orange } = PARTY;
  // The ribbon is painted after the strings and hides their ends at the knot.
  const bunch = (colours: readonly Colour[]): string =>
    BALLOONS.map((round, i) => balloon(ink, round, colours[i])).join('') + group(ribbon(ink), place(KNOT.x, KNOT.y));
  const greens = [[18, 470, -50], [60, 474, 24], [104, 478, 58], [-4, 440, -10], [40, 452, -8]]
    .map(([x, y, turn]) => leaf(ink, { x, y, turn, long: 46, wide: 22, paint: LEAF })).join('');
  const flowers = rose(ink, [20, 452, 19], pink) + rose(ink, [58, 462, 17], yellow) + rose(ink, [94, 470, 14], violet) +
    rose(ink, [0, 420, 14], orange) + rose(ink, [34, 426, 13], teal);
  // The two bunches have different colours, so the sides are not plain mirror images. Leaves and
  // flowers are enlarged about the lower left corner, which stays where it is: a rose at (94, 470)
  // moves to (122.2, 467).
  return bunch([pink, yellow, violet, teal]) + opposite(bunch([teal, violet, orange, blue])) +
    group(greens + flowers, 'translate(0 480) scale(1.3) translate(0 -480)');
}

function youWin(ink: Ink): string {
  const sparks = [[48, 70, 17], [408, 84, 15], [24, 196, 11], [430, 210, 12]]
    .map(([x, y, radius]) => shape(star(x, y, radius, { inner: .3, points: 4, round: .2 }), '#fff6c0')).join('');
  // Fan and words share the middle line at x 226. The fan goes first as a background, and "win!"
  // comes after "You", so where their rims touch the lower word lies on top.
  return group(fan(ink), place(226, 208, 0, 1.06)) + sparks + goldWords(ink, 'You', 226, 163, { size: 84, bold: 60, turn: -3 }) +
    goldWords(ink, 'win!', 226, 297, { size: 106, bold: 80, turn: -3 });
}

/** One hanging bow of velvet between two points, with its folds and a gold fringe. */
function swag(ink: Ink, left: number, right: number, depth: number): string {
  // The lower edge from right to left, to be added to a path that stands at the right end. `share`
  // flattens the bow while its ends stay at -14: 1 is the hem, and .5 at a depth of 92 hangs down
  // to 46.
  const sag = (share: number): string =>
    `Q${right - 8} ${depth * .72 * share} ${(left + right) / 2} ${depth * share}Q${left + 8} ${depth * .72 * share} ${left} -14`;
  const path = `M${left} -14H${right}${sag(1)}Z`;
  // Width and blur are shares of the depth, so a deeper bow gets broader and softer folds.
  const fold = (share: number, colour: string, opacity: number) =>
    outline(`M${right} -14${sag(share)}`, colour, depth * .09, { opacity, filter: ink.blur(depth * .03) });
  const folds = fold(.28, VELVET.deep, .32) + fold(.5, VELVET.light, .55) + fold(.74, VELVET.deep, .32);
  // Stroked along the hem from the widest to the narrowest: 13, 8.5, 4. A fourth tone would come
  // to a width below zero. The velvet is painted over the inner half, so half of each width hangs
  // out below.
  const fringe = tonesOf(GOLD).reverse().map((gold, i) => outline(`M${right} -14${sag(1)}`, gold, 13 - i * 4.5));
  return cast(ink, path, { dx: 0, blur: 3.5, opacity: .35, colour: '#4a0a2a' }) + fringe.join('') +
    ink.soft(path, {
      fill: ink.linear(0, 0, 0, depth, [VELVET.shade, VELVET.base, VELVET.base]),
      edge: { colour: VELVET.deep, width: 12, blur: 5, opacity: .42 },
    }, folds);
}

/** The right half of the valance; the game shows its mirror image beside it. */
const valance = (ink: Ink): string => swag(ink, 216, 340, 92) + swag(ink, 106, 244, 106) + swag(ink, -122, 127, 124);
/**
 * Neighbours overlap, here from 250 to 292 and from 120 to 164, so that no gap opens between the
 * bows; the one further left lies on top.
 */
const behind = (ink: Ink): string => swag(ink, 250, 420, 96) + swag(ink, 120, 292, 104) + swag(ink, -10, 164, 110);

single({ dthdgd: valance, fghfghf: behind, Bitmap47: confetti, _522: party, you_winNew: youWin });
