/** Pimsy's mother from the front, with her money bag. Drawn in the measure of her shop bodies. */
import '../../src/levels/level1/mother-shop/index.ts';
import { ARMS, frontMother } from '../../src/characters/mother/front.ts';
import { wristOf } from '../../src/characters/reach.ts';
import { flip, type Point, smooth, symmetric } from '../kit/curves.ts';
import { cut } from '../kit/cut.ts';
import { gloss, lock } from '../kit/hair.ts';
import { nose, plate } from '../kit/heads.ts';
import { group, type Ink, part, place } from '../kit/ink.ts';
import { placed } from '../kit/placed.ts';
import { dot, even } from '../kit/solid.ts';
import type { PictureId } from '../list.ts';
import { drawHand, HANDS } from './hands.ts';
import { forearm, shin, thigh, upperArm } from './limbs.ts';
import { chest, crown, curls, dress, FACE, HAIR_TONE, pearl, SKIN_TONE } from './look.ts';

const FRONT_SIZE = .3009;
const MOUTH_Y = -60.6;
/**
 * The inverse of the placing at the end of `motherFront`, taking a point of the shop body into the
 * drawing: (0, -60.6) becomes (0, 0) and (3.009, -57.591) becomes (10, 10). Both must use the same
 * two constants, or the arms leave their joints.
 */
const local = ([x, y]: Point): Point => [x / FRONT_SIZE, (y - MOUTH_Y) / FRONT_SIZE];

/**
 * Written out in full because the parting lies left of the middle, at x -12. The outline goes down
 * the right outer edge to y 8, back up along the face to the parting at -109, then down and up the
 * left side. The face plate and the crown both take it, so they meet along one edge.
 */
const CROWN = smooth([
  [-6, -140.5],
  [34, -133],
  [62, -110],
  [77, -74],
  [79, -34],
  [75, 8, 'c'],
  [67.5, -20],
  [63, -47],
  [52, -69],
  [32, -85],
  [8, -96],
  [-12, -109, 'c'],
  [-24, -96],
  [-42, -83],
  [-56, -64],
  [-63, -44],
  [-67.5, -20],
  [-74, 8, 'c'],
  [-79, -34],
  [-77, -74],
  [-62, -110],
  [-38, -133],
]);

/** Her hair falls over both shoulders and leaves the neck free. */
const hair = (ink: Ink): string =>
  ([-1, 1] as const).map((side) =>
    lock(ink, HAIR_TONE, flip([[56, -110], [77, -74], [79, -34], [76, 6], [72, 40], [52, 52], [36, 40], [32, 10], [40, -30]], side), {
      top: -138,
      bottom: 66,
      edgeWidth: 13,
      edgeBlur: 5,
      edgeOpacity: .6,
    }) +
    curls(ink, side)
  ).join('');

/**
 * The strands start close together at the parting, near x -14 and y -139: one goes straight down
 * it, two sweep to the right and two to the left. If the parting in `CROWN` moves, these starts
 * and the gloss must move too.
 */
const forehead = (ink: Ink): string =>
  crown(
    ink,
    CROWN,
    [
      [[[-14, -140], [-13, -126], [-12, -107]], 3.4, .6],
      [[[-12, -139], [28, -120], [56, -82], [70, -24]], 3.6, .6],
      [[[-12, -138], [12, -118], [36, -97], [55, -68]], 3, .5],
      [[[-17, -139], [-44, -114], [-62, -76], [-71, -22]], 3.6, .6],
      [[[-17, -138], [-32, -114], [-46, -94], [-58, -64]], 2.6, .4],
    ],
    ink.glow(34, -110, 36, 24, HAIR_TONE.gloss, .4) + ink.glow(-46, -106, 24, 24, HAIR_TONE.gloss, .34) +
      gloss(
        [-16, -146],
        [[50, -116, 26], [43, -108, 22, .7], [37, -100, 28], [30, -92, 20, .7], [-50, -114, 20, .8], [-46, -105, 24], [-43, -95, 18, .7]],
        HAIR_TONE.gloss,
        4.6,
        .08,
      ),
  );

/**
 * Straps first, then the bag over their lower ends, then the flap over the bag's mouth. The flap
 * is a part of its own since one picture shows it without the bag. The shift by -8 is on the group
 * around both, so they stay together.
 */
function moneyBag(ink: Ink): string {
  const strap = (points: readonly Point[], colour: string): string => even(points, 4.6, colour);
  return group(
    part(
      'bag',
      strap([[43, 61], [55, 100], [61, 140], [62, 166]], '#a8692c') + strap([[38, 61], [40, 104], [44, 140], [47, 166]], '#8a5220') +
        ink.soft(smooth([[34, 166], [56, 162], [78, 168], [82, 192], [76, 212], [54, 216], [34, 210], [29, 190]]), {
          fill: ink.linear(0, 160, 0, 216, ['#f0b766', '#cf8838']),
          edge: { colour: '#7e4715', width: 8, blur: 3, opacity: .55 },
        }),
    ) +
      part(
        'flap',
        ink.soft(smooth([[32, 165], [56, 161], [80, 167], [81, 184], [68, 194], [55, 197], [42, 193], [30, 182]]), {
          fill: ink.linear(0, 160, 0, 198, ['#ffd48a', '#e09c48']),
          edge: { colour: '#8e5219', width: 5, blur: 2, opacity: .5 },
        }) +
          dot(55, 192, 4.6, ink.radial(53.6, 190.4, 5.6, ['#fffbe0', '#ffd257', '#b8741a'])),
      ),
    'translate(-8 0)',
  );
}

