/** Poses from joints: parts that turn together about an elbow, a shoulder or the hips, so that nothing comes apart. */
import type { Drawn } from '../library/define.ts';
import { type Spot, turned } from '../library/geometry.ts';
import type { Figure, Sway } from './figure.ts';

export type Bend<Name extends string> = readonly [parts: readonly Name[], about: Spot, degrees: number];

/** Where the bent parts stand. The joint farthest from the body first: each turn takes along what the ones before it did. */
export function standing<Name extends string>(
  { parts }: Figure<Name>,
  ...bends: readonly Bend<NoInfer<Name>>[]
): { readonly [part in Name]?: Partial<Drawn> } {
  const places: { [part in Name]?: { x: number; y: number; turn: number } } = {};
  for (const [names, about, degrees] of bends) {
    for (const name of names) {
      const { x = 0, y = 0, turn = 0 } = places[name] ?? parts[name];
      const [movedX, movedY] = turned([x, y], about, degrees);
      places[name] = { x: movedX, y: movedY, turn: turn + degrees };
    }
  }
  return places as { readonly [part in Name]?: Partial<Drawn> };
}

/** The same as a way from the rest pose. */
export function bent<Name extends string>(figure: Figure<Name>, ...bends: readonly Bend<NoInfer<Name>>[]): Sway<Name> {
  return Object.fromEntries(
    Object.entries(standing(figure, ...bends) as Record<string, Drawn>).map(([name, to]) => {
      const { x = 0, y = 0, turn = 0 }: Drawn = figure.parts[name as Name];
      return [name, { x: to.x! - x, y: to.y! - y, turn: to.turn! - turn }];
    }),
  ) as Sway<Name>;
}
