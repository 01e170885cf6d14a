/** Pimsy's room on the morning of the play: cupboard and clothes rack at the back, dressing table along the right wall. */
import { MIRROR_GLASS } from '../../src/levels/level3/vanity.ts';
import { type Cloth, ellipse, group, Ink, part, place, type Point, short, smooth, taper, whole } from '../kit/ink.ts';
import {
  box,
  BRIGHT,
  cast,
  dot,
  even,
  heart,
  hem,
  outline,
  PAINT,
  pool,
  rect,
  rounded,
  shape,
  solid,
  star as kitStar,
  stroke,
} from '../kit/solid.ts';
import { boards, books, casement, drapes, floorDusk, rug, sunlight, wallShade } from './room.ts';
import { single } from '../kit/cut.ts';

/**
 * The y at which back wall and floor meet. Walls, boards and skirting all measure from it, so
 * moving it shifts them together, but furniture further down has its own fixed numbers and stays.
 */
const FLOOR = 262;
const CORNER = 552;
const SIDE = [820, 376]; // the right wall comes forward from the corner
/**
 * A straight line from the corner (552, 262) to SIDE (820, 376), so the foot of the right wall
 * drops about .43 for each step to the right. At x = 840 it gives about 384.5; walls and floor
 * both end there, past SIDE itself.
 */
const sideY = (x: number) => FLOOR + ((SIDE[1] - FLOOR) * (x - CORNER)) / (SIDE[0] - CORNER);
/**
 * Drawn round the origin, so whoever uses the path must move it into place with a transform.
 */
const star = (r: number) => kitStar(0, 0, r, .46, 5, .2);

function walls(ink: Ink) {
  const side = rounded([[CORNER, -20], [840, -20], [840, sideY(840)], [CORNER, FLOOR]], 0);
  const v = '#6f52b0';
  let st = '';
  // Eight rows, 32 apart, from y = 26 to y = 250, which keeps the last row above the floor at 262.
  // The turn of a star comes from its row and column, from -30 to below 30 degrees, so the pattern
  // looks scattered yet is the same at each drawing.
  for (let r = 0; r < 8; r++)
    for (let i = 0; i < 12; i++) {
      // Odd rows shift by 26, half the step of 52, so their stars stand between those of the rows
      // above and below.
      const x = i * 52 + (r % 2) * 26;
      const y = 26 + r * 32;
      // Keeps stars off the corner: x must stay under 542. In an even row the last is at 520, as
      // the next would be at 572; in an odd row it is at 494, as 546 is already too far.
      if (x < CORNER - 10)
        st += `<path d="${star(6.4)}" transform="translate(${x} ${y}) rotate(${((i * 40 + r * 25) % 60) - 30})"/>`;
    }
  // Later pieces cover earlier ones. The two narrow gradients darken towards the corner from both
  // sides, and the cream mouldings come last to hide the upper ends of the walls.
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
  // The back edge runs level to the corner and then down along sideY, the same line on which the
  // right wall ends, so no gap opens between wall and floor.
  const d = rounded([[-30, FLOOR], [CORNER, FLOOR], [840, sideY(840)], [840, 500], [-30, 500]], 0);
  // Boards and shadows are cut to the floor's outline. The skirting boards stay outside that cut,
  // because they rise 17 or more above the floor line and would vanish within it. The right one
  // grows from 20 high at the corner to 27 at x = 840, as it comes nearer.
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
  // The two points marked 'c' are the tips of the crescent. Its back bulges to x = -17 and its
  // hollow returns by x = -5.
  const moon = smooth([[4, -17, 'c'], [-10, -13], [-17, 0], [-11, 13], [4, 17, 'c'], [-3, 8], [-5, 0], [-3, -8]], true, .34);
  // The moon's thread ends 15 above its centre, at y = 35 instead of 50, since the crescent is
  // hollow where the thread would otherwise run on. The stars' threads go to their centres and are
  // hidden by the stars painted over them.
  return whole(
    'mobile',
    on(486, 50, group(cast(ink, moon, 2, 4, 4, .16, '#6a4fa0') + solid(ink, moon, PAINT.sun, { ew: 7 }), place(-3, 0, 8)), -15),
    ([[446, 34, 9, PAINT.rose], [520, 32, 10, PAINT.mint], [462, 92, 8, PAINT.sky], [514, 84, 8, PAINT.sun]] as const)
      .map(([x, y, r, p]) => on(x, y, cast(ink, star(r), 1, 3, 3, .16, '#6a4fa0') + solid(ink, star(r), p)))
      .join(''),
  );
}

