/** The stage of the costume play: cage, curtain, light and the theatre's frame. */
import { ellipse, group, Ink, place, type Point, short, smooth } from '../kit/ink.ts';
import { box, cast, even, heart, rounded } from '../kit/solid.ts';
import { featherEye } from '../pimsy/costume/feathers.ts';
import { single } from '../kit/cut.ts';

/**
 * Ordered from light to dark and read by position: the first three fill, the last is for edges.
 */
const GOLD = ['#fff3b8', '#ffd260', '#e59a32', '#96570f'];
/**
 * Also read by position, as highlight, two middle tones and edge, so the order must stay.
 */
export const VELVET = ['#ff86a2', '#e63c68', '#b81c4c', '#6b0a2e'];
const gold = (ink: Ink, d: string, y0: number, y1: number, o = {}) =>
  ink.soft(d, { fill: ink.linear(0, y0, 0, y1, GOLD.slice(0, 3)), edge: GOLD[3], ew: 5, eb: 2, eo: .45, ...o });

/** Large soft leaf from its foot at 0,0 upward. */
const leaf = (ink: Ink, x: number, y: number, r: number, L: number, w: number, c: readonly string[]) =>
  group(
    ink.soft(
      smooth([
        [0, 0],
        [w * .42, -L * .22],
        [w * .5, -L * .55],
        [w * .26, -L * .86],
        [0, -L],
        [-w * .26, -L * .86],
        [-w * .5, -L * .55],
        [-w * .42, -L * .22],
      ]),
      { fill: ink.linear(-w / 2, 0, w / 2, 0, [c[0], c[1]]), edge: c[2], ew: w * .14, eb: w * .06, eo: .35 },
    ) +
      even([[0, -2], [0, -L * .5], [0, -L * .9]], Math.max(2, w * .05), c[3] || '#fff', .35),
    place(x, y, r),
  );

/* ---------- curtain: one drape, 414 x 268, drawn for being stretched to nearly twice its height ---------- */
export function drape(ink: Ink) {
  const [hi, a, b, d] = VELVET;
  // The widths of the folds. They add up to 414, the width of the drape, so a change to one has to
  // be made good in another.
  const W = [48, 40, 52, 44, 54, 42, 50, 40, 44];
  let f = '';
  let x = 0;
  W.forEach((w, i) => {
    // Each fold reaches 1.5 past both its sides, so neighbours overlap and no gap shows. Its
    // darkest tone lies at both ends, which turns each seam into a crease. It also runs 4 beyond
    // the top and bottom, so that the blur does not thin the drape at its edges. Nothing in a fold
    // changes from top to bottom, which is why stretching does not distort it.
    f += `<path d="M${x - 1.5} -4H${x + w + 1.5}V272H${x - 1.5}Z" fill="${
      ink.linear(x, 0, x + w, 0, [
        [0, d],
        [.1, b],
        [.28, a],
        [.46, i % 3 ? hi : '#ff789a'],
        [.62, a],
        [.86, b],
        [1, d],
      ])
    }"/>`;
    // The next fold starts at the true width, without the overlap: 0, 48, 88, 140 and so on.
    x += w;
  });
  // The blur covers all folds at once and is held in by the box. The gold borders come afterwards,
  // outside the blurred group, and so keep sharp edges.
  return (
    ink.inside(
      box(0, 0, 414, 268, 0),
      `<g filter="${ink.blur(1)}">${f}</g><rect width="414" height="66" fill="${
        ink.linear(0, 0, 0, 66, [
          [0, '#7a0832', .62],
          [1, '#a00f42', 0],
        ])
      }"/><rect y="170" width="414" height="98" fill="${
        ink.linear(0, 170, 0, 268, [
          [0, '#b0124a', 0],
          [1, '#8f0a3c', .5],
        ])
      }"/>`,
    ) +
    [0, 406]
      .map(
        (x) => `<rect x="${x}" width="8" height="268" fill="${ink.linear(x, 0, x + 8, 0, [GOLD[2], GOLD[0], GOLD[1], GOLD[2]])}"/>`,
      )
      .join('')
  );
}

