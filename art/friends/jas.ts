/** Jas, the flamingo. */
import { JAS_FACE, JAS_MOUTHS } from '../../src/levels/level4/jas/face.ts';
import { JAS_BOXES } from '../../src/levels/level4/jas/rig.ts';
import { ellipse, lens, type Point, smooth, taper } from '../kit/curves.ts';
import { IRIS } from '../kit/eyes.ts';
import { HAIR, lock, strand } from '../kit/hair.ts';
import { face34, nose, plate } from '../kit/heads.ts';
import { type Cloth, group, type Ink, place } from '../kit/ink.ts';
import { SKIN } from '../kit/skin.ts';
import { even, shape } from '../kit/solid.ts';
import { limb, posedHand } from '../pimsy/limbs.ts';
import { fringe, hoodEye, plumage, type Quill, quills, strands, torsoIn } from './costumes.ts';
import { drawIrisAndBrow, drawLids, drawMouths, drawParts } from './faces.ts';

/**
 * One tone for face, wrists, hands and mouths; a change here reaches them all together.
 */
const skin = SKIN.brown;
const hair = HAIR.black;
const PINK: Cloth = { light: '#ffc4d2', base: '#ff93ad', shade: '#f7638c', deep: '#c73462' };
const SLEEVE: Cloth = { light: '#ffa6bf', base: '#fb7099', shade: '#e8497c', deep: '#ad2456' };
const DOWN: Cloth = { light: '#fff3f6', base: '#ffcbd8', shade: '#ff9db4', deep: PINK.deep };
const ROSE: Cloth = { light: '#ff7ba0', base: '#ea3f76', shade: '#cf2660', deep: '#9c1a48' };
const CORAL: Cloth = { light: '#ffb08f', base: '#ff8566', shade: '#ea5c46', deep: '#b93a2e' };

/**
 * It reaches 106 to the right but only 80 to the left, because the head is turned to the picture's
 * left, where the nose sits at x -33.
 */
const HAIR_DOWN_HER_BACK = smooth([
  [-70, -70],
  [0, -96],
  [96, -84],
  [106, -40],
  [104, 6],
  [98, 40],
  [86, 60],
  [66, 64],
  [40, 56],
  [-30, 52],
  [-52, 58],
  [-70, 50],
  [-78, 30],
  [-80, 0],
]);

function backHair(ink: Ink): string {
  const shine: Point[][] = [[[92, -30], [94, 10], [84, 54]], [[60, 0], [62, 30], [56, 58]]];
  const locks: Point[][] = [[[78, -20], [80, 20], [70, 58]], [[-64, 10], [-66, 30], [-60, 50]]];
  // The same outline serves the mass of hair and the strands laid over it, so a new shape is made
  // in one place.
  return lock(ink, hair, HAIR_DOWN_HER_BACK, { top: -60, bottom: 66, edgeWidth: 12, edgeBlur: 5, edgeOpacity: .6 }) +
    ink.inside(HAIR_DOWN_HER_BACK, strands(shine, 4.4, hair.gloss, .4) + strands(locks, 4.4, hair.light, .6));
}

/**
 * Runs over the top to the right, down to the point of the side lock at (78, 4), then back along
 * the lower edge. The corners high on that edge, such as (14, -105), are the notches between
 * locks.
 */
const BANGS = smooth([
  [-91, -96],
  [-78, -126],
  [-20, -134],
  [50, -128],
  [82, -98],
  [86, -60],
  [84, -22],
  [78, 4, 'c'],
  [70, -20],
  [68, -52],
  [61, -84],
  [50, -101, 'c'],
  [40, -97],
  [24, -99],
  [14, -105, 'c'],
  [2, -100],
  [-14, -100],
  [-24, -105, 'c'],
  [-36, -100],
  [-50, -100],
  [-64, -104, 'c'],
  [-77, -92],
  [-86, -62, 'c'],
  [-91, -80],
]);

function bangs(ink: Ink): string {
  // Each parting rises from a notch of BANGS and leans inward on the way up. The one at (50, -101)
  // runs through (40, -128), (47.5, -116) and (50, -98), so these three pairs must follow the
  // notches.
  const partings = [[14, -105], [-24, -105], [50, -101]].map(([x, y]): Point[] => [[x * .8, -128], [x * .95, -116], [x, y + 3]]);
  // Each highlight is 20 units wide and sags a little in the middle: (-42, -107) gives (-52,
  // -111), (-42, -108.5) and (-32, -110).
  const shine = [[-42, -107], [-4, -107], [31, -106]].map(([x, y]): Point[] => [[x - 10, y - 4], [x, y - 1.5], [x + 10, y - 3]]);
  const gloss = strands(shine, 3.6, hair.gloss, .55) + strand([[74, -78], [79, -48], [78, -14]], 3.4, hair.gloss, .5);
  return fringe(ink, hair, BANGS, [-130, 0], strands(partings, 3.4, hair.deep, .7), gloss);
}

