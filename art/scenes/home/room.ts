/** The living room: door at the left, sofa under the window, television corner at the right. */
import { radians, smooth } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { type Cloth, faint, group, type Ink, place, whole } from '../../kit/ink.ts';
import { box, type Corner, rounded } from '../../kit/outlines.ts';
import { PAINT } from '../../kit/paints.ts';
import { cast, dot, even, leaf, pool, rect, solid } from '../../kit/solid.ts';
import { books, pot, rug } from '../shared/furnishings.ts';
import { boards, floorDusk, mouldings, sunlight, wallpaper } from '../shared/room.ts';
import { casement, drapes } from '../shared/window.ts';
import { coatAndBoots, frontDoor } from './door.ts';
import { pouf, sofa } from './seats.ts';
import { blocks, toyBasket } from './toys.ts';

/** Where wall and floor meet. */
const FLOOR = 290;
const CURTAIN: Cloth = { light: '#fff0e2', base: '#ffd5bf', shade: '#ffb9a2', deep: '#d2735f' };
const RUG: Cloth = { light: '#efe9fd', base: '#ddd3f7', shade: '#cabbef', deep: '#9382cc' };

function wall(ink: Ink): string {
  // Stripes of 28 with gaps of 28, from x -24 to 844. They begin 20 above the picture, and the
  // added 20 in the height brings their lower end exactly to the floor line.
  const stripes = Array.from({ length: 16 }, (_, i) => rect(i * 56 - 24, -20, 28, FLOOR + 20, '#fff'));
  // The brightest spot lies within the window's frame, so the wall seems lit from there and cools
  // towards its edges.
  const fill = ink.oval(466, 120, 560, 380, [[0, '#fff4da'], [.24, '#f8f7e8'], [.58, '#d3eee6'], [1, '#9fd6d3']]);
  return wallpaper(ink, { foot: FLOOR, fill, pattern: faint(stripes.join(''), .15), shade: '#2f8a90' }) +
    mouldings(ink, { top: FLOOR - 17, height: 21 });
}

/** In the upper corner, running off the picture. */
function hangingPlant(ink: Ink): string {
  // Where each shoot leaves the pot, how far it leans sideways and how far it hangs down.
  const shoots = [{ x: 2, y: 48, lean: -24, long: 54 }, { x: 16, y: 52, lean: 12, long: 74 }, { x: 30, y: 48, lean: 34, long: 60 }];
  const trailing = shoots.map(({ x, y, lean, long }, shoot) => {
    const leaves = Array.from({ length: 6 }, (_, i) => {
      // Runs from .1 to about .93, so no leaf sits right at the root or at the tip.
      const along = (i + .6) / 6;
      // Leaves take turns on the two sides of the stem, and 8 degrees more for each shoot keep the
      // three from looking alike.
      const turn = (i % 2 ? 118 : -118) + shoot * 8;
      // The sine follows the stem's bend: at the last leaf it is about .99, close to the end point
      // at lean * .62.
      return leaf(ink, {
        x: x + lean * .62 * Math.sin(along * 1.5),
        y: y + long * along,
        turn,
        long: 16 - along * 3,
        wide: 11,
        paint: PAINT.leaf,
        bend: 1,
      });
    });
    return even([[x, y - 8], [x + lean * .5, y + long * .45], [x + lean * .62, y + long]], 2.4, '#5fae7b') + leaves.join('');
  });
  // The pot is last because it must cover the roots of the leaves and shoots. The two straps come
  // first, so the leaves fall over them.
  return whole(
    'hanging-plant',
    even([[14, 6], [8, 30]], 2.6, '#c98f5a'),
    even([[22, 6], [30, 30]], 2.6, '#c98f5a'),
    ...trailing,
    ...[-70, -38, -10, 20, 50, 78].map((turn, i) =>
      leaf(ink, { x: 19, y: 38, turn, long: 26 + (i % 2) * 6, wide: 14, paint: PAINT.leaf, bend: turn * .05 })
    ),
    solid(ink, smooth([[-2, 34, 'c'], [40, 34, 'c'], [36, 52], [19, 60], [2, 52]], true, .32), PAINT.rose),
  );
}