const carpet = (ink: Ink) => rug(ink, 396, 386, 146, 50, 46, { hi: '#edfbf5', a: '#cdeee3', b: '#a9dccf', d: '#5fa99c' });
/**
 * Four patches, two by two, lie within the slanting beam. The gaps between them, 10 across and 5
 * down, look like the shadow of window bars, so patches that move must keep them.
 */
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
  // r is half the width. A bar 12 high with corners of 6 has fully round ends, as a ring seen from
  // the side.
  const ring = (y: number, r: number, p: Cloth) =>
    solid(ink, rounded([[34 - r, y - 6], [34 + r, y - 6], [34 + r, y + 6], [34 - r, y + 6]], 6), p);
  // The rings' centres lie 12 apart, exactly their height, so they touch. The ball at 400 reaches
  // down to 408 and overlaps the top ring, which begins at 407, by one.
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
export const room = (ink: Ink) =>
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

/* ---------- cupboard ---------- */
const FRAME = { hi: '#ffeef0', a: '#ffd9df', b: '#f6b9c6', d: '#b9627f' };
/**
 * Shared by the two closed leaves and the open one, so that a door keeps its colour when it
 * swings.
 */
const DOOR = { hi: '#ffffff', a: '#fffaf7', b: '#faeaea', d: '#cf97a6' };
/**
 * The lower edge climbs from 274 at the front to 256 at the back, which makes the side recede. It
 * starts at x = 388, three short of the front's edge at 391, so the two overlap.
 */
export const cupboardSide = (ink: Ink) =>
  part(
    'cupboard-side',
    solid(
      ink,
      rounded([[388, 64], [426, 66], [426, 256], [388, 274]], 2),
      { hi: '#f4c6d2', a: '#edb4c3', b: '#dd98ac', d: '#9c4f70' },
      { ew: 8, rim: .2 },
    ),
  );
export function cupboardInside(ink: Ink) {
  // the open front with its shelves
  const shelf = (y: number) => cast(ink, box(238, y, 126, 6, 2), 0, 4, 3, .3) + solid(ink, box(238, y, 126, 6, 2), FRAME, { ew: 3 });
  // Almost even about x = 311, where it peaks; the third number of a point is a rounding of its
  // own, widest at the peak.
  const crown = rounded([[230, 75], [230, 64, 5], [264, 64, 16], [311, 48.6, 40], [358, 64, 16], [391.6, 64, 5], [391.6, 75]], 3);
  // The frame is one full slab, and the recess is painted on it with shelves and contents inside.
  // Things stand on a shelf by ending at its y: the folded pieces at 122 and 130 are 8 high each
  // and so end at 138, the top of the first shelf.
  return whole(
    'cupboard-inside',
    solid(ink, rounded([[231, 275.4], [231, 68], [391, 68], [391, 275.4]], 4), FRAME, { ew: 10 }),
    ink.soft(
      box(237, 74, 129, 196, 5),
      { fill: ink.linear(0, 70, 0, 272, ['#b9789c', '#cf97b4', '#dfb2c8']), edge: '#6f3a62', ew: 16, eb: 7, eo: .4, dy: 6 },
      shelf(138) +
        shelf(216) +
        shelf(260) +
        solid(ink, box(246, 122, 52, 8, 4), PAINT.sky) +
        solid(ink, box(248, 130, 50, 8, 4), PAINT.mint) +
        books(ink, 312, 138, [[9, 34, PAINT.sun], [8, 30, PAINT.lilac], [9, 36, PAINT.rose]]),
    ),
    cast(ink, rounded([[231, 70], [391, 70], [391, 76], [231, 76]], 2), 0, 3, 3, .24),
    solid(ink, crown, FRAME, { ew: 6 }),
    `<path d="${
      smooth(
        [[0, 5], [-6, -1], [-4.4, -5.6], [0, -3], [4.4, -5.6], [6, -1]],
        true,
        .3,
      )
    }" fill="#fff" opacity=".9" transform="translate(311 63)"/>`,
  );
}

/** The two leaves, and the left one swung open. */
const leafDoor = (ink: Ink, x: number, w: number, knob: number) =>
  solid(ink, box(x, 74, w, 197.4, 6), DOOR, { ew: 8 }) +
  [[84, 80], [174, 88]]
    .map(([y, h]) =>
      ink.soft(box(x + 10, y, w - 20, h, 9), {
        fill: ink.linear(0, y, 0, y + h, ['#fbd3dc', '#ffe6ea', '#fff0f1']),
        edge: '#d98aa2',
        ew: 8,
        eb: 3.2,
        eo: .3,
        dy: 3,
      })
    )
    .join('') +
  solid(ink, ellipse(knob, 169, 4.6), { hi: '#fff6c8', a: '#ffd257', b: '#e9a02c', d: '#a8650f' });
