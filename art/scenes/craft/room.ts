/** The room where the costume is made: two work tables in front, the costume stand at the right, the window behind it. */
import { single } from '../../kit/cut.ts';
import { type Ink, part, smooth, whole } from '../../kit/ink.ts';
import { box, cast, hem, PAINT, pool, rect, rounded, shape, solid, stroke } from '../../kit/solid.ts';
import { rug } from '../shared/furnishings.ts';
import { boards, floorDusk, sunlight, wallShade } from '../shared/room.ts';
import { casement } from '../shared/window.ts';
import { bunting, hoops, wallShelf } from './on-the-wall.ts';
import { supplies } from './supplies.ts';

const FLOOR = 298;

function wall(ink: Ink) {
  let dots = '';
  for (let r = 0; r < 9; r++)
    for (let i = 0; i < 18; i++) dots += `<circle cx="${i * 50 + (r % 2) * 25 - 4}" cy="${20 + r * 32}" r="5.5"/>`;
  return whole(
    'wall',
    `<rect x="-20" y="-20" width="860" height="${FLOOR + 22}" fill="${
      ink.oval(680, 120, 740, 420, [
        [0, '#fff6df'],
        [.2, '#f9f6f0'],
        [.52, '#dde8fb'],
        [1, '#aec3ee'],
      ])
    }"/><g fill="#fff" opacity=".24">${dots}</g>`,
    wallShade(ink, FLOOR, '#4a66b8'),
    solid(ink, box(-30, -20, 870, 28, 4), PAINT.cream, { ew: 6 }),
    solid(ink, box(-30, FLOOR - 18, 870, 22, 5), PAINT.cream, { ew: 6 }),
  );
}

const floor = (ink: Ink) =>
  whole(
    'floor',
    boards(ink, FLOOR + 3, 492, PAINT.honey, 7, -20, 840),
    rect(-20, FLOOR + 3, 860, 22, ink.linear(0, FLOOR + 3, 0, FLOOR + 25, [[0, '#a3663a', .34], [1, '#a3663a', 0]])),
    floorDusk(ink),
  );

const gardenWindow = (ink: Ink) => part('window', casement(ink, 606, 44, 150, 164, 10, [700, 112], [640, 150]));

function curtain(ink: Ink) {
  // a short one with a scalloped hem, light through it
  const N = 7;
  const x0 = 592;
  const x1 = 770;
  const d = smooth([[x1, 34, 'c'], [x0, 34, 'c'], ...hem((t) => [x0 + (x1 - x0) * t, 80], N, 13)], true, .34);
  const folds = Array.from({ length: N + 1 }, (_, i) => {
    const x = x0 + ((x1 - x0) * i) / N;
    return (
      stroke(ink, [[x, 34], [x, 58], [x, 82]], 7, '#d8745f', .34, 2.2) +
      stroke(ink, [[x + 12, 36], [x + 12, 60], [x + 12, 90]], 6, '#fff', .5, 2.4)
    );
  }).join('');
  return whole(
    'curtain',
    cast(ink, d, 0, 4, 5, .16),
    ink.soft(
      d,
      { fill: ink.linear(0, 34, 0, 94, ['#ffdfcf', '#ffcdb8', '#ffb9a2']), edge: '#d2735f', ew: 8, eb: 3.4, eo: .32 },
      folds,
    ),
    solid(ink, box(584, 26, 194, 10, 5), PAINT.honey, { ew: 4 }),
  );
}

const carpet = (ink: Ink) => rug(ink, 688, 386, 136, 46, 44, { hi: '#fff0ec', a: '#ffdcd6', b: '#f9c3bf', d: '#d58a88' });

const morningLight = (ink: Ink) =>
  part(
    'morning-light',
    sunlight(
      ink,
      [[618, 100], [744, 100], [640, 396], [486, 396]],
      rounded([[560, 322], [616, 322], [590, 352], [530, 352]], 4) +
        rounded([[624, 322], [684, 322], [662, 352], [599, 352]], 4) +
        rounded([[525, 357], [586, 357], [556, 392], [490, 392]], 4) +
        rounded([[595, 357], [658, 357], [632, 392], [566, 392]], 4),
      .3,
    ),
  );

/** What the work tables and the side table keep from the floor. */
const tableShadow = (ink: Ink) =>
  shape(rounded([[440, 318], [492, 318], [530, 500], [440, 500]], 10), '#8a5340', .34, ink.blur(9)) +
  shape(rounded([[30, 318], [70, 318], [60, 500], [-16, 500]], 10), '#8a5340', .3, ink.blur(8)) +
  pool(ink, 566, 478, 84, 20, .34);

/** The empty room: one picture. */
export const craftRoom = (ink: Ink) =>
  whole(
    'room',
    wall(ink),
    gardenWindow(ink),
    curtain(ink),
    wallShelf(ink),
    hoops(ink),
    bunting(ink),
    floor(ink),
    supplies(ink),
    carpet(ink),
    pool(ink, 673, 384, 52, 11, .34),
    tableShadow(ink),
    morningLight(ink),
  );

single({ _529: [craftRoom, { x: -6.9, y: -13.9, scale: 1.04 }] });
