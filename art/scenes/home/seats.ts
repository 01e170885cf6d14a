/** The living room's sofa and pouf. */
import { ellipse, type Ink, smooth, whole } from '../../kit/ink.ts';
import { box, cast, PAINT, pool, rect, rounded, shape, solid, stroke } from '../../kit/solid.ts';
import { cushion } from '../shared/furnishings.ts';

export function sofa(ink: Ink) {
  const p = { hi: '#cdeee8', a: '#a0d8d2', b: '#76bcbb', d: '#2f7c85' };
  const back = rounded([[214, 292], [212, 224, 22], [390, 218, 40], [566, 224, 22], [564, 292]], 10);
  const seat = (x: number, w: number) =>
    cast(ink, rounded([[x + 4, 256], [x + w - 4, 256], [x + w, 278], [x, 278]], 9), 0, 4, 3, .28, '#1f5f6a') +
    solid(ink, rounded([[x + 4, 254], [x + w - 4, 254], [x + w, 277], [x, 277]], 9), { ...p, hi: '#def6f1' }, { ew: 9 });
  const arm = (x: number) =>
    cast(ink, rounded([[x, 300], [x, 246, 16], [x + 36, 246, 16], [x + 36, 300]], 7), 0, 0, 4, .2, '#1f5f6a') +
    solid(ink, rounded([[x, 303], [x, 244, 17], [x + 36, 244, 17], [x + 36, 303]], 8), p, { ew: 12 });
  const tuft = [290, 484]
    .map(
      (x) =>
        `<circle cx="${x}" cy="240" r="3" fill="${p.d}" opacity=".45"/>` +
        stroke(ink, [[x - 22, 233], [x, 240], [x + 22, 233]], 4, p.d, .2, 1.6),
    )
    .join('');
  // a knitted throw over the left arm
  const throwD = rounded([[196, 250, 12], [204, 240, 12], [232, 240, 12], [241, 252, 8], [241, 282], [196, 286]], 4);
  const thr = cast(ink, throwD, 1, 3, 3, .24, '#1f5f6a') +
    solid(
      ink,
      throwD,
      PAINT.cream,
      { ew: 8 },
      [252, 264, 276].map((y, i) => rect(190, y, 60, 5, ['#f9b3c4', '#fbc65c', '#f9b3c4'][i], .7)).join(''),
    ) +
    [198, 205, 212, 219, 226, 233, 239].map((x, i) => solid(ink, ellipse(x, 287 - i * .5, 2.6, 5), PAINT.cream)).join('');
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

export function pouf(ink: Ink) {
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
