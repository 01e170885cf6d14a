/** Jas, the flamingo. */
import { IRIS } from '../kit/eyes.ts';
import { HAIR, lock, strand } from '../kit/hair.ts';
import { face34, features34, plate } from '../kit/heads.ts';
import { hand, reach, shadow } from '../kit/limbs.ts';
import { SKIN } from '../kit/skin.ts';
import { group, type Ink, part, place, type Point, smooth, taper } from '../kit/ink.ts';
import { fringe, hoodEye, plumage, quills, strands, suit } from './costumes.ts';

export function jas(ink: Ink) {
  const sk = SKIN.brown;
  const h = HAIR.black;
  const c = { hi: '#ffc4d2', a: '#ff93ad', b: '#f7638c', d: '#c73462' };
  const cor = { hi: '#ffb08f', a: '#ff8566', b: '#ea5c46', d: '#b93a2e' };
  // long hair behind head and body
  const hairBack = smooth([
    [-70, -90],
    [-20, -150],
    [60, -140],
    [100, -90],
    [106, -40],
    [104, 6],
    [98, 40],
    [86, 62],
    [66, 66],
    [40, 58],
    [-30, 54],
    [-52, 60],
    [-70, 52],
    [-78, 30],
    [-80, 0],
  ]);
  const back = part(
    'hair-back',
    lock(ink, h, hairBack, { y0: -60, y1: 66, ew: 12, eb: 5, eo: .6 }) +
      ink.inside(
        hairBack,
        [[92, -30, 94, 10, 84, 56], [78, -20, 80, 20, 70, 60], [60, 0, 62, 30, 56, 60], [-64, 10, -66, 30, -60, 52]]
          .map((a, i) => strand([[a[0], a[1]], [a[2], a[3]], [a[4], a[5]]], 4.4, i % 2 ? h.hi : h.gl, .4))
          .join(''),
      ),
  );
  // legs: thin coral stockings, webbed slippers
  const web = (id: string, x: number, y: number) => {
    const d = smooth([
      [-8, -6],
      [0, -9],
      [8, -6],
      [10, 3],
      [12, 11],
      [6, 16],
      [-2, 14.5],
      [-8, 18.5],
      [-15, 16],
      [-21, 17.5],
      [-27, 13],
      [-20, 6],
      [-11, 1],
    ]);
    return part(
      id,
      ink.soft(
        d,
        { fill: ink.oval(-4, 2, 20, 18, [cor.hi, cor.a, cor.b]), edge: cor.d, ew: 5, eb: 2, eo: .5 },
        strand([[-6, 2], [-12, 8], [-20, 13]], 2, cor.d, .4) +
          strand([[-2, 3], [-4, 9], [-8, 15]], 2, cor.d, .4),
      ),
      place(x, y, 0, 1.12),
    );
  };
  const leg = (p: string, x: number, y: number) =>
    suit(ink, cor, 'thigh-' + p, { at: [x, 126], long: 42, widths: [13, 11.4, 10] }) +
    suit(ink, cor, 'shin-' + p, { at: [x, 168], long: 40, widths: [9.6, 9.8, 8.6, 8.2], melt: true }) +
    web('foot-' + p, x, y);
  // body: a round feather gown with an upturned tail
  const tail = part(
    'tail',
    [[-108, 40, 15], [-96, 46, 16], [-84, 44, 16], [-70, 38, 15]]
      .map((a) => quills(ink, c, [[38, 124, a[0], a[1], a[2]]]))
      .join(''),
  );
  const body = smooth([
    [-14, 24],
    [8, 23],
    [25, 31],
    [35, 50],
    [44, 84],
    [57, 114],
    [56, 142],
    [36, 157],
    [2, 162],
    [-34, 158],
    [-60, 142],
    [-64, 112],
    [-52, 76],
    [-42, 46],
    [-30, 30],
  ]);
  const hem = [];
  for (let i = 0; i < 9; i++) {
    const t = i / 8;
    const x = -58 + t * 112;
    const y = 146 - Math.abs(t - .5) ** 2 * 34 + 8;
    hem.push([x, y, (.5 - t) * 26]);
  }
  const torso = part(
    'torso',
    hem.map((a) => quills(ink, c, [[a[0], a[1] - 14, a[2], 34, 24]])).join('') +
      ink.soft(
        body,
        { fill: ink.linear(0, 24, 0, 160, [c.hi, c.a, c.b]), edge: c.d, ew: 12, eb: 5, eo: .5 },
        plumage(ink, c, { area: [-72, 72, 142, 88], feather: [20, 21], opacity: .75, fade: [[0, 72], [0, 98]] }) +
          ink.glow(-16, 62, 26, 30, '#ffe3ea', .7),
      ),
  );
  const near = reach(20, 45, 16, 37, -4, 32);
  const far = reach(-28, 43, -36, 35, -44, 31);
  const cuff = (id: string, x: number, y: number, rot: number) =>
    part(id, [-9, -3, 3, 9].map((i) => quills(ink, c, [[i, -5, -i * 1.6, 15, 8.4]])).join(''), place(x, y, rot));
  const armFar = suit(ink, c, 'upper-arm-far', { at: [-28, 43], turn: 36, long: 35, widths: [12, 12.4, 11.2] }) +
    hand(ink, sk, 'hand-far', far.wx, far.wy + 1, 38, 1, .95) +
    part(
      'forearm-far',
      suit(ink, c, 'sleeve-far', { long: 27, widths: [10.8, 12, 11.4], melt: true }) + cuff('cuff-far', 0, 28, 0),
      place(far.ex, far.ey, 44),
    );
  const armNear = suit(ink, c, 'upper-arm-near', { at: [20, 45], turn: -16, long: 37, widths: [13, 13.4, 12] }) +
    hand(ink, sk, 'hand-near', near.wx, near.wy + 1, 0, -1, 1) +
    part(
      'forearm-near',
      suit(ink, c, 'sleeve-near', { long: 28, widths: [11.6, 12.8, 12], melt: true }) + cuff('cuff-near', 0, 29, 0),
      place(near.ex, near.ey, 4),
    );
  const boa = part(
    'collar',
    [[-45, 34, 44], [33, 36, -42], [-36, 41, 27], [22, 43, -24], [-23, 46, 12], [8, 47, -10], [-8, 48, 0]]
      .map((a) => quills(ink, { ...c, b: '#ff9db4', a: '#ffb9ca', hi: '#ffeaf0' }, [[a[0], a[1] - 17, a[2], 28, 23]]))
      .join(''),
  );
  // head: cap in the shape of a flamingo's head
  const rim: Point[] = [[-87, -100], [-52, -118], [-14, -123], [26, -121], [57, -110], [77, -89], [87, -62], [91, -36]];
  const cap = smooth([
    [-87, -100, 'c'],
    [-93, -124],
    [-80, -156],
    [-50, -180],
    [-10, -191],
    [34, -189],
    [74, -174],
    [101, -143],
    [111, -100],
    [109, -64],
    [102, -38],
    [91, -32, 'c'],
    ...rim.slice(1, -1).reverse(),
  ]);
  const bangs = smooth([
    [-91, -96],
    [-78, -126],
    [-20, -134],
    [50, -128],
    [82, -98],
    [86, -60],
    [84, -22],
    [78, 4, 'c'],
    [70, -20],
    [68, -52],
    [60, -80],
    [50, -92, 'c'],
    [40, -87],
    [24, -90],
    [14, -96, 'c'],
    [2, -90],
    [-14, -90],
    [-24, -96, 'c'],
    [-36, -91],
    [-50, -92],
    [-62, -98, 'c'],
    [-74, -88],
    [-86, -62, 'c'],
    [-91, -80],
  ]);
  const partings = [[14, -96], [-24, -96], [50, -92]].map(([x, y]): Point[] => [[x * .8, -128], [x * .95, -110], [x, y + 3]]);
  const shine = [[-40, -100], [-4, -99], [30, -99]].map(([x, y]): Point[] => [[x - 10, y - 4], [x, y - 1.5], [x + 10, y - 3]]);
  const hair = fringe(
    ink,
    h,
    bangs,
    [-130, 0],
    strands(partings, 3.4, h.deep, .7),
    strands(shine, 3.6, h.gl, .55) + strand([[74, -78], [79, -48], [78, -14]], 3.4, h.gl, .5),
  );
  const bill = part(
    'bill',
    ink.soft(
      smooth([[-50, -131], [-34, -138], [-18, -131], [-14, -117], [-20, -104], [-32, -93], [-42, -89], [-41, -99], [-48, -112]]),
      { fill: ink.linear(0, -138, 0, -90, ['#fff6ee', '#ffe2cf']), edge: '#d9937c', ew: 5, eb: 2, eo: .5 },
      `<path d="${
        smooth([
          [-60, -108],
          [-40, -112],
          [-8, -108],
          [-10, -84],
          [-60, -80],
        ])
      }" fill="${
        ink.linear(0, -112, 0, -90, ['#4a3550', '#2b1c30'])
      }"/><ellipse cx="-27" cy="-127" rx="6" ry="3" fill="#fff" opacity=".8"/>`,
    ),
  );
  const crest = part(
    'crest',
    [[-8, -182, 208, 30, 17], [26, -183, 152, 30, 17], [9, -184, 180, 38, 19]]
      .map((a) => quills(ink, c, [[a[0], a[1] + 6, a[2], a[3], a[4]]]))
      .join(''),
  );
  const capS = crest +
    part(
      'cap',
      ink.soft(
        cap,
        { fill: ink.linear(0, -192, 0, -60, [c.hi, c.a, c.b]), edge: c.d, ew: 11, eb: 4.4, eo: .5 },
        ink.glow(20, -164, 54, 20, '#fff0f3', .7) +
          plumage(ink, c, { area: [10, -160, 120, 130], feather: [17, 18], opacity: .6, fade: [[36, -140], [92, -96]] }),
      ) + `<path d="${taper(rim, () => 5, 40)}" fill="#ffe0e8"/>`,
    ) +
    hoodEye(-63, -141, .82) +
    hoodEye(12, -146, 1) +
    group(bill, 'translate(-32 -128) scale(1.22) translate(32 122)');
  const head = part(
    'head',
    plate(ink, sk, smooth(face34), bangs, { cx: -22, blushes: [[-70, -15, 17], [28, -14, 23]] }) +
      features34(ink, sk, { eyes: { iris: IRIS.dark, lash: '#1d1216', lashes: 3 }, browCol: '#2c2230', mouth: 'smile' }) +
      hair +
      capS,
  );
  return (
    shadow(ink, -2, 226, 80) +
    part(
      'jas',
      back + tail + leg('far', -18, 208) + leg('near', 16, 211) + armFar + torso + armNear + boa + group(head, 'rotate(2 0 26)'),
    )
  );
}
