import { type Point, smooth, flip, symmetric, scallop, taper, lens, Ink, part, group, place } from '../kit/ink.ts';
import { SKIN, HAIR, skinPiece, hand, foot, foot34, reach, shadow, lock, strand } from '../kit/body.ts';
import { faceFront, face34, ear, ear34, plate, type Face, features, features34 } from '../kit/heads.ts';

export const sk = SKIN.peach;
export const h = HAIR.chestnut;

export function bow(ink: Ink, id: string, x: number, y: number, rot: number, k = 1, c = { hi: '#fff0a8', a: '#ffd454', b: '#f7a928', d: '#d9801a' }) {
  const lobe = smooth([[2, -1], [9, -11], [20, -15], [27, -9], [27, 4], [21, 12], [10, 9], [2, 3]]);
  const tail = smooth([[1, 2], [9, 9], [15, 21], [8, 20, 'c'], [4, 24, 'c'], [0, 12]]);
  const L = ink.soft(
    lobe,
    { fill: ink.radial(17, -7, 22, [[0, c.hi], [.45, c.a], [1, c.b]]), edge: c.d, ew: 6, eb: 2, eo: .55 },
    `<path d="${taper(
      [[3, 0], [10, -2], [18, -3]],
      lens(2.6),
      8,
    )}" fill="${c.d}" opacity=".5"/><path d="${taper([[3, 1], [10, 4], [15, 6]], lens(1.8), 8)}" fill="${c.d}" opacity=".4"/>`,
  );
  const Tl = ink.soft(tail, { fill: ink.linear(0, 2, 8, 24, [c.a, c.b]), edge: c.d, ew: 4, eb: 1.6, eo: .5 });
  const knot = ink.soft(
    smooth([[0, -6.5], [5.5, -4], [6, 3], [0, 6], [-6, 3], [-5.5, -4]]),
    { fill: ink.radial(-1, -2, 9, [[0, c.hi], [.5, c.a], [1, c.b]]), edge: c.d, ew: 4, eb: 1.5, eo: .6 },
  );
  return part(id, group(Tl, place(0, 0, 0, -1, 1)) + Tl + group(L, place(0, 0, 0, -1, 1)) + L + knot, place(x, y, rot, k));
}

