/** The round buttons, and the arrow that leads from one place to the next. */
import { single } from '../kit/cut.ts';
import { ellipse, type Ink, short, smooth } from '../kit/ink.ts';
import { cast, type Corner, ground, heart, rounded } from '../kit/solid.ts';
import { SWEET } from './sweets.ts';

/* ---------- on the screens ---------- */

/** The sweet itself, without a sign: white rim, coloured body, light above and a glow from within below. */
function sweet(ink: Ink, c: readonly string[], x = 98.5, y = 91, R = 88) {
  const [hi, a, b, d] = c;
  const r = R * .855;
  const C = (q: number, dy = 0) => ellipse(x, y + dy, q);
  return (
    ground(ink, x, y + R * .16, R * 1.07, R * 1, .5, d) +
    `<path d="${C(R)}" fill="${ink.linear(0, y - R, 0, y + R, ['#ffffff', '#ffffff', '#e4dcf6'])}"/>` +
    ink.inside(
      C(R),
      `<path d="${C(R, -3)}" fill="none" stroke="${d}" stroke-width="${short(R * .1)}" opacity=".3" filter="${
        ink.blur(short(R * .045))
      }"/>`,
    ) +
    `<path d="${C(r)}" fill="${d}"/>` +
    ink.soft(
      C(r - R * .012, -R * .022),
      {
        fill: ink.radial(x, y - r * .5, r * 1.75, [[0, hi], [.42, a], [.86, b], [1, b]]),
        edge: d,
        ew: R * .13,
        eb: R * .055,
        eo: .55,
        dy: -R * .03,
      },
      ink.glow(x, y + r * .78, r * .72, r * .42, hi, .75),
    )
  );
}

/** The bright light on top, laid under the sign. */
const gloss = (ink: Ink, x = 98.5, y = 91, R = 88) => {
  const r = R * .855;
  return `<ellipse cx="${x}" cy="${short(y - r * .47)}" rx="${short(r * .76)}" ry="${short(r * .44)}" fill="${
    ink.linear(
      0,
      y - r * .92,
      0,
      y - r * .03,
      [[0, '#fff', .9], [.5, '#fff', .34], [1, '#fff', .02]],
    )
  }"/>`;
};

/** A white sign with a soft shade in the sweet's own deep colour. It is painted twice, so it is a function of its paint. */
const sign = (ink: Ink, draw: Sign, c: readonly string[], h = 150, k = 1) =>
  `<g opacity=".55" transform="translate(0 ${short(5 * k)})" filter="${ink.blur(short(2.6 * k))}">${draw(c[3])}</g>` +
  draw(ink.linear(0, 0, 0, h, ['#ffffff', '#ffffff', '#efe8ff']));
type Sign = (paint: string) => string;
const area = (d: string): Sign => (p) => `<path d="${d}" fill="${p}" fill-rule="evenodd"/>`;
const stroke = (d: string, w: number): Sign => (p) =>
  `<path d="${d}" fill="none" stroke="${p}" stroke-width="${w}" stroke-linecap="round" stroke-linejoin="round"/>`;
const both = (...signs: readonly Sign[]): Sign => (p) => signs.map((draw) => draw(p)).join('');
const button = (ink: Ink, c: readonly string[], draw: Sign) => sweet(ink, c) + gloss(ink) + sign(ink, draw, c);

const arrow = (s: number) =>
  area(
    rounded(
      [[152, 91], [101, 41], [101, 69], [48, 69], [48, 113], [101, 113], [101, 141]].map((p): Corner => [98.5 + (p[0] - 98.5) * s, p[1]]),
      10,
    ),
  );
function gear(x: number, y: number, R: number, teeth = 8) {
  const P: Corner[] = [];
  const st = (2 * Math.PI) / teeth;
  for (let i = 0; i < teeth; i++) {
    const a = i * st;
    for (const [f, q] of [[-.3, .74], [-.2, 1], [.2, 1], [.3, .74]])
      P.push([x + Math.sin(a + f * st) * R * q, y - Math.cos(a + f * st) * R * q]);
  }
  return area(rounded(P, R * .1) + ellipse(x, y, R * .32));
}

const speaker = area(rounded([[34, 74], [56, 74], [85, 48], [92, 48], [92, 134], [85, 134], [56, 108], [34, 108]], 7));
const wave = (r: number) => {
  const a = .82;
  return stroke(
    `M${short(94 + Math.cos(a) * r)} ${short(91 - Math.sin(a) * r)}A${r} ${r} 0 0 1 ${short(94 + Math.cos(a) * r)} ${
      short(91 + Math.sin(a) * r)
    }`,
    13,
  );
};

