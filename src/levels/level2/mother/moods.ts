/** The mother between her tasks: she smiles, listens, laughs, and talks on the telephone. */
import { MOTHERS_MOUTH } from '../../../characters/mother/mouths.ts';
import { inHand } from '../../../characters/mother/posed.ts';
import { LAUGHING } from '../../../characters/mother/side.ts';
import { define } from '../../../library/define.ts';
import { alternating } from '../../../library/keys.ts';
import { seated, swaying } from './seated.ts';

const SMILING = seated(swaying([9, 17], { tilt: -2.5, breath: .7 }));

const AT_EAR = { wrist: [-60, -70], turn: -162, elbow: [-84, -4] } as const;

define({
  momcomelaughingcopy2: SMILING,
  momcomelaughingcopy: SMILING,
  /** She leans her head toward Pimsy. */
  momcometencecopy: seated({
    ...swaying([11, 23], { tilt: 3, breath: .7 }, { lean: 1.5, tilt: 5 }),
    rest: { mouth: { frame: MOTHERS_MOUTH.listening } },
  }),
  momlaughingcopy: seated({ ...swaying([5, 10], { tilt: 2, nod: 2.6, breath: 1.6 }), rest: LAUGHING }),

  momonphone: seated({
    ...swaying([12, 24], { tilt: -2, near: { ...AT_EAR, wrist: [-58.6, -70.4], turn: -160 } }, { tilt: -4.2, near: AT_EAR }),
    holds: [inHand('near', { of: 'mo', x: -3, y: 39, turn: 142, scale: .9 })],
    rest: { mouth: { frame: MOTHERS_MOUTH.busy }, nearHand: { frame: 0 } },
    looks: { mouth: alternating([6, 12, 18, 24], MOTHERS_MOUTH.closed, MOTHERS_MOUTH.busy) },
  }),
});
