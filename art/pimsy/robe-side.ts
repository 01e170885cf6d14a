/** Pimsy's bathrobe from the side, her wet hair, and her hands round the glass of milk. */
import '../../src/characters/pimsy/index.ts';
import '../../src/levels/level3/pimsy-chair/index.ts';
import { AT_GLASS, TIPPED } from '../../src/levels/level3/pimsy-chair/milk.ts';
import { ELBOW, LIMB, ROBED, SHOULDER } from '../../src/levels/level3/robe-side.ts';
import { ellipse, limbPath, type Point, scallop, smooth } from '../kit/curves.ts';
import { cut } from '../kit/cut.ts';
import { gloss, lock, strand } from '../kit/hair.ts';
import { group, type Ink, place } from '../kit/ink.ts';
import { box, heart, rounded } from '../kit/outlines.ts';
import { BRIGHT } from '../kit/paints.ts';
import { placed } from '../kit/placed.ts';
import { even, shape, solid, stroke } from '../kit/solid.ts';
import { wavy, WET } from './drying.ts';
import { handIn, limb } from './limbs.ts';
import { TERRY, terry, TRIM, trim } from './robe-front.ts';

/** It closes left of her middle, toward where she looks. */
function robe(ink: Ink): string {
  // The frill's lower edge is a shallow arc. It hangs at 188 in the middle and rises to about
  // 180.5 at x = 56 or -56, because 56² / 420 is about 7.5 and y grows downward.
  const hem = (x: number): number => 188 - (x * x) / 420;
  // The cloth ends above the arc of `hem`, at 181 in the middle and 172 at the corners, so the
  // frill drawn before it peeps out below.
  const cloth = smooth([
    [-22, 21],
    [2, 19],
    [25, 20],
    [37, 38],
    [40, 70],
    [42, 104],
    [52, 172, 'c'],
    [0, 181],
    [-52, 172, 'c'],
    [-44, 104],
    [-40, 70],
    [-35, 38],
  ]);
  // Each fold fans out as it falls, since its x is scaled by .7, .9 and 1.1: the one for 34 runs
  // through 23.8, 30.6 and 37.4.
  const folds = [-34, 12, 34].map((x) =>
    stroke(ink, [[x * .7, 112], [x * .9, 146], [x * 1.1, 180]], 6, TERRY.deep, { opacity: .36, blur: 1.8 })
  ).join('');
  const collar = (points: readonly Point[]): string => trim(ink, smooth(points, true, .3));
  // A tail hangs from the origin, so its turn swings it about its upper end. At y 106 that end
  // lies on the belt, which spans 96 to 112, and the bow drawn afterwards hides it.
  const tail = (x: number, turn: number): string =>
    group(solid(ink, rounded([[-4, 0], [4, 0], [6, 36], [-5, 36]], 3), TRIM), place(x, 106, turn));
  // The order makes the layers: frill, cloth, the bare skin at the neck, then the collar over the
  // skin's edges. The second collar piece crosses over the first. Pocket and belt follow, and the
  // knot comes last to cover where tails and loops meet.
  return solid(ink, smooth([[-50, 160, 'c'], [50, 160, 'c'], ...scallop(56, -56, 7, hem, 7)]), TRIM, { edgeWidth: 6 }) +
    terry(ink, cloth, 13, folds + stroke(ink, [[-16, 108], [-15, 146], [-16, 182]], 3.6, TERRY.deep, { opacity: .7, blur: .8 })) +
    shape(rounded([[-19, 18], [20, 18], [-7, 62]], 2), ink.linear(0, 20, 0, 50, ['#f3a888', '#ffdcc4'])) +
    collar([[-26, 21], [-17, 19], [-13, 46], [-4, 66], [-12, 76], [-27, 48]]) +
    collar([[29, 22], [16, 19], [2, 50], [-19, 90], [-14, 98], [16, 60]]) +
    trim(ink, box(10, 134, 24, 23, [2, 2, 9, 9])) + shape(heart(22, 145, 6), '#fff', .95) +
    solid(ink, smooth([[-45, 96, 'c'], [0, 100], [43, 96, 'c'], [44, 108, 'c'], [0, 112], [-46, 108, 'c']]), TRIM, { edgeWidth: 5 }) +
    tail(-19, 12) + tail(-13, -12) + trim(ink, ellipse(-27, 102, 10, 7)) + trim(ink, ellipse(-4, 103, 11, 7.5)) +
    trim(ink, ellipse(-16, 105, 6));
}

