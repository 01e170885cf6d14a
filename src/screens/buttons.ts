/** The round buttons of all screens. A button's origin is the point about which it gives way when it is pressed. */
import type { Place } from '../kit/definition.ts';
import { define, picture } from '../library/define.ts';
import { whole } from '../library/link-bar.ts';
import type { SymbolName } from '../library/names.ts';

/** A sign of its own on the common base. */
const signed = (base: Place, sign: SymbolName, at: Place) => whole([{ of: sign, ...at }, { of: '_530', ...base }]);

define({
  /** Play. */
  Symbol72: picture('_520', { x: -107.9, y: -90.3, scale: 1.097 }),
  /** Settings, and what folds out from behind: instructions, credits, sound. */
  Symbol65: picture('_511', { x: -52, y: -53.2, scale: .608 }),
  Symbol66: picture('_512', { x: -38.3, y: -31.8, scale: .408 }),
  Symbol67: picture('_513', { x: -34.5, y: -35.3, scale: .413 }),
  Symbol68: {
    parts: [
      { of: 'Symbol73', name: 's1', x: 2.5, y: .2, scale: .9, pivot: [44.3, 42.5] },
      { of: 'Symbol74', name: 's2', x: 2.2, y: 1.2, scale: .9, pivot: [46.1, 44.2] },
    ],
  },
  Symbol73: picture('_514', { scale: .45 }),
  Symbol74: picture('_515', { scale: .469 }),
  /** The arrow onward; flipped, it leads back. */
  Symbol69: picture('_517', { x: -58, y: -51, scale: .6 }),
  Symbol71: picture('_516', { x: -44.9, y: -16.9, scale: .394 }),

  /** Home, replay and next on the level-up panel; play again on the win screen. */
  Symbol113: signed({ x: -54.5, y: -52.1, scale: .338 }, 'b28', { x: -38.9, y: -36.3, scale: .808 }),
  Symbol114: signed({ x: -57.4, y: -54.8, scale: .356 }, 'b29', { x: -26.3, y: -31.8, scale: .728 }),
  Symbol115: whole([{ of: '_517', x: -59.1, y: -52.7, scale: .602 }]),
  Symbol117: signed({ x: -46.7, y: -44.5, scale: .289 }, 'b29', { x: -19.3, y: -22, scale: .511 }),
});
