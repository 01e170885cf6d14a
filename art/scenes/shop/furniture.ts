/** The shop's furniture: the cash desk, the costume stands, the chest that carries the tops, and the jewellery counter. */
import { FURNITURE } from '../../../src/levels/level1/shop.ts';
import { lens, type Point, smooth, taper } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { type Cloth, faint, type Ink, tonesOf, whole } from '../../kit/ink.ts';
import { box, rounded, star } from '../../kit/outlines.ts';
import { PAINT } from '../../kit/paints.ts';
import { cast, dot, outline, pool, rect, scallops, shape, solid } from '../../kit/solid.ts';
import { gilded } from '../shared/gold.ts';
import { FLAPS, LILAC, WOOD } from './paint.ts';

/** 298 x 264. */
function cashDesk(ink: Ink): string {
  // The gradients run over the picture's own heights, here about from the upper to the lower edge
  // of the desk's body. If the body is moved, they have to move with it.
  const front = { fill: ink.linear(0, 20, 0, 262, tonesOf(LILAC)), edge: { colour: LILAC.deep, width: 11, blur: 4.5, opacity: .45 } };
  const panel = { fill: ink.linear(0, 70, 0, 230, ['#f6efff', '#dccafa']), edge: { colour: LILAC.deep, width: 6, blur: 2.4, opacity: .4 } };
  const gilt = {
    fill: ink.linear(0, 120, 0, 180, ['#ffdf66', '#ffc93f', '#f0a024']),
    edge: { colour: '#b06f14', width: 5, blur: 2, opacity: .45 },
  };
  // Painted from back to front. The awning begins at 18 and the wooden top ends at 24, so the top
  // must come later to cover the seam.
  return whole(
    'cash-desk',
    ink.soft(box(13, 22, 272, 238, [4, 4, 14, 14]), front),
    ...[[28, 72], [110, 78], [198, 72]]
      .map(([x, width]) => ink.soft(box(x, 70, width, 158, 12), panel) + ink.soft(star(x + width / 2, 150, width * .27), gilt)),
    scallops(ink, [12, 18, 274, 36], 10, [FLAPS.rose, FLAPS.white]),
    ink.soft(box(2, 2, 294, 22, 9), {
      fill: ink.linear(0, 2, 0, 24, tonesOf(WOOD)),
      edge: { colour: WOOD.deep, width: 5, blur: 2, opacity: .5 },
    }),
    shape(box(12, 6, 274, 3, 1.5), '#fff8e6', .8),
  );
}

/** Long skirt on the dress form, 92 x 162: only for show, so it stays pale. */
function starSkirt(ink: Ink): string {
  const cloth: Cloth = { light: '#fdf6ff', base: '#e9dbfa', shade: '#d3bff0', deep: '#8f6fc4' };
  // The hem is listed from right to left, as the outline runs down the right side first. High and
  // low points take turns and make the waves.
  const frill: Point[] = [[87, 150], [72, 158], [57, 151], [42, 160], [27, 151], [12, 158], [1, 150]];
  const path = smooth([[16, 14, 'c'], [42, 18], [68, 14, 'c'], [76, 60], [84, 120], ...frill, [4, 120], [10, 60]]);
  // Each number is a fold's distance from the middle, 42, at half height. It is narrowed to .6 at
  // the waist and widened to 1.4 at the hem: 28 gives 58.8, 70 and 81.2, so the folds fan out with
  // the skirt.
  const folds = [-28, -10, 10, 28].map((out) =>
    shape(taper([[42 + out * .6, 20], [42 + out, 80], [42 + out * 1.4, 160]], lens(7), 10), cloth.deep)
  );
  const stars = [[28, 62, 9], [58, 50, 7], [46, 96, 10], [18, 112, 7], [70, 108, 8], [56, 134, 8], [28, 138, 7]]
    .map(([x, y, radius]) => shape(star(x, y, radius), '#ffe6a6'));
  const look = { fill: ink.linear(0, 12, 0, 160, tonesOf(cloth)), edge: { colour: cloth.deep, width: 9, blur: 4, opacity: .42 } };
  const waistband = {
    fill: ink.linear(0, 8, 0, 21, ['#fff', '#ffdcea', '#ffc2d8']),
    edge: { colour: '#c0709a', width: 4, blur: 1.8, opacity: .45 },
  };
  // Folds and stars are handed over with the cloth, stars after folds so that no fold darkens
  // them. The waistband follows and covers the skirt's upper edge.
  return ink.soft(path, look, faint(ink.blurred(folds.join(''), 2.4), .4) + stars.join('')) +
    ink.soft(box(14, 8, 56, 13, 6), waistband);
}