/** Thick, bent down in the middle and black at the tip: it tells a flamingo from any other pink bird. */
function bill(ink: Ink): string {
  const outline = smooth([
    [-36, -150],
    [-48, -167],
    [-76, -171],
    [-103, -162],
    [-117, -140],
    [-117, -114],
    [-107, -94, 'c'],
    [-98, -114],
    [-86, -128],
    [-64, -130],
    [-44, -133],
  ]);
  // Larger than the end of the bill: it goes out to x -124 where the bill stops at -117, so the
  // dark colour reaches right up to the edge.
  const tip = smooth([[-124, -152, 'c'], [-104, -140], [-86, -122, 'c'], [-90, -86, 'c'], [-124, -86, 'c']]);
  const smile = taper([[-46, -146], [-66, -146], [-90, -143], [-104, -128], [-108, -106]], lens(2.6));
  // The glow comes before the bill and so lies under it, as a soft shadow on the cap.
  return ink.glow(-58, -138, 34, 20, PINK.deep, .5) + ink.soft(
    outline,
    { fill: ink.linear(0, -170, 0, -126, ['#fffaf2', '#ffe0c8']), edge: { colour: '#d9837c', width: 6, blur: 2.2, opacity: .6 } },
    shape(tip, ink.linear(0, -150, 0, -96, ['#54405e', '#2b1c30'])) + shape(smile, '#b8647a', .7) +
      ink.glow(-110, -128, 4, 10, '#fff', .35) + `<ellipse cx="-74" cy="-158" rx="6" ry="2" fill="#c9707c" opacity=".7"/>`,
  );
}

/** In the shape of a flamingo's head. */
function cap(ink: Ink): string {
  // The edge around the face is used twice: as the lower side of the cap's outline, and as the
  // pale piping drawn along it.
  const rim: Point[] = [[-87, -100], [-52, -118], [-14, -123], [26, -121], [57, -110], [77, -89], [87, -62], [91, -36]];
  // Goes over the crown from left to right and returns along the rim. The rim's two ends are left
  // out, since the outline already has points there. `slice` makes a copy, so `reverse` leaves the
  // rim itself in order for the piping.
  const outline = smooth([
    [-87, -100, 'c'],
    [-93, -124],
    [-80, -156],
    [-50, -180],
    [-10, -191],
    [34, -189],
    [74, -174],
    [101, -143],
    [111, -100],
    [109, -64],
    [102, -38],
    [91, -32, 'c'],
    ...rim.slice(1, -1).reverse(),
  ]);
  const feathers = plumage(ink, PINK, { area: [10, -160, 120, 130], feather: [17, 18], opacity: .6, fade: [[36, -140], [92, -96]] });
  // A quill is x, y, turn, length and width. Turn 0 hangs straight down, so these three, between
  // 170 and 232, stand up from the crown; the cap comes after them and hides their roots.
  return quills(ink, ROSE, [[10, -180, 170, 32, 17], [26, -176, 232, 34, 17], [18, -178, 200, 39, 19]]) +
    ink.soft(
      outline,
      {
        fill: ink.linear(0, -192, 0, -60, [PINK.light, PINK.base, PINK.shade]),
        edge: { colour: PINK.deep, width: 11, blur: 4.4, opacity: .5 },
      },
      ink.glow(20, -164, 54, 20, '#fff0f3', .7) + feathers,
    ) +
    even(rim, 5, '#ffe0e8', { steps: 40 }) + bill(ink) +
    `<ellipse cx="-6" cy="-156" rx="12.4" ry="13.4" fill="#fff6e0"/>` + hoodEye(-8, -156, 1.12);
}

/**
 * The order matters: the fringe lies on the forehead, and the cap goes last to cover the top of
 * the fringe. Eyes and mouth are not in this picture.
 */
const head = (ink: Ink): string =>
  plate(ink, skin, smooth(face34), BANGS, { lightX: -22, blushes: [[-70, -15, 17], [28, -14, 23]] }) + nose(ink, skin, -33, -21) +
  bangs(ink) +
  cap(ink);

/** Round and short, with an upturned tail and a downy collar. */
function gown(ink: Ink): string {
  const outline = smooth([
    [-14, 24],
    [8, 23],
    [26, 31],
    [35, 50],
    [43, 76],
    [54, 102],
    [53, 124],
    [34, 136],
    [2, 140],
    [-32, 137],
    [-56, 124],
    [-60, 100],
    [-50, 72],
    [-42, 46],
    [-30, 30],
  ]);
  // All four grow from (38, 112) and point to the right, most of them upward. The outer two come
  // first, so the inner ones overlap them.
  const tail: Quill[] = [[38, 112, -128, 44, 17], [38, 112, -74, 40, 17], [38, 112, -110, 50, 18], [38, 112, -92, 47, 18]];
  // Counted from the outside in, which leaves the middle feather on top. At i -4 it sits at (-51,
  // 107.2) and is turned 24 degrees outward; at i 0 it hangs straight from (-3, 120).
  const hem = [-4, 4, -3, 3, -2, 2, -1, 1, 0].map((i): Quill => [-3 + i * 12, 120 - i * i * .8, -i * 6, 31, 22]);
  const collar: Quill[] = [[-38, 18, 48], [26, 18, -50], [-32, 24, 27], [16, 24, -24], [-21, 28, 12], [4, 28, -10], [-9, 29, 0]]
    .map(([x, y, turn]) => [x, y, turn, 27, 22]);
  const feathers = plumage(ink, PINK, { area: [-72, 62, 142, 80], feather: [20, 21], opacity: .75, fade: [[0, 62], [0, 88]] });
  const neck = shape(ellipse(-6, 26, 36, 14), DOWN.shade);
  // Tail and hem go behind the body, so only their ends show below and beside it. The collar goes
  // over it and covers the neckline.
  return neck + quills(ink, ROSE, tail) + quills(ink, DOWN, hem) +
    torsoIn(ink, PINK, outline, feathers + ink.glow(-16, 62, 26, 30, '#ffe3ea', .7)) +
    quills(ink, DOWN, collar);
}

