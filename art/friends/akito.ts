/** Akito, the elephant. */
import { IRIS } from '../kit/eyes.ts';
import { HAIR } from '../kit/hair.ts';
import { faceFront, features, plate } from '../kit/heads.ts';
import { hand, shadow, skinPiece } from '../kit/limbs.ts';
import { SKIN } from '../kit/skin.ts';
import { ellipse, group, type Ink, lens, part, place, type Point, smooth, symmetric, taper } from '../kit/ink.ts';
import { armFront, fringe, hoodEye, hoodRing, ringPath, strands, torsoFront, torsoIn, trouser } from './costumes.ts';

export const GREY = { hi: '#dbe7f8', a: '#b0c5e4', b: '#8aa5cf', d: '#54709f' };
/** An elephant's trunk along these points, with its folds and the opening at its tip. */
export function elephantTrunk(ink: Ink, along: readonly Point[], folds: readonly number[], [x, y]: readonly [number, number], turn = 0) {
  const c = GREY;
  const d = taper(along, (t) => 44 - 23 * t, 44);
  const lines = folds
    .map(
      (at, i) =>
        `<path d="${
          taper(
            [[-22 + i * 1.6, at - 2], [0 - i * .2, at + 2.6], [22 - i * 1.8, at - 2]],
            lens(2.1),
            14,
          )
        }" fill="${c.d}" opacity=".42"/>`,
    )
    .join('');
  const tip = ink.soft(ellipse(0, 0, 12.4, 7), { fill: ink.linear(0, -7, 0, 7.6, [c.hi, c.a]), edge: c.d, ew: 3, eb: 1.2, eo: .45 }) +
    ink.soft(ellipse(0, -.6, 7.8, 3.8), {
      fill: ink.linear(0, -4.4, 0, 3.6, ['#7d93bb', '#a8bbdc']),
      edge: '#40598a',
      ew: 2.6,
      eb: 1,
      eo: .5,
    });
  return part(
    'trunk',
    `<path d="${d}" fill="#34507e" opacity=".3" transform="translate(0 4)" filter="${ink.blur(3.4)}"/>` +
      ink.soft(d, { fill: ink.linear(-22, 0, 24, 0, [c.b, c.a, c.hi, c.a, c.b]), edge: c.d, ew: 9, eb: 3.6, eo: .5 }, lines) +
      group(tip, place(x, y, turn)),
  );
}

