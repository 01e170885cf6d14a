/** White gloves: the hand that shows where to tap, and the one in place of the mouse pointer. They are seen very small. */
import { ellipse, smooth } from '../kit/curves.ts';
import { single } from '../kit/cut.ts';
import { group, type Ink, place } from '../kit/ink.ts';
import { box } from '../kit/outlines.ts';
import { outline, shape, wire } from '../kit/solid.ts';

const rim = (path: string, width: number, at = ''): string => group(outline(path, '#4a2fc0', width), at);

function glove(ink: Ink, path: string, [y0, y1]: readonly [top: number, bottom: number], edge: number, at = ''): string {
  return group(
    ink.soft(path, {
      fill: ink.linear(0, y0, 0, y1, ['#ffffff', '#ffffff', '#e2e0fb']),
      edge: { colour: '#7d74cf', width: edge, blur: edge * .36, opacity: .55 },
    }),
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
    creases.map((path) => wire(path, '#8d84d8', 4)).join('') +
    // Where the finger begins there is no edge.
    shape('M40-4H70Q71 13 56 13Q41 12 40-4Z', '#fff', 1, ink.blur(1.3)) +
    ink.soft(cuff, {
      fill: ink.linear(0, 4, 0, 84, ['#ffe27a', '#ffc93a', '#f0a01c']),
      edge: { colour: '#a8640a', width: 6, blur: 2.2, opacity: .5 },
    });
}

/** Points to the left. */
function tappingFinger(ink: Ink): string {
  const finger = smooth([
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
  return rim(finger, 10) + ink.soft(finger, { fill: '#fff', edge: { colour: '#7d74cf', width: 7, blur: 2.4, opacity: .45, drop: 2 } });
}

/** Spreads from the fingertip. */
const tapRing = (): string =>
  outline(ellipse(22.5, 22.5, 17.5), '#ff8a1f', 8, { opacity: .6 }) + outline(ellipse(22.5, 22.5, 17.5), '#fff3b0', 4.5);

/** Its palm is where the pointer is: what lies under it can be taken. */
function openHand(ink: Ink): string {
  const palm = smooth([[20, 32], [34, 26], [48, 31], [52, 44], [46, 57], [33, 60], [22, 54], [17, 43]]);
  const parts: (readonly [path: string, at: string])[] = [
    [box(-5.2, -21, 10.4, 28, 5.2), place(23, 33, -16)],
    [box(-5.2, -24, 10.4, 30, 5.2), place(32.5, 29, -4)],
    [box(-5.2, -22, 10.4, 28, 5.2), place(42, 31, 9)],
    [box(-4.8, -18, 9.6, 24, 4.8), place(49.5, 38, 24)],
    [box(-5.4, -17, 10.8, 26, 5.4), place(20, 48, -62)],
    [palm, ''],
  ];
  return parts.map(([path, at]) => rim(path, 5.5, at)).join('') +
    parts.map(([path, at]) => glove(ink, path, [-20, 62], path === palm ? 1.6 : 3.4, at)).join('');
}

single({ _0127: tappingHand, _0128: tappingFinger, _0129: tapRing, _0130: tapRing, _176: openHand });