export function pigtail(ink: Ink, id: string, s: number) {
  const P = (p: readonly Point[]) => flip(p, s);
  const a = P([
    [86, -140], [104, -151], [121, -143], [129, -122], [126, -102], [124, -88], [130, -74, 'c'], [114, -74],
    [104, -88], [94, -110],
  ]);
  const b = P([
    [84, -138], [101, -144], [114, -132], [118, -112], [113, -92], [110, -78], [114, -63, 'c'], [98, -68], [91, -84],
    [86, -108],
  ]);
  const c = P([[82, -136], [95, -138], [104, -124], [105, -106], [99, -88], [96, -72, 'c'], [88, -80], [83, -100]]);
  return part(
    id,
    lock(ink, h, a, { eo: .5 }) +
      strand(P([[102, -145], [117, -134], [122, -114], [117, -92]]), 3.6, h.gl, .5) +
      lock(ink, h, b, { eo: .5 }) +
      strand(P([[98, -138], [109, -126], [111, -108], [105, -88]]), 3.6, h.gl, .55) +
      lock(ink, h, c, { eo: .4 }),
  );
}
// bright streaks that follow the hair from the parting, gathered along one arc
export function gloss(part: Point, arc: readonly (readonly number[])[], col: string, op = .5, w = 6) {
  return arc
    .map(([x, y, l, k = 1]) => {
      const dx = x - part[0];
      const dy = y - part[1];
      const d = Math.hypot(dx, dy);
      const u = [dx / d, dy / d];
      const nn = [-u[1], u[0]];
      const b = l * .1 * Math.sign(x - part[0]);
      return strand(
        [
          [x - (u[0] * l) / 2, y - (u[1] * l) / 2],
          [x - nn[0] * b * .6, y - nn[1] * b * .6],
          [x + (u[0] * l) / 2, y + (u[1] * l) / 2],
        ],
        w * k,
        col,
        op,
      );
    })
    .join('');
}
export function hairFront(ink: Ink) {
  const cap = symmetric([[0, -184], [42, -176], [78, -151], [99, -118], [105, -84], [102, -58], [92, -38], [70, -60], [0, -90]]);
  const back = part('hair-back', lock(ink, h, cap, { y0: -186, y1: -40, ew: 12, eb: 5, eo: .6 }));
  const mass = smooth([
    [6, -186], [46, -176], [79, -151], [99, -118], [104.5, -84], [101, -60], [94, -44, 'c'], [91, -66], [85, -88],
    [74, -106, 'c'], [61, -101], [43, -107], [27, -121], [17, -138, 'c'], [10, -120], [-6, -106], [-26, -101],
    [-41, -105, 'c'], [-54, -98], [-70, -98], [-79, -105, 'c'], [-87, -88], [-91, -66], [-94, -44, 'c'], [-101, -60],
    [-104.5, -84], [-99, -118], [-79, -151], [-40, -177],
  ]);
  const P: Point = [12, -186];
  const inner =
    ink.glow(-28, -150, 66, 30, h.gl, .34) +
    ink.glow(58, -146, 36, 26, h.gl, .3) +
    group(
      strand([[10, -184], [-34, -168], [-66, -138], [-79, -103]], 5, h.dark, .75) +
        strand([[10, -182], [-16, -160], [-35, -132], [-41, -103]], 5, h.dark, .75) +
        strand([[14, -182], [44, -166], [65, -138], [74, -104]], 5, h.dark, .75) +
        strand([[12, -184], [12, -166], [14, -152], [17, -136]], 4, h.deep, .7),
    ).replace('<g>', `<g filter="${ink.blur(.7)}">`) +
    strand([[2, -178], [-46, -158], [-80, -120], [-92, -76]], 2.4, h.dark, .4) +
    strand([[20, -180], [64, -158], [87, -122], [94, -80]], 2.4, h.dark, .4) +
    strand([[8, -178], [-26, -156], [-50, -124], [-58, -100]], 2, h.dark, .35) +
    gloss(
      P,
      [
        [-68, -153, 26, .9], [-65, -143, 34], [-61, -133, 24, .7], [-38, -150, 24, .7], [-28, -150, 34],
        [-17, -149, 26, .8], [-7, -147, 30], [36, -152, 30], [46, -147, 22, .7], [54, -140, 30],
        [61, -132, 20, .7],
      ],
      h.gl,
      .5,
      5.4,
    );
  const front = part('hair-front', lock(ink, h, mass, { y0: -184, y1: -50, ew: 9, eb: 3.2, eo: .55 }) + ink.inside(mass, inner));
  return { back, front, mass };
}

// everything of the head but eyes, brows, nose, mouth and tears: these are exchanged
export function headBase(ink: Ink) {
  const fd = symmetric(faceFront);
  const H = hairFront(ink);
  return (
    pigtail(ink, 'pigtail-left', -1) +
    pigtail(ink, 'pigtail-right', 1) +
    H.back +
    ear(ink, sk, 'ear-left', -94, -44, 1) +
    ear(ink, sk, 'ear-right', 94, -44, -1) +
    plate(ink, sk, fd, H.mass) +
    H.front +
    bow(ink, 'bow-left', -90, -136, -28, .95) +
    bow(ink, 'bow-right', 90, -136, 28, .95)
  );
}
export const headFront = (ink: Ink, o: Face = {}) => part('head', headBase(ink) + features(ink, sk, o));

