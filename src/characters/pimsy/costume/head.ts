/** Her head with the hair band. The loose hair is strands of its own, which the comb can stretch. */
import type { PictureId } from '../../../../art/list.ts';
import { circle, draw } from '../../../kit/drawing.ts';
import { define, type Drawn } from '../../../library/define.ts';

/** A strand hangs from this point of its picture, at this scale. */
export const STRAND = { pivot: [12, 4], scale: .766 } as const;

/** From the head's middle, as on the picture's right; those on the left are the same, mirrored. */
const strand = (left: boolean) => ([of, x, y, turn]: readonly [PictureId, number, number, number]): Drawn => ({
  of,
  x: left ? -x : x,
  y,
  turn: left ? -turn : turn,
  ...STRAND,
  ...(left && { mirror: true }),
});

export const HAIR = {
  fringe: { of: '_306', x: -49.7, y: -89.5, scale: [.753, .959] },
  /** Front first. */
  left: ([
    ['_307', 103, -18, 1],
    ['_311', 103, -28, -1],
    ['_308', 103, 8, 2],
    ['_309', 102, -34, -3],
    ['_310', 103, -28, 0],
    ['_308', 104, -8, -2],
    ['_312_', 103, 18, 4],
  ] as const).map(strand(true)),
  right: ([
    ['_313_', 103, -17, 0],
    ['_314_', 103, -26, -2],
    ['_308', 103, 6, 2],
    ['_314_', 103, -11, 2],
    ['_314_', 102, -34, -3],
    ['_316_', 104, 4, -2],
    ['_315_', 103, -30, 0],
    ['_316_', 103, 20, 5],
  ] as const).map(strand(false)),
  /** All that lies on the head. */
  cap: { of: '_305', x: -110.8, y: -109.7, scale: [.915, .957] },
} satisfies Record<string, Drawn | readonly Drawn[]>;

/** Without eyes, nose and mouth. */
export const FACE: Drawn = { of: '_318_', x: -101, y: -89, scale: [.89, .832] };

/** The shade of her head on the hair at her nape. */
const NAPE: Drawn = {
  of: draw({ d: circle(0, 0, 100), fill: { radial: [0, 0, 40, 0, 0, 100], stops: [[0, 'rgba(48,20,10,0.75)'], [1, 'rgba(48,20,10,0)']] } }),
  y: 92,
  scale: [1, .38],
};

define({
  hairBehind: { parts: [NAPE, { of: '_367_1', centred: true, y: 32, scale: [1.03, 1.07] }] },
  Babyface1copy9_1: {
    frames: 2,
    parts: [{ of: 'TUTU', frame: 0, x: 3.6, y: -146.1, scale: 1.6175 }, HAIR.fringe, ...HAIR.left, ...HAIR.right, HAIR.cap, FACE],
  },
});
