/** Pimsy's pictures from the front, cut where her bodies place them. */
import '../../src/characters/pimsy/index.ts';
import { FRONT } from '../../src/characters/pimsy/front.ts';
import { OPENINGS } from '../../src/characters/pimsy/openings.ts';
import { type Point, symmetric } from '../kit/curves.ts';
import { cut, type Draw, single } from '../kit/cut.ts';
import { nose } from '../kit/heads.ts';
import { group, type Ink, part, place } from '../kit/ink.ts';
import { foot } from '../kit/limbs.ts';
import { mouth, type MouthKind } from '../kit/mouth.ts';
import { placed } from '../kit/placed.ts';
import type { PictureId } from '../list.ts';
import { frontDress } from './dress.ts';
import { brow, lids, pupil } from './eyes.ts';
import { handIn, type HandPose, limb } from './limbs.ts';
import { headBase, skin } from './plain.ts';

/** The arm on the picture's left and the leg on its right; the others are their mirror images. */
export const ARM = { shoulder: [-40.4, 39.2], elbow: [-62.8, 71.8], wrist: [-58, 105] } as const;
/**
 * The knee ends the thigh and begins the shin, both 15 wide there, so the leg stays joined when it
 * is moved. The foot has its own numbers and must be moved by hand.
 */
const LEG = { hip: [20, 134], knee: [21.5, 168], ankle: [22.5, 204] } as const;

export const barefoot = (ink: Ink): string =>
  limb(ink, 'shin', LEG.knee, LEG.ankle, [15, 15.4, 11]) + foot(ink, skin, 'foot', { x: 23, y: 203, turn: -8, side: -1 });

/**
 * Everything is drawn at once in the coordinates of the body, each piece as a named part, and the
 * `cut` below picks them by those names. The forearm runs on to y 110, past the wrist at 105, so
 * that no gap shows under the hand.
 */
function body(ink: Ink): string {
  const torso = symmetric([[0, 12], [13, 16], [28, 30], [33, 50], [36, 90], [40, 120], [30, 140], [0, 146]]);
  return part(
    'torso',
    ink.soft(torso, {
      fill: ink.linear(0, 20, 0, 140, [skin.shade, skin.base]),
      edge: { colour: skin.deep, width: 8, blur: 3, opacity: .4 },
    }),
  ) +
    limb(ink, 'upper-arm', ARM.shoulder, ARM.elbow, [11.4, 11.8, 10.6]) +
    // Its round end melts into the upper arm.
    ink.faded([ARM.elbow[1] - 10, ARM.elbow[1] + 3], limb(ink, 'forearm', ARM.elbow, [-59.6, 110], [10.6, 11.2, 8])) +
    handIn(ink, 'relaxed', 'hand', ARM.wrist, { turn: 9 }) +
    limb(ink, 'thigh', LEG.hip, LEG.knee, [17, 17, 15]) +
    barefoot(ink);
}

/**
 * The scale works about 0,0 before the shift: the nose at y -21 lands at about -20.1.
 */
const head: Draw = (ink) => group(headBase(ink) + nose(ink, skin, 0, -21), 'translate(0 .6) scale(.985)');

cut(head, { _73_1: { at: placed('bodyBabynormal', '_73_1') } });
// The dress is fitted to this body here, not in its pattern: an x of 75 comes to about 73.9.
cut((ink) => group(frontDress(ink), 'translate(1.5 1) scale(.965 .985)'), { _74: { at: placed('bodyBabynormal', '_74') } });
// `_76` lies one level deeper than the others, inside `babyhand02copy`, so its way down has one
// more name.
cut(body, {
  _75: { show: ['torso'], at: placed('bodyBabynormal', '_75') },
  _76: { show: ['upper-arm'], at: placed('bodyBabynormal', 'babyhand02copy', '_76') },
  _77: { show: ['forearm'], at: placed('bodyBabynormal', '_77') },
  _78: { show: ['thigh'], at: placed('bodyBabynormal', '_78') },
  _79: { show: ['shin'], at: placed('bodyBabynormal', '_79') },
  _9: { show: ['hand'], at: placed('bodyBabynormal', '_9') },
  _11: { show: ['foot'], at: placed('bodyBabynormal', '_11') },
});

