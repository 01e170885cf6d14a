/**
 * Puppets: every part hangs by a joint on another one, and a pose only says how far the joints turn. So nothing can come
 * apart. All is told in the measure of the drawing; a child has the mouth at the origin, the neck at y 26, the floor at y 228.
 */
import type { Place } from '../../kit/definition.ts';
import type { Drawn } from '../../library/define.ts';
import { bothScales, type Spot, turned } from '../../library/geometry.ts';
import type { Figure } from '../figure.ts';

export interface Bone extends Pick<Drawn, 'of' | 'frame' | 'mirror'> {
  /** Where it turns while no joint is bent, and the part that carries it. */
  joint: Spot;
  on?: string;
  /** The point of its clip that lies on the joint. A part that is drawn in place needs none. */
  pivot?: Spot;
  size?: number | Spot;
}

/** Degrees, clockwise, against the carrying part. Shifts take along what is carried; `wide` and `tall` (shares to add) don't. */
type Bend = number | { turn?: number; x?: number; y?: number; wide?: number; tall?: number };
export type Stance<Name extends string> = { readonly [part in Name]?: Bend };

export interface Rig<Name extends string> {
  /** Where the drawing's origin lies in a body's clip, and how large it is there. */
  stands: { x: number; y: number; scale: number };
  bones: Readonly<Record<Name, Bone>>;
  /** Front first. */
  layers: readonly Name[];
  rest: Stance<Name>;
}

export const NUMBERS = ['turn', 'x', 'y', 'wide', 'tall'] as const;
export type Bent = Record<(typeof NUMBERS)[number], number>;
type Placed = Place & { x: number; y: number; turn: number };

export const inFull = (bend: Bend = 0): Bent => ({
  turn: 0,
  x: 0,
  y: 0,
  wide: 0,
  tall: 0,
  ...(typeof bend === 'number' ? { turn: bend } : bend),
});

/** Where a part's joint has got to in the drawing, and how far the part is turned. */
function joint<Name extends string>(rig: Rig<Name>, name: Name, bendOf: (name: Name) => Bent): Placed {
  const { joint: [x, y], on } = rig.bones[name];
  const bend = bendOf(name);
  if (!on) return { x: x + bend.x, y: y + bend.y, turn: bend.turn };
  const carrier = joint(rig, on as Name, bendOf);
  const [fromX, fromY] = rig.bones[on as Name].joint;
  const [across, down] = turned([x + bend.x - fromX, y + bend.y - fromY], [0, 0], carrier.turn);
  return { x: carrier.x + across, y: carrier.y + down, turn: carrier.turn + bend.turn };
}

export function placeOf<Name extends string>(rig: Rig<Name>, name: Name, bendOf: (name: Name) => Bent): Placed {
  const { stands } = rig;
  const { size = 1, joint: own, pivot = own } = rig.bones[name];
  const [across, down] = bothScales(size);
  const { x, y, turn } = joint(rig, name, bendOf);
  const { wide, tall } = bendOf(name);
  const scale = [stands.scale * across * (1 + wide), stands.scale * down * (1 + tall)] as const;
  return { x: stands.x + x * stands.scale, y: stands.y + y * stands.scale, turn, scale, pivot };
}

/** Standing still, at rest or in a stance: for `body` and `act`, and to learn where a hand is. */
export function figureOf<Name extends string>(rig: Rig<Name>, stance: Stance<NoInfer<Name>> = {}): Figure<Name> {
  const bendOf = (name: Name): Bent => inFull(stance[name] ?? rig.rest[name]);
  const names = Object.keys(rig.bones) as Name[];
  const parts = Object.fromEntries(names.map((name) => {
    const { of, frame, mirror } = rig.bones[name];
    return [name, { of, frame, mirror, ...placeOf(rig, name, bendOf) }];
  })) as Record<string, Drawn & Placed>;
  const inHead = (name?: string): boolean => name === 'head' || (name !== undefined && inHead(rig.bones[name as Name].on));
  return { parts: parts as Figure<Name>['parts'], head: names.filter(inHead), neck: [parts.head?.x ?? 0, parts.head?.y ?? 0] };
}
