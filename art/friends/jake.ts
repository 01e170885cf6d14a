/** Jake, the lion. */
import { IRIS } from '../kit/eyes.ts';
import { HAIR, lock, strand } from '../kit/hair.ts';
import { faceFront, features, plate } from '../kit/heads.ts';
import { shadow } from '../kit/limbs.ts';
import { SKIN } from '../kit/skin.ts';
import { type Cloth, group, type Ink, part, place, type Point, smooth, symmetric, taper } from '../kit/ink.ts';
import { armFront, bent, fringe, hoodEye, hoodRing, ringPath, strands, suit, torsoFront, torsoIn } from './costumes.ts';

export function lionParts(ink: Ink) {
  const c = { hi: '#ffe49a', a: '#fbc354', b: '#eb9d2c', d: '#b0660f' };
  const cr = { hi: '#fffaf0', a: '#fff0d2', b: '#f9dca8', d: '#cf9750' };
  const m = { hi: '#ff9f55', a: '#ea6a2a', b: '#c64a17', d: '#822a08' };
  const tuft = (a: number, r0: number, L: number, w: number, cx: number, cy: number, pal: Cloth, f = 1) => {
    const d = smooth(
      [
        [-w * .52, 6],
        [0, 10],
        [w * .52, 6],
        [w * .66, -L * .3],
        [w * .56, -L * .64],
        [w * .4, -L * .92],
        [w * .2, -L],
        [-w * .06, -L * .86],
        [-w * .42, -L * .6],
        [-w * .64, -L * .26],
      ].map((p): Point => [p[0] * f, p[1]]),
    );
    return group(
      ink.soft(
        d,
        { fill: ink.linear(0, 6, 0, -L, [pal.b, pal.a, pal.hi]), edge: pal.d, ew: w * .2, eb: w * .085, eo: .42 },
        strand([[-w * .3 * f, -L * .06], [-w * .2 * f, -L * .42], [w * .12 * f, -L * .78]], w * .08, pal.hi, .5) +
          strand([[w * .16 * f, -L * .02], [w * .24 * f, -L * .36], [w * .3 * f, -L * .7]], w * .06, pal.d, .22),
      ),
      place(cx + Math.sin(a) * r0, cy - Math.cos(a) * r0, (a * 180) / Math.PI),
    );
  };
  const ringT = (cnt: number, r0: number, L: number, w: number, pal: Cloth, off = 0, low = 0) => {
    let s = '';
    const A = [];
    for (let i = 0; i < cnt; i++) A.push(((i + off) / cnt) * 2 * Math.PI);
    A.sort((x, y) => Math.cos(x) - Math.cos(y));
    for (const a of A) {
      const down = Math.max(0, -Math.cos(a));
      s += tuft(a, r0 + down * 4, L * (1 + down * low), w * (1 + down * .12), 0, -74, pal, Math.sin(a) < 0 ? -1 : 1);
    }
    return s;
  };
  return { c, cr, m, tuft, ringT };
}

