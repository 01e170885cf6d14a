/** The shelf at the foot of the close-up, and what is put on last. */
import { DOILIES } from '../../../src/levels/level3/vanity.ts';
import { single } from '../../kit/cut.ts';
import type { Ink } from '../../kit/ink.ts';
import { box } from '../../kit/outlines.ts';
import { pool, shape } from '../../kit/solid.ts';
import { hairBehind } from '../../pimsy/costume/behind.ts';
import { shoeFromTheSide } from '../../pimsy/costume/clothes.ts';
import { fan } from '../../pimsy/costume/feathers.ts';

/** The long shelf at the foot of the close-up: rose velvet, and the shadows of its doilies. */
const velvet = (ink: Ink): string =>
  shape(box(-10, 391, 820, 100, 0), ink.linear(0, 391, 0, 480, [[0, '#d9558f'], [.16, '#f47fb0'], [1, '#ff9fc6']])) +
  DOILIES.x.map((x) => pool(ink, x, DOILIES.y + 5, 88, 42, { opacity: .5, colour: '#a3305f' })).join('');

single({
  _364_: shoeFromTheSide,
  _366: [velvet, { x: -4, y: 388, scale: 1.06 }],
  _363_: [hairBehind, [-118, -192, 236, 256]],
  _133: [fan, [-188.98, -199.8, 369.8, 207.8], [142, 80]],
});
