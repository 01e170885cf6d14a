/** Pimsy's mother, turned a little to the picture's right. Drawn in the measure of her bodies, joint by joint. */
import '../../src/levels/level1/mother-home/index.ts';
import { mother } from '../../src/characters/mother/side.ts';
import { HAND_LIFTED } from '../../src/characters/mother/talking.ts';
import { gloss, lock } from '../kit/hair.ts';
import { nose, plate } from '../kit/heads.ts';
import { hand } from '../kit/limbs.ts';
import { cut } from '../kit/cut.ts';
import { placed } from '../kit/placed.ts';
import type { PictureId } from '../list.ts';
import { group, type Ink, part, place, type Point, smooth } from '../kit/ink.ts';
import { drawHand, HANDS } from './hands.ts';
import { chest, crown, curls, dress, forearm, HAIR_TONE, neck, pearl, shin, SKIN_TONE, thigh, upperArm } from './look.ts';

const SIZE = .84;
const MOUTH: Point = [6.7, -108];
/** Her joints, from the measure of the body to that of the drawn pieces. Elbows and wrists are where her bodies turn them. */
const joint = ({ x, y }: { x: number; y: number }): Point => [x / SIZE, y / SIZE];
const { nearForearm, farForearm, nearHand, farHand } = mother.parts;
const [nearElbow, farElbow, nearWrist, farWrist] = [nearForearm, farForearm, nearHand, farHand].map(joint) as [Point, Point, Point, Point];
const [nearShoulder, farShoulder] = [joint({ x: -43, y: -54 }), joint({ x: 36, y: -55 })];
const [nearHip, farHip] = [joint({ x: -18, y: 70 }), joint({ x: 22, y: 70 })];
const [nearKnee, farKnee] = [joint({ x: -17, y: 220 }), joint({ x: 21.7, y: 220 })];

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
  return part(
    'hair-back',
    lock(ink, HAIR_TONE, back, { y0: -138, y1: 66, ew: 13, eb: 5, eo: .6 }) + curls(ink, -1) +
      group(curls(ink, 1), 'translate(2 0) scale(.93 1)'),
  );
}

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
    ink.glow(42, -110, 34, 24, HAIR_TONE.gl, .4) + ink.glow(-38, -106, 26, 24, HAIR_TONE.gl, .34) +
      gloss(
        [0, -146],
        [[54, -114, 24], [48, -106, 20, .7], [43, -98, 24], [-42, -114, 20, .8], [-38, -105, 24], [-35, -95, 18, .7]],
        HAIR_TONE.gl,
        4.6,
        .08,
      ),
  );

function motherSide(ink: Ink): string {
  const skin = SKIN_TONE;
  const head = part(
    'head',
    plate(ink, skin, FACE, CROWN, { cx: 4, blushes: [[-34, -16, 15], [46, -16, 12]], bo: .42 }) +
      nose(ink, skin, 13, -16, .95) + forehead(ink) + pearl(ink, -56, -4),
  );
  const inPlace = (inner: string): string => group(inner, place(0, 0, 0, SIZE));
  const inHead = (inner: string): string => group(inner, place(MOUTH[0], MOUTH[1], 0, SIZE));
  return inHead(hairBack(ink)) +
    inPlace(
      upperArm(ink, 'far-arm', farShoulder, farElbow) +
        thigh(ink, 'far-thigh', farHip, farKnee) + thigh(ink, 'near-thigh', nearHip, nearKnee) +
        forearm(ink, 'far-forearm', farElbow, farWrist) +
        hand(ink, skin, 'far-hand', farWrist[0], farWrist[1], -12, -1, 1.12, 1) +
        shin(ink, 'far-shin', farKnee, 0, -12) + shin(ink, 'near-shin', nearKnee, 0, -12),
    ) +
    group(part('chest', chest(ink, 4)) + dress(ink, 6), `translate(0 -112) scale(${SIZE} .85)`) +
    inPlace(upperArm(ink, 'near-arm', nearShoulder, nearElbow)) +
    group(neck(ink, 4), `translate(0 -112) scale(${SIZE} .85)`) +
    inPlace(forearm(ink, 'near-forearm', nearElbow, nearWrist) + hand(ink, skin, 'near-hand', nearWrist[0], nearWrist[1], 4, 1, 1.12, 1)) +
    inHead(head);
}

const at = (id: PictureId) => placed('momnormal', id);
cut(motherSide, {
  _46: { show: ['head'], at: at('_46') },
  _47: { show: ['hair-back'], at: at('_47') },
  _48: { show: ['chest', 'dress'], at: at('_48') },
  _49: { show: ['neck'], at: at('_49') },
  _50: { show: ['far-arm'], at: at('_50') },
  _51: { show: ['near-arm'], at: at('_51') },
  _52: { show: ['far-forearm'], at: at('_52') },
  _53: { show: ['near-forearm'], at: at('_53') },
  _54: { show: ['far-hand'], at: at('_54') },
  _55: { show: ['near-hand'], at: at('_55') },
  _56: { show: ['near-thigh'], at: at('_56') },
  _57: { show: ['near-shin'], at: at('_57') },
});

/** Behind her work table she wears the same dress; what lies below the table top is a picture of its own. */
const { dress: worn } = mother.parts;
cut(motherSide, {
  _177: { show: ['chest', 'dress'], at: [worn, ...placed('mh7copy', '_177')], size: [147, 192] },
  _178: { show: ['dress'], at: { x: -91.9, y: 26.7, scale: .84 } },
});

/** Hands that only some bodies show, drawn where these hold them. */
const held = (pose: keyof typeof HANDS, wrist: Point, turn: number, mirror = 1, size = 1.12 * SIZE) => (ink: Ink): string =>
  drawHand(ink, 'hand', SKIN_TONE, HANDS[pose], place(wrist[0], wrist[1], turn, size * mirror, size));
const LIFTED: Point = [99.6, -22.9];
const lifted = { ...mother.parts.farHand, ...HAND_LIFTED.farHand };
cut(held('open', LIFTED, -118), { _138: { at: placed('momcomenormaltalk', '_138') } });
cut(held('thumbUp', LIFTED, -118), { _196: { at: [lifted, ...placed('hand_1', '_196')] } });
cut(held('thinking', [65, -70], 142, -1), { _139: { at: placed('momthink', '_139') } });

/** In the sheet of her far hand. */
cut(held('flat', [9.7, -20.4], 0, -1), { drgdfg: { at: placed('hand_1', 'drgdfg') } });
cut(held('grip', [113, -65.6], -90, 1, .8), {
  _187: { show: ['fingers'], at: placed('hand_1', '_187') },
  _188: { hide: ['fingers'], at: placed('hand_1', '_188') },
});
