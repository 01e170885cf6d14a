/** What lies on the work tables: brighter than all the rest, for it is there to be taken. */
import { type Cloth, ellipse, group, Ink, part, place, type Point, smooth, symmetric, taper, whole } from '../kit/ink.ts';
import { box, BRIGHT, cast, dot, even, heart, outline, PAINT, rounded, shape, solid, star, stroke } from '../kit/solid.ts';
import { featherEye } from '../pimsy/costume/feathers.ts';
import { button } from '../pimsy/costume/jewels.ts';
import { cut, single } from '../kit/cut.ts';

/**
 * Draws the things on the work tables, each by a function that takes an Ink and returns markup,
 * with later strings painted over earlier ones. Some, like this bottle, are drawn straight at
 * their place in a larger picture; others are drawn around their own origin and moved there, or
 * stand alone in small coordinates. The calls to cut and single at the end tie the drawings to
 * names and, where needed, to the box that holds them. Moving a drawing therefore means moving its
 * box as well.
 */
function glueBottle(ink: Ink) {
  const b = rounded([[175, 416], [180, 404, 7], [198, 404, 7], [203, 416], [204, 470], [174, 470]], 6);
  return whole(
    'glue-bottle',
    solid(ink, rounded([[184, 404], [186, 388, 3], [192, 388, 3], [194, 404]], 2), BRIGHT.gold, { side: true }),
    solid(ink, box(180.5, 400, 17, 8, 3), BRIGHT.red),
    solid(ink, b, { hi: '#fff', a: '#fdfbff', b: '#dcd4f0', d: '#8f82bd' }, { ew: 7 }),
    solid(ink, box(174.6, 424, 29, 32, 3), BRIGHT.blue, { side: true }),
    shape(smooth([[189, 430], [195, 440], [194, 447], [189, 450], [184, 447], [183, 440]], true, .3), '#fff'),
  );
}

/**
 * One function draws a wing for either side: s is -1 for the left and 1 for the right, and mirrors
 * the x values. The knot is painted last, over the place where the wings meet, and the finished
 * bow is tilted and moved to its place as a group.
 */
function tulle(ink: Ink) {
  // three sheer layers gathered by a ribbon, fanned at both ends
  const wing = (s: number, R: number, k: number, c: readonly string[]) => {
    // The wing starts at 7 above the centre and ends at 7 below it. Both ends vanish under the
    // knot, which reaches 10 either way.
    const pts: Point[] = [[0, -7, 'c']];
    const m = 6;
    for (let i = 0; i <= m; i++) {
      // Spreads seven corners from -52 to 52 degrees; dividing by 57.3 turns degrees into radians.
      // The fourth corner, i = 3, points straight out.
      const a = (-52 + (104 * i) / m) / 57.3;
      // Rounds the fan: the middle corner keeps the full radius and the outermost have nine tenths
      // of it, so 48 becomes 43.2 at the sides.
      const r = R * (1 - ((.1 * Math.abs(i - m / 2)) / m) * 2);
      pts.push([s * Math.cos(a) * r, Math.sin(a) * r * k, 'c']);
      // Adds a point 6 units further out, halfway to the next corner, which makes a scallop. The
      // last corner has no next one, so there are six scallops to seven corners.
      if (i < m) {
        const b = (-52 + (104 * (i + .5)) / m) / 57.3;
        pts.push([s * Math.cos(b) * (r + 6), Math.sin(b) * (r + 6) * k]);
      }
    }
    pts.push([0, 7, 'c']);
    const d = smooth(pts, true, .3);
    const f = [-40, -22, -6, 10, 26, 42]
      .map((a, i) =>
        stroke(
          ink,
          [
            [s * 4, 0],
            [s * Math.cos(a / 57.3) * R * .5, Math.sin(a / 57.3) * R * .5 * k],
            [s * Math.cos(a / 57.3) * R, Math.sin(a / 57.3) * R * k],
          ],
          5,
          i % 2 ? '#fff' : '#1f6fd0',
          i % 2 ? .75 : .36,
          1,
        )
      )
      .join('');
    // The opacity sits on the group, so the wing fades as one piece and the wing below shines
    // through it. The gradient runs from the knot to s * R, which points outwards on both sides.
    return (
      `<g opacity=".82">` +
      ink.soft(d, { fill: ink.linear(0, 0, s * R, 0, c), edge: '#2a62c8', ew: 5, eb: 2, eo: .45 }, f) +
      `<path d="${d}" fill="none" stroke="#fff" stroke-width="2" opacity=".55"/></g>`
    );
  };
  const all = (s: number) => wing(s, 48, .78, ['#3f82f5', '#58c8ff', '#a6efff']) + wing(s, 39, .66, ['#4a6cf0', '#6fd6ff', '#c9fbff']);
  return part(
    'tulle',
    group(all(-1) + all(1) + solid(ink, box(-7, -10, 14, 20, 5), BRIGHT.violet), 'translate(146 384) rotate(-8)'),
  );
}

