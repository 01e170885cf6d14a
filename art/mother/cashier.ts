/** The cashier, down to her hips. Drawn in the measure of her bodies. */
import '../../src/levels/level1/cashier/index.ts';
import { cashier, EYE_LEFT, EYE_RIGHT, SIZE } from '../../src/levels/level1/cashier/figure.ts';
import { flip, type Point, smooth, symmetric, taper } from '../kit/curves.ts';
import { cut } from '../kit/cut.ts';
import { brow, IRIS } from '../kit/eyes.ts';
import { HAIR, lock, strand } from '../kit/hair.ts';
import { ear, plate } from '../kit/heads.ts';
import { group, type Ink, part, place } from '../kit/ink.ts';
import { skinPiece } from '../kit/limbs.ts';
import { mouth } from '../kit/mouth.ts';
import { placed } from '../kit/placed.ts';
import { SKIN } from '../kit/skin.ts';
import { dot, even } from '../kit/solid.ts';
import type { PictureId } from '../list.ts';
import { grownUpEye } from './eye.ts';
import { drawHand, HANDS } from './hands.ts';
import { FACE } from './look.ts';

/**
 * The spread makes a fresh object, so the new lip colour stays with the cashier and the shared tan
 * in `SKIN` keeps its own.
 */
const skin = { ...SKIN.tan, lip: '#d2454d' };
const hair = HAIR.curl;
const TEAL = { light: '#7ff0dd', base: '#2fc8b6', shade: '#159a97', deep: '#0a6169' };
const TAPE = ['#ffe27a', '#ffc93f'];
/**
 * The joint of the head is the origin of the whole drawing: `arm` subtracts it from the other
 * joints and `cashierFigure` adds it back at the end. Moving it in one place only would pull the
 * arms off the body.
 */
const MOUTH = cashier.parts.head;

/**
 * Half an outline, from the midline down the outer edge to y -22 and back up along the brow to the
 * midline. At x 0 the hair is 37 deep, from -137 to -100. `head` uses it for the plate, the front
 * hair and the bounds of the shine, so all three change together.
 */
const HAIRLINE = symmetric([
  [0, -137],
  [34, -131],
  [60, -109],
  [71, -78],
  [71, -56],
  [67, -40],
  [60, -22, 'c'],
  [58.5, -46],
  [53, -71],
  [40, -88],
  [20, -97],
  [0, -100],
]);

/**
 * Each row runs left to right over the knot. `knot` draws it twice, dark and then glossy, the
 * gloss shifted up: the first row begins dark at (-27, -172) and glossy at (-22, -177).
 */
const COILS: readonly Point[][] = [
  [[-27, -172], [-4, -190], [24, -180]],
  [[-31, -158], [-4, -176], [30, -164]],
  [[-28, -145], [-2, -160], [28, -148]],
];

/** Swept up into a knot, with a scarf round it. */
function knot(ink: Ink): string {
  // The scarf comes after the knot and covers its foot. It reaches down to y -127, but `head`
  // paints the knot first, so the hair that starts at -134 overlaps the scarf's lower edge and
  // seems to hold it.
  return ink.soft(
    symmetric([[0, -197], [22, -192], [34, -173], [31, -151], [14, -136], [0, -134]]),
    { fill: ink.radial(-8, -178, 46, [hair.light, hair.base, hair.dark]), edge: { colour: hair.deep, width: 9, blur: 3.6, opacity: .5 } },
    COILS.map(([[x0, y0], [x1, y1], [x2, y2]]) =>
      strand([[x0, y0], [x1, y1], [x2, y2]], 3, hair.deep, .5) +
      strand([[x0 + 5, y0 - 5], [x1, y1 - 4], [x2 - 8, y2 - 6]], 3, hair.gloss, .5)
    ).join(''),
  ) +
    ink.soft(smooth([[-24, -144], [0, -139], [24, -144], [26, -133], [0, -127], [-26, -133]]), {
      fill: ink.linear(-24, 0, 24, 0, ['#ff8a5c', '#ffb27a', '#f2663f']),
      edge: { colour: '#b53b22', width: 3, blur: 1.2, opacity: .5 },
    });
}

