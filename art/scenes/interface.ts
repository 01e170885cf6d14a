/** Buttons, bubbles, boards and hands: one family, glossy like sweets. */
import { type Point, type Stop, short, smooth, ellipse, Ink, part, group, place } from '../kit/ink.ts';
import { type Corner, rounded, box, heart, cast, scallops, ground } from '../kit/solid.ts';
import { fan, feather, featherEye } from '../pimsy/costume/feathers.ts';
import { single } from '../kit/cut.ts';

// Every function draws one picture in its own points, its upper left corner at 0,0.

/** Light, base, shade, deep edge. */
const SWEET = {
  green: ['#b9f56a', '#5fd13c', '#2ea62f', '#137022'], orange: ['#ffd76a', '#ffa02c', '#f2741a', '#a8430a'],
  blue: ['#8fdcff', '#35a8ff', '#1c78e8', '#0d469e'], yellow: ['#fff08a', '#ffcf2e', '#f5a80f', '#a8640a'],
  pink: ['#ffb6d8', '#ff6aa8', '#ea3f86', '#9c1c55'], teal: ['#9ff5e2', '#2fd3bf', '#12a3a3', '#0a6169'],
  plum: ['#dcd2ef', '#b3a3d6', '#8f7cba', '#5a4884'], violet: ['#d9bcff', '#a274ff', '#7a48e6', '#47229e'],
};

/* ---------- round buttons, 197 x 189 ---------- */
/** The sweet itself, without a sign: white rim, coloured body, light above and a glow from within below. */
function sweet(ink: Ink, c: readonly string[], x = 98.5, y = 91, R = 88) {
  // The order matters: light, base, shade and deep edge, as in SWEET.
  const [hi, a, b, d] = c;
  // The coloured body has .855 of the full radius; at 88 that is 75.24, which leaves a white rim
  // of nearly 13. gloss works out the same radius for itself, so the two factors must stay equal.
  const r = R * .855;
  const C = (q: number, dy = 0) => ellipse(x, y + dy, q);
  // Painted from below: shadow on the ground, white rim with its inner shade, a disc in the deep
  // colour, then the body. The body is about 1 smaller and 2 higher than the deep disc, so some 3
  // of the dark disc show at the bottom and none at the top, which gives the sweet its thickness.
  return (
    ground(ink, x, y + R * .16, R * 1.07, R * 1, .5, d) +
    `<path d="${C(R)}" fill="${ink.linear(0, y - R, 0, y + R, ['#ffffff', '#ffffff', '#e4dcf6'])}"/>` +
    ink.inside(
      C(R),
      `<path d="${C(R, -3)}" fill="none" stroke="${d}" stroke-width="${short(R * .1)}" opacity=".3" filter="${ink.blur(short(R * .045))}"/>`,
    ) +
    `<path d="${C(r)}" fill="${d}"/>` +
    ink.soft(
      C(r - R * .012, -R * .022),
      {
        fill: ink.radial(x, y - r * .5, r * 1.75, [[0, hi], [.42, a], [.86, b], [1, b]]), edge: d, ew: R * .13,
        eb: R * .055, eo: .55, dy: -R * .03,
      },
      ink.glow(x, y + r * .78, r * .72, r * .42, hi, .75),
    )
  );
}

/** The bright light on top, laid under the sign. */
const gloss = (ink: Ink, x = 98.5, y = 91, R = 88) => {
  // Centre and size must be those given to sweet, or the light slips off the body. For the
  // standard button the oval's centre lies about 35 above the middle.
  const r = R * .855;
  return `<ellipse cx="${x}" cy="${short(y - r * .47)}" rx="${short(r * .76)}" ry="${short(r * .44)}" fill="${ink.linear(
    0, y - r * .92, 0, y - r * .03, [[0, '#fff', .9], [.5, '#fff', .34], [1, '#fff', .02]],
  )}"/>`;
};

/** A white sign with a soft shade in the sweet's own deep colour. It is painted twice, so it is a function of its paint. */
const sign = (ink: Ink, draw: Sign, c: readonly string[], h = 150, k = 1) =>
  `<g opacity=".55" transform="translate(0 ${short(5 * k)})" filter="${ink.blur(short(2.6 * k))}">${draw(c[3])}</g>` +
  draw(ink.linear(0, 0, 0, h, ['#ffffff', '#ffffff', '#efe8ff']));
