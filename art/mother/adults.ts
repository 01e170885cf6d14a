// Grown-ups. Mouth at the origin, y down; Pimsy's scale.
import { type Point, type Cloth, short, smooth, flip, symmetric, taper, lens, Ink, part, group, place } from '../kit/ink.ts';
import {
  type Skin, SKIN, HAIR, IRIS, type EyeLook, eye, brow, type MouthKind, type MouthLook, mouth, nose, skinPiece, hand,
  reach, shadow, lock, strand,
} from '../kit/body.ts';
import { ear, plate } from '../kit/heads.ts';
import { bow } from '../pimsy/plain.ts';

/**
 * Half a face from the crown down to the chin, with x never below 0; symmetric() makes the whole
 * of it. Both grown-ups are built on it, so a new shape here also means new numbers for their
 * hair, ears and earrings, which are placed by hand.
 */
export const faceA: Point[] = [[0, -118], [36, -111], [57, -86], [62, -54], [58, -22], [45, 5], [24, 23], [0, 29]];
export interface AdultFace extends MouthLook {
  iris?: readonly string[]; lash?: string; browCol?: string; lid?: string; eyes?: EyeLook; mouth?: MouthKind;
}
/**
 * Marks are painted in the order they are joined, so the tint on the lids has to come before the
 * eyes, or it would lie over them. The mouth sits at the origin, and all else is measured from
 * there. The whole look is handed on to the mouth as well, which is how a lip colour gets through.
 */
export function featuresA(ink: Ink, sk: Skin, o: AdultFace = {}) {
  const { iris = IRIS.brown, lash = '#43221a', browCol = '#5b3220', lid = '#f2a3a0' } = o;
  // Both eyes share this one object and differ only in name, place and the 1 or -1 for the side.
  // The caller's eyes are spread last, so they win over every value above them, iris and skin
  // included.
  const E = {
    w: 18,
    hu: 17,
    hl: 14.4,
    iris,
    ir: 14,
    iry: 15.8,
    lash,
    lashes: 2,
    ll: .72,
    thick: 3.8,
    skin: sk,
    tilt: 3,
    ...(o.eyes || {}),
  };
  // The tint on one lid. The side runs against the sign: 1 puts it at x -27, over the left eye,
  // and -1 at x 27.
  const sh = (s: number) =>
    `<path d="${smooth(
      flip([[-17, -6], [-14, -17], [0, -22.5], [14, -17], [18, -5], [0, -12]], s),
    )}" transform="translate(${-27 * s} -46)" fill="${lid}" opacity=".35" filter="${ink.blur(1.4)}"/>`;
  return (
    nose(ink, sk, 0, -16, .95) +
    mouth(ink, o.mouth || 'warm', 0, 0, .92, sk, o) +
    sh(1) +
    sh(-1) +
    eye(ink, 'eye-left', -27, -45, 1, E) +
    eye(ink, 'eye-right', 27, -45, -1, E) +
    brow('brow-left', -30, -73, 1, { col: browCol, w: 12, th: 2.6, arch: 2.6, rot: -4 }) +
    brow('brow-right', 30, -73, -1, { col: browCol, w: 12, th: 2.6, arch: 2.6, rot: -4 })
  );
}

/* ---------- Pimsy's mother ---------- */
const sk = SKIN.peach;
const h = HAIR.chestnut;
/**
 * The mother's red from light to dark, for her dress, its folds and her sleeves. Her skin and hair
 * above are shared by the whole module; the cashier declares her own under the same names, so
 * changing these leaves her as she is.
 */
const red = { hi: '#d9485a', a: '#b3243d', b: '#8c1630', d: '#5c0a1f' };
/**
 * Short strands that point away from P. Each entry gives the middle of a strand, its length and,
 * if wanted, a factor for its width. The middle point is pushed sideways by 8% of the length, and
 * the sign of dx makes strands on both sides bow upward. With P at (-16, -146), the entry [50,
 * -116, 26] runs from about (38, -121) to (62, -111). No entry may lie on P itself: the distance
 * would be 0 and the division would give NaN.
 */
const flow = (P: Point, a: readonly (readonly number[])[], c: string, w = 4.6, o = .5) =>
  a
    .map(([x, y, l, k = 1]) => {
      const dx = x - P[0];
      const dy = y - P[1];
      const d = Math.hypot(dx, dy);
      const u = [dx / d, dy / d];
      const b = l * .08 * Math.sign(dx);
      return strand(
        [[x - (u[0] * l) / 2, y - (u[1] * l) / 2], [x + u[1] * b, y - u[0] * b], [x + (u[0] * l) / 2, y + (u[1] * l) / 2]],
        w * k,
        c,
        o,
      );
    })
    .join('');
/**
 * The hair comes in two layers because the neck, dress and face are painted between them. The
 * outline of the front layer is returned too, since the face plate is built with it.
 */
