/** Layla, the kangaroo. */
import { LAYLA_FACE } from '../../src/levels/level4/layla/face.ts';
import { LAYLA_BOXES } from '../../src/levels/level4/layla/rig.ts';
import { ellipse, lens, type Point, smooth, taper } from '../kit/curves.ts';
import { IRIS } from '../kit/eyes.ts';
import { HAIR } from '../kit/hair.ts';
import { face34, nose, plate } from '../kit/heads.ts';
import { type Cloth, group, type Ink, place } from '../kit/ink.ts';
import { SKIN } from '../kit/skin.ts';
import { even, shape } from '../kit/solid.ts';
import { hoodEye, link, strands, suit, torsoIn, torsoTurned } from './costumes.ts';
import { drawIrisAndBrow, drawParts } from './faces.ts';
import { joey } from './joey.ts';

const skin = SKIN.deep;
const hair = HAIR.curl;
const FUR: Cloth = { light: '#ffd596', base: '#f3ae5c', shade: '#dc8a38', deep: '#9c5417' };
const CREAM: Cloth = { light: '#fffaf0', base: '#fff0d8', shade: '#f7d9ae', deep: '#c98f52' };

/**
 * The radius is also the scale: `curls` draws its ringlet for a radius of 10 and multiplies it by
 * radius / 10.
 */
type Curl = readonly [x: number, y: number, radius: number];

/** One soft mass, each ringlet told by a light curl and a gleam. */
function curls(ink: Ink, all: readonly Curl[]): string {
  // The width swells and thins as a sine: about .75 at the start, 3 near the middle and .56 at the
  // end. The offset of .08 keeps the ends from closing to nothing.
  const ringlet = taper(
    [[5, 4.2], [7.4, -1], [3, -6.6], [-3.6, -5.6], [-5.2, -.2], [-1, 2.2]],
    (along) => 3 * Math.sin(Math.PI * (.08 + along * .86)),
  );
  const gleam = taper([[6.2, -3], [2.6, -6.6], [-2.6, -6]], lens(1.5), 12);
  const light = shape(ringlet, hair.light, .85) + shape(gleam, hair.gloss, .8);
  // One gradient, laid out over the whole head, serves every circle. The circles therefore have to
  // be drawn at their real x and y; moved there by `place`, each would carry its own piece of the
  // gradient along and the mass would fall apart into balls.
  const fill = ink.linear(0, -120, 0, 60, [hair.base, hair.dark]);
  // All circles come first and all ringlets after them, so that no circle hides a neighbour's
  // ringlet. Even places in the list are mirrored: [92, -22, 17] at index 0 is scaled by -1.7 and
  // 1.7, the next by 1.8 and 1.8.
  return all.map(([x, y, radius]) => shape(ellipse(x, y, radius), fill)).join('') +
    all.map(([x, y, radius], i) => group(light, place(x, y, 0, (i % 2 ? radius : -radius) / 10, radius / 10))).join('');
}

const NEAR_PUFF: Curl[] = [
  [92, -22, 17],
  [78, -2, 18],
  [104, -4, 16],
  [62, 20, 16],
  [92, 16, 17],
  [110, 16, 13],
  [76, 34, 15],
  [100, 34, 13],
];
const FAR_PUFF: Curl[] = [[-62, 14, 15], [-80, 2, 13], [-72, 24, 14], [-88, 18, 11], [-56, 28, 12], [-80, 36, 11]];
const TEMPLES: Curl[] = [[-84, -92, 11], [-88, -76, 8], [80, -64, 13], [84, -42, 12], [78, -22, 11], [84, -4, 10], [72, -84, 13]];
/**
 * The order sets the way each ringlet turns. Behind the seven of TEMPLES these take indices 7 to
 * 13, so -70, -50 and -29 stay as drawn while 59 and 41 are mirrored. Adding one curl to TEMPLES
 * would turn them all round.
 */
const FOREHEAD: Curl[] = [[-70, -106, 12], [59, -99, 14], [-50, -111, 13], [41, -109, 13], [-29, -110, 13], [-8, -113, 13], [17, -112, 13]];

