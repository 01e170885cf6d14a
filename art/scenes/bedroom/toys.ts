/** The bedroom's toys, only for show, and the star that is all over the room. */
import { type Cloth, ellipse, group, type Ink, place, type Point, smooth, whole } from '../../kit/ink.ts';
import { box, cast, even, PAINT, pool, solid, star } from '../../kit/solid.ts';

/** Round the origin. */
export const plumpStar = (radius: number): string => star(0, 0, radius, .46, 5, .2);

/** Moon and stars that hang from the ceiling. */
export function mobile(ink: Ink): string {
  const shade = '#6a4fa0';
  const thread = (x: number, end: number) => even([[x, 0], [x, end / 2], [x, end]], 2.4, '#fff', .85, 6);
  const crescent = smooth([[4, -17, 'c'], [-10, -13], [-17, 0], [-11, 13], [4, 17, 'c'], [-3, 8], [-5, 0], [-3, -8]], true, .34);
  const moon = cast(ink, crescent, 2, 4, 4, .16, shade) + solid(ink, crescent, PAINT.sun, { ew: 7 });
  const hangingStar = ([x, y]: Point, radius: number, paint: Cloth) =>
    thread(x, y) + group(cast(ink, plumpStar(radius), 1, 3, 3, .16, shade) + solid(ink, plumpStar(radius), paint), place(x, y));
  return whole(
    'mobile',
    thread(486, 35) + group(moon, place(483, 50, 8)),
    hangingStar([446, 34], 9, PAINT.rose),
    hangingStar([520, 32], 10, PAINT.mint),
    hangingStar([462, 92], 8, PAINT.sky),
    hangingStar([514, 84], 8, PAINT.sun),
  );
}

export function ringToy(ink: Ink): string {
  const ring = (y: number, radius: number, paint: Cloth) => solid(ink, box(34 - radius, y - 6, 2 * radius, 12, 6), paint);
  return whole(
    'ring-toy',
    pool(ink, 36, 466, 42, 8, .36),
    solid(ink, box(0, 456, 68, 9, 4.5), PAINT.honey),
    ring(449, 28, PAINT.sky),
    ring(437, 24, PAINT.mint),
    ring(425, 20, PAINT.sun),
    ring(413, 15, PAINT.rose),
    solid(ink, ellipse(34, 400, 8), PAINT.coral),
  );
}
