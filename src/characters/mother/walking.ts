/**
 * The mother on her way to the picture's right: she turns to where she goes, and her feet stay where she sets them down.
 * Her steps follow from how far she is from the place where she stands, so they fit any pace.
 */
import type { Place } from '../../kit/definition.ts';
import { draw, outline, rectangle } from '../../kit/drawing.ts';
import { define, type Drawn } from '../../library/define.ts';
import { bothScales, radians, type Spot, turned } from '../../library/geometry.ts';
import { everyFrame, mix, mixSpots, swinging } from '../../library/keys.ts';
import { within } from '../../library/places.ts';
import { act } from '../figure.ts';
import { limbBetween, reach } from '../reach.ts';
import { arm, AT_EASE, elbowOf, FOREARM, type Held, SHOULDERS, type Side, UPPER_ARM } from './arms.ts';
import type { Posed } from './posed.ts';
import { farEye, mother, type MotherPart, nearEye, STANDING } from './side.ts';

const STEP = 190;
const LEG = { thigh: 148, shin: 130, hips: 70 };
const HIPS = { near: -18, far: 22 };
const DRESS_TO_NECK = 60;
const SIDES = ['near', 'far'] as const;
/** Within this much of her place she turns between us and her way. */
const TURNING = 90;

/** Where a foot is, in steps from her place, and how far it is through the air, while she is at `x` from there. */
function footAt(side: Side, x: number): { at: number; lifted: number } {
  const steps = Math.abs(x) / STEP;
  // The step at her place is half a one, with the foot that need not pass the other.
  const halves = side === (x < 0 ? 'near' : 'far');
  if (halves && steps < .5) return { at: swinging(2 * steps), lifted: Math.sin(2 * Math.PI * steps) / 2 };
  const since = steps + (halves ? -.5 : .5);
  const swing = Math.max(0, (since % 2) - 1);
  return { at: 2 * Math.floor(since / 2) + (halves ? 1 : 0) + 2 * swinging(swing), lifted: Math.sin(Math.PI * swing) };
}

/** How far a foot is ahead of her, in steps, at `x` from her place. */
const ahead = (side: Side, x: number): number => Math.sign(x) * footAt(side, x).at - x / STEP;
/** She is lowest when her feet are farthest apart. */
const sunk = (x: number): number => 11 * Math.sin((Math.PI * x) / STEP) ** 2;
const turnedAt = (x: number): number => Math.min(1, Math.abs(x) / TURNING);

/** The heel comes down first, and leaves the floor first. */
function leg(side: Side, x: number): Record<'thigh' | 'shin' | 'foot', Place> {
  const { lifted } = footAt(side, x);
  const out = ahead(side, x);
  const tiptoe = Math.max(0, -out - .12) * 90 + 16 * lifted - Math.max(0, out - .2) * 50;
  const hip: Spot = [mix(HIPS[side], -10, .7 * turnedAt(x)), LEG.hips + sunk(x)];
  const ankle: Spot = [hip[0] + out * STEP, LEG.hips + LEG.thigh + LEG.shin - 5 * lifted - .55 * Math.max(0, tiptoe)];
  const limb = { shoulder: hip, upper: LEG.thigh, lower: LEG.shin, side: 1, wrist: [0, 0], akimbo: true } as const;
  const { lower } = reach(limb, { x: ankle[0], y: ankle[1], turn: 0 });
  const knee: Spot = [lower.x!, lower.y!];
  return {
    thigh: limbBetween(hip, knee, LEG.thigh),
    shin: limbBetween(knee, ankle, LEG.shin),
    foot: { x: ankle[0], y: ankle[1], turn: tiptoe },
  };
}

/** Turned away from us, a part is seen so much narrower, and its middle lies so much farther ahead. */
const TURNED = {
  mouth: [.86, 13],
  farEye: [.78, 13],
  nearEye: [.9, 14],
  face: [.9, 8],
  hair: [.96, -1],
  neck: [.96, 1],
  dress: [.96, 0],
} as const satisfies { [part in MotherPart]?: readonly [narrow: number, ahead: number] };

/** A free arm swings against the leg of its side. */
function swung(side: Side, x: number): Held {
  const back = ahead(side, x);
  // The far one stays ahead of her, where it is seen.
  const [upper, lower] = side === 'near' ? [6 + 40 * back, -20 + 56 * back] : [-10 + 22 * back, -30 + 40 * back];
  const [shoulderX, shoulderY] = SHOULDERS[side];
  const elbow = turned([shoulderX, shoulderY + UPPER_ARM], [shoulderX, shoulderY], upper);
  const wrist = turned([elbow[0], elbow[1] + FOREARM], elbow, lower);
  const [atEase, share] = [AT_EASE[side], turnedAt(x)];
  return {
    elbow: mixSpots(elbowOf(side, atEase, SHOULDERS[side]), elbow, share),
    wrist: mixSpots(atEase.wrist, wrist, share),
    turn: mix(atEase.turn, lower, share),
  };
}

