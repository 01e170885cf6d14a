/** Her legs hang from the stool, and swing while she enjoys herself. */
import type { Pose } from '../../../characters/figure.ts';
import { bent } from '../../../characters/joints.ts';
import { RIG, type RigPart } from '../rig.ts';

const KNEE = { x: 22, y: 162 } as const;

/** Both at once, by so many degrees. */
export const swung = (degrees: number) =>
  bent(RIG, [['shinLeft', 'footLeft'], [-KNEE.x, KNEE.y], degrees], [['shinRight', 'footRight'], [KNEE.x, KNEE.y], degrees]);

/** To and fro so many times, and at rest again on the last frame. */
export const dangling = (last: number, times: number, degrees: number): Record<number, Pose<RigPart>> =>
  Object.fromEntries(
    Array.from({ length: last }, (_, before) => [before + 1, swung(degrees * Math.sin((2 * Math.PI * times * (before + 1)) / last))]),
  );