function flowersOnTheSill(ink: Ink): string {
  // Five petals, 72 degrees apart. At 3.4 from the middle with a radius of 2.9 they overlap, and
  // the yellow dot is laid over the place where they meet.
  const flower = (x: number, y: number) =>
    [0, 72, 144, 216, 288].map(radians).map((angle) => dot(x + 3.4 * Math.cos(angle), y + 3.4 * Math.sin(angle), 2.9, '#ff9fb4')).join('') +
    dot(x, y, 2.3, '#ffe07a');
  // The leaves start at y 186, and the pot painted after them hides their ends.
  return whole(
    'flowers',
    ...[-40, -14, 14, 40].map((turn, i) => leaf(ink, { x: 427, y: 186, turn, long: 17 + (i % 2) * 5, wide: 8, paint: PAINT.leaf })),
    flower(417, 170),
    flower(428, 163),
    flower(438, 171),
    pot(ink, [427, 201], { width: 19, height: 16, paint: PAINT.sun }),
  );
}

/** Above the television. */
const wallShelf = (ink: Ink): string =>
  whole(
    'wall-shelf',
    cast(ink, box(694, 116, 96, 9, 4), { dx: 0, blur: 4, opacity: .2 }),
    solid(ink, box(692, 112, 100, 10, 4), PAINT.honey),
    books(ink, [700, 112], [[8, 30, PAINT.sky], [7, 26, PAINT.rose], [9, 33, PAINT.sun], [7, 28, PAINT.mint]]),
    ...[-34, -12, 12, 34].map((turn, i) =>
      leaf(ink, { x: 766, y: 94, turn, long: 30 + (i % 2) * 6, wide: 13, paint: PAINT.leaf, bend: turn * .12 })
    ),
    pot(ink, [766, 112], { width: 24, height: 20, paint: PAINT.coral }),
  );

/** The window's four panes, thrown across the rug. */
function morningLight(ink: Ink): string {
  // Turns a place on the window into one on the rug: across goes from left to right, near from the
  // far edge to the near one. The slanted four-sided patch widens towards the viewer. For example,
  // .46 and .42 give about 573.7, 346.9.
  const at = (across: number, near: number, radius = 3): Corner => {
    const mix = (far: number, close: number) => far * (1 - near) + close * near;
    return [mix(492 + 102 * across, 560 + 134 * across), mix(319 - 2 * across, 389 - 5 * across), radius];
  };
  const arch = 26;
  // The gaps from .46 to .54 and from .42 to .5 are the shadows of the window's bars. The window's
  // arched top falls nearest the viewer, so the large radius belongs to the two outer corners at
  // near 1.
  const panes = [
    [at(0, 0), at(.46, 0), at(.46, .42), at(0, .42)],
    [at(.54, 0), at(1, 0), at(1, .42), at(.54, .42)],
    [at(0, .5), at(.46, .5), at(.46, 1), at(0, 1, arch)],
    [at(.54, .5), at(1, .5), at(1, 1, arch), at(.54, 1)],
  ].map((corners) => rounded(corners));
  // The beam runs from the window's height down to the rug and shares its slant with the panes;
  // move both together.
  return sunlight(ink, { ray: [[420, 56], [522, 56], [690, 392], [548, 392]], panes, opacity: .34 });
}

/** The empty room: one picture. */
export const livingRoom = (ink: Ink): string =>
  whole(
    'room',
    wall(ink),
    casement(ink, { frame: [404, 40, 132, 166], arch: 66, sun: [446, 104], tree: [512, 140] }),
    flowersOnTheSill(ink),
    drapes(ink, { left: 366, right: 574, top: 28, foot: 222, gap: 44, cloth: CURTAIN, tie: PAINT.sun }),
    wallShelf(ink),
    hangingPlant(ink),
    boards(ink, FLOOR + 3),
    floorDusk(ink),
    frontDoor(ink, FLOOR),
    coatAndBoots(ink),
    rug(ink, [400, 386], { rx: 272, ry: 92, balls: 64, cloth: RUG }),
    sofa(ink),
    // Under the television's table.
    pool(ink, 710, 304, 104, 12, { opacity: .4 }),
    morningLight(ink),
    toyBasket(ink),
    blocks(ink),
    group(pouf(ink), place(6, -44)), // clear of the mother's way in
  );

// The room is painted from back to front: wall and window, then the boards, then what stands on
// them. The morning light follows the rug and the sofa because it falls over them, while basket,
// blocks and pouf come after it.
single({ _524: [livingRoom, { x: -8, y: -4.8, scale: 1.02 }] });