/* ---------- light ---------- */
/** Warm glow over the middle of the stage, 450 x 414: it colours, it does not whiten, and it is gone where faces are. */
export const stageLight = (ink: Ink) =>
  `<g filter="${ink.blur(10)}"><path d="M170 40H280L360 300Q225 340 90 300Z" fill="${
    ink.linear(0, 40, 0, 300, [
      [0, '#ffdc7a', .4],
      [.45, '#ffdc7a', .14],
      [1, '#ffdc7a', 0],
    ])
  }"/></g>`;

/* ---------- theatre frame, 800 x 480: clear wherever somebody can stand ---------- */
export function frame(ink: Ink) {
  const [hi, a, b, d] = VELVET;
  // pillars
  const pillar = ink.soft(
    box(-8, -4, 37, 460, 3),
    { fill: ink.linear(-8, 0, 29, 0, ['#f3c26a', '#ffefc0', '#ffe2a0', '#dd9a45']), edge: GOLD[3], ew: 7, eb: 3, eo: .42 },
    [3, 13].map((x) => `<rect x="${x}" y="140" width="4.5" height="278" rx="2.2" fill="${GOLD[3]}" opacity=".2"/>`).join(''),
  ) +
    gold(ink, box(-10, 430, 43, 24, 6), 430, 454) +
    gold(ink, box(-10, 122, 41, 11, 5), 122, 133);
  // The mirror maps x to 800 - x, so the pillar from -8 to 29 appears again from 771 to 808.
  let s = pillar + group(pillar, 'translate(800 0) scale(-1 1)');
  // swags of velvet with a gold fringe, tails at both sides
  const swag = (x0: number, x1: number, y: number, h: number) => {
    const m = (x0 + x1) / 2;
    // Two curves meet in the middle at y + h, the lowest point of the swag, and the upper corners
    // reach 6 past each end.
    const P = `M${x0 - 6} ${y - 12}H${x1 + 6}Q${x1 - 4} ${y + h * .74} ${m} ${y + h}Q${x0 + 4} ${y + h * .74} ${x0 - 6} ${y - 12}Z`;
    let k = '';
    // Three creases start from the same two upper corners and sag to a quarter, a half and three
    // quarters of the depth: 12.5, 25 and 37.5 for a swag 50 deep. Light ones alternate with a
    // dark one.
    for (let i = 1; i < 4; i++) {
      const q = i / 4;
      k += `<path d="M${short(x0)} ${y - 8}Q${short(x0 + 10)} ${short(y + h * q * .8)} ${m} ${short(y + h * q)}Q${short(x1 - 10)} ${
        short(y + h * q * .8)
      } ${short(x1)} ${y - 8}" fill="none" stroke="${i % 2 ? hi : d}" stroke-width="7" opacity="${i % 2 ? .5 : .35}" filter="${
        ink.blur(2.4)
      }"/>`;
    }
    // The order makes the fringe. Both gold strokes are centred on the outline, and the velvet
    // painted over them hides their inner halves, leaving 5 of the darker gold and 3 of the
    // brighter one outside.
    return (
      `<path d="${P}" fill="#4a0a2a" opacity=".3" transform="translate(0 6)" filter="${
        ink.blur(3.4)
      }"/><path d="${P}" fill="none" stroke="${GOLD[2]}" stroke-width="10"/><path d="${P}" fill="none" stroke="${
        GOLD[1]
      }" stroke-width="6"/>` +
      ink.soft(P, { fill: ink.linear(0, y, 0, y + h, [b, a, a]), edge: d, ew: 9, eb: 4, eo: .45 }, k)
    );
  };
  // The inner pair comes second, so it overlaps the outer pair between 188 and 214 and between 586
  // and 612. The last swag lies over its neighbour between 388 and 412.
  s += swag(16, 214, 0, 50) + swag(586, 784, 0, 50) + swag(188, 412, 0, 58) + swag(388, 612, 0, 58);
  // The same points as the slanting side of the tail below, in reverse order. Change both
  // together, or the gold leaves the edge of the velvet.
  const hem: Point[] = [[-10, 112], [6, 116], [20, 108], [34, 88], [46, 58], [54, 20], [56, -14]];
  const tailShape = smooth([[-10, -12, 'c'], [56, -12, 'c'], [54, 20], [46, 58], [34, 88], [20, 108], [6, 116], [-10, 112, 'c']]);
  const tail = `<path d="${tailShape}" fill="#4a0a2a" opacity=".35" transform="translate(2 7)" filter="${ink.blur(3.4)}"/>` +
    ink.soft(tailShape, { fill: ink.linear(-10, 0, 56, 0, [b, hi, a, b, a, hi, b]), edge: d, ew: 9, eb: 4, eo: .45 }) +
    even(hem, 9, GOLD[2]) +
    even(hem, 5.5, GOLD[1]);
  // The golden bar comes last because it covers the upper edges of the swags and tails.
  s += tail + group(tail, 'translate(800 0) scale(-1 1)') + gold(ink, box(-10, -8, 820, 16, 5), -8, 8);
  // crest: star and peacock eye
  s += gold(ink, smooth([[400, -6], [446, 0], [456, 20], [440, 40], [400, 56], [360, 40], [344, 20], [354, 0]]), -6, 56) +
    ink.soft(
      smooth([[400, 2], [434, 7], [442, 20], [430, 34], [400, 47], [370, 34], [358, 20], [366, 7]]),
      { fill: ink.linear(0, 2, 0, 47, ['#b48aff', '#7a4be0', '#4f2bb4']), edge: '#2b1470', ew: 6, eb: 2.6, eo: .5 },
    ) +
    featherEye(ink, 400, 23, 0, 1.35);
  // front edge with footlights
  s += ink.soft(box(-10, 452, 820, 40, 3), {
    fill: ink.linear(0, 452, 0, 480, ['#ffe0b0', '#eab27a', '#c98a56']),
    edge: '#7d4520',
    ew: 7,
    eb: 3,
    eo: .45,
  }) + `<rect x="-10" y="453" width="820" height="3" fill="#fff6e0" opacity=".8"/>`;
  // Nine lamps from x = 64 to 736, which leaves the same distance at both sides.
  for (let i = 0; i < 9; i++) {
    const x = 64 + i * 84;
    // The glow is painted first and shines out from behind the shell. The three ribs fan out from
    // the foot: the outer ones go from 3 beside the middle to 10.
    s += ink.glow(x, 457, 36, 11, '#fff6b8', .95) +
      gold(ink, `M${x - 19} 474Q${x - 21} 452 ${x} 451Q${x + 21} 452 ${x + 19} 474Z`, 451, 474) +
      [-10, 0, 10]
        .map((q) => even([[x + q * .3, 472], [x + q * .7, 462], [x + q, 455]], 2, GOLD[3], .3))
        .join('');
  }
  return s;
}

