/** What the costume shop sells, and the bag for it. */
import { elephant } from '../../friends/elephant.ts';
import { lion } from '../../friends/jake.ts';
import { ellipse, lens, type Point, smooth, taper } from '../../kit/curves.ts';
import { select, single } from '../../kit/cut.ts';
import { type Cloth, faint, group, type Ink, tonesOf } from '../../kit/ink.ts';
import { box, rounded, star } from '../../kit/outlines.ts';
import { even, pool, rect, shape } from '../../kit/solid.ts';
import { band } from '../../pimsy/costume/band.ts';
import { fan, featherEye } from '../../pimsy/costume/feathers.ts';
import { gilded, GOLD } from '../shared/gold.ts';
import { ROSE, WOOD } from './paint.ts';

/* ---------- empty costumes ---------- */

/** What shows in an empty hood. */
const lining = (ink: Ink, [dark, light]: readonly [dark: string, light: string]): string =>
  shape(ellipse(0, -50, 94, 78), ink.oval(0, -30, 98, 86, [light, dark]));

/**
 * The lining is drawn around the friend's own origin and goes through the same transform as the
 * rest: its middle at 0, -50 lands at 74, 79. The height is scaled more than the width, so the
 * costume hangs longer than the friend is.
 */
const elephantCostume = (ink: Ink) => group(elephant(ink, lining(ink, ['#6f88b8', '#a9bedf'])), 'translate(74 106) scale(.455 .54)');

/**
 * The hook ends at 86, 40 and the wooden bow has its highest point at 86, 41. The bow is painted
 * second and covers the joint.
 */
const hanger = (ink: Ink) =>
  `<path d="M86 40C86 26 104 28 102 15C100 2 82 4 82 14" fill="none" ` +
  `stroke="${ink.linear(0, 0, 0, 34, ['#ffe9a8', '#d9922e'])}" stroke-width="8" stroke-linecap="round"/>` +
  `<path d="M24 68Q86 14 148 68" fill="none" ` +
  `stroke="${ink.linear(0, 20, 0, 70, [WOOD.light, WOOD.shade])}" stroke-width="13" stroke-linecap="round"/>`;
/**
 * Suit, costume and head are all made from this drawing, so a change here reaches each of them.
 */
const emptyLion = (ink: Ink) => lion(ink, lining(ink, ['#b8622a', '#eeb26a']));
const lionSuit = (ink: Ink) => group(emptyLion(ink), 'translate(84 176) scale(.62 .68)');
/**
 * The hanger comes first, so the suit hides the part of it that would be inside. The suit's
 * transform belongs to the hanger's coordinates, and the pictures with and without hanger have the
 * same size, which lets one take the other's place.
 */
const lionCostume = (ink: Ink) => hanger(ink) + lionSuit(ink);

/* ---------- cloth ---------- */
/** Bolt of tulle, 73 x 100. */
function tulle(ink: Ink): string {
  const cloth: Cloth = { light: '#d5f1ff', base: '#8fd4ff', shade: '#4fa4f5', deep: '#2a5cc0' };
  const hanging = smooth([[10, 12], [36, 6], [64, 12], [66, 50], [70, 92], [54, 97], [36, 92], [18, 98], [4, 92], [8, 50]]);
  // The folds drift apart on their way down, by their distance from the middle of the row: the
  // first goes from 14 to 9.5, the last from 53 to 57.5. Dark and white ones take turns.
  const folds = [14, 27, 40, 53].map((x, i) =>
    shape(taper([[x, 12], [x + (i - 1.5) * 1.2, 54], [x + (i - 1.5) * 3, 98]], lens(6), 10), i % 2 ? '#fff' : cloth.shade)
  );
  const look = { fill: ink.linear(0, 6, 0, 98, tonesOf(cloth)), edge: { colour: cloth.deep, width: 8, blur: 3.4, opacity: .42 } };
  const roll = {
    fill: ink.linear(0, 4, 0, 24, ['#eafaff', '#9fdcff', '#62b2f8']),
    edge: { colour: cloth.deep, width: 5, blur: 2, opacity: .4 },
  };
  const ribbon = { fill: ink.linear(0, 40, 0, 51, tonesOf(ROSE)), edge: { colour: ROSE.deep, width: 4, blur: 1.6, opacity: .45 } };
  // The roll covers the upper edge of the hanging cloth. The star is centred on the ribbon, at
  // 36.5, 45.5, so the two have to be moved together.
  return ink.soft(hanging, look, faint(ink.blurred(folds.join(''), 1.4), .55)) +
    ink.soft(box(6, 4, 61, 20, 10), roll) + ink.soft(box(4, 40, 65, 11, 4), ribbon) +
    gilded(ink, star(36.5, 45.5, 11), { top: 34, bottom: 57, edgeWidth: 3, edgeBlur: 1.2 });
}

