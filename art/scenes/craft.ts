/** The room where the costume is made: two work tables in front, the costume stand at the right, the window behind it. */
import { type Cloth, ellipse, group, Ink, part, place, type Point, short, smooth, taper, whole } from '../kit/ink.ts';
import { box, cast, dot, even, heart, hem, outline, PAINT, pool, rect, rounded, shape, solid, stroke } from '../kit/solid.ts';
import { boards, casement, floorDusk, rug, sunlight, wallShade } from './room.ts';
import { single } from '../kit/cut.ts';

/**
 * The skirting ends at FLOOR + 4 and the boards begin at FLOOR + 3. `room` paints the floor after
 * the wall, so the boards lap over the skirting by 1 and no gap shows. The tables, chairs and
 * stand have fixed coordinates and won't follow a change here.
 */
const FLOOR = 298;

function wall(ink: Ink) {
  let dots = '';
  // Odd rows move right by 25, half the step of 50, so their dots fall between those of the rows
  // beside them. The last row, at y 276, reaches down to 281.5, and the skirting from 280 on
  // covers its lower rim.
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
function bunting(ink: Ink) {
  // The string at `t` from 0, left, to 1, right. 4t(1 - t) is 0 at both ends and 1 in the middle,
  // so the sag is 22 there; t * 6 hangs the right end lower. That gives y 18 at the left, 43 in
  // the middle and 24 at the right.
  const at = (t: number): Point => [-6 + t * 602, 18 + 22 * 4 * t * (1 - t) + t * 6];
  const N = 13;
  const c = [PAINT.rose, PAINT.sun, PAINT.mint, PAINT.sky, PAINT.lilac];
  let s = '';
  for (let i = 0; i < N; i++) {
    // A flag hangs from the middle of its thirteenth part of the string, so none sits on an end:
    // the first is at x 17.2, the last at 572.8. The turn goes with the same fraction, from about
    // -6.5 degrees through 0 at the seventh flag to 6.5.
    const [x, y] = at((i + .5) / N);
    const d = rounded([[-14, 0], [14, 0], [0, 27, 4]], 2);
    s += group(cast(ink, d, 1, 3, 3, .14) + solid(ink, d, c[i % 5], { q: .8 }), place(x, y, (.5 - (i + .5) / N) * -14));
  }
  // The string goes first, so that the flags cover it. Its 13 points are i / 12, both ends
  // included; they have nothing to do with N, and the number of flags can change without them.
  return whole('bunting', even(Array.from({ length: 13 }, (_, i) => at(i / 12)), 3, '#fff8ec'), s);
}

const gardenWindow = (ink: Ink) => part('window', casement(ink, 606, 44, 150, 164, 10, [700, 112], [640, 150]));
function curtain(ink: Ink) {
  // a short one with a scalloped hem, light through it
  const N = 7;
  const x0 = 592;
  const x1 = 770;
  // The top edge is given from right to left because the hem begins at x0 for t = 0; in the other
  // direction the outline would cross itself.
  const d = smooth([[x1, 34, 'c'], [x0, 34, 'c'], ...hem((t) => [x0 + (x1 - x0) * t, 80], N, 13)], true, .34);
  // N scallops have N + 1 borders, hence the extra fold. The step is 178 / 7, about 25.4, so a
  // dark line stands on a border and the white one, 12 further right, near the middle of the
  // scallop.
  const folds = Array.from({ length: N + 1 }, (_, i) => {
    const x = x0 + ((x1 - x0) * i) / N;
    return (
      stroke(ink, [[x, 34], [x, 58], [x, 82]], 7, '#d8745f', .34, 2.2) +
      stroke(ink, [[x + 12, 36], [x + 12, 60], [x + 12, 90]], 6, '#fff', .5, 2.4)
    );
  }).join('');
  // The rod comes last: it covers y 26 to 36 and so hides the curtain's upper edge at 34. It
  // stands out 8 beyond the cloth on either side.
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

function wallShelf(ink: Ink) {
  const br = (x: number) => solid(ink, rounded([[x, 204], [x + 9, 204], [x + 9, 222, 5], [x, 214, 3]], 2), PAINT.honey, { ew: 3 });
  // Painted from back to front: the brackets start at 204, behind the front edge that covers 200
  // to 209, so they seem to come out from under the board. The upper face is narrower at the back,
  // 138 against 148, which shows it from above.
  return whole(
    'wall-shelf',
    cast(ink, box(436, 206, 146, 8, 4), 0, 7, 5, .2),
    br(456),
    br(552),
    solid(
      ink,
      rounded([[440, 190], [578, 190], [583, 203], [435, 203]], 3),
      { hi: '#fff4de', a: '#ffe7c4', b: '#fbd8a8', d: '#c48a52' },
      { ew: 4 },
    ),
    solid(ink, box(434, 200, 150, 9, 4), PAINT.honey, { ew: 4 }),
  );
}

function hoops(ink: Ink) {
  // embroidery on the wall
  const hoop = (x: number, y: number, r: number, c: string, inner: string) =>
    group(
      cast(ink, ellipse(0, 0, r), 1.5, 4, 4, .18) +
        solid(ink, ellipse(0, 0, r), PAINT.honey, { ew: 4 }) +
        ink.soft(ellipse(0, 0, r - 4.5), { fill: c, edge: '#a98d8d', ew: 5, eb: 2, eo: .28 }, inner) +
        solid(ink, box(-3.6, -r - 4, 7.2, 8, 2.4), PAINT.sun),
      place(x, y),
    );
  // SVG turns round the origin, so one petal set 7 above it makes the whole flower in steps of 60
  // degrees. The petals reach 13 from the middle, within the 18.5 of cloth in the larger hoop.
  const flower = [0, 60, 120, 180, 240, 300]
    .map((a) => `<ellipse cy="-7" rx="4.4" ry="6" fill="#ffb4c6" transform="rotate(${a})"/>`)
    .join('') + '<circle r="4.4" fill="#ffd976"/>';
  return whole(
    'hoops',
    hoop(222, 108, 23, '#fff8f0', flower),
    hoop(
      268,
      98,
      14,
      '#f1f7ff',
      shape(smooth([[0, 6], [-7, -1], [-5, -6.5], [0, -3.4], [5, -6.5], [7, -1]], true, .3), '#9fb6ee'),
    ),
  );
}

function supplies(ink: Ink) {
  // tall shelves at the left edge: cloth, yarn, buttons
  const back = rounded([[-20, 60], [76, 60, 9], [76, 304], [-20, 304]], 5);
  // `y` is where the ball rests, not its middle, so balls of different size stand on one shelf.
  // The lists are x, y pairs in parts of the radius, measured from the middle, and the threads
  // grow with the ball.
  const yarn = (x: number, y: number, r: number, p: Cloth) =>
    solid(
      ink,
      ellipse(x, y - r, r),
      p,
      {},
      [[-1, -.3, .1, -.75, .9, -.5], [-1, .2, .1, -.3, 1, 0], [-.8, .6, .1, .2, .95, .45]]
        .map((a) =>
          stroke(
            ink,
            [[x + a[0] * r, y - r + a[1] * r], [x + a[2] * r, y - r + a[3] * r], [x + a[4] * r, y - r + a[5] * r]],
            2.6,
            p.hi,
            .8,
            .3,
          )
        )
        .join(''),
    );
  // `y` is the foot here too. The end on top takes colours one step lighter than the side, `hi`
  // for `a` and `a` for `b`, so that it looks lit from above.
  const roll = (x: number, y: number, w: number, h: number, p: Cloth) =>
    solid(ink, box(x, y - h, w, h, 3), p, { side: true }) +
    solid(ink, ellipse(x + w / 2, y - h + 1, w / 2, 3.4), { ...p, a: p.hi, b: p.a });
  // Buttons fill rows of four from the bottom up: button 5 has column 1 and row 1, so it lies at x
  // + 9.4, y - 8.6. Five rows, twenty buttons, still fit in the height of 26. The lid overlaps the
  // glass by 2.
  const jar = (x: number, y: number, c: readonly string[]) =>
    ink.soft(
      box(x, y - 26, 22, 26, 5),
      { fill: ink.linear(x, 0, x + 22, 0, ['#dcecfb', '#ffffff', '#cfe2f6']), edge: '#8aa6d2', ew: 4, eb: 1.6, eo: .5 },
      c.map((k, i) => dot(x + 5 + (i % 4) * 4.4, y - 4 - Math.floor(i / 4) * 4.6, 2.9, k)).join(''),
    ) + solid(ink, box(x - 1, y - 31, 24, 7, 3), PAINT.rose);
  // One compartment. Its lower edge, y + h, is the shelf on which things stand: 70 + 42 = 112 for
  // the yarn, 122 + 50 = 172 for the rolls, 184 + 50 = 234 for the jars. If a compartment moves,
  // the `y` of its contents must move with it.
  const hole = (y: number, h: number) =>
    ink.soft(box(-14, y, 82, h, 5), {
      fill: ink.linear(0, y, 0, y + h, ['#b9c6ea', '#d6dff6']),
      edge: '#6a7ab8',
      ew: 9,
      eb: 4,
      eo: .42,
      dy: 4,
    });
  const six = [
    '#ff9fb4',
    '#ffd976',
    '#8fd8cc',
    '#9fb6ee',
    '#c8aef0',
    '#ff9fb4',
    '#ffd976',
    '#8fd8cc',
    '#9fb6ee',
    '#c8aef0',
    '#ffb7a0',
    '#8fd8cc',
  ];
  // The compartments must be painted after the back and before their contents, or they would cover
  // what stands in them. The second jar gets a reversed copy, since reverse() alone would turn
  // `six` itself round.
  return whole(
    'supplies',
    cast(ink, back, 4, 4, 6, .18),
    solid(ink, back, PAINT.cream, { ew: 8 }),
    hole(70, 42),
    hole(122, 50),
    hole(184, 50),
    hole(244, 50),
    yarn(6, 112, 12, PAINT.rose),
    yarn(30, 112, 13, PAINT.sun),
    yarn(54, 112, 11, PAINT.mint),
    roll(-6, 172, 14, 40, PAINT.coral),
    roll(10, 172, 14, 36, PAINT.teal),
    roll(26, 172, 14, 42, PAINT.lilac),
    roll(42, 172, 14, 34, PAINT.sky),
    jar(0, 234, six),
    jar(32, 234, [...six].reverse()),
    solid(ink, box(-12, 262, 40, 31, 5), PAINT.rose),
    solid(ink, box(34, 258, 30, 35, 5), PAINT.sun),
    shape(box(4, 272, 14, 8, 3), '#fff', .8),
    shape(box(42, 270, 14, 8, 3), '#fff', .8),
  );
}

const carpet = (ink: Ink) => rug(ink, 688, 386, 136, 46, 44, { hi: '#fff0ec', a: '#ffdcd6', b: '#f9c3bf', d: '#d58a88' });
/**
 * The light falls down to the left: its upper edge, x 618 to 744, lies within the window, its
 * lower one is at 486 to 640. `room` adds it last, so it also brightens the carpet and the
 * shadows.
 */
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
export const room = (ink: Ink) =>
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

/* ---------- set pieces ---------- */
function wallPicture(ink: Ink) {
  // a peacock feather in a frame, above Pimsy's chair
  const d = box(298, 87, 54, 81, 7);
  // The paper lies 7 inside the frame on all four sides (298 + 7 = 305, 54 - 14 = 40), so a change
  // to `d` has to be made there as well. The feather is built up from stem to vane to the two
  // ovals of its eye.
  return whole(
    'wall-picture',
    solid(ink, d, PAINT.honey, { ew: 6 }),
    ink.soft(
      box(305, 94, 40, 67, 4),
      { fill: ink.linear(0, 94, 0, 161, ['#fffdf6', '#f3f1fb']), edge: '#a99cc6', ew: 5, eb: 2, eo: .35 },
      shape(taper([[327, 158], [322, 140], [324, 118]], () => 2.4, 14), '#a8d8cf') +
        shape(smooth([[324, 101], [335, 112], [334, 127], [324, 137], [314, 127], [313, 112]]), '#bfe4dc') +
        shape(ellipse(324, 117, 6.6, 8), '#ffe3a3') +
        shape(ellipse(324, 118.5, 4, 5), '#a9bdf0'),
    ),
  );
}

/** Cool, for bare arms are seen against it. */
const CHAIR_BACK = { hi: '#b5f0e4', a: '#7ad3c8', b: '#4fb2b2', d: '#24707c' };

/**
 * The chair is drawn in a space of 192 by 184 and then stretched to `w` by `h`, separately in the
 * two directions; 192 and 184 leave it at its own size.
 */
export function chair(ink: Ink, x: number, y: number, w: number, h: number, turn = 0) {
  // only its back shows above the table
  const leg = (x: number) => solid(ink, rounded([[x, 80], [x + 20, 80], [x + 18, 182], [x + 2, 182]], 5), PAINT.oak, { side: true });
  const back = rounded([[20, 96], [16, 30, 44], [96, 2, 70], [176, 30, 44], [172, 96]], 12);
  // SVG applies the list from right to left: scale, then turn, then move. The turn is therefore
  // round the chair's upper left corner, not its middle, and `x` and `y` say where that corner
  // lands.
  return part(
    'chair',
    group(
      leg(26) +
        leg(146) +
        solid(ink, back, CHAIR_BACK, { ew: 22 }) +
        shape(rounded([[42, 76], [40, 38, 26], [96, 20, 50], [152, 38, 26], [150, 76]], 10), '#fff', .22, ink.blur(3)) +
        shape(heart(96, 48, 19), '#fff', .85) +
        solid(ink, box(14, 128, 164, 20, 9), PAINT.rose),
      `translate(${x} ${y}) rotate(${turn}) scale(${short((w / 192) * 1000) / 1000} ${short((h / 184) * 1000) / 1000})`,
    ),
  );
}

export function costumeStandPole(ink: Ink) {
  const p = { hi: '#fffdf8', a: '#fdeedd', b: '#f0d3b8', d: '#b98665' };
  // Goes round clockwise from the neck. The points left of x 673 mirror those on the right, 698
  // against 648 at y 282, so a change on one side needs its twin on the other.
  const torso = smooth(
    [
      [673, 256],
      [681, 258],
      [688, 264],
      [697, 269],
      [698, 282],
      [692, 296],
      [691, 304],
      [694, 313],
      [673, 317],
      [652, 313],
      [655, 304],
      [654, 296],
      [648, 282],
      [649, 269],
      [658, 264],
      [665, 258],
    ],
    true,
    .33,
  );
  // The pole starts at 310 and the form ends at 317, so the form has to come second to hide the
  // pole's top. The two honey pieces then cover the neck, where the form begins at 256.
  return whole(
    'costume-stand-pole',
    solid(ink, box(669.5, 310, 7, 59, 3), PAINT.oak, { side: true }),
    solid(ink, torso, p, { ew: 11 }, stroke(ink, [[673, 262], [672, 290], [673, 316]], 2.6, p.d, .4, .6)),
    solid(ink, rounded([[667, 247], [679, 247], [681, 259], [665, 259]], 4), PAINT.honey),
    solid(ink, ellipse(673, 249.4, 7.5, 4.8), PAINT.honey),
  );
}

export function costumeStandHoop(ink: Ink) {
  // the frame that will carry the skirt
  const w = ink.linear(648, 0, 699, 0, ['#b9763f', '#f7cf9c', '#b9763f']);
  // .26 is how flat the rings look from this height. The ribs below use the same number; if only
  // one is changed, they no longer meet the rings.
  const ring = (y: number, r: number) => outline(ellipse(673.4, y, r, r * .26), w, 3.8);
  return whole(
    'costume-stand-hoop',
    ring(309, 11),
    ring(332, 18.5),
    ring(359, 24.4),
    [-1, -.5, 0, .5, 1]
      .map((k) => {
        // `k` runs across the ring from -1 to 1, and this is how far its front edge comes down
        // there, in parts of the radius. For k = .5 it is .866 * .26, about .225, so on the lowest
        // ring the rib ends at 685.6, 364.5. At the sides it is 0.
        const a = Math.sqrt(1 - k * k) * .26;
        const q = (y: number, r: number): Point => [673.4 + k * r, y + a * r];
        return even([q(309, 11), q(332, 18.5), q(359, 24.4)], 3.4, ink.linear(0, 306, 0, 366, ['#f0bd84', '#c98a50']), 1, 14);
      })
      .join(''),
  );
}

/** Very pale: the shop turns it lilac, and stronger. */
const STAND_FOOT = { hi: '#fff4de', a: '#fae3c4', b: '#f0d0a8', d: '#b98a5e' };
/**
 * It has no shadow of its own: `room` paints one at 673, 384, and that must move along with the
 * foot.
 */
export const costumeStandFoot = (ink: Ink) =>
  whole(
    'costume-stand-foot',
    solid(ink, ellipse(674.5, 378, 34.5, 12), STAND_FOOT),
    solid(ink, ellipse(674.5, 374, 33.5, 11), STAND_FOOT),
    solid(ink, ellipse(673, 370.4, 12, 4.4), STAND_FOOT),
  );
export function workTables(ink: Ink) {
  // mother's at the left, Pimsy's at the right, pushed together; no soft edge, no shadow outside
  const L = rounded([[38, 297.4, 9], [293.6, 297.4, 3], [293.6, 500, 3], [8, 500, 9]], 6);
  // The tops leave a gap of .8 between 293.6 and 294.4. The dark strip that is painted before them
  // shows through it as the joint.
  const R = rounded([[294.4, 297.4, 3], [466, 297.4, 9], [495.6, 500, 9], [294.4, 500, 3]], 6);
  // Deep enough to set off hands, glue and the white elastic.
  const rose = { hi: '#ffcdd8', a: '#fbb8c9', b: '#f3a2ba', d: '#b8557c' };
  const mint = { hi: '#d3f3e8', a: '#bfeadd', b: '#a2d9cc', d: '#4f9a90' };
  // The lines are 300 long for both tables, more than either top is wide, so they are handed to
  // `solid` as content of the top and not painted by themselves.
  const seams = (left: number, { d }: Cloth) => [342, 398, 452].map((y) => rect(left, y, 300, 2.4, d, .12)).join('');
  const sheen = (x: number, w: number) =>
    shape(rounded([[x, 306], [x + w, 306], [x + w - 40, 470], [x - 70, 470]], 8), '#fff', .2, ink.blur(12));
  // Both legs are 16 wide and stand 10 in from the ends. The panel starts at 494 and the top
  // reaches to 500, so the top must be painted later to cover the seam.
  const front = (x0: number, x1: number, p: Cloth) =>
    solid(ink, box(x0, 494, x1 - x0, 60, 6), p) +
    solid(ink, box(x0 + 10, 540, 16, 108, 4), p, { side: true }) +
    solid(ink, box(x1 - 26, 540, 16, 108, 4), p, { side: true });
  return whole(
    'work-tables',
    front(8, 293.6, rose),
    front(294.4, 495.6, mint),
    shape(rounded([[284, 298], [304, 298], [304, 540], [284, 540]], 1), '#b98aa0'),
    solid(ink, L, rose, { ew: 12, eo: .36 }, seams(0, rose) + sheen(130, 60)),
    solid(ink, R, mint, { ew: 12, eo: .34 }, seams(290, mint) + sheen(390, 40)),
  );
}

function sideTable(ink: Ink) {
  const p = { hi: '#fff8df', a: '#ffeab4', b: '#fbd488', d: '#bd8430' };
  // Two equal ovals, 7 apart: what the upper one leaves free of the darker lower one is the
  // thickness of the table top. Both come after the foot, whose upper edge at 440 they hide. The
  // upper one keeps just `d` of `p`.
  return whole(
    'side-table',
    solid(ink, rounded([[508, 440], [622, 440], [610, 514], [520, 514]], 8), p, { side: true }),
    solid(ink, ellipse(565, 441, 74, 30), { hi: '#fbd488', a: '#f3c06a', b: '#dd9f46', d: '#96621c' }),
    solid(
      ink,
      ellipse(565, 434, 74, 30),
      { ...p, hi: '#fffdf4', a: '#fff4d3', b: '#fee4a6' },
      { ew: 9 },
      shape(ellipse(540, 421, 34, 9), '#fff', .7, ink.blur(5)),
    ),
  );
}

/**
 * Reaches down to about 358, while the table begins at 297.4: the table has to be painted after
 * the chair for the lower part to disappear.
 */
export const motherChair = (ink: Ink) => chair(ink, 73.5, 243.9, 119, 114);
export const pimsyChair = (ink: Ink) => chair(ink, 297.3, 228.1, 106, 106.2, 5);

// The pieces of the stand are drawn at their places in the room, so their cuts are in room
// coordinates: the pole's runs from y 243.8 to 369.8 and just takes in its end at 369. If a
// drawing moves, its cut must move too.
single({
  _529: [room, { x: -6.9, y: -13.9, scale: 1.04 }],
  DFYRTY: [wallPicture, { x: 296.4, y: 85.5, scale: .512 }],
  _265: [(ink) => chair(ink, 0, 0, 192, 184)],
  _192: [workTables, { x: 496.3, y: 297, scale: 1.286, mirror: true }],
  _263: [sideTable, { x: 489.9, y: 399.3, scale: .759 }],
  _167: [costumeStandFoot, [639.5, 355.6, 71.7, 35.3]],
  _168: [costumeStandPole, [644.8, 243.8, 56.8, 126]],
  _267: [costumeStandHoop, { x: 647.5, y: 303.7, scale: .588 }],
});