const question = both(stroke('M74 72C74 40 124 40 124 70C124 92 99 88 99 110', 20), area(ellipse(99, 137, 12)));

const playButton = (ink: Ink) => button(ink, SWEET.green, area(rounded([[70, 40], [150, 91], [70, 142]], 15)));
const settingsButton = (ink: Ink) => button(ink, SWEET.blue, gear(98.5, 91, 56));
const instructionsButton = (ink: Ink) => button(ink, SWEET.yellow, question);
const creditsButton = (ink: Ink) => button(ink, SWEET.pink, area(heart(98.5, 94, 51)));
const soundOnButton = (ink: Ink) => button(ink, SWEET.teal, both(speaker, wave(24), wave(49)));
const soundOffButton = (ink: Ink) => button(ink, SWEET.plum, both(speaker, stroke('M112 73L148 109M148 73L112 109', 15)));
const backButton = (ink: Ink) => button(ink, SWEET.orange, arrow(-1));
const nextButton = (ink: Ink) => button(ink, SWEET.orange, arrow(1));

/* ---------- round base, 323 x 308, with signs of their own ---------- */
const roundBase = (ink: Ink) => sweet(ink, SWEET.violet, 161.5, 149, 144) + gloss(ink, 161.5, 149, 144);
/** 95 by 81. */
const homeSign = (ink: Ink) =>
  sign(
    ink,
    area(
      rounded(
        [
          [47.5, 4],
          [91, 41],
          [84, 47],
          [77, 47],
          [77, 76],
          [59, 76, 3],
          [59, 54, 8],
          [36, 54, 8],
          [36, 76, 3],
          [18, 76],
          [18, 47],
          [11, 47],
          [4, 41],
        ],
        5,
      ),
    ),
    SWEET.violet,
    81,
    .5,
  );
/** 70 by 82. */
function replaySign(ink: Ink) {
  const x = 33;
  const y = 48;
  const r = 24;
  const at = (a: number) => [x + Math.cos(a) * r, y + Math.sin(a) * r];
  const a0 = .25;
  const a1 = 5.25;
  const [sx, sy] = at(a0);
  const [ex, ey] = at(a1);
  const t = [-Math.sin(a1), Math.cos(a1)];
  const q = [Math.cos(a1), Math.sin(a1)];
  const tip: Corner = [ex + t[0] * 24, ey + t[1] * 24];
  const l: Corner = [ex + q[0] * 21 - t[0] * 3, ey + q[1] * 21 - t[1] * 3];
  const m: Corner = [ex - q[0] * 21 - t[0] * 3, ey - q[1] * 21 - t[1] * 3];
  return sign(
    ink,
    both(stroke(`M${short(sx)} ${short(sy)}A${r} ${r} 0 1 1 ${short(ex)} ${short(ey)}`, 14.5), area(rounded([tip, l, m], 4))),
    SWEET.violet,
    82,
    .5,
  );
}

/* ---------- arrow to the next place, 197 x 103: points left; its shaft stays plain for a word ---------- */
function exitArrow(ink: Ink) {
  const c = SWEET.orange;
  const out = rounded([[3, 48, 12], [72, 1, 13], [72, 21, 3], [192, 21, 22], [192, 75, 22], [72, 75, 3], [72, 95, 13]]);
  const inn = rounded([[16, 48, 7], [63, 15, 7], [63, 30, 4], [183, 30, 14], [183, 66, 14], [63, 66, 4], [63, 81, 7]]);
  return (
    cast(ink, out, 0, 3, 2, .5, c[3]) +
    `<path d="${out}" fill="${ink.linear(0, 0, 0, 103, ['#ffffff', '#ffffff', '#f0e2f2'])}"/>` +
    ink.soft(inn, { fill: ink.linear(0, 16, 0, 88, [c[0], c[1], c[2], c[2]]), edge: c[3], ew: 9, eb: 3.4, eo: .55 }) +
    ink.inside(
      inn,
      `<path d="${
        smooth([
          [14, 42],
          [60, 12],
          [120, 26],
          [190, 24],
          [190, 40],
          [120, 43],
          [58, 41],
        ])
      }" fill="#fff" opacity=".38"/>`,
    )
  );
}

single({
  _520: playButton,
  _511: settingsButton,
  _512: instructionsButton,
  _513: creditsButton,
  _514: soundOnButton,
  _515: soundOffButton,
  _516: backButton,
  _517: nextButton,
  _530: roundBase,
  b28: homeSign,
  b29: replaySign,
  _59: exitArrow,
});
