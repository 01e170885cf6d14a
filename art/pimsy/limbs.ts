/** Pimsy's arms and legs, and her hands in every pose. */
import { limbPath, type Point, short, smooth } from '../kit/curves.ts';
import { type Cloth, type Ink, part, place } from '../kit/ink.ts';
import { atJoint, type Finger, finger, hanging, thumb } from '../kit/limbs.ts';
import type { Skin } from '../kit/skin.ts';
import { shape } from '../kit/solid.ts';
import { skin } from './plain.ts';

/** Half a limb's width at its upper joint, in the middle and at its lower joint. */
type Widths = readonly [from: number, middle: number, to: number];

/** A plump piece with round ends about its two joints. Both ends are plain, so that a joint shows no seam however it turns. */
export function limb(ink: Ink, id: string, from: Point, to: Point, [top, middle, end]: Widths, tone: Cloth = skin): string {
  const [turn, long] = hanging(from, to);
  const handle = long * .216;
  const path =
    `M${-top} 0A${top} ${top} 0 0 1 ${top} 0C${top} ${short(handle)} ${middle} ${short(long / 2 - handle)} ${middle} ${short(long / 2)}` +
    `C${middle} ${short(long / 2 + handle)} ${end} ${short(long - handle)} ${end} ${short(long)}` +
    `A${end} ${end} 0 0 1 ${-end} ${short(long)}` +
    `C${-end} ${short(long - handle)} ${-middle} ${short(long / 2 + handle)} ${-middle} ${short(long / 2)}` +
    `C${-middle} ${short(long / 2 - handle)} ${-top} ${short(handle)} ${-top} 0Z`;
  const wide = Math.max(top, middle, end);
  const sides = [-1, 1].map((side) =>
    `<path d="${smooth([[side * top, 0], [side * middle, long / 2], [side * end, long]], false)}" ` +
    `fill="none" stroke="${tone.deep}" stroke-width="${short(wide * .42)}" opacity=".3" filter="${ink.blur(short(wide * .17))}"/>`
  );
  const across = ink.linear(-wide, 0, wide, 0, [[0, tone.shade], [.24, tone.base], [.48, tone.light], [.76, tone.base], [1, tone.shade]]);
  const plain = ink.linear(0, 0, 0, long, [[0, tone.base], [.34, tone.base, 0], [.66, tone.base, 0], [1, tone.base]]);
  return part(
    id,
    shape(path, across) + ink.inside(path, sides.join('')) + shape(path, plain),
    atJoint(from, turn),
  );
}

interface Pose {
  fingers: readonly Finger[];
  thumb: Finger;
  /** Half the palm's width and how far down it goes. */
  palm: readonly [wide: number, long: number];
}

