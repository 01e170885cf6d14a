/** Small things that are put on something: one after another they drop on their places, and give a little as they land. */
import type { ClipDefinition } from '../kit/definition.ts';
import type { Drawn } from './define.ts';
import { bothScales } from './geometry.ts';
import type { SymbolName } from './names.ts';

/** In frames. */
const [FALL, SETTLE] = [4, 3];
const HEIGHT = 14;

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