/**
 * A sign gets its paint only when it is drawn, so the same shape can serve as the blurred shade
 * and as the white face.
 */
type Sign = (paint: string) => string;
/**
 * With the even-odd rule a shape lying inside another cuts a hole in it. The hub of the gear
 * depends on this.
 */
const area = (d: string): Sign => (p) => `<path d="${d}" fill="${p}" fill-rule="evenodd"/>`;
const stroke = (d: string, w: number): Sign => (p) =>
  `<path d="${d}" fill="none" stroke="${p}" stroke-width="${w}" stroke-linecap="round" stroke-linejoin="round"/>`;
/**
 * Draws the given signs one after another in the same paint, so they count as a single sign and
 * share one shade.
 */
const both = (...signs: readonly Sign[]): Sign => (p) => signs.map((draw) => draw(p)).join('');
/**
 * Body, then gloss, then sign: the light lies on the sweet but does not dull the white sign. It
 * relies on the standard centre and size of sweet and gloss, so signs for it are drawn round 98.5,
 * 91.
 */
const button = (ink: Ink, c: readonly string[], draw: Sign) => sweet(ink, c) + gloss(ink) + sign(ink, draw, c);

/**
 * With s at -1 the arrow is mirrored about the button's middle: the tip moves from 152 to 45,
 * while the heights stay the same.
 */
const arrow = (s: number) =>
  area(
    rounded(
      [[152, 91], [101, 41], [101, 69], [48, 69], [48, 113], [101, 113], [101, 141]].map((p): Corner => [98.5 + (p[0] - 98.5) * s, p[1]]),
      10,
    ),
  );
function gear(x: number, y: number, R: number, teeth = 8) {
  const P: Corner[] = [];
  // The angle from one tooth to the next, 45 degrees for eight teeth.
  const st = (2 * Math.PI) / teeth;
  for (let i = 0; i < teeth; i++) {
    const a = i * st;
    // Four corners for each tooth: the first number is a share of the step to either side of its
    // middle, the second a share of the radius. At radius 56 the teeth reach 56 and the valleys
    // 41.4. Sine for x and minus cosine for y put the first tooth at the top.
    for (const [f, q] of [[-.3, .74], [-.2, 1], [.2, 1], [.3, .74]])
      P.push([x + Math.sin(a + f * st) * R * q, y - Math.cos(a + f * st) * R * q]);
  }
  // The circle within the outline becomes the hole in the hub, thanks to the even-odd fill in
  // area.
  return area(rounded(P, R * .1) + ellipse(x, y, R * .32));
}

const speaker = area(rounded([[34, 74], [56, 74], [85, 48], [92, 48], [92, 134], [85, 134], [56, 108], [34, 108]], 7));
/**
 * An arc to the right of the speaker, .82 radians up and down from the level of 94, 91. At r 24 it
 * runs from about 110.4, 73.5 to 110.4, 108.5; a larger r gives a longer arc round the same
 * centre.
 */
const wave = (r: number) => {
  const a = .82;
  return stroke(
    `M${short(94 + Math.cos(a) * r)} ${short(91 - Math.sin(a) * r)}A${r} ${r} 0 0 1 ${short(94 + Math.cos(a) * r)} ${short(91 + Math.sin(a) * r)}`,
    13,
  );
};

/**
 * The hook's round end reaches down to 120 and the dot starts at 125, which keeps a gap of 5
 * between them.
 */
const question = both(stroke('M74 72C74 40 124 40 124 70C124 92 99 88 99 110', 20), area(ellipse(99, 137, 12)));

const playButton = (ink: Ink) =>
  button(ink, SWEET.green, area(rounded([[70, 40], [150, 91], [70, 142]], 15)));
