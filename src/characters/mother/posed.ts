/**
 * Acts of the turned figure, told as stances: how she leans, how she holds her head, where her wrists are.
 *
 *   posed({ frames: 24, stances: { 0: { far: LIFTED }, 11: { tilt: 3, far: HIGHER }, 23: { tilt: 0, far: LIFTED } } })
 */
import type { Place } from '../../kit/definition.ts';
import type { Drawn } from '../../library/define.ts';
import { type Spot, turned } from '../../library/geometry.ts';
import { inBetweens, type Keys, mix, mixAll, mixSpots, swinging } from '../../library/keys.ts';
import { type Act, act, type Pose, type Worn } from '../figure.ts';
import { arm, AT_EASE, elbowOf, type Held, SHOULDERS, type Side } from './arms.ts';
import { mother, type MotherPart, STANDING } from './side.ts';

export interface Stance {
  /** Degrees to the picture's right, from the waist. Only for a figure whose skirt is out of sight. */
  lean: number;
  /** How far her chest has risen. */
  breath: number;
  /** Her head: degrees about the neck, and how far it has sunk. */
  tilt: number;
  nod: number;
  near: Held;
  far: Held;
}
/** By frame. What a stance leaves out stays as it was in the one before. */
export type Stances = Keys<Partial<Stance>>;
export interface Posed extends Omit<Partial<Act<MotherPart>>, 'poses'> {
  frames: number;
  stances: Stances;
}

const UPRIGHT: Stance = { lean: 0, breath: 0, tilt: 0, nod: 0, ...AT_EASE };
const WAIST: Spot = [0, 44];
/** Of a nod: her features slide down her face by this share of it. */
const FEATURES_SLIDE = .35;

export function posed({ stances, layers = STANDING, rest = {}, ...plan }: Posed) {
  const [first, ...later] = inBetweens(UPRIGHT, stances, between);
  const start = placesOf(first![1]);
  const poses: Record<number, Pose<MotherPart>> = Object.fromEntries(later.map(([frame, stance]) => [frame, { to: placesOf(stance) }]));
  return act(mother, {
    ...plan,
    layers: layers.map((layer) => (typeof layer === 'string' || !layer.with ? layer : { ...layer, ...start[layer.with as MotherPart] })),
    rest: Object.fromEntries(STANDING.map((part) => [part, { ...start[part], ...rest[part] }])),
    poses,
  });
}

/** A layer for something that a hand carries, placed as in the hand's own sheet: the wrist at the origin, the fingers down. */
export function inHand(
  side: Side,
  { x = 0, y = 0, turn = 0, scale = 1, pivot = [0, 0], ...thing }: Drawn & { scale?: number },
): Worn<MotherPart> {
  const [right, down] = turned([x, y], [0, 0], -turn);
  const across = thing.mirror ? -scale : scale;
  return { ...thing, with: `${side}Hand`, scale, skew: [turn, turn], pivot: [pivot[0] - right / across, pivot[1] - down / scale] };
}

function between(from: Stance, to: Stance, time: number): Stance {
  const share = swinging(time);
  const point = (start: Spot, end: Spot): Spot => mixSpots(start, end, share);
  const elbow = (stance: Stance, side: Side): Spot => elbowOf(side, stance[side], withTrunk(stance, SHOULDERS[side]));
  const held = (side: Side): Held => ({
    wrist: point(from[side].wrist, to[side].wrist),
    turn: mix(from[side].turn, to[side].turn, share),
    elbow: point(elbow(from, side), elbow(to, side)),
  });
  return { ...mixAll(from, to, share, ['lean', 'breath', 'tilt', 'nod']), near: held('near'), far: held('far') };
}

const withTrunk = ({ lean, breath }: Stance, [x, y]: Spot): Spot => turned([x, y - breath], WAIST, lean);

function placesOf(stance: Stance): Partial<Record<MotherPart, Place>> {
  const { lean, tilt, nod } = stance;
  const places: Partial<Record<MotherPart, Place>> = {};
  for (const part of ['neck', 'dress', ...mother.head] as MotherPart[]) {
    const { x = 0, y = 0, turn = 0 }: Drawn = mother.parts[part];
    const inHead = mother.head.includes(part);
    const slide = part === 'face' || part === 'hair' ? 0 : nod * FEATURES_SLIDE;
    const [tiltedX, tiltedY] = turned([x, y + slide], mother.neck, tilt);
    const [movedX, movedY] = withTrunk(stance, inHead ? [tiltedX, tiltedY + nod] : [x, y]);
    places[part] = { x: movedX, y: movedY, turn: turn + lean + (inHead ? tilt : 0) };
  }
  for (const side of ['near', 'far'] as const) {
    const { upper, forearm, hand } = arm(side, stance[side], withTrunk(stance, SHOULDERS[side]));
    Object.assign(places, { [`${side}Arm`]: upper, [`${side}Forearm`]: forearm, [`${side}Hand`]: hand });
  }
  return places;
}
