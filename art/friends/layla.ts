/** Layla, the kangaroo. */
import { IRIS } from '../kit/eyes.ts';
import { HAIR, strand } from '../kit/hair.ts';
import { face34, features34, plate } from '../kit/heads.ts';
import { reach, shadow } from '../kit/limbs.ts';
import { SKIN } from '../kit/skin.ts';
import { ellipse, group, type Ink, lens, part, place, type Point, smooth, taper } from '../kit/ink.ts';
import { hoodEye, suit, torsoIn, torsoTurned } from './costumes.ts';

export function layla(ink: Ink) {
  const sk = SKIN.deep;
  const h = HAIR.curl;
  const c = { hi: '#ffd596', a: '#f3ae5c', b: '#dc8a38', d: '#9c5417' };
  const cr = { hi: '#fffaf0', a: '#fff0d8', b: '#f7d9ae', d: '#c98f52' };
  // curls: one soft mass, each ringlet told by a light curl and a breath of shade
  const puff = (P: readonly (readonly [x: number, y: number, r: number])[]) =>
    P.map((p) => `<circle cx="${p[0]}" cy="${p[1]}" r="${p[2]}" fill="${ink.linear(0, -120, 0, 60, [h.base, h.dark])}"/>`).join(
      '',
    ) +
    P.map((p, i) => {
      const [x, y, r] = p;
      const f = i % 2 ? 1 : -1;
      return `<path d="${
        taper(
          [
            [x + f * r * .5, y + r * .42],
            [x + f * r * .74, y - r * .1],
            [x + f * r * .3, y - r * .66],
            [x - f * r * .36, y - r * .56],
            [x - f * r * .52, y - r * .02],
            [x - f * r * .1, y + r * .22],
          ],
          (t) => r * .3 * Math.sin(Math.PI * (.08 + t * .86)),
          22,
        )
      }" fill="${h.hi}" opacity=".85"/><path d="${
        taper(
          [[x + f * r * .62, y - r * .3], [x + f * r * .26, y - r * .66], [x - f * r * .26, y - r * .6]],
          lens(r * .15),
          12,
        )
      }" fill="${h.gl}" opacity=".8"/>`;
    }).join('');
  const back = part(
    'hair-back',
    puff([
      [92, -22, 17],
      [78, -2, 18],
      [104, -4, 16],
      [62, 20, 16],
      [92, 16, 17],
      [110, 16, 13],
      [76, 34, 15],
      [100, 34, 13],
      [58, 40, 13],
      [88, 48, 12],
      [-62, 18, 15],
      [-80, 6, 13],
      [-72, 28, 14],
      [-88, 24, 11],
      [-54, 38, 13],
      [-78, 44, 11],
    ]),
  );
  const tail = part(
    'tail',
    ink.soft(
      taper([[26, 120], [56, 150], [72, 186], [92, 206], [116, 204]], (t) => 38 * (1 - t) ** .8 + 9, 30),
      { fill: ink.linear(20, 110, 110, 210, [c.a, c.b]), edge: c.d, ew: 10, eb: 4, eo: .5 },
    ),
  );
  const footK = (id: string, x: number, y: number) =>
    part(
      id,
      ink.soft(
        smooth([
          [-10, -8],
          [0, -11],
          [11, -7],
          [14, 4],
          [14, 14],
          [8, 19.6],
          [-12, 21],
          [-30, 20],
          [-36, 13],
          [-30, 6],
          [-16, 1],
        ]),
        { fill: ink.oval(-6, 2, 26, 20, [c.hi, c.a, c.b]), edge: c.d, ew: 6, eb: 2.4, eo: .5 },
        strand([[-33, 12], [-28, 13.6], [-24, 12]], 2.2, c.d, .6) +
          strand([[-31, 17], [-26, 17.6], [-22, 16]], 2.2, c.d, .5),
      ),
      place(x, y),
    );
  const leg = (p: string, x: number, y: number) =>
    suit(ink, c, 'thigh-' + p, { at: [x, 126], long: 40, widths: [22, 21, 17] }) +
    suit(ink, c, 'shin-' + p, { at: [x, 164], long: 41, widths: [16, 14.6, 12.6, 11.6], melt: true }) +
    footK('foot-' + p, x, y);
  const body = smooth(torsoTurned.map((p): Point => [p[0] * 1.08, p[1] * 1.01]));
  const belly = smooth([
    [-24, 52],
    [-6, 50],
    [8, 66],
    [15, 98],
    [10, 132],
    [-10, 148],
    [-36, 144],
    [-48, 118],
    [-46, 84],
    [-38, 62],
  ]);
  const pouch = smooth([
    [-47, 106, 'c'],
    [-30, 113],
    [-10, 113],
    [14, 104, 'c'],
    [14, 128],
    [2, 143],
    [-16, 148],
    [-36, 143],
    [-47, 128],
  ]);
  const torso =
    torsoIn(ink, c, body, ink.soft(belly, { fill: ink.linear(0, 50, 0, 150, [cr.hi, cr.a, cr.b]), edge: cr.d, ew: 6, eb: 3, eo: .35 })) +
    part(
      'pouch',
      `<path d="${pouch}" fill="${c.d}" opacity=".4" transform="translate(0 2.4)" filter="${ink.blur(2)}"/>` +
        ink.soft(pouch, { fill: ink.linear(0, 104, 0, 148, [c.hi, c.a]), edge: c.d, ew: 7, eb: 2.8, eo: .45 }) +
        `<path d="${taper([[-47, 106], [-30, 113], [-10, 113], [14, 104]], () => 4, 24)}" fill="#fff0d8"/>` +
        `<path d="${taper([[-43, 113], [-29, 119], [-10, 119], [11, 110]], () => 1.3, 24)}" fill="${c.d}" opacity=".45" />`,
    );
  const near = reach(21, 45, 18, 36, -10, 30);
  const far = reach(-29, 43, -40, 34, -48, 29);
  const paw = (id: string, x: number, y: number, r: number, s: number) =>
    part(
      id,
      ink.soft(
        smooth([[-8, -6], [0, -8], [8, -6], [12, 3], [11.6, 12], [6, 18], [-6, 18], [-11.6, 12], [-12, 3]]),
        { fill: ink.oval(-2, 3, 15, 16, [c.hi, c.a, c.b]), edge: c.d, ew: 5, eb: 2, eo: .5 },
        [-3.6, 3.6]
          .map((i) => strand([[i, 10], [i * 1.05, 14], [i * 1.1, 19]], 2, c.d, .65))
          .join(''),
      ) +
        ink.soft(ellipse(s * 9.6, 4, 4.4, 5.6), {
          fill: ink.radial(s * 9, 2, 7, [c.hi, c.a, c.b]),
          edge: c.d,
          ew: 3,
          eb: 1.2,
          eo: .45,
        }),
      place(x, y, r),
    );
  const arm = (
    p: string,
    x: number,
    y: number,
    a1: number,
    a2: number,
    L1: number,
    L2: number,
    J: ReturnType<typeof reach>,
    s: number,
    k: number,
  ) =>
    suit(ink, c, 'upper-arm-' + p, { at: [x, y], turn: -a1, long: L1, widths: [13 * k, 13.4 * k, 12 * k], melt: s < 0 }) +
    suit(ink, c, 'forearm-' + p, { at: [J.ex, J.ey], turn: -a2, long: L2, widths: [11.4 * k, 12.4 * k, 11 * k, 9.4 * k], melt: true }) +
    paw('hand-' + p, J.wx, J.wy + 1, -a2, s);
  // hood with long ears
  const rim: Point[] = [[-87, -98], [-54, -118], [-16, -124], [26, -122], [58, -110], [78, -88], [86, -58], [82, -26]];
  const hood = smooth([
    [-87, -98, 'c'],
    [-94, -122],
    [-82, -156],
    [-50, -181],
    [-10, -190],
    [36, -188],
    [76, -173],
    [103, -142],
    [112, -98],
    [109, -54],
    [99, -24],
    [82, -26, 'c'],
    ...rim.slice(1, -1).reverse(),
  ]);
  const earK = (id: string, x: number, y: number, r: number, k: number, sx: number) =>
    part(
      id,
      ink.soft(
        smooth([[-11, 8], [-17, -20], [-14, -50], [-2, -70], [10, -52], [16, -22], [12, 8]]),
        { fill: ink.linear(-16, 0, 16, 0, [c.a, c.hi, c.b]), edge: c.d, ew: 7, eb: 2.8, eo: .5 },
      ) +
        ink.soft(
          smooth([[-5, 2], [-9.6, -20], [-7.6, -44], [-2, -56], [5, -44], [8.6, -20], [6, 2]]),
          { fill: ink.linear(0, -56, 0, 2, ['#ffd9c9', '#f7a58c']), edge: '#c9694f', ew: 5, eb: 2, eo: .4 },
        ),
      place(x, y, r, k * sx, k),
    );
  const nose = part(
    'hood-nose',
    ink.soft(
      smooth([[-45, -140], [-32, -144], [-19, -140], [-17, -132], [-26, -124], [-32, -122], [-39, -124], [-47, -132]]),
      { fill: ink.linear(0, -144, 0, -122, ['#8a5a48', '#4c2a22']), edge: '#2c1410', ew: 4, eb: 1.6, eo: .5 },
      `<ellipse cx="-34" cy="-139" rx="6" ry="2.4" fill="#fff" opacity=".55"/>`,
    ),
  );
  const muzzle = ink.soft(
    smooth([[-64, -128], [-50, -146], [-30, -152], [-10, -146], [4, -130], [0, -112], [-30, -108], [-60, -110]]),
    { fill: ink.linear(0, -150, 0, -110, [cr.hi, cr.a]), edge: cr.d, ew: 5, eb: 2.4, eo: .4 },
  );
  const bangs = `<path d="${taper(rim.map((p): Point => [p[0] * .97, p[1] + 5]), () => 15, 30)}" fill="${h.base}"/>` +
    puff([
      [-84, -90, 11],
      [-88, -74, 8],
      [80, -64, 13],
      [84, -42, 12],
      [78, -22, 11],
      [84, -4, 10],
      [72, -84, 13],
      [-70, -101, 13],
      [59, -98, 14],
      [-50, -107, 14],
      [41, -106, 13],
      [-29, -108, 13],
      [-8, -110, 14],
      [17, -108, 14],
    ]);
  const head = part(
    'head',
    plate(
      ink,
      sk,
      smooth(face34),
      smooth([[-91, -96], [-50, -98], [0, -98], [50, -96], [76, -70], [80, -100], [20, -130], [-60, -130]]),
      { cx: -22, blushes: [[-70, -15, 17], [28, -14, 23]] },
    ) +
      features34(ink, sk, {
        eyes: { iris: IRIS.amber, lash: '#1d0f0c', lashes: 2 },
        browCol: '#2c1813',
        mouth: 'laugh',
        mk: .82,
      }) +
      part('hair-front', bangs) +
      earK('ear-far', -50, -170, -16, .92, -1) +
      earK('ear-near', 50, -172, 18, 1.05, 1) +
      part(
        'hood',
        ink.soft(
          hood,
          { fill: ink.linear(0, -190, 0, -30, [c.hi, c.a, c.b]), edge: c.d, ew: 11, eb: 4.6, eo: .5 },
          ink.glow(20, -166, 56, 20, '#fff2d6', .6) + muzzle,
        ) + `<path d="${taper(rim, (t) => 2 + 3.6 * Math.min(1, t * 8, (1 - t) * 8), 40)}" fill="#fff0d8"/>`,
      ) +
      hoodEye(-70, -150, .74) +
      hoodEye(16, -156, .94) +
      nose,
  );
  return (
    shadow(ink, 4, 226, 92) +
    part(
      'layla',
      back +
        tail +
        leg('far', -20, 205) +
        leg('near', 19, 208) +
        arm('far', -29, 43, -40, -48, 34, 29, far, 1, .95) +
        torso +
        arm('near', 21, 45, 18, -10, 36, 30, near, -1, 1) +
        group(head, 'rotate(2 0 26)'),
    )
  );
}
