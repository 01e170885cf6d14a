/** Ways of the mother's hands: told as places of the hand by frame, and her arm follows. */
import type { Pose } from '../../../characters/figure.ts';
import { ARMS, frontMother, type FrontPart } from '../../../characters/mother/front.ts';
import { type Hand, leading, reach } from '../../../characters/reach.ts';

export type Poses = Record<number, Pose<FrontPart>>;
type Side = 'Left' | 'Right';

const armOf = (side: Side) => (side === 'Left' ? ARMS.left : ARMS.right);
const atRest = ({ x, y, turn }: Hand): Hand => ({ x, y, turn });
export const HAND_AT_REST = { Left: atRest(frontMother.parts.handLeft), Right: atRest(frontMother.parts.handRight) };

export const hand = (side: Side, way: Readonly<Record<number, Hand>>): Poses =>
  leading<FrontPart>(armOf(side), [`hand${side}`, `forearm${side}`, `arm${side}`], { 0: HAND_AT_REST[side], ...way });

/** The whole arm where a hand is held from the start. */
export function holding(side: Side, held: Hand & { frame: number }) {
  const { lower, upper } = reach(armOf(side), held);
  return { [`hand${side}`]: held, [`forearm${side}`]: lower, [`arm${side}`]: upper };
}
