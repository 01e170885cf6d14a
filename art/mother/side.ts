/** Pimsy's mother, turned a little to the picture's right. Drawn in the measure of her bodies, joint by joint. */
import '../../src/levels/level1/mother-home/index.ts';
import { FOREARM, UPPER_ARM } from '../../src/characters/mother/arms.ts';
import { mother } from '../../src/characters/mother/side.ts';
import { type Point, smooth } from '../kit/curves.ts';
import { cut } from '../kit/cut.ts';
import { gloss, lock } from '../kit/hair.ts';
import { nose, plate } from '../kit/heads.ts';
import { group, type Ink, part, place } from '../kit/ink.ts';
import { placed } from '../kit/placed.ts';
import type { PictureId } from '../list.ts';
import { drawHand, type Hand, HANDS } from './hands.ts';
import { forearm, shin, thigh, upperArm } from './limbs.ts';
import { chest, crown, curls, dress, HAIR_TONE, neck, pearl, SKIN_TONE } from './look.ts';

/**
 * The pieces are drawn larger than her body and shrunk by this at the end. Joints are divided by
 * it first, so the two cancel out: a hip at x -18 is drawn at -21.4 and lands on -18 again.
 */
const SIZE = .84;
/**
 * Already in the measure of the body, so it is not divided by SIZE: the head has its own origin at
 * the mouth, and inHead moves that origin here.
 */
const MOUTH = { x: 6.7, y: -108 };
/** From the measure of the body to that of the drawn pieces. */
const joint = ({ x, y }: { x: number; y: number }): Point => [x / SIZE, y / SIZE];
const [nearHip, farHip] = [joint({ x: -18, y: 70 }), joint({ x: 22, y: 70 })];
/**
 * A thigh ends and its shin begins at the same point, so they stay joined when a knee is moved.
 */
const [nearKnee, farKnee] = [joint({ x: -17, y: 220 }), joint({ x: 21.7, y: 220 })];

/**
 * Written out all the way round because the turn makes the sides differ: the face reaches 62 to
 * the left but 59 to the right, and the chin lies at x 6.
 */
const FACE = smooth([
  [4, -118],
  [38, -110],
  [56, -86],
  [58, -64],
  [56.5, -50],
  [59, -32],
  [53, -8],
  [38, 12],
  [22, 25],
  [6, 29],
  [-12, 25],
  [-38, 7],
  [-56, -20],
  [-62, -54],
  [-57, -86],
  [-34, -111],
]);

/**
 * Goes from the top round the outside to the tip at 71, 8, back up along the hairline to the
 * parting at 2, -109, then down to the other tip and up again.
 */
const CROWN = smooth([
  [4, -140.5],
  [38, -133],
  [62, -111],
  [75, -74],
  [76, -34],
  [71, 8, 'c'],
  [65, -20],
  [61, -47],
  [53, -69],
  [38, -86],
  [20, -97],
  [2, -109, 'c'],
  [-10, -97],
  [-30, -83],
  [-46, -64],
  [-55, -44],
  [-61, -18],
  [-70, 10, 'c'],
  [-78, -34],
  [-76, -74],
  [-61, -110],
  [-34, -133],
]);

function hairBack(ink: Ink): string {
  const back = smooth([
    [0, -138],
    [34, -133],
    [62, -110],
    [75, -74],
    [77, -34],
    [74, 6],
    [72, 40],
    [50, 58],
    [0, 56],
    [-50, 58],
    [-74, 40],
    [-76, 6],
    [-79, -34],
    [-77, -74],
    [-62, -110],
    [-34, -133],
  ]);
  // The curls on the side she turns to are narrowed: their tip at x 106 comes to 2 + 106 * .93 =
  // 100.6, while the other side keeps its 106.
  return part(
    'hair-back',
    lock(ink, HAIR_TONE, back, { top: -138, bottom: 66, edgeWidth: 13, edgeBlur: 5, edgeOpacity: .6 }) + curls(ink, -1) +
      group(curls(ink, 1), 'translate(2 0) scale(.93 1)'),
  );
}

/**
 * The parting has to be the first line, because crown gives the first one the deep tone and the
 * rest the dark one. It runs on to y -107, past the hairline at -109, and the outline cuts it off
 * there.
 */
const forehead = (ink: Ink): string =>
  crown(
    ink,
    CROWN,
    [
      [[[2, -140], [2, -126], [2, -107]], 3.4, .6],
      [[[4, -139], [38, -120], [60, -82], [68, -24]], 3.6, .6],
      [[[3, -138], [24, -118], [42, -97], [55, -68]], 3, .5],
      [[[-2, -139], [-34, -114], [-58, -76], [-68, -22]], 3.6, .6],
      [[[-1, -138], [-18, -114], [-34, -94], [-50, -64]], 2.6, .4],
    ],
    ink.glow(42, -110, 34, 24, HAIR_TONE.gloss, .4) + ink.glow(-38, -106, 26, 24, HAIR_TONE.gloss, .34) +
      gloss(
        [0, -146],
        [[54, -114, 24], [48, -106, 20, .7], [43, -98, 24], [-42, -114, 20, .8], [-38, -105, 24], [-35, -95, 18, .7]],
        HAIR_TONE.gloss,
        4.6,
        .08,
      ),
  );

