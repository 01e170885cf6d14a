/**
 * The friends are puppets: every part hangs by a joint on another one, and a pose only says how far the joints turn.
 * So nothing can come apart. All is told in the measure of the drawing: mouth at the origin, neck at y 26, floor at y 228.
 *
 *   perform(JAS, { frames: 11, stance: { forearmLeft: -120 }, moves: { 5: { forearmLeft: -20, head: 5, body: { y: -3 } } } })
 */
import { type Act, act, type Figure, type Pose, turned } from '../../../characters/figure.ts';
import type { ClipDefinition, Place } from '../../../kit/definition.ts';
import type { Drawn } from '../../../library/define.ts';
import type { SymbolName } from '../../../library/names.ts';

export type Spot = readonly [x: number, y: number];

export interface Bone extends Pick<Drawn, 'of' | 'frame' | 'mirror'> {
  /** Where it turns while no joint is bent, and the part that carries it. */
  joint: Spot;
  on?: string;
  /** The point of its clip that lies on the joint. A part that is drawn in place needs none. */
  pivot?: Spot;
  size?: number | Spot;
}

/** Degrees, clockwise, against the carrying part. Shifts take along what is carried; `wide` and `tall` (shares to add) don't. */
export type Bend = number | { turn?: number; x?: number; y?: number; wide?: number; tall?: number };
export type Stance<Name extends string> = { readonly [part in Name]?: Bend };

export interface Rig<Name extends string> {
  /** Where the drawing's origin lies in a body's clip, and how large it is there. */
  stands: { x: number; y: number; scale: number };
  bones: Readonly<Record<Name, Bone>>;
  /** Front first. */
  layers: readonly Name[];
  rest: Stance<Name>;
}

export interface Performance<Name extends string> extends Pick<Act<Name>, 'looks' | 'front'> {
  frames?: number;
  layers?: readonly Name[];
  /** Another clip, or another drawing of its sheet, in a part's place. */
  show?: { readonly [part in Name]?: Partial<Pick<Drawn, 'of' | 'frame' | 'on'>> };
  /** The joints that are bent otherwise than at rest. */
  stance?: Stance<Name>;
  /** What is added to the stance on these frames, with a soft swing between them. Nothing on the first and last, unless told. */
  moves?: Readonly<Record<number, Stance<Name>>>;
}

const NUMBERS = ['turn', 'x', 'y', 'wide', 'tall'] as const;
type Bent = Record<(typeof NUMBERS)[number], number>;
type Placed = Place & { x: number; y: number; turn: number };

const inFull = (bend: Bend = 0): Bent => ({ turn: 0, x: 0, y: 0, wide: 0, tall: 0, ...(typeof bend === 'number' ? { turn: bend } : bend) });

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