/**
 * From her left temple in the picture over the brow and down the right side. Hood, trim and
 * hairline all follow it. `hood` repeats its first and last points as corners, so those have to be
 * changed in both places.
 */
const HOOD_RIM: Point[] = [[-87, -100], [-54, -120], [-16, -126], [26, -124], [58, -112], [78, -88], [86, -58], [82, -26]];

function ear(ink: Ink): string {
  // The ear stands on its origin and reaches 10 below it, which leaves some of its root to be
  // covered where it joins the hood.
  const outline = smooth([[-12, 10], [-22, -24], [-19, -60], [-1, -86], [17, -62], [22, -26], [13, 10]]);
  const lining = smooth([[-5, 2], [-13, -26], [-11, -54], [-1, -71], [10, -55], [13, -26], [6, 2]]);
  return ink.soft(outline, {
    fill: ink.linear(-16, 0, 16, 0, [FUR.base, FUR.light, FUR.shade]),
    edge: { colour: FUR.deep, width: 7, blur: 2.8, opacity: .5 },
  }) +
    ink.soft(lining, {
      fill: ink.linear(0, -56, 0, 2, ['#ffd9c9', '#f7a58c']),
      edge: { colour: '#c9694f', width: 5, blur: 2, opacity: .4 },
    });
}

function muzzle(ink: Ink): string {
  // Drawn in the hood's own coordinates, because `hood` passes it on as part of what lies within
  // its outline.
  const outline = smooth([[-64, -128], [-50, -148], [-30, -154], [-10, -148], [4, -130], [0, -112], [-30, -108], [-60, -110]]);
  const tip = smooth([[-45, -144], [-32, -148], [-19, -144], [-17, -137], [-26, -130], [-32, -128], [-39, -130], [-47, -137]]);
  const gleam = `<ellipse cx="-34" cy="-143" rx="6" ry="2.4" fill="#fff" opacity=".55"/>`;
  return ink.soft(outline, {
    fill: ink.linear(0, -150, 0, -110, [CREAM.light, CREAM.base]),
    edge: { colour: CREAM.deep, width: 5, blur: 2.4, opacity: .4 },
  }) +
    ink.soft(tip, {
      fill: ink.linear(0, -148, 0, -128, ['#8a5a48', '#4c2a22']),
      edge: { colour: '#2c1410', width: 4, blur: 1.6, opacity: .5 },
    }, gleam);
}

function hood(ink: Ink): string {
  const crown: Point[] = [[-94, -122], [-82, -156], [-50, -181], [-10, -190], [36, -188], [76, -173], [103, -142], [112, -98], [109, -54]];
  // Over the crown from left to right, then back along the rim. The rim's two ends already stand
  // here as corners, so `slice` drops them; it also makes a copy, without which `reverse` would
  // turn HOOD_RIM itself round for its other users.
  const outline = smooth([[-87, -100, 'c'], ...crown, [99, -24], [82, -26, 'c'], ...HOOD_RIM.slice(1, -1).reverse()]);
  const look = {
    fill: ink.linear(0, -190, 0, -30, [FUR.light, FUR.base, FUR.shade]),
    edge: { colour: FUR.deep, width: 11, blur: 4.6, opacity: .5 },
  };
  // The trim is 2 at its ends and 5.6 from one eighth to seven eighths of its length. At .05 it is
  // 2 + 3.6 * .4 = 3.44.
  const trim = taper(HOOD_RIM, (along) => 2 + 3.6 * Math.min(1, along * 8, (1 - along) * 8), 40);
  // The trim comes after the muzzle, whose lower edge hangs past the rim, and so runs unbroken
  // across it.
  return ink.soft(outline, look, ink.glow(20, -166, 56, 20, '#fff2d6', .6) + muzzle(ink)) + shape(trim, CREAM.base) +
    hoodEye(-71, -151, .9) + hoodEye(16, -157, 1.15) +
    ink.glow(36, -138, 15, 9, '#ff7f86', .6);
}

