/** What the television shows: a cartoon on its first channel, a dancing peacock on its second. Seen small, so drawn bold. */
import { ellipse, type Point, smooth, symmetric, taper } from '../../kit/curves.ts';
import { cut, single } from '../../kit/cut.ts';
import { type Cloth, faint, group, type Ink, part, place } from '../../kit/ink.ts';
import { box, rounded, star } from '../../kit/outlines.ts';
import { BRIGHT, PAINT } from '../../kit/paints.ts';
import { dot, even, outline, rect, scallops, shape, solid } from '../../kit/solid.ts';
import { featherEye } from '../../pimsy/costume/feathers.ts';

/**
 * The highlight sits up and to the left and scales with the eye, so rabbit, elephant and peacock
 * seem lit from the same side. For a radius of 7.4 it lies about 2.2 left and 2.6 up.
 */
const eye = (x: number, y: number, radius: number): string =>
  dot(x, y, radius, '#2c2036') + dot(x - radius * .3, y - radius * .35, radius * .36, '#fff');

/* ---------- channel one ---------- */

const BLUSH = '#ff7fa0';
const GREY: Cloth = { light: '#e3ecff', base: '#a9c0ec', shade: '#7f9cd8', deep: '#47639f' };
const ROSY: Cloth = { light: '#ffd9e4', base: '#ffabc4', shade: '#f5799f', deep: '#b8446c' };

function meadow(ink: Ink): string {
  const hill = (points: readonly Point[], from: string, to: string) => shape(smooth(points), ink.linear(0, 130, 0, 336, [from, to]));
  // Full rings, 13 apart and 14 wide, so neighbouring colours overlap by one unit and no sky shows
  // between them. The hills have to be painted later to cover the lower part and leave a bow.
  const bow = ['#ff6f7d', '#ffb347', '#ffe45c', '#6fdc8c', '#5cb8ff']
    .map((colour, i) => outline(ellipse(232, 236, 176 - i * 13), colour, 14)).join('');
  // 1.257 is about a fifth of a full turn in radians. With sine for x and minus cosine for y the
  // first petal points straight up.
  const flower = (x: number, y: number, colour: string) =>
    [0, 1, 2, 3, 4].map((i) => dot(x + Math.sin(i * 1.257) * 9, y - Math.cos(i * 1.257) * 9, 7, colour)).join('') + dot(x, y, 6, '#fff3a0');
  return rect(-5, -5, 490, 350, ink.linear(0, 0, 0, 260, ['#58c5ff', '#b5ecff', '#fff6cf'])) + ink.glow(392, 84, 90, 90, '#fff7b0', 1) +
    dot(392, 84, 34, '#ffe05c') + faint(bow, .75) +
    hill([[-40, 250], [60, 204], [180, 236], [300, 200], [420, 226], [540, 200], [540, 380], [-40, 380]], '#9fe08a', '#6cc76c') +
    hill([[-40, 286], [90, 262], [250, 280], [400, 256], [540, 284], [540, 380], [-40, 380]], '#7dd66e', '#4bb457') +
    flower(96, 296, '#ff8fb4') + flower(252, 306, '#ffffff') + flower(352, 292, '#ffb24d');
}

