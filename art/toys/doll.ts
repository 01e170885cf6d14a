/** Pimsy's doll: cloth with yarn for hair, from the front. */
import { eye } from '../kit/eyes.ts';
import { strand } from '../kit/hair.ts';
import { ellipse, group, type Ink, limbPath, part, place, type Point, smooth, symmetric, taper } from '../kit/ink.ts';
import { shadow, skinPiece } from '../kit/limbs.ts';

export function doll(ink: Ink) {
  const sk = {
    hi: '#fff6ea',
    base: '#ffe8d2',
    sh: '#f7cfae',
    deep: '#dca27a',
    line: '#c98562',
    blush: '#ff8a8a',
    lip: '#e0566a',
  };
  const y = { gl: '#dcfff2', hi: '#93ead3', base: '#5fd0ba', dark: '#36ab9c', deep: '#1c7a76' };
  const d = { hi: '#fff0a6', a: '#ffd75e', b: '#f7b32f', d: '#bd7711' };
  const co = { hi: '#ffc0a8', a: '#ff8f78', b: '#ef6557', d: '#a9382f' };
  const cr = { hi: '#fff', a: '#fff7e6', b: '#f0dcb8', d: '#c2a06a' };
  const stitch = (P: readonly Point[], c = '#c98562') =>
    `<path d="${
      smooth(P, false)
    }" fill="none" stroke="${c}" stroke-width="1.5" stroke-dasharray="3.4 2.8" stroke-linecap="round" opacity=".8"/>`;
  const arm = (p: string, s: number) =>
    part(
      'arm-' + p,
      skinPiece(ink, sk, 'arm-skin-' + p, 0, 0, 0, 40, [7.6, 8, 8.4, 9.6], { inner: stitch([[-8, 33], [0, 35], [8, 33]]) }) +
        ink.soft(
          smooth([[-9, -7], [0, -11], [9, -7], [13, 5], [12, 13], [0, 15], [-12, 13], [-13, 5]]),
          { fill: ink.linear(0, -10, 0, 15, [cr.hi, cr.a, cr.b]), edge: cr.d, ew: 5, eb: 2, eo: .45 },
        ),
      place(s * 21, 40, -s * 34),
    );
  const leg = (p: string, s: number) => {
    const c = limbPath(44, [9, 9, 8.6, 8.4]);
    return (
      part(
        'leg-' + p,
        ink.soft(
          c,
          { fill: cr.a, edge: cr.d, ew: 6, eb: 2.4, eo: .45 },
          [2, 14, 26, 38, 50].map((t) => `<rect x="-12" y="${t + 4}" width="24" height="4" fill="#8fe0cf"/>`).join('') +
            `<path d="${c}" fill="none" stroke="#9a5a4a" stroke-width="6" opacity=".35" filter="${ink.blur(2.2)}"/>`,
        ),
        place(s * 12, 94, -s * 3),
      ) +
      part(
        'foot-' + p,
        ink.soft(
          smooth([[-8.6, -7], [0, -9], [8.6, -7], [11, 2], [12.6, 9], [8, 14], [-8, 14], [-12.6, 9], [-11, 2]]),
          { fill: ink.oval(-1, 0, 14, 15, [co.hi, co.a, co.b]), edge: co.d, ew: 5, eb: 2, eo: .5 },
          `<circle cy="1.6" r="2.4" fill="#fff"/>`,
        ),
        place(s * 14.6, 145, -s * 5),
      )
    );
  };
  const dress = symmetric([[0, 28], [10, 28], [21, 34], [24, 52], [27, 62], [0, 68]]);
  const sk2 = symmetric([[0, 56], [24, 56], [34, 74], [46, 104], [48, 116], [38, 120], [28, 115], [18, 121], [9, 116], [0, 122]]);
  const dress2 = part(
    'skirt',
    ink.soft(
      sk2,
      { fill: ink.linear(0, 56, 0, 122, [d.hi, d.a, d.b]), edge: d.d, ew: 8, eb: 3.4, eo: .45 },
      `<g filter="${ink.blur(1.2)}">` +
        [-28, -14, 0, 14, 28]
          .map((x) => strand([[x * .6, 62], [x * .95, 90], [x * 1.25, 118]], 5, d.d, .35))
          .join('') +
        '</g>' +
        `<path d="${
          smooth(
            [
              [-50, 108],
              [-38, 112],
              [-28, 107],
              [-18, 113],
              [-9, 108],
              [0, 114],
              [9, 108],
              [18, 113],
              [28, 107],
              [38, 112],
              [50, 108],
            ],
            false,
          )
        }" fill="none" stroke="#fff" stroke-width="2.6" opacity=".9"/>`,
    ) +
      [[-24, 92, 1], [2, 82, 1.1], [26, 96, 1], [-5, 103, .8]]
        .map((p) =>
          group(
            [0, 1, 2, 3, 4]
              .map((i) => `<ellipse cy="-3.6" rx="2.4" ry="3.2" fill="#fff" transform="rotate(${i * 72})"/>`)
              .join('') + `<circle r="2" fill="${co.a}"/>`,
            place(p[0], p[1], p[0], p[2]),
          )
        )
        .join('') +
      `<path d="${
        taper(
          [[-25, 58], [0, 63.5], [25, 58]],
          () => 5,
          18,
        )
      }" fill="${ink.linear(-25, 0, 25, 0, [co.b, co.hi, co.b])}"/>`,
  );
  const body = part(
    'body',
    ink.soft(dress, { fill: ink.linear(0, 28, 0, 66, [d.hi, d.a]), edge: d.d, ew: 6, eb: 2.4, eo: .45 }) +
      ink.soft(
        smooth([[0, 32, 'c'], [9, 28], [18, 30], [17, 41], [7, 44]]),
        { fill: cr.hi, edge: cr.d, ew: 4, eb: 1.6, eo: .4 },
      ) +
      ink.soft(
        smooth([[0, 32, 'c'], [-9, 28], [-18, 30], [-17, 41], [-7, 44]]),
        { fill: cr.hi, edge: cr.d, ew: 4, eb: 1.6, eo: .4 },
      ) +
      `<circle cy="50" r="2.8" fill="${co.a}"/>`,
  );
  // yarn
  const pom = (p: string, s: number) => {
    const c = smooth([
      [0, -21],
      [9, -19],
      [16, -14],
      [20, -5],
      [20, 5],
      [15, 14],
      [7, 20],
      [-3, 21],
      [-13, 17],
      [-19, 9],
      [-21, -2],
      [-17, -12],
      [-9, -19],
    ]);
    return part(
      'knot-' + p,
      ink.soft(
        c,
        { fill: ink.radial(-5, -7, 29, [y.hi, y.base, y.dark]), edge: y.deep, ew: 7, eb: 2.8, eo: .5 },
        [[-17, -8, -2, -16, 15, -9], [-20, 1, -2, -8, 19, 0], [-18, 9, 0, 1, 19, 7], [-12, 16, 2, 9, 14, 15]]
          .map((a, i) => strand([[a[0], a[1]], [a[2], a[3]], [a[4], a[5]]], 2.6, i % 2 ? y.gl : y.deep, i % 2 ? .6 : .4))
          .join('') +
          strand([[-8, -18], [3, -4], [4, 18]], 2.2, y.gl, .45),
      ) +
        ink.soft(
          smooth([[-12, 14], [0, 17], [12, 11], [14, 17], [1, 24], [-12, 21]]),
          { fill: ink.linear(0, 12, 0, 24, [co.hi, co.a, co.b]), edge: co.d, ew: 3, eb: 1.2, eo: .5 },
        ),
      place(s * 50, -73, s * 38),
    );
  };
  const face = symmetric([[0, -72], [28, -68], [47, -48], [53, -22], [47, 4], [28, 22], [0, 28]]);
  const cap = symmetric([
    [0, -83],
    [30, -77],
    [53, -55],
    [60, -24],
    [57, -14],
    [50, -20],
    [44, -38],
    [30, -48],
    [14, -44],
    [0, -50],
  ]);
  const E = {
    w: 11.5,
    hu: 12.4,
    hl: 11,
    ir: 9.6,
    iry: 11.4,
    iris: ['#182c4a', '#2c5f96', '#62b0e6', '#bfeaff'],
    lash: '#5a3436',
    lashes: 2,
    ll: .6,
    thick: 2.8,
    skin: sk,
    tilt: 2,
  };
  const hair = part(
    'hair',
    ink.soft(
      cap,
      { fill: ink.linear(0, -80, 0, -14, [y.hi, y.base, y.dark]), edge: y.deep, ew: 7, eb: 2.8, eo: .5 },
      [-52, -43, -33, -22, -11, 0, 11, 22, 33, 43, 52]
        .map((x, i) => strand([[x * .12, -80], [x * .72, -66], [x, -18]], 2.2, i % 2 ? y.gl : y.deep, i % 2 ? .45 : .35))
        .join(''),
    ) +
      pom('left', -1) +
      pom('right', 1),
  );
  const head = part(
    'head',
    part(
      'face',
      ink.soft(
        face,
        { fill: ink.oval(-3, -26, 58, 56, [[0, sk.hi], [.6, sk.base], [1, sk.sh]]), edge: sk.deep, ew: 8, eb: 3.4, eo: .38 },
        ink.glow(-31, 3, 11, 9, sk.blush, .75) + ink.glow(31, 3, 11, 9, sk.blush, .75),
      ) +
        stitch([[-38, 14], [-26, 21], [-10, 25]]) +
        stitch([[38, 14], [26, 21], [10, 25]]),
    ) +
      eye(ink, 'eye-left', -20, -15, 1, E) +
      eye(ink, 'eye-right', 20, -15, -1, E) +
      `<path d="${ellipse(0, 1.4, 2.8, 2.2)}" fill="${co.a}"/>` +
      part(
        'mouth',
        `<path d="${taper([[-9, 8], [-4.6, 11.4], [0, 12.4], [4.6, 11.4], [9, 8]], () => 2.4, 18)}" fill="${sk.lip}"/>`,
      ) +
      hair,
  );
  return (
    shadow(ink, 0, 158, 46) +
    part('doll', leg('left', -1) + leg('right', 1) + arm('left', -1) + arm('right', 1) + body + dress2 + head)
  );
}