/**
 * The pale triangle has two points on the sheet's lower edge and one inside it, so the right
 * corner looks turned up.
 */
const bluePaper = (ink: Ink) => {
  const d = rounded([[204, 419], [328, 415], [342, 456], [200, 463]], 2);
  return whole(
    'blue-paper',
    solid(
      ink,
      d,
      BRIGHT.blue,
      { ew: 5, q: .8 },
      shape(rounded([[204, 419], [262, 417], [214, 463], [200, 463]], 2), '#fff', .16, ink.blur(3)),
    ),
    shape(rounded([[322, 457], [342, 456], [331, 442]], 1), '#a9d0ff'),
  );
};

function script(ink: Ink) {
  // the play in a little book
  const d = rounded([[-40, -13], [36, -17], [43, 13], [-37, 18]], 3);
  // The pages have the cover's shape, 4 units lower at most corners, and are painted first, so
  // that a strip of them shows below the cover. The book is drawn around 0, 0 and then placed on
  // the table.
  return part(
    'script',
    group(
      solid(
        ink,
        rounded([[-40, -9], [36, -13], [43, 17], [-37, 22]], 3),
        { hi: '#fff', a: '#f3ecff', b: '#d4c8ee', d: '#8f7cc0' },
      ) +
        solid(
          ink,
          d,
          { hi: '#ffe27d', a: '#ffc43d', b: '#f79a2a', d: '#a85a0c' },
          { ew: 6 },
          shape(rounded([[-40, -13], [-31, -13.5], [-28, 17.4], [-37, 18]], 1), '#e0493f'),
        ) +
        group(
          `<path d="${
            smooth(
              [
                [0, -9],
                [2.8, -3],
                [9, -2.4],
                [4.4, 1.8],
                [5.8, 8],
                [0, 4.8],
                [-5.8, 8],
                [-4.4, 1.8],
                [-9, -2.4],
                [-2.8, -3],
              ].map(([px, py]): Point => [px, py, 'c']),
              true,
              .3,
            )
          }" fill="#fff" stroke="#fff" stroke-width="2.4" stroke-linejoin="round"/>`,
          'translate(5 0) skewX(-8) scale(1.1 .95)',
        ),
      place(413.6, 416.4, 0, 1, .94),
    ),
  );
}

/** From the side, its hinge at the left and its jaws open to the right. */
function stapler(ink: Ink) {
  const steel = { hi: '#fff', a: '#dde3f5', b: '#9aa6d4', d: '#4a548c' };
  const lever = smooth(
    [[325, 450, 'c'], [327, 440], [338, 433.6], [360, 427], [380, 423], [387, 425], [388.4, 432.6, 'c'], [356, 441]],
    true,
    .3,
  );
  // The steel cheek at the left comes after the lever and the arm, because it covers their ends,
  // and the two dots of the hinge pin lie on top of it. The darker dot is slightly larger and
  // lower than the bright one, which gives the pin a rim.
  return whole(
    'stapler',
    solid(ink, box(368, 452.4, 17, 6, 2), steel),
    solid(ink, rounded([[334, 445], [383, 430], [385.6, 441], [336, 453]], 2), steel, { ew: 3.4, eo: .7 }),
    even([[379, 434.6], [380.4, 440.4]], 1.6, steel.d, .7),
    solid(ink, box(324, 456, 65, 9, 4.4), BRIGHT.red, { ew: 4 }),
    solid(ink, lever, BRIGHT.red, { ew: 5 }, stroke(ink, [[335, 438.6], [356, 431], [380, 426]], 2.6, '#fff', .75, .5)),
    solid(ink, rounded([[325, 459], [326, 444, 6], [340, 444, 6], [343, 459]], 2), steel, { ew: 3.4, eo: .7 }),
    dot(333.4, 450.6, 3.4, BRIGHT.gold.d),
    dot(333.2, 450.2, 2.7, BRIGHT.gold.a),
  );
}

