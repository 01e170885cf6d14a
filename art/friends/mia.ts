/** Mia, the eagle. */
import { MIA_FACE, MIA_MOUTHS } from '../../src/levels/level4/mia/face.ts';
import { MIA_BOXES } from '../../src/levels/level4/mia/rig.ts';
import { ellipse, lens, type Point, smooth, taper } from '../kit/curves.ts';
import { IRIS } from '../kit/eyes.ts';
import { HAIR } from '../kit/hair.ts';
import { face34, nose, plate } from '../kit/heads.ts';
import type { Cloth, Ink } from '../kit/ink.ts';
import { SKIN } from '../kit/skin.ts';
import { shape } from '../kit/solid.ts';
import { posedHand } from '../pimsy/limbs.ts';
import { bent, fringe, hoodEye, plumage, type Quill, quills, strands, suit, torsoIn, torsoTurned } from './costumes.ts';
import { drawIrisAndBrow, drawLids, drawMouths, drawParts } from './faces.ts';

const skin = SKIN.fair;
const hair = HAIR.blond;
const BROWN: Cloth = { light: '#b97c4e', base: '#8d5530', shade: '#6a3b1f', deep: '#3f200f' };
/** The long feathers of a wing, and the short ones over their roots. */
const PINION: Cloth = { light: '#d9a06a', base: '#7c4726', shade: '#552d16', deep: '#3f200f' };
/**
 * Two tones are shared with the neighbouring cloths: the shade is BROWN's base, and the deep is
 * PINION's shade. Retinting one of those leaves this one behind unless it is changed too.
 */
const COVERT: Cloth = { light: '#f0c58e', base: '#c08650', shade: '#8d5530', deep: '#552d16' };
const WHITE: Cloth = { light: '#ffffff', base: '#f7f4fb', shade: '#dcd5ea', deep: '#9f92bb' };
const YELLOW: Cloth = { light: '#fff0a0', base: '#ffcf3f', shade: '#f3a01c', deep: '#b76a0c' };

/**
 * Used twice: bangs fills this outline with hair, and head passes it to plate along with the face.
 * Moving a point changes both. The entries tagged 'c' are corners, so the tips and notches of the
 * fringe stay sharp.
 */
const BANGS = smooth([
  [-91, -94],
  [-80, -126],
  [-20, -136],
  [50, -130],
  [80, -100],
  [82, -74],
  [74, -52, 'c'],
  [70, -72],
  [60, -90],
  [48, -102, 'c'],
  [30, -98],
  [8, -101],
  [-8, -109],
  [-16, -118, 'c'],
  [-26, -106],
  [-44, -99],
  [-64, -98],
  [-74, -100, 'c'],
  [-82, -86],
  [-86, -66, 'c'],
  [-91, -80],
]);

/**
 * A row of shine holds the x and y of a start, then of an end. bent turns it into a point list
 * like those in partings, so that strands can take either.
 */
function bangs(ink: Ink): string {
  const partings: Point[][] = [[[-10, -126], [20, -112], [48, -101]], [[-20, -126], [-50, -114], [-74, -98]]];
  const shine = [[2, -113, 22, -105], [30, -115, 52, -105], [-30, -113, -50, -105]].map(bent);
  return fringe(ink, hair, BANGS, [-130, -52], strands(partings, 3.2, hair.deep, .5), strands(shine, 3.6, hair.gloss, .7));
}

/**
 * Joined in paint order: the soft shadow on the hood comes first, so the beak covers its middle
 * and only the rest shows around it.
 */
function beak(ink: Ink): string {
  const outline = smooth([
    [-26, -138],
    [-38, -158],
    [-62, -167],
    [-90, -162],
    [-108, -144],
    [-112, -120],
    [-103, -101, 'c'],
    [-94, -120],
    [-80, -126],
    [-54, -124],
  ]);
  const gape = taper([[-96, -124], [-78, -135], [-54, -134], [-30, -141]], lens(3), 16);
  return ink.glow(-52, -130, 36, 18, WHITE.deep, .5) + ink.soft(
    outline,
    {
      fill: ink.linear(0, -168, 0, -108, [YELLOW.light, YELLOW.base, YELLOW.shade]),
      edge: { colour: YELLOW.deep, width: 6, blur: 2.2, opacity: .55 },
    },
    ink.glow(-82, -153, 15, 6, '#fff', .7) + shape(gape, YELLOW.deep, .6) +
      shape(ellipse(-58, -151, 3.6, 2.4), YELLOW.deep, .7),
  );
}

