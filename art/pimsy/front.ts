/** Pimsy's pictures from the front, cut where her bodies place them. */
import '../../src/characters/pimsy/index.ts';
import { OPENINGS } from '../../src/characters/pimsy/openings.ts';
import { cut, type Draw } from '../kit/cut.ts';
import { brow, foot, mouth, nose, type MouthKind } from '../kit/body.ts';
import { group, Ink, part, symmetric } from '../kit/ink.ts';
import { placed } from '../kit/placed.ts';
import { at, iris, lids } from './eyes.ts';
import { bearing, handIn, limb } from './limbs.ts';
import { dressFront, h, headBase, sk } from './plain.ts';

/** The arm on the picture's left and the leg on its right; the others are their mirror images. */
const ARM = { shoulder: [-40.5, 38.4], elbow: [-63.9, 71.6], wrist: [-59.2, 105.5] } as const;
const LEG = { hip: [20, 134], knee: [21.5, 168], ankle: [22.5, 204] } as const;

function body(ink: Ink): string {
  const torso = symmetric([[0, 12], [13, 16], [28, 30], [33, 50], [36, 90], [40, 120], [30, 140], [0, 146]]);
  return part('torso', ink.soft(torso, { fill: ink.linear(0, 20, 0, 140, [sk.sh, sk.base]), edge: sk.deep, ew: 8, eb: 3, eo: .4 })) +
    limb(ink, 'upper-arm', ARM.shoulder, ARM.elbow, { wide: [11.4, 12, 11] }) +
    limb(ink, 'forearm', ARM.elbow, ARM.wrist, { wide: [11, 12, 8.4], melt: 8 }) +
    handIn(ink, 'relaxed', 'hand', ARM.wrist, bearing(ARM.elbow, ARM.wrist) + 6) +
    limb(ink, 'thigh', LEG.hip, LEG.knee, { wide: [17, 17, 15] }) +
    limb(ink, 'shin', LEG.knee, LEG.ankle, { wide: [15, 15.4, 11], melt: 8 }) +
    foot(ink, sk, 'foot', 23, 203, -8, -1, 1);
}

const head: Draw = (ink) => group(headBase(ink) + nose(ink, sk, 0, -21), 'translate(0 .6) scale(.985)');

cut(head, { _73_1: { at: placed('bodyBabynormal', '_73_1') } });
cut((ink) => group(dressFront(ink), 'translate(1.5 1) scale(.965 .985)'), { _74: { at: placed('bodyBabynormal', '_74') } });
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
const EYE = [-34.1, -44.1] as const;
const seen = (of: '_0007' | '_008' | '_0009' | '_00010' | '_00011') => ({ at: placed('bodyBabynormal', 'EyefrontblinkLeftside_', of) });
cut((ink) => at(lids(ink, 'open', OPENINGS.front, 'open') + lids(ink, 'half', OPENINGS.front, 'half') + lids(ink, 'closed', OPENINGS.front, 'closed') + iris(ink, 'iris'), ...EYE), {
  _0007: { show: ['open'], ...seen('_0007') },
  _008: { show: ['half'], ...seen('_008') },
  _0009: { show: ['closed'], ...seen('_0009') },
  _00010: { show: ['iris'], ...seen('_00010') },
});
cut(() => brow('brow', -36, -84, 1, { col: h.base, w: 11, th: 3.4 }), { _00011: seen('_00011') });

const MOUTHS = {
  _80: ['bodyBabynormal', 'calm', 1.2],
  _91: ['bodyBabyhappy', 'smile', 1.5],
  _92: ['bodyBabywatchtense', 'tense', 1.2],
} as const satisfies Record<string, readonly [string, MouthKind, number]>;
for (const [id, [shown, kind, size]] of Object.entries(MOUTHS) as [keyof typeof MOUTHS, (typeof MOUTHS)[keyof typeof MOUTHS]][])
  cut((ink) => mouth(ink, kind, 0, -1, size, sk), { [id]: { at: placed(shown, id) } });
