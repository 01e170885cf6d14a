/** What the mother carries in her money bag: the shopping list and her card. */
import { type Point, smooth } from '../kit/curves.ts';
import { single } from '../kit/cut.ts';
import { group, type Ink, place } from '../kit/ink.ts';
import { star } from '../kit/outlines.ts';
import { dot, even, shape } from '../kit/solid.ts';

/** For those who can't read: what is wanted, in little pictures, and a tick for each. */
function list(ink: Ink): string {
  // The points marked 'c' are the four corners of the sheet. Those between them lie slightly off
  // the straight line, as at the top, where y goes from 6 to 9 to 5, and make the edges wavy.
  const paper = smooth([[6, 6, 'c'], [62, 9], [117, 5, 'c'], [119, 50], [116, 93, 'c'], [60, 90], [5, 94, 'c'], [3, 50]]);
  const feather = (x: number, y: number): string =>
    group(
      shape(smooth([[0, -11], [7, -4], [6, 6], [0, 12], [-6, 6], [-7, -4]]), ink.linear(0, -11, 0, 12, ['#25d3c4', '#2b5fe0'])) +
        '<circle cy="-1" r="3.6" fill="#ffd257"/><circle cy="-1" r="1.9" fill="#3a2fa8"/>',
      place(x, y, 12),
    );
  // The beads are offset from x, y one by one, without a group. At 28, 47 the string sags from y
  // 41 at its ends to 50 in the middle, and the pink bead hangs at 55.
  const necklace = (x: number, y: number): string =>
    ([[-9, -6], [-6, 0], [0, 3], [6, 0], [9, -6]] as const).map(([dx, dy]) => dot(x + dx, y + dy, 3, '#8f63e6')).join('') +
    dot(x, y + 8, 3.8, '#ff6f8f');
  const shirt = smooth([[-10, -8], [-4, -9], [0, -6], [4, -9], [10, -8], [13, -1], [7, 1], [7, 11], [-7, 11], [-7, 1], [-13, -1]]);
  const top = (x: number, y: number): string => group(shape(shirt, ink.linear(0, -9, 0, 11, ['#5a78f0', '#3546c4'])), place(x, y));
  // The round caps add 2.3 at both ends, so the stroke shows from x 47.7 to 86.3 and stays clear
  // of the tick, which starts at 94.
  const line = (y: number): string => `<path d="M50 ${y}h34" stroke="#b9a9dd" stroke-width="4.6" stroke-linecap="round"/>`;
  const tick = (y: number): string => {
    const points: Point[] = [[94, y], [98, y + 5], [106, y - 6]];
    return even(points, 3.6, '#3fb57c', { steps: 12 });
  };
  return ink.soft(paper, {
    fill: ink.linear(0, 4, 0, 95, ['#fffdf6', '#fdeedb']),
    edge: { colour: '#c9a27e', width: 5, blur: 2, opacity: .5 },
  }) +
    feather(28, 24) + necklace(28, 47) + top(28, 74) + [24, 49, 74].map((y) => line(y) + tick(y)).join('');
}

function card(ink: Ink): string {
  const outline = smooth([[2, 10], [10, 2], [47, 2], [55, 10], [55, 61], [47, 69], [10, 69], [2, 61]], true, .3);
  // The stripe runs from x 0 to 57, past the outline's 2 to 55, so it reaches both edges. The star
  // is added after the card and lies on top of it.
  return ink.soft(
    outline,
    { fill: ink.linear(0, 0, 57, 71, ['#9fe9ff', '#4ba7f2', '#4a6fe0']), edge: { colour: '#2a3f9c', width: 5, blur: 2, opacity: .55 } },
    '<rect x="0" y="12" width="57" height="11" fill="#2c3478" opacity=".85"/>' + ink.glow(14, 34, 22, 16, '#fff', .5),
  ) +
    shape(star(28.5, 44, 12.5, { inner: .512 }), ink.linear(0, 31, 0, 57, ['#fff0a8', '#ffc93f']));
}

single({ _122: list, _64: card });
