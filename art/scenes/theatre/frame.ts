/** The theatre's frame, 800 x 480: clear wherever somebody can stand. */
import { type Point, short, smooth } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { type Ink, onBothSides, whole } from '../../kit/ink.ts';
import { box } from '../../kit/outlines.ts';
import { cast, even, outline, rect, shape } from '../../kit/solid.ts';
import { featherEye } from '../../pimsy/costume/feathers.ts';
import { gilded, GOLD } from '../shared/gold.ts';
import { VELVET } from './curtain.ts';

/**
 * Draws the front of the stage as one piece of markup: pillars, hanging velvet, a beam, a crest
 * and the lit front edge. Small functions each return a string, and frame joins them in painting
 * order, so that a later piece covers an earlier one. Pillar and tail are drawn for the left side
 * and doubled by onBothSides, while the swags are placed by explicit coordinates. The lamp
 * positions are exported because the boards of the jungle set use them too.
 */
const SHADOW = '#4a0a2a';
const VELVET_RIM = { edge: { colour: VELVET.deep, width: 9, blur: 4, opacity: .45 } };

/** The left one. */
function pillar(ink: Ink): string {
  const look = {
    fill: ink.linear(-8, 0, 29, 0, ['#f3c26a', '#ffefc0', '#ffe2a0', '#dd9a45']),
    edge: { colour: GOLD.deep, width: 7, blur: 3, opacity: .42 },
  };
  // Both grooves run from y 140 to 418, clear of the gilded ring that ends at 133 and of the base
  // that begins at 430.
  const flutes = [3, 13].map((x) => shape(box(x, 140, 4.5, 278, 2.2), GOLD.deep, .2));
  return ink.soft(box(-8, -4, 37, 460, 3), look, flutes.join('')) +
    gilded(ink, box(-10, 430, 43, 24, 6), { top: 430, bottom: 454 }) + gilded(ink, box(-10, 122, 41, 11, 5), { top: 122, bottom: 133 });
}

/** A hanging bow of velvet with a gold fringe. */
function swag(ink: Ink, left: number, right: number, depth: number): string {
  const middle = (left + right) / 2;
  // The upper corners lie at -12, above the picture, so the cloth seems to hang from out of sight.
  // The two curves meet at the middle, exactly at depth.
  const path = `M${left - 6} -12H${right + 6}Q${right - 4} ${depth * .74} ${middle} ${depth}Q${left + 4} ${depth * .74} ${left - 6} -12Z`;
  const fold = (share: number, colour: string, opacity: number) => {
    const [bend, lowest] = [short(depth * share * .8), short(depth * share)];
    const line = `M${left} -8Q${left + 10} ${bend} ${middle} ${lowest}Q${right - 10} ${bend} ${right} -8`;
    return outline(line, colour, 7, { opacity, filter: ink.blur(2.4) });
  };
  const folds = fold(.25, VELVET.light, .5) + fold(.5, VELVET.deep, .35) + fold(.75, VELVET.light, .5);
  // The gold goes under the velvet. A stroke is centred on its path, so half of each width stays
  // visible: 5 units of the dark gold, with 3 of the lighter one over it.
  return cast(ink, path, { dx: 0, blur: 3.4, opacity: .3, colour: SHADOW }) + outline(path, GOLD.shade, 10) + outline(path, GOLD.base, 6) +
    ink.soft(path, { fill: ink.linear(0, 0, 0, depth, [VELVET.shade, VELVET.base, VELVET.base]), ...VELVET_RIM }, folds);
}

/** The velvet that hangs down in the left corner. */
function tail(ink: Ink): string {
  const edge: Point[] = [[54, 20], [46, 58], [34, 88], [20, 108], [6, 116]];
  const path = smooth([[-10, -12, 'c'], [56, -12, 'c'], ...edge, [-10, 112, 'c']]);
  // Array.reverse works in place, so the edge is copied first. The fringe thus follows the cloth's
  // free edge upwards from the bottom left.
  const fringe: Point[] = [[-10, 112], ...[...edge].reverse(), [56, -14]];
  const fill = ink.linear(-10, 0, 56, 0, [VELVET.shade, VELVET.light, VELVET.base, VELVET.shade, VELVET.base, VELVET.light, VELVET.shade]);
  return cast(ink, path, { dy: 7, blur: 3.4, opacity: .35, colour: SHADOW }) + ink.soft(path, { fill, ...VELVET_RIM }) +
    even(fringe, 9, GOLD.shade) +
    even(fringe, 5.5, GOLD.base);
}

/** A peacock's eye on a shield. */
function crest(ink: Ink): string {
  const shield = smooth([[400, -6], [446, 0], [456, 20], [440, 40], [400, 56], [360, 40], [344, 20], [354, 0]]);
  const field = smooth([[400, 2], [434, 7], [442, 20], [430, 34], [400, 47], [370, 34], [358, 20], [366, 7]]);
  return gilded(ink, shield, { top: -6, bottom: 56 }) +
    ink.soft(field, {
      fill: ink.linear(0, 2, 0, 47, ['#b48aff', '#7a4be0', '#4f2bb4']),
      edge: { colour: '#2b1470', width: 6, blur: 2.6, opacity: .5 },
    }) +
    featherEye(ink, 400, 23, 0, 1.35);
}

/** A lamp behind a golden shell. */
const footlight = (ink: Ink, x: number): string =>
  ink.glow(x, 457, 36, 11, '#fff6b8', .95) +
  gilded(ink, `M${x - 19} 474Q${x - 21} 452 ${x} 451Q${x + 21} 452 ${x + 19} 474Z`, { top: 451, bottom: 474 }) +
  [-10, 0, 10].map((spread) => even([[x + spread * .3, 472], [x + spread * .7, 462], [x + spread, 455]], 2, GOLD.deep, { opacity: .3 }))
    .join('');

/**
 * Nine lamps from 64 to 736, spaced 84 apart, with the fifth at 400, the middle of the picture.
 */
export const FOOTLIGHTS = Array.from({ length: 9 }, (_, i) => 64 + i * 84);

function frontEdge(ink: Ink): string {
  const wood = {
    fill: ink.linear(0, 452, 0, 480, ['#ffe0b0', '#eab27a', '#c98a56']),
    edge: { colour: '#7d4520', width: 7, blur: 3, opacity: .45 },
  };
  return ink.soft(box(-10, 452, 820, 40, 3), wood) + rect(-10, 453, 820, 3, '#fff6e0', .8) +
    FOOTLIGHTS.map((x) => footlight(ink, x)).join('');
}

/**
 * The swags come in pairs that mirror about 400, such as 16 to 214 and 586 to 784. The inner two
 * overlap between 388 and 412, where the crest, painted later, covers their joint.
 */
export const frame = (ink: Ink): string =>
  whole(
    'frame',
    onBothSides(pillar(ink)),
    swag(ink, 16, 214, 50) + swag(ink, 586, 784, 50) + swag(ink, 188, 412, 58) + swag(ink, 388, 612, 58),
    onBothSides(tail(ink)),
    gilded(ink, box(-10, -8, 820, 16, 5), { top: -8, bottom: 8 }),
    crest(ink),
    frontEdge(ink),
  );

single({ s4bg1: frame });
