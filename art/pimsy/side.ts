/** Pimsy's pictures from the side, cut where her bodies place them. */
import '../../src/levels/level1/pimsy-home/standing.ts';
import { OPENINGS } from '../../src/characters/pimsy/openings.ts';
import { cut } from '../kit/cut.ts';
import { mouth, nose, type MouthKind } from '../kit/body.ts';
import { ear34, face34, plate } from '../kit/heads.ts';
import { group, Ink, part, smooth, type Point } from '../kit/ink.ts';
import { placed } from '../kit/placed.ts';
import type { PictureId } from '../list.ts';
import { at, iris, lids } from './eyes.ts';
import { handIn, limb } from './limbs.ts';
import { bow, dress34, hair34, pigtail, sk } from './plain.ts';

const NEAR = { shoulder: [37.6, 37], elbow: [56, 71.1], wrist: [44, 114] } as const;
const FAR = { shoulder: [-35.6, 39], elbow: [-43.7, 74.9], wrist: [-73, 104] } as const;
const LEG = { knee: [20, 158], ankle: [21, 204] } as const;

const limbs = (ink: Ink): string =>
  limb(ink, 'arm-near', NEAR.shoulder, NEAR.elbow, { wide: [10.8, 11.2, 10.8] }) +
  limb(ink, 'forearm-near', NEAR.elbow, NEAR.wrist, { wide: [10.8, 11.6, 8.4], melt: 8 }) +
  limb(ink, 'arm-far', FAR.shoulder, FAR.elbow, { wide: [9.4, 9.6, 9.6] }) +
  limb(ink, 'forearm-far', FAR.elbow, FAR.wrist, { wide: [9.8, 10.4, 7.8], melt: 8 }) +
  handIn(ink, 'edge', 'hand-far', FAR.wrist, 14, 1, .84) +
  limb(ink, 'shin', LEG.knee, LEG.ankle, { wide: [15, 15.4, 11] });

function torso(ink: Ink): string {
  const d = smooth([[-10, 8], [10, 8], [24, 28], [31, 52], [36, 90], [34, 130], [0, 144], [-34, 134], [-42, 96], [-36, 54], [-28, 32]]);
  return ink.soft(d, { fill: ink.linear(0, 20, 0, 140, [sk.sh, sk.base]), edge: sk.deep, ew: 8, eb: 3, eo: .4 });
}

const FACE = smooth(face34);
const EAR: readonly Point[] = [[66, -58], [74, -63], [84, -59], [86, -48], [80, -38], [72, -32], [66, -37]];
/** Everything but a shape that runs clockwise: the hair lies in front of the face, its back must not. */
const around = (path: string): string => `M-300 -300v900h600v-900Z${path}`;

function head(ink: Ink): string {
  const hair = hair34(ink);
  return part('face', group(plate(ink, sk, FACE, hair.mass, { cx: -22, blushes: [[-70, -15, 17], [28, -14, 23]] }) + ear34(ink, sk, 'ear', 72, -47) + nose(ink, sk, -33, -23), 'translate(0 -4.2) scale(1 .975)')) +
    part('hair', group(ink.inside(around(FACE), ink.inside(around(smooth(EAR)), hair.back)) + hair.front, 'translate(-2.4 -3.6) scale(.96 .965)')) +
    part('tail', group(group(pigtail(ink, 'pigtail', 1), 'translate(4 4)') + bow(ink, 'bow', 92, -130, 24, 1), 'translate(9 -16) scale(.86)'));
}

const BODY = 'Babystnd34normalcopy';
cut(head, {
  _3: { show: ['face'], at: placed(BODY, '_3') },
  _2: { show: ['hair'], at: placed(BODY, '_2') },
  _1: { show: ['tail'], at: placed(BODY, '_1') },
});
cut((ink) => dress34(ink).main + dress34(ink).sleeve, { _4: { at: placed(BODY, '_4') } });
cut(torso, { _5: { at: placed(BODY, '_5') } });
cut(limbs, {
  _6: { show: ['arm-near'], at: placed(BODY, '_6') },
  _7: { show: ['arm-far'], at: placed(BODY, '_7') },
  _8: { show: ['forearm-near'], at: placed(BODY, '_8') },
  _12: { show: ['forearm-far'], at: placed(BODY, '_12') },
  _10: { show: ['shin'], at: placed(BODY, '_10') },
  _14: { show: ['hand-far'], at: placed(BODY, '_14') },
});

const eyes = (opening: keyof typeof OPENINGS, x: number, y: number, side: number) => (ink: Ink) =>
  at((['open', 'half', 'closed'] as const).map((lid) => lids(ink, lid, OPENINGS[opening], lid, side)).join('') + iris(ink, 'iris'), x, y);
const eyeCut = (show: string, ...way: Parameters<typeof placed> extends [unknown, ...infer Rest] ? Rest : never) => ({ show: [show], at: placed(BODY, ...way) });
cut(eyes('near', 10.6, -44.2, -1), {
  _07: eyeCut('open', '_07'), _08: eyeCut('half', '_08'), _09: eyeCut('closed', '_09'), _010: eyeCut('iris', 'Eyeblink002', '_010'),
});
cut(eyes('far', -53.3, -43.5, 1), { _33: eyeCut('open', '_33'), _34: eyeCut('half', '_34'), _35: eyeCut('closed', '_35') });

const MOUTHS: Partial<Record<PictureId, readonly [shown: Parameters<typeof placed>[0], kind: MouthKind, size: number]>> = {
  _13: ['Babystnd34normalcopy', 'calm', 1.15],
  _18: ['Babystnd34watchcopy', 'smile', 1.4],
  _17: ['Babystnd34crycopy', 'cry', 1.1],
  _19: ['Babystnd34tensecopy', 'tense', 1.1],
  _21: ['Babystnd34clapingcopy', 'laugh', 1.1],
};
for (const [id, [shown, kind, size]] of Object.entries(MOUTHS) as [PictureId, readonly [Parameters<typeof placed>[0], MouthKind, number]][])
  cut((ink) => mouth(ink, kind, -22, -9, size, sk, { sx: .92 }), { [id]: { at: placed(shown, id) } });
