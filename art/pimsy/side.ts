/** Pimsy's pictures from the side, cut where her bodies place them. */
import '../../src/levels/level1/pimsy-home/index.ts';
import { OPENINGS } from '../../src/characters/pimsy/openings.ts';
import { SIDE } from '../../src/characters/pimsy/side.ts';
import { bow } from '../kit/bow.ts';
import { smooth } from '../kit/curves.ts';
import { cut, single } from '../kit/cut.ts';
import { ear34, face34, nose, plate } from '../kit/heads.ts';
import { group, type Ink, part, place } from '../kit/ink.ts';
import { foot34, shadow } from '../kit/limbs.ts';
import { mouth, type MouthKind } from '../kit/mouth.ts';
import { placed } from '../kit/placed.ts';
import { dot } from '../kit/solid.ts';
import type { PictureId } from '../list.ts';
import { sideDress } from './dress.ts';
import { brow, lids, pupil } from './eyes.ts';
import { handIn, limb } from './limbs.ts';
import { pigtail, skin } from './plain.ts';
import { hair34 } from './side-hair.ts';

const LEG = { knee: [20, 158], ankle: [21, 204] } as const;

/**
 * Every piece is a part of its own, since the joints turn separately and each piece becomes its
 * own picture further down. The far arm is slimmer than the near one, 9.2 against 10.4 at the
 * shoulder, and its hand is scaled to .84, so that it looks farther away.
 */
const limbs = (ink: Ink): string =>
  limb(ink, 'arm-near', [36, 40], [49.6, 77], [10.4, 10.8, 10.2]) +
  limb(ink, 'forearm-near', [52.4, 83.4], [45.4, 120], [10, 10.8, 8]) +
  limb(ink, 'arm-far', [-37, 39], [-47, 74], [9.2, 9.6, 9.4]) +
  limb(ink, 'forearm-far', [-47, 77], [-72, 105], [9.4, 10, 7.8]) +
  handIn(ink, 'edge', 'hand-far', [-76, 103], { turn: 14, size: .84 }) +
  limb(ink, 'shin', LEG.knee, LEG.ankle, [15, 15.4, 11]);

function torso(ink: Ink): string {
  const path = smooth([[-10, 8], [10, 8], [24, 28], [31, 52], [36, 90], [34, 130], [0, 144], [-34, 134], [-42, 96], [-36, 54], [-28, 32]]);
  return ink.soft(path, {
    fill: ink.linear(0, 20, 0, 140, [skin.shade, skin.base]),
    edge: { colour: skin.deep, width: 8, blur: 3, opacity: .4 },
  });
}

/**
 * Used twice: as the face itself and, through `around`, as the hole in the back hair.
 */
const FACE = smooth(face34);
/** The ear shows in front of the hair behind it; this is a little less than its outline. */
const EAR = smooth([[66.5, -60], [72.4, -64.4], [81.4, -60.6], [83.2, -50.6], [77.4, -41.6], [70.6, -36.4], [65.4, -41], [63.6, -51]]);
/** Everything but a shape that runs clockwise: the hair lies in front of the face, its back must not. */
const around = (path: string): string => `M-300 -300v900h600v-900Z${path}`;

/**
 * Face, hair and tail become separate pictures, so the order of drawing alone can't put the face
 * between back and front hair. Instead the back hair gets a hole: the frame in `around` runs
 * against the clockwise face, the windings cancel to 0 inside it, and nothing is drawn there. The
 * ear's hole is cut outside the hair's transform and thus keeps its written coordinates, while the
 * face's hole shrinks with the hair.
 */
function head(ink: Ink): string {
  const hairdo = hair34(ink);
  return part(
    'face',
    group(
      plate(ink, skin, FACE, hairdo.mass, { lightX: -22, blushes: [[-70, -15, 17], [28, -14, 23]] }) + ear34(ink, skin, 'ear', 70.4, -47) +
        nose(ink, skin, -33, -23),
      'translate(0 -4.2) scale(1 .975)',
    ),
  ) +
    part(
      'hair',
      ink.inside(around(EAR), group(ink.inside(around(FACE), hairdo.back) + hairdo.front, 'translate(-2.4 -4) scale(.945 .95)')),
    ) +
    part(
      'tail',
      group(
        group(pigtail(ink, 'pigtail', 1), 'translate(4 4)') + bow(ink, 'bow', { x: 92, y: -130, turn: 24, size: 1 }),
        'translate(10.4 -17) scale(.84)',
      ),
    );
}

/**
 * The body whose layout most of the standing pictures are placed by.
 */
const BODY = 'Babystnd34normalcopy';
// The names in `show` repeat the ids given to `part` in `head`; rename both together.
cut(head, {
  _3: { show: ['face'], at: placed(BODY, '_3') },
  _2: { show: ['hair'], at: placed(BODY, '_2') },
  _1: { show: ['tail'], at: placed(BODY, '_1') },
});
// The squeeze to .95 of the height applies to both pictures, as they share this drawing.
cut((ink) => group(sideDress(ink), 'translate(1 .5) scale(1 .95)'), {
  _4: { at: placed(BODY, '_4') },
  _248: { at: [SIDE.parts.dress, ...placed('Baby34Dresscopy2', '_248')] },
});
cut(torso, { _5: { at: placed(BODY, '_5') } });
// Each picture takes one piece out of the joint drawing, so a piece's coordinates in `limbs` are
// those of the whole body, not of its own joint.
cut(limbs, {
  _6: { show: ['arm-near'], at: placed(BODY, '_6') },
  _7: { show: ['arm-far'], at: placed(BODY, '_7') },
  _8: { show: ['forearm-near'], at: placed(BODY, '_8') },
  _12: { show: ['forearm-far'], at: placed(BODY, '_12') },
  _10: { show: ['shin'], at: placed(BODY, '_10') },
  _14: { show: ['hand-far'], at: placed(BODY, '_14') },
});