function motherHair(ink: Ink) {
  const back = symmetric([[0, -138], [34, -133], [62, -110], [77, -74], [79, -34], [76, 6], [74, 40], [50, 58], [0, 56]]);
  // curled ends on the shoulders
  const curl = (s: number, p: readonly Point[], gl: readonly (readonly Point[])[]) => {
    // Mirrors the curl for the left side. The third entry of a point, its 'c' mark, has to be
    // carried along, or the tips would lose it on both sides.
    const q = p.map((a): Point => [a[0] * s, a[1], a[2]]);
    return (
      lock(ink, h, q, { y0: -90, y1: 72, ew: 7, eb: 2.8, eo: .5 }) +
      gl
        .map((w) =>
          strand(w.map((a): Point => [a[0] * s, a[1]]), 3.4, h.gl, .4),
        )
        .join('')
    );
  };
  // Three curls for one side, from the outermost to the one nearest the neck. Each is painted over
  // the one before, so the innermost lies on top.
  const side = (s: number) =>
    part(
      s < 0 ? 'curls-left' : 'curls-right',
      curl(
        s,
        [[64, -98], [78, -62], [80, -22], [80, 10], [88, 34], [106, 48, 'c'], [94, 59], [78, 54], [64, 32], [56, 0]],
        [[[74, -50], [74, -6], [78, 24], [90, 46]]],
      ) +
        curl(
          s,
          [[50, -60], [66, -40], [69, 0], [72, 30], [79, 50], [93, 66, 'c'], [76, 72], [58, 60], [47, 36], [44, 0]],
          [[[60, -26], [62, 12], [66, 38], [76, 60]]],
        ) +
        curl(
          s,
          [[38, -20], [52, -10], [55, 20], [59, 44], [70, 70, 'c'], [52, 70], [38, 52], [31, 30], [32, 0]],
          [[[46, 8], [48, 32], [56, 58]]],
        ),
    );
  const B = part('hair-back', lock(ink, h, back, { y0: -138, y1: 66, ew: 13, eb: 5, eo: .6 }) + side(-1) + side(1));
  // Written out all the way round instead of mirrored, because the parting is off centre: the
  // inner edge peaks at (-12, -109). From there it falls to both sides and leaves the face open.
  const mass = smooth([
    [-6, -140.5], [34, -133], [62, -110], [77, -74], [79, -34], [75, 8, 'c'], [67.5, -20], [63, -47], [52, -69],
    [32, -85], [8, -96], [-12, -109, 'c'], [-24, -96], [-42, -83], [-56, -64], [-63, -44], [-67.5, -20],
    [-74, 8, 'c'], [-79, -34], [-77, -74], [-62, -110], [-38, -133],
  ]);
  // The point the gloss fans out from, a little above the top of the hair at the parting. It
  // belongs to the parting, so the two should move together.
  const P: Point = [-16, -146];
  const inn =
    ink.glow(34, -110, 36, 24, h.gl, .4) +
    ink.glow(-46, -106, 24, 24, h.gl, .34) +
    `<g filter="${ink.blur(.6)}">` +
    strand([[-14, -140], [-13, -126], [-12, -107]], 3.4, h.deep, .6) +
    strand([[-12, -139], [28, -120], [56, -82], [70, -24]], 3.6, h.dark, .6) +
    strand([[-12, -138], [12, -118], [36, -97], [55, -68]], 3, h.dark, .5) +
    strand([[-17, -139], [-44, -114], [-62, -76], [-71, -22]], 3.6, h.dark, .6) +
    strand([[-17, -138], [-32, -114], [-46, -94], [-58, -64]], 2.6, h.dark, .4) +
    '</g>' +
    flow(P,
      [
        [50, -116, 26], [43, -108, 22, .7], [37, -100, 28], [30, -92, 20, .7], [-50, -114, 20, .8],
        [-46, -105, 24], [-43, -95, 18, .7],
      ],
      h.gl,
    );
  return {
    B,
    mass,
    front: part('hair-front', lock(ink, h, mass, { y0: -140, y1: 10, ew: 8, eb: 3, eo: .5 }) + ink.inside(mass, inn)),
  };
}
/**
 * The shoe and its opening are drawn round their own origin, not yet placed. Position, turn and
 * scale go only into the placement that is returned beside them, so a caller may also place the
 * pieces in its own way, as the mother's legs do.
 */
