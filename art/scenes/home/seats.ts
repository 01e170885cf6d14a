/** The living room's sofa and pouf. */
import { ellipse, type Point, smooth } from '../../kit/curves.ts';
import { type Cloth, faint, group, type Ink, place, whole } from '../../kit/ink.ts';
import { box, rounded } from '../../kit/outlines.ts';
import { PAINT } from '../../kit/paints.ts';
import { cast, dot, pool, rect, shape, solid, stroke } from '../../kit/solid.ts';
import type { Sized } from '../shared/furnishings.ts';

const COVER: Cloth = { light: '#cdeee8', base: '#a0d8d2', shade: '#76bcbb', deep: '#2f7c85' };
/** The colour of shadows on it. */
const SHADE = '#1f5f6a';

/** Plump at the corners, round the origin. */
function cushion(ink: Ink, { width, height, paint }: Sized, print = ''): string {
  // Half sizes, since the cushion is drawn round the origin and gets its place and tilt from
  // cushions.
  const [x, y] = [width / 2, height / 2];
  // The corners keep the full size and the middles of the sides are drawn in. At 44 by 40 the
  // corners stand at 22 and 20, the upper edge dips to 17.2, the lower to 18 and the sides to
  // 19.36.
  const path = smooth([[-x, -y], [0, -y * .86], [x, -y], [x * .88, 0], [x, y], [0, y * .9], [-x, y], [-x * .88, 0]], true, .3);
  return cast(ink, path, { dx: 1, dy: 3, blur: 3 }) + solid(ink, path, paint, {}, print);
}

function cushions(ink: Ink): string {
  // Tips and notches in turn make a five-pointed star round the origin, so it sits in the middle
  // of the cushion and tilts with it.
  const print = smooth([[0, -11], [3, -4], [11, -3], [5, 3], [7, 11], [0, 7], [-7, 11], [-5, 3], [-11, -3], [-3, -4]], true, .12);
  return group(cushion(ink, { width: 44, height: 40, paint: PAINT.sun }, shape(print, '#fff8dc', .9)), place(520, 238, 10)) +
    group(cushion(ink, { width: 40, height: 36, paint: PAINT.rose }), place(482, 244, -9));
}

/** Knitted, over the sofa's left arm. */
function blanket(ink: Ink): string {
  // It reaches from x 196 to 241, a little past both sides of the left arm, which runs from 200 to
  // 236, so that it seems to wrap round it.
  const path = rounded([[196, 250, 12], [204, 240, 12], [232, 240, 12], [241, 252, 8], [241, 282], [196, 286]], 4);
  const stripes = [PAINT.rose, PAINT.sun, PAINT.rose].map((wool, i) => rect(190, 252 + i * 12, 60, 5, wool.shade, .7));
  // Each tassel sits half a unit higher than the one before, from 287 to 284, because the
  // blanket's lower edge rises to the right.
  const tassels = [198, 205, 212, 219, 226, 233, 239].map((x, i) => solid(ink, ellipse(x, 287 - i * .5, 2.6, 5), PAINT.cream));
  return cast(ink, path, { dx: 1, dy: 3, blur: 3, opacity: .24, colour: SHADE }) +
    solid(ink, path, PAINT.cream, { edgeWidth: 8 }, stripes.join('')) + tassels.join('');
}

export function sofa(ink: Ink): string {
  const back = rounded([[214, 292], [212, 224, 22], [390, 218, 40], [566, 224, 22], [564, 292]], 10);
  const tufts = [290, 484].map((x) =>
    faint(dot(x, 240, 3, COVER.deep), .45) +
    stroke(ink, [[x - 22, 233], [x, 240], [x + 22, 233]], 4, COVER.deep, { opacity: .2, blur: 1.6 })
  );
  // It marks the split in the back at x 389, right above the place where the two seats meet.
  const seam = stroke(ink, [[389, 224], [388, 248], [389, 274]], 7, COVER.deep, { opacity: .34, blur: 2.2 });
  // The given x is the seat's left foot, and the seat is 156 wide there: 234 to 390 and 389 to
  // 545. The overlap of 1 leaves no gap between them.
  const seat = (x: number) =>
    cast(ink, rounded([[x + 4, 256], [x + 152, 256], [x + 156, 278], [x, 278]], 9), {
      dx: 0,
      dy: 4,
      blur: 3,
      opacity: .28,
      colour: SHADE,
    }) +
    solid(ink, rounded([[x + 4, 254], [x + 152, 254], [x + 156, 277], [x, 277]], 9), { ...COVER, light: '#def6f1' }, { edgeWidth: 9 });
  // Each arm is 36 wide. At 200 and 544 they reach just over the outer ends of the seats, so they
  // must be painted after them.
  const arm = (x: number) =>
    cast(ink, rounded([[x, 300], [x, 246, 16], [x + 36, 246, 16], [x + 36, 300]], 7), {
      dx: 0,
      dy: 0,
      blur: 4,
      opacity: .2,
      colour: SHADE,
    }) +
    solid(ink, rounded([[x, 303], [x, 244, 17], [x + 36, 244, 17], [x + 36, 303]], 8), COVER, { edgeWidth: 12 });
  // From back to front: floor shadow, feet, back, base, seats, arms. Blanket and cushions are last
  // since they lie on top of the rest.
  return whole(
    'sofa',
    pool(ink, 386, 306, 196, 13),
    ...[226, 554].map((x) => solid(ink, rounded([[x - 5, 298], [x + 5, 298], [x + 3, 310], [x - 3, 310]], 2), PAINT.oak)),
    cast(ink, back, { dx: 0, dy: -1, blur: 6, opacity: .16, colour: '#2f6a70' }),
    solid(ink, back, COVER, { edgeWidth: 18 }, tufts.join('') + seam),
    solid(ink, box(214, 270, 352, 34, 8), COVER, { edgeWidth: 10 }),
    seat(234),
    seat(389),
    arm(200),
    arm(544),
    blanket(ink),
    cushions(ink),
  );
}

export function pouf(ink: Ink): string {
  const upper: Point[] = [[692, 410], [700, 388], [748, 378], [798, 388], [808, 410]];
  // It carries on where the upper points end, at the right, and runs back to the left. Joined in
  // this order the two lists go once round the pouf; turning either one about would make the
  // outline cross itself.
  const lower: Point[] = [[804, 440], [786, 458], [748, 463], [710, 458], [696, 440]];
  // The seams spread from the button, are widest in the middle and draw in again below. The
  // outermost right one passes x 765, 801 and 789; the middle one is straight.
  const seams = [-2, -1, 0, 1, 2].map((nth) =>
    stroke(ink, [[750 + nth * 7.5, 384], [750 + nth * 25.52, 420], [750 + nth * 19.5, 462]], 5, '#c2607e', { opacity: .28, blur: 2 })
  );
  const sheen = shape(ellipse(750, 392, 50, 13), '#fff', .35, ink.blur(3));
  return whole(
    'pouf',
    pool(ink, 750, 458, 76, 14, { opacity: .36 }),
    solid(ink, smooth([...upper, ...lower]), PAINT.rose, { edgeWidth: 18 }, seams.join('') + sheen),
    solid(ink, ellipse(750, 386, 7, 3.6), PAINT.sun),
  );
}
