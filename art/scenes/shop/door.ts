/** The shop's door: its frame, its two panes, and the sunny street behind them. */
import { type Draw, single } from '../../kit/cut.ts';
import type { Ink } from '../../kit/ink.ts';
import { box } from '../../kit/outlines.ts';
import { dot, outline, rect, shape } from '../../kit/solid.ts';
import { gilded } from '../shared/gold.ts';
import { WOOD } from './paint.ts';

export function street(ink: Ink): string {
  // The pavement is painted after the bushes and starts at 212, above their lowest points, so they
  // seem to stand behind it.
  const bushes = dot(366, 196, 26, '#bfe3b8') + dot(392, 204, 22, '#cfeac2') + dot(440, 196, 28, '#b7dfb8') + dot(416, 208, 20, '#d3edc6');
  const sky = rect(350, 80, 112, 170, ink.linear(0, 84, 0, 244, ['#a9dcfa', '#d9f2fb', '#fdf6dc'])) +
    ink.glow(430, 110, 34, 30, '#fffbe0', .9);
  const pavement = rect(350, 212, 112, 40, ink.linear(0, 212, 0, 244, ['#f6e3c4', '#efd0ac']));
  // Sky and pavement are drawn a little larger than this box, which leaves no gap along its edges.
  return ink.inside(box(352, 84, 108, 160, 0), sky + bushes + pavement);
}

/** Drawn on the stage, where it is narrower than its picture. */
function doorFrame(ink: Ink): string {
  // Both outlines go into a single path, and the even-odd rule leaves the inner one as a hole
  // through which the things behind the frame are seen.
  const outside = 'M345 241.4V98Q345 82 362 82H450Q466.7 82 466.7 98V241.4Z';
  const opening = 'M353.6 241.4V94.5Q405.9 85 458.1 94.5V241.4Z';
  const wood = ink.linear(0, 82, 0, 241, ['#fff3d8', '#ffd99a', '#f0b266']);
  return `<path d="${outside + opening}" fill-rule="evenodd" fill="${wood}"/>` +
    outline(opening, WOOD.deep, 3, { opacity: .4, filter: ink.blur(1) }) +
    outline(outside, WOOD.deep, 2.6, { opacity: .5, filter: ink.blur(.9) }) +
    outline('M348.8 239V100Q348.8 86 363 86H448Q462.9 86 462.9 100V239', '#fffaf0', 1.6, { opacity: .8 });
}

/**
 * The handle is given by its middle: 130 puts it from 123 to 137. The glass is filled half
 * transparent, so that the street shows through.
 */
const pane = ({ handle, glint }: { handle: number; glint: string }): Draw => (ink) =>
  rect(0, 0, 152, 360, ink.linear(0, 0, 152, 360, [[0, '#ffffff', .5], [.5, '#d8f1ff', .26], [1, '#ffffff', .44]])) +
  shape(glint, '#fff', .4) + '<rect x="3" y="3" width="146" height="354" fill="none" stroke="#fff6e0" stroke-width="9"/>' +
  gilded(ink, box(handle - 7, 150, 14, 84, 7), { top: 150, bottom: 234 });
/**
 * The handles are mirrored, 130 from the left here and 22 in the other pane, which is 152 less
 * 130. They meet where the two panes do.
 */
const leftPane = pane({ handle: 130, glint: 'M20 0H70L0 260V130Z' });
const rightPane = pane({ handle: 22, glint: 'M70 0H118L20 260V130Z' });

// The frame is drawn in stage coordinates and therefore needs a position and a scale; the panes
// are drawn from 0, 0 in a space of 152 by 360.
single({
  _527: [doorFrame, { x: 345, y: 81.3, scale: [.5714, .693] }],
  _525: [rightPane, [0, 0, 152, 360], [78, 182]],
  _526: [leftPane, [0, 0, 152, 360], [78, 182]],
});