export function shoeA(ink: Ink, x: number, y: number, rot: number, s: number, c: Cloth) {
  const d = smooth([[-8, -4], [0, -1], [8, -4], [11, 6], [13, 18], [9, 27], [0, 29], [-9, 27], [-13, 18], [-11, 6]]);
  const top = smooth([[-7.4, -9], [0, -12], [7.4, -9], [8.6, 2], [7, 11], [0, 14.5], [-7, 11], [-8.6, 2]]);
  return {
    shoe: ink.soft(d, { fill: ink.oval(-1, 12, 16, 20, [c.hi, c.a, c.b]), edge: c.d, ew: 6, eb: 2.2, eo: .55 }),
    top,
    at: place(x, y, rot, s, 1),
  };
}
export function mother(ink: Ink) {
  const H = motherHair(ink);
  const head = part(
    'head',
    plate(ink, sk, symmetric(faceA), H.mass, { cx: -2, blushes: [[-42, -16, 15], [42, -16, 15]], bo: .42 }) +
      featuresA(ink, sk, {}) +
      H.front +
      [-1, 1]
        .map((s) =>
          part(
            s < 0 ? 'earring-left' : 'earring-right',
            `<circle r="3.8" fill="${ink.radial(-1, -1.4, 4.6, ['#fffbe6', '#ffe07a', '#d9901f'])}"/>`,
            place(s * 58, -6),
          ),
        )
        .join(''),
  );
  // The dark ellipse is the shade under the chin. The chin is at 29 in the face and 4 lower once
  // the head is placed, so it hangs just over the ellipse's middle at 28.
  const neck = part(
    'neck',
    ink.soft(
      symmetric([[0, 4], [12, 6], [12.4, 34], [17, 49], [44, 60], [34, 78], [0, 86]]),
      { fill: ink.linear(0, 26, 0, 70, [sk.sh, sk.base, sk.hi]), edge: sk.deep, ew: 7, eb: 2.6, eo: .36 },
      `<ellipse cx="0" cy="28" rx="20" ry="14" fill="${sk.deep}" opacity=".5" filter="${ink.blur(4)}"/>`,
    ),
  );
  // Right half, from the neckline to the hem. The waist, 34 wide at y 157, lies behind the belt,
  // which reaches 35.4, so the two have to change together. At the hem y goes up and down between
  // 358 and 373, which makes the waves.
  const dress = symmetric([
    [0, 84], [16, 80], [26, 62], [40, 58], [48, 66], [46, 92], [42, 122], [34, 157], [39, 184], [54, 222], [66, 278],
    [78, 336], [82, 358], [70, 367], [56, 362], [42, 371], [27, 366], [13, 373], [0, 369],
  ]);
  const rnd = [];
  // Twelve rows of nine dots, with every second row moved half a step sideways.
  for (let r = 0; r < 12; r++)
    for (let c = -4; c <= 4; c++) {
      // Rows curve upward at the sides, as on a round body: the outermost dots, c -4 and 4, sit 8
      // higher than the middle one.
      const y = 100 + r * 24 - c * c * .5;
      // Spreads the dots with the skirt. Down to y 156 the factor stays at .7; below that it
      // grows, to 1.12 at y 356. A step of 22 is thus 15.4 wide at the bodice and about 24.6 near
      // the hem.
      const w = .7 + .42 * Math.max(0, (y - 156) / 200);
      const x = (c * 22 + (r % 2) * 11) * w;
      // In JavaScript c % 2 is -1 for odd negative columns, so odd columns drop by 2 on the right
      // and rise by 2 on the left. This breaks up the even rows.
      rnd.push([x, y + (c % 2) * 2]);
    }
  const dots = rnd.map((p) => `<circle cx="${short(p[0])}" cy="${short(p[1])}" r="3" fill="#ffeaa0" opacity=".7"/>`).join('');
  // Five dark folds first, then four lighter ones between them, all spreading from below the waist
  // to the hem. The middle point of each is simply halfway, so the folds are straight.
  const folds =
    `<g filter="${ink.blur(2.4)}">` +
    [[-12, 170, -34, 366], [12, 170, 34, 366], [0, 190, 0, 370], [-26, 190, -56, 364], [26, 190, 56, 364]]
      .map((a) =>
        strand([[a[0], a[1]], [(a[0] + a[2]) / 2, (a[1] + a[3]) / 2], [a[2], a[3]]], 11, red.d, .5),
      )
      .join('') +
    [[-8, 176, -17, 366], [8, 176, 17, 366], [-20, 190, -44, 364], [20, 190, 44, 364]]
      .map((a) =>
        strand([[a[0], a[1]], [(a[0] + a[2]) / 2, (a[1] + a[3]) / 2], [a[2], a[3]]], 9, red.hi, .5),
      )
      .join('') +
    '</g>';
  // Trim, belt and bow come after the cloth, so they lie on top. The trim follows the neckline
  // from the dress outline and has to move with it. Of the belt's six points, the middle ones of
  // the upper and lower edge (i 1 and 4) stay round; the four corners are marked 'c'.
  const D = part(
    'dress',
    ink.soft(
      dress,
      { fill: ink.linear(0, 60, 0, 372, [red.a, red.a, red.b]), edge: red.d, ew: 12, eb: 5, eo: .6 },
      ink.glow(-16, 108, 22, 26, red.hi, .6) + ink.glow(16, 108, 22, 26, red.hi, .5) + folds + dots,
    ) +
      `<path d="${taper([[27, 62], [17, 79], [0, 84], [-17, 79], [-27, 62]], () => 4.4, 24)}" fill="#fff3d6"/>` +
      part(
        'belt',
        ink.soft(
          smooth(
            [
              [-35.4, 150], [0, 155], [35.4, 150], [35.6, 161], [0, 166], [-35.6, 161],
            ].map((p, i): Point => [p[0], p[1], i % 3 === 1 ? undefined : 'c']),
          ),
          { fill: ink.linear(-38, 0, 38, 0, ['#e0a53c', '#ffe08a', '#e0a53c']), edge: '#a86a14', ew: 3, eb: 1.2, eo: .5 },
        ),
      ) +
      bow(ink, 'belt-bow', 0, 158, 0, .5),
  );
  // One arm, with s -1 for the left and 1 for the right, and the angles of upper arm and forearm
  // away from straight down. The forearm is painted first, so the upper arm covers its end at the
  // elbow, and the hand comes last.
  const arm = (side: string, s: number, a1: number, a2: number) => {
    // Finds elbow and wrist. The lengths 84 and 78 and the shoulder at 45, 74 are written again in
    // the pieces below; if only one place changes, the joints come apart. Turns are negated
    // because SVG turns clockwise: at 17 degrees the right elbow lands near (69.6, 154.3), outward
    // from the shoulder.
    const A = reach(s * 45, 74, s * a1, 84, s * a2, 78);
    const sleeve = smooth([[-13, -10], [0, -16], [13, -10], [17, 8], [17, 30], [8, 34], [0, 33], [-8, 34], [-17, 30], [-17, 8]]);
    return (
      skinPiece(ink, sk, 'forearm-' + side, A.ex, A.ey, -s * a2, 78, [10, 11, 9.4, 7.4, 6.6]) +
      part(
        'upper-arm-' + side,
        skinPiece(ink, sk, 'arm-' + side, 0, 0, 0, 84, [13, 12.6, 11.2, 10.2]) +
          part(
            'sleeve-' + side,
            ink.soft(
              sleeve,
              { fill: ink.linear(-16, 0, 16, 0, [red.b, red.a, red.hi, red.a, red.b]), edge: red.d, ew: 7, eb: 3, eo: .5 },
              [[-8, 2], [4, 8], [-4, 19], [9, 22], [-12, 24], [9, -6]]
                .map((p) => `<circle cx="${p[0]}" cy="${p[1]}" r="2.9" fill="#ffeaa0" opacity=".7"/>`)
                .join('') +
                `<path d="${taper([[-18, 31], [0, 33.5], [18, 31]], () => 3.4, 12)}" fill="#fff3d6"/>`,
            ),
          ),
        place(s * 45, 74, -s * a1),
      ) +
      hand(ink, sk, 'hand-' + side, A.wx, A.wy, -s * (a2 - 5), -s, 1.12, 1)
    );
  };
  // Built like the arm, but the shin is a part of its own at the knee, and the shoe is inside it,
  // so the shoe follows when the shin turns.
  const leg = (side: string, s: number, a: number, b2: number) => {
    const S = shoeA(ink, 0, 0, 0, 1, { hi: '#ff7a86', a: '#d8334c', b: '#a81a36', d: '#6d0d22' });
    // The hip at 23, 222 and the lengths 156 and 164 are repeated in the thigh and calf and have
    // to match them.
    const A = reach(s * 23, 222, s * a, 156, s * b2, 164);
    const knee =
      ink.glow(0, 8, 9, 11, sk.hi, .7) +
      `<path d="${taper(
        [[-6.6, 15], [0, 18], [6.6, 15]],
        lens(2.2),
        12,
      )}" fill="${sk.deep}" opacity=".35" filter="${ink.blur(.8)}"/>`;
    // The calf has different widths on its two sides, so the shin is mirrored with -s to keep the
    // same side outward on both legs. Calf, knee and shoe are therefore drawn once, for the left.
    // The skin in the shoe's opening starts fully clear and is solid a quarter of the way down,
    // which hides the seam at the ankle.
    return (
      skinPiece(ink, sk, 'thigh-' + side, s * 23, 222, -s * a, 156, [23, 21, 17.4, 15]) +
      part(
        'shin-' + side,
        skinPiece(
          ink, sk, 'calf-' + side, 0, 0, 0, 164,
          [[14.2, 14.2], [13.2, 13.6], [15.6, 14], [15.6, 13.6], [12, 11.8], [8.6, 9], [7.4, 7.4]],
          { melt: true, inner: knee },
        ) +
          group(
            S.shoe +
              `<path d="${S.top}" fill="${ink.linear(0, -12, 0, 14, [[0, sk.base, 0], [.25, sk.base], [1, sk.sh]])}"/>` +
              bow(ink, 'shoe-bow-' + side, 0, 16.5, 0, .3),
            place(0, 161, 9, 1.28, 1.16),
          ),
        place(A.ex, A.ey, -s * b2, -s, 1),
      )
    );
  };
  // Two straps, the bag, its flap and the clasp, each over the one before. It is placed on the
  // body and not on the arm, so a new pose for the arm will not carry it along.
  const bag = part(
    'money-bag',
    `<path d="${taper(
      [[43, 61], [55, 100], [61, 140], [62, 166]],
      () => 4.6,
      24,
    )}" fill="#a8692c"/><path d="${taper([[38, 61], [40, 104], [44, 140], [47, 166]], () => 4.6, 24)}" fill="#8a5220"/>` +
      ink.soft(
        smooth([[34, 166], [56, 162], [78, 168], [82, 192], [76, 212], [54, 216], [34, 210], [29, 190]]),
        { fill: ink.linear(0, 160, 0, 216, ['#f0b766', '#cf8838']), edge: '#7e4715', ew: 8, eb: 3, eo: .55 },
      ) +
      ink.soft(
        smooth([[32, 165], [56, 161], [80, 167], [81, 184], [68, 194], [55, 197], [42, 193], [30, 182]]),
        { fill: ink.linear(0, 160, 0, 198, ['#ffd48a', '#e09c48']), edge: '#8e5219', ew: 5, eb: 2, eo: .5 },
      ) +
      `<circle cx="55" cy="192" r="4.6" fill="${ink.radial(53.6, 190.4, 5.6, ['#fffbe0', '#ffd257', '#b8741a'])}"/>`,
  );
  // Painted from back to front: the dress has to follow arms, legs and neck to cover where they
  // join. The head turns about (0, 40), in the neck, so the chin stays in place; the back hair
  // does not turn with it. The scale leaves the shadow alone, so its height is in final units: the
  // soles come to about 222 + 156 + 161 + 34 = 573, times 1.0225 is 586, just above 591.
  return (
    shadow(ink, 4, 591, 86) +
    part(
      'mother',
      group(
        H.B +
          arm('left', -1, 12, 5) +
          arm('right', 1, 17, 6) +
          leg('left', -1, -1, -1) +
          leg('right', 1, 1, 5) +
          neck +
          D +
          bag +
          group(head, 'translate(0 4) rotate(-2.5 0 40)'),
        'scale(1.0225)',
      ),
    )
  );
}