// One drawing serves two pictures, each with its own place. Any change to `robe` shows in both.
cut(robe, {
  _330: { at: [ROBED.parts.dress, ...placed('Baby34Dressbathrobe_1', '_330')] },
  _343: { at: [ROBED.parts.dress, ...placed('Baby34Dressbathrobe', '_343')] },
});

/** Sleeves hang straight down from their joints. */
const sleeve = (ink: Ink, long: number, widths: readonly number[]): string =>
  ink.soft(limbPath(long, widths), {
    fill: ink.linear(-13, 0, 13, 0, [TERRY.shade, TERRY.base, TERRY.light, TERRY.base, TERRY.shade]),
    edge: { colour: TERRY.deep, width: 4.4, blur: 1.5, opacity: .62, drop: 0 },
  });
/**
 * The length follows `LIMB`, so the sleeve keeps in step with the arm it is worn on.
 */
const upperSleeve = (ink: Ink): string => sleeve(ink, LIMB.upper - 7, [11, 12.6, 12]);
/**
 * Only the sleeve is faded near its joint, where it has to blend into the upper one. The cuff is
 * added outside the fade and stays solid; it reaches from 8 above the end of the limb to 2.5 below
 * it.
 */
const lowerSleeve = (ink: Ink): string =>
  ink.faded([-13, -1], sleeve(ink, LIMB.lower - 10, [11.4, 11.8, 11])) +
  solid(ink, box(-12, LIMB.lower - 8, 24, 10.5, 4.4), TRIM, { edgeWidth: 4 });

// The sleeve is drawn with its joint at the origin, so the shoulder's position is passed along to
// `cut`. The lower sleeve does the same with the elbow.
cut(upperSleeve, { _333: { at: placed('barm', '_333') }, _335: { at: placed('barmcopy3', '_335') } }, { x: SHOULDER[0], y: SHOULDER[1] });
// With equal widths of 8 the limb becomes a plain capsule, 16 wide and 24 + 2 * 8 = 40 high, in
// the default skin tone.
cut((ink) => limb(ink, 'arm', [0, -12], [0, 12], [8, 8, 8]), { _331: { at: placed('barmcopy3', '_331') } });
cut(
  lowerSleeve,
  { _332: { at: placed('bhand1', '_332') }, _342: { at: placed('bhand1copy2', '_342') }, _344: { at: placed('bhand1copy', '_344') } },
  { x: ELBOW[0], y: ELBOW[1] },
);

/** It clings to her head, and the fringe has stuck together between these partings. */
const PARTINGS: readonly Point[] = [[46, -108], [18, -120], [-12, -124], [-42, -122], [-68, -112]];
/**
 * Paired with `PARTINGS` by index: each tip ends the lock that begins at the parting of the same
 * index. Both lists must stay equally long and run from right to left.
 */
const FRINGE_TIPS: readonly Point[] = [[34, -90], [2, -96], [-30, -84], [-56, -97], [-79, -90]];
/**
 * Partings and shine both spread from this point.
 */
const CROWN: Point = [-16, -187];
/** Back to front: each lock's line and width. */
const DRIPPING: readonly (readonly [line: readonly Point[], width: number])[] = [
  [[[-80, -124], [-95, -92], [-100, -58], [-97, -34], [-103, -10]], 12],
  [[[-81, -118], [-88, -80], [-90, -46], [-94, -18], [-88, 6], [-93, 24]], 16],
  [[[72, -90], [78, -40], [68, -4], [72, 16], [65, 32]], 24],
  [[[92, -124], [106, -84], [106, -50], [116, -20], [114, 4], [121, 16]], 18],
  [[[86, -122], [96, -80], [99, -36], [95, -4], [102, 18], [97, 38]], 22],
  [[[76, -120], [82, -84], [80, -52], [86, -24], [80, 2], [84, 22]], 20],
];