/**
 * The left leaf ends at 234 + 70 = 304, just before the right one starts at 304.4. Both knobs sit
 * 7 from their own meeting edge, at 297 and 311.4, so a change of width needs a new knob position
 * too.
 */
export const cupboardDoorLeft = (ink: Ink) => part('cupboard-door-left', leafDoor(ink, 234, 70, 297));
export const cupboardDoorRight = (ink: Ink) => part('cupboard-door-right', leafDoor(ink, 304.4, 64, 311.4));
function cupboardDoorOpen(ink: Ink) {
  // The hinge is at x = 233 and the free edge at 172. The free edge hangs lower at both ends and
  // is a little longer, 195 against 192, because it swings towards the viewer.
  const d = rounded([[233, 76], [172, 84], [172, 279], [233, 268]], 6);
  // The panels follow the same slant: their outer side starts 6 lower and is one longer than the
  // side by the hinge.
  return whole(
    'cupboard-door-open',
    solid(ink, d, DOOR, { ew: 8 }),
    [[86, 82], [177, 82]]
      .map(([y, h]) =>
        ink.soft(
          rounded([[224, y], [182, y + 6], [182, y + h + 7], [224, y + h]], 8),
          { fill: ink.linear(0, y, 0, y + h, ['#f0b3c4', '#fbd0da']), edge: '#cf7f98', ew: 7, eb: 3, eo: .34, dy: 3 },
        )
      )
      .join(''),
    solid(ink, ellipse(178, 178, 4.2), PAINT.sun),
  );
}

/* ---------- small table ---------- */
export function smallTable(ink: Ink) {
  const leg = (x: number) => solid(ink, rounded([[x - 4, 202], [x + 4, 202], [x + 3, 271], [x - 3, 271]], 3), PAINT.teal, { side: true });
  // Legs come first, so that the apron and top cover their upper ends. The top is one ellipse
  // drawn twice, 5 apart; the lower one shows as its thickness.
  return whole(
    'small-table',
    leg(452),
    leg(406),
    leg(502),
    solid(ink, rounded([[396, 200], [512, 200], [506, 222], [402, 222]], 7), PAINT.teal, { ew: 6 }),
    solid(ink, ellipse(454, 196, 68, 17), PAINT.teal),
    solid(ink, ellipse(454, 191, 68, 17), { hi: '#f2fffb', a: '#d5f3eb', b: '#b1e0d7', d: '#5b9f98' }, { ew: 6 }),
  );
}

/* ---------- dressing table, mirror, stool ---------- */
function tableCloth(ink: Ink) {
  // the gathered cloth that hangs from its top, which runs down to the right
  const k = 13 / 57.3;
  // A point at angle a on an ellipse round (651.5, 229.4), turned by k, about 13 degrees; dy is
  // added after the turn and so goes straight down. With rx = 93, angle 0 gives about (742, 250)
  // and angle pi about (561, 208): the right end is lower.
  const on = (a: number, rx: number, ry: number, dy = 0): Point => [
    651.5 + Math.cos(a) * rx * Math.cos(k) - Math.sin(a) * ry * Math.sin(k),
    229.4 + dy + Math.cos(a) * rx * Math.sin(k) + Math.sin(a) * ry * Math.cos(k),
  ];
  const oval = (rx: number, ry: number, dy = 0) =>
    smooth(Array.from({ length: 24 }, (_, i) => on((i / 24) * Math.PI * 2, rx, ry, dy)), true, .34);
  // Both the hem and the folds take this number, so they stay in step when it changes.
  const N = 11;
  // Walks the front half of the table top: t = 0 is the left end, t = 1 the right. As y grows
  // downwards, the angles between 0 and pi are those nearest the viewer.
  const edge = (t: number) => on(Math.PI * (1 - t), 93, 27);
  // The outline goes along the top edge from left to right and back along the hem, 96 lower, from
  // right to left. That is why the hem uses 1 - t: in the same direction the outline would cross
  // itself.
  const skirt = smooth(
    [edge(0), ...Array.from({ length: 13 }, (_, i) => edge(i / 12)), ...hem((t) => [edge(1 - t)[0], edge(1 - t)[1] + 96], N, 9)],
    true,
    .3,
  );
  // Each fold is a dark line with a light one 8 to its right. Both hang from the edge, so they
  // follow the slope of the top.
  const folds = Array.from({ length: N + 1 }, (_, i) => {
    const [x, y] = edge(i / N);
    return (
      stroke(ink, [[x, y], [x, y + 50], [x, y + 98]], 7, '#cf6f8c', .36, 2.2) +
      stroke(ink, [[x + 8, y], [x + 8, y + 50], [x + 8, y + 100]], 6, '#fff', .5, 2.4)
    );
  }).join('');
  // A line of trim 84 below the edge, which leaves 12 between it and the level of the hem.
  const trim = even(
    Array.from({ length: 19 }, (_, i) => {
      const q = edge(i / 18);
      return [q[0], q[1] + 84];
    }),
    4,
    '#fff',
    .8,
    60,
  );
  // The legs are painted before the cloth, which hides their upper parts. The blurred oval, 14
  // below the top, shades the place where the cloth turns down.
  return whole(
    'dressing-table',
    [[572, 318], [640, 364], [734, 370]]
      .map(([x, y]) => solid(ink, rounded([[x - 5, y - 30], [x + 5, y - 30], [x + 3.6, y + 10], [x - 3.6, y + 10]], 3), PAINT.honey))
      .join(''),
    solid(
      ink,
      skirt,
      { hi: '#fff0f3', a: '#ffdbe3', b: '#fab3c4', d: '#c4607f' },
      { ew: 13 },
      folds + trim + outline(oval(94, 28, 14), '#b85a78', 10, .3, ink.blur(4)),
    ),
  );
}

