/** Pimsy's doll: cloth with yarn for hair, from the front. Of each pair the one on the picture's left is drawn. */
import { DOLL_BOXES } from '../../src/levels/level2/toys/boxes.ts';
import { drawParts } from '../friends/faces.ts';
import { ellipse, flip, limbPath, type Point, smooth, symmetric, taper } from '../kit/curves.ts';
import { eye, type EyeLook } from '../kit/eyes.ts';
import { type Hair, strand } from '../kit/hair.ts';
import { bothSides, type Cloth, group, type Ink, place } from '../kit/ink.ts';
import { extent } from '../kit/outlines.ts';
import { dot, even, outline, rect, shape } from '../kit/solid.ts';

/**
 * Holds more tones than a Cloth has, since the face needs a seam line, a blush and lips, and the
 * whole set also goes to the eye as its skin.
 */
const SKIN = { light: '#fff6ea', base: '#ffe8d2', shade: '#f7cfae', deep: '#dca27a', line: '#c98562', blush: '#ff8a8a', lip: '#e0566a' };
const YARN: Hair = { gloss: '#dcfff2', light: '#93ead3', base: '#5fd0ba', dark: '#36ab9c', deep: '#1c7a76' };
const DRESS: Cloth = { light: '#fff0a6', base: '#ffd75e', shade: '#f7b32f', deep: '#bd7711' };
const CORAL: Cloth = { light: '#ffc0a8', base: '#ff8f78', shade: '#ef6557', deep: '#a9382f' };
const CREAM: Cloth = { light: '#fff', base: '#fff7e6', shade: '#f0dcb8', deep: '#c2a06a' };
/**
 * Picks out the four tones of skin that a Cloth has, so that arms can go through stuffed like any
 * piece of fabric.
 */
const LIMB: Cloth = { light: SKIN.light, base: SKIN.base, shade: SKIN.shade, deep: SKIN.deep };
/**
 * A Hair calls its third tone dark where a Cloth says shade, so it is renamed here. The gloss has
 * no place in a Cloth and is left to the threads.
 */
const HAIR: Cloth = { light: YARN.light, base: YARN.base, shade: YARN.dark, deep: YARN.deep };
const TEAR: Cloth = { light: '#c9efff', base: '#6cc8fb', shade: '#3da3f0', deep: '#1f6fd0' };
const LASH = '#5a3436';

/** A stuffed piece: lighter above, with a rim of that width. */
function stuffed(ink: Ink, path: string, cloth: Cloth, { marks = '', rim = 5 } = {}): string {
  // The gradient runs from the top to the bottom of this very piece, so a small thumb goes through
  // all three tones just as a long arm does.
  const [, top, , bottom] = extent(path);
  const fill = ink.linear(0, top, 0, bottom, [cloth.light, cloth.base, cloth.shade]);
  // The blur grows with the rim: the usual rim of 5 is blurred by 2, the skirt's 8 by 3.2.
  return ink.soft(path, { fill, edge: { colour: cloth.deep, width: rim, blur: rim * .4, opacity: .48 } }, marks);
}

/**
 * A dash of 3.4 and a gap of 2.8 make one stitch every 6.2 units.
 */
const stitch = (points: readonly Point[]): string =>
  `<path d="${smooth(points, false)}" fill="none" stroke="${SKIN.line}" stroke-width="1.5" stroke-dasharray="3.4 2.8" opacity=".7"/>`;

/* ---------- limbs hang from their own origins ---------- */

/** Its mitten lies flat, or spreads its thumb. */
const arm = (mitten: 'flat' | 'spread') => (ink: Ink): string =>
  (mitten === 'spread' ? stuffed(ink, ellipse(-9.6, 37, 5, 4), LIMB, { rim: 3 }) : '') +
  stuffed(ink, limbPath(40, [7.6, 8, 8.4, 9.6]), LIMB, { marks: stitch([[-8, 31], [0, 33], [8, 31]]) }) +
  stuffed(ink, smooth([[-9, -7], [0, -11], [9, -7], [13, 5], [12, 13], [0, 15], [-12, 13], [-13, 5]]), CREAM);

/**
 * Stripes are 4 high and start every 12 units, at 6, 18, 30 and 42. Each reaches from -12 to 12
 * across the leg.
 */
