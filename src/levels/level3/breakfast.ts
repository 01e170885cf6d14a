/** Pimsy's breakfast: a bowl of banana, a fork and a glass of milk on a tray. */
import type { Place } from '../../kit/definition.ts';
import { arriving } from '../../library/arriving.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import { place, shownOn } from '../../library/places.ts';
import { pad, takeable, untouchable } from '../../library/props.ts';

/** As it stands on the high chair's table, in stage points, front first. Wherever else the tray is seen, it is laid the same way. */
export const BREAKFAST = {
  drag_milk: place('glasswithwater', 217, 312, [.8, .94]),
  fork: place('forkcopy', 149, 326, [.26, .11], { turn: 32 }),
  bowl: place('mashedbananabowlcopy', 180, 319, .26),
  tray: place('tray', 183.5, 327, [1.04, .78], { mirror: true }),
} satisfies Record<string, Drawn>;

/** About the middle of the tray, with nothing eaten yet. */
const LAID = Object.values(BREAKFAST).map((part): Drawn => ({
  ...part,
  x: part.x! - BREAKFAST.tray.x!,
  y: part.y! - BREAKFAST.tray.y!,
  frame: 0,
}));

/** The frames of bowl and glass once she has finished them. */
export const EMPTY = { bowl: 4, glass: 2 } as const;

/** In the order in which she eats them. */
const PIECES = [[-36, -19], [-18, -1], [10, -27], [26, -5]] as const;
const pieces = PIECES.map(([x, y], last) => place('piececopy', x, y, [1.557, 1.534], { on: [0, last] }))
  .sort((one, other) => other.y! - one.y!);

const GLASS = place('_268', -16.9, -17.5, .443);
const FAR_RIM = place('_271', -16.7, -20.3, [.295, .306]);
const MILK = [place('_269', -14.6, -12.6, [.28, .31]), place('_270', -14.5, -10, [.35, .42])];
const LAST_DROP = place('_270', -10.8, 12.2, [.26, .055]);
const UNDER_GLASS = place('_32', -17, 11, [.18, .14]);

/** The fork in her hand: held at its origin, the tines to the left. */
const IN_HAND: Place = { x: -17, y: 0, scale: [.7, .27], turn: -90 };

define({
  tray: { parts: [place('_276', 51.5, -26.6, [.55, .576], { mirror: true }), place('Bitmap24', -52, -21.9)] },
  emptyplates: { parts: LAID },

  piececopy: picture('_274', { centred: true, scale: .42 }),
  /** A piece less on each frame. */
  mashedbananabowlcopy: {
    frames: EMPTY.bowl + 1,
    scripts: { 0: takeable, 1: untouchable },
    parts: [place('_273', -93, -20.3, .673), ...pieces, place('_272', -93, -58, [.777, .713]), place('_32', -70, 28, [.72, .6])],
  },

  forkcopy: picture('_275', { x: -12.5, y: -129.4, scale: .822 }),
  forkcopy2: picture('forkcopy', IN_HAND),
  /** With a bite on it. */
  fork: { parts: [{ of: '_274', centred: true, x: -47, y: -1, scale: [.25, .32] }, { of: 'forkcopy', ...IN_HAND }] },

  waterglass_01copy: {
    frames: 3,
    scripts: { 0: (me) => me.stop() },
    parts: [GLASS, ...shownOn(0, ...MILK), ...shownOn([1, 2], LAST_DROP), FAR_RIM],
  },
  /** From her hand. */
  glassSetDown: arriving({ of: 'waterglass_01copy', frame: 1, x: -5, y: -12 }, { 3: { x: 0, y: 0 } }),
  /** Full, taken, drunk, and dry. */
  glasswithwater: {
    frames: 4,
    scripts: { 0: takeable, 1: untouchable },
    parts: [
      { ...pad(-32, -34, 64, 62), on: 0 },
      { of: 'waterglass_01copy', on: 0 },
      { of: 'glassSetDown', on: EMPTY.glass },
      ...shownOn(3, GLASS, FAR_RIM),
      { ...UNDER_GLASS, on: [[0, 0], [EMPTY.glass, 3]] },
    ],
  },
});
