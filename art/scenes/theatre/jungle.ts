/** The set of the costume play, in stage points: a painted jungle with a waterfall, and the boards before it. */
import { ellipse, type Point, type Round, smooth, taper } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { type Cloth, faint, type Ink, onBothSides } from '../../kit/ink.ts';
import { hem, rounded } from '../../kit/outlines.ts';
import { cast, even, leaf, pool, rect, shape, solid, stroke } from '../../kit/solid.ts';
import { FOOTLIGHTS } from './frame.ts';
import { DEEP, FAR, flower, GRASS, MIDDLE, NEAR, PINK, thicket, tuft, YELLOW } from './plants.ts';
/**
 * Paints the backdrop as one string of markup, from the sky at the back to the flowers at the
 * front. Nothing carries a depth value: the order in which backdrop joins the pieces decides what
 * covers what. The lawn, for instance, hides the foot of the waterfall and the far edge of the
 * boards, and the pond then goes on top of the lawn. The side greenery is drawn for the left and
 * doubled by onBothSides. The pieces share one set of coordinates, so moving one may uncover the
 * edge of another.
 */
const BARK: Cloth = { light: '#e6b888', base: '#c68f60', shade: '#a26c48', deep: '#6b3f2c' };
const HEARTWOOD: Cloth = { light: '#f0cfa2', base: '#dfb280', shade: '#c89562', deep: '#7d4c30' };
const CLIFF: Cloth = { light: '#d9e3f2', base: '#bccbe6', shade: '#a5b6da', deep: '#8093c4' };

/** What the curtains leave open. */
const [LEFT, RIGHT, BOTTOM] = [36, 764, 480];
/** Where the painted ground ends and the boards begin. */
const BOARDS = 322;

function sky(ink: Ink): string {
  // Each puff is given in fractions of the cloud's radius. With a radius of 24 at 300, 104, the
  // first puff lands at 278.4, 108.8 and is 14.4 by 9.6 in half axes.
  const cloud = ([x, y, radius]: Round) =>
    [[-.9, .2, .5], [-.25, -.1, .72], [.5, .1, .56], [1.05, .3, .36]]
      .map(([across, down, size]) =>
        shape(ellipse(x + across * radius, y + down * radius, size * radius * 1.2, size * radius * .8), '#fff')
      )
      .join('');
  return rect(LEFT, 0, RIGHT - LEFT, BOARDS, ink.linear(0, 30, 0, 260, ['#7fd0ee', '#b4e8f2', '#eaf9dc'])) +
    ink.glow(400, 190, 220, 110, '#ffffff', .7) + faint(cloud([300, 104, 24]) + cloud([512, 92, 20]), .85);
}

function waterfall(ink: Ink): string {
  const cliff = rounded([[296, 300], [312, 214], [338, 196], [346, 152], [456, 146], [470, 188], [496, 204], [512, 300]], 16);
  const cracks: Point[][] = [[[340, 198], [352, 226], [346, 262]], [[470, 190], [458, 220], [466, 256]]];
  const water = rounded([[376, 146], [426, 144], [436, 292], [366, 292]], 8);
  // Each streak is an x, a start and an end. The water's middle is 401, and streaks drift away
  // from it as the fall widens: the one at 422 ends at 425.36.
  const streaks = [[384, 156, 214], [398, 178, 262], [412, 152, 200], [422, 206, 270], [380, 228, 276], [408, 236, 282]]
    .map(([x, from, to]) =>
      stroke(ink, [[x, from], [x + (x - 401) * .08, (from + to) / 2], [x + (x - 401) * .16, to]], 3.4, '#fff', { opacity: .75, blur: 0 })
    );
  // One thicket is painted before the cliff, to stand behind its top. The last one comes after the
  // water and hides the cliff's corners.
  return thicket(ink, FAR, [[380, 146, 26], [422, 143, 28]]) +
    solid(ink, cliff, CLIFF, { edgeOpacity: .3 }, cracks.map((crack) => stroke(ink, crack, 4, CLIFF.deep)).join('')) +
    shape(water, ink.linear(0, 144, 0, 292, ['#6ccaf0', '#86d9f2', '#b9effa'])) + streaks.join('') +
    thicket(ink, FAR, [[356, 158, 25], [448, 155, 27], [322, 212, 24], [488, 206, 24]]);
}

