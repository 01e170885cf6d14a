/** The high chair, with its table and a towel. */
import { type At, cut } from '../../kit/cut.ts';
import { type Cloth, flip, group, type Ink, place, type Point, smooth, whole } from '../../kit/ink.ts';
import { cast, heart, PAINT, rounded, shape, solid } from '../../kit/solid.ts';
import { plumpStar } from './toys.ts';

const MINT_WOOD: Cloth = { hi: '#d2f8ee', a: '#8fe0cf', b: '#5cc2b4', d: '#2b837c' };

function highChair(ink: Ink) {
  const leg = (x0: number, x1: number, y: number) =>
    solid(ink, rounded([[x0 - 7, 340], [x0 + 7, 340], [x1 + 5, y], [x1 - 5, y]], 4), MINT_WOOD, { side: true });
  const back = rounded([[104, 352], [101, 238, 38], [147, 210, 42], [193, 238, 38], [190, 352]], 12);
  const pad = rounded([[115, 340], [113, 247, 30], [147, 225, 32], [181, 247, 30], [179, 340]], 10);
  return whole(
    'high-chair',
    leg(120, 102, 438),
    leg(180, 200, 438),
    solid(ink, back, MINT_WOOD, { ew: 14 }),
    solid(
      ink,
      pad,
      { hi: '#cfe6ff', a: '#94c2f7', b: '#6fa0ea', d: '#3a62b0' },
      { ew: 12 },
      group(shape(plumpStar(16), '#fff', .75), place(147, 268)),
    ),
    leg(108, 82, 462),
    leg(194, 220, 462),
    solid(ink, rounded([[94, 404], [208, 404], [210, 415], [92, 415]], 5), MINT_WOOD, { ew: 5 }),
    solid(ink, rounded([[98, 338], [206, 338], [210, 362, 12], [94, 362, 12]], 8), MINT_WOOD, { ew: 8 }),
  );
}

function highChairTable(ink: Ink): string {
  const right: Point[] = [[29, -24], [57, -16], [65, 0], [57, 16], [29, 24]];
  const edge: Point[] = [[0, -26], ...right, [0, 26], ...flip(right).reverse()];
  const top = (size = 1) => smooth(edge.map(([x, y]) => [153 + x * size, 322 + y * size]), true, .34);
  return whole(
    'high-chair-table',
    cast(ink, top(), 0, 9, 5, .26),
    group(solid(ink, top(), { hi: '#ffd98a', a: '#ffc561', b: '#eda13a', d: '#a4650f' }, { ew: 8 }), place(0, 6)),
    solid(ink, top(), { hi: '#fff6d8', a: '#ffe7a6', b: '#ffd071', d: '#b87617' }, { ew: 8 }),
    ink.soft(top(.86), { fill: ink.linear(0, 300, 0, 346, ['#fff1c4', '#fffbe9']), edge: '#d69a3c', ew: 5, eb: 2.2, eo: .32, dy: 2 }),
  );
}

function towel(ink: Ink) {
  const cloth = rounded([[66, 322, 9], [93, 312, 9], [94, 352], [66, 358]], 4);
  return whole(
    'towel',
    cast(ink, cloth, 2, 4, 3, .2),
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
