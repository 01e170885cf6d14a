/** The high chair, with its table and a towel. */
import { flip, type Point, smooth } from '../../kit/curves.ts';
import { type At, cut } from '../../kit/cut.ts';
import { type Cloth, group, type Ink, place, whole } from '../../kit/ink.ts';
import { heart, rounded } from '../../kit/outlines.ts';
import { PAINT } from '../../kit/paints.ts';
import { cast, shape, solid } from '../../kit/solid.ts';
import { plumpStar } from './toys.ts';

/**
 * Draws the chair, its table and the towel as three pictures that share one set of coordinates.
 * They are cut separately, but their poses all begin with CHAIR, so a change to that constant
 * moves the three together. Within a picture, later shapes cover earlier ones.
 */
const MINT_WOOD: Cloth = { light: '#d2f8ee', base: '#8fe0cf', shade: '#5cc2b4', deep: '#2b837c' };

function highChair(ink: Ink) {
  // x0 is the middle at the seat and x1 the middle at the floor, with y as the floor end. The leg
  // narrows from 14 to 10. Legs ending at 462 stand nearer than those ending at 438, and are
  // painted after the back.
  const leg = (x0: number, x1: number, y: number) =>
    solid(ink, rounded([[x0 - 7, 340], [x0 + 7, 340], [x1 + 5, y], [x1 - 5, y]], 4), MINT_WOOD, { side: true });
  const back = rounded([[104, 352], [101, 238, 38], [147, 210, 42], [193, 238, 38], [190, 352]], 12);
  const pad = rounded([[115, 340], [113, 247, 30], [147, 225, 32], [181, 247, 30], [179, 340]], 10);
  return whole(
    'high-chair',
    leg(120, 102, 438),
    leg(180, 200, 438),
    solid(ink, back, MINT_WOOD, { edgeWidth: 14 }),
    solid(
      ink,
      pad,
      { light: '#cfe6ff', base: '#94c2f7', shade: '#6fa0ea', deep: '#3a62b0' },
      { edgeWidth: 12 },
      group(shape(plumpStar(16), '#fff', .75), place(147, 268)),
    ),
    leg(108, 82, 462),
    leg(194, 220, 462),
    solid(ink, rounded([[94, 404], [208, 404], [210, 415], [92, 415]], 5), MINT_WOOD, { edgeWidth: 5 }),
    solid(ink, rounded([[98, 338], [206, 338], [210, 362, 12], [94, 362, 12]], 8), MINT_WOOD, { edgeWidth: 8 }),
  );
}

function highChairTable(ink: Ink): string {
  const right: Point[] = [[29, -24], [57, -16], [65, 0], [57, 16], [29, 24]];
  // Goes down the right side and back up the left. Without the reversal the line would jump from
  // the bottom to the top and cross itself.
  const edge: Point[] = [[0, -26], ...right, [0, 26], ...flip(right).reverse()];
  // Resizes about the table's middle at (153, 322). At .86 the half width of 65 becomes 55.9,
  // which leaves an even-looking border round the inner tray.
  const top = (size = 1) => smooth(edge.map(([x, y]) => [153 + x * size, 322 + y * size]), true, .34);
  return whole(
    'high-chair-table',
    cast(ink, top(), { dx: 0, dy: 9, opacity: .26 }),
    group(solid(ink, top(), { light: '#ffd98a', base: '#ffc561', shade: '#eda13a', deep: '#a4650f' }, { edgeWidth: 8 }), place(0, 6)),
    solid(ink, top(), { light: '#fff6d8', base: '#ffe7a6', shade: '#ffd071', deep: '#b87617' }, { edgeWidth: 8 }),
    ink.soft(top(.86), {
      fill: ink.linear(0, 300, 0, 346, ['#fff1c4', '#fffbe9']),
      edge: { colour: '#d69a3c', width: 5, blur: 2.2, opacity: .32, drop: 2 },
    }),
  );
}

function towel(ink: Ink) {
  // The lower edge rises by 6 toward the right, and the white stripe is slanted to run along with
  // it.
  const cloth = rounded([[66, 322, 9], [93, 312, 9], [94, 352], [66, 358]], 4);
  return whole(
    'towel',
    cast(ink, cloth, { dy: 4, blur: 3, opacity: .2 }),
    solid(
      ink,
      cloth,
      PAINT.rose,
      {},
      shape(rounded([[62, 348], [98, 341], [98, 345], [62, 352]], 1), '#fff') + shape(heart(79, 333, 6), '#f2679c'),
    ),
  );
}

/** As its clip stands in the room. */
const CHAIR: At = { x: 135.1, y: 317.1, scale: 1.032, mirror: true };

cut(highChair, { _345: { at: [CHAIR, { x: 7, y: 23.8, scale: [.654, .62], skew: [2, 1.8] }, { centred: true }], size: [300, 404] } });
cut(highChairTable, { _337: { at: [CHAIR, { x: -17.5, y: 15.3, scale: .62 }, { centred: true }], size: [232, 144] } });
cut(towel, { _346: { at: [CHAIR, { x: 63.8, y: 9.1, scale: .62 }, { centred: true }], size: [90, 120] } });
