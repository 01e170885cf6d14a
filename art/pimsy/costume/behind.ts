/** Pimsy's costume turned away and from behind, for her dance. */
import { type Point, radians, smooth, symmetric, taper } from '../../kit/curves.ts';
import { gloss, lock, strand } from '../../kit/hair.ts';
import { type Ink, mirrored } from '../../kit/ink.ts';
import { dot, even, shape } from '../../kit/solid.ts';
import { hair, skin } from '../plain.ts';

/** The right half of her hair, from the crown down. It ends in round locks that curl towards her neck. */
const HAIR: readonly Point[] = [
  [0, -187],
  [44, -178],
  [81, -151],
  [101, -118],
  [108, -80],
  [109, -34],
  [108, 0],
  [102, 24],
  [86, 41, 'c'],
  [87, 28, 'c'],
  [76, 43],
  [57, 50, 'c'],
  [61, 37, 'c'],
  [48, 46],
  [28, 51, 'c'],
  [31, 40, 'c'],
  [17, 47],
  [0, 51, 'c'],
];

/** Her hair from behind; `aside` turns the crown a little towards the picture's left. */
export function hairBehind(ink: Ink, aside = 0): string {
  const outline = symmetric(HAIR);
  const crown: Point = [aside, -172];
  const lines = [-92, -66, -42, -20, 4, 26, 48, 70, 94]
    .map((x, i) =>
      strand(
        [crown, [x * .86 + aside * .4, -112], [x * 1.06, -30], [x * .9, 46]],
        i % 2 ? 4 : 5,
        i % 2 ? hair.gloss : hair.deep,
        i % 2 ? .35 : .5,
      )
    ).join('');
  const ring = [-80, -64, -47, -28, -8, 12, 32, 50, 66, 82]
    .map((x, i) => [x + aside * .5, -108 - Math.sqrt(1 - (x / 100) ** 2) * 14, i % 2 ? 30 : 22, i % 2 ? 1 : .7] as const);
  return lock(ink, hair, outline, { top: -186, bottom: 52, edgeWidth: 12, edgeBlur: 5, edgeOpacity: .55 }) +
    ink.inside(
      outline,
      ink.glow(aside, -112, 90, 34, hair.gloss, .34) + ink.blurred(lines, .8) + gloss(crown, ring, hair.gloss, 5.4),
    );
}

/** What is left to see of her cheek when she looks away. */
export const cheekAway = (ink: Ink): string =>
  ink.soft(
    smooth([
      [-40, -150],
      [30, -140],
      [60, -90],
      [60, -30],
      [20, 10],
      [-30, 22],
      [-70, 12],
      [-96, -14],
      [-106, -44],
      [-104, -80],
      [-90, -124],
    ]),
    {
      fill: ink.oval(-50, -60, 80, 90, [[0, skin.light], [.6, skin.base], [1, skin.shade]]),
      edge: { colour: skin.deep, width: 10, blur: 4, opacity: .35 },
    },
    ink.glow(-88, -18, 16, 13, skin.blush, .5),
  );

/** A shoe from behind, its ankle at 0,0. */
export const heel = (ink: Ink): string =>
  ink.soft(
    smooth([[-11, -5], [0, -3], [11, -5], [14, 6], [14.5, 15], [11, 20], [0, 21.5], [-11, 20], [-14.5, 15], [-14, 6]]),
    { fill: ink.oval(0, 2, 18, 22, ['#b78bff', '#7a4be0', '#5029b4']), edge: { colour: '#32157e', width: 6, blur: 2.4, opacity: .55 } },
    even([[-15, 16], [0, 19], [15, 16]], 4, '#ffd257', { opacity: .95, steps: 14 }) +
      even([[0, -4], [0, 12]], 2.4, '#58d6ff', { opacity: .9, steps: 6 }),
  );

/** A bare foot from behind, its ankle at 0,0: a round heel, and the toes just peeping out at the picture's left. */
export const bareHeel = (ink: Ink): string =>
  [
    smooth([[-8, 2], [6, 2], [13, 11], [10, 18], [-10, 19], [-17, 14]]),
    smooth([[-9, -12], [9, -12], [9.4, 2], [11.6, 13], [8, 21], [0, 23], [-8, 21], [-11.6, 13], [-9.4, 2]]),
  ].map((outline) =>
    ink.soft(outline, {
      fill: ink.oval(0, 8, 16, 20, [[0, skin.light], [.6, skin.base], [1, skin.shade]]),
      edge: { colour: skin.deep, width: 4, blur: 1.8, opacity: .45, drop: -1 },
    })
  ).join('') + ink.glow(0, 16, 8, 6, skin.blush, .35);

