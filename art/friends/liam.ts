/** Liam, the hunter. */
import { IRIS } from '../kit/eyes.ts';
import { HAIR, lock, strand } from '../kit/hair.ts';
import { ear, faceFront, features, plate } from '../kit/heads.ts';
import { hand, reach, shadow, skinPiece } from '../kit/limbs.ts';
import { SKIN } from '../kit/skin.ts';
import { star } from '../kit/solid.ts';
import { flip, group, type Ink, lens, part, place, type Point, smooth, symmetric, taper } from '../kit/ink.ts';
import { fringe, strands, suit, trouser } from './costumes.ts';

export function liam(ink: Ink) {
  const sk = { ...SKIN.fair, base: '#ffdcc8', sh: '#f7b89c' };
  const h = HAIR.ginger;
  const hat = { hi: '#d9b47c', a: '#b98a50', b: '#946635', d: '#5e3b18' };
  const ve = { hi: '#8fbf6a', a: '#5f9444', b: '#41722f', d: '#26491c' };
  const sh = { hi: '#fffaf0', a: '#fbeed6', b: '#e9d2ac', d: '#b8965f' };
  const pa = { hi: '#b98a5e', a: '#8f6540', b: '#6c4829', d: '#432a14' };
  const bo = { hi: '#a8694a', a: '#7c4630', b: '#5a2f1f', d: '#341810' };
  const hairMass = smooth([
    [-80, -100],
    [80, -100],
    [100, -84],
    [103, -58],
    [97, -38],
    [93, -30, 'c'],
    [90, -48],
    [86, -62],
    [80, -76, 'c'],
    [70, -80],
    [58, -92, 'c'],
    [44, -82],
    [28, -84],
    [18, -92, 'c'],
    [4, -82],
    [-14, -82],
    [-24, -92, 'c'],
    [-40, -82],
    [-56, -84],
    [-66, -92, 'c'],
    [-74, -80],
    [-86, -62],
    [-90, -48],
    [-93, -30, 'c'],
    [-97, -38],
    [-103, -58],
    [-100, -84],
  ]);
  const back = part(
    'hair-back',
    lock(
      ink,
      h,
      symmetric([[0, -150], [80, -130], [103, -90], [106, -56], [99, -34], [84, -30], [0, -60]]),
      { ew: 10, eb: 4, eo: .5 },
    ),
  );
  const shine = [[-46, -92], [-4, -91], [38, -91], [-92, -62], [92, -62]].map((
    [x, y],
  ): Point[] => [[x - 9, y - 2.6], [x, y], [x + 9, y - 2.4]]);
  const hair = fringe(ink, h, hairMass, [-110, -30], '', strands(shine, 3.4, h.gl, .6));
  const crown = symmetric([[0, -188], [26, -196], [54, -190], [72, -166], [80, -130], [80, -108], [0, -98]]);
  const brim = smooth([
    [-132, -116],
    [-118, -131],
    [-82, -128],
    [-40, -120],
    [0, -117],
    [40, -120],
    [82, -128],
    [118, -131],
    [132, -116],
    [112, -98],
    [64, -86],
    [0, -81],
    [-64, -86],
    [-112, -98],
  ]);
  const bandP: Point[] = [[-80, -133], [-44, -125], [0, -122], [44, -125], [80, -133]];
  const feather = part(
    'hat-feather',
    ink.soft(
      smooth([[64, -122], [66, -146], [78, -170], [98, -186, 'c'], [102, -162], [94, -138], [80, -120]]),
      { fill: ink.linear(66, -120, 98, -186, ['#ffb14a', '#ff7a3d', '#e2483c']), edge: '#9c2a1e', ew: 5, eb: 2, eo: .5 },
      strand([[70, -124], [80, -150], [96, -180]], 2, '#fff1d0', .8),
    ),
  );
  const hatS = group(
    part(
      'hat',
      ink.soft(
        crown,
        { fill: ink.linear(0, -196, 0, -100, [hat.hi, hat.a, hat.b]), edge: hat.d, ew: 11, eb: 4.4, eo: .5 },
        ink.glow(-22, -172, 34, 16, '#fff0d2', .45) +
          `<path d="${
            taper(
              [[-22, -193], [-10, -176], [0, -170], [10, -176], [22, -193]],
              lens(6),
              18,
            )
          }" fill="${hat.d}" opacity=".35" filter="${ink.blur(1.6)}"/><path d="${taper(bandP, () => 15, 26)}" fill="${
            ink.linear(-80, 0, 80, 0, [ve.b, ve.a, ve.hi, ve.a, ve.b])
          }"/>`,
      ) +
        feather +
        `<path d="${brim}" fill="${hat.d}" opacity=".35" transform="translate(0 5)" filter="${ink.blur(3)}"/>` +
        ink.soft(
          brim,
          { fill: ink.linear(0, -130, 0, -82, [hat.hi, hat.a, hat.b]), edge: hat.d, ew: 7, eb: 3, eo: .5 },
          `<path d="${
            taper(
              [[-120, -114], [-64, -94], [0, -89], [64, -94], [120, -114]],
              lens(2),
              30,
            )
          }" fill="${hat.hi}" opacity=".8"/>`,
        ),
    ),
    'translate(0 -7)',
  );
  const freck = [[-62, -22], [-55, -17], [-68, -15], [-59, -10], [62, -22], [55, -17], [68, -15], [59, -10], [-7, -30], [7, -30]]
    .map((p) => `<circle cx="${p[0]}" cy="${p[1]}" r="1.8" fill="#d98355" opacity=".6"/>`)
    .join('');
  const head = part(
    'head',
    back +
      ear(ink, sk, 'ear-left', -95, -44, 1) +
      ear(ink, sk, 'ear-right', 95, -44, -1) +
      plate(ink, sk, symmetric(faceFront), hairMass, { inner: freck }) +
      features(ink, sk, {
        mouth: 'smile',
        browCol: '#b9531c',
        by: -80,
        brow: { th: 4, w: 12.5 },
        eyes: { iris: IRIS.hazel, lash: '#4a2417', lashes: 0, w: 21, hu: 21, hl: 19.5, ir: 17.4, thick: 4 },
      }) +
      hair +
      hatS,
  );
  // clothes
  const shirt = symmetric([[0, 26], [16, 24], [33, 32], [41, 52], [43, 84], [44, 112], [40, 128], [0, 132]]);
  const vestS = (s: number) => {
    const d = smooth(
      flip(
        [
          [13, 27, 'c'],
          [24, 27],
          [36, 33],
          [42, 50],
          [45, 84],
          [48, 118],
          [44, 130],
          [28, 133],
          [13, 131],
          [11, 100],
          [15, 66],
          [20, 46],
        ],
        s,
      ),
    );
    return part(
      s < 0 ? 'vest-left' : 'vest-right',
      ink.soft(d, { fill: ink.linear(0, 26, 0, 132, [ve.hi, ve.a, ve.b]), edge: ve.d, ew: 8, eb: 3, eo: .5 }) +
        ink.soft(
          smooth(flip([[18, 92], [38, 92], [40, 112], [30, 116], [18, 113]], s)),
          { fill: ink.linear(0, 90, 0, 116, [ve.hi, ve.a]), edge: ve.d, ew: 4, eb: 1.6, eo: .6 },
        ) +
        `<path d="${
          taper(
            [[17 * s, 94], [28 * s, 97.5], [39.6 * s, 94]],
            () => 3.6,
            12,
          )
        }" fill="${ve.b}"/><circle cx="${28 * s}" cy="99" r="2.2" fill="#ffd257"/>` +
        (s > 0
          ? ink.soft(
            star(30, 67, 8, .5, 5, .36, 'c'),
            { fill: ink.linear(0, 58, 0, 76, ['#fff0a8', '#ffc93f', '#e0932a']), edge: '#9a5c12', ew: 2.4, eb: 1, eo: .5 },
          )
          : `<path d="${
            taper(
              [[19 * s, 66], [28 * s, 68], [40 * s, 66]],
              () => 3,
              12,
            )
          }" fill="${ve.b}"/>`),
    );
  };
  const scarf = part(
    'scarf',
    ink.soft(
      smooth([[-24, 28], [0, 36], [24, 28], [28, 36], [12, 48], [0, 51], [-12, 48], [-28, 36]]),
      { fill: ink.linear(0, 28, 0, 52, ['#ff8a5c', '#e2483c']), edge: '#9c2a1e', ew: 5, eb: 2, eo: .5 },
    ) +
      ink.soft(
        smooth([[-4, 46], [4, 46], [11, 62], [2, 66, 'c'], [-8, 63]]),
        { fill: ink.linear(0, 46, 0, 66, ['#ff7a50', '#d83c32']), edge: '#9c2a1e', ew: 4, eb: 1.6, eo: .5 },
      ),
  );
  const torso = part(
    'torso',
    ink.soft(
      shirt,
      { fill: ink.linear(0, 24, 0, 132, [sh.hi, sh.a, sh.b]), edge: sh.d, ew: 8, eb: 3, eo: .5 },
      [66, 84, 102].map((y) => `<circle cy="${y}" r="2.4" fill="#b98a50"/>`).join(''),
    ),
  ) +
    vestS(-1) +
    vestS(1) +
    part(
      'belt',
      ink.soft(
        smooth([[-45, 124], [0, 129], [45, 124], [46, 134], [0, 139], [-46, 134]]),
        { fill: ink.linear(0, 124, 0, 138, [bo.hi, bo.b]), edge: bo.d, ew: 3, eb: 1.2, eo: .5 },
      ) +
        `<rect x="-7.5" y="125.6" width="15" height="12.6" rx="3.2" fill="${
          ink.linear(0, 126, 0, 138, ['#ffe27a', '#d9902c'])
        }"/><rect x="-3.8" y="129" width="7.6" height="5.8" rx="1.6" fill="${bo.b}"/>`,
    ) +
    scarf;
  const arm = (p: string, s: number, a1: number, a2: number) => {
    const joints = reach(s * 32, 43, s * a1, 36, s * a2, 32);
    return (
      part(
        'upper-arm-' + p,
        skinPiece(ink, sk, 'arm-' + p, 0, 0, 0, 36, [12, 12.4, 11]) +
          suit(ink, sh, 'sleeve-' + p, {
            long: 20,
            widths: [14, 15, 15],
            inner: `<path d="${taper([[-16, 30], [0, 33], [16, 30]], () => 5, 12)}" fill="${sh.b}"/>`,
          }),
        place(s * 32, 43, -s * a1),
      ) +
      skinPiece(ink, sk, 'forearm-' + p, joints.ex, joints.ey, -s * a2, 32, [10.6, 12, 10.4, 8], { melt: true }) +
      hand(ink, sk, 'hand-' + p, joints.wx, joints.wy + 1, -s * (a2 - 8), -s, .96)
    );
  };
  const leg = (p: string, s: number) =>
    skinPiece(ink, sk, 'shin-' + p, s * 22, 164, 0, 36, [13.6, 13.4, 12]) +
    part(
      'foot-' + p,
      ink.soft(
        smooth([
          [-12.5, -16],
          [0, -14],
          [12.5, -16],
          [14, -4],
          [16, 7],
          [19, 14],
          [15, 21],
          [0, 22.6],
          [-15, 21],
          [-19, 14],
          [-16, 7],
          [-14, -4],
        ]),
        { fill: ink.oval(-1, -2, 20, 26, [bo.hi, bo.a, bo.b]), edge: bo.d, ew: 6, eb: 2.4, eo: .5 },
        `<path d="${taper([[-19, 18], [0, 21], [19, 18]], () => 4.6, 14)}" fill="${bo.d}"/>`,
      ) +
        [-4, 1.6, 7]
          .map((y) => `<path d="${taper([[-5, y], [0, y + 1.4], [5, y]], () => 1.9, 8)}" fill="#ffe6b8"/>`)
          .join('') +
        ink.soft(
          smooth([[-13.4, -19], [0, -17], [13.4, -19], [14, -13], [0, -10.6], [-14, -13]]),
          { fill: '#fff3dc', edge: '#c9a76a', ew: 3, eb: 1.2, eo: .5 },
        ),
      place(s * 23, 205, -s * 6),
    ) +
    trouser(ink, pa, 'thigh-' + p, { at: [s * 21, 130], turn: -s * 2, long: 48, widths: [22, 20] });
  return (
    shadow(ink, 0, 227, 86) +
    part(
      'liam',
      leg('left', -1) + leg('right', 1) + arm('left', -1, 40, 28) + arm('right', 1, 46, 36) + torso + group(head, 'rotate(-2 0 26)'),
    )
  );
}
