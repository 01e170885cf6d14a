/** What hangs on the craft room's wall. */
import { single } from '../../kit/cut.ts';
import { ellipse, group, type Ink, place, type Point, smooth, taper, whole } from '../../kit/ink.ts';
import { box, cast, even, PAINT, rounded, shape, solid } from '../../kit/solid.ts';

export function bunting(ink: Ink) {
  const at = (t: number): Point => [-6 + t * 602, 18 + 22 * 4 * t * (1 - t) + t * 6];
  const N = 13;
  const c = [PAINT.rose, PAINT.sun, PAINT.mint, PAINT.sky, PAINT.lilac];
  let s = '';
  for (let i = 0; i < N; i++) {
    const [x, y] = at((i + .5) / N);
    const d = rounded([[-14, 0], [14, 0], [0, 27, 4]], 2);
    s += group(cast(ink, d, 1, 3, 3, .14) + solid(ink, d, c[i % 5], { q: .8 }), place(x, y, (.5 - (i + .5) / N) * -14));
  }
  return whole('bunting', even(Array.from({ length: 13 }, (_, i) => at(i / 12)), 3, '#fff8ec'), s);
}

export function wallShelf(ink: Ink) {
  const br = (x: number) => solid(ink, rounded([[x, 204], [x + 9, 204], [x + 9, 222, 5], [x, 214, 3]], 2), PAINT.honey, { ew: 3 });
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

export function hoops(ink: Ink) {
  // embroidery on the wall
  const hoop = (x: number, y: number, r: number, c: string, inner: string) =>
    group(
      cast(ink, ellipse(0, 0, r), 1.5, 4, 4, .18) +
        solid(ink, ellipse(0, 0, r), PAINT.honey, { ew: 4 }) +
        ink.soft(ellipse(0, 0, r - 4.5), { fill: c, edge: '#a98d8d', ew: 5, eb: 2, eo: .28 }, inner) +
        solid(ink, box(-3.6, -r - 4, 7.2, 8, 2.4), PAINT.sun),
      place(x, y),
    );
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

function wallPicture(ink: Ink) {
  // a peacock feather in a frame
  const d = box(298, 87, 54, 81, 7);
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

single({ DFYRTY: [wallPicture, { x: 296.4, y: 85.5, scale: .512 }] });