/* ---------- cage of bamboo: back 270 x 332, front 170 x 275, beam 230 x 41, door 139 x 206 ---------- */
const CANE = ['#fff0ae', '#f6cd62', '#d99a3a', '#8a5212'];
/**
 * Leaves are filled with the first two tones, edged with the third and veined with the fourth. The
 * roof instead fills with three and takes the fourth for its edge.
 */
const LEAF = ['#b9ea8e', '#77cc7a', '#3a9a62', '#1f6a48'];
/** Bamboo pole with joints. */
function cane(ink: Ink, x0: number, y0: number, x1: number, y1: number, w = 11) {
  const L = Math.hypot(x1 - x0, y1 - y0);
  // The pole is drawn hanging straight down from 0,0, a direction that atan2 gives as 90 degrees,
  // hence the subtraction. A pole going straight down gets 0, and one going right gets -90. The
  // factor turns radians into degrees.
  const a = Math.atan2(y1 - y0, x1 - x0) * 57.2958 - 90;
  // Pieces of about 46, and at least one. A pole 200 long gives round(4.35) = 4 pieces, with
  // joints at 50, 100 and 150.
  const k = Math.max(1, Math.round(L / 46));
  let j = '';
  // Starts at 1 and stops before k, so that no joint sits on either end of the pole.
  for (let i = 1; i < k; i++) {
    const y = (L * i) / k;
    j += `<rect x="${short(-w * .62)}" y="${short(y - 2.6)}" width="${short(w * 1.24)}" height="5.2" rx="2.6" fill="${
      ink.linear(-w / 2, 0, w / 2, 0, [CANE[2], CANE[0], CANE[1], CANE[2]])
    }"/><rect x="${short(-w * .5)}" y="${short(y + 2.2)}" width="${w}" height="2" fill="${CANE[3]}" opacity=".35"/>`;
  }
  // The fill belongs to the upright pole and turns along with it, so the shine follows the length
  // of a pole at any slant.
  return group(
    ink.soft(box(-w / 2, 0, w, L, w * .42), {
      fill: ink.linear(-w / 2, 0, w / 2, 0, [CANE[2], CANE[0], CANE[1], CANE[2]]),
      edge: CANE[3],
      ew: w * .3,
      eb: w * .12,
      eo: .42,
      dy: 0,
    }) + j,
    place(x0, y0, a),
  );
}

