/** The bedroom's toys, only for show, and the star that is all over the room. */
import { ellipse, type Point, smooth } from '../../kit/curves.ts';
import { type Cloth, group, type Ink, place, whole } from '../../kit/ink.ts';
import { box, star } from '../../kit/outlines.ts';
import { PAINT } from '../../kit/paints.ts';
import { cast, even, pool, solid } from '../../kit/solid.ts';

/** Round the origin. */
export const plumpStar = (radius: number): string => star(0, 0, radius, { inner: .46, round: .2 });

/** Moon and stars that hang from the ceiling. */
export function mobile(ink: Ink): string {
  const shade = '#6a4fa0';
  const thread = (x: number, end: number) => even([[x, 0], [x, end / 2], [x, end]], 2.4, '#fff', { opacity: .85, steps: 6 });
  // Runs down the outer curve from tip to tip, then back up the inner one; the two 'c' points are
  // the sharp tips. At mid-height it reaches from -17 to -5, so the moon is 12 thick there.
  const crescent = smooth([[4, -17, 'c'], [-10, -13], [-17, 0], [-11, 13], [4, 17, 'c'], [-3, 8], [-5, 0], [-3, -8]], true, .34);
  const moon = cast(ink, crescent, { dy: 4, blur: 4, opacity: .16, colour: shade }) + solid(ink, crescent, PAINT.sun, { edgeWidth: 7 });
  // The thread runs down to the star's very middle, so it must be painted first for the star to
  // hide its end.
  const hangingStar = ([x, y]: Point, radius: number, paint: Cloth) =>
    thread(x, y) +
    group(
      cast(ink, plumpStar(radius), { dx: 1, dy: 3, blur: 3, opacity: .16, colour: shade }) + solid(ink, plumpStar(radius), paint),
      place(x, y),
    );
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
  // `y` is the middle of the ring, 34 the axis of the toy. Rings are 12 high and stand 12 apart,
  // so they touch: 449 covers 443 to 455, 437 covers 431 to 443. One more ring would need the same
  // step, and the ball moved up by it.
  const ring = (y: number, radius: number, paint: Cloth) => solid(ink, box(34 - radius, y - 6, 2 * radius, 12, 6), paint);
  return whole(
    'ring-toy',
    pool(ink, 36, 466, 42, 8, { opacity: .36 }),
    solid(ink, box(0, 456, 68, 9, 4.5), PAINT.honey),
    ring(449, 28, PAINT.sky),
    ring(437, 24, PAINT.mint),
    ring(425, 20, PAINT.sun),
    ring(413, 15, PAINT.rose),
    solid(ink, ellipse(34, 400, 8), PAINT.coral),
  );
}
