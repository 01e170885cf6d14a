/** Pimsy's white bunny: upright, in three-quarter view, turned to the left. Its nose is near the origin. */
import { BUNNY_BOXES } from '../../src/levels/level2/toys/boxes.ts';
import { drawParts } from '../friends/faces.ts';
import { ellipse, limbPath, type Point, smooth } from '../kit/curves.ts';
import { select } from '../kit/cut.ts';
import { brow, eye, type EyeLook } from '../kit/eyes.ts';
import { strand } from '../kit/hair.ts';
import { type Cloth, group, type Ink, place } from '../kit/ink.ts';
import { box, extent } from '../kit/outlines.ts';
import { even, shape } from '../kit/solid.ts';

/**
 * `shade` also edges the belly and colours the skin round the eye; `deep` draws the rims and the
 * lines between the toes.
 */
const FUR: Cloth = { light: '#ffffff', base: '#fbf9ff', shade: '#e2dcf2', deep: '#9d90c4' };
const PINK: Cloth = { light: '#ffd9e4', base: '#ffb3c8', shade: '#f58aa8', deep: '#d2587f' };
const SCARF = { tones: ['#8fd3ff', '#4fa6f2', '#2f7fd6'], edge: '#1c4f96' };
const BLUSH = '#ff9db8';
const LIP = '#a887b8';

/** Lighter above, with a lilac rim of that width. */
function fur(ink: Ink, outline: string, { marks = '', rim = 9 } = {}): string {
  // Light and shade are stretched over the height of the outline itself, so a small paw goes
  // through the same tones as the whole body. The top and bottom come from the outline, and no
  // part has to state them.
  const [, top, , bottom] = extent(outline);
  return ink.soft(
    outline,
    {
      fill: ink.linear(0, top, 0, bottom, [FUR.light, FUR.base, FUR.shade]),
      edge: { colour: FUR.deep, width: rim, blur: rim * .42, opacity: .5 },
    },
    marks,
  );
}

/* ---------- the head ---------- */

const HEAD: readonly Point[] = [
  [-30, -74],
  [4, -82],
  [36, -72],
  [54, -46],
  [55, -16],
  [40, 10],
  [12, 24],
  [-18, 25],
  [-42, 15],
  [-52, -2],
  [-51, -20],
  [-48, -36],
  [-45, -55],
];

/**
 * The cheek on the far side is smaller and lies close to the head's left edge, which helps to turn
 * the face to the left. The white glow lights the forehead.
 */
const face = (ink: Ink): string =>
  fur(ink, smooth(HEAD), {
    marks: ink.glow(24, 0, 16, 11, BLUSH, .7) + ink.glow(-44, -1, 9, 9, BLUSH, .6) + ink.glow(10, -60, 34, 18, '#fff', 1),
  });

/** It stands on the origin, and melts into the head there. */
const ear = (ink: Ink): string =>
  `<g mask="${ink.melt(0, 9, 0, -3)}">` +
  fur(ink, smooth([[-9, 8], [-15, -18], [-15, -50], [-6, -76], [4, -80], [13, -62], [15, -30], [10, 8]])) +
  ink.soft(
    smooth([[-4, -4], [-8.6, -24], [-8, -48], [-1, -66], [6, -56], [8, -30], [5, -6]]),
    { fill: ink.linear(0, -66, 0, 0, [PINK.light, PINK.base, PINK.shade]), edge: { colour: PINK.deep, width: 5, blur: 2.2, opacity: .4 } },
  ) + '</g>';

/** The nose, and under it a smile with two front teeth. */
function muzzle(ink: Ink): string {
  // Open at the top towards the lip. The teeth begin at y 3, a little above it, and are cut to
  // this outline, so their upper ends vanish under the lip.
  const opening = smooth([[-27, 5.4, 'c'], [-19, 4], [-10.6, 5.2, 'c'], [-12.6, 12], [-18.6, 16], [-24.6, 12.2]]);
  const teeth = shape(box(-23, 3, 4, 7, 1.5), '#fff') + shape(box(-18.6, 3, 4, 7, 1.5), '#fff');
  const nose = ink.soft(
    smooth([[-27, -10], [-19, -12], [-11, -10], [-12, -5], [-19, -1], [-26, -5]]),
    { fill: ink.linear(0, -12, 0, -1, [PINK.base, PINK.shade]), edge: { colour: PINK.deep, width: 3, blur: 1.2, opacity: .5 } },
    shape(ellipse(-20, -9, 3.6, 1.5), '#fff', .8),
  );
  // The order matters: mouth, then teeth and tongue inside it, then the two lip lines over its
  // upper edge. The nose comes last and covers the point at (-19, -2) where both lines start.
  return shape(opening, ink.linear(0, 5, 0, 15, ['#a52a4c', '#d9577a'])) +
    ink.inside(opening, teeth + shape(ellipse(-18.8, 15.4, 4.8, 3), '#ff9db0')) +
    even([[-19, -2], [-19.4, 2.4], [-24, 5.8], [-31, 2.6]], 2, LIP) + even([[-19, -2], [-18.6, 2.4], [-13, 5.8], [-5, 2.2]], 2, LIP) + nose;
}

const EYE: EyeLook = {
  wide: 13,
  up: 14,
  down: 12.4,
  irisWide: 11.6,
  irisHigh: 13.2,
  iris: { rim: '#2a1a2c', dark: '#5a3b5e', base: '#9a6c98', light: '#e6bfe0' },
  look: [0, 0],
  lash: '#4a2c46',
  lashes: 0,
  thick: 2.6,
  tilt: 0,
  skin: { deep: '#b9a6d6', base: FUR.base, shade: FUR.shade },
};
/**
 * The complete eye, drawn anew for both parts that are cut from it below. The name 'eye' is what
 * the id 'eye-iris' there is built on, so the two must change together.
 */