/** The left eye as the bodies place it; all loops share its pictures. */
const seen = (of: '_0007' | '_008' | '_0009' | '_00010' | '_00011') => ({ at: placed('bodyBabynormal', 'EyefrontblinkLeftside_', of) });
cut(
  (ink) =>
    group(
      lids(ink, 'open', OPENINGS.front, 'open') + lids(ink, 'half', OPENINGS.front, 'half') + lids(ink, 'closed', OPENINGS.front, 'closed'),
      place(-37.3, -48.9),
    ),
  {
    _0007: { show: ['open'], ...seen('_0007') },
    _008: { show: ['half'], ...seen('_008') },
    _0009: { show: ['closed'], ...seen('_0009') },
  },
);
// This puts the pupil 3.2 to the right of the middle of the eye and 4.8 below it.
cut((ink) => group(pupil(ink, 'pupil'), place(-34.1, -44.1)), { _00010: seen('_00010') });
// These points are already in the coordinates of the head, so no `place` is needed.
cut(() => brow([[-45.2, -85.4], [-40.8, -87.4], [-35.6, -88.2], [-30.5, -87.5], [-26.3, -85.6]]), { _00011: seen('_00011') });

/** Her mouths, each as large as it looks best, and a little lower where it opens wide. */
const MOUTHS: Partial<Record<PictureId, readonly [kind: MouthKind, size: number, y?: number]>> = {
  _80: ['calm', 1.2],
  _91: ['laugh', .97, -3],
  _92: ['tense', 1.15, -5],
  _90: ['cry', 1, -6.4],
  _491: ['wonder', 1.2, -6],
  _204: ['smile', 1.05, -4],
  _110: ['laugh', .9, -8.3],
  _325_: ['sleepy', 1.2, -4],
  _203: ['wonder', .96, -6.4],
};
// `placed` leads only from `Babymouth01_1` to the picture, so the mouth's own place in the front
// view goes before it. A mouth without a third number gets y -1, as `_80` does. `Object.entries`
// forgets the type of the keys, hence the cast.
for (const [id, [kind, size, y = -1]] of Object.entries(MOUTHS) as [PictureId, [MouthKind, number, number?]][])
  cut((ink) => mouth(ink, kind, { x: -1, y, size, skin }), { [id]: { at: [FRONT.parts.mouth, ...placed('Babymouth01_1', id)] } });

/** Clapping: the hands meet before the chest. */
cut((ink) => handIn(ink, 'flat', 'right', [25, 66], { turn: 128, side: -1 }) + handIn(ink, 'flat', 'left', [-24, 62], { turn: -134 }), {
  _95: { show: ['right'], at: placed('bodyBabyclaping', 'c_finger_1', '_95') },
  _94: { show: ['left'], at: placed('bodyBabyclaping', 'c_finger_1', '_94') },
});

/** A hand on its own: the wrist at the top of the picture, or at its left. */
const alone = (pose: HandPose, wrist: Point, size = 2.1, turn = 0): Draw => (ink) => handIn(ink, pose, 'hand', wrist, { turn, size });
// Here the wrist is a point in the picture itself, not on the body. At turn 0 the hand hangs down
// from it; `_24` turns by -90, so its hand points right from a wrist at 11,28.
single({
  _15: alone('fist', [25, 8]),
  _202: alone('open', [31, 8], 2),
  _238: alone('fist', [28, 10]),
  _111: alone('pointing', [23, 9]),
  _224: alone('open', [23, 7], 1.7),
  _136: alone('open', [21, 7], 1.6),
  _24: alone('flat', [11, 28], 1.9, -90),
  _23: alone('flat', [20, 8], 1.85),
});
