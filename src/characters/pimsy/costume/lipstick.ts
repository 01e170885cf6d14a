/**
 * Pimsy puts on lipstick: she turns to the mirror, dabs three times and turns back. The title screen shows it,
 * and so does the dressing room, each with what else belongs there.
 */
import type { Box } from '../../../../art/kit/ink.ts';
import type { Place } from '../../../kit/definition.ts';
import { circle, draw } from '../../../kit/drawing.ts';
import { define } from '../../../library/define.ts';
import { fitted } from '../../../library/fitted.ts';
import { type Spot, turned } from '../../../library/geometry.ts';
import type { Keys } from '../../../library/keys.ts';
import type { Figure, Pose } from '../../figure.ts';
import { limbBetween } from '../../reach.ts';
import { EYES_AT } from '../front.ts';
import { COSTUME } from './figure.ts';
import { LEGS, SLEEVED } from './limbs.ts';

/** From the elbow to the wrist. */
export const FOREARM = 37;

/** An arm with its hand raised, joint by joint. The hand's `turn` is -180 when it points straight up. */
export interface Raised {
  shoulder: Spot;
  elbow: Spot;
  wrist: Spot;
  turn: number;
}

export function limbs({ shoulder, elbow, wrist }: Raised): { arm: Place; forearm: Place } {
  const forearm = { ...limbBetween(elbow, wrist, FOREARM), pivot: [0, 0] as const };
  // It swings over the top.
  if (forearm.turn > 0) forearm.turn -= 360;
  return { arm: { ...limbBetween(shoulder, elbow, SLEEVED.long), pivot: SLEEVED.shoulder }, forearm };
}

/** Her arm with the lipstick. */
export const reaching = (raised: Raised) => ({ ...limbs(raised), lipstick: { x: raised.wrist[0], y: raised.wrist[1], turn: raised.turn } });

const BEFORE_HER: Raised = { shoulder: [-34.9, 30.2], elbow: [-62, 72], wrist: [-30, 56], turn: -140 };
const REST = reaching(BEFORE_HER);

const { face, mouth, dress, skirt, legs, armLeft } = COSTUME.parts;

export const MAKING_UP = {
  parts: {
    /** The hand that has the lipstick is the one on the picture's left. */
    lipstick: { of: 'c_fingernew1_1', frame: 25, ...REST.lipstick },
    forearm: { of: 'handabcd', ...REST.forearm },
    eyes: { of: 'Eyefrontblink', ...EYES_AT },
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

type Places = Readonly<Record<string, Place>>;

/** From the wrist to the lipstick's tip, while the hand hangs down. */
const TIP = [0, 50] as const;

/** The arm that holds the tip to a spot. */
function touching([x, y]: Spot, turn: number, elbow: Spot): Raised {
  const [right, down] = turned(TIP, [0, 0], turn);
  return { shoulder: [-29.1, 32], elbow, wrist: [x - right, y - down], turn };
}

const LEANING = {
  dress: { x: 4.9, y: 65.6, scale: [.99, .97], turn: 2.2 },
  skirt: { x: 1.5, y: 154.8, scale: [1, .98], turn: 2.2 },
} as const;
/** The lipstick at one corner of her lips, in their middle, and at the other corner. */
export const ON_HER_LIPS = [
  { tilt: 6, raised: touching([-2, -3], -140, [-54, 70]) },
  { tilt: 5, raised: touching([7, 0], -138, [-49, 72]) },
  { tilt: 4, raised: touching([15, -2], -134, [-45, 70]) },
] as const;
/** By frame, which of them. */
const STROKES = { 10: 0, 20: 0, 25: 1, 29: 2, 33: 1, 37: 0, 42: 1, 46: 2, 50: 1, 54: 0, 59: 1, 63: 2, 67: 1, 71: 0 } as const;

/** Frames 0 to 79. `away` is what else stands elsewhere while she looks into the mirror. */
export function strokes(away: Places = {}): Keys<Pose<'mouth'> & { to: Places } | 'rest'> {
  const poses = ON_HER_LIPS.map(({ tilt, raised }) =>
    ({ tilt, head: [5.5, -2], mouth: { scale: [.86, .966] }, to: { ...LEANING, ...reaching(raised), ...away } }) as const
  );
  return { ...Object.fromEntries(Object.entries(STROKES).map(([frame, spot]) => [frame, poses[spot]])), 79: 'rest' };
}

/** Hand and lipstick hang from the wrist. */
export const GRIP = { hand: [-14, -6, 28, 33], lipstick: [-9, 11, 18, 42] } as const satisfies Record<string, Box>;

const TAPERED = `M-10.6 0C-11.6 14-8.4 26-7 ${FOREARM}A7 7 0 0 0 7 ${FOREARM}C8.4 26 11.6 14 10.6 0Z`;
const SKIN = { light: '#FFF1E6', base: '#FFDCC4', elbow: '#FDCDB0', shade: '#F8B592' };

define({
  c_fingernew1_1: { frames: 26, parts: [fitted('_323_', GRIP.hand), fitted('_324_', GRIP.lipstick)] },
  /** The forearm of a folded arm. It is shaded all round the elbow, which the hanging one leaves plain to hide its seam. */
  handabcd: {
    parts: [{
      of: draw(
        {
          d: circle(0, 0, 10.6),
          fill: { radial: [0, 3, 0, 0, 0, 10.6], stops: [[0, SKIN.light], [.6, SKIN.base], [1, SKIN.elbow]] },
        },
        {
          d: TAPERED,
          fill: {
            linear: [-11, 0, 11, 0],
            stops: [[0, SKIN.shade], [.25, SKIN.base], [.5, SKIN.light], [.75, SKIN.base], [1, SKIN.shade]],
          },
        },
        { d: TAPERED, fill: { linear: [0, 0, 0, 12], stops: [[0, 'rgba(255,220,196,0.55)'], [1, 'rgba(255,220,196,0)']] } },
      ),
    }],
  },
});