/**
 * Covers the crossing of two poles, so it has to be drawn after them.
 */
const tie = (ink: Ink, x: number, y: number, r = 0) =>
  group(
    ink.soft(box(-10, -8, 20, 16, 5), {
      fill: ink.linear(0, -8, 0, 8, ['#fff4dc', '#ecc896', '#cf9d62']),
      edge: '#8a5a2a',
      ew: 4,
      eb: 1.6,
      eo: .45,
    }) + [-3, 3].map((q) => `<path d="M-9 ${q}H9" stroke="#a8743e" stroke-width="1.8" opacity=".5"/>`).join(''),
    place(x, y, r),
  );
/**
 * All leaves share one foot. An angle of 0 points up, so values near 180 or -180 hang down. Every
 * second leaf is shorter, by 14 percent, but just as wide, and has the lighter tones.
 */
const spray = (ink: Ink, x: number, y: number, A: readonly number[], L = 34) =>
  A.map((a, i) => leaf(ink, x, y, a, L * (i % 2 ? .86 : 1), L * .44, i % 2 ? LEAF : [LEAF[1], LEAF[2], LEAF[3], '#eaffd8'])).join('');
function cageBack(ink: Ink) {
  // floor, then the bars at the back and on the right
  let s = ink.soft(
    rounded([[26, 300], [204, 300], [256, 268], [256, 280], [204, 322], [26, 322]], 6),
    { fill: ink.linear(0, 290, 0, 322, [CANE[1], CANE[2], '#b87628']), edge: CANE[3], ew: 7, eb: 3, eo: .45 },
  ) +
    ink.soft(
      rounded([[26, 304], [204, 304], [256, 266], [84, 266]], 5),
      { fill: ink.linear(0, 264, 0, 304, ['#f0cf92', '#ffe9ba']), edge: CANE[3], ew: 6, eb: 2.6, eo: .35 },
    );
  // The bars at the right end at 278 and 268, because the floor's side edge climbs away from the
  // viewer. All of them start above the lower edge of the roof, which is drawn later and hides
  // their tops.
  s += `<g opacity=".92">` +
    [92, 132, 172, 212].map((x) => cane(ink, x, 70, x, 270, 9)).join('') +
    [[222, 272], [244, 262]]
      .map(([x, y]) => cane(ink, x, 66, x, y + 6, 10))
      .join('') +
    cane(ink, 86, 92, 250, 92, 9) +
    '</g>';
  return s + cageRoof(ink);
}