/** Without its frame. It hangs on the right wall, so it runs down to the right. */
const mirrorGlass = (ink: Ink): string =>
  group(
    ink.soft(
      MIRROR_GLASS,
      {
        fill: ink.linear(20, -92, -20, 92, ['#eadcff', '#ffeaf2', '#d6eeff', '#b9defb']),
        edge: '#7a86c8',
        ew: 20,
        eb: 3.6,
        eo: .42,
        dy: 3,
      },
      shape(rounded([[-60, 30], [26, -110], [52, -110], [-60, 74]], 3), '#fff', .42, ink.blur(1.6)) +
        shape(rounded([[-40, 90], [60, -74], [60, -56], [-26, 90]], 3), '#fff', .32, ink.blur(1.6)),
    ),
    'translate(683 123.4) skewY(7.7) scale(.965 1)',
  );

const LILAC_WOOD: Cloth = { hi: '#f3ebff', a: '#cdb6f7', b: '#a98ae6', d: '#6a4aae' };
const MINT_WOOD: Cloth = { hi: '#d2f8ee', a: '#8fe0cf', b: '#5cc2b4', d: '#2b837c' };

function stool(ink: Ink) {
  // x is the distance from the stool's middle at 504. The foot stands at 1.2 times that distance,
  // so the legs spread: for x = 32 the top is at 536 and the foot at 542.4.
  const leg = (x: number, foot: number) =>
    solid(
      ink,
      rounded([[504 + x - 5.5, 312], [504 + x + 5.5, 312], [504 + x * 1.2 + 3.8, foot], [504 + x * 1.2 - 3.8, foot]], 3),
      LILAC_WOOD,
      { side: true },
    );
  const seat = smooth(
    [[456, 300], [470, 288], [504, 283], [538, 288], [552, 300], [548, 314], [504, 322], [460, 314]],
    true,
    .36,
  );
  // Order gives the depth: the back pair with the higher feet at 366, then the crossbar, then the
  // front pair down to 376, and the seat over all their tops.
  return whole(
    'stool',
    leg(-19, 366),
    leg(19, 366),
    solid(ink, box(468, 349, 72, 6, 3), LILAC_WOOD),
    leg(-32, 376),
    leg(32, 376),
    solid(ink, rounded([[460, 306], [548, 306], [543, 327, 8], [465, 327, 8]], 5), LILAC_WOOD, { ew: 6 }),
    solid(
      ink,
      seat,
      { hi: '#ffd7df', a: '#ff9fb4', b: '#ea7391', d: '#a93b61' },
      { ew: 11 },
      shape(ellipse(496, 293, 28, 6), '#fff', .5, ink.blur(3)),
    ),
    solid(ink, ellipse(504, 296, 4.4, 2.6), PAINT.sun),
  );
}

