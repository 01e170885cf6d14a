/** The empty speech bubble: wide and full at its corners, for the words fill it; its tail points down to the speaker. */
import { single } from '../kit/cut.ts';
import { type Ink, type Point, short, smooth } from '../kit/ink.ts';
import { cast } from '../kit/solid.ts';

/** A box with bulging sides, open between two angles for a tail that bends to its tip. */
function plump(rx: number, ry: number, [from, to]: readonly [number, number], [out, tip, back]: readonly [string, string, string]): string {
  const squareness = .4;
  const at = (angle: number): Point => {
    const bulge = (v: number): number => Math.sign(v) * Math.abs(v) ** squareness;
    return [143.5 + rx * bulge(Math.cos(angle)), 67.5 + ry * bulge(Math.sin(angle))];
  };
  const steps = 64;
  const points = Array.from({ length: steps + 1 }, (_, i) => at(to + ((2 * Math.PI - (to - from)) * i) / steps));
  return `${smooth(points, false, .34)}Q${out} ${tip}Q${back} ${short(points[0]![0])} ${short(points[0]![1])}Z`;
}

function speechBubble(ink: Ink): string {
  const rim = plump(140.5, 57, [1.73, 2.02], ['64 138', '16 143', '38 134']);
  const inside = plump(134.5, 51, [1.76, 1.98], ['61 131', '31 136.5', '45 128']);
  return cast(ink, rim, 0, 2, 1.6, .3, '#5a2a70') +
    ink.soft(rim, { fill: ink.linear(0, 0, 0, 143, ['#ffc6de', '#ff8fbe', '#ff7fb4']), edge: '#e2508f', ew: 5, eb: 2, eo: .6 }) +
    ink.soft(inside, { fill: ink.linear(0, 6, 0, 130, ['#ffffff', '#ffffff', '#fff6fb']), edge: '#ff8fbe', ew: 5, eb: 2, eo: .4, dy: -1 });
}

single({ _118: speechBubble });
