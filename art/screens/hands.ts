/** White gloves: the hand that shows where to tap, and the one in place of the mouse pointer. They are seen very small. */
import { single } from '../kit/cut.ts';
import { group, type Ink, place, smooth } from '../kit/ink.ts';
import { box } from '../kit/solid.ts';

const rim = (d: string, width: number, at = ''): string =>
  group(`<path d="${d}" fill="none" stroke="#4a2fc0" stroke-width="${width}" stroke-linejoin="round"/>`, at);

function glove(ink: Ink, d: string, [y0, y1]: readonly [number, number], edge: number, at = ''): string {
  return group(
    ink.soft(d, { fill: ink.linear(0, y0, 0, y1, ['#ffffff', '#ffffff', '#e2e0fb']), edge: '#7d74cf', ew: edge, eb: edge * .36, eo: .55 }),
    at,
  );
}

/** The fist. Its finger is a picture of its own, which moves; its knuckle lies on the upper edge. */
function tappingHand(ink: Ink): string {
  const fist = smooth([
    [46, 10],
    [64, 6],
    [80, 7],
    [90, 22],
    [91, 56],
    [84, 78],
    [62, 87],
    [43, 81],
    [41, 69],
    [32, 60],
    [34, 47],
    [26, 36],
    [31, 20],
  ]);
  const cuff = box(82, 5, 23, 78, 10);
  const creases = ['M36 46Q48 50 62 46', 'M43 69Q54 72 66 67'];
  return rim(fist, 10) + rim(cuff, 10) + glove(ink, fist, [0, 90], 10) +
    creases.map((d) => `<path d="${d}" fill="none" stroke="#8d84d8" stroke-width="4" stroke-linecap="round"/>`).join('') +
    // Where the finger begins there is no edge.
    `<path d="M40-4H70Q71 13 56 13Q41 12 40-4Z" fill="#fff" filter="${ink.blur(1.3)}"/>` +
    ink.soft(cuff, { fill: ink.linear(0, 4, 0, 84, ['#ffe27a', '#ffc93a', '#f0a01c']), edge: '#a8640a', ew: 6, eb: 2.2, eo: .5 });
}

/** Points to the left. */
function tappingFinger(ink: Ink): string {
  const d = smooth([
    [6, 45],
    [10, 35],
    [21, 31.5],
    [38, 31],
    [54, 33],
    [65, 40],
    [70, 52],
    [70, 64],
    [56, 67],
    [38, 62],
    [20, 58.5],
    [9, 54],
  ]);
  return rim(d, 10) + ink.soft(d, { fill: '#fff', edge: '#7d74cf', ew: 7, eb: 2.4, eo: .45, dy: 2 });
}

/** Spreads from the fingertip. */
const tapRing = (): string =>
  ['#ff8a1f', '#fff3b0'].map((colour, i) =>
    `<circle cx="22.5" cy="22.5" r="17.5" fill="none" stroke="${colour}" stroke-width="${i ? 4.5 : 8}"${i ? '' : ' opacity=".6"'}/>`
  ).join('');

/** Its palm is where the pointer is: what lies under it can be taken. */
function openHand(ink: Ink): string {
  const palm = smooth([[20, 32], [34, 26], [48, 31], [52, 44], [46, 57], [33, 60], [22, 54], [17, 43]]);
  const parts: (readonly [string, string])[] = [
    [box(-5.2, -21, 10.4, 28, 5.2), place(23, 33, -16)],
    [box(-5.2, -24, 10.4, 30, 5.2), place(32.5, 29, -4)],
    [box(-5.2, -22, 10.4, 28, 5.2), place(42, 31, 9)],
    [box(-4.8, -18, 9.6, 24, 4.8), place(49.5, 38, 24)],
    [box(-5.4, -17, 10.8, 26, 5.4), place(20, 48, -62)],
    [palm, ''],
  ];
  return parts.map(([d, at]) => rim(d, 5.5, at)).join('') +
    parts.map(([d, at]) => glove(ink, d, [-20, 62], d === palm ? 1.6 : 3.4, at)).join('');
}

single({ _0127: tappingHand, _0128: tappingFinger, _0129: tapRing, _0130: tapRing, _176: openHand });
