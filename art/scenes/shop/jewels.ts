/** The jewellery on the counter, and the boxes in which it goes into the bag. */
import { ellipse, type Point, smooth, symmetric, taper } from '../../kit/curves.ts';
import { type Draw, single } from '../../kit/cut.ts';
import { type Cloth, group, type Ink, place, tonesOf } from '../../kit/ink.ts';
import { box, type Corner, rounded } from '../../kit/outlines.ts';
import { BRIGHT, GEM } from '../../kit/paints.ts';
import { cast, dot, outline, pool, shape, solid } from '../../kit/solid.ts';
import { featherEye } from '../../pimsy/costume/feathers.ts';
import { bracelet } from '../../pimsy/costume/jewels.ts';
import { GOLD } from '../shared/gold.ts';

const RUBY: Cloth = { light: '#ffd0d8', base: '#ff4f74', shade: '#c4123f', deep: '#7a0622' };
const PEARL: Cloth = { light: '#ffffff', base: '#fdf3ff', shade: '#d9c8ee', deep: '#9a80c0' };
const SILVER: Cloth = { light: '#ffffff', base: '#eef2ff', shade: '#b9c4e8', deep: '#6a78a8' };

/**
 * A darker band, 1.6 wider and 1.6 lower, shows as a rim below the chain. The gradient runs from 0
 * to 100 in height whatever the points are, so it suits chains drawn within that range, as both
 * necklaces are.
 */
const chain = (ink: Ink, points: readonly Point[], width: number, paint = GOLD): string =>
  group(shape(taper(points, () => width + 1.6, 40), paint.deep, .45), 'translate(0 1.6)') +
  shape(taper(points, () => width, 40), ink.linear(0, 0, 0, 100, [...tonesOf(paint), paint.light]));

/**
 * Three dots: a dark one slightly lower for the rim, the bead lit from the upper left, and a
 * glint. A radius of 10 puts the rim 2 lower, the light's centre at -3, -3.5 and a glint of 2.8
 * near it.
 */
const bead = (ink: Ink, x: number, y: number, radius: number, paint: Cloth): string =>
  dot(x, y + radius * .2, radius, paint.deep) +
  dot(x, y, radius, ink.radial(x - radius * .3, y - radius * .35, radius * 1.3, tonesOf(paint))) +
  dot(x - radius * .3, y - radius * .38, radius * .28, '#fff');

/** 152 by 99. */
function peacockNecklace(ink: Ink): string {
  const points: Point[] = [[16, 12], [30, 44], [52, 66], [76, 74], [100, 66], [122, 44], [136, 12]];
  // Chain and pendants share one shadow path, so it does not darken where they overlap.
  const shadow = shape(
    taper(points, () => 11, 30) + ellipse(76, 74, 17) + ellipse(54, 74, 12) + ellipse(98, 74, 12),
    '#4b1f86',
    .4,
    ink.blur(2.6),
  );
  // Beads and feathers are placed in pairs around 76, the middle: 23 and 129 add up to 152, the
  // width. The large feather comes last and lies over its neighbours.
  return group(shadow, 'translate(2 2)') + chain(ink, points, 7) +
    [23, 129].map((x) => bead(ink, x, 32, 8, GEM.violet)).join('') + [40, 112].map((x) => bead(ink, x, 57, 9, GEM.turquoise)).join('') +
    featherEye(ink, 55, 74, 10, .95) + featherEye(ink, 97, 74, -10, .95) + featherEye(ink, 76, 76, 0, 1.4);
}

/** 78 by 82: too dear, as the mother finds. */
function preciousNecklace(ink: Ink): string {
  const points: Point[] = [[7, 8], [12, 28], [24, 44], [39, 50], [54, 44], [66, 28], [71, 8]];
  // The pearls sit along the chain and grow from 5 to 6 toward the ruby. Their places are written
  // out, so they do not follow when the chain's points change.
  const pearls = ([[10, 20, 5], [17, 34, 5.5], [28, 45, 6], [50, 45, 6], [61, 34, 5.5], [68, 20, 5]] as const)
    .map(([x, y, radius]) => bead(ink, x, y, radius, PEARL)).join('');
  const ruby = smooth([[39, 47], [52, 56], [50, 68], [39, 79], [28, 68], [26, 56]]);
  // The ruby starts at 47 and the chain hangs down to 50, so the stone is painted later to cover
  // the lowest link.
  return chain(ink, points, 4, SILVER) + pearls +
    ink.soft(ruby, { fill: ink.linear(0, 47, 0, 79, tonesOf(RUBY)), edge: { colour: RUBY.deep, width: 4, blur: 1.6, opacity: .5 } }) +
    shape('M31 57L39 51L45 56L36 62Z', '#fff', .75);
}