/* ---------- high chair ---------- */
export function highChair(ink: Ink) {
  // From x0 under the seat to x1 at the floor, narrowing from 14 to 10 on the way.
  const leg = (x0: number, x1: number, y: number) =>
    solid(ink, rounded([[x0 - 7, 340], [x0 + 7, 340], [x1 + 5, y], [x1 - 5, y]], 4), MINT_WOOD, { side: true });
  const back = rounded([[104, 352], [101, 238, 38], [147, 210, 42], [193, 238, 38], [190, 352]], 12);
  const pad = rounded([[115, 340], [113, 247, 30], [147, 225, 32], [181, 247, 30], [179, 340]], 10);
  // The back legs end higher and closer together than the front ones, and go first so that pad and
  // seat cover them. The footrest spans 94 to 208 at y = 404, about where the middles of the
  // slanting front legs are at that height; if the legs move, it must follow.
  return whole(
    'high-chair',
    leg(120, 102, 438),
    leg(180, 200, 438),
    solid(ink, back, MINT_WOOD, { ew: 14 }),
    solid(
      ink,
      pad,
      { hi: '#cfe6ff', a: '#94c2f7', b: '#6fa0ea', d: '#3a62b0' },
      { ew: 12 },
      `<path d="${star(16)}" transform="translate(147 268)" fill="#fff" opacity=".75"/>`,
    ),
    leg(108, 82, 462),
    leg(194, 220, 462),
    solid(ink, rounded([[94, 404], [208, 404], [210, 415], [92, 415]], 5), MINT_WOOD, { ew: 5 }),
    solid(ink, rounded([[98, 338], [206, 338], [210, 362, 12], [94, 362, 12]], 8), MINT_WOOD, { ew: 8 }),
  );
}

export function highChairTable(ink: Ink) {
  // The outline of the tray, drawn in towards its middle (153, 322) by the factor k. At .86 the
  // left end moves from 88 to about 97, which leaves an even-looking rim.
  const t = (k: number) =>
    smooth(
      [
        [88, 322],
        [96, 306],
        [124, 298],
        [153, 296],
        [182, 298],
        [210, 306],
        [218, 322],
        [210, 338],
        [182, 346],
        [153, 348],
        [124, 346],
        [96, 338],
      ].map((q) => [153 + (q[0] - 153) * k, 322 + (q[1] - 322) * k]),
      true,
      .34,
    );
  // One outline serves for shadow, thickness and top. The darker copy lies 6 lower and must come
  // before the top, or it would cover it.
  return whole(
    'high-chair-table',
    cast(ink, t(1), 0, 9, 5, .26),
    group(solid(ink, t(1), { hi: '#ffd98a', a: '#ffc561', b: '#eda13a', d: '#a4650f' }, { ew: 8 }), 'translate(0 6)'),
    solid(ink, t(1), { hi: '#fff6d8', a: '#ffe7a6', b: '#ffd071', d: '#b87617' }, { ew: 8 }),
    ink.soft(t(.86), {
      fill: ink.linear(0, 300, 0, 346, ['#fff1c4', '#fffbe9']),
      edge: '#d69a3c',
      ew: 5,
      eb: 2.2,
      eo: .32,
      dy: 2,
    }),
  );
}

export function towel(ink: Ink) {
  const d = rounded([[66, 322, 9], [93, 312, 9], [94, 352], [66, 358]], 4);
  // The stripe runs from 62 to 98, beyond the cloth's sides at 66 and 94, so that it leaves no gap
  // at either edge.
  return whole(
    'towel',
    cast(ink, d, 2, 4, 3, .2),
    solid(
      ink,
      d,
      PAINT.rose,
      {},
      shape(rounded([[62, 348], [98, 341], [98, 345], [62, 352]], 1), '#fff') + shape(heart(79, 333, 6), '#f2679c'),
    ),
  );
}

/* ---------- cradle: she lies on it, her head at the upper right ---------- */
const LEAN = 34 / 57.3;
/**
 * Turns by LEAN, about 34 degrees, round (668, 362). Negative y leads to the head: lie(0, -50) is
 * about (696, 320.5), up and to the right.
 */
const lie = (x: number, y: number): Point => [668 + x * Math.cos(LEAN) - y * Math.sin(LEAN), 362 + x * Math.sin(LEAN) + y * Math.cos(LEAN)]; // x across, y along the child
/**
 * A closed line of 28 points, fuller at the corners than an ellipse; k = 2 would give a plain one.
 * The head half has length h0, the foot half h1. Each ring starts at the same angle, so equal
 * indexes in two rings belong together.
 */
const ring = (w: number, h0: number, h1: number, dx = 0, dy = 0, k = 2.6) =>
  Array.from({ length: 28 }, (_, i): Point => {
    const t = (i / 28) * Math.PI * 2;
    const c = Math.cos(t);
    const s = Math.sin(t);
    // The power is taken of the absolute value and the sign put back afterwards, because a
    // negative number to a broken power is NaN.
    const q = lie(Math.sign(c) * Math.abs(c) ** (2 / k) * w, Math.sign(s) * Math.abs(s) ** (2 / k) * (s < 0 ? h0 : h1));
    // Added after the turn, so dx and dy move the ring across and down the picture, not along the
    // cradle.
    return [q[0] + dx, q[1] + dy];
  });
/** Outline round both rims: the silhouette of the cloth below the rim. */
const turns = (a: Point, b: Point, c: Point) => (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0]);
/**
 * The convex hull, built as two chains over the points sorted from left to right. For a square the
 * first chain gives two corners and the reversed one the other two.
 */
