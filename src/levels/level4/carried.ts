/** Who hangs under the pointer in level 4, and Layla's toy. */
import { MOUTH } from '../../characters/pimsy/mouths.ts';
import { bothArms } from '../../characters/puppet/bones.ts';
import type { Rig } from '../../characters/puppet/rig.ts';
import { define, type Drawn } from '../../library/define.ts';
import type { ClipName } from '../../library/names.ts';
import { place } from '../../library/places.ts';
import { labelledSheet, poseSheet } from '../../library/sheets.ts';
import { LIPS as AKITOS_LIPS } from './akito/face.ts';
import { AKITO } from './akito/rig.ts';
import type { Carried } from './cast.ts';
import { JAKE } from './jake/rig.ts';
import { JAS } from './jas/rig.ts';
import { DOWNCAST } from './layla/bodies.ts';
import { LAYLA } from './layla/rig.ts';
import { GUN_UP, HUNTER, LIAM, SLY, SOBBING } from './liam/rig.ts';
import { LIPS as MIAS_LIPS } from './mia/face.ts';
import { MIA } from './mia/rig.ts';
import { sideBySide, still, stillPimsy } from './stills.ts';

/** Off the floor, a child spreads her arms. */
const lifted = <Name extends string>(rig: Rig<Name>): Rig<Name> => ({ ...rig, rest: { ...rig.rest, ...bothArms(76, 30, 10) } });

// Each figure is a copy of a shared rig in which the later spread wins: DOWNCAST replaces only the
// joints it names in Layla's rest, GUN_UP does the same for the hunter, and the rigs themselves
// stay unchanged for the other clips that use them. A face is changed either by naming another
// clip with `of`, or by picking a drawing of the same mouth sheet with `frame`. The clip names
// must match those that `ch` hangs up below.
define({
  Symbol207: sideBySide(
    235,
    still(AKITO, { eyes: { of: 'japni_eyestensecopy' }, mouth: { frame: AKITOS_LIPS.sad } }),
    still({ ...LAYLA, rest: { ...LAYLA.rest, ...DOWNCAST } }, { eyes: { of: 'laylaeyecopy2' }, mouth: { of: 'jmouth_sad' } }),
    still(JAS, { eyes: { of: 'jaseye01_tence' }, mouth: { of: 'j_lip_sad' } }),
    still(MIA, { eyes: { of: 'vinagirleyescopy' }, mouth: { frame: MIAS_LIPS.sad } }),
  ),
  Symbol208: still(lifted(JAS)),
  Symbol209: still(lifted(LAYLA)),
  Symbol210: still(MIA),
  Symbol211: still(AKITO),
  Symbol212: still(JAKE),
  Symbol213: stillPimsy(),
  Symbol214: still({ ...HUNTER, rest: { ...HUNTER.rest, ...GUN_UP } }, SLY),
  Symbol215: still(LIAM, SOBBING),
  Symbol216: stillPimsy({ eyes: { of: 'Eyefrontblinkcopy3' }, mouth: { frame: MOUTH.tense } }),
});

/** Held by the waist, so that the finger leaves the face free. */
const WAIST = 90;
/**
 * The pivot is measured in the clip's own units, before scaling, so at .44 the figure's origin
 * lies 90 * .44 = 39.6 above the holding point, and at .5 it lies 45 above. `more` is spread last
 * and can override any of the other values.
 */
const held = (of: ClipName, scale: number, more: Partial<Drawn> = {}): Drawn[] => [{ of, scale, pivot: [0, WAIST], ...more }];
/** As the stage turns them. */
const TURNED = { mirror: true } as const;

// The keys of `ch` are the labels of `Carried`, so a name changed there has to change here too. In
// the toy's sheet the label `kangaroo` is a position in the list counted from 0: `rope1` is 0 and
// `kangaroo11` is 1, so putting a picture before it means moving the label. The stop on frame 0
// keeps the sheet from running on through its pictures.
define({
  ch: labelledSheet<Carried>({
    jas: held('Symbol208', .44, TURNED),
    layla: held('Symbol209', .44, TURNED),
    mia: held('Symbol210', .44),
    akito: held('Symbol211', .44, TURNED),
    jake: held('Symbol212', .46),
    pimsy: held('Symbol213', .46),
    liam: held('Symbol214', .5),
    sadliam: held('Symbol215', .48),
    sadpimsy: held('Symbol216', .48),
    all: held('Symbol207', .36),
  }),

  /** Only the toy is carried in the play; the rest are its properties and Pimsy's things. */
  MOALLOBJECTcopy3: {
    ...poseSheet(13, [
      place('rope1', 0, 0, 2),
      place('kangaroo11', 0, -10, .8),
      place('earringsbox', 0, 0, 1.6),
      place('necklessbox', 0, 0, 1.5),
      place('braceletbox', 0, 0, 1.8),
      place('Symbol107', 0, 0), // brush
      place('_365_', 0, 0, .9, { centred: true }), // lipstick
      place('_355', 0, 0, .9, { centred: true }), // eyeliner
      place('_317_', 0, 0, .55, { centred: true }), // comb
      place('Symbol109', 0, -30, .66), // dress
      place('PEFANcopy3', -22, -14, .92, { frame: 0 }),
      place('Symbol110', 0, 0), // shoes
      place('_358', 0, 0, .6, { centred: true }), // bow
    ]),
    labels: { kangaroo: 1 },
    scripts: { 0: (me) => me.stop() },
  },
});
