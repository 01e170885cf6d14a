/** The mother between her tasks: she smiles, listens, laughs, and talks on the telephone. */
import { MOTHERS_MOUTH } from '../../../characters/mother/mouths.ts';
import { inHand } from '../../../characters/mother/posed.ts';
import { LAUGHING } from '../../../characters/mother/side.ts';
import { define } from '../../../library/define.ts';
import { fading } from '../../../library/fleeting.ts';
import { alternating } from '../../../library/keys.ts';
import { comingTo, type Seated, seated, swaying } from './seated.ts';
import { ON_THE_SKIRT, STAPLER_AT_REST } from './stapling.ts';

/**
 * Builds the loops that the mother plays between tasks, and the short clips that lead into them. A
 * plan such as `smiling` is kept apart from its clip because two builders need it: `seated` makes
 * the loop, and `comingTo` makes a way into it from another stance. The loop's name and the plan
 * given to `comingTo` must belong together, or the figure would jump where the loop takes over.
 */
const smiling: Seated = swaying([9, 17], { tilt: -2.5, breath: .7 });
const SMILING = seated(smiling);

/** She leans her head toward Pimsy. */
const ATTENTIVE = { lean: 1.5, tilt: 5 };
/**
 * Starts from `ATTENTIVE`, not upright: the tilt goes from 5 to 3 on frame 11 and is back at 5 on
 * frame 23.
 */
const listening: Seated = { ...swaying([11, 23], { tilt: 3, breath: .7 }, ATTENTIVE), rest: { mouth: { frame: MOTHERS_MOUTH.listening } } };
const laughing: Seated = { ...swaying([5, 10], { tilt: 2, nod: 2.6, breath: 1.6 }), rest: LAUGHING };

const AT_EAR = { wrist: [-60, -70], turn: -162, elbow: [-84, -4] } as const;
/**
 * Also fades out in `endingTheCall`, whose `smiling` plan holds nothing itself.
 */
const TELEPHONE = inHand('near', { of: 'mo', x: -3, y: 39, turn: 142, scale: .9 });
const CALLING = { tilt: -4.2, near: AT_EAR };
/**
 * The moving mouth is added in `momonphone` alone, since its keys, 6 to 24, are timed to that loop
 * of 25 frames.
 */
const calling: Seated = {
  ...swaying([12, 24], { tilt: -2, near: { ...AT_EAR, wrist: [-58.6, -70.4], turn: -160 } }, CALLING),
  holds: [TELEPHONE],
  rest: { nearHand: { frame: 0 } },
};

define({
  momcomelaughingcopy2: SMILING,
  momcomelaughingcopy: SMILING,
  momcometencecopy: seated(listening),
  momlaughingcopy: seated(laughing),
  momonphone: seated({
    ...calling,
    rest: { ...calling.rest, mouth: { frame: MOTHERS_MOUTH.busy } },
    looks: { mouth: alternating([6, 12, 18, 24], MOTHERS_MOUTH.closed, MOTHERS_MOUTH.busy) },
  }),

  leaningToPimsy: comingTo('momcometencecopy', listening, {}),
  leaningBack: comingTo('momcomelaughingcopy2', smiling, ATTENTIVE),
  leavingTheStapler: comingTo('momlaughingcopy', laughing, ON_THE_SKIRT.up, { holds: fading(STAPLER_AT_REST.holds[0], 0) }),
  answeringTheCall: comingTo('momonphone', calling, { near: { wrist: [-8, 14], turn: -104, elbow: [-62, 14] } }),
  endingTheCall: comingTo('momcomelaughingcopy', smiling, CALLING, { holds: fading(TELEPHONE, 0) }),
});
