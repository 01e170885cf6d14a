/** Peacock feathers: the eye, the whole feather, and the fan that they make. */
import { type Point, radians, smooth, symmetric, taper } from '../../kit/curves.ts';
import { strand } from '../../kit/hair.ts';
import { group, type Ink, place } from '../../kit/ink.ts';
import { shape } from '../../kit/solid.ts';

/**
 * Builds peacock feathers from nested drops, closed outlines round 0,0 that are pointed upwards
 * and can be shifted by dy. The golden eye and the whole feather are each drawn through ink.once
 * under a fixed key, and only the group around them carries position, turn and size, so the
 * drawing inside must not depend on those arguments. A feather holds its woven eye near the tip;
 * the fan repeats the feather at a list of angles, and the card beneath is shaped separately round
 * the same foot.
 */
const drop = (wide: number, high: number, dy = 0): string => smooth([
  [0, -high + dy],
  [wide * .72, -high * .66 + dy],
  [wide, dy - high * .06],
  [wide * .74, high * .5 + dy],
  [0, high * .82 + dy],
  [-wide * .74, high * .5 + dy],
  [-wide, dy - high * .06],
  [-wide * .72, -high * .66 + dy],
]);

/** The golden eye of a feather, about 22 wide and 26 high, its stem end below. */
export const featherEye = (ink: Ink, x: number, y: number, turn = 0, size = 1): string =>
  group(
    ink.once(
      'feather-eye',
      () =>
        ink.soft(drop(11, 14), {
          fill: ink.linear(0, -14, 0, 12, ['#ffe27a', '#f3a92c', '#c97916']),
          edge: { colour: '#8e4f0c', width: 3.4, blur: 1.3, opacity: .45 },
        }) +
        shape(drop(8, 10, .8), ink.linear(0, -10, 0, 10, ['#63f0dc', '#17b9bd'])) +
        shape(drop(5.2, 6.6, 1.8), ink.linear(0, -6, 0, 8, ['#2b5fe0', '#1d1f78'])) +
        '<ellipse cx="-1.8" cy="-2" rx="1.7" ry="1.3" fill="#fff" opacity=".75"/>',
    ),
    place(x, y, turn, size),
  );

/** The eye that is woven into the feather itself, without gold. */
const wovenEye = (ink: Ink): string =>
  shape(drop(13, 16), ink.linear(0, -16, 0, 14, ['#c9f58a', '#4fd6a0']), .9) +
  shape(drop(9.4, 11.6, .8), ink.linear(0, -11, 0, 11, ['#52e6e0', '#1aa6c4'])) +
  shape(drop(6, 7.6, 2), ink.linear(0, -7, 0, 9, ['#4a55e0', '#2a2088']));

/**
 * Sets the height of the eye and the scale of blade and barbs. The blade itself reaches 20
 * further, to y -178.
 */
const LONG = 158;
/**
 * Half the width: the blade is broadest at .98 of it on either side, about 52 across.
 */
const WIDE = 26.5;

/** A whole feather with its quill's end at 0,0. */
export function feather(ink: Ink, degrees = 0, size = 1): string {
  return group(
    ink.once('feather', () => {
      const blade = smooth([
        [0, -LONG - 20],
        [WIDE * .62, -LONG - 8],
        [WIDE * .98, -LONG + 18],
        [WIDE * .72, -LONG * .62],
        [WIDE * .3, -LONG * .3],
        [2, -6],
        [-2, -6],
        [-WIDE * .3, -LONG * .3],
        [-WIDE * .72, -LONG * .62],
        [-WIDE * .98, -LONG + 18],
        [-WIDE * .62, -LONG - 8],
      ]);
      // Eleven pairs from y -38 up to about -164. The sine makes them reach about 17 at the
      // bottom, 26.6 halfway and 22.7 at the top, so they swell and shrink with the feather. Each
      // rises 21 from quill to tip.
      const barbs = Array.from({ length: 11 }, (_, i) => {
        const along = i / 10;
        const y = -LONG * (.24 + .8 * along);
        const reach = WIDE * (.42 + .6 * Math.sin(Math.PI * (.12 + along * .62)));
        return [-1, 1].map((side) =>
          strand([[0, y + 10], [side * reach * .55, y + 2], [side * reach, y - 11]], 2.2, i % 2 ? '#6ff0cf' : '#0b6e96', .42)
        ).join('');
      }).join('');
      // Quill and eye come after the blade, so that they cover the inner ends of the barbs.
      return ink.soft(blade, {
        fill: ink.linear(0, -LONG - 16, 0, 0, ['#2fd0a8', '#14a0a8', '#2a6fd0', '#3b3fb0']),
        edge: { colour: '#123a78', width: 7, blur: 2.6, opacity: .5 },
      }, barbs) +
        shape(taper([[0, 0], [.6, -LONG * .5], [0, -LONG + 6]], (along) => 3.2 - 1.8 * along), '#ffe6a6') +
        group(wovenEye(ink), place(0, -LONG + 5));
    }),
    place(0, 0, degrees, size, 1),
  );
}

