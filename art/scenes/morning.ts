/** The morning of the play: crib and high chair, breakfast, hair dryer, and what the close-up of the make-up needs. */
import { DOILIES } from '../../src/levels/level3/vanity.ts';
import { DRYER_BOX } from '../../src/levels/level3/pimsy-stool/dryer.ts';
import { type At, cut, type Draw, single } from '../kit/cut.ts';
import { type Cloth, ellipse, group, type Ink, place, type Point, smooth, symmetric, taper } from '../kit/ink.ts';
import { box, BRIGHT, dot, even, heart, outline, pool, rounded, shape, solid, star, stroke } from '../kit/solid.ts';
import { shoeFromTheSide } from '../pimsy/costume/clothes.ts';
import { fan } from '../pimsy/costume/feathers.ts';
import { hairBehind } from '../pimsy/costume/turned.ts';
import { cradle, highChair, highChairTable, lipstick, towel } from './bedroom.ts';

/* ---------- crib and high chair, as their clips stand in the room ---------- */

const crib: At = { x: 648.2, y: 367.5, scale: .494, turn: 11.2 };
/**
 * Three cuts at the end, those of the chair, its table and the towel, begin their placement lists
 * with this one, so one change here moves all three together. The crib above is shared in the same
 * way by the cradle and the pool under it.
 */
const chair: At = { x: 135.1, y: 317.1, scale: 1.032, mirror: true };

/* ---------- breakfast ---------- */

const TOMATO: Cloth = { hi: '#ffb1a2', a: '#ff6a62', b: '#df3350', d: '#86163a' };
const MILK: Cloth = { hi: '#ffffff', a: '#fffdf8', b: '#fbf3ea', d: '#d9c3b4' };
const BANANA: Cloth = { hi: '#fffbd8', a: '#ffeb9c', b: '#ffd15c', d: '#cf8a1e' };

const bowlInside = (ink: Ink): string =>
  solid(ink, ellipse(120, 58, 116, 54), TOMATO, { ew: 16 }) +
  ink.soft(ellipse(120, 60, 97, 42), {
    fill: ink.linear(0, 16, 0, 104, ['#c92a48', '#ff8478', '#ffc4b4']),
    edge: '#86163a',
    ew: 12,
    eb: 5,
    eo: .4,
    dy: 5,
  });
const bowlFront = (ink: Ink): string => {
  const side = smooth(
    [[4, 6, 'c'], [50, 38], [138, 52], [227, 38], [273, 6, 'c'], [252, 66], [204, 106], [138, 115], [72, 106], [24, 66]],
    true,
    .32,
  );
  // The stars follow the hanging upper edge: the power is taken before the factor, so the outer
  // ones sit at 78 - 4 * 2.4 = 68.4, the next at 75.6 and the middle one at 78.
  return solid(
    ink,
    side,
    TOMATO,
    { ew: 18 },
    [56, 97, 138, 180, 221].map((x, i) => shape(star(x, 78 - Math.abs(i - 2) ** 2 * 2.4, 11), '#fff', .85)).join(''),
  );
};

const bite = (ink: Ink): string =>
  solid(
    ink,
    smooth([[6, 40], [20, 16], [52, 6], [86, 9], [112, 26], [118, 46], [94, 61], [54, 63], [20, 58]]),
    BANANA,
    { ew: 12 },
    stroke(ink, [[28, 34], [58, 20], [94, 26]], 7, '#fff', .7, 1.6),
  ) + [[44, 38], [64, 32], [82, 40]].map(([x, y]) => dot(x, y, 2.6, '#d99a3a')).join('');
/**
 * Paint order makes the depth: inside first, bites on it, front last, hiding what lies behind it.
 * The stretch fits the two halves of the bowl together: the inside, 4 to 236 wide, becomes about
 * 4.6 to 272.3 against the front's 4 to 273, and its middle lands at y 61.5, where the lowered
 * front has its corners at 62.
 */
const wholeBowl = (ink: Ink): string =>
  group(bowlInside(ink), 'scale(1.154 1.06)') +
  [[92, 54, .92], [160, 42, .86], [196, 66, .92], [130, 76, .98]].map(([x, y, size]) => group(bite(ink), place(x - 52, y - 30, 0, size)))
    .join('') +
  group(bowlFront(ink), 'translate(0 56)');

