/** White gloves: the hand that shows where to tap, and the one in place of the mouse pointer. They are seen very small. */
import { single } from '../kit/cut.ts';
import { group, type Ink, place, smooth } from '../kit/ink.ts';
import { box } from '../kit/solid.ts';

const rim = (d: string, width: number, at = ''): string =>
  group(`<path d="${d}" fill="none" stroke="#4a2fc0" stroke-width="${width}" stroke-linejoin="round"/>`, at);

function glove(ink: Ink, d: string, [y0, y1]: readonly [number, number], edge: number, at = ''): string {
  return group(ink.soft(d, { fill: ink.linear(0, y0, 0, y1, ['#ffffff', '#ffffff', '#e2e0fb']), edge: '#7d74cf', ew: edge, eb: edge * .36, eo: .55 }), at);
}

/** The fist. Its finger is a picture of its own, which moves; its knuckle lies on the upper edge. */
function tappingHand(ink: Ink): string {
  const back = smooth([[50, 9], [66, 7], [84, 8], [93, 24], [94, 50], [87, 76], [68, 85], [55, 78], [50, 44]]);
  const fingers = [13, 36, 59].map((y, i) => box(41 + i * 3, y, 38 - i * 2, 25, 12.5));
  const cuff = smooth([[87, 7], [97, 5], [104.5, 13], [106, 44], [102, 74], [94, 83], [85, 78], [91, 44]]);
  return [back, ...fingers, cuff].map((d) => rim(d, 10)).join('') +
    glove(ink, back, [0, 90], 9) + fingers.map((d, i) => glove(ink, d, [12 + i * 23, 40 + i * 23], 7)).join('') +
    // Where the finger begins there is no edge.
    `<path d="M42-4H68Q68 11 55 12Q43 11 42-4Z" fill="#fff" filter="${ink.blur(1.3)}"/>` +
    ink.soft(cuff, { fill: ink.linear(0, 4, 0, 84, ['#ff9cc4', '#ff5f9f', '#e0407f']), edge: '#9c1c55', ew: 6, eb: 2.2, eo: .5 });
}

/** Points to the left. */
function tappingFinger(ink: Ink): string {
  const d = smooth([[6, 44], [10, 34], [21, 30.5], [40, 31], [56, 33], [67, 40], [70, 51], [65, 62], [52, 66], [36, 62], [19, 58], [9, 54]]);
  return rim(d, 10) + ink.soft(d, { fill: '#fff', edge: '#7d74cf', ew: 7, eb: 2.4, eo: .45, dy: 2 });
}

/** Spreads from the fingertip. */
const tapRing = (): string => ['#ff8a1f', '#fff3b0'].map((colour, i) =>
  `<circle cx="22.5" cy="22.5" r="17.5" fill="none" stroke="${colour}" stroke-width="${i ? 4.5 : 8}"${i ? '' : ' opacity=".6"'}/>`).join('');

/** Its palm is where the pointer is: what lies under it can be taken. */
function openHand(ink: Ink): string {
  const palm = smooth([[20, 32], [34, 26], [48, 31], [52, 44], [46, 57], [33, 60], [22, 54], [17, 43]]);
  const parts: (readonly [string, string])[] = [
    [box(-5.2, -21, 10.4, 28, 5.2), place(23, 33, -16)], [box(-5.2, -24, 10.4, 30, 5.2), place(32.5, 29, -4)],
    [box(-5.2, -22, 10.4, 28, 5.2), place(42, 31, 9)], [box(-4.8, -18, 9.6, 24, 4.8), place(49.5, 38, 24)],
    [box(-5.4, -17, 10.8, 26, 5.4), place(20, 48, -62)], [palm, ''],
  ];
  return parts.map(([d, at]) => rim(d, 5.5, at)).join('') + parts.map(([d, at]) => glove(ink, d, [-20, 62], d === palm ? 1.6 : 3.4, at)).join('');
}

single({ _0127: tappingHand, _0128: tappingFinger, _0129: tapRing, _0130: tapRing, _176: openHand });