/** The wrist at the origin, fingers down, the thumb toward the right. */
const POSES = {
  relaxed: {
    fingers: [[-6.6, 9.6, 11, 7.4, 3.05], [-2.4, 11.4, 4, 9.4, 3.25], [2.2, 11.4, -3, 9.2, 3.25], [6.3, 9.8, -10, 7.4, 3.05]],
    thumb: [6.8, 3, -24, 9.2, 3.8],
    palm: [9.6, 13],
  },
  /** Seen from its edge. */
  edge: {
    fingers: [[-4.4, 9.4, 9, 7.6, 2.9], [-1, 11.2, 3, 9.2, 3.1], [2.8, 10.6, -5, 8.4, 3]],
    thumb: [4, 3, -14, 8.6, 3.5],
    palm: [7.4, 12.4],
  },
  open: {
    fingers: [[-7, 8.8, 24, 9.4, 3.05], [-2.7, 11.4, 8, 11.4, 3.2], [2.3, 11.4, -7, 11.2, 3.2], [6.6, 9, -22, 9.2, 3.05]],
    thumb: [7.4, 2.4, -56, 10, 3.6],
    palm: [9.6, 13],
  },
  flat: {
    fingers: [[-5.2, 9.6, 6, 9.6, 3], [-1.7, 11.6, 2, 11.6, 3.1], [1.9, 11.6, -2, 11.4, 3.1], [5.2, 9.6, -6, 9.2, 3]],
    thumb: [6.4, 1.6, -44, 9, 3.5],
    palm: [8.6, 13],
  },
  fist: {
    fingers: [[-6.4, 8.4, 8, 3.6, 3.3], [-2.2, 9.6, 3, 4, 3.5], [2.2, 9.6, -3, 4, 3.5], [6.2, 8.4, -8, 3.6, 3.3]],
    thumb: [8, 3.4, 48, 8, 3.6],
    palm: [9.8, 12],
  },
  /** One finger out, as to a chin. */
  pointing: {
    fingers: [[-6.2, 8.2, 10, 3.4, 3.2], [-2.1, 9.4, 4, 3.8, 3.4], [2.2, 9.4, -2, 4, 3.4], [6.2, 8.8, -8, 11.6, 3.1]],
    thumb: [7.6, 3, 34, 8, 3.5],
    palm: [9.6, 12],
  },
  /** Over a bottle. */
  wrapping: {
    fingers: [[-6.6, 9.6, 6, 8, 3.1], [-2.3, 11.4, 1, 10.2, 3.3], [2.3, 11.4, -4, 10.4, 3.3], [6.4, 9.8, -10, 9.4, 3.1]],
    thumb: [6.8, 3, -26, 8, 3.7],
    palm: [9.6, 13],
  },
  /** The thumb in one bow of the scissors, the fingers in the other. */
  snipping: {
    fingers: [[-7.4, 7.4, 34, 5, 3], [-4.6, 10, 30, 8.4, 3.2], [-.4, 11, 30, 8, 3.2]],
    thumb: [6, 4, -22, 13, 3.5],
    palm: [9.4, 12.4],
  },
} as const satisfies Record<string, Pose>;

export type HandPose = keyof typeof POSES;

/** A hand at its wrist; `side` -1 mirrors it. */
export const handIn = (
  ink: Ink,
  pose: HandPose,
  id: string,
  [x, y]: Point,
  { turn, side = 1, size = .98 }: { turn: number; side?: number; size?: number },
): string => part(id, posedHand(ink, pose, skin), place(x, y, turn, side * size, size));

/** Any child's hand, its wrist at the origin. */
export function posedHand(ink: Ink, pose: HandPose, skin: Skin): string {
  const { fingers, thumb: [thumbX, thumbY, thumbTurn, thumbLong, thumbWide], palm: [wide, long] }: Pose = POSES[pose];
  const curled = pose === 'fist' || pose === 'pointing';
  const outline: Point[] = [
    [-6, -2.4],
    [0, -4.8],
    [6, -2.4],
    [wide, 4],
    [wide * .96, long * .73],
    [5, long],
    [-5, long],
    [-wide * .96, long * .73],
    [-wide, 4],
  ];
  const palm = smooth(outline);
  const palmDrawn = shape(palm, ink.linear(0, 4, 0, long, [[0, skin.base], [.4, skin.base], [1, skin.base, 0]])) +
    ink.inside(
      palm,
      ink.glow(-1, 3, 8.5, 9, skin.light, 1) +
        `<path d="${smooth([[-wide - .4, 2], [-wide - .6, 6], [-wide, 11]], false)}" ` +
        `fill="none" stroke="${skin.deep}" stroke-width="3.4" opacity=".3" filter="${ink.blur(1.3)}"/>`,
    );
  const fingersDrawn = fingers.map((one) => finger(ink, skin, one)).join('');
  const thumbPath = limbPath(thumbLong, [thumbWide * .96, thumbWide * 1.06, thumbWide * .82], 1);
  return (curled ? palmDrawn + fingersDrawn : fingersDrawn + palmDrawn) + thumb(ink, skin, thumbPath, place(thumbX, thumbY, thumbTurn));
}
