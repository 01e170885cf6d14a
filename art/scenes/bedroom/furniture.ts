/** The small table, and the dressing table with its mirror and stool. */
import { MIRROR_GLASS } from '../../../src/levels/level3/vanity.ts';
import { ellipse, smooth } from '../../kit/curves.ts';
import { single } from '../../kit/cut.ts';
import { type Cloth, group, type Ink, whole } from '../../kit/ink.ts';
import { box, rounded } from '../../kit/outlines.ts';
import { PAINT } from '../../kit/paints.ts';
import { shape, solid } from '../../kit/solid.ts';

/**
 * Draws furniture piece by piece at stage coordinates, with later shapes covering the joints of
 * earlier ones. Legs come before the tops and seats that rest on them, so their upper ends need no
 * exact fit. The outline of the mirror's glass is taken from the level's own code and must not be
 * redrawn here. The call to single then gives the placing for each clip.
 */
export function smallTable(ink: Ink) {
  const leg = (x: number) => solid(ink, rounded([[x - 4, 202], [x + 4, 202], [x + 3, 271], [x - 3, 271]], 3), PAINT.teal, { side: true });
  return whole(
    'small-table',
    leg(452),
    leg(406),
    leg(502),
    solid(ink, rounded([[396, 200], [512, 200], [506, 222], [402, 222]], 7), PAINT.teal, { edgeWidth: 6 }),
    solid(ink, ellipse(454, 196, 68, 17), PAINT.teal),
    solid(ink, ellipse(454, 191, 68, 17), { light: '#f2fffb', base: '#d5f3eb', shade: '#b1e0d7', deep: '#5b9f98' }, { edgeWidth: 6 }),
  );
}

/** What shows of the dressing table under its cloth. */
const tableLegs = (ink: Ink): string =>
  [[572, 318], [640, 364], [734, 370]]
    .map(([x, y]) => solid(ink, rounded([[x - 5, y - 30], [x + 5, y - 30], [x + 3.6, y + 10], [x - 3.6, y + 10]], 3), PAINT.honey))
    .join('');

/** Without its frame. It hangs on the right wall, so it runs down to the right. */
const mirrorGlass = (ink: Ink): string =>
  group(
    ink.soft(
      MIRROR_GLASS,
      {
        fill: ink.linear(20, -92, -20, 92, ['#eadcff', '#ffeaf2', '#d6eeff', '#b9defb']),
        edge: { colour: '#7a86c8', width: 20, blur: 3.6, opacity: .42, drop: 3 },
      },
      shape(rounded([[-60, 30], [26, -110], [52, -110], [-60, 74]], 3), '#fff', .42, ink.blur(1.6)) +
        shape(rounded([[-40, 90], [60, -74], [60, -56], [-26, 90]], 3), '#fff', .32, ink.blur(1.6)),
    ),
    'translate(683 123.4) skewY(7.7) scale(.965 1)',
  );

const LILAC_WOOD: Cloth = { light: '#f3ebff', base: '#cdb6f7', shade: '#a98ae6', deep: '#6a4aae' };

function stool(ink: Ink) {
  // x is the offset from the stool's middle at 504, and foot is the y where the leg ends. The
  // foot's offset is 1.2 times as large, so the legs spread: -32 starts at 472 and ends at 465.6.
  const leg = (x: number, foot: number) =>
    solid(
      ink,
      rounded([[504 + x - 5.5, 312], [504 + x + 5.5, 312], [504 + x * 1.2 + 3.8, foot], [504 + x * 1.2 - 3.8, foot]], 3),
      LILAC_WOOD,
      { side: true },
    );
  const seat = smooth(
    [[456, 300], [470, 288], [504, 283], [538, 288], [552, 300], [548, 314], [504, 322], [460, 314]],
    true,
    .36,
  );
  // The back pair, with shorter legs, comes first, then the crossbar, then the front pair. The bar
  // runs from 468 to 540, so the front legs hide its ends. Apron, cushion and button follow, and
  // cover the leg tops.
  return whole(
    'stool',
    leg(-19, 366),
    leg(19, 366),
    solid(ink, box(468, 349, 72, 6, 3), LILAC_WOOD),
    leg(-32, 376),
    leg(32, 376),
    solid(ink, rounded([[460, 306], [548, 306], [543, 327, 8], [465, 327, 8]], 5), LILAC_WOOD, { edgeWidth: 6 }),
    solid(
      ink,
      seat,
      { light: '#ffd7df', base: '#ff9fb4', shade: '#ea7391', deep: '#a93b61' },
      { edgeWidth: 11 },
      shape(ellipse(496, 293, 28, 6), '#fff', .5, ink.blur(3)),
    ),
    solid(ink, ellipse(504, 296, 4.4, 2.6), PAINT.sun),
  );
}

single({
  _360: [smallTable, [385.1, 137.1, 137.4, 134.3]],
  _356: [tableLegs, { x: 554.7, y: 192.1, scale: .909 }],
  _357: [mirrorGlass, [616.5, 17.8, 133.1, 211]],
  _362_: [stool, { x: 554.2, y: 274.9, scale: .997, mirror: true }],
});
