/** One arm swings about shoulder and elbow while her head tilts. It is set on every frame, so that no joint opens on the way. */
import { type Pose } from '../../../characters/figure.ts';
import { stand } from '../../../characters/pimsy/costume/bodies.ts';
import { RIG, type RigPart } from '../rig.ts';

/** Degrees: upper arm and forearm outwards and up, the head clockwise. An elbow that comes `nearer` to us shortens the upper arm by that share. */
type Bearing = { readonly [joint in 'arm' | 'forearm' | 'tilt' | 'nearer']?: number };
type Side = keyof typeof LIMBS;

const LIMBS = { left: ['armLeft', 'forearmLeft', 'handLeft'], right: ['armRight', 'forearmRight', 'handRight'] } as const;
/** The share of the upper arm's drawing that gets shorter: the round of the elbow has to stay under the forearm's end. */
const ABOVE_THE_ELBOW = .8;
const softly = (share: number): number => (1 - Math.cos(share * Math.PI)) / 2;

function posed(side: Side, { arm, forearm, tilt, nearer }: Required<Bearing>): Pose<RigPart> {
  const [upper, lower, hand] = LIMBS[side];
  const places = stand({ [side]: [arm, forearm] });
  const towardsShoulder = (part: typeof lower | typeof hand) => {
    const by = (axis: 'x' | 'y'): number => places[part]![axis]! + (places[upper]![axis]! - places[lower]![axis]!) * nearer;
    return { ...places[part], x: by('x'), y: by('y') };
  };
  const [across, down] = RIG.parts[upper].scale;
  return {
    tilt,
    to: {
      [upper]: { ...places[upper], scale: [across, down * (1 - nearer * ABOVE_THE_ELBOW)] },
      [lower]: towardsShoulder(lower),
      [hand]: towardsShoulder(hand),
    },
  };
}

export function gesture(side: Side, way: Readonly<Record<number, Bearing>>): Record<number, Pose<RigPart>> {
  const keys = Object.entries(way).map(([frame, bearing]) => ({ frame: +frame, ...bearing }));
  const poses: Record<number, Pose<RigPart>> = {};
  keys.slice(1).forEach((to, index) => {
    const from = keys[index]!;
    for (let frame = from.frame; frame <= to.frame; frame++) {
      const share = softly((frame - from.frame) / (to.frame - from.frame));
      const now = (joint: keyof Bearing): number => (from[joint] ?? 0) * (1 - share) + (to[joint] ?? 0) * share;
      poses[frame] = posed(side, { arm: now('arm'), forearm: now('forearm'), tilt: now('tilt'), nearer: now('nearer') });
    }
  });
  return poses;
}