const hull = (pts: readonly Point[]) => {
  // Sorts a copy, since sort changes its array and the caller still needs the ring's order. Equal
  // x is settled by y, which the chains rely on.
  const p = [...pts].sort((a, b) => a[0] - b[0] || a[1] - b[1]);
  const half = (q: readonly Point[]) => {
    const h: Point[] = [];
    for (const c of q) {
      // Drops the last point while it would make the line bend inwards. Because of the equals
      // sign, points on a straight line and repeated ones go too.
      while (h.length > 1 && turns(h.at(-2)!, h.at(-1)!, c) <= 0)
        h.pop();
      h.push(c);
    }
    // The last point of a chain is the first of the other, so it is left out here to avoid having
    // it twice.
    return h.slice(0, -1);
  };
  // reverse turns p round in place. That does no harm because the first chain is already finished
  // by then; swapping the two calls would break this.
  return [...half(p), ...half(p.reverse())];
};

/** So many points at equal steps round a closed line. */
function evenly(line: readonly Point[], count: number): Point[] {
  // After the last point comes the first, so the closing side is divided as well.
  const next = (index: number): Point => line[(index + 1) % line.length];
  const fine = line.flatMap(([x, y], index) => {
    // About four points for each unit of length: a side of 10 gives 40, a quarter apart. Two equal
    // points give none, so there is no division by zero. The side's end is left out, as the next
    // side begins with it.
    const steps = Math.round(Math.hypot(next(index)[0] - x, next(index)[1] - y) * 4);
    return Array.from(
      { length: steps },
      (_, step): Point => [x + (next(index)[0] - x) * step / steps, y + (next(index)[1] - y) * step / steps],
    );
  });
  // Equal steps through the fine points are nearly equal steps along the line. With 400 of them
  // and a count of 44, the picks are 0, 9, 18 and so on. The line needs some length, or there is
  // nothing to pick from.
  return Array.from({ length: count }, (_, index) => fine[Math.floor(index * fine.length / count)]);
}

