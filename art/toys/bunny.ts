/** Pimsy's white bunny: upright, in three-quarter view, turned to the left. Its nose is near the origin. */
import { brow, eye } from '../kit/eyes.ts';
import { strand } from '../kit/hair.ts';
import { type Ink, limbPath, part, place, smooth, type Soft, taper } from '../kit/ink.ts';
import { shadow } from '../kit/limbs.ts';

export function bunny(ink: Ink) {
  const w = { hi: '#ffffff', a: '#fbf9ff', b: '#e2dcf2', d: '#9d90c4' };
  const pk = { hi: '#ffd9e4', a: '#ffb3c8', b: '#f58aa8', d: '#d2587f' };
  const fur = (d: string, y0: number, y1: number, inner = '', o: Partial<Soft> = {}) =>
    ink.soft(d, { fill: ink.linear(0, y0, 0, y1, [w.hi, w.a, w.b]), edge: w.d, ew: 9, eb: 3.8, eo: .42, ...o }, inner);
  const G = 150;
  const earB = (id: string, x: number, y: number, r: number, k: number) =>
    part(
      id,
      fur(smooth([[-9, 8], [-15, -18], [-15, -50], [-6, -76], [4, -80], [13, -62], [15, -30], [10, 8]]), -80, 8) +
        ink.soft(
          smooth([[-4, -4], [-8.6, -24], [-8, -48], [-1, -66], [6, -56], [8, -30], [5, -6]]),
          { fill: ink.linear(0, -66, 0, 0, [pk.hi, pk.a, pk.b]), edge: pk.d, ew: 5, eb: 2.2, eo: .4 },
        ),
      place(x, y, r, k),
    );
  const face = smooth([
    [-30, -74],
    [4, -82],
    [36, -72],
    [54, -46],
    [55, -16],
    [40, 10],
    [12, 24],
    [-18, 25],
    [-42, 15],
    [-52, -2],
    [-50, -18],
    [-44, -32],
    [-46, -54],
  ]);
  const cheeks = ink.glow(22, 2, 15, 10, '#ff9db8', .6) + ink.glow(-45, 0, 8, 8, '#ff9db8', .5);
  const fE = {
    iris: ['#2a1a2c', '#5a3b5e', '#9a6c98', '#e6bfe0'],
    lash: '#4a2c46',
    lashes: 0,
    skin: { deep: '#b9a6d6', base: w.a, sh: w.b },
    thick: 2.6,
  };
  const head = part(
    'head',
    earB('ear-far', -14, -70, -14, .95) +
      earB('ear-near', 22, -70, 12, 1.04) +
      part('face', fur(face, -82, 25, cheeks + ink.glow(10, -60, 34, 18, '#fff', 1))) +
      eye(ink, 'eye-far', -36, -25, 1, { ...fE, w: 9, hu: 12.6, hl: 11.4, ir: 8.2, iry: 11.6, tilt: 0, look: [-.6, 0] }) +
      eye(ink, 'eye-near', 10, -24, -1, { ...fE, w: 13, hu: 14, hl: 12.4, ir: 11.6, iry: 13.2, tilt: 0, look: [-.8, 0] }) +
      brow('brow-far', -37, -47, 1, { col: '#cbbfe4', w: 5, th: 2.2 }) +
      brow('brow-near', 13, -48, -1, { col: '#cbbfe4', w: 7, th: 2.4 }) +
      part(
        'mouth',
        ink.soft(
          smooth([[-27, -10], [-19, -12], [-11, -10], [-12, -5], [-19, -1], [-26, -5]]),
          { fill: ink.linear(0, -12, 0, -1, [pk.a, pk.b]), edge: pk.d, ew: 3, eb: 1.2, eo: .5 },
          `<ellipse cx="-20" cy="-9" rx="3.6" ry="1.5" fill="#fff" opacity=".8"/>`,
        ) +
          ((d) =>
            `<path d="${d}" fill="${ink.linear(0, 5, 0, 15, ['#a52a4c', '#d9577a'])}"/>` +
            ink.inside(
              d,
              `<rect x="-23" y="3" width="4" height="7.4" rx="1.5" fill="#fff"/><rect x="-18.6" y="3" width="4" height="7.4" rx="1.5" fill="#fff"/><ellipse cx="-18.8" cy="14.6" rx="4.4" ry="2.6" fill="#ff9db0"/>`,
            ))(
              smooth([[-26, 5.4, 'c'], [-19, 4], [-11.6, 5.2, 'c'], [-13.4, 11.4], [-18.6, 15], [-24, 11.6]]),
            ) +
          `<path d="${taper([[-19, -2], [-19.4, 2.4], [-24, 5.8], [-30, 4]], () => 2, 16)}" fill="#a887b8"/><path d="${
            taper(
              [[-19, -2], [-18.6, 2.4], [-13, 5.8], [-6, 3.6]],
              () => 2,
              16,
            )
          }" fill="#a887b8"/>`,
      ),
  );
  const body = smooth([
    [-18, 14],
    [10, 12],
    [26, 30],
    [36, 58],
    [38, 88],
    [26, 108],
    [0, 114],
    [-26, 108],
    [-38, 88],
    [-36, 58],
    [-28, 32],
  ]);
  const tail = part('tail', fur(smooth([[32, 78], [44, 70], [56, 76], [60, 90], [52, 102], [38, 102], [30, 92]]), 70, 102));
  const foot = (id: string, x: number, y: number) =>
    part(
      id,
      fur(
        smooth([[-10, -10], [4, -14], [16, -8], [20, 4], [17, 14], [2, 17], [-22, 17], [-32, 12], [-31, 4], [-20, -2]]),
        -14,
        17,
        strand([[-29, 8], [-25, 10], [-22, 8.6]], 1.9, w.d, .7) +
          strand([[-26, 13], [-22, 14.4], [-19, 13]], 1.9, w.d, .6),
      ),
      place(x, y),
    );
  const thigh = (id: string, x: number, y: number) =>
    part(
      id,
      `<g mask="${ink.melt(4, -16, 0, 6)}">` +
        fur(smooth([[-14, -14], [2, -20], [17, -12], [22, 6], [17, 22], [0, 27], [-15, 20], [-19, 4]]), -40, 30) +
        '</g>',
      place(x, y),
    );
  const armB = (id: string, x: number, y: number, r: number, k = 1) =>
    part(id, fur(limbPath(22, [9.4, 10, 9]), -10, 34, '', { ew: 6, eb: 2.6 }), place(x, y, r, k));
  const pawB = (id: string, x: number, y: number, r: number, k = 1) =>
    part(
      id,
      fur(
        smooth([[-7, -7], [0, -9], [7, -7], [9.6, 4], [9, 13], [3, 17.5], [-4, 17.5], [-9, 13], [-9.6, 4]]),
        -9,
        18,
        [-2.8, 2.8]
          .map((i) => strand([[i, 10.5], [i * 1.05, 14], [i * 1.1, 18]], 1.7, w.d, .65))
          .join(''),
        { ew: 5, eb: 2.2 },
      ),
      place(x, y, r, k),
    );
  const scarf = part(
    'scarf',
    ink.soft(
      smooth([[-30, 18], [-8, 27], [18, 26], [34, 15], [37, 24], [22, 37], [-6, 40], [-30, 30]]),
      { fill: ink.linear(0, 16, 0, 40, ['#8fd3ff', '#4fa6f2', '#2f7fd6']), edge: '#1c4f96', ew: 5, eb: 2, eo: .5 },
    ) +
      ink.soft(
        smooth([[-16, 33], [-8, 34], [2, 52], [-8, 56, 'c'], [-18, 53]]),
        { fill: ink.linear(0, 33, 0, 56, ['#7cc6ff', '#3a8fe4']), edge: '#1c4f96', ew: 4, eb: 1.6, eo: .5 },
      ),
  );
  return (
    shadow(ink, 0, G, 58) +
    part(
      'bunny',
      tail +
        thigh('leg-far', -14, 102) +
        foot('foot-far', -18, 130) +
        armB('arm-far', -25, 44, 42) +
        pawB('front-paw-far', -40, 60, 48) +
        part(
          'body',
          fur(
            body,
            12,
            114,
            ink.soft(
              smooth([[-20, 48], [0, 46], [12, 62], [12, 88], [-4, 102], [-22, 98], [-30, 80], [-29, 60]]),
              { fill: '#fff', edge: w.b, ew: 6, eb: 3, eo: .5 },
            ),
          ),
        ) +
        thigh('leg-near', 14, 104) +
        foot('foot-near', 12, 133) +
        scarf +
        armB('arm-near', 21, 46, 14) +
        pawB('front-paw-near', 15.6, 68, 24) +
        head,
    )
  );
}
