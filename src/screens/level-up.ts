/** The pop-up that ends a level: Pimsy in her finished costume, framed, and the ways on. */
import { HANDS_AND_HEAD } from '../characters/pimsy/costume/bodies.ts';
import { costumeBody, stand } from '../characters/pimsy/costume/figure.ts';
import { frontEyes } from '../characters/pimsy/front-eyes.ts';
import { MOUTH } from '../characters/pimsy/mouths.ts';
import { outline } from '../kit/drawing.ts';
import { define, type Drawn, picture } from '../library/define.ts';
import { lettering } from '../library/lettering.ts';
import { within } from '../library/places.ts';

/**
 * Only the eyes' picture and the mouth's frame are replaced below; everything else in the stance
 * stays as stand gives it.
 */
const CHEERING = stand({ head: 3, left: [20, 70], right: [22, 76] });

/** She throws out her arms. */
const pimsy = costumeBody({
  layers: [...HANDS_AND_HEAD, 'skirt', 'dress', 'armLeft', 'armRight', 'fan', 'legs'],
  rest: { ...CHEERING, eyes: { ...CHEERING.eyes, of: 'Babyst4happycopy2yurty' }, mouth: { ...CHEERING.mouth, frame: MOUTH.laughing } },
});
/**
 * The body is taken apart, and each part is placed at half size in the panel picture by itself, so
 * that each can carry the mask of the opening in Symbol112.
 */
const figure = (pimsy.parts as Drawn[]).map((part) => within({ x: 155, y: 160, scale: .5 }, part));
/**
 * Comes last in Symbol112, so it lies behind her, and it is not masked. What keeps her inside the
 * frame is the opening, so the two must be moved or scaled together.
 */
const FRAME: Drawn = { of: 'RTT3ET', x: -6.6, y: -10.5, scale: [.52, .509] };

/** The frame's opening. */
const opening = {
  of: outline('M-72 101.2Q-104.9 4.3-78.3-99.9Q-1.8-124.6 79.8-90L90.2 90.6Q48.1 110.3-1.3 110.3Q-35 110.3-72 101.2Z'),
  x: 155.3,
  y: 148.3,
};

// MC_Lock_Next stops on both its frames and so changes only when it is sent to the other one: the
// lock is drawn on frame 0, nothing on frame 1. It is listed before BtnNext and therefore covers
// that button while locked. Levelup starts out of sight: its panel is 507.5 points too high, which
// puts the replay button at 413.3 - 507.5 = -94.2, and its shade has alpha 0. The names mc,
// alphaPatch and lockMC are the handles for changing this, so keep them.
define({
  Babyst4happycopy2yurty: frontEyes({ frames: 25, nudge: true, paint: true }),
  Symbol112: { parts: [...figure.map((part) => ({ ...part, mask: opening })), FRAME] },
  MC_Lock_Next: {
    frames: 2,
    labels: { lock: 0, unlock: 1 },
    scripts: { 0: (me) => me.stop(), 1: (me) => me.stop() },
    parts: [{ of: 'MC_Lock', x: -14, y: -17.2, scale: .5, on: 0 }],
  },
  /** The panel that drops in. */
  Symbol116: {
    parts: [
      {
        ...lettering(['Level Up'], { size: 34, bold: 70, rim: ['#4A1FA0', 170], centred: true, width: 222, colour: '#FFFF00' }),
        x: 401,
        y: 66,
        skew: [12, 0],
      },
      { of: 'MC_Lock_Next', name: 'lockMC', x: 554.7, y: 340.8, scale: 1.364, pivot: [.1, .1] },
      { of: 'Symbol115', name: 'BtnNext', x: 519, y: 380.9, pivot: [.1, .3] },
      { of: 'Symbol114', name: 'BtnReplay', x: 403.8, y: 413.3, pivot: [.1, .1] },
      { of: 'Symbol113', name: 'BtnHome', x: 282.8, y: 378.5, pivot: [.1, .1] },
      { of: 'Symbol112', x: 407.1, y: 261.2, scale: 1.18, pivot: [160.5, 153.1] },
    ],
  },
  /** The shade over the level. */
  _5_1: picture('_5656', { x: -404, y: 223.6, scale: [1.01, .808] }),
  Levelup: {
    parts: [
      { of: 'Symbol116', name: 'mc', y: -507.5 },
      { of: '_5_1', name: 'alphaPatch', x: 800.8, y: 74.3, pivot: [400, 300], alpha: 0 },
    ],
  },
});