function motherSide(ink: Ink): string {
  const skin = SKIN_TONE;
  const head = part(
    'head',
    plate(ink, skin, FACE, CROWN, { lightX: 4, blushes: [[-32, -18, 18], [45, -18, 14]], blushOpacity: .5 }) +
      nose(ink, skin, 12, -20, 1) + forehead(ink) + pearl(ink, -56, -4),
  );
  const inPlace = (inner: string): string => group(inner, place(0, 0, 0, SIZE));
  const inHead = (inner: string): string => group(inner, place(MOUTH.x, MOUTH.y, 0, SIZE));
  // Painted from back to front: hair, legs, chest, dress, neck, head. Neck and chest must get the
  // same turn, since the neck is a faded cutting of the chest and would show a seam otherwise. The
  // hem, at 373, comes to 373 * .85 - 112 = 205, a little above the knees at 220.
  return inHead(hairBack(ink)) +
    inPlace(
      thigh(ink, 'far-thigh', farHip, farKnee) + thigh(ink, 'near-thigh', nearHip, nearKnee) +
        shin(ink, 'far-shin', farKnee, { turn: 0, toe: -12 }) + shin(ink, 'near-shin', nearKnee, { turn: 0, toe: -12 }),
    ) +
    group(part('chest', chest(ink, 4)) + dress(ink, 6) + neck(ink, 4), `translate(0 -112) scale(${SIZE} .85)`) +
    inHead(head);
}

const at = (id: PictureId) => placed('momnormal', id);
cut(motherSide, {
  _46: { show: ['head'], at: at('_46') },
  _47: { show: ['hair-back'], at: at('_47') },
  _48: { show: ['chest', 'dress'], at: at('_48') },
  _49: { show: ['neck'], at: at('_49') },
  _56: { show: ['near-thigh'], at: at('_56') },
  _57: { show: ['near-shin'], at: at('_57') },
});

/** Behind her work table she wears the same dress; what lies below the table top is a picture of its own. */
const { dress: worn } = mother.parts;
cut(motherSide, {
  _177: { show: ['chest', 'dress'], at: [worn, ...placed('mh7copy', '_177')], size: [147, 192] },
  _178: { show: ['dress'], at: { x: -91.9, y: 26.7, scale: .84 } },
});

/** The pieces of her arms, each hanging from its joint. */
const hung = (piece: typeof forearm, long: number) => (ink: Ink): string =>
  group(piece(ink, 'piece', [0, 0], [0, long / SIZE]), place(0, 0, 0, SIZE));
cut(hung(upperArm, UPPER_ARM), { _50: { at: placed('mh6copy2', '_50') }, _51: { at: placed('mh5', '_51') } });
cut(hung(forearm, FOREARM), { _52: { at: placed('mh1', '_52') }, _53: { at: placed('mh1copy', '_53') } });

/** A hand as its sheet shows it: the thumb on the right, 1, or on the left. */
export const inSheet = (pose: Hand, thumb: 1 | -1 = 1) => (ink: Ink): string =>
  drawHand(ink, 'hand', SKIN_TONE, pose, place(0, 0, 0, HAND_SIZE * thumb, HAND_SIZE));
/**
 * Read when a hand is drawn, not when inSheet is called, so it may stand below inSheet but must
 * stay above the first cut that draws one. With thumb -1 the width becomes -1.08 and the hand is
 * mirrored.
 */
const HAND_SIZE = 1.08;
cut(inSheet(HANDS.rest), { _54: { at: placed('mh2copy2', '_54') }, _55: { at: placed('mh2copy2', '_55') } });
cut(inSheet(HANDS.open), { _138: { at: placed('hand_1', '_138') } });
cut(inSheet(HANDS.thumbUp), { _196: { at: placed('hand_1', '_196') } });
cut(inSheet(HANDS.thinking, -1), { _139: { at: placed('handcopy2_1', '_139') } });
cut(inSheet(HANDS.flat, -1), { drgdfg: { at: placed('hand_1', 'drgdfg') } });
// Two halves of one hand: the fingers alone, and the hand without them. Both must use the same
// pose to fit together around what is held.
cut(inSheet(HANDS.grip), {
  _187: { show: ['fingers'], at: placed('hand_1', '_187') },
  _188: { hide: ['fingers'], at: placed('hand_1', '_188') },
});