function head(ink: Ink): string {
  const underCurls = smooth([[-91, -98], [-50, -102], [0, -102], [50, -98], [76, -70], [80, -100], [20, -130], [-60, -130]]);
  // A band of plain hair, a little inside the rim and 5 below it: [-87, -100] becomes [-84.39,
  // -95]. It closes the gaps that would otherwise show skin between the curls and the hood.
  const hairline = taper(HOOD_RIM.map(([x, y]): Point => [x * .97, y + 5]), () => 15, 30);
  // On her dark skin, mouth and cheeks need a little more light.
  const glow = ink.glow(-24, -8, 44, 26, skin.light, .7) + ink.glow(30, -14, 20, 13, '#f0705e', .4) +
    ink.glow(-70, -15, 12, 11, '#f0705e', .4);
  // From back to front: the glow has to lie on the skin but under the nose, and the hood comes
  // last to cover the upper edge of hairline and curls. Her own eyes and mouth are not drawn here.
  return plate(ink, skin, smooth(face34), underCurls, { lightX: -22, blushes: [[-70, -15, 17], [28, -14, 23]] }) + glow +
    nose(ink, skin, -33, -23) +
    shape(hairline, hair.base) + curls(ink, [...TEMPLES, ...FOREHEAD]) + hood(ink);
}

/** The inside of the pouch shows above its rim. */
function body(ink: Ink): string {
  const belly = smooth([[-26, 46], [-6, 44], [9, 64], [17, 98], [13, 132], [-10, 150], [-38, 144], [-50, 118], [-47, 84], [-39, 58]]);
  // Its corners at [-49, 107] and [17, 105] are those of `pouch`, and it reaches down to 122,
  // below the pouch's lip at 114. Move one without the other and a gap opens between them.
  const inside = smooth([[-49, 107, 'c'], [-32, 101], [-4, 100], [17, 105, 'c'], [-16, 122]]);
  const front = ink.soft(belly, {
    fill: ink.linear(0, 50, 0, 150, [CREAM.light, CREAM.base, CREAM.shade]),
    edge: { colour: CREAM.deep, width: 6, blur: 3, opacity: .35 },
  }) +
    shape(inside, ink.linear(0, 100, 0, 114, [CREAM.deep, FUR.deep])) + ink.glow(-16, 146, 38, 13, FUR.deep, .6) +
    ink.glow(-8, 28, 44, 16, FUR.deep, .5);
  // It goes beneath the torso, which covers its lower part.
  const neck = shape(ellipse(-3, 26, 23, 17), ink.linear(0, 14, 0, 34, [FUR.deep, FUR.shade]));
  // The shared turned torso is made 8% wider and 1% taller for her; the belly and pouch are not
  // scaled with it.
  return neck + torsoIn(ink, FUR, smooth(torsoTurned.map(([x, y]): Point => [x * 1.08, y * 1.01])), front);
}

function pouch(ink: Ink): string {
  // The same four points as the upper edge of the outline below, so that the cream border sits
  // right on it. The pouch is a part apart from `body`, which lets something be put between the
  // two.
  const rim: Point[] = [[-49, 107], [-32, 114], [-4, 114], [17, 105]];
  const outline = smooth([[-49, 107, 'c'], [-32, 114], [-4, 114], [17, 105, 'c'], [17, 130], [6, 148], [-16, 154], [-38, 148], [-49, 130]]);
  return ink.soft(outline, {
    fill: ink.linear(0, 104, 0, 154, [FUR.light, FUR.base]),
    edge: { colour: FUR.deep, width: 7, blur: 2.8, opacity: .45 },
  }) +
    even(rim, 4.6, CREAM.light) + strands([[[-45, 115], [-31, 121], [-4, 121], [13, 113]]], 1.6, FUR.deep, .45);
}

const tail = (ink: Ink): string =>
  ink.soft(taper([[26, 126], [54, 154], [72, 188], [94, 208], [119, 206]], (along) => 38 * (1 - along) ** .8 + 9, 30), {
    fill: ink.linear(20, 110, 110, 210, [FUR.base, FUR.shade]),
    edge: { colour: FUR.deep, width: 10, blur: 4, opacity: .5 },
  });

