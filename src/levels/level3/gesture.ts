/** One arm swings about shoulder and elbow while her head tilts. It is set on every frame, so that no joint opens on the way. */
import type { Pose } from '../../characters/figure.ts';
import { inBetweens, type Keys, mixAll, swinging } from '../../library/keys.ts';
import { RIG, type RigPart, stand } from './rig.ts';

/** Degrees: upper arm and forearm outwards and up, the head clockwise. An elbow that comes `nearer` to us shortens the upper arm by that share. */
type Bearing = { readonly [joint in 'arm' | 'forearm' | 'tilt' | 'nearer']?: number };
type Side = keyof typeof LIMBS;

const LIMBS = { left: ['armLeft', 'forearmLeft', 'handLeft'], right: ['armRight', 'forearmRight', 'handRight'] } as const;
/** The share of the upper arm's drawing that gets shorter: the round of the elbow has to stay under the forearm's end. */
const ABOVE_THE_ELBOW = .8;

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

const AT_REST = { arm: 0, forearm: 0, tilt: 0, nearer: 0 };
const between = (from: Required<Bearing>, to: Required<Bearing>, time: number) =>
  mixAll(from, to, swinging(time), ['arm', 'forearm', 'tilt', 'nearer']);

/** What a bearing leaves out is 0. */
export function gesture(side: Side, way: Keys<Bearing>): Record<number, Pose<RigPart>> {
  const bearings = Object.fromEntries(Object.entries(way).map(([frame, bearing]) => [frame, { ...AT_REST, ...bearing }]));
  return Object.fromEntries(inBetweens(AT_REST, bearings, between).map(([frame, bearing]) => [frame, posed(side, bearing)]));
}
