/** Grown-up hands: wrist at the origin, fingers down, thumb on the right. */
import { type Point, short, smooth } from '../kit/curves.ts';
import { type Ink, part } from '../kit/ink.ts';
import type { Skin } from '../kit/skin.ts';
import { shape } from '../kit/solid.ts';

/** A finger along its bend, from the palm to its tip. */
type Finger = readonly Point[];
export interface Hand {
  /** Little finger first; those that come first lie behind. */
  fingers: readonly Finger[];
  thumb: Finger;
  /** The thumb lies behind the palm. */
  behind?: true;
  /** Seen from inside: a soft hollow instead of the round back. */
  inside?: true;
  palm?: readonly Point[];
}

const PALM: readonly Point[] = [[-5.4, -5], [0, -7], [5.4, -5], [8, 3], [8.4, 12], [5, 16], [-5, 16], [-8.4, 12], [-8, 3]];

export const HANDS = {
  /** Hanging, relaxed. */
  rest: {
    fingers: [
      [[-6, 11], [-7.6, 17], [-7, 22.4]],
      [[-2.4, 13.4], [-3.4, 21], [-2.6, 27.4]],
      [[1.6, 14], [1.4, 22], [2.2, 28]],
      [[5.4, 12.4], [6.2, 19], [6.6, 24.4]],
    ],
    thumb: [[6, 2], [10.6, 8], [10.4, 15]],
  },
  /** Offered, fingers spread. */
  open: {
    inside: true,
    fingers: [
      [[-6, 12], [-9.4, 18], [-13, 24]],
      [[-2.4, 14], [-4.4, 22], [-6, 30]],
      [[1.8, 14], [2.4, 22.6], [2.4, 30.6]],
      [[5.8, 12], [8.6, 19], [10.6, 26]],
    ],
    thumb: [[6, 2], [13, 7], [17.4, 14]],
  },
  /** Held up flat: stop. */
  stop: {
    inside: true,
    fingers: [
      [[-6, 12], [-8.4, 18], [-10, 23.4]],
      [[-2.4, 14], [-3.4, 22], [-4, 29]],
      [[1.8, 14], [2.2, 22], [2.4, 29.6]],
      [[5.8, 12], [7.6, 19], [8.8, 25.6]],
    ],
    thumb: [[6, 2], [12.4, 7.4], [15.4, 14.4]],
  },
  /** Half closed, as it falls when it is lifted without a thought. */
  soft: {
    fingers: [
      [[-6, 11], [-8.4, 17], [-6, 22]],
      [[-2.6, 13.4], [-4, 21], [-1.4, 27]],
      [[1.6, 14], [1.4, 22], [3.6, 28]],
      [[5.4, 12.6], [6.6, 20], [8, 26.4]],
    ],
    thumb: [[6, 2], [11.4, 8], [11.4, 16]],
  },
  /** Closed round something thin. */
  grip: {
    fingers: [
      [[-6, 9], [-8.6, 13.4], [-4, 16]],
      [[-5, 12], [-6.4, 18], [-.6, 19.6]],
      [[-1, 14], [-1.4, 21], [4, 21]],
      [[4, 13.4], [5, 20.4], [9.4, 18.6]],
    ],
    thumb: [[6, 2], [10.8, 7.4], [8.4, 14.6]],
  },
  /** Fingers behind something thin, the thumb before it. */
  hold: {
    fingers: [
      [[-6, 11], [-7.4, 16], [-6, 20]],
      [[-2.6, 13.4], [-3.4, 20], [-2, 24]],
      [[1.6, 14], [1.6, 21], [2.6, 25]],
      [[5.4, 12.6], [6.2, 19], [6.6, 23]],
    ],
    thumb: [[7, 3], [9.4, 9], [6, 15.6]],
  },
  /** The thumb in one bow of the scissors, the fingers in the other. */
  snipping: {
    fingers: [
      [[-6, 8], [-11, 11], [-13, 14]],
      [[-4.6, 11], [-10, 15], [-13.6, 20]],
      [[-2, 13], [-7, 18], [-11, 23]],
      [[2.6, 12], [1, 18], [-1, 23]],
    ],
    thumb: [[6, 2], [11.6, 10], [13, 20]],
  },
  /** Finger stretched along the chin, the others folded. */
  thinking: {
    fingers: [
      [[-6, 9], [-9, 13.4], [-4.4, 16]],
      [[-5, 12], [-7, 18], [-1, 19]],
      [[-1, 14], [-2, 21], [3.6, 20.6]],
      [[4.6, 13], [6, 22], [8.4, 31]],
    ],
    thumb: [[6, 2], [13, 6.4], [17, 13]],
  },
  /** A fist with the thumb stretched out. */
  thumbUp: {
    fingers: [
      [[-7.4, 17], [-7.6, 13], [-7, 10]],
      [[-3, 19.4], [-3.2, 14], [-2.6, 9.6]],
      [[1.6, 20], [1.4, 14], [2, 9.4]],
      [[6.2, 19.6], [6.2, 14.6], [6.4, 10.4]],
    ],
    thumb: [[4, 3], [13, 6.4], [21, 5]],
    behind: true,
  },
  /** Pressed down flat, seen from above. */
  flat: {
    fingers: [
      [[-6, 12], [-8.4, 18], [-9.6, 23]],
      [[-2.4, 14], [-3.6, 22], [-4, 28]],
      [[1.8, 14], [2, 22], [2.2, 28.6]],
      [[5.8, 12], [7.4, 19], [8.4, 25]],
    ],
    thumb: [[6, 2], [12, 8], [14, 15]],
  },
} satisfies Record<string, Hand>;

export function drawHand(ink: Ink, name: string, skin: Skin, hand: Hand, at = ''): string {
  const { fingers, thumb, behind, inside, palm = PALM } = hand;
  const finger = (points: Finger, width: number): string => {
    const line = smooth(points, false);
    const stroke = (colour: string, wide: number, opacity = 1): string =>
      `<path d="${line}" fill="none" stroke="${colour}" stroke-width="${short(wide * width)}" ` +
      `stroke-linecap="round" opacity="${opacity}"/>`;
    return stroke(skin.deep, 1) + stroke(skin.shade, .94) + [.84, .74, .64, .54].map((wide) => stroke(skin.base, wide, .45)).join('') +
      [.42, .32, .2].map((wide) => stroke(skin.light, wide, .4)).join('');
  };
  const edge = smooth([[-8.8, -6], [-9.6, 3], [-9.4, 13]], false);
  const outline = smooth(palm);
  const back = shape(outline, ink.linear(0, 8, 0, 16, [[0, skin.base], [.35, skin.base], [1, skin.base, 0]])) +
    ink.inside(
      outline,
      (inside
        ? ink.glow(-1, 4, 8, 8, skin.light, .9) + ink.glow(-.4, 8, 5.4, 4.6, skin.shade, .75)
        : ink.glow(-1, 5, 8.5, 11, skin.light, 1)) +
        `<path d="${edge}" fill="none" stroke="${skin.deep}" stroke-width="3.4" opacity=".3" filter="${ink.blur(1.3)}"/>`,
    );
  const drawn = part('fingers', fingers.map((points) => finger(points, 5.3)).join(''));
  const stretched = finger(thumb, 6);
  const [[rootX, rootY]] = thumb;
  const inner = behind
    ? stretched + back + drawn
    : drawn + back + part('thumb', stretched + ink.glow(rootX - 1.4, rootY, 4.4, 4.6, skin.base, 1));
  return part(name, ink.faded([-7, 0], inner), at);
}