/* ---------- the cashier, half figure behind her counter ---------- */
export function cashier(ink: Ink) {
  // A copy with a lip of its own; SKIN.tan itself stays as it is.
  const sk = { ...SKIN.tan, lip: '#c8454f' };
  const h = HAIR.curl;
  const te = { hi: '#7ff0dd', a: '#2fc8b6', b: '#159a97', d: '#0a6169' };
  const li = { hi: '#e6d6ff', a: '#c3a5f5', b: '#a07fe0', d: '#6a48b0' };
  const wo = { hi: '#ffd89c', a: '#eeb064', b: '#d08c40', d: '#8f5520' };
  // The counter, the awning and the card machine are measured from here. The cashier's arms are
  // not: her hands are set at y 194 by their own numbers, so they have to be moved by hand if the
  // counter moves.
  const Y = 196;
  const G = 540; // top of the counter, floor
  // hair: swept up into a knot with a scarf
  const bun = part(
    'hair-knot',
    ink.soft(
      symmetric([[0, -197], [22, -192], [34, -173], [31, -151], [14, -136], [0, -134]]),
      { fill: ink.radial(-8, -178, 46, [h.hi, h.base, h.dark]), edge: h.deep, ew: 9, eb: 3.6, eo: .5 },
      [[-27, -172, -4, -190, 24, -180], [-31, -158, -4, -176, 30, -164], [-28, -145, -2, -160, 28, -148]]
        .map(
          (a) =>
            strand([[a[0], a[1]], [a[2], a[3]], [a[4], a[5]]], 3, h.deep, .5) +
            strand([[a[0] + 5, a[1] - 5], [a[2], a[3] - 4], [a[4] - 8, a[5] - 6]], 3, h.gl, .5),
        )
        .join(''),
    ) +
      ink.soft(
        smooth([[-24, -144], [0, -139], [24, -144], [26, -133], [0, -127], [-26, -133]]),
        { fill: ink.linear(-24, 0, 24, 0, ['#ff8a5c', '#ffb27a', '#f2663f']), edge: '#b53b22', ew: 3, eb: 1.2, eo: .5 },
      ),
  );
  const back = part(
    'hair-back',
    lock(
      ink,
      h,
      symmetric([[0, -134], [36, -128], [61, -106], [71, -74], [68, -46], [54, -24], [30, -10], [0, -6]]),
      { ew: 10, eb: 4, eo: .5 },
    ),
  );
  const mass = symmetric([
    [0, -137], [34, -131], [60, -109], [71, -78], [71, -56], [67, -40], [60, -22, 'c'], [58.5, -46], [53, -71],
    [40, -88], [20, -97], [0, -100],
  ]);
  // Five combed strands that start close together at the top and spread toward the forehead. The
  // first runs from x -9.2 over -32.2 to -46.
  const flowS = [[-46, -92], [-24, -102], [0, -105], [24, -102], [46, -92]]
    .map((p) =>
      strand([[p[0] * .2, -136], [p[0] * .7, -122], [p[0], p[1] + 6]], 2.6, h.deep, .6),
    )
    .join('');
  const front = part(
    'hair-front',
    lock(ink, h, mass, { y0: -137, y1: -20, ew: 8, eb: 3, eo: .5 }) +
      ink.inside(
        mass,
        ink.glow(-24, -116, 34, 12, h.gl, .5) +
          flowS +
          [[-36, -112, -34], [-12, -121, -10], [12, -121, 10], [36, -112, 34]]
            .map(
              (p) =>
                `<ellipse cx="${p[0]}" cy="${p[1]}" rx="9" ry="2" transform="rotate(${p[2]} ${p[0]} ${p[1]})" fill="${h.gl}" opacity=".6"/>`,
            )
            .join(''),
      ),
  );
  const ring = (s: number) =>
    part(
      s < 0 ? 'earring-left' : 'earring-right',
      `<circle r="6.6" fill="none" stroke="${ink.linear(0, -7, 0, 7, ['#fff0a8', '#e09a2a'])}" stroke-width="2.8"/>`,
      place(s * 66, -4),
    );
  // Knot and back hair are inside the head here, so they turn with it. The ears come before the
  // face plate, which covers their inner edges, and the rings come last, to hang in front of them.
  const head = part(
    'head',
    bun +
      back +
      ear(ink, sk, 'ear-left', -60, -30, 1, .82) +
      ear(ink, sk, 'ear-right', 60, -30, -1, .82) +
      plate(ink, sk, symmetric(faceA), mass, { cx: -2, blushes: [[-42, -16, 15], [42, -16, 15]], bo: .42 }) +
      featuresA(ink, sk, { iris: IRIS.hazel, lash: '#23130f', browCol: '#3a211a', lid: '#38c9b4', lip: '#d2454d' }) +
      front +
      ring(-1) +
      ring(1),
  );
  const neck = part(
    'neck',
    ink.soft(
      symmetric([[0, 4], [12, 6], [12.4, 34], [17, 49], [40, 60], [34, 84], [0, 92]]),
      { fill: ink.linear(0, 26, 0, 76, [sk.sh, sk.base, sk.hi]), edge: sk.deep, ew: 7, eb: 2.6, eo: .36 },
      `<ellipse cx="0" cy="28" rx="20" ry="14" fill="${sk.deep}" opacity=".5" filter="${ink.blur(4)}"/>`,
    ),
  );
  // The 'c' at (0, 92) keeps the neckline a point. The lower edge, at 226 to 230, reaches well
  // below the counter's top, so no gap shows between the two.
  const top = smooth([
    [0, 92, 'c'], [12, 76], [20, 58], [38, 57], [51, 68], [50, 98], [46, 128], [40, 162], [44, 196], [50, 226],
    [0, 230], [-50, 226], [-44, 196], [-40, 162], [-46, 128], [-50, 98], [-51, 68], [-38, 57], [-20, 58], [-12, 76],
  ]);
  const lapel = (s: number) =>
    ink.soft(
      smooth(flip([[.5, 95, 'c'], [9, 78], [18, 57], [27, 57], [33, 69], [28, 81], [14, 89]], s)),
      { fill: ink.linear(0, 56, 0, 94, ['#fff', '#e9fbf8']), edge: te.b, ew: 4, eb: 1.6, eo: .5 },
    );
  // A measuring tape round the neck, its left end longer than its right. The marks stop on the
  // right where y < 130 fails: that end is at 134, so the mark at 136 would hang in the air.
  const tape = part(
    'tape',
    ink.soft(
      taper([[-24, 58], [-32, 84], [-30, 120], [-27, 150]], () => 8, 24),
      { fill: ink.linear(0, 58, 0, 150, ['#ffe27a', '#ffc93f']), edge: '#c98a1c', ew: 2.4, eb: 1, eo: .5 },
    ) +
      ink.soft(
        taper([[24, 58], [32, 84], [31, 112], [30, 134]], () => 8, 24),
        { fill: ink.linear(0, 58, 0, 140, ['#ffe27a', '#ffc93f']), edge: '#c98a1c', ew: 2.4, eb: 1, eo: .5 },
      ) +
      [76, 88, 100, 112, 124, 136]
        .map(
          (y, i) =>
            `<path d="M${-33 + i * .6} ${y}h5" stroke="#a8691a" stroke-width="1.5" stroke-linecap="round"/>` +
            (y < 130 ? `<path d="M${28.6} ${y}h4.6" stroke="#a8691a" stroke-width="1.5" stroke-linecap="round"/>` : ''),
        )
        .join(''),
  );
  const body =
    part(
      'torso',
      ink.soft(
        top,
        { fill: ink.linear(0, 56, 0, 226, [te.hi, te.a, te.b]), edge: te.d, ew: 10, eb: 4, eo: .5 },
        ink.glow(-18, 112, 20, 24, '#d6fff7', .5) +
          ink.glow(18, 112, 20, 24, '#d6fff7', .4) +
          `<path d="${taper([[0, 94], [.6, 150], [0, 226]], () => 1.8, 12)}" fill="${te.d}" opacity=".45"/>` +
          [112, 136, 160, 184].map((y) => `<circle cy="${y}" r="2.8" fill="#fff"/>`).join(''),
      ),
    ) +
    lapel(-1) +
    lapel(1) +
    tape;
  // arms: hanging to the elbow, forearms resting on the counter
  const arm = (p: string, s: number) => {
    // The elbow is written by hand and not worked out with reach. It has to agree with the upper
    // arm below: 82 long and turned 18 degrees from (46, 74), that ends near (71.3, 152). Change
    // one and the other must follow.
    const ex = s * 72;
    const ey = 150;
    const sl = ink.soft(
      smooth([[-14, -10], [0, -16], [14, -10], [18, 12], [18, 40], [9, 45], [0, 44], [-9, 45], [-18, 40], [-18, 12]]),
      { fill: ink.linear(-17, 0, 17, 0, [te.b, te.a, te.hi, te.a, te.b]), edge: te.d, ew: 8, eb: 3, eo: .5 },
      `<path d="${taper([[-19, 40], [0, 43], [19, 40]], () => 3.6, 12)}" fill="#fff"/>`,
    );
    // Returned in two pieces, because the counter is painted between them: the upper arm goes
    // behind it, the forearm and hand in front. The hand's offset of 34 and 44 is the forearm's
    // reach, 56 long at 38 degrees.
    return {
      up: part(
        'upper-arm-' + p,
        skinPiece(ink, sk, 'arm-' + p, 0, 0, 0, 82, [13, 12.6, 11.4, 10.6]) + sl,
        place(s * 46, 74, -s * 18),
      ),
      fo:
        skinPiece(ink, sk, 'forearm-' + p, ex, ey, s * 38, 56, [10.6, 11.2, 9.4, 7.2], { melt: true }) +
        group(
          hand(ink, sk, 'hand-' + p, 0, 0, 0, -s * 1, 1.22, 1),
          `translate(${short(ex - s * 34)} ${short(ey + 44)}) scale(1.08 .74) rotate(${s * 72})`,
        ),
    };
  };
  const L = arm('left', -1);
  const R = arm('right', 1);
  // counter
  const W = 186;
  const front_ = smooth([
    [-W + 12, Y + 20, 'c'], [W - 12, Y + 20, 'c'], [W - 12, G - 4], [W - 18, G, 'c'], [-W + 18, G, 'c'],
    [-W + 12, G - 4],
  ]);
  // A rounded panel centred on x, with corners of 12, so w has to be at least 24. It runs from 62
  // below the counter's top to 32 above the floor.
  const panel = (x: number, w: number) => {
    const r = `M${x - w / 2 + 12} ${Y + 62}H${x + w / 2 - 12}Q${x + w / 2} ${Y + 62} ${x + w / 2} ${Y + 74}V${G - 44}Q${x + w / 2} ${G - 32} ${x + w / 2 - 12} ${G - 32}H${x - w / 2 + 12}Q${x - w / 2} ${G - 32} ${x - w / 2} ${G - 44}V${Y + 74}Q${x - w / 2} ${Y + 62} ${x - w / 2 + 12} ${Y + 62}Z`;
    return ink.soft(r, { fill: ink.linear(0, Y + 60, 0, G - 30, ['#f4ecff', '#dcc8fb']), edge: li.d, ew: 7, eb: 2.8, eo: .4 });
  };
  // Ten points in steps of 36 degrees, starting straight up, by turns at the full radius and at
  // .52 of it. With r 30 the tips are at 30 and the notches at 15.6, which gives five rays.
  const star = (x: number, y: number, r: number, c: readonly string[]) => {
    const P: Point[] = [];
    for (let i = 0; i < 10; i++) {
      const a = (i * Math.PI) / 5;
      const q = i % 2 ? r * .52 : r;
      P.push([x + Math.sin(a) * q, y - Math.cos(a) * q]);
    }
    return ink.soft(smooth(P, true, .28), {
      fill: ink.linear(0, y - r, 0, y + r, c),
      edge: '#b06f14',
      ew: r * .3,
      eb: r * .12,
      eo: .45,
    });
  };
  const awn = [];
  // Twelve strips share the width from -182 to 182, each about 30.3 wide and ending in a half
  // circle. They start at Y + 12, while the ledge painted later reaches Y + 16, so their straight
  // tops are hidden.
  for (let i = 0; i < 12; i++) {
    const x = -W + 4 + (i * (2 * W - 8)) / 12;
    const w = (2 * W - 8) / 12;
    awn.push(
      ink.soft(`M${short(x)} ${Y + 12}H${short(x + w)}V${Y + 32}A${short(w / 2)} ${short(w / 2)} 0 0 1 ${short(x)} ${Y + 32}Z`, {
        fill: ink.linear(0, Y + 12, 0, Y + 48, i % 2 ? ['#fff', '#f3eaff'] : ['#ff9cc4', '#f26aa4']),
        edge: i % 2 ? '#b79be0' : '#b93a74',
        ew: 4,
        eb: 1.8,
        eo: .45,
      }),
    );
  }
  const counter = part(
    'counter',
    ink.soft(front_, { fill: ink.linear(0, Y, 0, G, [li.hi, li.a, li.b]), edge: li.d, ew: 12, eb: 5, eo: .45 }) +
      panel(-114, 100) +
      panel(0, 104) +
      panel(114, 100) +
      star(0, Y + 196, 30, ['#ffdf66', '#ffc93f', '#f0a024']) +
      star(-114, Y + 196, 18, ['#ffdf66', '#ffc93f', '#f0a024']) +
      star(114, Y + 196, 18, ['#ffdf66', '#ffc93f', '#f0a024']) +
      awn.join('') +
      ink.soft(
        `M${-W - 2} ${Y - 6}Q${-W - 10} ${Y - 6} ${-W - 10} ${Y + 4}Q${-W - 10} ${Y + 16} ${-W} ${Y + 16}H${W}Q${W + 10} ${Y + 16} ${W + 10} ${Y + 4}Q${W + 10} ${Y - 6} ${W + 2} ${Y - 6}Z`,
        { fill: ink.linear(0, Y - 6, 0, Y + 16, [wo.hi, wo.a, wo.b]), edge: wo.d, ew: 5, eb: 2, eo: .5 },
        `<path d="M${-W} ${Y - 2}H${W}" stroke="#fff3d8" stroke-width="2.4" opacity=".8"/>`,
      ),
  );
  // A rounded rectangle from its upper left corner. The radius may be at most half the shorter
  // side, or the edges would run backward. The height is called hh because h is the hair here.
  const box = (x: number, y: number, w: number, hh: number, r: number) =>
    `M${x + r} ${y}H${x + w - r}Q${x + w} ${y} ${x + w} ${y + r}V${y + hh - r}Q${x + w} ${y + hh} ${x + w - r} ${y + hh}H${x + r}Q${x} ${y + hh} ${x} ${y + hh - r}V${y + r}Q${x} ${y} ${x + r} ${y}Z`;
  // Drawn round its own origin, with its foot at y 2, and then placed and slightly turned as a
  // whole. Of the nine keys, the lower left is red and the lower right green.
  const mach = part(
    'card-machine',
    group(
      ink.soft(box(-22, -66, 44, 68, 9), {
        fill: ink.linear(0, -66, 0, 2, ['#6f78b8', '#48508e', '#333a70']),
        edge: '#1f2450',
        ew: 6,
        eb: 2.4,
        eo: .5,
      }) +
        ink.soft(box(-16, -59, 32, 18, 4), {
          fill: ink.linear(0, -59, 0, -41, ['#d6fff7', '#7fe6e0']),
          edge: '#2a8f96',
          ew: 3,
          eb: 1.2,
          eo: .5,
        }) +
        [0, 1, 2]
          .map((r) =>
            [0, 1, 2]
              .map(
                (c) =>
                  `<rect x="${-15 + c * 11}" y="${-36 + r * 9.4}" width="8.4" height="6.6" rx="2.4" fill="${r === 2 && c === 0 ? '#ff6b6b' : r === 2 && c === 2 ? '#59d98a' : '#eef0ff'}"/>`,
              )
              .join(''),
          )
          .join('') +
        `<rect x="-15" y="-5" width="30" height="3.4" rx="1.7" fill="#171b40"/>`,
      place(128, Y + 2, 4),
    ),
  );
  // The order makes the depth: the counter covers the lower body, then come the machine and the
  // forearms, so the hands rest on top. Painted any earlier, they would vanish behind the ledge.
  return (
    shadow(ink, 0, G, 214) +
    part('cashier', neck + L.up + R.up + body + group(head, 'translate(0 6) rotate(2.5 0 40)') + counter + mach + L.fo + R.fo)
  );
}