// pocket: the face of her bunny
export function bunnyPatch(ink: Ink) {
  const ears = [-1, 1]
    .map((s) =>
      group(
        ink.soft(
          smooth([[0, 2], [-4.4, -6], [-3.6, -15], [0, -18], [3.6, -15], [4.4, -6]]),
          { fill: ink.linear(0, -18, 0, 2, ['#fff', '#fff']), edge: '#d98fb4', ew: 3, eb: 1.2, eo: .5 },
        ) +
          `<path d="${smooth([[0, -3], [-1.8, -8], [0, -14], [1.8, -8]])}" fill="#ff9fc6"/>`,
        place(s * 5, -7, s * 12),
      ),
    )
    .join('');
  return (
    ears +
    ink.soft(
      symmetric([[0, -11], [9, -9], [14, 0], [10, 9], [0, 11.5]]),
      { fill: '#fff', edge: '#d98fb4', ew: 4, eb: 1.6, eo: .5 },
    ) +
    `<ellipse cx="-4.8" cy="-.5" rx="1.6" ry="2.1" fill="#5a2f3e"/><ellipse cx="4.8" cy="-.5" rx="1.6" ry="2.1" fill="#5a2f3e"/><ellipse cx="0" cy="2.6" rx="1.8" ry="1.3" fill="#ff7fb0"/><circle cx="-8.4" cy="3.6" r="2" fill="#ffb3d0"/><circle cx="8.4" cy="3.6" r="2" fill="#ffb3d0"/>`
  );
}
const pink = { hi: '#ffb6d5', a: '#ff86b8', b: '#f2569a', d: '#c92f78' };
const soften = (ink: Ink, s: string, b: number) => `<g filter="${ink.blur(b)}">${s}</g>`;
export function dressFront(ink: Ink) {
  const cu = (x: number) => (-x * x) / 520; // hems curve with the body
  const tier = smooth([...scallop(75, -75, 7, (x: number) => 186 + cu(x), 6.5), [-71, 166], [-60, 140], [0, 134], [60, 140], [71, 166]]);
  const skirt = smooth([
    ...scallop(72, -72, 6, (x: number) => 163 + cu(x), 6),
    [-69, 140],
    [-58, 108],
    [-45, 82],
    [-36, 62],
    [0, 60],
    [36, 62],
    [45, 82],
    [58, 108],
    [69, 140],
  ]);
  const bodice = symmetric([[0, 30], [18, 25], [34, 32], [38, 48], [39, 66], [20, 73], [0, 74]]);
  const trim = `<path d="${smooth(
    scallop(72, -72, 6, (x: number) => 158 + cu(x), 6),
    false,
  )}" fill="none" stroke="#fff" stroke-width="2.2" opacity=".75"/>`;
  const fan = (xs: readonly number[], y0: number, y1: number, a: number, b: number, w: number, c: string, o: number) =>
    soften(
      ink,
      xs
        .map((x) =>
          strand([[x * a, y0], [((x * (a + b)) / 2) * 1.05, (y0 + y1) / 2], [x * b, y1]], w, c, o),
        )
        .join(''),
      1.5,
    );
  const dots = [
    [-24, 88], [-2, 98], [24, 92], [43, 112], [18, 118], [-4, 128], [34, 138], [8, 148], [62, 146], [-62, 148],
    [-14, 150],
  ]
    .map((p) => `<circle cx="${p[0]}" cy="${p[1]}" r="3" fill="#fff" opacity=".82"/>`)
    .join('');
  const frill = (s: number) => {
    const d = smooth(
      flip([[20, 30], [32, 25], [45, 28], [54, 38], [57, 49], [50, 52], [46, 58], [40, 55], [35, 59], [31, 54]], s),
    );
    return ink.soft(
      d,
      { fill: ink.linear(0, 24, 0, 60, ['#fff', '#ffe3ef']), edge: '#e68fb6', ew: 6, eb: 2.2, eo: .55 },
      soften(
        ink,
        [[36, 30, 42, 54], [42, 31, 50, 50], [30, 32, 35, 56]]
          .map((a) =>
            strand([[a[0] * s, a[1]], [((a[0] + a[2]) / 2) * s + 1, (a[1] + a[3]) / 2], [a[2] * s, a[3]]], 2.6, '#e07fab', .6),
          )
          .join(''),
        .5,
      ),
    );
  };
  const collar = (s: number) => {
    const d = smooth(flip([[0, 34, 'c'], [12, 30], [24, 26], [31, 32], [29, 44], [18, 52], [6, 48]], s));
    return ink.soft(d, { fill: ink.linear(0, 28, 0, 52, ['#fff', '#fff0f6']), edge: '#e68fb6', ew: 5, eb: 2, eo: .5 });
  };
  return part(
    'dress',
    part(
      'petticoat',
      ink.soft(
        tier,
        { fill: ink.linear(0, 150, 0, 192, ['#ffd9e9', '#fff', '#fff3f8']), edge: '#e68fb6', ew: 6, eb: 2.4, eo: .55 },
        fan([-64, -43, -21, 0, 21, 43, 64], 150, 190, .92, 1, 5, '#eaa3c4', .55) +
          `<path d="${skirt}" fill="#cf5f94" opacity=".5" transform="translate(0 4)" filter="${ink.blur(2.4)}"/>`,
      ),
    ) +
      part(
        'skirt',
        ink.soft(
          skirt,
          { fill: ink.linear(0, 60, 0, 168, [pink.a, pink.a, pink.b]), edge: pink.d, ew: 11, eb: 4.5, eo: .5 },
          fan([-60, -36, -12, 12, 36, 60], 70, 168, .5, 1, 9, pink.d, .42) +
            fan([-48, -24, 0, 24, 48], 78, 158, .5, 1, 8, pink.hi, .55) +
            dots +
            trim +
            `<path d="${bodice}" fill="${pink.d}" opacity=".55" transform="translate(0 5)" filter="${ink.blur(3)}"/>`,
        ),
      ) +
      part('pocket', bunnyPatch(ink), place(-33, 124, 6, 1.08)) +
      part(
        'bodice',
        ink.soft(bodice, { fill: ink.linear(0, 26, 0, 74, [pink.hi, pink.a]), edge: pink.d, ew: 7, eb: 3, eo: .5 }),
      ) +
      part('frill-left', frill(-1)) +
      part('frill-right', frill(1)) +
      part('collar', collar(-1) + collar(1)) +
      bow(ink, 'dress-bow', 0, 70, 0, .6),
  );
}
export function bodyFront(ink: Ink) {
  const arm = (side: string, s: number, a1: number, a2: number) => {
    const sx = s * 31;
    const sy = 42;
    const L1 = 37;
    const L2 = 33;
    const r = Math.PI / 180;
    const ex = sx + s * Math.sin(a1 * r) * L1;
    const ey = sy + Math.cos(a1 * r) * L1;
    const wx = ex + s * Math.sin(a2 * r) * L2;
    const wy = ey + Math.cos(a2 * r) * L2;
    return (
      skinPiece(ink, sk, 'upper-arm-' + side, sx, sy, -s * a1, L1, [12, 12.6, 11]) +
      skinPiece(ink, sk, 'forearm-' + side, ex, ey, -s * a2, L2, [10.6, 12, 10.4, 8], { melt: true }) +
      hand(ink, sk, 'hand-' + side, wx, wy + 1, -s * (a2 - 8), -s, .95)
    );
  };
  const leg = (side: string, s: number) =>
    skinPiece(ink, sk, 'thigh-' + side, s * 20, 128, -s * 2, 38, [17, 17, 15]) +
    skinPiece(ink, sk, 'shin-' + side, s * 21.5, 166, -s * 1, 38, [14.5, 14.5, 12.5, 10.5]);
  const torso = symmetric([[0, 18], [12, 20], [28, 30], [33, 50], [36, 90], [40, 120], [30, 140], [0, 146]]);
  return (
    leg('left', -1) +
    leg('right', 1) +
    foot(ink, sk, 'foot-left', -23, 204, 8, 1, 1) +
    foot(ink, sk, 'foot-right', 23, 204, -8, -1, 1) +
    arm('left', -1, 40, 28) +
    arm('right', 1, 46, 36) +
    part('torso', ink.soft(torso, { fill: ink.linear(0, 20, 0, 140, [sk.sh, sk.base]), edge: sk.deep, ew: 8, eb: 3, eo: .4 }))
  );
}
export function pimsyFront(ink: Ink) {
  return shadow(ink, 0, 227, 80) + part('pimsy', bodyFront(ink) + dressFront(ink) + group(headFront(ink), 'rotate(-2.5 0 26)'));
}

