/** What else the costume is made of, and the baskets for it. */
import { ellipse, type Point, smooth, symmetric } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { bothSides, type Cloth, group, type Ink, place } from '../../kit/ink.ts';
import { box, rounded } from '../../kit/outlines.ts';
import { BRIGHT, PAINT } from '../../kit/paints.ts';
import { even, outline, shape, solid, stroke } from '../../kit/solid.ts';
import { quill } from '../../pimsy/costume/feathers.ts';
import { button } from '../../pimsy/costume/jewels.ts';

function bluePaper(ink: Ink): string {
  const sheet = rounded([[204, 419], [328, 415], [342, 456], [200, 463]], 2);
  // Shares its two left corners with the sheet, so the pale band stays flush with that edge; move
  // them together.
  const sheen = shape(rounded([[204, 419], [262, 417], [214, 463], [200, 463]], 2), '#fff', .16, ink.blur(3));
  // Two of its corners lie at the sheet's lower right. It is added after the sheet is finished, so
  // the sheet's edge shading does not darken it.
  const dogEar = shape(rounded([[322, 457], [342, 456], [331, 442]], 1), '#a9d0ff');
  return solid(ink, sheet, BRIGHT.blue, { edgeWidth: 4 }, sheen) + dogEar;
}

/** The bodice as it hangs on the stand. */
function plainTop(ink: Ink): string {
  const trim = '#6fe0ff';
  // Only the right half is listed, from the middle of the neck to the middle of the hem. Both end
  // points have x 0, so the two halves meet without a gap.
  const bodice = symmetric([[0, 4], [10, 5], [16, -2], [24, 1], [25, 15], [26, 34], [31, 58], [24, 64], [0, 66]]);
  const fill = ink.linear(0, 0, 0, 66, ['#a468f5', '#6b45d8', '#3a46c8', '#2c35a8']);
  // The factors spread each fold downwards: the one at -18 starts at -14.4 and ends at -23.4, as
  // cloth does that widens towards the hem.
  const folds = [-18, -6, 6, 18].map((x) => stroke(ink, [[x * .8, 18], [x, 40], [x * 1.3, 66]], 5, '#1f1c7c', { opacity: .36, blur: 1.6 }));
  const piping = even([[-14, 0], [-8, 8], [0, 10.5], [8, 8], [14, 0]], 3.4, trim) +
    even([[-34, 58], [-16, 64], [0, 65], [16, 64], [34, 58]], 4.4, trim) +
    bothSides((side) => even([[side * 23, -1], [side * 21.5, 10], [side * 26, 18]], 3, trim, { opacity: .9 }));
  // The piping comes after the folds and the glow, or they would tint the trim.
  const inner = folds.join('') + ink.glow(-7, 22, 14, 18, '#d8b8ff', .55) + piping;
  const edge = { colour: '#1b1a66', width: 9, blur: 3.6, opacity: .5 };
  // The bodice is drawn around x 0 and only here brought to its place. Its middle, 673.2, is also
  // the middle of the box that cuts it out below, 638.5 + 69.4 / 2, so the two must move together.
  return group(ink.soft(bodice, { fill, edge }, inner), place(673.2, 254, 0, .93, .97));
}

/** White elastic on a spool. */
function elasticRoll(ink: Ink): string {
  const { red } = BRIGHT;
  const white: Cloth = { light: '#fff', base: '#fbf9ff', shade: '#d9d0ee', deep: '#6f60a8' };
  // The same ellipse twice, the lower one 3 down and in tones one step darker, gives the disc its
  // thickness.
  const disc = (y: number) =>
    solid(ink, ellipse(566, y + 3, 19, 6.6), { ...red, light: red.base, base: red.shade }) + solid(ink, ellipse(566, y, 19, 6.6), red);
  const looseEnd = smooth([[576, 437], [586, 442], [592, 440], [595, 444.6], [586, 448.4], [574, 443.6]], true, .34);
  const wound = rounded([[551, 418], [581, 418], [581, 437], [566, 442], [551, 437]], 5);
  // The middle of each turn hangs 4 lower than its ends, which makes the thread seem to run round
  // the spool.
  const turns = [423, 428, 433].map((y) => even([[549, y], [566, y + 4], [583, y]], 1.8, '#8f80c4', { opacity: .55, steps: 12 }));
  // Built from the bottom up: the upper disc has to cover the top of the winding, and the small
  // dark ellipse, the hole, has to lie on that disc.
  return disc(440) + solid(ink, looseEnd, white) + solid(ink, wound, white, { side: true }, turns.join('')) + disc(416) +
    shape(ellipse(566, 416, 5, 1.9), red.deep);
}