function wetHair(ink: Ink): string {
  // Each parting yields three points: the notch, a point a little off the middle, and the tip. For
  // the first, [46, -108] and [34, -90] give [41, -96] between them. The `!` silences the type
  // check only; a parting without its tip would still fail when it is unpacked here.
  const fringe = PARTINGS.flatMap(([x, y], index): Point[] => {
    const [tipX, tipY] = FRINGE_TIPS[index]!;
    return [[x, y, 'c'], [(x + tipX) / 2 + 1, (y + tipY) / 2 + 3], [tipX, tipY, 'c']];
  });
  // The outline goes over the top to the right, down that side, back along the fringe and up the
  // left side. The fringe points fit in only because they too run from right to left.
  const cap = smooth([
    ...[[-20, -184], [18, -186], [60, -176], [92, -146], [104, -104], [102, -62], [88, -44], [72, -50]] as const,
    [63, -26, 'c'],
    [58, -70],
    ...fringe,
    [-82, -102, 'c'],
    [-87, -66, 'c'],
    ...[[-91, -96], [-89, -122], [-78, -151], [-53, -175]] as const,
  ]);
  // Two more partings than the fringe has, for the hair at the side. Each line bends toward the
  // crown at y -154 and runs 3 past its notch: x 46 goes through 34.8 and ends at y -105.
  const partings = [...PARTINGS, [66, -56], [88, -60]].map(([x, y]) => strand([CROWN, [x * .8 - 2, -154], [x, y + 3]], 4.6, WET.deep, .7));
  const shine = gloss(
    CROWN,
    [[-66, -142, 26], [-50, -150, 28, .7], [-24, -152, 32], [4, -150, 34], [32, -148, 30, .7], [60, -140, 34]],
    '#fff',
    4,
  );
  const locks = DRIPPING.map(([line, width]) => wavy(ink, WET, line, width)).join('');
  // The same locks are used twice: whole behind the cap, then once more over it with a fade
  // between y -96 and -62. That way they seem to grow out of the cap instead of being cut off at
  // its edge.
  return locks +
    lock(ink, WET, cap, { top: -184, bottom: -40, edgeWidth: 7, edgeBlur: 2.6, edgeOpacity: .5 }) +
    ink.inside(cap, ink.glow(14, -150, 66, 26, WET.gloss, .26) + ink.blurred(partings.join(''), .7) + shine) +
    ink.faded([-96, -62], locks);
}
cut(wetHair, { _338: { at: [ROBED.parts.hair, ...placed('bhair04', '_338')] } });

/** The rim at her lips, which are at the origin. The milk is not in the picture: it sinks. */
function tippedGlass(ink: Ink): string {
  // The glass narrows from 42 at the rim to 30 at the bottom, both centred on x -7, where the
  // heart sits too.
  const wall = rounded([[-28, -1, 2], [14, -1, 2], [8, 45], [-22, 45]], 6);
  // The third number is the opacity. It falls to 0 at .6, so whatever is behind the glass shows
  // through, while the edges stay visible.
  const clear = ink.linear(-28, 0, 14, 0, [[0, '#a9c8f4', .75], [.25, '#ffffff', .1], [.6, '#e6f0ff', 0], [1, '#8fb2ea', .7]]);
  // The turn is about the origin, so the rim stays at her lips whatever the value of `TIPPED`.
  return group(
    ink.soft(wall, { fill: clear, edge: { colour: '#3f72d0', width: 4.4, blur: 1.2, opacity: .9, drop: -1 } }) +
      even([[-27, 0], [-7, 3], [13, 0]], 2.6, '#6f9be6', { opacity: .9 }) +
      even([[-22, 8], [-20, 22], [-18, 36]], 2.6, '#fff', { opacity: .8 }) +
      shape(heart(-7, 27, 6), BRIGHT.pink.base, .9),
    `rotate(${TIPPED})`,
  );
}
cut(tippedGlass, { _341: { at: placed('newa0421', '_341') } });
/**
 * The hands take place and turn from the module that also gives the tilt, so they are not to be
 * shifted here by eye.
 */
const { Near: near, Far: far } = AT_GLASS;
// The near hand is mirrored and has the default size of .98; the far one below is not mirrored
// and, at .92, a little smaller.
cut((ink) => handIn(ink, 'relaxed', 'hand', [near.x, near.y], { turn: near.turn, side: -1 }), { _339: { at: placed('newa0421', '_339') } });
cut((ink) => handIn(ink, 'relaxed', 'hand', [far.x, far.y], { turn: far.turn, size: .92 }), { _340: { at: placed('newa0421', '_340') } });
