/** How every friend sways with a feeling. A rig needs the parts `body`, `head` and `mouth` for it; arms swing along if it has them. */
import { bothArms } from '../../../characters/puppet/bones.ts';
import { perform, type Performance } from '../../../characters/puppet/perform.ts';
import type { Rig, Stance } from '../../../characters/puppet/rig.ts';
import { repeated } from '../../../library/keys.ts';

/** Each goes there and back in a loop, or so many times. */
const SWAYS = {
  calm: { move: { body: { y: -1.6 }, head: { turn: 3.2, y: -1 }, ...bothArms(3, 2) } },
  tense: { move: { body: { y: -2 }, head: { turn: 1.7, y: -2 }, ...bothArms(-2, -5) } },
  sobbing: { move: { body: { y: -3.4 }, head: { turn: 2.8, y: -1.6 }, mouth: { wide: .08, tall: -.14 }, ...bothArms(3, -8) } },
  laughing: { move: { body: { y: -3.4 }, head: { turn: 4, y: -2 }, mouth: { wide: .11, tall: .08 }, ...bothArms(6, 6) } },
  shivering: { move: { body: { x: -1.6, y: 1 }, head: { turn: -2.4, y: 1.4 }, ...bothArms(-2, -4, -5) }, times: 2 },
} satisfies Record<string, { move: Stance<string>; times?: number }>;

/** Hands before the chest, as a stance; and the move that brings them together. */
export const CLAP = { apart: bothArms(42, -146, -52), together: bothArms(-30, 32, -16) };

export type Mood = keyof typeof SWAYS;

/** The moves of one loop, which ends on its last frame. `along` is what a friend has that swings too: a tail, a trunk. */
export function sway(mood: Mood, frames: number, along: Stance<string> = {}): Record<number, Stance<string>> {
  const { move, times = 1 }: { move: Stance<string>; times?: number } = SWAYS[mood];
  const long = Math.floor((frames - 1) / times);
  return repeated(times, long, { [Math.floor(long / 2)]: { ...move, ...along }, [long]: {} });
}

/** `moodBody(JAS, 'sobbing', { frames: 20, show: { eyes: { of: 'jaseye01_sobbing' } } })` */
export const moodBody = <Name extends string>(rig: Rig<Name>, mood: Mood, plan: Performance<NoInfer<Name>> & { frames: number }) =>
  perform(rig, { moves: sway(mood, plan.frames), ...plan });