export function akito(ink: Ink) {
  const sk = SKIN.gold;
  const h = HAIR.black;
  const c = GREY;
  const pk = { hi: '#ffe1e6', a: '#ffc1cd', b: '#f09db1', d: '#c96c86' };
  const earE = (p: string, s: number) =>
    part(
      'hood-ear-' + p,
      ink.soft(
        smooth([
          [-84, -128],
          [-106, -152],
          [-134, -150],
          [-152, -122],
          [-153, -84],
          [-140, -48],
          [-118, -24],
          [-100, -22],
          [-90, -40],
        ]),
        { fill: ink.oval(-120, -100, 48, 76, [c.hi, c.a, c.b]), edge: c.d, ew: 9, eb: 3.8, eo: .5 },
      ) +
        ink.soft(
          smooth([[-92, -118], [-110, -136], [-130, -132], [-141, -110], [-140, -80], [-129, -54], [-113, -38], [-100, -44]]),
          { fill: ink.oval(-118, -96, 34, 58, [pk.hi, pk.a, pk.b]), edge: pk.d, ew: 8, eb: 3.4, eo: .4 },
        ),
      place(0, 0, 0, -s, 1),
    );
  const outer: Point[] = [[0, -193], [48, -184], [86, -157], [106, -119], [112, -76], [109, -34], [93, 2], [60, 28], [0, 38]];
  const ring = ringPath(outer, hoodRing);
  const bangs = smooth([
    [-86, -66],
    [-88, -100],
    [-40, -136],
    [40, -136],
    [88, -100],
    [86, -66],
    [83, -46, 'c'],
    [78, -70],
    [70, -88],
    [60, -97, 'c'],
    [44, -92],
    [26, -94],
    [16, -100, 'c'],
    [4, -93],
    [-14, -93],
    [-26, -99, 'c'],
    [-40, -92],
    [-54, -93],
    [-62, -98, 'c'],
    [-72, -86],
    [-79, -68],
    [-83, -46, 'c'],
  ]);
  const partings = [[60, -97], [16, -100], [-26, -99], [-62, -98]].map(([x, y]): Point[] => [[x * .8, -134], [x * .94, -114], [x, y + 3]]);
  const shine = [[-44, -103], [-5, -104], [38, -103]].map(([x, y]): Point[] => [[x - 11, y - 2.6], [x, y], [x + 11, y - 2.4]]);
  const hair = fringe(ink, h, bangs, [-130, -50], strands(partings, 3.2, h.deep, .7), strands(shine, 3.6, h.gl, .55));
  // trunk: hangs from the hood's rim under the chin, tip curled up
  const trunk = elephantTrunk(
    ink,
    [[0, 20], [0, 50], [-2, 80], [1, 105], [14, 120], [30, 117], [37, 103]],
    [38, 50, 62, 74, 86, 97],
    [37.4, 100.4],
  );
  const shirt = symmetric(torsoFront.map((p): Point => [p[0] * 1.12, p[1]]));
  const torso = torsoIn(
    ink,
    c,
    shirt,
    ink.soft(
      symmetric([[0, 70], [22, 74], [33, 100], [31, 134], [16, 150], [0, 153]]),
      { fill: ink.linear(0, 70, 0, 152, ['#f3f8ff', '#dfeaf9']), edge: c.d, ew: 5, eb: 3, eo: .25 },
    ),
  );
  const leftArm = armFront(ink, c, -1, [40, 28]);
  const rightArm = armFront(ink, c, 1, [44, 34]);
  const leg = (p: string, s: number) => {
    const shoe = ink.soft(
      smooth([[-11, -7], [0, -5], [11, -7], [14, 3], [17, 12], [14, 19], [0, 21], [-14, 19.5], [-18, 12], [-14, 3]]),
      { fill: ink.oval(-1, 1, 20, 20, ['#ff9b7a', '#f2603f', '#cf3d24']), edge: '#8e2412', ew: 5, eb: 2, eo: .5 },
    ) +
      `<path d="${
        taper(
          [[-16.5, 15.5], [-8, 18.6], [0, 19.2], [8, 18.4], [16, 15]],
          () => 5.4,
          20,
        )
      }" fill="${ink.linear(0, 12, 0, 22, ['#ffffff', '#dfe4f0'])}"/><path d="${
        taper(
          [[-5, 2.4], [0, 3.6], [5, 2.4]],
          () => 2,
          10,
        )
      }" fill="#fff"/><path d="${
        taper(
          [[-5.4, 6.8], [0, 8], [5.4, 6.8]],
          () => 2,
          10,
        )
      }" fill="#fff"/><circle cx="-12" cy="9" r="2.3" fill="#ffd257"/><circle cx="12" cy="8.6" r="2.3" fill="#3fc0f0"/>`;
    return (
      skinPiece(ink, sk, 'shin-' + p, s * 21.5, 168, 0, 34, [12, 12, 11]) +
      part(
        'foot-' + p,
        ink.soft(
          smooth([[-11, -13], [0, -11], [11, -13], [12, 0], [0, 6], [-12, 0]]),
          { fill: '#fff', edge: '#9fb0cf', ew: 5, eb: 2, eo: .5 },
          `<path d="${taper([[-12, -8], [0, -6], [12, -8]], () => 2.2, 10)}" fill="#6fa8ee"/>`,
        ) + shoe,
        place(s * 22.5, 207, -s * 6),
      ) +
      trouser(ink, c, 'thigh-' + p, { at: [s * 21, 126], turn: -s * 1, long: 64, widths: [21, 17.5] })
    );
  };
  const head = part(
    'head',
    earE('left', -1) +
      earE('right', 1) +
      plate(ink, sk, symmetric(faceFront), bangs) +
      features(ink, sk, {
        ex: 34,
        ey: -47,
        by: -81,
        mouth: 'calm',
        mk: 1.05,
        browCol: '#2c2230',
        brow: { th: 3.8, w: 11 },
        eyes: { w: 18.5, hu: 19, hl: 17, ir: 16, iris: IRIS.dark, lash: '#1f1418', lashes: 0, thick: 3.6, tilt: 0 },
      }) +
      hair +
      part(
        'hood',
        ink.soft(
          ring,
          { fill: ink.linear(0, -192, 0, 30, [c.hi, c.a, c.b]), edge: c.d, ew: 9, eb: 3.8, eo: .5 },
          ink.glow(-24, -164, 50, 18, '#fff', .55),
        ) +
          hoodEye(-36, -149, 1) +
          hoodEye(36, -149, 1, -1) +
          [-1, 1].map((s) => ink.glow(s * 58, -138, 11, 7, '#ff9db0', .6)).join('') +
          `<path d="${taper([[-13, -139], [0, -135.5], [13, -139]], lens(2.2), 12)}" fill="${c.d}" opacity=".5"/><path d="${
            taper(
              [[-10, -132], [0, -129], [10, -132]],
              lens(2),
              12,
            )
          }" fill="${c.d}" opacity=".45"/>`,
      ),
  );
  return (
    shadow(ink, 0, 227, 86) +
    part(
      'akito',
      leg('left', -1) +
        leg('right', 1) +
        leftArm.upper +
        rightArm.upper +
        hand(ink, sk, 'hand-left', leftArm.joints.wx, leftArm.joints.wy + 1, 20, 1, .98) +
        hand(ink, sk, 'hand-right', rightArm.joints.wx, rightArm.joints.wy + 1, -26, -1, .98) +
        leftArm.fore +
        rightArm.fore +
        torso +
        trunk +
        group(head, 'rotate(-2 0 26)'),
    )
  );
}