/** The clasp over the quills of the fan. */
export const clasp = (ink: Ink): string =>
  ink.soft(
    smooth([[-26, 4], [-14, -11], [0, -14], [14, -11], [26, 4], [16, 13], [0, 10], [-16, 13]]),
    { fill: ink.linear(0, -14, 0, 14, ['#b48aff', '#6b45d8']), edge: { colour: '#3f1f9e', width: 5, blur: 2, opacity: .55 } },
  ) +
  dot(0, -2, 5.6, ink.radial(-1.5, -4, 7, ['#fff3bd', '#ffc93f', '#c9811a']));

/** The big bow on her back, about 150 wide: golden, to be seen among the feathers. */
export function bow(ink: Ink): string {
  const lobe = smooth([[4, -6], [26, -34], [58, -44], [74, -24], [73, 4], [56, 20], [28, 14], [6, 8]]);
  const tail = smooth([[4, 6], [20, 24], [34, 56], [42, 84, 'c'], [24, 76], [10, 88, 'c'], [6, 50], [-4, 16]]);
  const cloth = {
    fill: ink.radial(44, -20, 62, ['#fff3bd', '#ffd454', '#f5a92c']),
    edge: { colour: '#b96d12', width: 12, blur: 5, opacity: .5 },
  };
  const half = ink.soft(
    tail,
    { ...cloth, fill: ink.linear(0, 0, 30, 86, ['#f5a92c', '#ffd454']) },
    even([[8, 14], [18, 44], [26, 74]], 3, '#b96d12', { opacity: .35, steps: 12 }),
  ) +
    ink.soft(
      lobe,
      cloth,
      [[[8, 0], [30, -10], [52, -14]], [[8, 4], [28, 6], [46, 6]]]
        .map((line) => strand(line.map(([x, y]): Point => [x, y]), 5, '#b96d12', .45)).join('') +
        `<path d="${lobe}" fill="none" stroke="#fffbe0" stroke-width="3" opacity=".6"/>`,
    );
  return mirrored(half) + half +
    ink.soft(smooth([[0, -15], [13, -10], [14, 8], [0, 14], [-14, 8], [-13, -10]]), {
      fill: ink.radial(-3, -5, 20, ['#d9c6ff', '#8a6bff', '#5b35c8']),
      edge: { colour: '#32157e', width: 7, blur: 2.6, opacity: .5 },
    });
}

/** Ribbons of light that whirl round her skirt, and leave her face free. */
export function whirl(): string {
  const turns = [[92, 176, 30, '#ffe27a'], [150, 144, 26, '#ff9fd0'], [200, 104, 20, '#58d6ff']] as const;
  const ribbons = turns.map(([y, wide, high, colour], i) => {
    const line = Array.from({ length: 13 }, (_, nth): Point => {
      const angle = radians(-20 + nth * 18.5);
      return [Math.cos(angle) * wide * (i % 2 ? -1 : 1), y + Math.sin(angle) * high + (nth - 6) * 2];
    });
    return shape(taper(line, (along) => 15 * Math.sin(Math.PI * along) ** .9 + .4, 40), colour, .62) +
      shape(taper(line.map(([x, at]): Point => [x, at - 2]), (along) => 4 * Math.sin(Math.PI * along) + .2, 40), '#fff', .85);
  }).join('');
  const star = (x: number, y: number, radius: number): string =>
    shape(
      `M${x} ${y - radius}Q${x} ${y} ${x + radius} ${y}Q${x} ${y} ${x} ${y + radius}` +
        `Q${x} ${y} ${x - radius} ${y}Q${x} ${y} ${x} ${y - radius}Z`,
      '#fffbe0',
    );
  return ribbons +
    [[-166, 150, 15], [170, 160, 12], [-128, 212, 11], [132, 216, 15], [-60, 128, 9], [72, 184, 9]]
      .map(([x, y, radius]) => star(x, y, radius)).join('');
}