function pond(ink: Ink): string {
  // The foam spans 356 to 446, a little more than the foot of the water, and covers the line where
  // the fall meets the pond.
  const foam: Round[] = [[364, 289, 8], [378, 285, 11], [394, 288, 10], [410, 284, 12], [426, 287, 10], [439, 290, 7]];
  const ripples = [[352, 304], [446, 305], [398, 311]].map(([x, y]) =>
    stroke(ink, [[x - 14, y], [x, y + 1.6], [x + 14, y]], 2.4, '#fff', { opacity: .8, blur: 0 })
  );
  return solid(
    ink,
    ellipse(412, 303, 86, 16),
    { light: '#c6f3fb', base: '#8fdcf2', shade: '#6cc8ea', deep: '#3f9fc4' },
    {},
    ripples.join(''),
  ) +
    foam.map(([x, y, radius]) =>
      solid(ink, ellipse(x, y, radius, radius * .8), { light: '#fff', base: '#fff', shade: '#dff6fc', deep: '#9ad8ec' })
    )
      .join('');
}

function palm(ink: Ink, [x, y]: Point, lean: number): string {
  // The crown stays at x, y and the foot moves by the lean: for the palm at 246 with a lean of 18,
  // the foot is at 228. The trunk thins from 13 to 8 on the way up.
  const trunk = taper([[x - lean, 290], [x - lean * .7, (290 + y) / 2], [x, y]], (along) => 13 - 5 * along);
  return shape(trunk, '#c2b694') +
    [-118, 118, -84, 84, -46, 46, -8].map((turn) => leaf(ink, { x, y, turn, long: 56, wide: 19, paint: FAR, bend: Math.sign(turn) * 14 }))
      .join('');
}

/** The left edge of the picture: a great tree with a liana, and broad leaves at its foot. */
function wing(ink: Ink): string {
  // The sine makes a waist: 50 wide at the foot, 28 at five eighths of the way, and about 37 again
  // at the top, where the crown hides the end.
  const trunk = taper([[70, 310], [86, 220], [88, 120], [72, 20]], (along) => 50 - 22 * Math.sin(Math.PI * along * .8), 30);
  const bough = taper([[88, 132], [118, 98], [164, 72]], (along) => 20 - 10 * along);
  const grain: Point[][] = [[[82, 110], [86, 150], [83, 190]], [[94, 160], [93, 200], [86, 240]]];
  const liana: Point[] = [[128, 70], [160, 112], [204, 116], [244, 84], [262, 44]];
  const sprouts = [[146, 100, 215], [172, 117, 190], [200, 117, 165], [228, 102, 145], [248, 78, 125]];
  // Without "as const" the numbers and the cloths would merge into one union type, and turn and
  // long could not be used as numbers. The two dark leaves come first, to lie behind the nearer
  // ones.
  const fan = [[62, 92, DEEP], [-24, 132, DEEP], [40, 96, NEAR], [8, 136, NEAR]] as const;
  // The bough is painted before the trunk, which covers its root. The crowns follow, over the
  // upper ends of trunk, bough and liana.
  return solid(ink, bough, BARK) +
    solid(ink, trunk, BARK, { side: true }, grain.map((line) => stroke(ink, line, 3, BARK.deep, { opacity: .35, blur: .5 })).join('')) +
    even(liana, 3.6, NEAR.shade) + sprouts.map(([x, y, turn]) => leaf(ink, { x, y, turn, long: 17, wide: 10, paint: NEAR })).join('') +
    thicket(ink, MIDDLE, [[330, 30, 52], [250, 40, 52]]) + thicket(ink, NEAR, [[182, 50, 56]]) + thicket(ink, DEEP, [[96, 58, 70]]) +
    fan.map(([turn, long, cloth]) => leaf(ink, { x: 62, y: 304, turn, long, wide: long * .36, paint: cloth, bend: 10 })).join('');
}

