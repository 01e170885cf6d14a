/** The tools on the work tables: brighter than all the rest, for they are there to be taken. */
import { ellipse, smooth, taper } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { group, type Ink, whole } from '../../kit/ink.ts';
import { box, rounded } from '../../kit/outlines.ts';
import { BRIGHT } from '../../kit/paints.ts';
import { dot, even, outline, shape, solid, stroke } from '../../kit/solid.ts';

function glueBottle(ink: Ink) {
  // The neck is 18 wide and the foot 30. The label below is a plain box from 174.6 to 203.6, so a
  // change to the body's sides has to be carried over to it.
  const body = rounded([[175, 416], [180, 404, 7], [198, 404, 7], [203, 416], [204, 470], [174, 470]], 6);
  // Each piece hides the foot of the one before: the red collar covers the nozzle's end at 404,
  // and the body, which begins there, covers the lower half of the collar.
  return whole(
    'glue-bottle',
    solid(ink, rounded([[184, 404], [186, 388, 3], [192, 388, 3], [194, 404]], 2), BRIGHT.gold, { side: true }),
    solid(ink, box(180.5, 400, 17, 8, 3), BRIGHT.red),
    solid(ink, body, { light: '#fff', base: '#fdfbff', shade: '#dcd4f0', deep: '#8f82bd' }, { edgeWidth: 7 }),
    solid(ink, box(174.6, 424, 29, 32, 3), BRIGHT.blue, { side: true }),
    shape(smooth([[189, 430], [195, 440], [194, 447], [189, 450], [184, 447], [183, 440]], true, .3), '#fff'),
  );
}

/** From the side, its hinge at the left and its jaws open to the right. */
function stapler(ink: Ink) {
  const steel = { light: '#fff', base: '#dde3f5', shade: '#9aa6d4', deep: '#4a548c' };
  // Starts low at the hinge, 450, and climbs to 423 at the right, which is what holds the jaws
  // apart.
  const lever = smooth(
    [[325, 450, 'c'], [327, 440], [338, 433.6], [360, 427], [380, 423], [387, 425], [388.4, 432.6, 'c'], [356, 441]],
    true,
    .3,
  );
  // The lever is painted over the steel arm and the base. The hinge plate follows, for it must
  // cover the lever's left end, and the rivet comes on top: a dark dot with a smaller gold one
  // over it, which leaves a thin rim.
  return whole(
    'stapler',
    solid(ink, box(368, 452.4, 17, 6, 2), steel),
    solid(ink, rounded([[334, 445], [383, 430], [385.6, 441], [336, 453]], 2), steel, { edgeWidth: 3.4, edgeOpacity: .7 }),
    even([[379, 434.6], [380.4, 440.4]], 1.6, steel.deep, { opacity: .7 }),
    solid(ink, box(324, 456, 65, 9, 4.4), BRIGHT.red, { edgeWidth: 4 }),
    solid(
      ink,
      lever,
      BRIGHT.red,
      { edgeWidth: 5 },
      stroke(ink, [[335, 438.6], [356, 431], [380, 426]], 2.6, '#fff', { opacity: .75, blur: .5 }),
    ),
    solid(ink, rounded([[325, 459], [326, 444, 6], [340, 444, 6], [343, 459]], 2), steel, { edgeWidth: 3.4, edgeOpacity: .7 }),
    dot(333.4, 450.6, 3.4, BRIGHT.gold.deep),
    dot(333.2, 450.2, 2.7, BRIGHT.gold.base),
  );
}

/** Half of the scissors, its point at the top: steel down to the screw; from there the red shank runs aside to `end`. */
function blade(ink: Ink, tip: number, end: number): string {
  // The middle point lies halfway between `tip` and `end`: for 44 and 14 the shank goes from 42
  // through 27 to 14. The width stays at 20 throughout.
  const shank = taper([[tip - 2, 128], [(tip + end) / 2 - 2, 150], [end, 178]], () => 20, 16);
  // The steel runs on to 138 while the shank begins at 128, so the two overlap beneath the screw
  // and cannot come apart when `end` changes.
  const steel = smooth([[tip, 2, 'c'], [tip + 12, 50], [tip + 14, 112], [tip + 6, 138], [tip - 12, 138], [tip - 13, 112], [tip - 10, 50]]);
  // The shank goes over the steel and the screw over both. The shank's dark line is kept inside
  // its shape, so its blur does not spill onto the steel.
  return ink.soft(steel, {
    fill: ink.linear(tip - 13, 0, tip + 14, 0, ['#f4f7ff', '#bcc7e8', '#7d8bc0']),
    edge: { colour: '#404c88', width: 7, blur: 2.2, opacity: .7 },
  }) + even([[tip - 2, 22], [tip - 5, 60], [tip - 5, 104]], 3, '#fff', { opacity: .95 }) +
    shape(shank, BRIGHT.red.base) + ink.inside(shank, outline(shank, BRIGHT.red.deep, 5, { opacity: .45, filter: ink.blur(2) })) +
    dot(tip + 1, 123, 8.4, '#b9760f') + dot(tip, 122, 6.6, '#ffcb45');
}

/** The loop for a finger, which both halves use. */
const bow = (ink: Ink): string => {
  const ring = ellipse(24.5, 80, 17, 39);
  // Two strokes on the same ellipse: the darker one is 14.6 wide and the lighter 10, which leaves
  // a rim of 2.3 on either side. The white arc is a gleam on the left.
  return outline(ring, BRIGHT.red.shade, 14.6) + outline(ring, BRIGHT.red.base, 10, { filter: ink.blur(1.2) }) +
    outline('M13 108Q5 84 11 60', '#fff', 2.6, { opacity: .55, filter: ink.blur(1) });
};

const glue = (ink: Ink): string =>
  solid(
    ink,
    smooth([[2, 16], [8, 6], [24, 2], [40, 4], [56, 9], [60, 17], [48, 26], [28, 28], [10, 25]]),
    { light: '#ffffff', base: '#fdfcff', shade: '#e3def3', deep: '#a99cc6' },
    { edgeWidth: 5 },
  );

single({
  _200: [glueBottle, [169.5, 386, 41, 87]],
  _184: (ink) => blade(ink, 44, 14),
  // Mirrors the half by x to 50 - x: the point moves from 33 to 17 and the end of the shank from
  // 12 to 38. The gradient and the gleam are mirrored with it.
  _185: (ink) => group(blade(ink, 33, 12), 'translate(50 0) scale(-1 1)'),
  _186: bow,
  _195: [stapler, [321, 421, 70, 45.7]],
  _193: [stapler, [323, 421, 67, 48.3]],
  Bitmap48: glue,
  Bitmap8: [glue, [0, 0, 62, 30]],
});