/* ---------- three-quarter view, turned to the picture's left ---------- */
export function hair34(ink: Ink) {
  const skull = smooth([
    [-18, -184], [20, -186], [62, -176], [94, -146], [107, -104], [106, -72], [101, -54], [94, -42], [78, -36],
    [20, -44], [-60, -60], [-88, -80], [-90, -118], [-78, -150], [-52, -174],
  ]);
  const back = part('hair-back', lock(ink, h, skull, { y0: -186, y1: -10, ew: 12, eb: 5, eo: .6 }));
  const mass = smooth([
    [-20, -184.5], [18, -187], [60, -177], [93, -147], [107, -104], [106, -74], [101, -56], [95, -45, 'c'], [89, -52],
    [84, -60], [75, -66], [62, -62], [55, -40, 'c'], [49, -64], [41, -88], [30, -105, 'c'], [14, -100], [-8, -105],
    [-24, -119], [-33, -138, 'c'], [-42, -122], [-56, -109], [-71, -103, 'c'], [-80, -90], [-84.5, -70, 'c'],
    [-89.5, -90], [-90.5, -118], [-79, -150], [-53, -175],
  ]);
  const P: Point = [-20, -189];
  const lines = group(
    strand([[-18, -185], [10, -166], [28, -136], [31, -103]], 5, h.dark, .75) +
      strand([[-16, -185], [34, -172], [58, -130], [56, -50]], 4.6, h.dark, .6) +
      strand([[-22, -185], [-52, -160], [-68, -132], [-72, -101]], 4.6, h.dark, .75) +
      strand([[-20, -186], [-24, -168], [-29, -152], [-33, -136]], 4, h.deep, .7),
    '',
  ).replace('<g>', `<g filter="${ink.blur(.7)}">`);
  const inner =
    ink.glow(34, -150, 56, 30, h.gl, .36) +
    ink.glow(-58, -146, 26, 24, h.gl, .25) +
    lines +
    strand([[-8, -184], [52, -172], [84, -140], [92, -92]], 2.4, h.dark, .4) +
    strand([[-10, -182], [22, -158], [42, -126], [47, -92]], 2.2, h.dark, .35) +
    [
      [-66, -140, 24], [-56, -146, 30], [-46, -150, 20, .7], [1, -152, 28], [11, -149, 22, .7], [21, -146, 32],
      [58, -151, 34], [54, -142, 24, .7], [49, -132, 34], [43, -123, 22, .7],
    ]
      .map(([x, y, l, k = 1]) => {
        const dx = x - P[0];
        const dy = y - P[1];
        const d = Math.hypot(dx, dy);
        const u = [dx / d, dy / d];
        const b = l * .06 * Math.sign(dx);
        return strand(
          [[x - (u[0] * l) / 2, y - (u[1] * l) / 2], [x + u[1] * b, y - u[0] * b], [x + (u[0] * l) / 2, y + (u[1] * l) / 2]],
          5.4 * k,
          h.gl,
          .5,
        );
      })
      .join('');
  return {
    back,
    mass,
    front: part('hair-front', lock(ink, h, mass, { y0: -186, y1: -40, ew: 9, eb: 3.2, eo: .55 }) + ink.inside(mass, inner)),
  };
}
export function head34(ink: Ink, o: Face = {}) {
  const H = hair34(ink);
  const tailFar = group(pigtail(ink, 'pigtail-far', -1), 'translate(9 -2) scale(.96 1)');
  const tailNear = group(pigtail(ink, 'pigtail-near', 1), 'translate(0 8) scale(1.04)');
  return part(
    'head',
    tailFar +
      bow(ink, 'bow-far', -80, -140, -34, .85) +
      H.back +
      plate(ink, sk, smooth(face34), H.mass, { cx: -22, blushes: [[-70, -15, 17], [28, -14, 23]] }) +
      ear34(ink, sk, 'ear', 72, -47) +
      H.front +
      features34(ink, sk, o) +
      tailNear +
      bow(ink, 'bow-near', 86, -128, 24, 1.02),
  );
}
export function body34(ink: Ink) {
  const N = reach(19, 44, 10, 37, -12, 32);
  const A = reach(-27, 42, -34, 36, -44, 32);
  const legFar =
    skinPiece(ink, sk, 'thigh-far', -20, 128, 1, 38, [17, 17, 15]) +
    skinPiece(ink, sk, 'shin-far', -21, 166, 1, 38, [14.5, 14.5, 12.5, 10.5]);
  const legNear =
    skinPiece(ink, sk, 'thigh-near', 19, 128, -1, 38, [17, 17, 15]) +
    skinPiece(ink, sk, 'shin-near', 20.5, 166, -1, 39, [14.5, 14.5, 12.5, 10.5]);
  const torso = smooth([
    [-10, 16], [10, 16], [26, 30], [31, 52], [36, 90], [34, 130], [0, 144], [-34, 134], [-42, 96], [-36, 54],
    [-28, 32],
  ]);
  const farArm =
    skinPiece(ink, sk, 'upper-arm-far', -27, 42, 34, 36, [11.6, 12.2, 10.8]) +
    skinPiece(ink, sk, 'forearm-far', A.ex, A.ey, 44, 32, [10.4, 11.8, 10.2, 7.8], { melt: true }) +
    hand(ink, sk, 'hand-far', A.wx, A.wy + 1, 38, 1, .95);
  const nearArm =
    skinPiece(ink, sk, 'upper-arm-near', 19, 44, -10, 37, [12.6, 13, 11.4]) +
    skinPiece(ink, sk, 'forearm-near', N.ex, N.ey, 12, 32, [11, 12.4, 10.6, 8], { melt: true }) +
    hand(ink, sk, 'hand-near', N.wx, N.wy + 1, 10, -1, 1);
  return {
    farArm,
    nearArm,
    legs: legFar + legNear + foot34(ink, sk, 'foot-far', -22, 204, 0) + foot34(ink, sk, 'foot-near', 20, 208, 1),
    torso: part(
      'torso',
      ink.soft(torso, { fill: ink.linear(0, 20, 0, 140, [sk.sh, sk.base]), edge: sk.deep, ew: 8, eb: 3, eo: .4 }),
    ),
  };
}
export function dress34(ink: Ink) {
  const c = -13;
  const cu = (x: number) => -((x - c) ** 2) / 560;
  const tier = smooth([...scallop(49, -72, 7, (x: number) => 186 + cu(x), 6.5), [-71, 166], [-63, 140], [0, 134], [40, 140], [47, 166]]);
  const skirt = smooth([
    ...scallop(47, -71.5, 6, (x: number) => 163 + cu(x), 6),
    [-71, 140],
    [-64, 108],
    [-52, 80],
    [-40, 62],
    [-6, 60],
    [29, 62],
    [33, 82],
    [39, 108],
    [45, 140],
  ]);
  const bodice = smooth([
    [-12, 26], [4, 24], [22, 30], [31, 42], [31, 66], [12, 73], [-18, 74], [-40, 67], [-40, 48], [-33, 32], [-22, 26],
  ]);
  const trim = `<path d="${smooth(
    scallop(47, -71.5, 6, (x: number) => 158 + cu(x), 6),
    false,
  )}" fill="none" stroke="#fff" stroke-width="2.2" opacity=".75"/>`;
  const fan = (xs: readonly number[], y0: number, y1: number, a: number, b: number, w: number, col: string, o: number) =>
    soften(
      ink,
      xs
        .map((x) =>
          strand([[c + x * a, y0], [c + ((x * (a + b)) / 2) * 1.05, (y0 + y1) / 2], [c + x * b, y1]], w, col, o),
        )
        .join(''),
      1.5,
    );
  const dots = [[-36, 84], [-16, 96], [8, 90], [-2, 120], [18, 144], [-14, 144], [32, 128], [36, 150], [-66, 148], [-32, 150]]
    .map((p) => `<circle cx="${p[0]}" cy="${p[1]}" r="3" fill="#fff" opacity=".82"/>`)
    .join('');
  const frill = (x: number, s: number, k: number) => {
    const d = smooth([
      [-14, 0], [-2, -6], [11, -3], [20, 7], [23, 19], [16, 22], [12, 28], [6, 25], [1, 30], [-5, 26], [-11, 29],
      [-15, 20],
    ]);
    return group(
      ink.soft(
        d,
        { fill: ink.linear(0, -6, 0, 30, ['#fff', '#ffe3ef']), edge: '#e68fb6', ew: 6, eb: 2.2, eo: .55 },
        soften(
          ink,
          [[0, 0, 10, 26], [-5, 1, -2, 28], [5, 0, 16, 20], [-10, 4, -10, 26]]
            .map((a) =>
              strand([[a[0], a[1]], [(a[0] + a[2]) / 2, (a[1] + a[3]) / 2], [a[2], a[3]]], 2.6, '#e07fab', .6),
            )
            .join(''),
          .5,
        ),
      ),
      place(x, 32, 0, s * k, k),
    );
  };
  const col = (pts: readonly Point[]) =>
    ink.soft(smooth(pts), { fill: ink.linear(0, 28, 0, 52, ['#fff', '#fff0f6']), edge: '#e68fb6', ew: 5, eb: 2, eo: .5 });
  const collar = part(
    'collar',
    col([[-16, 35, 'c'], [-23, 30], [-33, 27], [-39, 33], [-38, 44], [-30, 50], [-20, 47]]) +
      col([[-16, 35, 'c'], [-4, 31], [12, 26], [22, 30], [21, 43], [8, 52], [-8, 49]]),
  );
  return {
    main: part(
      'dress',
      part(
        'petticoat',
        ink.soft(
          tier,
          { fill: ink.linear(0, 150, 0, 192, ['#ffd9e9', '#fff', '#fff3f8']), edge: '#e68fb6', ew: 6, eb: 2.4, eo: .55 },
          fan([-55, -37, -19, -1, 17, 35, 53], 150, 190, .92, 1, 5, '#eaa3c4', .55) +
            `<path d="${skirt}" fill="#cf5f94" opacity=".5" transform="translate(0 4)" filter="${ink.blur(2.4)}"/>`,
        ),
      ) +
        part(
          'skirt',
          ink.soft(
            skirt,
            { fill: ink.linear(0, 60, 0, 168, [pink.a, pink.a, pink.b]), edge: pink.d, ew: 11, eb: 4.5, eo: .5 },
            fan([-52, -33, -13, 8, 29, 50], 70, 168, .5, 1, 9, pink.d, .42) +
              fan([-42, -22, -2, 18, 40], 78, 158, .5, 1, 8, pink.hi, .55) +
              dots +
              trim +
              `<path d="${bodice}" fill="${pink.d}" opacity=".55" transform="translate(0 5)" filter="${ink.blur(3)}"/>`,
          ),
        ) +
        part(
          'bodice',
          ink.soft(bodice, { fill: ink.linear(0, 26, 0, 74, [pink.hi, pink.a]), edge: pink.d, ew: 7, eb: 3, eo: .5 }),
        ) +
        part('pocket', bunnyPatch(ink), `translate(-47 121) rotate(5) skewY(4) scale(.86 1.04)`) +
        part('frill-far', frill(-32, -1, .82)) +
        collar +
        bow(ink, 'dress-bow', -17, 70, 2, .6),
    ),
    sleeve: part('frill-near', frill(19, 1, 1)),
  };
}
export function pimsySide(ink: Ink) {
  const B = body34(ink);
  const D = dress34(ink);
  return (
    shadow(ink, -4, 227, 80) +
    part(
      'pimsy',
      B.legs + B.farArm + B.torso + D.main + B.nearArm + D.sleeve + group(head34(ink, { mouth: 'smile' }), 'rotate(2 0 26)'),
    )
  );
}
