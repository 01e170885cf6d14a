/** Everything that the mother does at her table, one state a frame. Each body draws the table too, beneath her hands. */
import { define } from '../../../library/define.ts';
import type { ClipName } from '../../../library/names.ts';
import { eased, stateClip } from '../../../library/states.ts';

/**
 * A row's position is its frame number, and rows without a label still count. The spans in STATES
 * rely on this: withcuteband is row 7 and raisehand is row 21, so a row inserted above them shifts
 * both.
 */
const BODIES: readonly (readonly [label: string, body: ClipName])[] = [
  ['normal', 'momcomelaughingcopy2'],
  ['lookpimsy', 'momcometencecopy'],
  ['laugh', 'momlaughingcopy'],
  ['', 'momcomenormaltalkcopy'],
  ['witheband', 'mombandinhand'],
  ['', 'mombandinhandtence'],
  ['cutband', 'mombandinhandcutband'],
  ['withcuteband', 'mombandinhandinband'],
  ['', 'mombandinhandtence1'],
  ['knot1', 'mommakeskirtstitching'],
  ['knot2', 'mommakeskirtstitching1'],
  ['knot3', 'mommakeskirtstitching2'],
  ['knot4', 'mommakestickband'],
  ['sayok', 'momcomenormalsayok'],
  ['thumb', 'momcomenormalthumbsup'],
  ['sticktalk', 'momsaypimsy'],
  ['withstepler', 'momcomestepler'],
  ['applyglueskirt', 'mommakeskirtdropglu'],
  ['applygluefan', 'mommakeFANdropglucopy'],
  ['talkphone', 'momonphone'],
  ['measure', 'momwristmeasurment'],
  ['raisehand', 'momsaypimsyraisehand'],
  ['normal1', 'momcomelaughingcopy'],
];

const HEAD_AND_TRUNK = { x: 0, y: -101.1, scale: [.894, .723] } as const;
/** While she holds out the cut band, only that hand can be pressed. */
const HAND = { x: 103, y: -23.8, scale: [.36, .42] } as const;

/**
 * The press area covers rows 0 to 21, so normal1, row 22, has none. It shrinks to HAND on 7 and is
 * back on head and trunk from 8.
 */
const STATES = stateClip(BODIES.map(([label, of]) => [label, { of }]), {
  over: [{ of: 'hit', name: 'mhit', ...HEAD_AND_TRUNK, on: [0, 21], jump: { 7: HAND, 8: HEAD_AND_TRUNK } }],
});

// Each key is the state she enters, followed by the clip that leads into it and the states it
// leads from. For example, bendingToTheSkirt starts in the pausing stance of withstepler and ends
// in knot4.
define({
  mc_mom_step01copy: eased(STATES, {
    normal: ['leaningBack', 'lookpimsy'],
    lookpimsy: ['leaningToPimsy', 'normal', 'normal1', 'sayok'],
    witheband: ['liftingTheBand', 'normal'],
    withstepler: ['pausingHerWork', 'knot1', 'knot2', 'knot3'],
    knot4: ['bendingToTheSkirt', 'withstepler'],
    laugh: ['leavingTheStapler', 'knot4'],
    talkphone: ['answeringTheCall', 'normal'],
    normal1: ['endingTheCall', 'talkphone'],
  }),
});