/** The velvet bust on which it lies, 168 by 156: a neck with a golden cap, shoulders, and a chest that narrows to its foot. */
function bust(ink: Ink): string {
  // Only one half is listed, from the middle of the neck down to the middle of the foot; the other
  // is its mirror image.
  const velvet = symmetric([
    [0, 12],
    [24, 12, 'c'],
    [23, 32],
    [30, 48],
    [54, 58],
    [76, 66],
    [80, 78],
    [66, 100],
    [46, 126],
    [40, 140, 'c'],
    [0, 140],
  ]);
  const look = {
    fill: ink.linear(0, 12, 0, 140, ['#a878e6', '#7c4fca', '#6038b0']),
    edge: { colour: '#2f1670', width: 10, blur: 4.4, opacity: .5 },
  };
  // Light on both shoulders and along the neck, and a darker patch at the throat that sets the
  // neck apart from the chest.
  const lights = [-46, 46].map((x) => ink.glow(x, 68, 28, 11, '#dcc2ff', .6)).join('') + ink.glow(-4, 28, 12, 22, '#dcc2ff', .55) +
    ink.glow(0, 56, 14, 8, '#3f2090', .4);
  // The bust is drawn around 0 and moved by 84, half its picture's width. The golden foot is
  // painted before the velvet, which stands on it, and the cap after.
  return group(
    pool(ink, 0, 146, 68, 10, { opacity: .6, colour: '#6a3498' }) + solid(ink, box(-52, 134, 104, 14, 7), BRIGHT.gold) +
      ink.soft(velvet, look, lights) +
      solid(ink, ellipse(0, 12, 26, 7), BRIGHT.gold) + solid(ink, ellipse(0, 6.5, 7, 6), BRIGHT.gold),
    place(84, 0),
  );
}

/** Paler than what can be taken: they only shine. */
const BANGLES = {
  coral: { light: '#fff0e8', base: '#ffcdb8', shade: '#f5a489', deep: '#bd7460' },
  rose: { light: '#fff0f6', base: '#ffcbdf', shade: '#f5a3c3', deep: '#c07095' },
  gold: { light: '#fff8dc', base: '#ffe5a3', shade: '#f0c473', deep: '#b98d4c' },
} satisfies Record<string, Cloth>;
const bangle = (width: number, height: number, paint: Cloth) => (ink: Ink): string => {
  // The 8 left free on each side are used up by half the widest stroke, 6, and the lower ring's
  // shift, 2. At a height of 105 that ring ends exactly at 105.
  const ring = (dy: number) => ellipse(width / 2, height / 2 + dy, width / 2 - 8, height / 2 - 8);
  return outline(ring(2), paint.deep, 12, { opacity: .5 }) +
    outline(ring(0), ink.linear(0, 0, width, height, [...tonesOf(paint), paint.light]), 11);
};

/** An open box lined with satin; what lies in it leans against the lid. */
const jewelBox = (width: number, height: number, paint: Cloth, jewel: Draw) => (ink: Ink): string => {
  // Corners are shares of the box, so one drawing serves all three sizes: .91 of 201 is 182.9. The
  // radius is not scaled and stays the same in each.
  const at = (points: readonly Corner[], radius: number) => rounded(points.map(([x, y]): Corner => [x * width, y * height]), radius);
  const satin = (path: string, drop: number) =>
    ink.soft(path, {
      fill: ink.linear(0, 0, 0, height, ['#ffffff', '#fff1f7', '#f7d9ea']),
      edge: { colour: paint.deep, width: 12, blur: 5, opacity: .34, drop },
    });
  // Lid, satin and lower part come before the jewel, the front wall and the clasp after it. What
  // hangs below .8 of the height is hidden by that wall and so seems to lie in the box.
  return solid(ink, at([[.09, .02], [.91, .02], [.95, .56], [.05, .56]], 14), paint) +
    satin(at([[.14, .09], [.86, .09], [.89, .54], [.11, .54]], 9), 4) +
    solid(ink, at([[.04, .5], [.96, .5], [.995, .86], [.005, .86]], 9), paint) +
    satin(at([[.09, .54], [.91, .54], [.94, .8], [.06, .8]], 7), 5) +
    jewel(ink) +
    solid(ink, at([[.005, .8], [.995, .8], [.975, .985], [.025, .985]], 9), paint) +
    solid(ink, box(width / 2 - 9, height * .78, 18, height * .12, 4), BRIGHT.gold);
};

/**
 * The places belong to the box of 167 in which they are shown: 54 and 113 add up to its width and
 * leave the pair centred.
 */
const earrings = (ink: Ink): string =>
  [54, 113].map((x) =>
    group(
      cast(ink, ellipse(0, 0, 15, 20), { dy: 4, blur: 3, opacity: .3 }) + bead(ink, 0, -26, 6, GOLD) + featherEye(ink, 0, 0, 0, 1.6),
      place(x, 52),
    )
  ).join('');

// A jewel is moved and scaled to suit its box. The necklace, 152 wide, shrinks to about 132 and
// starts at 35, which puts its middle at 101, close to half of 201. Another box size therefore
// needs new numbers here.
single({
  _82: peacockNecklace,
  _84: preciousNecklace,
  drfdgh: [preciousNecklace, [0, 0, 78, 82], [156, 164]],
  _83: [bust, null, [168, 156]],
  _86: bangle(58, 105, BANGLES.coral),
  _87: bangle(55, 103, BANGLES.rose),
  _88: bangle(66, 131, BANGLES.gold),
  _89: [bracelet, [-46, -44, 92, 94]],
  ddfdg: jewelBox(201, 122, BRIGHT.violet, (ink) => group(peacockNecklace(ink), place(35, 8, 0, .87, .85))),
  dgdfgf: jewelBox(184, 113, BRIGHT.aqua, (ink) => group(bracelet(ink), place(92, 54, 0, .98, .86))),
  fggfg: jewelBox(167, 102, BRIGHT.pink, earrings),
});