/**
 * The gradient runs across the pole, dark, light and dark again, which makes a flat box look
 * round.
 */
const standPole = (ink: Ink) =>
  ink.soft(box(37, 12, 13, 180, 5), {
    fill: ink.linear(37, 0, 50, 0, [WOOD.shade, WOOD.light, WOOD.shade]),
    edge: { colour: WOOD.deep, width: 4, blur: 1.6, opacity: .45 },
  });

/** Hat box beside them, 131 x 131. */
const hatBox = (ink: Ink) =>
  ink.soft(box(14, 40, 103, 84, 14), {
    fill: ink.linear(14, 0, 117, 0, ['#ffdbe6', '#ffeef3', '#ffcadb']),
    edge: { colour: '#c06a92', width: 9, blur: 4, opacity: .4 },
  }) +
  ink.soft(box(6, 24, 119, 30, 14), {
    fill: ink.linear(0, 24, 0, 54, ['#fffaf6', '#ffe2ea']),
    edge: { colour: '#c06a92', width: 6, blur: 2.6, opacity: .4 },
  }) +
  rect(58, 28, 15, 95, '#fff', .75) +
  ink.soft(
    smooth([[65, 28], [46, 4], [34, 10], [40, 24]]) +
      smooth([[65, 28], [85, 4], [97, 10], [91, 24]]),
    { fill: ink.linear(0, 4, 0, 28, ['#ffffff', '#f1ddf8']), edge: { colour: '#a07ac4', width: 5, blur: 2, opacity: .4 } },
  );

/** Drawn on the stage. The tops lie on it before a lit arch; its right side is beyond the stage's edge. */
function chest(ink: Ink): string {
  // The first two are heights, the back and front edge of the top, and the third is a place across
  // the stage. The side, the front and the top share these edges, so they stay joined when a
  // number changes.
  const [back, front, right] = [286, 346, 812];
  const [backLeft, frontLeft] = [650, 664];
  // The inset moves the arch but does not make it smaller, so at 9 a white border shows only on
  // the left and above. The right side is beyond the stage and the foot, at 302 or lower,
  // disappears behind the top, which starts at 286. The corner shrinks from 46 to 37 to stay
  // parallel.
  const arch = (inset: number) => box(backLeft + 6 + inset, 202 + inset, 200, 100, [46 - inset, 0, 0, 0]);
  const lit = {
    fill: ink.linear(0, 210, 0, back, ['#fff8ea', '#ffeedb', '#ffe2cb']),
    edge: { colour: '#d79a78', width: 12, blur: 5, opacity: .4, drop: 4 },
  };
  // The dark hollow lies below the star and is painted before it, so that the knob seems to stand
  // out from the drawer.
  const drawer = (y: number) =>
    solid(ink, box(frontLeft + 14, y, 150, 50, 10), PAINT.lilac, { edgeWidth: 6 }) +
    pool(ink, 745, y + 31, 12, 8, { opacity: .3, colour: LILAC.deep }) +
    gilded(ink, star(745, y + 25, 11), { top: y + 14, bottom: y + 36, edgeWidth: 3, edgeBlur: 1.2 });
  // The order matters from the arch to the top. The wooden slab reaches 10 below the front edge
  // and the pale surface stops 1 above it, so a strip of 11 remains as the thickness of the wood.
  // The last three pools are the shadows under the tops and must lie on that surface.
  return solid(ink, arch(0), PAINT.white, { edgeWidth: 5 }) + ink.soft(arch(9), lit) +
    solid(ink, rounded([[backLeft, back], [frontLeft, front], [frontLeft, 490], [backLeft, 420]], 0), PAINT.lilac, { fill: '#c9b2ee' }) +
    solid(ink, box(frontLeft, front, 170, 150, 0), PAINT.lilac, {
      edgeWidth: 9,
      fill: ink.linear(0, front, 0, 490, ['#d9c6f6', '#e6d8fc', '#d6c2f5']),
    }) +
    drawer(366) + drawer(426) +
    solid(
      ink,
      rounded([[backLeft - 4, back], [right, back], [right, front + 10], [frontLeft - 5, front + 10], [backLeft - 4, back + 9]], 4),
      WOOD,
      { edgeWidth: 4 },
    ) +
    ink.soft(rounded([[backLeft - 2, back - 1], [right, back - 1], [right, front - 1], [frontLeft - 2, front - 1]], 4), {
      fill: ink.linear(0, back, 0, front, ['#eadcf8', '#faf5ff', '#ffffff']),
      edge: { colour: '#8f6fc4', width: 5, blur: 2.2, opacity: .26 },
    }) +
    pool(ink, 688, 316, 36, 11, { opacity: .6, colour: LILAC.deep }) + pool(ink, 722, 322, 38, 12, { opacity: .6, colour: LILAC.deep }) +
    pool(ink, 775, 308, 28, 7, { opacity: .45, colour: LILAC.deep });
}