/** A round haunch and a long foot, its hip at the origin. */
function leg(ink: Ink): string {
  // The ankle is at the origin, the toes point to the left.
  const foot = smooth([[-10, -8], [0, -11], [11, -7], [14, 4], [14, 14], [8, 19.6], [-12, 21], [-32, 20], [-39, 13], [-32, 5], [-16, 1]]);
  const toes = strands([[[-36, 11], [-31, 12.6], [-26, 11]], [[-34, 17], [-29, 17.6], [-24, 16]]], 2.2, FUR.deep, .55);
  const slipper = ink.soft(foot, {
    fill: ink.oval(-6, 2, 28, 20, [FUR.light, FUR.base, FUR.shade]),
    edge: { colour: FUR.deep, width: 6, blur: 2.4, opacity: .5 },
  }, toes);
  // The foot's upper edge fades out over the end of the leg: set at 82, its fade runs from 72 to
  // 84, around the leg's length of 80, so no seam shows at the ankle.
  return suit(ink, FUR, 'leg', { long: 80, widths: [22, 24, 21, 15, 12] }) +
    group(ink.faded([-10, 2], slipper), place(0, 82));
}

const SLEEVE: Cloth = { light: '#fbc27a', base: '#efa452', shade: '#dc8a3c', deep: '#ad6220' };
/**
 * It ends with the 12.4 the forearm begins with, so that the elbow has no step.
 */
const upperArm = (ink: Ink): string => link(ink, SLEEVE, 35, [13.4, 12.4]);
const forearm = (ink: Ink): string => link(ink, SLEEVE, 30, [12.4, 10]);

/** Darker than her suit, so that her paws are seen before it. */
const MITTEN: Cloth = { light: '#d98f4e', base: '#bd6c30', shade: '#a05622', deep: '#6f3612' };

/** A mitten, its wrist at the origin and its thumb on the right. */
function paw(ink: Ink, { wide = 1, pads = false } = {}): string {
  const outline = smooth([[-8, -6], [0, -8], [8, -6], [12, 3], [11.6, 12], [6, 19], [-6, 19], [-11.6, 12], [-12, 3]]);
  const look = {
    fill: ink.oval(-2, 4, 15, 16, [MITTEN.light, MITTEN.base, MITTEN.shade]),
    edge: { colour: MITTEN.deep, width: 5, blur: 1.8, opacity: .7, drop: -1.4 },
  };
  // With pads we see the palm, one large pad and three small ones; without them the back, with two
  // lines that part the fingers.
  const marks = pads
    ? [ellipse(0, 5, 5.6, 4.8), ellipse(-6.2, 12, 2.5), ellipse(0, 14.4, 2.6), ellipse(6.2, 12, 2.5)]
      .map((pad) => shape(pad, '#ffc4b4')).join('')
    : strands([-3.8, 3.8].map((x): Point[] => [[x, 10], [x * 1.05, 14], [x * 1.1, 20]]), 2, MITTEN.deep, .7);
  // Drawn before the mitten, which hides its root. Only its place follows `wide`, 11 * .85 = 9.35,
  // so a narrow paw keeps a thumb of full size.
  const thumb = group(
    ink.soft(ellipse(0, 0, 4.4, 6.4), { ...look, fill: MITTEN.base, edge: { ...look.edge, width: 3, blur: 1.2 } }),
    place(11 * wide, 5, -26),
  );
  // The wrist fades out, so that the paw grows out of the sleeve without an edge.
  return ink.faded([-7, 1], thumb + group(ink.soft(outline, look, marks), place(0, 0, 0, wide, 1)));
}

drawParts(LAYLA_BOXES, {
  _382_1: head,
  // The single curl low on the near side is index 8, which makes the far puff start at an odd
  // index, with an unmirrored ringlet.
  _383: (ink) => curls(ink, [...NEAR_PUFF, [86, 46, 12], ...FAR_PUFF]),
  DGDRT: body,
  _386: pouch,
  _385: tail,
  _389: leg,
  _387: upperArm,
  _395_: ear,
  _393: forearm,
  _388: paw,
  _394_: (ink) => paw(ink, { wide: .85 }),
  _399_: (ink) => paw(ink, { pads: true }),
  _398_: joey,
});
// Her eyes are kept out of `head` and drawn against a table of their own.
drawIrisAndBrow(LAYLA_FACE, { iris: IRIS.amber, brow: '#1d0f0c' }, 4.4);
