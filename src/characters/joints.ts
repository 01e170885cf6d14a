/** Poses from joints: parts that turn together about an elbow, a shoulder or the hips, so that nothing comes apart. */
import type { Drawn, Figure, Sway } from './figure.ts';

export type Bend<Name extends string> = readonly [parts: readonly Name[], about: readonly [x: number, y: number], degrees: number];

/** The joint farthest from the body first: each turn takes along what the ones before it did. */
export function bent<Name extends string>({ parts }: Figure<Name>, ...bends: readonly Bend<NoInfer<Name>>[]): Sway<Name> {
  const moves: Partial<Record<Name, { x: number; y: number; turn: number }>> = {};
  for (const [names, [aboutX, aboutY], degrees] of bends) {
    const [cos, sin] = [Math.cos((degrees * Math.PI) / 180), Math.sin((degrees * Math.PI) / 180)];
    for (const name of names) {
      const { x = 0, y = 0 } = parts[name];
      const move = (moves[name] ??= { x: 0, y: 0, turn: 0 });
      const [dx, dy] = [x + move.x - aboutX, y + move.y - aboutY];
      move.x = aboutX + dx * cos - dy * sin - x;
      move.y = aboutY + dx * sin + dy * cos - y;
      move.turn += degrees;
    }
  }
  return moves as Sway<Name>;
}

/** The same as a rest pose, for bodies that stand like this. */
export function standing<Name extends string>(figure: Figure<Name>, ...bends: readonly Bend<NoInfer<Name>>[]): { readonly [part in Name]?: Partial<Drawn> } {
  const moves = Object.entries(bent(figure, ...bends)) as unknown as [Name, { x: number; y: number; turn: number }][];
  return Object.fromEntries(moves.map(([name, { x, y, turn }]) => {
    const rest: Drawn = figure.parts[name];
    return [name, { x: (rest.x ?? 0) + x, y: (rest.y ?? 0) + y, turn: (rest.turn ?? 0) + turn }];
  })) as { [part in Name]?: Partial<Drawn> };
}
