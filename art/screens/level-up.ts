/** The level-up panel: a frame in front of a peacock's tail, the padlock on the way onward, and the shade over the level. */
import { single } from '../kit/cut.ts';
import { ellipse, group, type Ink, part, place, type Point, short, smooth, type Stop } from '../kit/ink.ts';
import { box, cast } from '../kit/solid.ts';
import { feather, featherEye } from '../pimsy/costume/feathers.ts';
import { SWEET } from './sweets.ts';

/** The opening in which Pimsy is seen; her picture is cut along the same line. */
const opening = 'M172.9 510.8Q109.6 320.4 160.8 115.7Q307.9 67.2 464.8 135.2L484.8 490Q403.8 528.7 308.8 528.7Q244 528.7 172.9 510.8Z';
const edge = (k: number, r: number) => {
  // the same line, k points further out, with rounder corners
  const Q = [
    [[172.9, 510.8], [109.6, 320.4], [160.8, 115.7]],
    [[160.8, 115.7], [307.9, 67.2], [464.8, 135.2]],
    [[464.8, 135.2], [474.8, 312.6], [484.8, 490]],
    [[484.8, 490], [403.8, 528.7], [308.8, 528.7]],
    [[308.8, 528.7], [244, 528.7], [172.9, 510.8]],
  ];
  const P: Point[] = [];
  const W: Point[] = [];
  for (const [a, b, c] of Q)
    for (let i = 0; i < 10; i++) {
      const t = i / 10;
      const u = 1 - t;
      const mix = (j: 0 | 1) => u * u * a[j] + 2 * u * t * b[j] + t * t * c[j];
      P.push([mix(0), mix(1)]);
    }
  P.forEach((p, i) => {
    const a = P[(i + P.length - r) % P.length];
    const b = P[(i + r) % P.length];
    const l = Math.hypot(b[0] - a[0], b[1] - a[1]);
    W.push([p[0] + ((b[1] - a[1]) / l) * k, p[1] - ((b[0] - a[0]) / l) * k]);
  });
  return W;
};

const around = (k: number) => smooth(edge(k, k > 20 ? 4 : 2), true, .33);
function levelUpFrame(ink: Ink) {
  const v = SWEET.violet;
  const gold = ['#fff3b0', '#ffd24d', '#e8981c'];
  const fan = [-112, -96, -80, -64, -48, -32, -16, 0, 16, 32, 48, 64, 80, 96, 112]
    .sort((a, b) => Math.abs(b) - Math.abs(a))
    .map((a) => {
      const r = (a * Math.PI) / 180;
      return group(feather(ink, 0, 1.5), place(314 + Math.sin(r) * 112, 322 - Math.cos(r) * 116, a, 1.1));
    })
    .join('');
  const rays = [];
  for (let i = 0; i < 16; i++) {
    const a = (i * Math.PI) / 8;
    const b = a + Math.PI / 16;
    rays.push(
      `<path d="M312 330L${short(312 + Math.sin(a) * 420)} ${short(330 - Math.cos(a) * 420)}L${short(312 + Math.sin(b) * 420)} ${
        short(330 - Math.cos(b) * 420)
      }Z" fill="#fff" opacity=".4"/>`,
    );
  }
  const gem = (x: number, y: number, c: readonly Stop[]) =>
    group(
      `<circle r="15" cy="2" fill="${v[3]}" opacity=".4"/><circle r="14" fill="${ink.radial(-4, -5, 19, gold)}"/><circle r="9" fill="${
        ink.radial(-3, -4, 13, c)
      }"/><ellipse cx="-3" cy="-4" rx="3" ry="2" fill="#fff" opacity=".9"/>`,
      place(x, y),
    );
  const teal = ['#c9fff6', '#25d3c4', '#0f7f8d'];
  const rose = ['#ffd6e8', '#ff6aa8', '#c22d70'];
  return (
    part(
      'feathers',
      `<path d="${ellipse(314, 322, 250, 150)}" fill="${ink.radial(314, 322, 250, ['#2a5fb0', '#2a5fb0', '#17939c'])}"/>` + fan,
    ) +
    cast(ink, around(44), 0, 8, 8, .4, '#2a1c5c') +
    part(
      'frame',
      ink.soft(around(44), {
        fill: ink.linear(0, 50, 0, 570, ['#c9a4ff', '#9a66f5', '#7446dc']),
        edge: v[3],
        ew: 20,
        eb: 8,
        eo: .55,
        hi: '#fff',
        hw: 8,
        hb: 3,
        ho: .55,
        hy: 6,
      }) +
        `<path d="${around(13)}" fill="${ink.linear(0, 80, 0, 545, gold)}"/>` +
        ink.inside(
          around(13),
          `<path d="${around(13)}" fill="none" stroke="#a3610d" stroke-width="7" opacity=".5" filter="${
            ink.blur(2.4)
          }" transform="translate(0 -2)"/>`,
        ),
    ) +
    part(
      'backdrop',
      `<path d="${opening}" fill="${ink.radial(312, 330, 300, ['#fffdf0', '#fff0c4', '#ffd3a8'])}"/>` +
        ink.inside(
          opening,
          `<g filter="${ink.blur(5)}">${
            rays.join('')
          }</g><path d="${opening}" fill="none" stroke="#e07a3a" stroke-width="22" opacity=".32" filter="${
            ink.blur(8)
          }" transform="translate(0 4)"/>`,
        ),
    ) +
    part(
      'gems',
      gem(119, 212, teal) +
        gem(110, 318, rose) +
        gem(118, 424, teal) +
        gem(497, 224, teal) +
        gem(503, 314, rose) +
        gem(508, 404, teal) +
        gem(228, 71, teal) +
        gem(392, 82, teal),
    ) +
    group(featherEye(ink, 0, 0, 0, 3), place(311, 66))
  );
}

/** Closed padlock, 56 x 69. */
function padlock(ink: Ink) {
  const body = box(4, 28, 48, 38, 12);
  const y = ['#fff0a0', '#ffcb3a', '#f09a1c'];
  return (
    cast(ink, body, 0, 2, 2, .4, '#5c2f0a') +
    `<path d="M16 34V20A12 12 0 0 1 40 20V34" fill="none" stroke="#6b7191" stroke-width="10"/><path d="M15 34V20A13 13 0 0 1 41 20V34" fill="none" stroke="#dfe6fb" stroke-width="5"/>` +
    ink.soft(body, {
      fill: ink.linear(0, 28, 0, 66, y),
      edge: '#a3560a',
      ew: 7,
      eb: 2.6,
      eo: .6,
      hi: '#fff',
      hw: 3,
      hb: 1,
      ho: .8,
      hy: 3,
    }) +
    `<path d="M28 40.5a5.6 5.6 0 0 1 3 10.3l1.6 7.2h-9.2l1.6-7.2a5.6 5.6 0 0 1 3-10.3Z" fill="#7a3c08"/>`
  );
}

single({
  RTT3ET: levelUpFrame,
  MC_Lock: padlock,
  /** The game fades it in. */
  _5656: () => '<rect width="800" height="600" fill="#2b1a4d"/>',
});
