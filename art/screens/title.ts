/** The dressing room of the title screen, 800 x 480, and what stands only there. */
import { ellipse, type Point, radians, smooth } from '../kit/curves.ts';
import { single } from '../kit/cut.ts';
import { type Cloth, faint, group, type Ink, onBothSides, place, type Stop, whole } from '../kit/ink.ts';
import { box, rounded } from '../kit/outlines.ts';
import { PAINT } from '../kit/paints.ts';
import { cast, even, leaf, pool, rect, shape, solid } from '../kit/solid.ts';

/**
 * Where the wall ends and the floor begins. The panelling reaches down to 308 and the floor is
 * painted after it, so the overlap of 2 leaves no gap between them.
 */
const FLOOR = 306;
/**
 * The point at which the joints of the floorboards would meet if drawn on upwards, hidden behind
 * the wall. Moving it changes the slant of the boards.
 */
const VANISHING = { x: 412, y: 65 };
/** The colour of shadows on the floor. */
const SHADE = '#a4563c';

/** From one side of the stage to the other, in a paint that changes from its top down. */
const band = (ink: Ink, top: number, height: number, tones: readonly Stop[]): string =>
  rect(-4, top, 808, height, ink.linear(0, top, 0, top + height, tones));

/** Paper flags on a cord, very pale. */
function garland(ink: Ink, nth: number): string {
  const [width, sag] = [272, 108.8];
  const colours = ['#ffc9d8', '#ffe3a6', '#cdeadb', '#d9cdf8'];
  // A parabola, with 0 and 1 at the ends of one cord. It hangs lowest in the middle, by a quarter
  // of `sag`: 27.2, which is y 30.2. Three cords of 272 starting at -8 join up and end at 808,
  // past both edges.
  const cord = (along: number): Point => [(nth + along) * width - 8, 3 + sag * along * (1 - along)];
  const flags = [.1, .3, .5, .7, .9].map((along, i) => {
    const [x, y] = cord(along);
    // The slope of the cord at this flag, turned into degrees for `place`. At .1 it is 108.8 * .8
    // / 272 = .32, about 17.7 degrees; the middle flag hangs straight.
    const slope = Math.atan2(sag * (1 - 2 * along), width) / radians(1);
    // Adding `nth` starts the next cord one colour further on. The first runs pink, yellow, green,
    // violet, pink and the second begins with yellow, so equal colours do not meet at the join.
    const look = { fill: colours[(i + nth) % colours.length], edge: { colour: '#c98a8a', width: 5, blur: 2.2, opacity: .2 } };
    return group(ink.soft(rounded([[-20, 0], [20, 0], [0, 38]], 5), look), place(x, y, slope));
  });
  // The cord comes after the flags and covers their upper edges.
  return flags.join('') + even(Array.from({ length: 11 }, (_, i) => cord(i / 10)), 3, '#fff8f2', { opacity: .95 });
}

const wall = (ink: Ink): string =>
  whole(
    'wall',
    rect(-4, -4, 808, 320, ink.linear(0, 0, 0, 310, ['#ffe3d8', '#ffdcd2', '#fbcbc4'])),
    ink.blurred(Array.from({ length: 12 }, (_, i) => rect(i * 70 - 14, -10, 35, 330, '#fff', .26)).join(''), 1.2),
    faint([0, 1, 2].map((nth) => garland(ink, nth)).join(''), .85),
    ink.glow(390, 190, 330, 220, '#fffbe8', .85),
  );

/**
 * Painted from the back: the board, nine raised fields, then a ledge above and a skirting below.
 * The fields are 76 wide at steps of 92, which leaves 16 between them; the last runs from 748 to
 * 824 and is cut by the edge of the stage.
 */
function panelling(ink: Ink): string {
  const look = { fill: '#fff6f0', edge: { colour: '#e3a79c', width: 6, blur: 2.6, opacity: .32 } };
  return whole(
    'panelling',
    band(ink, 236, 72, ['#fff3ec', '#ffe9e1']),
    ...Array.from({ length: 9 }, (_, i) => ink.soft(box(12 + i * 92, 246, 76, 40, 9), look)),
    band(ink, 230, 8, ['#fffdfa', '#f3cfc6']),
    band(ink, 296, 12, ['#fffaf6', '#eec2b8']),
  );
}