/** A length of the white elastic. */
const elastic = (points: readonly Point[]) => (): string =>
  even(points, 16, '#9d90c4', { steps: 40 }) + even(points, 12, '#fff', { steps: 40 }) +
  even(points, 1.4, '#b9aede', { opacity: .6, steps: 40 });

/**
 * A simpler outline of the bodice around the same x 0. It reaches 31 to each side and its box 36,
 * which leaves 5 for the blur.
 */
const shadowOfTop = (ink: Ink): string => shape(symmetric([[0, 6], [16, 0], [25, 15], [31, 58], [0, 66]]), '#2a2360', .3, ink.blur(2));

/**
 * Takes the size first and returns the drawing function, so one weave serves baskets of different
 * sizes.
 */
const basket = (width: number, height: number) => (ink: Ink): string => {
  const side = rounded([[3, 7], [width - 3, 7], [width - 10, height - 2, 9], [10, height - 2, 9]], 5);
  // Bricks 11 apart, odd rows shifted by half of that. Both counts are rounded up, and one more
  // brick is added, so that the weave reaches past the sides: 122 by 40 gives 4 rows of 13.
  // Starting at -8 keeps the left edge covered in shifted rows too, where the first brick begins
  // at -2.5.
  const rows = Array.from(
    { length: Math.ceil((height - 10) / 9) },
    (_, row) =>
      Array.from(
        { length: Math.ceil(width / 11) + 1 },
        (_, i) =>
          solid(ink, box(i * 11 + (row % 2) * 5.5 - 8, 9 + row * 9, 11.4, 8.6, 4), row % 2 ? PAINT.honey : PAINT.oak, { edgeFactor: .8 }),
      ).join(''),
  ).join('');
  // The weave and the blurred brown line go inside the side's shape. The rim follows, for it must
  // hide the uneven top of the weave.
  return solid(ink, side, PAINT.honey, { edgeWidth: 9 }, rows + outline(side, '#8a5430', 10, { opacity: .34, filter: ink.blur(4) })) +
    solid(ink, rounded([[0, 2], [width, 2], [width - 3, 12], [3, 12]], 5), PAINT.honey, { edgeWidth: 4 });
};

// Where an entry has two lists, the first is the part of the drawing to take and the second the
// size it gets: the spool's 58 by 54 becomes 116 by 108, twice as large.
single({
  _180_1: elastic([[38, 10], [34, 50], [48, 96], [44, 138], [32, 180], [44, 222]]),
  _190: elastic([[12, 66], [42, 68], [74, 54], [102, 34], [130, 26]]),
  _262: [elasticRoll, [541, 404, 58, 54], [116, 108]],
  Bitmap5copy3: [elasticRoll, [541, 404, 58, 54], [116, 108]],
  _261: [bluePaper, [198, 413, 146, 54], [292, 108]],
  _246: [plainTop, [638.5, 251, 69.4, 71.5]],
  Bitmap15: [shadowOfTop, [-36, -6, 72, 80], [72, 80]],
  Bitmap16: [basket(122, 40), null, [122, 40]],
  Bitmap17: [basket(80, 30), null, [80, 30]],
  serre: [button, [-4.8, -4.8, 9.6, 9.6], [56, 56]],
  // No clip shows these three.
  _189: [quill, [-15, 0, 41, 178]],
  _181_1: [button, [-4.8, -4.8, 9.6, 9.6], [28, 28]],
  Bitmap10: [button, [-4.8, -4.8, 9.6, 9.6], [28, 28]],
});