function placeOf<Name extends string>(rig: Rig<Name>, name: Name, bendOf: (name: Name) => Bent): Placed {
  const { stands } = rig;
  const { size = 1, joint: own, pivot = own } = rig.bones[name];
  const [across, down] = typeof size === 'number' ? [size, size] : size;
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

/** A curve through the values that never overshoots one, and comes to rest wherever it turns back. */
function swing(frames: readonly number[], values: readonly number[], frame: number): number {
  const next = frames.findIndex((at) => at > frame);
  if (next < 0) return values.at(-1)!;
  const speed = (i: number): number => (values[i + 1]! - values[i]!) / (frames[i + 1]! - frames[i]!);
  const slope = (i: number): number => {
    const [before, after] = [speed(i - 1), speed(i)];
    return before * after > 0 ? (2 * before * after) / (before + after) : 0;
  };
  const long = frames[next]! - frames[next - 1]!;
  const done = (frame - frames[next - 1]!) / long;
  const left = 1 - done;
  return values[next - 1]! + (values[next]! - values[next - 1]!) * done * done * (3 - 2 * done) +
    long * done * left * (slope(next - 1) * left - slope(next) * done);
}

/** How every joint is bent, frame by frame. */
function bendsOf<Name extends string>(rig: Rig<Name>, { frames = 1, stance = {}, moves = {} }: Performance<Name>): Record<Name, Bent>[] {
  const keys: Record<number, Stance<Name>> = { 0: {}, [frames - 1]: {}, ...moves };
  const times = Object.keys(keys).map(Number);
  const bends = Array.from({ length: frames }, () => ({}) as Record<Name, Bent>);
  for (const name of Object.keys(rig.bones) as Name[]) {
    const held = inFull(stance[name] ?? rig.rest[name]);
    const added = times.map((time) => inFull(keys[time]![name]));
    bends.forEach((all) => (all[name] = { ...held }));
    for (const number of NUMBERS) {
      const values = added.map((bend) => bend[number]);
      if (values.some(Boolean)) bends.forEach((all, frame) => (all[name][number] += swing(times, values, frame)));
    }
  }
  return bends;
}

export function perform<Name extends string>(rig: Rig<Name>, plan: Performance<NoInfer<Name>>): ClipDefinition<SymbolName> {
  const { frames = 1, layers = rig.layers, show, looks, front } = plan;
  const bends = bendsOf(rig, plan);
  const [first, ...later] = bends.map((all) => Object.fromEntries(layers.map((name) => [name, placeOf(rig, name, (part) => all[part])])));
  const rest = Object.fromEntries(layers.map((name) => [name, { ...first![name], ...show?.[name] }]));
  const poses = Object.fromEntries(later.map((to, i) => [i + 1, { to } as unknown as Pose<Name>]));
  return act(figureOf(rig), { frames, layers, rest: rest as Act<Name>['rest'], poses, looks, front });
}

/** A performance told as the whole stances that it goes through, the first on frame 0. The last one is held to the end. */
export function through<Name extends string>(rig: Rig<Name>, frames: number, stances: Readonly<Record<number, Stance<NoInfer<Name>>>>) {
  const stance: Stance<Name> = stances[0] ?? {};
  const wayTo = (goal: Stance<Name>) =>
    Object.fromEntries((Object.keys(rig.bones) as Name[]).map((name) => {
      const [from, to] = [stance, goal].map((one: Stance<Name>) => inFull(one[name] ?? rig.rest[name]));
      return [name, Object.fromEntries(NUMBERS.map((number) => [number, to![number] - from![number]]))];
    })) as Stance<Name>;
  const all = Object.entries({ [frames - 1]: Object.values(stances).at(-1)!, ...stances });
  return { frames, stance, moves: Object.fromEntries(all.map(([frame, goal]) => [frame, wayTo(goal)])) } satisfies Performance<Name>;
}

/** Where a point, so far below a hanging part's joint, is on each frame of the clip: for what is tied to a hand or a foot. */
export const wayOf = <Name extends string>(rig: Rig<Name>, plan: Performance<NoInfer<Name>>, name: NoInfer<Name>, below = 0): Spot[] =>
  bendsOf(rig, plan).map((all) => {
    const { x, y, turn } = placeOf(rig, name, (part) => all[part]);
    return turned([x, y + below * rig.stands.scale], [x, y], turn);
  });

/** A clip with something more in it, right before one of its parts. */
export function before(clip: ClipDefinition<SymbolName>, part: SymbolName, ...more: readonly Drawn[]): ClipDefinition<SymbolName> {
  const depth = clip.parts.findIndex((one) => 'of' in one && one.of === part);
  return { ...clip, parts: [...clip.parts.slice(0, depth), ...more, ...clip.parts.slice(depth)] };
}

/** The same moves once more after every so many frames. */
export const repeated = <Key>(times: number, every: number, keys: Readonly<Record<number, Key>>, from = 0): Record<number, Key> =>
  Object.fromEntries(
    Array.from({ length: times }, (_, pass) => Object.entries(keys).map(([frame, key]) => [from + pass * every + +frame, key])).flat(),
  );

/** A picture without a clip of its own, as a bone that is drawn in place: `tail: loose(shown('_385'), 'body', [30, 130])`. */
export function loose({ of, x = 0, y = 0, scale }: Drawn, on: string, joint: Spot): Bone {
  const size = scale as Spot;
  return { of, on, joint, size, pivot: [(joint[0] - x) / size[0], (joint[1] - y) / size[1]] };
}

export const NECK: Spot = [0, 26];

type Piece = Pick<Bone, 'of' | 'frame'>;
type Side = 'Left' | 'Right';

export interface Arm {
  shoulder: Spot;
  /** From shoulder to elbow, and from there to the wrist. */
  lengths?: Spot;
  /** Each hangs straight down from its own origin. */
  upper: Piece;
  forearm: Piece;
  hand: Piece;
  mirror?: true;
  size?: number;
}

/** `armLeft`, `forearmLeft` and `handLeft`, or the same on the picture's right, carried by `body`. */
export function arm<Which extends Side>(
  side: Which,
  { shoulder: [x, y], lengths = [37, 32], upper, forearm, hand, mirror, size = 1 }: Arm,
) {
  const hanging = (piece: Piece, on: string, down: number): Bone => ({
    ...piece,
    on,
    joint: [x, y + down * size],
    pivot: [0, 0],
    mirror,
    size,
  });
  return {
    [`arm${side}`]: hanging(upper, 'body', 0),
    [`forearm${side}`]: hanging(forearm, `arm${side}`, lengths[0]),
    [`hand${side}`]: hanging(hand, `forearm${side}`, lengths[0] + lengths[1]),
  } as Record<`${'arm' | 'forearm' | 'hand'}${Which}`, Bone>;
}

/** Both arms alike, outward and up when positive: at the shoulder, the elbow and the wrist. */
export const bothArms = (shoulder: number, elbow = 0, wrist = 0) => ({
  armLeft: shoulder,
  forearmLeft: elbow,
  handLeft: wrist,
  armRight: -shoulder,
  forearmRight: -elbow,
  handRight: -wrist,
});