function elasticRoll(ink: Ink) {
  // white elastic on a spool
  const w = { hi: '#fff', a: '#fbf9ff', b: '#d9d0ee', d: '#6f60a8' };
  // The thickness of a disc comes from two ellipses: a darker one 3 units lower, then the face
  // over it. The darker one takes its tones from one step further down the red.
  const disc = (y: number) =>
    solid(ink, ellipse(566, y + 3, 19, 6.6), { ...BRIGHT.red, hi: BRIGHT.red.a, a: BRIGHT.red.b, b: BRIGHT.red.b }) +
    solid(ink, ellipse(566, y, 19, 6.6), BRIGHT.red);
  // Stacked from the bottom up: lower disc, loose end, the wound elastic, upper disc and the hole
  // in it. The winding hides the start of the loose end, and the upper disc hides the top of the
  // winding.
  return whole(
    'elastic-roll',
    disc(440),
    solid(ink, smooth([[576, 437], [586, 442], [592, 440], [595, 444.6], [586, 448.4], [574, 443.6]], true, .34), w),
    solid(
      ink,
      rounded([[551, 418], [581, 418], [581, 437], [566, 442], [551, 437]], 5),
      w,
      { side: true },
      [423, 428, 433]
        .map((y) => shape(taper([[549, y], [566, y + 4], [583, y]], () => 1.8, 12), '#8f80c4', .55))
        .join(''),
    ),
    disc(416),
    shape(ellipse(566, 416, 5, 1.9), '#8f1830'),
  );
}

function ball(ink: Ink) {
  // The ball reaches from 740 to 786. The stripe runs from 738 to 789, beyond both sides, so that
  // its ends do not show inside the ball.
  const c = ellipse(763, 435, 23);
  return whole(
    'ball',
    solid(
      ink,
      c,
      { hi: '#ff9d8a', a: '#ff5f5a', b: '#df3350', d: '#86163a' },
      { ew: 11, fill: ink.radial(754, 424, 40, ['#ffb19c', '#ff625c', '#d92f4e']) },
      shape(taper([[738, 426], [763, 437], [789, 424]], () => 10, 18), '#ffe27d') +
        shape(taper([[738, 426], [763, 437], [789, 424]], () => 4, 18), '#fff'),
    ),
    shape(ellipse(754, 422, 6, 4), '#fff', .8, ink.blur(1)),
  );
}

function plainTop(ink: Ink) {
  // the bodice as it hangs on the stand
  const d = symmetric([[0, 4], [10, 5], [16, -2], [24, 1], [25, 15], [26, 34], [31, 58], [24, 64], [0, 66]]);
  // The bodice is drawn around x = 0, which lets its folds and trimmings be given as plus and
  // minus pairs. A fold at 18 starts at 14.4 and ends at 23.4, so the folds spread towards the
  // hem.
  return part(
    'plain-top',
    group(
      ink.soft(
        d,
        {
          fill: ink.linear(0, 0, 0, 66, ['#a468f5', '#6b45d8', '#3a46c8', '#2c35a8']),
          edge: '#1b1a66',
          ew: 9,
          eb: 3.6,
          eo: .5,
        },
        [-18, -6, 6, 18]
          .map((x) => stroke(ink, [[x * .8, 18], [x, 40], [x * 1.3, 66]], 5, '#1f1c7c', .36, 1.6))
          .join('') +
          ink.glow(-7, 22, 14, 18, '#d8b8ff', .55) +
          even([[-14, 0], [-8, 8], [0, 10.5], [8, 8], [14, 0]], 3.4, '#6fe0ff') +
          even([[-34, 58], [-16, 64], [0, 65], [16, 64], [34, 58]], 4.4, '#6fe0ff') +
          [-1, 1]
            .map((s) => even([[s * 23, -1], [s * 21.5, 10], [s * 26, 18]], 3, '#6fe0ff', .9))
            .join(''),
      ),
      place(673.2, 254, 0, .93, .97),
    ),
  );
}

/* ---------- scissors: two halves that cross, and a bow that both use; the point is at the top ---------- */

