/** The hand mirror, the lipstick, and the hands that hold them. Each is drawn from the wrist. */
import { GRIP } from '../../../src/characters/pimsy/costume/lipstick.ts';
import { MIRROR } from '../../../src/screens/figures/mirror.ts';
import { ellipse, limbPath, type Point, smooth, symmetric } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { group, type Ink, place } from '../../kit/ink.ts';
import { type Finger, finger, thumb } from '../../kit/limbs.ts';
import { box } from '../../kit/outlines.ts';
import { BRIGHT, LIPSTICK } from '../../kit/paints.ts';
import { dot, shape, solid, stroke } from '../../kit/solid.ts';
import { skin } from '../plain.ts';
import { featherEye } from './feathers.ts';

/**
 * Draws a mirror, a lipstick and the two hands that hold them, then hands each to single under its
 * id, together with a box from MIRROR or GRIP. The mirror also takes its glass and the place of
 * its handle from MIRROR, so its size is set there and not here. Both hands are put together from
 * a palm, a row of fingers and a thumb, but in a different order, since later pieces cover earlier
 * ones.
 */
function handMirror(ink: Ink): string {
  const { y, wide, high } = MIRROR.glass;
  const ring = (more: number) => ellipse(0, y, wide + more, high + more);
  // Steps of 20 degrees, clockwise from the top, so that the eighteenth pearl stops one step
  // before the first.
  const pearls = Array.from({ length: 18 }, (_, index) => {
    const angle = (index * Math.PI) / 9;
    return dot(Math.sin(angle) * (wide + 5.2), y - Math.cos(angle) * (high + 5.2), 1.5, '#ffe9a0');
  });
  const handle = symmetric([[0, -34], [7, -30], [4.2, -20], [4, 0], [5, 9], [0, 13]]);
  // The rings go from large to small, each covering the middle of the one before: a violet rim 5.6
  // wide stays visible, with the pearls in it, then a gold one of 2.4.
  return group(
    solid(ink, handle, BRIGHT.violet, { side: true }) + solid(ink, ellipse(0, 12.5, 5), BRIGHT.gold) +
      solid(ink, ring(8), BRIGHT.violet, { edgeWidth: 4 }) + pearls.join('') + solid(ink, ring(2.4), BRIGHT.gold, { edgeWidth: 2 }) +
      shape(ring(0), ink.linear(-wide, y - high, wide, y + high, ['#f2fbff', '#cfeeff', '#a9dcfa'])) + featherEye(ink, 0, -26.5, 0, .55),
    place(MIRROR.handle, 0),
  );
}

const palm = (ink: Ink, outline: string, [x, y]: Point): string =>
  ink.soft(outline, {
    fill: ink.radial(x, y, 14, [skin.light, skin.base, skin.shade]),
    edge: { colour: skin.deep, width: 2.4, blur: 1.2, opacity: .2, drop: 0 },
  });

/** The wrist comes from the left; four fingers come round the handle from the right, and the thumb lies along it. */
function fist(ink: Ink): string {
  const fingers: Finger[] = [[19, 3.6, 96, 7, 2.9], [20.4, -1.2, 92, 10, 3.1], [20.8, -6.4, 88, 11, 3.2], [20, -11.6, 84, 9.6, 3.1]];
  const heel = palm(ink, smooth([[-7, -4], [0, -9], [6, -14], [16, -13], [21, -4], [17, 6], [7, 8.4], [-5, 7.4]]), [3, -2]);
  // Only the heel of the hand fades out towards the wrist, between x -1 and -6; the fingers and
  // thumb stay solid.
  return `<g mask="${ink.melt(-6, 0, -1, 0)}">${heel}</g>` + fingers.map((one) => finger(ink, skin, one)).join('') +
    thumb(ink, skin, limbPath(9, [3.8, 3.8, 3.1], 1), place(4, -9, -132));
}

/** Fingers and thumb close on the case from both sides. */
function pinch(ink: Ink): string {
  const fingers: Finger[] = [[-8, 7, -14, 5, 3], [-6.6, 10.4, -22, 7.4, 3.1], [-3.6, 12.6, -12, 10, 3.2]];
  // Here the palm is painted over the roots of the fingers, the reverse of the fist, and the thumb
  // again comes last.
  return fingers.map((one) => finger(ink, skin, one)).join('') +
    ink.faded([-5, 0], palm(ink, smooth([[-7, -6], [7, -6], [10, 5], [7, 13], [0, 14.6], [-8, 11], [-10, 4]]), [0, 4])) +
    thumb(ink, skin, limbPath(13, [4, 3.8, 3.1], 1), place(7, 7, 14));
}

/** The one from the dressing table, its tip down. */
function lipstick(ink: Ink): string {
  // Starts at y 35, while the gold collar reaches 36.6, so the collar covers its upper edge. The
  // end is slanted, lowest at x 2.6.
  const tip = smooth([[-5, 35, 'c'], [5, 35, 'c'], [5, 47.6], [2.6, 51.6], [-2.6, 48.6], [-5, 43.6]]);
  return solid(ink, tip, LIPSTICK, { side: true }) +
    stroke(ink, [[2, 38], [2.2, 43], [2, 48]], 1.4, '#fff', { opacity: .7, blur: 0 }) +
    solid(ink, box(-6.2, 28, 12.4, 8.6, 1), BRIGHT.gold, { side: true }) +
    solid(ink, box(-7, 12, 14, 18, 1.6), BRIGHT.gold, { side: true });
}

single({ _507: [handMirror, MIRROR.box], _508: [fist, MIRROR.fist], _323_: [pinch, GRIP.hand], _324_: [lipstick, GRIP.lipstick] });
