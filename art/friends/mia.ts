/** Mia, the eagle. */
import { IRIS } from '../kit/eyes.ts';
import { HAIR } from '../kit/hair.ts';
import { face34, features34, plate } from '../kit/heads.ts';
import { hand, reach, shadow } from '../kit/limbs.ts';
import { SKIN } from '../kit/skin.ts';
import { ellipse, group, type Ink, lens, part, place, type Point, smooth, taper } from '../kit/ink.ts';
import { bent, fringe, hoodEye, plumage, quills, strands, suit, torsoIn, torsoTurned } from './costumes.ts';

export function mia(ink: Ink) {
  const sk = SKIN.fair;
  const h = HAIR.blond;
  const br = { hi: '#b97c4e', a: '#8d5530', b: '#6a3b1f', d: '#3f200f' };
  const wh = { hi: '#ffffff', a: '#f7f4fb', b: '#dcd5ea', d: '#9f92bb' };
  const ye = { hi: '#fff0a0', a: '#ffcf3f', b: '#f3a01c', d: '#b76a0c' };
  const shoe = (id: string, x: number, y: number) => {
    const toe = (tx: number, ty: number, r: number) =>
      ink.soft(ellipse(tx, ty, r, r * .82), {
        fill: ink.radial(tx - 1, ty - 2, r * 1.3, [ye.hi, ye.a, ye.b]),
        edge: ye.d,
        ew: 3.4,
        eb: 1.3,
        eo: .5,
      }) +
      `<path d="${
        smooth([
          [tx - r * .9, ty - 1.6],
          [tx - r * .5, ty - 3.2],
          [tx - r * .36, ty + 1.8],
          [tx - r * 1.06, ty + 3.4],
        ])
      }" fill="#5b3a2a"/>`;
    return part(
      id,
      ink.soft(
        smooth([[-9, -7], [0, -10], [9, -7], [12, 3], [13, 13], [7, 19], [-8, 19], [-16, 15], [-15, 6]]),
        { fill: ink.oval(-2, 0, 20, 20, [ye.hi, ye.a, ye.b]), edge: ye.d, ew: 5, eb: 2, eo: .5 },
      ) +
        toe(-20, 10, 7) +
        toe(-13, 16.4, 7.4) +
        toe(-2, 18.4, 7),
      place(x, y, 0, 1.06),
    );
  };
  const leg = (p: string, x: number, y: number) =>
    suit(ink, br, 'thigh-' + p, { at: [x, 126], long: 42, widths: [19, 18, 15.5] }) +
    suit(ink, ye, 'shin-' + p, { at: [x, 164], long: 43, widths: [11, 11, 10, 9.6] }) +
    shoe('foot-' + p, x, y) +
    part('trouser-' + p, [-11, 11, 0].map((i) => quills(ink, br, [[i, -6, -i * 1.2, 25, 17]])).join(''), place(x, 163));
  const tail = part(
    'tail',
    [-62, -50, -38].map((a, i) => quills(ink, i === 1 ? wh : { ...wh, a: '#eee9f5' }, [[34, 122, a, 62, 22]])).join(''),
  );
  const body = smooth(torsoTurned.map((p): Point => [p[0] * 1.05, p[1]]));
  const torso = torsoIn(
    ink,
    br,
    body,
    plumage(ink, { ...br, hi: '#c48a5c' }, { area: [-70, 60, 130, 100], feather: [21, 22], opacity: .85, fade: [[0, 60], [0, 86]] }),
    .55,
  );
  const near = reach(20, 45, 20, 37, -6, 32);
  const far = reach(-29, 43, -40, 35, -46, 31);
  const flight = (feathers: readonly (readonly number[])[]) =>
    feathers.map(([x, y, turn, long]) => quills(ink, { ...br, hi: '#e0ac7a' }, [[x, y, turn, long, 18]])).join('');
  // wing: sleeve with long flight feathers along its outer side, the bare hand before them
  const wing = (id: string, o: number) =>
    part(
      id,
      flight(
        [[4, -10, 34, 34], [7, 0, 25, 38], [9, 10, 17, 40], [10, 20, 10, 38], [8, 28, 4, 30]].map((
          [x, y, turn, long],
        ) => [o * x, y, -o * turn, long]),
      ),
    );
  const armFar = part(
    'upper-arm-far',
    flight([[-6, 8, 26, 34], [-8, 20, 20, 36]]) + suit(ink, br, 'arm-far', { long: 35, widths: [12, 12.6, 11.4] }),
    place(-29, 43, 40),
  ) +
    group(wing('wing-far', -1), place(far.ex, far.ey, 46)) +
    hand(ink, sk, 'hand-far', far.wx, far.wy + 1, 40, 1, .95) +
    suit(ink, br, 'forearm-far', { at: [far.ex, far.ey], turn: 46, long: 27, widths: [10.8, 12.4, 11.4], melt: true });
  const armNear = group(wing('wing-near', 1), place(near.ex, near.ey, 6)) +
    part(
      'upper-arm-near',
      flight([[6, 8, -22, 34], [8, 20, -16, 36]]) + suit(ink, br, 'arm-near', { long: 37, widths: [13.2, 13.8, 12.4] }),
      place(20, 45, -20),
    ) +
    hand(ink, sk, 'hand-near', near.wx, near.wy + 1, 2, -1, 1) +
    suit(ink, br, 'forearm-near', { at: [near.ex, near.ey], turn: 6, long: 28, widths: [11.6, 13, 11.8], melt: true });
  const collar = part(
    'collar',
    [
      [-50, 32, 54],
      [42, 32, -50],
      [-44, 40, 40],
      [36, 41, -36],
      [-34, 46, 26],
      [24, 48, -22],
      [-21, 50, 13],
      [10, 51, -8],
      [-6, 52, 2],
    ]
      .map((a) => quills(ink, wh, [[a[0], a[1] - 20, a[2], 37, 28]]))
      .join(''),
  );
  // hood
  const rim: Point[] = [
    [-86, -96],
    [-56, -117],
    [-16, -123],
    [26, -121],
    [58, -109],
    [78, -86],
    [84, -54],
    [79, -22],
    [62, 3],
    [38, 17],
    [8, 24],
    [-26, 25.5],
    [-62, 13],
  ];
  const hood = smooth([
    [-86, -96, 'c'],
    [-94, -122],
    [-82, -156],
    [-50, -181],
    [-10, -191],
    [36, -189],
    [76, -174],
    [103, -142],
    [112, -98],
    [110, -54],
    [100, -14],
    [80, 15],
    [50, 32],
    [14, 38],
    [-24, 34],
    [-62, 13, 'c'],
    ...rim.slice(1, -1).reverse(),
  ]);
  const hoodBack = smooth([
    [-60, -150],
    [-93, -110],
    [-93, -60],
    [-94, -24],
    [-82, 4],
    [-58, 22],
    [-30, 32],
    [0, 30],
    [60, 20],
    [90, 0],
    [60, -120],
  ]);
  const crest = part(
    'crest',
    [[66, -164, 246, 44, 19], [58, -170, 222, 40, 18], [62, -166, 234, 50, 20]]
      .map((a) => quills(ink, wh, [[a[0], a[1], a[2], a[3], a[4]]]))
      .join(''),
  );
  const beak = part(
    'beak',
    ink.soft(
      smooth([
        [-50, -134],
        [-30, -143],
        [-12, -134],
        [-8, -119],
        [-16, -106],
        [-30, -101],
        [-37, -94],
        [-45, -81],
        [-53, -95],
        [-56, -115],
      ]),
      { fill: ink.linear(0, -142, 0, -86, [ye.hi, ye.a, ye.b]), edge: ye.d, ew: 5.4, eb: 2, eo: .55 },
      ink.glow(-34, -130, 10, 6, '#fff', .7) +
        `<path d="${taper([[-50, -104], [-38, -103], [-24, -108], [-9, -119]], lens(2.4), 16)}" fill="${ye.d}" opacity=".55"/>`,
    ) + `<ellipse cx="-24" cy="-124" rx="1.8" ry="2.6" fill="${ye.d}" opacity=".6" transform="rotate(20 -24 -124)"/>`,
    'translate(-4 -14) scale(.96 .92)',
  );
  const bangs = smooth([
    [-91, -94],
    [-80, -126],
    [-20, -136],
    [50, -130],
    [80, -100],
    [82, -74],
    [74, -52, 'c'],
    [70, -72],
    [60, -88],
    [48, -99, 'c'],
    [30, -93],
    [8, -97],
    [-8, -108],
    [-16, -118, 'c'],
    [-26, -102],
    [-44, -92],
    [-64, -92],
    [-74, -96, 'c'],
    [-82, -84],
    [-86, -66, 'c'],
    [-91, -80],
  ]);
  const partings: Point[][] = [
    [[-10, -126], [20, -110], [48, -98]],
    [[-20, -126], [-50, -112], [-74, -94]],
    [[-16, -126], [-16, -120], [-16, -114]],
  ];
  const shine = [[2, -112, 22, -102], [30, -114, 52, -102], [-30, -112, -50, -102]].map(bent);
  const hair = fringe(ink, h, bangs, [-130, -52], strands(partings, 3.2, h.deep, .5), strands(shine, 3.6, h.gl, .7));
  const head = part(
    'head',
    part('hood-back', ink.soft(hoodBack, { fill: '#e9e3f3', edge: wh.d, ew: 8, eb: 3.6, eo: .42 })) +
      plate(ink, sk, smooth(face34), bangs, { cx: -22, blushes: [[-70, -15, 17], [28, -14, 23]] }) +
      features34(ink, sk, { eyes: { iris: IRIS.blue, lash: '#4a2f22' }, browCol: '#c98a35', mouth: 'smile' }) +
      hair +
      crest +
      part(
        'hood',
        ink.soft(
          hood,
          { fill: ink.linear(0, -192, 0, 20, [wh.hi, wh.a, '#ebe5f4']), edge: wh.d, ew: 11, eb: 4.6, eo: .5 },
          plumage(
            ink,
            { ...wh, b: '#d9d0ea', a: '#f1edf8' },
            { area: [10, -170, 120, 210], feather: [19, 20], opacity: .85, fade: [[44, -132], [98, -100]] },
          ),
        ) + `<path d="${taper(rim, (t) => 2 + 4 * Math.min(1, t * 8, (1 - t) * 8), 40)}" fill="#fff"/>`,
      ) +
      hoodEye(-64, -142, .78) +
      hoodEye(14, -148, .98) +
      `<path d="${
        taper(
          [[-4, -160], [10, -160], [27, -153]],
          lens(5.4),
          14,
        )
      }" fill="${br.a}"/><path d="${taper([[-78, -150], [-66, -155], [-54, -154]], lens(4.6), 14)}" fill="${br.a}"/>` +
      beak,
  );
  return (
    shadow(ink, -2, 226, 80) +
    part(
      'mia',
      tail +
        leg('far', -19, 204) +
        leg('near', 17, 207) +
        armFar +
        torso +
        armNear +
        collar +
        group(head, 'rotate(2 0 26)'),
    )
  );
}
