/** What Pimsy works on. While she works, her body shows the stage's own pieces in their own places, so that nothing jumps. */
import type { Child } from '../../../controller/stages.ts';
import type { Place, Span } from '../../../kit/definition.ts';
import type { Drawn } from '../../../library/define.ts';
import { seenFrom } from '../../../library/places.ts';
import type { Step2 } from '../cast.ts';
import { onTheTables } from '../stage.ts';

/** Where her bodies have their origin on the stage, and their scale. */
const BODY = { x: 340.16, y: 244.27, scale: .515 };

export type Lying = Drawn & { x: number; y: number };

/** A piece of the stage in her own measure, held on one of its frames. */
export function piece(name: Child<Step2>, frame = 0): Lying {
  const { of, x, y, scale, skew } = onTheTables.find((thing) => thing.name === name)!;
  return seenFrom(BODY, { of, frame, x, y, scale, skew });
}

export const FRINGE: Lying = { ...piece('fringe'), of: 'paper1', frame: 1 };

/** It leaves her fingers from this place on the first of these frames, and has slid to its own on the last. */
export function settling(thing: Lying, from: Place, [lets, lies]: Span, last: number): Drawn {
  const { x, y, scale } = thing;
  return { ...thing, on: [lets, last], jump: { [lets]: from }, glide: { [lies]: { x, y, scale, turn: 0, ease: 1 } } };
}

/** It lies there until the first of these frames, and is at that place in her hand after the last. */
export const lifted = (thing: Lying, to: Place, [grasps, holds]: Span): Drawn => ({
  ...thing,
  on: [0, holds - 1],
  glide: { [grasps]: {}, [holds]: to },
});
