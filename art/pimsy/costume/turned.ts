/** Pimsy's costume turned to the picture's left, turned away and from behind, for her dance. */
import { group, type Ink, type Point, smooth, taper } from '../../kit/ink.ts';
import { gloss, HAIR, lock, strand } from '../../kit/hair.ts';
import { skinPiece } from '../../kit/limbs.ts';
import { SKIN } from '../../kit/skin.ts';
import { band } from './band.ts';

const hair = HAIR.chestnut;
const skin = SKIN.peach;

/** All her loose hair, in one mass from the crown to the shoulders; the face shows through it. */
export function looseHair(ink: Ink): string {
  const outline = smooth([
    [-20, -184.5],
    [18, -187],
    [62, -176],
    [96, -144],
    [109, -100],
    [114, -46],
    [115, 2],
    [110, 24],
    [104, 40, 'c'],
    [98, 30],
    [91, 45, 'c'],
    [86, 32],
    [77, 43, 'c'],
    [69, 29],
    [61, 34, 'c'],
    [64, 14],
    [67, -8],
    [66, -38],
    [62, -64],
    [56, -88],
    [46, -104, 'c'],
    [33, -95],
    [14, -94],
    [0, -102, 'c'],
    [-14, -94],
    [-34, -96],
    [-48, -104, 'c'],
    [-60, -97],
    [-76, -96],
    [-85, -90, 'c'],
    [-87, -62],
    [-87, -30],
    [-83, -8],
    [-81, 12],
    [-84, 33, 'c'],
    [-90, 24],
    [-94, 35, 'c'],
    [-97, 16],
    [-99, -16],
    [-97, -60],
    [-93, -104],
    [-79, -150],
    [-53, -175],
  ]);
  const crown: Point = [-20, -189];
  const partings = [[-85, -90], [-48, -104], [0, -102], [46, -104]]
    .map(([x, y]) => strand([crown, [(x! + 20) * .62 - 20, -150], [x!, y! + 3]], 4.4, hair.dark, .65)).join('') +
    strand([[-14, -186], [44, -170], [62, -110], [70, -40]], 4.6, hair.dark, .6);
  const falling = [[60, 72, 66], [70, 82, 78], [80, 94, 86], [88, 103, 98], [76, 89, 90]]
    .map(([a, b, c], i) => strand([[a! - 6, -120], [b!, -40], [c!, 44]], i % 2 ? 3 : 2.4, i % 2 ? hair.gl : hair.deep, .45)).join('') +
    strand([[-90, -96], [-97, -30], [-91, 24]], 2.4, hair.gl, .5) + strand([[-86, -80], [-94, -30], [-86, 20]], 2, hair.deep, .45);
  return lock(ink, hair, outline, { y0: -184, y1: 50, ew: 8, eb: 3, eo: .55 }) +
    ink.inside(
      outline,
      ink.glow(34, -150, 56, 30, hair.gl, .36) + ink.glow(-58, -146, 26, 24, hair.gl, .25) +
        `<g filter="${ink.blur(.7)}">${partings}${falling}</g>` +
        gloss(
          crown,
          [
            [-70, -143, 22, .8],
            [-60, -148, 30],
            [-49, -151, 22, .7],
            [-6, -152, 28],
            [5, -149, 22, .7],
            [16, -147, 32],
            [52, -151, 32],
            [57, -142, 24, .7],
            [62, -132, 30],
          ],
          hair.gl,
          5.2,
        ),
    );
}

/** The band as it sits on the turned head. */
export const sideBand = (ink: Ink): string => group(band(ink, -16), 'translate(6 0) rotate(5 0 -90) scale(.9 1)');