/** Where the eyes of the fan sit, from its foot. */
const FEATHER_TURNS = [-80, -64, -48, -32, -16, 0, 16, 32, 48, 64, 80];
/**
 * Must agree with the place of the woven eye in feather, at -LONG + 5: both give 153.
 */
export const EYE_DISTANCE = LONG - 5;

/** The spread fan; its quills meet at 0,0. */
export function fan(ink: Ink): string {
  const back: Point[] = [[0, -152], [56, -136], [98, -100], [122, -56], [126, -20], [70, 0], [0, 8]];
  // Sorted in a copy, since sort changes its array. The order becomes -80, 80, -64, 64 and so on
  // to 0, so the middle feather is painted last and lies on top.
  const outermostFirst = [...FEATHER_TURNS].sort((one, other) => Math.abs(other) - Math.abs(one));
  return ink.soft(symmetric(back), {
    fill: ink.oval(0, 4, 165, 205, [[0, '#2b2f92'], [.6, '#2c58c4'], [1, '#3b8fe6']]),
    edge: { colour: '#1a1f6e', width: 12, blur: 5, opacity: .5 },
  }) +
    outermostFirst.map((degrees) => feather(ink, degrees)).join('') +
    ink.glow(0, -62, 104, 92, '#1c1560', .62);
}

/** The plain card to which the feathers are glued, around the same foot. */
export function fanBase(ink: Ink): string {
  const rim: Point[] = [];
  // Steps of 5 degrees from -90 to 90, with 0 straight up. Every fourth point is a notch at radius
  // 142; the three between lie at 151, 154 and 151, which gives nine bows of 20 degrees.
  for (let i = 0; i <= 36; i++) {
    const angle = radians(-90 + i * 5);
    const radius = i % 4 ? 154 - 3 * Math.abs((i % 4) - 2) : 142;
    rim.push([Math.sin(angle) * radius, -Math.cos(angle) * radius, i % 4 ? undefined : 'c']);
  }
  const outline = smooth([...rim, [70, 12], [0, 16], [-70, 12]]);
  // The angles -70 to 70 in steps of 20 are those of the eight inner notches, and the ribs end at
  // the same radius of 142. A change to the rim's rhythm needs the same change here.
  const ribs = Array.from({ length: 8 }, (_, i) => {
    const angle = radians(-70 + i * 20);
    return strand(
      [[0, 4], [Math.sin(angle) * 70, -Math.cos(angle) * 70], [Math.sin(angle) * 142, -Math.cos(angle) * 142]],
      4,
      '#20186e',
      .5,
    );
  }).join('');
  return ink.soft(outline, {
    fill: ink.oval(0, 0, 156, 156, [[0, '#3a2fa8'], [.7, '#4f5fe0'], [1, '#6f9bff']]),
    edge: { colour: '#20186e', width: 12, blur: 4.5, opacity: .5 },
  }, ribs + `<path d="${outline}" fill="none" stroke="#b9d8ff" stroke-width="4" opacity=".8"/>`);
}

/** A quill as long as its picture, which stands under a single feather eye. */
export const quill = (ink: Ink): string =>
  shape(taper([[5, 1], [4.6, 90], [5.4, 176]], (along) => 4 + 3.4 * along, 20), ink.linear(1, 0, 9, 0, ['#fff3cf', '#ffe0a0', '#d9a558']));
