/** Pimsy's mother, turned a little to the picture's right. Drawn in the measure of her bodies, joint by joint. */
import '../../src/levels/level1/mother-home/index.ts';
import { mother } from '../../src/characters/mother/side.ts';
import { HAND_LIFTED } from '../../src/characters/mother/talking.ts';
import { hand, lock, nose, strand } from '../kit/body.ts';
import { plate } from '../kit/heads.ts';
import { cut } from '../kit/cut.ts';
import { placed } from '../kit/placed.ts';
import type { PictureId } from '../list.ts';
import { group, part, place, smooth, type Ink, type Point } from '../kit/ink.ts';
import { drawHand, HANDS } from './hands.ts';
import { chest, dress, forearm, HAIR_TONE, neck, shin, SKIN_TONE, streaks, thigh, upperArm } from './look.ts';

const SIZE = .84;
/** From the measure of the drawn pieces to that of the body, and back. */
const MOUTH: Point = [6.7, -108];
const local = ([x, y]: Point, [left, top]: Point = [0, 0]): Point => [(x - left) / SIZE, (y - top) / SIZE];

const SHOULDERS = [[-43, -54], [36, -55]] as const;
const ELBOWS = [[-60.8, 16.9], [46.5, 17]] as const;
const WRISTS = [[-60.8, 97], [64.2, 90.6]] as const;
const HIPS = [[-18, 70], [22, 70]] as const;
const KNEES = [[-17, 220], [21.7, 220]] as const;

const FACE = smooth([
  [4, -118], [38, -110], [56, -86], [58, -64], [56.5, -50], [59, -32], [53, -8], [38, 12], [22, 25], [6, 29], [-12, 25],
  [-38, 7], [-56, -20], [-62, -54], [-57, -86], [-34, -111],
]);

const CROWN = smooth([
  [4, -140.5], [38, -133], [62, -111], [75, -74], [76, -34], [71, 8, 'c'], [65, -20], [61, -47], [53, -69],
  [38, -86], [20, -97], [2, -109, 'c'], [-10, -97], [-30, -83], [-46, -64], [-55, -44], [-61, -18],
  [-70, 10, 'c'], [-78, -34], [-76, -74], [-61, -110], [-34, -133],
]);

function hairBack(ink: Ink): string {
  const tone = HAIR_TONE;
  const curl = (side: number, points: readonly Point[], light: readonly Point[]): string => {
    const flipped = (p: readonly Point[]): Point[] => p.map(([x, y, corner]) => [x * side, y, corner]);
    return lock(ink, tone, flipped(points), { y0: -90, y1: 72, ew: 7, eb: 2.8, eo: .5 }) + strand(flipped(light), 3.4, tone.gl, .4);
  };
  const curls = (side: number): string =>
    curl(side, [[64, -98], [78, -62], [80, -22], [80, 10], [88, 34], [106, 48, 'c'], [94, 59], [78, 54], [64, 32], [56, 0]], [[74, -50], [74, -6], [78, 24], [90, 46]]) +
    curl(side, [[50, -60], [66, -40], [69, 0], [72, 30], [79, 50], [93, 66, 'c'], [76, 72], [58, 60], [47, 36], [44, 0]], [[60, -26], [62, 12], [66, 38], [76, 60]]) +
    curl(side, [[38, -20], [52, -10], [55, 20], [59, 44], [70, 70, 'c'], [52, 70], [38, 52], [31, 30], [32, 0]], [[46, 8], [48, 32], [56, 58]]);
  const back = smooth([
    [0, -138], [34, -133], [62, -110], [75, -74], [77, -34], [74, 6], [72, 40], [50, 58], [0, 56], [-50, 58], [-74, 40], [-76, 6], [-79, -34],
    [-77, -74], [-62, -110], [-34, -133],
  ]);
  return part('hair-back', lock(ink, tone, back, { y0: -138, y1: 66, ew: 13, eb: 5, eo: .6 }) + curls(-1) + group(curls(1), 'translate(2 0) scale(.93 1)'));
}

function hairFront(ink: Ink): string {
  const tone = HAIR_TONE;
  const inner =
    ink.glow(42, -110, 34, 24, tone.gl, .4) + ink.glow(-38, -106, 26, 24, tone.gl, .34) +
    `<g filter="${ink.blur(.6)}">` +
    strand([[2, -140], [2, -126], [2, -107]], 3.4, tone.deep, .6) +
    strand([[4, -139], [38, -120], [60, -82], [68, -24]], 3.6, tone.dark, .6) +
    strand([[3, -138], [24, -118], [42, -97], [55, -68]], 3, tone.dark, .5) +
    strand([[-2, -139], [-34, -114], [-58, -76], [-68, -22]], 3.6, tone.dark, .6) +
    strand([[-1, -138], [-18, -114], [-34, -94], [-50, -64]], 2.6, tone.dark, .4) + '</g>' +
    streaks([0, -146], [[54, -114, 24], [48, -106, 20, .7], [43, -98, 24], [-42, -114, 20, .8], [-38, -105, 24], [-35, -95, 18, .7]], tone.gl);
  return part('hair-front', lock(ink, tone, CROWN, { y0: -140, y1: 10, ew: 8, eb: 3, eo: .5 }) + ink.inside(CROWN, inner));
}

export function motherSide(ink: Ink): string {
  const skin = SKIN_TONE;
  const head = part('head',
    plate(ink, skin, FACE, CROWN, { cx: 4, blushes: [[-34, -16, 15], [46, -16, 12]], bo: .42 }) +
    nose(ink, skin, 13, -16, .95) + hairFront(ink) +
    part('earring', `<circle r="3.8" fill="${ink.radial(-1, -1.4, 4.6, ['#fffbe6', '#ffe07a', '#d9901f'])}"/>`, place(-56, -4)));
  const inPlace = (inner: string): string => group(inner, place(0, 0, 0, SIZE));
  const inHead = (inner: string): string => group(inner, place(MOUTH[0], MOUTH[1], 0, SIZE));
  const [nearShoulder, farShoulder] = SHOULDERS.map((p) => local(p)) as [Point, Point];
  const [nearElbow, farElbow] = ELBOWS.map((p) => local(p)) as [Point, Point];
  const [nearWrist, farWrist] = WRISTS.map((p) => local(p)) as [Point, Point];
  const [nearHip, farHip] = HIPS.map((p) => local(p)) as [Point, Point];
  const [nearKnee, farKnee] = KNEES.map((p) => local(p)) as [Point, Point];
  return inHead(hairBack(ink)) +
    inPlace(
      upperArm(ink, 'far-arm', farShoulder, farElbow) +
      thigh(ink, 'far-thigh', farHip, farKnee) + thigh(ink, 'near-thigh', nearHip, nearKnee) +
      forearm(ink, 'far-forearm', farElbow, farWrist) +
      hand(ink, skin, 'far-hand', farWrist[0], farWrist[1], -12, -1, 1.12, 1) +
      shin(ink, 'far-shin', farKnee, 0, -12) + shin(ink, 'near-shin', nearKnee, 0, -12)) +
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