/** 472 x 268. */
function jewelleryCounter(ink: Ink): string {
  // The two heights are the gradient's and need not be the path's. The lower velvet starts at 82
  // but its gradient at 70, so it begins about a quarter of the way into the colours.
  const velvet = (path: string, top: number, bottom: number) =>
    ink.soft(path, {
      fill: ink.linear(0, top, 0, bottom, ['#e2c8f4', '#f1defa', '#fbeefb']),
      edge: { colour: '#8a4f9c', width: 8, blur: 3.6, opacity: .4, drop: 4 },
    });
  // The shadow is slightly lower than the path and lifts the piece off the velvet.
  const cushion = (path: string) =>
    cast(ink, path, { dx: 0, dy: 2.4, blur: 1.8, opacity: .4, colour: '#7a44a0' }) + solid(ink, path, PAINT.cream, { edgeWidth: 5 });
  /** Each pair of earrings hangs on a card. */
  const card = (x: number, y: number) => cushion(box(x - 21, y, 42, 28, 6));
  /** The bangles are strung on a roll. */
  const roll = (from: number, to: number) =>
    pool(ink, (from + to) / 2, 111, (to - from) / 2 + 4, 6, { opacity: .5, colour: '#7a44a0' }) +
    solid(ink, box(from, 89, to - from, 15, 7.5), { light: '#d9bcff', base: '#b48cf0', shade: '#8f66d8', deep: '#4b2f98' });
  // The tray is wider at the front than at the back, and so are both velvets, which gives the view
  // from above. Cards are 28 high and 30 apart, leaving 2 between the rows. The golden knobs sit 2
  // within the ends of the rolls, at half their height, and the three last shadows fall in the
  // space between the rolls, from 184 to 286.
  return solid(ink, box(6, 120, 460, 148, 4), PAINT.lilac, { edgeWidth: 10 }) +
    solid(ink, rounded([[66, 2], [396, 2], [471, 120], [471, 130], [1, 130], [1, 120]], 8), WOOD, {
      edgeWidth: 7,
      fill: ink.linear(0, 2, 0, 126, ['#fff0cc', '#ffd894', '#f3b768']),
    }) +
    velvet(rounded([[74, 8], [388, 8], [431, 78], [35, 78]], 8), 8, 78) +
    velvet(rounded([[32, 82], [434, 82], [456, 117], [14, 117]], 6), 70, 117) +
    cushion(rounded([[100, 11], [186, 11], [190, 71], [90, 71]], 14)) +
    outline(rounded([[104, 15], [182, 15], [185.6, 67], [95, 67]], 11), '#e9c9a0', .8, { opacity: .8 }) +
    [309, 357].flatMap((x) => [card(x, 13), card(x, 43)]).join('') +
    roll(60, 184) + roll(286, 411) + [62, 182, 288, 409].map((x) => dot(x, 96.5, 3.4, '#ffd66e')).join('') +
    [203, 236.5, 270].map((x) => pool(ink, x, 111, 17, 5, { opacity: .3, colour: '#7a44a0' })).join('');
}

// The chest is drawn at fixed places on the stage, while its cut comes from the level's own table.
// A change there does not move the drawing, so the two have to be kept in step.
single({
  _154: cashDesk,
  _166: [standPole, [0, 0, 87, 193], [119, 265]],
  _169: starSkirt,
  _170: [chest, FURNITURE.chest],
  _171: hatBox,
  _140: jewelleryCounter,
});
