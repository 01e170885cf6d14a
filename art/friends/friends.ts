// The friends in their costumes: girls in three-quarter view (turned to the picture's left), boys from the front.
import {
  type Point, type Cloth, short, smooth, flip, symmetric, ellipse, type Width, sides, taper, lens, Ink, part, group,
  place,
} from '../kit/ink.ts';
import { SKIN, HAIR, IRIS, type LimbLook, skinPiece, hand, reach, shadow, lock, strand } from '../kit/body.ts';
import { faceFront, face34, ear, plate, features, features34 } from '../kit/heads.ts';

/* ---------- shared costume pieces ---------- */
const cloth = (ink: Ink, c: Cloth, w: number) =>
  ink.linear(-w, 0, w, 0, [[0, c.b], [.28, c.a], [.5, c.hi], [.76, c.a], [1, c.b]]);
// sleeve or trouser piece in costume cloth
export const suit = (ink: Ink, c: Cloth, id: string, x: number, y: number, rot: number, L: number, w: readonly Width[], o: LimbLook = {}) =>
  skinPiece(ink, {}, id, x, y, rot, L, w, { fill: cloth(ink, c, Math.max(...w.flatMap(sides))), edge: c.d, eo: .42, ...o });
// plumage: staggered rows of small round feathers inside a shape, upper rows over lower ones
export function plumage(
  ink: Ink, [x0, y0, x1, y1]: readonly [number, number, number, number], w: number, hh: number, c: Cloth, o = .9, soft = 26,
  line?: readonly [number, number, number, number],
) {
  let s = '';
  // Rows are .62 of a feather apart, so each covers part of the next. For the flamingo's gown this
  // is 88 / 13.02 = 6.76, thus 7, and the loop down to 0 makes eight rows.
  const rows = Math.ceil((y1 - y0) / (hh * .62));
  // Counts down, so the top row is drawn last and lies over the ones below.
  for (let r = rows; r >= 0; r--)
    for (let i = -1; i <= (x1 - x0) / w + 1; i++) {
      // Odd rows move right by half a feather. Starting one feather early and ending beyond the
      // right side keeps that shift from leaving gaps at the edges.
      const x = x0 + i * w + ((r % 2) * w) / 2;
      const y = y0 + r * hh * .62;
      s += `<path d="M${short(-w * .56)} 0C${short(-w * .6)} ${short(hh * .7)} ${short(-w * .22)} ${short(hh)} 0 ${short(hh)}C${short(w * .22)} ${short(hh)} ${short(w * .6)} ${short(hh * .7)} ${short(w * .56)} 0Z" transform="translate(${short(x)} ${short(y)})" fill="${ink.linear(0, 0, 0, hh, [c.b, c.a, c.hi])}"/>`;
    }
  // With a line given, the feathers appear along it and soft plays no part, which is why such
  // calls can pass 0. Without one they fade in downward from the top of the area.
  return `<g opacity="${o}" mask="${line ? ink.melt(...line) : ink.fade(y0, y0 + soft)}">${s}</g>`;
}
// one soft feather from the origin downward
export const quill = (ink: Ink, x: number, y: number, rot: number, L: number, w: number, c: Cloth) => {
  // The root is at the origin and the tip at (0, L). The feather is widest, at w, a little before
  // the middle.
  const d = smooth([
    [-w * .28, -1], [w * .28, -1], [w * .5, L * .46], [w * .4, L * .82], [0, L], [-w * .4, L * .82],
    [-w * .5, L * .46],
  ]);
  // A dark copy 1.6 lower goes first and sets the feather off from its neighbours. Unturned it
  // points down, a positive turn swings the tip to the left, and 180 makes it stand up.
  return group(
    `<path d="${d}" fill="${c.d}" opacity=".28" transform="translate(0 1.6)"/>` +
      ink.soft(
        d,
        { fill: ink.linear(0, 0, 0, L, [[0, c.b], [.45, c.a], [1, c.hi]]), edge: c.d, ew: w * .2, eb: w * .08, eo: .28 },
        `<path d="${taper([[0, L * .3], [.3, L * .6], [0, L * .88]], lens(1.1))}" fill="${c.d}" opacity=".3"/>`,
      ),
    place(x, y, rot),
  );
};
/**
 * A whole outline, not a half: the turned body is uneven, from x -54 to 45. The eagle and the
 * kangaroo widen it to suit their costumes; the flamingo's gown has its own.
 */
export const torso34 = [
  [-14, 24], [8, 23], [25, 31], [34, 50], [40, 84], [45, 116], [41, 146], [20, 160], [-10, 163], [-38, 156],
  [-52, 134], [-54, 104], [-47, 72], [-41, 46], [-30, 30],
];
/**
 * The right half for the front view, which symmetric completes. The first and last point lie on
 * the axis.
 */
export const torsoF = [[0, 26], [16, 24], [33, 32], [41, 52], [47, 84], [52, 116], [50, 142], [32, 158], [0, 162]];
const softly = (ink: Ink, s: string, b: number) => `<g filter="${ink.blur(b)}">${s}</g>`;
// embroidered animal eye on a hood
const hoodEye = (x: number, y: number, k = 1, s = 1) =>
  group(
    `<ellipse rx="7" ry="8" fill="#2a1a26"/><circle cx="-2.2" cy="-3" r="2.5" fill="#fff"/><circle cx="2.4" cy="3" r="1.2" fill="#fff" opacity=".8"/>`,
    place(x, y, 0, k * s, k),
  );