const upperSleeve = (ink: Ink): string => ink.faded([-13, 5], limb(ink, 'sleeve', [0, 0], [0, 37], [12, 12.4, 11.4], SLEEVE));
/**
 * The sleeve stops at 18 and the bare wrist starts at 20; the cuff of down, rooted at 19 and drawn
 * last, hides the gap.
 */
const lowerSleeve = (ink: Ink): string =>
  limb(ink, 'wrist', [0, 20], [0, 32], [8, 7.6, 7], skin) +
  ink.faded([-14, 0], limb(ink, 'sleeve', [0, 0], [0, 18], [11.4, 11.4, 10.6], SLEEVE)) +
  quills(ink, DOWN, [-8, 8, -3, 3].map((x) => [x, 19, -x * 2, 13, 9]));

/** Long feathers under short ones: they hang down from her sleeves when she spreads her arms. */
const wing = (ink: Ink, feathers: readonly Quill[]): string =>
  quills(ink, ROSE, feathers) + quills(ink, PINK, feathers.map(([x, y, turn, long, wide]) => [x, y, turn, long * .62, wide * .9]));

const stocking = (ink: Ink, long: number): string => ink.faded([-10, 2], limb(ink, 'stocking', [0, 0], [0, long], [9, 9, 9], CORAL));

/** Webbed, its ankle at the origin. */
function slipper(ink: Ink): string {
  const outline = smooth([
    [-8, -6],
    [0, -9],
    [8, -6],
    [10, 3],
    [12, 11],
    [6, 16],
    [-2, 14.5],
    [-8, 18.5],
    [-15, 16],
    [-21, 17.5],
    [-27, 13],
    [-20, 6],
    [-11, 1],
  ]);
  const toes = strands([[[-6, 2], [-12, 8], [-20, 13]], [[-2, 3], [-4, 9], [-8, 15]]], 2, CORAL.deep, .4);
  const look = {
    fill: ink.oval(-4, 2, 20, 18, [CORAL.light, CORAL.base, CORAL.shade]),
    edge: { colour: CORAL.deep, width: 5, blur: 2, opacity: .5 },
  };
  // Scaled about the origin, where the ankle is, so the foot grows without shifting on its leg.
  return ink.faded([-8, 2], group(ink.soft(outline, look, toes), 'scale(1.1)'));
}

// Each entry is a function that takes the ink and draws about its own origin; the placing of the
// pieces is not done here.
drawParts(JAS_BOXES, {
  _400_: head,
  _401_: backHair,
  _403_: gown,
  _404_: (ink) => wing(ink, [[2, 8, -66, 40, 18], [2, 20, -58, 46, 19], [2, 32, -52, 50, 19]]),
  _413: upperSleeve,
  // Carries on the fan of the entry for the upper feathers: that one ends at turn -52, and this
  // one goes from -52 round to 2, so the two edges should be changed together.
  _405_: (ink) => wing(ink, [[2, 2, -52, 52, 19], [2, 10, -41, 58, 20], [1, 17, -28, 63, 20], [0, 22, -13, 66, 20], [0, 24, 2, 62, 19]]),
  _412: lowerSleeve,
  _410_: (ink) => posedHand(ink, 'flat', skin),
  _411: (ink) => posedHand(ink, 'relaxed', skin),
  _414: (ink) => posedHand(ink, 'open', skin),
  // A whole leg: the slipper's ankle sits at 76, exactly where the stocking ends.
  _406_: (ink) => stocking(ink, 76) + group(slipper(ink), place(0, 76)),
  // Half that length and without a foot; the slipper is also supplied as a piece of its own below.
  _407_: (ink) => stocking(ink, 38),
  Bitmap33: slipper,
});
// The head above is drawn without eyes or mouth; this call and the two after it supply them.
drawLids(JAS_FACE, { colour: '#1d1216', count: 3 });
drawIrisAndBrow(JAS_FACE, { iris: IRIS.dark, brow: '#2c2230' });
drawMouths(JAS_MOUTHS, skin);