function head(ink: Ink): string {
  // The partings fan out from near the middle: for x -46 one goes from (-9.2, -136) through
  // (-32.2, -122) to (-46, -86). The middle one ends at y -99, just past the hair's edge at -100,
  // which is why `head` puts the shine inside `HAIRLINE`.
  const shine = ink.glow(-24, -116, 34, 12, hair.gloss, .5) +
    [[-46, -92], [-24, -102], [0, -105], [24, -102], [46, -92]].map(([x, y]) =>
      strand([[x * .2, -136], [x * .7, -122], [x, y + 6]], 2.6, hair.deep, .6)
    ).join('') +
    [[-36, -112, -34], [-12, -121, -10], [12, -121, 10], [36, -112, 34]].map(([x, y, turn]) =>
      `<ellipse cx="${x}" cy="${y}" rx="9" ry="2" transform="rotate(${turn} ${x} ${y})" fill="${hair.gloss}" opacity=".6"/>`
    ).join('');
  const ring = (x: number): string =>
    `<circle cx="${x}" cy="-4" r="6.6" fill="none" stroke="${ink.linear(0, -11, 0, 3, ['#fff0a8', '#e09a2a'])}" stroke-width="2.8"/>`;
  // Painted from back to front: knot, back hair, ears, face, front hair, shine. The rings come
  // last, at x -66 and 66, or the hair would cover them.
  return part(
    'head',
    knot(ink) +
      lock(ink, hair, symmetric([[0, -134], [36, -128], [61, -106], [71, -74], [68, -46], [54, -24], [30, -10], [0, -6]]), {
        edgeWidth: 10,
        edgeBlur: 4,
        edgeOpacity: .5,
      }) +
      ear(ink, skin, 'ear-left', { x: -60, y: -30, side: 1, size: .82 }) +
      ear(ink, skin, 'ear-right', { x: 60, y: -30, side: -1, size: .82 }) +
      plate(ink, skin, FACE, HAIRLINE, { lightX: -2, blushes: [[-42, -16, 15], [42, -16, 15]], blushOpacity: .42 }) +
      lock(ink, hair, HAIRLINE, { top: -137, bottom: -20, edgeWidth: 8, edgeBlur: 3, edgeOpacity: .5 }) + ink.inside(HAIRLINE, shine) +
      ring(-66) + ring(66),
  );
}