const { parts } = frontMother;
/**
 * Gives the upper end of the named piece. For a forearm that is the elbow, which `motherFront`
 * also uses as the lower end of the upper arm.
 */
const upperJoint = (name: 'armLeft' | 'armRight' | 'forearmLeft' | 'forearmRight'): Point => local([parts[name].x!, parts[name].y!]);

function motherFront(ink: Ink): string {
  const skin = SKIN_TONE;
  // Elbows and wrists are worked out once and handed to both neighbouring pieces, so turn and
  // length of each arm follow from the joints and no gap can open at the elbow.
  const [elbowLeft, elbowRight] = [upperJoint('forearmLeft'), upperJoint('forearmRight')];
  const [wristLeft, wristRight] = [local(wristOf(ARMS.left, parts.handLeft)), local(wristOf(ARMS.right, parts.handRight))];
  // Goes into the torso part, before the chest, so that it shows behind the neck and belongs to
  // the torso's picture, not the head's.
  const backHair = lock(ink, HAIR_TONE, symmetric([[0, -20], [40, -10], [44, 30], [36, 50], [0, 52]]), {
    top: -138,
    bottom: 60,
    edgeWidth: 10,
    edgeBlur: 5,
    edgeOpacity: .6,
  });
  // Later pieces cover earlier ones: the dress hides the top of the leg, and the forearms come
  // last, as they must fade over upper arms already painted. Thigh and shin share the knee at (24,
  // 378); the flip in x then sets the leg on the other side, at -24. Within the head, the face
  // lies between the long hair and the crown.
  return group(
    upperArm(ink, 'arm-left', upperJoint('armLeft'), elbowLeft) + upperArm(ink, 'arm-right', upperJoint('armRight'), elbowRight) +
      part('leg', thigh(ink, 'thigh', [23, 222], [24, 378]) + shin(ink, 'shin', [24, 378], { turn: -2, toe: -9 }), 'scale(-1 1)') +
      part('torso', backHair + chest(ink) + dress(ink)) + moneyBag(ink) +
      part(
        'head',
        hair(ink) + plate(ink, skin, FACE, CROWN, { lightX: -2, blushes: [[-40, -17, 18], [40, -17, 18]], blushOpacity: .5 }) +
          nose(ink, skin, 0, -16, .95) + forehead(ink) +
          pearl(ink, -58, -6) + pearl(ink, 58, -6),
      ) +
      forearm(ink, 'forearm-left', elbowLeft, wristLeft) + forearm(ink, 'forearm-right', elbowRight, wristRight),
    place(0, MOUTH_Y, 0, FRONT_SIZE),
  );
}

const at = (id: PictureId) => placed('momfrontnormalmouseo', id);
// The left arm serves two pictures. For `_131` the list of places begins with the arm's own joint,
// followed by those from the other sheet.
cut(motherFront, {
  _60: { show: ['head'], at: at('_60'), size: [232, 232] },
  _61: { show: ['bag', 'flap'], at: at('_61') },
  _62: { show: ['flap'], at: at('_62') },
  _65: { show: ['torso'], at: at('_65') },
  _66: { show: ['arm-left'], at: at('_66'), size: [44, 128] },
  _67: { show: ['arm-right'], at: at('_67'), size: [44, 128] },
  _131: { show: ['arm-left'], at: [frontMother.parts.armLeft, ...placed('mh6scopy4', '_131')], size: [44, 128] },
  _68_1: { show: ['forearm-left'], at: at('_68_1'), size: [30, 112] },
  _69_1: { show: ['forearm-right'], at: at('_69_1'), size: [30, 112] },
  _71_1: { show: ['leg'], at: at('_71_1'), size: [58, 408] },
});

/** In the sheets of her hand it stands on its wrist. */
const HAND_SIZE = 1.12 * FRONT_SIZE;
/**
 * Hands are drawn with the fingers down and the thumb on the right. The half turn points the
 * fingers up and takes the thumb to the left; a `thumb` of -1 mirrors it back to the right. In
 * 'rest' with -1, the thumb's tip at (10.4, 15) lands near (3.5, -3.6).
 */
const inSheet = (pose: keyof typeof HANDS, thumb: 1 | -1) => (ink: Ink): string =>
  drawHand(ink, 'hand', SKIN_TONE, HANDS[pose], place(0, 1.5, 180, HAND_SIZE * thumb, HAND_SIZE));
cut(inSheet('rest', -1), { _70_1: { at: placed('mh4ff', '_70_1') } });
cut(inSheet('soft', -1), { _119: { at: placed('mh4ff', '_119') } });
cut(inSheet('stop', -1), { _117: { at: placed('mh4ff', '_117') } });
cut(inSheet('grip', 1), { _116: { at: placed('mh4ff', '_116') } });
// Hand and thumb come from one drawing but go into separate pictures, so that a thing held can lie
// between them.
cut(inSheet('hold', 1), {
  _120: { show: ['hand'], hide: ['thumb'], at: placed('mh4ffcopy', '_120') },
  _121: { show: ['thumb'], at: placed('mh4ffcopy', '_121') },
});
