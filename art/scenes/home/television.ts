/** The television, its table and its remote control. */
import { ellipse } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { type Ink, part, place, whole } from '../../kit/ink.ts';
import { box, rounded } from '../../kit/outlines.ts';
import { PAINT } from '../../kit/paints.ts';
import { cast, dot, shape, solid } from '../../kit/solid.ts';
import { books } from '../shared/furnishings.ts';

export function televisionTable(ink: Ink) {
  // The foot goes down behind the table's front, which is painted later and hides it.
  const tower = rounded([[736, 296], [736, 144, 8], [770, 144, 8], [770, 300]], 4);
  // The books stand on the floor of their niche, so their y must be y + height: 154 + 40 gives
  // 194. In the lowest niche the second book lies at 262.5, on top of the first, which is 7 high.
  const niche = (y: number, height: number, inner: string) => {
    const fill = ink.linear(0, y, 0, y + height, ['#bd8350', '#dca870']);
    return ink.soft(box(741, y, 24, height, 4), { fill, edge: { colour: '#7d4826', width: 5, blur: 2, opacity: .4, drop: 2 } }, inner);
  };
  // The ears come first so that the head covers their lower halves. The face is centred on x 753,
  // the middle of the niche.
  const mouse = solid(ink, ellipse(746, 218, 5), PAINT.lilac) +
    solid(ink, ellipse(760, 218, 5), PAINT.lilac) +
    solid(ink, ellipse(753, 227, 9, 10), PAINT.lilac) +
    dot(750, 224.6, 1.4, '#4a3a66') +
    dot(756, 224.6, 1.4, '#4a3a66') +
    dot(753, 228, 1.7, '#ff9fb4');
  return whole(
    'television-table',
    solid(ink, tower, PAINT.honey, { edgeWidth: 7 }),
    niche(154, 40, books(ink, [743, 194], [[6, 28, PAINT.rose], [6, 32, PAINT.sky], [7, 26, PAINT.sun]])),
    niche(200, 36, mouse),
    niche(242, 28, books(ink, [743, 270], [[20, 7, PAINT.mint]]) + books(ink, [744, 262.5], [[17, 7, PAINT.coral]])),
    solid(
      ink,
      rounded([[622, 264], [768, 264], [771, 296], [618.6, 296]], 6),
      { light: '#fff3dc', base: '#ffe6c2', shade: '#fbd7a6', deep: '#b97a42' },
      { edgeWidth: 7 },
    ),
    solid(ink, rounded([[618.6, 293], [771, 293], [770, 307.4], [620, 307.4]], 5), PAINT.honey, { edgeWidth: 5 }),
  );
}

function screen(ink: Ink): string {
  // It keeps about 8 inside the front's left and right edges, and that margin is the television's
  // rim. If the front changes, these corners have to follow.
  const glass = rounded([[624.5, 165], [720, 161], [720, 262], [624.5, 259.5]], 10);
  const fill = ink.linear(630, 160, 710, 262, ['#5b62a8', '#3f4488', '#2f3270']);
  // Two slanted strips of light, the narrower one fainter. They run down past the lower edge of
  // the glass.
  const glints = shape(rounded([[632, 166], [668, 165], [640, 262], [618, 262]], 6), '#cfe0ff', .2, ink.blur(2)) +
    shape(rounded([[677, 165], [688, 165], [662, 262], [650, 262]], 4), '#cfe0ff', .14, ink.blur(2));
  return ink.soft(glass, { fill, edge: { colour: '#1b1c4c', width: 10, blur: 4, opacity: .6 } }, glints);
}

export function television(ink: Ink): string {
  const front = rounded([[617, 157, 15], [728, 153, 15], [728, 272, 15], [617, 268, 15]], 14);
  // It begins at x 712, well under the front, which ends at 728. Only the strip from there to 737
  // shows.
  const side = rounded([[712, 153, 12], [737, 158, 10], [737, 264, 10], [712, 272, 12]], 10);
  // The feet and the side are painted before the front, which covers the upper ends of the feet
  // and the side's left part. The screen is laid on last.
  return whole(
    'television',
    ...[640, 704].map((x) => solid(ink, rounded([[x - 7, 266], [x + 7, 266], [x + 5, 274.4], [x - 5, 274.4]], 2), PAINT.oak)),
    solid(ink, side, { light: '#f5a48f', base: '#e98a78', shade: '#d06f63', deep: '#9c463f' }),
    solid(ink, front, { light: '#ffd7c6', base: '#ffb49d', shade: '#f2907d', deep: '#b95448' }, { edgeWidth: 12 }),
    screen(ink),
  );
}

function remote(ink: Ink): string {
  const top = box(-20, -8, 40, 16, 8);
  const key = (x: number, y: number, radius: number, colour: string) => shape(ellipse(x, y, radius, radius * .86), colour);
  // One large yellow key, then two rows with a white and a blue key in each, then a white one at
  // the right end.
  const keys = key(-12.5, 0, 4, '#ffe14d') + [-2.6, 3].map((y) => key(-3, y, 2.3, '#fff') + key(4, y, 2.3, '#8ff0ff')).join('') +
    key(12, 0, 3, '#fff');
  // The dark body is the same box as the top, 3 lower, so its lower strip shows as the thickness
  // of the remote.
  const body = solid(ink, box(-20, -5, 40, 16, 8), { light: '#d92a48', base: '#c41f3f', shade: '#a51534', deep: '#6d0a20' }) +
    solid(ink, top, { light: '#ff8b8b', base: '#ff4d63', shade: '#ee2f4e', deep: '#a20f30' });
  return part('remote', cast(ink, top, { dx: 1, dy: 3, blur: 1.6, opacity: .4 }) + body + keys, place(639.2, 279.4, -13, .88));
}

// The remote is listed twice with the same drawing and the same area, so a change to it shows both
// on the table and in the hand.
single({
  Bitmap1_1: [televisionTable, { x: 618, y: 142 }],
  _30: [television, [615, 150.6, 123.2, 123.9]],
  _43: [remote, [617.1, 265.8, 44.2, 28.8]],
  /** As it is carried: twice as large as it is shown. */
  htyh: [remote, [617.1, 265.8, 44.2, 28.8], [237, 150]],
});
