/**
 * Bodies from a table. A figure has its parts at rest, written once; a body names them front first, says what
 * differs, and how far each part goes at the turning point of its sway. Then everything glides back to rest.
 */
import type { ClipDefinition, Part, Place } from '../kit/definition.ts';
import type { SymbolName } from '../library/names.ts';

export type Drawn = Part<SymbolName>;

/** How a part moves from its rest place. A bare number is how far it rises. Scale and skew are what they become. */
export type Move = number | (Pick<Part, 'scale' | 'skew' | 'pivot'> & { x?: number; y?: number; turn?: number });

/** The head turns by `tilt` degrees about the neck and is carried by (x, y); the other parts have moves of their own. */
export type Sway<Name extends string> = { tilt?: number; head?: readonly [x: number, y: number] } & { [part in Name]?: Move };

/** A part that only some bodies have; it moves like the part of the figure that it is worn or held by. */
export type Worn<Name extends string> = Drawn & { with?: Name | 'head' };

export interface Body<Name extends string> {
  /** Front first: parts of the figure by name, and what else the body shows. */
  layers: readonly (Name | Worn<Name>)[];
  /** What differs from the figure at rest. */
  rest?: { readonly [part in Name]?: Partial<Drawn> };
  /** The frames of the turning point and of the rest pose again, which is held for one frame. */
  beat?: readonly [turn: number, rest: number];
  sway?: Sway<Name>;
}

export interface Figure<Name extends string> {
  parts: Readonly<Record<Name, Drawn>>;
  /** The parts that the head carries along, and the point about which it tilts. */
  head: readonly Name[];
  neck: readonly [x: number, y: number];
}

/** The parts of a body, each at rest and, if it sways, with its way to the turning point and back. */
export function assemble<Name extends string>(figure: Figure<Name>, { layers, rest, beat = [12, 24], sway }: Body<Name>): Drawn[] {
  const changes: Partial<Record<string, object>> = rest ?? {};
  return layers.map((layer) => {
    const { with: holder, ...part }: Part & { with?: Name | 'head' } =
      typeof layer === 'string' ? Object.assign({ with: layer }, figure.parts[layer], changes[layer]) : layer;
    const turn = sway && holder && !part.glide && turningPoint(figure, part, sway, holder);
    if (turn) part.glide = { [beat[0]]: turn, [beat[1]]: 'rest' };
    return part as Drawn;
  });
}

export const body = <Name extends string>(figure: Figure<Name>, plan: Body<Name>): ClipDefinition<SymbolName> => ({
  frames: plan.sway ? (plan.beat ?? [12, 24])[1] + 1 : 1,
  parts: assemble(figure, plan),
});

export function turningPoint<Name extends string>({ head, neck }: Figure<Name>, part: Part, sway: Sway<Name>, holder: Name | 'head'): Place | undefined {
  const move = (sway as Partial<Record<string, Move>>)[holder === 'head' ? '' : holder];
  const worn = holder === 'head' || head.includes(holder);
  if (move === undefined && !worn) return undefined;
  const { x: dx = 0, y: dy = 0, turn = 0, ...shape } = typeof move === 'number' ? { y: -move } : move ?? {};
  const { x = 0, y = 0, turn: at = 0 } = part;
  if (!worn) return { x: x + dx, y: y + dy, turn: at + turn, ...shape };
  const { tilt = 0, head: [carriedX, carriedY] = [0, 0] } = sway;
  const angle = (tilt * Math.PI) / 180;
  const [fromX, fromY] = [x - neck[0], y - neck[1]];
  return {
    x: neck[0] + fromX * Math.cos(angle) - fromY * Math.sin(angle) + carriedX + dx,
    y: neck[1] + fromX * Math.sin(angle) + fromY * Math.cos(angle) + carriedY + dy,
    turn: at + tilt + turn,
    ...shape,
  };
}