const settingsButton = (ink: Ink) => button(ink, SWEET.blue, gear(98.5, 91, 56));
const instructionsButton = (ink: Ink) => button(ink, SWEET.yellow, question);
const creditsButton = (ink: Ink) => button(ink, SWEET.pink, area(heart(98.5, 94, 51)));
const soundOnButton = (ink: Ink) => button(ink, SWEET.teal, both(speaker, wave(24), wave(49)));
/**
 * The same speaker as on the button for sound on, with a cross where the waves would be, so the
 * picture hardly moves when one takes the other's place.
 */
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
          [47.5, 4], [91, 41], [84, 47], [77, 47], [77, 76], [59, 76, 3], [59, 54, 8], [36, 54, 8], [36, 76, 3],
          [18, 76], [18, 47], [11, 47], [4, 41],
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
  // The ring runs from .25 to 5.25 radians, clockwise on the screen, and leaves about 73 degrees
  // open for the arrow's head.
  const a0 = .25;
  const a1 = 5.25;
  const [sx, sy] = at(a0);
  const [ex, ey] = at(a1);
  // Unit vector along the ring at its end, in the direction of travel; q below is the one pointing
  // outwards. Together they let the head follow a1 when it changes.
  const t = [-Math.sin(a1), Math.cos(a1)];
  const q = [Math.cos(a1), Math.sin(a1)];
  // The head's tip lies 24 ahead of the ring's end, here at about 65.9, 39.7. The two other
  // corners lie 21 to either side and 3 back, so the head overlaps the stroke and no seam shows.
  const tip: Corner = [ex + t[0] * 24, ey + t[1] * 24];
  const l: Corner = [ex + q[0] * 21 - t[0] * 3, ey + q[1] * 21 - t[1] * 3];
  const m: Corner = [ex - q[0] * 21 - t[0] * 3, ey - q[1] * 21 - t[1] * 3];
  // The first 1 in the arc asks for the long way round and holds only while the ring spans more
  // than half a turn. The second makes it run clockwise.
  return sign(
    ink,
    both(stroke(`M${short(sx)} ${short(sy)}A${r} ${r} 0 1 1 ${short(ex)} ${short(ey)}`, 14.5), area(rounded([tip, l, m], 4))),
    SWEET.violet,
    82,
    .5,
  );
}

/* ---------- bubbles ---------- */
/** Plump outline with a tail: centre, half sizes, [angle where the tail leaves, angle where it comes back, bend, tip, bend]. */
type Tail = readonly [from: number, to: number, out: Point, tip: Point, back: Point];
function plump(cx: number, cy: number, rx: number, ry: number, [a0, a1, out, tip, back]: Tail) {
  const P: Point[] = [];
  // An exponent below 1 pushes the outline out towards the corners. At 45 degrees it reaches .81
  // of each half size, where a plain ellipse reaches .71.
  const e = .62;
  const N = 44;
  // What is left of the full turn once the tail's opening from a0 to a1 is taken out; a1 must be
  // the larger. For the outer hint bubble the opening is .42 and the rest about 5.86 radians.
  const full = 2 * Math.PI - (a1 - a0);
  const at = (a: number): Point => {
    const c = Math.cos(a);
    const s = Math.sin(a);
    // The power is taken of the absolute value and the sign put back afterwards, since a negative
    // number to a broken power gives NaN.
    return [cx + rx * Math.sign(c) * Math.abs(c) ** e, cy + ry * Math.sign(s) * Math.abs(s) ** e];
  };
  // Starts where the tail comes back and goes round to where it leaves, with both ends included:
  // 45 points for 44 steps.
  for (let i = 0; i <= N; i++) P.push(at(a1 + (full * i) / N));
  // The body is left open so that the tail can close it: one bend out to the tip, another back to
  // the first point. A point put into the text prints as its two numbers with a comma, which is
  // valid in a path.
  return smooth(P, false, .34) + `Q${out} ${tip}Q${back} ${short(P[0][0])} ${short(P[0][1])}Z`;
}

/**
 * The pale inner shape is painted over the coloured outer one, so the rim is whatever the two
 * outlines leave between them. For the hint bubble the half sizes differ by 11. Edge widths grow
 * with h: 234 gives 11.7 outside and about 14 inside.
 */
const bubble = (ink: Ink, out: string, inn: string, c: readonly string[], h: number) =>
  cast(ink, out, 0, 2.4, 1.6, .3, '#3a2c78') +
  ink.soft(out, { fill: ink.linear(0, 0, 0, h, [c[0], c[1], c[1]]), edge: c[2], ew: h * .05, eb: h * .02, eo: .6 }) +
  ink.soft(inn, {
    fill: ink.linear(0, 0, 0, h, ['#ffffff', '#ffffff', '#f4f8ff']), edge: c[1], ew: h * .06, eb: h * .026, eo: .42,
    dy: -2,
  });
