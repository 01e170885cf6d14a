/** What several of her bodies do alike: breathe, talk, think, and wait with a thing in her hands. */
import type { Span } from '../../../kit/definition.ts';
import type { Drawn } from '../../../library/define.ts';
import { AT_REST, type Changes, MOUTH, type Moves, type Posture, type Seated, seated } from './figure.ts';
import { HANDS } from './hands.ts';

/** To and fro between two postures, turning on these frames. */
export const swaying = (turns: readonly number[], first: Partial<Posture>, second: Partial<Posture>): Moves =>
  Object.fromEntries(turns.map((frame, i) => [frame, i % 2 ? second : first]));

export const breathing = (full: number, end: number, posture = AT_REST): Moves => swaying([0, full, end], posture, { bow: -.8, tilt: 2.7 });

/** Her mouth opens on the first frame, and shuts and opens in turn until the last. */
export function chatter(first: number, last: number, every: number): Changes<number> {
  const turns = Array.from({ length: Math.floor((last - first) / every) + 1 }, (_, i) => first + i * every);
  return Object.fromEntries(turns.map((frame, i) => [frame, i % 2 ? MOUTH.closed : MOUTH.open]));
}

/** One line of the speech bubble, beside her head, and the frames over which it fades in. */
export const saying = (line: number, fades?: Span): Drawn => ({
  of: 'h4copy4',
  frame: line,
  x: 215,
  y: -165,
  ...(fades && { jump: { [fades[0]]: { alpha: 0 } }, glide: { [fades[1]]: { alpha: 1 } } }),
});

/** A finger at her chin and her eyes up: one pass of it. */
export const pondering = (posture: Posture) => ({
  frames: 20,
  moves: swaying([0, 9, 19], { ...posture, left: { x: -18, y: 53, turn: -160 } }, { tilt: -3.5, left: { x: -19, y: 54, turn: -150 } }),
  left: { 0: HANDS.pointing },
  eyes: { 0: 'up' },
} satisfies Seated);

/** Calm, tense and sobbing, with the thing in the same place. */
export function waiting(posture: Posture, holding: Omit<Seated, 'frames' | 'moves'>) {
  const heaving = (turns: readonly number[], move: Partial<Posture>, gaze: 'tense' | 'sobbing') => seated({
    ...holding,
    frames: turns.at(-1)! + 1,
    moves: swaying(turns, posture, move),
    eyes: { 0: gaze },
    mouth: { 0: MOUTH.tense },
  });
  return {
    calm: seated({ ...holding, frames: 25, moves: breathing(12, 24, posture), eyes: { 0: 'ahead' } }),
    tense: heaving([0, 12, 24], { bow: -1.2 }, 'tense'),
    sobbing: heaving([0, 11, 22], { bow: -3, tilt: -1.5 }, 'sobbing'),
  };
}