/** The hopper: a rose-red rabbit, on the ground or in the air. Its middle is at 0,0, its feet at y 84. */
function rabbit(ink: Ink, hopping: boolean): string {
  // The ear is drawn upright around its own root and then placed: side, -1 or 1, flips both the
  // offset and the turn, which makes the pair mirror images. Hopping spreads them from 9 to 20
  // degrees. Arms and legs below work in the same way.
  const ear = (side: number) =>
    group(
      solid(ink, smooth([[0, 6], [-13, -12], [-12, -42], [0, -56], [12, -42], [13, -12]]), ROSY) +
        shape(smooth([[0, -4], [-6, -16], [-5, -38], [0, -46], [5, -38], [6, -16]]), '#ffe3ec'),
      place(side * 15, -34, side * (hopping ? 20 : 9)),
    );
  // The arm hangs down from its shoulder at 0, 0. A turn of 24 holds it slightly away from the
  // body, and one of 128 swings it up and outwards for the jump.
  const arm = (side: number) =>
    group(
      solid(ink, smooth([[-7, -3], [7, -3], [9, 16], [5, 30], [-5, 30], [-9, 16]]), ROSY),
      place(side * 22, 28, side * (hopping ? -128 : -24)),
    );
  const leg = (side: number) =>
    group(
      solid(ink, smooth([[-9, -10], [9, -10], [13, 4], [17, 14], [0, 18], [-17, 14], [-13, 4]]), ROSY),
      place(side * (hopping ? 21 : 16), hopping ? 64 : 68, side * (hopping ? -26 : -4)),
    );
  const overalls = smooth([[-22, 32], [0, 38], [22, 32], [29, 56], [24, 72], [0, 77], [-24, 72], [-29, 56]]);
  // Ears and limbs come first so that body and head cover their roots, and the head follows the
  // overalls to cover the neck. The mouth is open in the air and a curved line on the ground.
  return ear(-1) + ear(1) + leg(-1) + leg(1) + arm(-1) + arm(1) +
    solid(ink, symmetric([[0, 6], [20, 12], [28, 44], [24, 68], [0, 74]]), ROSY) + solid(ink, overalls, BRIGHT.blue) +
    shape(star(0, 55, 10), '#ffe05c') +
    solid(ink, symmetric([[0, -46], [30, -39], [43, -12], [34, 13], [0, 23]]), ROSY) +
    shape(ellipse(0, 6, 19, 13), '#fff2f6') + eye(-16, -13, 7.4) + eye(16, -13, 7.4) + dot(-29, 3, 6, BLUSH) + dot(29, 3, 6, BLUSH) +
    shape(ellipse(0, 0, 5, 3.6), '#d8386a') +
    (hopping ? shape(ellipse(0, 11, 7, 6), '#b3264c') : even([[-8, 8], [0, 13], [8, 8]], 3, '#b3264c'));
}

/** The elephant sits and sways its head, turned to the left. */
const elephant = (ink: Ink): string =>
  part(
    'body',
    solid(ink, smooth([[62, 46], [74, 40], [74, 60], [66, 66]]), GREY) +
      solid(ink, smooth([[-30, -20], [10, -34], [50, -20], [66, 22], [62, 66], [30, 84], [-18, 84], [-44, 62], [-46, 16]]), GREY) +
      shape(smooth([[-30, 12], [-2, 4], [14, 32], [6, 66], [-22, 70], [-38, 46]]), '#e9f1ff', .8) +
      [[-25, 78], [32, 78]].map(([x, y]) =>
        solid(ink, smooth([[x - 22, y - 16], [x, y - 24], [x + 22, y - 16], [x + 25, y + 6], [x, y + 15], [x - 25, y + 6]]), GREY) +
        [-11, 0, 11].map((toe) => dot(x + toe, y + 8, 3.4, '#fff')).join('')
      ).join(''),
  ) +
  part(
    'head',
    solid(ink, smooth([[8, -82], [30, -88], [40, -58], [36, -24], [18, -18], [4, -40]]), GREY) +
      shape(smooth([[16, -74], [28, -78], [34, -56], [30, -32], [20, -28], [12, -46]]), '#ffb7cb') +
      solid(ink, taper([[-30, -44], [-44, -28], [-49, -12], [-42, -5], [-35, -11]], (along) => 25 - 12 * along, 30), GREY) +
      solid(ink, smooth([[-40, -58], [-28, -88], [0, -96], [24, -82], [28, -52], [12, -26], [-14, -22], [-36, -34]]), GREY) +
      eye(-22, -58, 7) + eye(6, -58, 7.6) + dot(14, -42, 7, BLUSH) +
      shape(smooth([[-16, -36], [-6, -34], [4, -37], [-2, -27], [-10, -27]]), '#a12a4e'),
  );

/** The channel's mark. */
const mark = (ink: Ink): string => solid(ink, box(2, 2, 61, 36, 16), BRIGHT.red, {}, shape(star(32, 21, 14), '#fff'));

// Both poses come from one function and are placed almost alike, so the rabbit keeps its size and
// middle when one picture takes the other's place.
single({
  _36_: meadow,
  _37_: mark,
  _31: [(ink) => rabbit(ink, false), { x: -58.4, y: -90, scale: .719 }],
  _33_: [(ink) => rabbit(ink, true), { x: -58.2, y: -89.5, scale: .717 }],
});
// The names must match the parts inside the drawing. Both pictures keep the scale .72, without
// which head and body would no longer fit together.
cut(elephant, {
  _34_: { show: ['head'], at: { x: -67.2, y: -101.4, scale: .72 } },
  _35_: { show: ['body'], at: { x: -55.1, y: -38, scale: .72 } },
});

/* ---------- channel two, in points of its own with the screen's middle at 0,0 ---------- */

const SCREEN = rounded([[-45.3, -44.3], [45.8, -48.1], [45.8, 48.1], [-45.3, 45.8]], 9.5);