function torso(ink: Ink): string {
  const neck = ink.soft(symmetric([[0, 4], [12, 6], [12.4, 34], [17, 49], [40, 60], [34, 84], [0, 92]]), {
    fill: ink.linear(0, 26, 0, 76, [skin.shade, skin.base, skin.light]),
    edge: { colour: skin.deep, width: 7, blur: 2.6, opacity: .36 },
  }, `<ellipse cx="0" cy="28" rx="20" ry="14" fill="${skin.deep}" opacity=".5" filter="${ink.blur(4)}"/>`);
  // The hem at y 230 reaches 14 below the top of the hips at 216. The hips are painted before the
  // torso, so the blouse hides the join.
  const blouse = symmetric([
    [0, 92, 'c'],
    [12, 76],
    [20, 58],
    [38, 57],
    [51, 68],
    [50, 98],
    [46, 128],
    [40, 162],
    [44, 196],
    [50, 226],
    [0, 230],
  ]);
  // `side` is -1 or 1 and mirrors one shape. Its inner corner sits at x .5, which leaves a narrow
  // gap between the two lapels at the seam.
  const lapel = (side: number): string =>
    ink.soft(smooth(flip([[.5, 95, 'c'], [9, 78], [18, 57], [27, 57], [33, 69], [28, 81], [14, 89]], side)), {
      fill: ink.linear(0, 56, 0, 94, ['#fff', '#e9fbf8']),
      edge: { colour: TEAL.shade, width: 4, blur: 1.6, opacity: .5 },
    });
  // The width function ignores its argument, so the tape stays equally wide along its whole bend.
  const tape = (points: readonly Point[]): string =>
    ink.soft(taper(points, () => 8, 24), {
      fill: ink.linear(0, 58, 0, 150, TAPE),
      edge: { colour: '#c98a1c', width: 2.4, blur: 1, opacity: .5 },
    });
  // The left ticks step right by .6 to follow the tape as it swings inward: the first starts at x
  // -33, the sixth at -30. The right tape ends at y 134, so the check on 130 leaves out its tick
  // at 136, which would hang below the end.
  const marks = [76, 88, 100, 112, 124, 136].map((y, i) =>
    `<path d="M${-33 + i * .6} ${y}h5${y < 130 ? `M28.6 ${y}h4.6` : ''}" stroke="#a8691a" stroke-width="1.5" stroke-linecap="round"/>`
  ).join('');
  // Seam and buttons go in as the blouse's inner drawing. Lapels, tapes and ticks are laid on
  // afterwards, in that order, so the tape crosses the lapels and the ticks stay readable on it.
  return part(
    'torso',
    neck +
      ink.soft(
        blouse,
        {
          fill: ink.linear(0, 56, 0, 226, [TEAL.light, TEAL.base, TEAL.shade]),
          edge: { colour: TEAL.deep, width: 10, blur: 4, opacity: .5 },
        },
        ink.glow(-18, 112, 20, 24, '#d6fff7', .5) + ink.glow(18, 112, 20, 24, '#d6fff7', .4) +
          even([[0, 94], [.6, 150], [0, 226]], 1.8, TEAL.deep, { opacity: .45, steps: 12 }) +
          [112, 136, 160, 184].map((y) => dot(0, y, 2.8, '#fff')).join(''),
      ) +
      lapel(-1) + lapel(1) + tape([[-24, 58], [-32, 84], [-30, 120], [-27, 150]]) + tape([[24, 58], [32, 84], [31, 112], [30, 134]]) +
      marks,
  );
}

const hips = (ink: Ink): string =>
  part(
    'hips',
    ink.soft(smooth([[-50, 216], [50, 216], [60, 250], [58, 276], [-58, 276], [-60, 250]]), {
      fill: ink.linear(0, 216, 0, 276, ['#6a5bb8', '#4c4096']),
      edge: { colour: '#2c2462', width: 9, blur: 4, opacity: .5 },
    }),
  );

/** A limb from one joint to the next, as the table of joints has it. */
function arm(ink: Ink, side: 'card' | 'free'): string {
  // The keys are built from `side`: 'card' reads `cardArm`, `cardForearm` and `cardHand`. The
  // table of joints must keep these names for both arms.
  const [upper, lower, hand] = [cashier.parts[`${side}Arm`], cashier.parts[`${side}Forearm`], cashier.parts[`${side}Hand`]];
  const sleeve = smooth([[-14, -10], [0, -16], [14, -10], [18, 12], [18, 40], [9, 45], [0, 44], [-9, 45], [-18, 40], [-18, 12]]);
  // Undoes the placing in `cashierFigure`: that multiplies by `SIZE` and adds `MOUTH`, so a joint
  // lands exactly where the table has it. Joints need both x and y; a missing one would give NaN.
  // This `at` hides the one further down that places pictures.
  const at = (joint: { x?: number; y?: number; turn?: number }): string =>
    place((joint.x! - MOUTH.x) / SIZE, (joint.y! - MOUTH.y) / SIZE, joint.turn);
  // The three pieces are siblings, each set on its own joint, so each can be cut out alone. Upper
  // arm and forearm share the half width 10.6 at the elbow. The hand's offset is 8 / `SIZE`, which
  // becomes 8 again once the figure is scaled, and the negative width mirrors the free hand.
  return part(
    `${side}-arm`,
    skinPiece(ink, skin, `${side}-arm-skin`, { long: 82, widths: [13, 12.6, 11.4, 10.6] }) +
      ink.soft(
        sleeve,
        {
          fill: ink.linear(-17, 0, 17, 0, [TEAL.shade, TEAL.base, TEAL.light, TEAL.base, TEAL.shade]),
          edge: { colour: TEAL.deep, width: 8, blur: 3, opacity: .5 },
        },
        even([[-19, 40], [0, 43], [19, 40]], 3.6, '#fff', { steps: 12 }),
      ),
    at(upper),
  ) +
    part(`${side}-forearm`, skinPiece(ink, skin, `${side}-forearm-skin`, { long: 62.5, widths: [10.6, 11, 9.2, 7.4] }), at(lower)) +
    group(drawHand(ink, `${side}-hand`, skin, HANDS.flat, place(8 / SIZE, 0, 90, side === 'card' ? 1.2 : -1.2, 1.2)), at(hand));
}