/** Hint bubble, 294 x 234: clear room for a picture above, tail at the lower left. */
const hintBubble = (ink: Ink) =>
  bubble(
    ink, plump(147, 88, 142, 84, [1.78, 2.2, [98, 222], [41, 232], [70, 206]]),
    plump(147, 88, 131, 73, [1.83, 2.12, [92, 206], [60, 219], [80, 196]]), ['#b8e6ff', '#6cc4ff', '#2386e6'], 234,
  );

/* ---------- board for texts, 591 x 414: plain paper under a little awning; the stage ends at y 382 ---------- */
function board(ink: Ink) {
  const out = box(66, 16, 458, 357, 40);
  // The paper leaves 16 of the violet board at the sides and 15 below, but only 6 at the top,
  // where the awning covers it.
  const pap = box(82, 22, 426, 336, 28);
  const v = SWEET.violet;
  const stud = (x: number, y: number) =>
    group(
      `<circle r="11" cy="2" fill="${v[3]}" opacity=".35"/><circle r="10.5" fill="${ink.radial(-3, -4, 14, ['#fffbe0', '#ffd75e', '#e39a1f'])}"/>`,
      place(x, y),
    );
  // Stripes take turns by index, even ones pink and odd ones white. With the odd number 13, both
  // ends are pink.
  const awning = (y: number, h: number) =>
    scallops(ink, 56, 534, 13, y, h, (i) => (i % 2 ? [['#ffffff', '#f1e7ff'], '#a98ad8'] : [['#ff9cc4', '#f0609e'], '#b93a74']));
  // The awning's shadow belongs to the paper's own drawing, along with the faint feathers. The
  // awning comes later and hides the upper edges of board and paper, and the gold rod goes over
  // the awning's top.
  return (
    cast(ink, out, 0, 8, 7, .35, '#2a1c5c') +
    ink.soft(out, { fill: ink.linear(0, 8, 0, 373, ['#cfb0ff', '#a57cf5', '#8a5ce0']), edge: v[3], ew: 13, eb: 5, eo: .5 }) +
    ink.soft(
      pap,
      { fill: ink.linear(0, 26, 0, 358, ['#fffdf6', '#fffaf0', '#fdf1e2']), edge: '#d9a98a', ew: 11, eb: 5, eo: .4, dy: 2 },
      `<g opacity=".28" filter="${ink.blur(4)}" transform="translate(0 7)"><path d="${box(56, 4, 478, 38, 12)}" fill="#8a4a86"/></g>` +
        // Where no words stand.
        `<g opacity=".3">${group(fan(ink), place(295, 357, 0, .37))}</g>`,
    ) +
    stud(87, 349) +
    stud(503, 349) +
    awning(8, 36) +
    ink.soft(box(52, 2, 486, 14, 7), {
      fill: ink.linear(0, 2, 0, 16, ['#fff0b0', '#ffcf4d', '#eda02a']), edge: '#a8640a', ew: 5, eb: 2, eo: .5,
    })
  );
}

/* ---------- level-up frame, 642 x 613 ---------- */
/** The opening in which Pimsy is seen; her picture is cut along the same line. */
const opening =
  'M172.9 510.8Q109.6 320.4 160.8 115.7Q307.9 67.2 464.8 135.2L484.8 490Q403.8 528.7 308.8 528.7Q244 528.7 172.9 510.8Z';
