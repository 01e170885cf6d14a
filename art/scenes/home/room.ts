/** The living room: door at the left, sofa under the window, television corner at the right. */
import { single } from '../../kit/cut.ts';
import { type Ink, part, smooth, whole } from '../../kit/ink.ts';
import { box, cast, type Corner, dot, even, leaf, PAINT, pool, rect, rounded, solid } from '../../kit/solid.ts';
import { books, pot, rug } from '../shared/furnishings.ts';
import { boards, floorDusk, sunlight, wallShade } from '../shared/room.ts';
import { casement, drapes } from '../shared/window.ts';
import { coatAndBoots, frontDoor } from './door.ts';
import { pouf, sofa } from './seats.ts';
import { blocks, toyBasket } from './toys.ts';

export const FLOOR = 290;

// where wall and floor meet

function wall(ink: Ink) {
  let stripes = '';
  for (let x = -24; x < 840; x += 56) stripes += rect(x, -20, 28, FLOOR + 20, '#fff');
  return whole(
    'wall',
    `<rect x="-20" y="-20" width="860" height="${FLOOR + 22}" fill="${
      ink.oval(466, 120, 560, 380, [
        [0, '#fff4da'],
        [.24, '#f8f7e8'],
        [.58, '#d3eee6'],
        [1, '#9fd6d3'],
      ])
    }"/><g opacity=".15">${stripes}</g>`,
    wallShade(ink, FLOOR, '#2f8a90'),
    solid(ink, box(-30, -20, 870, 28, 4), PAINT.cream, { ew: 6 }),
    solid(ink, box(-30, FLOOR - 17, 870, 21, 5), PAINT.cream, { ew: 6 }),
  );
}

function hangingPlant(ink: Ink) {
  // in the upper corner, running off the picture
  const trail = [[2, 48, -24, 54], [16, 52, 12, 74], [30, 48, 34, 60]];
  return whole(
    'hanging-plant',
    even([[14, 6], [8, 30]], 2.6, '#c98f5a'),
    even([[22, 6], [30, 30]], 2.6, '#c98f5a'),
    trail
      .map(([x, y, dx, len], k) => {
        let t = even([[x, y - 8], [x + dx * .5, y + len * .45], [x + dx * .62, y + len]], 2.4, '#5fae7b');
        for (let i = 0; i < 6; i++) {
          const u = (i + .6) / 6;
          const px = x + dx * .62 * Math.sin(u * 1.5);
          const py = y + len * u;
          t += leaf(ink, px, py, (i % 2 ? 118 : -118) + k * 8, 16 - u * 3, 11, PAINT.leaf, 1);
        }
        return t;
      })
      .join(''),
    [-70, -38, -10, 20, 50, 78].map((r, i) => leaf(ink, 19, 38, r, 26 + (i % 2) * 6, 14, PAINT.leaf, r * .05)).join(''),
    solid(ink, smooth([[-2, 34, 'c'], [40, 34, 'c'], [36, 52], [19, 60], [2, 52]], true, .32), PAINT.rose),
  );
}

function floor(ink: Ink) {
  return whole(
    'floor',
    boards(ink, FLOOR + 3, 492, PAINT.honey, 7, -20, 840),
    rect(-20, FLOOR + 3, 860, 22, ink.linear(0, FLOOR + 3, 0, FLOOR + 25, [[0, '#a3663a', .34], [1, '#a3663a', 0]])),
    floorDusk(ink),
  );
}

function gardenWindow(ink: Ink) {
  const flower = ([x, y]: readonly number[]) =>
    [0, 72, 144, 216, 288].map((a) => dot(x + 3.4 * Math.cos(a / 57.3), y + 3.4 * Math.sin(a / 57.3), 2.9, '#ff9fb4')).join('') +
    dot(x, y, 2.3, '#ffe07a');
  return whole(
    'window',
    casement(ink, 404, 40, 132, 166, 66, [446, 104], [512, 140]),
    [-40, -14, 14, 40].map((r, i) => leaf(ink, 427, 186, r, 17 + (i % 2) * 5, 8, PAINT.leaf)).join(''),
    [[417, 170], [428, 163], [438, 171]]
      .map(flower)
      .join(''),
    pot(ink, 427, 201, 19, 16, PAINT.sun),
  );
}

const curtains = (ink: Ink) =>
  part('curtains', drapes(ink, 366, 574, 28, 222, 44, { hi: '#fff0e2', a: '#ffd5bf', b: '#ffb9a2', d: '#d2735f' }, PAINT.sun));

function wallShelf(ink: Ink) {
  // on the wall above the television
  return whole(
    'wall-shelf',
    cast(ink, box(694, 116, 96, 9, 4), 0, 6, 4, .2),
    solid(ink, box(692, 112, 100, 10, 4), PAINT.honey),
    books(ink, 700, 112, [[8, 30, PAINT.sky], [7, 26, PAINT.rose], [9, 33, PAINT.sun], [7, 28, PAINT.mint]]),
    [-34, -12, 12, 34].map((r, i) => leaf(ink, 766, 94, r, 30 + (i % 2) * 6, 13, PAINT.leaf, r * .12)).join(''),
    pot(ink, 766, 112, 24, 20, PAINT.coral),
  );
}

const carpet = (ink: Ink) => rug(ink, 400, 386, 272, 92, 64, { hi: '#efe9fd', a: '#ddd3f7', b: '#cabbef', d: '#9382cc' });

function morningLight(ink: Ink) {
  // the window's four panes, thrown across the rug
  const A = [492, 319];
  const B = [594, 317];
  const C = [694, 384];
  const D = [560, 389];
  const at = (u: number, v: number, radius?: number): Corner => {
    const mix = (i: 0 | 1) => (A[i] * (1 - u) + B[i] * u) * (1 - v) + (D[i] * (1 - u) + C[i] * u) * v;
    return [mix(0), mix(1), radius];
  };
  const pane = (u0: number, u1: number, v0: number, v1: number, r: number) =>
    rounded([at(u0, v0), at(u1, v0), at(u1, v1, r & 1 ? 26 : 3), at(u0, v1, r & 2 ? 26 : 3)], 3);
  return part(
    'morning-light',
    sunlight(
      ink,
      [[420, 56], [522, 56], [690, 392], [548, 392]],
      pane(0, .46, 0, .42, 0) + pane(.54, 1, 0, .42, 0) + pane(0, .46, .5, 1, 2) + pane(.54, 1, .5, 1, 1),
    ),
  );
}

/** The empty room: one picture. */
export const livingRoom = (ink: Ink) =>
  whole(
    'room',
    wall(ink),
    gardenWindow(ink),
    curtains(ink),
    wallShelf(ink),
    hangingPlant(ink),
    floor(ink),
    frontDoor(ink),
    coatAndBoots(ink),
    carpet(ink),
    pool(ink, 386, 306, 196, 13, .34),
    sofa(ink),
    pool(ink, 690, 304, 104, 12, .4),
    morningLight(ink),
    toyBasket(ink),
    blocks(ink),
    pouf(ink),
  );

single({ _524: [livingRoom, { x: -8, y: -4.8, scale: 1.02 }] });
