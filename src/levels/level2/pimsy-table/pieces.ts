/** What Pimsy works on. While she works, her body shows the stage's own pieces in their own places, so that nothing jumps. */
import type { Child } from '../../../controller/stages.ts';
import type { Place } from '../../../kit/definition.ts';
import type { Drawn } from '../../../library/define.ts';
import type { Step2 } from '../cast.ts';
import { onTheTables } from '../stage.ts';

/** Where her bodies have their origin on the stage, and their scale. */
const BODY = { x: 340.16, y: 244.27, scale: .515 };

export type Lying = Drawn & { x: number; y: number; scale: readonly [number, number] };
const both = (scale: Place['scale'] = 1) => (typeof scale === 'number' ? [scale, scale] as const : scale);

/** A piece of the stage in her own measure, held on one of its frames. */
export function piece(name: Child<Step2>, frame = 0): Lying {
  const { of, x = 0, y = 0, scale, skew } = onTheTables.find((thing) => thing.name === name)!;
  const [across, down] = both(scale);
  return { of, frame, skew, x: (x - BODY.x) / BODY.scale, y: (y - BODY.y) / BODY.scale, scale: [across / BODY.scale, down / BODY.scale] };
}

/** One of the things that an unturned piece is made of, by itself. */
export function within(whole: Lying, { x = 0, y = 0, scale, ...part }: Drawn): Lying {
  const [[wholeAcross, wholeDown], [across, down]] = [whole.scale, both(scale)];
  return { ...part, x: whole.x + x * wholeAcross, y: whole.y + y * wholeDown, scale: [across * wholeAcross, down * wholeDown] };
}

const { x, y } = piece('fringe');
/** The cut fringe, about its middle. */
export const FRINGE = { of: 'paper1', frame: 1, x, y, pivot: [28.6, 1.5] } satisfies Drawn;