const edge = (k: number, r: number) => {
  // the same line, k points further out, with rounder corners
  const Q = [
    [[172.9, 510.8], [109.6, 320.4], [160.8, 115.7]], [[160.8, 115.7], [307.9, 67.2], [464.8, 135.2]],
    [[464.8, 135.2], [474.8, 312.6], [484.8, 490]], [[484.8, 490], [403.8, 528.7], [308.8, 528.7]],
    [[308.8, 528.7], [244, 528.7], [172.9, 510.8]],
  ];
  const P: Point[] = [];
  const W: Point[] = [];
  for (const [a, b, c] of Q)
    for (let i = 0; i < 10; i++) {
      const t = i / 10;
      const u = 1 - t;
      // The point at t on a quadratic curve with ends a and c and bend b; j picks x or y.
      const mix = (j: 0 | 1) => u * u * a[j] + 2 * u * t * b[j] + t * t * c[j];
      P.push([mix(0), mix(1)]);
    }
  P.forEach((p, i) => {
    // The outline is closed, so indexes wrap round. P.length is added first because % would keep a
    // negative number negative.
    const a = P[(i + P.length - r) % P.length];
    const b = P[(i + r) % P.length];
    const l = Math.hypot(b[0] - a[0], b[1] - a[1]);
    // Moves the point at right angles to the line between its neighbours. The outline runs
    // clockwise on the screen, so a positive k leads outwards: on the left side, which runs
    // upwards, x becomes smaller. Results go to W, since later points still need the unmoved ones
    // in P.
    W.push([p[0] + ((b[1] - a[1]) / l) * k, p[1] - ((b[0] - a[0]) / l) * k]);
  });
  return W;
};

/**
 * Far out, neighbours 4 steps away are used instead of 2, which rounds the corners more. The
 * frame's outer line at 44 takes the wider reach, the gold one at 13 the closer.
 */