export const cradleShadow = (ink: Ink) => part('cradle-shadow', pool(ink, 664, 500, 160, 36, .42));
export function cradle(ink: Ink) {
  const out = ring(89, 106, 114);
  // Narrower than the rim, 58 lower and 3 to the left: the cloth draws in towards the bottom.
  const foot = ring(76, 92, 102, -3, 58);
  const rim = smooth(out, true, .34);
  const hole = smooth(ring(73, 90, 98), true, .34);
  // The same shape as the hole but 20 lower. Seen only through the hole, it leaves a strip of the
  // inner wall in view at the top, which gives depth.
  const bed = smooth(ring(73, 90, 98, 0, 20), true, .34);
  // A rocker 13 thick, lowest in the middle; its ends rise 24 above that.
  const runner = (x: number, y: number, w: number) => {
    const p: Point[] = [[x - w, y - 16], [x - w * .5, y + 2], [x, y + 8], [x + w * .5, y + 2], [x + w, y - 16]];
    return solid(ink, taper(p, () => 13, 26), PAINT.oak, { ew: 5 });
  };
  // the cloth below the rim, in soft folds
  const side = smooth(hull([...out, ...foot]), true, .3);
  // Joins each point of the rim to the point with the same index at the foot, so both rings must
  // keep the same number of points. With 28 of them, light and dark also alternate across the
  // place where the ring closes.
  const folds = out
    .map((q, i) =>
      stroke(
        ink,
        [q, [(q[0] + foot[i][0]) / 2, (q[1] + foot[i][1]) / 2], foot[i]],
        8,
        i % 2 ? '#fff' : '#3f72b0',
        i % 2 ? .45 : .3,
        2.4,
      )
    )
    .join('');
  // The middle of the pillow. The pillow is drawn level and turned later by a written rotate(34),
  // which has to change along with LEAN.
  const [px, py] = lie(0, -50);
  const pillow = smooth([[-60, -30], [0, -36], [60, -30], [66, 6], [63, 44], [0, 46], [-63, 44], [-66, 6]], true, .3);
  // Little discs set evenly round the rim. The ring's own points would not do, since they lie at
  // equal angles and not at equal distances.
  const frill = evenly(ring(86, 103, 111, 0, 3), 44).map(([x, y]) => solid(ink, ellipse(x, y, 8.4), PAINT.white, { ew: 3.4 })).join('');
  // For each row two diagonals lean in opposite ways, 44 across for 44 along, and together they
  // make diamonds.
  const quilting = [-3, -2, -1, 0, 1, 2, 3].flatMap((row) =>
    [-1, 1].map((slant) =>
      even([lie(row * 32 - slant * 8, 30), lie(row * 32 + slant * 36, 74), lie(row * 32 + slant * 80, 118)], 1.2, '#fff', .4)
    )
  );
  // The shift by 8 puts the hearts on crossings of the quilting: [-56, 62] becomes (-48, 54),
  // where the line of row -2 with slant 1 meets that of row -1 with slant -1.
  const hearts = [[-56, 62], [-24, 62], [8, 62], [40, 62], [-40, 78], [-8, 78], [24, 78], [56, 78]]
    .map(([x, y]) => group(shape(heart(0, 0, 4.2), '#fff3cf'), place(...lie(x + 8, y - 8) as [number, number], 34)));
  const spots = [];
  for (let r = -3; r < 5; r++)
    for (let i = -2; i < 3; i++) {
      // Odd rows are shifted by half the step of 30. For negative odd r the remainder is -1, so
      // those shift to the left, which gives the same staggered pattern.
      const q = lie(i * 30 + (r % 2) * 15, r * 26 + 24);
      spots.push(`<path d="${star(5)}" transform="translate(${short(q[0])} ${short(q[1] + 10)}) rotate(${i * 20 + r * 13})"/>`);
    }
  // a blanket, turned down at the foot end
  const b0: Point[] = [lie(-72, 36), lie(-36, 30), lie(0, 34), lie(36, 30), lie(72, 36)];
  // Indexes 0, 4, 5 and 6 are the four outer corners and stay sharp; the three between along the
  // upper edge are rounded. The far end at 120 lies beyond the hole, whose outline cuts it off.
  const blanket = smooth(
    [...b0, lie(80, 120), lie(-80, 120)].map(([x, y], i): Point => [x, y, i % 4 === 0 || i > 4 ? 'c' : undefined]),
    true,
    .3,
  );
  // From back to front: rockers, cloth, frill, and then the rim, which covers the inner half of
  // the frill. Bed, pillow and blanket are cut to the hole, so that they seem to lie within the
  // cradle. The pale band goes last, over the blanket's upper edge.
  return whole(
    'cradle',
    runner(632, 508, 78),
    runner(716, 470, 56),
    solid(ink, side, { hi: '#d9edff', a: '#b4d6f6', b: '#8ab6e6', d: '#3f6ca6' }, { ew: 16 }, folds),
    cast(ink, rim, 0, 12, 5, .34),
    frill,
    solid(ink, smooth(ring(86, 103, 111), true, .34), { hi: '#ffdce8', a: '#ffb9d0', b: '#f893b6', d: '#c4557e' }, { ew: 8 }),
    evenly(ring(79.5, 96.5, 104.5), 36).map(([x, y]) => dot(x, y, 2, '#fff')).join(''),
    ink.soft(hole, {
      fill: ink.linear(720, 270, 690, 360, ['#7fb2e2', '#a5cdf0']),
      edge: '#3f6ca6',
      ew: 12,
      eb: 5,
      eo: .4,
      dy: 4,
    }),
    ink.inside(
      hole,
      solid(
        ink,
        bed,
        { hi: '#bfe0ff', a: '#a9d3fb', b: '#8fbff2', d: '#4f7fc0' },
        { ew: 16 },
        `<g fill="#fff" opacity=".75">${spots.join('')}</g>`,
      ) +
        group(
          cast(ink, pillow, 0, 5, 4, .26, '#3a5f8f') + solid(ink, pillow, PAINT.white, { ew: 11 }),
          `translate(${short(px)} ${short(py)}) rotate(34)`,
        ) +
        cast(ink, blanket, 0, -3, 4, .22, '#3a5f8f') +
        solid(ink, blanket, { hi: '#d9c6ff', a: '#bfa3f5', b: '#a283e6', d: '#6a4aae' }, { ew: 10 }, [...quilting, ...hearts].join('')) +
        even(b0, 13, '#fffdf6', 1, 24) +
        even(b0.map((q): Point => [q[0] - 3, q[1] + 5]), 2.4, '#f3b9a6', .7, 24),
    ),
  );
}

/* ---------- things to take ---------- */
export function comb(ink: Ink) {
  // The comb is drawn round its own origin and then put in place. Ten teeth, 2.8 wide and 4.3
  // apart, end at about 8, just before the handle's notch at 9. Their tops start at -3, under the
  // back that is painted over them.
  return part(
    'comb',
    group(
      part('shadow', cast(ink, box(-34, -5, 68, 10, 4), 1, 3, 2, .34)) +
        Array.from({ length: 10 }, (_, tooth) => shape(box(-33.4 + tooth * 4.3, -3, 2.8, 11, 1.4), BRIGHT.pink.b)).join('') +
        solid(
          ink,
          smooth([
            [-34, -1, 'c'],
            [-32, -6],
            [-12, -7.6],
            [10, -6],
            [18, -5.4],
            [29, -7.4],
            [35, -2.4],
            [29, 2.8],
            [18, .6],
            [9, -.6, 'c'],
          ]),
          BRIGHT.pink,
        ) + shape(heart(28.4, -2.2, 3), '#fff'),
      place(600, 200, 11, .94),
    ),
  );
}

