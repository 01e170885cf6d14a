/** Breakfast: a bowl of banana, a fork, and a glass of milk on a tray. */
import { ellipse, smooth } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { type Cloth, group, type Ink, place } from '../../kit/ink.ts';
import { box, heart, rounded, star } from '../../kit/outlines.ts';
import { BRIGHT } from '../../kit/paints.ts';
import { dot, even, outline, shape, solid, stroke } from '../../kit/solid.ts';

/**
 * Draws a breakfast as separate pictures, each function returning its drawing as a string laid out
 * near its own origin. The parts of the bowl are registered alone and also stacked by wholeBowl,
 * so a change to one of them shows in both places. The call to single at the end ties clip names
 * to the functions. No state passes between them beyond the palettes and the ink they are given.
 */
const TOMATO: Cloth = { light: '#ffb1a2', base: '#ff6a62', shade: '#df3350', deep: '#86163a' };
const MILK: Cloth = { light: '#ffffff', base: '#fffdf8', shade: '#fbf3ea', deep: '#d9c3b4' };
const BANANA: Cloth = { light: '#fffbd8', base: '#ffeb9c', shade: '#ffd15c', deep: '#cf8a1e' };

const bowlInside = (ink: Ink): string =>
  solid(ink, ellipse(120, 58, 116, 54), TOMATO, { edgeWidth: 16 }) +
  ink.soft(ellipse(120, 60, 97, 42), {
    fill: ink.linear(0, 16, 0, 104, ['#c92a48', '#ff8478', '#ffc4b4']),
    edge: { colour: '#86163a', width: 12, blur: 5, opacity: .4, drop: 5 },
  });

const bowlFront = (ink: Ink): string => {
  const side = smooth(
    [[4, 6, 'c'], [50, 38], [138, 52], [227, 38], [273, 6, 'c'], [252, 66], [204, 106], [138, 115], [72, 106], [24, 66]],
    true,
    .32,
  );
  // The stars sag with the rim: the squared distance from the middle star lifts the outer ones.
  // The first stands at 78 - 2 ** 2 * 2.4 = 68.4, the second at 75.6, the middle one at 78.
  return solid(
    ink,
    side,
    TOMATO,
    { edgeWidth: 18 },
    [56, 97, 138, 180, 221].map((x, i) => shape(star(x, 78 - Math.abs(i - 2) ** 2 * 2.4, 11), '#fff', .85)).join(''),
  );
};

const bite = (ink: Ink): string =>
  solid(
    ink,
    smooth([[6, 40], [20, 16], [52, 6], [86, 9], [112, 26], [118, 46], [94, 61], [54, 63], [20, 58]]),
    BANANA,
    { edgeWidth: 12 },
    stroke(ink, [[28, 34], [58, 20], [94, 26]], 7, '#fff', { opacity: .7, blur: 1.6 }),
  ) + [[44, 38], [64, 32], [82, 40]].map(([x, y]) => dot(x, y, 2.6, '#d99a3a')).join('');

/**
 * The order matters: the front is painted last and hides the lower parts of the banana. The scale
 * widens the inside to about 4.6 to 272.3, to meet the front's rim at 4 and 273, and the shift of
 * 56 puts the rim's ends at 62, level with the inside's middle.
 */
const wholeBowl = (ink: Ink): string =>
  group(bowlInside(ink), 'scale(1.154 1.06)') +
  [[92, 54, .92], [160, 42, .86], [196, 66, .92], [130, 76, .98]].map(([x, y, size]) => group(bite(ink), place(x - 52, y - 30, 0, size)))
    .join('') +
  group(bowlFront(ink), 'translate(0 56)');

const fork = (ink: Ink): string => {
  const steel = ink.linear(0, 0, 30, 0, ['#dfe5f8', '#aeb9e0', '#7886bd']);
  // The tines reach down to 55 and the neck starts at 46, so the neck covers their ends. Both use
  // the same steel, whose run of colour from 0 to 30 crosses the whole fork head.
  const tines = [5.5, 15, 24.5].map((x) => shape(box(x - 2.6, 3, 5.2, 52, 2.4), steel)).join('');
  const neck = smooth([[3, 46, 'c'], [27, 46, 'c'], [27, 72], [18.5, 94], [18, 150], [12, 150], [11.5, 94], [3, 72]], true, .3);
  return tines + ink.soft(neck, { fill: steel, edge: { colour: '#5f6ba4', width: 4, blur: 1.6, opacity: .5 } }) +
    solid(ink, box(6.5, 140, 17, 170, 8), BRIGHT.violet, { side: true }) + shape(heart(15, 290, 5), '#fff', .9);
};

const tray = (ink: Ink): string => {
  const blue: Cloth = { light: '#c4f0ff', base: '#7fd0f7', shade: '#4aa8e4', deep: '#1f6aa8' };
  return solid(ink, rounded([[20, 8], [167, 8], [185, 77], [2, 77]], 16), blue, { edgeWidth: 9 }) +
    ink.soft(rounded([[30, 15], [157, 15], [170, 66], [17, 66]], 11), {
      fill: ink.linear(0, 12, 0, 68, ['#63b8ee', '#92d6fa']),
      edge: { colour: '#3f8fc8', width: 7, blur: 3, opacity: .42, drop: 3 },
    });
};

/* The glass of milk is four pictures, the far rim at the back, the clear glass in front. */
const glass = (ink: Ink): string => {
  // Dense at both sides and faint in the middle, so that the milk behind still shows through.
  const clear = ink.linear(2, 0, 74, 0, [[0, '#8fb8f4', .7], [.2, '#cfe4ff', .3], [.6, '#cfe4ff', .1], [1, '#7aa4e8', .65]]);
  return ink.soft(rounded([[2, 3, 2], [74, 3, 2], [64, 76], [12, 76]], 9), {
    fill: clear,
    edge: { colour: '#4f7cd0', width: 5, blur: 1.4, opacity: .75, drop: -1 },
  }) +
    even([[14, 14], [17, 38], [20, 62]], 5, '#fff', { opacity: .75 }) + shape(heart(39, 50, 10), BRIGHT.pink.base, .9);
};

const surface = (ink: Ink): string =>
  ink.soft(ellipse(52, 10.5, 50, 9.6), { fill: '#fffefa', edge: { colour: '#d9b79c', width: 4, blur: 1.8, opacity: .45 } });
const milk = (ink: Ink): string => solid(ink, rounded([[2, 2, 2], [81, 2, 2], [71, 61], [12, 61]], 9), MILK);

const farRim = (ink: Ink): string =>
  outline(ellipse(56.5, 13.5, 53, 10.6), ink.linear(0, 0, 113, 0, ['#8fb2ea', '#ffffff', '#a9c8f4']), 4, { opacity: .9 });

single({
  _272: bowlInside,
  _273: bowlFront,
  _274: bite,
  _361_1: [wholeBowl, null, [277, 174]],
  _275: fork,
  _276: tray,
  _268: glass,
  _269: surface,
  _270: milk,
  _271: farRim,
});
