/** Pimsy's room on the morning of the play: cupboard and clothes rack at the back, dressing table along the right wall. */
import { single } from '../../kit/cut.ts';
import { type Cloth, faint, group, type Ink, place, whole } from '../../kit/ink.ts';
import { box, rounded } from '../../kit/outlines.ts';
import { PAINT } from '../../kit/paints.ts';
import { pool, rect, shape, solid } from '../../kit/solid.ts';
import { rug } from '../shared/furnishings.ts';
import { boards, FLOOR_SHADE, floorDusk, sunlight, wallpaper } from '../shared/room.ts';
import { casement, drapes } from '../shared/window.ts';
import { mobile, plumpStar, ringToy } from './toys.ts';

/** Where the back wall meets the floor, and where it ends. */
const [FLOOR, CORNER] = [262, 552];
/** The right wall comes forward from the corner, to this point of the floor beyond the stage. */
const SIDE = { x: 840, y: FLOOR + 114 * 288 / 268 };
/**
 * Tints the wallpaper and both strips that darken the corner in `walls`: one rises from 0 to .2 on
 * the left of CORNER, the other falls from .22 to 0 on its right, so the shade is deepest where
 * the two walls meet.
 */
const SHADE = '#6f52b0';
const CURTAIN: Cloth = { light: '#fff8e0', base: '#ffe9b0', shade: '#f9d080', deep: '#c48a38' };
const RUG: Cloth = { light: '#edfbf5', base: '#cdeee3', shade: '#a9dccf', deep: '#5fa99c' };

function walls(ink: Ink): string {
  // Even rows hold eleven stars from x 0 to 520, odd rows ten from 26 to 494. The shift of half a
  // step sets a star between two of the row above, and both kinds stop short of CORNER.
  const row = (nth: number) =>
    Array.from({ length: nth % 2 ? 10 : 11 }, (_, i) => {
      // Turns from -30 to just under 30 degrees, worked out from the star's place and not by
      // chance, so the pattern comes out the same again: star 1 of row 1 gets 65 % 60 - 30 = -25.
      const turn = (i * 40 + nth * 25) % 60 - 30;
      return group(shape(plumpStar(6.4), '#fff'), place(i * 52 + (nth % 2) * 26, 26 + nth * 32, turn));
    }).join('');
  const pattern = faint(Array.from({ length: 8 }, (_, nth) => row(nth)).join(''), .36);
  const fill = ink.oval(110, 110, 640, 380, [[0, '#fff4dc'], [.24, '#fcf1ef'], [.58, '#eddff8'], [1, '#cdb8f0']]);
  // The lower edge falls from FLOOR at the corner to SIDE.y, about 384.5, at x 840. `floor` is
  // built on the same two points, so the wall and the boards stay joined when the constants
  // change.
  const side = rounded([[CORNER, -20], [SIDE.x, -20], [SIDE.x, SIDE.y], [CORNER, FLOOR]], 0);
  return whole(
    'walls',
    wallpaper(ink, { foot: FLOOR, right: CORNER, fill, pattern, shade: SHADE }),
    shape(side, ink.linear(CORNER, 0, SIDE.x, 60, ['#d6c3f2', '#e2d1f7', '#cfb9ef'])),
    rect(CORNER - 46, -10, 46, FLOOR + 10, ink.linear(CORNER - 46, 0, CORNER, 0, [[0, SHADE, 0], [1, SHADE, .2]])),
    rect(CORNER, -10, 30, FLOOR + 24, ink.linear(CORNER, 0, CORNER + 30, 0, [[0, SHADE, .22], [1, SHADE, 0]])),
    solid(ink, rounded([[CORNER - 1, -30], [SIDE.x, -60], [SIDE.x, -26], [CORNER - 1, 8]], 0), PAINT.cream, { edgeWidth: 5 }),
    solid(ink, box(-30, -20, CORNER + 30, 28, 0), PAINT.cream, { edgeWidth: 6 }),
  );
}

function floor(ink: Ink): string {
  const area = rounded([[-30, FLOOR], [CORNER, FLOOR], [SIDE.x, SIDE.y], [SIDE.x, 500], [-30, 500]], 0);
  // The shadow at the foot of the side wall widens as the wall comes nearer: 6 deep by the corner,
  // 34 at the front.
  const alongTheSide = rounded([[CORNER, FLOOR], [SIDE.x, SIDE.y], [SIDE.x, SIDE.y + 34], [CORNER - 20, FLOOR + 6]], 0);
  // From 20 high at the corner to 27 at the front. It starts 1 left of CORNER, where the back
  // skirting ends; that one is painted later and covers the joint.
  const sideSkirting = rounded([[CORNER - 1, FLOOR - 17], [SIDE.x, SIDE.y - 24], [SIDE.x, SIDE.y + 3], [CORNER - 1, FLOOR + 3]], 0);
  return whole(
    'floor',
    ink.inside(area, boards(ink, FLOOR, 8) + shape(alongTheSide, FLOOR_SHADE, .34, ink.blur(9)) + floorDusk(ink)),
    solid(ink, sideSkirting, { ...PAINT.cream, base: '#fbf1ee', shade: '#e9dbe4' }, { edgeWidth: 5 }),
    solid(ink, box(-30, FLOOR - 17, CORNER + 30, 20, 0), PAINT.cream, { edgeWidth: 6 }),
  );
}

const morningLight = (ink: Ink): string =>
  sunlight(ink, {
    ray: [[58, 50], [150, 50], [486, 402], [322, 402]],
    panes: [
      rounded([[262, 330], [330, 330], [362, 360], [288, 360]], 4),
      rounded([[340, 330], [408, 330], [446, 360], [372, 360]], 4),
      rounded([[293, 365], [367, 365], [404, 400, 26], [322, 400, 8]], 5),
      rounded([[377, 365], [452, 365], [494, 400, 8], [414, 400, 26]], 5),
    ],
  });

/** Of the cupboard, the small table, the clothes rack and the stool, which are pictures of their own. */
const shadows = (ink: Ink): string =>
  pool(ink, 330, 276, 112, 11) + pool(ink, 456, 270, 64, 9, { opacity: .3 }) + pool(ink, 50, 304, 40, 8, { opacity: .3 }) +
  pool(ink, 504, 372, 52, 9);

/** The empty room: one picture. */
export const bedroom = (ink: Ink): string =>
  whole(
    'room',
    walls(ink),
    casement(ink, { frame: [36, 26, 134, 122], arch: 40, sun: [84, 70], tree: [138, 106] }),
    drapes(ink, { left: 0, right: 206, top: 17, foot: 166, gap: 40, cloth: CURTAIN, tie: PAINT.rose }),
    mobile(ink),
    floor(ink),
    rug(ink, [396, 386], { rx: 146, ry: 50, balls: 46, cloth: RUG }),
    shadows(ink),
    morningLight(ink),
    ringToy(ink),
  );

// Two names for one picture: the placing has to be changed in both entries, or the room will sit
// differently under each name.
single({
  _381BG: [bedroom, { x: -8, y: -4.8, scale: 1.02 }],
  step3bgjpgcopy: [bedroom, { x: -8, y: -4.8, scale: 1.02 }],
});
