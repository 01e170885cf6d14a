/**
 * Pimsy puts on lipstick: she turns to the mirror, dabs three times and turns back. The title screen shows it,
 * and so does the dressing room, each with what else belongs there.
 */
import type { Place } from '../../../kit/definition.ts';
import { define, type Drawn, picture } from '../../../library/define.ts';
import type { Act, Figure } from '../../figure.ts';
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
    mouth,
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
} satisfies Figure<string>;

type Part = keyof typeof MAKING_UP.parts;
export type Places = Readonly<Record<string, Place>>;

const LOOKING: Places = {
  face: { x: 18.8, y: -74.8, scale: [.966, .95], skew: [6.8, 6.6] },
  eyes: { x: 20.2, y: -50.2, scale: [1.387, 1.365], skew: [6.8, 6.6] },
  mouth: { x: 7.9, y: .5, scale: [.66, .95], skew: [6.8, 6.6] },
  ...reaching([-29.1, 30], [-62, 70], { x: -21.4, y: 36, scale: [1, 1.15], skew: [-147.3, 32] }),
  dress: { x: 4.9, y: 65.6, scale: [.99, .97], turn: 2.2 },
  skirt: { x: 1.5, y: 154.8, scale: [1, .98], turn: 2.2 },
};
/** The lipstick has gone all along her lips. */
const ALONG: Places = {
  ...LOOKING,
  face: { x: 15.8, y: -75.3, skew: [5, 4.9] },
  eyes: { x: 18, y: -50.8, skew: [5, 4.9] },
  mouth: { x: 7.2, y: .2, skew: [5, 4.9] },
  ...reaching([-29.2, 30.1], [-57, 68], { x: -10.8, y: 32.9, scale: [1, 1.15], skew: [-142.5, 36.7] }),
};

/** Frames 0 to 79. `away` is what else stands elsewhere while she looks into the mirror, `alongToo` at the far end of each stroke. */
export function strokes(away: Places = {}, alongToo: Places = {}): Readonly<Record<number, { to: Places } | 'rest'>> {
  const to = (...places: readonly Places[]): { to: Places } => ({ to: Object.assign({}, ...places, away) });
  const looking = to(LOOKING);
  const along = to(ALONG, alongToo);
  return { 10: looking, 20: looking, 29: along, 37: looking, 46: along, 54: looking, 63: along, 71: looking, 79: 'rest' };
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
