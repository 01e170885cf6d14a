/** The bubbles: one for what somebody wishes for, and one for what is said. */
import { type Point, short, smooth } from '../kit/curves.ts';
import { single } from '../kit/cut.ts';
import type { Ink } from '../kit/ink.ts';
import { cast } from '../kit/solid.ts';

interface Outline {
  middle: readonly [x: number, y: number];
  size: readonly [rx: number, ry: number];
  /** The angles between which it is open for its tail, and how that bends to its tip and back. */
  tail: readonly [from: number, to: number, out: string, tip: string, back: string];
}

/** A box with bulging sides; the smaller the `bulge`, the fuller its corners. */
function plump({ middle: [cx, cy], size: [rx, ry], tail: [from, to, out, tip, back] }: Outline, bulge: number, steps: number): string {
  const stretch = (share: number): number => Math.sign(share) * Math.abs(share) ** bulge;
  const points = Array.from({ length: steps + 1 }, (_, i): Point => {
    const angle = to + ((2 * Math.PI - (to - from)) * i) / steps;
    return [cx + rx * stretch(Math.cos(angle)), cy + ry * stretch(Math.sin(angle))];
  });
  const [[startX, startY]] = points;
  return `${smooth(points, false, .34)}Q${out} ${tip}Q${back} ${short(startX)} ${short(startY)}Z`;
}

/** Clear room for a picture above, its tail at the lower left. */
function hintBubble(ink: Ink): string {
  const middle = [147, 88] as const;
  const rim = plump({ middle, size: [142, 84], tail: [1.78, 2.2, '98 222', '41 232', '70 206'] }, .62, 44);
  const inside = plump({ middle, size: [131, 73], tail: [1.83, 2.12, '92 206', '60 219', '80 196'] }, .62, 44);
  return cast(ink, rim, { dx: 0, dy: 2.4, blur: 1.6, opacity: .3, colour: '#3a2c78' }) +
    ink.soft(rim, {
      fill: ink.linear(0, 0, 0, 234, ['#b8e6ff', '#6cc4ff', '#6cc4ff']),
      edge: { colour: '#2386e6', width: 11.7, blur: 4.68, opacity: .6 },
    }) +
    ink.soft(inside, {
      fill: ink.linear(0, 0, 0, 234, ['#ffffff', '#ffffff', '#f4f8ff']),
      edge: { colour: '#6cc4ff', width: 14.04, blur: 6.084, opacity: .42, drop: -2 },
    });
}

/** Wide and full at its corners, for the words fill it; its tail points down to the speaker. */
function speechBubble(ink: Ink): string {
  const middle = [143.5, 67.5] as const;
  const rim = plump({ middle, size: [140.5, 57], tail: [1.73, 2.02, '64 138', '16 143', '38 134'] }, .4, 64);
  const inside = plump({ middle, size: [134.5, 51], tail: [1.76, 1.98, '61 131', '31 136.5', '45 128'] }, .4, 64);
  return cast(ink, rim, { dx: 0, dy: 2, blur: 1.6, opacity: .3, colour: '#5a2a70' }) +
    ink.soft(rim, {
      fill: ink.linear(0, 0, 0, 143, ['#ffc6de', '#ff8fbe', '#ff7fb4']),
      edge: { colour: '#e2508f', width: 5, blur: 2, opacity: .6 },
    }) +
    ink.soft(inside, {
      fill: ink.linear(0, 6, 0, 130, ['#ffffff', '#ffffff', '#fff6fb']),
      edge: { colour: '#ff8fbe', width: 5, blur: 2, opacity: .4, drop: -1 },
    });
}

single({ _174: hintBubble, _118: speechBubble });