/**
 * The beams are 10 wide at the top and 36 at the bottom, and the factor 1.6 drives them apart: x =
 * -30 lands between -62 and -26. That is beyond the screen's left edge at -45.3, so the clipping
 * to its outline is needed.
 */
const disco = (ink: Ink): string =>
  ink.inside(
    SCREEN,
    rect(-50, -52, 100, 104, ink.linear(0, -50, 0, 50, ['#5a35c9', '#a44fe0', '#ff8ac2'])) +
      [-30, -8, 16, 38].map((x, i) =>
        shape(`M${x} -52L${x + 10} -52L${x * 1.6 + 22} 36L${x * 1.6 - 14} 36Z`, i % 2 ? '#ffe27a' : '#8ff0ff', .26)
      ).join('') +
      shape(ellipse(0, 42, 62, 15), '#ffd0e8') + shape(ellipse(0, 44, 54, 11), '#fff1f8') +
      ([[-36, -22, 3.4], [34, -26, 4], [-39, 12, 3], [39, 8, 3.4]] as const).map(([x, y, radius]) => shape(star(x, y, radius), '#fff6b0'))
        .join(''),
  );

/**
 * Clipped to the same outline as the disco, so the scallops, which start outside at -50, follow
 * the screen's rounded upper corners.
 */
const valance = (ink: Ink): string =>
  ink.inside(
    SCREEN,
    scallops(ink, [-50, -52, 100, 15], 7, [
      { tones: ['#ff7d9c', '#e2305e'], edge: '#8f1238' },
      { tones: ['#ffe27a', '#ffb52e'], edge: '#b9690c' },
    ]),
  );

function peacock(ink: Ink): string {
  // Outermost feathers first and the upright one last, so each pair lies over the one before it
  // and the fan is layered evenly on both sides. They share one foot at 5, 17.
  const plumes = [-78, 78, -52, 52, -26, 26, 0].map((turn) =>
    group(
      solid(ink, smooth([[0, 4], [-5, -10], [-9, -27], [0, -38], [9, -27], [5, -10]]), {
        light: '#8ff5d8',
        base: '#27c9b4',
        shade: '#1787b0',
        deep: '#0a4a78',
      }) +
        featherEye(ink, 0, -27, 0, .56),
      place(5, 17, turn, 1.03, 1.12),
    )
  ).join('');
  const blue: Cloth = { light: '#9fd6ff', base: '#3f8df5', shade: '#2a55cf', deep: '#152a86' };
  // The three crest feathers turn about one point on the head, -20, -20. They are painted before
  // the body, which covers their feet.
  const crest = [-24, 0, 24].map((turn) => group(even([[0, 0], [0, -7]], 1.4, '#2a55cf') + dot(0, -8, 2, '#ffd24d'), place(-20, -20, turn)))
    .join('');
  const body = smooth([[-27, -8], [-26, -19], [-17, -22.5], [-10, -17], [-8, -6], [2, 1], [3.5, 11], [-6, 16], [-19, 14], [-24, 5]]);
  // Tail and body are separate parts because they are cut into two pictures further down, each
  // with two placements of its own. The wing takes the body's blue with a lighter base, which sets
  // it off without a second palette.
  return part('tail', plumes) +
    part(
      'body',
      crest + solid(ink, body, blue) + shape(smooth([[-27, -14], [-36, -10.5], [-26, -8]]), '#ffb52e') + eye(-20, -14, 2.9) +
        dot(-15, -9, 2.2, '#ff8fb4') +
        solid(ink, smooth([[-13, 0], [-2, 1], [2, 8], [-7, 12], [-14, 8]]), { ...blue, base: '#6fb6ff' }),
    );
}

/**
 * One leg, its foot reaching further to the right, to 41, than to the left, to 4, from a shaft
 * between 18 and 27.
 */
const leg = (ink: Ink): string =>
  solid(ink, rounded([[18, 0], [27, 0], [27, 44], [41, 58, 5], [38, 65, 4], [4, 65, 4], [4, 56, 5], [18, 44]], 4), PAINT.sun);

single({ _42_: [disco, { x: -48.3, y: -51.1, scale: .666 }], _41_: [valance, { x: -48.9, y: -53.3, scale: .558 }], _40_: leg });
cut(peacock, {
  _39_: { show: ['tail'], at: [{ x: 4.2, y: -9.8 }, { x: -44.6, y: -34.2, scale: .559 }] },
  _38_: { show: ['body'], at: [{ x: -16.4, y: -7.3 }, { x: -23.9, y: -23.9, scale: .448 }] },
});