const stocking = (ink: Ink): string =>
  stuffed(ink, limbPath(44, [9, 9, 8.6, 8.4]), CREAM, { marks: [6, 18, 30, 42].map((y) => rect(-12, y, 24, 4, YARN.base, .7)).join('') });

/**
 * The outline is written out in full, so a change to a point on one side needs the same change on
 * the other, where x has the opposite sign.
 */
const shoe = (ink: Ink): string =>
  stuffed(ink, smooth([[-8.6, -7], [0, -9], [8.6, -7], [11, 2], [12.6, 9], [8, 14], [-8, 14], [-12.6, 9], [-11, 2]]), CORAL, {
    marks: dot(0, 1.6, 2.4, '#fff'),
  });

/* ---------- the dress ---------- */

const bodice = (ink: Ink): string =>
  stuffed(ink, symmetric([[0, 24], [10, 25], [21, 34], [24, 52], [25, 60], [0, 64]]), { ...DRESS, shade: DRESS.base }, { rim: 6 }) +
  bothSides((side) => stuffed(ink, smooth(flip([[0, 32, 'c'], [9, 28], [18, 30], [17, 41], [7, 44]], side)), CREAM, { rim: 3 })) +
  dot(0, 50, 2.8, CORAL.base) +
  even([[-25, 58], [0, 63.5], [25, 58]], 5, ink.linear(-25, 0, 25, 0, [CORAL.shade, CORAL.light, CORAL.shade]));

/**
 * Five petals stand 72 degrees apart, each drawn above the origin and then turned about it. The
 * coral dot comes last and covers their inner ends. The flower's x serves as its turn too, so the
 * one at -24 leans 24 degrees one way and the one at 26 leans 26 the other.
 */
const daisy = (x: number, y: number, size: number): string =>
  group(
    [0, 72, 144, 216, 288].map((turn) => group(shape(ellipse(0, -3.6, 2.4, 3.2), '#fff'), place(0, 0, turn))).join('') +
      dot(0, 0, 2, CORAL.base),
    place(x, y, x, size),
  );

function skirt(ink: Ink): string {
  // Folds fan out towards the hem: the one for 28 passes through x 16.8, 26.6 and 35, while the
  // one for 0 hangs straight.
  const folds = [-28, -14, 0, 14, 28].map((x) => strand([[x * .6, 62], [x * .95, 90], [x * 1.25, 118]], 5, DRESS.deep, .35)).join('');
  // Eleven points step 9.6 apart from -48 to 48, the width of the skirt near its hem. Odd ones lie
  // lower, at 113 against 107.6, and smooth rounds the zigzag into waves.
  const braid = Array.from({ length: 11 }, (_, i): Point => [(i - 5) * 9.6, i % 2 ? 113 : 107.6]);
  // Only the right half is listed, from the middle of the waist round to the middle of the hem,
  // where y swings between 115 and 122 to make scallops. Daisies are added after the piece so that
  // they lie on top of the folds and the braid.
  return stuffed(
    ink,
    symmetric([[0, 56], [24, 56], [34, 74], [46, 104], [48, 116], [38, 120], [28, 115], [18, 121], [9, 116], [0, 122]]),
    DRESS,
    { rim: 8, marks: ink.blurred(folds, 1.2) + outline(smooth(braid, false), '#fff', 2.6, { opacity: .9 }) },
  ) + daisy(-24, 92, 1) + daisy(2, 82, 1.1) + daisy(26, 96, 1);
}

/* ---------- the head ---------- */

const face = (ink: Ink): string =>
  ink.soft(
    symmetric([[0, -72], [28, -68], [47, -48], [53, -22], [47, 4], [28, 22], [0, 28]]),
    {
      fill: ink.oval(-3, -26, 58, 56, [[0, SKIN.light], [.6, SKIN.base], [1, SKIN.shade]]),
      edge: { colour: SKIN.deep, width: 8, blur: 3.4, opacity: .38 },
    },
    bothSides((side) => ink.glow(side * 31, 3, 12, 10, SKIN.blush, .8)),
  ) + shape(ellipse(0, -.6, 2.8, 2.2), CORAL.base);

/** Threads of yarn, bright and dark in turn. */
const threads = (lines: readonly (readonly Point[])[]): string =>
  lines.map((line, i) => strand(line, 2.4, i % 2 ? YARN.gloss : YARN.deep, i % 2 ? .55 : .38)).join('');

