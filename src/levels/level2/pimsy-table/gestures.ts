/** What several of her bodies do alike: breathe, talk, think, and wait with a thing in her hands. */
import { MOUTH } from '../../../characters/pimsy/mouths.ts';
import { type LineName, speech } from '../../../characters/speech/bubble.ts';
import type { Drawn } from '../../../library/define.ts';
import { alternating, type Keys, leadIn } from '../../../library/keys.ts';
import type { ClipName } from '../../../library/names.ts';
import { ledInto } from '../../../library/states.ts';
import { type Seated, seated } from './figure.ts';
import { HANDS } from './hands.ts';
import { AT_REST, type Moves, type Posture } from './posture.ts';

export const breathing = (full: number, end: number, posture = AT_REST): Moves =>
  alternating([0, full, end], posture, { bow: -.8, tilt: 2.7 });

/** Her mouth opens on the first frame, and shuts and opens in turn until the last. */
export function chatter(first: number, last: number, every: number): Keys<number> {
  const turns = Array.from({ length: Math.floor((last - first) / every) + 1 }, (_, i) => first + i * every);
  return alternating(turns, MOUTH.open, MOUTH.closed);
}

/** The speech bubble beside her head, and above the shelf. */
export const saying = (line: LineName, more: Partial<Drawn> = {}): Drawn => speech(line, { x: 146, y: -258, ...more });

/** The way into a loop: from this posture to the loop's first turning point. */
export function comingTo(loop: ClipName, plan: Seated, from: Partial<Posture>, more: Partial<Seated> = {}) {
  const { frames, keys } = leadIn(from, plan.moves);
  return ledInto(loop, seated({ ...plan, frames, moves: keys, ...more }));
}

export const FINGER_AT_CHIN = { x: -22, y: 42, turn: -156 };

/** A finger at her chin and her eyes up: one pass of it. */
export const pondering = (posture: Posture) => ({
  frames: 20,
  moves: alternating([0, 9, 19], { ...posture, left: FINGER_AT_CHIN }, { tilt: -3.5, left: { x: -22, y: 44, turn: -146 } }),
  left: { 0: HANDS.pointing },
  eyes: { 0: 'up' },
} satisfies Seated);

/** Calm, tense and sobbing, with the thing in the same place. */
export function waiting(posture: Posture, holding: Omit<Seated, 'frames' | 'moves'>) {
  const heaving = (turns: readonly number[], move: Partial<Posture>, gaze: 'tense' | 'sobbing') => seated({
    ...holding,
    frames: turns.at(-1)! + 1,
    moves: alternating(turns, posture, move),
    eyes: { 0: gaze },
    mouth: { 0: MOUTH.tense },
  });
  return {
    calm: seated({ ...holding, frames: 25, moves: breathing(12, 24, posture), eyes: { 0: 'ahead' } }),
    tense: heaving([0, 12, 24], { bow: -1.2 }, 'tense'),
    sobbing: heaving([0, 11, 22], { bow: -3, tilt: -1.5 }, 'sobbing'),
  };
}