/** Steel down to the screw; from there the red shank runs aside to `end`. */
function blade(ink: Ink, tip: number, end: number): string {
  // The shank leads from just under the screw to `end`, with its middle point 2 units left of
  // halfway. For a tip of 44 and an end of 14 it passes through 42, 27 and 14.
  const shank = taper([[tip - 2, 128], [(tip + end) / 2 - 2, 150], [end, 178]], () => 20, 16);
  const steel = smooth([[tip, 2, 'c'], [tip + 12, 50], [tip + 14, 112], [tip + 6, 138], [tip - 12, 138], [tip - 13, 112], [tip - 10, 50]]);
  // The order matters: the shank covers the lower end of the steel, and the screw then covers the
  // start of the shank.
  return ink.soft(steel, {
    fill: ink.linear(tip - 13, 0, tip + 14, 0, ['#f4f7ff', '#bcc7e8', '#7d8bc0']),
    edge: '#404c88',
    ew: 7,
    eb: 2.2,
    eo: .7,
  }) + even([[tip - 2, 22], [tip - 5, 60], [tip - 5, 104]], 3, '#fff', .95) +
    shape(shank, BRIGHT.red.a) + ink.inside(shank, outline(shank, BRIGHT.red.d, 5, .45, ink.blur(2))) +
    dot(tip + 1, 123, 8.4, '#b9760f') + dot(tip, 122, 6.6, '#ffcb45');
}

const bow = (ink: Ink): string => {
  // The ring is a path without a filling, stroked twice. The narrower, lighter stroke leaves about
  // 2.3 units of the darker red on either side.
  const ring = ellipse(24.5, 80, 17, 39);
  return outline(ring, BRIGHT.red.b, 14.6) + outline(ring, BRIGHT.red.a, 10, 1, ink.blur(1.2)) +
    outline('M13 108Q5 84 11 60', '#fff', 2.6, .55, ink.blur(1));
};

/* ---------- milk bottle: clear glass, the milk behind it ---------- */

const bottle = (ink: Ink): string => {
  const glass = rounded([[13, 16], [28, 16], [28, 30, 5], [39, 42, 8], [39, 98, 7], [2, 98, 7], [2, 42, 8], [13, 30, 5]], 4);
  // The glass is dense at the sides, .7, and nearly clear in the middle, so whatever is painted
  // behind it shows through. The milk is a drawing of its own, not part of this one.
  const clear = ink.linear(2, 0, 39, 0, [[0, '#6aa8f2', .7], [.22, '#bfe0ff', .2], [.78, '#bfe0ff', .16], [1, '#5a94e6', .7]]);
  return ink.soft(glass, { fill: clear, edge: '#2f66c8', ew: 4, eb: 1, eo: .8 }) + even([[8, 46], [7.4, 68], [8, 90]], 3, '#fff', .8) +
    solid(ink, rounded([[14, 14], [27, 14], [24, 1, 5], [17, 1, 5]], 2), PAINT.coral) + solid(ink, box(10, 11, 21, 8, 3), BRIGHT.blue) +
    shape(heart(20.5, 72, 6.4), '#ff8fa8', .9);
};

/**
 * The white ellipse lies across the top of the block and serves as the surface of the milk.
 */
const milk = (ink: Ink): string =>
  solid(ink, rounded([[3, 5, 3], [46, 5, 3], [46, 56, 10], [3, 56, 10]], 3), { hi: '#fffdf2', a: '#fff5d8', b: '#fde4b4', d: '#d9a86c' }) +
  shape(ellipse(24.5, 6, 21.5, 4.6), '#fff');

/* ---------- the white elastic ---------- */

const ribbon = (points: readonly Point[]) => (): string =>
  even(points, 16, '#9d90c4', 1, 40) + even(points, 12, '#fff', 1, 40) + even(points, 1.4, '#b9aede', .6, 40);

/* ---------- tulle: strips that become a skirt ---------- */

const SKIRT = { middle: 194.5, waist: 66, hem: 184 };