/** In the shape of an eagle's head. */
function hood(ink: Ink): string {
  // The edge of the face opening, from the upper left over the top and down to the chin. It serves
  // both as the inner side of the hood's outline and as the path of the white piping.
  const rim: Point[] = [
    [-86, -96],
    [-56, -117],
    [-16, -123],
    [26, -121],
    [58, -109],
    [78, -86],
    [84, -54],
    [79, -22],
    [62, 3],
    [38, 17],
    [8, 24],
    [-26, 25.5],
    [-62, 13],
  ];
  // The outer edge runs from the first point of rim to its last, both marked as corners, and the
  // rest of rim leads back in reverse. The two end points must match those of rim or the band gets
  // a kink. slice copies, so reversing leaves rim itself in order for the piping.
  const outline = smooth([
    [-86, -96, 'c'],
    [-94, -122],
    [-82, -156],
    [-50, -181],
    [-10, -191],
    [36, -189],
    [76, -174],
    [103, -142],
    [112, -98],
    [110, -54],
    [100, -14],
    [80, 15],
    [50, 32],
    [14, 38],
    [-24, 34],
    [-62, 13, 'c'],
    ...rim.slice(1, -1).reverse(),
  ]);
  const pale = { ...WHITE, base: '#f1edf8', shade: '#d9d0ea' };
  const feathers = plumage(ink, pale, { area: [10, -170, 120, 210], feather: [19, 20], opacity: .85, fade: [[44, -132], [98, -100]] });
  // The crest goes first so that the hood hides its roots. The piping after it is 2 wide at both
  // ends and swells to 6 within the first eighth of its length; a sixteenth of the way along it is
  // 2 + 4 * .5 = 4.
  return quills(ink, WHITE, [[66, -164, 250, 44, 19], [56, -170, 218, 40, 18], [62, -166, 234, 50, 20]]) +
    ink.soft(
      outline,
      {
        fill: ink.linear(0, -192, 0, 20, [WHITE.light, WHITE.base, '#ebe5f4']),
        edge: { colour: WHITE.deep, width: 11, blur: 4.6, opacity: .55 },
      },
      feathers,
    ) +
    shape(taper(rim, (along) => 2 + 4 * Math.min(1, along * 8, (1 - along) * 8), 40), '#fff') + beak(ink) +
    shape(ellipse(2, -153, 11.6, 12.4), YELLOW.base) + hoodEye(.6, -153, 1.08) +
    shape(taper([[-16, -165], [2, -170], [22, -163]], lens(5.6), 14), BROWN.base);
}

function head(ink: Ink): string {
  const lining = smooth([
    [-60, -150],
    [-93, -110],
    [-93, -60],
    [-94, -24],
    [-82, 4],
    [-58, 22],
    [-30, 32],
    [0, 30],
    [60, 20],
    [90, 0],
    [60, -120],
  ]);
  // Back to front: the lining fills the hood behind the face, then come face, nose and fringe. The
  // hood has to be last, because its rim covers the outer edges of the others.
  return ink.soft(lining, { fill: '#e9e3f3', edge: { colour: WHITE.deep, width: 8, blur: 3.6, opacity: .42 } }) +
    plate(ink, skin, smooth(face34), BANGS, { lightX: -22, blushes: [[-70, -15, 17], [28, -14, 23]] }) + nose(ink, skin, -33, -21) +
    bangs(ink) +
    hood(ink);
}

function body(ink: Ink): string {
  // Widens the shared torso by a twentieth around x = 0, so a point at 60 moves to 63. Only x and
  // y are carried over; a corner tag on a point would be lost here.
  const outline = smooth(torsoTurned.map(([x, y]): Point => [x * 1.05, y]));
  const feathers = plumage(
    ink,
    { ...BROWN, light: '#c48a5c' },
    { area: [-70, 60, 130, 100], feather: [21, 22], opacity: .85, fade: [[0, 60], [0, 86]] },
  );
  // Each row is x, y and turn; length and width are the same for the whole ruff. The rows work
  // inward from both sides, which leaves the nearly upright middle feather for last.
  const ruff = [
    [-44, 14, 54],
    [38, 14, -52],
    [-40, 20, 38],
    [31, 21, -34],
    [-32, 26, 24],
    [21, 28, -20],
    [-21, 30, 12],
    [8, 31, -8],
    [-7, 32, 2],
  ];
  return torsoIn(ink, BROWN, outline, feathers, .55) + quills(ink, WHITE, ruff.map(([x, y, turn]) => [x, y, turn, 30, 25]));
}

/**
 * The feathers of the left wing while the arm hangs. Along the arm they stand off it, toward the wrist they fan out
 * and grow longer, so that the spread arm ends in a wing tip.
 */
const AT_UPPER_ARM: Quill[] = [[0, 2, -80, 48, 19], [0, 13, -74, 54, 20], [0, 24, -67, 60, 20], [0, 35, -60, 64, 20]];
/**
 * The entries run from the elbow to the wrist, and the folded wing takes just the first four, so a
 * feather inserted near the start changes that picture too.
 */
const AT_FOREARM: Quill[] = [
  [0, 0, -64, 66, 20],
  [0, 7, -53, 71, 20],
  [0, 13, -42, 76, 20],
  [0, 18, -30, 80, 20],
  [0, 21, -18, 82, 19],
  [-1, 22, -6, 79, 18],
  [-2, 22, 7, 70, 17],
];