/** As slim as the dress from the front, with its middle toward where she looks. */
export function gown(ink: Ink): string {
  const outline = smooth([
    [-14, 29],
    [4, 30],
    [18, 26],
    [30, 31],
    [35, 48],
    [38, 76],
    [40, 108],
    [42, 138],
    [40, 160],
    [20, 166],
    [-8, 167],
    [-34, 164],
    [-44, 156],
    [-45, 136],
    [-42, 108],
    [-38, 76],
    [-37, 50],
    [-33, 32],
    [-24, 26],
  ]);
  const folds = [-32, -16, 6, 26].map((x) => strand([[x * .9 - 3, 56], [x * 1.05 - 3, 110], [x * 1.35 - 3, 172]], 8, '#1f1c7c', .35)).join(
    '',
  );
  return ink.soft(
    outline,
    { fill: ink.linear(0, 26, 0, 176, ['#9a5cf0', '#6b45d8', '#3a46c8', '#27309a']), edge: '#1b1a66', ew: 11, eb: 4.5, eo: .55 },
    `<g filter="${ink.blur(1.6)}">${folds}</g>` + ink.glow(-16, 60, 20, 26, '#c9a4ff', .4) +
      `<path d="${taper([[-34, 30], [-20, 32], [0, 33], [16, 31], [30, 30]], () => 3, 20)}" fill="#58d6ff" opacity=".9"/>`,
  );
}

/** The upper arm nearer to us, hanging from 0,0. */
export const nearArm = (ink: Ink): string => skinPiece(ink, skin, 'upper', 0, 0, 0, 36, [11, 11.6, 10.8]);