function cageRoof(ink: Ink) {
  const roof = smooth([
    [2, 74],
    [40, 36],
    [92, 10],
    [142, 2],
    [196, 14],
    [240, 40],
    [268, 72],
    [236, 84],
    [206, 76],
    [176, 88],
    [146, 78],
    [112, 90],
    [80, 78],
    [44, 88],
    [22, 80],
  ]);
  let s = ink.soft(roof, { fill: ink.linear(0, 2, 0, 88, LEAF.slice(0, 3)), edge: LEAF[3], ew: 12, eb: 5, eo: .45 });
  // The points mark a wide fan, which is then drawn in toward 135, 16: x keeps .62 of its distance
  // and y .42. The first leaf thus moves from 30, 78 to about 70, 42 and turns by 55.8 degrees
  // outward. The outer leaves come first, so the middle one lies on top.
  s += [
    [30, 78, -62],
    [240, 76, 62],
    [58, 84, -40],
    [214, 82, 40],
    [88, 88, -22],
    [182, 88, 22],
    [116, 90, -8],
    [152, 90, 10],
    [134, 82, 0],
  ]
    .map(([x, y, a], i) =>
      group(
        leaf(ink, 0, 0, 180, 58, 28, i % 2 ? LEAF : [LEAF[1], LEAF[2], LEAF[3], '#eaffd8']),
        place(135 + (x - 135) * .62, 16 + (y - 16) * .42, -a * .9),
      )
    )
    .join('');
  return s + gold(ink, ellipse(137, 10, 9), 1, 19);
}

/**
 * Thin bars first, then the posts and the rail, then the ties over their crossings. The roof must
 * stay last to cover the upper ends.
 */
function cageFront(ink: Ink) {
  return (
    [52, 85, 118].map((x) => cane(ink, x, 16, x, 112, 8)).join('') +
    cane(ink, 12, 6, 12, 268, 14) +
    cane(ink, 158, 6, 158, 268, 14) +
    cane(ink, 4, 262, 166, 262, 13) +
    tie(ink, 12, 262) +
    tie(ink, 158, 262) +
    // The roof once more, where the back has it, so that the bars go up under its leaves.
    group(cageRoof(ink), place(-29.9, -43.7))
  );
}

/**
 * The angles at the right are those at the left with the sign changed, and both ties are 42 from
 * an end of the 230 wide picture, so the beam is symmetrical.
 */
const cageBeam = (ink: Ink) =>
  cane(ink, 4, 16, 226, 16, 15) +
  tie(ink, 42, 16) +
  tie(ink, 188, 16) +
  spray(ink, 42, 20, [130, 168, -150], 24) +
  spray(ink, 188, 20, [-130, -168, 150], 24);
/**
 * The middle bar begins only at the rail at 112, which leaves the upper half open between the bars
 * at 34 and 105. The lock follows the rails because it hangs over them.
 */
function cageDoor(ink: Ink) {
  const h = heart(69.5, 132, 19);
  return (
    [34, 105].map((x) => cane(ink, x, 10, x, 196, 8)).join('') +
    cane(ink, 69.5, 112, 69.5, 196, 8) +
    cane(ink, 9, 6, 9, 200, 12) +
    cane(ink, 130, 6, 130, 200, 12) +
    cane(ink, 3, 13, 136, 13, 11) +
    cane(ink, 3, 112, 136, 112, 9) +
    cane(ink, 3, 193, 136, 193, 11) +
    cast(ink, h, 0, 3, 2.4, .4, '#5a2a10') +
    ink.soft(h, {
      fill: ink.linear(0, 112, 0, 152, ['#ffb0cc', '#ff5f9a', '#d92f70']),
      edge: '#8a1446',
      ew: 6,
      eb: 2.4,
      eo: .5,
    }) +
    `<circle cx="69.5" cy="129" r="3.6" fill="#7a1240"/><path d="M67.5 130h4l1.5 9h-7z" fill="#7a1240"/>`
  );
}

// The roof has no entry of its own. It is drawn into both _466 and _469, so a change to it shows
// in both.
single({
  _506: drape,
  _465: stageLight,
  s4bg1: frame,
  _466: cageBack,
  _469: cageFront,
  _468: cageBeam,
  _467: cageDoor,
});