/* ---------- Jas, the flamingo ---------- */
export function jas(ink: Ink) {
  const sk = SKIN.brown;
  const h = HAIR.black;
  // In each palette the tones go from light in hi over a and b to the darkest in d. Fills run
  // through the first three, edges and thin lines take d.
  const c = { hi: '#ffc4d2', a: '#ff93ad', b: '#f7638c', d: '#c73462' };
  const cor = { hi: '#ffb08f', a: '#ff8566', b: '#ea5c46', d: '#b93a2e' };
  // long hair behind head and body
  const hairBack = smooth([
    [-70, -90], [-20, -150], [60, -140], [100, -90], [106, -40], [104, 6], [98, 40], [86, 62], [66, 66], [40, 58],
    [-30, 54], [-52, 60], [-70, 52], [-78, 30], [-80, 0],
  ]);
  // The strands are clipped to the hair's outline, so their ends need not meet its edge. Odd and
  // even ones alternate between two tones.
  const back = part(
    'hair-back',
    lock(ink, h, hairBack, { y0: -60, y1: 66, ew: 12, eb: 5, eo: .6 }) +
      ink.inside(
        hairBack,
        [[92, -30, 94, 10, 84, 56], [78, -20, 80, 20, 70, 60], [60, 0, 62, 30, 56, 60], [-64, 10, -66, 30, -60, 52]]
          .map((a, i) =>
            strand([[a[0], a[1]], [a[2], a[3]], [a[4], a[5]]], 4.4, i % 2 ? h.hi : h.gl, .4),
          )
          .join(''),
      ),
  );
  // legs: thin coral stockings, webbed slippers
  const web = (id: string, x: number, y: number) => {
    // The toes point to the left, from x 12 at the heel to -27. Both feet use this same drawing
    // without mirroring, because the whole figure is turned that way.
    const d = smooth([
      [-8, -6], [0, -9], [8, -6], [10, 3], [12, 11], [6, 16], [-2, 14.5], [-8, 18.5], [-15, 16], [-21, 17.5],
      [-27, 13], [-20, 6], [-11, 1],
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
  // The thigh starts at 126 and is 42 long, so the shin begins at 168 and ends at 208. Changing
  // one length means moving the pieces below it. The near foot is put 3 lower than the far one.
  const leg = (p: string, x: number, y: number) =>
    suit(ink, cor, 'thigh-' + p, x, 126, 0, 42, [13, 11.4, 10]) +
    suit(ink, cor, 'shin-' + p, x, 168, 0, 40, [9.6, 9.8, 8.6, 8.2], { melt: true }) +
    web('foot-' + p, x, y);
  // body: a round feather gown with an upturned tail
  const tail = part(
    'tail',
    [[-108, 40, 15], [-96, 46, 16], [-84, 44, 16], [-70, 38, 15]]
      .map((a) => quill(ink, 38, 124, a[0], a[1], a[2], c))
      .join(''),
  );
  // Wider at the bottom than the common turned torso, to make the gown round.
  const body = smooth([
    [-14, 24], [8, 23], [25, 31], [35, 50], [44, 84], [57, 114], [56, 142], [36, 157], [2, 162], [-34, 158],
    [-60, 142], [-64, 112], [-52, 76], [-42, 46], [-30, 30],
  ]);
  const hem = [];
  for (let i = 0; i < 9; i++) {
    // Runs from 0 to 1 over the nine feathers. The first is at (-58, 145.5) and turned by 13, the
    // middle one at (-2, 154) and straight, the last at (54, 145.5) and turned by -13, so the hem
    // is curved and its feathers spread outward.
    const t = i / 8;
    const x = -58 + t * 112;
    const y = 146 - Math.abs(t - .5) ** 2 * 34 + 8;
    hem.push([x, y, (.5 - t) * 26]);
  }
  // The hem feathers start 14 higher than their points and come before the gown, which hides their
  // roots. The middle one goes from y 140 to 174, so about 12 of it show below the gown.
  const B = part(
    'torso',
    hem.map((a) => quill(ink, a[0], a[1] - 14, a[2], 34, 24, c)).join('') +
      ink.soft(
        body,
        { fill: ink.linear(0, 24, 0, 160, [c.hi, c.a, c.b]), edge: c.d, ew: 12, eb: 5, eo: .5 },
        plumage(ink, [-72, 72, 70, 160], 20, 21, c, .75) + ink.glow(-16, 62, 26, 30, '#ffe3ea', .7),
      ),
  );
  // Start, lengths and angles of each arm appear again in the sleeves below, the angles with the
  // opposite sign: 16 becomes -16 for the upper arm, -4 becomes 4 for the forearm. If just one
  // place is changed, the pieces come apart at the elbow.
  const A = reach(20, 45, 16, 37, -4, 32);
  const Z = reach(-28, 43, -36, 35, -44, 31);
  // Four feathers side by side, each turned away from the middle: the one at -9 by 14.4, the one
  // at 9 by -14.4.
  const cuff = (id: string, x: number, y: number, rot: number) =>
    part(id, [-9, -3, 3, 9].map((i) => quill(ink, i, -5, -i * 1.6, 15, 8.4, c)).join(''), place(x, y, rot));
  // The hand goes in before the forearm, so that sleeve and cuff lie over the wrist. Sleeve and
  // cuff are drawn from the origin and then turned together, so the cuff stays at the sleeve's
  // end.
  const armFar =
    suit(ink, c, 'upper-arm-far', -28, 43, 36, 35, [12, 12.4, 11.2]) +
    hand(ink, sk, 'hand-far', Z.wx, Z.wy + 1, 38, 1, .95) +
    part(
      'forearm-far',
      suit(ink, c, 'sleeve-far', 0, 0, 0, 27, [10.8, 12, 11.4], { melt: true }) + cuff('cuff-far', 0, 28, 0),
      place(Z.ex, Z.ey, 44),
    );
  // The same order as the far arm, but slightly wider sleeves, as this arm is closer to the
  // viewer.
  const armNear =
    suit(ink, c, 'upper-arm-near', 20, 45, -16, 37, [13, 13.4, 12]) +
    hand(ink, sk, 'hand-near', A.wx, A.wy + 1, 0, -1, 1) +
    part(
      'forearm-near',
      suit(ink, c, 'sleeve-near', 0, 0, 0, 28, [11.6, 12.8, 12], { melt: true }) + cuff('cuff-near', 0, 29, 0),
      place(A.ex, A.ey, 4),
    );
  // The feathers come in pairs from the shoulders inward and the middle one is last, on top. They
  // start 17 above their points. Three lighter tones replace those of the costume, while the dark
  // edge stays.
  const boa = part(
    'collar',
    [[-45, 34, 44], [33, 36, -42], [-36, 41, 27], [22, 43, -24], [-23, 46, 12], [8, 47, -10], [-8, 48, 0]]
      .map((a) => quill(ink, a[0], a[1] - 17, a[2], 28, 23, { ...c, b: '#ff9db4', a: '#ffb9ca', hi: '#ffeaf0' }))
      .join(''),
  );
  // head: cap in the shape of a flamingo's head
  const rim: Point[] = [[-87, -100], [-52, -118], [-14, -123], [26, -121], [57, -110], [77, -89], [87, -62], [91, -36]];
  // The lower edge reuses the inner points of rim in reverse, so that the pale band drawn along
  // rim lies on the cap's edge. The two ends of rim are left out because the corner points of the
  // cap take their place.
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
  // The lock on the right hangs down to y 4, so the shading of the hair below has to reach 0
  // instead of ending at the forehead.
  const bangs = smooth([
    [-91, -96], [-78, -126], [-20, -134], [50, -128], [82, -98], [86, -60], [84, -22], [78, 4, 'c'], [70, -20],
    [68, -52], [60, -80], [50, -92, 'c'], [40, -87], [24, -90], [14, -96, 'c'], [2, -90], [-14, -90], [-24, -96, 'c'],
    [-36, -91], [-50, -92], [-62, -98, 'c'], [-74, -88], [-86, -62, 'c'], [-91, -80],
  ]);
  // The three dark partings end 3 below the notches of bangs at x 14, -24 and 50, so these numbers
  // must move together. The clip removes what goes past the hair. Partings are blurred slightly,
  // the shine is not.
  const fringe = part(
    'hair-front',
    lock(ink, h, bangs, { y0: -130, y1: 0, ew: 7, eb: 2.6, eo: .5 }) +
      ink.inside(
        bangs,
        softly(
          ink,
          [[14, -96], [-24, -96], [50, -92]]
            .map((p) =>
              strand([[p[0] * .8, -128], [p[0] * .95, -110], [p[0], p[1] + 3]], 3.4, h.deep, .7),
            )
            .join(''),
          .5,
        ) +
          [[-40, -100], [-4, -99], [30, -99]]
            .map((p) =>
              strand([[p[0] - 10, p[1] - 4], [p[0], p[1] - 1.5], [p[0] + 10, p[1] - 3]], 3.6, h.gl, .55),
            )
            .join('') +
          strand([[74, -78], [79, -48], [78, -14]], 3.4, h.gl, .5),
      ),
  );
  // Drawn at its own size. When the cap is put together, it is enlarged by 1.22 about (-32, -122),
  // and that point is lifted to y -128.
  const bill = part(
    'bill',
    ink.soft(
      smooth([[-50, -131], [-34, -138], [-18, -131], [-14, -117], [-20, -104], [-32, -93], [-42, -89], [-41, -99], [-48, -112]]),
      { fill: ink.linear(0, -138, 0, -90, ['#fff6ee', '#ffe2cf']), edge: '#d9937c', ew: 5, eb: 2, eo: .5 },
      `<path d="${smooth([
        [-60, -108], [-40, -112], [-8, -108], [-10, -84], [-60, -80],
      ])}" fill="${ink.linear(0, -112, 0, -90, ['#4a3550', '#2b1c30'])}"/><ellipse cx="-27" cy="-127" rx="6" ry="3" fill="#fff" opacity=".8"/>`,
    ),
  );
  // Turns around 180 make the feathers stand up. The longest is last and lies over the outer two.
  const crest = part(
    'crest',
    [[-8, -182, 208, 30, 17], [26, -183, 152, 30, 17], [9, -184, 180, 38, 19]]
      .map((a) => quill(ink, a[0], a[1] + 6, a[2], a[3], a[4], c))
      .join(''),
  );
  // The crest is first, so the cap hides its roots. The cap's feathers melt in between (36, -140)
  // and (92, -96), which leaves the front smooth for the eyes and the bill. The far eye is smaller
  // than the near one, for the three-quarter view.
  const capS =
    crest +
    part(
      'cap',
      ink.soft(
        cap,
        { fill: ink.linear(0, -192, 0, -60, [c.hi, c.a, c.b]), edge: c.d, ew: 11, eb: 4.4, eo: .5 },
        ink.glow(20, -164, 54, 20, '#fff0f3', .7) +
          group(plumage(ink, [10, -160, 130, -30], 17, 18, c, .6, 0, [36, -140, 92, -96])),
      ) + `<path d="${taper(rim, () => 5, 40)}" fill="#ffe0e8"/>`,
    ) +
    hoodEye(-63, -141, .82) +
    hoodEye(12, -146, 1) +
    group(bill, 'translate(-32 -128) scale(1.22) translate(32 122)');
  // From back to front: the face, its features, the hair over the forehead, then the cap over the
  // top of the hair. The hair's outline goes to the plate too, so both must use the same bangs.
  const head = part(
    'head',
    plate(ink, sk, smooth(face34), bangs, { cx: -22, blushes: [[-70, -15, 17], [28, -14, 23]] }) +
      features34(ink, sk, { eyes: { iris: IRIS.dark, lash: '#1d1216', lashes: 3 }, browCol: '#2c2230', mouth: 'smile' }) +
      fringe +
      capS,
  );
  // The order is the depth: hair and tail behind, then legs and the far arm, the gown over their
  // upper ends, the near arm before it, and the boa over the shoulders. The head is last, so it
  // covers the boa, and is tilted by 2 about (0, 26).
  return (
    shadow(ink, -2, 226, 80) +
    part(
      'jas',
      back + tail + leg('far', -18, 208) + leg('near', 16, 211) + armFar + B + armNear + boa + group(head, 'rotate(2 0 26)'),
    )
  );
}

/* ---------- Mia, the eagle ---------- */
export function mia(ink: Ink) {
  const sk = SKIN.fair;
  const h = HAIR.blond;
  const br = { hi: '#b97c4e', a: '#8d5530', b: '#6a3b1f', d: '#3f200f' };
  const wh = { hi: '#ffffff', a: '#f7f4fb', b: '#dcd5ea', d: '#9f92bb' };
  const ye = { hi: '#fff0a0', a: '#ffcf3f', b: '#f3a01c', d: '#b76a0c' };
  const shoe = (id: string, x: number, y: number) => {
    // The claw is measured from the toe's size and sticks out to the left: a toe at (-20, 10) with
    // radius 7 has its claw's tip near (-27.4, 13.4).
    const toe = (tx: number, ty: number, r: number) =>
      ink.soft(ellipse(tx, ty, r, r * .82), {
        fill: ink.radial(tx - 1, ty - 2, r * 1.3, [ye.hi, ye.a, ye.b]),
        edge: ye.d,
        ew: 3.4,
        eb: 1.3,
        eo: .5,
      }) +
      `<path d="${smooth([
        [tx - r * .9, ty - 1.6], [tx - r * .5, ty - 3.2], [tx - r * .36, ty + 1.8], [tx - r * 1.06, ty + 3.4],
      ])}" fill="#5b3a2a"/>`;
    // The toes come after the foot and overlap it, and the later ones overlap those before them.
    // The origin is at the ankle, and the finished foot is enlarged by 1.06.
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
  // The thigh ends at 168 and the shin starts at 164, so they overlap by 4. The feathers are drawn
  // last, from about y 157 to 182, and hide the change from brown to yellow. Their middle one is
  // on top.
  const leg = (p: string, x: number, y: number) =>
    suit(ink, br, 'thigh-' + p, x, 126, 0, 42, [19, 18, 15.5]) +
    suit(ink, ye, 'shin-' + p, x, 164, 0, 43, [11, 11, 10, 9.6]) +
    shoe('foot-' + p, x, y) +
    part('trouser-' + p, [-11, 11, 0].map((i) => quill(ink, i, -6, -i * 1.2, 25, 17, br)).join(''), place(x, 163));
  // Negative turns swing the feathers to the right, behind the figure. The middle one keeps the
  // pure white palette and the others are slightly darker, so that they can be told apart.
  const tail = part(
    'tail',
    [-62, -50, -38].map((a, i) => quill(ink, 34, 122, a, 62, 22, i === 1 ? wh : { ...wh, a: '#eee9f5' })).join(''),
  );
  // Widened by 5 percent sideways; the height is unchanged.
  const body = smooth(torso34.map((p): Point => [p[0] * 1.05, p[1]]));
  const B = part(
    'torso',
    ink.soft(
      body,
      { fill: ink.linear(0, 24, 0, 162, [br.hi, br.a, br.b]), edge: br.d, ew: 12, eb: 5, eo: .55 },
      plumage(ink, [-70, 60, 60, 160], 21, 22, { ...br, hi: '#c48a5c' }, .85),
    ),
  );
  // N is the near arm and A the far one. The turns below repeat these angles with the opposite
  // sign, 20 as -20 and -46 as 46, and have to be changed with them.
  const N = reach(20, 45, 20, 37, -6, 32);
  const A = reach(-29, 43, -40, 35, -46, 31);
  // wing: sleeve with long flight feathers along its outer side, the bare hand before them
  const wing = (id: string, o: number) =>
    part(
      id,
      [[8, 34, 4, 30], [10, 26, 10, 38], [9, 16, 17, 40], [7, 6, 25, 38], [4, -4, 34, 34]]
        .reverse()
        .map((a) => quill(ink, o * a[0], a[1] - 6, -o * a[2], a[3], 18, { ...br, hi: '#e0ac7a' }))
        .join(''),
    );
  // The wing is given the elbow and the turn of the forearm, so its feathers follow that piece.
  // Then come the bare hand over the feathers and the sleeve over the wrist. The two extra
  // feathers belong to the upper arm and turn with it.
  const armFar =
    part(
      'upper-arm-far',
      group(
        [[-6, 8, 26, 34], [-8, 20, 20, 36]]
          .map((a) => quill(ink, a[0], a[1], a[2], a[3], 18, { ...br, hi: '#e0ac7a' }))
          .join('') + suit(ink, br, 'arm-far', 0, 0, 0, 35, [12, 12.6, 11.4]),
        place(-29, 43, 40),
      ),
    ) +
    group(wing('wing-far', -1), place(A.ex, A.ey, 46)) +
    hand(ink, sk, 'hand-far', A.wx, A.wy + 1, 40, 1, .95) +
    suit(ink, br, 'forearm-far', A.ex, A.ey, 46, 27, [10.8, 12.4, 11.4], { melt: true });
  // Unlike on the far side, the wing is first here, so the upper arm covers its roots at the
  // elbow.
  const armNear =
    group(wing('wing-near', 1), place(N.ex, N.ey, 6)) +
    part(
      'upper-arm-near',
      group(
        [[6, 8, -22, 34], [8, 20, -16, 36]]
          .map((a) => quill(ink, a[0], a[1], a[2], a[3], 18, { ...br, hi: '#e0ac7a' }))
          .join('') + suit(ink, br, 'arm-near', 0, 0, 0, 37, [13.2, 13.8, 12.4]),
        place(20, 45, -20),
      ),
    ) +
    hand(ink, sk, 'hand-near', N.wx, N.wy + 1, 2, -1, 1) +
    suit(ink, br, 'forearm-near', N.ex, N.ey, 6, 28, [11.6, 13, 11.8], { melt: true });
  // Nine feathers in order from the shoulders to the middle, so the one under the chin lies on
  // top. They start 20 above their points, where the head covers their roots.
  const collar = part(
    'collar',
    [
      [-50, 32, 54], [42, 32, -50], [-44, 40, 40], [36, 41, -36], [-34, 46, 26], [24, 48, -22], [-21, 50, 13],
      [10, 51, -8], [-6, 52, 2],
    ]
      .map((a) => quill(ink, a[0], a[1] - 20, a[2], 37, 28, wh))
      .join(''),
  );
  // hood
  const rim: Point[] = [
    [-86, -96], [-56, -117], [-16, -123], [26, -121], [58, -109], [78, -86], [84, -54], [79, -22], [62, 3], [38, 17],
    [8, 24], [-26, 25.5], [-62, 13],
  ];
  // The hood goes on under the chin and ends at (-62, 13), the last point of rim. As with the
  // flamingo's cap, the inner points of rim come back in reverse, so the white border follows the
  // edge of the opening.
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
  // The inside of the hood, seen behind the face. It has to be the first thing in the head, or it
  // would cover the face.
  const hoodBack = smooth([
    [-60, -150], [-93, -110], [-93, -60], [-94, -24], [-82, 4], [-58, 22], [-30, 32], [0, 30], [60, 20], [90, 0],
    [60, -120],
  ]);
  // Turns between 222 and 246 point up and to the right, away from the beak. The longest feather
  // is last and lies over the other two.
  const crest = part(
    'crest',
    [[66, -164, 246, 44, 19], [58, -170, 222, 40, 18], [62, -166, 234, 50, 20]]
      .map((a) => quill(ink, a[0], a[1], a[2], a[3], a[4], wh))
      .join(''),
  );
  // The transform is put in by replacing the opening tag, so the text searched for must be exactly
  // what part writes for this id; without a match, replace returns the string unchanged. The point
  // (-50, -134) ends up at about (-52, -137.3).
  const beak = part(
    'beak',
    ink.soft(
      smooth([
        [-50, -134], [-30, -143], [-12, -134], [-8, -119], [-16, -106], [-30, -101], [-37, -94], [-45, -81],
        [-53, -95], [-56, -115],
      ]),
      { fill: ink.linear(0, -142, 0, -86, [ye.hi, ye.a, ye.b]), edge: ye.d, ew: 5.4, eb: 2, eo: .55 },
      ink.glow(-34, -130, 10, 6, '#fff', .7) +
        `<path d="${taper([[-50, -104], [-38, -103], [-24, -108], [-9, -119]], lens(2.4), 16)}" fill="${ye.d}" opacity=".55"/>`,
    ) + `<ellipse cx="-24" cy="-124" rx="1.8" ry="2.6" fill="${ye.d}" opacity=".6" transform="rotate(20 -24 -124)"/>`,
  ).replace('<g id="beak">', '<g id="beak" transform="translate(-4 -14) scale(.96 .92)">');
  // The corner at (-16, -118) is the parting, from which the hair falls to both sides.
  const bangs = smooth([
    [-91, -94], [-80, -126], [-20, -136], [50, -130], [80, -100], [82, -74], [74, -52, 'c'], [70, -72], [60, -88],
    [48, -99, 'c'], [30, -93], [8, -97], [-8, -108], [-16, -118, 'c'], [-26, -102], [-44, -92], [-64, -92],
    [-74, -96, 'c'], [-82, -84], [-86, -66, 'c'], [-91, -80],
  ]);
  // The three dark lines begin around the parting and run left, right and straight down, so they
  // belong to that corner. In the shine the middle point is the mean of the ends, raised by 1:
  // from (2, -112) to (22, -102) it is (12, -108).
  const fringe = part(
    'hair-front',
    lock(ink, h, bangs, { y0: -130, y1: -52, ew: 7, eb: 2.6, eo: .5 }) +
      ink.inside(
        bangs,
        softly(
          ink,
          [[-10, -126, 20, -110, 48, -98], [-20, -126, -50, -112, -74, -94], [-16, -126, -16, -120, -16, -114]]
            .map((a) =>
              strand([[a[0], a[1]], [a[2], a[3]], [a[4], a[5]]], 3.2, h.deep, .5),
            )
            .join(''),
          .5,
        ) +
          [[2, -112, 22, -102], [30, -114, 52, -102], [-30, -112, -50, -102]]
            .map((a) =>
              strand([[a[0], a[1]], [(a[0] + a[2]) / 2, (a[1] + a[3]) / 2 - 1], [a[2], a[3]]], 3.6, h.gl, .7),
            )
            .join(''),
      ),
  );
  // The crest comes before the hood, which hides its roots, while eyes, brows and beak come after
  // it. The border is 2 wide at its ends and 6 from an eighth of its length to seven eighths, so
  // it tapers off at both ends instead of stopping bluntly.
  const head = part(
    'head',
    part('hood-back', ink.soft(hoodBack, { fill: '#e9e3f3', edge: wh.d, ew: 8, eb: 3.6, eo: .42 })) +
      plate(ink, sk, smooth(face34), bangs, { cx: -22, blushes: [[-70, -15, 17], [28, -14, 23]] }) +
      features34(ink, sk, { eyes: { iris: IRIS.blue, lash: '#4a2f22' }, browCol: '#c98a35', mouth: 'smile' }) +
      fringe +
      crest +
      part(
        'hood',
        ink.soft(
          hood,
          { fill: ink.linear(0, -192, 0, 20, [wh.hi, wh.a, '#ebe5f4']), edge: wh.d, ew: 11, eb: 4.6, eo: .5 },
          group(plumage(ink, [10, -170, 130, 40], 19, 20, { ...wh, b: '#d9d0ea', a: '#f1edf8' }, .85, 0, [44, -132, 98, -100])),
        ) + `<path d="${taper(rim, (t) => 2 + 4 * Math.min(1, t * 8, (1 - t) * 8), 40)}" fill="#fff"/>`,
      ) +
      hoodEye(-64, -142, .78) +
      hoodEye(14, -148, .98) +
      `<path d="${taper(
        [[-4, -160], [10, -160], [27, -153]],
        lens(5.4),
        14,
      )}" fill="${br.a}"/><path d="${taper([[-78, -150], [-66, -155], [-54, -154]], lens(4.6), 14)}" fill="${br.a}"/>` +
      beak,
  );
  // The tail is first and lies behind everything but the shadow. The collar follows the near arm,
  // so that it covers both shoulders, and the head covers the upper edge of the collar.
  return (
    shadow(ink, -2, 226, 80) +
    part(
      'mia',
      tail +
        leg('far', -19, 204) +
        leg('near', 17, 207) +
        armFar +
        B +
        armNear +
        collar +
        group(head + '', 'rotate(2 0 26)') +
        '',
    )
  );
}

/* ---------- Layla, the kangaroo ---------- */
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
      // All circles are written before the first curl, so that no circle covers the curl of its
      // neighbour.
      const [x, y, r] = p;
      // Every other curl is mirrored. This depends on the position in the list, so inserting a
      // curl turns all that follow it.
      const f = i % 2 ? 1 : -1;
      // The light curl is a spiral whose width is largest near its middle: .3 of the radius, or
      // 5.1 for a radius of 17, and less than .08 at both ends. The second path is a short shine
      // on top.
      return `<path d="${taper(
        [
          [x + f * r * .5, y + r * .42], [x + f * r * .74, y - r * .1], [x + f * r * .3, y - r * .66],
          [x - f * r * .36, y - r * .56], [x - f * r * .52, y - r * .02], [x - f * r * .1, y + r * .22],
        ],
        (t) => r * .3 * Math.sin(Math.PI * (.08 + t * .86)),
        22,
      )}" fill="${h.hi}" opacity=".85"/><path d="${taper(
        [[x + f * r * .62, y - r * .3], [x + f * r * .26, y - r * .66], [x - f * r * .26, y - r * .6]],
        lens(r * .15),
        12,
      )}" fill="${h.gl}" opacity=".8"/>`;
    }).join('');
  // Two clusters that hang beside the neck, the first eleven circles on the right and the last six
  // on the left. The top of the head needs none, as the hood covers it.
  const back = part(
    'hair-back',
    puff([
      [92, -22, 17], [78, -2, 18], [104, -4, 16], [62, 20, 16], [92, 16, 17], [110, 16, 13], [76, 34, 15],
      [100, 34, 13], [58, 40, 13], [88, 48, 12], [-62, 18, 15], [-80, 6, 13], [-72, 28, 14], [-88, 24, 11],
      [-54, 38, 13], [-78, 44, 11],
    ]),
  );
  // The width falls from 47 at the root to 9 at the tip. The root starts at y 120, inside the
  // body's outline, and is hidden because the torso is drawn later.
  const tail = part(
    'tail',
    ink.soft(
      taper([[26, 120], [56, 150], [72, 186], [92, 206], [116, 204]], (t) => 38 * (1 - t) ** .8 + 9, 30),
      { fill: ink.linear(20, 110, 110, 210, [c.a, c.b]), edge: c.d, ew: 10, eb: 4, eo: .5 },
    ),
  );
  // A long foot that reaches from x 14 to -36. Like the other figures in this view, she has both
  // feet pointing left. The two short lines mark the toes.
  const footK = (id: string, x: number, y: number) =>
    part(
      id,
      ink.soft(
        smooth([
          [-10, -8], [0, -11], [11, -7], [14, 4], [14, 14], [8, 19.6], [-12, 21], [-30, 20], [-36, 13], [-30, 6],
          [-16, 1],
        ]),
        { fill: ink.oval(-6, 2, 26, 20, [c.hi, c.a, c.b]), edge: c.d, ew: 6, eb: 2.4, eo: .5 },
        strand([[-33, 12], [-28, 13.6], [-24, 12]], 2.2, c.d, .6) +
          strand([[-31, 17], [-26, 17.6], [-22, 16]], 2.2, c.d, .5),
      ),
      place(x, y),
    );
  // The shin starts at 164, 2 above the end of the thigh, and ends at 205, where the far foot is
  // placed. The near foot is 3 lower.
  const leg = (p: string, x: number, y: number) =>
    suit(ink, c, 'thigh-' + p, x, 126, 0, 40, [22, 21, 17]) +
    suit(ink, c, 'shin-' + p, x, 164, 0, 41, [16, 14.6, 12.6, 11.6], { melt: true }) +
    footK('foot-' + p, x, y);
  const body = smooth(torso34.map((p): Point => [p[0] * 1.08, p[1] * 1.01]));
  const belly = smooth([
    [-24, 52], [-6, 50], [8, 66], [15, 98], [10, 132], [-10, 148], [-36, 144], [-48, 118], [-46, 84], [-38, 62],
  ]);
  // The two upper corners and the points between them come back in the light rim below, so the
  // four have to be changed in both places.
  const pouch = smooth([
    [-47, 106, 'c'], [-30, 113], [-10, 113], [14, 104, 'c'], [14, 128], [2, 143], [-16, 148], [-36, 143], [-47, 128],
  ]);
  // The pouch is a part of its own over the torso, so it can be found by its id. Its blurred
  // shadow goes first, then the pouch, the rim along its upper edge, and a thin seam about 6
  // lower.
  const B =
    part(
      'torso',
      ink.soft(
        body,
        { fill: ink.linear(0, 24, 0, 162, [c.hi, c.a, c.b]), edge: c.d, ew: 12, eb: 5, eo: .5 },
        ink.soft(belly, { fill: ink.linear(0, 50, 0, 150, [cr.hi, cr.a, cr.b]), edge: cr.d, ew: 6, eb: 3, eo: .35 }),
      ),
    ) +
    part(
      'pouch',
      `<path d="${pouch}" fill="${c.d}" opacity=".4" transform="translate(0 2.4)" filter="${ink.blur(2)}"/>` +
        ink.soft(pouch, { fill: ink.linear(0, 104, 0, 148, [c.hi, c.a]), edge: c.d, ew: 7, eb: 2.8, eo: .45 }) +
        `<path d="${taper([[-47, 106], [-30, 113], [-10, 113], [14, 104]], () => 4, 24)}" fill="#fff0d8"/>` +
        `<path d="${taper([[-43, 113], [-29, 119], [-10, 119], [11, 110]], () => 1.3, 24)}" fill="${c.d}" opacity=".45" />`,
    );
  // N is the near arm and A the far one. The calls at the end repeat these numbers in another
  // order: here angle and length alternate, while arm takes both angles first and then both
  // lengths.
  const N = reach(21, 45, 18, 36, -10, 30);
  const A = reach(-29, 43, -40, 34, -48, 29);
  // The sign s chooses the side of the thumb, which is drawn over the paw's edge at x 9.6 or -9.6.
  // The origin is at the wrist, and the turn r is about that point.
  const paw = (id: string, x: number, y: number, r: number, s: number) =>
    part(
      id,
      ink.soft(
        smooth([[-8, -6], [0, -8], [8, -6], [12, 3], [11.6, 12], [6, 18], [-6, 18], [-11.6, 12], [-12, 3]]),
        { fill: ink.oval(-2, 3, 15, 16, [c.hi, c.a, c.b]), edge: c.d, ew: 5, eb: 2, eo: .5 },
        [-3.6, 3.6]
          .map((i) =>
            strand([[i, 10], [i * 1.05, 14], [i * 1.1, 19]], 2, c.d, .65),
          )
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
  // J has to come from reach with the same start, angles and lengths, or forearm and paw will not
  // meet the upper arm. The factor k makes the sleeves thinner but leaves lengths and paw as they
  // are.
  const arm = (p: string, x: number, y: number, a1: number, a2: number, L1: number, L2: number, J: ReturnType<typeof reach>, s: number, k: number) =>
    suit(ink, c, 'upper-arm-' + p, x, y, -a1, L1, [13 * k, 13.4 * k, 12 * k], { melt: s < 0 }) +
    suit(ink, c, 'forearm-' + p, J.ex, J.ey, -a2, L2, [11.4 * k, 12.4 * k, 11 * k, 9.4 * k], { melt: true }) +
    paw('hand-' + p, J.wx, J.wy + 1, -a2, s);
  // hood with long ears
  const rim: Point[] = [[-87, -98], [-54, -118], [-16, -124], [26, -122], [58, -110], [78, -88], [86, -58], [82, -26]];
  // Built like the other caps: corners at both ends of the opening and the inner points of rim in
  // reverse between them.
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
  // The origin is at the foot of the ear and the tip 70 above it. An sx of -1 mirrors it for the
  // far side; k sets the size, smaller there than on the near side.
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
  // A band of plain hair, 15 wide, lies under the curls and follows the hood's edge, slightly
  // inward and 5 lower. Without it skin could show between the circles.
  const bangs =
    `<path d="${taper(rim.map((p): Point => [p[0] * .97, p[1] + 5]), () => 15, 30)}" fill="${h.base}"/>` +
    puff([
      [-84, -90, 11], [-88, -74, 8], [80, -64, 13], [84, -42, 12], [78, -22, 11], [84, -4, 10], [72, -84, 13],
      [-70, -101, 13], [59, -98, 14], [-50, -107, 14], [41, -106, 13], [-29, -108, 13], [-8, -110, 14],
      [17, -108, 14],
    ]);
  // These bangs are many circles, not one outline, so the plate is given a simple outline of about
  // the same place instead. The ears come before the hood, which covers their lower ends. The
  // muzzle is drawn into the hood, but the nose lies over everything.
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
  // Hair and tail lie behind the legs. The body with its pouch separates the far arm from the near
  // one, and the head comes last, tilted by 2 about (0, 26).
  return (
    shadow(ink, 4, 226, 92) +
    part(
      'layla',
      back +
        tail +
        leg('far', -20, 205) +
        leg('near', 19, 208) +
        arm('far', -29, 43, -40, -48, 34, 29, A, 1, .95) +
        B +
        arm('near', 21, 45, 18, -10, 36, 30, N, -1, 1) +
        group(head, 'rotate(2 0 26)'),
    )
  );
}

/* ---------- boys, front view ---------- */
const ringPath = (out: readonly Point[], inn: readonly Point[]) =>
  symmetric(out) +
  smooth([...inn, ...flip(inn) .reverse() .filter((p) => Math.abs(p[0]) > .01)].reverse());
/**
 * s is -1 for the picture's left and 1 for its right, and the angles are given as positive numbers
 * going outward. One pair of numbers can therefore be used for either arm.
 */
const armF = (
  ink: Ink, c: Cloth, p: string, s: number, a1: number, a2: number,
  o: { wu?: readonly Width[]; wf?: readonly Width[]; len?: number } = {},
) => {
  // The forearm is 32 long up to the wrist, but its sleeve is just 28 unless told otherwise, which
  // leaves room for a hand. The start, the first length and both angles are used again in the two
  // pieces below.
  const A = reach(s * 32, 43, s * a1, 36, s * a2, 32);
  return {
    A,
    up: suit(ink, c, 'upper-arm-' + p, s * 32, 43, -s * a1, 36, o.wu || [13.4, 14, 12.6]),
    fo: suit(ink, c, 'forearm-' + p, A.ex, A.ey, -s * a2, o.len || 28, o.wf || [12, 13, 12], { melt: true }),
  };
};
/** The opening of the boys' hoods. */
export const hoodRing: Point[] = [[0, -118], [40, -114], [70, -97], [86, -64], [85, -28], [70, 0], [41, 16], [0, 21.5]];
// short trouser leg with a straight hem
export const trouser = (ink: Ink, c: Cloth, id: string, x: number, y: number, rot: number, L: number, w0: number, w1: number, inner = '') => {
  // The full outline, clockwise from the top. For widths 21 and 17.5 and a length of 64, the side
  // is at 20.05 halfway down and 17.5 at y 60, and the hem sags to 68 in the middle. The origin
  // lies 21 below the top, so the leg can turn at the hip.
  const d = smooth([
    [0, -w0], [w0 * .78, -w0 * .55], [w0, 0], [(w0 + w1) / 2 + .8, L * .5], [w1, L - 4], [w1 * .96, L + 1],
    [0, L + 4], [-w1 * .96, L + 1], [-w1, L - 4], [-(w0 + w1) / 2 - .8, L * .5], [-w0, 0],
    [-w0 * .78, -w0 * .55],
  ]);
  // The seam follows the hem about 8 above it and reaches 2 beyond the cloth on each side.
  // Drawings given as inner come after the seam and lie over it.
  return part(
    id,
    ink.soft(
      d,
      { fill: cloth(ink, c, Math.max(w0, w1)), edge: c.d, ew: 8, eb: 3, eo: .42 },
      `<path d="${taper(
        [[-w1 - 2, L - 7.5], [0, L - 4], [w1 + 2, L - 7.5]],
        () => 1.6,
        14,
      )}" fill="${c.d}" opacity=".5"/>` + inner,
    ),
    place(x, y, rot),
  );
};

/* ---------- Akito, the elephant ---------- */
export const GREY = { hi: '#dbe7f8', a: '#b0c5e4', b: '#8aa5cf', d: '#54709f' };
/** An elephant's trunk along these points, with its folds and the opening at its tip. */
export function elephantTrunk(ink: Ink, along: readonly Point[], folds: readonly number[], [x, y]: readonly [number, number], turn = 0) {
  const c = GREY;
  // The width falls evenly from 44 at the top to 21 at the tip.
  const d = taper(along, (t) => 44 - 23 * t, 44);
  // Each entry is the height of one fold, and the folds get shorter with their position in the
  // list, so they must be given from top to bottom. The first goes from x -22 to 22, the sixth
  // from -14 to 13. Their places do not depend on the trunk's points, so the two have to be
  // matched by hand.
  const lines = folds
    .map(
      (at, i) =>
        `<path d="${taper(
          [[-22 + i * 1.6, at - 2], [0 - i * .2, at + 2.6], [22 - i * 1.8, at - 2]],
          lens(2.1),
          14,
        )}" fill="${c.d}" opacity=".42"/>`,
    )
    .join('');
  // Two ellipses, the outer as the rim and the darker inner one as the hole. They are drawn about
  // the origin and moved to the tip afterwards.
  const tip =
    ink.soft(ellipse(0, 0, 12.4, 7), { fill: ink.linear(0, -7, 0, 7.6, [c.hi, c.a]), edge: c.d, ew: 3, eb: 1.2, eo: .45 }) +
    ink.soft(ellipse(0, -.6, 7.8, 3.8), { fill: ink.linear(0, -4.4, 0, 3.6, ['#7d93bb', '#a8bbdc']), edge: '#40598a', ew: 2.6, eb: 1, eo: .5 });
  // Shadow, trunk with its folds, then the opening on top. The shadow is the trunk's own outline,
  // moved down by 4 and blurred.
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
  // The points are those of the left ear. The scale of -s leaves it as it is for s = -1 and
  // mirrors it for s = 1.
  const earE = (p: string, s: number) =>
    part(
      'hood-ear-' + p,
      ink.soft(
        smooth([
          [-84, -128], [-106, -152], [-134, -150], [-152, -122], [-153, -84], [-140, -48], [-118, -24], [-100, -22],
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
  // The opening runs against the direction of the outer edge, which makes it a hole under SVG's
  // usual fill rule. Were both to run the same way, the hood would cover the face. Points on the
  // axis are dropped from the mirrored half, so they are not there twice.
  const ring = ringPath(outer, hoodRing);
  // The lower ends at the temples, at y -46, and the upper corners lie close to the edge of the
  // hood's opening, which is drawn later and covers what goes beyond it.
  const bangs = smooth([
    [-86, -66], [-88, -100], [-40, -136], [40, -136], [88, -100], [86, -66], [83, -46, 'c'], [78, -70], [70, -88],
    [60, -97, 'c'], [44, -92], [26, -94], [16, -100, 'c'], [4, -93], [-14, -93], [-26, -99, 'c'], [-40, -92],
    [-54, -93], [-62, -98, 'c'], [-72, -86], [-79, -68], [-83, -46, 'c'],
  ]);
  // The partings start narrower at the top, at .8 of their x, and spread to the notches: (48,
  // -134), (56.4, -114), (60, -94). They end inside or just past the hair, and the clip takes care
  // of the rest.
  const fringe = part(
    'hair-front',
    lock(ink, h, bangs, { y0: -130, y1: -50, ew: 7, eb: 2.6, eo: .5 }) +
      ink.inside(
        bangs,
        softly(
          ink,
          [[60, -97], [16, -100], [-26, -99], [-62, -98]]
            .map((p) =>
              strand([[p[0] * .8, -134], [p[0] * .94, -114], [p[0], p[1] + 3]], 3.2, h.deep, .7),
            )
            .join(''),
          .5,
        ) +
          [[-44, -103], [-5, -104], [38, -103]]
            .map((p) =>
              strand([[p[0] - 11, p[1] - 2.6], [p[0], p[1]], [p[0] + 11, p[1] - 2.4]], 3.6, h.gl, .55),
            )
            .join(''),
      ),
  );
  // trunk: hangs from the hood's rim under the chin, tip curled up
  const trunk = elephantTrunk(ink, [[0, 20], [0, 50], [-2, 80], [1, 105], [14, 120], [30, 117], [37, 103]], [38, 50, 62, 74, 86, 97], [37.4, 100.4]);
  // Half of the front torso, widened by 12 percent to 58.24 at most, then mirrored.
  const shirt = symmetric(torsoF.map((p): Point => [p[0] * 1.12, p[1]]));
  const B = part(
    'torso',
    ink.soft(
      shirt,
      { fill: ink.linear(0, 24, 0, 162, [c.hi, c.a, c.b]), edge: c.d, ew: 12, eb: 5, eo: .5 },
      ink.soft(
        symmetric([[0, 70], [22, 74], [33, 100], [31, 134], [16, 150], [0, 153]]),
        { fill: ink.linear(0, 70, 0, 152, ['#f3f8ff', '#dfeaf9']), edge: c.d, ew: 5, eb: 3, eo: .25 },
      ),
    ),
  );
  // The two arms have slightly different angles, so the figure does not look mirrored.
  const L = armF(ink, c, 'left', -1, 40, 28);
  const R = armF(ink, c, 'right', 1, 44, 34);
  const leg = (p: string, s: number) => {
    // The shoe's origin is the ankle. Sole, laces and dots follow the shoe itself and lie on it.
    const shoe =
      ink.soft(
        smooth([[-11, -7], [0, -5], [11, -7], [14, 3], [17, 12], [14, 19], [0, 21], [-14, 19.5], [-18, 12], [-14, 3]]),
        { fill: ink.oval(-1, 1, 20, 20, ['#ff9b7a', '#f2603f', '#cf3d24']), edge: '#8e2412', ew: 5, eb: 2, eo: .5 },
      ) +
      `<path d="${taper(
        [[-16.5, 15.5], [-8, 18.6], [0, 19.2], [8, 18.4], [16, 15]],
        () => 5.4,
        20,
      )}" fill="${ink.linear(0, 12, 0, 22, ['#ffffff', '#dfe4f0'])}"/><path d="${taper(
        [[-5, 2.4], [0, 3.6], [5, 2.4]],
        () => 2,
        10,
      )}" fill="#fff"/><path d="${taper(
        [[-5.4, 6.8], [0, 8], [5.4, 6.8]],
        () => 2,
        10,
      )}" fill="#fff"/><circle cx="-12" cy="9" r="2.3" fill="#ffd257"/><circle cx="12" cy="8.6" r="2.3" fill="#3fc0f0"/>`;
    // The order hides the joins: the sock covers the end of the shin, the shoe the foot of the
    // sock, and the trouser leg, drawn last, the top of the shin. The trouser ends at about y 194
    // in the middle and the sock begins near 196, so hardly any skin shows. The foot turns outward
    // by 6.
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
      trouser(ink, c, 'thigh-' + p, s * 21, 126, -s * 1, 64, 21, 17.5)
    );
  };
  // The ears are behind the face and the hood is in front. Its ring hides the outer edges of face,
  // fringe and ears in one go, so it has to follow all three. What lies on the hood is drawn after
  // it, and the second eye is mirrored.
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
      fringe +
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
          `<path d="${taper([[-13, -139], [0, -135.5], [13, -139]], lens(2.2), 12)}" fill="${c.d}" opacity=".5"/><path d="${taper(
            [[-10, -132], [0, -129], [10, -132]],
            lens(2),
            12,
          )}" fill="${c.d}" opacity=".45"/>`,
      ),
  );
  // The hands come between upper arms and forearms, so the sleeves lie over the wrists. The body
  // then covers the shoulders. The trunk starts at y 20, and the hood, reaching down to 38, hides
  // its beginning.
  return (
    shadow(ink, 0, 227, 86) +
    part(
      'akito',
      leg('left', -1) +
        leg('right', 1) +
        L.up +
        R.up +
        hand(ink, sk, 'hand-left', L.A.wx, L.A.wy + 1, 20, 1, .98) +
        hand(ink, sk, 'hand-right', R.A.wx, R.A.wy + 1, -26, -1, .98) +
        L.fo +
        R.fo +
        B +
        trunk +
        group(head, 'rotate(-2 0 26)'),
    )
  );
}

/* ---------- Jake, the lion ---------- */
export function lionParts(ink: Ink) {
  // The palettes are returned with the functions that draw the mane, so whoever uses the pieces
  // can colour the rest to match.
  const c = { hi: '#ffe49a', a: '#fbc354', b: '#eb9d2c', d: '#b0660f' };
  const cr = { hi: '#fffaf0', a: '#fff0d2', b: '#f9dca8', d: '#cf9750' };
  const m = { hi: '#ff9f55', a: '#ea6a2a', b: '#c64a17', d: '#822a08' };
  const tuft = (a: number, r0: number, L: number, w: number, cx: number, cy: number, pal: Cloth, f = 1) => {
    // The tuft stands on the origin and points up, with its root reaching 10 below. It leans to
    // one side; an f of -1 mirrors outline and strands alike.
    const d = smooth(
      [
        [-w * .52, 6], [0, 10], [w * .52, 6], [w * .66, -L * .3], [w * .56, -L * .64], [w * .4, -L * .92],
        [w * .2, -L], [-w * .06, -L * .86], [-w * .42, -L * .6], [-w * .64, -L * .26],
      ].map((p): Point => [p[0] * f, p[1]]),
    );
    // The angle a is in radians, clockwise from the top. At a quarter turn with r0 = 92 around (0,
    // -74) the tuft stands at (92, -74) and is turned by 90 degrees, so it points away from the
    // centre.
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
    // The angles are spread evenly over the circle. With 19 tufts the step is about 18.9 degrees,
    // and an off of .5 moves the whole ring by half of that.
    for (let i = 0; i < cnt; i++) A.push(((i + off) / cnt) * 2 * Math.PI);
    // Sorted from the bottom of the circle to the top, so the upper tufts are drawn later and fall
    // over the lower ones.
    A.sort((x, y) => Math.cos(x) - Math.cos(y));
    for (const a of A) {
      // 0 for the whole upper half, growing to 1 straight below, so the mane gets fuller just
      // under the chin. There a length of 46 with a low of .55 becomes 71.3, and the tuft moves
      // out by 4.
      const down = Math.max(0, -Math.cos(a));
      // Tufts on the left are mirrored, so both halves of the mane lean in opposite directions.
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
  // A smaller hood than the elephant's, around the same opening, so faces of the front view fit
  // both.
  const outer: Point[] = [[0, -184], [44, -177], [80, -152], [99, -116], [104, -74], [101, -32], [86, 4], [54, 27], [0, 35]];
  const ring = ringPath(outer, hoodRing);
  const bangs = smooth([
    [-86, -66], [-88, -100], [-40, -136], [40, -136], [88, -100], [86, -66], [83, -50, 'c'], [78, -72],
    [68, -90, 'c'], [56, -92], [40, -101], [30, -110, 'c'], [22, -98], [2, -90], [-14, -94, 'c'], [-26, -88],
    [-44, -90], [-52, -97, 'c'], [-64, -88], [-77, -70], [-83, -50, 'c'],
  ]);
  // The third number of a parting is the x where it starts at the top: [68, -90, 30] runs (30,
  // -134), (49, -114), (68, -88). The first two have to match a notch of bangs.
  const fringe = part(
    'hair-front',
    lock(ink, h, bangs, { y0: -130, y1: -50, ew: 7, eb: 2.6, eo: .5 }) +
      ink.inside(
        bangs,
        softly(
          ink,
          [[68, -90, 30], [-14, -94, 24], [-52, -97, 10]]
            .map((p) =>
              strand([[p[2], -134], [(p[0] + p[2]) / 2, -114], [p[0], p[1] + 2]], 3.2, h.deep, .6),
            )
            .join(''),
          .5,
        ) +
          [[-2, -106, 18, -98], [44, -112, 60, -99], [-22, -106, -40, -97]]
            .map((a) =>
              strand([[a[0], a[1]], [(a[0] + a[2]) / 2, (a[1] + a[3]) / 2 - 1], [a[2], a[3]]], 3.6, h.gl, .6),
            )
            .join(''),
      ),
  );
  // Drawn for the left side and mirrored for the right. The turn of 30 changes its sign with the
  // side, so both ears lean outward.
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
  const body = symmetric(torsoF.map((p): Point => [p[0] * 1.08, p[1]]));
  // The tuft at the end uses the hair drawing with four tones taken from the mane; the other
  // values of the hair stay. It begins at y 112, below the end of the tail at 106, so the two
  // overlap.
  const tail = part(
    'tail',
    ink.soft(
      taper([[26, 140], [66, 154], [98, 140], [109, 106]], (t) => 13 - 4 * t, 24),
      { fill: ink.linear(26, 140, 109, 100, [c.b, c.a]), edge: c.d, ew: 5, eb: 2, eo: .5 },
    ) +
      lock(
        ink, { ...h, hi: m.hi, base: m.a, dark: m.b, deep: m.d },
        [[101, 112], [95, 94], [101, 76], [114, 60, 'c'], [123, 80], [125, 98], [117, 112]], { eo: .4 },
      ),
  );
  const B = part(
    'torso',
    ink.soft(
      body,
      { fill: ink.linear(0, 24, 0, 162, [c.hi, c.a, c.b]), edge: c.d, ew: 12, eb: 5, eo: .5 },
      ink.soft(
        symmetric([[0, 60], [22, 66], [34, 96], [32, 132], [17, 150], [0, 153]]),
        { fill: ink.linear(0, 60, 0, 152, [cr.hi, cr.a, cr.b]), edge: cr.d, ew: 6, eb: 3, eo: .35 },
      ),
    ),
  );
  // The paw is symmetrical and has no thumb, so the same drawing serves both hands. The two lines
  // separate the toes and run a little past the lower edge.
  const paw = (id: string, x: number, y: number, r: number) =>
    part(
      id,
      ink.soft(
        smooth([[-9, -6], [0, -8], [9, -6], [14, 4], [13.6, 13], [7, 19], [-7, 19], [-13.6, 13], [-14, 4]]),
        { fill: ink.oval(-2, 3, 17, 17, [c.hi, c.a, c.b]), edge: c.d, ew: 5, eb: 2, eo: .5 },
        [-4.4, 4.4]
          .map((i) =>
            strand([[i, 10], [i * 1.05, 14.5], [i * 1.1, 20]], 2.2, c.d, .65),
          )
          .join(''),
      ),
      place(x, y, r),
    );
  // The sleeves are 32 long here, the whole way to the wrist, because the paws are of the same
  // cloth and no bare hand has to show.
  const A1 = armF(ink, c, 'left', -1, 40, 28, { len: 32 });
  const A2 = armF(ink, c, 'right', 1, 46, 40, { len: 32 });
  // Thigh and shin overlap by 2 at y 164 to 166. The shin ends at 204 and the foot is placed at
  // 206, its upper edge reaching above that. Feet turn outward by 6.
  const leg = (p: string, s: number) =>
    suit(ink, c, 'thigh-' + p, s * 21, 126, -s * 1, 40, [21, 20, 17]) +
    suit(ink, c, 'shin-' + p, s * 22, 164, -s * 1, 40, [16.4, 15.4, 14, 13.4], { melt: true }) +
    part(
      'foot-' + p,
      ink.soft(
        smooth([[-12, -8], [0, -10], [12, -8], [16, 3], [19, 12], [15, 20], [0, 22], [-15, 20], [-19, 12], [-16, 3]]),
        { fill: ink.oval(-1, 2, 22, 22, [c.hi, c.a, c.b]), edge: c.d, ew: 6, eb: 2.4, eo: .5 },
        [-6, 6]
          .map((i) =>
            strand([[i, 11], [i * 1.05, 16], [i * 1.1, 23]], 2.4, c.d, .65),
          )
          .join(''),
      ),
      place(s * 23.5, 206, -s * 6),
    );
  // Two rings: a darker one further out, then a brighter, shorter one. The second is shifted by
  // half a step, so its tufts stand before the gaps of the first.
  const maneB = part(
    'mane',
    ringT(19, 92, 46, 33, { hi: m.a, a: m.b, b: '#a93c10', d: m.d }, 0, .55) + ringT(19, 84, 39, 32, m, .5, .5),
  );
  // The mane is first, behind all else. Its tips reach about 138 from the centre at the sides
  // while the hood ends at 104, so roughly a third of each tuft's end is seen and the roots are
  // hidden.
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
      fringe +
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
  // The paws come after the forearms, as there is no cuff that would have to lie over them. The
  // body covers the shoulders and the root of the tail, and the head with its mane comes last.
  return (
    shadow(ink, 0, 227, 88) +
    part(
      'jake',
      group(tail, 'translate(9 2)') +
        leg('left', -1) +
        leg('right', 1) +
        A1.up +
        A2.up +
        A1.fo +
        A2.fo +
        paw('hand-left', A1.A.wx, A1.A.wy, 26) +
        paw('hand-right', A2.A.wx, A2.A.wy, -38) +
        B +
        group(head, 'rotate(2 0 26)'),
    )
  );
}

/* ---------- Liam, the hunter ---------- */
export function liam(ink: Ink) {
  // A copy of the fair skin with two tones replaced, so the friend who shares that skin is not
  // changed.
  const sk = { ...SKIN.fair, base: '#ffdcc8', sh: '#f7b89c' };
  const h = HAIR.ginger;
  const hat = { hi: '#d9b47c', a: '#b98a50', b: '#946635', d: '#5e3b18' };
  const ve = { hi: '#8fbf6a', a: '#5f9444', b: '#41722f', d: '#26491c' };
  const sh = { hi: '#fffaf0', a: '#fbeed6', b: '#e9d2ac', d: '#b8965f' };
  const pa = { hi: '#b98a5e', a: '#8f6540', b: '#6c4829', d: '#432a14' };
  const bo = { hi: '#a8694a', a: '#7c4630', b: '#5a2f1f', d: '#341810' };
  // The hair in front of the ears belongs to it: on both sides it goes down to y -30. The top ends
  // at -100, which is enough because the hat covers it.
  const hairMass = smooth([
    [-80, -100], [80, -100], [100, -84], [103, -58], [97, -38], [93, -30, 'c'], [90, -48], [86, -62], [80, -76, 'c'],
    [70, -80], [58, -92, 'c'], [44, -82], [28, -84], [18, -92, 'c'], [4, -82], [-14, -82], [-24, -92, 'c'],
    [-40, -82], [-56, -84], [-66, -92, 'c'], [-74, -80], [-86, -62], [-90, -48], [-93, -30, 'c'], [-97, -38],
    [-103, -58], [-100, -84],
  ]);
  // A separate mass behind the ears. It has to be drawn before them and the face.
  const back = part(
    'hair-back',
    lock(
      ink, h, symmetric([[0, -150], [80, -130], [103, -90], [106, -56], [99, -34], [84, -30], [0, -60]]),
      { ew: 10, eb: 4, eo: .5 },
    ),
  );
  const hairF = part(
    'hair-front',
    lock(ink, h, hairMass, { y0: -110, y1: -30, ew: 7, eb: 2.6, eo: .5 }) +
      ink.inside(
        hairMass,
        [[-46, -92], [-4, -91], [38, -91], [-92, -62], [92, -62]]
          .map((p) =>
            strand([[p[0] - 9, p[1] - 2.6], [p[0], p[1]], [p[0] + 9, p[1] - 2.4]], 3.4, h.gl, .6),
          )
          .join(''),
      ),
  );
  const crown = symmetric([[0, -188], [26, -196], [54, -190], [72, -166], [80, -130], [80, -108], [0, -98]]);
  // The whole brim. Its upper edge is at y -117 in the middle and so lies over the lower end of
  // the crown, which goes down to -98.
  const brim = smooth([
    [-132, -116], [-118, -131], [-82, -128], [-40, -120], [0, -117], [40, -120], [82, -128], [118, -131], [132, -116],
    [112, -98], [64, -86], [0, -81], [-64, -86], [-112, -98],
  ]);
  // The ends at x 80 meet the sides of the crown, so the hat band spans it completely.
  const bandP: Point[] = [[-80, -133], [-44, -125], [0, -122], [44, -125], [80, -133]];
  const feather = part(
    'hat-feather',
    ink.soft(
      smooth([[64, -122], [66, -146], [78, -170], [98, -186, 'c'], [102, -162], [94, -138], [80, -120]]),
      { fill: ink.linear(66, -120, 98, -186, ['#ffb14a', '#ff7a3d', '#e2483c']), edge: '#9c2a1e', ew: 5, eb: 2, eo: .5 },
      strand([[70, -124], [80, -150], [96, -180]], 2, '#fff1d0', .8),
    ),
  );
  // The brim follows crown, band and feather and covers their lower ends. Its blurred shadow, 5
  // lower, falls on what was drawn before. The finished hat is raised by 7, so the points above
  // are not yet those in the picture.
  const hatS = group(
    part(
      'hat',
      ink.soft(
        crown,
        { fill: ink.linear(0, -196, 0, -100, [hat.hi, hat.a, hat.b]), edge: hat.d, ew: 11, eb: 4.4, eo: .5 },
        ink.glow(-22, -172, 34, 16, '#fff0d2', .45) +
          `<path d="${taper(
            [[-22, -193], [-10, -176], [0, -170], [10, -176], [22, -193]],
            lens(6),
            18,
          )}" fill="${hat.d}" opacity=".35" filter="${ink.blur(1.6)}"/><path d="${taper(bandP, () => 15, 26)}" fill="${ink.linear(-80, 0, 80, 0, [ve.b, ve.a, ve.hi, ve.a, ve.b])}"/>`,
      ) +
        feather +
        `<path d="${brim}" fill="${hat.d}" opacity=".35" transform="translate(0 5)" filter="${ink.blur(3)}"/>` +
        ink.soft(
          brim,
          { fill: ink.linear(0, -130, 0, -82, [hat.hi, hat.a, hat.b]), edge: hat.d, ew: 7, eb: 3, eo: .5 },
          `<path d="${taper(
            [[-120, -114], [-64, -94], [0, -89], [64, -94], [120, -114]],
            lens(2),
            30,
          )}" fill="${hat.hi}" opacity=".8"/>`,
        ),
    ),
    'translate(0 -7)',
  );
  // Mirrored pairs, on the cheeks and beside the nose. They are passed to the plate, not laid over
  // the head.
  const freck = [[-62, -22], [-55, -17], [-68, -15], [-59, -10], [62, -22], [55, -17], [68, -15], [59, -10], [-7, -30], [7, -30]]
    .map((p) => `<circle cx="${p[0]}" cy="${p[1]}" r="1.8" fill="#d98355" opacity=".6"/>`)
    .join('');
  // The ears come before the face, which covers their inner ends, and the hat comes after the
  // hair. This is the one head here without a hood, so ears and side hair are in full view.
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
      hairF +
      hatS,
  );
  // clothes
  const shirt = symmetric([[0, 26], [16, 24], [33, 32], [41, 52], [43, 84], [44, 112], [40, 128], [0, 132]]);
  // The points are for the right half of the picture and s = -1 flips them. Numbers outside flip
  // are multiplied by s or chosen by its sign, and new details need the same.
  const vestS = (s: number) => {
    const d = smooth(
      flip(
        [
          [13, 27, 'c'], [24, 27], [36, 33], [42, 50], [45, 84], [48, 118], [44, 130], [28, 133], [13, 131],
          [11, 100], [15, 66], [20, 46],
        ],
        s,
      ),
    );
    // The halves differ on purpose of the last part: the right one gets a star, the left one a
    // short strip at the same height.
    return part(
      s < 0 ? 'vest-left' : 'vest-right',
      ink.soft(d, { fill: ink.linear(0, 26, 0, 132, [ve.hi, ve.a, ve.b]), edge: ve.d, ew: 8, eb: 3, eo: .5 }) +
        ink.soft(
          smooth(flip([[18, 92], [38, 92], [40, 112], [30, 116], [18, 113]], s)),
          { fill: ink.linear(0, 90, 0, 116, [ve.hi, ve.a]), edge: ve.d, ew: 4, eb: 1.6, eo: .6 },
        ) +
        `<path d="${taper(
          [[17 * s, 94], [28 * s, 97.5], [39.6 * s, 94]],
          () => 3.6,
          12,
        )}" fill="${ve.b}"/><circle cx="${28 * s}" cy="99" r="2.2" fill="#ffd257"/>` +
        (s > 0
          ? ink.soft(
              smooth(
                [0, 1, 2, 3, 4, 5, 6, 7, 8, 9].map((i) => {
                  // Ten points, 36 degrees apart and clockwise from the top. The radius alternates
                  // between 8 and 4: the first point is (30, 59), and the sixth, an inner one, is
                  // (30, 71).
                  const a = (i * Math.PI) / 5;
                  const r = i % 2 ? 4 : 8;
                  // The outer points are marked as corners, the inner ones are not.
                  return [30 + Math.sin(a) * r, 67 - Math.cos(a) * r, i % 2 ? undefined : 'c'];
                }),
              ),
              { fill: ink.linear(0, 58, 0, 76, ['#fff0a8', '#ffc93f', '#e0932a']), edge: '#9a5c12', ew: 2.4, eb: 1, eo: .5 },
            )
          : `<path d="${taper(
              [[19 * s, 66], [28 * s, 68], [40 * s, 66]],
              () => 3,
              12,
            )}" fill="${ve.b}"/>`),
    );
  };
  // The cloth around the neck comes first, and the hanging end, from y 46 to 66, is laid over its
  // lower edge.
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
  // The vest halves lie over the shirt, leaving its buttons free in the middle. The belt, from y
  // 124 to 139, covers the lower edges of both, which end near 132, and the scarf covers the
  // neckline.
  const B =
    part(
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
        `<rect x="-7.5" y="125.6" width="15" height="12.6" rx="3.2" fill="${ink.linear(0, 126, 0, 138, ['#ffe27a', '#d9902c'])}"/><rect x="-3.8" y="129" width="7.6" height="5.8" rx="1.6" fill="${bo.b}"/>`,
    ) +
    scarf;
  const arm = (p: string, s: number, a1: number, a2: number) => {
    // The same start, lengths and angles as in armF, but with bare skin below the sleeve, so the
    // pieces are put together here.
    const A = reach(s * 32, 43, s * a1, 36, s * a2, 32);
    // The short sleeve is 20 long over an upper arm of 36, and both are drawn from the origin and
    // turned together. The hand follows the forearm, as no cuff has to cover the wrist. It is
    // turned 8 less than the forearm: 36 gives -28 on the right.
    return (
      part(
        'upper-arm-' + p,
        skinPiece(ink, sk, 'arm-' + p, 0, 0, 0, 36, [12, 12.4, 11]) +
          suit(ink, sh, 'sleeve-' + p, 0, 0, 0, 20, [14, 15, 15], {
            inner: `<path d="${taper([[-16, 30], [0, 33], [16, 30]], () => 5, 12)}" fill="${sh.b}"/>`,
          }),
        place(s * 32, 43, -s * a1),
      ) +
      skinPiece(ink, sk, 'forearm-' + p, A.ex, A.ey, -s * a2, 32, [10.6, 12, 10.4, 8], { melt: true }) +
      hand(ink, sk, 'hand-' + p, A.wx, A.wy + 1, -s * (a2 - 8), -s, .96)
    );
  };
  // The boot starts at about y 186 and the trouser leg ends near 182, so a little skin shows
  // between them. Within the boot the light sock edge is last and hides its upper rim. The trouser
  // leg comes after everything and covers the top of the shin.
  const leg = (p: string, s: number) =>
    skinPiece(ink, sk, 'shin-' + p, s * 22, 164, 0, 36, [13.6, 13.4, 12]) +
    part(
      'foot-' + p,
      ink.soft(
        smooth([
          [-12.5, -16], [0, -14], [12.5, -16], [14, -4], [16, 7], [19, 14], [15, 21], [0, 22.6], [-15, 21], [-19, 14],
          [-16, 7], [-14, -4],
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
    trouser(ink, pa, 'thigh-' + p, s * 21, 130, -s * 2, 48, 22, 20);
  // Legs and arms are first, so shirt, vest and belt cover where they begin. The head comes last
  // and tilts by -2 about (0, 26).
  return (
    shadow(ink, 0, 227, 86) +
    part(
      'liam',
      leg('left', -1) + leg('right', 1) + arm('left', -1, 40, 28) + arm('right', 1, 46, 36) + B + group(head, 'rotate(-2 0 26)'),
    )
  );
}
