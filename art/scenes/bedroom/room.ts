/** Pimsy's room on the morning of the play: cupboard and clothes rack at the back, dressing table along the right wall. */
import { single } from '../../kit/cut.ts';
import { type Cloth, ellipse, group, type Ink, part, place, smooth, whole } from '../../kit/ink.ts';
import { box, cast, even, PAINT, pool, rect, rounded, shape, solid, star } from '../../kit/solid.ts';
import { rug } from '../shared/furnishings.ts';
import { boards, floorDusk, sunlight, wallShade } from '../shared/room.ts';
import { casement, drapes } from '../shared/window.ts';

const FLOOR = 262;
const CORNER = 552;
const SIDE = [820, 376];

// the right wall comes forward from the corner
const sideY = (x: number) => FLOOR + ((SIDE[1] - FLOOR) * (x - CORNER)) / (SIDE[0] - CORNER);
export const roundStar = (r: number) => star(0, 0, r, .46, 5, .2);

function walls(ink: Ink) {
  const side = rounded([[CORNER, -20], [840, -20], [840, sideY(840)], [CORNER, FLOOR]], 0);
  const v = '#6f52b0';
  let st = '';
  for (let r = 0; r < 8; r++)
    for (let i = 0; i < 12; i++) {
      const x = i * 52 + (r % 2) * 26;
      const y = 26 + r * 32;
      if (x < CORNER - 10)
        st += `<path d="${roundStar(6.4)}" transform="translate(${x} ${y}) rotate(${((i * 40 + r * 25) % 60) - 30})"/>`;
    }
  return whole(
    'walls',
    `<rect x="-20" y="-20" width="${CORNER + 20}" height="${FLOOR + 22}" fill="${
      ink.oval(110, 110, 640, 380, [
        [0, '#fff4dc'],
        [.24, '#fcf1ef'],
        [.58, '#eddff8'],
        [1, '#cdb8f0'],
      ])
    }"/><g fill="#fff" opacity=".36">${st}</g>`,
    wallShade(ink, FLOOR, v, -20, CORNER),
    shape(side, ink.linear(CORNER, 0, 840, 60, ['#d6c3f2', '#e2d1f7', '#cfb9ef'])),
    rect(CORNER - 46, -10, 46, FLOOR + 10, ink.linear(CORNER - 46, 0, CORNER, 0, [[0, v, 0], [1, v, .2]])),
    rect(CORNER, -10, 30, FLOOR + 24, ink.linear(CORNER, 0, CORNER + 30, 0, [[0, v, .22], [1, v, 0]])),
    solid(ink, rounded([[CORNER - 1, -30], [840, -60], [840, -26], [CORNER - 1, 8]], 0), PAINT.cream, { ew: 5 }),
    solid(ink, rounded([[-30, -20], [CORNER, -20], [CORNER, 8], [-30, 8]], 0), PAINT.cream, { ew: 6 }),
  );
}

function floor(ink: Ink) {
  const d = rounded([[-30, FLOOR], [CORNER, FLOOR], [840, sideY(840)], [840, 500], [-30, 500]], 0);
  return whole(
    'floor',
    ink.inside(
      d,
      boards(ink, FLOOR, 492, PAINT.honey, 8, -20, 840) +
        rect(-20, FLOOR, 860, 22, ink.linear(0, FLOOR, 0, FLOOR + 22, [[0, '#a3663a', .34], [1, '#a3663a', 0]])) +
        shape(
          rounded([[CORNER, FLOOR], [840, sideY(840)], [840, sideY(840) + 34], [CORNER - 20, FLOOR + 6]], 0),
          '#a3663a',
          .34,
          ink.blur(9),
        ) +
        floorDusk(ink),
    ),
    solid(
      ink,
      rounded([[CORNER - 1, FLOOR - 17], [840, sideY(840) - 24], [840, sideY(840) + 3], [CORNER - 1, FLOOR + 3]], 0),
      { ...PAINT.cream, a: '#fbf1ee', b: '#e9dbe4' },
      { ew: 5 },
    ),
    solid(
      ink,
      rounded([[-30, FLOOR - 17], [CORNER, FLOOR - 17], [CORNER, FLOOR + 3], [-30, FLOOR + 3]], 0),
      PAINT.cream,
      { ew: 6 },
    ),
  );
}