function boards(ink: Ink): string {
  const horizon = 130;
  // Gives a floor point in perspective. The x is measured from the middle at the back edge, where
  // the scale is 1; at the bottom the scale is 350 / 192, so a plank 44 wide grows to about 80.
  // The horizon must stay above the back edge, or the division breaks down.
  const along = (x: number, y: number): Point => [400 + (x * (y - horizon)) / (BOARDS - horizon), y, 'c'];
  const planks = Array.from({ length: 18 }, (_, i) => {
    const [from, to] = [(i - 9) * 44, (i - 8) * 44];
    // Puts the cross joints of neighbouring planks at different heights, between 350 and 439: the
    // first four fall at 350, 387, 424 and 371. It is a fixed formula, so the picture comes out
    // the same each time.
    const joint = 350 + (i * 37) % 90;
    return shape(smooth([along(from, BOARDS), along(to, BOARDS), along(to, BOTTOM), along(from, BOTTOM)]), '#b9714a', (i % 3) * .06) +
      even([along(from, BOARDS), along(from, BOTTOM)], 1.8, '#96553c', { opacity: .36 }) +
      even([along(from, joint), along(to, joint)], 1.3, '#96553c', { opacity: .24 });
  });
  const footlights = FOOTLIGHTS.map((x) => ink.glow(x, 452, 46, 26, '#fff0a0', .8));
  return rect(LEFT, BOARDS - 10, RIGHT - LEFT, BOTTOM, ink.linear(0, BOARDS, 0, 460, ['#cf966e', '#e8b88a', '#f0c898'])) + planks.join('') +
    ink.glow(400, 412, 300, 70, '#fff4cc', .8) + footlights.join('');
}

/** Cut out of board, like all of the set. */
function bank(ink: Ink): string {
  // Runs from right to left, since the lawn's outline goes along its top from left to right and
  // this edge has to lead back.
  const edge = hem((along) => [RIGHT + 20 - along * (RIGHT - LEFT + 40), 329 + 2 * Math.sin(along * 17)], 22, 6);
  const lawn = smooth([[LEFT - 20, 288, 'c'], [160, 280], [300, 287], [500, 287], [640, 280], [RIGHT + 20, 288, 'c'], ...edge]);
  return cast(ink, lawn, { dx: 0, blur: 4, opacity: .4, colour: '#6b3a34' }) + solid(ink, lawn, GRASS, { sheen: .3 });
}

/** Two of the friends stand on it. */
function log(ink: Ink): string {
  const wood = rounded([[164, 291], [318, 291], [318, 326], [164, 326]], 14);
  const grain = [[178, 306, 226], [240, 311, 292], [196, 318, 256]]
    .map(([from, y, to]) => stroke(ink, [[from, y], [(from + to) / 2, y + 1.6], [to, y]], 2.6, BARK.deep, { blur: 0 }));
  // The rings share their centre with the cut end of the log, so the two must be moved together.
  const rings = [[7, 12], [3, 5.6]].map(([across, down]) =>
    `<ellipse cx="313" cy="308.5" rx="${across}" ry="${down}" fill="none" stroke="${BARK.base}" stroke-width="1.5"/>`
  );
  return pool(ink, 248, 326, 98, 8, { opacity: .5, colour: GRASS.deep }) + solid(ink, wood, BARK, {}, grain.join('')) +
    solid(ink, ellipse(313, 308.5, 11.6, 17.5), HEARTWOOD) + rings.join('');
}

export function backdrop(ink: Ink): string {
  // The lower edge at 300 is never seen, because the lawn painted later begins higher up.
  const hills = smooth([
    [LEFT, 300, 'c'],
    [LEFT, 170, 'c'],
    [150, 150],
    [250, 186],
    [400, 214],
    [560, 180],
    [660, 146],
    [RIGHT, 168, 'c'],
    [RIGHT, 300, 'c'],
  ]);
  const pink: Round[] = [[118, 84, 11], [204, 66, 9], [640, 70, 10], [512, 268, 9], [346, 326, 6], [738, 250, 11], [530, 322, 6]];
  const yellow: Round[] = [[156, 62, 8], [590, 58, 9], [690, 88, 9], [64, 232, 10], [540, 256, 8], [474, 326, 6]];
  return sky(ink) + shape(hills, ink.linear(0, 146, 0, 280, ['#aee0dc', '#cdf0d8'])) +
    palm(ink, [246, 150], 18) + palm(ink, [560, 142], -20) + waterfall(ink) +
    onBothSides(thicket(ink, FAR, [[150, 226, 62], [262, 246, 54]]) + thicket(ink, MIDDLE, [[190, 276, 52], [286, 280, 44]]) + wing(ink)) +
    boards(ink) + bank(ink) + pond(ink) + log(ink) + tuft(ink, 506, 318) + tuft(ink, 158, 328) + tuft(ink, 366, 330, 12) +
    pink.map((one) => flower(ink, PINK, one)).join('') + yellow.map((one) => flower(ink, YELLOW, one)).join('');
}

single({ step4: [backdrop, [LEFT, 0, RIGHT - LEFT, BOTTOM]] });