/** A tutu laid flat, in three tiers that flare from the waistband. */
function skirt(ink: Ink): string {
  /** `across` runs from -1 to 1, `down` from the waist, 0, to the hem, 1. */
  const at = (across: number, down: number, corner?: 'c'): Point => [
    SKIRT.middle + Math.sin(across * 1.15) / Math.sin(1.15) * (SKIRT.waist + (SKIRT.hem - SKIRT.waist) * down ** .72),
    24 + down * 136 - across * across * (8 + down * 44),
    corner,
  ];
  // Draws one tier from the waist down to `length`, a share of the full depth. It takes its points
  // from `at`, so the tiers share one curve. The depth must not fall below 0 there, since a
  // fractional power of a negative number is NaN.
  const tier = (length: number, frills: number, tones: readonly string[]) => {
    // Turns a frill's number into a place across the skirt. With 10 frills, 0 gives -1, 5 gives 0
    // and 10 gives 1; fractions are allowed and fall inside a frill.
    const across = (frill: number): number => 2 * frill / frills - 1;
    // Each frill begins with a corner a little above the tier's length and sags to .06 below it at
    // its middle. The corner that closes the last frill is missing here and is added in the path.
    const edge = Array.from({ length: frills }, (_, i): Point[] => [
      at(across(i), length - .03, 'c'),
      at(across(i + .22), length + .035),
      at(across(i + .5), length + .06),
      at(across(i + .78), length + .035),
    ]).flat();
    // Goes down the left side, along the frills, up the right side and back through the middle of
    // the waist. That last point keeps the waist curved: its middle is at y 24 and its ends are at
    // 16.
    const path = smooth(
      [at(-1, 0, 'c'), at(-1, length / 2), ...edge, at(1, length - .03, 'c'), at(1, length / 2), at(1, 0, 'c'), at(0, 0)],
      true,
      .3,
    );
    const fold = (frill: number, colour: string, opacity: number) =>
      stroke(ink, [.04, length / 2, length + .04].map((down) => at(across(frill), down)), 8, colour, opacity, 2);
    // Blue folds start at the corners between the frills and white ones at the middle of each
    // frill, so shadow and light alternate.
    const folds = Array.from({ length: frills }, (_, i) => fold(i, '#2a55c8', .32) + fold(i + .5, '#fff', .42)).join('');
    const fill = ink.linear(0, 14, 0, 30 + length * 136, tones);
    return cast(ink, path, 0, 4, 2.6, .3, '#2a3a9a') + ink.soft(path, { fill, edge: '#2a4fb8', ew: 6, eb: 3, eo: .3 }, folds) +
      outline(path, '#fff', 2.2, .7);
  };
  // The band goes on to 1.3 on both sides, which is about 72 units from the middle against the
  // waist's 66, and so it covers the upper corners of the tiers.
  const band = taper([-1.3, -.5, 0, .5, 1.3].map((across) => at(across, 0)), () => 19, 24);
  // The longest tier comes first, and the shorter, paler ones lie on it. They have 11, 10 and 9
  // frills, which keeps most of their corners from lining up.
  return tier(1, 11, ['#3f6ef2', '#4f8df7', '#5fb0ff']) + tier(.62, 10, ['#3f8cf5', '#5cbcff', '#8fdcff']) +
    tier(.32, 9, ['#6cc4ff', '#9fe6ff', '#d5fbff']) + solid(ink, band, BRIGHT.violet, { ew: 6 });
}

/** Strips, and an arrow round to the skirt. */
const turnIntoSkirt = (ink: Ink): string =>
  [-26, -9, 9, 26].map((turn) =>
    group(
      solid(ink, smooth([[-7, 0], [-11, -40], [-9, -62], [0, -66], [9, -62], [11, -40], [7, 0]]), {
        hi: '#d5fbff',
        a: '#7fd4ff',
        b: '#4a8cf2',
        d: '#2450a8',
      }),
      place(44, 34, 180 + turn * .7, .9),
    )
  ).join('') +
  group(skirt(ink), place(92, 38, 0, .335, .4)) +
  outline('M58 16C84 0 118 4 138 20', '#fff', 12) + outline('M58 16C84 0 118 4 138 20', '#ff8a1f', 7) +
  solid(ink, rounded([[128, 26], [148, 8], [152, 34]], 3), BRIGHT.gold);

/* ---------- the play's script, open ---------- */

/** Seen from its covers, with the pages fanning out above them. */
const openScript = (ink: Ink): string => {
  const cover: Cloth = { hi: '#ffe27d', a: '#ffc43d', b: '#f79a2a', d: '#a85a0c' };
  // A side of -1 or 1 mirrors the half about x = 80, the middle of the book.
  const half = (side: number): string => {
    // The pages get wider and lower from call to call, so a strip of each earlier one shows above
    // the next. They end at 60, well behind the cover, which is painted after them.
    const page = (reach: number, top: number): string =>
      solid(
        ink,
        smooth([
          [80, 30, 'c'],
          [80 + side * reach * .4, top + 5],
          [80 + side * reach, top, 'c'],
          [80 + side * reach, 60, 'c'],
          [80, 60, 'c'],
        ]),
        { ...PAINT.lilac, d: '#6a4aae' },
        { ew: 4, eo: 1, rim: 0 },
      );
    return page(50, 1) + page(62, 7) + page(71, 14) +
      solid(ink, rounded([[80, 34], [80 + side * 78, 22], [80 + side * 76, 120], [80, 132]], 6), cover, { ew: 9 });
  };
  // The red spine covers the seam at 80 and must follow both halves. The star and the feather's
  // eye sit 41 units to either side of it.
  return half(-1) + half(1) + solid(ink, box(72, 31, 16, 102, 6), BRIGHT.red) + shape(star(121, 76, 24), '#fff') +
    featherEye(ink, 39, 76, 0, 1.9);
};

