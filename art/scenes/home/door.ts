/** The living room's front door, and Pimsy's things beside it. */
import { ellipse, type Point, smooth } from '../../kit/curves.ts';
import { type Cloth, type Ink, whole } from '../../kit/ink.ts';
import { box, rounded } from '../../kit/outlines.ts';
import { PAINT } from '../../kit/paints.ts';
import { cast, dot, pool, shape, solid, stroke } from '../../kit/solid.ts';
import { BRASS } from '../shared/furnishings.ts';

/**
 * The sunk panels bring their own colours, so a change here needs one in frontDoor's panel too.
 */
const DOOR: Cloth = { light: '#ffd9c8', base: '#ffc2aa', shade: '#f6a48d', deep: '#c46557' };
const OILSKIN: Cloth = { light: '#fff4cf', base: '#ffe09a', shade: '#f8ca74', deep: '#c4862f' };

function porthole(ink: Ink): string {
  const glass = {
    fill: ink.linear(0, 108, 0, 150, ['#c4e6ff', '#eef8ff', '#fff0c4']),
    edge: { colour: '#b98a7a', width: 7, blur: 2.6, opacity: .4, drop: 2 },
  };
  const glint = shape(rounded([[84, 140], [108, 104], [116, 104], [92, 146]], 2), '#fff', .5);
  // The cream disc is 7 wider in radius than the glass laid over it, and that ring is the
  // porthole's frame.
  return solid(ink, ellipse(103, 128, 28), PAINT.cream, { edgeWidth: 5 }) + ink.soft(ellipse(103, 128, 21), glass, glint);
}

/**
 * It lies over the foot of the door, so frontDoor paints it last.
 */
function mat(ink: Ink): string {
  const middle = shape(rounded([[66, 298], [140, 298], [146, 304], [60, 304]], 3), '#fff', .35);
  return pool(ink, 103, 302, 64, 9, { opacity: .22 }) +
    solid(ink, rounded([[60, 295], [146, 295], [156, 307], [50, 307]], 5), PAINT.teal, { edgeWidth: 4, edgeOpacity: .3 }, middle);
}

export function frontDoor(ink: Ink, floor: number): string {
  // The inset moves the sides and the top inwards and takes the same amount off the radius, so the
  // frame keeps its width round the curve. With 0 the sides stand at 46 and 160 with radius 58;
  // with 11 they stand at 57 and 149 with radius 47.
  const arch = (inset: number, foot: number) =>
    rounded([[46 + inset, foot], [46 + inset, 60 + inset, 58 - inset], [160 - inset, 60 + inset, 58 - inset], [160 - inset, foot]], 3);
  const panel = (y: number, height: number) => {
    // The shading runs in the picture's own heights, so each panel needs a gradient of its own:
    // 178 to 218 for the upper one, 230 to 274 for the lower.
    const fill = ink.linear(0, y, 0, y + height, ['#f6a08a', '#ffc2ac']);
    return ink.soft(box(70, y, 66, height, 9), { fill, edge: { colour: '#c9685a', width: 7, blur: 2.8, opacity: .34, drop: 2 } });
  };
  // From back to front. Only the arches follow the given floor; porthole, panels, knob and mat
  // stay where they are, so a floor far from 290 would pull the door apart. The feet go 1 and 2
  // below the floor line, and the mat covers most of that edge.
  return whole(
    'front-door',
    cast(ink, arch(0, floor), { dx: 3, dy: 3, blur: 6, opacity: .16 }),
    solid(ink, arch(0, floor + 2), PAINT.cream, { edgeWidth: 9 }),
    solid(ink, arch(11, floor + 1), DOOR, { edgeWidth: 14 }),
    porthole(ink),
    panel(178, 40),
    panel(230, 44),
    solid(ink, ellipse(142, 214, 6), BRASS),
    mat(ink),
  );
}

export function coatAndBoots(ink: Ink): string {
  const coat = smooth(
    [[190, 174, 'c'], [201, 178], [205, 200], [209, 228, 'c'], [190, 233], [171, 228, 'c'], [175, 200], [179, 178]],
    true,
    .3,
  );
  const seam = stroke(ink, [[190, 180], [190, 204], [190, 232]], 2.6, OILSKIN.deep, { opacity: .5, blur: .7 });
  const buttons = [194, 208, 222].map((y) => dot(195, y, 2.1, '#fff')).join('');
  const pocket = shape(box(176, 212, 9, 9, 2.4), OILSKIN.deep, .25);
  const hood = smooth([[190, 160], [200, 166], [202, 177], [190, 184], [178, 177], [180, 166]]);
  // Distances are counted outwards from the coat's middle at x 190, and the side, -1 or 1, mirrors
  // them: 21 becomes 169 or 211.
  const sleeve = (side: number) =>
    smooth([[9, 179], [15, 184], [21, 212], [13, 215], [9, 196]].map(([out, y]): Point => [190 + side * out, y]), true, .33);
  // The heel is straight at x + 5 and the toe reaches to x - 10. Both boots point left, so unlike
  // the sleeves they are shifted and not mirrored: 173 to 188 and 189 to 204.
  const boot = (x: number) =>
    rounded([[x - 5, 284], [x + 5, 284], [x + 5, 299], [x + 5, 307], [x - 10, 307], [x - 10, 300, 5], [x - 5, 298]], 3);
  // The sleeves come before the coat, which covers their inner edges, and the hood comes after it
  // to hide the collar. The oak peg is painted over the top of the hood, so the coat seems to hang
  // from it.
  return whole(
    'coat-and-boots',
    solid(ink, box(168, 152, 46, 8, 4), PAINT.honey),
    cast(ink, coat, { dx: 3, dy: 3, blur: 4, opacity: .16 }),
    ...[-1, 1].map((side) => solid(ink, sleeve(side), OILSKIN)),
    solid(ink, coat, OILSKIN, { edgeWidth: 8 }, seam + buttons + pocket),
    solid(ink, hood, OILSKIN),
    solid(ink, ellipse(190, 159, 3.8), PAINT.oak),
    pool(ink, 190, 308, 24, 5, { opacity: .26 }),
    ...[183, 199].map((x) => solid(ink, boot(x), OILSKIN, { edgeWidth: 4 })),
  );
}
