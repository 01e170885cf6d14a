/** The room where the costume is made: two work tables in front, the costume stand at the right, the window behind it. */
import { smooth } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { type Cloth, faint, type Ink, whole } from '../../kit/ink.ts';
import { box, hem, rounded } from '../../kit/outlines.ts';
import { PAINT } from '../../kit/paints.ts';
import { cast, dot, pool, shape, solid, stroke } from '../../kit/solid.ts';
import { rug } from '../shared/furnishings.ts';
import { boards, floorDusk, mouldings, sunlight, wallpaper } from '../shared/room.ts';
import { casement } from '../shared/window.ts';
import { bunting, hoops, wallShelf } from './on-the-wall.ts';
import { supplies } from './supplies.ts';

/** Where wall and floor meet. */
const FLOOR = 298;
const RUG: Cloth = { light: '#fff0ec', base: '#ffdcd6', shade: '#f9c3bf', deep: '#d58a88' };

function wall(ink: Ink): string {
  // Odd rows are shifted by 25, half the distance between dots. The last row, nth 8, has its
  // centres at 276, just above the mouldings, which begin at 280.
  const row = (nth: number) => Array.from({ length: 18 }, (_, i) => dot(i * 50 + (nth % 2) * 25 - 4, 20 + nth * 32, 5.5, '#fff')).join('');
  // Fades the dots as one group, after they are joined.
  const pattern = faint(Array.from({ length: 9 }, (_, nth) => row(nth)).join(''), .24);
  // The centre of the gradient lies at the window, so the wall is warm there and turns blue with
  // distance.
  const fill = ink.oval(680, 120, 740, 420, [[0, '#fff6df'], [.2, '#f9f6f0'], [.52, '#dde8fb'], [1, '#aec3ee']]);
  // The mouldings reach from 280 to 302 and the floorboards start at 301, so no strip of wall
  // shows between them.
  return wallpaper(ink, { foot: FLOOR, fill, pattern, shade: '#4a66b8' }) + mouldings(ink, { top: FLOOR - 18, height: 22 });
}

/** A short one with a scalloped hem, light through it. */
function curtain(ink: Ink): string {
  const [left, right, lobes] = [592, 770, 7];
  const across = (share: number) => left + (right - left) * share;
  // The outline goes from the top right to the top left and then along the hem back to the right.
  // With the two corners swapped it would cross itself.
  const path = smooth([[right, 34, 'c'], [left, 34, 'c'], ...hem((along) => [across(along), 80], lobes, 13)], true, .34);
  // One more fold than there are lobes, for both sides get one. With 7 lobes the folds are about
  // 25.4 apart, and the white line, 12 further right, falls near the middle of the lobe.
  const folds = Array.from({ length: lobes + 1 }, (_, i) => across(i / lobes)).map((x) =>
    stroke(ink, [[x, 34], [x, 58], [x, 82]], 7, '#d8745f', { opacity: .34, blur: 2.2 }) +
    stroke(ink, [[x + 12, 36], [x + 12, 60], [x + 12, 90]], 6, '#fff', { opacity: .5, blur: 2.4 })
  );
  const look = {
    fill: ink.linear(0, 34, 0, 94, ['#ffdfcf', '#ffcdb8', '#ffb9a2']),
    edge: { colour: '#d2735f', width: 8, blur: 3.4, opacity: .32 },
  };
  // Sticks out 8 beyond the curtain on each side. It is added after the cloth, whose top edge at
  // 34 it must cover, and so throws no part of the curtain's shadow.
  const rod = solid(ink, box(584, 26, 194, 10, 5), PAINT.honey, { edgeWidth: 4 });
  return cast(ink, path, { dx: 0, dy: 4, opacity: .16 }) + ink.soft(path, look, folds.join('')) + rod;
}

/**
 * The panes lie on the floor within the ray, slanting left as it does. The gaps between them,
 * about 5 from the upper pair to the lower, are the shadow of the window's bars. The room draws
 * this last, so that the light falls over the rug and the shadows as well.
 */
const morningLight = (ink: Ink): string =>
  sunlight(ink, {
    ray: [[618, 100], [744, 100], [640, 396], [486, 396]],
    panes: [
      rounded([[560, 322], [616, 322], [590, 352], [530, 352]], 4),
      rounded([[624, 322], [684, 322], [662, 352], [599, 352]], 4),
      rounded([[525, 357], [586, 357], [556, 392], [490, 392]], 4),
      rounded([[595, 357], [658, 357], [632, 392], [566, 392]], 4),
    ],
  });

/** Of the costume stand, the work tables and the side table, which are pictures of their own. */
const shadows = (ink: Ink): string =>
  pool(ink, 673, 384, 52, 11) +
  shape(rounded([[440, 318], [492, 318], [530, 500], [440, 500]], 10), '#8a5340', .34, ink.blur(9)) +
  shape(rounded([[30, 318], [70, 318], [60, 500], [-16, 500]], 10), '#8a5340', .3, ink.blur(8)) +
  pool(ink, 566, 478, 84, 20);

/** The empty room: one picture. */
export const craftRoom = (ink: Ink): string =>
  whole(
    'room',
    wall(ink),
    casement(ink, { frame: [606, 44, 150, 164], arch: 10, sun: [700, 112], tree: [640, 150] }),
    curtain(ink),
    wallShelf(ink),
    hoops(ink),
    bunting(ink),
    boards(ink, FLOOR + 3),
    floorDusk(ink),
    supplies(ink),
    rug(ink, [688, 386], { rx: 136, ry: 46, balls: 44, cloth: RUG }),
    shadows(ink),
    morningLight(ink),
  );

// The room's parts share one set of coordinates, so a single shift and scale moves them all and
// keeps wall, window and light in line.
single({ _529: [craftRoom, { x: -6.9, y: -13.9, scale: 1.04 }] });