/**
 * The white ring is twice as wide as the pink one and lies under it, which leaves a soft halo of
 * 3.5 units inside and outside.
 */
const ringing = (ink: Ink): string =>
  outline(ellipse(67.5, 67.5, 58), '#fff', 14, .8, ink.blur(1.5)) + outline(ellipse(67.5, 67.5, 58), '#ff5c8a', 7);

/**
 * Returns a drawing function for the given size, so one weave serves baskets of different sizes.
 */
const basket = (width: number, height: number) => (ink: Ink): string => {
  const side = rounded([[3, 7], [width - 3, 7], [width - 10, height - 2, 9], [10, height - 2, 9]], 5);
  // Rounds up so that the weave reaches past the sides: a basket of 122 x 40 gets 4 rows of 13
  // pieces. Odd rows are shifted by half a piece, as in brickwork, and rows start left of 0 to
  // leave no gap there.
  const rows = Array.from(
    { length: Math.ceil((height - 10) / 9) },
    (_, r) =>
      Array.from(
        { length: Math.ceil(width / 11) + 1 },
        (_, i) => solid(ink, box(i * 11 + (r % 2) * 5.5 - 8, 9 + r * 9, 11.4, 8.6, 4), r % 2 ? PAINT.honey : PAINT.oak, { q: .8 }),
      ).join(''),
  ).join('');
  // The rim comes last and covers the upper edge of the woven side.
  return solid(ink, side, PAINT.honey, { ew: 9 }, rows + outline(side, '#8a5430', 10, .34, ink.blur(4))) +
    solid(ink, rounded([[0, 2], [width, 2], [width - 3, 12], [3, 12]], 5), PAINT.honey, { ew: 4 });
};

// The box of 86 x 116 is brought to 144 x 194, about 1.67 times in both directions. Keep the two
// in proportion, or the bow is stretched.
cut(tulle, { _260: { box: [103, 326, 86, 116], turn: 82, size: [144, 194] } });
// An entry is a drawing alone, or a list of drawing, box and size, with null for the box where
// just a size is given. Some drawings appear under two names, such as the stapler and the skirt,
// so a change to one of them shows in both places.
single({
  _200: [glueBottle, [169.5, 386, 41, 87]],
  _184: (ink) => blade(ink, 44, 14),
  // Drawn leaning the same way as the other blade and then mirrored by x to 50 - x: the tip at 33
  // comes to 17, and the end at 12 to 38.
  _185: (ink) => group(blade(ink, 33, 12), 'translate(50 0) scale(-1 1)'),
  _186: bow,
  _195: [stapler, [321, 421, 70, 45.7]],
  _193: [stapler, [323, 421, 67, 48.3]],
  _197: skirt,
  _194: [skirt, [0, 0, 389, 176]],
  _191: [turnIntoSkirt, null, [224, 112]],
  _180_1: ribbon([[38, 10], [34, 50], [48, 96], [44, 138], [32, 180], [44, 222]]),
  _190: ribbon([[12, 66], [42, 68], [74, 54], [102, 34], [130, 26]]),
  _262: [elasticRoll, [541, 404, 58, 54], [116, 108]],
  Bitmap5copy3: [elasticRoll, [541, 404, 58, 54], [116, 108]],
  _261: [bluePaper, [198, 413, 146, 54], [292, 108]],
  _264: [script, [369, 396, 91, 48.5]],
  _243: openScript,
  _246: [plainTop, [638.5, 251, 69.4, 71.5]],
  Bitmap15: [
    (ink) => shape(symmetric([[0, 6], [16, 0], [25, 15], [31, 58], [0, 66]]), '#2a2360', .3, ink.blur(2)),
    [-36, -6, 72, 80],
    [72, 80],
  ],
  _249: [ball, [739, 411, 48, 48.5]],
  _241: bottle,
  _242: milk,
  Bitmap16: [basket(122, 40), null, [122, 40]],
  Bitmap17: [basket(80, 30), null, [80, 30]],
  serre: [button, [-4.8, -4.8, 9.6, 9.6], [56, 56]],
  sdfgedg: ringing,
});