function floor(ink: Ink): string {
  // Below the stage's edge at 480, so that the joints run out of the picture and their ends stay
  // unseen.
  const front = 500;
  const joints = Array.from({ length: 19 }, (_, i) => {
    const far = VANISHING.x + (i - 9) * 46;
    // Similar triangles from the vanishing point: the distance from its x grows by 435 / 241,
    // about 1.8, on the way to the front. Boards 46 apart at the wall are therefore about 83 apart
    // at y 500, and the middle joint, at x 412, stays upright.
    const near = VANISHING.x + (far - VANISHING.x) * (front - VANISHING.y) / (FLOOR - VANISHING.y);
    return even([[far, FLOOR], [(far + near) / 2, (FLOOR + front) / 2], [near, front]], 2.6, '#c9835a', { opacity: .28 });
  });
  return rect(-4, FLOOR, 808, 180, ink.linear(0, FLOOR, 0, 480, ['#eab98d', '#f3c797', '#f7d3a8'])) + joints.join('') +
    band(ink, FLOOR, 26, [[0, SHADE, .32], [1, SHADE, 0]]) + ink.glow(390, 420, 360, 90, '#fff3d6', .7);
}

/** At the left edge, tied back. */
function drape(ink: Ink): string {
  const deep = '#c96a86';
  const path = smooth([
    [-20, -20, 'c'],
    [58, -20, 'c'],
    [50, 60],
    [34, 130],
    [16, 196],
    [22, 210],
    [26, 270],
    [30, 330, 'c'],
    [-20, 330, 'c'],
  ]);
  // Three folds gather towards the tie and two spread out below it. The middle point keeps 70 per
  // cent of the upper x, so the fold from 42 to 14 is still at 33.6 halfway, hangs rather straight
  // and bends in late.
  const folds = [[6, -10, 2, 196], [24, -10, 8, 196], [42, -10, 14, 196], [2, 214, 2, 330], [14, 214, 18, 330]]
    .map(([x0, y0, x1, y1]) => even([[x0, y0], [x0 * .7 + x1 * .3, (y0 + y1) / 2], [x1, y1]], 6, deep, { steps: 10 }));
  const cloth = {
    fill: ink.linear(-10, 0, 56, 0, ['#f4b3c0', '#fbccd4', '#f6b8c5', '#fdd6dc']),
    edge: { colour: deep, width: 12, blur: 5, opacity: .4 },
  };
  const tie = { fill: ink.linear(0, 197, 0, 212, ['#fff0b8', '#f0bb52']), edge: { colour: '#a8640a', width: 4, blur: 1.6, opacity: .45 } };
  // The tie comes last and hides the waist, where the upper folds end at 196 and the lower ones
  // begin at 214.
  return pool(ink, 14, 332, 50, 9, { opacity: .4, colour: SHADE }) + ink.soft(path, cloth, faint(ink.blurred(folds.join(''), 3), .45)) +
    ink.soft(box(-8, 197, 32, 15, 6), tie);
}

/** A peacock's tail in a frame. */
function poster(ink: Ink): string {
  const frame = { fill: ink.linear(0, 62, 0, 162, ['#fffdf8', '#f7dfc6']), edge: { colour: '#cf9a76', width: 6, blur: 2.4, opacity: .4 } };
  // Leaves 9 of the frame showing on all four sides.
  const paper = { fill: ink.linear(0, 71, 0, 153, ['#dff3f1', '#cfe4f4']), edge: { colour: '#7fb0c0', width: 6, blur: 2.6, opacity: .35 } };
  const vane = smooth([[0, 0], [6, -14], [8, -30], [0, -42], [-8, -30], [-6, -14]]);
  const feather = ink.soft(vane, { fill: '#8fd4cc', edge: { colour: '#4a9aa8', width: 3, blur: 1.4, opacity: .4 } }) +
    shape(ellipse(0, -31, 4.6, 6), '#ffe09a') + shape(ellipse(0, -30, 2.4, 3.4), '#7a9ce0');
  // The feather is drawn with its root on the origin, so turning it there spreads the fan from one
  // point, on the middle line of the paper. The outer tips reach about 29 to the side, just as far
  // as the paper's edge.
  const tail = [-44, -22, 0, 22, 44].map((turn) => group(feather, place(535, 138, turn)));
  return faint(ink.soft(box(497, 62, 76, 100, 10), frame) + ink.soft(box(506, 71, 58, 82, 5), paper) + faint(tail.join(''), .62), .9);
}

