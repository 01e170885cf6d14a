/** The craft room's chairs and tables. */
import { ellipse } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { type Box, type Cloth, group, type Ink, place, whole } from '../../kit/ink.ts';
import { box, heart, rounded } from '../../kit/outlines.ts';
import { BRIGHT, PAINT } from '../../kit/paints.ts';
import { pool, rect, shape, solid } from '../../kit/solid.ts';

/** Cool, for bare arms are seen against it. */
const CHAIR_BACK: Cloth = { light: '#b5f0e4', base: '#7ad3c8', shade: '#4fb2b2', deep: '#24707c' };

/** Only its back shows above the table. */
function chair(ink: Ink, [x, y, width, height]: Box, turn = 0) {
  // The parameter hides the chair's own x: the parts are drawn on a fixed grid 192 wide and 184
  // high, so the legs at 26 and 146 stand equally far from the middle, 96.
  const leg = (x: number) => solid(ink, rounded([[x, 80], [x + 20, 80], [x + 18, 182], [x + 2, 182]], 5), PAINT.oak, { side: true });
  const back = rounded([[20, 96], [16, 30, 44], [96, 2, 70], [176, 30, 44], [172, 96]], 12);
  const padding = shape(rounded([[42, 76], [40, 38, 26], [96, 20, 50], [152, 38, 26], [150, 76]], 10), '#fff', .22, ink.blur(3));
  // The pieces are painted in this order, later ones over earlier ones. The legs start at 80 and
  // the back reaches down to 96, so the back covers their tops; the rail across them comes last.
  const drawn = leg(26) + leg(146) + solid(ink, back, CHAIR_BACK, { edgeWidth: 22 }) + padding + shape(heart(96, 48, 19), '#fff', .85) +
    solid(ink, box(14, 128, 164, 20, 9), PAINT.rose);
  // A transform list works from its last entry to its first, so the grid is scaled before it is
  // turned and moved. The mother's chair gets 119 / 192 = .61979 across and 114 / 184 = .61957
  // down.
  return group(drawn, `${place(x, y, turn)} scale(${(width / 192).toFixed(5)} ${(height / 184).toFixed(5)})`);
}

export const motherChair = (ink: Ink) => chair(ink, [73.5, 243.9, 119, 114]);
export const pimsyChair = (ink: Ink) => chair(ink, [297.3, 228.1, 106, 106.2], 5);

/** The mother's at the left, Pimsy's at the right, pushed together; their shadow is part of the room. */
export function workTables(ink: Ink) {
  // The tops stop at 293.6 and 294.4. Through the gap of .8 shows the strip that is painted before
  // them, so moving either inner edge means checking the strip too.
  const mothersTop = rounded([[38, 297.4, 9], [293.6, 297.4, 3], [293.6, 500, 3], [8, 500, 9]], 6);
  const pimsysTop = rounded([[294.4, 297.4, 3], [466, 297.4, 9], [495.6, 500, 9], [294.4, 500, 3]], 6);
  // Deep enough to set off hands, glue and the white elastic.
  const rose = { light: '#ffcdd8', base: '#fbb8c9', shade: '#f3a2ba', deep: '#b8557c' };
  const mint = { light: '#d3f3e8', base: '#bfeadd', shade: '#a2d9cc', deep: '#4f9a90' };
  // Each seam is 300 long and runs past the top it belongs to: from 290 it reaches 590, where the
  // mint top ends at 495.6. That is why the seams go in as the inner part of the top and are not
  // drawn on their own.
  const seams = (left: number, paint: Cloth) => [342, 398, 452].map((y) => rect(left, y, 300, 2.4, paint.deep, .12)).join('');
  const sheen = (x: number, width: number) =>
    shape(rounded([[x, 306], [x + width, 306], [x + width - 40, 470], [x - 70, 470]], 8), '#fff', .2, ink.blur(12));
  // The legs begin at 540, behind nothing but 14 units inside the panel that ends at 554, so no
  // gap opens between them. For 8 and 293.6 they stand at 18 and 267.6, both 10 in from the ends.
  const front = (x0: number, x1: number, paint: Cloth) =>
    solid(ink, box(x0, 494, x1 - x0, 60, 6), paint) +
    solid(ink, box(x0 + 10, 540, 16, 108, 4), paint, { side: true }) +
    solid(ink, box(x1 - 26, 540, 16, 108, 4), paint, { side: true });
  // Fronts first, then the strip for the joint, then the tops, whose lower edge at 500 laps over
  // the panels that start at 494.
  return whole(
    'work-tables',
    front(8, 293.6, rose),
    front(294.4, 495.6, mint),
    shape(rounded([[284, 298], [304, 298], [304, 540], [284, 540]], 1), '#b98aa0'),
    solid(ink, mothersTop, rose, { edgeWidth: 12, edgeOpacity: .36 }, seams(0, rose) + sheen(130, 60)),
    solid(ink, pimsysTop, mint, { edgeWidth: 12, edgeOpacity: .34 }, seams(290, mint) + sheen(390, 40)),
  );
}

function sideTable(ink: Ink) {
  const paint = { light: '#fff8df', base: '#ffeab4', shade: '#fbd488', deep: '#bd8430' };
  // Two equal ellipses 7 apart make the thickness of the table top: the darker lower one shows
  // only as a rim below the pale one.
  return whole(
    'side-table',
    solid(ink, rounded([[508, 440], [622, 440], [610, 514], [520, 514]], 8), paint, { side: true }),
    solid(ink, ellipse(565, 441, 74, 30), { light: '#fbd488', base: '#f3c06a', shade: '#dd9f46', deep: '#96621c' }),
    solid(
      ink,
      ellipse(565, 434, 74, 30),
      { ...paint, light: '#fffdf4', base: '#fff4d3', shade: '#fee4a6' },
      { edgeWidth: 9 },
      shape(ellipse(540, 421, 34, 9), '#fff', .7, ink.blur(5)),
    ),
  );
}

/** Pimsy's place at the work table: her whole chair, for the bit that shows above the table tells a child nothing. */
function workPlace(ink: Ink): string {
  // Takes the height of the foot and not a length. The pair that ends at 106 reads as further back
  // than the pair that ends at 116.
  const leg = (x: number, top: number, foot: number) => solid(ink, box(x, top, 9, foot - top, 4), PAINT.oak, { side: true });
  // The small chair's own legs end near 91, so these longer ones carry it to the floor. The seat
  // is painted last and hides where they start.
  return pool(ink, 92, 110, 58, 9) + chair(ink, [55, 8, 75, 84]) + leg(65, 70, 106) + leg(111.4, 70, 106) +
    leg(55, 78, 116) + leg(121, 78, 116) +
    solid(ink, rounded([[61, 64], [124, 64], [137, 85], [48, 85]], 8), BRIGHT.pink, { edgeWidth: 6 });
}

single({
  // The box equals the drawing's grid, so both scale factors come out as 1 and nothing is moved.
  _265: (ink) => chair(ink, [0, 0, 192, 184]),
  _192: [workTables, { x: 496.3, y: 297, scale: 1.286, mirror: true }],
  _263: [sideTable, { x: 489.9, y: 399.3, scale: .759 }],
  Bitmap20: workPlace,
});
