/** Things that come to their places once, and stay there. */
import type { ClipDefinition, Key, Span } from '../kit/definition.ts';
import type { Drawn } from './define.ts';
import { bothScales } from './geometry.ts';
import type { Keys } from './keys.ts';
import type { SymbolName } from './names.ts';

/** It starts as `part` is placed, and slows down towards each of its keys. */
export function arriving(part: Drawn, way: Keys<Key>): ClipDefinition<SymbolName> {
  const last = Math.max(...Object.keys(way).map(Number));
  const glide = Object.fromEntries(Object.entries(way).map(([frame, key]) => [frame, { ease: .8, ...key }]));
  return { frames: last + 1, parts: [{ ...part, glide }], scripts: { [last]: (me) => me.stop() } };
}

/** It fades in over these frames, and meanwhile glides on to `grown`. */
export const appearing = (part: Drawn, [first, last]: Span, grown: Key = {}): Drawn => ({
  ...part,
  alpha: 0,
  glide: { [first]: {}, [last]: { ...grown, alpha: 1 } },
});

/** In frames. */
const [FALL, SETTLE] = [4, 3];
const HEIGHT = 14;

/** Small things that are put on something: one after another they drop on their places, and give a little as they land. */
export function landing(things: readonly Drawn[]): ClipDefinition<SymbolName> {
  const frames = things.length + FALL + SETTLE + 1;
  const parts = things.map(({ y = 0, scale, ...thing }, i): Drawn => {
    const [size] = bothScales(scale);
    const lands = i + 1 + FALL;
    const glide = { [lands - FALL]: {}, [lands]: { y, scale: size * .85, ease: -1 }, [lands + SETTLE]: { scale: size, ease: 1 } };
    return { ...thing, y: y - HEIGHT, scale: size * 1.35, glide };
  });
  return { frames, parts, scripts: { [frames - 1]: (me) => me.stop() } };
}