/**
 * Scales length by share but width by a fixed .86. With a share of .54, a feather 66 long and 20
 * wide becomes 35.64 by 17.2.
 */
const shortened = (feathers: readonly Quill[], share: number): Quill[] =>
  feathers.map(([x, y, turn, long, wide]) => [x, y, turn, long * share, wide * .86]);
/**
 * The coverts reuse the roots and turns of the pinions and are painted second, so each lies over
 * the upper half of its long feather.
 */
const spread = (ink: Ink, feathers: readonly Quill[]): string =>
  quills(ink, PINION, feathers) + quills(ink, COVERT, shortened(feathers, .54));
/**
 * Short feathers alone, pressed together: roots move up by a fifth and turns are squeezed into a
 * narrow range. A turn of -80 becomes -54 and one of -60 becomes -46, so 20 degrees of spread
 * shrink to 8.
 */
const folded = (ink: Ink, feathers: readonly Quill[]): string =>
  quills(ink, COVERT, shortened(feathers.map(([x, y, turn, ...size]) => [x, y * .8, turn * .4 - 22, ...size]), .48));

const upperSleeve = (ink: Ink): string => suit(ink, BROWN, 'sleeve', { long: 37, widths: [12.6, 13, 12] });
/**
 * The white cuff sits at 20, just short of the sleeve's end at 21, and hides it. Turn is minus
 * twice x, so the feathers splay evenly to both sides, the outer pair beneath the inner.
 */
const lowerSleeve = (ink: Ink): string =>
  suit(ink, BROWN, 'sleeve', { long: 21, widths: [11.8, 12.4, 11], melt: true }) +
  quills(ink, WHITE, [-8, 8, -3, 3].map((x) => [x, 20, -x * 2, 14, 9]));

/**
 * The shin starts at 24 and the thigh, painted over it, ends near 22. The feathers rooted at 19
 * come last and cover that joint.
 */
const leg = (ink: Ink): string =>
  suit(ink, YELLOW, 'shin', { at: [0, 24], long: 37, widths: [11, 10.6, 9.8] }) +
  suit(ink, BROWN, 'thigh', { at: [0, 4], long: 18, widths: [19, 19, 16] }) +
  quills(ink, BROWN, [-10, 10, 0].map((x) => [x, 19, -x * 1.2, 25, 17]));

/** A slipper with three soft talons, its ankle at the origin. */
function claws(ink: Ink): string {
  const gold = [YELLOW.light, YELLOW.base, YELLOW.shade];
  const toe = ([x, y]: Point): string =>
    ink.soft(ellipse(x, y, 7.6, 6.2), {
      fill: ink.radial(x - 1, y - 2, 10, gold),
      edge: { colour: YELLOW.deep, width: 3.4, blur: 1.3, opacity: .5 },
    }) +
    shape(smooth([[x - 7, y - 1.6], [x - 3.6, y - 2.6], [x - 2.6, y + 2], [x - 9, y + 5, 'c']]), '#5b3a2a');
  const outline = smooth([[-9, -7], [0, -10], [9, -7], [12, 3], [14, 14], [7, 20], [-8, 20], [-17, 16], [-15, 6]]);
  const toes: Point[] = [[-21, 11], [-14, 17.4], [-2, 19.4]];
  // Just the slipper fades out at the ankle, to blend with the leg above. The toes are added
  // outside the fade and stay solid.
  return ink.faded(
    [-9, 1],
    ink.soft(outline, { fill: ink.oval(-2, 0, 20, 20, gold), edge: { colour: YELLOW.deep, width: 5, blur: 2, opacity: .5 } }),
  ) +
    toes.map(toe).join('');
}

drawParts(MIA_BOXES, {
  _447: head,
  _448: body,
  _452: (ink) => quills(ink, WHITE, [-82, -46, -70, -58].map((turn) => [30, 120, turn, 66, 22])),
  _449: (ink) => spread(ink, AT_UPPER_ARM) + upperSleeve(ink),
  _450: (ink) => spread(ink, AT_FOREARM) + lowerSleeve(ink),
  // The same sleeves as in the two spread pictures, with the folded feathers behind them. Feathers
  // always precede the sleeve, which covers their roots.
  _461: (ink) => folded(ink, AT_UPPER_ARM) + upperSleeve(ink),
  _460: (ink) => folded(ink, AT_FOREARM.slice(0, 4)) + lowerSleeve(ink),
  _451: (ink) => posedHand(ink, 'relaxed', skin),
  _462: (ink) => posedHand(ink, 'flat', skin),
  _453: leg,
  _454: claws,
  _455: claws,
});
drawLids(MIA_FACE, { colour: '#4a2f22', count: 2 });
drawIrisAndBrow(MIA_FACE, { iris: IRIS.blue, brow: '#9c5c1c' }, 4.4);
drawMouths(MIA_MOUTHS, skin);