function aboveTheLegs(x: number, hands: Walk['hands']): { [part in MotherPart]?: Place } {
  const away = turnedAt(x);
  const places: { [part in MotherPart]?: Place } = {};
  for (const [name, [narrow, forward]] of Object.entries(TURNED)) {
    const part: Drawn = mother.parts[name as MotherPart];
    const [across, high] = bothScales(part.scale);
    places[name as MotherPart] = { x: part.x! + forward * away, y: part.y!, scale: [across * mix(1, narrow, away), high] };
  }
  for (const side of SIDES) {
    const { upper, forearm, hand } = arm(side, hands?.[side] ?? swung(side, x));
    Object.assign(places, { [`${side}Arm`]: upper, [`${side}Forearm`]: forearm, [`${side}Hand`]: hand });
  }
  // The foremost knee takes the skirt along, and the neckline stays.
  const knee = Math.max(...SIDES.map((side) => leg(side, x).shin.x!));
  const flare = Math.max(0, knee - 34) / 6;
  const { x: middle, skew } = mother.parts.dress;
  places.dress = { ...places.dress, x: middle + DRESS_TO_NECK * Math.tan(radians(flare)), skew: [-flare, skew[1]] };
  for (const place of Object.values(places)) place.y! += sunk(x);
  return places;
}

interface Walk extends Pick<Posed, 'frames' | 'rest'> {
  /** For each frame, how far she is past her place: less than 0 on her way there. She stays at the last. */
  way: readonly number[];
  /** What she carries on her hands, and where those are. */
  carries?: Drawn;
  hands?: Readonly<Record<Side, Held>>;
}

const ON_HER_WAY = { nearEye: { of: 'momNearEyeAhead', frame: 0 }, farEye: { of: 'momFarEyeAhead', frame: 0 } } as const;
const OWN_LEGS = ['nearShin', 'farShin', 'nearThigh', 'farThigh'] as const;

/** She steps on the spot: whoever places the clip moves it along the same way. */
export function walking({ frames, way, carries, hands, rest }: Walk) {
  const byFrame = <Key>(key: (x: number) => Key) => everyFrame([0, way.length - 1], (frame) => key(way[frame]!));
  const spans = (standing: boolean) =>
    Array.from({ length: frames }, (_, frame) => [frame, frame] as const).filter(([frame]) => !way[frame] === standing);
  const legs = SIDES.flatMap((side) =>
    ([['foot', 'momsFootInStep'], ['shin', 'momsShinInStep'], ['thigh', 'momsThighInStep']] as const)
      .map(([piece, of]): Drawn => ({ of, on: spans(false), jump: byFrame((x) => leg(side, x)[piece]) }))
  );
  const upper = STANDING.filter((part) => ![...OWN_LEGS, 'nearHand', 'farArm', 'hair'].includes(part));
  const start = aboveTheLegs(way[0]!, hands);
  const looks = { ...ON_HER_WAY, ...Object.fromEntries(OWN_LEGS.map((part) => [part, { on: spans(true) }])), ...rest };
  return act(mother, {
    frames,
    layers: [
      'nearHand',
      ...(carries ? [{ ...carries, jump: byFrame((x) => ({ y: carries.y! + sunk(x) })) }] : []),
      ...upper,
      ...OWN_LEGS,
      ...legs,
      'farArm',
      'hair',
    ],
    rest: Object.fromEntries(STANDING.map((part) => [part, { ...start[part], ...looks[part as keyof typeof looks] }])),
    poses: byFrame((x) => ({ to: aboveTheLegs(x, hands) })),
  });
}

/** A piece of her standing leg, hanging from the joint at that height. */
const hangingFrom = (y: number, piece: Drawn): Drawn => within({ x: -HIPS.near, y: -y }, piece);

define({
  momNearEyeAhead: nearEye({ gaze: [5.4, .6] }),
  momFarEyeAhead: farEye({ gaze: [4.4, .6] }),
  momsThighInStep: { parts: [hangingFrom(LEG.hips, mother.parts.nearThigh)] },
  /** Without its shoe, which is seen from the front. */
  momsShinInStep: {
    parts: [{ ...hangingFrom(LEG.hips + LEG.thigh, mother.parts.nearShin), mask: { of: outline(rectangle(-30, -30, 60, LEG.shin + 28)) } }],
  },
  /** From the side, about the ankle. */
  momsFootInStep: {
    parts: [{
      of: draw(
        {
          d: 'M-5.4 -10H6.8Q7 6 16 14L32 24L12 28L-9 16Q-9 6 -5.6 0Z',
          fill: { linear: [-9, 4, 14, -2], stops: [[0, '#f6b593'], [.4, '#ffe3cf'], [.7, '#ffdcc4'], [1, '#f6b593']] },
        },
        { d: 'M-10 18L-7.6 33H-2L1 24Z', fill: '#8c1630' },
        {
          d: 'M-8.4 8Q-1 16 10 21Q18 23 23 17Q35 21 41 28Q43 33 36 33H16Q8 31 2 25L-9 22Q-12.6 15 -8.4 8Z',
          fill: { linear: [0, 10, 0, 34], stops: [[0, '#f25a6c'], [.55, '#d8334c'], [1, '#a81a36']] },
        },
        { d: 'M25 19L19 13Q17 19 21 22ZM25 19L32 15Q34 21 29 23Z', fill: '#ffd454', stroke: '#e0a53c', width: 1.2 },
      ),
    }],
  },
});
