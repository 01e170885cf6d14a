/** The stage of the costume play: curtain, light and the theatre's frame. */
import { single } from '../../kit/cut.ts';
import { group, type Ink, type Point, short, smooth } from '../../kit/ink.ts';
import { box, even } from '../../kit/solid.ts';
import { featherEye } from '../../pimsy/costume/feathers.ts';
import { VELVET } from './curtain.ts';

export const GOLD = ['#fff3b8', '#ffd260', '#e59a32', '#96570f'];
const gold = (ink: Ink, d: string, y0: number, y1: number, o = {}) =>
  ink.soft(d, { fill: ink.linear(0, y0, 0, y1, GOLD.slice(0, 3)), edge: GOLD[3], ew: 5, eb: 2, eo: .45, ...o });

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
  let s = pillar + group(pillar, 'translate(800 0) scale(-1 1)');
  // swags of velvet with a gold fringe, tails at both sides
  const swag = (x0: number, x1: number, y: number, h: number) => {
    const m = (x0 + x1) / 2;
    const P = `M${x0 - 6} ${y - 12}H${x1 + 6}Q${x1 - 4} ${y + h * .74} ${m} ${y + h}Q${x0 + 4} ${y + h * .74} ${x0 - 6} ${y - 12}Z`;
    let k = '';
    for (let i = 1; i < 4; i++) {
      const q = i / 4;
      k += `<path d="M${short(x0)} ${y - 8}Q${short(x0 + 10)} ${short(y + h * q * .8)} ${m} ${short(y + h * q)}Q${short(x1 - 10)} ${
        short(y + h * q * .8)
      } ${short(x1)} ${y - 8}" fill="none" stroke="${i % 2 ? hi : d}" stroke-width="7" opacity="${i % 2 ? .5 : .35}" filter="${
        ink.blur(2.4)
      }"/>`;
    }
    return (
      `<path d="${P}" fill="#4a0a2a" opacity=".3" transform="translate(0 6)" filter="${
        ink.blur(3.4)
      }"/><path d="${P}" fill="none" stroke="${GOLD[2]}" stroke-width="10"/><path d="${P}" fill="none" stroke="${
        GOLD[1]
      }" stroke-width="6"/>` +
      ink.soft(P, { fill: ink.linear(0, y, 0, y + h, [b, a, a]), edge: d, ew: 9, eb: 4, eo: .45 }, k)
    );
  };
  s += swag(16, 214, 0, 50) + swag(586, 784, 0, 50) + swag(188, 412, 0, 58) + swag(388, 612, 0, 58);
  const hem: Point[] = [[-10, 112], [6, 116], [20, 108], [34, 88], [46, 58], [54, 20], [56, -14]];
  const tailShape = smooth([[-10, -12, 'c'], [56, -12, 'c'], [54, 20], [46, 58], [34, 88], [20, 108], [6, 116], [-10, 112, 'c']]);
  const tail = `<path d="${tailShape}" fill="#4a0a2a" opacity=".35" transform="translate(2 7)" filter="${ink.blur(3.4)}"/>` +
    ink.soft(tailShape, { fill: ink.linear(-10, 0, 56, 0, [b, hi, a, b, a, hi, b]), edge: d, ew: 9, eb: 4, eo: .45 }) +
    even(hem, 9, GOLD[2]) +
    even(hem, 5.5, GOLD[1]);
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
  for (let i = 0; i < 9; i++) {
    const x = 64 + i * 84;
    s += ink.glow(x, 457, 36, 11, '#fff6b8', .95) +
      gold(ink, `M${x - 19} 474Q${x - 21} 452 ${x} 451Q${x + 21} 452 ${x + 19} 474Z`, 451, 474) +
      [-10, 0, 10]
        .map((q) => even([[x + q * .3, 472], [x + q * .7, 462], [x + q, 455]], 2, GOLD[3], .3))
        .join('');
  }
  return s;
}

single({
  s4bg1: frame,
});
