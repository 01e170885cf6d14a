/** A burst of little stars round whatever has just been made pretty. It is seen once, and takes no presses. */
import type { ClipDefinition } from '../../kit/definition.ts';
import { draw } from '../../kit/drawing.ts';
import { define, type Drawn } from '../../library/define.ts';
import type { SymbolName } from '../../library/names.ts';
import { shownOn } from '../../library/places.ts';

const COLOURS = ['#FFD23F', '#FF7FB4', '#37DCC6'];
const STARS = 13;
/** In frames. */
const LIFE = 15;
const LATEST = 6;
const OVER = LIFE + LATEST + 1;

const star = (size: number): string => `M0 ${-size}Q1 -1 ${size} 0Q1 1 0 ${size}Q-1 1 ${-size} 0Q-1 -1 0 ${-size}Z`;

function flying(index: number): Drawn {
  const angle = (2 * Math.PI * index) / STARS;
  const at = (reach: number) => ({ x: Math.sin(angle) * reach, y: -Math.cos(angle) * reach * .85 });
  const [born, reach] = [(index * 4) % (LATEST + 1), index % 2 ? 150 : 190];
  return {
    of: draw({ d: star(28), fill: COLOURS[index % COLOURS.length]! }, { d: star(9), fill: '#fff' }),
    ...at(reach * .4),
    scale: .2,
    turn: -30,
    on: [born, born + LIFE],
    glide: {
      ...(born > 0 && { [born]: {} }),
      [born + 7]: { ...at(reach), scale: index % 2 ? .8 : 1.1, turn: 0, ease: 1 },
      [born + LIFE]: { ...at(reach * 1.12), scale: .1, turn: 30, ease: -.6 },
    },
  };
}

/** It lights up on its spot, and goes out again. */
function glint([x, y, size]: readonly [number, number, number], index: number): Drawn {
  const born = index * 2;
  return {
    of: draw({ d: star(size), fill: '#FFE98A' }, { d: star(size * .6), fill: '#fff' }),
    x,
    y,
    scale: .1,
    turn: -30,
    on: [born, born + LIFE],
    glide: {
      ...(born > 0 && { [born]: {} }),
      [born + 6]: { scale: 1, turn: 0, ease: 1 },
      [born + LIFE]: { scale: .1, turn: 30, ease: -.6 },
    },
  };
}

const once = (parts: readonly Drawn[]): ClipDefinition<SymbolName> => ({
  frames: OVER + 1,
  scripts: { 0: (me) => void (me.mouseEnabled = me.mouseChildren = false), [OVER]: (me) => me.stop() },
  parts,
});

/** The state clip with the burst behind her at that height: it begins in the first state, and isn't cut short up to the last. */
export const sparkling = (
  states: ClipDefinition<SymbolName>,
  y: number,
  [first, last]: readonly [string, string],
): ClipDefinition<SymbolName> => ({
  ...states,
  parts: [...states.parts, { of: 'sparkles', y, on: [states.labels![first]!, states.labels![last]!] }],
});

/** The state clip with these before her, by the label of their state. */
export const twinkling = (
  states: ClipDefinition<SymbolName>,
  over: Readonly<Record<string, readonly Drawn[]>>,
): ClipDefinition<SymbolName> => ({
  ...states,
  parts: [...Object.entries(over).flatMap(([label, stars]) => shownOn(states.labels![label]!, ...stars)), ...states.parts],
});

define({
  sparkles: once(Array.from({ length: STARS }, (_, index) => flying(index))),
  /** The same for something small, close round it. */
  twinkle: once(([[16, -16, 22], [-18, 12, 16], [22, 22, 14], [-14, -22, 12]] as const).map(glint)),
});