const forkShape = (ink: Ink): string => {
  const steel = ink.linear(0, 0, 30, 0, ['#dfe5f8', '#aeb9e0', '#7886bd']);
  // Tines and neck share one gradient over x 0 to 30, so the shine runs on across the join. The
  // tines end at y 55 and the neck starts at 46; painted later, it covers their feet.
  const tines = [5.5, 15, 24.5].map((x) => shape(box(x - 2.6, 3, 5.2, 52, 2.4), steel)).join('');
  const neck = smooth([[3, 46, 'c'], [27, 46, 'c'], [27, 72], [18.5, 94], [18, 150], [12, 150], [11.5, 94], [3, 72]], true, .3);
  return tines + ink.soft(neck, { fill: steel, edge: '#5f6ba4', ew: 4, eb: 1.6, eo: .5 }) +
    solid(ink, box(6.5, 140, 17, 170, 8), BRIGHT.violet, { side: true }) + shape(heart(15, 290, 5), '#fff', .9);
};

const tray = (ink: Ink): string => {
  const blue: Cloth = { hi: '#c4f0ff', a: '#7fd0f7', b: '#4aa8e4', d: '#1f6aa8' };
  return solid(ink, rounded([[20, 8], [167, 8], [185, 77], [2, 77]], 16), blue, { ew: 9 }) +
    ink.soft(rounded([[30, 15], [157, 15], [170, 66], [17, 66]], 11), {
      fill: ink.linear(0, 12, 0, 68, ['#c9ecff', '#e9f8ff']),
      edge: '#3f8fc8',
      ew: 7,
      eb: 3,
      eo: .42,
      dy: 3,
    });
};

/* The glass of milk is four pictures, the far rim at the back, the clear glass in front. */
const glass = (ink: Ink): string => {
  // The third number of each stop is its opacity: .7 and .65 at the sides, but .1 at six tenths of
  // the width, so that the milk behind stays visible through the middle.
  const clear = ink.linear(2, 0, 74, 0, [[0, '#8fb8f4', .7], [.2, '#cfe4ff', .3], [.6, '#cfe4ff', .1], [1, '#7aa4e8', .65]]);
  return ink.soft(rounded([[2, 3, 2], [74, 3, 2], [64, 76], [12, 76]], 9), {
    fill: clear,
    edge: '#4f7cd0',
    ew: 5,
    eb: 1.4,
    eo: .75,
    dy: -1,
  }) +
    even([[14, 14], [17, 38], [20, 62]], 5, '#fff', .75) + shape(heart(39, 50, 10), BRIGHT.pink.a, .9);
};

const surface = (ink: Ink): string => ink.soft(ellipse(52, 10.5, 50, 9.6), { fill: '#fffefa', edge: '#d9b79c', ew: 4, eb: 1.8, eo: .45 });
const milk = (ink: Ink): string => solid(ink, rounded([[2, 2, 2], [81, 2, 2], [71, 61], [12, 61]], 9), MILK);
const farRim = (ink: Ink): string =>
  outline(ellipse(56.5, 13.5, 53, 10.6), ink.linear(0, 0, 113, 0, ['#8fb2ea', '#ffffff', '#a9c8f4']), 4, .9);

/* ---------- hair dryer: its mouth at the upper right, its handle below ---------- */

function hairDryer(ink: Ink): string {
  const barrel = smooth(
    [[-96, -56], [-82, -94], [-44, -105], [10, -96], [62, -84, 'c'], [62, -28, 'c'], [10, -15], [-44, -7], [-82, -18]],
    true,
    .33,
  );
  const handle = smooth([[-54, -24, 'c'], [-8, -24, 'c'], [-16, 24], [-22, 66], [-42, 80], [-62, 64], [-60, 24]], true, .3);
  const vents = [14, 27, 40].map((x) => even([[x, -72], [x + 2, -56], [x, -40]], 5, BRIGHT.gold.d, .4)).join('');
  // The order hides the joins. The handle begins at y -24, inside the barrel, and the nozzle at x
  // 56 while the barrel reaches 62; the barrel comes after both and covers these ends. The
  // coordinates lie around an origin of their own, hence DRYER_BOX goes with the drawing below.
  return even([[-42, 76], [-38, 98], [-18, 102], [-6, 88], [-16, 82], [-16, 98], [8, 103], [26, 92]], 7, BRIGHT.violet.b, 1, 60) +
    solid(ink, handle, BRIGHT.violet, { ew: 11 }) +
    solid(ink, rounded([[-32, 8], [-17, 8], [-20, 36], [-35, 36]], 6), BRIGHT.aqua) +
    solid(ink, rounded([[56, -82], [97, -94, 6], [97, -18, 6], [56, -30]], 3), BRIGHT.violet) +
    shape(ellipse(93, -56, 4, 32), BRIGHT.violet.d) +
    solid(ink, barrel, BRIGHT.gold, { ew: 15 }, vents + stroke(ink, [[-70, -88], [-24, -94], [44, -81]], 9, '#fff', .6, 2)) +
    solid(ink, ellipse(-48, -55, 28), BRIGHT.pink) + shape(star(-48, -55, 18), '#fff');
}