const gardenWindow = (ink: Ink) => part('window', casement(ink, 36, 26, 134, 122, 40, [84, 70], [138, 106]));

const curtains = (ink: Ink) =>
  part('curtains', drapes(ink, 0, 206, 17, 166, 40, { hi: '#fff8e0', a: '#ffe9b0', b: '#f9d080', d: '#c48a38' }, PAINT.rose));

function mobile(ink: Ink) {
  // moon and stars that hang from the ceiling
  const on = (x: number, y: number, inner: string, top = 0) =>
    even([[x, 0], [x, (y + top) / 2], [x, y + top]], 2.4, '#fff', .85, 6) + group(inner, place(x, y));
  const moon = smooth([[4, -17, 'c'], [-10, -13], [-17, 0], [-11, 13], [4, 17, 'c'], [-3, 8], [-5, 0], [-3, -8]], true, .34);
  return whole(
    'mobile',
    on(486, 50, group(cast(ink, moon, 2, 4, 4, .16, '#6a4fa0') + solid(ink, moon, PAINT.sun, { ew: 7 }), place(-3, 0, 8)), -15),
    ([[446, 34, 9, PAINT.rose], [520, 32, 10, PAINT.mint], [462, 92, 8, PAINT.sky], [514, 84, 8, PAINT.sun]] as const)
      .map(([x, y, r, p]) => on(x, y, cast(ink, roundStar(r), 1, 3, 3, .16, '#6a4fa0') + solid(ink, roundStar(r), p)))
      .join(''),
  );
}

const carpet = (ink: Ink) => rug(ink, 396, 386, 146, 50, 46, { hi: '#edfbf5', a: '#cdeee3', b: '#a9dccf', d: '#5fa99c' });

const morningLight = (ink: Ink) =>
  part(
    'morning-light',
    sunlight(
      ink,
      [[58, 50], [150, 50], [486, 402], [322, 402]],
      rounded([[262, 330], [330, 330], [362, 360], [288, 360]], 4) +
        rounded([[340, 330], [408, 330], [446, 360], [372, 360]], 4) +
        rounded([[293, 365], [367, 365], [404, 400, 26], [322, 400, 8]], 5) +
        rounded([[377, 365], [452, 365], [494, 400, 8], [414, 400, 26]], 5),
      .3,
    ),
  );

function ringToy(ink: Ink) {
  const ring = (y: number, r: number, p: Cloth) =>
    solid(ink, rounded([[34 - r, y - 6], [34 + r, y - 6], [34 + r, y + 6], [34 - r, y + 6]], 6), p);
  return whole(
    'ring-toy',
    pool(ink, 36, 466, 42, 8, .36),
    solid(ink, box(0, 456, 68, 9, 4.5), PAINT.honey),
    ring(449, 28, PAINT.sky),
    ring(437, 24, PAINT.mint),
    ring(425, 20, PAINT.sun),
    ring(413, 15, PAINT.rose),
    solid(ink, ellipse(34, 400, 8), PAINT.coral),
  );
}

/** The empty room: one picture. */
export const bedroom = (ink: Ink) =>
  whole(
    'room',
    walls(ink),
    gardenWindow(ink),
    curtains(ink),
    mobile(ink),
    floor(ink),
    carpet(ink),
    pool(ink, 330, 276, 112, 11, .34),
    pool(ink, 456, 270, 64, 9, .3),
    pool(ink, 50, 304, 40, 8, .3),
    pool(ink, 504, 372, 52, 9, .34),
    morningLight(ink),
    ringToy(ink),
  );

single({
  _381BG: [bedroom, { x: -8, y: -4.8, scale: 1.02 }],
  step3bgjpgcopy: [bedroom, { x: -8, y: -4.8, scale: 1.02 }],
});
