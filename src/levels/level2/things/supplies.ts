/** What stands ready to be taken: tools and materials on the tables, the fan on its shelf, the telephone. */
import { define, type Drawn, picture } from '../../../library/define.ts';
import type { SymbolName } from '../../../library/names.ts';
import { shownOn } from '../../../library/places.ts';
import { pad, prop, takeable, untouchable } from '../../../library/props.ts';
import { pairOfScissors } from './scissors.ts';

/** The soft shadow under a thing, by its middle and its size. */
export const shadow = (x: number, y: number, width: number, height: number): Drawn => ({
  of: '_32',
  centred: true,
  x,
  y,
  scale: [width / 198, height / 71],
});

/**
 * The three liners differ only in their picture, so size, shadow and pad are set once here. The
 * shadow comes second because parts are listed front first. It is 24 high about y 26, so it runs
 * from 14 to 38 and shows below the pad, which ends at 30.
 */
const liner = (of: SymbolName) => prop({ shown: [{ of, centred: true, scale: .604 }, shadow(0, 26, 74, 24)], pad: [-37, -32, 74, 62] });

/** The glass is clear: the milk stands behind it. */
export const milkBottle = (scale: number): [glass: Drawn, milk: Drawn] => [
  { of: '_241', centred: true, scale },
  { of: '_242', centred: true, y: 21 * scale, scale: [.82 * scale, .96 * scale] },
];
/**
 * Taken apart because the two halves show on different frames of `milkbottle`: the glass on 0 and
 * 2, the milk on 0 alone. The order of the names must follow the pair that `milkBottle` returns.
 */
const [GLASS, MILK] = milkBottle(.56);

/**
 * Each row is x, y and scale. `Symbol192` makes the shadows from the same rows, so a button and
 * its shadow move together: the first, at (-23, 2) with scale 4.3, gets a shadow of 30.1 by 21.5
 * at (-23, 7).
 */
const BUTTONS = [[-23, 2, 4.3], [0, 0, 4], [22, -2, 3.7]] as const;

/**
 * Shared by the still and the ringing frame of `mobile`, so that the telephone does not shift when
 * it starts to ring.
 */
const TELEPHONE: readonly Drawn[] = [{ of: '_44', centred: true, scale: .9 }, { of: 'Bitmap2', centred: true, y: 22, scale: [1.6, 1] }];

// In `milkbottle` and `mobile` the frame number is the state, so scripts, pads and `on` must
// agree. `Symbol129` puts the screw at (115, 217) and `scissors1copy` pivots on that same point;
// change both or neither. In `doorball110` a ring that sets out at frame 10 reaches 2.66 at frame
// 19, and the second part carries it on from 2.85 at frame 0, which hides the seam of the loop.
define({
  bunch: prop({
    shown: [{ of: '_260', centred: true, scale: [.65, .496] }, { ...shadow(-8, 0, 64, 92), alpha: .5 }],
    pad: [-34, -42, 68, 84],
  }),
  elastic: prop({
    shown: [{ of: 'Bitmap5copy3', centred: true, x: 6, scale: 1.1 }, shadow(2, 34, 124, 40)],
    pad: [-48, -52, 96, 104],
  }),
  Symbol129: { parts: pairOfScissors(20, { x: 115, y: 217, scale: 1.65 }) },
  scissors1copy: prop({
    shown: [{ of: 'Symbol129', pivot: [115, 217] }, { ...shadow(40, 20, 190, 400), alpha: .5 }],
    pad: [-110, -200, 220, 420],
  }),
  cupcopy: liner('_205'),
  cupcopy2: liner('_211'),
  cup: liner('_215'),
  glue: prop({ shown: [{ of: '_200', centred: true, scale: .292 }, shadow(0, 25, 28, 7)], pad: [-11, -26, 22, 52] }),
  /** The stapler. */
  swingcopy: prop({ shown: [{ of: '_195', centred: true, scale: 1.13 }, shadow(0, 84, 330, 56)], pad: [-135, -80, 270, 160] }),
  paper: prop({
    shown: [{ of: '_261', centred: true, scale: .605 }, { of: 'Bitmap2', centred: true, y: 12, scale: [4.4, 2], turn: -3 }],
    pad: [-84, -30, 168, 60],
  }),
  script: prop({ shown: [{ of: '_264', centred: true, scale: [.53, .66] }], pad: [-20, -11.5, 41, 24] }),
  Symbol192: { parts: BUTTONS.map(([x, y, size]) => shadow(x, y + 5, size * 7, size * 5)) },
  BUTTON1: prop({
    shown: [...BUTTONS.map(([x, y, scale]): Drawn => ({ of: 'but_1', x, y, scale })), { of: 'Symbol192' }],
    pad: [-38, -28, 76, 54],
  }),
  /** Full, taken, and back when the doll has drunk it. */
  milkbottle: {
    frames: 3,
    scripts: { 0: takeable, 1: untouchable },
    parts: [
      { ...pad(-14, -28, 28, 56), on: 0 },
      ...shownOn([[0, 0], [2, 2]], GLASS),
      { ...MILK, on: 0 },
      { ...shadow(0, 26, 32, 9), on: [[0, 0], [2, 2]] },
    ],
  },
  /** The fan. */
  Symbol26: { parts: [{ of: 'MORPIS', y: 3, scale: .5 }, { of: 'Bitmap5', x: -48.8, y: -21, scale: .5 }] },

  Symbol77: picture('sdfgedg', { centred: true, scale: .37 }),
  /** Rings: a new one sets out every ten frames. */
  doorball110: {
    frames: 20,
    parts: [
      { of: 'Symbol77', on: [10, 19], jump: { 10: 'rest' }, glide: { 19: { scale: 2.66 } } },
      { of: 'Symbol77', on: [0, 9], scale: 2.85, glide: { 9: { scale: 4.54 } } },
      { of: 'Symbol77', glide: { 19: { scale: 4.54 } } },
    ],
  },
  /** The telephone: still, ringing, taken. */
  mobile: {
    frames: 3,
    scripts: { 0: untouchable, 1: takeable, 2: untouchable },
    parts: [...shownOn(1, { of: 'doorball110', scale: .62 }), { ...pad(-30, -32, 60, 64), on: 1 }, ...shownOn([0, 1], ...TELEPHONE)],
  },
});
