/** Ways of the mother's hands: told as places of the hand by frame, and her arm follows. */
import type { Pose } from '../../../characters/figure.ts';
import { ARMS, frontMother, type FrontPart } from '../../../characters/mother/front.ts';
import { type ArmParts, type Hand, holdingOut, leading } from '../../../characters/reach.ts';
import type { Keys } from '../../../library/keys.ts';

/**
 * Hand places by frame become poses for hand, forearm and upper arm of one side, ready to be
 * merged with body poses. `hand` serves a movement, `holding` a fixed grip.
 */
export type Poses = Record<number, Pose<FrontPart>>;
type Side = 'Left' | 'Right';

const armOf = (side: Side) => (side === 'Left' ? ARMS.left : ARMS.right);
const atRest = ({ x, y, turn }: Hand): Hand => ({ x, y, turn });
export const HAND_AT_REST = { Left: atRest(frontMother.parts.handLeft), Right: atRest(frontMother.parts.handRight) };

const partsOf = (side: Side): ArmParts<FrontPart> => [`hand${side}`, `forearm${side}`, `arm${side}`];

/**
 * `way` is spread last, so one with its own frame 0, like `BACK` for the card, replaces the
 * resting start.
 */
export const hand = (side: Side, way: Keys<Hand>): Poses => leading(armOf(side), partsOf(side), { 0: HAND_AT_REST[side], ...way });
export const holding = (side: Side, held: Hand & { frame: number }) => holdingOut(armOf(side), partsOf(side), held);
