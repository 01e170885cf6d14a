/** A burst of little stars round whatever has just been made pretty. It is seen once, and takes no presses. */
import type { ClipDefinition } from '../../kit/definition.ts';
import { draw } from '../../kit/drawing.ts';
import { define, type Drawn } from '../../library/define.ts';
import { fleeting } from '../../library/fleeting.ts';
import type { SymbolName } from '../../library/names.ts';
import { letPressesThrough } from '../../library/props.ts';
import { star } from '../../library/shapes.ts';
import { frameOf } from '../../library/states.ts';

const COLOURS = ['#FFD23F', '#FF7FB4', '#37DCC6'];
const STARS = 13;
/** In frames. */
const LIFE = 15;
const LATEST = 6;
const OVER = LIFE + LATEST + 1;

const shining = (size: number, colour: string, core: number): Drawn => ({
  of: draw({ d: star(size, 1), fill: colour }, { d: star(core, 1), fill: '#fff' }),
  turn: -30,
});
const GOING_OUT = { scale: .1, turn: 30, ease: -.6 };

function flying(index: number): Drawn {
  const angle = (2 * Math.PI * index) / STARS;
  const at = (reach: number) => ({ x: Math.sin(angle) * reach, y: -Math.cos(angle) * reach * .85 });
  const [born, reach] = [(index * 4) % (LATEST + 1), index % 2 ? 150 : 190];
  return fleeting({ ...shining(28, COLOURS[index % COLOURS.length]!, 9), ...at(reach * .4), scale: .2 }, [born, born + LIFE], {
    7: { ...at(reach), scale: index % 2 ? .8 : 1.1, turn: 0, ease: 1 },
    [LIFE]: { ...at(reach * 1.12), ...GOING_OUT },
  });
}

/** It lights up on its spot, and goes out again. */
function glint([x, y, size]: readonly [number, number, number], index: number): Drawn {
  const born = index * 2;
  return fleeting({ ...shining(size, '#FFE98A', size * .6), x, y, scale: .1 }, [born, born + LIFE], {
    6: { scale: 1, turn: 0, ease: 1 },
    [LIFE]: GOING_OUT,
  });
}

const once = (parts: readonly Drawn[]): ClipDefinition<SymbolName> => ({
  frames: OVER + 1,
  scripts: { 0: letPressesThrough, [OVER]: (me) => me.stop() },
  parts,
});

/** The state clip with the burst behind her at that height: it begins in the first state, and isn't cut short up to the last. */
export const sparkling = (
  states: ClipDefinition<SymbolName>,
  y: number,
  [first, last]: readonly [string, string],
): ClipDefinition<SymbolName> => ({
  ...states,
  parts: [...states.parts, { of: 'sparkles', y, on: [frameOf(states, first), frameOf(states, last)] }],
});

define({
  sparkles: once(Array.from({ length: STARS }, (_, index) => flying(index))),
  /** The same for something small, close round it. */
  twinkle: once(([[16, -16, 22], [-18, 12, 16], [22, 22, 14], [-14, -22, 12]] as const).map(glint)),
});