/* ---------- the close-up ---------- */

/** The long shelf at the foot of the close-up: rose velvet, and the shadows of its doilies. */
const velvet = (ink: Ink): string =>
  shape(box(-10, 391, 820, 100, 0), ink.linear(0, 391, 0, 480, [[0, '#d9558f'], [.16, '#f47fb0'], [1, '#ff9fc6']])) +
  DOILIES.x.map((x) => pool(ink, x, DOILIES.y + 5, 88, 42, .5, '#a3305f')).join('');

const soft = (path: string, blur = 4): Draw => (ink) => shape(path, '#5a3a6a', .34, ink.blur(blur));
/**
 * Half an ellipse as 13 points, from the left foot at (23.5, 138) over the top at (91.5, 42) to
 * the right foot at (159.5, 138). The width function answers 44 everywhere, so the band does not
 * narrow.
 */
const arc = taper(
  Array.from({ length: 13 }, (_, i): Point => [91.5 - Math.cos(i / 12 * Math.PI) * 68, 138 - Math.sin(i / 12 * Math.PI) * 96]),
  () => 44,
  40,
);
const bowOutline = symmetric([[0, -10], [36, -54], [70, -42], [70, 4], [34, 18], [44, 84], [10, 76]]);

// Where an entry has both a box and a size, the two keep the same proportions: 19.2 by 34.4 grows
// to 58 by 104, and 369.8 by 207.8 shrinks to 142 by 80. Alter them together. The boxes of the
// blurred shapes leave a margin: the bow reaches 70 to each side, its box 84.
single({
  _272: bowlInside,
  _273: bowlFront,
  _274: bite,
  _361_1: [wholeBowl, null, [277, 174]],
  _275: forkShape,
  _276: tray,
  _268: glass,
  _269: surface,
  _270: milk,
  _271: farRim,
  Bitmap23: soft(ellipse(33, 33, 24)),
  Bitmap24: soft(rounded([[12, 6], [92, 6], [100, 42], [4, 42]], 9)),
  _297: [hairDryer, DRYER_BOX],
  _364_: shoeFromTheSide,
  _365_: [lipstick, [674.4, 220.2, 19.2, 34.4], [58, 104]],
  _366: [velvet, { x: -4, y: 388, scale: 1.06 }],
  _363_: [hairBehind, [-118, -192, 236, 256]],
  _133: [fan, [-188.98, -199.8, 369.8, 207.8], [142, 80]],
  _328: soft(ellipse(95, 76, 82, 44), 8),
  Bitmap28: [soft(bowOutline, 3), [-84, -68, 168, 177]],
  Bitmap29: [soft(arc, 3), [-8, -2, 199, 166]],
  Bitmap9: (ink) => pool(ink, 92.5, 18, 92, 17, .36),
  Bitmap25: (ink) => pool(ink, 120, 74, 100, 20, .36),
});
cut(cradle, { _336: { at: [crib, { x: -4.5, y: 67.9 }, { scale: 1.339, centred: true }], size: [465, 510] } });
cut((ink) => pool(ink, 656, 500, 112, 34, .42), { Bitmap22: { at: [crib, { x: -181.8, y: 120.2 }] } });
// Of the three pieces only the chair is scaled unevenly and skewed; table and towel take a plain
// .62, each with an offset of its own from the shared placement.
cut(highChair, { _345: { at: [chair, { x: 7, y: 23.8, scale: [.654, .62], skew: [2, 1.8] }, { centred: true }], size: [300, 404] } });
cut(highChairTable, { _337: { at: [chair, { x: -17.5, y: 15.3, scale: .62 }, { centred: true }], size: [232, 144] } });
cut(towel, { _346: { at: [chair, { x: 63.8, y: 9.1, scale: .62 }, { centred: true }], size: [90, 120] } });