/**
 * The order sets the depth: the card arm lies behind hips and torso, the free arm before them, and
 * the head covers the top of the neck.
 */
const cashierFigure = (ink: Ink): string =>
  group(arm(ink, 'card') + hips(ink) + torso(ink) + arm(ink, 'free') + head(ink), place(MOUTH.x, MOUTH.y, 0, SIZE));

/**
 * Drawn outside `cashierFigure`, so it has to bring in `SIZE` itself.
 */
const smile = (ink: Ink): string => mouth(ink, 'warm', { size: .92 * SIZE, skin });

const at = (id: PictureId) => placed('doc_normal', id);
// The names under `show` must match those given to `part` in the drawing.
cut(cashierFigure, {
  _143: { show: ['head'], at: at('_143'), size: [172, 262] },
  _145: { show: ['torso'], at: at('_145'), size: [124, 266] },
  _155: { show: ['hips'], at: at('_155'), size: [148, 90] },
  _147: { show: ['card-arm'], at: at('_147'), size: [46, 128] },
  _146: { show: ['free-arm'], at: at('_146'), size: [46, 128] },
  _150: { show: ['card-forearm'], at: at('_150'), size: [30, 96] },
  _148: { show: ['free-forearm'], at: at('_148'), size: [30, 96] },
  _151: { show: ['card-hand'], at: at('_151') },
  _149: { show: ['free-hand'], at: at('_149'), size: [60, 46] },
});

const eyes = (ink: Ink): string =>
  grownUpEye(ink, { iris: IRIS.hazel, lash: '#23130f', shade: '#38c9b4', skin }) +
  brow('brow', [-3, -28], 1, { colour: '#3a211a', wide: 12, thick: 2.6, arch: 2.6, turn: -6 });
const inEye = (id: PictureId) => placed('doc_01_eyeleftside', id);
// The socket's shade is shown together with each of the three lids, so it stays the same whichever
// lid is up. The iris has a picture of its own and is missing from the open one.
cut(eyes, {
  _156: { show: ['socket', 'open'], at: inEye('_156'), size: [108, 86] },
  _157: { show: ['socket', 'half'], at: inEye('_157'), size: [108, 86] },
  _158: { show: ['socket', 'closed'], at: inEye('_158'), size: [108, 86] },
  _159: { show: ['iris'], at: inEye('_159') },
  _161: { show: ['brow'], at: inEye('_161'), size: [62, 20] },
}, EYE_LEFT);
// The right brow comes from the same drawing as the left, set against the other eye.
cut(eyes, { _160: { show: ['brow'], at: placed('doc_01_eyeRightside', '_160'), size: [62, 20] } }, EYE_RIGHT);

cut(smile, { _144: { at: placed('doc_01_lips', '_144'), size: [64, 40] } });
// Offset and scale repeat those of the hands in `arm`, but with `SIZE` multiplied in, since no
// figure surrounds this one. `HANDS.flat` has no `behind`, and only then does `drawHand` make a
// part named `thumb`.
cut((ink) => drawHand(ink, 'hand', skin, HANDS.flat, place(8, 0, 90, 1.2 * SIZE)), {
  _162: { show: ['thumb'], at: placed('ghand', '_162'), size: [89, 44] },
});
