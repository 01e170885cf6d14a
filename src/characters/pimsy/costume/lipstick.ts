/**
 * Pimsy puts on lipstick: she turns to the mirror, dabs three times and turns back. The title screen shows it,
 * and so does the dressing room, each with what else belongs there.
 */
import type { Place } from '../../../kit/definition.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import { type Act, type Figure, type Pose, turned } from '../../figure.ts';
import { COSTUME } from './bodies.ts';
import { LEGS, SLEEVED } from './limbs.ts';

type Spot = readonly [x: number, y: number];

/** A limb between two joints: where its picture has the upper one, and how far below it the other. */
function between([x, y]: Spot, [toX, toY]: Spot, pivot: Spot, long: number): Place {
  const [dx, dy] = [toX - x, toY - y];
  return { x, y, scale: [1, Math.hypot(dx, dy) / long], turn: (-Math.atan2(dx, dy) * 180) / Math.PI, pivot };
}
export const arm = (shoulder: Spot, elbow: Spot): Place => between(shoulder, elbow, SLEEVED.shoulder, SLEEVED.long);

/** Her arm with the lipstick, from the shoulder over the elbow to the hand. */
export const reaching = (shoulder: Spot, elbow: Spot, { x, y, ...hand }: Place & { x: number; y: number }) => ({
  arm: arm(shoulder, elbow),
  forearm: between(elbow, [x, y], [-.1, -26.7], 37),
  lipstick: { x, y, ...hand },
});
const REST = reaching([-34.9, 30.2], [-68, 72], { x: -31.1, y: 46.7, scale: [1, 1.165], skew: [-151.3, 28.7] });

const { face, mouth, dress, skirt, legs, armLeft } = COSTUME.parts;

export const MAKING_UP = {
  parts: {
    /** The hand that has the lipstick is the one on the picture's left. */
    lipstick: { of: 'c_fingernew1_1', frame: 25, ...REST.lipstick, pivot: [6, -14.1] },
    forearm: { of: 'hand', frame: 1, ...REST.forearm },
    eyes: { of: 'Eyefrontblink', x: 4.3, y: -56.9, scale: 1.387 },
    mouth: { ...mouth, of: 'mouthBeingPainted', frame: undefined, follow: 0, once: true },
    face,
    skirt,
    dress,
    legs,
    arm: { ...armLeft, ...REST.arm },
    thighLeft: LEGS.thighLeft,
    thighRight: LEGS.thighRight,
  },
  head: ['eyes', 'mouth', 'face'],
  neck: COSTUME.neck,
  longHair: COSTUME.longHair,
} satisfies Figure<string>;

type Part = keyof typeof MAKING_UP.parts;
export type Places = Readonly<Record<string, Place>>;

/** From the wrist to the lipstick's tip, while the hand hangs down. */
const TIP = [4.5, 44] as const;

/** The hand that holds the tip to a spot. */
function touching([x, y]: Spot, turn: number) {
  const [right, down] = turned(TIP, [0, 0], turn);
  return { x: x - right, y: y - down, scale: [1, 1.15], skew: [turn, turn + 180] } as const;
}

const LEANING = {
  dress: { x: 4.9, y: 65.6, scale: [.99, .97], turn: 2.2 },
  skirt: { x: 1.5, y: 154.8, scale: [1, .98], turn: 2.2 },
} as const;
const SHOULDER = [-29.1, 32] as const;
/** The lipstick at one corner of her lips, in their middle, and at the other corner. */
const ON_HER_LIPS = [
  { tilt: 6, ...reaching(SHOULDER, [-57, 66], touching([-2, 1], -142)) },
  { tilt: 5, ...reaching(SHOULDER, [-50, 69], touching([7, 4], -139)) },
  { tilt: 4, ...reaching(SHOULDER, [-44, 69], touching([15, 2], -134)) },
] as const;
/** By frame, which of them. */
const STROKES = { 10: 0, 20: 0, 25: 1, 29: 2, 33: 1, 37: 0, 42: 1, 46: 2, 50: 1, 54: 0, 59: 1, 63: 2, 67: 1, 71: 0 } as const;

/** Frames 0 to 79. `away` is what else stands elsewhere while she looks into the mirror. */
export function strokes(away: Places = {}): Readonly<Record<number, Pose<'mouth'> & { to: Places } | 'rest'>> {
  const poses = ON_HER_LIPS.map(({ tilt, ...arm }) =>
    ({ tilt, head: [5.5, 2], mouth: { scale: [.86, .966] }, to: { ...LEANING, ...arm, ...away } }) as const
  );
  return { ...Object.fromEntries(Object.entries(STROKES).map(([frame, spot]) => [frame, poses[spot]])), 79: 'rest' };
}

/** While she looks into the mirror her eyes do. */
export const GLANCE: Act<Part>['looks'] = { eyes: { 10: { of: 'Eyefrontblinklookani' }, 79: { of: 'Eyefrontblink' } } };

define({
  c_fingernew1_1: {
    frames: 26,
    parts: [{ of: '_323_', x: -7.7, y: -15.2, scale: [.382, .372] }, { of: '_324_', x: -7.4, y: -5.3, scale: [.385, .372] }] as Drawn[],
  },
  handabcd: picture('_8', { x: -11.6, y: -25.9, scale: [.494, .489], skew: [-2.8, 0] }),
});