function stripedRug(ink: Ink): string {
  // Rings of one shape round one centre. They must be painted from the largest to the smallest,
  // since each covers the middle of the one before and leaves a stripe.
  const round = (size: number) => ellipse(396, 446, 190 * size, 40 * size);
  const wool = (far: string, near: string) => ink.linear(0, 406, 0, 486, [far, near]);
  return cast(ink, round(1), { dx: 0, dy: 5, blur: 4, opacity: .38, colour: '#8a4a36' }) +
    ink.soft(round(1), { fill: wool('#ecdcff', '#d3bcf4'), edge: { colour: '#7f5cc4', width: 6, blur: 2.4, opacity: .45 } }) +
    shape(round(.9), wool('#fffaf6', '#f6eaf2')) + shape(round(.72), wool('#ecdffd', '#e2d0f8')) +
    shape(round(.6), wool('#fffaf6', '#faf0f4'));
}

/** As it lies behind the board of the instructions, where nothing may look out from behind. */
export const bareDressingRoom = (ink: Ink): string => wall(ink) + panelling(ink) + floor(ink) + onBothSides(drape(ink));
/**
 * Builds on the bare room, so a change to wall, panelling, floor or drapes also shows behind the
 * board of the instructions.
 */
const dressingRoom = (ink: Ink): string =>
  bareDressingRoom(ink) + poster(ink) + pool(ink, 218, 318, 112, 9, { opacity: .4, colour: SHADE }) + stripedRug(ink);

/** Potted plant, 93 x 183. */
function plant(ink: Ink): string {
  // Both greens share one `deep`.
  const dark: Cloth = { light: '#c3ecd8', base: '#a2dcc2', shade: '#7cc9ac', deep: '#3d8a78' };
  const light: Cloth = { light: '#dcf7e6', base: '#bdebd0', shade: '#93d8b8', deep: '#3d8a78' };
  // The order is the order of painting: the long middle leaf lies over its neighbours, and the two
  // short outer ones lie in front. They grow from one point at y 130, within the pot's rim.
  const leaves = [
    { turn: -44, long: 62, wide: 24, paint: dark },
    { turn: 44, long: 62, wide: 24, paint: dark },
    { turn: -24, long: 92, wide: 26, paint: light },
    { turn: 25, long: 94, wide: 26, paint: dark },
    { turn: -3, long: 122, wide: 29, paint: light },
    { turn: -60, long: 44, wide: 20, paint: light },
    { turn: 60, long: 44, wide: 20, paint: light },
  ].map(({ turn, long, wide, paint }) => leaf(ink, { x: 46, y: 130, turn, long, wide, paint }));
  const pot = smooth([[18, 126, 'c'], [75, 126, 'c'], [70, 160], [62, 178], [30, 178], [23, 160]]);
  // The pot covers the roots of the leaves, and its rim, from 118 to 134, covers the upper edge of
  // the pot at 126.
  return leaves.join('') + solid(ink, pot, PAINT.rose, { side: true }) + solid(ink, box(13, 118, 67, 16, 8), PAINT.rose);
}

/** Both are always stretched and flattened. */
const slantedShadow = (ink: Ink): string => pool(ink, 22, 13, 22, 13, { opacity: .5, colour: SHADE });
/** Denser above, where the feet stand. */
const floorShadow = (ink: Ink): string =>
  pool(ink, 99, 31, 98, 30, { opacity: .42, colour: '#6a3c5a' }) + pool(ink, 99, 19, 72, 17, { opacity: .3, colour: '#6a3c5a' });

single({ ftdfy: dressingRoom, dfgdf: plant, Bitmap2: slantedShadow, _32: floorShadow });
