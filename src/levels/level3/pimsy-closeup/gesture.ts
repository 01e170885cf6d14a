/** One arm swings about shoulder and elbow while her head tilts. It is set on every frame, so that no joint opens on the way. */
import type { Pose } from '../../../characters/figure.ts';
import { stance } from '../../../characters/pimsy/costume/bodies.ts';
import type { RigPart } from '../rig.ts';

/** Degrees: upper arm and forearm outwards and up, the head clockwise. */
type Angles = readonly [arm: number, forearm: number, tilt: number];

const softly = (share: number): number => (1 - Math.cos(share * Math.PI)) / 2;

export function gesture(side: 'left' | 'right', way: Readonly<Record<number, Angles>>): Record<number, Pose<RigPart>> {
  const keys = Object.entries(way).map(([frame, angles]) => ({ frame: +frame, angles }));
  const poses: Record<number, Pose<RigPart>> = {};
  keys.slice(1).forEach((to, index) => {
    const from = keys[index]!;
    for (let frame = from.frame; frame <= to.frame; frame++) {
      const share = softly((frame - from.frame) / (to.frame - from.frame));
      const angle = (joint: 0 | 1 | 2): number => from.angles[joint] + (to.angles[joint] - from.angles[joint]) * share;
      poses[frame] = { ...stance({ [side]: [angle(0), angle(1)] }), tilt: angle(2) };
    }
  });
  return poses;
}