/**
 * Drawn about its own middle, so that hair can set it on either side and turn it. The coral band
 * follows the ball because it has to lie over the yarn.
 */
const knot = (ink: Ink): string =>
  stuffed(ink, ellipse(0, 0, 20.6), HAIR, {
    rim: 7,
    marks: threads([-16, -8, 1, 9].map((y): Point[] => [[-19, y + 8], [0, y], [19, y + 7]])),
  }) + stuffed(ink, smooth([[-12, 14], [0, 17], [12, 11], [14, 17], [1, 24], [-12, 21]]), CORAL, { rim: 3 });

/**
 * The half outline runs from the crown down the side and back along the fringe to y -50, which
 * leaves the face open. Threads start close together at the crown and spread: the one for 52 goes
 * from x 6.24 through 37.44 to 52. The knots come last, over the cap.
 */
const hair = (ink: Ink): string =>
  stuffed(
    ink,
    symmetric([[0, -83], [30, -77], [53, -55], [60, -24], [57, -14], [50, -20], [44, -38], [30, -48], [14, -44], [0, -50]]),
    HAIR,
    {
      rim: 7,
      marks: threads([-52, -43, -33, -22, -11, 0, 11, 22, 33, 43, 52].map((x): Point[] => [[x * .12, -80], [x * .72, -66], [x, -18]])),
    },
  ) + bothSides((side) => group(knot(ink), place(side * 50, -73, side * 38)));

/* ---------- the eye, about its own middle ---------- */

const EYE: EyeLook = {
  wide: 11.5,
  up: 12.4,
  down: 11,
  irisWide: 10,
  irisHigh: 11.8,
  iris: { rim: '#182c4a', dark: '#2c5f96', base: '#62b0e6', light: '#bfeaff' },
  lash: LASH,
  lashLength: .6,
  thick: 2.8,
  tilt: 2,
  skin: SKIN,
};
/**
 * Copies the look and changes the lid alone, so open and half-closed eyes keep the same size and
 * middle and can replace one another. The lid must follow the spread to take effect.
 */
const lidAt = (lid: number) => (ink: Ink): string => eye(ink, 'eye', [0, 0], 1, { ...EYE, lid });

/**
 * With y growing downwards, the closed lid sags to 7.4 in the middle. The lash at its outer corner
 * thins from 3, where along is 0, to .6, where it is 1.
 */
const shutEye = (): string =>
  even([[-12, 1], [-6, 6], [0, 7.4], [6, 6], [11, 1]], 3, LASH) +
  shape(taper([[-9, 4], [-13, 6.4], [-16, 7]], (along) => 3 - 2.4 * along), LASH);

/** All that tells of crying is large, for the doll is small: a raised brow, a stream down the cheek, drops that fly. */
const tears = (ink: Ink): string =>
  even([[-12, -16], [-2, -18], [8, -25]], 3.4, YARN.deep) +
  stuffed(ink, smooth([[-10, 8], [0, 11], [6, 10], [-1, 16], [-3, 26], [-2, 36], [-9, 42], [-16, 36], [-13, 24]]), TEAR, {
    rim: 3,
    marks: even([[-9, 18], [-11, 34]], 2, '#fff', { opacity: .85 }),
  }) +
  stuffed(ink, smooth([[-17, 7, 'c'], [-27, 6], [-33, 11], [-29, 17], [-22, 14]]), TEAR, { rim: 3 });

// Each entry is a function that returns the drawing of one part. That is why arm and lidAt are
// called here, as they give back such a function, while hair or bodice are passed as they are.
drawParts(DOLL_BOXES, {
  _225: hair,
  _226: face,
  // Nothing but a soft glow in the shade of the skin, with no edge of its own.
  _227: (ink) => ink.glow(0, 0, 17, 15, SKIN.shade, .6),
  _240: lidAt(0),
  _228: lidAt(.26),
  _229: lidAt(.55),
  _230: shutEye,
  _231: tears,
  // The middle lies 5 units below the corners, which makes it a smile.
  _232: () => even([[-9, 8], [-4.6, 11.8], [0, 13], [4.6, 11.8], [9, 8]], 3, SKIN.lip),
  _233: bodice,
  _235: skirt,
  _239: arm('flat'),
  _234: arm('spread'),
  _236: stocking,
  _237: shoe,
});
