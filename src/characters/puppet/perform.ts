/**
 * What a puppet does, told as the joints that are bent on a few frames:
 *
 *   perform(JAS, { frames: 11, stance: { forearmLeft: -120 }, moves: { 5: { forearmLeft: -20, head: 5, body: { y: -3 } } } })
 */
import type { ClipDefinition } from '../../kit/definition.ts';
import type { Drawn } from '../../library/define.ts';
import { type Spot, turned } from '../../library/geometry.ts';
import { type Keys, softly } from '../../library/keys.ts';
import type { SymbolName } from '../../library/names.ts';
import { type Act, act, type Pose } from '../figure.ts';
import { type Bent, figureOf, inFull, NUMBERS, placeOf, type Rig, type Stance } from './rig.ts';

export interface Performance<Name extends string> extends Pick<Act<Name>, 'looks' | 'front'> {
  frames?: number;
  layers?: readonly Name[];
  /** Another clip, or another drawing of its sheet, in a part's place. */
  show?: { readonly [part in Name]?: Partial<Pick<Drawn, 'of' | 'frame' | 'on'>> };
  /** The joints that are bent otherwise than at rest. */
  stance?: Stance<Name>;
  /** What is added to the stance on these frames, with a soft swing between them. Nothing on the first and last, unless told. */
  moves?: Keys<Stance<Name>>;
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
  return values[next - 1]! + (values[next]! - values[next - 1]!) * softly(done) +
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
export function through<Name extends string>(rig: Rig<Name>, frames: number, stances: Keys<Stance<NoInfer<Name>>>) {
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

/** The clip with something more in it, right before one of its parts. */
export function withParts(clip: ClipDefinition<SymbolName>, part: SymbolName, ...more: readonly Drawn[]): ClipDefinition<SymbolName> {
  const depth = clip.parts.findIndex((one) => 'of' in one && one.of === part);
  return { ...clip, parts: [...clip.parts.slice(0, depth), ...more, ...clip.parts.slice(depth)] };
}
