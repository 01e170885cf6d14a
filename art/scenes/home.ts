/** The living room at home: door at the left, sofa under the window, television corner at the right. */
import { type Cloth, ellipse, group, Ink, part, place, type Point, smooth, taper, whole } from '../kit/ink.ts';
import {
  box,
  cast,
  type Corner,
  dot,
  even,
  heart,
  hem,
  leaf,
  outline,
  PAINT,
  pool,
  rect,
  rounded,
  shape,
  solid,
  stroke,
} from '../kit/solid.ts';
import { boards, books, casement, cushion, drapes, floorDusk, pot, rug, sunlight, wallShade } from './room.ts';
import { single } from '../kit/cut.ts';

/**
 * Only the wall, the boards and the door's three arches are computed from this. The sofa, the
 * boots, the door's panels and mat, and the pools of shadow have their heights written out, so a
 * change here must be carried over to them by hand.
 */
const FLOOR = 290; // where wall and floor meet

/**
 * Three heights meet at the foot of the wall and overlap on purpose: the coloured ground ends at y
 * 292, the skirting runs from 273 to 294 and the boards begin at 293. The skirting hides the lower
 * ends of ground and stripes, and no gap opens above the floor.
 */
function wall(ink: Ink) {
  let stripes = '';
  // A step of 56 with a stripe 28 wide leaves gaps as wide as the stripes. The first starts at -24
  // and the last at 816, so the row runs past both ends of the ground, which spans -20 to 840.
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

/**
 * Painted from back to front: cords, trails, the crown of leaves, then the pot. The trails start
 * at y 40 or 44 and the crown at 38, inside the pot's outline of 34 to 60, so the pot has to come
 * last to hide their ends.
 */
function hangingPlant(ink: Ink) {
  // in the upper corner, running off the picture
  const trail = [[2, 48, -24, 54], [16, 52, 12, 74], [30, 48, 34, 60]];
  return whole(
    'hanging-plant',
    even([[14, 6], [8, 30]], 2.6, '#c98f5a'),
    even([[22, 6], [30, 30]], 2.6, '#c98f5a'),
    trail
      .map(([x, y, dx, len], k) => {
        // Each trail is x, y, sideways drift and length. The stem ends at .62 of the drift, the
        // same factor the leaves use below, so both must change together or the leaves leave the
        // stem.
        let t = even([[x, y - 8], [x + dx * .5, y + len * .45], [x + dx * .62, y + len]], 2.4, '#5fae7b');
        // Six leaves go down the trail, with u running from .1 to about .93. The sine follows the
        // bend of the stem: quick sideways at first, then almost straight down. For the first
        // trail and i = 0 that gives x 2 - 14.88 * sin(.15), about -.2, and y 48 + 5.4 = 53.4. Odd
        // and even leaves turn to opposite sides, and they shrink from 15.7 to 13.2.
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

/**
 * The boards start one unit above the lower edge of the skirting. The brown band over them fades
 * to nothing within 22 units and reads as the shadow at the foot of the wall, so it has to follow
 * the boards.
 */
function floor(ink: Ink) {
  return whole(
    'floor',
    boards(ink, FLOOR + 3, 492, PAINT.honey, 7, -20, 840),
    rect(-20, FLOOR + 3, 860, 22, ink.linear(0, FLOOR + 3, 0, FLOOR + 25, [[0, '#a3663a', .34], [1, '#a3663a', 0]])),
    floorDusk(ink),
  );
}

function frontDoor(ink: Ink) {
  // An arch drawn in by i on both sides and at the top, standing on b. The corner radius shrinks
  // with i and stays one more than half the width (58 against 57 for i = 0, 47 against 46 for i =
  // 11), so the top is round and the frame keeps an even breadth around the door.
  const arch = (i: number, b: number) => rounded([[46 + i, b], [46 + i, 60 + i, 58 - i], [160 - i, 60 + i, 58 - i], [160 - i, b]], 3);
  // The darker tone is at the top, the reverse of a raised surface, and that makes the panel look
  // sunk into the door.
  const panel = (x: number, y: number, w: number, h: number) =>
    ink.soft(box(x, y, w, h, 9), {
      fill: ink.linear(0, y, 0, y + h, ['#f6a08a', '#ffc2ac']),
      edge: '#c9685a',
      ew: 7,
      eb: 2.8,
      eo: .34,
      dy: 2,
    });
  // Frame, leaf, round window, panels, shadow and mat share the middle x 103, halfway between 46
  // and 160, but it is written into each of them. Moving the door sideways means shifting them
  // together.
  return whole(
    'front-door',
    cast(ink, arch(0, FLOOR), 3, 3, 6, .16),
    solid(ink, arch(0, FLOOR + 2), PAINT.cream, { ew: 9 }),
    solid(ink, arch(11, FLOOR + 1), { hi: '#ffd9c8', a: '#ffc2aa', b: '#f6a48d', d: '#c46557' }, { ew: 14 }),
    solid(ink, ellipse(103, 128, 28), PAINT.cream, { ew: 5 }),
    ink.soft(
      ellipse(103, 128, 21),
      { fill: ink.linear(0, 108, 0, 150, ['#c4e6ff', '#eef8ff', '#fff0c4']), edge: '#b98a7a', ew: 7, eb: 2.6, eo: .4, dy: 2 },
      shape(rounded([[84, 140], [108, 104], [116, 104], [92, 146]], 2), '#fff', .5),
    ),
    panel(70, 178, 66, 40),
    panel(70, 230, 66, 44),
    solid(ink, ellipse(142, 214, 6), { hi: '#fff6c8', a: '#ffd257', b: '#e9a02c', d: '#a8650f' }),
    pool(ink, 103, 302, 64, 9, .22),
    solid(
      ink,
      rounded([[60, 295], [146, 295], [156, 307], [50, 307]], 5),
      PAINT.teal,
      { ew: 4, eo: .3 },
      shape(rounded([[66, 298], [140, 298], [146, 304], [60, 304]], 3), '#fff', .35),
    ),
  );
}

/**
 * Inside this function `y` is the yellow palette shared by coat, hood, sleeves and boots, not a
 * height. The sleeves are painted before the coat so that their shoulders vanish under it, and the
 * peg comes after the hood so that the coat seems to hang from it.
 */
function coatAndBoots(ink: Ink) {
  // Pimsy's things by the door
  const y = { hi: '#fff4cf', a: '#ffe09a', b: '#f8ca74', d: '#c4862f' };
  const coat = smooth(
    [[190, 174, 'c'], [201, 178], [205, 200], [209, 228, 'c'], [190, 233], [171, 228, 'c'], [175, 200], [179, 178]],
    true,
    .3,
  );
  const hood = smooth([[190, 160], [200, 166], [202, 177], [190, 184], [178, 177], [180, 166]], true, .36);
  // s is -1 for the left sleeve and 1 for the right, mirrored about the coat's middle at x 190.
  // The outermost point is 190 - 21 = 169 on one side and 211 on the other.
  const arm = (s: number) =>
    solid(
      ink,
      smooth([[190 + s * 9, 179], [190 + s * 15, 184], [190 + s * 21, 212], [190 + s * 13, 215], [190 + s * 9, 196]], true, .33),
      y,
    );
  // x is the middle of the shaft, and the toe reaches 10 to the left while the heel stops 5 to the
  // right. With x at 183 and 199 the first heel ends at 188 and the second toe begins at 189, so
  // the pair stands close without overlapping.
  const boot = (x: number) =>
    solid(
      ink,
      rounded([[x - 5, 284], [x + 5, 284], [x + 5, 299], [x + 5, 307], [x - 10, 307], [x - 10, 300, 5], [x - 5, 298]], 3),
      y,
      { ew: 4 },
    );
  return whole(
    'coat-and-boots',
    solid(ink, box(168, 152, 46, 8, 4), PAINT.honey),
    cast(ink, coat, 3, 3, 4, .16),
    arm(-1),
    arm(1),
    solid(
      ink,
      coat,
      y,
      { ew: 8 },
      stroke(ink, [[190, 180], [190, 204], [190, 232]], 2.6, y.d, .5, .7) +
        [194, 208, 222].map((v) => dot(195, v, 2.1, '#fff')).join('') +
        shape(box(176, 212, 9, 9, 2.4), y.d, .25),
    ),
    solid(ink, hood, y),
    solid(ink, ellipse(190, 159, 3.8), PAINT.oak),
    pool(ink, 190, 308, 24, 5, .26),
    boot(183),
    boot(199),
  );
}

function gardenWindow(ink: Ink) {
  // Five petals, 72 degrees apart; dividing by 57.3 turns degrees into radians. They sit 3.4 from
  // the middle with a radius of 2.9, so neighbours overlap, and the yellow dot painted last covers
  // the small hole left between them.
  const flower = ([x, y]: readonly number[]) =>
    [0, 72, 144, 216, 288].map((a) => dot(x + 3.4 * Math.cos(a / 57.3), y + 3.4 * Math.sin(a / 57.3), 2.9, '#ff9fb4')).join('') +
    dot(x, y, 2.3, '#ffe07a');
  // The pot follows the leaves and flowers because the leaves spring from y 186, just inside its
  // mouth, and their feet must be covered.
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

/**
 * A part of its own, laid over the window by the order of calls in the room, so that the cloth
 * covers the window's edges.
 */
const curtains = (ink: Ink) =>
  part('curtains', drapes(ink, 366, 574, 28, 222, 44, { hi: '#fff0e2', a: '#ffd5bf', b: '#ffb9a2', d: '#d2735f' }, PAINT.sun));
function sofa(ink: Ink) {
  const p = { hi: '#cdeee8', a: '#a0d8d2', b: '#76bcbb', d: '#2f7c85' };
  const back = rounded([[214, 292], [212, 224, 22], [390, 218, 40], [566, 224, 22], [564, 292]], 10);
  // The two seats run from 234 to 390 and from 389 to 545. The overlap of one unit keeps the
  // sofa's back from showing through the joint, and the arms, painted afterwards, cover the outer
  // ends.
  const seat = (x: number, w: number) =>
    cast(ink, rounded([[x + 4, 256], [x + w - 4, 256], [x + w, 278], [x, 278]], 9), 0, 4, 3, .28, '#1f5f6a') +
    solid(ink, rounded([[x + 4, 254], [x + w - 4, 254], [x + w, 277], [x, 277]], 9), { ...p, hi: '#def6f1' }, { ew: 9 });
  const arm = (x: number) =>
    cast(ink, rounded([[x, 300], [x, 246, 16], [x + 36, 246, 16], [x + 36, 300]], 7), 0, 0, 4, .2, '#1f5f6a') +
    solid(ink, rounded([[x, 303], [x, 244, 17], [x + 36, 244, 17], [x + 36, 303]], 8), p, { ew: 12 });
  // A button at each x with a crease that dips to it from both sides. The result goes to the back
  // as its inner drawing, together with the seam down the middle.
  const tuft = [290, 484]
    .map(
      (x) =>
        `<circle cx="${x}" cy="240" r="3" fill="${p.d}" opacity=".45"/>` +
        stroke(ink, [[x - 22, 233], [x, 240], [x + 22, 233]], 4, p.d, .2, 1.6),
    )
    .join('');
  // a knitted throw over the left arm
  const throwD = rounded([[196, 250, 12], [204, 240, 12], [232, 240, 12], [241, 252, 8], [241, 282], [196, 286]], 4);
  // The stripes run from 190 to 250, wider than the throw, so their ends depend on the throw's
  // outline. The tassels climb half a unit each, from y 287 to 284, because the lower edge slopes
  // up from 286 at the left to 282 at the right.
  const thr = cast(ink, throwD, 1, 3, 3, .24, '#1f5f6a') +
    solid(
      ink,
      throwD,
      PAINT.cream,
      { ew: 8 },
      [252, 264, 276].map((y, i) => rect(190, y, 60, 5, ['#f9b3c4', '#fbc65c', '#f9b3c4'][i], .7)).join(''),
    ) +
    [198, 205, 212, 219, 226, 233, 239].map((x, i) => solid(ink, ellipse(x, 287 - i * .5, 2.6, 5), PAINT.cream)).join('');
  // The order is the depth of the sofa: feet, shadow, back, base, seats, arms, throw, cushions.
  // The throw must come after the left arm it hangs over, and the cushions after the back and
  // seats they rest against.
  return whole(
    'sofa',
    [226, 554]
      .map((x) => solid(ink, rounded([[x - 5, 298], [x + 5, 298], [x + 3, 310], [x - 3, 310]], 2), PAINT.oak))
      .join(''),
    cast(ink, back, 0, -1, 6, .16, '#2f6a70'),
    solid(ink, back, p, { ew: 18 }, tuft + stroke(ink, [[389, 224], [388, 248], [389, 274]], 7, p.d, .34, 2.2)),
    solid(ink, box(214, 270, 352, 34, 8), p, { ew: 10 }),
    seat(234, 156),
    seat(389, 156),
    arm(200),
    arm(544),
    thr,
    cushion(
      ink,
      520,
      238,
      44,
      40,
      10,
      PAINT.sun,
      shape(
        smooth([[0, -11], [3, -4], [11, -3], [5, 3], [7, 11], [0, 7], [-7, 11], [-5, 3], [-11, -3], [-3, -4]], true, .12),
        '#fff8dc',
        .9,
      ),
    ),
    cushion(ink, 482, 244, 40, 36, -9, PAINT.rose),
  );
}

/**
 * Books and pot are both given y 112, the upper edge of the board, as the line they stand on. The
 * book widths add up to 31 from x 700, which leaves them clear of the pot around 766. The leaves
 * start at 94 and the pot follows them to hide their feet.
 */
function shelf(ink: Ink) {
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
  // A, B, C and D go round the patch of light: far left, far right, near right, near left. The
  // function below relies on that order.
  const B = [594, 317];
  const C = [694, 384];
  const D = [560, 389];
  // Blends the four corners: u goes from left to right and v from the far edge to the near one.
  // With u = .46 and v = 0 only A and B count, giving x 492 * .54 + 594 * .46 = 538.9 and y 318.1.
  // The panes therefore lean with the patch and need no corners of their own.
  const at = (u: number, v: number, radius?: number): Corner => {
    const mix = (i: 0 | 1) => (A[i] * (1 - u) + B[i] * u) * (1 - v) + (D[i] * (1 - u) + C[i] * u) * v;
    return [mix(0), mix(1), radius];
  };
  // r is a set of bits for the two near corners: 1 widens the radius of the right one to 26, 2
  // that of the left one, and otherwise it is 3. The near panes pass 2 and 1, which rounds just
  // the outer corners of the whole patch.
  const pane = (u0: number, u1: number, v0: number, v1: number, r: number) =>
    rounded([at(u0, v0), at(u1, v0), at(u1, v1, r & 1 ? 26 : 3), at(u0, v1, r & 2 ? 26 : 3)], 3);
  // The panes leave .46 to .54 free across and .42 to .5 free in depth; these strips are the
  // shadow of the window's bars. This must be painted after rug and sofa, since it is light lying
  // on top of them.
  return part(
    'morning-light',
    sunlight(
      ink,
      [[420, 56], [522, 56], [690, 392], [548, 392]],
      pane(0, .46, 0, .42, 0) + pane(.54, 1, 0, .42, 0) + pane(0, .46, .5, 1, 2) + pane(.54, 1, .5, 1, 1),
    ),
  );
}

function toyBasket(ink: Ink) {
  const b = rounded([[12, 392], [134, 392], [125, 456, 16], [21, 456, 16]], 8);
  let w = '';
  // Nine strips to a row, with odd rows moved by half a step, 8.5, to look woven. They are 17.5
  // wide on a step of 17, so neighbours overlap slightly, while rows 13 high on a step of 14 leave
  // a thin line. Starting at i = -1 puts the first strip at x -9, left of the basket, so the
  // shifted rows have no hole at the edge.
  for (let r = 0; r < 4; r++)
    for (let i = -1; i < 8; i++)
      w += solid(
        ink,
        box(8 + i * 17 + (r % 2) * 8.5, 403 + r * 14, 17.5, 13, 6),
        r % 2 ? PAINT.honey : { hi: '#fbe2b8', a: '#f3cb95', b: '#e2ae72', d: '#a86c3c' },
        { q: .9 },
      );
  // The toy and the ball come before the basket because they reach down to y 405 and 396, below
  // its upper edge at 392. The basket's front covers those parts, and the rim painted last hides
  // the top of the weave.
  return whole(
    'toy-basket',
    pool(ink, 74, 455, 84, 15, .4),
    solid(ink, ellipse(56, 348, 12), PAINT.oak),
    solid(ink, ellipse(98, 348, 12), PAINT.oak),
    ink.soft(ellipse(56, 349, 6), { fill: '#ffe4c8' }),
    ink.soft(ellipse(98, 349, 6), { fill: '#ffe4c8' }),
    solid(ink, ellipse(77, 374, 33, 31), PAINT.oak, { ew: 12 }),
    ink.soft(ellipse(77, 384, 13, 10), { fill: '#fff0dc', edge: '#b9783f', ew: 4, eb: 1.8, eo: .3 }),
    `<ellipse cx="77" cy="380" rx="4.4" ry="3.2" fill="#5c3323"/><path d="${
      taper(
        [[72, 387], [77, 390], [82, 387]],
        () => 1.8,
        10,
      )
    }" fill="#8a5230"/>`,
    [64, 90].map((x) => dot(x, 371, 3.6, '#43251b') + dot(x - 1, 369.6, 1.2, '#fff')).join(''),
    ink.glow(58, 381, 7, 5, '#ff8f7a', .4),
    ink.glow(96, 381, 7, 5, '#ff8f7a', .4),
    solid(ink, ellipse(114, 376, 20), PAINT.sky, {}, shape(taper([[96, 372], [114, 382], [134, 372]], () => 6, 14), '#fff', .8)),
    solid(ink, b, PAINT.honey, { ew: 14 }, w + outline(b, '#8a5430', 16, .34, ink.blur(6))),
    cast(ink, rounded([[8, 392], [138, 392], [136, 404], [10, 404]], 7), 0, 3, 3, .3),
    solid(ink, rounded([[5, 386], [141, 386], [139, 401], [7, 401]], 7), PAINT.honey, { ew: 6 }),
  );
}

function blocks(ink: Ink) {
  // x and y are the lower left corner of the front face and s is its side. The top takes colours
  // one step lighter and the right side one step darker, so a single palette gives three lit
  // faces. For x 146, y 456 and s 30 the front spans 146 to 176, the top rises to y 418.8 and the
  // side reaches x 179.6.
  const cube = (x: number, y: number, s: number, p: Cloth) =>
    solid(
      ink,
      rounded([[x, y - s], [x + s * .16, y - s * 1.24], [x + s * 1.12, y - s * 1.24], [x + s, y - s]], 2),
      { ...p, a: p.hi, b: p.a },
    ) +
    solid(
      ink,
      rounded([[x + s, y - s], [x + s * 1.12, y - s * 1.24], [x + s * 1.12, y - s * .22], [x + s, y]], 2),
      { ...p, hi: p.a, a: p.b },
    ) +
    solid(ink, box(x, y - s, s, s, 4), p, {}, shape(ellipse(x + s / 2, y - s / 2, s * .24), '#fff', .7));
  // The third cube stands at y 426, exactly the first one's 456 - 30, and spans both lower cubes.
  // It has to be painted last to cover their top faces; changing the first cube's size means
  // moving it too.
  return whole(
    'blocks',
    pool(ink, 180, 456, 44, 9, .3),
    cube(146, 456, 30, PAINT.rose),
    cube(180, 459, 28, PAINT.mint),
    cube(163, 426, 27, PAINT.sun),
  );
}

function pouf(ink: Ink) {
  const d = smooth([
    [692, 410],
    [700, 388],
    [748, 378],
    [798, 388],
    [808, 410],
    [804, 440],
    [786, 458],
    [748, 463],
    [710, 458],
    [696, 440],
  ]);
  // The seams fan out from under the button. Each pair holds the bulge a and the narrower b used
  // at both ends: -44 and -30 give x 735 at the top, 699 halfway and 711 at the bottom. The pairs
  // are mirrored, and 0, 0 runs straight down.
  return whole(
    'pouf',
    pool(ink, 750, 458, 76, 14, .36),
    solid(
      ink,
      d,
      PAINT.rose,
      { ew: 18 },
      [[-44, -30], [-22, -15], [0, 0], [22, 15], [44, 30]]
        .map(([a, b]) => stroke(ink, [[750 + b * .5, 384], [750 + a * 1.16, 420], [750 + b * 1.3, 462]], 5, '#c2607e', .28, 2))
        .join('') + shape(ellipse(750, 392, 50, 13), '#fff', .35, ink.blur(3)),
    ),
    solid(ink, ellipse(750, 386, 7, 3.6), PAINT.sun),
  );
}

/** The empty room: one picture. */
export const room = (ink: Ink) =>
  whole(
    'room',
    wall(ink),
    gardenWindow(ink),
    curtains(ink),
    shelf(ink),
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

/**
 * Drawn in the room's coordinates but not called by the room, which does paint a pool of shadow at
 * 690, 304, where this table stands. Moving the table leaves that shadow behind.
 */
export function televisionTable(ink: Ink) {
  const tower = rounded([[736, 296], [736, 144, 8], [770, 144, 8], [770, 300]], 4);
  // The column's niches share x and width; y and h set the opening. What stands inside must use y
  // + h as its ground: 154 + 40 = 194 for the upper books, 242 + 28 = 270 for the lower.
  const niche = (y: number, h: number, inner: string) =>
    ink.soft(
      box(741, y, 24, h, 4),
      { fill: ink.linear(0, y, 0, y + h, ['#bd8350', '#dca870']), edge: '#7d4826', ew: 5, eb: 2, eo: .4, dy: 2 },
      inner,
    );
  const mouse = solid(ink, ellipse(746, 218, 5), PAINT.lilac) +
    solid(ink, ellipse(760, 218, 5), PAINT.lilac) +
    solid(ink, ellipse(753, 227, 9, 10), PAINT.lilac) +
    dot(750, 224.6, 1.4, '#4a3a66') +
    dot(756, 224.6, 1.4, '#4a3a66') +
    dot(753, 228, 1.7, '#ff9fb4');
  // The cabinet is painted after the tower and hides its uneven lower end. The two lying books are
  // stacked by hand: the first is 7 high on y 270, so the second sits at 262.5, half a unit into
  // it.
  return whole(
    'television-table',
    solid(ink, tower, PAINT.honey, { ew: 7 }),
    niche(154, 40, books(ink, 743, 194, [[6, 28, PAINT.rose], [6, 32, PAINT.sky], [7, 26, PAINT.sun]])),
    niche(200, 36, mouse),
    niche(242, 28, books(ink, 743, 270, [[20, 7, PAINT.mint]]) + books(ink, 744, 262.5, [[17, 7, PAINT.coral]])),
    solid(
      ink,
      rounded([[622, 264], [768, 264], [771, 296], [618.6, 296]], 6),
      { hi: '#fff3dc', a: '#ffe6c2', b: '#fbd7a6', d: '#b97a42' },
      { ew: 7 },
    ),
    solid(ink, rounded([[618.6, 293], [771, 293], [770, 307.4], [620, 307.4]], 5), PAINT.honey, { ew: 5 }),
  );
}

export function television(ink: Ink) {
  // The right edge is longer than the left, 119 against 111, so the front seems turned with that
  // side nearer. The side piece starts at 712, well under this front, and therefore has to be
  // painted first.
  const front = rounded([[617, 157, 15], [728, 153, 15], [728, 272, 15], [617, 268, 15]], 14);
  const side = rounded([[712, 153, 12], [737, 158, 10], [737, 264, 10], [712, 272, 12]], 10);
  const glass = rounded([[624.5, 165], [720, 161], [720, 262], [624.5, 259.5]], 10);
  return whole(
    'television',
    [640, 704]
      .map((x) => solid(ink, rounded([[x - 7, 266], [x + 7, 266], [x + 5, 274.4], [x - 5, 274.4]], 2), PAINT.oak))
      .join(''),
    solid(ink, side, { hi: '#f5a48f', a: '#e98a78', b: '#d06f63', d: '#9c463f' }),
    solid(ink, front, { hi: '#ffd7c6', a: '#ffb49d', b: '#f2907d', d: '#b95448' }, { ew: 12 }),
    part(
      'screen',
      ink.soft(
        glass,
        { fill: ink.linear(630, 160, 710, 262, ['#5b62a8', '#3f4488', '#2f3270']), edge: '#1b1c4c', ew: 10, eb: 4, eo: .6 },
        shape(rounded([[632, 166], [668, 165], [640, 262], [618, 262]], 6), '#cfe0ff', .2, ink.blur(2)) +
          shape(rounded([[677, 165], [688, 165], [662, 262], [650, 262]], 4), '#cfe0ff', .14, ink.blur(2)),
      ),
    ),
  );
}

function remote(ink: Ink) {
  const d = box(-20, -8, 40, 16, 8);
  // Buttons are flattened to .86 of their width, as the remote is seen lying down: a radius of 4
  // becomes 3.44 in height.
  const b = (x: number, y: number, r: number, c: string) => `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${r * .86}" fill="${c}"/>`;
  return part(
    'remote',
    group(
      cast(ink, d, 1, 3, 1.6, .4) +
        solid(ink, box(-20, -5, 40, 16, 8), { hi: '#d92a48', a: '#c41f3f', b: '#a51534', d: '#6d0a20' }) +
        solid(ink, d, { hi: '#ff8b8b', a: '#ff4d63', b: '#ee2f4e', d: '#a20f30' }) +
        b(-12.5, 0, 4, '#ffe14d') +
        b(-3, -2.6, 2.3, '#fff') +
        b(-3, 3, 2.3, '#fff') +
        b(4, -2.6, 2.3, '#8ff0ff') +
        b(4, 3, 2.3, '#8ff0ff') +
        b(12, 0, 3, '#fff'),
      place(639.2, 279.4, -13, .88),
    ),
  );
}

/**
 * Built upright around 0, 0 and only then turned by 38 and squeezed to .86 in height, so that it
 * lies on the table. The darker copy two units lower gives it thickness.
 */
export function telephone(ink: Ink) {
  const d = box(-8.2, -13, 16.4, 26, 4.6);
  return part(
    'telephone',
    group(
      cast(ink, d, 1, 1.6, .9, .32) +
        solid(ink, box(-8.2, -11, 16.4, 26, 4.6), { hi: '#1fa5b5', a: '#128a9e', b: '#0c7288', d: '#064b5e' }) +
        solid(ink, d, { hi: '#8ff3ec', a: '#2fd3cf', b: '#15b0b8', d: '#08707f' }) +
        shape(box(-6, -9.6, 12, 17.6, 2.6), ink.linear(0, -10, 0, 8, ['#ffffff', '#e6f7ff'])) +
        shape(heart(0, -.6, 4.6), '#ff4d7d') +
        dot(0, 10.4, 1.5, '#fff'),
      place(373.2, 389.2, 38, 1, .86),
    ),
  );
}

export function coffeeTable(ink: Ink) {
  const cx = 398;
  const cy = 392;
  const top = ellipse(cx, cy, 136, 47);
  // A point near the rim of the table top, k moving it in or out and dy straight down. As y grows
  // downwards, angles from 0 to pi give the front half, which is where the cloth hangs.
  const on = (a: number, k = 1, dy = 0): Point => [cx + Math.cos(a) * 134 * k, cy + Math.sin(a) * 46 * k + dy];
  const N = 12;
  const cloth = smooth(
    [[264, 392, 'c'], ...hem((t: number) => on(Math.PI * (1 - t), 1, 36), N, 9), [532, 392, 'c'], [398, 380]],
    true,
    .3,
  );
  // Folds use the same N and the same angles as the hem, so they stay in step with its scallops if
  // N changes. There are N + 1 of them, counting both ends: i = 0 starts at 264, 392 and i = 6 at
  // the front, 398, 438.
  const folds = Array.from({ length: N + 1 }, (_, i) => {
    const a = Math.PI * (1 - i / N);
    return stroke(ink, [on(a), on(a, 1, 18), on(a, 1, 38)], 6, '#d0736a', .36, 2);
  }).join('');
  const leg = (x: number, w: number) =>
    solid(ink, rounded([[x - w, 430], [x + w, 430], [x + w * .7, 566], [x - w * .7, 566]], 5), PAINT.oak, { side: true });
  // a drawing of a peacock, with its crayons
  const paper = rounded([[-34, -13], [26, -15], [36, 13], [-30, 16]], 2);
  // Each feather is drawn above 0, 0, turned about that point and then moved, so the feathers open
  // as a fan from one foot. Colours are picked by index, so the list needs an entry for each
  // angle.
  const plumes = [-62, -36, -12, 12, 36, 62]
    .map((r, i) =>
      group(
        `<ellipse cy="-13" rx="4.6" ry="7.4" fill="${
          ['#7fd3c8', '#8fb4f2', '#b7a2ee', '#8fb4f2', '#7fd3c8', '#8fb4f2'][i]
        }"/><ellipse cy="-14.4" rx="2" ry="3" fill="#ffd76a"/>`,
        place(0, 7, r),
      )
    )
    .join('');
  const drawing = group(
    cast(ink, paper, 1.5, 2.5, 2, .26) +
      shape(paper, ink.linear(0, -15, 0, 16, ['#fffdf8', '#fbf1e6'])) +
      group(
        plumes + `<ellipse cy="6" rx="3.6" ry="6" fill="#5f86dd"/><circle cy="-1.6" r="3" fill="#5f86dd"/>`,
        place(0, 3, 0, 1.06, .8),
      ),
    place(316, 392, -7),
  );
  const crayon = (x: number, y: number, r: number, p: Cloth) =>
    group(
      cast(ink, box(-12, -2.4, 24, 4.8, 2.2), 1, 2, 1.4, .3) +
        solid(ink, rounded([[-12, -2.6], [8, -2.6], [13, 0], [8, 2.6], [-12, 2.6]], 1.4), p),
      place(x, y, r),
    );
  const plate = ellipse(472, 397, 35, 12.6);
  const biscuit = ([x, y]: readonly number[]) =>
    solid(
      ink,
      ellipse(x, y, 10, 6),
      { hi: '#ffdfae', a: '#f2bd7d', b: '#d8965a', d: '#8f5527' },
      {},
      `<circle cx="${x - 3}" cy="${y - 1}" r="1.3" fill="#8f5527" opacity=".7"/><circle cx="${x + 3}" cy="${
        y + 1
      }" r="1.3" fill="#8f5527" opacity=".7"/>`,
    );
  // The oak ellipse is the top's own shape lowered by 5, leaving a rim along the front. It also
  // covers the upper ends of the folds, since it reaches y 444 and they start at 438 or higher.
  // Legs therefore come first, then cloth, rim and top, and last the things lying on it.
  return whole(
    'coffee-table',
    leg(296, 9),
    leg(500, 9),
    leg(398, 11),
    solid(
      ink,
      cloth,
      { hi: '#fff3ea', a: '#ffe6da', b: '#ffc6b8', d: '#c9716c' },
      { ew: 11 },
      folds +
        shape(
          smooth([[262, 394], [300, 428], [398, 444], [496, 428], [534, 394], [496, 440], [398, 456], [300, 440]], true, .3),
          '#b8604f',
          .34,
          ink.blur(4),
        ),
    ),
    solid(ink, ellipse(cx, cy + 5, 136, 47), PAINT.oak, { ew: 8 }),
    solid(
      ink,
      top,
      PAINT.honey,
      { ew: 13, fill: ink.oval(352, 372, 210, 84, ['#fff1d4', '#fbdcae', '#ecbd82']) },
      [362, 380, 400, 424].map((y) => rect(250, y, 300, 3, '#ad6c38', .14)).join('') +
        shape(ellipse(352, 369, 64, 13), '#fff', .45, ink.blur(7)),
    ),
    drawing,
    crayon(352, 411, 16, PAINT.coral),
    crayon(330, 416, -10, PAINT.teal),
    cast(ink, plate, 2, 5, 3, .28),
    solid(ink, plate, PAINT.white),
    ink.soft(ellipse(472, 395.6, 25, 8), { fill: '#dcecfb', edge: '#7f9cc8', ew: 4, eb: 2, eo: .4 }),
    [[460, 391.6], [477, 389.6], [485, 395.4], [467, 397.6]]
      .map(biscuit)
      .join(''),
  );
}

// The boxes are x, y, width and height in the room's coordinates and fit closely: the television's
// reaches y 274.5 while its feet end at 274.4. A drawing that grows or moves needs its box changed
// with it. The remote's box appears twice and must be kept equal.
single({
  _524: [room, { x: -8, y: -4.8, scale: 1.02 }],
  Bitmap1_1: [televisionTable, { x: 618, y: 142 }],
  _30: [television, [615, 150.6, 123.2, 123.9]],
  _43: [remote, [617.1, 265.8, 44.2, 28.8]],
  /** As it is carried: twice as large as it is shown. */
  htyh: [remote, [617.1, 265.8, 44.2, 28.8], [237, 150]],
  _45: [coffeeTable, { x: 259.9, y: 340.5, scale: [.762, .779] }],
  _44: [telephone, { x: 359.7, y: 374.5, scale: .403 }],
});
