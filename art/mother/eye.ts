/** A grown-up's eye, the picture's left one, about its middle: soft, with the lid resting on the iris. */
import { OPENINGS } from '../../src/characters/mother/eyes.ts';
import { lens, type Point, smooth } from '../kit/curves.ts';
import { type Iris, iris } from '../kit/eyes.ts';
import { type Ink, part, whole } from '../kit/ink.ts';
import type { Skin } from '../kit/skin.ts';
import { brush, shape } from '../kit/solid.ts';

interface Colours {
  iris: Iris;
  lash: string;
  /** On the upper lid. */
  shade: string;
  skin: Skin;
}

const SOCKET = smooth([[-18, -1], [-14, -13], [0, -19], [13, -13], [17, -1], [0, -3]]);
/** The lash lines, from the inner corner to the outer one. */
const LASH_LINES = {
  open: [[17, 5.4], [14.4, -6], [7, -13], [-1.4, -14.8], [-10.4, -12.4], [-17, -5], [-20, 2]],
  half: [[17, 5.6], [13.2, -1], [6.6, -5.2], [-1.4, -6.6], [-9.6, -5.6], [-16, -2], [-20, 2.4]],
  closed: [[16, 3.4], [10, 8.4], [0, 11], [-10, 8.8], [-18, 2.6]],
} satisfies Record<string, Point[]>;
/** Single lashes at the outer corner, from root to tip. */
const LASHES = {
  open: [[[-17.6, -1.4], [-22, -2], [-26, -5.6]], [[-15, -7.6], [-19.4, -9], [-22.4, -13]]],
  half: [[[-18, 1], [-22.4, 1.4], [-26.4, -1.4]], [[-14.6, -2.8], [-19.4, -3.4], [-23, -6.8]]],
  closed: [[[-16, 4.6], [-20, 6.4], [-24.4, 6.4]], [[-12, 7.6], [-15.4, 11], [-19.4, 12.6]]],
} satisfies Record<string, Point[][]>;

/** Its parts: `socket`, the lids `open`, `half` and `closed`, the whole `iris`, and `gaze`, which is the iris in the open eye. */
export function grownUpEye(ink: Ink, colours: Colours): string {
  const { lash, shade, skin } = colours;
  const lashes = (lid: keyof typeof LASHES): string =>
    brush(LASH_LINES[lid], (along) => .8 + 3.4 * Math.sin(Math.PI * .86 * along ** 1.1) ** .8, lash) +
    LASHES[lid].map((points) => brush(points, (along) => 3.2 * (1 - along) + .3, lash)).join('');
  const opened = (lid: keyof typeof OPENINGS): string => {
    const fold = [[13, -10], [6, -16.6], [-2, -18.4], [-11, -16]].map(([x, y]): Point => [x, y + (lid === 'half' ? 3 : -1)]);
    return whole(
      lid,
      brush(fold, lens(1.3), skin.deep, { opacity: .55 }),
      shape(OPENINGS[lid], ink.linear(0, -13, 0, 8, ['#ddd3e2', '#fffaf8', '#fff'])),
      brush([[-17, 6], [-10, 11.6], [0, 13.2], [9, 12], [15, 8.6]], lens(1.7), skin.deep, { opacity: .75 }),
      lashes(lid),
    );
  };
  const ball = iris(ink, { iris: colours.iris, irisWide: 13, irisHigh: 14.8, look: [0, -.8] });
  return part('socket', shape(SOCKET, shade, .34, ink.blur(2.2))) +
    opened('open') + opened('half') + part('closed', lashes('closed')) + part('iris', ball) + part('gaze', ink.inside(OPENINGS.open, ball));
}