/** Her hair from behind; `aside` turns the crown a little towards the picture's left. */
export function hairBehind(ink: Ink, aside = 0): string {
  const ends: Point[] = [];
  for (let i = 0; i <= 12; i++) {
    const x = 98 - (i * 196) / 12;
    ends.push([x, 52 - (x / 98) ** 2 * 14 - (i % 2 ? 9 : 0), i % 2 ? undefined : 'c']);
  }
  const right: Point[] = [[0, -187], [44, -178], [81, -151], [101, -118], [108, -80], [110, -34], [109, 10]];
  const left = right.slice(1).reverse().map(([x, y]): Point => [-x, y]);
  const outline = smooth([...right, ...ends, ...left]);
  const crown: Point = [aside, -172];
  const lines = [-92, -66, -42, -20, 4, 26, 48, 70, 94]
    .map((x, i) =>
      strand([crown, [x * .86 + aside * .4, -112], [x * 1.02, -40], [x, 46]], i % 2 ? 4 : 5, i % 2 ? hair.gl : hair.deep, i % 2 ? .35 : .5)
    ).join('');
  const ring = [-80, -64, -47, -28, -8, 12, 32, 50, 66, 82]
    .map((x, i) => [x + aside * .5, -108 - Math.sqrt(1 - (x / 100) ** 2) * 14, i % 2 ? 30 : 22, i % 2 ? 1 : .7] as const);
  return lock(ink, hair, outline, { y0: -186, y1: 52, ew: 12, eb: 5, eo: .55 }) +
    ink.inside(
      outline,
      ink.glow(aside, -112, 90, 34, hair.gl, .34) + `<g filter="${ink.blur(.8)}">${lines}</g>` + gloss(crown, ring, hair.gl, 5.4),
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
    { fill: ink.oval(-50, -60, 80, 90, [[0, skin.hi], [.6, skin.base], [1, skin.sh]]), edge: skin.deep, ew: 10, eb: 4, eo: .35 },
    ink.glow(-88, -18, 16, 13, skin.blush, .5),
  );

/** A shoe from behind, its ankle at 0,0. */
export const heel = (ink: Ink): string =>
  ink.soft(
    smooth([[-11, -5], [0, -3], [11, -5], [14, 6], [14.5, 15], [11, 20], [0, 21.5], [-11, 20], [-14.5, 15], [-14, 6]]),
    { fill: ink.oval(0, 2, 18, 22, ['#b78bff', '#7a4be0', '#5029b4']), edge: '#32157e', ew: 6, eb: 2.4, eo: .55 },
    `<path d="${taper([[-15, 16], [0, 19], [15, 16]], () => 4, 14)}" fill="#ffd257" opacity=".95"/>` +
      `<path d="${taper([[0, -4], [0, 12]], () => 2.4, 6)}" fill="#58d6ff" opacity=".9"/>`,
  );

/** A bare foot from behind, its ankle at 0,0: a round heel, and the toes just peeping out at the picture's left. */
export const bareHeel = (ink: Ink): string =>
  [
    smooth([[-8, 2], [6, 2], [13, 11], [10, 18], [-10, 19], [-17, 14]]),
    smooth([[-9, -12], [9, -12], [9.4, 2], [11.6, 13], [8, 21], [0, 23], [-8, 21], [-11.6, 13], [-9.4, 2]]),
  ].map((outline) =>
    ink.soft(outline, {
      fill: ink.oval(0, 8, 16, 20, [[0, skin.hi], [.6, skin.base], [1, skin.sh]]),
      edge: skin.deep,
      ew: 4,
      eb: 1.8,
      eo: .45,
      dy: -1,
    })
  ).join('') + ink.glow(0, 16, 8, 6, skin.blush, .35);

/** The clasp over the quills of the fan. */
export const clasp = (ink: Ink): string =>
  ink.soft(
    smooth([[-26, 4], [-14, -11], [0, -14], [14, -11], [26, 4], [16, 13], [0, 10], [-16, 13]]),
    { fill: ink.linear(0, -14, 0, 14, ['#b48aff', '#6b45d8']), edge: '#3f1f9e', ew: 5, eb: 2, eo: .55 },
  ) +
  `<circle cy="-2" r="5.6" fill="${ink.radial(-1.5, -4, 7, ['#fff3bd', '#ffc93f', '#c9811a'])}"/>`;

/** The big bow on her back, about 150 wide: golden, to be seen among the feathers. */
export function bow(ink: Ink): string {
  const lobe = smooth([[4, -6], [26, -34], [58, -44], [74, -24], [73, 4], [56, 20], [28, 14], [6, 8]]);
  const tail = smooth([[4, 6], [20, 24], [34, 56], [42, 84, 'c'], [24, 76], [10, 88, 'c'], [6, 50], [-4, 16]]);
  const cloth = { fill: ink.radial(44, -20, 62, ['#fff3bd', '#ffd454', '#f5a92c']), edge: '#b96d12', ew: 12, eb: 5, eo: .5 };
  const half = ink.soft(
    tail,
    { ...cloth, fill: ink.linear(0, 0, 30, 86, ['#f5a92c', '#ffd454']) },
    `<path d="${taper([[8, 14], [18, 44], [26, 74]], () => 3, 12)}" fill="#b96d12" opacity=".35"/>`,
  ) +
    ink.soft(
      lobe,
      cloth,
      [[[8, 0], [30, -10], [52, -14]], [[8, 4], [28, 6], [46, 6]]]
        .map((line) => strand(line.map(([x, y]): Point => [x!, y!]), 5, '#b96d12', .45)).join('') +
        `<path d="${lobe}" fill="none" stroke="#fffbe0" stroke-width="3" opacity=".6"/>`,
    );
  return group(half, 'scale(-1 1)') + half +
    ink.soft(smooth([[0, -15], [13, -10], [14, 8], [0, 14], [-14, 8], [-13, -10]]), {
      fill: ink.radial(-3, -5, 20, ['#d9c6ff', '#8a6bff', '#5b35c8']),
      edge: '#32157e',
      ew: 7,
      eb: 2.6,
      eo: .5,
    });
}

/** Ribbons of light that whirl round her skirt, and leave her face free. */
export function whirl(): string {
  const turns = [[92, 176, 30, '#ffe27a'], [150, 144, 26, '#ff9fd0'], [200, 104, 20, '#58d6ff']] as const;
  const ribbons = turns.map(([y, wide, high, colour], i) => {
    const line = Array.from({ length: 13 }, (_, n): Point => {
      const a = (-20 + n * 18.5) * Math.PI / 180;
      return [Math.cos(a) * wide * (i % 2 ? -1 : 1), y + Math.sin(a) * high + (n - 6) * 2];
    });
    return `<path d="${taper(line, (t) => 15 * Math.sin(Math.PI * t) ** .9 + .4, 40)}" fill="${colour}" opacity=".62"/>` +
      `<path d="${
        taper(line.map(([x, at]): Point => [x, at - 2]), (t) => 4 * Math.sin(Math.PI * t) + .2, 40)
      }" fill="#fff" opacity=".85"/>`;
  }).join('');
  const star = (x: number, y: number, r: number): string =>
    `<path d="M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${
      y - r
    }Z" fill="#fffbe0"/>`;
  return ribbons +
    [[-166, 150, 15], [170, 160, 12], [-128, 212, 11], [132, 216, 15], [-60, 128, 9], [72, 184, 9]]
      .map(([x, y, r]) => star(x!, y!, r!)).join('');
}
