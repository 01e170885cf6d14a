/** The dressing corner, laid out once as it stands in the room. The close-up is the same corner through a camera. */
import type { Key } from '../../kit/definition.ts';
import { define, type Drawn, picture } from '../../library/define.ts';
import { bothScales, type Spot } from '../../library/geometry.ts';
import { place, shownOn } from '../../library/places.ts';
import { named } from './cast.ts';
import { LACE } from './vanity.ts';

/** The stage's frames: the room, the view closing in, the close-up, the view opening, the room again. */
export const ROOM = 0;
export const CLOSING_IN = [1, 6] as const;
export const CLOSE_UP = 7;
export const OPENING = [8, 12] as const;
export const ROOM_AGAIN = 13;

/** A point of the room, where the close-up shows it, and how much larger. */
interface Camera {
  from: Spot;
  to: Spot;
  zoom: number;
}

const ON_THE_TABLE: Camera = { from: [554.7, 192.1], to: [452, 276], zoom: 1.56 };
/** Pimsy and her stool are nearer, and so grow a little more than the room. */
export const ON_PIMSY: Camera = { from: [505.2, 243.2], to: [286, 300], zoom: 2.029 };

/** The view slows down as it arrives. */
export const SETTLING = .7;

/** The part glides to where the camera shows it in the close-up, and back. */
export function zoomed(part: Drawn, { from, to, zoom }: Camera = ON_THE_TABLE, more: Key = {}): Drawn {
  const { x = 0, y = 0, scale = 1 } = part;
  const [across, down] = bothScales(scale);
  const near: Key = {
    x: to[0] + (x - from[0]) * zoom,
    y: to[1] + (y - from[1]) * zoom,
    scale: [across * zoom, down * zoom],
    ease: SETTLING,
    ...more,
  };
  return { ...part, glide: { [CLOSE_UP]: near, [ROOM_AGAIN]: { x, y, scale, alpha: part.alpha ?? 1, ease: SETTLING } } };
}

/** What the close-up has no use for fades on the way there. */
export const fading = (part: Drawn): Drawn => zoomed(part, ON_THE_TABLE, { alpha: 0 });

export const MIRROR = place('flower1', 684.5, 123.5, [.973, 1]);
export const TABLE = place('dressingTable', 554.7, 192.1, .909);
export const DRESSING_TABLE = [
  named('drag_brush', place('Greeneyesh', 717.1, 231)),
  named('drag_lipstick', place('lipsticcopy', 686, 231, 1.2)),
  named('makeupbox', place('facecolourbox', 639.4, 232, .4, { turn: 9 })),
  place('eyeliner', 590, 222, .6, { turn: 15 }),
  named('drag_comb', place('comb', 626, 206, [.46, .5], { turn: 11 })),
  TABLE,
  place('Bitmap2', 776.6, 347.7, [4.657, 3.835], { skew: [49.5, -157.3] }), // its shadow
];

/** The shelf of jewels rises into the close-up, and is laid out as it stands there. */
export const JEWELS = [
  named('drag_earring', place('earring', 661, 433, .78)),
  named('drag_tatto', place('TATTO3', 139, 435, 1.05)),
  named('drag_necklase', place('neckless', 486, 426, [1.14, 1])),
  named('drag_braclet', place('bracelet', 310, 433, .74)),
  place('TABLE1copy2', 0, 0),
];

/** While the view moves, each group is one piece. */
define({
  TABLE1: { frames: 2, scripts: { 0: (me) => me.stop() }, parts: shownOn(0, ...DRESSING_TABLE) },
  TABLE1copy: { parts: JEWELS },
  TABLE1copy2: { parts: [{ of: LACE }, place('_366', -4, 388, 1.06)] },
  BG: picture('step3bgjpgcopy', { x: -8, y: -4.8, scale: 1.02 }),
  stool: picture('_362_'),
});