const around = (k: number) => smooth(edge(k, k > 20 ? 4 : 2), true, .33);
function levelUpFrame(ink: Ink) {
  const v = SWEET.violet;
  const gold = ['#fff3b0', '#ffd24d', '#e8981c'];
  // Inside this function the name stands for the finished feathers and hides the imported fan that
  // the board uses. Sorting by the size of the angle puts the outer feathers first, so the upright
  // one in the middle is painted last and lies on top.
  const fan = [-112, -96, -80, -64, -48, -32, -16, 0, 16, 32, 48, 64, 80, 96, 112]
    .sort((a, b) => Math.abs(b) - Math.abs(a))
    .map((a) => {
      const r = (a * Math.PI) / 180;
      // The feet sit on an oval round 314, 322, and each feather is turned by its own angle, so it
      // points away from the middle. At 0 the foot is at 314, 206.
      return group(feather(ink, 0, 1.5), place(314 + Math.sin(r) * 112, 322 - Math.cos(r) * 116, a, 1.1));
    })
    .join('');
  const rays = [];
  // Sixteen wedges, each half as wide as the step between them, so light and gap are equal. They
  // reach 420, well past the opening, whose farthest corner is about 263 from their centre.
  for (let i = 0; i < 16; i++) {
    const a = (i * Math.PI) / 8;
    const b = a + Math.PI / 16;
    rays.push(
      `<path d="M312 330L${short(312 + Math.sin(a) * 420)} ${short(330 - Math.cos(a) * 420)}L${short(312 + Math.sin(b) * 420)} ${short(330 - Math.cos(b) * 420)}Z" fill="#fff" opacity=".4"/>`,
    );
  }
  // Drawn round the origin and then set in place. Only the stone's colours vary; the setting uses
  // the frame's gold.
  const gem = (x: number, y: number, c: readonly Stop[]) =>
    group(
      `<circle r="15" cy="2" fill="${v[3]}" opacity=".4"/><circle r="14" fill="${ink.radial(-4, -5, 19, gold)}"/><circle r="9" fill="${ink.radial(-3, -4, 13, c)}"/><ellipse cx="-3" cy="-4" rx="3" ry="2" fill="#fff" opacity=".9"/>`,
      place(x, y),
    );
  const teal = ['#c9fff6', '#25d3c4', '#0f7f8d'];
  const rose = ['#ffd6e8', '#ff6aa8', '#c22d70'];
  // Nothing here is a real ring: each filled shape covers the middle of the one before. The
  // backdrop over the gold leaves a gold band of 13, and the gold over the violet leaves about 31.
  // The gems and the eye of the feather must come last, since they sit on that violet band.
  return (
    part(
      'feathers',
      `<path d="${ellipse(314, 322, 250, 150)}" fill="${ink.radial(314, 322, 250, ['#2a5fb0', '#2a5fb0', '#17939c'])}"/>` + fan,
    ) +
    cast(ink, around(44), 0, 8, 8, .4, '#2a1c5c') +
    part(
      'frame',
      ink.soft(around(44), {
        fill: ink.linear(0, 50, 0, 570, ['#c9a4ff', '#9a66f5', '#7446dc']), edge: v[3], ew: 20, eb: 8, eo: .55,
        hi: '#fff', hw: 8, hb: 3, ho: .55, hy: 6,
      }) +
        `<path d="${around(13)}" fill="${ink.linear(0, 80, 0, 545, gold)}"/>` +
        ink.inside(
          around(13),
          `<path d="${around(13)}" fill="none" stroke="#a3610d" stroke-width="7" opacity=".5" filter="${ink.blur(2.4)}" transform="translate(0 -2)"/>`,
        ),
    ) +
    part(
      'backdrop',
      `<path d="${opening}" fill="${ink.radial(312, 330, 300, ['#fffdf0', '#fff0c4', '#ffd3a8'])}"/>` +
        ink.inside(
          opening,
          `<g filter="${ink.blur(5)}">${rays.join('')}</g><path d="${opening}" fill="none" stroke="#e07a3a" stroke-width="22" opacity=".32" filter="${ink.blur(8)}" transform="translate(0 4)"/>`,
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
  // The shackle is painted before the body and ends at y 34, 6 below the body's upper edge, so its
  // ends are hidden. A thin light stroke over a thicker dark one gives it an outline.
  return (
    cast(ink, body, 0, 2, 2, .4, '#5c2f0a') +
    `<path d="M16 34V20A12 12 0 0 1 40 20V34" fill="none" stroke="#6b7191" stroke-width="10"/><path d="M15 34V20A13 13 0 0 1 41 20V34" fill="none" stroke="#dfe6fb" stroke-width="5"/>` +
    ink.soft(body, {
      fill: ink.linear(0, 28, 0, 66, y), edge: '#a3560a', ew: 7, eb: 2.6, eo: .6, hi: '#fff', hw: 3, hb: 1, ho: .8,
      hy: 3,
    }) +
    `<path d="M28 40.5a5.6 5.6 0 0 1 3 10.3l1.6 7.2h-9.2l1.6-7.2a5.6 5.6 0 0 1 3-10.3Z" fill="#7a3c08"/>`
  );
}

/* ---------- arrow to the next place, 197 x 103: points left; its shaft stays plain for a word ---------- */
function exitArrow(ink: Ink) {
  const c = SWEET.orange;
  const out = rounded([[3, 48, 12], [72, 1, 13], [72, 21, 3], [192, 21, 22], [192, 75, 22], [72, 75, 3], [72, 95, 13]]);
  // It follows the outer arrow 9 inside along the shaft, 183 against 192 at the right end, and 13
  // at the tip. The white between the two is the rim, so both lists have to be changed together.
  const inn = rounded([[16, 48, 7], [63, 15, 7], [63, 30, 4], [183, 30, 14], [183, 66, 14], [63, 66, 4], [63, 81, 7]]);
  return (
    cast(ink, out, 0, 3, 2, .5, c[3]) +
    `<path d="${out}" fill="${ink.linear(0, 0, 0, 103, ['#ffffff', '#ffffff', '#f0e2f2'])}"/>` +
    ink.soft(inn, { fill: ink.linear(0, 16, 0, 88, [c[0], c[1], c[2], c[2]]), edge: c[3], ew: 9, eb: 3.4, eo: .55 }) +
    ink.inside(
      inn,
      `<path d="${smooth([
        [14, 42], [60, 12], [120, 26], [190, 24], [190, 40], [120, 43], [58, 41],
      ])}" fill="#fff" opacity=".38"/>`,
    )
  );
}

// Keys are the names of the pictures, and each function here needs nothing but the ink. The round
// base and its two signs are listed separately, so the signs are drawn in their own small sizes
// and not round the base's centre.
single({
  _520: playButton, _511: settingsButton, _512: instructionsButton, _513: creditsButton, _514: soundOnButton, _515: soundOffButton,
  _516: backButton, _517: nextButton, _530: roundBase, b28: homeSign, b29: replaySign,
  _174: hintBubble, _519: board, RTT3ET: levelUpFrame, MC_Lock: padlock, _59: exitArrow,
});