/**
 * Returns a drawing function, as `cut` expects one. It draws all three states of the lids on top
 * of each other, each under its own name, and `eyeCut` then picks one.
 */
const eyes = (opening: keyof typeof OPENINGS, x: number, y: number, side: number) => (ink: Ink) =>
  group((['open', 'half', 'closed'] as const).map((lid) => lids(ink, lid, OPENINGS[opening], lid, side)).join(''), place(x, y));
/**
 * `way` takes whatever `placed` accepts after its first argument, which is fixed to `BODY`. So
 * `eyeCut('open', '_07')` needs one step, while the pupil passes `Eyeblink002` before its id.
 */
const eyeCut = (show: string, ...way: Parameters<typeof placed> extends [unknown, ...infer Rest] ? Rest : never) => ({
  show: [show],
  at: placed(BODY, ...way),
});
cut(eyes('near', 12.8, -49.7, -1), {
  _07: eyeCut('open', '_07'),
  _08: eyeCut('half', '_08'),
  _09: eyeCut('closed', '_09'),
});
// The pupil is a picture apart from the lids, so it can move or vanish without them.
cut((ink) => group(pupil(ink, 'pupil', [-4.5, -6.4, 5.1, 5.1]), place(10.6, -44.2)), { _010: eyeCut('pupil', 'Eyeblink002', '_010') });
cut(eyes('far', -53.4, -48.6, 1), { _33: eyeCut('open', '_33'), _34: eyeCut('half', '_34'), _35: eyeCut('closed', '_35') });

cut(() => brow([[3.6, -88.3], [8.4, -90.4], [14.2, -91.2], [20, -90.4], [24.4, -88.3]]), {
  _011: { at: placed(BODY, 'Eyeblink002', '_011') },
});

/**
 * Size and, if given, height differ from mouth to mouth. Only `_13` leaves the height out and so
 * gets -9.
 */
const MOUTHS: Partial<Record<PictureId, readonly [kind: MouthKind, size: number, y?: number]>> = {
  _13: ['calm', 1.1],
  _18: ['laugh', .92, -10],
  _17: ['cry', .82, -11.4],
  _19: ['tense', .95, -11],
  _22: ['smile', .95, -10],
  _21: ['laugh', 1, -10],
};
// `Object.entries` widens the keys to plain strings, hence the cast back to picture ids. All
// mouths sit at x -21, left of the middle, because her face is turned that way.
for (const [id, [kind, size, y = -9]] of Object.entries(MOUTHS) as [PictureId, [kind: MouthKind, size: number, y?: number]][])
  cut((ink) => mouth(ink, kind, { x: -21, y, size, skin, narrow: .92 }), { [id]: { at: [SIDE.parts.mouth, ...placed('leaps34', id)] } });

/** The remote from the table in her fist: the palm behind it, the thumb over it, its front end toward the television. */
const remote = (ink: Ink): string => {
  // Drawn in the same coordinates as the fist at [-70, 104], not about an origin of its own. The
  // front end is at x -102, next to the yellow button.
  const path = smooth([[-57, 119], [-59.6, 113.6], [-80, 112.6], [-98, 113.8], [-102, 120], [-98.6, 126], [-80, 127.4], [-60, 126]]);
  const button = (x: number, y: number, radius: number, colour: string) => dot(x, y, radius, colour);
  return ink.soft(path, {
    fill: ink.linear(0, 112, 0, 127, ['#ff8b8b', '#ff4d63', '#ee2f4e']),
    edge: { colour: '#a20f30', width: 5, blur: 1.6, opacity: .6 },
  }) +
    button(-94, 119.4, 4, '#ffe14d') + button(-85.6, 116.8, 2.2, '#fff') + button(-85.6, 122.4, 2.2, '#fff') +
    button(-79, 116.8, 2.2, '#8ff0ff') + button(-79, 122.4, 2.2, '#8ff0ff');
};
// Three pictures from one drawing, so that hand and remote keep their fit. The extra thumb is a
// short limb, about 4.8 long between its joints, which lies over the remote; the fist's own thumb
// belongs to `palm` and stays behind it.
cut(
  (ink) =>
    handIn(ink, 'fist', 'palm', [-70, 104], { turn: 14, size: 1 }) + part('remote', remote(ink)) +
    limb(ink, 'thumb', [-71.6, 110.4], [-75.4, 113.4], [3.2, 3.3, 3.1]),
  {
    _25: { show: ['palm'], at: placed('Babysitnormaltv', '_25') },
    _27: { show: ['remote'], at: placed('Babysitnormaltv', '_27') },
    _26: { show: ['thumb'], at: placed('Babysitnormaltv', '_26') },
  },
);

/** A finger at her cheek. */
cut((ink) => handIn(ink, 'flat', 'hand', [59, 22], { turn: 122, side: -1 }), { _28: { at: placed('Babysitthinking', '_28') } });

/** A foot under the hem of her bathrobe. */
single({ _334: (ink) => foot34(ink, skin, 'foot', { x: 44.5, y: 22, size: 1.66 }) });

/** On the floor under her feet. */
single({ Bitmap4: (ink) => shadow(ink, 70.5, 31, 68, 24) });