export function jake(ink: Ink) {
  const sk = SKIN.tan;
  const h = HAIR.brown;
  const { c, cr, m, ringT } = lionParts(ink);
  const outer: Point[] = [[0, -184], [44, -177], [80, -152], [99, -116], [104, -74], [101, -32], [86, 4], [54, 27], [0, 35]];
  const ring = ringPath(outer, hoodRing);
  const bangs = smooth([
    [-86, -66],
    [-88, -100],
    [-40, -136],
    [40, -136],
    [88, -100],
    [86, -66],
    [83, -50, 'c'],
    [78, -72],
    [68, -90, 'c'],
    [56, -92],
    [40, -101],
    [30, -110, 'c'],
    [22, -98],
    [2, -90],
    [-14, -94, 'c'],
    [-26, -88],
    [-44, -90],
    [-52, -97, 'c'],
    [-64, -88],
    [-77, -70],
    [-83, -50, 'c'],
  ]);
  const partings = [[68, -90, 30], [-14, -94, 24], [-52, -97, 10]].map((
    [x, y, from],
  ): Point[] => [[from, -134], [(x + from) / 2, -114], [x, y + 2]]);
  const shine = [[-2, -106, 18, -98], [44, -112, 60, -99], [-22, -106, -40, -97]].map(bent);
  const hair = fringe(ink, h, bangs, [-130, -50], strands(partings, 3.2, h.deep, .6), strands(shine, 3.6, h.gl, .6));
  const earL = (p: string, s: number) =>
    part(
      'hood-ear-' + p,
      ink.soft(
        smooth([[-22, 12], [-27, -10], [-16, -26], [4, -27], [20, -12], [20, 12]]),
        { fill: ink.oval(-4, -8, 26, 28, [c.hi, c.a, c.b]), edge: c.d, ew: 7, eb: 2.8, eo: .5 },
      ) +
        ink.soft(
          smooth([[-12, 10], [-15, -6], [-7, -15], [4, -15], [12, -5], [11, 10]]),
          { fill: ink.linear(0, -15, 0, 10, ['#ffd0a8', '#f29a64']), edge: '#b35a22', ew: 5, eb: 2, eo: .45 },
        ),
      place(s * 70, -164, s * 30, -s * 1.05, 1.05),
    );
  const body = symmetric(torsoFront.map((p): Point => [p[0] * 1.08, p[1]]));
  const tail = part(
    'tail',
    ink.soft(
      taper([[26, 140], [66, 154], [98, 140], [109, 106]], (t) => 13 - 4 * t, 24),
      { fill: ink.linear(26, 140, 109, 100, [c.b, c.a]), edge: c.d, ew: 5, eb: 2, eo: .5 },
    ) +
      lock(
        ink,
        { ...h, hi: m.hi, base: m.a, dark: m.b, deep: m.d },
        [[101, 112], [95, 94], [101, 76], [114, 60, 'c'], [123, 80], [125, 98], [117, 112]],
        { eo: .4 },
      ),
  );
  const torso = torsoIn(
    ink,
    c,
    body,
    ink.soft(
      symmetric([[0, 60], [22, 66], [34, 96], [32, 132], [17, 150], [0, 153]]),
      { fill: ink.linear(0, 60, 0, 152, [cr.hi, cr.a, cr.b]), edge: cr.d, ew: 6, eb: 3, eo: .35 },
    ),
  );
  const paw = (id: string, x: number, y: number, r: number) =>
    part(
      id,
      ink.soft(
        smooth([[-9, -6], [0, -8], [9, -6], [14, 4], [13.6, 13], [7, 19], [-7, 19], [-13.6, 13], [-14, 4]]),
        { fill: ink.oval(-2, 3, 17, 17, [c.hi, c.a, c.b]), edge: c.d, ew: 5, eb: 2, eo: .5 },
        [-4.4, 4.4]
          .map((i) => strand([[i, 10], [i * 1.05, 14.5], [i * 1.1, 20]], 2.2, c.d, .65))
          .join(''),
      ),
      place(x, y, r),
    );
  const leftArm = armFront(ink, c, -1, [40, 28], 32);
  const rightArm = armFront(ink, c, 1, [46, 40], 32);
  const leg = (p: string, s: number) =>
    suit(ink, c, 'thigh-' + p, { at: [s * 21, 126], turn: -s * 1, long: 40, widths: [21, 20, 17] }) +
    suit(ink, c, 'shin-' + p, { at: [s * 22, 164], turn: -s * 1, long: 40, widths: [16.4, 15.4, 14, 13.4], melt: true }) +
    part(
      'foot-' + p,
      ink.soft(
        smooth([[-12, -8], [0, -10], [12, -8], [16, 3], [19, 12], [15, 20], [0, 22], [-15, 20], [-19, 12], [-16, 3]]),
        { fill: ink.oval(-1, 2, 22, 22, [c.hi, c.a, c.b]), edge: c.d, ew: 6, eb: 2.4, eo: .5 },
        [-6, 6]
          .map((i) => strand([[i, 11], [i * 1.05, 16], [i * 1.1, 23]], 2.4, c.d, .65))
          .join(''),
      ),
      place(s * 23.5, 206, -s * 6),
    );
  const maneB = part(
    'mane',
    ringT(19, 92, 46, 33, { hi: m.a, a: m.b, b: '#a93c10', d: m.d }, 0, .55) + ringT(19, 84, 39, 32, m, .5, .5),
  );
  const head = part(
    'head',
    maneB +
      earL('left', -1) +
      earL('right', 1) +
      plate(ink, sk, symmetric(faceFront), bangs) +
      features(ink, sk, {
        mouth: 'laugh',
        mk: .92,
        by: -82,
        browCol: '#4c2817',
        brow: { th: 4, w: 12.5 },
        eyes: { iris: IRIS.green, lash: '#2e1a12', lashes: 0, w: 21.5, hu: 22, hl: 19.5, ir: 17.8, thick: 4 },
      }) +
      hair +
      part(
        'hood',
        ink.soft(
          ring,
          { fill: ink.linear(0, -186, 0, 30, [c.hi, c.a, c.b]), edge: c.d, ew: 8, eb: 3.4, eo: .5 },
          ink.glow(-24, -164, 46, 15, '#fff6d6', .6),
        ) +
          ink.soft(
            symmetric([[0, -152], [10, -151], [13, -145], [6, -138], [0, -136]]),
            { fill: ink.linear(0, -152, 0, -136, ['#9b5a3c', '#5a2c1a']), edge: '#35170b', ew: 3.4, eb: 1.3, eo: .5 },
            `<ellipse cx="-2" cy="-148" rx="5" ry="1.8" fill="#fff" opacity=".5"/>`,
          ) +
          hoodEye(-32, -153, .86) +
          hoodEye(32, -153, .86, -1) +
          [-1, 1]
            .map((s) => `<path d="${taper([[0, -136], [s * 5, -131.6], [s * 12, -134]], () => 2.2, 10)}" fill="#7a3f22"/>`)
            .join(''),
      ),
  );
  return (
    shadow(ink, 0, 227, 88) +
    part(
      'jake',
      group(tail, 'translate(9 2)') +
        leg('left', -1) +
        leg('right', 1) +
        leftArm.upper +
        rightArm.upper +
        leftArm.fore +
        rightArm.fore +
        paw('hand-left', leftArm.joints.wx, leftArm.joints.wy, 26) +
        paw('hand-right', rightArm.joints.wx, rightArm.joints.wy, -38) +
        torso +
        group(head, 'rotate(2 0 26)'),
    )
  );
}