const openEye = (ink: Ink): string => eye(ink, 'eye', [0, 0], 1, EYE);

/* ---------- the body, and the limbs, which hang from their own origins ---------- */

function body(ink: Ink): string {
  // Lies left of the body's middle, from -30 to 12, to match the view turned to the left.
  const belly = ink.soft(
    smooth([[-20, 48], [0, 46], [12, 62], [12, 88], [-4, 102], [-22, 98], [-30, 80], [-29, 60]]),
    { fill: '#fff', edge: { colour: FUR.shade, width: 6, blur: 3, opacity: .5 } },
  );
  // The tones run over a fixed 24 from `top`, so the scarf's round and its hanging end are shaded
  // alike: from 16 to 40 and from 33 to 57.
  const wool = (points: readonly Point[], top: number) =>
    ink.soft(smooth(points), {
      fill: ink.linear(0, top, 0, top + 24, SCARF.tones),
      edge: { colour: SCARF.edge, width: 5, blur: 2, opacity: .5 },
    });
  // The belly goes in as a mark on the fur. The scarf lies over both, with the hanging end last,
  // on top of the round it comes out of.
  return fur(
    ink,
    smooth([[-18, 14], [10, 12], [26, 30], [36, 58], [38, 88], [26, 108], [0, 114], [-26, 108], [-38, 88], [-36, 58], [-28, 32]]),
    { marks: belly },
  ) +
    wool([[-30, 16], [-8, 14], [18, 13], [34, 13], [37, 24], [22, 37], [-6, 40], [-30, 30]], 16) +
    wool([[-16, 33], [-8, 34], [2, 52], [-8, 56, 'c'], [-18, 53]], 33);
}

/**
 * Begins at x 30, while the body reaches 38 at that height, so the two overlap and no gap shows.
 */
const tail = (ink: Ink): string => fur(ink, smooth([[32, 78], [44, 70], [56, 76], [60, 90], [52, 102], [38, 102], [30, 92]]));

function backLeg(ink: Ink): string {
  // In the foot's own coordinates: they are marks of the foot and move with it by (-2, 29).
  const toes = strand([[-29, 8], [-25, 10], [-22, 8.6]], 1.9, FUR.deep, .7) +
    strand([[-26, 13], [-22, 14.4], [-19, 13]], 1.9, FUR.deep, .6);
  const foot = smooth([[-10, -10], [4, -14], [16, -8], [20, 4], [17, 14], [2, 17], [-22, 17], [-32, 12], [-31, 4], [-20, -2]]);
  const thigh = smooth([[-14, -14], [2, -20], [17, -12], [22, 6], [17, 22], [0, 27], [-15, 20], [-19, 4]]);
  // The thigh is painted over the foot. It reaches down to 27 while the moved foot begins at 15,
  // so the ankle stays covered. The mask softens the thigh's upper end, so that no rim crosses the
  // body there.
  return group(fur(ink, foot, { marks: toes }), place(-2, 29)) + `<g mask="${ink.melt(4, -18, 0, 0)}">${fur(ink, thigh)}</g>`;
}

/**
 * Drawn from its own origin, with a rim of 6 in place of 9 because the limb is narrow.
 */
const arm = (ink: Ink): string => ink.faded([-9, 4], fur(ink, limbPath(26, [9.4, 10, 9]), { rim: 6 }));

/** From its back, or from the side of its pink pad. */
const paw = (seen: 'back' | 'pad') => (ink: Ink): string => {
  // Two lines divide the paw into three toes. They spread slightly towards the tip, from 2.8 to
  // 3.08 on either side of the middle.
  const toes = [-2.8, 2.8].map((x) => strand([[x, 10.5], [x * 1.05, 14], [x * 1.1, 18]], 1.7, FUR.deep, .75)).join('');
  const outline = smooth([[-7, -7], [0, -9], [7, -7], [9.6, 4], [9, 13], [3, 17.5], [-4, 17.5], [-9, 13], [-9.6, 4]]);
  // Both views have the same outline and toes and differ in the pad alone, so one can replace the
  // other without a jump in the silhouette.
  const marks = toes + (seen === 'pad' ? shape(ellipse(0, 6, 4.2, 3.6), PINK.base) : '');
  return ink.faded([-6, 3], fur(ink, outline, { marks, rim: 5 }));
};

drawParts(BUNNY_BOXES, {
  _250: face,
  _251: body,
  _252: paw('back'),
  _258: paw('pad'),
  _253: arm,
  _254: backLeg,
  _255: tail,
  _256: muzzle,
  _257: ear,
  // The iris by itself; the next entry is the same eye without it. Both come from one drawing at
  // one origin, so laid over each other they fit, and the iris can be moved separately.
  _312: (ink) => select(openEye(ink), ['eye-iris']),
  _313: (ink) => select(openEye(ink), undefined, ['eye-iris']),
  _314: () => brow('brow', [0, 0], 1, { colour: '#bbacd9', wide: 7, thick: 2.4 }),
  // A single line bowed downwards, 24 across, in the colour of the open eye's lashes. The
  // exclamation mark is needed because EyeLook lets `lash` be absent; EYE does set it.
  _315: () => even([[-12, 1], [-6, 6], [0, 7.4], [6, 6], [12, 1]], 3, EYE.lash!),
});