export const eyeliner = (ink: Ink) =>
  part(
    'eyeliner',
    group(
      solid(ink, box(-30, -2.6, 38, 5.2, 2.4), { hi: '#b48aff', a: '#7d52e6', b: '#5029b4', d: '#2c1380' }) +
        solid(ink, rounded([[8, -2.6], [22, -2], [32, 0], [22, 2], [8, 2.6]], 1.4), PAINT.sun),
      place(613, 210, 13),
    ),
  );
export function palette(ink: Ink) {
  const d = rounded([[-30, -13], [28, -13], [32, 13], [-28, 13]], 6);
  // One colour for each pan, in two rows of three. The lower row is moved right by 1.6 to follow
  // the slanting case: the fifth lies at (2.6, 5.6).
  const c = ['#27d98a', '#ff7fb4', '#5aa7ff', '#ffcb45', '#b48aff', '#ff8f70'];
  return part(
    'eyeshadow-palette',
    group(
      solid(ink, d, { hi: '#8fb0ff', a: '#4a68e0', b: '#3342b4', d: '#1a1f6e' }, { ew: 5 }) +
        c
          .map((k, i) =>
            ink.soft(ellipse(-17 + (i % 3) * 18 + (i > 2 ? 1.6 : 0), i < 3 ? -5.4 : 5.6, 7, 4.4), {
              fill: k,
              edge: '#2a2a6a',
              ew: 2.4,
              eb: 1,
              eo: .3,
              dy: 1,
            })
          )
          .join(''),
      place(640, 232, 9),
    ),
  );
}

/**
 * The stick starts one below the top of its holder, so no gap shows. Its tip is cut at a slant,
 * 227 on the left and 222 on the right.
 */
export const lipstick = (ink: Ink) =>
  whole(
    'lipstick',
    solid(ink, box(678, 238, 11, 13, 2), BRIGHT.gold, { side: true }),
    solid(
      ink,
      rounded([[679.6, 239], [679.6, 227, 3], [687.4, 222, 3], [687.4, 239]], 1.6),
      { hi: '#ff9b9b', a: '#ff3f62', b: '#d91f4a', d: '#860d2c' },
    ),
  );
/**
 * The metal band from 224 to 232 covers the top of the handle at 230, and the bristles, painted
 * last, start within the band.
 */
export const brush = (ink: Ink) =>
  whole(
    'eyeshadow-brush',
    solid(
      ink,
      rounded([[715.4, 258], [716.2, 230], [721, 230], [721.8, 258]], 2),
      { hi: '#8ff5e6', a: '#25d3c4', b: '#0f9aa0', d: '#075a66' },
    ),
    solid(ink, box(714.6, 224, 8, 8, 2), PAINT.sun, { side: true }),
    part(
      'bristles',
      solid(
        ink,
        smooth([[714, 226], [712, 216], [718.6, 206], [725.4, 216], [723, 226]], true, .33),
        { hi: '#ffd9e6', a: '#ffa9c6', b: '#ee7aa4', d: '#a93b6a' },
      ),
    ),
  );

// The room goes out under two names with the same frame, so both entries have to change together.
// The cupboard's closed and open leaves are separate pictures, each framed in the room's own
// coordinates.
single({
  _381BG: [room, { x: -8, y: -4.8, scale: 1.02 }],
  step3bgjpgcopy: [room, { x: -8, y: -4.8, scale: 1.02 }],
  _359: [cupboardInside, { x: 229.3, y: 52.2, scale: .909 }],
  Bitmap30: [cupboardSide, { x: 368.5, y: 52.8 }],
  _349: [cupboardDoorLeft, [234, 67.7, 78.4, 204]],
  _350: [cupboardDoorRight, [303.7, 67.7, 64.9, 204.8]],
  _351: [cupboardDoorOpen, [168, 76, 67.4, 204]],
  _360: [smallTable, [385.1, 137.1, 137.4, 134.3]],
  _356: [tableCloth, { x: 554.7, y: 192.1, scale: .909 }],
  _357: [mirrorGlass, [616.5, 17.8, 133.1, 211]],
  _362_: [stool, { x: 554.2, y: 274.9, scale: .997, mirror: true }],
});