/* ---------- tops, 141 x 73 each ---------- */
/** Folded so that neck and sleeves show; below lies the doubled hem. */
function foldedTop(ink: Ink) {
  const blue = ['#9db4ff', '#5c78f2', '#3a4fcf'];
  const edge = '#232a8a';
  const sleeve = (side: number) => {
    // Points are given as distances from the middle, 70.5, half the picture's width. With side 1
    // an x of 34 becomes 104.5, with side -1 it becomes 36.5.
    const at = (points: readonly Point[]) => points.map(([x, y]): Point => [70.5 + side * x, y]);
    return ink.soft(smooth(at([[34, 9], [56, 15], [67, 34], [65, 45], [50, 49], [38, 42]])), {
      fill: ink.linear(0, 9, 0, 49, ['#b4c6ff', '#6c87f6', '#3f55d6']),
      edge: { colour: edge, width: 7, blur: 3, opacity: .5 },
    }) +
      even(at([[66, 38], [62, 45.5], [49, 48]]), 4, '#ffd86a', { steps: 12 });
  };
  // The hem lies lowest, then the sleeves, then the body, which covers their inner ends. The
  // golden trim repeats five points of the neck's lower edge, so a new neckline has to be entered
  // in both lists.
  return (
    ink.soft(smooth([[22, 50], [70, 46], [119, 50], [122, 62], [113, 70], [70, 72], [28, 70], [19, 62]]), {
      fill: ink.linear(0, 46, 0, 72, ['#3a4fcf', '#2b3bb0']),
      edge: { colour: edge, width: 5, blur: 2, opacity: .6 },
    }) +
    sleeve(-1) + sleeve(1) +
    ink.soft(
      smooth([[34, 9], [50, 5], [70, 12], [91, 5], [107, 9], [115, 30], [119, 55], [110, 62], [70, 65], [31, 62], [22, 55], [26, 30]]),
      { fill: ink.linear(0, 5, 0, 65, blue), edge: { colour: edge, width: 9, blur: 3.6, opacity: .5 } },
      shape(taper([[33, 46], [70, 52], [108, 46]], lens(4), 14), '#c7d4ff', .55),
    ) +
    ink.soft(smooth([[48, 6], [70, 3], [93, 6], [85, 20], [70, 27], [56, 20]]), {
      fill: ink.linear(0, 3, 0, 27, ['#1f2480', '#3a48bd']),
      edge: { colour: '#171c66', width: 4, blur: 1.8, opacity: .5 },
    }) +
    even([[48, 6], [56, 20], [70, 27], [85, 20], [93, 6]], 4.4, '#ffd86a', { steps: 20 })
  );
}

/* ---------- shopping bag: back 167 x 179, front 128 x 142, handle 64 x 87 ---------- */
const BAG: Cloth = { light: '#ffe0ec', base: '#ffb3d0', shade: '#f77fb0', deep: '#a8326c' };
/**
 * The darker colours make this the inside of the bag, seen above the front.
 */
const bagBack = (ink: Ink) =>
  ink.soft(
    rounded([[24, 44], [146, 40], [158, 170], [16, 174]], 6),
    { fill: ink.linear(0, 40, 0, 174, ['#e0659c', '#c9488a']), edge: { colour: '#7a1c50', width: 9, blur: 4, opacity: .5 } },
  ) +
  `<path d="M58 48C58 4 112 4 112 46" fill="none" ` +
  `stroke="${ink.linear(0, 8, 0, 48, [GOLD.light, GOLD.shade])}" stroke-width="7" stroke-linecap="round"/>`;
/**
 * The pale strip is passed along with the cloth, while the feather is added afterwards and lies on
 * top of it.
 */
const bagFront = (ink: Ink) =>
  ink.soft(
    rounded([[6, 14], [122, 14], [126, 136], [2, 138]], 6),
    { fill: ink.linear(0, 14, 0, 138, tonesOf(BAG)), edge: { colour: BAG.deep, width: 9, blur: 3.8, opacity: .45 } },
    rect(6, 14, 116, 12, '#fff', .4),
  ) + featherEye(ink, 64, 80, 0, 2.5);
/**
 * The first path is the handle's shadow: it starts 2 lower and is moved by another 2, so it shows
 * 4 below. The control points at -14 lie outside the picture, but the curve itself climbs only to
 * 9.5, which leaves room for half the stroke.
 */
const bagHandle = (ink: Ink) =>
  `<path d="M8 82C8 -12 56 -12 56 82" fill="none" stroke="${GOLD.deep}" stroke-width="8" opacity=".4" stroke-linecap="round" transform="translate(0 2)"/>` +
  `<path d="M8 80C8 -14 56 -14 56 80" fill="none" ` +
  `stroke="${ink.linear(0, 8, 0, 82, tonesOf(GOLD))}" stroke-width="7" stroke-linecap="round"/>`;

/**
 * The radii fill a picture of 140 by 30 from side to side; a larger pool would be cut off at its
 * edges.
 */
const bagShadow = (ink: Ink) => pool(ink, 70, 15, 70, 14, { opacity: .36 });

/**
 * Picks one part by its name out of the whole drawing, so it depends on the lion keeping a part
 * called head. The lion is not moved here and is drawn around its own origin, which is why the cut
 * starts at negative numbers.
 */
const lionHead = (ink: Ink) => select(emptyLion(ink), ['head']);

/** What is carried or asked for has pictures of its own, fine enough for the sharpest screens. */
single({
  _165: elephantCostume,
  kikluihkhi: [elephantCostume, [0, 0, 148, 217], [296, 434]],
  Bitmap38: [lionCostume, null, [173, 332]],
  SDFHG: [lionSuit, null, [173, 332]],
  _164: [hanger, null, [173, 80]],
  _163: [lionHead, [-150, -234, 300, 339]],
  _132: tulle,
  _172: [tulle, [0, 0, 73, 100]],
  _173: [tulle, [0, 0, 73, 100]],
  fhtyhg: [tulle, [0, 0, 73, 100], [146, 200]],
  _127: foldedTop,
  tyytytr: [foldedTop, [0, 0, 141, 73], [282, 146]],
  ddgdg: [(ink) => group(band(ink), 'translate(118.5 196) scale(.855 .85)'), null, [237, 205]],
  Bitmap5copy: [fan, [-188.98, -199.8, 369.8, 207.8], [283, 159]],
  _135: bagBack,
  ASDRERETY: bagFront,
  _129: bagHandle,
  _130: [bagBack, [0, 0, 167, 179]],
  _123: [bagFront, [0, 0, 128, 142]],
  Bitmap3: [bagShadow, null, [140, 30]],
});
